/*
 * Builds the practice questions of class 1: a list of topics, each with a name, rule and tip in
 * Hindi and English and a make function that turns the random source r into one question. Topics
 * with numbers draw them first, work out the answer and then hand the texts to a quiz helper;
 * topics about words choose from fixed questions by way of identify, and a few leave the work to
 * shared builders. The make functions written out here keep no state and take chance from r alone,
 * so the same draws in the same order give the same question.
 */
import { pick } from '../../common/random'
import { counted, type Pair } from '../../common/text'
import type { Topic } from '../../common/topic'
import { countFrom, identify, nquiz, numberQuiz, quiz } from './frame'
import { flatNames } from './names'
import { groupMeasure, groupTable, weekdays } from './shared'

/**
 * Taken by position: if the order of flatNames changed, the shape questions below would give wrong
 * names as their answers.
 */
const [circle, triangle, square, rectangle] = flatNames

/**
 * Each word is written once and used both among the choices and as the answer, so the two can't
 * drift apart in spelling. As in every pair here, Hindi comes first and English second.
 */
const inside: Pair = ['अंदर', 'inside']
const outside: Pair = ['बाहर', 'outside']
const above: Pair = ['ऊपर', 'above']
const below: Pair = ['नीचे', 'below']

const ball: Pair = ['गेंद', 'ball']
const book: Pair = ['किताब', 'book']
const coin: Pair = ['सिक्का', 'coin']
const cylinder: Pair = ['बेलन', 'cylinder']

const morning: Pair = ['सुबह', 'morning']
const afternoon: Pair = ['दोपहर', 'afternoon']
const evening: Pair = ['शाम', 'evening']
const night: Pair = ['रात', 'night']

/**
 * Stands outside the list because the topic g1-day switches between these questions and those
 * about weekdays. Each entry holds the question, its answer from the four choices above, and the
 * explanation.
 */
const daytime = identify(
  [morning, afternoon, evening, night],
  [
    [
      ['सूरज उग रहा है। यह दिन का कौन-सा समय है?', 'The sun is rising. Which part of the day is it?'],
      morning,
      ['सूरज सुबह उगता है।', 'The sun rises in the morning.'],
    ],
    [
      [
        'सुबह बीत चुकी है और शाम अभी होनी है। यह दिन का कौन-सा समय है?',
        'The morning is over and the evening is still to come. Which part of the day is it?',
      ],
      afternoon,
      ['सुबह और शाम के बीच दोपहर होती है।', 'The afternoon lies between the morning and the evening.'],
    ],
    [
      ['सूरज डूबने वाला है। यह दिन का कौन-सा समय है?', 'The sun is about to set. Which part of the day is it?'],
      evening,
      ['सूरज शाम को डूबता है।', 'The sun sets in the evening.'],
    ],
    [
      [
        'शाम बीत चुकी है और अगली सुबह अभी नहीं हुई है। यह कौन-सा समय है?',
        'The evening has passed and the next morning has not begun. Which part of the day is it?',
      ],
      night,
      ['शाम और अगली सुबह के बीच रात होती है।', 'The night lies between the evening and the next morning.'],
    ],
  ],
)

/**
 * The topic g1-repeat counts on exactly four symbols: it draws places from 0 to 3 and wraps round
 * with % 4. A fifth symbol would never be drawn as part of a pattern, yet it would turn up among
 * the wrong answers.
 */
const symbols = ['●', '▲', '■', '★']

/**
 * Three settings for g1-compare-measures. Each question has to ask for the larger measure, since
 * that topic takes the side with the larger count as the answer. The English names carry no
 * article, because the explanation puts "the" before them.
 */
