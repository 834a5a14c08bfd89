/*
 * Supplies written exercises on expressions and simple equations, each with a full worked solution
 * in Hindi and English. A row holds an id, a kind, chapter references and a function that turns n,
 * and in some rows a level, into the texts. Rows that use the level pass it with n to scaled,
 * which sets one quantity of the story. The solutions mix fixed numbers with computed ones, so a
 * change to a fixed number in a question has to be carried through the solution by hand.
 */
import { type ActivityRow, scaled } from '../../kit/activities'

export const pencilsAndErasers: ActivityRow = [
  'm7-bracket-context',
  'word',
  { ncert: 2 },
  (n, level) => {
    // The number of children is the only quantity that varies. The cost per child stays at 12 + 10
    // = ₹22, which is where the factor 22 in the solution comes from. For 6 children the total is
    // ₹132, while the expression without brackets gives 72 + 10 = 82. The two would agree only for
    // a single child, so the comparison needs more than one.
    const children = scaled(n, level)
    return {
      question: [
        `${children} बच्चों में से हर एक को ₹4 वाली 3 पेंसिलें और ₹5 वाले 2 रबर मिलते हैं। कुल खर्च के लिए एक ही व्यंजक लिखें और उसका मान निकालें। ${children} × 3 × 4 + 2 × 5 लिखना गलत क्यों है?`,
        `Each of ${children} children gets 3 pencils at ₹4 each and 2 erasers at ₹5 each. Write one expression for the total cost and find its value. Why is ${children} × 3 × 4 + 2 × 5 wrong?`,
      ],
      solution: [
        `एक बच्चे का खर्च 3 × 4 + 2 × 5 = ₹22 है। कुल खर्च ${children} × (3 × 4 + 2 × 5) = ${children} × 22 = ₹${22 * children} है। बिना कोष्ठक के केवल पेंसिलों का दाम ${children} से गुणा होता है। रबर का दाम केवल एक बच्चे का जुड़ता है।`,
        `One child costs 3 × 4 + 2 × 5 = ₹22. The total is ${children} × (3 × 4 + 2 × 5) = ${children} × 22 = ₹${22 * children}. Without the brackets only the pencils are multiplied by ${children}. The erasers are counted for a single child.`,
      ],
    }
  },
]

/**
 * Only the product with 99 depends on n: for n = 7 it is 700 − 7 = 693. The area argument uses
 * letters, and the counterexample is fixed at 2, 3 and 4, where the true rule gives 14 and the
 * false one 6 + 4 = 10. With a = 1 or c = 0 both rules would agree, so such values could not
 * refute it.
 */
export const areaOfSum: ActivityRow = [
  'm7-distributive-proof',
  'proof',
  { ncert: 2, haryana: [1, 10] },
  n => ({
    question: [
      `आयत के क्षेत्रफल से समझाएँ कि a(b + c) = ab + ac क्यों होता है। इसकी मदद से ${n} × 99 को ${n} × (100 − 1) लिखकर उसका मान निकालें। क्या a(b + c) = ab + c भी सही नियम है?`,
      `Use the area of a rectangle to explain why a(b + c) = ab + ac. Then work out ${n} × 99 as ${n} × (100 − 1). Is a(b + c) = ab + c a correct rule too?`,
    ],
    solution: [
      `एक आयत लें, जिसकी चौड़ाई a और लंबाई b + c हो। उसे b और c लंबाई के दो आयतों में बाँटें। उनके क्षेत्रफल ab और ac हैं, इसलिए a(b + c) = ab + ac है। ${n} × 99 = ${100 * n} − ${n} = ${99 * n} होता है। दूसरा नियम गलत है: a = 2, b = 3, c = 4 पर a(b + c) = 14 है, पर ab + c = 10 है।`,
      `Take a rectangle with width a and length b + c. Cut it into two rectangles of lengths b and c. Their areas are ab and ac, so a(b + c) = ab + ac. ${n} × 99 = ${100 * n} − ${n} = ${99 * n}. The other rule is wrong: for a = 2, b = 3, c = 4 we get a(b + c) = 14 but ab + c = 10.`,
    ],
  }),
]

/**
 * The formula can be checked in two ways. Five squares take 4 + 3 × 4 = 16 sticks, and counting
 * four per square gives 20, from which the 4 shared sticks are taken away. The solution prints n −
 * 1 as the number of later squares, so n must be at least 1; a formula in t needs n of 2 or more
 * to show any sharing.
 */
export const matchstickSquares: ActivityRow = [
  'm7-matchstick-expression',
  'draw',
  { ncert: 4, haryana: 10 },
  n => ({
    question: [
      `माचिस की तीलियों से एक पंक्ति में ${n} वर्ग बने हैं। सटे हुए हर दो वर्गों के बीच एक ही तीली है। यह चित्र बनाएँ और तीलियाँ गिनें। t वर्गों के लिए तीलियों का सूत्र लिखें और उसका कारण बताएँ।`,
      `${n} squares in a row are made of matchsticks. Squares next to each other share one stick. Draw this and count the sticks. Write a formula for the number of sticks in t squares, and say why it is right.`,
    ],
    solution: [
      `पहले वर्ग में 4 तीलियाँ लगती हैं। बाद के हर वर्ग में 3 तीलियाँ लगती हैं, क्योंकि उसकी एक भुजा पहले से बनी है। ${n} वर्गों में 4 + 3 × ${n - 1} = ${3 * n + 1} तीलियाँ हैं। t वर्गों में 4 + 3(t − 1) = 3t + 1 तीलियाँ होंगी। 4t लिखना गलत है, क्योंकि उसमें बीच की हर तीली 2 बार गिनी जाती है।`,
      `The first square takes 4 sticks. Each square after it takes 3, because one of its sides is already there. So ${n} squares take 4 + 3 × ${n - 1} = ${3 * n + 1} sticks. For t squares the number is 4 + 3(t − 1) = 3t + 1. The formula 4t is wrong, because it counts every shared stick 2 times.`,
    ],
  }),
]

