/*
 * Makes the exercises on comparing, ordering, forming and rounding numbers. Every number comes
 * from the shared stream r, and the answer, the wrong choices and the explanation are all worked
 * out from the same drawn values, so they agree. Sequences are built in rising order and only
 * scrambled for display, which lets the code read the answer off by position.
 */
import { staysRounded } from '../../../../classes/kit/calculating'
import { grouped } from '../../../../classes/kit/numbers'
import { roundedTo } from '../../numbers'
import { list, swapped } from '../choices'
import type { AddExercise } from '../lesson'
import { type Draw, listed, numberFrom, scrambled } from './digits'

export function comparing(v: number, add: AddExercise, { r, big, numeric }: Draw) {
  const a = r(320000, 980000)
  // The remainder of v by 3 fixes the case: 0 gives equal numbers, 1 a larger b and 2 a smaller b.
  // With a = 500000 and v = 4, b lies between 500001 and 500008 and the sign is '<'. The small gap
  // leaves the difference in the last digits for nearly every a.
  const b = v % 3 === 0 ? a : a + (v % 3 === 1 ? 1 : -1) * r(1, 8)
  const sign = a === b ? '=' : a < b ? '<' : '>'
  add(
    '2.5',
    '1(d)',
    [`${grouped(a)} □ ${grouped(b)}। खाने में >, = या < भरें।`, `${grouped(a)} □ ${grouped(b)}. Fill in >, = or <.`],
    sign,
    [...['>', '=', '<'].filter(other => other !== sign), ['तय नहीं कर सकते', 'Cannot be determined']],
    [
      `बाईं ओर से अंकों की तुलना करें: ${grouped(a)} ${sign} ${grouped(b)}।`,
      `Compare the digits from the left: ${grouped(a)} ${sign} ${grouped(b)}.`,
    ],
  )

  // Each number is at least 1 more than the one before, so the result is strictly rising and has
  // no duplicates. The exercises below depend on this when they take index 0 as the smallest and
  // index 3 as the greatest.
  const sequence = (length: number) => {
    const numbers = [big()]
    while (numbers.length < length) numbers.push(numbers[numbers.length - 1] + r(1, 12))
    return numbers
  }
  // Only the text is scrambled. The callers go on using their array in its old order, so scrambled
  // has to leave its argument as it was.
  const shown = (numbers: readonly number[]) => scrambled(numbers, r).map(grouped).join('; ')

  const greatest = sequence(4)
  const among = shown(greatest)
  add(
    '2.5',
    '2(c)',
    [`सबसे बड़ी संख्या पर घेरा लगाएँ: ${among}।`, `Circle the greatest number: ${among}.`],
    grouped(greatest[3]),
    greatest.slice(0, 3).map(grouped),
    [
      `छोटी से बड़ी: ${listed(greatest)}। अंतिम संख्या सबसे बड़ी है।`,
      `From smallest to greatest: ${listed(greatest)}. Choose the last one.`,
    ],
  )

  const smallest = sequence(4)
  const amongThese = shown(smallest)
  add(
    '2.5',
    '3(d)',
    [`सबसे छोटी संख्या पर घेरा लगाएँ: ${amongThese}।`, `Circle the smallest number: ${amongThese}.`],
    grouped(smallest[0]),
    smallest.slice(1).map(grouped),
    [
      `छोटी से बड़ी: ${listed(smallest)}। पहली संख्या सबसे छोटी है।`,
      `From smallest to greatest: ${listed(smallest)}. Choose the first one.`,
    ],
  )

  const rising = sequence(4)
  const risingShown = shown(rising)
  add(
    '2.5',
    '4(b)',
    [`आरोही क्रम में लिखें: ${risingShown}।`, `Arrange in ascending order: ${risingShown}.`],
    listed(rising),
    swapped(rising).map(listed),
    [
      `बाईं ओर से जो पहला अंक अलग हो, उसकी तुलना करें: ${listed(rising)}।`,
      `Compare at the first digit that differs: ${listed(rising)}.`,
    ],
  )

  // Reversed once here, so that the answer, the wrong orders and the explanation all start from
  // the falling order.
  const falling = sequence(5).reverse()
  const fallingShown = shown(falling)
  add(
    '2.5',
    '5(d)',
    [`अवरोही क्रम में लिखें: ${fallingShown}।`, `Arrange in descending order: ${fallingShown}.`],
    listed(falling),
    swapped(falling, [0, 1, 3]).map(listed),
    [
      `बाईं ओर से जो पहला अंक अलग हो, उसकी तुलना करें: ${listed(falling)}।`,
      `Compare at the first digit that differs: ${listed(falling)}.`,
    ],
  )

  // A two-digit number without a zero, followed by two to four zeros. Asking for the successor of
  // the number just below forces a carry: 47 × 1000 = 47000 is asked as the successor of 46999.
  const after = (10 * r(1, 8) + r(1, 8)) * 10 ** r(2, 4)
  numeric(
    '2.5',
    '6(d)',
    [`${grouped(after - 1)} की परवर्ती संख्या क्या है?`, `What is the successor of ${grouped(after - 1)}?`],
    after,
    [
      `परवर्ती संख्या 1 ज़्यादा होती है: ${grouped(after - 1)} + 1 = ${grouped(after)}।`,
      `The successor is 1 more: ${grouped(after - 1)} + 1 = ${grouped(after)}.`,
    ],
  )

  const n = big()
  numeric('2.5', '7(f)', [`${grouped(n)} की पूर्ववर्ती संख्या क्या है?`, `What is the predecessor of ${grouped(n)}?`], n - 1, [
    `पूर्ववर्ती संख्या 1 कम होती है: ${grouped(n)} − 1 = ${grouped(n - 1)}।`,
    `The predecessor is 1 less: ${grouped(n)} − 1 = ${grouped(n - 1)}.`,
  ])
}

