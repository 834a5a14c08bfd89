/*
 * Builds the class 3 maths topics as Hindi and English text, each with a rule, a tip and a `make`
 * function that turns random integers into one exercise. A typical `make` draws its operands from
 * `r`, computes the answer from them, and passes question, answer and worked solution to `quiz`,
 * `numberQuiz` or `nquiz`. Calendar exercises go through `calQuestion`, and several other topics
 * hand `r` to generators shared between banks. The functions here keep no state, so the variation
 * comes from `r` alone. The limits given to `r` carry the rules of each topic, such as exact
 * division or a positive result.
 */
import { days } from '../../common/days'
import { pick, type RandomInt } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Exercise, Topic } from '../../common/topic'
import { clock } from '../numbers'
import { centimetres, metres, rupees } from '../units'
import { nquiz, numberQuiz, quiz } from './frame'
import { moneySum, rounded, sequence, solids, turnQuestion } from './shared'

/**
 * The name pair is Hindi first, English second, and the number is multiplied by the count of
 * shapes in `g3-flat`. The English question prints "each a" before the name, so a name starting
 * with a vowel sound, such as octagon, would need different wording there.
 */
const polygons: readonly (readonly [name: Pair, corners: number])[] = [
  [['त्रिभुज', 'triangle'], 3],
  [['चतुर्भुज', 'quadrilateral'], 4],
  [['पंचभुज', 'pentagon'], 5],
  [['षट्भुज', 'hexagon'], 6],
]

/** Groups of sacks: "सौ बोरियों का 1 समूह", "सौ-सौ बोरियों के 3 समूह". */
const sackGroups = (size: string, count: number) =>
  count === 1 ? `${size} बोरियों का 1 समूह` : `${size}-${size} बोरियों के ${count} समूह`

/** Counts the days between two dates of one month, or finds the weekday of a date. */
function calQuestion(r: RandomInt): Exercise {
  // Year and month are drawn before the branch is chosen, although `daysBetween` ignores them.
  // Both kinds of question therefore use up the same draws as far as the date.
  const year = r(2021, 2034)
  const month = r(1, 12)
  // Stopping at 28 keeps the date valid in every month, February included, so `weekdayOf` cannot
  // ask about a date that its month lacks.
  const date = r(1, 28)
  // The later date is at most 28 + 3 = 31, the highest date a month can have. The gap question
  // names no month, so nothing ties it to the month drawn above.
  return r(0, 1) ? daysBetween(date, date + r(1, 3)) : weekdayOf(year, month, date)
}

/**
 * The later date must come second, or the gap turns negative. The difference leaves out the
 * starting day: from date 14 to date 17 the answer is 17 − 14 = 3, counting the 15th, 16th and
 * 17th.
 */
function daysBetween(date: number, laterDate: number): Exercise {
  const gap = laterDate - date
  return nquiz(
    [
      `आज महीने की ${date} तारीख है। कितने दिन बाद इसी महीने की ${laterDate} तारीख होगी?`,
      `Today the calendar shows date ${date}. In how many days will it show date ${laterDate} of the same month?`,
    ],
    gap,
    [
      `बाद की तारीख में से आज की तारीख घटाएँ: ${laterDate} − ${date} = ${gap} दिन।`,
      `Subtract today's date from the later date: ${laterDate} − ${date} = ${counted(gap, 'day', 'days')}.`,
    ],
    ['दिन', 'days'],
  )
}

