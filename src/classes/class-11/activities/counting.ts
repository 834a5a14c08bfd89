/*
 * Builds a task that compares choosing a committee with filling three different offices from the
 * same students. The ordered count is worked out first, and the committees follow from it on
 * division by 3! = 6.
 */
import type { ActivityRow } from '../../kit/activities'

export const committeeOrOfficers: ActivityRow = [
  's11-committee-versus-officers',
  'reasoning',
  6,
  n => {
    // With n ≥ 1 there are at least 4 students, so more than one committee is possible.
    const students = n + 3
    // Three whole numbers in a row have a product divisible by 6, so the division in the solution
    // leaves no remainder. With n = 5 there are 8 × 7 × 6 = 336 ordered choices and 56 committees.
    const ordered = students * (students - 1) * (students - 2)
    // Spells out the factors of the line above; the two must be changed together.
    const product = `${students} × ${students - 1} × ${students - 2}`
    return {
      question: [
        `${students} विद्यार्थियों में से 3 सदस्यों की समिति कितने तरीकों से बन सकती है? उन्हीं में से अध्यक्ष, सचिव और कोषाध्यक्ष कितने तरीकों से चुने जा सकते हैं? दूसरी संख्या पहली की 3! गुनी क्यों है?`,
        `In how many ways can a committee of 3 be formed from ${students} students? In how many ways can a president, a secretary and a treasurer be chosen from them? Why is the second number 3! times the first?`,
      ],
      solution: [
        `पदों में क्रम का महत्व है और किसी को 2 पद नहीं मिलते: P(${students}, 3) = ${product} = ${ordered} तरीके। समिति में क्रम का महत्व नहीं है। एक ही समिति के 3 सदस्यों को पद 3! = 3 × 2 × 1 = 6 तरीकों से मिल सकते हैं, इसलिए इन ${ordered} तरीकों में हर समिति 6 बार आती है। समिति बनाने के C(${students}, 3) = ${ordered}/6 = ${ordered / 6} तरीके हैं। इसीलिए दूसरी संख्या पहली की 6 गुनी है।`,
        `For the offices the order matters, and nobody holds 2 of them: P(${students}, 3) = ${product} = ${ordered} ways. In a committee the order does not matter. The 3 members of one committee can fill the offices in 3! = 3 × 2 × 1 = 6 ways, so each committee comes up 6 times in these ${ordered} ways. A committee can be formed in C(${students}, 3) = ${ordered}/6 = ${ordered / 6} ways. That is why the second number is 6 times the first.`,
      ],
    }
  },
]
