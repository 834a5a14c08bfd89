/*
 * Worked examples in Hindi and English are built here for three concept ids of class 9. Two of the
 * ids lead to sets of makers keyed by opening words and handed to byBeginning; a maker takes a
 * place number and derives its letters and numbers from it, so the places give different examples
 * of one idea. The third id looks at the answer first and then uses either a fixed list of refuted
 * claims or a further set of makers. All sentences repeat numbers computed once at the top of a
 * maker, which keeps question, answer and steps in agreement.
 */
import type { Pair } from '../../common/text'
import { byBeginning, type Concept, type Concepts } from '../kit/concepts/concept'

/**
 * The makers for circles index this list by place and split the entry into single letters, so
 * place must run from 0 to 5; beyond that the destructuring throws. A, B and O are absent because
 * the texts use O for the centre and AB for a second chord. KLM does contain M, the foot of the
 * perpendicular in one example, but that maker reads only the first two letters.
 */
const letters = ['PQR', 'XYZ', 'DEF', 'KLM', 'UVW', 'RST']

/**
 * A key holds the opening words of an answer, in lower case, and the English answer inside its
 * maker starts with the same idea. Rewording an answer in the topic calls for a look at its key
 * here.
 */
const circles = byBeginning({
  'draw two'(place) {
    const [p, q, r] = letters[place]
    return {
      question: [
        `${p}, ${q} और ${r} एक रेखा पर नहीं हैं। इन तीनों से होकर जाने वाले वृत्त का केंद्र कैसे मिलेगा?`,
        `The points ${p}, ${q} and ${r} do not lie on one line. How do you construct the centre of the circle through them?`,
      ],
      answer: ['दो भुजाओं के लंब समद्विभाजक बनाएँ', 'Construct the perpendicular bisectors of two sides'],
      steps: [
        [
          `${p}${q} के लंब समद्विभाजक का हर बिंदु ${p} और ${q} से बराबर दूर है।`,
          `Every point of the perpendicular bisector of ${p}${q} is equally far from ${p} and ${q}.`,
        ],
        [`${q}${r} का लंब समद्विभाजक भी बनाएँ।`, `Construct the perpendicular bisector of ${q}${r} too.`],
        [
          'दोनों जहाँ मिलते हैं, वह बिंदु तीनों बिंदुओं से बराबर दूर है। वही केंद्र है।',
          'The point where they meet is equally far from all three points. It is the centre.',
        ],
      ],
    }
  },
  'drop perpendicular'(place) {
    const [p, q] = letters[place]
    // Starting from the half keeps both lengths whole: place 0 gives a chord of 6 cm and halves of
    // 3 cm. The question rules out a diameter because O would then lie on the chord and there
    // would be no distinct perpendicular to drop.
    const half = place + 3
    return {
      question: [
        `O केंद्र वाले वृत्त में जीवा ${p}${q} ${2 * half} सेमी लंबी है और व्यास नहीं है। उसे दो बराबर भागों में कैसे बाँटेंगे?`,
        `In a circle with centre O, the chord ${p}${q} is ${2 * half} cm long and is not a diameter. How do you bisect it?`,
      ],
      answer: ['O से जीवा पर लंब डालें', 'Drop a perpendicular from O to the chord'],
      steps: [
        [
          'O से जीवा पर लंब डालें। मान लें कि वह जीवा से M पर मिलता है।',
          'Drop the perpendicular from O and call the point where it meets the chord M.',
        ],
        ['केंद्र से डाला गया लंब जीवा को समद्विभाजित करता है।', 'A perpendicular from the centre bisects a chord.'],
        [`इसलिए हर भाग ${2 * half}÷2=${half} सेमी का है।`, `So each half measures ${2 * half}÷2=${half} cm.`],
      ],
    }
  },
  'use the equal'(place) {
    const [p, q] = letters[place]
    // Both chords get this one length, since the argument rests on their being equal. Place 0
    // gives 4 cm.
    const length = place + 4
    return {
      question: [
        `एक ही वृत्त की जीवाएँ ${p}${q} और AB दोनों ${length} सेमी की हैं। केंद्र O पर उनके कोण बराबर क्यों हैं?`,
        `The chords ${p}${q} and AB of the same circle are both ${length} cm long. Why are their angles at the centre O equal?`,
      ],
      answer: ['बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं', 'Equal chords subtend equal central angles'],
      steps: [
        ['दोनों जीवाएँ एक ही वृत्त की हैं।', 'Both chords belong to the same circle.'],
        [`दोनों की लंबाई ${length} सेमी है, इसलिए वे बराबर हैं।`, `Both are ${length} cm long, so they are equal.`],
        [`इसलिए ∠${p}O${q} = ∠AOB है।`, `Therefore ∠${p}O${q} = ∠AOB.`],
      ],
    }
  },
  'check that'(place) {
    // The two angles move by 4° in opposite directions, so their sum stays 180°. Place 0 gives 75°
    // and 105°, place 5 gives 95° and 85°. They are never both 90°, as that would need a place of
    // 3.75.
    const [one, other] = [75 + 4 * place, 105 - 4 * place]
    return {
      question: [
        `एक उत्तल चतुर्भुज के दो सम्मुख कोण ${one}° और ${other}° हैं। कोणों की किस जाँच से पता चलता है कि वह चक्रीय है?`,
        `Two opposite angles of a convex quadrilateral are ${one}° and ${other}°. Which angle test shows that it is cyclic?`,
      ],
      answer: ['जाँचें कि सम्मुख कोणों का योग 180° है', 'Check that opposite angles add to 180°'],
      steps: [
        ['सम्मुख कोणों का जोड़ा लें।', 'Take the pair of opposite angles.'],
        [`उनका योग ${one}°+${other}°=180° है।`, `Their sum is ${one}°+${other}°=180°.`],
        [
          'सम्मुख कोण संपूरक हैं, इसलिए चतुर्भुज चक्रीय है।',
          'The opposite angles are supplementary, so the quadrilateral is cyclic.',
        ],
      ],
    }
  },
})

