/*
 * Builds five topics on number patterns: parity, a sequence of sums, a hidden digit, HCF with LCM,
 * and the remainder method. Each `make` starts from small numbers and constructs the puzzle around
 * a result it already knows, so nothing has to be searched for or factorised. The last two topics
 * use multiples of a single number a, which fixes the HCF in advance. The finished question goes
 * to `nearby`.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const parity: Topic = {
  id: 'n7-parity',
  name: ['सम और विषम', 'Even and odd'],
  rule: [
    'सम = 2k और विषम = 2k+1। दो विषम संख्याओं का योग सम और गुणनफल विषम होता है।',
    'Even = 2k and odd = 2k+1. The sum of two odd numbers is even and the product is odd.',
  ],
  tip: ['जोड़े बनाने के बाद 1 बचे, तो संख्या विषम है।', 'If 1 is left over after making pairs, the number is odd.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The form 2n + 1 makes both numbers odd for any whole a and b.
    const [first, second] = [2 * a + 1, 2 * b + 1]
    // The sum is 2a + 1 + 2b + 1 = 2(a + b + 1), so k is found without a division. With a = 3 and
    // b = 5 the numbers are 7 and 11, the sum is 18 and k is 9.
    const [sum, k] = [first + second, a + b + 1]
    return nearby({
      q: [
        `दो विषम संख्याओं ${first} और ${second} का योग 2k है। k का मान क्या है?`,
        `The sum of the odd numbers ${first} and ${second} is 2k. What is the value of k?`,
      ],
      answer: k,
      why: [
        `योग ${first} + ${second} = ${sum} है। इसलिए k = ${sum} ÷ 2 = ${k}।`,
        `The sum is ${first} + ${second} = ${sum}. So k = ${sum} ÷ 2 = ${k}.`,
      ],
    })
  },
}

export const virahanka: Topic = {
  id: 'n7-virahanka',
  name: ['विरहांक क्रम', "Virahanka's sequence"],
  rule: ['हर अगला पद पिछले दो पदों का योग होता है।', 'Each next term is the sum of the previous two terms.'],
  tip: ['अगला पद लिखने के लिए आखिरी दो पद याद रखें।', 'Remember the last two terms to write the next one.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // This is the third term. The fourth adds b to it, not a: starting from 3 and 5, the sequence
    // runs 3, 5, 8, 13.
    const next = a + b
    return nearby({
      q: [
        `एक क्रम ${a} और ${b} से शुरू होता है। इनके बाद का हर पद अपने से पहले के दो पदों का योग है। क्रम का चौथा पद क्या है?`,
        `A sequence starts with ${a} and ${b}. Each term after these is the sum of the two terms before it. What is the fourth term?`,
      ],
      answer: b + next,
      why: [
        `तीसरा पद ${a} + ${b} = ${next} है। चौथा पद ${b} + ${next} = ${b + next} है।`,
        `The third term is ${a} + ${b} = ${next}. The fourth is ${b} + ${next} = ${b + next}.`,
      ],
    })
  },
}

export const placePuzzle: Topic = {
  id: 'n7-place-puzzle',
  name: ['अंक पहेली', 'number puzzle'],
  rule: ['दो अंकों की संख्या 10a+b होती है।', 'The two digit number is 10a+b.'],
  tip: ['दहाई और इकाई को अलग करने से छिपा अंक मिल जाता है।', 'Separate the tens and the ones to find the hidden digit.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // b is printed beside the empty box as the ones digit, so it must be a single digit, and a
    // must be 1 to 9 for a two-digit number.
    const number = 10 * a + b
    // Adding c may carry into the tens, so the tens digit of the sum need not be the answer. For
    // 47 + 5 = 52 the hidden digit is 4, which is why the explanation subtracts c first.
    const sum = number + c
    return nearby({
      q: [
        `□${b} दो अंकों की संख्या है और □${b} + ${c} = ${sum} है। दहाई की खाली जगह में कौन-सा अंक है?`,
        `□ ${b} is a two-digit number, and □ ${b} + ${c} = ${sum}. What is the empty tens digit?`,
      ],
      answer: a,
      why: [
        `दो अंकों की संख्या ${sum} − ${c} = ${number} है। इसमें दहाई का अंक ${a} है।`,
        `The two-digit number is ${sum} − ${c} = ${number}. Its tens digit is ${a}.`,
      ],
    })
  },
}

export const productHcf: Topic = {
  id: 'n7-product-hcf',
  name: ['म.स.प. और ल.स.प.', 'HCF and LCM'],
  rule: ['दो धनात्मक पूर्णांकों का गुणनफल = म.स.प. × ल.स.प.', 'Product of two positive integers = HCF × LCM.'],
  tip: [
    'अभाज्य गुणनखंडों की छोटी घातों से म.स.प. और बड़ी घातों से ल.स.प. मिलता है।',
    'In prime factorisations the smaller powers give the HCF and the larger ones the LCM.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // 2 and 3 share no factor, so the HCF is exactly a and the LCM is 6a. With a = 4 the numbers
    // are 8 and 12, and 8 × 12 ÷ 4 = 24. Other multipliers would need to be coprime too.
    const [first, second] = [2 * a, 3 * a]
    const quotient = `${first} × ${second} ÷ ${a} = ${6 * a}`
    return nearby({
      q: [
        `${first} और ${second} का म.स.प. ${a} है। उनका ल.स.प. क्या है?`,
        `The HCF of ${first} and ${second} is ${a}. What is their LCM?`,
      ],
      answer: 6 * a,
      why: [
        `दोनों संख्याओं के गुणनफल को म.स.प. से भाग दें: ${quotient}।`,
        `Divide the product of the two numbers by their HCF: ${quotient}.`,
      ],
    })
  },
}

export const euclid: Topic = {
  id: 'n7-euclid',
  name: ['बार-बार शेष लेना', 'Euclid’s remainder method'],
  rule: [
    'म.स.प.(a, b) = म.स.प.(b, a को b से भाग देने पर बचा शेष)।',
    'HCF(a,b) = HCF(b, the remainder when a is divided by b).',
  ],
  tip: ['शेष 0 आ जाए, तो आखिरी भाजक उत्तर है।', 'When the remainder is 0, the last divisor is the answer.'],
  make(r) {
    const { a } = fourNumbers(r)
    // With 5, 3 and 2 as multipliers the method takes three divisions for any positive a, and the
    // explanation is written for just these steps. With a = 7, 35 ÷ 21 leaves 14, 21 ÷ 14 leaves
    // 7, and 14 ÷ 7 leaves 0.
    const [first, second, rest] = [5 * a, 3 * a, 2 * a]
    return nearby({
      q: [
        `बार-बार शेष लेकर ${first} और ${second} का म.स.प. निकालें।`,
        `Find the HCF of ${first} and ${second} by the remainder method.`,
      ],
      answer: a,
      why: [
        `${first} ÷ ${second} का शेष ${rest} है। ${second} ÷ ${rest} का शेष ${a} है। ${rest} ÷ ${a} का शेष 0 है, इसलिए आखिरी भाजक ${a} म.स.प. है।`,
        `${first} ÷ ${second} leaves a remainder of ${rest}. Then ${second} ÷ ${rest} leaves ${a}. Then ${rest} ÷ ${a} leaves 0, so the last divisor ${a} is the HCF.`,
      ],
    })
  },
}
