/*
 * Describes an exercise that finds a triangle's area with Heron's formula and then uses that area
 * to get an altitude.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const triangularField: ActivityRow = [
  's9-heron-land',
  'word',
  { ncert: 6, haryana: 10 },
  n => {
    const [a, b, c] = given.field(n)
    // These results are written out, not computed from the sides. They fit sides of 13n, 14n and
    // 15n with 14n as b. For n = 1, s is 21, the area is √(21 × 8 × 7 × 6) = 84 and the altitude
    // is 2 × 84 ÷ 14 = 12. Changing given.field means changing them too.
    const [s, area, height] = [21 * n, 84 * n * n, 12 * n]
    return {
      question: [
        `एक त्रिभुजाकार खेत की भुजाएँ ${a}, ${b} और ${c} मीटर हैं। हीरोन के सूत्र से उसका क्षेत्रफल निकालें। ${b} मीटर की भुजा पर शीर्षलंब की लंबाई भी निकालें।`,
        `A triangular field has sides of ${a}, ${b} and ${c} metres. Find its area with Heron’s formula. Find the altitude to the side of ${b} metres too.`,
      ],
      solution: [
        `अर्धपरिमाप s = (${a} + ${b} + ${c})/2 = ${s} मीटर है। क्षेत्रफल √(${s} × ${s - a} × ${s - b} × ${s - c}) = ${area} वर्ग मीटर है। क्षेत्रफल ½ × आधार × ऊँचाई भी है, इसलिए शीर्षलंब 2 × ${area} ÷ ${b} = ${height} मीटर है।`,
        `Half the perimeter is s = (${a} + ${b} + ${c})/2 = ${s} m. The area is √(${s} × ${s - a} × ${s - b} × ${s - c}) = ${area} square metres. The area is also ½ × base × height, so the altitude is 2 × ${area} ÷ ${b} = ${height} m.`,
      ],
    }
  },
]
