import type { Pair } from '../../common/text'
import type { Topic } from '../../common/topic'

// Questions about a method: which step, rule or kind of argument fits. Worked examples know the English answers.

type Case = readonly [q: Pair, answer: number, why: Pair]

const choosing =
  (choices: readonly Pair[], cases: readonly Case[]): Topic['make'] =>
  r => {
    const [q, answer, why] = cases[r(0, cases.length - 1)]
    return { q, choices, answer, why }
  }

export const tools: Topic = {
  id: 'n6-tools',
  name: ['रचना का अगला साधन', 'Choosing a construction step'],
  rule: [
    'नापी हुई लंबाई के लिए पैमाना, बराबर त्रिज्या के चाप के लिए परकार और समकोण के लिए लंब की रचना काम आती है।',
    'A ruler serves a measured length, a compass arcs of equal radius, and a perpendicular construction a right angle.',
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
          'The first side AB of a square with sides of 5 cm is to be drawn. What do you do?',
        ],
        0,
        [
          'पैमाने पर 0 से 5 सेमी तक AB नापने से उसकी लंबाई तय हो जाती है।',
          'Marking AB from 0 to 5 cm on the ruler fixes its length.',
        ],
      ],
      [
        [
          'केंद्र A से ठीक 3 सेमी दूर बहुत-से बिंदु चाहिए। कौन-सा चरण लेंगे?',
          'You want many points that are exactly 3 cm from a centre A. Which step gives them?',
        ],
        1,
        [
          'परकार 3 सेमी खोलकर A पर रखें, तो चाप का हर बिंदु A से 3 सेमी दूर होता है।',
          'With the compass opened to 3 cm and set at A, every point of the arc is 3 cm from A.',
        ],
      ],
      [
        [
          'आयत का आधार AB बन चुका है। अगली भुजा A पर उससे 90° का कोण बनाएगी। क्या करेंगे?',
          'The base AB of a rectangle is drawn. The next side must meet it at 90° at A. What do you do?',
        ],
        2,
        ['A पर AB का लंब पहला समकोण देता है।', 'The perpendicular to AB at A gives the first right angle.'],
      ],
      [
        [
          'आयत की तीन भुजाएँ बन चुकी हैं और चौथी भुजा के दोनों सिरे तय हैं। आखिरी चरण क्या है?',
          'Three sides of a rectangle are drawn, and both ends of the fourth are fixed. What is the last step?',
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
}

export const triangleBuild: Topic = {
  id: 'n7-triangle-build',
  name: ['त्रिभुज रचना की सही विधि', 'Correct method of constructing a triangle'],
  rule: [
    'SSS में तीसरा शीर्ष दो चापों पर होता है। SAS में दिया हुआ कोण दी हुई भुजाओं के बीच होता है। ASA में आधार के दोनों सिरों की किरणें मिलती हैं।',
    'In SSS the third vertex lies on two arcs. In SAS the given angle lies between the two given sides. In ASA the rays from both ends of the base meet.',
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
          'दोनों सिरों से 4 और 5 सेमी के चाप तीसरे शीर्ष पर मिलते हैं।',
          'The arcs of 4 and 5 cm from the two ends meet at the third vertex.',
        ],
      ],
      [
        [
          '5 सेमी के आधार के एक सिरे पर 60° का कोण है और उसी सिरे से 3 सेमी की भुजा निकलती है। अगला चरण क्या है?',
          'A base of 5 cm has an angle of 60° at one end. The side from that end is 3 cm long. What is the next step?',
        ],
        1,
        [
          '60° वाली किरण पर 3 सेमी काटने से तीसरा शीर्ष मिल जाता है।',
          'Marking 3 cm along the 60° ray fixes the third vertex.',
        ],
      ],
      [
        [
          '7 सेमी के आधार के सिरों पर 40° और 70° के कोण हैं। तीसरा शीर्ष कैसे मिलेगा?',
          'A base of 7 cm has angles of 40° and 70° at its ends. How do you find the third vertex?',
        ],
        2,
        ['40° और 70° की किरणें तीसरे शीर्ष पर मिलती हैं।', 'The rays at 40° and 70° meet at the third vertex.'],
      ],
      [
        [
          '2, 3 और 6 सेमी भुजाओं वाला त्रिभुज बनाना है। कौन-सी बात सही है?',
          'A triangle with sides of 2, 3 and 6 cm is proposed. Which method applies?',
        ],
        3,
        [
          '2 + 3 का योग 6 से कम है, इसलिए दोनों चाप नहीं मिलते।',
          'The sum 2 + 3 is less than 6, so the two arcs do not meet.',
        ],
      ],
      [
        [
          '3 सेमी भुजा वाले समबाहु त्रिभुज की एक भुजा बन चुकी है। उसे कैसे पूरा करेंगे?',
          'One side of an equilateral triangle with sides of 3 cm is drawn. How do you complete it?',
        ],
        0,
        [
          'दोनों सिरों से 3 सेमी के चाप काटें और मिलने वाले बिंदु को दोनों सिरों से जोड़ें।',
          'Draw arcs of 3 cm from both ends and join the point where they meet to the two ends.',
        ],
      ],
    ],
  ),
}