/**
 * These keys match the openings of the English choices of n9-algorithm-steps in
 * topics/algorithms.ts, such as "Append value to end of current list". The topic asks in general
 * terms, and the examples here replay the same steps with numbers.
 */
const algorithms = byBeginning({
  append(place) {
    // Taking 4 × a as the number makes the division exact by construction. Place 0 gives 12 ÷ 3 =
    // 4 with remainder 0.
    const a = place + 3
    return {
      question: [
        `${4 * a} के भाजकों की सूची बन रही है। ${4 * a} ÷ ${a} = 4 में शेष 0 आया। सूची में क्या करेंगे?`,
        `You are listing the divisors of ${4 * a}. The division ${4 * a} ÷ ${a} = 4 leaves the remainder 0. What happens to the list?`,
      ],
      answer: [`${a} को भाजकों की सूची में जोड़ें`, `Append ${a} to the list of divisors`],
      steps: [
        ['शेष 0 का मतलब है कि भाग पूरा-पूरा गया।', 'The remainder 0 means that the division is exact.'],
        [`इसलिए ${a} संख्या ${4 * a} का भाजक है।`, `So ${a} is a divisor of ${4 * a}.`],
        ['उसे सूची में लिखें और अगली संख्या जाँचें।', 'Write it down and check the next candidate.'],
      ],
    }
  },
  'move on'(place) {
    // Adding 1 to a multiple of a leaves the remainder 1 as long as a is greater than 1, which the
    // offset of 3 guarantees from place 0 on. There 13 = 3 × 4 + 1, and the next candidate is 4.
    const a = place + 3
    return {
      question: [
        `भाजकों की खोज में ${4 * a + 1} को ${a} से भाग देने पर शेष 1 आया। अगला चरण क्या है?`,
        `In a search for divisors, ${4 * a + 1} divided by ${a} leaves the remainder 1. What is the next step?`,
      ],
      answer: ['अगले संभावित भाजक पर बढ़ें', 'Move on to the next possible divisor'],
      steps: [
        [`शेष 1 है, इसलिए ${a} से पूरा-पूरा भाग नहीं जाता।`, `The remainder is 1, so ${a} does not divide exactly.`],
        ['उसे सूची में न जोड़ें।', 'Do not append it to the list.'],
        [`अब अगली संख्या ${a + 1} जाँचें।`, `Now check the next candidate, ${a + 1}.`],
      ],
    }
  },
  'add new'(place) {
    const a = place + 3
    // The total is a multiple of ten, which keeps the addition easy to follow. Place 0 gives 30 +
    // 5 = 35.
    const [total, value] = [10 * a, a + 2]
    return {
      question: [
        `चलता योग ${total} है और अगला मान ${value} है। योग को कैसे बदलेंगे?`,
        `The running total is ${total}, and the next value is ${value}. How do you update the total?`,
      ],
      answer: [`नया मान जोड़ें; योग ${total + value} हो जाता है`, `Add the new value; the total becomes ${total + value}`],
      steps: [
        ['पुराने योग में पहले के सब मान आ चुके हैं।', 'The old total already includes all earlier values.'],
        [
          `S←S+x के अनुसार नया योग ${total}+${value}=${total + value} है।`,
          `By S←S+x the new total is ${total}+${value}=${total + value}.`,
        ],
        ['पुराने योग की जगह इसे रखें।', 'It takes the place of the old total.'],
      ],
    }
  },
  'return the last'(place) {
    // The multiples 5 and 3 have no common factor, so the HCF is exactly a. They also fix the
    // course of the divisions, with quotients 1, 1 and 2, and the steps spell these out. For a = 3
    // the divisions are 15 = 9×1+6, 9 = 6×1+3 and 6 = 3×2+0, which returns 3.
    const a = place + 3
    return {
      question: [
        `यूक्लिड की विधि से ${5 * a} और ${3 * a} का म.स.प. निकालना है। आखिरी भाग ${2 * a}=${a}×2+0 है। उत्तर में क्या लौटाएँगे?`,
        `You are finding the HCF of ${5 * a} and ${3 * a} by Euclid's algorithm. The last division is ${2 * a}=${a}×2+0. What do you return?`,
      ],
      answer: [`आखिरी भाजक ${a} ही म.स.प. है`, `Return the last divisor, ${a}, as the HCF`],
      steps: [
        [
          `पहले के भाग: ${5 * a}=${3 * a}×1+${2 * a} और ${3 * a}=${2 * a}×1+${a}।`,
          `The earlier divisions are ${5 * a}=${3 * a}×1+${2 * a} and ${3 * a}=${2 * a}×1+${a}.`,
        ],
        [
          `अगले भाग ${2 * a}=${a}×2+0 में शेष 0 है, इसलिए विधि यहाँ रुकती है।`,
          `The next one, ${2 * a}=${a}×2+0, leaves 0, so the algorithm stops here.`,
        ],
        [`उसका भाजक ${a} दोनों संख्याओं को पूरा-पूरा भाग देता है।`, `Its divisor ${a} divides both numbers exactly.`],
      ],
    }
  },
})

