/*
 * Makes the estimation, mixed-operation, puzzle and mental-maths questions of the chapter. Numbers
 * are drawn from ranges that keep differences positive, or built backwards from the answer, and
 * the same values then fill the question, the answer and the explanation. Questions with a numeric
 * answer go through calc, which supplies the wrong answers; those that ask for a reason or a
 * completed calculation go to add with their choices written out.
 */
import { grouped } from '../../../../classes/kit/numbers'
import type { RandomInt } from '../../../../common/random'
import type { Pair } from '../../../../common/text'
import { roundedTo } from '../../numbers'
import type { AddExercise } from '../lesson'
import { asked, type Calc, difference, equation, missingDigits, total } from './columns'

/** Each exercise rounds to its own place. */
const roundings = { 10: 'दहाई', 100: 'सैकड़े', 1000: 'हज़ार', 10000: 'दस हज़ार' } as const

/**
 * step must be a key of roundings, which gives the Hindi name of the place. Without q, estimates
 * falls back on a general wording.
 */
type Estimate = readonly [
  ref: string,
  step: keyof typeof roundings,
  sign: '+' | '−',
  q?: (a: string, b: string, placeHi: string, step: string) => Pair,
]

const estimations: readonly Estimate[] = [
  ['1(a)', 10, '+'],
  ['2(c)', 100, '−'],
  ['3', 100, '+'],
  ['4', 1000, '+'],
  ['6', 10000, '−'],
  [
    '7',
    10,
    '+',
    (a, b, placeHi, step) => [
      `खरीदारी के समय नेहा के पास ₹${a} हैं। पिता उसे ₹${b} और देते हैं। दोनों राशियों को निकटतम ${placeHi} तक सन्निकटित करें। अब उसके पास लगभग कितने रुपये हैं?`,
      `Neha has ₹${a} while shopping. Her father gives her ₹${b} more. Round each amount to the nearest ${step}. About how many rupees does she have now?`,
    ],
  ],
  [
    '8',
    100,
    '−',
    (a, b, placeHi, step) => [
      `एक क्लब ने ${a} और दूसरे ने ${b} डाक टिकट इकट्ठे किए। दोनों संख्याओं को निकटतम ${placeHi} तक सन्निकटित करें। पहले क्लब ने लगभग कितने डाक टिकट ज़्यादा इकट्ठे किए?`,
      `One club collected ${a} stamps and another collected ${b}. Round each count to the nearest ${step}. About how many more stamps did the first club collect?`,
    ],
  ],
]

/** What two numbers become when they are rounded. One or both may be rounded already. */
function roundedBoth(a: number, b: number, step: number): Pair {
  if (a % step === 0 && b % step === 0) return ['दोनों संख्याएँ वैसी ही रहेंगी।', 'Both numbers stay as they are.']
  const [one, other] = [a, b].map((number): Pair => {
    const [itself, near] = [number, roundedTo(number, step)].map(grouped)
    // A number that is already a multiple of step is said to stay as it is. With step 100, 4300
    // stays, while 4270 rounds to 4300.
    return itself === near
      ? [`${itself} वैसी ही रहेगी`, `${itself} stays as it is`]
      : [`${itself} लगभग ${near} है`, `${itself} rounds to ${near}`]
  })
  return [`${one[0]} और ${other[0]}।`, `${one[1]}, and ${other[1]}.`]
}

