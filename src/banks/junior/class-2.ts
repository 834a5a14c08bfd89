/*
 * Builds the class 2 list of maths topics, where an entry pairs fixed teaching text with a make
 * function that turns the random source r into a question. Many make functions follow one path:
 * draw small numbers within chosen ranges, derive the answer from them, then put the same values
 * into the question and its worked explanation, Hindi first and English second. The other topics
 * hand r to shared helpers, or use a function that identify builds from a fixed set of questions
 * while this module loads. The ranges carry much of the correctness, since they guarantee a carry,
 * an exchange or an exact division without any later check. Calls of the form r(low, high) are
 * read here as including both ends, which the r(0, 1) choice near the end depends on.
 */
import { pick } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { clock } from '../numbers'
import { rupees } from '../units'
import { identify, nquiz, numberQuiz, quiz } from './frame'
import { flatNames } from './names'
import { groupMeasure, groupTable, solids, weekdays } from './shared'

/**
 * Names are taken by position, so flatNames has to keep circle, triangle, square and rectangle as
 * its first four entries in that order. A reordering there would attach the wrong shape to the
 * answers of the footprint topic, and the types would not necessarily reveal it.
 */
const [circle, triangle, square, rectangle] = flatNames

/**
 * These four pairs serve both as the choices and as the answers of the lines topic. Sharing one
 * constant keeps an answer identical to its choice in both languages, so a wording change belongs
 * here and not in the individual questions.
 */
const vertical: Pair = ['खड़ी', 'vertical']
const horizontal: Pair = ['आड़ी', 'horizontal']
const slanting: Pair = ['तिरछी', 'slanting']
const curved: Pair = ['वक्र', 'curved']

/** February is left out: its length changes. */
const months: readonly (readonly [name: Pair, days: number])[] = [
  [['जनवरी', 'January'], 31],
  [['मार्च', 'March'], 31],
  [['अप्रैल', 'April'], 30],
  [['मई', 'May'], 31],
  [['जून', 'June'], 30],
  [['जुलाई', 'July'], 31],
  [['अगस्त', 'August'], 31],
  [['सितंबर', 'September'], 30],
  [['अक्टूबर', 'October'], 31],
  [['नवंबर', 'November'], 30],
  [['दिसंबर', 'December'], 31],
]

/**
 * Words a split into tens and ones without normalising it: ones may be 10 or more. The subtraction
 * topic needs this, because 52 after an exchange must read as 4 tens and 12 ones and not turn back
 * into 5 tens and 2 ones. The Hindi nouns stay the same for any number, while the English ones go
 * through counted with a singular and a plural form.
 */
const tensAndOnes = (tens: number, ones: number): Pair => [
  `${tens} दहाई और ${ones} इकाई`,
  `${counted(tens, 'ten', 'tens')} and ${counted(ones, 'one', 'ones')}`,
]

/**
 * Entries share one shape: id, name, rule and tip are fixed, and make produces the question. Where
 * a topic calls numberQuiz, it supplies its own wrong values after the answer; the calls to nquiz
 * pass only the question, the answer, the explanation and sometimes a unit. Text pairs must stay
 * in Hindi, English order, since code here reads index 0 as Hindi and index 1 as English.
 */
