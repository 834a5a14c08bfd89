/*
 * Lists the activities for class 5 as templates that turn a number n into a question and a
 * solution, both in Hindi and English. A builder first derives its givens from n, by a formula, by
 * a remainder that keeps them small, or through the imported givens helpers, and then writes all
 * texts from those same values. Question and solution therefore agree for one n. Some amounts are
 * typed directly into the sentences, so a formula and its wording have to change together.
 */
import { counted, type Pair } from '../../common/text'
import type { ActivityRow } from '../kit/activities'
import { upTo } from '../kit/numbers'
import * as given from './givens'

/** Where an arrow points after so many quarter turns from north. */
const afterTurns: readonly Pair[] = [
  ['उत्तर', 'north'],
  ['पूर्व', 'east'],
  ['दक्षिण', 'south'],
  ['पश्चिम', 'west'],
]

/** "1 × 12, 2 × 6, 3 × 4" */
const factorPairs = (number: number): string =>
  upTo(Math.floor(Math.sqrt(number)))
    .filter(factor => number % factor === 0)
    .map(factor => `${factor} × ${number / factor}`)
    .join(', ')

/**
 * A row consists of an id, the kind of task, a number or an object of numbers, and the builder.
 * Two builders return their texts directly because they need no derived values. The room entry
 * appears only in drawing tasks, and where it depends on the givens it uses the same values as the
 * question, so the reserved size follows the figure. The rows do not refer to one another.
 */
