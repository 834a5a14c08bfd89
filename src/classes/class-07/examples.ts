/*
 * Produces worked examples for three concepts, with a question, an answer and steps in Hindi and
 * English. For the triangle concepts, small makers turn a number called place into measures and
 * are handed to byBeginning under their keys. The tiling concept is a plain function that reads
 * the question it gets and returns six examples of the matching kind. All three meet in the
 * exported concepts table, which is keyed by concept id.
 */
import type { Pair } from '../../common/text'
import { byBeginning, type Concept, type Concepts } from '../kit/concepts/concept'

/**
 * The four makers cover three sides, two sides with their angle, two angles with their side, and
 * an impossible triangle. Their measures must fit the fixed answer texts for any place that is
 * used, since nothing here checks them at run time.
 */
const building = byBeginning({
  'draw intersecting'(place) {
    // The base c is the longest side, and a + b = 2 × place + 9 exceeds c = place + 6 from place 0
    // up, so the arcs do cross. For place = 2 the sides are 6, 7 and 8, with 6 + 7 = 13 > 8. Keep
    // a with P and b with Q, as the steps name the radii in that order.
    const [a, b, c] = [place + 4, place + 5, place + 6]
    return {
      question: [
        `एक त्रिभुज की भुजाएँ ${a}, ${b} और ${c} सेमी हैं। ${c} सेमी का आधार PQ बन चुका है। तीसरा शीर्ष कैसे मिलेगा?`,
        `A triangle has sides of ${a}, ${b} and ${c} cm. Its base PQ of ${c} cm is drawn. How do you find the third vertex?`,
      ],
      answer: ['P और Q से दी हुई त्रिज्याओं के चाप काटें', 'Intersect arcs of the required radii from P and Q'],
      steps: [
        [
          `P से ${a} सेमी दूर के सब बिंदु ${a} सेमी त्रिज्या के चाप पर हैं।`,
          `All points ${a} cm from P lie on an arc of radius ${a} cm.`,
        ],
        [
          `Q से ${b} सेमी दूर के सब बिंदु ${b} सेमी त्रिज्या के चाप पर हैं।`,
          `All points ${b} cm from Q lie on an arc of radius ${b} cm.`,
        ],
        [
          'आधार के ऊपर जहाँ दोनों चाप कटते हैं, वह बिंदु P और Q दोनों से सही दूरी पर है। उसे P और Q से मिलाएँ।',
          'The point where the arcs cross above the base has the right distance from both ends. Join it to P and Q.',
        ],
      ],
    }
  },
  'construct the given'(place) {
    // Two sides and the angle between them always fix a triangle if the angle lies between 0° and
    // 180°, so the lengths need no comparison. Here the angle stays below 180° up to place = 28.
    // For place = 3: PR = 7, PQ = 9 and angle P = 50°.
    const [side, base, angle] = [place + 4, place + 6, 35 + 5 * place]
    return {
      question: [
        `त्रिभुज का आधार PQ = ${base} सेमी बन चुका है। कोण P = ${angle}° और भुजा PR = ${side} सेमी है। आगे क्या करेंगे?`,
        `The base PQ = ${base} cm of a triangle is drawn. Angle P is ${angle}° and the side PR is ${side} cm. What comes next?`,
      ],
      answer: ['दिया हुआ कोण बनाएँ और उसकी किरण पर भुजा काटें', 'Construct the given angle and mark the side on its ray'],
      steps: [
        [
          `P पर ऐसी किरण खींचें, जो PQ से ${angle}° का कोण बनाए।`,
          `At P draw a ray that makes an angle of ${angle}° with PQ.`,
        ],
        [
          `R इस किरण पर P से ${side} सेमी दूर है, इसलिए वहाँ निशान लगाएँ।`,
          `R lies on this ray, ${side} cm from P, so mark it there.`,
        ],
        ['R को Q से मिलाने पर त्रिभुज पूरा होता है।', 'Joining R to Q completes the triangle.'],
      ],
    }
  },
  'draw rays'(place) {
    // The angle at Q is fixed at 65° in the texts, so the angle at P must stay below 115° for the
    // rays to meet. That holds up to place = 24, where 112 + 65 = 177. At place = 25 the sum would
    // be 180 and the rays would be parallel.
    const [base, angle] = [place + 6, 40 + 3 * place]
    return {
      question: [
        `त्रिभुज का आधार PQ = ${base} सेमी बन चुका है। P पर ${angle}° और Q पर 65° का कोण है। तीसरा शीर्ष कैसे मिलेगा?`,
        `The base PQ = ${base} cm of a triangle is drawn. The angles are ${angle}° at P and 65° at Q. How do you find the third vertex?`,
      ],
      answer: ['आधार की एक ही ओर दोनों कोणों की किरणें खींचें', 'Draw the two angle rays on the same side of the base'],
      steps: [
        [`P पर PQ से ${angle}° का कोण बनाती किरण खींचें।`, `At P draw a ray that makes an angle of ${angle}° with PQ.`],
        ['Q पर उसी ओर 65° का कोण बनाती किरण खींचें।', 'At Q draw a ray on the same side that makes an angle of 65°.'],
        [
          `${angle}° और 65° का योग 180° से कम है, इसलिए किरणें मिलती हैं। वहीं तीसरा शीर्ष है।`,
          `The angles ${angle}° and 65° add up to less than 180°, so the rays meet. They meet at the third vertex.`,
        ],
      ],
    }
  },
  'the construction'(place) {
    const [a, b] = [place + 4, place + 5]
    // The extra 1 makes the longest side miss by exactly 1 cm, which the step "less than" relies
    // on. For place = 0 the sides are 4, 5 and 10, and 4 + 5 = 9 < 10. Without the 1 the two
    // values would be equal and that sentence would be false.
    const long = a + b + 1
    return {
      question: [
        `क्या ${a}, ${b} और ${long} सेमी भुजाओं वाला त्रिभुज बन सकता है?`,
        `Can a triangle have sides of ${a}, ${b} and ${long} cm?`,
      ],
      answer: ['नहीं, रचना संभव नहीं है', 'No, the construction is impossible'],
      steps: [
        [
          'दो छोटी भुजाओं का योग सबसे लंबी भुजा से अधिक होना चाहिए।',
          'The two shorter sides must add up to more than the longest one.',
        ],
        [`यहाँ ${a}+${b}=${a + b} है, जो ${long} से कम है।`, `Here ${a}+${b}=${a + b}, which is less than ${long}.`],
        ['इसलिए छोटी भुजाएँ तीसरे शीर्ष पर नहीं मिल सकतीं।', 'So the shorter sides cannot meet at a third vertex.'],
      ],
    }
  },
})