export function estimates(r: RandomInt, calc: Calc) {
  for (const [ref, step, sign, q] of estimations) {
    // The upper limit grows with the step, and the lower one keeps a above five steps, which the
    // range of b relies on.
    const a = r(5 * step, step === 10 ? 90000 : step === 100 ? 570000 : 990000) + 1
    // b is at most 78% of a, so a − b is more than 1.1 steps. Rounding can shift the two numbers
    // towards each other by one step in all, so the rounded difference is still at least one step.
    // With step 10, the least a is 51 and b is then at most 39, which gives 50 − 40 = 10.
    const b = r(step, Math.max(step + 1, Math.floor(0.78 * a)))
    const [nearA, nearB] = [a, b].map(number => roundedTo(number, step))
    const answer = sign === '+' ? nearA + nearB : nearA - nearB
    const [roundedHi, roundedEn] = roundedBoth(a, b, step)
    const [A, B, near] = [a, b, step].map(grouped)
    const working = `${grouped(nearA)} ${sign} ${grouped(nearB)} = ${grouped(answer)}`
    // The step goes along so that the wrong answers are multiples of it too. Otherwise the only
    // round number among the choices would give the answer away.
    calc(
      '4.9',
      ref,
      q?.(A, B, roundings[step], near) ?? [
        `दोनों संख्याओं को निकटतम ${roundings[step]} तक सन्निकटित करके ${A} ${sign} ${B} का अनुमान लगाएँ।`,
        `Estimate ${A} ${sign} ${B} by rounding each number to the nearest ${near}.`,
      ],
      answer,
      [`${roundedHi} ${working}।`, `${roundedEn} So ${working}.`],
      step,
    )
  }
}

export function mixedAndPuzzles(r: RandomInt, calc: Calc) {
  // a is at least 110000 more than b, so the working from left to right never goes below zero.
  const [a, b, c] = [r(380000, 605000), r(112000, 270000), r(125000, 303000)]
  const [A, B, C] = [a, b, c].map(grouped)
  calc('4.10', '1(b)', [`हल करें: ${A} − ${B} + ${C}।`, `Simplify ${A} − ${B} + ${C}.`], a - b + c, [
    `बाएँ से दाएँ चलें: ${A} − ${B} = ${grouped(a - b)}। फिर ${equation([a - b, c])}।`,
    `Go from left to right: ${A} − ${B} = ${grouped(a - b)}. Then ${equation([a - b, c])}.`,
  ])

  // The withdrawal is at most 27000 and the account holds at least 54000, so money is left before
  // the deposit.
  const [account, withdrawn, deposited] = [r(54000, 96000), r(16200, 27000), r(7100, 19300)]
  const left = account - withdrawn
  calc(
    '4.10',
    '2',
    [
      `एक बैंक खाते में ₹${grouped(account)} हैं। सुबह ₹${grouped(withdrawn)} निकाले गए और शाम को ₹${grouped(deposited)} जमा किए गए। अब खाते में कितने रुपये हैं?`,
      `A bank account holds ₹${grouped(account)}. In the morning ₹${grouped(withdrawn)} is withdrawn, and in the evening ₹${grouped(deposited)} is deposited. How many rupees remain?`,
    ],
    left + deposited,
    [
      `निकालने के बाद: ${grouped(account)} − ${grouped(withdrawn)} = ${grouped(left)}। जमा करने के बाद: ${equation([left, deposited])}।`,
      `After the withdrawal: ${grouped(account)} − ${grouped(withdrawn)} = ${grouped(left)}. After the deposit: ${equation([left, deposited])}.`,
    ],
  )

  // start exceeds end by at least 5300, so the missing number is positive.
  const [start, end] = [r(32000, 76500), r(11000, 26700)]
  calc(
    'Puzzle Bag',
    '3',
    [
      `छूटी हुई संख्या ज्ञात करें: ${grouped(start)} − □ = ${grouped(end)}।`,
      `Find the missing number: ${grouped(start)} − □ = ${grouped(end)}.`,
    ],
    start - end,
    [
      `घटाई गई संख्या: ${grouped(start)} − ${grouped(end)} = ${grouped(start - end)}।`,
      `The number taken away is ${grouped(start)} − ${grouped(end)} = ${grouped(start - end)}.`,
    ],
  )

  // The ranges keep every partial result positive. In the tightest case, 24000 − 8790 = 15210,
  // then 15210 + 7900 = 23110, and 23110 − 22000 leaves 1110.
  const [p, q, s, t] = [r(24000, 36900), r(4310, 8790), r(7900, 14530), r(13200, 22000)]
  // These are formatted text for the steps, so the answer is worked out again from the numbers.
  const [one, two, three] = [p - q, p - q + s, p - q + s - t].map(grouped)
  const chain = `${grouped(p)} − ${grouped(q)} + ${grouped(s)} − ${grouped(t)}`
  const steps = [
    `${grouped(p)} − ${grouped(q)} = ${one}`,
    `${one} + ${grouped(s)} = ${two}`,
    `${two} − ${grouped(t)} = ${three}`,
  ]
  calc('Puzzle Bag', '4', [`हल करें: ${chain}।`, `Calculate ${chain}.`], p - q + s - t, [
    `बाएँ से दाएँ चलें: ${steps.join(', फिर ')}।`,
    `Go from left to right: ${steps.join(', then ')}.`,
  ])
}

