/*
 * Reads numbers out of a question's English wording and turns them into a figure with a Hindi and
 * an English description, or gives null when the wording doesn't fit. The bar chart works
 * differently: its caller passes values and names and gets bare shapes back instead of a finished
 * figure.
 */
import type { FigureShape } from '../../../common/figure'
import type { Pair } from '../../../common/text'
import { circle, dot, figure, line, onCircle, polygon, rect, rows, text, times } from '../draw'
import { type Drawn, reads } from './reading'

export const clock = reads(/\b(?:after|before|from|shows?)\s+(\d{1,2}):(\d{2})/i, (hour, minute) => {
  const [x, y] = [149, 63]
  // A turn is a fraction of the full circle. At 3:30 the short hand stands at (3 + 30 / 60) / 12,
  // about 0.29, halfway between 3 and 4; hour % 12 makes 12 count as 0.
  const hand = (turn: number, length: number) => line(x, y, ...onCircle(x, y, length, turn))
  return figure('दी गई शुरुआती घड़ी', 'Clock showing the given starting time', [
    circle(x, y, 49),
    ...times(12, place => {
      const numeral = place + 1
      const [left, middle] = onCircle(x, y, 40, numeral / 12)
      return text(left - (numeral > 9 ? 6 : 3), middle + 4, numeral)
    }),
    hand(((hour % 12) + minute / 60) / 12, 25),
    hand(minute / 60, 35),
    dot(x, y, 2),
  ])
})

/** A bar for each value, the highest one as high as there is room. */
export function bars(values: readonly number[], names: readonly Pair[]): FigureShape[] {
  // At least 1, so that a chart of zeros or of no values doesn't divide by zero. Values 2 and 4
  // give heights 34 and 68.
  const top = Math.max(1, ...values)
  return [
    line(28, 98, 273, 98),
    ...values.flatMap((value, place) => {
      const [x, height] = [43 + 70 * place, (68 * value) / top]
      return [rect(x, 98 - height, 34, height, true), text(x, 90 - height, value), text(x - 5, 116, names[place])]
    }),
  ]
}

export const red: Pair = ['लाल', 'Red']
export const blue: Pair = ['नीला', 'Blue']
export const green: Pair = ['हरा', 'Green']

export function equalGroups(asked: string): Drawn {
  const two = /^Two plates each hold (\d+)/.exec(asked)
  const any = /(\d+) plates, each with (\d+)/.exec(asked) ?? /^(\d+)\s*×\s*(\d+)/.exec(asked)
  // Without a match both numbers are NaN, which fails every comparison below and so ends in null.
  const [groups, items] = two ? [2, Number(two[1])] : [Number(any?.[1]), Number(any?.[2])]
  if (!(groups >= 1 && groups <= 6 && items >= 1 && items <= 10)) return null
  const width = 270 / groups
  const plates = times(groups, group => {
    const left = 14 + group * width
    return [
      rect(left, 20, width - 4, 86),
      ...rows(items, 2, [left + 7, 33], [(width - 20) / 2, 14], (x, y) => dot(x, y)),
    ]
  })
  return figure('बराबर समूहों में रखी वस्तुएँ', 'Objects arranged into equal groups', plates.flat())
}

export function containers(asked: string): Drawn {
  const cups = /(\d+)[- ]millilitre cups.*?(\d+)[- ]litre jug/i.exec(asked)
  const bottles = /(\d+) mL.*?(\d+) mL bottles/i.exec(asked)
  const found = cups ?? bottles
  if (!found) return null
  // The two wordings name the amounts in opposite order: cups come before their jug, but the large
  // amount comes before the bottles.
  const [jug, cup] = cups ? [`${cups[2]} L`, `${cups[1]} mL`] : [`${found[1]} mL`, `${found[2]} mL`]
  return figure('जग और कप पर दी गई मात्राएँ', 'Containers labelled with the stated amounts', [
    polygon([
      [38, 29],
      [55, 29],
      [59, 19],
      [106, 19],
      [102, 93],
      [49, 93],
    ]),
    polygon([
      [106, 31],
      [128, 32],
      [124, 60],
      [104, 65],
      [105, 58],
      [117, 56],
      [119, 39],
      [106, 38],
    ]),
    polygon([
      [171, 56],
      [218, 56],
      [211, 93],
      [178, 93],
    ]),
    polygon([
      [217, 60],
      [231, 60],
      [228, 75],
      [215, 79],
      [216, 73],
      [222, 70],
      [224, 65],
      [217, 65],
    ]),
    text(59, 113, jug),
    text(174, 113, cup),
  ])
}
