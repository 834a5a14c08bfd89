/*
 * Defines written algebra exercises as rows, each holding an id, a kind, a number and a function
 * that turns n into a question with a full model solution. The functions work backwards: they
 * start from the solution they want, expressed in n, and derive the given figures from it. Much of
 * the working is fixed text that holds for this construction only, so a changed formula must be
 * followed through both language versions. The same n produces the same exercise, since nothing
 * random is drawn here.
 */
import type { ActivityRow } from '../../kit/activities'

export const zerosAndCoefficients: ActivityRow = [
  's10-roots-coefficients-proof',
  'proof',
  2,
  n => {
    // Zeros n and −(n + 1) add up to −1 for every n, which is why the solution can print the
    // linear term as a fixed 2x. With n = 3 the product is 12 and the polynomial 2x² + 2x − 24:
    // the sum is −2/2 = −1 and the product of the zeros −24/2 = −12.
    const product = n * (n + 1)
    return {
      question: [
        `वह द्विघात बहुपद लिखें, जिसके शून्यक ${n} और −${n + 1} हों और x² का गुणांक 2 हो। गुणा करके जाँचें कि शून्यकों का योग −b/a और गुणनफल c/a है।`,
        `Write the quadratic polynomial with the zeros ${n} and −${n + 1} in which the coefficient of x² is 2. Expand it to check that the sum of the zeros is −b/a and their product is c/a.`,
      ],
      solution: [
        `p(x) = 2(x − ${n})(x + ${n + 1}) = 2x² + 2x − ${2 * product} है, इसलिए a = 2, b = 2 और c = −${2 * product} है। योग ${n} − ${n + 1} = −1 = −b/a है। गुणनफल ${n} × (−${n + 1}) = −${product} = c/a है। शून्यक α और β हों, तो a(x − α)(x − β) = ax² − a(α + β)x + aαβ होता है। इसलिए b = −a(α + β) और c = aαβ है, यानी दोनों संबंध हमेशा सही हैं।`,
        `p(x) = 2(x − ${n})(x + ${n + 1}) = 2x² + 2x − ${2 * product}, so a = 2, b = 2 and c = −${2 * product}. The sum is ${n} − ${n + 1} = −1 = −b/a. The product is ${n} × (−${n + 1}) = −${product} = c/a. For any zeros α and β, a(x − α)(x − β) = ax² − a(α + β)x + aαβ. So b = −a(α + β) and c = aαβ, and both relations are always true.`,
      ],
    }
  },
]

export const notebooksAndPens: ActivityRow = [
  's10-two-price-case',
  'case',
  3,
  n => {
    // Both totals are built from a notebook at 2n and a pen at n: 2 × 2n + 3n = 7n and 3 × 2n + 2n
    // = 8n. With n = 10 the bills are ₹70 and ₹80, elimination gives 5y = 210 − 160 = 50, and the
    // prices are ₹20 and ₹10. The multipliers 7 and 8 must change together with the quantities in
    // the question.
    const [first, second] = [7 * n, 8 * n]
    return {
      question: [
        `2 कॉपियों और 3 पेनों का दाम ₹${first} है। 3 कॉपियों और 2 पेनों का दाम ₹${second} है। समीकरण बनाकर एक कॉपी और एक पेन का दाम निकालें। दोनों बिल जाँचें।`,
        `2 notebooks and 3 pens cost ₹${first}. 3 notebooks and 2 pens cost ₹${second}. Set up equations and find the price of a notebook and of a pen. Check both bills.`,
      ],
      solution: [
        `कॉपी का दाम x रुपये और पेन का दाम y रुपये लें। तब 2x + 3y = ${first} और 3x + 2y = ${second} है। पहले समीकरण के 3 गुने में से दूसरे का 2 गुना घटाएँ: 5y = ${3 * first} − ${2 * second} = ${5 * n}, यानी y = ${n} है। तब 2x = ${first} − ${3 * n} = ${4 * n}, यानी x = ${2 * n} है। कॉपी ₹${2 * n} की और पेन ₹${n} का है। जाँच: 2 × ${2 * n} + 3 × ${n} = ${first} और 3 × ${2 * n} + 2 × ${n} = ${second} है।`,
        `Let a notebook cost x rupees and a pen y rupees. Then 2x + 3y = ${first} and 3x + 2y = ${second}. Subtract 2 times the second equation from 3 times the first: 5y = ${3 * first} − ${2 * second} = ${5 * n}, so y = ${n}. Then 2x = ${first} − ${3 * n} = ${4 * n}, so x = ${2 * n}. A notebook costs ₹${2 * n} and a pen ₹${n}. Check: 2 × ${2 * n} + 3 × ${n} = ${first} and 3 × ${2 * n} + 2 × ${n} = ${second}.`,
      ],
    }
  },
]

