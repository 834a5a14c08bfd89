/*
 * Generates number questions on adding, taking away, equal groups and money, within small ranges.
 * Each make draws its numbers through r, derives the answer from them, and passes the question,
 * the answer and the working, in Hindi and English, to one of three frames. The numbers are mostly
 * drawn as parts and the total is built from them, which keeps answers from going below zero. No
 * state is kept between calls, but the order of the draws matters: with a repeatable r, swapping
 * two of them changes the questions produced.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { countFrom, nquiz, numberQuiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import type { Topic } from '../../kit/topic'

export const add: Topic = {
  id: 'g1-add',
  name: ['रेल के डिब्बे में जोड़', 'Adding in the train'],
  rule: ['पहला समूह + दूसरा समूह = कुल', 'First group + second group = total'],
  tip: [
    'पहले समूह की संख्या से शुरू करें। दूसरे समूह की हर चीज़ के लिए एक कदम आगे गिनें।',
    'Start at the first group. Count on one for each thing in the second group.',
  ],
  // The total lies between 3 and 10. The working starts counting at a + 1, because the first group
  // is already counted: for 5 and 3 it lists 6 to 8, one number for each child who gets on.
  make(r) {
    const a = r(2, 6)
    const b = r(1, 4)
    const sum = a + b
    // The list after the answer holds nearby numbers: the first group alone, one too few and one
    // too many. When b is 1, the first two are the same number.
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
}

export const takeAway: Topic = {
  id: 'g1-take-away',
  name: ['बचे हुए आम', 'Mangoes left over'],
  rule: ['कुल − निकाले हुए = बचे हुए', 'Total − taken away = left'],
  tip: ['हर निकाली हुई चीज़ के लिए एक कदम पीछे गिनें।', 'Count back one step for each thing taken away.'],
  // At least 5 mangoes and at most 4 sold leave 1 or more, so even left − 1 in the list below does
  // not drop under 0.
  make(r) {
    const total = r(5, 10)
    const out = r(1, 4)
    const left = total - out
    // Counts downwards, starting one below the total because the total itself is not a step. For 8
    // − 3 it runs from 7 to 5, three numbers with the answer last. When only one is sold, both
    // ends are the same number.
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
}

export const makeTen: Topic = {
  id: 'g1-make-ten',
  name: ['10 पूरे करें', 'Make ten'],
  rule: ['10 − जितने हैं = जितने और चाहिए', '10 − how many there are = how many more are needed'],
  tip: ['भरे हुए खानों से आगे 10 तक गिनें।', 'Count on from the filled spaces up to 10.'],
  // Both an empty and a full frame can come up, so the answer ranges from 0 to 10.
  make(r) {
    const a = r(0, 10)
    const more = 10 - a
    // The two ends get an explanation in words, as nothing needs counting on there. In between,
    // the subtraction is checked by adding: 7 filled gives 10 − 7 = 3, then 7 + 3 = 10.
    const working: Pair =
      a === 0
        ? ['अभी कोई खाना नहीं भरा है, इसलिए सारे 10 खाने भरने होंगे।', 'No space is filled yet, so all 10 are needed.']
        : more === 0
          ? [
              'सारे 10 खाने भरे हैं। और कोई खाना नहीं भरना है, इसलिए उत्तर 0 है।',
              'All 10 spaces are filled, so 0 more are needed.',
            ]
          : [`10 − ${a} = ${more}। जाँचें: ${a} + ${more} = 10।`, `10 − ${a} = ${more}. Check: ${a} + ${more} = 10.`]
    return nquiz(
      [
        `10 खानों वाले फ़्रेम में ${counted(a, 'खाना भरा है', 'खाने भरे हैं')}। पूरे 10 करने के लिए और कितने खाने भरने होंगे?`,
        `You have filled ${a} of the 10 spaces in a ten-frame. How many more must you fill to make 10?`,
      ],
      more,
      working,
    )
  },
}

export const twenty: Topic = {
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
  // One pair of numbers serves both the addition and the subtraction, so the split at 10 has to
  // work in either direction.
  make(r) {
    const a = r(6, 9)
    // The lower limit 11 − a makes the sum at least 11, so the path always crosses 10. With a = 8,
    // b is at least 3; a b of 2 would stop exactly at 10 and leave nothing for the second step.
    // The largest sum is 18.
    const b = r(11 - a, 9)
    const sum = a + b
    // toTen and beyond are the two parts of b. For 8 + 5 they are 2 and 3: 8 + 2 = 10, then 10 + 3
    // = 13.
    const toTen = 10 - a
    const beyond = sum - 10
    // A draw of 1 gives the addition and 0 falls through to the subtraction.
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
    // The subtraction runs the same split backwards, taking away beyond first and toTen second: 13
    // − 3 = 10, then 10 − 2 = 8. The answer is therefore a, with no further calculation.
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
}

export const groups: Topic = {
  id: 'g1-groups',
  name: ['बराबर समूह', 'Equal groups'],
  rule: ['जितने समूह हों, एक समूह की संख्या उतनी बार जोड़ें।', 'Add the size of one group once for each group.'],
  tip: ['एक-एक करके नहीं, पूरा समूह एक साथ गिनें।', 'Count a whole group at once, not one by one.'],
  // At least two groups of at least two, so the repeated sum always has a plus sign and the
  // largest total is 16.
  make(r) {
    const a = r(2, 4)
    const b = r(2, 4)
    // Writes the group size once for each group: a = 3 and b = 4 give “4 + 4 + 4”, which the
    // working then equates with 3 × 4 = 12. Swapping a and b would keep the total but no longer
    // match the plates in the question.
    const sum = Array(a).fill(b).join(' + ')
    return nquiz(
      [
        `${a} थालियाँ हैं। हर थाली में ${b} केले हैं। कुल कितने केले हैं?`,
        `There are ${a} plates, each with ${b} bananas. Count by ${b}s to find the total.`,
      ],
      a * b,
      [`${sum} = ${a} × ${b} = ${a * b} केले।`, `${sum} = ${a} × ${b} = ${a * b} bananas.`],
    )
  },
}

export const rupee: Topic = {
  id: 'g1-rupee',
  name: ['सिक्के जोड़ें', 'Add the coins'],
  rule: ['सिक्कों के मान जोड़ने पर कुल रुपये मिलते हैं।', 'Adding the values of the coins gives the rupees.'],
  tip: ['सबसे ज़्यादा रुपये वाले सिक्के से गिनना शुरू करें।', 'Start counting from the coin that is worth the most.'],
  // The coins are drawn independently, so the same value can appear more than once. The third draw
  // leaves out 10, which caps the total at 10 + 10 + 5 = 25; the smallest is 3.
  make(r) {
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
      [`${a} + ${b} + ${c} = ${total} रुपये।`, `${a} + ${b} + ${c} = ${total} rupees.`],
    )
  },
}

export const tenPart: Topic = {
  id: 'c1-ten-part',
  name: ['10 के दो हिस्से', 'Two parts of 10'],
  rule: ['दोनों हिस्से मिलकर 10 बनाते हैं।', 'The two parts make 10 together.'],
  tip: startWithGivens,
  // Neither colour can be missing, as red stays between 1 and 9. The Hindi sentence passes a
  // singular and a plural phrase to counted because the verb changes with the number, not just the
  // noun.
  make(r) {
    const red = r(1, 9)
    const blue = 10 - red
    return numberFound(
      [
        `एक माला में 10 मोती हैं। ${counted(red, 'मोती लाल है', 'मोती लाल हैं')} और बाकी नीले। नीले मोती कितने हैं?`,
        `A string has 10 beads: ${red} red and the rest blue. How many beads are blue?`,
      ],
      blue,
      [
        `10 में से लाल मोती घटाएँ: 10 − ${red} = ${blue}। जाँच: ${red} + ${blue} = 10।`,
        `Take the red beads away from 10: 10 − ${red} = ${blue}. Check: ${red} + ${blue} = 10.`,
      ],
    )
  },
}

export const missingAdd: Topic = {
  id: 'c1-missing-add',
  name: ['छिपी हुई संख्या', 'The hidden number'],
  rule: ['पहली संख्या से आगे तब तक गिनें, जब तक कुल न आ जाए।', 'Count on from the first number until you reach the total.'],
  tip: startWithGivens,
  // The hidden number is drawn and the total derived from it, so the box never holds 0 or less.
  // For 4 + □ = 7 the working lists 5, 6 and 7, and the three numbers listed are the answer.
  make(r) {
    const known = r(1, 8)
    const hidden = r(1, 9)
    const total = known + hidden
    return numberFound(
      [
        `${known} + □ = ${total}। खाली खाने में कौन-सी संख्या आएगी?`,
        `${known} + □ = ${total}. Which number belongs in the box?`,
      ],
      hidden,
      [
        `${known} के बाद गिनें: ${countFrom(known + 1, total)}। आपने ${counted(hidden, 'संख्या गिनी', 'संख्याएँ गिनीं')}। जाँच: ${known} + ${hidden} = ${total}।`,
        `Count on after ${known}: ${countFrom(known + 1, total)}. You counted ${counted(hidden, 'number', 'numbers')}. Check: ${known} + ${hidden} = ${total}.`,
      ],
    )
  },
}

export const compareDifference: Topic = {
  id: 'c1-compare-difference',
  name: ['कितनी ज़्यादा गाजरें?', 'How many more carrots?'],
  rule: ['जोड़ियाँ बनाएँ। जिनकी जोड़ी नहीं बनी, वे ज़्यादा हैं।', 'Make pairs. Those without a partner are the extra ones.'],
  tip: startWithGivens,
  // The larger bed is built as fewer + extra, so the first bed is always ahead by at least one
  // carrot. With 6 and 3 the beds hold 9 and 6, and 9 − 6 = 3 stay without a partner.
  make(r) {
    const fewer = r(2, 9)
    const extra = r(1, 9)
    const more = fewer + extra
    return numberFound(
      [
        `पहली क्यारी में ${more} गाजरें हैं और दूसरी क्यारी में ${fewer}। पहली क्यारी में कितनी गाजरें ज़्यादा हैं?`,
        `The first bed has ${more} carrots and the second bed has ${fewer}. How many more carrots are in the first bed?`,
      ],
      extra,
      [
        `दूसरी क्यारी की हर गाजर की पहली क्यारी की एक गाजर से जोड़ी बनाएँ। जिनकी जोड़ी नहीं बनी, उन्हें गिनें: ${more} − ${fewer} = ${extra}।`,
        `Pair each carrot of the second bed with one of the first. Count those without a partner: ${more} − ${fewer} = ${extra}.`,
      ],
    )
  },
}

export const twoGroups: Topic = {
  id: 'c1-two-groups',
  name: ['दो बराबर समूह', 'Two equal groups'],
  rule: ['दो बराबर समूहों का कुल जानने के लिए संख्या में वही संख्या जोड़ें।', 'For two equal groups, add the number to itself.'],
  tip: startWithGivens,
  // Doubles run from 1 + 1 to 9 + 9. One sweet per plate is possible, which is why the Hindi text
  // needs a singular form.
  make(r) {
    const each = r(1, 9)
    return numberFound(
      [
        `दो प्लेटें हैं। हर प्लेट में ${counted(each, 'मिठाई है', 'मिठाइयाँ हैं')}। कुल कितनी मिठाइयाँ हैं?`,
        `Two plates each hold ${each} sweets. How many sweets are there altogether?`,
      ],
      2 * each,
      [
        `दोनों प्लेटों की मिठाइयाँ जोड़ें: ${each} + ${each} = ${2 * each}।`,
        `Add the sweets on both plates: ${each} + ${each} = ${2 * each}.`,
      ],
    )
  },
}

export const change: Topic = {
  id: 'c1-change',
  name: ['कितने रुपये वापस?', 'How much comes back?'],
  rule: [
    'दाम और वापस मिले रुपये मिलकर उतने ही होते हैं, जितने आपने दिए।',
    'The price and the change together make the money you paid.',
  ],
  tip: startWithGivens,
  // The payment is fixed at ₹10, and the price stays below it so that some change is always due.
  // The 10 is also written into the question and the working, so a different payment has to be
  // changed in all of those places.
  make(r) {
    const price = r(1, 9)
    const back = 10 - price
    return numberFound(
      [
        `एक पेंसिल ₹${price} की है। आपने दुकानदार को ₹10 दिए। कितने रुपये वापस मिलेंगे?`,
        `A pencil costs ₹${price}. You pay with ₹10. How many rupees come back?`,
      ],
      back,
      [
        `दिए हुए रुपयों में से दाम घटाएँ: 10 − ${price} = ${back}। जाँच: ${price} + ${back} = 10।`,
        `Take the price away from what you paid: 10 − ${price} = ${back}. Check: ${price} + ${back} = 10.`,
      ],
    )
  },
}
