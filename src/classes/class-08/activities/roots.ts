/*
 * Builds four tasks on square and cube numbers. Each one starts from a small root or edge derived
 * from n and raises it to a power, so the roots asked for are whole numbers known beforehand and
 * never have to be extracted. The solutions argue with factors: pairs for squares, groups of three
 * for cubes.
 */
import type { ActivityRow } from '../../kit/activities'
import { upTo } from '../../kit/numbers'

export const oddlyManyFactors: ActivityRow = [
  'm8-factor-pair-square',
  'proof',
  { ncert: 1, haryana: 5 },
  n => {
    // The shift by 2 makes the root at least 3 for a positive n, so the list has at least the pair
    // with 1 and the pair of equal factors.
    const root = n + 2
    const square = root * root
    // Looking no further than the root is enough, because every larger factor turns up as the
    // partner of a smaller one. Going on would list pairs a second time in reverse. For n = 4 the
    // square is 36 and the pairs are 1 × 36, 2 × 18, 3 × 12, 4 × 9 and 6 × 6. That is 4 pairs of
    // different factors plus one 6, so 9 factors, an odd number.
    const pairs = upTo(root)
      .filter(factor => square % factor === 0)
      .map(factor => `${factor} × ${square / factor}`)
      .join(', ')
    return {
      question: [
        `${square} = ${root}² के गुणनखंडों के जोड़े बनाएँ। केवल एक ही जोड़े की दोनों संख्याएँ बराबर क्यों हैं? इससे सिद्ध करें कि हर पूर्ण वर्ग के गुणनखंडों की संख्या विषम होती है।`,
        `Write the factors of ${square} = ${root}² in pairs. Why does only one pair use the same number for both factors? Use this to prove that every perfect square has an odd number of factors.`,
      ],
      solution: [
        `जोड़े ${pairs} हैं। हर गुणनखंड d का जोड़ीदार ${square} ÷ d है। दोनों तभी बराबर होते हैं, जब d × d = ${square}, यानी d = ${root} हो। इस जोड़े से केवल 1 गुणनखंड मिलता है। बाकी हर जोड़े से 2 अलग गुणनखंड मिलते हैं। इसलिए कुल संख्या सम + 1, यानी विषम है। इसी तरह किसी भी पूर्ण वर्ग m² का केवल एक ऐसा जोड़ा होता है, m × m, इसलिए उसके गुणनखंडों की संख्या भी विषम होती है। जो संख्या पूर्ण वर्ग न हो, उसमें ऐसा जोड़ा नहीं होता।`,
        `The pairs are ${pairs}. Every factor d has the partner ${square} ÷ d. The two are equal only when d × d = ${square}, that is d = ${root}. This pair gives only 1 factor. Every other pair gives 2 different factors. So the number of factors is even + 1, which is odd. In the same way, every perfect square m² has just one such pair, m × m, so its number of factors is odd too. A number that is not a perfect square has no such pair.`,
      ],
    }
  },
]

export const toASquare: ActivityRow = [
  'm8-square-complete-factor',
  'calculate',
  { ncert: 1, haryana: 5 },
  n => {
    const a = n + 1
    // The number is 3a², so exactly one factor 3 lacks a partner, even when a itself is divisible
    // by 3. Multiplying by 3 gives 9a² = (3a)². With n = 4, a is 5: 75 × 3 = 225 = 15². The
    // solution names 3 as fixed text, so the factor here must stay 3.
    const [number, square] = [3 * a * a, 9 * a * a]
    return {
      question: [
        `${number} को किस सबसे छोटी धनात्मक पूर्ण संख्या से गुणा करें कि पूर्ण वर्ग मिले? उस पूर्ण वर्ग का वर्गमूल भी निकालें। समझाएँ कि इससे छोटी संख्या क्यों नहीं चलेगी।`,
        `What is the smallest positive whole number by which ${number} must be multiplied to give a perfect square? Find the square root of that square too. Explain why no smaller number works.`,
      ],
      solution: [
        `${number} = 3 × ${a}² है। ${a}² में हर अभाज्य गुणनखंड जोड़ों में है, पर एक 3 अकेला बचता है। उसका जोड़ा बनाने के लिए 3 से गुणा करना ही होगा: ${number} × 3 = ${square} = ${3 * a}² मिलता है। वर्गमूल ${3 * a} है। 1 या 2 से गुणा करने पर 3 अकेला ही रहता है।`,
        `${number} = 3 × ${a}². In ${a}² all prime factors come in pairs, but one 3 is left alone. It needs a partner, so multiply by 3: ${number} × 3 = ${square} = ${3 * a}². The square root is ${3 * a}. Multiplying by 1 or 2 would still leave the 3 alone.`,
      ],
    }
  },
]

