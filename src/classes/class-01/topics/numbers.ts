/*
 * Builds Class 1 questions on counting, comparing and place value. Each `make` draws its numbers
 * from `r`, derives the answer from them and uses the same values again in the working, so
 * question, answer and explanation agree. The topics with ids in `g1-` pass plausible wrong
 * numbers to `numberQuiz`; those in `c1-` pass just the answer to `numberFound`, and `teen` goes
 * through `num`. The ranges of the draws keep the numbers within what the texts describe, so
 * widening one means checking the sentences and wrong answers that depend on it.
 */
import { counted } from '../../../common/text'
import { countFrom, numberQuiz } from '../../kit/frames/junior'
import { applyTheRule, numberFound, startWithGivens } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const count: Topic = {
  id: 'g1-count',
  name: ['पहिए गिनें', 'Count the wheels'],
  rule: [
    'हर चीज़ को एक ही बार गिनें। आखिरी संख्या बताती है कि कुल कितनी चीज़ें हैं।',
    'Count each thing once. The last number is the total.',
  ],
  tip: ['बाएँ से दाएँ गिनें और हर बिंदु पर एक संख्या बोलें।', 'Go from left to right and say one number for each dot.'],
  make(r) {
    // Inside `make` this number hides the topic of the same name. It starts at 2 so that the wrong
    // answer `count - 1` is still at least 1.
    const count = r(2, 9)
    // `fill` is needed because a new array has empty slots, which `join` would turn into bare
    // spaces. The dots are set apart so that they can be counted one by one: 4 gives ● ● ● ●.
    const wheels = Array(count).fill('●').join(' ')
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
}

export const neighbor: Topic = {
  id: 'g1-neighbor',
  name: ['पड़ोसी संख्या', 'Neighbour numbers'],
  rule: ['एक कदम आगे जाने पर 1 जुड़ता है। एक कदम पीछे जाने पर 1 घटता है।', 'A step forward adds 1. A step back takes away 1.'],
  tip: ['संख्या पट्टी पर पड़ोसी संख्याओं के बीच एक ही कदम होता है।', 'Neighbours on the number strip are one step apart.'],
  make(r) {
    // From 3 to 18, two steps either way still land between 1 and 20, so neither the answer nor a
    // wrong answer leaves that range.
    const start = r(3, 18)
    const step = r(0, 1) ? 1 : -1
    // The sign is just for display; the sum itself uses `step`. The words and the sign are picked
    // together so that they cannot disagree about the direction.
    const [moveHi, moveEn, sign] = step > 0 ? ['आगे', 'forward', '+'] : ['पीछे', 'back', '−']
    // The wrong numbers stand for not moving, going the wrong way and going one step too far. From
    // 7 forward the answer is 8, beside 7, 6 and 9. These four always differ.
    return numberQuiz(
      [
        `आप संख्या ${start} पर हैं। एक कदम ${moveHi} जाने पर आप किस संख्या पर पहुँचेंगे?`,
        `You are at ${start}. What number will you reach by moving one step ${moveEn}?`,
      ],
      start + step,
      [start, start - step, start + 2 * step],
      [`${start} ${sign} 1 = ${start + step}।`, `${start} ${sign} 1 = ${start + step}.`],
    )
  },
}

export const compare: Topic = {
  id: 'g1-compare',
  name: ['सबसे बड़ी, सबसे छोटी', 'Largest and smallest'],
  rule: ['गिनती में जो संख्या बाद में आती है, वह बड़ी होती है।', 'In counting order, the later number is larger.'],
  tip: [
    'पहले सबसे छोटी संख्या ढूँढें, फिर देखें कि गिनती किस ओर बढ़ती है।',
    'Find the smallest number first, then see which way the count grows.',
  ],
  make(r) {
    // Each number adds at least 1 to the one before, so a < b < c < d holds without sorting and
    // both the largest and the smallest are unique. Draws of 4, 2, 1 and 3 give 4, 6, 7 and 10;
    // the highest possible value is 19.
    const a = r(1, 10)
    const b = a + r(1, 3)
    const c = b + r(1, 3)
    const d = c + r(1, 3)
    const largest = r(0, 1) === 1
    const answer = largest ? d : a
    const [askedHi, askedEn] = largest ? ['बड़ी', 'largest'] : ['छोटी', 'smallest']
    // The boxes are listed as c, a, d, b, so the row runs neither up nor down and has to be
    // searched: 7, 4, 10, 6 in the example. The explanation then lists the same four in rising
    // order.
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
}

export const tens: Topic = {
  id: 'g1-tens',
  name: ['दस-दस के बंडल', 'Bundles of ten'],
  rule: ['10 इकाई = 1 दहाई', '10 ones = 1 ten'],
  tip: ['पहले दस-दस के बंडल गिनें। हर खुला टिकट 1 इकाई है।', 'Count the bundles of ten first. Each loose ticket is one.'],
  make(r) {
    // Tens and ones are drawn separately and then joined, so the total runs from 10 to 99. Zero
    // loose tickets is allowed and has its own explanation below.
    const tens = r(1, 9)
    const ones = r(0, 9)
    const total = 10 * tens + ones
    // For 3 bundles and 4 loose tickets the answer is 34. The wrong numbers come from likely
    // slips: 7 adds the digits, 30 forgets the loose tickets, 43 swaps the digits and 35 counts
    // one too many. With no loose tickets the explanation says so instead of showing a sum with +
    // 0.
    return numberQuiz(
      [
        `हर बंडल में 10 टिकट हैं। आपके पास ${tens} बंडल और ${counted(ones, 'खुला टिकट है', 'खुले टिकट हैं')}। कुल कितने टिकट हैं?`,
        `There are ${tens} bundles of 10 tickets and ${ones} loose tickets. How many tickets are there?`,
      ],
      total,
      [tens + ones, 10 * tens, 10 * ones + tens, total + 1],
      ones
        ? [
            `बंडल: ${tens} दहाई = ${10 * tens} टिकट। ${10 * tens} + ${ones} = ${total}।`,
            `Bundles: ${counted(tens, 'ten', 'tens')} = ${10 * tens} tickets. So ${10 * tens} + ${ones} = ${total}.`,
          ]
        : [
            `बंडल: ${tens} दहाई = ${total} टिकट। कोई खुला टिकट नहीं है, इसलिए कुल ${total} टिकट हैं।`,
            `Bundles: ${counted(tens, 'ten', 'tens')} = ${total} tickets. There are no loose tickets, so there are ${total} in all.`,
          ],
    )
  },
}

export const positionStep: Topic = {
  id: 'c1-position-step',
  name: ['बाईं ओर का डिब्बा', 'The box on the left'],
  rule: ['बाईं ओर एक कदम जाने पर संख्या 1 कम हो जाती है।', 'One place to the left is one number less.'],
  tip: startWithGivens,
  make(r) {
    // Starting at 2 guarantees a box on the left, since the row begins at 1. Box 2 gives 1, the
    // lowest answer.
    const box = r(2, 9)
    return numberFound(
      [
        `डिब्बे एक कतार में रखे हैं। उन पर बाएँ से दाएँ 1 से 10 तक की संख्याएँ लिखी हैं। ${box} वाले डिब्बे के ठीक बाईं ओर कौन-सा डिब्बा है?`,
        `Boxes in a row are labelled 1 to 10 from left to right. Which box is just to the left of box ${box}?`,
      ],
      box - 1,
      [
        `बाईं ओर जाने के लिए एक कदम पीछे गिनें: ${box} − 1 = ${box - 1}।`,
        `To go left, count one place back: ${box} − 1 = ${box - 1}.`,
      ],
    )
  },
}

export const zero: Topic = {
  id: 'c1-zero',
  name: ['कुछ नहीं बचा: शून्य', 'Nothing left: zero'],
  rule: ['जितनी चीज़ें हैं, उतनी ही निकाल लें, तो 0 बचता है।', 'Take away as many as there are, and 0 is left.'],
  tip: startWithGivens,
  make(r) {
    // At least one mango is needed, or there would be nothing to give away. The draw changes the
    // story but not the answer, which is 0 each time.
    const mangoes = r(1, 9)
    // The Hindi forms passed to `counted` hold the rest of the sentence, not just the noun,
    // because the verb and the next clause also change between one mango and several.
    return numberFound(
      [
        `टोकरी में ${counted(mangoes, 'आम था। वह भी दे दिया गया', 'आम थे। सारे आम बाँट दिए गए')}। अब कितने आम बचे?`,
        `A basket had ${mangoes} mangoes. Every mango was given away. How many mangoes are left?`,
      ],
      0,
      [
        `जितने आम थे, उतने ही निकल गए: ${mangoes} − ${mangoes} = 0। टोकरी खाली है।`,
        `All the mangoes are gone: ${mangoes} − ${mangoes} = 0. The basket is empty.`,
      ],
    )
  },
}

export const hundredChart: Topic = {
  id: 'c1-hundred-chart',
  name: ['10 ज़्यादा', 'Ten more'],
  rule: [
    '10 जोड़ने पर दहाई का अंक 1 बढ़ता है और इकाई का अंक वही रहता है।',
    'Adding 10 raises the tens digit by 1 and keeps the ones digit.',
  ],
  tip: startWithGivens,
  make(r) {
    // Stopping at 79 keeps the result at 89 or below, so the tens digit can rise by 1 without a
    // carry into the hundreds, as the rule says.
    const number = r(11, 79)
    // The digits serve the explanation; the answer is `number + 10`. For 47 they are 4 and 7, so
    // the text says that the tens digit goes from 4 to 5, the ones digit stays 7 and the result is
    // 57.
    const [tens, ones] = [Math.floor(number / 10), number % 10]
    return numberFound(
      [`${number} से 10 ज़्यादा कौन-सी संख्या है?`, `Which number is 10 more than ${number}?`],
      number + 10,
      [
        `एक दहाई और जोड़ें: दहाई का अंक ${tens} से ${tens + 1} हो जाता है। इकाई का अंक ${ones} ही रहता है। ${number} + 10 = ${number + 10}।`,
        `Add one more ten: the tens digit goes from ${tens} to ${tens + 1}. The ones digit stays ${ones}. So ${number} + 10 = ${number + 10}.`,
      ],
    )
  },
}

export const numberPattern: Topic = {
  id: 'c1-number-pattern',
  name: ['दो-दो आगे', 'Two steps on'],
  rule: ['हर अगली संख्या पिछली से 2 ज़्यादा है।', 'Each number is 2 more than the one before it.'],
  tip: startWithGivens,
  make(r) {
    // The start may be odd or even, so the pattern is not tied to the table of 2. From 3 the
    // question shows 3, 5, 7 and the answer is 9. Three shown terms give two equal gaps to read
    // the step from.
    const first = r(1, 9)
    const [second, third, fourth] = [first + 2, first + 4, first + 6]
    return numberFound(
      [
        `पैटर्न देखें: ${first}, ${second}, ${third}, □। खाली खाने में कौन-सी संख्या आएगी?`,
        `Look at the pattern: ${first}, ${second}, ${third}, □. Which number belongs in the empty box?`,
      ],
      fourth,
      [
        `हर बार 2 जुड़ता है: ${second} − ${first} = 2। इसलिए ${third} + 2 = ${fourth}।`,
        `Each step adds 2: ${second} − ${first} = 2. So ${third} + 2 = ${fourth}.`,
      ],
    )
  },
}

/**
 * This topic carries `syllabusOnly`, and the class index lists it under `haryanaOnly` rather than
 * with the other topics. The two should be changed together.
 */
export const teen: Topic = {
  id: 'h1-teen',
  name: ['एक बंडल और कुछ तीलियाँ', 'A bundle and some sticks'],
  rule: ['एक बंडल में 10 तीलियाँ होती हैं। खुली तीलियाँ उनमें जोड़ें।', 'A bundle holds 10 sticks. Add the loose ones.'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    // With 1 to 9 loose sticks the total stays between 11 and 19: there is always something to
    // add, and never enough for a second bundle.
    const loose = r(1, 9)
    const all = 10 + loose
    return num(
      [
        `आपके पास 10 तीलियों का एक बंडल और ${counted(loose, 'खुली तीली है', 'खुली तीलियाँ हैं')}। कुल कितनी तीलियाँ हैं?`,
        `You have a bundle of 10 sticks and ${loose} loose sticks. How many sticks do you have altogether?`,
      ],
      all,
      [
        `बंडल की 10 तीलियों में खुली तीलियाँ जोड़ें: 10 + ${loose} = ${all}।`,
        `Add the loose sticks to the 10 of the bundle: 10 + ${loose} = ${all}.`,
      ],
      [],
    )
  },
}
