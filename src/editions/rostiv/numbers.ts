import { grouped } from '../../classes/kit/numbers'

/** The place values of a number, largest first. */
export const placeValues = (n: number): number[] =>
  [...String(n)].map((digit, place, { length }) => Number(digit) * 10 ** (length - 1 - place))

/** 40,00,000 + 3,000 + 50 for 40,03,050. */
export const expanded = (n: number): string =>
  placeValues(n)
    .filter(value => value > 0)
    .map(grouped)
    .join(' + ')

/** 5.30 for 530 hundredths. */
export const hundredths = (n: number): string => (n / 100).toFixed(2)

/** To the nearest ten, hundred …; halfway goes up. */
export const roundedTo = (n: number, step: number): number => Math.round(n / step) * step
