/*
 * Builds two volume tasks that rest on the factor 1/3 between a pointed solid and the straight one
 * with the same base and height. The heights are divisible by 3 for whole n, so the volumes come
 * out without fractions.
 */
import type { ActivityRow } from '../../kit/activities'
import { timesPi } from '../../kit/numbers'

export const pyramidAndPrism: ActivityRow = [
  'applied9-pyramid',
  'calculate',
  { ncert: 14 },
  n => {
    // The fixed height of 6 turns the prism into 6 × base and the pyramid into 2 × base. With n =
    // 4 the base is 16, and the volumes are 96 and 32. The solution writes 2 × base directly, so
    // another height needs a new factor there.
    const base = n * n
    return {
      question: [
        `एक पिरामिड और एक प्रिज़्म का आधार ${n} सेमी भुजा का वर्ग है और दोनों की लंबवत ऊँचाई 6 सेमी है। दोनों के आयतन निकालें और उनकी तुलना करें।`,
        `A pyramid and a prism both stand on a square with sides of ${n} cm, and both have a perpendicular height of 6 cm. Find their volumes and compare them.`,
      ],
      solution: [
        `आधार का क्षेत्रफल ${n} × ${n} = ${base} वर्ग सेमी है। प्रिज़्म का आयतन ${base} × 6 = ${6 * base} घन सेमी है। पिरामिड का आयतन 1/3 × ${base} × 6 = ${2 * base} घन सेमी है। आधार और ऊँचाई बराबर हों, तो पिरामिड का आयतन प्रिज़्म का 1/3 होता है।`,
        `The base has an area of ${n} × ${n} = ${base} square cm. The volume of the prism is ${base} × 6 = ${6 * base} cubic cm. The volume of the pyramid is 1/3 × ${base} × 6 = ${2 * base} cubic cm. With the same base and height, a pyramid has 1/3 of the volume of the prism.`,
      ],
    }
  },
]

export const conesInCylinder: ActivityRow = [
  's9-cone-volume-derivation',
  'reasoning',
  { ncert: 14, haryana: 11 },
  n => {
    // A height of three radii cancels the 1/3 in the cone's formula. It also makes l² = n² + 9n² =
    // 10n², which is why the slant height can be written as n√10.
    const height = 3 * n
    // timesPi gets only the factor in front of π. The cylinder has n² × 3n = 3n³ and the cone a
    // third of that, n³. With n = 2 the height is 6, the factors are 24 and 8, and the slant
    // height is 2√10.
    const [cylinder, cone] = [timesPi(3 * n ** 3), timesPi(n ** 3)]
    return {
      question: [
        `एक शंकु और एक बेलन की त्रिज्या ${n} सेमी और ऊँचाई ${height} सेमी है। दोनों के आयतन π के पदों में निकालें। शंकु में पानी भर-भरकर बेलन में डालें, तो बेलन कितनी बार में भरेगा? शंकु की तिर्यक ऊँचाई भी निकालें।`,
        `A cone and a cylinder both have a radius of ${n} cm and a height of ${height} cm. Find their volumes in terms of π. How many full cones of water fill the cylinder? Find the slant height of the cone too.`,
      ],
      solution: [
        `बेलन का आयतन πr²h = ${cylinder} घन सेमी है। शंकु का आयतन ⅓πr²h = ${cone} घन सेमी है। यह बेलन के आयतन का तिहाई है, इसलिए बेलन 3 बार में भरेगा। तिर्यक ऊँचाई l के लिए l² = r² + h² = ${n * n} + ${height * height} = ${10 * n * n} है, इसलिए l = ${n}√10 सेमी है। यह ऊँचाई h से अलग है।`,
        `The volume of the cylinder is πr²h = ${cylinder} cubic cm. The volume of the cone is ⅓πr²h = ${cone} cubic cm. This is a third of the volume of the cylinder, so 3 cones fill the cylinder. For the slant height l, l² = r² + h² = ${n * n} + ${height * height} = ${10 * n * n}, so l = ${n}√10 cm. This is not the height h.`,
      ],
    }
  },
]
