/*
 * Defines fourteen written tasks, each turning one number n into a question and a worked solution
 * in Hindi and English. A row first fixes its numbers from n, then writes the same values into all
 * four texts, so question and solution cannot disagree. Where the numbers come from the givens
 * module, the matching entry in the drawings calls the same function with the same n, which keeps
 * picture and text in step. The remaining rows use n directly or derive their values on the spot.
 * Nothing is random: an n gives the same numbers each time.
 */
import { counted } from '../../common/text'
import type { ActivityRow } from '../kit/activities'
import { clock } from '../kit/numbers'
import * as given from './givens'

/**
 * A row holds an id, a kind, a number that runs from 1 to 14 and the function of n. The id is also
 * the key of the task's drawing, so renaming it here means renaming it there. Two rows without
 * local variables put limits on n: the beads task asks for 6n − 4 more beads and so needs n of at
 * least 1, and the water task has 2n − 3 litres left and so needs at least 2. With n = 2 exactly 1
 * litre is left, which is why its English text chooses between "litre is" and "litres are".
 */
export const activities: readonly ActivityRow[] = [
  [
    'j3-name-votes',
    'data',
    1,
    n => {
      // The solution names Moti as the winner in fixed text, so the third count must stay the
      // largest. The givens ensure this by adding 0, 2 and 4 to n, which also rules out a tie. For
      // n = 5 the votes are 5, 7 and 9.
      const [chanda, golu, moti] = given.votes(n)
      // Equals 3n + 6, so n = 5 gives 21. It appears only in the solution, because the question
      // asks for it.
      const total = chanda + golu + moti
      return {
        room: [8, 2],
        question: [
          `कक्षा के नए खिलौने के लिए तीन नाम सुझाए गए। चंदा (A) को ${chanda}, गोलू (B) को ${golu} और मोती (C) को ${moti} वोट मिले। एक तालिका में मिलान चिह्नों से ये वोट दिखाएँ। कौन-सा नाम जीता? कुल कितने वोट पड़े?`,
          `Three names are proposed for the new class toy. Chanda (A) gets ${chanda} votes, Golu (B) ${golu} and Moti (C) ${moti}. Show the votes as tally marks in a table. Which name wins? How many votes are there in all?`,
        ],
        solution: [
          `हर नाम के सामने उतने ही मिलान चिह्न लगाएँ, जितने वोट मिले। गिनना आसान हो, इसलिए 5-5 के समूह बनाएँ। मोती को सबसे ज़्यादा, यानी ${moti} वोट मिले, इसलिए मोती नाम जीता। कुल ${chanda} + ${golu} + ${moti} = ${total} वोट पड़े।`,
          `Write one tally mark for each vote, in groups of 5 so that they are easy to count. Moti has the most votes, ${moti}, so Moti wins. In all there are ${chanda} + ${golu} + ${moti} = ${total} votes.`,
        ],
      }
    },
  ],
  [
    'j3-toy-solids',
    'draw',
    2,
    n => {
      // Runs from 1 to 3 as n changes: n = 3 gives 1 die, n = 4 gives 2 and n = 5 gives 3. Because
      // a single die is possible, the question needs counted and the solution switches between
      // "the die" and "each die", with a matching switch in Hindi.
      const dice = given.dice(n)
      return {
        question: [
          `1 गेंद और ${counted(dice, 'पासा', 'पासे')} बनाएँ। पासा घन जैसा होता है। हर चित्र के नीचे लिखें कि उसका आकार किस ठोस जैसा है। किस चीज़ के सभी फलक सपाट हैं?`,
          `Draw 1 ball and ${counted(dice, 'die', 'dice')} shaped like a cube. Write the name of the solid under each drawing. Which thing has only flat faces?`,
        ],
        solution: [
          `गेंद के नीचे “गोला” लिखें। गोले की सतह वक्र होती है। ${dice === 1 ? 'पासे' : 'हर पासे'} के नीचे “घन” लिखें। घन के 6 सपाट वर्गाकार फलक होते हैं। इसलिए पासे के सभी फलक सपाट हैं।`,
          `Write “sphere” under the ball. A sphere has a curved surface. Write “cube” under ${dice === 1 ? 'the die' : 'each die'}. A cube has 6 flat square faces. So a die has only flat faces.`,
        ],
      }
    },
  ],
  [
    'j3-hundred-line',
    'draw',
    3,
    n => {
      // The start is ten times n, so every landing place is a multiple of 10. For n = 7 the line
      // shows 70, 80, 90 and 100. The 3 jumps of 10 and the total growth of 30 are written as
      // fixed text, so changing the number of jumps means editing the question, the solution and
      // the drawing together.
      const start = given.firstMark(n)
      return {
        question: [
          `एक संख्या रेखा पर ${start} से शुरू करें और 10-10 की 3 छलाँगें आगे लगाएँ। हर छलाँग जहाँ पहुँचे, वहाँ संख्या लिखें। संख्या कुल कितनी बढ़ी?`,
          `Start at ${start} on a number line and make 3 jumps of 10 forward. Write the number at every place where you land. By how much does the number grow in all?`,
        ],
        solution: [
          `संख्या रेखा पर ${start}, ${start + 10}, ${start + 20} और ${start + 30} लिखे जाएँगे। हर छलाँग में संख्या 10 बढ़ती है, इसलिए वह कुल 3 × 10 = 30 बढ़ी।`,
          `The number line shows ${start}, ${start + 10}, ${start + 20} and ${start + 30}. Each jump adds 10, so the number grows by 3 × 10 = 30 in all.`,
        ],
      }
    },
  ],
  [
    'j3-nani-mental',
    'reasoning',
    4,
    n => {
      // The count is 20 + 3n, so n = 4 gives 32. The solution then reads 32 + 30 = 62 and 62 − 1 =
      // 61, which agrees with 32 + 29. The 29, 30 and 1 belong together: if the added amount
      // changes, the rounded number and the correction in the wording must change too.
      const seeds = given.seeds(n)
      return {
        question: [
          `नानी के पास ${seeds} बीज हैं। उन्हें 29 बीज और मिले। पहले 30 जोड़कर और फिर 1 घटाकर बताएँ कि अब कुल कितने बीज हैं। यह तरीका सही क्यों है?`,
          `Grandmother has ${seeds} seeds and gets 29 more. Find the total by adding 30 first and then taking away 1. Why does this work?`,
        ],
        solution: [
          `${seeds} + 30 = ${seeds + 30} और ${seeds + 30} − 1 = ${seeds + 29}। अब कुल ${seeds + 29} बीज हैं। 29 = 30 − 1 होता है। इसलिए 30 जोड़ने पर 1 बीज ज़्यादा जुड़ जाता है, जिसे बाद में घटा देते हैं।`,
          `${seeds} + 30 = ${seeds + 30} and ${seeds + 30} − 1 = ${seeds + 29}. There are ${seeds + 29} seeds now. 29 = 30 − 1, so adding 30 adds 1 seed too many. You take it away again.`,
        ],
      }
    },
  ],
  [
    'j3-shape-symmetry',
    'draw',
    5,
    n => {
      // Between 2 and 4 cm, so n = 4 gives 3. The same value is used twice for room, because a
      // square is as wide as it is high. The solution needs no number, since its argument about
      // equal halves holds for a square of any size.
      const side = given.squareSide(n)
      return {
        room: [side, side],
        question: [
          `${side} सेमी भुजा का एक वर्ग बनाएँ। उसके ठीक बीच से एक खड़ी रेखा खींचें। वर्ग को इस रेखा पर मोड़ने से दोनों भाग एक-दूसरे को पूरा क्यों ढक लेते हैं?`,
          `Draw a square with sides of ${side} cm. Draw an upright line through its middle. Fold the square along this line. Why does one part cover the other exactly?`,
        ],
        solution: [
          'रेखा ऊपर और नीचे की भुजाओं को ठीक बीच में काटती है। इसलिए दोनों भागों की चौड़ाई और ऊँचाई बराबर है। मोड़ने पर उनके किनारे एक-दूसरे पर आ जाते हैं।',
          'The line meets the top side and the bottom side exactly in the middle. So both parts have the same width and the same height. When you fold the square, their edges lie on each other.',
        ],
      }
    },
  ],
  [
    'j3-hundreds-blocks',
    'draw',
    6,
    n => {
      // Each digit cycles with its own remainder: hundreds run from 2 to 4, tens from 1 to 8 and
      // ones from 0 to 4. Hundreds and tens are therefore never 0, so the number always has three
      // digits. Hundreds are also never 1, which lets the English question write a plain plural
      // there, while tens and ones go through counted.
      const [hundreds, tens, ones] = [(n % 3) + 2, (n % 8) + 1, n % 5]
      // For n = 9 the digits are 2, 2 and 4, which make 224. For n = 10 they are 3, 3 and 0, which
      // make 330, and the expanded form then keeps its zero: 300 + 30 + 0.
      const number = 100 * hundreds + 10 * tens + ones
      return {
        question: [
          `एक संख्या में ${hundreds} सैकड़े, ${tens} दहाई और ${ones} इकाई हैं। सैकड़ा, दहाई और इकाई की एक तालिका बनाकर उसमें अंक लिखें। फिर वह संख्या और उसका विस्तारित रूप लिखें।`,
          `A number has ${hundreds} hundreds, ${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')}. Draw a table for hundreds, tens and ones and write the digits in it. Then write the number and its expanded form.`,
        ],
        solution: [
          `तालिका में सैकड़े के नीचे ${hundreds}, दहाई के नीचे ${tens} और इकाई के नीचे ${ones} लिखें। संख्या ${number} है। विस्तारित रूप: ${number} = ${100 * hundreds} + ${10 * tens} + ${ones}।`,
          `In the table, write ${hundreds} under hundreds, ${tens} under tens and ${ones} under ones. The number is ${number}. Its expanded form is ${number} = ${100 * hundreds} + ${10 * tens} + ${ones}.`,
        ],
      }
    },
  ],
  [
    'j3-rakhi-beads',
    'word',
    7,
    n => ({
      question: [
        `${n} राखियाँ बनानी हैं। हर राखी में 6 मोती लगते हैं। आपके पास 4 मोती पहले से हैं। और कितने मोती चाहिए? अपना पूरा हिसाब दिखाएँ।`,
        `You want to make ${n} rakhis. Each rakhi needs 6 beads. You already have 4 beads. How many more beads do you need? Show all your working.`,
      ],
      solution: [
        `${n} राखियों में ${n} × 6 = ${6 * n} मोती लगेंगे। 4 मोती पहले से हैं, इसलिए ${6 * n} − 4 = ${6 * n - 4} मोती और चाहिए।`,
        `The ${n} rakhis need ${n} × 6 = ${6 * n} beads. You have 4 already, so you need ${6 * n} − 4 = ${6 * n - 4} more.`,
      ],
    }),
  ],
  [
    'j3-fair-quarters',
    'draw',
    8,
    n => {
      // One to three rectangles, so n = 6 gives 1 and n = 8 gives 3. The single case changes more
      // than the noun, which is why the next two lines pick whole phrases.
      const rectangles = given.rectangles(n)
      // The object of "divide" in each language, used in the question. The Hindi phrase already
      // carries its case ending, so the sentence around it must not add another.
      const [itHi, itEn] = rectangles === 1 ? ['उसे', 'it'] : ['हर आयत को', 'each rectangle']
      // The subject that opens the solution. It is kept apart from the pair above because both
      // languages need a different form of the words here.
      const [haveHi, haveEn] = rectangles === 1 ? ['आयत', 'The rectangle'] : ['हर आयत', 'Each rectangle']
      return {
        question: [
          `${rectangles} आयत बनाएँ। ${itHi} 4 बराबर भागों में बाँटें और उनमें से 1 भाग में रंग भरें। अगर 4 भाग बराबर न हों, तो क्या तब भी हर भाग एक चौथाई होगा?`,
          `Draw ${counted(rectangles, 'rectangle', 'rectangles')}. Divide ${itEn} into 4 equal parts and colour 1 of them. If the 4 parts were not equal, would each part still be a quarter?`,
        ],
        solution: [
          `${haveHi} में 4 बराबर भाग होंगे और उनमें से 1 भाग रंगा होगा। वह आयत का एक चौथाई है। भाग बराबर न हों, तो उत्तर है: नहीं। तब कोई भाग एक चौथाई से बड़ा होगा और कोई छोटा। इसलिए केवल 4 भाग करना काफ़ी नहीं है, चारों का बराबर होना ज़रूरी है।`,
          `${haveEn} has 4 equal parts, and 1 of them is coloured. That is a quarter of the rectangle. If the parts are not equal, the answer is no: some part is larger than a quarter and some part is smaller. So it is not enough to make 4 parts. They must be equal.`,
        ],
      }
    },
  ],
  [
    'j3-three-digit-order',
    'reasoning',
    9,
    n => {
      // The three digits are consecutive and rising, so they differ from each other and the
      // solution can simply list them backwards for the greatest number and forwards for the
      // smallest. For n = 9 they are 3, 4 and 5, giving 543 and 345. The lowest digit is at least
      // 1 for n from 0 up, so the smallest number never begins with 0. The highest is at most 9,
      // so each fits on one card.
      const [low, middle, high] = given.digits(n)
      return {
        question: [
          `तीन कार्डों पर अंक ${low}, ${middle} और ${high} लिखे हैं। हर कार्ड का एक बार उपयोग करके तीन अंकों की सबसे बड़ी और सबसे छोटी संख्या बनाएँ। स्थानीय मान से समझाएँ कि आपने अंक इस क्रम में क्यों रखे।`,
          `Three cards show the digits ${low}, ${middle} and ${high}. Use each card once to make the greatest and the smallest number with three digits. Explain the order of the digits by their place value.`,
        ],
        solution: [
          `सबसे बड़ी संख्या ${high}${middle}${low} और सबसे छोटी संख्या ${low}${middle}${high} है। अंक का मान सैकड़े के स्थान पर सबसे ज़्यादा होता है, दहाई के स्थान पर उससे कम और इकाई के स्थान पर सबसे कम। इसलिए सबसे बड़ी संख्या में अंक बड़े से छोटे के क्रम में रखते हैं और सबसे छोटी संख्या में छोटे से बड़े के क्रम में।`,
          `The greatest number is ${high}${middle}${low} and the smallest is ${low}${middle}${high}. A digit is worth the most in the hundreds place, less in the tens place and the least in the ones place. So for the greatest number, put the digits in order from largest to smallest. For the smallest number, put them from smallest to largest.`,
        ],
      }
    },
  ],
  [
    'j3-party-length',
    'word',
    10,
    n => {
      // The difference of 3 metres is also written out in the question, the solution and the
      // drawing, so it has to change in all of them at once. For n = 6 the blue ribbon is 9 metres
      // and the two together are 15.
      const blue = n + 3
      return {
        question: [
          `लाल रिबन ${n} मीटर लंबा है। नीला रिबन उससे 3 मीटर ज़्यादा लंबा है। दोनों रिबनों के लिए पट्टियाँ बनाएँ और बताएँ कि उनकी कुल लंबाई कितनी है।`,
          `A red ribbon is ${n} metres long. A blue ribbon is 3 metres longer. Draw a bar for each ribbon and find how long they are together.`,
        ],
        solution: [
          `नीला रिबन ${n} + 3 = ${blue} मीटर लंबा है। दोनों की कुल लंबाई ${n} + ${blue} = ${n + blue} मीटर है। चित्र में नीली पट्टी लाल पट्टी से लंबी होगी। उसका जो हिस्सा ज़्यादा है, वह 3 मीटर दिखाता है।`,
          `The blue ribbon is ${n} + 3 = ${blue} metres long. Together they are ${n} + ${blue} = ${n + blue} metres long. In the drawing, the blue bar is longer than the red one. The extra piece stands for 3 metres.`,
        ],
      }
    },
  ],
  [
    'j3-water-containers',
    'word',
    11,
    n => ({
      question: [
        `2-2 लीटर की ${n} भरी हुई बोतलों का पानी एक बड़े बर्तन में डाला गया। फिर उसमें से 3 लीटर पानी इस्तेमाल हुआ। बर्तन में कितना पानी बचा?`,
        `${n} full bottles hold 2 litres of water each. All the water is poured into a large container. Then 3 litres are used. How much water is left in the container?`,
      ],
      solution: [
        `पहले बर्तन में ${n} × 2 = ${2 * n} लीटर पानी था। 3 लीटर इस्तेमाल होने पर ${2 * n} − 3 = ${2 * n - 3} लीटर पानी बचा। सारी मात्राएँ लीटर में हैं, इसलिए उन्हें सीधे घटा सकते हैं।`,
        `At first the container holds ${n} × 2 = ${2 * n} litres. After 3 litres are used, ${2 * n} − 3 = ${counted(2 * n - 3, 'litre is', 'litres are')} left. All amounts are in litres, so you can subtract them as they are.`,
      ],
    }),
  ],
  [
    'j3-shopping-check',
    'word',
    12,
    n => {
      // The notebook costs 7n and the book 5n, so the bill is 12n.
      const { notebook, book } = given.prices(n)
      // Paying 20n against a bill of 12n leaves 8n, so the money is enough for every positive n.
      // With n = 4 the child has 80, spends 28 + 20 = 48 and keeps 32; the check adds 48 + 32 =
      // 80. Raising a price in the givens must not push the bill above 20n.
      const [paid, bill] = [20 * n, notebook + book]
      return {
        question: [
          `आपके पास ₹${paid} हैं। आप ₹${notebook} की एक कॉपी और ₹${book} की एक किताब खरीदते हैं। कुल खर्च कितना हुआ और कितने रुपये बचे? जोड़कर जाँचें।`,
          `You have ₹${paid}. You buy a notebook for ₹${notebook} and a book for ₹${book}. How much do you spend and how much is left? Check by adding.`,
        ],
        solution: [
          `खर्च: ${notebook} + ${book} = ₹${bill}। बचे: ${paid} − ${bill} = ₹${paid - bill}। जाँच: ${bill} + ${paid - bill} = ${paid}।`,
          `Spent: ${notebook} + ${book} = ₹${bill}. Left: ${paid} − ${bill} = ₹${paid - bill}. Check: ${bill} + ${paid - bill} = ${paid}.`,
        ],
      }
    },
  ],
  [
    'j3-elapsed-time',
    'calculate',
    13,
    n => {
      // The three times follow the method the question asks for: the start, one hour later, then
      // 30 minutes more. Starting at quarter past keeps the last step inside the same hour, since
      // 15 + 30 = 45, so only the first step changes the hour. The hour n + 1 is passed on as it
      // is, so for n = 12 clock receives 13, the case that the closing reminder about 12 and 1
      // speaks to.
      const [start, hourLater, end] = [clock(n, 15), clock(n + 1, 15), clock(n + 1, 45)]
      return {
        question: [
          `एक नाटक ${start} बजे शुरू हुआ और 1 घंटा 30 मिनट चला। वह कितने बजे समाप्त हुआ? पहले घंटा जोड़ें, फिर मिनट।`,
          `A play starts at ${start} and lasts 1 hour 30 minutes. When does it end? Add the hour first, then the minutes.`,
        ],
        solution: [
          `1 घंटे बाद ${hourLater} बजते हैं। उसके 30 मिनट बाद ${end} बजते हैं। इसलिए नाटक ${end} बजे समाप्त हुआ। याद रखें: 12 घंटे वाली घड़ी में 12 के बाद 1 आता है।`,
          `1 hour later it is ${hourLater}. 30 minutes after that it is ${end}. The play ends at ${end}. Remember: on a clock with 12 hours, 1 comes after 12.`,
        ],
      }
    },
  ],
  [
    'j3-fair-route',
    'draw',
    14,
    n => {
      // Between 2 and 5 squares, so n = 7 gives 5. The stretch north is fixed at 2, and room
      // repeats both lengths. The way back reverses the order of the parts as well as the
      // directions: for n = 7 it is 2 south, then 5 west. The printed grid starts from a fixed
      // dot, so a longer range here has to be checked against the space to its right.
      const east = (n % 4) + 2
      return {
        room: [east, 2, 'squared'],
        question: [
          `मेले के नक्शे में ऊपर की ओर उत्तर है। प्रवेश-द्वार से झूलों तक जाने के लिए ${east} खाने पूर्व और फिर 2 खाने उत्तर की ओर चलना है। खानों वाले कागज़ पर यह रास्ता बनाएँ। झूलों से वापस आने का रास्ता भी बताएँ।`,
          `On a map of a fair, north is at the top. From the entrance to the swings you go ${east} squares east and then 2 squares north. Draw this path on squared paper. Then give the directions for the way back.`,
        ],
        solution: [
          `प्रवेश-द्वार से ${east} खाने दाईं ओर और फिर 2 खाने ऊपर की ओर रेखा खींचें। वापसी में हम आखिरी हिस्से से शुरू करते हैं और हर दिशा उलट जाती है: पहले 2 खाने दक्षिण, फिर ${east} खाने पश्चिम।`,
          `From the entrance, draw a line ${east} squares to the right and then 2 squares up. On the way back you begin with the last part, and every direction is reversed: first 2 squares south, then ${east} squares west.`,
        ],
      }
    },
  ],
]
