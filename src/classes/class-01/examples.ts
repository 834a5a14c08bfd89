/*
 * Produces worked examples, each with a question, an answer and explaining steps, in Hindi and
 * English. Tables of phrases hold the facts, and builder functions slot them into sentences;
 * byAnswer receives a table, a list of six variations and a builder, and the function it returns
 * takes the answer and the question. The symbol pattern and the day count are computed instead of
 * being read from phrase tables. The map at the end ties each topic id to its examples, and for
 * one id it looks at the question's wording to choose between two kinds.
 */
import { days } from '../../common/days'
import { fill, type Pair } from '../../common/text'
import { byAnswer, type Concept, type Concepts, six, told } from '../kit/concepts/concept'
import { flatShapes } from '../kit/concepts/shapes'

/**
 * One scene for a position word: seen is the sentence that describes it, and object and reference
 * are the two things being compared. In each Pair the Hindi text is at index 0 and the English at
 * index 1.
 */
type Situation = { seen: Pair; object: Pair; reference: Pair }
const at = (seen: Pair, object: Pair, reference: Pair): Situation => ({ seen, object, reference })

const ball: Pair = ['गेंद', 'ball']
const mango: Pair = ['आम', 'mango']
/**
 * The Hindi names are in the form that stands before a postposition (डिब्बे, not डिब्बा), because
 * the sentences put के, की or से straight after them. The destructuring goes by order, so the
 * names on the left and the rows below have to stay in step.
 */
const [box, bag, bowl, basket, tin, cupboard]: Pair[] = [
  ['डिब्बे', 'box'],
  ['बस्ते', 'bag'],
  ['कटोरे', 'bowl'],
  ['टोकरी', 'basket'],
  ['टिन', 'tin'],
  ['अलमारी', 'cupboard'],
]

/**
 * A clue is shared by all the situations in its entry, so it has to be true of each one. That is
 * why the “outside” scenes all tell of something being taken out: their clue says exactly that.
 * The placeholders {object} and {reference} must match the property names handed to fill.
 */
