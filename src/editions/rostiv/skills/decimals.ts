/*
 * Makes the decimal exercises: quiz skills with wrong answers and explanations, and written tasks
 * with a question and a solution. Amounts are held as whole numbers, mostly hundredths, and become
 * decimal text only when they are shown. Sums and comparisons are therefore exact, and the options
 * keep their trailing zeros. The skills draw their numbers from `r`, while the tasks compute
 * theirs from the `x`, `y` and level they are given.
 */
import { shuffle } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { hundredths } from '../numbers'
import { nearby, type Skill, type SkillTask, solved } from './skill'

const fraction: Skill = {
  slug: 'decimal-fraction',
  name: ['भिन्न का दशमलव रूप', 'Writing fractions as decimals'],
  rule: [
    'दशमलव बिंदु के बाद पहला स्थान दशांश का और दूसरा शतांश का होता है।',
    'Tenths are the first place after the decimal point and hundredths the second.',
  ],
  ask(r, level) {
    // Level 0 always asks for tenths and levels from 2 up for hundredths. Level 1 picks either,
    // and is the only level that spends a draw on the choice.
    const parts = level === 0 || (level === 1 && r(0, 1)) ? 10 : 100
    // The fraction stays below level + 1: at level 0 it runs from 1/10 to 9/10, while level 1 can
    // reach 19/10 or 199/100.
    const n = r(1, parts * (level + 1) - 1)
    // The number of decimals follows the denominator, so 7/10 is "0.7" and 7/100 is "0.07". The
    // wrong answers go through it too, so their length does not give them away.
    const written = (value: number) => (value / parts).toFixed(parts === 10 ? 1 : 2)
    const whole = Math.floor(n / parts)
    const rest = n % parts
    // A remainder of 1 to 9 hundredths needs a zero in the tenths place: 107/100 leaves 7 and is
    // written 1.07. A remainder of 0 gets no such hint. The Hindi text brings its own full stop
    // because it continues the sentence before it.
    const [zeroHi, zeroEn] =
      parts === 100 && rest && rest < 10
        ? [`। शेष ${rest} से पहले 0 लिखें`, `. Write 0 before the remainder ${rest}`]
        : ['', '']
    return solved(
      [`भिन्न ${n}/${parts} को दशमलव रूप में लिखें।`, `Write the fraction ${n}/${parts} as a decimal.`],
      written(n),
      nearby(n).map(written),
      [
        [
          `${n} ÷ ${parts} करने पर भागफल ${whole} और शेष ${rest} मिलता है।`,
          `${n} ÷ ${parts} gives ${whole} with a remainder of ${rest}.`,
        ],
        parts === 10
          ? [
              `भिन्न का हर 10 है, इसलिए दशमलव बिंदु के बाद एक अंक आएगा: ${written(n)}।`,
              `The denominator 10 gives one decimal place: ${written(n)}.`,
            ]
          : [
              `भिन्न का हर 100 है, इसलिए दशमलव बिंदु के बाद दो अंक आएँगे${zeroHi}: ${written(n)}।`,
              `The denominator 100 gives two decimal places${zeroEn}: ${written(n)}.`,
            ],
      ],
    )
  },
}

