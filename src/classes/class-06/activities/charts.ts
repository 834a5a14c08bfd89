/*
 * Builds activities on tables, bar charts and pictographs. The counts are simple multiples or sums
 * of n, picked so that bars and symbols come out in whole units and the ranking stays known. The
 * survey also asks favourite for a sentence that fits its sample data, because the leading game
 * there changes with n. Fixed numbers in the solutions depend on these formulas.
 */
import type { Pair } from '../../../common/text'
import type { ActivityRow } from '../../kit/activities'

export const booksLent: ActivityRow = [
  'm6-tally-bar',
  'data',
  4,
  n => {
    // All three counts are even, so at 2 books a square the bars have whole heights of n, n + 2
    // and n − 1. For n = 5 the counts are 10, 14 and 8 with bars of 5, 7 and 4 squares. Tuesday
    // always leads and Wednesday is always lowest, 6 apart, and the total is 6n + 2 = 32.
    // Wednesday needs n of at least 2 to have a bar at all.
    const [monday, tuesday, wednesday] = [2 * n, 2 * n + 4, 2 * n - 2]
    // The second entry of room follows the tallest bar, Tuesday's, counted in squares.
    return {
      room: [7, tuesday / 2, 'squared'],
      question: [
        `पुस्तकालय से सोमवार को ${monday}, मंगलवार को ${tuesday} और बुधवार को ${wednesday} किताबें ली गईं। बारंबारता सारणी बनाएँ। फिर बराबर चौड़ाई के दंडों वाला आलेख बनाएँ, जिसमें 1 खाना 2 किताबें दिखाए। कुल कितनी किताबें ली गईं? सबसे बड़ी और सबसे छोटी संख्या का अंतर कितना है?`,
        `A library lent ${monday} books on Monday, ${tuesday} on Tuesday and ${wednesday} on Wednesday. Make a frequency table. Then draw a chart with bars of equal width, in which 1 square stands for 2 books. How many books were lent in all? What is the difference between the largest and the smallest number?`,
      ],
      solution: [
        `सारणी में सोमवार के सामने ${monday}, मंगलवार के सामने ${tuesday} और बुधवार के सामने ${wednesday} लिखें। 1 खाना 2 किताबें दिखाता है, इसलिए दंडों की ऊँचाई खानों में ${monday / 2}, ${tuesday / 2} और ${wednesday / 2} होगी। आलेख पर दिनों के नाम, किताबों की संख्या और पैमाना भी लिखें। कुल ${monday} + ${tuesday} + ${wednesday} = ${6 * n + 2} किताबें ली गईं। मंगलवार की संख्या सबसे बड़ी और बुधवार की सबसे छोटी है। अंतर ${tuesday} − ${wednesday} = 6 किताबों का है।`,
        `The table has Monday ${monday}, Tuesday ${tuesday} and Wednesday ${wednesday}. 1 square stands for 2 books, so the heights of the bars in squares are ${monday / 2}, ${tuesday / 2} and ${wednesday / 2}. Write the days, the numbers of books and the scale on your chart. In all ${monday} + ${tuesday} + ${wednesday} = ${6 * n + 2} books were lent. Tuesday has the largest number and Wednesday the smallest. The difference is ${tuesday} − ${wednesday} = 6 books.`,
      ],
    }
  },
]