const positions: Readonly<Record<string, { name: Pair; clue: Pair; situations: readonly Situation[] }>> = {
  inside: {
    name: ['अंदर', 'inside'],
    clue: ['{object} {reference} की भीतरी जगह में है।', 'The {object} is in the space within the {reference}.'],
    situations: [
      at(['गेंद बंद डिब्बे में रखी है।', 'A ball lies in a closed box.'], ball, box),
      at(['कॉपी बंद बस्ते में रखी है।', 'A notebook is packed in a closed bag.'], ['कॉपी', 'notebook'], bag),
      at(['लड्डू कटोरे में रखा है।', 'A laddu lies in a bowl.'], ['लड्डू', 'laddu'], bowl),
      at(['आम टोकरी में रखा है।', 'A mango lies in a basket.'], mango, basket),
      at(['बिस्कुट बंद टिन में रखा है।', 'A biscuit is kept in a closed tin.'], ['बिस्कुट', 'biscuit'], tin),
      at(['कमीज़ बंद अलमारी में टँगी है।', 'A shirt hangs in a closed cupboard.'], ['कमीज़', 'shirt'], cupboard),
    ],
  },
  outside: {
    name: ['बाहर', 'outside'],
    clue: ['{object} को {reference} से निकाल लिया गया है।', 'The {object} has been taken out of the {reference}.'],
    situations: [
      at(
        ['आपने गेंद डिब्बे से निकालकर उसके पास रख दी।', 'You take a ball out of a box and put it beside the box.'],
        ball,
        box,
      ),
      at(
        ['आपने कॉपी बस्ते से निकालकर मेज़ पर रख दी।', 'You take a notebook out of a bag and put it on the table.'],
        ['कॉपी', 'notebook'],
        bag,
      ),
      at(
        ['आपने आम टोकरी से निकालकर थाली में रख दिया।', 'You take a mango out of a basket and put it on a plate.'],
        mango,
        basket,
      ),
      at(
        ['आपने लड्डू कटोरे से निकालकर पत्ते पर रख दिया।', 'You take a laddu out of a bowl and put it on a leaf.'],
        ['लड्डू', 'laddu'],
        bowl,
      ),
      at(
        ['आपने बिस्कुट टिन से निकालकर प्लेट में रख दिया।', 'You take a biscuit out of a tin and put it on a plate.'],
        ['बिस्कुट', 'biscuit'],
        tin,
      ),
      at(
        ['आपने कमीज़ अलमारी से निकालकर पलंग पर रख दी।', 'You take a shirt out of a cupboard and lay it on the bed.'],
        ['कमीज़', 'shirt'],
        cupboard,
      ),
    ],
  },
  above: {
    name: ['ऊपर', 'above'],
    clue: ['{object} {reference} से ज़्यादा ऊँचाई पर है।', 'The {object} is higher than the {reference}.'],
    situations: [
      at(['पतंग पेड़ से ज़्यादा ऊँचाई पर उड़ रही है।', 'A kite flies higher than a tree.'], ['पतंग', 'kite'], ['पेड़', 'tree']),
      at(
        ['घड़ी दरवाज़े से ज़्यादा ऊँचाई पर टँगी है।', 'A clock hangs higher than a door.'],
        ['घड़ी', 'clock'],
        ['दरवाज़े', 'door'],
      ),
      at(
        ['बादल पहाड़ की चोटी से ज़्यादा ऊँचाई पर है।', 'A cloud is higher than a mountain peak.'],
        ['बादल', 'cloud'],
        ['पहाड़ की चोटी', 'mountain peak'],
      ),
      at(['बल्ब मेज़ से ज़्यादा ऊँचाई पर लटका है।', 'A lamp hangs higher than a table.'], ['बल्ब', 'lamp'], ['मेज़', 'table']),
      at(
        ['चिड़िया छत से ज़्यादा ऊँचाई पर उड़ रही है।', 'A bird flies higher than a roof.'],
        ['चिड़िया', 'bird'],
        ['छत', 'roof'],
      ),
      at(
        ['तस्वीर खिड़की से ज़्यादा ऊँचाई पर टँगी है।', 'A picture hangs higher than a window.'],
        ['तस्वीर', 'picture'],
        ['खिड़की', 'window'],
      ),
    ],
  },
  below: {
    name: ['नीचे', 'below'],
    clue: ['{object} {reference} से कम ऊँचाई पर है।', 'The {object} is lower than the {reference}.'],
    situations: [
      at(
        ['बिल्ली फ़र्श पर कुर्सी की टाँगों के बीच बैठी है।', 'A cat sits on the floor between the legs of a chair.'],
        ['बिल्ली', 'cat'],
        ['कुर्सी', 'chair'],
      ),
      at(['गेंद फ़र्श पर मेज़ की टाँगों के बीच पड़ी है।', 'A ball lies on the floor between the legs of a table.'], ball, [
        'मेज़',
        'table',
      ]),
      at(
        ['मछली नाव से ज़्यादा गहराई में तैर रही है।', 'A fish swims deep in the water, lower than a boat.'],
        ['मछली', 'fish'],
        ['नाव', 'boat'],
      ),
      at(
        ['बस्ता ज़मीन पर बेंच की टाँगों के बीच रखा है।', 'A bag stands on the ground between the legs of a bench.'],
        ['बस्ता', 'bag'],
        ['बेंच', 'bench'],
      ),
      at(
        ['पत्थर मिट्टी में जड़ों से ज़्यादा गहराई में दबा है।', 'A stone lies deeper in the soil than the roots.'],
        ['पत्थर', 'stone'],
        ['जड़ों', 'roots'],
      ),
      at(
        ['कैलेंडर घड़ी से कम ऊँचाई पर टँगा है।', 'A calendar hangs lower than a clock.'],
        ['कैलेंडर', 'calendar'],
        ['घड़ी', 'clock'],
      ),
    ],
  },
}

/**
 * The numbers 0 to 5 are indexes into the situations of the chosen entry. For “inside” at place 0
 * the question ends “the ball is __ the box”, the clue becomes “The ball is in the space within
 * the box.”, and the answer is the entry's name.
 */
const position: Concept = (answer, question) =>
  byAnswer(positions, [0, 1, 2, 3, 4, 5], ({ name, clue, situations }, place) => {
    // The situation is destructured without a check, so each position needs at least six of them;
    // a shorter list would throw here.
    const { seen, object, reference } = situations[place]
    return {
      question: told(seen, [
        `खाली जगह भरें: ${object[0]} ${reference[0]} के __ है।`,
        `Fill in the blank: the ${object[1]} is __ the ${reference[1]}.`,
      ]),
      answer: name,
      steps: [
        [
          `पहले ${reference[0]} को देखें, क्योंकि ${object[0]} की तुलना ${reference[0]} से करनी है।`,
          `First find what you compare the ${object[1]} with: the ${reference[1]}.`,
        ],
        fill(clue, { object, reference }),
        [`ऐसी जगह के लिए शब्द “${name[0]}” है।`, `The word for this position is “${name[1]}”.`],
      ],
    }
  })(answer, question)

/**
 * The clue is used in both the question and the first step, so it must identify the object without
 * naming it. The action appears only in the steps, as a second piece of evidence. English names
 * follow the article “a”, so one that begins with a vowel sound would not fit the sentence.
 */
