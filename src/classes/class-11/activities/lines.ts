/*
 * Builds a task on the shortest distance from the origin to a straight road, with the
 * perpendicular and the point where it meets the road.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

export const nearestRoad: ActivityRow = [
  's11-line-perpendicular-distance',
  'case',
  9,
  n => {
    // The normal (3, 4) has length 5, so a constant of 5n makes the distance exactly n for a
    // positive n. The foot (3n/5, 4n/5) then lies on the line, because 9n/5 + 16n/5 = 5n. With n =
    // 5 the road is 3x + 4y − 25 = 0 and the foot is (3, 4).
    const c = 5 * n
    return {
      question: [
        `एक सीधी सड़क रेखा 3x + 4y − ${c} = 0 पर है और एक गाँव मूल बिंदु पर। गाँव से सड़क की सबसे कम दूरी निकालें। गाँव से सड़क पर डाले गए लंब का समीकरण भी लिखें।`,
        `A straight road runs along the line 3x + 4y − ${c} = 0, and a village lies at the origin. Find the shortest distance from the village to the road. Write the equation of the perpendicular from the village to the road too.`,
      ],
      solution: [
        `सबसे कम दूरी लंबवत दूरी है: |3 × 0 + 4 × 0 − ${c}|/√(3² + 4²) = ${c}/5 = ${n} इकाई। रेखा की ढाल −3/4 है, इसलिए लंब की ढाल 4/3 है। वह मूल बिंदु से गुज़रता है, इसलिए उसका समीकरण y = (4/3)x है। वह सड़क से (${fraction(3 * n, 5)}, ${fraction(4 * n, 5)}) पर मिलता है, जो मूल बिंदु से ${n} इकाई दूर है।`,
        `The shortest distance is the perpendicular one: |3 × 0 + 4 × 0 − ${c}|/√(3² + 4²) = ${c}/5 = ${n} units. The slope of the line is −3/4, so the slope of the perpendicular is 4/3. It passes through the origin, so its equation is y = (4/3)x. It meets the road at (${fraction(3 * n, 5)}, ${fraction(4 * n, 5)}), which is ${n} units from the origin.`,
      ],
    }
  },
]