/**
 * Each witness must meet the condition of its claim and still break the conclusion: 9 is odd but
 * not prime. The texts are quoted inside a longer sentence that adds no punctuation of its own, so
 * each one has to end with its own full stop.
 */
const claims: readonly { claim: Pair; witness: Pair }[] = [
  {
    claim: ['हर विषम संख्या अभाज्य है।', 'Every odd number is prime.'],
    witness: ['9 विषम है, पर 9 = 3×3 है।', 'The number 9 is odd, but 9 = 3×3.'],
  },
  {
    claim: ['हर सम संख्या 4 से विभाज्य है।', 'Every even number is divisible by 4.'],
    witness: ['6 सम है, पर 4 से भाग देने पर शेष 2 आता है।', 'The number 6 is even, but dividing it by 4 leaves 2.'],
  },
  {
    claim: ['हर चतुर्भुज आयत है।', 'Every quadrilateral is a rectangle.'],
    witness: ['60° के कोण वाला समचतुर्भुज आयत नहीं है।', 'A rhombus with an angle of 60° is not a rectangle.'],
  },
  {
    claim: ['हर वास्तविक x के लिए x² > x है।', 'For every real x, x² > x.'],
    witness: ['x = 0 पर x² और x बराबर हैं।', 'At x = 0, x² and x are equal.'],
  },
  {
    claim: [
      'सेंटीमीटर में नापने पर हर आयत के परिमाप और क्षेत्रफल की संख्याएँ बराबर होती हैं।',
      'Measured in centimetres, every rectangle has the same number for its perimeter and its area.',
    ],
    witness: [
      '2 सेमी और 4 सेमी वाले आयत का क्षेत्रफल 8 वर्ग सेमी और परिमाप 12 सेमी है।',
      'A rectangle of 2 cm by 4 cm has an area of 8 cm² and a perimeter of 12 cm.',
    ],
  },
  {
    claim: ['हर अभाज्य संख्या 10 से छोटी है।', 'Every prime number is less than 10.'],
    witness: ['11 अभाज्य है और 10 से बड़ी है।', 'The number 11 is prime and greater than 10.'],
  },
]

/**
 * Both arguments of a concept are ignored here, and one example is returned for every entry in
 * claims. The answer is the same each time; only the claim and witness vary. Index 0 is the Hindi
 * text and index 1 the English one. The witness pair itself serves as the second step, so it is
 * shared with the list and not copied.
 */
const counterexamples: Concept = () =>
  claims.map(({ claim, witness }) => ({
    question: [
      `कथन है: “${claim[0]}” किसी ने जवाब दिया: “${witness[0]}” यह किस तरह का तर्क है?`,
      `Take the statement “${claim[1]}” Someone answers: “${witness[1]}” What kind of argument is this?`,
    ],
    answer: ['प्रतिउदाहरण', 'A counterexample'],
    steps: [
      ['कथन सब मामलों के बारे में है।', 'The claim is about every case.'],
      witness,
      [
        'एक ही मामले का गलत निकलना “हर” वाले कथन को गलत सिद्ध कर देता है।',
        'A single case that fails disproves a claim about every case.',
      ],
    ],
  }))