function weekdayOf(year: number, month: number, date: number): Exercise {
  // `getUTCDay` numbers Sunday 0 and Monday 1, so adding 6 modulo 7 moves Monday to 0 and Sunday
  // to 6. The `days` list must therefore start with Monday. `Date.UTC` counts months from 0, hence
  // `month - 1`, and staying in UTC stops the local time zone from shifting the date to the day
  // before. 1 January 2024 was a Monday: (1 + 6) % 7 = 0.
  const first = (new Date(Date.UTC(year, month - 1, 1)).getUTCDay() + 6) % 7
  const passed = date - 1
  // Full weeks do not change the weekday, so only this remainder matters for the worked solution.
  // For date 17, 16 days have passed and 16 % 7 = 2, so the answer lies two weekdays after that of
  // date 1.
  const beyondWeeks = passed % 7
  // Gives the weekday `count` days after the asked date, wrapped so that the index stays from 0 to
  // 6. The offsets 0, 1, 2 and 6 are all different modulo 7, so the answer and the three wrong
  // weekdays never coincide. Offset 6 is the day before the answer.
  const after = (count: number) => days[(first + passed + count) % 7]
  const [firstHi, firstEn] = days[first]
  const [answerHi, answerEn] = after(0)
  return quiz(
    [
      `कैलेंडर में ${month}/${year} का महीना है। 1 तारीख को ${firstHi} है। इसी महीने की ${date} तारीख को कौन-सा वार होगा?`,
      `In month ${month} of ${year}, date 1 is a ${firstEn}. Which weekday is date ${date} of the same month?`,
    ],
    after(0),
    [after(1), after(2), after(6)],
    [
      `1 तारीख से ${passed} दिन आगे गिनें। पूरे सप्ताह हों, तो उन्हें हटाएँ: ${counted(beyondWeeks, 'दिन बचता है', 'दिन बचते हैं')}। ${firstHi} से ${beyondWeeks} दिन आगे ${answerHi} है।`,
      `Count on ${counted(passed, 'day', 'days')} from date 1. Take out any full weeks: ${counted(beyondWeeks, 'day is', 'days are')} left. So ${counted(beyondWeeks, 'day', 'days')} on from ${firstEn} is ${answerEn}.`,
    ],
  )
}

/**
 * Text pairs hold Hindi first and English second. Mind the argument order when adding a topic:
 * `quiz` and `numberQuiz` take the wrong answers before the worked solution, while `nquiz` takes
 * the solution third, then an optional unit, then optional wrong answers.
 */