const measures: readonly { first: Pair; second: Pair; q(first: number, second: number): Pair }[] = [
  {
    first: ['लाल रास्ता', 'red path'],
    second: ['नीला रास्ता', 'blue path'],
    // The counts go in the order of the names, not of their size: q(3, 5) gives the red path 3
    // steps and the blue one 5.
    q: (first, second) => [
      `बराबर कदमों से नापने पर लाल रास्ता ${first} कदम और नीला रास्ता ${second} कदम का है। कौन-सा रास्ता लंबा है?`,
      `The red path is ${first} steps long and the blue path is ${second} steps long. All the steps are equal. Which one is longer?`,
    ],
  },
  {
    first: ['पहली थैली', 'first bag'],
    second: ['दूसरी थैली', 'second bag'],
    // Says that the weights are equal, for otherwise a larger number of them wouldn't prove that
    // the bag is heavier.
    q: (first, second) => [
      `एक जैसे बाटों से तौलने पर पहली थैली ${first} बाटों के और दूसरी थैली ${second} बाटों के बराबर है। कौन-सी थैली भारी है?`,
      `The first bag weighs as much as ${first} weights and the second bag as much as ${second} weights. All the weights are equal. Which one is heavier?`,
    ],
  },
  {
    first: ['पहला जग', 'first jug'],
    second: ['दूसरा जग', 'second jug'],
    // Here too the equal cups are part of the question: only they let the number of cups decide
    // which jug holds more.
    q: (first, second) => [
      `बराबर कपों से नापने पर पहले जग में ${first} कप और दूसरे जग में ${second} कप पानी आता है। कौन-सा जग अधिक पानी रखता है?`,
      `The first jug holds ${first} cups of water and the second jug holds ${second} cups. All the cups are equal. Which one holds more water?`,
    ],
  },
]