const objects: Readonly<Record<string, { name: Pair; clue: Pair; action: Pair }>> = {
  ball: {
    name: ['गेंद', 'ball'],
    clue: ['वह हर ओर से गोल है और उसमें कोई चपटी सतह नहीं है।', 'It is curved everywhere and has no flat face.'],
    action: ['वह किसी भी दिशा में लुढ़क सकती है।', 'It can roll in any direction.'],
  },
  book: {
    name: ['किताब', 'book'],
    clue: [
      'उसमें एक साथ बँधे आयताकार पन्ने हैं, जिन्हें पलटकर पढ़ते हैं।',
      'It has bound rectangular pages, which you turn and read.',
    ],
    action: [
      'बंद होने पर उसकी बड़ी सतहें चपटी रहती हैं और वह लुढ़कती नहीं।',
      'When it is closed, its large faces are flat, and it does not roll.',
    ],
  },
  coin: {
    name: ['सिक्का', 'coin'],
    clue: [
      'वह धातु का गोल पैसा है। उसकी दो चपटी सतहें और एक गोल किनारा है।',
      'It is a round piece of metal money with two flat faces and a round edge.',
    ],
    action: ['वह चपटी सतह पर टिक सकता है और किनारे पर लुढ़क सकता है।', 'It can rest on a face or roll on its edge.'],
  },
  cylinder: {
    name: ['बेलन', 'cylinder'],
    clue: [
      'वह लंबा है। उसके दो बराबर गोल सिरे एक मुड़ी हुई सतह से जुड़े हैं।',
      'It is long, with two equal circular ends joined by a curved surface.',
    ],
    action: [
      'रोटी बनाते समय वह अपनी मुड़ी हुई सतह पर लुढ़कता है।',
      'The long part of a rolling pin is like this. It rolls on its curved side.',
    ],
  },
}

/**
 * Each phrase brings its own preposition or postposition. The Hindi opens its sentence and the
 * English closes one, so the English needs no capital letter.
 */
const places: readonly Pair[] = [
  ['खिलौनों की मेज़ पर', 'on the toy table'],
  ['चित्रों की किताब में', 'in a picture book'],
  ['कक्षा की टोकरी में', 'in the classroom basket'],
  ['दुकान की तस्वीर में', 'in a picture of a shop'],
  ['घर की अलमारी में', 'in the cupboard at home'],
  ['आकृतियों की प्रदर्शनी में', 'in a display of shapes'],
]

/**
 * Place changes only the opening sentence; the clue, the action and the answer come from the
 * object's entry, so the six variations of one object share the same reasoning.
 */
const roundOrLong = byAnswer(objects, places, ({ name, clue, action }, [hi, en]) => ({
  question: told([`${hi} एक चीज़ है।`, `There is an object ${en}.`], clue, [
    'उसे क्या कहते हैं?',
    'What is the object called?',
  ]),
  answer: name,
  steps: [
    clue,
    action,
    [`इन दोनों बातों से पता चलता है कि यह ${name[0]} है।`, `Both clues together tell you that it is a ${name[1]}.`],
  ],
}))

/**
 * The two symbols of a pair have to differ, otherwise the repeating unit would not be visible in
 * the row.
 */
const symbols = ['◆ ○', '☆ □', '△ ◇', '○ ☆', '□ △', '◇ ◆'].map(pair => pair.split(' '))

/** The same kind of unit, two or three symbols long, in other symbols. */
const repeat: Concept = (_, question) => {
  // Takes the symbols that stand before the ellipsis as a list. The row has to open the question,
  // with spaces between its symbols, because any words in front would be read as symbols too.
  const shown = question.split(' …')[0].trim().split(/\s+/)
  return symbols.map(([a, b], place) => {
    // Equal first and third symbols mean a unit of two: “○ △ ○ △” gives [a, b]. Any other row,
    // such as “○ △ △ ○”, gives the three-symbol unit [a, b, b].
    const unit = shown[0] === shown[2] ? [a, b] : [a, b, b]
    // The rows grow from 4 to 9 symbols, so they often stop partway through a unit and the answer
    // is not the same position each time.
    const drawn = 4 + place
    const row = Array.from({ length: drawn }, (_, n) => unit[n % unit.length]).join(' ')
    // Counting starts at 0, so the index of the next symbol equals the number already drawn. With
    // the unit ◆ ○ ○ and 4 drawn, the row is ◆ ○ ○ ◆, and 4 % 3 = 1 gives ○.
    const next = unit[drawn % unit.length]
    return {
      question: [`${row} … आगे क्या आएगा?`, `${row} … Which symbol comes next?`],
      answer: next,
      steps: [
        [`बार-बार आने वाला समूह ${unit.join(' ')} है।`, `The group that repeats is ${unit.join(' ')}.`],
        ['हर पूरे समूह के बाद वही समूह फिर शुरू होता है।', 'After each complete group, the same group starts again.'],
        [
          `अब तक ${drawn} चिह्न बने हैं। समूह में इसके बाद ${next} आता है।`,
          `So far there are ${drawn} symbols. The next one in the group is ${next}.`,
        ],
      ],
    }
  })
}