const compare: Skill = {
  slug: 'decimal-compare',
  name: ['दशमलव संख्याओं की तुलना', 'Comparing decimals'],
  rule: [
    'पहले पूर्ण भाग की तुलना करें, फिर दशांश की और उसके बाद शतांश की।',
    'Compare whole parts first, then tenths, then hundredths.',
  ],
  // Whole part 4 and 3 tenths give 430 hundredths, with for instance 435 above it and 426 below.
  // The largest is 440 at level 0, where the tenths decide, and 439 at higher levels, where it
  // shares its tenths with 4.30 and 4.35 and the hundredths decide.
  ask(r, level) {
    const whole = r(0, 8 + 3 * level)
    // The tenths run from 1 to 7 so that neither taking off up to 8 hundredths nor adding 10
    // changes the whole part. The explanation relies on all four being equal there.
    const first = 100 * whole + 10 * r(1, 7)
    // Adds at most 8, which keeps it below the largest even when that is only 9 above `first`.
    const second = first + r(1, 8)
    const third = first - r(1, 8)
    const largest = first + (level ? 9 : 10)
    const shown = shuffle([first, second, third, largest], r)
    // Needs no sorting, because the way the numbers are built fixes this order. They are all
    // different, so filtering out the largest by value leaves exactly three wrong answers.
    const inOrder = [third, first, second, largest].map(hundredths)
    return solved(
      [
        `${shown.map(hundredths).join(', ')} में से सबसे बड़ी दशमलव संख्या कौन-सी है?`,
        `Which decimal is largest among ${shown.map(hundredths).join(', ')}?`,
      ],
      hundredths(largest),
      shown.filter(other => other !== largest).map(hundredths),
      [
        [
          `चारों का पूर्ण भाग ${whole} है। इसलिए दशांश और फिर शतांश की तुलना करें।`,
          `All four whole parts are ${whole}. Compare the tenths, then the hundredths.`,
        ],
        inOrder.join(' < '),
        [`सबसे बड़ी संख्या ${hundredths(largest)} है।`, `The largest number is ${hundredths(largest)}.`],
      ],
    )
  },
}

const add: Skill = {
  slug: 'decimal-add',
  name: ['दशमलव राशियाँ जोड़ना', 'Adding decimal amounts'],
  rule: ['जोड़ने से पहले दशमलव बिंदुओं को एक सीध में लिखें।', 'Line up the decimal points before adding.'],
  // Adds in whole paise: 250 + 430 = 680 is shown as ₹6.80. The wrong answers are one paisa more
  // and ten paise either way: 6.81, 6.90 and 6.70. Both prices are at least 10 paise, so even the
  // lowest option is above zero.
  ask(r, level) {
    // At level 0 the prices are multiples of 10 paise, so the last decimal is 0. Higher levels use
    // every digit and may carry from the hundredths.
    const unit = level ? 1 : 10
    const a = unit * r(10, 90 + 150 * level)
    const b = unit * r(10, 90 + 150 * level)
    const sum = a + b
    return solved(
      [
        `एक पेंसिल ₹${hundredths(a)} की और एक रबड़ ₹${hundredths(b)} की है। दोनों की कुल कीमत कितने रुपये है?`,
        `A pencil costs ₹${hundredths(a)} and an eraser costs ₹${hundredths(b)}. What is their total price in rupees?`,
      ],
      hundredths(sum),
      [sum + 1, sum + 10, sum - 10].map(hundredths),
      [
        [
          `₹1 = 100 पैसे। इसलिए कीमतें ${a} पैसे और ${b} पैसे हैं।`,
          `₹1 is 100 paise, so the prices are ${a} paise and ${b} paise.`,
        ],
        [`${a} + ${b} = ${sum} पैसे।`, `${a} + ${b} = ${sum} paise.`],
        [`कुल कीमत ₹${hundredths(sum)} है।`, `The total price is ₹${hundredths(sum)}.`],
      ],
    )
  },
}

/**
 * The order is shared with `digits`, `weights` and the factors in the explanation below, which are
 * all picked by the same index.
 */
const places: readonly Pair[] = [
  ['दशांश', 'tenths'],
  ['शतांश', 'hundredths'],
]

