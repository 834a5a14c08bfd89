/*
 * Turns a whole number n into the wording of each class 2 paper task, with its worked solution. A
 * row's function first derives its quantities from n, then puts the same values into the Hindi and
 * English texts, so question and answer agree in both languages. Nothing is random or stored: the
 * same n gives the same task again. Shells, baskets and balloons are counted in givens.ts, because
 * drawings.ts needs the same counts for the pictures it keys by these row ids. Several solutions
 * state a fixed fact, such as "3 flowers" or "blue has the most", which holds just because of how
 * the quantities are derived.
 */
import { counted } from '../../common/text'
import { type ActivityRow, repeated } from '../kit/activities'
import { plus } from '../kit/numbers'
import * as given from './givens'

/**
 * A row holds an id, a kind of task, its place and the function that writes it. The place is one
 * number where both sets of books agree, or an ncert and haryana pair where they differ; in the
 * pairs here haryana is one higher. An id that also has a picture must be spelled the same in
 * taskDrawings. Each text is a pair with Hindi first and English second, so a change to one side
 * needs the same change to the other.
 */
export const activities: readonly ActivityRow[] = [
  [
    'j2-grouping-tens',
    'draw',
    1,
    n => {
      // Read from givens so that the number in the text equals the number of dots in the picture.
      // A formula written here instead could drift away from the drawing.
      const shells = given.shells(n)
      // Splits the count into full rings and leftovers: n = 4 gives 24 shells, so 2 groups and 4
      // left over. As shells is a multiple of 6, the leftover is even and can't be 1, which is why
      // the solution has no singular for it. It can be 0, as with 30 shells for n = 5, and then
      // the text says that none is left. The singular for one group is needed, for 12 and 18
      // shells.
      const [tens, ones] = [Math.floor(shells / 10), shells % 10]
      // Both solutions end with this equation, so it is built once and can't differ between the
      // languages.
      const sum = `${shells} = 10 × ${tens}${plus(ones)}`
      return {
        room: [9, 4],
        question: [
          `समुद्र के किनारे ${shells} सीपियाँ मिलीं। चित्र की तरह हर सीपी के लिए एक बिंदु बनाएँ। फिर 10-10 बिंदुओं पर घेरा लगाएँ। 10 सीपियों के कितने समूह बने? कितनी सीपियाँ अलग बचीं?`,
          `You find ${shells} shells on the beach. Draw a dot for each shell, as in the picture. Then draw a ring around every 10 dots. How many groups of 10 are there? How many shells are left over?`,
        ],
        solution: [
          `10 सीपियों ${tens === 1 ? 'का 1 समूह बना' : `के ${tens} समूह बने`} और ${ones ? `${ones} सीपियाँ अलग बचीं` : 'एक भी सीपी अलग नहीं बची'}। इसलिए ${sum}।`,
          `There ${tens === 1 ? 'is 1 group' : `are ${tens} groups`} of 10 and ${ones ? `${ones} shells are` : 'no shell is'} left over. So ${sum}.`,
        ],
      }
    },
  ],
  [
    'j2-solid-observation',
    'reasoning',
    2,
    n => ({
      question: [
        `मेज़ पर ${n} पासे हैं और 1 गेंद है। इनमें से कौन-सी चीज़ आसानी से लुढ़कती है? पासा मेज़ पर टिका क्यों रहता है?`,
        `There are ${n} dice and 1 ball on a table. Which of them rolls easily? Why do the dice stay where you put them?`,
      ],
      solution: [
        `केवल 1 चीज़ आसानी से लुढ़कती है: गेंद, क्योंकि वह हर तरफ़ से गोल है। पासे के सभी फलक सपाट और वर्गाकार होते हैं। इसलिए मेज़ पर रखे ${n} पासे अपने-अपने सपाट फलक पर टिके रहते हैं।`,
        `Only 1 thing rolls easily: the ball, because it is round on all sides. Dice have flat square faces. So each of the ${n} dice rests on one of its flat faces.`,
      ],
    }),
  ],
  [
    'j2-number-build',
    'calculate',
    3,
    n => {
      // Keeps tens between 1 and 8 and ones between 0 and 9. The upper limit of 8 matters: the
      // task adds 10, and with 9 tens the result would have three digits, so "the tens digit goes
      // up by 1" would no longer be true. For n = 5 this gives 6 tens and 8 ones.
      const [tens, ones] = [(n % 8) + 1, (n + 3) % 10]
      // At most 89, so number + 10 stays at 99 or below. With 6 tens and 8 ones it is 68, and the
      // solution goes on to 78 = 10 × 7 + 8.
      const number = 10 * tens + ones
      return {
        question: [
          `एक संख्या में ${tens} दहाई और ${ones} इकाई हैं। वह संख्या कौन-सी है? उसमें 10 जोड़ने पर कौन-सी संख्या मिलेगी? दोनों संख्याओं को दहाई और इकाई में तोड़कर लिखें।`,
          `A number has ${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')}. Which number is it? Which number do you get when you add 10? Write both numbers as tens and ones.`,
        ],
        solution: [
          `संख्या ${number} = 10 × ${tens} + ${ones} है। 10 जोड़ने पर ${number + 10} = 10 × ${tens + 1} + ${ones} मिलता है। 10 का मतलब है 1 दहाई, इसलिए दहाई का अंक 1 बढ़ता है और इकाई का अंक वही रहता है।`,
          `The number is ${number} = 10 × ${tens} + ${ones}. After adding 10 it is ${number + 10} = 10 × ${tens + 1} + ${ones}. Adding 10 adds 1 ten, so the tens digit goes up by 1 and the ones digit stays the same.`,
        ],
      }
    },
  ],
  [
    'j2-shadow-outline',
    'draw',
    4,
    n => {
      // Cycles through 1, 2 and 3 lids, with n = 3 giving 1 again. Because 1 can occur, lids and
      // circles go through counted for their singular. The picture ignores n and shows one lid and
      // one book as models.
      const lids = (n % 3) + 1
      return {
        room: [18, 24], // a schoolbook
        question: [
          `${lids} गोल ढक्कन और 1 किताब लें। हर चीज़ को कागज़ पर रखकर उसके चारों ओर पेंसिल घुमाएँ। किस चीज़ से ऐसी आकृति बनी, जिसमें एक भी कोना नहीं है?`,
          `Take ${counted(lids, 'round lid', 'round lids')} and 1 book. Lay each one on paper and trace around it with a pencil. Which thing gives an outline with no corners?`,
        ],
        solution: [
          `गोल ढक्कन से वृत्त बनता है, इसलिए ${counted(lids, 'वृत्त बना', 'वृत्त बने')}। वृत्त में एक भी कोना नहीं होता। किताब से 1 आयत बना, जिसमें 4 कोने हैं। चीज़ों को पकड़ने में शिक्षक की मदद लें।`,
          `A round lid gives a circle, so you get ${counted(lids, 'circle', 'circles')}. A circle has no corners. The book gives 1 rectangle, which has 4 corners. Ask your teacher to help you hold the things still.`,
        ],
      }
    },
  ],
  [
    'j2-line-composition',
    'draw',
    5,
    n => {
      // Gives 2 to 5 straight lines, so the plural in the texts fits every n. The 2 curved lines
      // are fixed: that number stands in the question, the check and the total, and has to change
      // in all of them together. For n = 3 the child draws 5 + 2 = 7 lines.
      const straight = (n % 4) + 2
      return {
        room: [8, 5],
        question: [
          `${straight} सीधी रेखाओं और 2 वक्र रेखाओं से अपनी पसंद का एक चित्र बनाएँ। हर सीधी रेखा पर “स” और हर वक्र रेखा पर “व” लिखें।`,
          `Make a picture of your own from ${straight} straight lines and 2 curved lines. Write S on each straight line and C on each curved line.`,
        ],
        solution: [
          `बहुत-से अलग-अलग चित्र सही हैं। अपना चित्र जाँचें: “स” वाली ${straight} रेखाएँ सीधी हों और “व” वाली 2 रेखाएँ मुड़ी हुई। कुल ${straight} + 2 = ${straight + 2} रेखाएँ होनी चाहिए।`,
          `Many different pictures are right. Check yours: the ${straight} lines marked S are straight and the 2 marked C are curved. In all there are ${straight} + 2 = ${straight + 2} lines.`,
        ],
      }
    },
  ],
  [
    'j2-festival-addition',
    'word',
    6,
    n => {
      // The two amounts lie 5 apart, so their ones digits also differ by 5 and add up to an odd
      // number. The sum of the ones is therefore never exactly 10, and a new ten comes with at
      // least 1 one beside it.
      const [morning, evening] = [n + 20, n + 15]
      // This is the full sum of the two ones digits, not the last digit of the answer. For n = 3
      // it is 3 + 8 = 11, from 23 and 18.
      const ones = (morning % 10) + (evening % 10)
      const tens = [morning, evening].map(flowers => Math.floor(flowers / 10))
      // Decides both the sentence about the ones and the extra 1 among the tens, so the two steps
      // of the solution tell the same story. About half of the values of n make a new ten: those
      // that end in 3, 4, 8 or 9.
      const carried = ones >= 10
      // Writes out the sum of the tens, with the new ten as a term of its own. Number(carried)
      // adds 1 or 0 to match. For 23 + 18 it reads "2 + 1 + 1 = 4"; for 25 + 20, where the ones
      // make 5, it reads "2 + 2 = 4".
      const added = `${tens.join(' + ')}${carried ? ' + 1' : ''} = ${tens[0] + tens[1] + Number(carried)}`
      return {
        question: [
          `त्योहार के लिए सुबह ${morning} फूल आए और शाम को ${evening} फूल। कुल कितने फूल आए? अगर इकाइयों को जोड़ने पर एक नई दहाई बने, तो उसे भी दिखाएँ।`,
          `For a festival, ${morning} flowers arrive in the morning and ${evening} in the evening. How many flowers arrive in all? If the ones make a new ten, show it too.`,
        ],
        solution: [
          `पहले इकाइयाँ जोड़ें: ${morning % 10} + ${evening % 10} = ${ones}। ${carried ? `${ones} इकाई = 1 दहाई और ${ones - 10} इकाई, इसलिए 1 नई दहाई दहाइयों में जुड़ेगी` : 'इकाइयाँ 10 से कम हैं, इसलिए कोई नई दहाई नहीं बनती'}। दहाइयाँ: ${added}। कुल ${morning} + ${evening} = ${morning + evening} फूल आए।`,
          `Add the ones first: ${morning % 10} + ${evening % 10} = ${ones}. ${carried ? `${ones} ones are 1 ten and ${counted(ones - 10, 'one', 'ones')}, so 1 new ten joins the tens` : 'That is less than 10, so there is no new ten'}. Tens: ${added}. In all ${morning} + ${evening} = ${morning + evening} flowers arrive.`,
        ],
      }
    },
  ],
  [
    'j2-flowers-left',
    'word',
    { ncert: 6, haryana: 7 },
    n => {
      // Both amounts grow with n, so the difference is 32 for every n; what varies is the numbers
      // the child works with and whether a ten must be opened.
      const [all, used] = [n + 50, n + 18]
      const left = all - used
      // These digits decide whether the solution starts with the hint about changing a ten. It
      // appears when n ends in 0 or 1: n = 1 gives 51 − 19, where 9 can't be taken from 1. For n =
      // 2, 52 − 20 needs no exchange and the hint is an empty string.
      const [ones, usedOnes] = [all % 10, used % 10]
      return {
        question: [
          `माली के पास ${all} फूल थे। उसने ${used} फूलों की माला बनाई। कितने फूल बचे? जोड़कर अपना उत्तर जाँचें।`,
          `A gardener has ${all} flowers. He uses ${used} of them for a garland. How many flowers are left? Check your answer by adding.`,
        ],
        solution: [
          `${ones < usedOnes ? `${ones} में से ${usedOnes} नहीं घटा सकते, इसलिए पहले 1 दहाई को 10 इकाइयों में बदलें। ` : ''}${all} − ${used} = ${left}, इसलिए ${left} फूल बचे। जाँच: ${used} + ${left} = ${all}।`,
          `${ones < usedOnes ? `You cannot take ${usedOnes} from ${ones}, so first change 1 ten into 10 ones. ` : ''}${all} − ${used} = ${left}. So ${left} flowers are left. Check: ${used} + ${left} = ${all}.`,
        ],
      }
    },
  ],
  [
    'j2-measure-ribbon',
    'draw',
    { ncert: 7, haryana: 8 },
    n => ({
      room: [n + 3, 1],
      question: [
        `पैमाने से दो रेखाएँ खींचें: एक ${n} सेमी लंबी और दूसरी ${n + 3} सेमी लंबी। दोनों को पैमाने के 0 के निशान से शुरू करें। दूसरी रेखा कितने सेमी ज़्यादा लंबी है?`,
        `Draw two lines with a ruler: one ${n} cm long, the other ${n + 3} cm long. Start both at the 0 mark of the ruler. How many centimetres longer is the second line?`,
      ],
      solution: [
        `पहली रेखा 0 से ${n} सेमी तक और दूसरी 0 से ${n + 3} सेमी तक जाएगी। ${n + 3} − ${n} = 3, इसलिए दूसरी रेखा 3 सेमी ज़्यादा लंबी है। ध्यान दें: कई पैमानों में 0 का निशान किनारे से थोड़ा हटकर होता है।`,
        `The first line runs from 0 to ${n} cm, the second from 0 to ${n + 3} cm. ${n + 3} − ${n} = 3, so the second is 3 cm longer. Take care: on many rulers the 0 mark is not at the very edge.`,
      ],
    }),
  ],
  [
    'j2-sharing-groups',
    'draw',
    { ncert: 8, haryana: 9 },
    n => {
      // Between 2 and 6 baskets, shared with the picture, which draws one empty circle for each.
      const groups = given.groups(n)
      // The total is built from the answer, so the sharing comes out even and "no flower is left
      // over" holds. For n = 4 there are 6 baskets and 18 flowers. The 3 is also written out in
      // both solutions and must change there too.
      const flowers = 3 * groups
      return {
        question: [
          `${flowers} फूलों को ${groups} टोकरियों में बराबर-बराबर रखना है। टोकरियाँ और फूल बनाएँ। हर टोकरी में कितने फूल आएँगे? जोड़कर जाँचें।`,
          `Share ${flowers} flowers equally among ${groups} baskets. Draw the baskets and the flowers. How many flowers go into each basket? Check by adding.`,
        ],
        solution: [
          `हर टोकरी में 3 फूल आएँगे, क्योंकि ${flowers} ÷ ${groups} = 3। जाँच: ${repeated(3, groups)} = ${flowers}। एक भी फूल नहीं बचता।`,
          `Each basket gets 3 flowers, because ${flowers} ÷ ${groups} = 3. Check: ${repeated(3, groups)} = ${flowers}. No flower is left over.`,
        ],
      }
    },
  ],
  [
    'j2-calendar-week',
    'reasoning',
    { ncert: 9, haryana: 10 },
    n => {
      // Picks a date from 1 to 7, the first Monday of the month. Two weeks later is the 21st at
      // the latest, a date that every month has. For n = 7 the dates are 1, 8 and 15.
      const monday = (n % 7) + 1
      const [next, later] = [monday + 7, monday + 14]
      return {
        question: [
          `किसी महीने की ${monday} तारीख को सोमवार है। उसी महीने की ${next} तारीख को और ${later} तारीख को कौन-सा दिन होगा? कारण भी बताएँ।`,
          `In a certain month, day ${monday} is a Monday. Which day of the week is day ${next}? And day ${later}? Give a reason.`,
        ],
        solution: [
          `दोनों तारीखों को सोमवार होगा। सप्ताह में 7 दिन होते हैं, इसलिए हर 7 दिन बाद वही दिन आता है। ${next} − ${monday} = 7, यानी 1 सप्ताह। ${later} − ${monday} = 14, यानी 2 सप्ताह।`,
          `Both are Mondays. A week has 7 days, so the same day comes again after every 7 days. ${next} − ${monday} = 7, which is 1 week. ${later} − ${monday} = 14, which is 2 weeks.`,
        ],
      }
    },
  ],
  [
    'j2-fair-bill',
    'word',
    { ncert: 10, haryana: 11 },
    n => {
      // The bill is 2n + 11, so the change from ₹50 is 39 − 2n. For n = 10 that is 18 + 13 = 31
      // and ₹19 back. The row relies on n being at most 19, where ₹1 comes back; a larger n would
      // make the bill higher than the payment.
      const [toy, balloon] = [n + 8, n + 3]
      const bill = toy + balloon
      return {
        question: [
          `मेले में एक खिलौना ₹${toy} का और एक गुब्बारा ₹${balloon} का है। आपने दोनों खरीदे और ₹50 दिए। एक छोटा बिल बनाएँ और बताएँ कि कितने रुपये वापस मिलेंगे।`,
          `At a fair, a toy costs ₹${toy} and a balloon ₹${balloon}. You buy both and pay with ₹50. Write a short bill and find the money you get back.`,
        ],
        solution: [
          `बिल: खिलौना ₹${toy}, गुब्बारा ₹${balloon}, कुल ₹${bill}। 50 − ${bill} = ${50 - bill}, इसलिए ₹${50 - bill} वापस मिलेंगे।`,
          `Bill: toy ₹${toy}, balloon ₹${balloon}, total ₹${bill}. 50 − ${bill} = ${50 - bill}, so you get ₹${50 - bill} back.`,
        ],
      }
    },
  ],
  [
    'j2-balloon-chart',
    'data',
    { ncert: 11, haryana: 12 },
    n => {
      // Blue is 3 above red and 2 above yellow for every n, which lets the solution name blue in
      // fixed words. For n = 4 the counts are 4, 7 and 5, in all 16. Changing the offsets in
      // givens.ts could make that sentence false without an error.
      const { red, blue, yellow } = given.balloons(n)
      return {
        question: [
          `एक दुकान पर ${red} लाल (A), ${blue} नीले (B) और ${yellow} पीले (C) गुब्बारे हैं। हर रंग की एक पंक्ति बनाएँ और हर गुब्बारे के लिए एक बिंदु लगाएँ। किस रंग के गुब्बारे सबसे ज़्यादा हैं? कुल कितने गुब्बारे हैं?`,
          `A stall has ${red} red (A), ${blue} blue (B) and ${yellow} yellow (C) balloons. Make a row for each colour, with one dot for each balloon. Which colour has the most balloons? How many balloons are there in all?`,
        ],
        solution: [
          `लाल की पंक्ति में ${red}, नीले की पंक्ति में ${blue} और पीले की पंक्ति में ${yellow} बिंदु होंगे। नीले गुब्बारे सबसे ज़्यादा हैं। कुल ${red} + ${blue} + ${yellow} = ${red + blue + yellow} गुब्बारे हैं।`,
          `The red row has ${red} dots, the blue row ${blue} and the yellow row ${yellow}. Blue has the most balloons. In all there are ${red} + ${blue} + ${yellow} = ${red + blue + yellow} balloons.`,
        ],
      }
    },
  ],
]