/**
 * Each clue has to fit one part of the day only. Afternoon and night therefore name both their
 * limits: past noon but not yet evening, and past evening but not yet morning. The reason then
 * states the general rule behind the clue.
 */
const timesOfDay: Readonly<Record<string, { name: Pair; clue: Pair; reason: Pair }>> = {
  morning: {
    name: ['सुबह', 'morning'],
    clue: ['रात बीत चुकी है और सूरज अभी निकल रहा है।', 'The night has passed and the sun is just rising.'],
    reason: ['सूरज निकलने के समय सुबह होती है।', 'Morning begins around sunrise.'],
  },
  afternoon: {
    name: ['दोपहर', 'afternoon'],
    clue: [
      'सुबह बीत चुकी है, दिन के 12 बज चुके हैं और शाम अभी नहीं हुई है।',
      'The morning has passed, it is after 12 noon, and the evening has not begun.',
    ],
    reason: ['दिन के 12 बजे और शाम के बीच दोपहर होती है।', 'The afternoon falls between noon and evening.'],
  },
  evening: {
    name: ['शाम', 'evening'],
    clue: ['दिन खत्म हो रहा है और सूरज डूबने वाला है।', 'The day is ending and the sun is about to set.'],
    reason: ['सूरज डूबने के समय शाम होती है।', 'It is evening around sunset.'],
  },
  night: {
    name: ['रात', 'night'],
    clue: ['शाम बीत चुकी है और अगली सुबह अभी नहीं हुई है।', 'The evening has passed and the next morning has not begun.'],
    reason: ['शाम और अगली सुबह के बीच रात होती है।', 'The night lies between the evening and the following morning.'],
  },
}

const children: readonly Pair[] = [
  ['रीमा', 'Reema'],
  ['अमन', 'Aman'],
  ['नेहा', 'Neha'],
  ['कबीर', 'Kabir'],
  ['तारा', 'Tara'],
  ['मोहन', 'Mohan'],
]

/**
 * The name varies only the opening sentence. In Hindi it is followed by ने and in English by
 * “looks”, so each entry must be a single person's name.
 */
const timeOfDay = byAnswer(timesOfDay, children, ({ name, clue, reason }, [hi, en]) => ({
  question: told([`${hi} ने खिड़की से बाहर देखा।`, `${en} looks out of the window.`], clue, [
    'यह दिन का कौन-सा समय है?',
    'Which part of the day is it?',
  ]),
  answer: name,
  steps: [clue, reason, [`इसलिए यह ${name[0]} का समय है।`, `So it is ${name[1]}.`]],
}))

/**
 * Built once when the module loads, as these examples depend on neither the answer nor the
 * question.
 */
const daysForward = six(place => {
  // The counts begin at 4 and rise by one with each place. At place 3 the count is 7, a full week,
  // so the end day is the same as the start day.
  const count = place + 4
  // Gives the day n steps after the start, wrapping round after seven. At place 0 the start is
  // days[6] and the count is 4, so the end is days[(0 + 6 + 4) % 7], which is days[3].
  const after = (n: number) => days[(place + 6 + n) % 7]
  const [startHi, startEn] = after(0)
  const [endHi, endEn] = after(count)
  // Starts at after(1) because today is not counted. The list therefore has count entries, and its
  // last one is the answer day.
  const counted = Array.from({ length: count }, (_, n) => after(n + 1))
  return {
    question: [
      `आज ${startHi} है। आज से ${count} दिन आगे गिनें। कौन-सा दिन आएगा?`,
      `Today is ${startEn}. Count ${count} days on from today. Which day will it be?`,
    ] as Pair,
    answer: [endHi, endEn] as Pair,
    steps: [
      ['आज को न गिनें। कल पहला दिन है।', 'Do not count today. Tomorrow is the first day.'],
      [counted.map(([hi], n) => `${n + 1}=${hi}`).join(', '), counted.map(([, en], n) => `${n + 1}=${en}`).join(', ')],
      [`इसलिए ${count} दिन आगे ${endHi} है।`, `So after ${count} days it is ${endEn}.`],
    ] as Pair[],
  }
})

/**
 * For 'g1-day' the English words “count forward”, in any letter case, select the day-counting
 * examples; any other wording goes to timeOfDay, which needs the answer as well. Rewording that
 * question without this phrase would bring up examples of the wrong kind. 'g1-repeat' also depends
 * on the question's text, since it reads the row of symbols from it.
 */
export const concepts: Concepts = {
  'g1-shapes': flatShapes,
  'g1-position': position,
  'g1-round-long': roundOrLong,
  'g1-repeat': repeat,
  'g1-day': (answer, question) => (/count forward/i.test(question) ? daysForward : timeOfDay(answer, question)),
}