export const triangleCriteria: Topic = {
  id: 'n7-triangle-criteria',
  name: ['सर्वांगसमता की कसौटी चुनें', 'Choosing a congruence criterion'],
  rule: [
    'संगत भुजाएँ और कोण मिलाएँ, फिर SSS, SAS, ASA या RHS लगाएँ।',
    'Match corresponding sides and angles, then apply SSS, SAS, ASA or RHS.',
  ],
  tip: [
    'SAS में कोण दोनों भुजाओं के बीच होता है। RHS के लिए समकोण और कर्ण चाहिए।',
    'In SAS the angle lies between the two sides. RHS needs the right angle and the hypotenuse.',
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
          'दो त्रिभुजों की संगत भुजाएँ 3, 4 और 5 सेमी हैं। केवल इन्हीं से कौन-सी कसौटी लगती है?',
          'Two triangles have corresponding sides of 3, 4 and 5 cm. Which criterion uses only these?',
        ],
        0,
        ['तीनों संगत भुजाएँ बराबर हैं।', 'All three corresponding sides are equal.'],
      ],
      [
        [
          'दोनों त्रिभुजों में 5 और 7 सेमी की भुजाओं के बीच 45° का कोण है। कौन-सी कसौटी सीधे लगती है?',
          'In both triangles sides of 5 and 7 cm enclose an angle of 45°. Which criterion applies directly?',
        ],
        1,
        ['दो भुजाएँ और उनके बीच का कोण बराबर हैं।', 'Two sides and the angle between them match.'],
      ],
      [
        [
          'दोनों त्रिभुजों में 6 सेमी की भुजा के सिरों पर 40° और 65° के कोण हैं। कौन-सी कसौटी लगती है?',
          'Both triangles have angles of 40° and 65° at the ends of a side of 6 cm. Which criterion applies?',
        ],
        2,
        ['भुजा दोनों बराबर कोणों के बीच है।', 'The side lies between the two equal angles.'],
      ],
      [
        [
          'दो समकोण त्रिभुजों के कर्ण 13 सेमी और एक-एक भुजा 5 सेमी है। कौन-सी कसौटी सबसे सीधे लगती है?',
          'Two right triangles have a hypotenuse of 13 cm and one leg of 5 cm. Which criterion applies most directly?',
        ],
        3,
        ['समकोण, कर्ण और एक भुजा दी हुई है।', 'A right angle, the hypotenuse and one leg are given.'],
      ],
      [
        [
          'दो त्रिभुजों की केवल तीनों संगत भुजाएँ दी हैं: 6, 7 और 8 सेमी। कौन-सी कसौटी काफ़ी है?',
          'Only the three corresponding sides of two triangles are given: 6, 7 and 8 cm. Which criterion decides?',
        ],
        0,
        ['तीनों लंबाइयाँ बराबर हैं, इसलिए SSS काफ़ी है।', 'The three lengths correspond, so SSS is enough.'],
      ],
    ],
  ),
}