export const cubeOfCubes: ActivityRow = [
  'm8-cube-root-volume',
  'word',
  { ncert: 1, haryana: 6 },
  n => {
    // The edge is at least 2 for a positive n, so the large cube really is made of several unit
    // cubes. For n = 2 the edge is 3 with 27 cubes. A doubled edge of 6 needs 216, which is 8 ×
    // 27.
    const edge = n + 1
    return {
      question: [
        `${edge ** 3} इकाई घनों को जोड़कर एक बड़ा घन बनाया गया। उसके एक किनारे पर कितने इकाई घन हैं? हर किनारे पर घनों की संख्या 2 गुनी कर दें, तो कुल कितने घन लगेंगे?`,
        `${edge ** 3} unit cubes are put together to make one large cube. How many unit cubes lie along an edge? If each edge had 2 times as many cubes, how many unit cubes would be needed in all?`,
      ],
      solution: [
        `${edge} × ${edge} × ${edge} = ${edge ** 3} है, इसलिए एक किनारे पर ${edge} घन हैं। किनारे पर ${2 * edge} घन हों, तो कुल ${2 * edge}³ = ${8 * edge ** 3} घन लगेंगे। यह पहले का 2 × 2 × 2 = 8 गुना है।`,
        `${edge} × ${edge} × ${edge} = ${edge ** 3}, so ${edge} cubes lie along an edge. With ${2 * edge} cubes along an edge, ${2 * edge}³ = ${8 * edge ** 3} cubes are needed. That is 2 × 2 × 2 = 8 times as many.`,
      ],
    }
  },
]

export const toACube: ActivityRow = [
  'm8-cube-factor-completion',
  'calculate',
  { ncert: 1, haryana: 6 },
  n => {
    const a = n + 1
    // The factor 4 supplies two of the three 2s that a cube needs, and a³ is complete already. One
    // more 2 gives 8a³ = (2a)³. With n = 2, a is 3: 108 × 2 = 216 = 6³. The solution explains the
    // missing 2 in fixed words, so another factor here would need new text.
    const number = 4 * a ** 3
    return {
      question: [
        `${number} = 4 × ${a}³ को किस सबसे छोटी धनात्मक पूर्ण संख्या से गुणा करें कि पूर्ण घन मिले? उस घन का घनमूल निकालें। अभाज्य गुणनखंडों के तीन-तीन के समूह बनाकर कारण बताएँ।`,
        `What is the smallest positive whole number by which ${number} = 4 × ${a}³ must be multiplied to give a perfect cube? Find the cube root of that cube. Explain with groups of three equal prime factors.`,
      ],
      solution: [
        `${a}³ में हर अभाज्य गुणनखंड तीन-तीन के समूहों में है। 4 = 2 × 2 में समूह पूरा करने के लिए एक 2 और चाहिए। इसलिए 2 से गुणा करें: ${number} × 2 = ${2 * number} = 8 × ${a}³ = ${2 * a}³ मिलता है। घनमूल ${2 * a} है।`,
        `In ${a}³ all prime factors come in groups of three. 4 = 2 × 2 needs one more 2 to complete its group. So multiply by 2: ${number} × 2 = ${2 * number} = 8 × ${a}³ = ${2 * a}³. The cube root is ${2 * a}.`,
      ],
    }
  },
]
