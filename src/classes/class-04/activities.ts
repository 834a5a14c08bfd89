/*
 * Holds a table of practical tasks, each row giving an id, a kind, a running number and a function
 * that turns `n` into a question and its solution in Hindi and English. The functions work out
 * their quantities first and use them in question and solution alike, so the two agree in both
 * languages. Some also return `room`, sized from the same quantities where the drawing grows with
 * them. Many texts contain fixed numbers as well, and these have to be changed together in the
 * question, the solution and the formulas. The functions take no random source: variety comes from
 * `n`.
 */
import { counted } from '../../common/text'
import type { ActivityRow } from '../kit/activities'
import { clock } from '../kit/numbers'
import * as given from './givens'

// The chapters of a school's own book borrow most of these by their ids.

export const activities: readonly ActivityRow[] = [
  [
    'j4-circle-construction',
    'draw',
    1,
    n => {
      // The diameter AB is twice this value, so a radius of 3 gives 6 cm. The circle is as wide
      // and as high as its diameter, which is why `room` uses 2 × radius both ways.
      const radius = given.radius(n)
      return {
        room: [2 * radius, 2 * radius],
        question: [
          `केंद्र O लेकर ${radius} सेमी त्रिज्या का वृत्त बनाएँ। उसमें एक त्रिज्या OA और एक व्यास AB दिखाएँ। AB कितने सेमी लंबा है?`,
          `Draw a circle with centre O and a radius of ${radius} cm. Mark a radius OA and a diameter AB. How long is AB?`,
        ],
        solution: [
          `परकार को ${radius} सेमी खोलकर O से वृत्त बनाएँ, तो OA = ${radius} सेमी होगा। व्यास AB केंद्र O से होकर जाता है, इसलिए वह दो त्रिज्याओं OA और OB से मिलकर बनता है। AB = 2 × ${radius} = ${2 * radius} सेमी।`,
          `Open the compass to ${radius} cm and draw the circle from O, so OA = ${radius} cm. The diameter AB passes through the centre O, so it is made of two radii, OA and OB. AB = 2 × ${radius} = ${2 * radius} cm.`,
        ],
      }
    },
  ],
  [
    'j4-grid-location',
    'draw',
    2,
    n => {
      // Cycles through 1 to 4, so O, one column further right, is at most in column 5 and stays on
      // the 5 × 5 grid. The row is fixed: 2 + 2 = 4. With `n` = 6, X is in column 3 and O in
      // column 4.
      const column = (n % 4) + 1
      return {
        room: [5, 5],
        question: [
          `5 × 5 खानों की एक जाली बनाएँ। स्तंभ बाईं ओर से और पंक्तियाँ नीचे से गिनें। स्तंभ ${column} और पंक्ति 2 के खाने में X लिखें। X से 1 खाना दाईं ओर और 2 खाने ऊपर O लिखें। O किस स्तंभ और किस पंक्ति में है?`,
          `Draw a grid of 5 × 5 squares. Count the columns from the left and the rows from the bottom. Write X in column ${column}, row 2. Write O 1 square to the right of X and 2 squares up. In which column and row is O?`,
        ],
        solution: [
          `X स्तंभ ${column} और पंक्ति 2 में है। O का स्तंभ ${column} + 1 = ${column + 1} और पंक्ति 2 + 2 = 4 है। स्तंभ बाएँ किनारे से और पंक्तियाँ नीचे के किनारे से गिनकर जाँचें।`,
          `X is in column ${column}, row 2. For O, the column is ${column} + 1 = ${column + 1} and the row is 2 + 2 = 4. Check by counting the columns from the left edge and the rows from the bottom edge.`,
        ],
      }
    },
  ],
  [
    'j4-matchstick-pattern',
    'reasoning',
    3,
    n => {
      // Cycles through 2 to 6 squares, so the formula in the solution, which counts the squares
      // after the first, has at least one to count.
      const squares = (n % 5) + 2
      // One stick begins the row and every square adds 3. This equals the 4 + 3 × (squares − 1) of
      // the solution: 5 squares take 3 × 5 + 1 = 16, and also 4 + 3 × 4 = 16.
      const sticks = 3 * squares + 1
      return {
        room: [8, 1],
        question: [
          `माचिस की तीलियों से एक पंक्ति में जुड़े हुए वर्ग बनाने हैं। पहले वर्ग में 4 तीलियाँ लगती हैं और हर नए वर्ग में 3 और। पहले 3 चित्र बनाएँ। ${squares} वर्गों में कितनी तीलियाँ लगेंगी? अपना नियम समझाएँ।`,
          `You make squares in a row from matchsticks, each joined to the one before. The first square takes 4 sticks, and every new square takes 3 more. Draw the first 3 patterns. How many sticks do ${squares} squares take? Explain your rule.`,
        ],
        solution: [
          `पहले 3 चित्रों में 4, 7 और 10 तीलियाँ लगेंगी। हर नए वर्ग की एक भुजा पिछले वर्ग की ही होती है, इसलिए केवल 3 नई तीलियाँ लगती हैं। ${squares} वर्गों में 4 + 3 × ${squares - 1} = ${sticks} तीलियाँ लगेंगी।`,
          `The first 3 patterns take 4, 7 and 10 sticks. A new square shares one side with the square before it, so it takes only 3 new sticks. For ${squares} squares that makes 4 + 3 × ${squares - 1} = ${sticks} sticks.`,
        ],
      }
    },
  ],
  [
    'j4-thousand-expanded',
    'calculate',
    4,
    n => {
      // Goes from 1000 to 8000 and then starts over, so adding 304 gives a four-digit number: `n`
      // = 7 makes 8304 and `n` = 8 makes 1304. The 304 fixes the other digits, so the 3 is worth
      // 300 and the tens place is empty for every `n`. The solution relies on both.
      const thousands = 1000 * ((n % 8) + 1)
      return {
        question: [
          `${thousands + 304} को स्थानीय मान की तालिका में और विस्तारित रूप में लिखें। अगर सैकड़े के स्थान का अंक 3 दहाई के स्थान पर आ जाए, तो उसका मान कितना हो जाएगा?`,
          `Write ${thousands + 304} in a place-value table and in expanded form. How does the value of the 3 in the hundreds place change if it moves to the tens place?`,
        ],
        solution: [
          `${thousands + 304} = ${thousands} + 300 + 0 + 4। तालिका में हज़ार के नीचे ${thousands / 1000}, सैकड़े के नीचे 3, दहाई के नीचे 0 और इकाई के नीचे 4 आएगा। सैकड़े के स्थान पर 3 का मान 300 है और दहाई के स्थान पर 30, यानी उसका दसवाँ भाग।`,
          `${thousands + 304} = ${thousands} + 300 + 0 + 4. The table has ${thousands / 1000} under thousands, 3 under hundreds, 0 under tens and 4 under ones. In the hundreds place the 3 is worth 300, in the tens place only 30. That is a tenth as much.`,
        ],
      }
    },
  ],
  [
    'j4-fraction-strip',
    'draw',
    5,
    n => {
      // The number of large parts, 3 to 5. It is chosen first and the small parts are derived from
      // it, so the coloured piece comes out as a fraction with 1 on top.
      const larger = (n % 3) + 3
      // Twice the large parts, so joining in pairs leaves no part over, and the 2 coloured parts
      // at the left end become exactly one large part. With `n` = 4 there are 8 small and 4 large
      // parts: 2/8 = 1/4.
      const parts = 2 * larger
      return {
        question: [
          `एक पट्टी को ${parts} बराबर भागों में बाँटें और पहले 2 भागों में रंग भरें। अब बाईं ओर से दो-दो भाग जोड़कर बड़े भाग बनाएँ। पट्टी का कितना हिस्सा रंगा हुआ है? इसे भिन्न में लिखें: पहले छोटे भाग गिनकर, फिर बड़े भाग गिनकर।`,
          `Divide a strip into ${parts} equal parts and colour the first 2. Now join the parts in pairs, starting from the left, to make larger parts. What fraction of the strip is coloured? Write it first by counting the small parts, then by counting the large ones.`,
        ],
        solution: [
          `छोटे भाग गिनें, तो ${parts} में से 2 भाग रंगे हुए हैं, यानी 2/${parts}। जोड़ने पर ${larger} बराबर बड़े भाग बनते हैं और उनमें से 1 रंगा हुआ है, यानी 1/${larger}। रंगा हुआ हिस्सा वही है, इसलिए 2/${parts} = 1/${larger}।`,
          `2 of the ${parts} small parts are coloured: 2/${parts}. Joining gives ${larger} equal large parts, and 1 of them is coloured: 1/${larger}. The coloured piece has not changed, so 2/${parts} = 1/${larger}.`,
        ],
      }
    },
  ],
  [
    'j4-mixed-length',
    'word',
    6,
    n => {
      // The 40 cm is less than the 75 cm cut off, so a whole metre has to be broken up. That is
      // what makes the change to centimetres useful.
      const rope = 100 * n + 40
      // Equals 100 × (n − 1) + 65, which is why the solution can write `n - 1` metres and a fixed
      // 65 cm. For `n` = 3: 340 − 75 = 265 cm, or 2 m 65 cm. Changing the 40 or the 75 changes
      // that 65 too. `n` must be at least 1, or the rope is shorter than the piece.
      const left = rope - 75
      return {
        question: [
          `एक रस्सी ${n} मीटर 40 सेमी लंबी है। उसमें से 75 सेमी का टुकड़ा काटा गया। बची हुई रस्सी की लंबाई पहले सेमी में और फिर मीटर और सेमी में लिखें।`,
          `A rope is ${n} m 40 cm long. A piece of 75 cm is cut off. Find the length that is left, first in centimetres and then in metres and centimetres.`,
        ],
        solution: [
          `1 मीटर = 100 सेमी, इसलिए रस्सी ${100 * n} + 40 = ${rope} सेमी लंबी है। ${rope} − 75 = ${left} सेमी रस्सी बची। ${left} सेमी = ${n - 1} मीटर 65 सेमी।`,
          `1 m = 100 cm, so the rope is ${100 * n} + 40 = ${rope} cm long. ${rope} − 75 = ${left} cm is left. ${left} cm = ${n - 1} m 65 cm.`,
        ],
      }
    },
  ],
  [
    'j4-village-budget',
    'word',
    7,
    n => {
      // One broom and one bin cost 35 + 45 = 80 together, while the fund grows by 100 for each
      // pair, so 20 × n rupees are left and the money suffices for any positive `n`. With `n` = 4:
      // 140 + 180 = 320 out of 400 leaves 80.
      const [fund, brooms, bins] = [100 * n, 35 * n, 45 * n]
      return {
        room: [8, 2],
        question: [
          `गाँव की सफ़ाई के लिए ₹${fund} हैं। ${n} झाड़ू और ${n} कूड़ेदान खरीदने हैं। एक झाड़ू ₹35 की और एक कूड़ेदान ₹45 का है। खर्च की एक तालिका बनाएँ और बताएँ कि कितने रुपये बचेंगे।`,
          `A village has ₹${fund} for cleaning. It buys ${n} brooms at ₹35 each and ${n} bins at ₹45 each. Make a table of the costs and find how much money is left.`,
        ],
        solution: [
          `झाड़ू: ${n} × 35 = ₹${brooms}। कूड़ेदान: ${n} × 45 = ₹${bins}। कुल खर्च: ${brooms} + ${bins} = ₹${brooms + bins}। बचे: ${fund} − ${brooms + bins} = ₹${fund - brooms - bins}।`,
          `Brooms: ${n} × 35 = ₹${brooms}. Bins: ${n} × 45 = ₹${bins}. Total: ${brooms} + ${bins} = ₹${brooms + bins}. Left: ${fund} − ${brooms + bins} = ₹${fund - brooms - bins}.`,
        ],
      }
    },
  ],
  [
    'j4-mass-repacking',
    'word',
    8,
    n => {
      // Both 1000 and 750 are multiples of 250, so the packets come out even, as the "remainder 0"
      // in the solution states. For `n` = 2: 2000 − 750 = 1250 g, and 1250 / 250 = 5 packets.
      // Another amount of cooked rice must also be a multiple of 250.
      const left = 1000 * n - 750
      return {
        question: [
          `घर में ${n} किग्रा चावल हैं। 750 ग्राम चावल पका लिए गए। बचे हुए चावल 250-250 ग्राम के पैकेटों में भरने हैं। कितने पूरे पैकेट भरेंगे?`,
          `There are ${n} kg of rice. 750 g of it is cooked. The rest is packed into packets of 250 g. How many full packets are there?`,
        ],
        solution: [
          `${n} किग्रा = ${1000 * n} ग्राम। ${1000 * n} − 750 = ${left} ग्राम चावल बचे। ${left} ÷ 250 = ${left / 250} और शेषफल 0 है, इसलिए ${left / 250} पूरे पैकेट भरेंगे और चावल नहीं बचेंगे।`,
          `${n} kg = ${1000 * n} g. ${1000 * n} − 750 = ${left} g is left. ${left} ÷ 250 = ${left / 250} with remainder 0, so there are ${left / 250} full packets and no rice is left over.`,
        ],
      }
    },
  ],
  [
    'j4-sharing-remainder',
    'word',
    9,
    n => {
      // Built backwards from the answer: the quotient is `n` and the remainder is 2, which is
      // below 5. With `n` = 6 there are 32 stickers, 6 for each child and 2 left over. The added
      // number must stay under 5 for the last sentence of the solution to hold.
      const stickers = 5 * n + 2
      return {
        question: [
          `${stickers} स्टिकर 5 बच्चों में बराबर-बराबर बाँटने हैं। हर बच्चे को कितने स्टिकर मिलेंगे और कितने बचेंगे? गुणा करके और शेषफल जोड़कर अपना उत्तर जाँचें।`,
          `Share ${stickers} stickers equally among 5 children. How many does each child get, and how many are left over? Check your answer by multiplying and adding the remainder.`,
        ],
        solution: [
          `${stickers} ÷ 5 में भागफल ${n} और शेषफल 2 है। हर बच्चे को ${n} स्टिकर मिलेंगे और 2 बचेंगे। जाँच: 5 × ${n} + 2 = ${stickers}। शेषफल 2 भाजक 5 से छोटा है, इसलिए और स्टिकर बराबर नहीं बँट सकते।`,
          `${stickers} ÷ 5 gives ${n}, remainder 2. Each child gets ${n} stickers and 2 are left over. Check: 5 × ${n} + 2 = ${stickers}. The remainder 2 is smaller than the divisor 5, so no more can be shared equally.`,
        ],
      }
    },
  ],
  [
    'j4-wildlife-table',
    'data',
    10,
    n => {
      // The elephants outnumber the two cats together by (120 + n) − (80 + 2n) = 40 − n, so `n`
      // has to stay below 40 for the question "how many more" to make sense.
      const [elephants, tigers, leopards] = [120 + n, 30 + n, 50 + n]
      // Used for both the total and the difference. With `n` = 5 the cats are 35 + 55 = 90, so
      // there are 125 + 90 = 215 animals and 125 − 90 = 35 more elephants.
      const cats = tigers + leopards
      return {
        room: [8, 2],
        question: [
          `मान लें कि एक जंगल में ${elephants} हाथी, ${tigers} बाघ और ${leopards} तेंदुए हैं। इन्हें एक तालिका में लिखें। कुल कितने जानवर हैं? हाथियों की संख्या बाघों और तेंदुओं की कुल संख्या से कितनी ज़्यादा है?`,
          `Suppose a forest has ${elephants} elephants, ${tigers} tigers and ${leopards} leopards. Write them in a table. How many animals are there in all? How many more elephants are there than tigers and leopards together?`,
        ],
        solution: [
          `बाघ और तेंदुए: ${tigers} + ${leopards} = ${cats}। कुल जानवर: ${elephants} + ${cats} = ${elephants + cats}। अंतर: ${elephants} − ${cats} = ${elephants - cats}, इसलिए हाथी ${elephants - cats} ज़्यादा हैं। ये संख्याएँ केवल अभ्यास के लिए हैं, किसी असली जंगल की नहीं।`,
          `Tigers and leopards: ${tigers} + ${leopards} = ${cats}. All animals: ${elephants} + ${cats} = ${elephants + cats}. Difference: ${elephants} − ${cats} = ${elephants - cats}, so there are ${elephants - cats} more elephants. These numbers are made up for practice; they are not from a real forest.`,
        ],
      }
    },
  ],
  [
    'j4-mirror-design',
    'draw',
    11,
    n => {
      // The distance from P to the line. The image is as far on the other side, so the answer and
      // the width in `room` are both twice this: 3 squares away makes 6 from P to P′. `counted`
      // picks the singular or plural word for the distance.
      const away = given.fromMirror(n)
      return {
        room: [2 * away, 1, 'squared'],
        question: [
          `खानों वाले कागज़ पर एक खड़ी दर्पण रेखा खींचें। रेखा से ${counted(away, 'खाना', 'खाने')} बाईं ओर बिंदु P लगाएँ। P का प्रतिबिंब P′ बनाएँ। P से P′ तक कितने खाने हैं?`,
          `Draw an upright mirror line on squared paper. Mark a point P ${counted(away, 'square', 'squares')} to its left. Draw its image P′. How many squares is it from P to P′?`,
        ],
        solution: [
          `बिंदु और उसका प्रतिबिंब दर्पण रेखा से बराबर दूरी पर होते हैं। इसलिए P′ भी रेखा से ${counted(away, 'खाना', 'खाने')} दूर होगा, पर दाईं ओर और P की ही ऊँचाई पर। P से P′ तक ${away} + ${away} = ${2 * away} खाने हैं।`,
          `A point and its image are equally far from the mirror line. So P′ is ${counted(away, 'square', 'squares')} from the line too, but to its right, at the same height as P. From P to P′ it is ${away} + ${away} = ${2 * away} squares.`,
        ],
      }
    },
  ],
  [
    'j4-time-interval',
    'calculate',
    12,
    n => {
      // `n` is the starting hour. Practice runs from 40 past to 15 past the next hour, as 40 + 35
      // = 75 = 60 + 15; with `n` = 4 that is 4:40 to 5:15. The 35, 75 and 15 are also written out
      // in the texts, so neither time can be changed here alone.
      const [start, end] = [clock(n, 40), clock(n + 1, 15)]
      return {
        question: [
          `खेल का अभ्यास ${start} बजे शुरू हुआ और 35 मिनट चला। वह कितने बजे समाप्त हुआ? जब मिनट 60 हो जाते हैं, तब क्या होता है?`,
          `Sports practice starts at ${start} and lasts 35 minutes. When does it end? What happens when the minutes reach 60?`,
        ],
        solution: [
          `40 + 35 = 75 मिनट। 60 मिनट का 1 घंटा होता है, इसलिए 75 मिनट = 1 घंटा 15 मिनट। घंटे में 1 जुड़ जाता है और अभ्यास ${end} बजे समाप्त होता है।`,
          `40 + 35 = 75 minutes. 60 minutes make 1 hour, so 75 minutes = 1 hour 15 minutes. The hour goes up by 1, and practice ends at ${end}.`,
        ],
      }
    },
  ],
  [
    'j4-museum-tickets',
    'word',
    13,
    n => {
      // The children pay 45 × n and the two adults 80, so the change is 100n − 45n − 80 = 55n −
      // 80. That is above 0 only from `n` = 2 on.
      const [children, paid] = [3 * n, 100 * n]
      // Covers the children only; the 80 for the adults is added wherever the total is shown. With
      // `n` = 2, 6 children cost 90, the total is 170, and 30 comes back from 200.
      const cost = 15 * children
      return {
        question: [
          `संग्रहालय में बच्चे का टिकट ₹15 का और बड़े का टिकट ₹40 का है। ${children} बच्चे और 2 बड़े लोग संग्रहालय गए। उन्होंने ₹${paid} दिए। कितने रुपये वापस मिलेंगे?`,
          `A museum ticket costs ₹15 for a child and ₹40 for an adult. ${children} children and 2 adults go in and pay with ₹${paid}. How much money do they get back?`,
        ],
        solution: [
          `बच्चों के टिकट: ${children} × 15 = ₹${cost}। बड़ों के टिकट: 2 × 40 = ₹80। कुल: ${cost} + 80 = ₹${cost + 80}। वापस मिलेंगे: ${paid} − ${cost + 80} = ₹${paid - cost - 80}।`,
          `Children: ${children} × 15 = ₹${cost}. Adults: 2 × 40 = ₹80. Total: ${cost} + 80 = ₹${cost + 80}. They get back ${paid} − ${cost + 80} = ₹${paid - cost - 80}.`,
        ],
      }
    },
  ],
  [
    'j4-bar-chart',
    'data',
    14,
    n => {
      // All three are even, so at 2 children to a square the bars have whole heights of n, n + 2
      // and n + 1 squares. The bus bar is the tallest, so `bus / 2` sets the height in `room`, and
      // it beats walking by 2 squares, or 4 children, for every `n`. With `n` = 3 the counts 6, 10
      // and 8 give bars of 3, 5 and 4.
      const [walking, bus, bicycle] = [2 * n, 2 * n + 4, 2 * n + 2]
      return {
        room: [7, bus / 2, 'squared'],
        question: [
          `${walking} बच्चे पैदल (A), ${bus} बस से (B) और ${bicycle} साइकिल से (C) स्कूल आते हैं। इनका दंड आलेख बनाएँ, जिसमें 1 खाना 2 बच्चों को दिखाए। सबसे ऊँचा दंड सबसे छोटे दंड से कितने बच्चे ज़्यादा दिखाता है?`,
          `${walking} children walk to school (A), ${bus} come by bus (B) and ${bicycle} by bicycle (C). Draw a bar chart in which 1 square stands for 2 children. How many more children does the tallest bar show than the shortest?`,
        ],
        solution: [
          `पैदल का दंड ${walking / 2}, बस का ${bus / 2} और साइकिल का ${bicycle / 2} खाने ऊँचा होगा। बस और पैदल के दंडों में ${bus / 2} − ${walking / 2} = 2 खानों का अंतर है, यानी 2 × 2 = 4 बच्चों का। आलेख पर साधनों के नाम और पैमाना भी लिखें।`,
          `The bars are ${walking / 2} squares high for walking, ${bus / 2} for the bus and ${bicycle / 2} for the bicycle. The bus bar is ${bus / 2} − ${walking / 2} = 2 squares higher than the walking bar, which means 2 × 2 = 4 children. Name the bars and write the scale on the chart.`,
        ],
      }
    },
  ],
]