export function formingNumbers(add: AddExercise, { r }: Draw) {
  // Sorts the digits once and reads both numbers from that order. For 0, 1, 2, 4, 4, 7, 9 the
  // greatest is 9744210 and the smallest 1024479.
  function extremes(ref: string, digits: readonly number[]) {
    const shown = scrambled(digits, r)
    // The default sort compares as text, which is correct here because each entry is a single
    // digit.
    const rising = [...shown].sort()
    // Taken from a reversed copy, and before the swap below, which changes rising in place and
    // would spoil the falling order.
    const max = numberFrom([...rising].reverse())
    if (rising[0] === 0) {
      // A leading zero would make the number one digit short. The first digit above zero changes
      // places with the zero at the front, and the rest stay in rising order. At least one digit
      // has to be above zero, otherwise findIndex gives -1.
      const first = rising.findIndex(digit => digit > 0)
      ;[rising[0], rising[first]] = [rising[first], 0]
    }
    const min = numberFrom(rising)
    add(
      '2.6',
      ref,
      [
        `अंकों ${list(shown)} में से हर अंक को एक बार लेकर 7 अंकों की सबसे छोटी और फिर सबसे बड़ी संख्या बनाएँ।`,
        `Use each of the digits ${list(shown)} once to form the smallest and then the greatest 7-digit number.`,
      ],
      listed([min, max]),
      [listed([min, max - 1]), listed([min + 1, max]), listed([max, min])],
      [
        `सबसे छोटी संख्या शून्य से बड़े सबसे छोटे अंक से शुरू होती है और बाकी अंक बढ़ते क्रम में आते हैं: ${grouped(min)}। सबसे बड़ी संख्या में सभी अंक घटते क्रम में आते हैं: ${grouped(max)}।`,
        `The smallest number starts with the least digit above zero and has the other digits in rising order: ${grouped(min)}. The greatest has all digits in falling order: ${grouped(max)}.`,
      ],
    )
  }
  // One digit is certain to appear twice beside the zero; the other four may repeat as well. Since
  // repeated is at least 1, a digit for the front is always there.
  const repeated = r(1, 9)
  extremes('3(a)', [0, repeated, repeated, r(1, 9), r(1, 9), r(1, 9), r(1, 9)])
  // Seven different digits without a zero, so the swap in extremes is not needed for this
  // exercise.
  extremes('6', scrambled([1, 2, 3, 4, 5, 6, 7, 8, 9], r).slice(0, 7))
}

const roundings: readonly (readonly [ref: string, step: number])[] = [
  ['1(c)', 10],
  ['2(c)', 100],
  ['3(c)', 1000],
]

export function rounding({ r, numeric }: Draw) {
  for (const [ref, step] of roundings) {
    const n = r(12000, 98600)
    const result = roundedTo(n, step)
    // The part that rounding removes. For 45678 and a step of 100 it is 78, which is at least the
    // half, 50, so the explanation goes up to 45700. A rest of exactly half is also explained as
    // rounding up, and roundedTo has to agree with that. A rest of 0 has its own explanation,
    // since nothing moves.
    const rest = n % step
    const half = step / 2
    numeric(
      '2.7',
      ref,
      [
        `${grouped(n)} को निकटतम ${grouped(step)} तक सन्निकटित करें।`,
        `Round ${grouped(n)} to the nearest ${grouped(step)}.`,
      ],
      result,
      rest === 0
        ? staysRounded(n, step, grouped)
        : rest < half
          ? [
              `अंत का भाग ${rest} है, जो ${half} से कम है। इसलिए नीचे की ओर जाएँ: ${grouped(result)}।`,
              `The last part is ${rest}, which is less than ${half}. So round down: ${grouped(result)}.`,
            ]
          : [
              `अंत का भाग ${rest} है, जो ${half} या उससे ज़्यादा है। इसलिए ऊपर की ओर जाएँ: ${grouped(result)}।`,
              `The last part is ${rest}, which is at least ${half}. So round up: ${grouped(result)}.`,
            ],
      step,
    )
  }
}