/**
 * The makers differ in which parts of the triangles are given, and the question wording has to
 * state exactly those parts. Dropping "between" in the angle-and-sides case, for instance, would
 * leave the criterion undecided.
 */
const criteria = byBeginning({
  sss(place) {
    // The first two sides are joined with a comma and the last is kept apart, because both
    // languages put their word for "and" before it. For place = 1 the text reads 5, 6 and 7 cm, a
    // possible triangle since 5 + 6 > 7.
    const sides = `${place + 4}, ${place + 5}`
    const last = place + 6
    return {
      question: [
        `दो त्रिभुजों की संगत भुजाएँ ${sides} और ${last} सेमी की हैं। इन मापों से कौन-सी कसौटी लगती है?`,
        `Two triangles have matching corresponding sides of ${sides} and ${last} cm. Which criterion uses these measurements?`,
      ],
      answer: ['SSS — भुजा-भुजा-भुजा', 'SSS — side-side-side'],
      steps: [
        ['तीनों संगत भुजाओं की माप दी हुई है।', 'The measurements of all three corresponding sides are given.'],
        ['संगत भुजाओं का हर जोड़ा बराबर है।', 'In each pair the two sides are equal.'],
        ['इसलिए त्रिभुज SSS से सर्वांगसम हैं।', 'So the triangles are congruent by SSS.'],
      ],
    }
  },
  sas(place) {
    // The angle is enclosed by the two sides, so any value below 180° gives a real triangle; that
    // holds up to place = 27. For place = 4 the measures are 8 cm, 9 cm and 60°.
    const [a, b, angle] = [place + 4, place + 5, 40 + 5 * place]
    return {
      question: [
        `दो त्रिभुजों में से हर एक में ${a} सेमी और ${b} सेमी की भुजाओं के बीच ${angle}° का कोण है। कौन-सी कसौटी सीधे लगती है?`,
        `In each of two triangles, sides of ${a} cm and ${b} cm enclose an angle of ${angle}°. Which criterion applies directly?`,
      ],
      answer: ['SAS — भुजा-कोण-भुजा', 'SAS — side-angle-side'],
      steps: [
        ['संगत भुजाओं के दो जोड़े बराबर हैं।', 'Two pairs of corresponding sides match.'],
        ['बराबर कोण इन्हीं भुजाओं के बीच है।', 'The equal angle lies between these sides.'],
        ['दो भुजाओं और उनके बीच के कोण से SAS लगता है।', 'Two sides and the angle between them give SAS.'],
      ],
    }
  },
  asa(place) {
    // The other angle is fixed at 45° in the text, so angle must stay below 135°, which holds up
    // to place = 24. For place = 5 the side is 11 cm and the angles are 45° and 75°, leaving 60°
    // for the third.
    const [side, angle] = [place + 6, 60 + 3 * place]
    return {
      question: [
        `दो त्रिभुजों में से हर एक में ${side} सेमी की भुजा के सिरों पर 45° और ${angle}° के कोण हैं। कौन-सी कसौटी सीधे लगती है?`,
        `In each of two triangles, a side of ${side} cm has angles of 45° and ${angle}° at its ends. Which criterion applies directly?`,
      ],
      answer: ['ASA — कोण-भुजा-कोण', 'ASA — angle-side-angle'],
      steps: [
        ['संगत कोणों के दो जोड़े बराबर हैं।', 'Two pairs of corresponding angles match.'],
        ['बराबर भुजा इन कोणों के बीच है।', 'The equal side lies between these angles.'],
        ['दो कोणों और बीच की भुजा से ASA लगता है।', 'Two angles and the side between them give ASA.'],
      ],
    }
  },
  rhs(place) {
    // Multiples of 5 and 3 belong to a right triangle whose other leg is the same multiple of 4.
    // Adding 2 makes place = 0 give 10 and 6, with 8 as the side that is not mentioned.
    const [hypotenuse, leg] = [5 * (place + 2), 3 * (place + 2)]
    return {
      question: [
        `दो समकोण त्रिभुजों में से हर एक का कर्ण ${hypotenuse} सेमी और एक संगत भुजा ${leg} सेमी की है। कौन-सी कसौटी सीधे लगती है?`,
        `Two right triangles each have a hypotenuse of ${hypotenuse} cm and a corresponding leg of ${leg} cm. Which criterion applies directly?`,
      ],
      answer: ['RHS — समकोण-कर्ण-भुजा', 'RHS — right angle-hypotenuse-side'],
      steps: [
        ['दोनों त्रिभुजों में समकोण है।', 'Both triangles have a right angle.'],
        ['दोनों के कर्ण बराबर हैं और एक संगत भुजा भी बराबर है।', 'Their hypotenuses match, and so does one corresponding leg.'],
        ['समकोण, कर्ण और एक भुजा से RHS लगता है।', 'A right angle, the hypotenuse and one side give RHS.'],
      ],
    }
  },
})

