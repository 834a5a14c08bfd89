/*
 * Provides worked examples about choosing the right drawing tool or step in a geometric
 * construction. Four functions each turn place into a question, a short answer and three steps,
 * all as Hindi and English pairs. They differ in what is already known: a length, a distance from
 * one point, a right angle or two fixed ends. byBeginning combines them into one concept, which is
 * exported under the name of its topic.
 */
import { byBeginning, type Concepts } from '../kit/concepts/concept'

/**
 * In all four cases place changes only the length, which is place + 4 cm. The answers contain no
 * number, so one answer fits every place.
 */
const construction = byBeginning({
  measure(place) {
    // place = 2 asks for a side of 6 cm. The same value returns in the second step as the mark on
    // the ruler, so the question and the steps must go on sharing it.
    const side = place + 4
    return {
      question: [
        `${side} सेमी भुजा वाला एक वर्ग बनाना है। उसकी पहली भुजा PQ से कैसे शुरू करेंगे?`,
        `You want to draw a square with sides of ${side} cm. How do you begin with its first side PQ?`,
      ],
      answer: ['पैमाने से नापकर रेखाखंड PQ बनाएँ', 'Measure and draw segment PQ with a ruler'],
      steps: [
        [
          'पहली भुजा की लंबाई दी हुई है, इसलिए उसे पैमाने से नाप सकते हैं।',
          'The length of the first side is given, so you can measure it with a ruler.',
        ],
        [`पैमाने के 0 और ${side} सेमी पर निशान लगाएँ।`, `Mark the points at 0 and ${side} cm on the ruler.`],
        ['दोनों निशानों को सीधे रेखाखंड से मिलाएँ।', 'Join the two marks with a straight segment.'],
      ],
    }
  },
  'draw an arc'(place) {
    // The radius is both the opening of the compass and the distance promised for each point of
    // the arc, so it appears in the question and in two of the steps.
    const radius = place + 4
    return {
      question: [
        `P से ठीक ${radius} सेमी दूर के बिंदुओं का एक चाप चाहिए। उसे किस साधन से और कैसे बनाएँगे?`,
        `You need an arc of points that are exactly ${radius} cm from P. Which tool do you use, and how?`,
      ],
      answer: [
        'P को केंद्र मानकर परकार से दी हुई त्रिज्या का चाप खींचें',
        'Draw a compass arc centred at P with the given radius',
      ],
      steps: [
        [`परकार को ${radius} सेमी खोलें।`, `Open the compass to ${radius} cm.`],
        [
          'उसकी नोक P पर टिकाए रखें, ताकि दूरी न बदले।',
          'Keep its pointed end fixed at P, so that the distance stays the same.',
        ],
        [`तब चाप का हर बिंदु P से ${radius} सेमी दूर होता है।`, `Then every point of the arc is ${radius} cm from P.`],
      ],
    }
  },
  'construct a perpendicular'(place) {
    // This side is already drawn, so its length only sets the scene and is not used in the steps.
    // What decides the answer is the angle of 90° at P.
    const side = place + 4
    return {
      question: [
        `आयत की भुजा PQ = ${side} सेमी बन चुकी है। अगली भुजा P पर PQ से 90° का कोण बनाएगी। अब क्या करेंगे?`,
        `The side PQ = ${side} cm of a rectangle is drawn. The next side has to make an angle of 90° with PQ at P. What is the next step?`,
      ],
      answer: ['P पर PQ का लंब बनाएँ', 'Construct a perpendicular to PQ at P'],
      steps: [
        ['90° का कोण समकोण है।', 'An angle of 90° is a right angle.'],
        ['लंब किसी रेखा से ठीक 90° पर मिलता है।', 'A perpendicular meets a line at exactly 90°.'],
        [
          'इसलिए पहले लंब बनाएँ, फिर उस पर अगली भुजा की लंबाई काटें।',
          'So construct it first, then mark the length of the next side on it.',
        ],
      ],
    }
  },
  join(place) {
    // The distance is mentioned although nobody has to measure it: with both ends marked, joining
    // them is enough. This separates the case from measure, where only a length is known and no
    // end is marked.
    const side = place + 4
    return {
      question: [
        `आखिरी भुजा के सिरों P और Q पर निशान लग चुके हैं। उनके बीच की दूरी ${side} सेमी है। यह भुजा कैसे बनाएँगे?`,
        `The ends P and Q of the last side are marked, ${side} cm apart. How do you draw this side?`,
      ],
      answer: ['P और Q को सीधे रेखाखंड से मिलाएँ', 'Join P and Q with a straight segment'],
      steps: [
        ['दोनों सिरे तय हैं, इसलिए कुछ नापना बाकी नहीं है।', 'Both ends are fixed, so nothing is left to measure.'],
        ['पैमाने का सीधा किनारा दोनों बिंदुओं पर रखें।', 'Lay the straight edge of a ruler through both points.'],
        ['P से Q तक का रेखाखंड भुजा को पूरा करता है।', 'The segment from P to Q completes the side.'],
      ],
    }
  },
})

/**
 * The key is how the topic finds its examples, so it has to stay the same as the topic name used
 * elsewhere.
 */
export const concepts: Concepts = { 'n6-tools': construction }