export const unfairPictures: ActivityRow = [
  'm6-misleading-pictograph',
  'case',
  4,
  n => {
    // The second shop sells twice as much as the first, and the scale is half the first count, so
    // the fair chart always needs 2 and 4 trees. With n = 5 that is 20 and 40 plants at 10 a tree.
    // n must not be 0, as the solution divides by the scale. The misleading tree doubles in both
    // directions and so covers 4 times the area.
    const [first, second, perTree] = [4 * n, 8 * n, 2 * n]
    return {
      room: [8, 2],
      question: [
        `एक दुकान ने ${first} पौधे बेचे और दूसरी ने ${second} पौधे। चित्रालेख में पहली दुकान के लिए एक छोटा पेड़ है। दूसरी के लिए एक पेड़ है जो 2 गुना ऊँचा और 2 गुना चौड़ा है। इस चित्र से क्या गलतफ़हमी होती है? सही चित्रालेख बनाएँ, जिसमें हर पेड़ एक ही नाप का हो और 1 पेड़ ${perTree} पौधे दिखाए।`,
        `One shop sold ${first} plants and another sold ${second}. A pictograph shows one small tree for the first shop. For the second it shows one tree that is 2 times as high and 2 times as wide. Why is this misleading? Draw a fair pictograph with trees of the same size, in which 1 tree stands for ${perTree} plants.`,
      ],
      solution: [
        `दूसरी दुकान ने केवल 2 गुने पौधे बेचे, पर उसका पेड़ 2 × 2 = 4 गुनी जगह घेरता है। देखने वाले को लगता है कि बिक्री 4 गुनी हुई। सही चित्रालेख में सभी पेड़ एक नाप के होते हैं: पहली दुकान के लिए ${first} ÷ ${perTree} = 2 पेड़ और दूसरी के लिए ${second} ÷ ${perTree} = 4 पेड़। साथ में पैमाना भी लिखें।`,
        `The second shop sold only 2 times as many plants, but its tree covers 2 × 2 = 4 times the area. It looks as if the shop sold 4 times as many. In a fair pictograph all trees have the same size: ${first} ÷ ${perTree} = 2 trees for the first shop and ${second} ÷ ${perTree} = 4 trees for the second. Write the scale beside it.`,
      ],
    }
  },
]

/**
 * Compares the cricket count with the 3 children who chose kabaddi in the sample answer of survey.
 * That 3 is written out in both places and must change in both. Football, with 1 vote, can never
 * lead, so it needs no case.
 */
const favourite = (cricket: number): Pair => {
  if (cricket > 3) return ['सबसे लोकप्रिय खेल क्रिकेट है।', 'Cricket is the most popular game.']
  if (cricket < 3) return ['सबसे लोकप्रिय खेल कबड्डी है।', 'Kabaddi is the most popular game.']
  // Reached only at exactly 3, where the two games tie and neither may be called the most popular.
  return ['क्रिकेट और कबड्डी बराबर लोकप्रिय हैं।', 'Cricket and kabaddi are equally popular.']
}

export const survey: ActivityRow = [
  'm6-survey-plan',
  'data',
  4,
  n => {
    // The sample data is n for cricket, 3 for kabaddi and 1 for football, which gives the n + 4
    // children of the question. For n = 2 there are 6 children and kabaddi leads; for n = 6 there
    // are 10 and cricket leads. The Hindi sentence continues a clause in the solution, while the
    // English one stands alone.
    const [favouriteHi, favouriteEn] = favourite(n)
    return {
      room: [8, 2],
      question: [
        `मान लें कि आपने ${n + 4} बच्चों से उनका पसंदीदा खेल पूछा। 3 खेलों की एक सारणी बनाएँ और मिलान चिह्नों से हर बच्चे का उत्तर एक बार गिनें। सबसे लोकप्रिय खेल कौन-सा है? क्या इतने कम बच्चों से पूछकर पूरे शहर की पसंद बता सकते हैं?`,
        `Imagine that you ask ${n + 4} children which game they like best. Make a table with 3 games and count each answer once with tally marks. Which game is the most popular? Can so few children tell you what a whole city likes?`,
      ],
      solution: [
        `एक संभव उत्तर: क्रिकेट ${n}, कबड्डी 3 और फ़ुटबॉल 1, कुल ${n} + 3 + 1 = ${n + 4} बच्चे। मिलान चिह्न 5-5 के समूहों में लगाएँ। इस सारणी में ${favouriteHi} आपकी सारणी अलग हो सकती है। इतने कम बच्चों की पसंद पूरे शहर की पसंद नहीं बताती। शायद वे सब एक ही स्कूल के हों।`,
        `One possible answer: cricket ${n}, kabaddi 3 and football 1, together ${n} + 3 + 1 = ${n + 4} children. Group the tally marks in 5s. ${favouriteEn} Your table may be different. So few children cannot tell you what a whole city likes. Perhaps they all go to the same school.`,
      ],
    }
  },
]