/**
 * These makers cover the kinds of reasoning other than a counterexample: forming a converse,
 * proving a statement in general and testing a few cases.
 */
const justifications = byBeginning({
  swap(place) {
    // The value must not be zero, because the last step relies on −x being a second number with
    // the same square. At place 0, x = 2 and x² = 4, and −2 shows that the converse fails.
    const x = place + 2
    const square = x * x
    return {
      question: [
        `“यदि x = ${x}, तो x² = ${square}” को बदलकर “यदि x² = ${square}, तो x = ${x}” बनाया गया। इसमें क्या किया गया?`,
        `“If x = ${x}, then x² = ${square}” is changed into “If x² = ${square}, then x = ${x}”. Which operation was used?`,
      ],
      answer: ['शर्त और निष्कर्ष की जगह बदलकर विलोम बनाया गया', 'Swapping condition and conclusion to form the converse'],
      steps: [
        [
          `पहले x = ${x} शर्त था और x² = ${square} निष्कर्ष।`,
          `At first, x = ${x} was the condition and x² = ${square} the conclusion.`,
        ],
        ['नए कथन में दोनों की जगह बदल गई है।', 'In the new statement they have changed places.'],
        [
          `विलोम सच हो, यह ज़रूरी नहीं: x = −${x} का वर्ग भी ${square} है।`,
          `A converse need not be true: x = −${x} has the square ${square} too.`,
        ],
      ],
    }
  },
  'general proof'(place) {
    // The proof needs m and n to stay letters, so only the factor k changes with place. Place 0
    // gives 3m + 3n = 3(m + n).
    const k = place + 3
    return {
      question: [
        `किन्हीं भी पूर्णांकों m और n के लिए ${k}m + ${k}n = ${k}(m + n) है। इससे सिद्ध होता है कि ${k} के दो गुणजों का योग ${k} का गुणज है। यह किस प्रकार का तर्क है?`,
        `For any integers m and n, ${k}m + ${k}n = ${k}(m + n). This proves that the sum of two multiples of ${k} is a multiple of ${k}. What type of justification is this?`,
      ],
      answer: ['सभी मामलों का सामान्य प्रमाण', 'A general proof for all cases'],
      steps: [
        ['m और n कोई भी पूर्णांक हो सकते हैं।', 'Here m and n can be any integers.'],
        [
          `${k} को बाहर निकालने पर m + n बचता है, जो पूर्णांक है।`,
          `Taking out the factor ${k} leaves m + n, which is an integer.`,
        ],
        ['इसलिए यह तर्क हर जोड़े पर लागू होता है।', 'So the argument applies to every pair.'],
      ],
    }
  },
  'check only'(place) {
    // Three neighbouring values are tested, 2, 3 and 4 at place 0. The statement is in fact true
    // for every positive integer, so the example turns on the difference between testing and
    // proving, not on a hidden failure.
    const [a, b, c] = [place + 2, place + 3, place + 4]
    return {
      question: [
        `कथन है कि हर धनात्मक पूर्णांक n के लिए n² ≥ n है। उसे केवल n = ${a}, ${b} और ${c} पर जाँचा गया। यह किस प्रकार की जाँच है?`,
        `The statement that n² ≥ n for every positive integer n is tested only for n = ${a}, ${b} and ${c}. What type of check is this?`,
      ],
      answer: ['केवल कुछ उदाहरणों पर जाँच', 'Checking only a few examples'],
      steps: [
        ['केवल तीन मानों पर गणना हुई है।', 'Only three values were calculated.'],
        ['बाकी धनात्मक पूर्णांकों के लिए अभी कोई तर्क नहीं है।', 'No argument covers the other positive integers yet.'],
        ['सामान्य प्रमाण ऐसे हो सकता है: n² − n = n(n − 1) ≥ 0।', 'A general proof can use n² − n = n(n − 1) ≥ 0.'],
      ],
    }
  },
})

/**
 * The ids must equal those of the topics they explain. For n9-logic-steps the test looks for
 * "counterexample" in lower case, and every answer without it goes to justifications, whose keys
 * then have to cover it. The chosen concept is called with the same two arguments.
 */
export const concepts: Concepts = {
  'n9-circle-proof': circles,
  'n9-algorithm-steps': algorithms,
  'n9-logic-steps': (answer, question) =>
    (answer.includes('counterexample') ? counterexamples : justifications)(answer, question),
}
