/*
 * Adds further bilingual exercises, in which small numbers supplied by fromFour become a question,
 * its answer and a worked explanation. A topic hands fromFour a callback that takes what it needs
 * of a, b, c and d and returns q, answer and why, with Hindi first and English second in both text
 * pairs. The callbacks draw nothing themselves and give no wrong answers or units. They change no
 * shared state and only read the tables halfSpokes, rotationOrders and primes at index a − 2, so a
 * has to stay within the length of these tables. Several formulas also count on single-digit
 * values or on values above zero.
 */
import type { Topic } from '../../common/topic'
import { fraction, primes, simplified } from '../numbers'
import { fromFour } from './four-numbers'

/**
 * Half the number of spokes of a wheel, doubled where it is used. The wheels then have 8, 10, 12,
 * 18, 20, 24, 30 or 36 spokes, and all of these divide 360, giving angles from 45° down to 10°. A
 * new entry must keep 360 / (2 × entry) whole. The eight entries answer to a from 2 to 9, so
 * removing one would leave the highest a without a value.
 */
const halfSpokes = [4, 5, 6, 9, 10, 12, 15, 18]
/**
 * Orders of rotation that divide 360 without a remainder, with angles of 120°, 90°, 72°, 60°, 45°,
 * 40°, 36° and 30°. That is why 7 and 11 are left out: 360 / 7 has no finite decimal form and
 * would show up as a long fraction in the text. Like halfSpokes, the list is read at a − 2 and
 * needs an entry for each value that a can take.
 */
const rotationOrders = [3, 4, 5, 6, 8, 9, 10, 12]