export const noCommonPoint: ActivityRow = [
  's10-parallel-lines-reason',
  'draw',
  3,
  n => {
    // The right side 2n + 2 halves to n + 1, never n, so the lines have equal slopes but stay
    // distinct. With n = 4 the second equation reduces to x + y = 5 beside x + y = 4. Using 2n
    // instead would make the lines coincide and give infinitely many solutions.
    const [first, second] = [`x + y = ${n}`, `2x + 2y = ${2 * n + 2}`]
    return {
      room: [7, 7],
      question: [
        `${first} और ${second} की रेखाएँ दोनों अक्षों को जहाँ काटती हैं, वे बिंदु निकालें। दोनों रेखाएँ खींचें। समझाएँ कि इस समीकरण युग्म का कोई हल क्यों नहीं है।`,
        `Find where the lines ${first} and ${second} meet the axes, and draw both lines. Explain why this pair of equations has no solution.`,
      ],
      solution: [
        `पहली रेखा अक्षों को (${n}, 0) और (0, ${n}) पर काटती है। दूसरे समीकरण को 2 से भाग देने पर x + y = ${n + 1} मिलता है, इसलिए दूसरी रेखा उन्हें (${n + 1}, 0) और (0, ${n + 1}) पर काटती है। दोनों की ढाल −1 है, पर अंतःखंड अलग हैं। रेखाएँ समांतर हैं और उनका कोई उभयनिष्ठ बिंदु नहीं है। इसलिए कोई हल नहीं है।`,
        `The first line meets the axes at (${n}, 0) and (0, ${n}). Dividing the second equation by 2 gives x + y = ${n + 1}, so the second line meets them at (${n + 1}, 0) and (0, ${n + 1}). Both have the slope −1, but their intercepts differ. The lines are parallel and have no point in common. So there is no solution.`,
      ],
    }
  },
]

export const gardenSides: ActivityRow = [
  's10-quadratic-garden',
  'word',
  4,
  n => {
    // Choosing the area as n(n + 3) guarantees the factors (x − n)(x + n + 3). With n = 5 the area
    // is 40, the roots are 5 and −8, and the garden is 5 m by 8 m. n must be positive, because the
    // solution keeps n as the width and rejects the other root as negative.
    const area = n * (n + 3)
    return {
      question: [
        `एक आयताकार बगीचे की लंबाई उसकी चौड़ाई से 3 मीटर ज़्यादा है और क्षेत्रफल ${area} वर्ग मीटर है। द्विघात समीकरण बनाकर दोनों मूल निकालें। बगीचे की लंबाई और चौड़ाई बताएँ।`,
        `A rectangular garden is 3 m longer than it is wide, and its area is ${area} square metres. Write a quadratic equation and find both roots. Give the length and the width of the garden.`,
      ],
      solution: [
        `चौड़ाई x मीटर लें, तो x(x + 3) = ${area}, यानी x² + 3x − ${area} = 0 है। गुणनखंडों से (x − ${n})(x + ${n + 3}) = 0 मिलता है। मूल ${n} और −${n + 3} हैं। चौड़ाई ऋणात्मक नहीं हो सकती, इसलिए चौड़ाई ${n} मीटर और लंबाई ${n + 3} मीटर है। जाँच: ${n} × ${n + 3} = ${area} है।`,
        `Let the width be x metres. Then x(x + 3) = ${area}, that is x² + 3x − ${area} = 0. Factorising gives (x − ${n})(x + ${n + 3}) = 0. The roots are ${n} and −${n + 3}. A width cannot be negative, so the garden is ${n} m wide and ${n + 3} m long. Check: ${n} × ${n + 3} = ${area}.`,
      ],
    }
  },
]

export const quadraticFormula: ActivityRow = [
  's10-quadratic-formula-derive',
  'proof',
  4,
  n => {
    // These values fix the discriminant at 4n² − 4(n² − 1) = 4, so the solution can print 4 and ±2
    // as constants. The roots are then n + 1 and n − 1. With n = 6 the equation is x² − 12x + 35 =
    // 0, D is 144 − 140 = 4, and the roots are 7 and 5. Here b is the size of the coefficient; the
    // minus sign stands in the text.
    const [b, c] = [2 * n, n * n - 1]
    return {
      question: [
        `ax² + bx + c = 0 (a ≠ 0) में पूर्ण वर्ग बनाकर द्विघाती सूत्र निकालें। फिर x² − ${b}x + ${c} = 0 का विविक्तकर और मूल निकालें।`,
        `Derive the quadratic formula for ax² + bx + c = 0 (a ≠ 0) by completing the square. Then find the discriminant and the roots of x² − ${b}x + ${c} = 0.`,
      ],
      solution: [
        `समीकरण को 4a से गुणा करें: 4a²x² + 4abx + 4ac = 0 है। 4ac को दाएँ पक्ष में ले जाएँ और दोनों पक्षों में b² जोड़ें: 4a²x² + 4abx + b² = b² − 4ac है। बायाँ पक्ष पूर्ण वर्ग है, इसलिए (2ax + b)² = b² − 4ac = D है। D ≥ 0 हो, तो 2ax + b = ±√D, यानी x = (−b ± √D)/(2a) है। D < 0 हो, तो कोई वास्तविक मूल नहीं है। यहाँ D = ${b}² − 4 × ${c} = ${b * b} − ${4 * c} = 4 है। x = (${b} ± 2)/2 है, यानी मूल ${n + 1} और ${n - 1} हैं।`,
        `Multiply the equation by 4a: 4a²x² + 4abx + 4ac = 0. Take 4ac to the right side and add b² to both sides: 4a²x² + 4abx + b² = b² − 4ac. The left side is a perfect square, so (2ax + b)² = b² − 4ac = D. If D ≥ 0, then 2ax + b = ±√D, so x = (−b ± √D)/(2a). If D < 0, there is no real root. Here D = ${b}² − 4 × ${c} = ${b * b} − ${4 * c} = 4. x = (${b} ± 2)/2, so the roots are ${n + 1} and ${n - 1}.`,
      ],
    }
  },
]
