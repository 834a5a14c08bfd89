/*
 * Makes class 7 questions about triangles: their angles and sides, altitudes, congruence and
 * construction. Most topics compute their numbers in make, fill them into Hindi and English
 * templates side by side and pass the result to a question builder. The two topics on methods and
 * criteria work differently: they hand choosing a fixed set of options and cases, and the only
 * thing that varies is what choosing does with r. The computed topics depend on a and b staying
 * small enough for a real triangle, because make does not check the angles it derives.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { degrees } from '../../kit/units'

export const triangle: Topic = {
  id: 'g7-triangle',
  name: ['त्रिभुज के कोण', 'angles of triangle'],
  rule: ['त्रिभुज के तीनों अंतःकोणों का योग 180° होता है।', 'The sum of the three interior angles of a triangle is 180°.'],
  tip: ['दिए हुए दोनों कोण जोड़ें और योग को 180° में से घटाएँ।', 'Add the two known angles and subtract the sum from 180°.'],
  make(r) {
    // Both angles are multiples of 5, so the third one is too. Even at the upper bounds they are
    // 75 and 85, which leaves 20° for the third angle. Raising either bound eats into that
    // reserve, and a sum of 180 or more would leave no triangle.
    const a = 5 * r(6, 15)
    const b = 5 * r(7, 17)
    const third = 180 - a - b
    // The wrong values stand for stopping after the addition, for subtracting just one of the
    // angles, and for a small slip of 5. With 40° and 60° the answer is 80, and the list is 100,
    // 140, 120 and 85. The last three exceed the answer by b, a and 5, so they cannot coincide
    // with it.
    return numberQuestion(
      [
        `एक त्रिभुज के दो कोण ${a}° और ${b}° के हैं। तीसरा कोण कितने डिग्री का है?`,
        `Two angles of a triangle measure ${a}° and ${b}°. How many degrees is the third angle?`,
      ],
      third,
      [a + b, 180 - a, 180 - b, third + 5],
      [
        `दोनों कोणों का योग ${a}° + ${b}° = ${a + b}° है। इसलिए तीसरा कोण 180° − ${a + b}° = ${third}° का है।`,
        `The two angles add up to ${a}° + ${b}° = ${a + b}°. So the third angle is 180° − ${a + b}° = ${third}°.`,
      ],
      degrees,
    )
  },
}

export const triangleIneq: Topic = {
  id: 'n7-triangle-ineq',
  name: ['त्रिभुज की भुजाओं की शर्त', 'Triangle inequality'],
  rule: [
    'दो भुजाएँ a और b हों, तो तीसरी भुजा c के लिए ∣a−b∣ < c < a+b होना चाहिए।',
    'For sides a and b, the third side c must satisfy ∣a−b∣ < c < a+b.',
  ],
  tip: [
    'तीसरी भुजा बाकी दोनों के योग के बराबर हो, तो त्रिभुज नहीं, एक सीधी रेखा बनती है।',
    'If the third side equals the sum of the other two, the sides form a straight line, not a triangle.',
  ],
  make(r) {
    // The sides shown are a + b and b, not a and b. Their difference is then simply a, and the
    // longer side comes first without any comparison, provided a is not negative.
    const { a, b } = fourNumbers(r)
    // This is the sum of the two sides, (a + b) + b. The third side has to stay strictly below it.
    const limit = a + 2 * b
    // The answer is one less than the limit because equality would flatten the triangle into a
    // line. With a = 6 and b = 4 the sides are 10 and 4, the limit is 14 and the answer 13. For b
    // of at least 1 this answer also stays above the lower bound a.
    return nearby({
      q: [
        `एक त्रिभुज की दो भुजाएँ ${a + b} सेमी और ${b} सेमी की हैं। तीसरी भुजा की लंबाई सेमी में एक पूर्ण संख्या है। वह ज़्यादा से ज़्यादा कितने सेमी हो सकती है?`,
        `Two sides of a triangle are ${a + b} cm and ${b} cm. The third side is a whole number of centimetres long. How many centimetres long can it be at most?`,
      ],
      answer: limit - 1,
      why: [
        `तीसरी भुजा ${a + b} − ${b} = ${a} सेमी से बड़ी और ${a + b} + ${b} = ${limit} सेमी से छोटी होनी चाहिए। ${limit} से छोटी सबसे बड़ी पूर्ण संख्या ${limit - 1} है।`,
        `The third side must be longer than ${a + b} − ${b} = ${a} cm and shorter than ${a + b} + ${b} = ${limit} cm. The greatest whole number below ${limit} is ${limit - 1}.`,
      ],
    })
  },
}

export const altitude: Topic = {
  id: 'n7-altitude',
  name: ['त्रिभुज की ऊँचाई की रचना', 'construction of altitude of triangle'],
  rule: [
    'त्रिभुज की ऊँचाई किसी शीर्ष से सामने की भुजा वाली रेखा पर डाला गया लंब है।',
    'An altitude is the perpendicular from a vertex to the line containing the opposite side.',
  ],
  tip: [
    'लंब त्रिभुज के बाहर गिरे, तो सामने की भुजा को आगे बढ़ाएँ।',
    'Extend the opposite side when the foot of the altitude falls outside the triangle.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // The two values are complements that add up to 90. With a = 6 the line stands at 30° and
    // needs 60° more. The increase is positive only while a is below 18; at 18 the line would
    // already be perpendicular.
    const [angle, more] = [5 * a, 90 - 5 * a]
    return nearby({
      q: [
        `एक रेखा भुजा AB के साथ ${angle}° का कोण बनाती है। रेखा को AB पर लंब करने के लिए यह कोण कितने डिग्री बढ़ाना होगा?`,
        `A line makes an angle of ${angle}° with side AB. By how many degrees must this angle be increased to make the line perpendicular to AB?`,
      ],
      answer: more,
      why: [
        `लंब रेखा AB के साथ 90° का कोण बनाती है। इसलिए कोण 90° − ${angle}° = ${more}° बढ़ाना होगा।`,
        `A perpendicular line makes an angle of 90° with AB. So the angle must be increased by 90° − ${angle}° = ${more}°.`,
      ],
    })
  },
}

export const congruent: Topic = {
  id: 'n7-congruent',
  name: ['त्रिभुजों की सर्वांगसमता', 'congruence of triangles'],
  rule: [
    'SSS, SAS, ASA और RHS सर्वांगसमता की कसौटियाँ हैं। सर्वांगसम त्रिभुजों की संगत भुजाएँ और संगत कोण बराबर होते हैं।',
    'SSS, SAS, ASA and RHS are triangle congruence criteria. Corresponding sides and angles of congruent triangles are equal.',
  ],
  tip: [
    'शीर्षों के नाम जिस क्रम में लिखे हैं, उसी से संगत भाग पहचानें।',
    'The order of the vertex names tells which parts correspond.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Nothing is calculated here: the length given for BC is itself the answer for QR. What is
    // tested is reading the vertex order, where B and C stand second and third just as Q and R do.
    // If the letters in the congruence are rearranged, the side asked for and the explanation must
    // be changed with them. With a = 6 and b = 4 both sides are 10 cm.
    return nearby({
      q: [
        `△ABC ≅ △PQR और BC = ${a + b} सेमी है। QR कितने सेमी लंबी है?`,
        `Triangle ABC is congruent to triangle PQR, and BC = ${a + b} cm. How many centimetres long is QR?`,
      ],
      answer: a + b,
      why: [
        `B का संगत शीर्ष Q और C का R है। इसलिए QR = BC = ${a + b} सेमी।`,
        `Vertex B corresponds to Q, and C corresponds to R. So QR = BC = ${a + b} cm.`,
      ],
    })
  },
}

export const isosceles: Topic = {
  id: 'n7-isosceles',
  name: ['समद्विबाहु त्रिभुज के कोण', 'angles of isosceles triangle'],
  rule: [
    'बराबर भुजाओं के सामने के कोण बराबर होते हैं। समबाहु त्रिभुज का हर कोण 60° का होता है।',
    'Angles opposite equal sides are equal. Every angle of an equilateral triangle is 60°.',
  ],
  tip: [
    'शीर्ष कोण घटाकर जो बचे, उसे दोनों आधार कोणों में बराबर बाँटें।',
    'Share what is left after the apex angle equally between the two base angles.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // A multiple of 10 keeps the remainder even, so each base angle is the whole number 90 − 5a.
    // With a = 4 the apex is 40°, 140° is left and each base angle is 70°. The apex has to stay
    // below 180°, which means a below 18.
    const apex = 10 * a
    const rest = 180 - apex
    return nearby({
      q: [
        `एक समद्विबाहु त्रिभुज का शीर्ष कोण ${apex}° का है। हर आधार कोण कितने डिग्री का है?`,
        `The apex angle of an isosceles triangle is ${apex}°. How many degrees is each base angle?`,
      ],
      answer: rest / 2,
      why: [
        `दोनों आधार कोणों का योग 180° − ${apex}° = ${rest}° है। वे बराबर हैं, इसलिए हर आधार कोण ${rest}° ÷ 2 = ${rest / 2}° का है।`,
        `The two base angles add up to 180° − ${apex}° = ${rest}°. They are equal, so each is ${rest}° ÷ 2 = ${rest / 2}°.`,
      ],
    })
  },
}

export const exterior: Topic = {
  id: 'n7-exterior',
  name: ['त्रिभुज का बाह्य कोण', 'exterior angle of triangle'],
  rule: [
    'त्रिभुज का बाह्य कोण उससे दूर के दोनों अंतःकोणों के योग के बराबर होता है।',
    'An exterior angle is equal to the sum of two distant interior angles.',
  ],
  tip: [
    'बाह्य कोण और उसके पास का अंतःकोण रैखिक युग्म बनाते हैं।',
    'An exterior angle and the interior angle beside it form a linear pair.',
  ],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The two interior angles must add up to less than 180°, or no triangle has them. The
    // multipliers 6 and 7 therefore limit how large a and b may be. With a = 6 and b = 4 the
    // angles are 36° and 28°, and the exterior angle is 64°.
    const [first, second] = [6 * a, 7 * b]
    // The finished equation contains no words, so one string serves both the Hindi and the English
    // explanation.
    const sum = `${first}° + ${second}° = ${first + second}°`
    return nearby({
      q: [
        `एक त्रिभुज के दो अंतःकोण ${first}° और ${second}° के हैं। तीसरे शीर्ष पर बना बाह्य कोण कितने डिग्री का है?`,
        `Two interior angles of a triangle are ${first}° and ${second}°. How many degrees is the exterior angle at the third vertex?`,
      ],
      answer: first + second,
      why: [
        `यह बाह्य कोण बाकी दोनों शीर्षों के अंतःकोणों का योग है: ${sum}।`,
        `This exterior angle is the sum of the interior angles at the other two vertices: ${sum}.`,
      ],
    })
  },
}

/**
 * The measurements are fixed by hand because each one has to support its own method. Sides of 4, 5
 * and 6 cm work since 4 + 5 is more than 6, while 2, 3 and 6 cm fail since 2 + 3 is only 5. New
 * cases need the same check before they are added.
 */
