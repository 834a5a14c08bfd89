import { grouped } from '../../../../classes/kit/numbers'
import { type RandomInt, shuffle } from '../../../../common/random'
import type { Text } from '../../../../common/text'
import { around } from '../choices'
import type { Section } from '../sections'

/** Numbers side by side; a comma stands inside them. */
export const listed = (numbers: readonly number[]) => numbers.map(grouped).join(' / ')

export const digitsOf = (n: number) => [...String(n)].map(Number)

export const numberFrom = (digits: readonly number[]) => Number(digits.join(''))

/** The wrong answers to a question about a number. */
export const near = (n: number, step: number) => around(n, [step, -step, 2 * step], grouped)

/** Mixes a list, which never stays as it was. */
export function scrambled<Value>(values: readonly Value[], r: RandomInt): Value[] {
  const mixed = shuffle([...values], r)
  return mixed.every((value, place) => value === values[place]) ? [...mixed.slice(1), mixed[0]] : mixed
}

/** What the exercises of one variant are drawn from, one after the other. */
export type Draw = {
  r: RandomInt
  /** A number of seven digits. */
  big(): number
  /** Adds a question about a number; step is how far the wrong answers stand apart. */
  numeric(section: Section, ref: string, q: Text, n: number, why: Text, step?: number): void
}