/**
 * isTrue is what the choice says about the claim, not whether the choice is correct. Wrong choices
 * use it with both values.
 */
const verdict = (isTrue: boolean, hi: string, en: string): Pair =>
  isTrue ? [`सही: ${hi}`, `True: ${en}`] : [`गलत: ${hi}`, `False: ${en}`]

export function mentalMaths(r: RandomInt, add: AddExercise, calc: Calc) {
  // hundreds and tens are counts, not digits: 45 hundreds are 4500. The first two questions share
  // the value of hundreds, so a change to its range affects both.
  const [lakhs, hundreds, tens] = [r(1, 5), r(10, 90), r(15, 95)]
  const [large, middle, small] = [100000 * lakhs, 100 * hundreds, 10 * tens]
  const left = `${grouped(large)} − ${grouped(middle)} = ${grouped(large - middle)}`
  calc(
    'Mental Maths',
    '1(a)',
    [
      `${lakhs} लाख में से ${hundreds} सैकड़े घटाएँ। कितना बचेगा?`,
      `From ${lakhs} lakh subtract ${hundreds} hundreds. What remains?`,
    ],
    large - middle,
    [
      `${lakhs} लाख = ${grouped(large)} और ${hundreds} सैकड़े = ${grouped(middle)}। ${left}।`,
      `${lakhs} lakh = ${grouped(large)} and ${hundreds} hundreds = ${grouped(middle)}. So ${left}.`,
    ],
  )
  calc(
    'Mental Maths',
    '1(d)',
    [`${hundreds} सैकड़े और ${tens} दहाई का योग कितना है?`, `What is ${hundreds} hundreds plus ${tens} tens?`],
    middle + small,
    [
      `${hundreds} × 100 = ${grouped(middle)} और ${tens} × 10 = ${grouped(small)}। ${equation([middle, small])}।`,
      `${hundreds} × 100 = ${grouped(middle)} and ${tens} × 10 = ${grouped(small)}. So ${equation([middle, small])}.`,
    ],
  )

  // m is at least 11 and n at most 9, and the second claim needs this order: its difference is m,
  // which has to be larger than n to disprove the claim.
  const [m, n] = [r(11, 76), r(2, 9)]
  // One wrong choice also says False, but with a wrong reason, so knowing the verdict is not
  // enough. The next question is built the same way.
  add(
    'Mental Maths',
    '2(b)',
    [
      `“दो पूर्ण संख्याओं का योग हमेशा दोनों से बड़ा होता है।” ${m} + 0 से इस कथन को जाँचें और सही कारण चुनें।`,
      `“The sum of two whole numbers is always greater than each of them.” Check this claim with ${m} + 0 and choose the correct reason.`,
    ],
    verdict(false, `${m} + 0 का मान ${m} के बराबर है`, `${m} + 0 equals ${m}`),
    [
      verdict(true, `${m} + 0 का मान ${m} से बड़ा है`, `${m} + 0 is greater than ${m}`),
      verdict(false, `${m} + 0 का मान ${m} से छोटा है`, `${m} + 0 is less than ${m}`),
      verdict(true, `${m} + 0 का मान 0 के बराबर है`, `${m} + 0 equals 0`),
    ],
    [
      `${m} + 0 = ${m}। योग पहली संख्या के बराबर है, उससे बड़ा नहीं। इसलिए कथन हमेशा सही नहीं है।`,
      `${m} + 0 = ${m}. The sum equals the first number and is not greater, so the claim does not always hold.`,
    ],
  )
  // Built from its parts, so that taking n away gives back exactly m.
  const sum = m + n
  add(
    'Mental Maths',
    '2(d)',
    [
      `“अंतर हमेशा घटाई गई संख्या से छोटा होता है।” ${sum} − ${n} से इस कथन को जाँचें और सही कारण चुनें।`,
      `“The difference is always less than the number taken away.” Check this claim with ${sum} − ${n} and choose the correct reason.`,
    ],
    verdict(false, `अंतर ${m} है, जो ${n} से बड़ा है`, `the difference ${m} is more than ${n}`),
    [
      verdict(true, `अंतर हमेशा ${n} से छोटा है`, `the difference is always less than ${n}`),
      verdict(false, `अंतर ${n} के बराबर है`, `the difference equals ${n}`),
      verdict(true, `अंतर ${m} है, जो ${n} से छोटा है`, `the difference ${m} is less than ${n}`),
    ],
    [
      `घटाई गई संख्या ${n} है और अंतर ${sum} − ${n} = ${m}। ${m} > ${n}, इसलिए कथन हमेशा सही नहीं है।`,
      `The number taken away is ${n}, and the difference is ${sum} − ${n} = ${m}. Since ${m} > ${n}, the claim does not always hold.`,
    ],
  )

  // The total is made from the answer. The second number and the missing one stay below 10000
  // together, at most 888 + 7300 = 8188, so the ten thousands of the total are those of the first
  // number.
  const known = [10000 * r(3, 9), r(111, 888)]
  const missing = 100 * r(13, 73)
  const all = total(known) + missing
  calc('Mental Maths', '3(a)', asked(`${known.map(grouped).join(' + ')} + □ = ${grouped(all)}`), missing, [
    `दी गई संख्याएँ जोड़ें: ${equation(known)}। कुल में से घटाएँ: ${grouped(all)} − ${grouped(total(known))} = ${grouped(missing)}।`,
    `Add the given numbers: ${equation(known)}. Subtract from the total: ${grouped(all)} − ${grouped(total(known))} = ${grouped(missing)}.`,
  ])
  // The starting number is never drawn; it is rest + taken, for example 20000 + 5120 = 25120.
  const [taken, rest] = [r(4870, 9740), 1000 * r(18, 36)]
  calc('Mental Maths', '3(b)', asked(`□ − ${grouped(taken)} = ${grouped(rest)}`), rest + taken, [
    `घटाई गई संख्या वापस जोड़ें: ${equation([rest, taken])}।`,
    `Add back the number taken away: ${equation([rest, taken])}.`,
  ])

  // Borrowing is off because the explanation in missingDigits subtracts the ones directly. The two
  // masks hide exactly one digit in each column and leave the result visible, so every ★ follows
  // from its own column. For 58694 − 23451 = 35243 the pupil sees 5★6★4 − ★3★5★ = 35243, and the
  // second column gives 3 + 5 = 8.
  const [upper, lower] = difference(r, 5, false)
  missingDigits(
    add,
    ['Mental Maths', '4(c)'],
    '−',
    [upper, lower],
    [
      [1, 3],
      [0, 2, 4],
    ],
  )

  // The gap is drawn and the score derived from it, so the answer lies between 150 and 870 and the
  // score stays positive. Only part (a) has a numeric answer; the explanation covers the
  // discussion.
  const [goal, needed] = [1000 * r(3, 8), r(150, 870)]
  const scored = goal - needed
  const gap = `${grouped(goal)} − ${grouped(scored)} = ${grouped(needed)}`
  calc(
    'Value Based',
    '1',
    [
      `एक युवा खिलाड़ी ने क्रिकेट में ${grouped(scored)} रन बनाए हैं। ${grouped(goal)} रन तक पहुँचने के लिए वह रोज़ अभ्यास करती है। (a) उसे और कितने रन चाहिए? (b) उसका कौन-सा गुण दिखता है? (c) इस गुण का एक और उदाहरण दें और चर्चा करें।`,
      `A young cricketer has scored ${grouped(scored)} runs. She practises every day to reach ${grouped(goal)} runs. (a) How many more runs does she need? (b) Which quality does she show? (c) Give another example of it and discuss.`,
    ],
    needed,
    [
      `${gap} रन। चर्चा के लिए एक उत्तर: लगन। दूसरे उदाहरण भी सही हो सकते हैं।`,
      `${gap} runs. One possible answer for the discussion is perseverance. Other examples are welcome.`,
    ],
  )
}
