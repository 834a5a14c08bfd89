/*
 * Builds a task on the sum of an arithmetic progression, told as rows of seats in a hall. The rows
 * are worked out as a list, because the solution prints the whole series in both directions. The
 * total comes from a closed formula instead of from that list, so the two must be kept in step.
 */
import type { ActivityRow } from '../../kit/activities'
import { series, upTo } from '../../kit/numbers'

export const seatsInHall: ActivityRow = [
  's10-ap-seating-sum',
  'proof',
  5,
  n => {
    // Counting starts at 1, so the first row has the 12 seats that the texts state outright. For n
    // = 5 the rows are 12, 14, 16, 18 and 20.
    const rows = upTo(n).map(row => 2 * row + 10)
    const last = rows[n - 1]
    // reverse() changes an array in place, so it works on a copy and rows stays ascending.
    const [forwards, backwards] = [series(rows, ' + '), series([...rows].reverse(), ' + ')]
    // Twice the sum of 1 to n is n(n + 1), and the 10 extra seats per row add 10n, which makes n(n
    // + 11). For n = 5 that is 80, half of 5 × 32.
    const total = n * (n + 11)
    return {
      question: [
        `एक सभागार में ${n} पंक्तियाँ हैं। पहली पंक्ति में 12 सीटें हैं और हर अगली पंक्ति में 2 ज़्यादा। आखिरी पंक्ति में कितनी सीटें हैं? कुल कितनी सीटें हैं? श्रेणी को सीधा और उलटा लिखकर योग के सूत्र का कारण समझाएँ।`,
        `A hall has ${n} rows. The first row has 12 seats, and each row after it has 2 more than the one before. How many seats are in the last row? How many are there in all? Explain the formula for the sum by writing the series forwards and backwards.`,
      ],
      solution: [
        `आखिरी पंक्ति में 12 + ${n - 1} × 2 = ${last} सीटें हैं। योग S = ${forwards} है। इसके नीचे उलटे क्रम में लिखने पर S = ${backwards} है। ऊपर-नीचे के हर जोड़े का योग 12 + ${last} = ${12 + last} है और ऐसे ${n} जोड़े हैं। इसलिए 2S = ${n} × ${12 + last} = ${2 * total} और S = ${total} है। कुल ${total} सीटें हैं। इसी तरह यह सूत्र मिलता है: योग = पदों की संख्या × (पहला पद + अंतिम पद) ÷ 2।`,
        `The last row has 12 + ${n - 1} × 2 = ${last} seats. The sum is S = ${forwards}. Written backwards below it, S = ${backwards}. Each term and the one below it add up to 12 + ${last} = ${12 + last}, and there are ${n} such pairs. So 2S = ${n} × ${12 + last} = ${2 * total} and S = ${total}. There are ${total} seats in all. This explains the formula: sum = number of terms × (first term + last term) ÷ 2.`,
      ],
    }
  },
]