export const class3: readonly Topic[] = [
  {
    id: 'g3-hundreds',
    name: ['सैकड़ा, दहाई और इकाई', 'Hundreds, tens and ones'],
    rule: ['संख्या = सैकड़ा × 100 + दहाई × 10 + इकाई', 'Number = hundreds × 100 + tens × 10 + ones'],
    tip: [
      'सैकड़ा, दहाई और इकाई अलग-अलग लिखें, तब हर अंक का मान दिखेगा।',
      'Write the hundreds, tens and ones apart to see what each digit is worth.',
    ],
    make(r) {
      // The hundreds and ones are at least 1, but the tens may be 0. The question then speaks of 0
      // groups of ten, and the working shows 0 × 10 as a term of its own.
      const h = r(1, 9)
      const t = r(0, 9)
      const u = r(1, 9)
      const total = 100 * h + 10 * t + u
      const sum = `${h} × 100 + ${t} × 10 + ${u} = ${100 * h} + ${10 * t} + ${u} = ${total}`
      // Each wrong answer follows a place-value slip. For 3 hundreds, 4 tens and 5 ones the total
      // is 345. Counting the tens as ones gives 309, swapping tens and ones gives 354, treating
      // hundreds as tens gives 75, and one ten too many gives 355.
      return numberQuiz(
        [
          `मालगाड़ी में ${sackGroups('सौ', h)} और ${sackGroups('दस', t)} लादें। ${counted(u, 'बोरी', 'बोरियाँ')} अलग से लादें। कुल कितनी बोरियाँ होंगी?`,
          `Load a goods train with ${h} groups of a hundred sacks, ${t} groups of ten and ${u} single sacks. How many sacks are there?`,
        ],
        total,
        [100 * h + t + u, 100 * h + 10 * u + t, 10 * h + 10 * t + u, total + 10],
        [`${sum} बोरियाँ।`, `So ${sum} sacks.`],
      )
    },
  },
  {
    id: 'g3-multiply',
    name: ['कतारों में सीटें', 'Seats in rows'],
    rule: ['कतारों की संख्या × हर कतार की सीटें = कुल सीटें', 'Number of rows × seats in each row = total'],
    tip: [
      'पहले एक कतार कम लेकर गुणा करें, फिर एक पूरी कतार जोड़ें।',
      'Multiply with one row fewer first, then add one full row.',
    ],
    make(r) {
      const rows = r(3, 9)
      const seats = r(3, 9)
      const total = rows * seats
      // The solution follows the tip: multiply with one row fewer, then add a row. With 6 rows of
      // 7 seats, 5 × 7 = 35 and 35 + 7 = 42. Since there are at least 3 rows, the smaller product
      // still covers 2 or more.
      const fewer = rows - 1
      // The wrong answers come from adding instead of multiplying and from being one row short or
      // over: 13, 35 and 49 for 6 rows of 7. With both factors at least 3, the sum always stays
      // below the product, so none of them equals the total.
      return numberQuiz(
        [
          `${rows} कतारें हैं। हर कतार में ${seats} सीटें हैं। कुल कितनी सीटें हैं?`,
          `There are ${rows} rows with ${seats} seats each. Count in groups of ${seats}. How many seats are there?`,
        ],
        total,
        [rows + seats, total - seats, total + seats],
        [
          `${fewer} कतारों में ${fewer} × ${seats} = ${total - seats} सीटें हैं। एक कतार और जोड़ें: ${total - seats} + ${seats} = ${total}।`,
          `In ${fewer} rows there are ${fewer} × ${seats} = ${total - seats} seats. Add one more row: ${total - seats} + ${seats} = ${total}.`,
        ],
      )
    },
  },
  {
    id: 'g3-share',
    name: ['टोकरियों में संतरे', 'Oranges in baskets'],
    rule: ['कुल चीज़ें ÷ समूहों की संख्या = हर समूह की चीज़ें', 'Total ÷ number of groups = things in each group'],
    tip: [
      'सोचें कि समूहों की संख्या को कितने से गुणा करने पर कुल चीज़ें मिलती हैं।',
      'Think what number times the number of groups gives the total.',
    ],
    make(r) {
      // The share is drawn first and the total is built from it, so the division never leaves a
      // remainder. With 6 baskets and 8 oranges in each, the question shows 48 and asks for 48 ÷ 6
      // = 8.
      const groups = r(3, 8)
      const each = r(3, 9)
      const total = groups * each
      return numberQuiz(
        [
          `${total} संतरे ${groups} टोकरियों में बराबर बाँटें। हर टोकरी में कितने संतरे आएँगे?`,
          `Share ${total} oranges equally between ${groups} baskets. How many oranges go in each?`,
        ],
        each,
        [groups, each + 1, each - 1, total - groups],
        [
          `${groups} × ${each} = ${total}। इसलिए ${total} ÷ ${groups} = ${each} संतरे।`,
          `We know that ${groups} × ${each} = ${total}. So ${total} ÷ ${groups} = ${each} oranges.`,
        ],
      )
    },
  },
  {
    id: 'g3-quarter',
    name: ['आधा और चौथाई', 'Half and quarter'],
    rule: ['आधे के लिए 2 से भाग दें। चौथाई के लिए 4 से भाग दें।', 'Divide by 2 for a half. Divide by 4 for a quarter.'],
    tip: [
      'भाग बराबर होने चाहिए; चार बराबर भागों में से एक भाग चौथाई है।',
      'The parts must be equal; one of four equal parts is a quarter.',
    ],
    make(r) {
      const parts = r(0, 1) ? 2 : 4
      // The length of one part is drawn and the rope is built from it, which keeps halves and
      // quarters whole. For a quarter with a piece of 7 m, the rope is 4 × 7 = 28 m.
      const piece = r(3, 9)
      const total = parts * piece
      const [part, partEn] = parts === 2 ? ['आधा', 'half'] : ['चौथाई', 'quarter']
      return numberQuiz(
        [`${total} मीटर लंबी रस्सी का ${part} भाग कितना लंबा है?`, `How long is ${partEn} of a ${total}-metre rope?`],
        piece,
        [piece + 1, piece - 1, total],
        [
          `${total} मीटर के ${parts} बराबर भाग करें। ${total} ÷ ${parts} = ${piece} मीटर।`,
          `Split ${total} m into ${parts} equal parts. So ${total} ÷ ${parts} = ${piece} m.`,
        ],
        metres,
      )
    },
  },
  {
    id: 'g3-length',
    name: ['मीटर से सेंटीमीटर', 'Metres to centimetres'],
    rule: ['1 मीटर = 100 सेंटीमीटर', '1 metre = 100 centimetres'],
    tip: [
      'पहले पूरे मीटर को सेंटीमीटर में बदलें, फिर बाकी सेंटीमीटर जोड़ें।',
      'Turn the whole metres into centimetres first, then add the rest.',
    ],
    make(r) {
      const m = r(1, 6)
      // Gives multiples of 5 from 5 to 90. The rest is thus less than a full metre and never 0, so
      // `total - cm`, the wrong answer that forgets the centimetres, always differs from the
      // total.
      const cm = 5 * r(1, 18)
      const total = 100 * m + cm
      // For 3 m 45 cm the answer is 345. The wrong answers take a metre as 10 cm (75), add the two
      // numbers as they stand (48), or drop the centimetres (300).
      return numberQuiz(
        [
          `झंडे की रस्सी ${m} मीटर ${cm} सेमी लंबी है। उसकी लंबाई कितने सेंटीमीटर है?`,
          `A flag rope is ${m} m ${cm} cm long. What is its length in centimetres?`,
        ],
        total,
        [10 * m + cm, m + cm, total - cm],
        [
          `${m} मीटर = ${100 * m} सेमी। ${100 * m} + ${cm} = ${total} सेमी।`,
          `We know that ${m} m = ${100 * m} cm. So ${100 * m} + ${cm} = ${total} cm.`,
        ],
        centimetres,
      )
    },
  },
  {
    id: 'g3-money-change',
    name: ['कितने रुपये वापस?', 'How much change?'],
    rule: ['दिए हुए रुपये − खर्च हुए रुपये = वापस मिले रुपये', 'Rupees given − rupees spent = change'],
    tip: [
      'जाँचें कि कीमत और वापस मिले रुपये जोड़ने पर दिए हुए रुपये मिलते हैं।',
      'Check that the price and the change add up to what you paid.',
    ],
    make(r) {
      const paid = pick(r, [20, 50, 100])
      // The upper limit leaves at least ₹2 of change, so the wrong answer `change - 1` is still
      // positive. With ₹50 paid for a ₹32 notebook the change is 18, and the wrong answers are 82,
      // 19 and 17.
      const price = r(5, paid - 2)
      const change = paid - price
      return numberQuiz(
        [
          `एक कॉपी ₹${price} की है। आप ₹${paid} देते हैं। आपको कितने रुपये वापस मिलेंगे?`,
          `A notebook costs ₹${price}. You pay ₹${paid}. How many rupees should you get back?`,
        ],
        change,
        [paid + price, change + 1, change - 1],
        [
          `${paid} − ${price} = ${change} रुपये। जाँचें: ${price} + ${change} = ${paid}।`,
          `So ${paid} − ${price} = ${change} rupees. Check: ${price} + ${change} = ${paid}.`,
        ],
        rupees,
      )
    },
  },
  {
    id: 'g3-time',
    name: ['घड़ी में मिनट', 'Minutes on the clock'],
    rule: [
      'घड़ी की एक संख्या से अगली संख्या तक 5 मिनट होते हैं।',
      'From one number on the clock to the next there are 5 minutes.',
    ],
    tip: [
      'बड़ी सुई जिस संख्या पर है, उसे 5 से गुणा करें; 12 पर मिनट फिर 0 से शुरू होते हैं।',
      'Multiply the number that the long hand points to by 5; at 12 the minutes start again from 0.',
    ],
    make(r) {
      // Ending at 10 keeps `hour + 1` at 11 or less, so neither the question nor the wrong answers
      // have to wrap from 12 back to 1.
      const hour = r(1, 10)
      // Leaving out 12 keeps the minutes between 5 and 55. At a full hour the short hand would
      // point straight at its number, and the wording "between" two numbers would be untrue.
      const mark = r(1, 11)
      const minute = 5 * mark
      const answer = clock(hour, minute)
      // The wrong times read the long hand's number as minutes, take the next hour, or go one mark
      // too far. With hour 4 and mark 7 the answer is 35 minutes past 4, against 7 past 4, 35 past
      // 5 and 40 past 4. The modulo turns 55 + 5 into 0, so no time shows 60 minutes.
      return quiz(
        [
          `छोटी सुई ${hour} और ${hour + 1} के बीच है। बड़ी सुई ${mark} पर है। घड़ी में क्या समय हुआ है?`,
          `The short hand is between ${hour} and ${hour + 1}. The long hand points to ${mark}. What time is it?`,
        ],
        answer,
        [clock(hour, mark), clock(hour + 1, minute), clock(hour, (minute + 5) % 60)],
        [
          `छोटी सुई ${hour} से आगे निकल चुकी है, इसलिए घंटा ${hour} है। बड़ी सुई ${mark} × 5 = ${minute} मिनट दिखाती है। समय ${answer} है।`,
          `The short hand has passed ${hour}, so the hour is ${hour}. The long hand shows ${mark} × 5 = ${minute} minutes. The time is ${answer}.`,
        ],
      )
    },
  },
  {
    id: 'g3-capacity',
    name: ['कप से जग भरें', 'Fill the jug with cups'],
    rule: ['1 लीटर = 1000 मिलीलीटर', '1 litre = 1000 millilitres'],
    tip: [
      'एक-एक कप जोड़ते जाएँ, जब तक 1000 मिलीलीटर यानी 1 लीटर न हो जाए।',
      'Keep adding cupfuls until 1000 millilitres make 1 litre.',
    ],
    make(r) {
      // Every size here divides 1000, giving 10, 5, 4 or 2 cups to the litre, so `cups` is always
      // whole. A size such as 300 would put a fraction into the answer.
      const cup = pick(r, [100, 200, 250, 500])
      const litres = r(1, 3)
      const millilitres = 1000 * litres
      // Three litres with a 250 mL cup need 3000 ÷ 250 = 12 cups. The smallest result is 2, so
      // `cups - 1` never falls to 0.
      const cups = millilitres / cup
      return numberQuiz(
        [
          `एक कप में ${cup} मिलीलीटर पानी आता है। ${litres} लीटर का जग भरने के लिए कितने भरे हुए कप चाहिए?`,
          `How many full ${cup}-millilitre cups will fill a ${litres}-litre jug?`,
        ],
        cups,
        [cups - 1, cups + 1, litres],
        [
          `${litres} लीटर = ${millilitres} मिलीलीटर। ${cup} × ${cups} = ${millilitres}। इसलिए ${cups} कप चाहिए।`,
          `We know that ${litres} L = ${millilitres} mL. Also ${cup} × ${cups} = ${millilitres}. So you need ${cups} cups.`,
        ],
        ['कप', 'cups'],
      )
    },
  },
  {
    id: 'g3-tally',
    name: ['मनपसंद रंग', 'Favourite colours'],
    rule: ['एक जैसी चीज़ों को एक समूह में रखें और उन्हें गिनें।', 'Put things that are alike in one group and count them.'],
    tip: ['हर बच्चे के लिए एक ही निशान लगाएँ।', 'Make just one mark for each child.'],
    make(r) {
      const red = r(1, 9)
      const yellow = r(1, 9)
      const blue = r(1, 9)
      // Written once because both languages of the solution show the same working. Each colour has
      // at least one child, so no term of the sum is 0.
      const sum = `${red} + ${yellow} + ${blue} = ${red + yellow + blue}`
      return nquiz(
        [
          `हर बच्चे ने अपना एक मनपसंद रंग बताया। लाल: ${red}, पीला: ${yellow}, नीला: ${blue}। कुल कितने बच्चों ने रंग बताया?`,
          `Every child in a survey chose one colour. Red: ${red}, yellow: ${yellow}, blue: ${blue}. How many children answered?`,
        ],
        red + yellow + blue,
        [`हर बच्चा एक ही समूह में है। ${sum} बच्चे।`, `Each child is in only one group. So ${sum} children.`],
      )
    },
  },
  {
    id: 'g3-toys',
    name: ['खिलौनों की आकृतियाँ', 'Shapes of toys'],
    rule: [
      'घन के 6 फलक बराबर वर्ग होते हैं। घनाभ के 6 फलक आयत होते हैं।',
      'A cube has 6 equal square faces. A cuboid has 6 rectangular faces.',
    ],
    tip: ['ऐसा कोई खिलौना सोचें और उसके फलक और कोने गिनें।', 'Think of such a toy and count its faces and corners.'],
    make: solids,
  },
  {
    id: 'g3-line-jumps',
    name: ['संख्या रेखा पर छलाँगें', 'Jumps on the number line'],
    rule: [
      'बराबर छलाँगों में हर बार एक ही संख्या जुड़ती है या घटती है।',
      'Equal jumps add or subtract the same number every time.',
    ],
    tip: ['देखें कि संख्याएँ बढ़ रही हैं या घट रही हैं।', 'See whether the numbers go up or down.'],
    // The start is high enough for falling patterns: even from 105 in steps of −10, ten jumps
    // still end at 5. Arguments are evaluated from left to right, so the start is drawn before the
    // step.
    make: r => sequence(r(105, 175), pick(r, [-10, -5, -2, 2, 5, 10])),
  },
  {
    id: 'g3-mental',
    name: ['मन में जोड़ें', 'Add in your head'],
    rule: [
      '99 जोड़ने के लिए 100 जोड़ें और 1 घटाएँ। किसी दहाई या सैकड़े से थोड़ी छोटी संख्या जोड़नी हो, तो भी ऐसा ही करें।',
      'To add 99, add 100 and take away 1. Do the same with other numbers just below a ten or a hundred.',
    ],
    tip: [
      'देखें कि दूसरी संख्या अगली पूरी दहाई या सैकड़े से कितनी कम है।',
      'See how far the second number is from the next full ten or hundred.',
    ],
    make(r) {
      const a = r(125, 650)
      const near = pick(r, [20, 50, 100, 200])
      const short = r(1, 3)
      // Puts the second number 1 to 3 below a round one, which is what makes the shortcut
      // worthwhile. With a = 347, near = 100 and short = 2, b is 98. The working goes up to 447
      // and back to 445, the same as 347 + 98.
      const b = near - short
      const beyond = a + near
      const sum = a + b
      return nquiz(
        [
          `${a} + ${b} कितना होता है? पास की पूरी दहाई या सैकड़े की मदद लें।`,
          `How much is ${a} + ${b}? Use a nearby ten or hundred to help you.`,
        ],
        sum,
        [
          `${b} = ${near} − ${short}। पहले ${near} जोड़ें: ${a} + ${near} = ${beyond}। फिर ${short} घटाएँ: ${beyond} − ${short} = ${sum}।`,
          `We know that ${b} = ${near} − ${short}. First add ${near}: ${a} + ${near} = ${beyond}. Then take away ${short}: ${beyond} − ${short} = ${sum}.`,
        ],
      )
    },
  },
  {
    id: 'g3-flat',
    name: ['आकृतियों के कोने', 'Corners of shapes'],
    rule: [
      'बंद बहुभुज की हर भुजा पास के दो कोनों को जोड़ती है। इसलिए जितनी भुजाएँ, उतने कोने।',
      'Each side of a closed polygon joins two neighbouring corners. So there are as many corners as sides.',
    ],
    tip: ['पहले एक आकृति के कोने गिनें।', 'Count the corners of one shape first.'],
    make(r) {
      const [[name, nameEn], corners] = pick(r, polygons)
      const count = r(1, 4)
      const total = count * corners
      return nquiz(
        [
          `कागज़ पर ${counted(count, `${name} बना है`, `अलग-अलग ${name} बने हैं`)}। कुल कितने कोने हैं?`,
          `Count the corners on ${count} separate shapes, each a ${nameEn}. How many corners are there altogether?`,
        ],
        total,
        [
          `हर ${name} में ${corners} कोने होते हैं। ${count} × ${corners} = ${total} कोने।`,
          `Each ${nameEn} has ${corners} corners. So ${count} × ${corners} = ${total} corners.`,
        ],
      )
    },
  },
  {
    id: 'g3-form-numbers',
    name: ['अंकों से संख्या बनाएँ', 'Make a number from digits'],
    rule: [
      'सबसे बड़ी संख्या के लिए सबसे बड़ा अंक सबसे पहले लिखें। सबसे छोटी संख्या के लिए सबसे छोटा अंक सबसे पहले लिखें, पर 0 नहीं।',
      'For the largest number, write the largest digit first. For the smallest number, write the smallest digit first, but not 0.',
    ],
    tip: ['पहले सैकड़े का अंक चुनें, फिर दहाई का।', 'Choose the hundreds digit first, then the tens digit.'],
    make(r) {
      // The three ranges do not overlap, so a < b < c holds without sorting, the digits are all
      // different and none is 0. Widening a range could bring repeated digits or a leading zero,
      // and the simple ordering below would no longer give the largest or smallest number.
      const a = r(1, 3)
      const b = r(4, 6)
      const c = r(7, 9)
      const largest = r(0, 1) === 1
      const digits = largest ? [c, b, a] : [a, b, c]
      const answer = Number(digits.join(''))
      const [asked, order] = largest ? ['बड़ी', 'बड़े से छोटे'] : ['छोटी', 'छोटे से बड़े']
      const [askedEn, orderEn] = largest ? ['largest', 'largest to smallest'] : ['smallest', 'smallest to largest']
      // The wrong answers are other orders of the same digits. For 2, 5 and 8 they are 582, 825
      // and 285, while the answer is 852 or 258, so they can never match it. The `undefined` fills
      // the unit's place so that the list lands in the fifth argument.
      return nquiz(
        [
          `अंक ${b}, ${a} और ${c} ठीक एक-एक बार लें। इनसे तीन अंकों की सबसे ${asked} संख्या कौन-सी बनेगी?`,
          `Use the digits ${b}, ${a} and ${c} exactly once each. What is the ${askedEn} three-digit number you can make?`,
        ],
        answer,
        [
          `सैकड़े के अंक का मान सबसे अधिक होता है। अंक ${order} के क्रम में लिखें: ${digits.join(', ')}। संख्या ${answer} बनती है।`,
          `The hundreds place counts most. Write the digits from ${orderEn}: ${digits.join(', ')}. They make ${answer}.`,
        ],
        undefined,
        [100 * b + 10 * c + a, 100 * c + 10 * a + b, 100 * a + 10 * c + b],
      )
    },
  },
  {
    id: 'g3-estimate',
    name: ['सबसे पास की दहाई', 'The nearest ten'],
    rule: [
      'संख्या से ठीक छोटी और ठीक बड़ी पूरी दहाई देखें। जो अधिक पास है, वही लें।',
      'Look at the tens just below and just above the number. Take the nearer one.',
    ],
    tip: [
      'इकाई का अंक देखें: 5 या उससे बड़ा हो, तो बड़ी दहाई लें।',
      'Look at the ones digit: if it is 5 or more, take the higher ten.',
    ],
    // The number has three digits, but its nearest ten need not: 996 is closest to 1000.
    make: r => rounded(r(101, 998), 10),
  },
  {
    id: 'g3-double-half',
    name: ['रोटी के टुकड़े', 'Pieces of roti'],
    rule: [
      'दो आधे मिलकर एक पूरा बनाते हैं। दो चौथाई से आधा और चार चौथाई से पूरा बनता है।',
      'Two halves make a whole. Two quarters make a half and four quarters make a whole.',
    ],
    tip: ['पहले सोचें कि एक रोटी से कितने टुकड़े बनते हैं।', 'First think how many pieces one roti makes.'],
    make(r) {
      const rotis = r(1, 8)
      const parts = pick(r, [2, 4])
      const total = rotis * parts
      // The English text continues with "a roti", so "half" stands alone while the quarter needs
      // "a quarter of" to read properly.
      const [part, partEn] = parts === 2 ? ['आधी', 'half'] : ['चौथाई', 'a quarter of']
      return nquiz(
        [
          `थाली में ${counted(rotis, 'रोटी है', 'रोटियाँ हैं')}। ऐसे काटें कि हर टुकड़ा ${part} रोटी हो। कुल कितने टुकड़े बनेंगे?`,
          `The number of rotis on a plate is ${rotis}. Cut each roti so that every piece is ${partEn} a roti. How many pieces are there?`,
        ],
        total,
        [
          `एक रोटी से ${parts} टुकड़े बनते हैं। ${rotis} × ${parts} = ${total} टुकड़े।`,
          `One roti makes ${parts} pieces. So ${rotis} × ${parts} = ${total} pieces.`,
        ],
      )
    },
  },
  {
    id: 'g3-mass',
    name: ['तराज़ू और बाट', 'Balance and weights'],
    rule: [
      'तराज़ू के पलड़े बराबर हों, तो चीज़ का वज़न दूसरे पलड़े के सभी बाटों के बराबर होता है।',
      'On a level balance, a thing weighs as much as all the weights on the other pan.',
    ],
    tip: ['सबसे भारी बाट से जोड़ना शुरू करें।', 'Start adding with the heaviest weight.'],
    make(r) {
      // The three lists overlap, so weights may repeat, as in 100 g, 100 g and 20 g, and the first
      // need not be the heaviest. Addition is unaffected, and the total stays between 160 g and
      // 750 g.
      const a = pick(r, [100, 200, 500])
      const b = pick(r, [50, 100, 200])
      const c = pick(r, [10, 20, 50])
      const total = a + b + c
      return nquiz(
        [
          `तराज़ू के एक पलड़े में डिब्बा है। दूसरे में ${a} ग्राम, ${b} ग्राम और ${c} ग्राम के बाट हैं। दोनों पलड़े बराबर हैं। डिब्बे का वज़न कितना है?`,
          `A box balances weights of ${a} g, ${b} g and ${c} g. How much does it weigh?`,
        ],
        total,
        [`बाट जोड़ें: ${a} + ${b} + ${c} = ${total} ग्राम।`, `Add the weights: ${a} + ${b} + ${c} = ${total} g.`],
        ['ग्राम', 'g'],
      )
    },
  },
  {
    id: 'g3-bill',
    name: ['दुकान का बिल', 'A bill at the shop'],
    rule: [
      'कुल कीमत = सभी कीमतों का जोड़। वापस मिले रुपये = दिए हुए रुपये − कुल कीमत।',
      'Total cost = sum of the prices. Change = rupees paid − total cost.',
    ],
    tip: ['पहले देखें कि कुल बिल पूछा गया है या वापस मिलने वाले रुपये।', 'First see whether the bill or the change is asked for.'],
    // Class 4 calls the same `moneySum` with other numbers, so a change to that function reaches
    // both classes.
    make: r => moneySum(r, 100, 399),
  },
  {
    id: 'g3-calendar',
    name: ['तारीख और वार', 'Dates and weekdays'],
    rule: [
      'हर 7 दिन बाद वही वार फिर आता है। एक ही महीने की दो तारीखों का अंतर बताता है कि कितने दिन बीते।',
      'The same weekday comes back every 7 days. The difference of two dates in one month is the number of days between them.',
    ],
    tip: [
      'जिस तारीख से चलें, उसे न गिनें; अगले दिन से गिनना शुरू करें।',
      'Do not count the date you start from; begin with the next day.',
    ],
    make: calQuestion,
  },
  {
    id: 'g3-directions',
    name: ['चौथाई चक्कर और दिशाएँ', 'Quarter-turns and directions'],
    rule: [
      'उत्तर से दाईं ओर चौथाई चक्कर घूमने पर पूर्व आता है। इसी तरह आगे दक्षिण और फिर पश्चिम आता है।',
      'A quarter-turn to the right from north points east. The next quarter-turns point south and then west.',
    ],
    tip: ['खड़े हो जाएँ और खुद घूमकर देखें।', 'Stand up and make the turns yourself.'],
    make: turnQuestion,
  },
  {
    id: 'g3-mirror',
    name: ['दर्पण में बिंदु', 'A point in the mirror'],
    rule: [
      'बिंदु और उसका प्रतिबिंब दर्पण रेखा के दोनों ओर बराबर दूरी पर होते हैं।',
      'A point and its mirror image are equally far from the mirror line, on opposite sides.',
    ],
    tip: [
      'बिंदु से रेखा तक खाने गिनें, फिर रेखा के दूसरी ओर उतने ही खाने गिनें।',
      'Count the squares from the point to the line, then count as many on the other side.',
    ],
    make(r) {
      // The drawn distance is itself the answer, since reflection keeps it. Starting at 1 keeps
      // the point off the line, where it would be its own image and have no left or right side.
      const distance = r(1, 8)
      const squares = counted(distance, 'खाना', 'खाने')
      const squaresEn = counted(distance, 'square', 'squares')
      return nquiz(
        [
          `एक बिंदु दर्पण रेखा से ${squares} बाईं ओर है। उसका प्रतिबिंब रेखा से कितने खाने दाईं ओर बनेगा?`,
          `A point is ${distance} squares to the left of a mirror line. How many squares to the right of the line is its reflection?`,
        ],
        distance,
        [
          `दर्पण में दूरी नहीं बदलती। बिंदु ${squares} बाईं ओर है, इसलिए प्रतिबिंब ${squares} दाईं ओर है।`,
          `A mirror keeps the distance. The point is ${squaresEn} to the left, so its reflection is ${squaresEn} to the right.`,
        ],
        ['खाने', 'squares'],
      )
    },
  },
]