const place: Skill = {
  slug: 'decimal-place',
  name: ['दशांश और शतांश का स्थानमान', 'Tenths and hundredths place value'],
  rule: [
    'दशांश के अंक का मान अंक × 0.1 और शतांश के अंक का मान अंक × 0.01 होता है।',
    'A tenths digit is worth digit × 0.1 and a hundredths digit is worth digit × 0.01.',
  ],
  // For 6.47 with the tenths asked, the digit is 4 and its value 4 × 10 = 40 hundredths, shown as
  // 0.40. The wrong answers are the bare digit 4, the value it would have in the other place
  // (0.04), and one hundredth too many (0.41).
  ask(r, level) {
    const whole = r(0, 9 + 17 * level)
    // Neither digit is 0, so the value asked for is never zero.
    const digits = [r(1, 9), r(1, 9)]
    const asked = r(0, 1)
    const number = hundredths(100 * whole + 10 * digits[0] + digits[1])
    const digit = digits[asked]
    const weights = [10, 1]
    const value = digit * weights[asked]
    const [hi, en] = places[asked]
    return solved(
      [
        `${number} में ${hi} के स्थान पर जो अंक है, उसका मान कितना है?`,
        `What is the value of the digit in the ${en} place of ${number}?`,
      ],
      hundredths(value),
      [digit, hundredths(digit * weights[1 - asked]), hundredths(value + 1)],
      [
        [
          `दशमलव बिंदु के बाद पहला अंक ${digits[0]} दशांश का और दूसरा अंक ${digits[1]} शतांश का है।`,
          `After the decimal point, the first digit ${digits[0]} is tenths and the second digit ${digits[1]} is hundredths.`,
        ],
        `${digit} × ${[0.1, 0.01][asked]} = ${hundredths(value)}`,
      ],
    )
  },
}

export const skills: readonly Skill[] = [fraction, compare, add, place]

export const tasks: readonly SkillTask[] = [
  [
    'decimal-grid',
    'draw',
    (x, y, level) => {
      // With x = 3, y = 4 and level 2, red is 11 and blue 15, so 26 squares are shaded: 26/100 =
      // 0.26. Each level adds 9 squares, and x and y must be small enough for the sum to fit the
      // grid of 100. The extra 1 makes blue at least 2 when y is 1 or more, which suits its fixed
      // plural.
      const red = x + 4 * level
      const blue = y + 1 + 5 * level
      const shaded = red + blue
      return {
        question: [
          `10 × 10 की जाली में ${counted(red, 'खाना', 'खाने')} लाल और दूसरे ${blue} खाने नीले रंगें। पूरी जाली 1 है। रंगे हुए भाग को भिन्न और दशमलव में लिखें।`,
          `On a 10 × 10 grid, shade ${counted(red, 'square', 'squares')} red and ${blue} other squares blue. The whole grid is 1. Write the shaded part as a fraction and as a decimal.`,
        ],
        solution: [
          `जाली में 100 बराबर खाने हैं। रंगे हुए खाने: ${red} + ${blue} = ${shaded}। रंगा हुआ भाग: ${shaded}/100 = ${hundredths(shaded)}।`,
          `The grid has 100 equal squares. Shaded squares: ${red} + ${blue} = ${shaded}. The shaded part is ${shaded}/100 = ${hundredths(shaded)}.`,
        ],
      }
    },
  ],
  [
    'decimal-sum',
    'word',
    (x, y, level) => {
      // For whole x and y the lengths end in 1 and 2, so the hundredths add up to 3 without a
      // carry. With x = 4, y = 7 and level 1 they are 141 and 172 cm, and the sum 313 serves both
      // as 3.13 metres and as 313 centimetres.
      const first = 10 * x + 1 + 100 * level
      const second = 10 * y + 2 + 100 * level
      const sum = first + second
      return {
        question: [
          `एक रिबन ${hundredths(first)} मीटर और दूसरा ${hundredths(second)} मीटर लंबा है। दोनों की कुल लंबाई पहले मीटर में और फिर सेंटीमीटर में लिखें।`,
          `One ribbon is ${hundredths(first)} metres long and another is ${hundredths(second)} metres long. Find their combined length in metres and then in centimetres.`,
        ],
        solution: [
          `${hundredths(first)} + ${hundredths(second)} = ${hundredths(sum)} मीटर। 1 मीटर में 100 सेंटीमीटर होते हैं, इसलिए कुल लंबाई ${sum} सेंटीमीटर है।`,
          `${hundredths(first)} + ${hundredths(second)} = ${hundredths(sum)} metres. One metre is 100 centimetres, so the combined length is ${sum} centimetres.`,
        ],
      }
    },
  ],
]