export const views: Topic = {
  id: 'n8-views',
  name: ['ठोस के दृश्य पहचानें', 'Identifying views of solids'],
  rule: [
    'ऊपरी दृश्य ऊपर से, सामने का दृश्य सामने से और बगल का दृश्य बगल से दिखता है। जाल में फलक खुलकर एक तल में फैले होते हैं।',
    'The top view is seen from above, the front view from the front and the side view from one side. A net shows the faces opened out on a plane.',
  ],
  tip: [
    'पहचानें कि किसी दिशा से देखा गया है या फलक खोलकर फैलाए गए हैं।',
    'Tell a direction of viewing from faces that are spread out.',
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
          'बंद ढक्कन वाले डिब्बे के ठीक ऊपर कैमरा है। तस्वीर में कौन-सा दृश्य आएगा?',
          'A camera hangs straight above a box whose lid stays on. Which view does the picture show?',
        ],
        0,
        ['ऊपर से लंबाई और चौड़ाई दिखती हैं।', 'From above you see the length and the width.'],
      ],
      [
        [
          'किसी ने अलमारी के ठीक सामने खड़े होकर उसके दरवाज़े बनाए। यह कौन-सा दृश्य है?',
          'Someone stands right in front of a cupboard and draws its doors. Which view is this?',
        ],
        1,
        ['चित्र में सामने की चौड़ाई और ऊँचाई हैं।', 'The drawing shows the width and the height of the front.'],
      ],
      [
        [
          'बस को उसकी दाईं ओर से देखने पर लंबाई और ऊँचाई दिखती हैं। यह कौन-सा दृश्य है?',
          'From its right you see the length and the height of a bus. Which view is this?',
        ],
        2,
        ['चित्र बस की बगल से लिया गया है।', 'The picture is taken from the side of the bus.'],
      ],
      [
        [
          'डिब्बे के कुछ किनारे काटकर उसके जुड़े हुए छह फलक मेज़ पर फैलाए गए। यह क्या है?',
          'Some edges of a box are cut, and its six joined faces are spread out on a table. What is this?',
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
        ['नज़र ऊपर से नीचे की ओर है।', 'The line of sight runs from top to bottom.'],
      ],
    ],
  ),
}

export const circleProof: Topic = {
  id: 'n9-circle-proof',
  name: ['वृत्त में रचना और प्रमाण', 'Construction and proof in circle'],
  rule: [
    'तीन असंरेख बिंदुओं से गुज़रने वाले वृत्त का केंद्र वहाँ है, जहाँ दो लंब समद्विभाजक मिलते हैं। बराबर जीवाएँ केंद्र पर बराबर कोण बनाती हैं।',
    'The centre of the circle through three non-collinear points is where two perpendicular bisectors meet. Equal chords subtend equal central angles.',
  ],
  tip: [
    'देखें कि दी हुई बात दूरी की है, जीवा की या कोण की।',
    'Decide whether the known fact concerns a distance, a chord or an angle.',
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
          'The centre of the circle through the non-collinear points A, B and C is wanted. What do you do first?',
        ],
        0,
        [
          'AB और BC के लंब समद्विभाजक केंद्र पर मिलते हैं, जो तीनों बिंदुओं से बराबर दूर है।',
          'The perpendicular bisectors of AB and BC meet at the centre, which is equally far from all three points.',
        ],
      ],
      [
        [
          'वृत्त का केंद्र O पता है। जीवा AB को दो बराबर भागों में बाँटना है। कौन-सा चरण लेंगे?',
          'The centre O of a circle is known. The chord AB is to be cut into two equal parts. Which step does it?',
        ],
        1,
        ['केंद्र से डाला गया लंब जीवा को समद्विभाजित करता है।', 'The perpendicular from the centre bisects the chord.'],
      ],
      [
        [
          'एक वृत्त में AB = CD है। ∠AOB = ∠COD सिद्ध करने के लिए कौन-सा नियम सीधे लगेगा?',
          'In one circle AB = CD. Which rule proves directly that ∠AOB = ∠COD?',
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
          'How do you test by its angles whether the four corners of a convex quadrilateral lie on a circle?',
        ],
        3,
        [
          'सम्मुख कोणों का योग 180° हो, तो चतुर्भुज चक्रीय है।',
          'If opposite angles add up to 180°, the quadrilateral is cyclic.',
        ],
      ],
      [
        [
          'त्रिभुज के तीनों शीर्षों से बराबर दूरी वाला बिंदु चाहिए। क्या बनाएँगे?',
          'You want a point that is equally far from the three corners of a triangle. What do you construct?',
        ],
        0,
        ['दो भुजाओं के लंब समद्विभाजक इसी बिंदु पर मिलते हैं।', 'The perpendicular bisectors of two sides meet at this point.'],
      ],
    ],
  ),
}

