/*
 * Builds multiple-choice topics in Hindi and English that ask which method fits a situation,
 * covering constructions, congruence tests, views of solids, circle proofs, logic and algorithms.
 * Each topic holds a fixed list of four choices and five hand-written cases, and a shared helper
 * turns the two lists into the topic's question maker. The lists are bound when the module loads,
 * and a case is drawn only when the maker is called with a random source. Nothing is calculated
 * from the wording, so the stored answer position is the sole link between a question and its
 * right choice. Editing the choices therefore means rechecking the cases.
 */
import { pick } from '../../common/random'
import type { Pair } from '../../common/text'
import type { Topic } from '../../common/topic'

/**
 * The number is a zero-based position in the choices of the same topic, not a label or a
 * measurement. For sides of 2, 3 and 6 cm the stored 3 selects the fourth choice, that the
 * construction is impossible, because 2 + 3 = 5 is less than 6. The type accepts any number, so
 * the compiler will not notice a 4 beside a list of four, and the author of a case must keep it
 * within 0 to 3. The first and last items share one type, so swapping question and explanation
 * also compiles. Both pairs are written with Hindi first and English second.
 */
type Case = readonly [q: Pair, answer: number, why: Pair]

/**
 * Works in two stages: the outer call captures one topic's choices and cases, and the function it
 * returns makes a question on each call. The outer calls run while the array below is being
 * initialised, so this constant has to stay above it; moved underneath, it would be read before
 * initialisation and throw. Since one choice list serves every case, a right choice for one case
 * is a wrong option for the others. Checking only a few examples is correct for the statement
 * tested on 3, 5 and 7, yet wrong for the 2n + 2m proof. A new case must therefore fit exactly one
 * choice.
 */
const choosing =
  (choices: readonly Pair[], cases: readonly Case[]): Topic['make'] =>
  r => {
    // One draw takes the question, answer position and explanation together; drawing them
    // separately could join the question about a 13 cm hypotenuse to the explanation for three
    // equal sides. The random source is the only input that differs between calls, and nothing
    // here remembers earlier draws. With five cases in a topic, six calls must repeat at least one
    // question, so variety comes only from adding cases. Unpacking needs a real case to work on,
    // so a topic should never be given an empty list. Repeating a case in the list would give it
    // an extra place in the draw.
    const [q, answer, why] = pick(r, cases)
    // The choices go out in the order they were written, because the answer counts positions in
    // exactly that order. For the camera above a closed box, 0 points to the top view; putting the
    // net first without changing the cases would make the same 0 point to the net. Every question
    // of a topic also carries the same array object, not a copy, and readonly is checked only at
    // compile time. Code that wants another order should build a new array and move the answer
    // with it, since sorting this one in place would upset all later questions of the topic.
    return { q, choices, answer, why }
  }