export const taxiFare: ActivityRow = [
  'm7-expression-model',
  'word',
  { ncert: 4, haryana: 10 },
  (n, level) => {
    // The level acts through the fixed charge alone, while the rate per kilometre is n itself.
    // With a charge of 30 and a rate of 12, the return trip costs 60 + 24x. At x = 5 the distance
    // part is 2 × 12 × 5 = 120, written as 10 × n in the solution, and the total is ₹180.
    const fixed = scaled(n, level)
    return {
      question: [
        `टैक्सी में बैठते ही ₹${fixed} लगते हैं और हर किलोमीटर पर ₹${n} जुड़ते जाते हैं। x किमी का किराया लिखें। आप x किमी जाते हैं और x किमी वापस आते हैं। हर बार बैठने के ₹${fixed} भी देने पड़ते हैं। कुल किराया लिखें और x = 5 पर उसका मान निकालें।`,
        `A taxi costs ₹${fixed} plus ₹${n} for every kilometre. Write the fare for x km. You go x km and come back x km, and the ₹${fixed} is charged each time. Write the total fare and find its value for x = 5.`,
      ],
      solution: [
        `एक यात्रा का किराया ${fixed} + ${n}x रुपये है। दो यात्राओं का किराया 2(${fixed} + ${n}x) = ${2 * fixed} + ${2 * n}x रुपये है। x = 5 पर यह ${2 * fixed} + ${10 * n} = ₹${2 * fixed + 10 * n} है। ₹${fixed} भी 2 बार जुड़ते हैं।`,
        `One trip costs ${fixed} + ${n}x rupees. Two trips cost 2(${fixed} + ${n}x) = ${2 * fixed} + ${2 * n}x rupees. For x = 5 that is ${2 * fixed} + ${10 * n} = ₹${2 * fixed + 10 * n}. The ₹${fixed} counts 2 times as well.`,
      ],
    }
  },
]

export const unknownNumber: ActivityRow = [
  'm7-equation-model',
  'word',
  { ncert: 15, haryana: 4 },
  (n, level) => {
    // The solution is chosen first and the equation is built around it, so x comes out as exactly
    // this value.
    const answer = scaled(n, level)
    // With answer 8 and n = 5 the total is 29. Undoing the steps gives 29 − 5 = 24 and 24 ÷ 3 = 8,
    // so no remainder can appear.
    const total = 3 * answer + n
    return {
      question: [
        `किसी संख्या के 3 गुने में ${n} जोड़ने पर ${total} मिलता है। संख्या को x मानकर समीकरण बनाएँ और हल करें। फिर सवाल के शब्दों से जाँचें।`,
        `When you multiply a number by 3 and then add ${n}, you get ${total}. Call the number x, write an equation and solve it. Then check your answer with the words of the problem.`,
      ],
      solution: [
        `समीकरण 3x + ${n} = ${total} है। दोनों पक्षों से ${n} घटाने पर 3x = ${3 * answer} मिलता है। दोनों पक्षों को 3 से भाग देने पर x = ${answer} मिलता है। जाँच: ${answer} का 3 गुना ${3 * answer} है और ${3 * answer} + ${n} = ${total} होता है।`,
        `The equation is 3x + ${n} = ${total}. Subtract ${n} from both sides: 3x = ${3 * answer}. Divide both sides by 3: x = ${answer}. Check: 3 times ${answer} is ${3 * answer}, and ${3 * answer} + ${n} = ${total}.`,
      ],
    }
  },
]

export const unbalanced: ActivityRow = [
  'm7-balance-error',
  'case',
  { ncert: 15, haryana: 4 },
  n => ({
    question: [
      `एक विद्यार्थी ने 2x + ${n} = ${3 * n} के बाद अगला चरण 2x = ${3 * n} लिखा। उसने ${n} केवल बाएँ पक्ष से घटाया। तराज़ू के दो पलड़ों से समझाएँ कि गलती कहाँ है और समीकरण को सही हल करें।`,
      `After 2x + ${n} = ${3 * n} a learner writes 2x = ${3 * n} as the next step. The ${n} was subtracted from the left side only. Use a balance with two pans to explain the mistake, and solve the equation correctly.`,
    ],
    solution: [
      `समीकरण बराबर पलड़ों वाले तराज़ू जैसा है। केवल एक पलड़े से ${n} हटाएँ, तो तराज़ू झुक जाता है। इसलिए दोनों पक्षों से ${n} घटाएँ: 2x = ${3 * n} − ${n} = ${2 * n} मिलता है। 2 से भाग देने पर x = ${n} मिलता है।`,
      `An equation is like a balance with level pans. If you take ${n} from one pan only, the pans are no longer level. So subtract ${n} from both sides: 2x = ${3 * n} − ${n} = ${2 * n}. Dividing by 2 gives x = ${n}.`,
    ],
  }),
]