export const triangleBuild: Topic = {
  id: 'n7-triangle-build',
  name: ['त्रिभुज रचना की सही विधि', 'Correct method of constructing a triangle'],
  rule: [
    'SSS में तीसरा शीर्ष दो चापों पर होता है। SAS में दिया हुआ कोण दी हुई भुजाओं के बीच होता है। ASA में आधार के दोनों सिरों से खींची किरणें तीसरे शीर्ष पर मिलती हैं।',
    'In SSS the third vertex lies on two arcs. In SAS the given angle lies between the two given sides. In ASA the rays from both ends of the base meet at the third vertex.',
  ],
  tip: ['देखें कि कौन-सी लंबाइयाँ और कौन-से कोण पहले से तय हैं।', 'See which lengths and angles are already fixed.'],
  // The first list holds the options, and the second holds cases made of a question, the index of
  // its right option and the reason. The indexes count from 0 in the order written here, so moving
  // or inserting an option means renumbering the cases. The arcs option, 0, is right for two
  // cases: the triangle with three given sides and the equilateral one, where the question rules
  // out constructing an angle.
  make: r =>
    choosing(
      r,
      [
        ['दो सिरों से तय त्रिज्या के चाप काटो', 'Draw intersecting arcs with the required radii from the two endpoints'],
        ['दिए सिरे पर कोण बनाकर दी हुई भुजा काटो', 'Construct the given angle and mark the given side on its ray'],
        ['आधार के दोनों सिरों से दिए कोणों की किरणें खींचो', 'Draw rays at the two specified angles from the ends of the base'],
        ['रचना संभव नहीं है', 'The construction is impossible'],
      ],
      [
        [
          [
            'त्रिभुज की भुजाएँ 4, 5 और 6 सेमी हैं। 6 सेमी का आधार बन चुका है। आगे क्या करेंगे?',
            'A triangle has sides of 4, 5 and 6 cm. The base of 6 cm is drawn. What comes next?',
          ],
          0,
          [
            'दोनों सिरों से खींचे 4 और 5 सेमी त्रिज्या के चाप तीसरे शीर्ष पर मिलते हैं।',
            'Arcs with radii of 4 and 5 cm from the two ends meet at the third vertex.',
          ],
        ],
        [
          [
            'त्रिभुज का 5 सेमी का आधार बन चुका है। उसके एक सिरे पर 60° का कोण है और उसी सिरे की दूसरी भुजा 3 सेमी की है। अगला चरण क्या है?',
            'The 5 cm base of a triangle is drawn. The angle at one end is 60°, and the other side from that end is 3 cm long. What is the next step?',
          ],
          1,
          [
            '60° वाली किरण पर 3 सेमी काटने से तीसरा शीर्ष मिल जाता है।',
            'Marking 3 cm along the 60° ray fixes the third vertex.',
          ],
        ],
        [
          [
            'त्रिभुज का आधार 7 सेमी का है। उसके सिरों पर 40° और 70° के कोण हैं। इन दोनों कोणों से तीसरा शीर्ष कैसे मिलेगा?',
            'A triangle has a base of 7 cm with angles of 40° and 70° at its ends. How do you find the third vertex from these two angles?',
          ],
          2,
          ['40° और 70° की किरणें तीसरे शीर्ष पर मिलती हैं।', 'The rays at 40° and 70° meet at the third vertex.'],
        ],
        [
          [
            '2, 3 और 6 सेमी भुजाओं वाला त्रिभुज बनाना है। उसे कैसे बनाएँगे?',
            'A triangle is to have sides of 2, 3 and 6 cm. How do you construct it?',
          ],
          3,
          [
            '2 और 3 का योग 6 से कम है, इसलिए दोनों चाप नहीं मिलते।',
            'The sum of 2 and 3 is less than 6, so the two arcs do not meet.',
          ],
        ],
        [
          [
            '3 सेमी भुजा वाले समबाहु त्रिभुज की एक भुजा बन चुकी है। कोई कोण बनाए बिना उसे कैसे पूरा करेंगे?',
            'One side of an equilateral triangle with sides of 3 cm is drawn. How do you complete it without constructing an angle?',
          ],
          0,
          [
            'दोनों सिरों से 3 सेमी त्रिज्या के चाप खींचें। वे जहाँ मिलें, उस बिंदु को दोनों सिरों से जोड़ें।',
            'Draw arcs with a radius of 3 cm from both ends. Join the point where they meet to the two ends.',
          ],
        ],
      ],
    ),
}