export const class1: readonly Topic[] = [
  {
    id: 'g1-count',
    name: ['पहिए गिनें', 'Count the wheels'],
    rule: [
      'हर चीज़ को एक ही बार गिनें। आखिरी संख्या बताती है कि कुल कितनी चीज़ें हैं।',
      'Count each thing once. The last number is the total.',
    ],
    tip: ['बाएँ से दाएँ गिनें और हर बिंदु पर एक संख्या बोलें।', 'Go from left to right and say one number for each dot.'],
    // The wheels in the question text are the only picture the learner gets, so the drawn dots and
    // the answer both come from the same count.
    make(r) {
      // Starts at 2, so that the wrong answer count − 1 is still at least 1.
      const count = r(2, 9)
      const wheels = Array(count).fill('●').join(' ')
      // Takes the question, the answer, the wrong answers and the explanation. For 5 wheels the
      // wrong answers are 4, 6 and 7: one too few, one too many and two too many.
      return numberQuiz(
        [`पहिए गिनें। ${wheels} कुल कितने पहिए हैं?`, `Count the wheels. ${wheels} How many wheels are there in total?`],
        count,
        [count - 1, count + 1, count + 2],
        [
          `गिनें: ${countFrom(1, count)}। आखिरी संख्या ${count} है, इसलिए कुल ${count} पहिए हैं।`,
          `Count: ${countFrom(1, count)}. The last number is ${count}, so there are ${count} wheels.`,
        ],
      )
    },
  },
  {
    id: 'g1-neighbor',
    name: ['पड़ोसी संख्या', 'Neighbour numbers'],
    rule: [
      'एक कदम आगे जाने पर 1 जुड़ता है। एक कदम पीछे जाने पर 1 घटता है।',
      'A step forward adds 1. A step back takes away 1.',
    ],
    tip: ['संख्या पट्टी पर पड़ोसी संख्याओं के बीच एक ही कदम होता है।', 'Neighbours on the number strip are one step apart.'],
    make(r) {
      // With 3 to 18 even the wrong answer two steps away stays between 1 and 20.
      const start = r(3, 18)
      const step = r(0, 1) ? 1 : -1
      // The sign is kept apart from the step because the explanation writes the step as a plain 1:
      // "7 − 1 = 6" and not "7 + −1 = 6".
      const [moveHi, moveEn, sign] = step > 0 ? ['आगे', 'forward', '+'] : ['पीछे', 'back', '−']
      // The wrong answers are standing still, going the wrong way and going one step too far. From
      // 7 one step back the answer is 6, against 7, 8 and 5.
      return numberQuiz(
        [
          `आप संख्या ${start} पर हैं। एक कदम ${moveHi} जाने पर आप किस संख्या पर पहुँचेंगे?`,
          `You are at ${start}. What number will you reach by moving one step ${moveEn}?`,
        ],
        start + step,
        [start, start - step, start + 2 * step],
        [`${start} ${sign} 1 = ${start + step}।`, `So ${start} ${sign} 1 = ${start + step}.`],
      )
    },
  },
  {
    id: 'g1-compare',
    name: ['सबसे बड़ी, सबसे छोटी', 'Largest and smallest'],
    rule: ['गिनती में जो संख्या बाद में आती है, वह बड़ी होती है।', 'In counting order, the later number is larger.'],
    tip: [
      'पहले सबसे छोटी संख्या ढूँढें, फिर देखें कि गिनती किस ओर बढ़ती है।',
      'Find the smallest number first, then see which way the count grows.',
    ],
    make(r) {
      // Each number adds at least 1 to the one before, so a < b < c < d holds without sorting, no
      // two are equal, and the largest possible number is 19.
      const a = r(1, 10)
      const b = a + r(1, 3)
      const c = b + r(1, 3)
      const d = c + r(1, 3)
      const largest = r(0, 1) === 1
      // The three numbers that aren't the answer become the wrong answers. With 4, 6, 7 and 10 the
      // largest is 10 against 4, 6 and 7; the smallest is 4 against 6, 7 and 10.
      const answer = largest ? d : a
      const [askedHi, askedEn] = largest ? ['बड़ी', 'largest'] : ['छोटी', 'smallest']
      // The boxes are named in the order c, a, d, b, for example 7, 4, 10, 6, so that the smallest
      // and the largest stand in the middle and the row isn't already sorted.
      return numberQuiz(
        [
          `डिब्बों पर ये संख्याएँ लिखी हैं: ${c}, ${a}, ${d} और ${b}। इनमें सबसे ${askedHi} संख्या कौन-सी है?`,
          `The boxes are numbered ${c}, ${a}, ${d} and ${b}. Which number is the ${askedEn}?`,
        ],
        answer,
        largest ? [a, b, c] : [b, c, d],
        [
          `छोटी से बड़ी: ${a}, ${b}, ${c}, ${d}। सबसे ${askedHi} संख्या ${answer} है।`,
          `From smallest to largest: ${a}, ${b}, ${c}, ${d}. The ${askedEn} number is ${answer}.`,
        ],
      )
    },
  },
  {
    id: 'g1-add',
    name: ['रेल के डिब्बे में जोड़', 'Adding in the train'],
    rule: ['पहला समूह + दूसरा समूह = कुल', 'First group + second group = total'],
    tip: [
      'पहले समूह की संख्या से शुरू करें। दूसरे समूह की हर चीज़ के लिए एक कदम आगे गिनें।',
      'Start at the first group. Count on one for each thing in the second group.',
    ],
    make(r) {
      // With at most 6 and 4 the sum never goes beyond 10.
      const a = r(2, 6)
      const b = r(1, 4)
      const sum = a + b
      // In Hindi the verb changes with the number as well, so counted gets the whole phrase in
      // both forms and not just the noun. The explanation counts from a + 1, not from a: for 4 and
      // 3 it goes 5, 6, 7, which is one number for each child who gets on.
      return numberQuiz(
        [
          `रेल के एक डिब्बे में ${a} बच्चे हैं। ${counted(b, 'बच्चा और चढ़ता है', 'बच्चे और चढ़ते हैं')}। अब डिब्बे में कितने बच्चे हैं?`,
          `There are ${a} children in a train coach. Another ${b} get on. How many children are in the coach now?`,
        ],
        sum,
        [a, sum - 1, sum + 1],
        [
          `${a} से ${b} कदम आगे गिनें: ${countFrom(a + 1, sum)}। ${a} + ${b} = ${sum}।`,
          `Count on ${b} from ${a}: ${countFrom(a + 1, sum)}. So ${a} + ${b} = ${sum}.`,
        ],
      )
    },
  },
  {
    id: 'g1-take-away',
    name: ['बचे हुए आम', 'Mangoes left over'],
    rule: ['कुल − निकाले हुए = बचे हुए', 'Total − taken away = left'],
    tip: ['हर निकाली हुई चीज़ के लिए एक कदम पीछे गिनें।', 'Count back one step for each thing taken away.'],
    make(r) {
      // At least 5 mangoes and at most 4 sold leave 1 or more, so the basket is never empty and
      // the wrong answer left − 1 doesn't fall below 0.
      const total = r(5, 10)
      const out = r(1, 4)
      const left = total - out
      // Here the count runs downwards. It begins at total − 1, where the first mango taken away
      // leads: 8 mangoes with 3 sold give 7, 6, 5, and the last number is what is left.
      const back = countFrom(total - 1, left)
      return numberQuiz(
        [
          `टोकरी में ${total} आम हैं। आपने ${counted(out, 'आम बेचा', 'आम बेचे')}। अब कितने आम बचे?`,
          `A basket holds ${total} mangoes. You sell ${out}. How many remain?`,
        ],
        left,
        [total, left + 1, left - 1],
        [
          `${total} से ${out} कदम पीछे गिनें: ${back}। ${total} − ${out} = ${left}।`,
          `Count back ${out} from ${total}: ${back}. So ${total} − ${out} = ${left}.`,
        ],
      )
    },
  },
  {
    id: 'g1-shapes',
    name: ['आकृतियाँ पहचानें', 'Name the shape'],
    rule: [
      'त्रिभुज की 3 सीधी भुजाएँ होती हैं। वर्ग की 4 बराबर भुजाएँ और 4 समकोण होते हैं।',
      'A triangle has 3 straight sides. A square has 4 equal sides and 4 right angles.',
    ],
    tip: ['हर भुजा पर उँगली फिराएँ। वृत्त में कोई कोना नहीं मिलेगा।', 'Trace each side with a finger. A circle has no corners.'],
    make: identify(
      [triangle, square, circle, rectangle],
      [
        [
          [
            'एक बोर्ड में तीन सीधी भुजाएँ और तीन कोने हैं। उसकी आकृति क्या है?',
            'A sign has three straight sides and three corners. What shape is it?',
          ],
          triangle,
          ['तीन सीधी भुजाओं वाली बंद आकृति त्रिभुज है।', 'A closed shape with three straight sides is a triangle.'],
        ],
        [
          [
            'एक टाइल की चारों भुजाएँ बराबर हैं और चारों कोण समकोण हैं। उसकी आकृति का सबसे सही नाम क्या है?',
            'What is the most precise name for a tile with four equal sides and four right angles?',
          ],
          square,
          ['चार बराबर भुजाओं और चार समकोणों वाली आकृति वर्ग है।', 'Four equal sides and four right angles make a square.'],
        ],
        [
          ['गोल घड़ी का सामने वाला भाग किस आकृति का होता है?', 'Which shape matches the face of a round clock?'],
          circle,
          [
            'गोल घड़ी का किनारा वृत्त होता है। उसमें कोई कोना नहीं होता।',
            'The edge of a round clock is a circle. It has no corners.',
          ],
        ],
        [
          [
            'एक कार्ड के चारों कोण समकोण हैं। उसकी लंबाई चौड़ाई से अधिक है। उसकी आकृति क्या है?',
            'A card has four right angles. Its length is greater than its width. What shape is it?',
          ],
          rectangle,
          [
            'चार समकोण हों और लंबाई चौड़ाई से अधिक हो, तो आकृति आयत है।',
            'Four right angles with a length greater than the width make a rectangle.',
          ],
        ],
      ],
    ),
  },
  {
    id: 'g1-tens',
    name: ['दस-दस के बंडल', 'Bundles of ten'],
    rule: ['10 इकाई = 1 दहाई', '10 ones = 1 ten'],
    tip: ['पहले दस-दस के बंडल गिनें। हर खुला टिकट 1 इकाई है।', 'Count the bundles of ten first. Each loose ticket is one.'],
    make(r) {
      // At least one bundle keeps the total at two digits, from 10 to 99; the loose tickets may be
      // none.
      const tens = r(1, 9)
      const ones = r(0, 9)
      const total = 10 * tens + ones
      // The wrong answers follow likely slips. For 3 bundles and 4 loose tickets, which make 34,
      // they are 7 (a bundle counted as one), 30 (the loose ones forgotten), 43 (tens and ones
      // swapped) and 35 (one too many).
      return numberQuiz(
        [
          `हर बंडल में 10 टिकट हैं। आपके पास ${tens} बंडल और ${counted(ones, 'खुला टिकट है', 'खुले टिकट हैं')}। कुल कितने टिकट हैं?`,
          `There are ${tens} bundles of 10 tickets and ${ones} loose tickets. How many tickets are there?`,
        ],
        total,
        [tens + ones, 10 * tens, 10 * ones + tens, total + 1],
        [
          `बंडल: ${tens} दहाई = ${10 * tens} टिकट। ${10 * tens} + ${ones} = ${total}।`,
          `Bundles: ${counted(tens, 'ten', 'tens')} = ${10 * tens} tickets. So ${10 * tens} + ${ones} = ${total}.`,
        ],
      )
    },
  },
  {
    id: 'g1-position',
    name: ['कौन कहाँ है?', 'Where is it?'],
    rule: [
      'ऊपर, नीचे, अंदर, बाहर, पास और दूर जैसे शब्द बताते हैं कि कोई चीज़ कहाँ है।',
      'Words such as above, below, inside, outside, near and far tell where a thing is.',
    ],
    tip: ['मन में दोनों चीज़ों का चित्र बनाएँ, फिर सही शब्द चुनें।', 'Picture both things in your mind, then choose the word.'],
    make: identify(
      [inside, outside, above, below],
      [
        [
          [
            'एक खिलौना बंद डिब्बे में रखा है। खाली जगह भरें: खिलौना डिब्बे के __ है।',
            'A toy lies in a closed box. Fill in the blank: the toy is __ the box.',
          ],
          inside,
          ['बंद डिब्बे में रखी चीज़ डिब्बे के अंदर होती है।', 'A thing in a closed box is inside it.'],
        ],
        [
          [
            'आपने टोकरी से गेंद निकालकर पास में रख दी। खाली जगह भरें: अब गेंद टोकरी के __ है।',
            'You take a ball out of a basket and put it beside the basket. Fill in the blank: now the ball is __ the basket.',
          ],
          outside,
          ['गेंद अब टोकरी में नहीं है, इसलिए वह बाहर है।', 'The ball is no longer in the basket, so it is outside.'],
        ],
        [
          [
            'एक चिड़िया पेड़ की डाल से ज़्यादा ऊँचाई पर उड़ रही है। खाली जगह भरें: चिड़िया डाल के __ है।',
            'A bird flies higher than a branch. Fill in the blank: the bird is __ the branch.',
          ],
          above,
          ['चिड़िया डाल से ज़्यादा ऊँचाई पर है, इसलिए वह ऊपर है।', 'The bird is higher than the branch, so it is above.'],
        ],
        [
          [
            'मेज़ की टाँगों के बीच फ़र्श पर जूते रखे हैं। खाली जगह भरें: जूते मेज़ के __ हैं।',
            'The shoes stand on the floor between the legs of a table. Fill in the blank: the shoes are __ the table.',
          ],
          below,
          ['फ़र्श मेज़ से नीचे है, इसलिए जूते नीचे हैं।', 'The floor is lower than the table, so the shoes are below.'],
        ],
        [
          [
            'चाबी आपकी बंद जेब में है। खाली जगह भरें: चाबी जेब के __ है।',
            'A key lies in your closed pocket. Fill in the blank: the key is __ the pocket.',
          ],
          inside,
          ['जेब में रखी चाबी जेब के अंदर होती है।', 'A key in a pocket is inside it.'],
        ],
      ],
    ),
  },
  {
    id: 'g1-round-long',
    name: ['क्या लुढ़कता है?', 'What rolls?'],
    rule: ['गोल सतह लुढ़कती है। चपटी सतह टिकी रहती है या सरकती है।', 'A round surface rolls. A flat face rests or slides.'],
    tip: ['सोचें कि चीज़ का कौन-सा भाग फ़र्श को छूता है।', 'Think which part of the thing touches the floor.'],
    make: identify(
      [ball, book, coin, cylinder],
      [
        [
          [
            'कौन-सी चीज़ हर ओर से गोल है और हर दिशा में लुढ़कती है?',
            'Which thing is round all over and rolls in any direction?',
          ],
          ball,
          ['गेंद हर ओर से गोल है, इसलिए वह हर दिशा में लुढ़कती है।', 'A ball is round all over, so it rolls every way.'],
        ],
        [
          ['हम किस चीज़ के चपटे, चौकोर पन्ने पलटकर पढ़ते हैं?', 'Which thing has flat rectangular pages that you turn to read?'],
          book,
          ['किताब के पन्ने चपटे होते हैं, वे लुढ़कते नहीं।', 'The pages of a book are flat, so they do not roll.'],
        ],
        [
          [
            'इस चीज़ से हम सामान खरीदते हैं। यह गोल किनारे पर लुढ़कती है और चपटी सतह पर टिक जाती है। यह चीज़ क्या है?',
            'Which piece of money rolls on its round edge and rests on its flat face?',
          ],
          coin,
          ['सिक्के का किनारा गोल है और उसकी दोनों सतहें चपटी हैं।', 'A coin has a round edge and two flat faces.'],
        ],
        [
          [
            'रोटी बनाते समय आटे की लोई पर कौन-सी लंबी और गोल चीज़ लुढ़कती है?',
            'What shape is the long part of a rolling pin that rolls over the dough?',
          ],
          cylinder,
          ['बेलन लंबा और गोल है, इसलिए वह आगे-पीछे लुढ़कता है।', 'A cylinder is long and round, so it rolls to and fro.'],
        ],
      ],
    ),
  },
  {
    id: 'g1-make-ten',
    name: ['10 पूरे करें', 'Make ten'],
    rule: ['10 − जितने हैं = जितने और चाहिए', '10 − how many there are = how many more are needed'],
    tip: ['भरे हुए खानों से आगे 10 तक गिनें।', 'Count on from the filled spaces up to 10.'],
    make(r) {
      // Both ends are meant to occur: an empty frame needs all 10, and a full one needs 0 more.
      const a = r(0, 10)
      const more = 10 - a
      // Unlike numberQuiz, nquiz is given no wrong answers, only the question, the answer and the
      // explanation.
      return nquiz(
        [
          `10 खानों वाले फ़्रेम में ${counted(a, 'खाना भरा है', 'खाने भरे हैं')}। पूरे 10 करने के लिए और कितने खाने भरने होंगे?`,
          `You have filled ${a} of the 10 spaces in a ten-frame. How many more must you fill to make 10?`,
        ],
        more,
        [`10 − ${a} = ${more}। जाँचें: ${a} + ${more} = 10।`, `So 10 − ${a} = ${more}. Check: ${a} + ${more} = 10.`],
      )
    },
  },
  {
    id: 'g1-twenty',
    name: ['20 तक जोड़ और घटाव', 'Add and subtract up to 20'],
    rule: [
      'जोड़ते समय पहले 10 बनाएँ। घटाते समय पहले 10 तक पीछे आएँ।',
      'When adding, make 10 first. When subtracting, go back to 10 first.',
    ],
    tip: [
      'दूसरी संख्या को दो भागों में बाँटें, ताकि एक भाग 10 तक पहुँचाए।',
      'Split the second number so that one part takes you to 10.',
    ],
    make(r) {
      const a = r(6, 9)
      // The lower limit makes the sum at least 11, so that the way through 10 is needed each time.
      // With a = 6 the second number starts at 5, with a = 9 at 2; the largest sum is 18.
      const b = r(11 - a, 9)
      const sum = a + b
      // Splits b into the part that fills up to 10 and the part beyond it. For 8 + 5 = 13 these
      // are 2 and 3. Since b is at least 11 − a, neither part is ever 0.
      const toTen = 10 - a
      const beyond = sum - 10
      // Adding and subtracting share the numbers drawn above; this last draw only chooses which
      // way they are asked.
      if (r(0, 1))
        return nquiz(
          [
            `थाली में ${a} खजूर हैं। आप ${b} खजूर और रखते हैं। अब थाली में कितने खजूर हैं?`,
            `A plate holds ${a} dates. You add ${b} more. How many dates are there now?`,
          ],
          sum,
          [
            `पहले 10 बनाएँ: ${a} + ${toTen} = 10। बाकी ${beyond} जोड़ें: 10 + ${beyond} = ${sum}।`,
            `Make 10 first: ${a} + ${toTen} = 10. Add the other ${beyond}: 10 + ${beyond} = ${sum}.`,
          ],
        )
      // The same sum read backwards: it starts from the sum, gives away b and ends at a. With 13
      // and 5 the explanation goes 13 − 3 = 10 and then 10 − 2 = 8, taking away the two parts of b
      // in the opposite order.
      return nquiz(
        [
          `थाली में ${sum} खजूर हैं। आप ${b} खजूर बाँट देते हैं। अब थाली में कितने खजूर बचे?`,
          `A plate holds ${sum} dates. You give away ${b}. How many dates are left?`,
        ],
        a,
        [
          `पहले 10 तक आएँ: ${sum} − ${beyond} = 10। ${toTen} और घटाएँ: 10 − ${toTen} = ${a}।`,
          `Go back to 10 first: ${sum} − ${beyond} = 10. Take away ${toTen} more: 10 − ${toTen} = ${a}.`,
        ],
      )
    },
  },
  {
    id: 'g1-measure',
    name: ['बराबर इकाइयों से नापें', 'Measure in equal units'],
    rule: ['बराबर इकाइयाँ गिनकर नापते हैं।', 'We measure by counting equal units.'],
    tip: ['हर इकाई को एक बार गिनें और बीच में खाली जगह न छोड़ें।', 'Count each unit once and leave no gaps.'],
    make: r => groupMeasure(r, 8),
  },
  {
    id: 'g1-repeat',
    name: ['आगे क्या आएगा?', 'What comes next?'],
    rule: [
      'जो समूह उसी क्रम में बार-बार आता है, पैटर्न उसी को दोहराता है।',
      'The repeating unit is the group that comes back in the same order.',
    ],
    tip: [
      'पैटर्न को शुरू से बोलें और देखें कि वह कहाँ से दोबारा शुरू होता है।',
      'Say the pattern aloud and hear where it starts again.',
    ],
    make(r) {
      const first = r(0, 3)
      // Adding 1 to 3 and wrapping round at 4 reaches each of the other symbols but never the
      // first one again: from place 3, two further on is 5 % 4 = 1.
      const second = (first + r(1, 3)) % 4
      // The unit has either two symbols or three with the second one doubled, such as ● ▲ or ● ▲
      // ▲.
      const unit = (r(0, 1) ? [first, second, second] : [first, second]).map(place => symbols[place])
      // This is the number of symbols on show, before it is checked against the unit. With a unit
      // of three, 4 and 5 are less than two rounds and grow to 7 and 8; with a unit of two, 4 is
      // just enough.
      const drawn = r(4, 8)
      // A unit seen only once could go on in another way: after ● ▲ ▲ ● both symbols would be right.
      const length = drawn < 2 * unit.length ? drawn + unit.length : drawn
      // The pattern may break off in the middle of a unit, so the learner can't simply answer with
      // the first symbol each time.
      const shown = Array.from({ length }, (_, place) => unit[place % unit.length]).join(' ')
      // Places count from 0, so the place after the last one shown equals the length. For ● ▲ ▲
      // with 7 symbols, 7 % 3 = 1 gives ▲.
      const answer = unit[length % unit.length]
      // The three remaining symbols are the wrong answers, among them the other symbol of the
      // unit.
      return quiz(
        [`${shown} … आगे क्या आएगा?`, `${shown} … Which symbol comes next?`],
        answer,
        symbols.filter(symbol => symbol !== answer),
        [
          `${unit.join(' ')} बार-बार आता है, इसलिए आगे ${answer} आएगा।`,
          `The unit ${unit.join(' ')} repeats, so ${answer} comes next.`,
        ],
      )
    },
  },
  {
    id: 'g1-day',
    name: ['मेरा दिन, मेरा सप्ताह', 'My day and my week'],
    rule: [
      'सुबह, दोपहर, शाम और रात इसी क्रम में आती हैं। हर 7 दिन बाद वही वार फिर आता है।',
      'Morning, afternoon, evening and night come in this order. The same weekday comes back every 7 days.',
    ],
    tip: ['आज को न गिनें, कल से गिनना शुरू करें।', 'Do not count today; start counting from tomorrow.'],
    // One topic with two kinds of question, chosen by an even draw: weekdays, to which the tip
    // about counting from tomorrow belongs, or the times of day from the fixed list near the top.
    make: r => (r(0, 1) ? weekdays(r, 3) : daytime(r)),
  },
  {
    id: 'g1-groups',
    name: ['बराबर समूह', 'Equal groups'],
    rule: ['जितने समूह हों, एक समूह की संख्या उतनी बार जोड़ें।', 'Add the size of one group once for each group.'],
    tip: ['एक-एक करके नहीं, पूरा समूह एक साथ गिनें।', 'Count a whole group at once, not one by one.'],
    make(r) {
      const a = r(2, 4)
      const b = r(2, 4)
      // Writes the size of a group once for each group: 2 plates with 3 bananas give "3 + 3", and
      // the product after it keeps the same order, 2 × 3. As there are at least two plates, the
      // text is always a real addition.
      const sum = Array(a).fill(b).join(' + ')
      return nquiz(
        [
          `${a} थालियाँ हैं। हर थाली में ${b} केले हैं। कुल कितने केले हैं?`,
          `There are ${a} plates, each with ${b} bananas. Count by ${b}s to find the total.`,
        ],
        a * b,
        [`${sum} = ${a} × ${b} = ${a * b} केले।`, `So ${sum} = ${a} × ${b} = ${a * b} bananas.`],
      )
    },
  },
  {
    id: 'g1-rupee',
    name: ['सिक्के जोड़ें', 'Add the coins'],
    rule: ['सिक्कों के मान जोड़ने पर कुल रुपये मिलते हैं।', 'Adding the values of the coins gives the rupees.'],
    tip: ['सबसे ज़्यादा रुपये वाले सिक्के से गिनना शुरू करें।', 'Start counting from the coin that is worth the most.'],
    make(r) {
      // The coins are drawn one by one and may be alike, for example 5 + 5 + 2 = 12. The third is
      // at most ₹5, which keeps the total at 25 or less.
      const a = pick(r, [1, 2, 5, 10])
      const b = pick(r, [1, 2, 5, 10])
      const c = pick(r, [1, 2, 5])
      const total = a + b + c
      return nquiz(
        [
          `आपके पास तीन सिक्के हैं: ₹${a}, ₹${b} और ₹${c}। कुल कितने रुपये हैं?`,
          `You have three coins worth ₹${a}, ₹${b} and ₹${c}. How many rupees do you have?`,
        ],
        total,
        [`${a} + ${b} + ${c} = ${total} रुपये।`, `So ${a} + ${b} + ${c} = ${total} rupees.`],
      )
    },
  },
  {
    id: 'g1-data',
    name: ['खिलौनों का चार्ट', 'A chart of toys'],
    rule: [
      'हर चीज़ के लिए एक निशान लगाएँ और एक जैसे निशान गिनें।',
      'Make one mark for each thing and count the marks that are alike.',
    ],
    tip: ['पहले वह नाम ढूँढें जिसके बारे में पूछा गया है।', 'First find the name that is asked about.'],
    // The table comes from a shared builder; this topic supplies the words for the toys in both
    // languages.
    make: r => groupTable(r, ['खिलौना', 'toy'], ['कितने खिलौने', 'toys'], 1),
  },
  {
    id: 'g1-compare-measures',
    name: ['लंबा, भारी या ज़्यादा?', 'Longer, heavier or more?'],
    rule: [
      'इकाई एक ही हो, तो जिसमें ज़्यादा इकाइयाँ आती हैं, वही बड़ा है।',
      'With the same unit, the larger count means the larger measurement.',
    ],
    tip: ['दोनों चीज़ों को एक जैसी इकाई से नापें।', 'Measure both things with the same units.'],
    make(r) {
      const small = r(2, 5)
      // At least 1 more than the smaller count, so the two never tie and "Both are equal" can
      // stand among the wrong answers.
      const big = small + r(1, 3)
      // Decides which of the two gets the larger count, so that the answer isn't tied to the one
      // named first.
      const firstWins = r(0, 1) === 0
      const { first, second, q } = pick(r, measures)
      // Has to follow the same choice as the order of the counts below. With 3 and 5 and the
      // second one winning, q(3, 5) gives the blue path 5 steps, and the blue path is the answer.
      const [answer, other] = firstWins ? [first, second] : [second, first]
      return quiz(
        firstWins ? q(big, small) : q(small, big),
        answer,
        [other, ['दोनों बराबर', 'Both are equal.'], ['माप फिर से चाहिए', 'Measure them again.']],
        [
          `दोनों की इकाई एक ही है। ${big} > ${small}, इसलिए उत्तर है: ${answer[0]}।`,
          `Both are measured in the same unit. Since ${big} > ${small}, the answer is the ${answer[1]}.`,
        ],
      )
    },
  },
]