export const logicSteps: Topic = {
  id: 'n9-logic-steps',
  name: ['कथन की जाँच का तरीका', 'Method of checking statement'],
  rule: [
    'प्रमाण सभी संभव मामलों के लिए होता है। एक प्रतिउदाहरण से सर्वव्यापी कथन गलत सिद्ध हो जाता है।',
    'A proof covers every allowed case. One counterexample disproves a universal statement.',
  ],
  tip: ['विलोम में शर्त और निष्कर्ष की जगह बदल जाती है।', 'A converse swaps the places of condition and conclusion.'],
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
          'The claim is: “Every prime number is odd.” Someone answers with the number 2. What kind of argument is this?',
        ],
        1,
        [
          '2 अभाज्य है और सम भी। एक ही उदाहरण पूरे कथन को गलत सिद्ध कर देता है।',
          'The number 2 is prime and even. One example refutes the whole claim.',
        ],
      ],
      [
        [
          '“यदि P, तो Q” को बदलकर “यदि Q, तो P” लिखा गया। क्या किया गया?',
          'The statement “If P then Q” is turned into “If Q then P”. What was done?',
        ],
        2,
        ['Q शर्त बन गया और P निष्कर्ष। यह विलोम है।', 'Q became the condition and P the conclusion. This is the converse.'],
      ],
      [
        [
          'दो सम संख्याओं का योग सम होता है, यह सिद्ध करने के लिए 2n और 2m का योग 2(n + m) लिखा गया। यह क्या है?',
          'To show that two even numbers add up to an even number, the sum of 2n and 2m is written as 2(n + m). What is this?',
        ],
        0,
        [
          'n और m कोई भी पूर्णांक हो सकते हैं, इसलिए 2(n + m) वाला तर्क सभी मामलों के लिए है।',
          'The letters n and m may stand for all integers, so 2(n + m) covers every case.',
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
          'Success on 3, 5 and 7 does not prove the statement for every integer.',
        ],
      ],
      [
        [
          'कथन है: “हर आयत वर्ग होता है।” किसी ने जवाब में 2 × 3 का आयत दिखाया। यह क्या है?',
          'The claim is: “Every rectangle is a square.” Someone answers with a 2 × 3 rectangle. What is this?',
        ],
        1,
        [
          'भुजाएँ 2 और 3 बराबर नहीं हैं। यह आयत पूरे कथन का प्रतिउदाहरण है।',
          'The sides 2 and 3 are unequal. This rectangle is a counterexample to the whole claim.',
        ],
      ],
    ],
  ),
}

export const algorithmSteps: Topic = {
  id: 'n9-algorithm-steps',
  name: ['कलन विधि का सही चरण', 'correct step of the algorithm'],
  rule: [
    'कलन विधि में शुरुआत, जाँच, दोहराव और रुकने की शर्त साफ़ लिखी होती है।',
    'An algorithm states its start, its test, its repetition and its stopping condition.',
  ],
  tip: [
    'वही चरण चुनें, जो अभी की स्थिति को सही दिशा में आगे बढ़ाए।',
    'Choose the step that moves the present state the right way.',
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
          'n के भाजकों की सूची बन रही है। n को j से भाग देने पर शेष 0 आया। सूची में क्या करेंगे?',
          'You list the divisors of n. Dividing n by j leaves the remainder 0. What do you do with the list?',
        ],
        0,
        ['शेष 0 है, यानी j भाजक है। उसे सूची में लिखें।', 'The remainder is 0, so j is a divisor and goes into the list.'],
      ],
      [
        [
          'भाजक ढूँढते समय n को j से भाग देने पर शेष 1 आया। अगली जाँच के लिए क्या करेंगे?',
          'You look for a divisor of n. Dividing n by j leaves the remainder 1. What do you do for the next test?',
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
          'You add up the numbers of a list. The total so far is S and the next number is x. What do you do?',
        ],
        2,
        [
          'S की जगह S + x रखें। इस तरह हर पढ़ी हुई संख्या योग में आ जाती है।',
          'Replace S by S + x. This way every number that was read is in the total.',
        ],
      ],
      [
        [
          'यूक्लिड की विधि में पिछले भाग का शेष 0 आया। अब क्या करेंगे?',
          'In Euclid’s algorithm the latest division leaves the remainder 0. What do you do now?',
        ],
        3,
        [
          'शेष 0 हो, तो आखिरी भाजक ही दोनों संख्याओं का म.स. है।',
          'When the remainder is 0, the last divisor is the HCF of the two numbers.',
        ],
      ],
      [
        [
          'रोज़ के तापमान का योग रखा जा रहा है। नए दिन का तापमान आया। योग को कैसे बदलेंगे?',
          'You keep a total of the daily temperatures. A new day’s reading comes in. What is the right update?',
        ],
        2,
        [
          'पुराने योग में नया तापमान जोड़ने से योग सही बना रहता है।',
          'Adding the new reading to the old total keeps the total up to date.',
        ],
      ],
    ],
  ),
}