/**
 * The first argument is ignored; only the text of the question matters. The counts are divisors of
 * 360, giving 45, 36, 30, 24, 18 and 15 degrees. A count such as 7 would put a long decimal into
 * the texts and the answer.
 */
const tiling: Concept = (_, question) =>
  [8, 10, 12, 15, 20, 24].map(count => {
    const angle = 360 / count
    const whole: Pair = ['एक बिंदु के चारों ओर का पूरा चक्कर 360° का होता है।', 'A full turn around one point measures 360°.']
    // Multiplying back suits both kinds of question, so the two branches share this last step. For
    // 8 tiles it reads 8×45°=360°.
    const check: Pair = [`जाँच: ${count}×${angle}°=360°।`, `Check: ${count}×${angle}°=360°.`]
    // Chooses the direction: a question with this exact beginning gets examples that ask for the
    // angle, and any other text gets examples that ask for the count. The test is case-sensitive,
    // so a reworded question silently moves to the second branch. With 12 tiles the answer is 30
    // in the first case and 12 in the second.
    return question.startsWith('At a point,')
      ? {
          question: [
            `एक बिंदु पर ${count} टाइलों के बराबर कोण बिना खाली जगह और बिना एक-दूसरे को ढके पूरा चक्कर भरते हैं। हर कोण कितने डिग्री का है?`,
            `At one point, ${count} equal tile angles fill a full turn without gaps or overlaps. How many degrees is each angle?`,
          ],
          answer: angle,
          steps: [
            whole,
            [`उसे बराबर बाँटें: 360°÷${count}=${angle}°।`, `Divide it equally: 360°÷${count}=${angle}°.`],
            check,
          ],
        }
      : {
          question: [
            `एक बिंदु पर हर टाइल का कोण ${angle}° है। बिना खाली जगह और बिना एक-दूसरे को ढके पूरा चक्कर भरने के लिए ऐसे कितने कोण चाहिए?`,
            `Each tile brings an angle of ${angle}° to a point. How many such angles fill a full turn without gaps or overlaps?`,
          ],
          answer: count,
          steps: [
            whole,
            [`कोणों की संख्या 360°÷${angle}°=${count} है।`, `The number of angles is 360°÷${angle}°=${count}.`],
            check,
          ],
        }
  })

/**
 * The two triangle entries are results of byBeginning, while tiling is passed as the function
 * itself.
 */
export const concepts: Concepts = {
  'n7-triangle-build': building,
  'n7-triangle-criteria': criteria,
  'n7-tiling': tiling,
}