export const class2: readonly Topic[] = [
  {
    id: 'g2-place',
    name: ['दहाई का मान', 'Value of the tens'],
    rule: ['दो अंकों की संख्या = दहाई × 10 + इकाई', 'Two-digit number = tens × 10 + ones'],
    tip: ['बायाँ अंक देखें और दस-दस के उतने समूह गिनें।', 'Look at the left digit and count that many groups of ten.'],
    // Asks for the value of the tens digit, not the digit itself: in 47 the answer is 40, and the
    // wrong values are 4, 7, 47 and 48. Starting ones at 1 matters, because with 0 the whole
    // number would equal the answer. If both digits match, as in 44, two wrong values coincide at
    // 4, but 44 and 45 still give three different ones. Starting tens at 2 suits the plural
    // wording of the explanation.
    make(r) {
      const tens = r(2, 9)
      const ones = r(1, 9)
      const number = 10 * tens + ones
      return numberQuiz(
        [
          `लॉकर नंबर ${number} में दहाई के अंक का मान कितना है?`,
          `In locker number ${number}, what is the value of the tens digit?`,
        ],
        10 * tens,
        [tens, ones, number, number + 1],
        [
          `${number} में ${tens} दहाई हैं। ${tens} × 10 = ${10 * tens}।`,
          `There are ${tens} tens in ${number}. So ${tens} × 10 = ${10 * tens}.`,
        ],
      )
    },
  },
  {
    id: 'g2-add-carry',
    name: ['नई दहाई बनाकर जोड़ें', 'Add and make a ten'],
    rule: [
      'इकाइयाँ 10 या अधिक हों, तो 10 इकाई से 1 नई दहाई बनाएँ।',
      'When there are 10 or more ones, make 1 new ten from 10 of them.',
    ],
    tip: [
      'पहले इकाइयाँ जोड़ें, फिर नई दहाई को बाकी दहाइयों में मिलाएँ।',
      'Add the ones first, then join the new ten to the other tens.',
    ],
    // Builds an addition that must make a new ten. With tens 3, ones 7 and more 6, the question is
    // 37 + 6, the ones come to 13, and the answer is 43. The wrong values are then 33, which
    // forgets the new ten, 44, which is one too many, and 31, which subtracts.
    make(r) {
      const tens = r(1, 6)
      const ones = r(5, 9)
      // The lower bound forces the carry: with ones at 7, more is at least 3, so the ones reach 10
      // or more. The upper bound keeps the added number to a single digit, so together runs from
      // 10 to 18 and yields exactly one new ten.
      const more = r(10 - ones, 9)
      const a = 10 * tens + ones
      const sum = a + more
      const together = ones + more
      // The explanation uses two splits: first the ones alone, then the whole sum. For 37 + 6 they
      // are 1 ten and 3 ones, then 4 tens and 3 ones. Subtracting 10 in both is valid only because
      // together lies between 10 and 18. At exactly 10 the ones part is 0.
      const regrouped = tensAndOnes(1, together - 10)
      const result = tensAndOnes(tens + 1, together - 10)
      return numberQuiz(
        [
          `पहले ${a} टिकट बिके, फिर ${counted(more, 'टिकट और बिका', 'टिकट और बिके')}। कुल कितने टिकट बिके?`,
          `First ${a} tickets were sold, then ${more} more were sold. How many were sold in total?`,
        ],
        sum,
        [sum - 10, sum + 1, a - more],
        [
          `इकाइयाँ जोड़ें: ${ones} + ${more} = ${together}, यानी ${regrouped[0]}। अब ${result[0]} मिलकर ${sum} बनाती हैं।`,
          `Add the ones: ${ones} + ${more} = ${together}. That is ${regrouped[1]}. Now ${result[1]} make ${sum}.`,
        ],
      )
    },
  },
  {
    id: 'g2-sub-borrow',
    name: ['दहाई खोलकर घटाएँ', 'Exchange a ten and subtract'],
    rule: ['घटाने से पहले 1 दहाई खोलकर 10 इकाई बना लें।', 'Before you subtract, exchange 1 ten for 10 ones.'],
    tip: ['इकाइयाँ कम पड़ें, तो एक दहाई खोलें।', 'When there are too few ones, exchange a ten.'],
    // Builds a subtraction that needs an exchange. With tens 5, ones 2 and remove 7, the question
    // is 52 − 7 and the answer is 45. The wrong values are 59, which adds, 55, which forgets that
    // a ten was opened, and 44, which is one too few. Starting tens at 2 leaves at least one ten
    // after the exchange, so the explanation never speaks of 0 tens.
    make(r) {
      const tens = r(2, 8)
      const ones = r(0, 4)
      // Starting one above ones makes the subtraction impossible from the ones alone, so the
      // exchange described in the explanation is always needed. Since remove stops at 9, ones + 10
      // − remove stays between 1 and 9, a single digit.
      const remove = r(ones + 1, 9)
      const a = 10 * tens + ones
      const left = a - remove
      // Opening a ten changes the form and not the amount: 52 becomes 4 tens and 12 ones. The next
      // split takes remove from those ones only, 12 − 7 = 5, so the tens stay at 4 and the result
      // reads 45.
      const opened = tensAndOnes(tens - 1, ones + 10)
      const result = tensAndOnes(tens - 1, ones + 10 - remove)
      return numberQuiz(
        [
          `स्टेशन पर ${a} बोतलें हैं। ${counted(remove, 'बोतल', 'बोतलें')} बेचने के बाद कितनी बोतलें बचेंगी?`,
          `There are ${a} bottles at the station. After selling ${remove} bottles, how many remain?`,
        ],
        left,
        [a + remove, left + 10, left - 1],
        [
          `एक दहाई खोलें: ${a} में अब ${opened[0]} हैं। इकाइयाँ घटाएँ: ${ones + 10} − ${remove} = ${ones + 10 - remove}। अब ${result[0]} मिलकर ${left} बनाती हैं।`,
          `Exchange a ten: ${a} is now ${opened[1]}. Subtract the ones: ${ones + 10} − ${remove} = ${ones + 10 - remove}. Now ${result[1]} make ${left}.`,
        ],
      )
    },
  },
  {
    id: 'g2-equal-groups',
    name: ['डिब्बों में लड्डू', 'Laddus in boxes'],
    rule: ['समूहों की संख्या × हर समूह की चीज़ें = कुल चीज़ें', 'Number of groups × things in each group = total'],
    tip: [
      'समूह बराबर हों, तो बार-बार जोड़ने के बदले गुणा करें।',
      'When the groups are equal, multiply instead of adding again and again.',
    ],
    // Shows the same total as repeated addition and as a product. For 3 boxes of 4 laddus the
    // answer is 12; the wrong values are 7, from adding the two numbers, and 8 and 16, from
    // counting one box too few or too many.
    make(r) {
      const boxes = r(2, 5)
      const each = r(2, 5)
      const total = boxes * each
      // Repeats the size of a group once per box, so 3 boxes of 4 give "4 + 4 + 4". The roles must
      // not be swapped: the product would stay the same, but the sum would no longer describe the
      // boxes in the question. At least two boxes are needed for a plus sign to appear.
      const sum = Array(boxes).fill(each).join(' + ')
      return numberQuiz(
        [
          `${boxes} डिब्बे हैं। हर डिब्बे में ${each} लड्डू हैं। कुल कितने लड्डू हैं?`,
          `There are ${boxes} boxes with ${each} laddus in each. How many laddus are there altogether?`,
        ],
        total,
        [boxes + each, total - each, total + each],
        [`${sum} = ${boxes} × ${each} = ${total} लड्डू।`, `So ${sum} = ${boxes} × ${each} = ${total} laddus.`],
      )
    },
  },
  {
    id: 'g2-money',
    name: ['एक जैसे सिक्के', 'Coins of one kind'],
    rule: ['एक सिक्के का मान × सिक्कों की संख्या = कुल रुपये', 'Value of one coin × number of coins = rupees in all'],
    tip: [
      'सिक्के एक जैसे हों, तो हर सिक्के पर उसका मान जोड़ते हुए आगे गिनें।',
      'When the coins are equal, count on by the value of one coin.',
    ],
    // Uses coins of a single value, so counting on and multiplying agree. Four coins of 5 rupees
    // make 20, with wrong values 9, from adding the two numbers, and 15 and 25, one coin too few
    // or too many. Passing rupees as the last argument sets this call apart from the other
    // numberQuiz calls, which deal in plain numbers.
    make(r) {
      const coin = pick(r, [2, 5, 10])
      const coins = r(2, 6)
      const total = coin * coins
      // Lists the running total after each coin, such as 5, 10, 15, 20 for four coins of 5. The
      // index starts at 0, so without the + 1 the list would begin at 0 and stop one coin short of
      // the total.
      const jumps = Array.from({ length: coins }, (_, place) => coin * (place + 1)).join(', ')
      return numberQuiz(
        [
          `आपके पास ${coin} रुपये वाले ${coins} सिक्के हैं। कुल कितने रुपये हैं?`,
          `You have ${coins} coins worth ${coin} rupees each. How many rupees do you have?`,
        ],
        total,
        [coin + coins, total - coin, total + coin],
        [
          `हर सिक्के पर ${coin} जोड़ें: ${jumps}। कुल ${total} रुपये हैं।`,
          `Add ${coin} for each coin: ${jumps}. That makes ${total} rupees.`,
        ],
        rupees,
      )
    },
  },
  {
    id: 'g2-half',
    name: ['आधा-आधा बाँटें', 'Half for each'],
    rule: ['दो बराबर भाग करें, तो हर भाग आधा होता है।', 'When there are two equal parts, each part is half.'],
    tip: [
      'दोनों बच्चों को बारी-बारी से एक-एक बेर दें, जब तक सारे बेर न बँट जाएँ।',
      'Give each child one berry at a time until all are shared.',
    ],
    // Draws the half first and doubles it, so the berries always divide evenly. A half of 7 gives
    // 14 berries and the wrong values 14, 8 and 6. Starting at 2 keeps those values apart: with a
    // half of 1, the total and half + 1 would both be 2.
    make(r) {
      const half = r(2, 9)
      const total = 2 * half
      return numberQuiz(
        [
          `${total} बेर दो बच्चों में बराबर बाँटें। हर बच्चे को कितने बेर मिलेंगे?`,
          `Share ${total} berries equally between two children. How many will each get?`,
        ],
        half,
        [total, half + 1, half - 1],
        [
          `${half} + ${half} = ${total}। इसलिए हर बच्चे को ${half} बेर मिलेंगे।`,
          `We know that ${half} + ${half} = ${total}. So each child gets ${half} berries.`,
        ],
      )
    },
  },
  {
    id: 'g2-clock',
    name: ['घड़ी में पूरे घंटे', 'Full hours on the clock'],
    rule: [
      'बड़ी सुई 12 पर हो, तो ठीक उतने बजे होते हैं, जितने पर छोटी सुई है।',
      'When the long hand is at 12, it is exactly the hour that the short hand shows.',
    ],
    tip: [
      'पहले छोटी सुई देखें; बड़ी सुई के 12 पर पहुँचते ही नया घंटा शुरू होता है।',
      'Read the short hand first; a new hour begins when the long hand reaches 12.',
    ],
    // Stops at 11 so that hour + 1 is at most 12 and needs no wrapping. The hour before does wrap:
    // for 1 it becomes 12 and not 0. At hour 1 the wrong times are therefore half past 1, 2
    // o'clock and 12 o'clock. The options are clock values, so this topic calls quiz directly and
    // not a number version.
    make(r) {
      const hour = r(1, 11)
      const answer = clock(hour, 0)
      return quiz(
        [
          `स्टेशन की घड़ी में छोटी सुई ${hour} पर और बड़ी सुई 12 पर है। सही समय चुनें।`,
          `The short hand of the station clock is at ${hour} and the long hand is at 12. Choose the time.`,
        ],
        answer,
        [clock(hour, 30), clock(hour + 1, 0), clock(hour === 1 ? 12 : hour - 1, 0)],
        [
          `छोटी सुई घंटा दिखाती है: ${hour}। बड़ी सुई मिनट दिखाती है: 0। इसलिए समय ${answer} है।`,
          `The short hand shows the hour: ${hour}. The long hand shows the minutes: 0. So the time is ${answer}.`,
        ],
      )
    },
  },
  {
    id: 'g2-pattern',
    name: ['सीटों का पैटर्न', 'A pattern of seats'],
    rule: [
      'बराबर कदमों वाले पैटर्न में हर बार एक ही संख्या जुड़ती है।',
      'A pattern with equal steps adds the same number each time.',
    ],
    tip: ['देखें कि एक संख्या में कितना जोड़ने पर अगली संख्या मिलती है।', 'See how much you add to one number to get the next.'],
    // Shows three terms and asks for the fourth. With start 3 and step 5, the seats read 3, 8, 13
    // and the answer is 18; the wrong values are 17, 19 and 23, the last being one step too far.
    // Each step in the list is at least 2, which keeps next + step different from next + 1.
    make(r) {
      const step = pick(r, [2, 3, 5, 10])
      const start = r(1, 5)
      // The third term lies two steps after the start, not three, because the start itself is the
      // first term shown.
      const last = start + 2 * step
      const next = last + step
      const seats = `${start}, ${start + step}, ${last}, __`
      return numberQuiz(
        [
          `सीटों के नंबर इस पैटर्न में हैं: ${seats}। आगे कौन-सा नंबर आएगा?`,
          `The seat numbers follow this pattern: ${seats}. What comes next?`,
        ],
        next,
        [next - 1, next + 1, next + step],
        [`हर बार ${step} जोड़ें। ${last} + ${step} = ${next}।`, `Add ${step} each time. So ${last} + ${step} = ${next}.`],
      )
    },
  },
  {
    id: 'g2-solids',
    name: ['ठोस आकृतियाँ पहचानें', 'Name the solid'],
    rule: [
      'ठोस को उसके चपटे फलकों, वक्र सतहों और कोनों से पहचानते हैं।',
      'We know a solid by its flat faces, curved surfaces and corners.',
    ],
    tip: [
      'घर की कोई ऐसी चीज़ सोचें और मन में उसे घुमाकर देखें।',
      'Think of such a thing at home and turn it round in your mind.',
    ],
    make: solids,
  },
  {
    id: 'g2-footprint',
    name: ['छाप की आकृति', 'The shape of a print'],
    rule: ['चपटे फलक की छाप उसी फलक की आकृति दिखाती है।', 'The print of a flat face shows the shape of that face.'],
    tip: ['सोचें कि चीज़ का कौन-सा भाग कागज़ को छूता है।', 'Think which part of the thing touches the paper.'],
    make: identify(flatNames, [
      [
        [
          'बेलन के चपटे, गोल सिरे पर रंग लगाकर उसे कागज़ पर दबाएँ। कौन-सी आकृति छपेगी?',
          'Paint the flat round end of a cylinder and press it on paper. What shape does it print?',
        ],
        circle,
        ['बेलन का चपटा सिरा वृत्त होता है।', 'The flat end of a cylinder is a circle.'],
      ],
      [
        [
          'घन के एक फलक की छाप का सबसे सही नाम क्या है?',
          'What is the most precise name for the print of one face of a cube?',
        ],
        square,
        ['घन का हर फलक वर्ग होता है।', 'Every face of a cube is a square.'],
      ],
      [
        [
          'एक मुहर के छापने वाले फलक की तीन सीधी भुजाएँ हैं। उससे कौन-सी आकृति छपेगी?',
          'The face of a stamp has three straight sides. What shape does it print?',
        ],
        triangle,
        ['तीन सीधी भुजाओं वाली बंद आकृति त्रिभुज है।', 'A closed shape with three straight sides is a triangle.'],
      ],
      [
        [
          'ईंट के लंबे फलक की लंबाई उसकी चौड़ाई से अधिक है। उससे कौन-सी आकृति छपेगी?',
          'The long face of a brick is longer than it is wide. What shape does it print?',
        ],
        rectangle,
        ['ईंट का लंबा फलक आयत होता है।', 'The long face of a brick is a rectangle.'],
      ],
      [
        [
          'सिक्के की चपटी, गोल सतह को कागज़ पर दबाएँ। कौन-सी आकृति छपेगी?',
          'Press the flat round face of a coin on paper. What shape does it print?',
        ],
        circle,
        ['सिक्के की चपटी सतह वृत्त होती है।', 'The flat face of a coin is a circle.'],
      ],
    ]),
  },
  {
    id: 'g2-lines',
    name: ['रेखाएँ पहचानें', 'Kinds of lines'],
    rule: ['रेखा खड़ी, आड़ी, तिरछी या वक्र हो सकती है।', 'A line can be vertical, horizontal, slanting or curved.'],
    tip: [
      'हवा में उँगली से रेखा खींचें और देखें कि उँगली किधर जाती है।',
      'Draw the line in the air and see which way your finger goes.',
    ],
    make: identify(
      [vertical, horizontal, slanting, curved],
      [
        [
          [
            'एक सीधी रेखा नीचे से सीधे ऊपर जाती है। यह कैसी रेखा है?',
            'A straight line goes from the bottom straight up. What kind of line is it?',
          ],
          vertical,
          ['सीधे ऊपर जाने वाली रेखा खड़ी होती है।', 'A line that goes straight up is vertical.'],
        ],
        [
          [
            'एक सीधी रेखा बाईं ओर से सीधे दाईं ओर जाती है। यह कैसी रेखा है?',
            'A straight line goes from the left straight to the right. What kind of line is it?',
          ],
          horizontal,
          ['बाएँ से सीधे दाएँ जाने वाली रेखा आड़ी होती है।', 'A line that goes straight across is horizontal.'],
        ],
        [
          [
            'एक सीधी रेखा नीचे बाईं ओर से ऊपर दाईं ओर जाती है। यह कैसी रेखा है?',
            'A straight line goes from the lower left to the upper right. What kind of line is it?',
          ],
          slanting,
          [
            'रेखा दाईं ओर जाते हुए ऊपर भी चढ़ती है, इसलिए वह तिरछी है।',
            'The line climbs as it goes to the right, so it is slanting.',
          ],
        ],
        [
          ['एक रेखा इंद्रधनुष की तरह मुड़ी हुई है। यह कैसी रेखा है?', 'A line bends like a rainbow. What kind of line is it?'],
          curved,
          ['मुड़ी हुई रेखा वक्र होती है।', 'A line that bends is curved.'],
        ],
        [
          [
            'एक सीधी रेखा कागज़ के ऊपरी बाएँ कोने से निचले दाएँ कोने तक जाती है। यह कैसी रेखा है?',
            'A straight line goes from the upper left corner of a page to the lower right corner. What kind of line is it?',
          ],
          slanting,
          [
            'रेखा दाईं ओर जाते हुए नीचे भी उतरती है, इसलिए वह तिरछी है।',
            'The line goes down as it goes to the right, so it is slanting.',
          ],
        ],
      ],
    ),
  },
  {
    id: 'g2-measure',
    name: ['क्लिप, कप और बाट', 'Clips, cups and weights'],
    rule: [
      'पूरी लंबाई, वज़न या बर्तन में आने वाला पानी नापने के लिए एक ही इकाई बार-बार लें।',
      'Use one unit again and again to measure a whole length, a weight or how much a pot holds.',
    ],
    tip: ['न कोई इकाई छोड़ें, न किसी को दो बार गिनें।', 'Leave no unit out and count none twice.'],
    // The arrow fixes the second argument of groupMeasure at 16 and leaves r to be supplied on
    // each call. A helper that needs nothing but r, like solids above, can be assigned to make
    // directly.
    make: r => groupMeasure(r, 16),
  },
  {
    id: 'g2-share',
    name: ['मोतियों की मालाएँ', 'Strings of beads'],
    rule: ['कुल चीज़ें ÷ हर समूह की चीज़ें = समूहों की संख्या', 'Things in all ÷ things in each group = number of groups'],
    tip: ['एक-एक समूह अलग करें और समूह गिनते जाएँ।', 'Take out one group at a time and count the groups.'],
    // Works backwards from the answer: the total is the product of groups and size, so the
    // division leaves no remainder. Six strings of 4 beads give 24 beads, and 24 ÷ 4 = 6. Drawing
    // the total on its own would break the explanation, which states the multiplication as an
    // exact fact. At least two groups also suits the plural "strings".
    make(r) {
      const size = pick(r, [2, 3, 4, 5, 10])
      const groups = r(2, 8)
      const total = groups * size
      return nquiz(
        [
          `आपके पास ${total} मोती हैं। हर माला में ${size} मोती लगते हैं। कितनी पूरी मालाएँ बनेंगी?`,
          `You have ${total} beads. Each string needs ${size} beads. How many full strings can you make?`,
        ],
        groups,
        [
          `${size} × ${groups} = ${total}। इसलिए ${total} ÷ ${size} = ${groups} मालाएँ।`,
          `We know that ${size} × ${groups} = ${total}. So ${total} ÷ ${size} = ${groups} strings.`,
        ],
      )
    },
  },
  {
    id: 'g2-calendar',
    name: ['कौन-सा वार आएगा?', 'Which weekday comes?'],
    rule: [
      'सप्ताह में 7 दिन होते हैं। अगली तारीख को अगला वार आता है।',
      'A week has 7 days. The next date falls on the next weekday.',
    ],
    tip: ['कल से गिनना शुरू करें और हर दिन पर एक उँगली मोड़ें।', 'Start with tomorrow and fold one finger for each day.'],
    // Only the helper's second argument is set here; the question itself comes from weekdays, so
    // changes to its wording or dates belong there.
    make: r => weekdays(r, 7),
  },
  {
    id: 'g2-paise',
    name: ['रुपये और पैसे', 'Rupees and paise'],
    rule: ['100 पैसे = 1 रुपया', '100 paise = 1 rupee'],
    tip: ['पहले रुपयों को पैसों में बदलें।', 'Change the rupees into paise first.'],
    // Each coin value divides 100, so the number of tokens is whole for any number of rupees. For
    // ₹2 and tokens of 20 paise, 200 ÷ 20 = 10. A new value in the list must keep this property:
    // 15, for example, would give a fractional answer. The answers run from 2 (₹1 in 50s) to 60
    // (₹3 in 5s).
    make(r) {
      const coin = pick(r, [5, 10, 20, 25, 50])
      const money = r(1, 3)
      const paise = 100 * money
      const tokens = paise / coin
      return nquiz(
        [
          `गिनती के खेल में हर टोकन ${coin} पैसे का है। ₹${money} बनाने के लिए कितने टोकन चाहिए?`,
          `In a counting game, each token is worth ${coin} paise. How many tokens make ₹${money}?`,
        ],
        tokens,
        [
          `₹${money} = ${paise} पैसे। ${paise} ÷ ${coin} = ${tokens} टोकन।`,
          `We know that ₹${money} = ${paise} paise. So ${paise} ÷ ${coin} = ${tokens} tokens.`,
        ],
      )
    },
  },
  {
    id: 'g2-data',
    name: ['गेंदों का चार्ट', 'A chart of balls'],
    rule: ['हर समूह के चित्र अलग-अलग गिनें।', 'Count the pictures of each group separately.'],
    tip: ['जिस बच्चे के बारे में पूछा है, उसके नाम पर उँगली रखें।', 'Put a finger on the name of the child asked about.'],
    // The two pairs supply the Hindi and English wording for balls, and groupTable builds the
    // question around them.
    make: r => groupTable(r, ['गेंद', 'ball'], ['कितनी गेंदें', 'balls'], 1),
  },
  {
    id: 'g2-two-digits',
    name: ['दो अंकों का जोड़-घटाव', 'Add and subtract two-digit numbers'],
    rule: ['पहले दहाइयाँ जोड़ें या घटाएँ, फिर इकाइयाँ।', 'Add or subtract the tens first, then the ones.'],
    tip: ['दूसरी संख्या को दहाई और इकाई में बाँटें।', 'Split the second number into tens and ones.'],
    // One pair of numbers serves either an addition or a subtraction. For a = 38 and b = 26, the
    // first asks for 38 + 26 = 64 and the second for 64 − 26 = 38. Because the subtraction starts
    // from the sum, its answer is a and can't be negative. The ranges keep the sum between 35 and
    // 85, so each number in the question has two digits.
    make(r) {
      const a = r(23, 47)
      const b = r(12, 38)
      const sum = a + b
      const ones = b % 10
      // Here tens is a value and not a digit: 26 splits into 20 and 6. The explanation applies the
      // parts in turn, 38 + 20 = 58 and then 58 + 6 = 64, so the second step may cross a ten. When
      // b is 20 or 30, that step simply adds or subtracts 0.
      const tens = b - ones
      // A draw of 1 gives the addition and 0, being falsy, falls through to the subtraction below.
      if (r(0, 1))
        return nquiz(
          [
            `डाकघर में सुबह ${a} लिफ़ाफ़े आए और शाम को ${b} लिफ़ाफ़े। कुल कितने लिफ़ाफ़े आए?`,
            `A post office gets ${a} envelopes in the morning and ${b} in the evening. How many envelopes is that in all?`,
          ],
          sum,
          [
            `दहाइयाँ जोड़ें: ${a} + ${tens} = ${a + tens}। इकाइयाँ जोड़ें: ${a + tens} + ${ones} = ${sum}।`,
            `Add the tens: ${a} + ${tens} = ${a + tens}. Add the ones: ${a + tens} + ${ones} = ${sum}.`,
          ],
        )
      return nquiz(
        [
          `डाकघर में ${sum} लिफ़ाफ़े हैं। उनमें से ${b} लिफ़ाफ़े भेज दिए गए। अब कितने लिफ़ाफ़े बचे?`,
          `A post office has ${sum} envelopes. It sends away ${b}. How many envelopes are left?`,
        ],
        a,
        [
          `दहाइयाँ घटाएँ: ${sum} − ${tens} = ${sum - tens}। इकाइयाँ घटाएँ: ${sum - tens} − ${ones} = ${a}।`,
          `Subtract the tens: ${sum} − ${tens} = ${sum - tens}. Subtract the ones: ${sum - tens} − ${ones} = ${a}.`,
        ],
      )
    },
  },
  {
    id: 'g2-months',
    name: ['महीने के बाकी दिन', 'Days left in the month'],
    rule: [
      'सप्ताह में 7 दिन और साल में 12 महीने होते हैं। अप्रैल, जून, सितंबर और नवंबर में 30 दिन होते हैं। फ़रवरी को छोड़कर बाकी महीनों में 31 दिन होते हैं।',
      'A week has 7 days and a year has 12 months. April, June, September and November have 30 days. The other months, except February, have 31 days.',
    ],
    tip: [
      'महीने के अंत का ध्यान रखें: आखिरी तारीख के बाद अगले महीने की 1 तारीख आती है।',
      'Mind the end of the month: after its last date comes the 1st of the next month.',
    ],
    // Picks a month with its length, so the Hindi name, the English name and the number of days
    // always belong together. On 24 June the answer is 30 − 24 = 6, the dates 25 to 30; today
    // itself is not counted.
    make(r) {
      const [[monthHi, month], days] = pick(r, months)
      // Stopping at 27 leaves at least 3 days in a month of 30, so the plural "days" fits.
      // Starting at 20 limits the answer to 11, reached in a month of 31 days.
      const today = r(20, 27)
      const left = days - today
      return nquiz(
        [
          `आज ${today} ${monthHi} है। आज के बाद ${monthHi} के कितने दिन बाकी हैं?`,
          `Today is ${today} ${month}. After today, how many days are left in ${month}?`,
        ],
        left,
        [
          `${monthHi} में ${days} दिन होते हैं। ${days} − ${today} = ${left} दिन।`,
          `There are ${days} days in ${month}. So ${days} − ${today} = ${left} days.`,
        ],
        ['दिन', 'days'],
      )
    },
  },
]