/** What the newer textbooks add to class 6. */
export const class6Extra: readonly Topic[] = [
  {
    id: 'n6-triangular',
    name: ['त्रिकोण संख्याएँ', 'Triangular numbers'],
    rule: ['Tₙ = 1 + 2 + … + n = n(n+1)/2', 'Tₙ = 1 + 2 + … + n = n(n+1)/2'],
    tip: ['पहली पंक्ति को आखिरी पंक्ति के साथ जोड़कर देखें।', 'Pair the first row with the last one.'],
    make: fromFour(({ a }) => {
      // Of two neighbouring whole numbers one is even, so the product can be halved without a
      // remainder. For 6 rows this is 6 × 7 / 2 = 21, the same as 1 + 2 + 3 + 4 + 5 + 6. The
      // explanation pictures it as two copies of the pattern forming 6 rows of 7 dots, so the
      // formula and that text belong together.
      const dots = (a * (a + 1)) / 2
      return {
        q: [
          `बिंदुओं के एक पैटर्न में ${a} पंक्तियाँ हैं। पहली पंक्ति में 1 बिंदु है और हर अगली पंक्ति में 1 बिंदु ज़्यादा है। कुल कितने बिंदु हैं?`,
          `A pattern of dots has ${a} rows. The first row has 1 dot, and each row has 1 dot more than the row before. How many dots are there in all?`,
        ],
        answer: dots,
        why: [
          `इसके साथ यही पैटर्न उलटा रखें, तो ${a} पंक्तियों में ${a + 1}-${a + 1} बिंदु होते हैं। इसलिए एक पैटर्न में ${a} × ${a + 1} ÷ 2 = ${dots} बिंदु हैं।`,
          `With the same pattern upside down beside it, each of the ${a} rows has ${a + 1} dots. So one pattern has ${a} × ${a + 1} ÷ 2 = ${dots} dots.`,
        ],
      }
    }),
  },
  {
    id: 'n6-odd-square',
    name: ['विषम संख्याएँ और वर्ग', 'odd numbers and squares'],
    rule: ['पहली n विषम संख्याओं का योग n² होता है।', 'The sum of the first n odd numbers is n².'],
    tip: [
      'वर्ग के चारों ओर हर नई परत में अगली विषम संख्या जुड़ती है।',
      'Each new layer round a square adds the next odd number.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `1 से ${2 * a - 1} तक की सभी विषम संख्याओं का योग कितना है?`,
        `What is the sum of all the odd numbers from 1 to ${2 * a - 1}?`,
      ],
      answer: a * a,
      why: [
        `1 से ${2 * a - 1} तक ${a} विषम संख्याएँ हैं। उनका योग ${a}² = ${a} × ${a} = ${a * a} है।`,
        `There are ${a} odd numbers from 1 to ${2 * a - 1}. So their sum is ${a}² = ${a} × ${a} = ${a * a}.`,
      ],
    })),
  },
  {
    id: 'n6-growth',
    name: ['दोहराता गुणन', 'repeating multiplication'],
    rule: [
      'हर पद पिछले पद का k गुना हो, तो अगला पद = k × पिछला पद।',
      'If each term is k times the previous term, next term = k × previous term.',
    ],
    tip: [
      'गिनें कि अगली आकृति में एक रेखाखंड की जगह कितने रेखाखंड आते हैं।',
      'Count how many segments take the place of one segment in the next figure.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `एक पैटर्न में हर रेखाखंड की जगह 4 नए रेखाखंड आते हैं। अभी ${3 * a} रेखाखंड हैं। अगले चरण में कितने होंगे?`,
        `In a pattern each line segment is replaced by 4 new ones. There are ${3 * a} segments now. How many will there be at the next stage?`,
      ],
      answer: 12 * a,
      why: [
        `हर रेखाखंड से 4 बनते हैं। इसलिए अगले चरण में 4 × ${3 * a} = ${12 * a} रेखाखंड होंगे।`,
        `Each segment gives 4 new ones. So there will be 4 × ${3 * a} = ${12 * a} segments.`,
      ],
    })),
  },
  {
    id: 'n6-turn',
    name: ['घुमाव की माप', 'measurement of rotation'],
    rule: ['पूरा चक्कर 360°, आधा 180°, चौथाई 90°।', 'Full rotation 360°, Half 180°, Quarter 90°.'],
    tip: ['बराबर भाग करने हों, तो 360 को भागों की संख्या से भाग दें।', 'For equal parts, divide 360 by the number of parts.'],
    make: fromFour(({ a }) => {
      // Shifts a by 2 because the table starts at index 0 and its first entry is meant for a = 2.
      // With a = 5 the entry is 9 and the wheel has 18 spokes. A value outside 2 to 9 would read
      // undefined, and the doubling would turn that into NaN in the question and in the answer.
      const spokes = 2 * halfSpokes[a - 2]
      // The gaps between spokes are as many as the spokes, since the circle closes on itself, so
      // the full turn is divided by spokes and not by spokes − 1. For 18 spokes the angle is 360 /
      // 18 = 20. The table guarantees a whole number, so no rounding is needed before it goes into
      // the answer and the text.
      const angle = 360 / spokes
      return {
        q: [
          `एक पहिए में बराबर दूरी पर ${spokes} तीलियाँ हैं। पास-पास की दो तीलियों के बीच कितने डिग्री का कोण है?`,
          `A wheel has ${spokes} equally spaced spokes. How many degrees is the angle between neighbouring spokes?`,
        ],
        answer: angle,
        why: [
          `पूरे चक्कर को तीलियों की संख्या से भाग दें: 360° ÷ ${spokes} = ${angle}°।`,
          `Divide the full turn by the number of spokes: 360° ÷ ${spokes} = ${angle}°.`,
        ],
      }
    }),
  },
  {
    id: 'n6-measure',
    name: ['कोणमापी का पाठ', 'Reading a protractor'],
    rule: [
      'कोण = दोनों किरणों के पाठ का अंतर, जब पाठ एक ही पैमाने पर हों।',
      'Angle = The difference between the readings of both rays, when the readings are on the same scale.',
    ],
    tip: [
      'कोणमापी का केंद्र कोण के शीर्ष पर रखें और एक ही ओर से बढ़ती संख्याएँ पढ़ें।',
      'Centre the protractor on the vertex and read both rays on the same scale.',
    ],
    make: fromFour(({ a, b }) => {
      // The second reading is built from the first by adding 10 × b, so the angle is known in
      // advance and a only moves both rays along the scale. With a = 3 and b = 6 the rays are at
      // 15° and 75°, and the answer is 60. A positive b keeps second above first, as the
      // subtraction in the explanation expects. The readings also have to stay within 180 to fit a
      // protractor, which they do for single digits: the most is 45 + 90 = 135.
      const [first, second] = [5 * a, 5 * a + 10 * b]
      return {
        q: [
          `कोणमापी के एक ही पैमाने पर एक किरण ${first}° पर और दूसरी ${second}° पर है। उनके बीच का छोटा कोण कितने डिग्री का है?`,
          `On the same scale of a protractor, one ray is at ${first}° and another at ${second}°. How many degrees is the smaller angle between them?`,
        ],
        answer: 10 * b,
        why: [`कोण ${second}° − ${first}° = ${10 * b}° का है।`, `The angle is ${second}° − ${first}° = ${10 * b}°.`],
      }
    }),
  },
  {
    id: 'n6-rays',
    name: ['रेखा, किरण और रेखाखंड', 'line, ray and line segment'],
    rule: [
      'रेखा का कोई अंत बिंदु नहीं होता, किरण का 1 और रेखाखंड के 2 होते हैं।',
      'A line has 0 endpoints, a ray has 1 and a line segment has 2.',
    ],
    tip: [
      'चित्र में तीर का निशान बताता है कि रेखा उस ओर आगे भी बढ़ती है।',
      'An arrowhead in a drawing means that the line goes on in that direction.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a} रेखाखंड और ${b} किरणें अलग-अलग बनी हैं। उनका कोई अंत बिंदु साझा नहीं है। कुल कितने अंत बिंदु हैं?`,
        `There are ${a} separate line segments and ${b} separate rays, with no shared endpoints. How many endpoints are there in all?`,
      ],
      answer: 2 * a + b,
      why: [
        `रेखाखंडों के ${a} × 2 = ${2 * a} और किरणों के ${b} अंत बिंदु हैं। कुल ${2 * a} + ${b} = ${2 * a + b} अंत बिंदु हैं।`,
        `The segments have ${a} × 2 = ${2 * a} endpoints and the rays have ${b}. In all there are ${2 * a} + ${b} = ${2 * a + b}.`,
      ],
    })),
  },
  {
    id: 'n6-digits',
    name: ['अंकों को पलटना', 'Reversing the digits'],
    rule: [
      'दो अंकों की संख्या 10a+b होती है। अंक पलटने पर 10b+a मिलता है।',
      'A two-digit number is 10a+b. Reversing its digits gives 10b+a.',
    ],
    tip: ['दहाई का अंक दस-दस के समूह बताता है।', 'The tens digit stands for groups of ten ones.'],
    make: fromFour(({ a, b }) => {
      // Treats a as the tens digit and b as the ones digit, then swaps their roles. This holds
      // only for single digits, and b must not be 0, or the reversed number would lose its leading
      // digit. With 4 and 7 the numbers are 47 and 74, and their sum is 121. The sum always equals
      // 11 × (a + b), a quick check for any change here. Equal digits are harmless: 44 reversed is
      // 44 again.
      const [number, reversed] = [10 * a + b, 10 * b + a]
      return {
        q: [
          `संख्या ${number} के अंक पलटें और नई संख्या को ${number} में जोड़ें। योग कितना है?`,
          `Reverse the digits of ${number} and add the new number to ${number}. What is the sum?`,
        ],
        answer: number + reversed,
        why: [
          `अंक पलटने पर ${reversed} मिलता है। इसलिए योग ${number} + ${reversed} = ${number + reversed} है।`,
          `Reversing gives ${reversed}. So the sum is ${number} + ${reversed} = ${number + reversed}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-kaprekar',
    name: ['कापरेकर की क्रिया', "Kaprekar's operation"],
    rule: [
      'चारों अंकों को घटते और बढ़ते क्रम में लिखें और बड़ी संख्या में से छोटी घटाएँ।',
      'Subtract the smaller from the larger number by placing the four digits in descending and increasing order.',
    ],
    tip: ['चारों अंक रखें। ज़रूरत हो, तो आगे 0 लिखें।', 'Keep all four digits, with a zero in front where needed.'],
    make: fromFour(({ a, b }) => {
      // Sorts without a comparison function, which compares the entries as text. For single digits
      // that is the same as numeric order, but a two-digit value would land in the wrong place and
      // also add a fifth character. The order of a and b does not matter, nor does a digit that
      // repeats. Kept as a string, the result still shows its leading zero: 3 and 7 give 0137.
      const ascending = [0, 1, a, b].sort().join('')
      // Spreads the string into a new array before reversing, because strings have no reverse
      // method and ascending is still needed afterwards. From 0137 this gives 7310. The zero now
      // stands last, so the number has four real digits.
      const descending = [...ascending].reverse().join('')
      // Number reads a string with a leading zero as decimal, so 0137 counts as 137 and not as an
      // octal value. The example gives 7310 − 137 = 7173. The explanation shows the two strings
      // instead of these numbers, so that the pupil sees all four digits. A difference of two
      // arrangements of the same digits is a multiple of 9, which helps in checking a change.
      const difference = Number(descending) - Number(ascending)
      return {
        q: [
          `अंकों 0, 1, ${a} और ${b} को घटते क्रम में लिखने पर एक संख्या बनती है और बढ़ते क्रम में लिखने पर दूसरी। पहली में से दूसरी घटाएँ। अंतर कितना है?`,
          `The digits 0, 1, ${a} and ${b} make one number in descending order and another in ascending order. Subtract the second number from the first. What is the difference?`,
        ],
        answer: difference,
        why: [
          `घटते क्रम में ${descending} और बढ़ते क्रम में ${ascending} बनता है। अंतर ${descending} − ${ascending} = ${difference} है।`,
          `They make ${descending} in descending order and ${ascending} in ascending order. The difference is ${descending} − ${ascending} = ${difference}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-collatz',
    name: ['कोलैट्ज़ का अगला कदम', 'The next Collatz step'],
    rule: [
      'n सम हो, तो अगला पद n/2 है। n विषम हो, तो अगला पद 3n+1 है।',
      'For an even n the next term is n/2. For an odd n it is 3n+1.',
    ],
    tip: ['पहले इकाई के अंक से पहचानें कि संख्या सम है या विषम।', 'Tell even from odd by the ones digit first.'],
    make: fromFour(({ a, b }) => {
      // Adding 1 to the product lets both kinds of number occur: n is odd when a * b is even, and
      // even only when a and b are both odd. With 4 and 5 it is 21, with 3 and 5 it is 16. Odd
      // starting numbers are therefore the more frequent case if a and b take even and odd values
      // alike.
      const n = a * b + 1
      // Kept in a variable because it decides twice, once for the calculation and once for the
      // explanation. If the two decisions were made separately, the text could describe the other
      // rule.
      const isOdd = n % 2 === 1
      // Halving is done only for even n, so the result stays whole. The example 16 becomes 8,
      // while 21 becomes 3 × 21 + 1 = 64. The pupil takes just one step, so the sequence is not
      // followed any further.
      const next = isOdd ? 3 * n + 1 : n / 2
      return {
        q: [
          `${n} पर यह नियम लगाएँ: सम संख्या को आधा करें, विषम संख्या को 3 से गुणा करके 1 जोड़ें। कौन-सी संख्या मिलेगी?`,
          `Apply this rule to ${n}: halve an even number; multiply an odd number by 3 and add 1. What number do you get?`,
        ],
        answer: next,
        why: isOdd
          ? [`${n} विषम है, इसलिए 3 × ${n} + 1 = ${next} मिलेगा।`, `${n} is odd. So you get 3 × ${n} + 1 = ${next}.`]
          : [`${n} सम है, इसलिए ${n} ÷ 2 = ${next} मिलेगा।`, `${n} is even. So you get ${n} ÷ 2 = ${next}.`],
      }
    }),
  },
  {
    id: 'n6-estimate',
    name: ['निकटतम दहाई', 'nearest ten'],
    rule: [
      'इकाई का अंक 0 से 4 हो, तो पिछली दहाई लें। वह 5 से 9 हो, तो अगली दहाई लें।',
      'Round down to the preceding ten if the ones digit is 0–4. Round up to the next ten if it is 5–9.',
    ],
    tip: ['संख्या रेखा पर देखें कि कौन-सी दहाई पास है।', 'Look for the nearer ten on the number line.'],
    make: fromFour(({ a, b, c }) => {
      // Puts the three values together as hundreds, tens and ones: 4, 7 and 6 make 476. The
      // explanation names c as the ones digit and picks its wording by c < 5, so c has to be a
      // single digit. With a two-digit c the number would still be valid, but its ones digit would
      // no longer be c.
      const number = 100 * a + 10 * b + c
      // Divides by ten, rounds to a whole number and scales back up. 476 becomes 47.6, then 48,
      // then 480, while 473 gives 470. Math.round takes an exact half upwards for positive
      // numbers, so 475 goes to 480, in step with the rule that 5 rounds up and with the test c <
      // 5 in the text. A carry works by itself: 396 becomes 400. With c = 0 the number is its own
      // nearest ten.
      const ten = 10 * Math.round(number / 10)
      return {
        q: [`${number} को निकटतम दहाई तक सन्निकटित करें।`, `Round ${number} to the nearest ten.`],
        answer: ten,
        why: [
          `इकाई का अंक ${c} है, इसलिए ${c < 5 ? 'पिछली' : 'अगली'} दहाई लें। वह ${ten} है।`,
          `The ones digit is ${c}, so round ${c < 5 ? 'down' : 'up'} to ${ten}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-picture',
    name: ['चित्रलेख और स्तंभ का पैमाना', 'Scales in pictographs and bar graphs'],
    rule: ['संख्या = चित्रों या खानों की संख्या × एक खाने का मान।', 'Number = Number of pictures or boxes × Value of one box.'],
    tip: ['ऊँचाइयों की तुलना से पहले पैमाना पढ़ें।', 'Read the scale before you compare heights.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक दंड आलेख में 1 खाने का मतलब ${b} बच्चे है। एक दंड ${a} खाने ऊँचा है। वह कितने बच्चे दिखाता है?`,
        `In a bar graph, 1 square stands for ${b} children. A bar is ${a} squares high. How many children does it show?`,
      ],
      answer: a * b,
      why: [`दंड ${a} × ${b} = ${a * b} बच्चे दिखाता है।`, `The bar shows ${a} × ${b} = ${a * b} children.`],
    })),
  },
  {
    id: 'n6-factor',
    name: ['अभाज्य गुणनखंड', 'prime factorization'],
    rule: [
      'हर भाज्य संख्या को अभाज्य संख्याओं के गुणनफल के रूप में लिख सकते हैं।',
      'Every composite number can be written as a product of prime factors.',
    ],
    tip: ['जब तक पूरा भाग जाए, सबसे छोटी अभाज्य संख्या से भाग देते जाएँ।', 'Keep dividing exactly by the smallest prime.'],
    make: fromFour(({ b, d }) => {
      // Kept apart from the full product because the explanation shows it as what remains after
      // dividing by the power of 2. With b = 3 it is 27. Here the unknown is the exponent b, not
      // this power.
      const threes = 3 ** b
      // Multiplies the two prime powers: with d = 4 and b = 3 this is 16 × 27 = 432, and the pupil
      // is given 2^4 and looks for the 3. Because prime factorisation is unique, only one exponent
      // fits. The values grow quickly, yet 9 for both exponents gives 10077696, far below the
      // limit up to which JavaScript numbers hold whole numbers exactly.
      const number = 2 ** d * threes
      return {
        q: [
          `${number} = (2 की घात ${d}) × (3 की घात □)। □ की जगह कौन-सी संख्या आएगी?`,
          `${number} = 2^${d} × 3^□. Which number belongs in place of □?`,
        ],
        answer: b,
        why: [
          `${number} को 2 की घात ${d} से भाग देने पर ${threes} मिलता है, जो 3 की घात ${b} है। इसलिए □ की जगह ${b} आएगा।`,
          `Dividing ${number} by 2^${d} gives ${threes}, which is 3^${b}. So □ is ${b}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-divisibility',
    name: ['विभाज्यता की कसौटियाँ', 'Divisibility tests'],
    rule: [
      '2, 5 और 10 के लिए इकाई का अंक देखें, 3 और 9 के लिए अंकों का योग, 4 के लिए आखिरी दो अंक और 8 के लिए आखिरी तीन अंक।',
      'Check the ones digit for 2, 5 and 10; the digit sum for 3 and 9; the last two digits for 4; and the last three digits for 8.',
    ],
    tip: ['हर कसौटी में सभी अंक नहीं देखने पड़ते।', 'Not every test needs all the digits.'],
    make: fromFour(({ a, b }) => {
      // A number and its digit sum leave the same remainder when divided by 9, so the two known
      // digits are enough and the three-digit number is never built. The texts set a and b side by
      // side as digits, which requires each of them to be a single digit. For 4 and 7 the sum is
      // 11.
      const sum = a + b
      // The inner remainder tells how far the sum is past a multiple of 9, and subtracting it from
      // 9 gives what is lacking: 11 leaves 2, so the digit is 7 and the sum becomes 18. The outer
      // remainder handles a sum that is already a multiple of 9. For 4 and 5 the inner part gives
      // 9 − 0 = 9, which it turns into 0. Both digits would work there, but the question asks for
      // the smallest.
      const digit = (9 - (sum % 9)) % 9
      return {
        q: [
          `${a}${b}□ में □ की जगह सबसे छोटा कौन-सा अंक रखें कि संख्या 9 से विभाज्य हो जाए?`,
          `What is the smallest digit that can replace □ in ${a}${b}□ so that the number is divisible by 9?`,
        ],
        answer: digit,
        why: [
          `अभी अंकों का योग ${a} + ${b} = ${sum} है। ${digit} रखने पर योग ${sum} + ${digit} = ${sum + digit} होता है, जो 9 का गुणज है।`,
          `The digits now add up to ${a} + ${b} = ${sum}. With ${digit} the sum is ${sum} + ${digit} = ${sum + digit}, a multiple of 9.`,
        ],
      }
    }),
  },
  {
    id: 'n6-coprime',
    name: ['सह-अभाज्य संख्याएँ', 'co-prime numbers'],
    rule: [
      'सह-अभाज्य संख्याओं का म.स.प. 1 होता है। क्रमागत धनात्मक पूर्णांक सह-अभाज्य होते हैं।',
      'Coprime numbers have an HCF of 1. Consecutive positive integers are coprime.',
    ],
    tip: [
      'दो संख्याओं का साझा गुणनखंड उनके अंतर को भी पूरा-पूरा भाग देता है।',
      'A common divisor also divides the difference of the two numbers.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a * b} और ${a * b + 1} का महत्तम समापवर्तक क्या है?`,
        `What is the highest common factor of ${a * b} and ${a * b + 1}?`,
      ],
      answer: 1,
      why: [
        'दोनों संख्याओं का अंतर 1 है। जो संख्या दोनों को पूरा-पूरा भाग देती है, वह उनके अंतर को भी पूरा-पूरा भाग देती है। इसलिए म.स.प. 1 है।',
        'The difference of the two numbers is 1. A number that divides both also divides their difference, so the HCF is 1.',
      ],
    })),
  },
  {
    id: 'n6-perimeter',
    name: ['सीमा की कुल लंबाई', 'Perimeter of a polygon'],
    rule: [
      'परिमाप = भुजाओं का योग। आयत के लिए 2(l+b), वर्ग के लिए 4s और सम बहुभुज के लिए ns।',
      'Perimeter = Sum of sides. 2(l+b), for rectangle, 4s for square and ns for regular polygon.',
    ],
    tip: ['हर भुजा को एक ही बार गिनें।', 'Count each side once.'],
    make: fromFour(({ a, b }) => {
      // Adding 2 makes sure that there are at least three sides as soon as a is 1 or more, since
      // no polygon has fewer. With a = 5 and b = 6 the polygon has 7 sides of 6 cm and a perimeter
      // of 42 cm. The sides are equal, so one multiplication replaces the sum.
      const sides = a + 2
      return {
        q: [
          `एक बहुभुज की ${sides} बराबर भुजाएँ हैं। हर भुजा ${b} सेमी लंबी है। उसका परिमाप कितने सेमी है?`,
          `A polygon has ${sides} equal sides, each ${b} cm long. What is its perimeter in cm?`,
        ],
        answer: sides * b,
        why: [`परिमाप ${sides} × ${b} = ${sides * b} सेमी है।`, `The perimeter is ${sides} × ${b} = ${sides * b} cm.`],
      }
    }),
  },
  {
    id: 'n6-rect-area',
    name: ['आयत और वर्ग का क्षेत्रफल', 'area of rectangle and square'],
    rule: ['आयत: A = l × b। वर्ग: A = s²।', 'Rectangle: A = l × b. Square: A = s².'],
    tip: ['एक पंक्ति के इकाई वर्गों को पंक्तियों की संख्या से गुणा करें।', 'Multiply one row of unit squares by the number of rows.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक आयत में इकाई वर्गों की ${a} पंक्तियाँ हैं और हर पंक्ति में ${b} वर्ग हैं। उसका क्षेत्रफल कितनी वर्ग इकाई है?`,
        `A rectangle has ${a} rows of ${b} unit squares. What is its area in square units?`,
      ],
      answer: a * b,
      why: [`क्षेत्रफल ${a} × ${b} = ${a * b} वर्ग इकाई है।`, `The area is ${a} × ${b} = ${a * b} square units.`],
    })),
  },
  {
    id: 'n6-tri-area',
    name: ['त्रिभुज का क्षेत्रफल', 'area of triangle'],
    rule: ['A = आधार × लंबवत ऊँचाई / 2', 'A = Base × Perpendicular Height / 2'],
    tip: [
      'एक जैसे दो त्रिभुज मिलकर उसी आधार और ऊँचाई का समांतर चतुर्भुज बनाते हैं।',
      'Two copies of the triangle form a parallelogram with the same base and height.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `एक त्रिभुज का आधार ${2 * a} सेमी और उस पर लंबवत ऊँचाई ${b} सेमी है। उसका क्षेत्रफल कितने वर्ग सेमी है?`,
        `A triangle has a base of ${2 * a} cm and a perpendicular height of ${b} cm. What is its area in square cm?`,
      ],
      answer: a * b,
      why: [
        `क्षेत्रफल ${2 * a} × ${b} ÷ 2 = ${a * b} वर्ग सेमी है।`,
        `The area is ${2 * a} × ${b} ÷ 2 = ${a * b} square cm.`,
      ],
    })),
  },
  {
    id: 'n6-mixed',
    name: ['मिश्र भिन्न', 'mixed fraction'],
    rule: ['पूर्ण भाग k और भिन्न a/b मिलकर (kb+a)/b होते हैं।', 'The whole part k and the fraction a/b add up to (kb+a)/b.'],
    tip: ['हर पूर्ण में b भाग होते हैं।', 'Every whole is b parts.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `${a} पूर्ण और 1/${b} को एक ही भिन्न में लिखें, जिसका हर ${b} हो। अंश क्या होगा?`,
        `Write ${a} wholes and 1/${b} as one fraction with denominator ${b}. What is its numerator?`,
      ],
      answer: a * b + 1,
      why: [
        `${a} पूर्ण में ${a} × ${b} = ${a * b} भाग होते हैं। इसलिए अंश ${a * b} + 1 = ${a * b + 1} होगा।`,
        `The ${a} wholes are ${a} × ${b} = ${a * b} parts. So the numerator is ${a * b} + 1 = ${a * b + 1}.`,
      ],
    })),
  },
  {
    id: 'n6-equivalent',
    name: ['समतुल्य भिन्न', 'equivalent fraction'],
    rule: ['a/b = (ak)/(bk), जहाँ b और k शून्य नहीं हैं।', 'a/b = (ak)/(bk), where b and k are not zero.'],
    tip: ['अंश और हर को एक ही संख्या से गुणा करें।', 'Multiply the numerator and the denominator by the same number.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `1/${b} = □/${a * b} में □ की जगह कौन-सी संख्या आएगी?`,
        `Which number belongs in place of □ in 1/${b} = □/${a * b}?`,
      ],
      answer: a,
      why: [
        `हर को ${a} से गुणा किया गया है: ${b} × ${a} = ${a * b}। अंश को भी ${a} से गुणा करें: 1 × ${a} = ${a}।`,
        `The denominator is multiplied by ${a}: ${b} × ${a} = ${a * b}. Multiply the numerator by ${a} too: 1 × ${a} = ${a}.`,
      ],
    })),
  },
  {
    id: 'n6-compare',
    name: ['भिन्नों की तुलना और अंतर', 'compare and contrast fractions'],
    rule: [
      'हर बराबर हों, तो बड़े अंश वाली भिन्न बड़ी होती है। अंतर = अंशों का अंतर / वही हर।',
      'A larger numerator with the same denominator makes a larger fraction. Difference = Difference of numerators/same denominators.',
    ],
    tip: ['पहले दोनों के टुकड़े एक ही आकार के करें।', 'Make the pieces the same size first.'],
    make: fromFour(({ a, b, c }) => {
      // Takes the denominator as the sum of all three values, so a positive c keeps the larger
      // fraction (a + b)/parts below one whole. The numerators differ by exactly a, which makes
      // the difference a/parts without any further calculation. With 2, 3 and 5 the fractions are
      // 5/10 and 3/10.
      const parts = a + b + c
      // Both languages share this piece of text, as it contains only numbers and signs. It goes
      // from the two fractions straight to the reduced result: 2/10 has the simplest form 1/5. The
      // answer is made by fraction from the same pair, a and parts, so the two calls must keep the
      // same arguments or the explanation would contradict the answer.
      const difference = `${a + b}/${parts} − ${b}/${parts} = ${simplified(a, parts)}`
      return {
        q: [
          `${a + b}/${parts} और ${b}/${parts} का अंतर सरलतम रूप में क्या है?`,
          `What is the difference between ${a + b}/${parts} and ${b}/${parts} in simplest form?`,
        ],
        answer: fraction(a, parts),
        why: [`दोनों के हर बराबर हैं। ${difference}।`, `The denominators are the same. The difference is ${difference}.`],
      }
    }),
  },
  {
    id: 'n6-compass',
    name: ['परकार से समान दूरी', 'Equal distances with a compass'],
    rule: [
      'केंद्र O और त्रिज्या r वाले वृत्त का हर बिंदु O से r दूरी पर होता है।',
      'Every point on a circle with centre O and radius r is at distance r from O.',
    ],
    tip: [
      'दोनों चाप जिस बिंदु पर मिलते हैं, वह दोनों केंद्रों से दी हुई दूरी पर होता है।',
      'The point where the two arcs cross is at the given distance from each centre.',
    ],
    make: fromFour(({ a, b }) => {
      // One value serves as the length of AB and as the radius of both arcs, and also as the
      // answer. Arcs with a radius equal to the distance of their centres do meet, because they
      // need only more than half of that distance. A, B and C then form an equilateral triangle.
      // With 4 and 3 all three sides are 7 cm. A separate radius would still give AC its length,
      // but it could be too short for the arcs to cross.
      const radius = a + b
      return {
        q: [
          `AB = ${radius} सेमी है। A और B को केंद्र मानकर ${radius} सेमी त्रिज्या के चाप खींचे गए, जो C पर मिलते हैं। AC की लंबाई कितने सेमी है?`,
          `AB is ${radius} cm long. Arcs of radius ${radius} cm with centres A and B meet at C. How many cm long is AC?`,
        ],
        answer: radius,
        why: [
          `C उस चाप पर है, जिसका केंद्र A है। इसलिए AC उसकी त्रिज्या है, यानी ${radius} सेमी।`,
          `C lies on the arc with centre A. So AC is its radius, ${radius} cm.`,
        ],
      }
    }),
  },
  {
    id: 'n6-rectangle-diag',
    name: ['आयत की रचना और विकर्ण', 'Construction and diagonals of a rectangle'],
    rule: [
      'आयत की सम्मुख भुजाएँ बराबर, चारों कोण समकोण और विकर्ण बराबर होते हैं।',
      'A rectangle has equal opposite sides, four right angles and equal diagonals.',
    ],
    tip: [
      'लंबाई खींचें, दोनों सिरों पर समकोण बनाएँ और दोनों पर बराबर चौड़ाई काटें।',
      'Draw the length, make right angles at both ends and mark the same width on both.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `आपने एक आयत की रचना की। उसका एक विकर्ण ${a + b} सेमी का है। दूसरा विकर्ण कितने सेमी का होना चाहिए?`,
        `You construct a rectangle. One diagonal measures ${a + b} cm. How many cm should the other diagonal measure?`,
      ],
      answer: a + b,
      why: [
        `आयत के विकर्ण बराबर होते हैं। इसलिए दूसरा विकर्ण भी ${a + b} सेमी का है।`,
        `The diagonals of a rectangle are equal. So the other one is also ${a + b} cm.`,
      ],
    })),
  },
  {
    id: 'n6-reflection',
    name: ['दर्पण सममिति', 'Reflection symmetry'],
    rule: [
      'बिंदु और उसका प्रतिबिंब दर्पण रेखा के दोनों ओर उससे बराबर लंबवत दूरी पर होते हैं।',
      'A point and its image are on opposite sides of the mirror line, at the same perpendicular distance from it.',
    ],
    tip: ['दूरी दर्पण रेखा पर लंबवत नापें।', 'Measure at right angles to the mirror line.'],
    make: fromFour(({ a }) => ({
      q: [
        `एक बिंदु दर्पण रेखा से ${a} सेमी दूर है। वह अपने प्रतिबिंब से कितने सेमी दूर है?`,
        `A point is ${a} cm from a mirror line. How far is it from its reflected image?`,
      ],
      answer: 2 * a,
      why: [
        `दर्पण रेखा ${a} सेमी दूर है और प्रतिबिंब उससे ${a} सेमी आगे है। कुल दूरी ${a} + ${a} = ${2 * a} सेमी है।`,
        `The mirror line is ${a} cm away, and the image is ${a} cm beyond it. So the distance is ${a} + ${a} = ${2 * a} cm.`,
      ],
    })),
  },
  {
    id: 'n6-rotation',
    name: ['घूर्णन सममिति', 'Rotational symmetry'],
    rule: [
      'सबसे छोटा धनात्मक घूर्णन कोण = 360° / घूर्णन सममिति का क्रम।',
      'Smallest positive rotation angle = 360° / Order of rotation.',
    ],
    tip: [
      'क्रम बताता है कि एक पूरे चक्कर में आकृति कितनी बार पहले जैसी दिखती है।',
      'The order is how often the shape fits onto itself in one full turn.',
    ],
    make: fromFour(({ a }) => {
      // Uses the same shift by 2 as the wheel question, so a = 6 reads index 4 and gives order 8.
      // The angle is not stored. It is worked out as 360 / order in the answer and again in both
      // explanations, here 45. These places print the quotient as it is, so they depend on the
      // table holding divisors of 360 only. An index past the end would give undefined and an
      // angle of NaN.
      const order = rotationOrders[a - 2]
      return {
        q: [
          `एक डिज़ाइन पूरे एक चक्कर में ${order} बार पहले जैसा दिखता है। उसका सबसे छोटा घूर्णन कोण कितने डिग्री का है?`,
          `A design matches its starting position ${order} times in one full turn. How many degrees is its smallest angle of rotation?`,
        ],
        answer: 360 / order,
        why: [
          `पूरे चक्कर को घूर्णन सममिति के क्रम से भाग दें: 360° ÷ ${order} = ${360 / order}°।`,
          `Divide the full turn by the order of rotation: 360° ÷ ${order} = ${360 / order}°.`,
        ],
      }
    }),
  },
  {
    id: 'n6-integer-diff',
    name: ['पूर्णांकों का घटाव', 'subtraction of integers'],
    rule: ['a − b = a + (−b)', 'a − b = a + (−b)'],
    tip: [
      'ऋणात्मक संख्या घटाने का मतलब है उसकी विपरीत धनात्मक संख्या जोड़ना।',
      'Subtracting a negative number adds its positive opposite.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `थर्मामीटर का पारा −${a + b} °C से चढ़कर −${b} °C पर पहुँचा। तापमान कितने डिग्री बढ़ा?`,
        `The temperature rose from −${a + b} °C to −${b} °C. By how many degrees did it rise?`,
      ],
      answer: a,
      why: [
        `बाद का तापमान − पहले का तापमान: −${b} − (−${a + b}) = −${b} + ${a + b} = ${a}।`,
        `Subtract the earlier temperature from the later one: −${b} − (−${a + b}) = −${b} + ${a + b} = ${a}.`,
      ],
    })),
  },
  {
    id: 'n6-zero',
    name: ['योगात्मक प्रतिलोम', 'additive inverse'],
    rule: ['a + (−a) = 0', 'a + (−a) = 0'],
    tip: [
      'कोई संख्या और उसकी विपरीत संख्या शून्य से बराबर दूरी पर होती हैं।',
      'A number and its opposite are equally far from zero.',
    ],
    make: fromFour(({ a, b }) => ({
      q: [
        `बही में एक खाते का शेष −${a * b} रुपये है। उसे शून्य करने के लिए कितने रुपये जमा करने होंगे?`,
        `The balance in an account book is Rs −${a * b}. How many rupees must be deposited to make it zero?`,
      ],
      answer: a * b,
      why: [
        `−${a * b} + ${a * b} = 0। इसलिए ${a * b} रुपये जमा करने होंगे।`,
        `As −${a * b} + ${a * b} = 0, you must deposit ${a * b} rupees.`,
      ],
    })),
  },
]

