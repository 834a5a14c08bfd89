/*
 * Defines algebra topics that carry a name, a rule and a tip in two languages, plus a make
 * function that builds a question from the number source r. The makers work backwards: they pick
 * the small numbers first and compute the printed expression from them, so the answer is a whole
 * number when the drawn numbers are whole. The equation topic calls r itself and lists other
 * numbers beside the answer, while the rest take their numbers from fourNumbers and pass just the
 * answer to nearby.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'

export const equation: Topic = {
  id: 'g7-equation',
  name: ['सरल समीकरण', 'simple equation'],
  rule: [
    'दोनों पक्षों में एक जैसी क्रिया करने पर दोनों बराबर रहते हैं।',
    'Equality is maintained by performing similar actions on both sides.',
  ],
  tip: [
    'पहले जोड़ी गई संख्या हटाएँ, फिर दोनों पक्षों को x के गुणांक से भाग दें।',
    'Remove the added number first, then divide both sides by the coefficient of x.',
  ],
  make(r) {
    const a = r(2, 8)
    const b = r(2, 9)
    // x is picked before the equation exists, so total always has a solution without a remainder.
    // For a = 3, b = 4 and x = 5 the total is 19, and the explanation goes back through 15 to 5.
    const x = r(2, 12)
    const total = a * x + b
    // The list after x holds results of typical slips: a * x comes from stopping before the
    // division, the other two from adding where an inverse step is due. With a = 3, b = 4, x = 5
    // they are 15, 9 and 8. Since a and b start at 2, none of them equals x.
    return numberQuestion(
      [`${a}x + ${b} = ${total} हो, तो x का मान क्या है?`, `If ${a}x + ${b} = ${total}, what is x?`],
      x,
      [a * x, x + b, x + a],
      [
        `दोनों पक्षों से ${b} घटाएँ: ${a}x = ${total} − ${b} = ${a * x}। अब ${a} से भाग दें: x = ${a * x} ÷ ${a} = ${x}।`,
        `Subtract ${b} from both sides: ${a}x = ${total} − ${b} = ${a * x}. Now divide by ${a}: x = ${a * x} ÷ ${a} = ${x}.`,
      ],
    )
  },
}

export const brackets: Topic = {
  id: 'n7-brackets',
  name: ['कोष्ठक और क्रियाक्रम', 'Brackets and the order of operations'],
  rule: [
    'पहले कोष्ठक, फिर गुणा या भाग, फिर जोड़ या घटाव। बराबर क्रम वाली क्रियाएँ बाएँ से दाएँ करें।',
    'Parentheses first, then multiplication or division, then addition or subtraction. Move from left to right with equal priority.',
  ],
  tip: [
    'भाग के बाद पूरा कोष्ठक हो, तो पहले कोष्ठक का मान निकालें।',
    'When a whole bracket follows a division, find its value first.',
  ],
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    // The dividend is printed as bracket * c, so dividing by the bracket leaves c exactly. The sum
    // must not be zero.
    const bracket = a + b
    // Working from left to right matters here, as the multiplication stands after the division.
    // For a = 2, b = 3, c = 4, d = 6 the text is 20 ÷ (2 + 3) × 6, which gives 4 × 6 = 24.
    const expression = `${bracket * c} ÷ (${a} + ${b}) × ${d}`
    return nearby({
      q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
      answer: c * d,
      why: [
        `कोष्ठक का मान ${a} + ${b} = ${bracket} है। अब बाएँ से दाएँ चलें: ${bracket * c} ÷ ${bracket} = ${c} और ${c} × ${d} = ${c * d}।`,
        `The bracket is ${a} + ${b} = ${bracket}. Now work from left to right: ${bracket * c} ÷ ${bracket} = ${c} and ${c} × ${d} = ${c * d}.`,
      ],
    })
  },
}

export const property: Topic = {
  id: 'n7-property',
  name: ['वितरण और चिह्न', 'Distribution and signs'],
  rule: ['k(a+b)=ka+kb और x−(a−b)=x−a+b।', 'k(a+b)=ka+kb and x−(a−b)=x−a+b.'],
  tip: [
    'कोष्ठक के बाहर ऋण चिह्न हो, तो अंदर के हर पद का चिह्न बदल जाता है।',
    'A minus sign in front of a bracket changes the sign of every term inside.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // b + c is printed as one number, so the bracket is worth b and the result is 10a − b. With a
    // = 3, b = 4, c = 5 the learner sees 30 − (9 − 5).
    const expression = `${10 * a} − (${b + c} − ${c})`
    // Shows the same value with the bracket opened: 30 − 9 + 5 = 26. The sign before c turns to
    // plus, and this is the point of the topic.
    const opened = `${10 * a} − ${b + c} + ${c} = ${10 * a - b}`
    return nearby({
      q: [`${expression} का मान क्या है?`, `What is the value of ${expression}?`],
      answer: 10 * a - b,
      why: [
        `कोष्ठक खोलें और अंदर के दोनों पदों के चिह्न बदलें: ${opened}।`,
        `Open the bracket and change the signs of both terms inside: ${opened}.`,
      ],
    })
  },
}

export const like: Topic = {
  id: 'n7-like',
  name: ['सजातीय पद', 'Like terms'],
  rule: ['ax + bx = (a+b)x', 'ax + bx = (a+b)x'],
  tip: ['अक्षर और उसकी घात एक जैसे हों, तो गुणांक जोड़ें।', 'Add the coefficients when the letter and its power are the same.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The lone x counts as 1x, hence the − 1. For a = 4 and b = 3, 4x + 3x − x = 6x, so k = 6. The
    // answer below repeats this formula and must change with it.
    const sum = `k = ${a} + ${b} − 1 = ${a + b - 1}`
    return nearby({
      q: [`${a}x + ${b}x − x = kx हो, तो k का मान क्या है?`, `If ${a}x + ${b}x − x = kx, what is k?`],
      answer: a + b - 1,
      why: [`अकेले x का गुणांक 1 है। इसलिए ${sum}।`, `The coefficient of x alone is 1. So ${sum}.`],
    })
  },
}

export const pattern: Topic = {
  id: 'n7-pattern',
  name: ['अक्षर से पैटर्न', 'Writing a pattern using letters'],
  rule: [
    'n बराबर समूहों में से हर एक में k चीज़ें हों और c चीज़ें अलग से हों, तो कुल kn+c चीज़ें होती हैं।',
    'With k objects in each of n equal groups and c extra objects, the total is kn+c.',
  ],
  tip: ['जो हिस्सा दोहराया जाता है, उसे n से गुणा करें।', 'Multiply the part that repeats by n.'],
  make(r) {
    const { a } = fourNumbers(r)
    // The first square is counted separately with 4 sticks, so a − 1 squares remain with 3 each.
    // For a = 6 that is 15, and 4 + 15 = 19 in all.
    const rest = 3 * (a - 1)
    return nearby({
      q: [
        `तीलियों से एक कतार में आपस में जुड़े वर्ग बनाए जाते हैं। पहले वर्ग में चार तीलियाँ लगती हैं और हर अगले वर्ग में केवल तीन। ${a} वर्गों में कुल कितनी तीलियाँ लगेंगी?`,
        `A row of joined squares is made with sticks. The first square takes four sticks, and each next square takes only three. How many sticks do ${a} squares take?`,
      ],
      answer: 4 + rest,
      why: [
        `पहले वर्ग में 4 और बाकी में 3 × ${a - 1} = ${rest} तीलियाँ लगती हैं। कुल 4 + ${rest} = ${4 + rest} तीलियाँ लगेंगी।`,
        `The first square takes 4 sticks, and the rest take 3 × ${a - 1} = ${rest}. In all that makes 4 + ${rest} = ${4 + rest} sticks.`,
      ],
    })
  },
}

export const balance: Topic = {
  id: 'n7-balance',
  name: ['बराबरी का संतुलन', 'Balancing an equation'],
  rule: [
    'दोनों पक्षों में एक ही संख्या जोड़ने या घटाने से, या 0 के अलावा एक ही संख्या से गुणा या भाग करने से हल नहीं बदलता।',
    'Adding or subtracting the same number, or multiplying or dividing by the same nonzero number, on both sides preserves the solutions.',
  ],
  tip: ['x पर जो क्रियाएँ हुई हैं, उनकी उलटी क्रियाएँ उलटे क्रम में करें।', 'Undo what was done to x, in reverse order.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Undoing the subtraction first gives x/b = a + c; multiplying by b then gives x. Building x
    // as a multiple of b keeps the division whole. For a = 5, b = 3, c = 2: sum = 7, x = 21, and
    // 21/3 − 2 = 5.
    const sum = a + c
    return nearby({
      q: [`x/${b} − ${c} = ${a} हो, तो x का मान क्या है?`, `If x/${b} − ${c} = ${a}, what is x?`],
      answer: sum * b,
      why: [
        `दोनों पक्षों में ${c} जोड़ें: x/${b} = ${a} + ${c} = ${sum}। अब ${b} से गुणा करें: x = ${sum} × ${b} = ${sum * b}।`,
        `Add ${c} to both sides: x/${b} = ${a} + ${c} = ${sum}. Now multiply by ${b}: x = ${sum} × ${b} = ${sum * b}.`,
      ],
    })
  },
}
