/*
 * Generates exercises on the surface areas and volumes of solids. Two factories carry the shared
 * layout, one for areas in cm² and one for volumes in cm³. Each takes a bilingual name and a
 * function that turns k into givens and a value, and returns a card; the numbers are worked out
 * only when that card is called with k. The joined cubes and the solid with a cavity are written
 * out directly instead.
 */
import type { Pair } from '../../../common/text'
import { type Card, type Cards, larger } from '../../kit/examples'
import { timesPi } from '../../kit/numbers'
import type * as formulas from '../formulas/solids'

/**
 * Both fields are finished text. value already contains π where the solid needs it, but no unit,
 * because the factories append cm² or cm³ themselves.
 */
type Measured = { givens: string; value: string }

/** A solid's surface: its givens, the rule with them put in, and the value. */
const surface =
  ([hi, en]: Pair, make: (k: number) => Measured & { rule: string }): Card =>
  k => {
    const { givens, rule, value } = make(k)
    return {
      question: [`${hi} ज्ञात करें: ${givens} (cm)।`, `Find ${en}: ${givens} (cm).`],
      answer: `${value} cm²`,
      steps: [rule, `=${value} cm²`],
    }
  }

const coneSurface: Pair = ['शंकु का कुल पृष्ठीय क्षेत्रफल', 'the total surface area of a cone']

/**
 * rule is display text and is not evaluated, so a change to the givens has to be made in rule and
 * value alike. For the closed cylinder h+r is (k+2)+k=2k+2: k=3 shows 2π×3(5+3), and timesPi
 * receives 48. The cones use a slant height of k+3, which must exceed the radius k for the cone to
 * exist.
 */
export const solidSurfaces: Cards<typeof formulas.solidSurfaces> = [
  larger(
    6,
    surface(['घन का कुल पृष्ठीय क्षेत्रफल', 'the total surface area of a cube'], k => ({
      givens: `a=${k}`,
      rule: `6a²=6×${k * k}`,
      value: `${6 * k * k}`,
    })),
  ),
  surface(['घनाभ का कुल पृष्ठीय क्षेत्रफल', 'the total surface area of a cuboid'], k => {
    // For k=2 the edges are 2, 3 and 4, the face products 6, 12 and 8, and the surface 2×26=52.
    const [l, b, h] = [k, k + 1, k + 2]
    return {
      givens: `L=${l}, b=${b}, h=${h}`,
      rule: `2(Lb+bh+hL)=2(${l * b}+${b * h}+${h * l})`,
      value: `${2 * (l * b + b * h + h * l)}`,
    }
  }),
  surface(['बेलन का वक्र पृष्ठीय क्षेत्रफल', 'the curved surface area of a cylinder'], k => ({
    givens: `r=${k}, h=${k + 2}`,
    rule: `2πrh=2π×${k}×${k + 2}`,
    value: timesPi(2 * k * (k + 2)),
  })),
  surface(['दोनों सिरों पर बंद बेलन का कुल पृष्ठीय क्षेत्रफल', 'the total surface area of a closed cylinder'], k => ({
    givens: `r=${k}, h=${k + 2}`,
    rule: `2πr(h+r)=2π×${k}(${k + 2}+${k})`,
    value: timesPi(2 * k * (2 * k + 2)),
  })),
  surface(['शंकु का वक्र पृष्ठीय क्षेत्रफल', 'the curved surface area of a cone'], k => ({
    givens: `r=${k}, l=${k + 3}`,
    rule: `πrl=π×${k}×${k + 3}`,
    value: timesPi(k * (k + 3)),
  })),
  surface(coneSurface, k => ({
    givens: `r=${k}, l=${k + 3}`,
    rule: `πr(l+r)=π×${k}(${k + 3}+${k})`,
    value: timesPi(k * (2 * k + 3)),
  })),
  surface(['गोले का पृष्ठीय क्षेत्रफल', 'the surface area of a sphere'], k => ({
    givens: `r=${k}`,
    rule: `4πr²=4π×${k * k}`,
    value: timesPi(4 * k * k),
  })),
  surface(['अर्धगोले का वक्र पृष्ठीय क्षेत्रफल', 'the curved surface area of a hemisphere'], k => ({
    givens: `r=${k}`,
    rule: `2πr²=2π×${k * k}`,
    value: timesPi(2 * k * k),
  })),
  surface(['आधार सहित अर्धगोले का पृष्ठीय क्षेत्रफल', 'the surface area of a hemisphere including its base'], k => ({
    givens: `r=${k}`,
    rule: `3πr²=3π×${k * k}`,
    value: timesPi(3 * k * k),
  })),
  k => {
    // Joining hides one face of each cube, so two faces are taken off the sum: 6k²+6k²−2k²=10k².
    // For k=3 that is 54+54−18=90.
    const [face, all] = [k * k, 6 * k * k]
    return {
      question: [
        `${k} cm भुजा वाले दो घन एक पूरे फलक से जुड़े हैं। खुला पृष्ठीय क्षेत्रफल ज्ञात करें।`,
        `Two cubes with sides of ${k} cm are joined along one complete face. Find the exposed surface area.`,
      ],
      answer: `${10 * face} cm²`,
      steps: [`S₁=S₂=6×${face}=${all}`, `A=${face}`, `S=${all}+${all}−2×${face}=${10 * face}`],
    }
  },
]

