/*
 * Builds a slope question by choosing the slope first and deriving the second point from it, so
 * the division is exact.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const slope: Topic = {
  id: 'g11-slope',
  name: ['सरल रेखा की ढाल', 'slope of straight line'],
  rule: 'm = (y₂ − y₁)/(x₂ − x₁), x₂ ≠ x₁',
  tip: ['ऊँचाई में हुए बदलाव को क्षैतिज बदलाव से भाग दें।', 'Divide the change in height by the horizontal change.'],
  make(r) {
    const a = r(-5, 5)
    const b = r(-5, 5)
    // At least 2, so the line is never vertical and the slope is defined.
    const across = r(2, 6)
    const steepness = r(2, 7)
    // The size is at least 2, so m is never 0 and −m is a different wrong option.
    const m = r(0, 1) ? steepness : -steepness
    // From (−1, 2) with across = 3 and m = −4, up is −12 and the second point is (2, −10).
    const up = m * across
    const [first, second] = [`(${a}, ${b})`, `(${a + across}, ${b + up})`]
    return num(
      [
        `बिंदुओं ${first} और ${second} से जाने वाली रेखा की ढाल कितनी है?`,
        `What is the slope of the line passing through ${first} and ${second}?`,
      ],
      m,
      [
        `y का अंतर ${up} और x का अंतर ${across} है। m = ${up}/${across} = ${m}।`,
        `The difference of y is ${up} and the difference of x is ${across}. m = ${up}/${across} = ${m}.`,
      ],
      [-m, up, across],
    )
  },
}