/**
 * More than one criterion can often be made to fit, so the wording of each question narrows it to
 * one. Sides of 3, 4 and 5 cm also form a right triangle, which is why that question asks for the
 * criterion that uses only the sides. In the right triangles with 13 and 5 cm the third side works
 * out as 12 cm, so SSS could be reached as well; hence the words "most directly".
 */
export const triangleCriteria: Topic = {
  id: 'n7-triangle-criteria',
  name: ['सर्वांगसमता की कसौटी चुनें', 'Choosing a congruence criterion'],
  rule: [
    'संगत भुजाएँ और कोण मिलाएँ, फिर SSS, SAS, ASA या RHS लगाएँ।',
    'Match corresponding sides and angles, then apply SSS, SAS, ASA or RHS.',
  ],
  tip: [
    'SAS में कोण दोनों भुजाओं के बीच होता है। RHS के लिए समकोण, कर्ण और एक और भुजा चाहिए।',
    'In SAS the angle lies between the two sides. RHS needs a right angle, the hypotenuse and one leg.',
  ],
  // The number in each case is the position of the right criterion in the list above it: 0 for
  // SSS, 1 for SAS, 2 for ASA and 3 for RHS. SSS is the answer twice, so the five cases do not map
  // one to one onto the four options.
  make: r =>
    choosing(
      r,
      [
        ['SSS — तीन भुजाएँ', 'SSS — three sides'],
        ['SAS — दो भुजाएँ और बीच का कोण', 'SAS — two sides and the angle between them'],
        ['ASA — दो कोण और बीच की भुजा', 'ASA — two angles and the included side'],
        ['RHS — समकोण, कर्ण और एक पाद', 'RHS — right angle, hypotenuse and a corresponding leg'],
      ],
      [
        [
          [
            'दो त्रिभुजों की संगत भुजाएँ 3, 4 और 5 सेमी हैं। केवल इन भुजाओं से कौन-सी कसौटी लगती है?',
            'Two triangles have corresponding sides of 3, 4 and 5 cm. Which criterion uses only these sides?',
          ],
          0,
          ['तीनों संगत भुजाएँ बराबर हैं।', 'All three corresponding sides are equal.'],
        ],
        [
          [
            'दो त्रिभुजों में 5 और 7 सेमी की भुजाओं के बीच 45° का कोण है। कौन-सी कसौटी सीधे लगती है?',
            'Two triangles both have an angle of 45° between sides of 5 and 7 cm. Which criterion applies directly?',
          ],
          1,
          ['दो भुजाएँ और उनके बीच का कोण बराबर हैं।', 'Two sides and the angle between them are equal.'],
        ],
        [
          [
            'दो त्रिभुजों में 6 सेमी की भुजा के सिरों पर 40° और 65° के कोण हैं। कौन-सी कसौटी सीधे लगती है?',
            'Two triangles both have angles of 40° and 65° at the ends of a side of 6 cm. Which criterion applies directly?',
          ],
          2,
          ['बराबर भुजा दोनों बराबर कोणों के बीच है।', 'The equal side lies between the two equal angles.'],
        ],
        [
          [
            'दो समकोण त्रिभुजों में कर्ण 13 सेमी का और एक भुजा 5 सेमी की है। कौन-सी कसौटी सबसे सीधे लगती है?',
            'Two right triangles both have a hypotenuse of 13 cm and a leg of 5 cm. Which criterion applies most directly?',
          ],
          3,
          ['समकोण, कर्ण और एक भुजा दी हुई है।', 'A right angle, the hypotenuse and one leg are given.'],
        ],
        [
          [
            'दो त्रिभुजों की केवल संगत भुजाएँ दी हैं: 6, 7 और 8 सेमी। सर्वांगसमता किस कसौटी से सिद्ध होगी?',
            'Only the corresponding sides of two triangles are given: 6, 7 and 8 cm. Which criterion proves that they are congruent?',
          ],
          0,
          ['तीनों संगत भुजाएँ बराबर हैं, इसलिए SSS काफ़ी है।', 'All three corresponding sides are equal, so SSS is enough.'],
        ],
      ],
    ),
}