/**
 * The rule is a fixed formula here, not text built from k, so the steps show the formula, then the
 * givens, then the result. The English name follows the article "a", so it has to be a singular
 * noun that starts with a consonant sound.
 */
const volume =
  ([hi, en]: Pair, rule: string, make: (k: number) => Measured): Card =>
  k => {
    const { givens, value } = make(k)
    return {
      question: [`${hi} का आयतन ज्ञात करें: ${givens} (cm)।`, `Find the volume of a ${en}: ${givens} (cm).`],
      answer: `${value} cm³`,
      steps: [`V=${rule}`, givens, `V=${value} cm³`],
    }
  }

/**
 * The heights of the cylinder and the cone are multiples of 3, so the cone's division by 3 leaves
 * no fraction. For k=2, r=2 and h=9 give 4×9/3=12 for the cone and 4×9=36 for the cylinder, both
 * times π. The sphere and the hemisphere pass their divisor 3 to timesPi as a second argument.
 */
export const solidVolumes: Cards<typeof formulas.solidVolumes> = [
  larger(
    6,
    volume(['घन', 'cube'], 'a³', k => ({ givens: `a=${k}`, value: `${k ** 3}` })),
  ),
  volume(['घनाभ', 'cuboid'], 'Lbh', k => ({
    givens: `L=${k}, b=${k + 1}, h=${k + 2}`,
    value: `${k * (k + 1) * (k + 2)}`,
  })),
  volume(['बेलन', 'cylinder'], 'πr²h', k => ({
    givens: `r=${k}, h=${3 * (k + 1)}`,
    value: timesPi(3 * k * k * (k + 1)),
  })),
  volume(['शंकु', 'cone'], 'πr²h/3', k => ({
    givens: `r=${k}, h=${3 * (k + 1)}`,
    value: timesPi(k * k * (k + 1)),
  })),
  volume(['गोले', 'sphere'], '4πr³/3', k => ({ givens: `r=${k}`, value: timesPi(4 * k ** 3, 3) })),
  volume(['अर्धगोले', 'hemisphere'], '2πr³/3', k => ({ givens: `r=${k}`, value: timesPi(2 * k ** 3, 3) })),
  k => ({
    question: [
      `एक ठोस का बाहरी (outer) आयतन ${20 * k} cm³ है। उसमें से ${7 * k} cm³ का खोखला भाग (cavity) निकाला गया। बचा हुआ (remaining) आयतन ज्ञात करें।`,
      `A cavity of ${7 * k} cm³ is cut out of a solid whose outer volume is ${20 * k} cm³. Find the remaining volume.`,
    ],
    answer: `${13 * k} cm³`,
    steps: ['V_remaining=V_outer−V_cavity', `${20 * k}−${7 * k}=${13 * k}`],
  }),
]