export const activities: readonly ActivityRow[] = [
  [
    'j5-journey-distance',
    'word',
    1,
    n => {
      // The second day is always 18 km longer, and that 18 is also typed into the question and the
      // solution. For n = 3 the days are 36 km and 54 km.
      const [first, second] = [12 * n, 12 * n + 18]
      // The total is 24 × n + 18, which is even, so the average in the solution is a whole number:
      // 90 ÷ 2 = 45 for n = 3.
      const total = first + second
      return {
        question: [
          `कुछ यात्रियों ने पहले दिन ${first} किमी यात्रा की और दूसरे दिन उससे 18 किमी ज़्यादा। दोनों दिनों में उन्होंने कुल कितने किमी यात्रा की? एक दिन में औसतन कितने किमी?`,
          `Some travellers cover ${first} km on the first day and 18 km more than that on the second. How far do they travel in both days? What is the average distance per day?`,
        ],
        solution: [
          `दूसरे दिन: ${first} + 18 = ${second} किमी। दोनों दिनों में: ${first} + ${second} = ${total} किमी। औसत: ${total} ÷ 2 = ${total / 2} किमी प्रतिदिन।`,
          `Second day: ${first} + 18 = ${second} km. Both days: ${first} + ${second} = ${total} km. Average: ${total} ÷ 2 = ${total / 2} km per day.`,
        ],
      }
    },
  ],
  [
    'j5-fraction-compare',
    'draw',
    { ncert: 2, haryana: 4 },
    n => {
      // The remainder limits the first strip to 3, 4, 5 or 6 parts, so the second has at most 12
      // and can still be coloured by hand. For n = 5 the fractions are 1/4 and 2/8. They are equal
      // by construction, because numerator and denominator are both doubled, and the fixed "yes"
      // in the solution relies on that.
      const parts = (n % 4) + 3
      return {
        question: [
          `बराबर लंबाई की दो पट्टियाँ एक के नीचे एक बनाएँ। एक पट्टी का 1/${parts} भाग और दूसरी का 2/${2 * parts} भाग रंगें। चित्र देखकर बताएँ: क्या दोनों भिन्नें बराबर हैं?`,
          `Draw two strips of equal length, one below the other. Colour 1/${parts} of one strip and 2/${2 * parts} of the other. Look at your drawing: are the two fractions equal?`,
        ],
        solution: [
          `हाँ, दोनों पट्टियों में बराबर हिस्सा रंगा हुआ है। पहली पट्टी के हर भाग के 2 बराबर टुकड़े करें, तो कुल भाग और रंगे हुए भाग, दोनों दुगुने हो जाते हैं। इसलिए 1/${parts} = 2/${2 * parts}।`,
          `Yes, the same length is coloured in both strips. Cut every part of the first strip into 2 equal pieces: then there are twice as many parts, and twice as many of them are coloured. So 1/${parts} = 2/${2 * parts}.`,
        ],
      }
    },
  ],
  [
    'j5-turn-angles',
    'draw',
    { ncert: 3, haryana: 2 },
    n => {
      // Gives 1, 2 or 3 quarter turns. Zero would leave nothing to draw, and four would bring the
      // arrow back to north, past the end of the list of directions.
      const turns = (n % 3) + 1
      // The list begins with north and goes on clockwise, so the number of turns is also the
      // index. For n = 4 there are 2 turns: the arrow ends at south after 180°. The first entry
      // stands for no turn and is not reached from here.
      const [hi, en] = afterTurns[turns]
      return {
        question: [
          `एक तीर उत्तर की ओर है। उसे घड़ी की सुइयों की दिशा में ${turns} चौथाई चक्कर घुमाया गया। घुमाने से पहले का और बाद का तीर बनाएँ। तीर कुल कितने डिग्री घूमा?`,
          `An arrow points north. It is turned clockwise by ${counted(turns, 'quarter turn', 'quarter turns')}. Draw the arrow before and after the turn. Through how many degrees does it turn in all?`,
        ],
        solution: [
          `चौथाई चक्कर 90° का होता है। तीर ${turns} × 90° = ${90 * turns}° घूमा। अब वह ${hi} की ओर है।`,
          `A quarter turn is 90°. The arrow turns through ${turns} × 90° = ${90 * turns}°. It points ${en} now.`,
        ],
      }
    },
  ],
  [
    'j5-travel-balance',
    'calculate',
    { ncert: 4, haryana: 13 },
    n => {
      // Passengers come in fours because 4 × 25 = 100, which makes the first way of multiplying
      // easy and the fare a multiple of 50. For n = 6, 24 passengers pay 6 × 100 = 600 rupees; the
      // second way gives 480 + 120 = 600, and 12 notes cover it exactly.
      const [passengers, total] = [4 * n, 100 * n]
      return {
        question: [
          `बस के ${passengers} यात्रियों में से हर यात्री ₹25 देता है। कुल किराया दो अलग-अलग तरीकों से गुणा करके निकालें। उतनी रकम के लिए ₹50 के कितने नोट चाहिए?`,
          `Each of the ${passengers} passengers on a bus pays ₹25. Find the total fare by multiplying in two different ways. How many ₹50 notes make that amount?`,
        ],
        solution: [
          `पहला तरीका: ${passengers} × 25 = (${n} × 4) × 25 = ${n} × 100 = ₹${total}। दूसरा तरीका: ${passengers} × (20 + 5) = ${20 * passengers} + ${5 * passengers} = ₹${total}। ${total} ÷ 50 = ${2 * n}, इसलिए ₹50 के ${2 * n} नोट चाहिए।`,
          `First way: ${passengers} × 25 = (${n} × 4) × 25 = ${n} × 100 = ₹${total}. Second way: ${passengers} × (20 + 5) = ${20 * passengers} + ${5 * passengers} = ₹${total}. ${total} ÷ 50 = ${2 * n}, so you need ${2 * n} notes of ₹50.`,
        ],
      }
    },
  ],
  [
    'j5-distance-units',
    'word',
    { ncert: 5, haryana: 1 },
    n => {
      // The difference is 375 m whatever n is, since 1000 + 250 − 875 = 375, and the solution
      // states that number and the longer road as fixed text. For n = 3 the lengths are 3250 m and
      // 2875 m. The second road uses n − 1 kilometres, so n has to be at least 1. Its metre part
      // is the larger one, so a pupil cannot judge by the metres alone.
      const [first, second] = [1000 * n + 250, 1000 * (n - 1) + 875]
      return {
        question: [
          `गाँव तक जाने के दो रास्ते हैं। एक ${n} किमी 250 मीटर लंबा है और दूसरा ${n - 1} किमी 875 मीटर। कौन-सा रास्ता ज़्यादा लंबा है और कितने मीटर?`,
          `Two roads lead to a village. One is ${n} km 250 m long, the other ${n - 1} km 875 m. Which road is longer, and by how many metres?`,
        ],
        solution: [
          `पहले दोनों लंबाइयाँ मीटर में लिखें। पहला रास्ता: ${1000 * n} + 250 = ${first} मीटर। दूसरा रास्ता: ${1000 * (n - 1)} + 875 = ${second} मीटर। ${first} − ${second} = 375, इसलिए पहला रास्ता 375 मीटर ज़्यादा लंबा है।`,
          `Write both lengths in metres first. First road: ${1000 * n} + 250 = ${first} m. Second road: ${1000 * (n - 1)} + 875 = ${second} m. ${first} − ${second} = 375, so the first road is longer by 375 m.`,
        ],
      }
    },
  ],
  [
    'j5-dairy-packets',
    'word',
    { ncert: 6, haryana: 13 },
    n => {
      // The 35 packets sold are fixed, so the story makes sense from n = 2 on, where 48 − 35 = 13
      // are left; a single tray of 24 could not supply them. For n = 5 the split multiplication
      // gives 100 + 20 = 120, and 85 packets remain.
      const packets = 24 * n
      return {
        question: [
          `एक डेयरी में ${n} ट्रे भरी गईं। हर ट्रे में दूध के 24 पैकेट हैं। 35 पैकेट बिक गए। कितने पैकेट बचे? गुणा करते समय 24 को 20 + 4 लिखें।`,
          `A dairy fills ${n} trays with 24 packets of milk each. 35 packets are sold. How many packets are left? Write 24 as 20 + 4 when you multiply.`,
        ],
        solution: [
          `${n} × 24 = ${n} × 20 + ${n} × 4 = ${20 * n} + ${4 * n} = ${packets} पैकेट। ${packets} − 35 = ${packets - 35}, इसलिए ${packets - 35} पैकेट बचे।`,
          `${n} × 24 = ${n} × 20 + ${n} × 4 = ${20 * n} + ${4 * n} = ${packets} packets. ${packets} − 35 = ${packets - 35}, so ${packets - 35} packets are left.`,
        ],
      }
    },
  ],
  [
    'j5-tile-pattern',
    'draw',
    { ncert: 7, haryana: 3 },
    n => {
      // Only the length varies. The width of 3 is written into both texts and into the product, so
      // changing it means editing all of them. A length of 6 gives 6 × 3 = 18 unit squares. The
      // alternating colours play no part in the count, which is the point of the solution's last
      // sentence.
      const along = given.tilesAlong(n)
      return {
        question: [
          `फ़र्श का एक आयत ${along} टाइल लंबा और 3 टाइल चौड़ा है। हर टाइल एक इकाई वर्ग है। यह आयत बनाएँ और टाइलों में बारी-बारी से दो रंग भरें। कुल कितने इकाई वर्ग हैं?`,
          `A rectangle on the floor is ${along} tiles long and 3 tiles wide. Each tile is a unit square. Draw the rectangle and colour the tiles alternately in two colours. How many unit squares are there?`,
        ],
        solution: [
          `3 पंक्तियाँ हैं और हर पंक्ति में ${along} टाइलें। ${along} × 3 = ${3 * along}, इसलिए ${3 * along} इकाई वर्ग हैं। रंग बदलने से क्षेत्रफल नहीं बदलता।`,
          `There are 3 rows of ${along} tiles. ${along} × 3 = ${3 * along}, so there are ${3 * along} unit squares. The colours do not change the area.`,
        ],
      }
    },
  ],
  [
    'j5-weight-capacity',
    'word',
    { ncert: 8, haryana: 14 },
    n => ({
      question: [
        `${n} लीटर तेल 250-250 मिलीलीटर की बोतलों में भरना है। कितनी बोतलें चाहिए? क्या केवल लीटर जानकर बता सकते हैं कि तेल कितने किलोग्राम है?`,
        `${n} litres of oil are poured into bottles of 250 mL each. How many bottles are needed? Can you tell from the litres alone how many kilograms the oil weighs?`,
      ],
      solution: [
        `${n} लीटर = ${1000 * n} मिलीलीटर। ${1000 * n} ÷ 250 = ${4 * n}, इसलिए ${4 * n} बोतलें चाहिए। केवल लीटर जानकर यह नहीं बता सकते कि तेल कितने किलोग्राम है। उसके लिए तेल को तौलना होगा या यह जानना होगा कि 1 लीटर तेल का वज़न कितना होता है।`,
        `${n} litres = ${1000 * n} mL. ${1000 * n} ÷ 250 = ${4 * n}, so ${4 * n} bottles are needed. The litres alone do not tell you the kilograms. For that you must weigh the oil, or know how heavy 1 litre of it is.`,
      ],
    }),
  ],
  [
    'j5-coconut-division',
    'word',
    { ncert: 9, haryana: 13 },
    n => {
      // Adding 5 to a multiple of 12 fixes the quotient at n and the remainder at 5. Because
      // something is always left over, the two answers differ: for n = 4, 53 coconuts fill 4
      // baskets but need 5. An amount below 1 or above 11 in place of the 5 would break the fixed
      // texts.
      const coconuts = 12 * n + 5
      return {
        question: [
          `${coconuts} नारियल टोकरियों में रखने हैं। एक टोकरी में 12 नारियल आते हैं। कितनी टोकरियाँ पूरी भरेंगी? सारे नारियल रखने के लिए कितनी टोकरियाँ चाहिए?`,
          `${coconuts} coconuts are packed into baskets. A basket holds 12. How many baskets are full? How many baskets are needed for all the coconuts?`,
        ],
        solution: [
          `${coconuts} ÷ 12 में भागफल ${n} और शेषफल 5 है। ${n} टोकरियाँ पूरी भरेंगी। बचे हुए 5 नारियलों के लिए 1 टोकरी और चाहिए, इसलिए कुल ${n} + 1 = ${n + 1} टोकरियाँ चाहिए।`,
          `${coconuts} ÷ 12 gives ${n}, remainder 5. So ${n} baskets are full. The 5 coconuts left over need 1 more basket. That makes ${n} + 1 = ${n + 1} baskets in all.`,
        ],
      }
    },
  ],
  [
    'j5-rotation-design',
    'draw',
    { ncert: 10, haryana: 5 },
    n => {
      // The side sets both the reserved room and the size named in the question. The solution
      // contains no number from n, because the angles at which a square looks the same do not
      // depend on its size.
      const side = given.squareSide(n)
      return {
        room: [side, side],
        question: [
          `${side} सेमी भुजा का एक वर्ग बनाएँ और उसमें कोई रंग या निशान न लगाएँ। वर्ग को उसके केंद्र के चारों ओर चौथाई चक्कर घुमाएँ। क्या वह पहले जैसा ही दिखता है? एक पूरे चक्कर में वह किन-किन कोणों पर पहले जैसा दिखेगा?`,
          `Draw a square with sides of ${side} cm, without any colours or marks. Turn it about its centre by a quarter turn. Does it look the same as before? At which angles does it look the same during one full turn?`,
        ],
        solution: [
          'हाँ। वर्ग की चारों भुजाएँ और चारों कोण बराबर हैं। इसलिए हर चौथाई चक्कर के बाद वह पहले जैसा दिखता है: 90°, 180°, 270° और 360° पर। इसे वर्ग की घूर्णन सममिति कहते हैं।',
          'Yes. All sides of a square are equal, and so are its angles. So it looks the same after every quarter turn: at 90°, 180°, 270° and 360°. This is called the rotational symmetry of the square.',
        ],
      }
    },
  ],
  [
    'j5-quilt-area-boundary',
    'draw',
    { ncert: 11, haryana: [3, 11] },
    n => {
      // One length feeds the area, the perimeter and the room, which is marked as squared to match
      // the paper the question asks for. A length of 8 gives 24 square cm and 2 × (8 + 3) = 22 cm.
      // At a length of 6 both numbers would be 18, and only the units would tell them apart.
      const length = given.quiltLength(n)
      return {
        room: [length, 3, 'squared'],
        question: [
          `1 सेमी के खानों वाले कागज़ पर रज़ाई का एक आयताकार टुकड़ा बनाएँ, जो ${length} सेमी लंबा और 3 सेमी चौड़ा हो। उसका क्षेत्रफल और परिमाप निकालें। दोनों की इकाइयाँ अलग क्यों हैं?`,
          `On paper with 1 cm squares, draw a rectangular piece of a quilt that is ${length} cm long and 3 cm wide. Find its area and its perimeter. Why do they have different units?`,
        ],
        solution: [
          `क्षेत्रफल: ${length} × 3 = ${3 * length} वर्ग सेमी। परिमाप: 2 × (${length} + 3) = ${2 * (length + 3)} सेमी। क्षेत्रफल में हम अंदर के वर्ग गिनते हैं, इसलिए इकाई वर्ग सेमी है। परिमाप किनारे की लंबाई है, इसलिए इकाई सेमी है।`,
          `Area: ${length} × 3 = ${3 * length} square cm. Perimeter: 2 × (${length} + 3) = ${2 * (length + 3)} cm. For the area you count the squares inside, so its unit is the square centimetre. The perimeter is the length of the edge, so its unit is the centimetre.`,
        ],
      }
    },
  ],
  [
    'j5-racing-seconds',
    'calculate',
    { ncert: 12 },
    n => {
      // The second time is always 25 seconds longer: 60 + 10 − 45 = 25. The solution therefore
      // names the first runner as faster in fixed words. For n = 2 the times are 165 s and 190 s.
      // The first runner has the larger seconds part, so the minutes have to be converted before
      // comparing.
      const [first, second] = [60 * n + 45, 60 * (n + 1) + 10]
      return {
        question: [
          `एक दौड़ में पहले धावक को ${n} मिनट 45 सेकंड लगे और दूसरे को ${n + 1} मिनट 10 सेकंड। दोनों समय सेकंड में लिखें। कौन ज़्यादा तेज़ दौड़ा और उसे कितने सेकंड कम लगे?`,
          `In a race, the first runner takes ${n} min 45 s and the second takes ${n + 1} min 10 s. Write both times in seconds. Who is faster, and by how many seconds?`,
        ],
        solution: [
          `1 मिनट = 60 सेकंड। पहला धावक: ${60 * n} + 45 = ${first} सेकंड। दूसरा धावक: ${60 * (n + 1)} + 10 = ${second} सेकंड। ${second} − ${first} = 25, इसलिए पहला धावक ज़्यादा तेज़ दौड़ा। उसे 25 सेकंड कम लगे।`,
          `1 minute = 60 seconds. First runner: ${60 * n} + 45 = ${first} s. Second runner: ${60 * (n + 1)} + 10 = ${second} s. ${second} − ${first} = 25, so the first runner is faster, by 25 seconds.`,
        ],
      }
    },
  ],
  [
    'j5-factor-arrays',
    'draw',
    { ncert: 13, haryana: 6 },
    n => {
      // Yields 12, 18, 24 or 30 dots, numbers with three or four factor pairs each. The pairs in
      // the solution come from factorPairs, which tries factors only up to the square root, since
      // beyond it every pair returns in reverse. For 24 the root is just under 5, so the factors
      // 1, 2, 3 and 4 give 1 × 24, 2 × 12, 3 × 8 and 4 × 6.
      const dots = 6 * ((n % 4) + 2)
      return {
        room: [9, 5],
        question: [
          `${dots} बिंदुओं को पंक्तियों और स्तंभों में इस तरह सजाएँ कि आयत बने। ऐसे सभी आयत बनाएँ और हर आयत के लिए गुणनखंडों का जोड़ा लिखें। एक ही पंक्ति वाला आयत भी गिनें, पर उलटा जोड़ा दोबारा न लिखें।`,
          `Arrange ${dots} dots in rows and columns so that they make a rectangle. Draw all such rectangles and write the factor pair of each. Count the single row too, but do not write a pair again the other way round.`,
        ],
        solution: [
          `पंक्तियों की संख्या 1 से शुरू करके एक-एक बढ़ाएँ और देखें कि कब सभी पंक्तियों में बराबर बिंदु आते हैं। गुणनखंडों के जोड़े: ${factorPairs(dots)}। हर जोड़े का गुणनफल ${dots} है। उलटा जोड़ा वही आयत है, बस घुमाया हुआ। इसलिए जब जोड़े उलटकर दोहराने लगें, तब रुक जाएँ।`,
          `Start with 1 row, then try one more row each time, and see when all rows get the same number of dots. The factor pairs are ${factorPairs(dots)}. The product of each pair is ${dots}. A pair written the other way round is the same rectangle, only turned. So you can stop when the pairs begin to repeat.`,
        ],
      }
    },
  ],
  [
    'j5-scaled-map',
    'draw',
    { ncert: 14, haryana: 8 },
    n => {
      // Keeps the eastward part between 2 and 6 cm, while the northward part is always 2 cm, as
      // the room shows. For n = 7 the route is 4 + 2 = 6 cm on the map and 600 m in reality. The
      // two parts are added, not joined by a straight line, which is why the solution ends with
      // that distinction.
      const east = (n % 5) + 2
      return {
        room: [east, 2],
        question: [
          `एक नक्शे पर 1 सेमी की दूरी असल में 100 मीटर है। स्कूल से पुस्तकालय जाने के लिए नक्शे पर ${east} सेमी पूर्व और फिर 2 सेमी उत्तर की ओर चलते हैं। यह रास्ता बनाएँ। रास्ता असल में कितने मीटर लंबा है?`,
          `On a map, 1 cm stands for 100 m. From the school to the library you go ${east} cm east and then 2 cm north on the map. Draw the route. How many metres long is it in reality?`,
        ],
        solution: [
          `नक्शे पर रास्ता ${east} + 2 = ${east + 2} सेमी लंबा है। असल में वह ${east + 2} × 100 = ${100 * (east + 2)} मीटर लंबा है। यह उस रास्ते की लंबाई है जिस पर हम चलते हैं, सीधी रेखा की दूरी नहीं।`,
          `On the map the route is ${east} + 2 = ${east + 2} cm long. In reality it is ${east + 2} × 100 = ${100 * (east + 2)} m long. This is the length of the route that you walk, not the distance in a straight line.`,
        ],
      }
    },
  ],
  [
    'j5-pictograph-scale',
    'data',
    { ncert: 15, haryana: 12 },
    n => {
      // Tuesday must have exactly two stars more than Monday, because the solution gives the
      // difference as a fixed 10 books.
      const { monday, tuesday } = given.stars(n)
      // Stars are turned into books before anything is added or compared. With 4 and 6 stars the
      // days have 20 and 30 books, 50 in all, and differ by 10.
      const [first, second] = [5 * monday, 5 * tuesday]
      return {
        question: [
          `पुस्तकालय के चित्रालेख में 1 तारा 5 किताबें दिखाता है। सोमवार (A) के ${monday} तारे हैं और मंगलवार (B) के ${tuesday} तारे। हर दिन कितनी किताबें ली गईं? दोनों दिनों में कुल कितनी? मंगलवार को कितनी ज़्यादा?`,
          `In a library’s pictograph, 1 star stands for 5 books. Monday (A) has ${monday} stars and Tuesday (B) has ${tuesday}. How many books were borrowed on each day? How many in all? How many more on Tuesday?`,
        ],
        solution: [
          `सोमवार: ${monday} × 5 = ${first} किताबें। मंगलवार: ${tuesday} × 5 = ${second} किताबें। कुल: ${first} + ${second} = ${first + second} किताबें। अंतर: ${second} − ${first} = 10 किताबें। एक तारा एक किताब नहीं, 5 किताबें दिखाता है। इसलिए हर बार तारों की संख्या को 5 से गुणा करें।`,
          `Monday: ${monday} × 5 = ${first} books. Tuesday: ${tuesday} × 5 = ${second} books. In all: ${first} + ${second} = ${first + second} books. Difference: ${second} − ${first} = 10 books. A star stands for 5 books, not for one, so multiply the number of stars by 5 every time.`,
        ],
      }
    },
  ],
  [
    'j5-growing-pattern',
    'reasoning',
    { haryana: 7 },
    n => ({
      question: [
        `संख्याओं का क्रम है: ${n}, ${n + 3}, ${n + 6}, ${n + 9}। अगली दो संख्याएँ लिखें। पहली संख्या से 8 बराबर कदम आगे बढ़ने पर कौन-सी संख्या आएगी? अपना नियम समझाएँ।`,
        `A number pattern begins ${n}, ${n + 3}, ${n + 6}, ${n + 9}. Write the next two numbers. Which number do you reach after 8 equal steps from the first one? Explain your rule.`,
      ],
      solution: [
        `हर कदम में 3 जुड़ता है, इसलिए अगली दो संख्याएँ ${n + 12} और ${n + 15} हैं। 8 कदमों के बाद ${n} + 8 × 3 = ${n + 24} आता है। पहली संख्या भी गिनें, तो यह क्रम की 9वीं संख्या है।`,
        `Each step adds 3, so the next two numbers are ${n + 12} and ${n + 15}. After 8 steps you reach ${n} + 8 × 3 = ${n + 24}. It is the 9th number of the pattern, because the first number counts too.`,
      ],
    }),
  ],
  [
    'j5-cube-net',
    'draw',
    { haryana: 9 },
    n => {
      // The room is four edges wide for the row of squares and three edges high, because one
      // square sits above the row and one below it. An edge of 2 cm needs 8 cm by 6 cm. Both
      // single squares are attached to the second square of the row, on opposite sides, so they
      // fold into the top and the bottom without overlapping.
      const edge = given.cubeEdge(n)
      return {
        room: [4 * edge, 3 * edge],
        question: [
          `${edge} सेमी भुजा के 6 वर्गों का एक जाल बनाएँ: 4 वर्ग एक पंक्ति में, और दूसरे वर्ग के ऊपर 1 और नीचे 1 वर्ग। जाल को मोड़ने पर कौन-सा ठोस बनेगा और उसके कितने फलक होंगे?`,
          `Draw a net of 6 squares with sides of ${edge} cm: 4 squares in a row, with 1 square above the second of them and 1 below it. Which solid do you get when you fold the net? How many faces does it have?`,
        ],
        solution: [
          'जाल को मोड़ने पर घन बनता है। पंक्ति के 4 वर्ग मुड़कर चारों ओर के फलक बनते हैं। बाकी 2 वर्ग उसे ऊपर और नीचे से बंद करते हैं। कोई वर्ग दूसरे को नहीं ढकता, इसलिए हर वर्ग से एक फलक बनता है और घन के 6 फलक होते हैं।',
          'The net folds into a cube. The 4 squares in the row become the faces all around. The other 2 squares close it at the top and at the bottom. No square covers another, so each square gives one face, and the cube has 6 faces.',
        ],
      }
    },
  ],
  [
    'j5-decimal-hundredths',
    'reasoning',
    { haryana: 10 },
    n => {
      // Gives a whole part from 1 to 8; n = 10 gives 3, so the question compares 3.5 with 3.50.
      // The decimals are typed after the whole part as text. Computing them as numbers would lose
      // the final 0 when printed, and with it the whole question.
      const whole = (n % 8) + 1
      return {
        question: [
          `क्या ${whole}.5 और ${whole}.50 बराबर हैं? दसवें और सौवें भागों की मदद से तुलना करें। अंत में लगे 0 से संख्या का मान क्यों नहीं बदलता?`,
          `Are ${whole}.5 and ${whole}.50 equal? Compare them with tenths and hundredths. Why does the 0 at the end not change the value?`,
        ],
        solution: [
          `${whole}.5 = ${whole} + 5/10 और ${whole}.50 = ${whole} + 50/100। 1 दसवाँ भाग 10 सौवें भागों के बराबर होता है, इसलिए 5/10 = 50/100 और दोनों संख्याएँ बराबर हैं। दशमलव भाग के अंत में लगा 0 केवल यह बताता है कि और कोई सौवाँ भाग नहीं है।`,
          `${whole}.5 = ${whole} + 5/10 and ${whole}.50 = ${whole} + 50/100. Because 1 tenth is as much as 10 hundredths, 5/10 = 50/100. So the two numbers are equal. A 0 at the end of the decimal part only says that there are no further hundredths.`,
        ],
      }
    },
  ],
  [
    'j5-box-volume',
    'draw',
    { haryana: 14 },
    n => {
      // The room covers the length and the width of 3 only, because the pupil sketches a single
      // layer and not the whole box.
      const length = given.boxLength(n)
      // The layer is worked out first and then doubled, following the two steps of the solution: a
      // length of 5 gives 15 cubes in a layer and 30 in the box. As each cube is 1 cubic cm, the
      // count is also the volume.
      const layer = 3 * length
      return {
        room: [length, 3],
        question: [
          `एक डिब्बा 1 सेमी किनारे वाले घनों से पूरा भरा है: लंबाई में ${length}, चौड़ाई में 3 और ऊपर-नीचे 2 परतें। एक परत का चित्र बनाएँ। कुल कितने घन हैं और डिब्बे का आयतन कितना है?`,
          `A box is filled with cubes of edge 1 cm: ${length} along its length, 3 along its width and 2 layers high. Sketch one layer. How many cubes are there, and what is the volume of the box?`,
        ],
        solution: [
          `एक परत में ${length} × 3 = ${layer} घन हैं। 2 परतों में ${layer} × 2 = ${2 * layer} घन हैं। हर घन का आयतन 1 घन सेमी है, इसलिए डिब्बे का आयतन ${2 * layer} घन सेमी है।`,
          `One layer has ${length} × 3 = ${layer} cubes. 2 layers have ${layer} × 2 = ${2 * layer} cubes. Each cube is 1 cubic cm, so the volume of the box is ${2 * layer} cubic cm.`,
        ],
      }
    },
  ],
]