/** Questions about a method: which step, rule or kind of argument fits. Worked examples know the English answers. */
export const challenges: readonly Topic[] = [
  {
    id: 'n6-tools',
    name: ['रचना का अगला साधन', 'Choosing a construction step'],
    rule: [
      'दी हुई लंबाई पैमाने से नापते हैं, बराबर त्रिज्या के चाप परकार से खींचते हैं और समकोण के लिए लंब बनाते हैं।',
      'Use a ruler for a measured length, a compass for arcs of equal radius and a perpendicular for a right angle.',
    ],
    tip: ['पहले तय करें कि नए बिंदु को कौन-सी शर्तें पूरी करनी हैं।', 'First decide which conditions the new point must meet.'],
    make: choosing(
      [
        ['पैमाने से रेखाखंड नापो', 'Measure a segment with a ruler'],
        ['परकार से केंद्र पर चाप खींचो', 'Draw an arc using a compass centred on the chosen point'],
        ['सिरे पर लम्ब खड़ा करो', 'Construct a perpendicular at the endpoint'],
        ['दो तय बिंदुओं को सीधा मिलाओ', 'Join the two marked points with a straight segment'],
      ],
      [
        [
          [
            '5 सेमी भुजा वाले वर्ग की पहली भुजा AB बनानी है। क्या करेंगे?',
            'You want to draw AB, the first side of a square with sides of 5 cm. What do you do?',
          ],
          0,
          [
            'पैमाने पर 0 से 5 सेमी तक AB नापने से उसकी लंबाई तय हो जाती है।',
            'Marking AB from 0 to 5 cm on the ruler fixes its length.',
          ],
        ],
        [
          [
            'केंद्र A से ठीक 3 सेमी दूर बहुत-से बिंदु चाहिए। क्या करेंगे?',
            'You want many points that are exactly 3 cm from a centre A. What do you do?',
          ],
          1,
          [
            'परकार 3 सेमी खोलकर उसकी नोक A पर रखें, तो चाप का हर बिंदु A से 3 सेमी दूर होता है।',
            'With the compass opened to 3 cm and its point at A, every point of the arc is 3 cm from A.',
          ],
        ],
        [
          [
            'आयत का आधार AB बन चुका है। A से निकलने वाली अगली भुजा को AB से 90° का कोण बनाना है। क्या करेंगे?',
            'The base AB of a rectangle is drawn. The next side starts at A and must make an angle of 90° with AB. What do you do?',
          ],
          2,
          ['A पर AB का लंब खींचने से पहला समकोण बनता है।', 'The perpendicular to AB at A gives the first right angle.'],
        ],
        [
          [
            'आयत की तीन भुजाएँ बन चुकी हैं, इसलिए चौथी भुजा के दोनों सिरे तय हैं। आखिरी चरण क्या है?',
            'Three sides of a rectangle are drawn, so both ends of the fourth are fixed. What is the last step?',
          ],
          3,
          ['दोनों सिरों को सीधे मिलाने से चौथी भुजा बनती है।', 'Joining the two ends directly gives the fourth side.'],
        ],
        [
          [
            'वर्ग के ऊपर के दोनों कोने तय हैं। ऊपर की भुजा कैसे बनाएँगे?',
            'The two top corners of a square are fixed. How do you draw the top side?',
          ],
          3,
          ['दोनों कोनों को सीधे रेखाखंड से मिलाएँ।', 'Join the two corners with a straight segment.'],
        ],
      ],
    ),
  },
  {
    id: 'n7-triangle-build',
    name: ['त्रिभुज रचना की सही विधि', 'Correct method of constructing a triangle'],
    rule: [
      'SSS में तीसरा शीर्ष दो चापों पर होता है। SAS में दिया हुआ कोण दी हुई भुजाओं के बीच होता है। ASA में आधार के दोनों सिरों से खींची किरणें तीसरे शीर्ष पर मिलती हैं।',
      'In SSS the third vertex lies on two arcs. In SAS the given angle lies between the two given sides. In ASA the rays from both ends of the base meet at the third vertex.',
    ],
    tip: ['देखें कि कौन-सी लंबाइयाँ और कौन-से कोण पहले से तय हैं।', 'See which lengths and angles are already fixed.'],
    make: choosing(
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
            'त्रिभुज का आधार 7 सेमी का है। उसके सिरों पर 40° और 70° के कोण हैं। तीसरा शीर्ष कैसे मिलेगा?',
            'A triangle has a base of 7 cm with angles of 40° and 70° at its ends. How do you find the third vertex?',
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
            '3 सेमी भुजा वाले समबाहु त्रिभुज की एक भुजा बन चुकी है। उसे कैसे पूरा करेंगे?',
            'One side of an equilateral triangle with sides of 3 cm is drawn. How do you complete it?',
          ],
          0,
          [
            'दोनों सिरों से 3 सेमी त्रिज्या के चाप खींचें। वे जहाँ मिलें, उस बिंदु को दोनों सिरों से जोड़ें।',
            'Draw arcs with a radius of 3 cm from both ends. Join the point where they meet to the two ends.',
          ],
        ],
      ],
    ),
  },
  {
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
    make: choosing(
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
  },
  {
    id: 'n8-views',
    name: ['ठोस के दृश्य पहचानें', 'Identifying views of solids'],
    rule: [
      'ऊपरी दृश्य ऊपर से, सामने का दृश्य सामने से और बगल का दृश्य बगल से दिखता है। जाल में फलक खुलकर एक तल में फैले होते हैं।',
      'The top view is seen from above, the front view from the front and the side view from one side. A net shows the faces opened out on a plane.',
    ],
    tip: [
      'देखें कि ठोस किसी एक दिशा से दिख रहा है या उसके फलक खोलकर फैलाए गए हैं।',
      'See whether the solid is viewed from one direction or its faces are spread out.',
    ],
    make: choosing(
      [
        ['ऊपरी दृश्य', 'top view'],
        ['सामने का दृश्य', 'front view'],
        ['बगल का दृश्य', 'side view'],
        ['जाल', 'Net'],
      ],
      [
        [
          [
            'एक बंद डिब्बे के ठीक ऊपर कैमरा लगा है। तस्वीर में कौन-सा दृश्य आएगा?',
            'A camera hangs straight above a closed box. Which view does the picture show?',
          ],
          0,
          ['ऊपर से लंबाई और चौड़ाई दिखती हैं।', 'From above you see the length and the width.'],
        ],
        [
          [
            'किसी ने अलमारी के ठीक सामने खड़े होकर उसके दरवाज़ों का चित्र बनाया। यह कौन-सा दृश्य है?',
            'Someone stands right in front of a cupboard and draws its doors. Which view is this?',
          ],
          1,
          ['चित्र में सामने की चौड़ाई और ऊँचाई हैं।', 'The drawing shows the width and the height of the front.'],
        ],
        [
          [
            'बस को उसकी दाईं ओर से देखने पर लंबाई और ऊँचाई दिखती हैं। यह कौन-सा दृश्य है?',
            'You look at a bus from its right and see its length and height. Which view is this?',
          ],
          2,
          ['बस को बगल से देखा गया है।', 'The bus is seen from its side.'],
        ],
        [
          [
            'डिब्बे के कुछ किनारे काटकर उसके जुड़े हुए छह फलक मेज़ पर फैलाए गए। यह क्या है?',
            'Some edges of a box are cut. Its six faces stay joined and are spread out on a table. What is this?',
          ],
          3,
          ['इसे वापस मोड़ने पर वही ठोस बनता है।', 'Folding it back makes the same solid.'],
        ],
        [
          [
            'घर की छत को सीधे ऊपर से देखकर उसका नक्शा बनाया गया। यह कौन-सा दृश्य है?',
            'A plan of a house is drawn by looking straight down at its roof. Which view is this?',
          ],
          0,
          ['नज़र ऊपर से नीचे की ओर है।', 'You look straight down from above.'],
        ],
      ],
    ),
  },
  {
    id: 'n9-circle-proof',
    name: ['वृत्त में रचना और प्रमाण', 'Construction and proof in circle'],
    rule: [
      'तीन असंरेख बिंदुओं से गुज़रने वाले वृत्त का केंद्र वहाँ है, जहाँ दो लंब समद्विभाजक मिलते हैं। बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं।',
      'The centre of the circle through three non-collinear points is where two perpendicular bisectors meet. Equal chords subtend equal angles at the centre.',
    ],
    tip: [
      'देखें कि दी हुई बात दूरी की है, जीवा की या कोण की।',
      'See whether the given fact is about a distance, a chord or an angle.',
    ],
    make: choosing(
      [
        ['दो लम्ब समद्विभाजक खींचो', 'draw two perpendicular bisectors'],
        ['केंद्र से जीवा पर लम्ब गिराओ', 'drop perpendicular from center to chord'],
        ['बराबर जीवाओं के केंद्रीय कोण बराबर लो', 'Use the equal central angles subtended by equal chords'],
        ['विपरीत कोणों का योग 180° जाँचो', 'Check that the opposite angles add to 180°'],
      ],
      [
        [
          [
            'असंरेख बिंदुओं A, B और C से गुज़रने वाले वृत्त का केंद्र बनाना है। पहले क्या करेंगे?',
            'You want to construct the centre of the circle through the non-collinear points A, B and C. What do you do first?',
          ],
          0,
          [
            'AB और BC के लंब समद्विभाजक केंद्र पर मिलते हैं, जो तीनों बिंदुओं से बराबर दूर है।',
            'The perpendicular bisectors of AB and BC meet at the centre, which is equally far from all three points.',
          ],
        ],
        [
          [
            'वृत्त का केंद्र O पता है। जीवा AB को दो बराबर भागों में कैसे बाँटेंगे?',
            'The centre O of a circle is known. How do you divide the chord AB into two equal parts?',
          ],
          1,
          ['केंद्र से डाला गया लंब जीवा को समद्विभाजित करता है।', 'The perpendicular from the centre bisects the chord.'],
        ],
        [
          [
            'केंद्र O वाले वृत्त की जीवाएँ AB और CD बराबर हैं। ∠AOB = ∠COD सीधे कैसे सिद्ध करेंगे?',
            'AB and CD are equal chords of a circle with the centre O. How do you prove directly that ∠AOB = ∠COD?',
          ],
          2,
          [
            'एक वृत्त की बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं।',
            'Equal chords of one circle make equal angles at its centre.',
          ],
        ],
        [
          [
            'एक उत्तल चतुर्भुज के चारों शीर्ष एक वृत्त पर हैं या नहीं, यह कोणों से कैसे जाँचेंगे?',
            'How do its angles tell you whether the four vertices of a convex quadrilateral lie on a circle?',
          ],
          3,
          [
            'सम्मुख कोणों का योग 180° हो, तो चतुर्भुज चक्रीय है।',
            'If opposite angles add up to 180°, the quadrilateral is cyclic.',
          ],
        ],
        [
          [
            'त्रिभुज के तीनों शीर्षों से बराबर दूरी वाला बिंदु चाहिए। क्या करेंगे?',
            'You want the point that is equally far from the three vertices of a triangle. What do you do?',
          ],
          0,
          ['दो भुजाओं के लंब समद्विभाजक इसी बिंदु पर मिलते हैं।', 'The perpendicular bisectors of two sides meet at this point.'],
        ],
      ],
    ),
  },
  {
    id: 'n9-logic-steps',
    name: ['कथन की जाँच का तरीका', 'Method of checking statement'],
    rule: [
      'प्रमाण सभी संभव मामलों के लिए होता है। “हर” या “सभी” वाला कथन एक ही प्रतिउदाहरण से गलत सिद्ध हो जाता है।',
      'A proof covers every allowed case. One counterexample disproves a statement about “every” or “all”.',
    ],
    tip: ['विलोम में शर्त और निष्कर्ष की जगह बदल जाती है।', 'The converse swaps the condition and the conclusion.'],
    make: choosing(
      [
        ['सभी मामलों का सामान्य प्रमाण', 'general proof of all cases'],
        ['एक प्रतिउदाहरण', 'a counterexample'],
        ['शर्त और निष्कर्ष को बदलना', 'Swap the condition and the conclusion'],
        ['केवल कुछ उदाहरणों पर जाँच', 'Check only a few examples'],
      ],
      [
        [
          [
            'कथन है: “हर अभाज्य संख्या विषम है।” किसी ने जवाब में संख्या 2 दिखाई। यह किस तरह का तर्क है?',
            'Take the statement “Every prime number is odd.” Someone answers with the number 2. What kind of argument is this?',
          ],
          1,
          [
            '2 अभाज्य है और सम भी। यह एक उदाहरण पूरे कथन को गलत सिद्ध कर देता है।',
            'The number 2 is prime and even. This one example disproves the whole statement.',
          ],
        ],
        [
          [
            '“यदि P, तो Q” को बदलकर “यदि Q, तो P” लिखा गया। इसमें क्या किया गया?',
            'The statement “If P then Q” is changed into “If Q then P”. What was done?',
          ],
          2,
          [
            'Q शर्त बन गया और P निष्कर्ष। यह विलोम है।',
            'Q became the condition and P the conclusion. This is the converse.',
          ],
        ],
        [
          [
            'दो सम संख्याओं का योग सम होता है, यह सिद्ध करने के लिए 2n और 2m का योग 2(n + m) लिखा गया। यह क्या है?',
            'To prove that two even numbers always add up to an even number, the sum of 2n and 2m is written as 2(n + m). What is this?',
          ],
          0,
          [
            'n और m कोई भी पूर्णांक हो सकते हैं, इसलिए 2(n + m) में सभी मामले आ जाते हैं।',
            'As n and m can be any integers, 2(n + m) covers every case.',
          ],
        ],
        [
          [
            'एक कथन को अभी तक केवल 3, 5 और 7 पर जाँचा गया है। यह कैसी जाँच है?',
            'A statement has been tested only on 3, 5 and 7 so far. What kind of check is this?',
          ],
          3,
          [
            '3, 5 और 7 पर सही होने से कथन हर पूर्णांक के लिए सिद्ध नहीं होता।',
            'Being true for 3, 5 and 7 does not prove the statement for every integer.',
          ],
        ],
        [
          [
            'कथन है: “हर आयत वर्ग होता है।” किसी ने जवाब में 2 × 3 का आयत दिखाया। यह क्या है?',
            'Take the statement “Every rectangle is a square.” Someone answers with a 2 × 3 rectangle. What is this?',
          ],
          1,
          [
            'भुजाएँ 2 और 3 बराबर नहीं हैं। यह आयत पूरे कथन का प्रतिउदाहरण है।',
            'The sides 2 and 3 are unequal. This rectangle is a counterexample to the whole statement.',
          ],
        ],
      ],
    ),
  },
  {
    id: 'n9-algorithm-steps',
    name: ['कलन विधि का सही चरण', 'correct step of the algorithm'],
    rule: [
      'कलन विधि साफ़ बताती है कि कहाँ से शुरू करें, क्या जाँचें, क्या दोहराएँ और कब रुकें।',
      'An algorithm says where to start, what to test, what to repeat and when to stop.',
    ],
    tip: [
      'देखें कि काम कहाँ तक पहुँचा है। फिर उसे सही दिशा में आगे बढ़ाने वाला चरण चुनें।',
      'See how far the work has come. Then choose the step that moves it the right way.',
    ],
    make: choosing(
      [
        ['मान को वर्तमान सूची के अंत में जोड़ो', 'Append value to end of current list'],
        ['अगले संभावित भाजक पर बढ़ो', 'move on to the next possible divisor'],
        ['चलते योग में नया मान जोड़ो', 'add new value to running total'],
        ['जब शेष शून्य हो तब अंतिम भाजक लौटाओ', 'Return the last divisor when the remainder is zero'],
      ],
      [
        [
          [
            'n के सभी भाजकों की सूची बन रही है। n को j से भाग देने पर शेष 0 आया। सूची में क्या करेंगे?',
            'You are listing all divisors of n. Dividing n by j leaves the remainder 0. What do you do with the list?',
          ],
          0,
          ['शेष 0 है, यानी j भाजक है। उसे सूची में लिखें।', 'The remainder is 0, so j is a divisor and goes into the list.'],
        ],
        [
          [
            'n का भाजक ढूँढना है। n को j से भाग देने पर शेष 1 आया। अब क्या करेंगे?',
            'You are looking for a divisor of n. Dividing n by j leaves the remainder 1. What do you do next?',
          ],
          1,
          [
            'शेष 1 है, इसलिए j भाजक नहीं है। अगली संख्या जाँचें।',
            'The remainder is 1, so j is not a divisor. Test the next number.',
          ],
        ],
        [
          [
            'सूची की संख्याओं का योग निकालना है। अभी तक का योग S है और अगली संख्या x है। क्या करेंगे?',
            'You are adding up the numbers of a list. The total so far is S and the next number is x. What do you do?',
          ],
          2,
          [
            'S की जगह S + x रखें। इस तरह अब तक पढ़ी हर संख्या योग में आ जाती है।',
            'Replace S by S + x. The total then counts every number read so far.',
          ],
        ],
        [
          [
            'यूक्लिड की विधि में पिछले भाग का शेष 0 आया। अब क्या करेंगे?',
            'In Euclid’s algorithm the latest division leaves the remainder 0. What do you do now?',
          ],
          3,
          [
            'शेष 0 हो, तो आखिरी भाजक ही दोनों संख्याओं का म.स.प. है।',
            'When the remainder is 0, the last divisor is the HCF of the two numbers.',
          ],
        ],
        [
          [
            'हर दिन का तापमान जोड़ा जा रहा है। आज का तापमान अभी मिला है। अब क्या करेंगे?',
            'You are adding up the daily temperatures. Today’s reading has just come in. What do you do?',
          ],
          2,
          [
            'पुराने योग में आज का तापमान जोड़ें, ताकि योग पूरा रहे।',
            'Add today’s reading to the old total, so that it stays up to date.',
          ],
        ],
      ],
    ),
  },
]