/** These joined last, behind the additions of all classes. */
export const class6Late: readonly Topic[] = [
  {
    id: 'n6-poly-pattern',
    name: ['बहुभुज की रेखाएँ', 'Joining pairs of vertices'],
    rule: [
      'n शीर्षों के हर जोड़े को मिलाने पर n(n−1)/2 रेखाखंड बनते हैं। सम n-भुज की n भुजाएँ होती हैं।',
      'Joining every pair of n vertices gives n(n−1)/2 segments. A regular n-gon has n sides.',
    ],
    tip: [
      'हर बिंदु बाकी n − 1 बिंदुओं से जुड़ता है और हर रेखाखंड दो बार गिना जाता है।',
      'Each point joins the other n − 1, and every join is counted twice.',
    ],
    make: fromFour(({ a }) => {
      // Adding 2 gives three or more points for a from 1 upwards, so the segments form at least a
      // triangle. The points lie on a circle, where no three are in line, and so each pair has a
      // segment of its own.
      const points = a + 2
      // The factor a + 1 is points − 1, the number of partners that one point has. If the offset
      // in points changes, this factor and the same expression in the explanation must change too.
      // The product counts a segment once from each end, hence the division by 2. For a = 4 there
      // are 6 points and 6 × 5 / 2 = 15 segments. Neighbouring factors make the product even, so
      // the result is whole.
      const joins = (points * (a + 1)) / 2
      return {
        q: [
          `एक वृत्त पर ${points} बिंदु हैं। हर दो बिंदुओं को एक रेखाखंड से जोड़ा गया। कुल कितने रेखाखंड बने?`,
          `There are ${points} points on a circle. Each pair of points is joined by one line segment. How many segments are there?`,
        ],
        answer: joins,
        why: [
          `${points} में से हर बिंदु बाकी ${a + 1} से जुड़ता है। हर रेखाखंड दो बार गिना गया, इसलिए कुल ${points} × ${a + 1} ÷ 2 = ${joins} रेखाखंड बने।`,
          `Each of the ${points} points is joined to ${a + 1} others. As this counts every segment twice, there are ${points} × ${a + 1} ÷ 2 = ${joins} segments.`,
        ],
      }
    }),
  },
  {
    id: 'n6-palindrome',
    name: ['पलटने पर समान संख्या', 'same number when flipped'],
    rule: ['चार अंकों की पैलिंड्रोम संख्या abba = 1000a+100b+10b+a।', 'The four-digit palindrome abba = 1000a+100b+10b+a.'],
    tip: ['पहले बाहर के दोनों अंक लिखें, फिर बीच के दोनों।', 'Write the two outer digits first, then the two middle ones.'],
    make: fromFour(({ a, b }) => {
      // Combines the equal places of the pattern abba: a stands for 1000 + 1 and b for 100 + 10.
      // With 3 and 8 this is 3003 + 880 = 3883. Single digits are required, and a must not be 0,
      // or the number would have fewer than four digits. Two equal digits are allowed and give a
      // number such as 4444. The question shows the first two digits by writing a and b next to
      // each other, not by dividing the number.
      const number = 1001 * a + 110 * b
      return {
        q: [
          `चार अंकों की एक संख्या उलटी पढ़ने पर भी वही रहती है। वह ${a}${b} से शुरू होती है। वह संख्या कौन-सी है?`,
          `A four-digit number reads the same backwards. It begins with ${a}${b}. What is the number?`,
        ],
        answer: number,
        why: [
          `आखिरी दो अंक उलटे क्रम में आएँगे: ${b}${a}। इसलिए संख्या ${number} है।`,
          `The last two digits come in reverse order: ${b}${a}. So the number is ${number}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-winning',
    name: ['गिनती के खेल की रणनीति', 'counting game strategy'],
    rule: [
      'एक चाल में 1 से k तक जोड़ सकते हों, तो लगातार दो चालों का योग k+1 रखें।',
      'If a turn adds any number from 1 to k, aim to make two consecutive turns add to k+1.',
    ],
    tip: ['दूसरे खिलाड़ी की चाल को k + 1 तक पूरा करें।', 'Complete the other player’s move to k + 1.'],
    make: fromFour(({ a, b }) => ({
      q: [
        `गिनती के खेल में आपकी रणनीति है कि दूसरे खिलाड़ी की चाल और आपकी चाल का योग ${a + b} हो। उसने ${a} जोड़ा। अब आप कितना जोड़ेंगे?`,
        `In a counting game, your strategy is to make the other player’s move and yours add up to ${a + b}. The other player adds ${a}. How much do you add?`,
      ],
      answer: b,
      why: [
        `आप ${a + b} − ${a} = ${b} जोड़ेंगे। तब दोनों चालों का योग ${a + b} होगा।`,
        `You add ${a + b} − ${a} = ${b}. Then the two moves add up to ${a + b}.`,
      ],
    })),
  },
  {
    id: 'n6-prime-check',
    name: ['अभाज्य और भाज्य', 'Prime and composite numbers'],
    rule: [
      'अभाज्य संख्या के ठीक दो धनात्मक भाजक होते हैं। भाज्य संख्या के दो से ज़्यादा और 1 का केवल एक होता है।',
      'A prime has exactly two positive divisors. A composite number has more than two, and 1 has only one.',
    ],
    tip: [
      '1 और उसी संख्या के अलावा भाजकों का एक जोड़ा भी मिल जाए, तो संख्या भाज्य है।',
      'Finding a factor between 1 and the number proves it composite.',
    ],
    make: fromFour(({ a }) => {
      // Only the number shown changes with a, while the answer is always 3. It is right because
      // the divisors of p² are just 1, p and p² when p is prime. For p = 5 these are 1, 5 and 25.
      // A composite entry in primes would break this: 4² = 16 has the five divisors 1, 2, 4, 8 and
      // 16. The index starts at 0 for a = 2, as with the two tables in this module.
      const prime = primes[a - 2]
      return {
        q: [
          `p = ${prime} एक अभाज्य संख्या है। p² के कितने अलग-अलग धनात्मक भाजक हैं?`,
          `The number p = ${prime} is prime. How many different positive divisors does p² have?`,
        ],
        answer: 3,
        why: ['p² के भाजक 1, p और p² हैं। कुल 3 भाजक हैं।', 'The divisors of p² are 1, p and p². So there are 3.'],
      }
    }),
  },
  {
    id: 'n6-rect-border',
    name: ['आयतों को जोड़ना', 'connecting rectangles'],
    rule: [
      'साझी सीमा की लंबाई L हो, तो संयुक्त परिमाप = P₁+P₂−2L।',
      'If the length of the common boundary is L then the joint perimeter is = P₁+P₂−2L.',
    ],
    tip: ['अंदर की साझी भुजा बाहरी घेरे में नहीं गिनी जाती।', 'The shared inner side is not part of the outer boundary.'],
    make: fromFour(({ a, b }) => {
      // The perimeter of one rectangle, kept in a variable because the explanation shows it before
      // the two are joined. For sides of 5 cm and 3 cm it is 2 × (5 + 3) = 16.
      const each = 2 * (a + b)
      // The shared side is contained in both perimeters and lies inside the new shape, so it has
      // to be taken off twice. In the example this is 2 × 16 − 2 × 3 = 26. The joined shape is a
      // rectangle of 10 cm by 3 cm, whose perimeter is also 26. The subtraction uses b because the
      // texts say that the rectangles touch along the side b, so another choice of side must be
      // changed in both places.
      const around = 2 * each - 2 * b
      return {
        q: [
          `दो एक जैसे आयतों की भुजाएँ ${a} सेमी और ${b} सेमी हैं। उन्हें ${b} सेमी वाली पूरी भुजा पर जोड़ा गया। नई आकृति का परिमाप कितने सेमी है?`,
          `Two rectangles, each ${a} cm by ${b} cm, are joined along a whole side of ${b} cm. What is the perimeter of the new shape in cm?`,
        ],
        answer: around,
        why: [
          `एक आयत का परिमाप 2 × (${a} + ${b}) = ${each} सेमी है। साझी भुजा दोनों में से घटाएँ: ${each} + ${each} − 2 × ${b} = ${around} सेमी।`,
          `Each rectangle has a perimeter of 2 × (${a} + ${b}) = ${each} cm. Take the shared side off both: ${each} + ${each} − 2 × ${b} = ${around} cm.`,
        ],
      }
    }),
  },
  {
    id: 'n6-line-fr',
    name: ['संख्या रेखा पर भिन्न', 'fraction on the number line'],
    rule: [
      '0 से 1 तक की दूरी को b बराबर भागों में बाँटें। शून्य से n-वाँ कदम n/b है।',
      'Divide the interval from 0 to 1 into b equal parts. The nth step from zero represents n/b.',
    ],
    tip: ['शून्य को पहला कदम न गिनें।', 'Do not count zero as the first step.'],
    make: fromFour(({ a, b }) => {
      // Adds a to b so that the asked step lies before the end of the interval whenever a is
      // positive. The fraction b/parts is then between 0 and 1, as the question promises. The
      // value a appears in the texts only through this total. With 4 and 6 there are 10 parts and
      // the step asked for is the sixth.
      const parts = a + b
      // The text form of the result, shared by both explanations: 6 steps of 1/10 are 6/10, or 3/5
      // in simplest form. The answer comes from fraction with the same two arguments, so b and
      // parts must stay the same in both calls. Steps are counted from zero, so b itself is the
      // numerator, with no shift by one.
      const place = simplified(b, parts)
      return {
        q: [
          `0 से 1 तक की दूरी को ${parts} बराबर भागों में बाँटा गया। शून्य से ${b} कदम आगे कौन-सी भिन्न है?`,
          `The interval from 0 to 1 has ${parts} equal parts. Which fraction lies ${b} steps from zero?`,
        ],
        answer: fraction(b, parts),
        why: [
          `1 कदम 1/${parts} का है। इसलिए ${b} कदम पर भिन्न ${place} है।`,
          `One step is 1/${parts}. So ${b} steps are ${place}.`,
        ],
      }
    }),
  },
  {
    id: 'n6-axes',
    name: ['सममिति रेखाओं की गिनती', 'counting lines of symmetry'],
    rule: [
      'सम n-भुज की n सममिति रेखाएँ होती हैं। वर्ग की 4 और वर्ग से अलग आयत की 2 होती हैं।',
      'A regular n-gon has n lines of reflection symmetry. A square has 4 and a nonsquare rectangle has 2.',
    ],
    tip: [
      'सममिति रेखा पर मोड़ने से दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
      'Folded along such a line, the two halves cover each other exactly.',
    ],
    make: fromFour(({ a }) => ({
      q: [
        `${a + 2} बराबर भुजाओं और बराबर कोणों वाले बहुभुज की कितनी सममिति रेखाएँ होती हैं?`,
        `How many lines of reflection symmetry does a regular ${a + 2}-sided polygon have?`,
      ],
      answer: a + 2,
      why: [
        `सम बहुभुज की जितनी भुजाएँ होती हैं, उतनी ही सममिति रेखाएँ होती हैं। यहाँ ${a + 2} हैं।`,
        `A regular polygon has as many lines of symmetry as sides. Here there are ${a + 2}.`,
      ],
    })),
  },
]
