/*
 * Lists the class 1 activities as rows of a code, a kind, a place and a builder that turns the
 * number n into one variant of the task. The place is one number, or one for each board where the
 * two differ. Values are taken from n, directly or through given, and written into the Hindi and
 * English texts alike, so that task and answer agree. Each question and solution is a pair with
 * Hindi first. Amounts written as plain digits in the texts, such as 2 balls or 3 more marbles, do
 * not depend on n.
 */
import { counted } from '../../common/text'
import { type ActivityRow, repeated } from '../kit/activities'
import { upTo } from '../kit/numbers'
import * as given from './givens'

/**
 * The NCERT places follow the chapter order of class 1 in ncertBooks: 5 is How Many?, which takes
 * both the addition and the take-away story. From the take-away story on, the Haryana place is one
 * higher.
 */
export const activities: readonly ActivityRow[] = [
  [
    'j1-position-drawing',
    'draw',
    1,
    n => {
      // Gives 1 to 4 stars for whole n from 0 up: n = 3 gives 4 and n = 4 starts again at 1.
      // Adding 1 rules out 0, which would leave nothing above the box.
      const stars = (n % 4) + 1
      // The Hindi phrase is a full statement because it serves twice: followed by 'या नीचे?' it
      // forms the question, and after 'इसलिए' it is the answer. The English phrase only opens the
      // question, so the solution chooses its own 'the star is' or 'the stars are'.
      const [areHi, areEn] = stars === 1 ? ['तारा डिब्बे के ऊपर है', 'Is the star'] : ['तारे डिब्बे के ऊपर हैं', 'Are the stars']
      return {
        room: [6, 4],
        question: [
          `एक डिब्बा बनाएँ। उसके ऊपर ${counted(stars, 'तारा', 'तारे')} और उसके नीचे 2 गेंदें बनाएँ। ${areHi} या नीचे?`,
          `Draw a box. Draw ${counted(stars, 'star', 'stars')} above it and 2 balls below it. ${areEn} above or below the box?`,
        ],
        solution: [
          `डिब्बे के ऊपर ${counted(stars, 'तारा है', 'तारे हैं')} और नीचे 2 गेंदें हैं। इसलिए ${areHi}। तारे और गेंदें अलग-अलग गिनकर जाँचें।`,
          `Above the box: ${counted(stars, 'star', 'stars')}. Below it: 2 balls. So ${stars === 1 ? 'the star is' : 'the stars are'} above the box. Count each group to check.`,
        ],
      }
    },
  ],
  [
    'j1-shape-tracing',
    'draw',
    2,
    n => {
      // Gives 1 to 3 circles; n = 5 leaves 2 and gives 3. This is also the number of dots in the
      // answer, because the rectangles get none.
      const circles = (n % 3) + 1
      return {
        question: [
          `${circles} वृत्त और 2 आयत बनाएँ। जिस आकृति का पूरा किनारा गोल हो, उसके नीचे एक बिंदु लगाएँ।`,
          `Draw ${counted(circles, 'circle', 'circles')} and 2 rectangles. Put a dot below every shape whose whole edge is curved.`,
        ],
        solution: [
          `${circles === 1 ? 'वृत्त के नीचे एक बिंदु लगेगा' : `हर वृत्त के नीचे एक बिंदु लगेगा, यानी कुल ${circles} बिंदु`}। वृत्त का किनारा गोल होता है। आयत की 4 भुजाएँ सीधी होती हैं, इसलिए उसके नीचे बिंदु नहीं लगेगा।`,
          `${circles === 1 ? 'The circle gets a dot' : `Each circle gets a dot, ${circles} in all`}, because its edge is curved. A rectangle has 4 straight sides, so it gets none.`,
        ],
      }
    },
  ],
  [
    'j1-count-and-record',
    'draw',
    3,
    n => {
      // A single mango needs its own wording in the Hindi question and in both solutions: a
      // counting list and its last number explain a total only when there are several circles.
      const mangoes = given.mangoes(n)
      return {
        question: [
          `${mangoes === 1 ? '1 आम है। उसके लिए एक छोटा वृत्त बनाएँ। वृत्त के' : `${mangoes} आम हैं। हर आम के लिए एक छोटा वृत्त बनाएँ। वृत्तों के`} नीचे 1 से गिनती लिखें। अंत में लिखें कि कुल कितने आम हैं।`,
          `Show ${counted(mangoes, 'mango as a small circle', 'mangoes as small circles')}. Write the counting numbers below, starting from 1. Then write the total.`,
        ],
        solution:
          mangoes === 1
            ? [
                'कुल 1 वृत्त बनेगा। नीचे 1 लिखें। इसलिए कुल 1 आम है।',
                'Draw exactly 1 circle. The number below is 1. So there is 1 mango.',
              ]
            : [
                `कुल ${mangoes} वृत्त बनेंगे। नीचे गिनती: ${upTo(mangoes).join(', ')}। आखिरी संख्या ${mangoes} है, इसलिए कुल ${mangoes} आम हैं।`,
                `Draw exactly ${mangoes} circles. The numbers below are ${upTo(mangoes).join(', ')}. The last number, ${mangoes}, is the number of mangoes.`,
              ],
      }
    },
  ],
  [
    'j1-ten-frame',
    'draw',
    4,
    n => {
      // Gives 1 to 9, so there is at least one coloured box and at least one left to colour. n = 8
      // gives 9, and n = 9 starts again at 1.
      const coloured = (n % 9) + 1
      // With 9 coloured this is 1, the case for which the Hindi solution uses 'खाने' instead of
      // 'खानों'.
      const left = 10 - coloured
      return {
        question: [
          `10 खाने बनाएँ और उनमें से ${coloured} में रंग भरें। सभी 10 खाने भरने के लिए और कितने खानों में रंग भरना होगा? जोड़ भी लिखें।`,
          `Draw 10 boxes and colour ${coloured} of them. How many more must you colour to fill all 10? Write the addition too.`,
        ],
        solution: [
          `${left} और ${left === 1 ? 'खाने' : 'खानों'} में रंग भरना होगा। ${coloured} + ${left} = 10। पहले से रंगे हुए और खाली खाने अलग-अलग गिनकर जाँचें।`,
          `Colour ${left} more. ${coloured} + ${left} = 10. Count the coloured boxes and the empty boxes separately to check.`,
        ],
      }
    },
  ],
  [
    'j1-addition-story',
    'word',
    5,
    n => {
      // The texts speak of marbles in the plural without counted, so they rely on a number above
      // 1. The 3 is written out in the question and in each sum, and has to be changed in all of
      // them together.
      const marbles = given.marbles(n)
      return {
        question: [
          `रीना के पास ${marbles} कंचे हैं। उसे 3 कंचे और मिले। छोटे-छोटे चित्र बनाकर बताएँ: अब उसके पास कुल कितने कंचे हैं?`,
          `Reena has ${marbles} marbles. She gets 3 more. Make small drawings and find out how many marbles she has now.`,
        ],
        solution: [
          `${marbles} से शुरू करके 3 और गिनें। ${marbles} + 3 = ${marbles + 3}। अब उसके पास ${marbles + 3} कंचे हैं। सारे कंचे एक साथ गिनकर जाँचें।`,
          `Start with ${marbles} and count on 3. ${marbles} + 3 = ${marbles + 3}. She has ${marbles + 3} marbles now. Count both groups together to check.`,
        ],
      }
    },
  ],
  [
    'j1-take-away-story',
    'word',
    { ncert: 5, haryana: 6 },
    n => {
      // Has to be at least 2, or the subtraction below would go under 0.
      const birds = given.birds(n)
      // With 3 birds this is 1, so counted is given a singular and a plural form for the birds
      // that stay.
      const left = birds - 2
      return {
        question: [
          `पेड़ पर ${birds} चिड़ियाँ थीं। 2 चिड़ियाँ उड़ गईं। हर चिड़िया के लिए एक बिंदु बनाएँ। जो चिड़ियाँ उड़ गईं, उनके बिंदु काट दें। कितनी चिड़ियाँ बचीं?`,
          `There are ${birds} birds in a tree. 2 fly away. Draw a dot for each bird and cross out those that left. How many birds are left?`,
        ],
        solution: [
          `${birds} बिंदुओं में से 2 काटें। ${birds} − 2 = ${left}, इसलिए ${counted(left, 'चिड़िया बची', 'चिड़ियाँ बचीं')}। जो बिंदु नहीं कटे, उन्हें गिनकर जाँचें।`,
          `Cross out 2 of the ${birds} dots. ${birds} − 2 = ${left}. So ${counted(left, 'bird is', 'birds are')} left. Count the dots that are not crossed out.`,
        ],
      }
    },
  ],
  [
    'j1-teen-bundles',
    'draw',
    { ncert: 6, haryana: 7 },
    n => {
      // The loose sticks are chosen first and the total is built from them, so the ring of 10
      // leaves exactly this many. They must stay below 10 for the answer '1 ten and so many ones'
      // to hold: 4 loose sticks make 14 = 10 + 4.
      const ones = given.looseSticks(n)
      const sticks = 10 + ones
      return {
        question: [
          `${sticks} तीलियाँ बनाएँ। उनमें से 10 तीलियों के चारों ओर एक घेरा बनाएँ। घेरे के बाहर कितनी तीलियाँ बचीं?`,
          `Draw ${sticks} sticks. Draw one ring around 10 of them. How many loose sticks are outside the ring?`,
        ],
        solution: [
          `10 तीलियों का एक समूह बना और ${counted(ones, 'तीली बाहर बची', 'तीलियाँ बाहर बचीं')}। ${sticks} = 10 + ${ones}, यानी 1 दहाई और ${ones} इकाई।`,
          `There is one group of 10 and ${counted(ones, 'single stick', 'single sticks')}. ${sticks} = 10 + ${ones}, which is 1 ten and ${counted(ones, 'one', 'ones')}.`,
        ],
      }
    },
  ],
  [
    'j1-equal-unit-measure',
    'reasoning',
    { ncert: 7, haryana: 8 },
    n => ({
      question: [
        `एक रिबन ${n} गुटकों के बराबर लंबा है और दूसरा ${n + 2} गुटकों के बराबर। सभी गुटके एक नाप के हैं। कौन-सा रिबन ज़्यादा लंबा है? अगर गुटके छोटे-बड़े हों, तो यह तुलना सही क्यों नहीं होगी?`,
        `One ribbon is as long as ${n} equal blocks. Another is as long as ${n + 2} of the same blocks. Which is longer? Why would the comparison be unfair if the blocks had different sizes?`,
      ],
      solution: [
        `दूसरा रिबन ज़्यादा लंबा है। ${n + 2} − ${n} = 2, यानी वह 2 गुटके ज़्यादा लंबा है। गुटके छोटे-बड़े हों, तो ज़्यादा गुटकों वाला रिबन छोटा भी हो सकता है। इसलिए सभी गुटके एक ही नाप के होने चाहिए।`,
        `The second ribbon is longer. ${n + 2} − ${n} = 2, so it is longer by 2 blocks. If the blocks had different sizes, the ribbon with more blocks could even be shorter. So all the blocks must be the same size.`,
      ],
    }),
  ],
  [
    'j1-number-chart',
    'calculate',
    { ncert: 8, haryana: 9 },
    n => {
      // n = 1 gives 26, __, 28, __, 30, with 27 and 29 missing. The five numbers span 4, and the
      // next n starts 6 higher, at 32, so two variants share no number. The last number stays
      // below 100 up to n = 12, where the row runs from 92 to 96.
      const first = 6 * n + 20
      return {
        question: [
          `खाली जगह भरें: ${first}, __, ${first + 2}, __, ${first + 4}। पहली संख्या से आखिरी संख्या तक पहुँचने के लिए 1-1 करके कितने कदम आगे बढ़ना होगा?`,
          `Fill in the blanks: ${first}, __, ${first + 2}, __, ${first + 4}. How many steps of 1 lead from the first number to the last?`,
        ],
        solution: [
          `खाली जगह में ${first + 1} और ${first + 3} आएँगे। ${first} से ${first + 4} तक 4 कदम हैं। ध्यान दें: संख्याएँ 5 हैं, पर उनके बीच कदम 4 ही हैं।`,
          `The missing numbers are ${first + 1} and ${first + 3}. From ${first} to ${first + 4} there are 4 steps. Take care: there are 5 numbers, but only 4 steps between them.`,
        ],
      }
    },
  ],
  [
    'j1-repeating-decoration',
    'draw',
    { ncert: 9, haryana: 10 },
    n => {
      // Gives 2 to 5 pairs; fewer than 2 would show no repeat. Asking for 2 * pairs shapes ends
      // the row on a whole pair, so circles and triangles come out equal: n = 3 gives 5 pairs and
      // 10 shapes.
      const pairs = (n % 4) + 2
      return {
        question: [
          `एक सजावट में आकृतियाँ इस क्रम में हैं: वृत्त, त्रिभुज, वृत्त, त्रिभुज और आगे भी ऐसे ही। इसी क्रम में कुल ${2 * pairs} आकृतियाँ बनाएँ। जो हिस्सा बार-बार आता है, उस पर एक बार घेरा लगाएँ।`,
          `A decoration goes: circle, triangle, circle, triangle and so on. Draw ${2 * pairs} shapes in this order. Draw a ring around one part that repeats.`,
        ],
        solution: [
          `कुल ${pairs} वृत्त और ${pairs} त्रिभुज बनेंगे। बार-बार आने वाला हिस्सा है: एक वृत्त, फिर एक त्रिभुज।`,
          `There are ${pairs} circles and ${pairs} triangles. The part that repeats is one circle, then one triangle.`,
        ],
      }
    },
  ],
  [
    'j1-daily-order',
    'reasoning',
    { ncert: 10, haryana: 11 },
    n => {
      // The hours, from 1 to 3, vary only the story. The answer rests on the order of events, so
      // the solution is the same for each n.
      const hours = (n % 3) + 1
      return {
        question: [
          `मीना सुबह उठती है, नाश्ता करती है और फिर स्कूल जाती है। इन तीनों कामों को क्रम से 1, 2, 3 नंबर दें। स्कूल के बाद वह ${hours} घंटे तक खेलती है और फिर खाना खाती है। वह किस काम से पहले खेलती है?`,
          `Meena wakes up, has breakfast and then goes to school. Number the three actions 1, 2, 3. After school she plays for ${counted(hours, 'hour', 'hours')} and then eats. What comes after playing?`,
        ],
        solution: [
          '1 उठना, 2 नाश्ता करना, 3 स्कूल जाना। वह खाना खाने से पहले खेलती है। कामों का क्रम सवाल में ही दिया है, इसलिए घड़ी देखने की ज़रूरत नहीं है।',
          '1 waking up, 2 breakfast, 3 going to school. Eating comes after playing. The story tells you the order, so you do not need a clock.',
        ],
      }
    },
  ],
  [
    'j1-equal-pairs',
    'draw',
    { ncert: 11, haryana: 12 },
    n => {
      const children = given.children(n)
      // Digits and signs read the same in both languages, so one string serves both solutions. The
      // total is worked out apart from the written sum, so both must use the same 2 and the same
      // number of children; 4 children give 8.
      const sum = `${repeated(2, children)} = ${2 * children}`
      return {
        question: [
          `${children} बच्चे हैं। हर बच्चे के लिए जूतों की एक जोड़ी बनाएँ। 2 को बार-बार जोड़कर बताएँ कि कुल कितने जूते हैं।`,
          `There are ${children} children. Draw a pair of shoes for each child. Add 2 again and again to find how many shoes there are.`,
        ],
        solution: [
          `${children} जोड़ियाँ बनेंगी। ${sum}। कुल ${2 * children} जूते हैं, क्योंकि हर जोड़ी में 2 जूते होते हैं।`,
          `There are ${children} pairs. ${sum}. So there are ${2 * children} shoes, because each pair has 2 shoes.`,
        ],
      }
    },
  ],
  [
    'j1-coin-payment',
    'word',
    { ncert: 12, haryana: 13 },
    n => {
      // Gives a price from ₹1 to ₹5: n = 4 gives 5 and n = 5 starts again at 1.
      const pencil = (n % 5) + 1
      // Runs from 3 to 7. As the coins are worth ₹1 each, this one number is both the price in
      // rupees and the count of coins.
      const total = pencil + 2
      return {
        question: [
          `एक पेंसिल ₹${pencil} की और एक रबर ₹2 का है। आपके पास केवल ₹1 के सिक्के हैं। दोनों चीज़ें खरीदने के लिए जितने सिक्के चाहिए, उतने बनाएँ।`,
          `A pencil costs ₹${pencil} and an eraser ₹2. You have only ₹1 coins. Draw as many coins as you need to buy both.`,
        ],
        solution: [
          `कुल दाम: ${pencil} + 2 = ₹${total}। इसलिए ₹1 के ${total} सिक्के चाहिए।`,
          `Together they cost ${pencil} + 2 = ₹${total}. So you need ${total} coins of ₹1.`,
        ],
      }
    },
  ],
  [
    'j1-fruit-pictures',
    'data',
    { ncert: 13, haryana: 14 },
    n => {
      const mangoes = given.pickedMangoes(n)
      // Relies on at least 2 mangoes. A negative difference would count as true below and be
      // worded as more mangoes.
      const more = mangoes - 2
      // A difference of 0 is falsy and picks the wording for equal rows; 3 mangoes give 1 and the
      // singular forms. Each phrase brings its own full stop, and the English ones start in lower
      // case, because they finish the last sentence of the solution.
      const [comparedHi, comparedEn] = more
        ? [
            `${counted(more, 'आम ज़्यादा है', 'आम ज़्यादा हैं')}। बराबर होते, तो अंतर 0 होता।`,
            `there ${more === 1 ? 'is 1 more mango' : `are ${more} more mangoes`}. Equal numbers would have a difference of 0.`,
          ]
        : [
            'आम और केले बराबर हैं। बराबर संख्याओं का अंतर 0 होता है।',
            'there are as many mangoes as bananas. Equal numbers have a difference of 0.',
          ]
      // The question asks about both outcomes, equal or more, whatever n is, so only the solution
      // changes with the comparison.
      return {
        question: [
          `चित्र में पंक्ति A में ${mangoes} आम हैं और पंक्ति B में 2 केले। हर फल के लिए एक बिंदु बनाएँ। आमों के बिंदु एक पंक्ति में और केलों के दूसरी पंक्ति में बनाएँ। कुल कितने फल हैं? क्या आम और केले बराबर हैं? अगर नहीं, तो आम कितने ज़्यादा हैं?`,
          `In the picture, row A shows ${mangoes} mangoes and row B shows 2 bananas. Draw a dot for each fruit: one row for the mangoes, one for the bananas. How many fruits are there in all? Are there as many mangoes as bananas? If not, how many more mangoes are there?`,
        ],
        solution: [
          `आमों की पंक्ति में ${mangoes} और केलों की पंक्ति में 2 बिंदु होंगे। कुल ${mangoes} + 2 = ${mangoes + 2} फल हैं। ${mangoes} − 2 = ${mangoes - 2}, यानी ${comparedHi}`,
          `The mangoes have a row of ${mangoes} dots, the bananas one of 2. In all there are ${mangoes} + 2 = ${mangoes + 2} fruits. ${mangoes} − 2 = ${mangoes - 2}, so ${comparedEn}`,
        ],
      }
    },
  ],
]
