/*
 * Builds questions on ratios, sharing, scales, unit prices, speed and inverse proportion. The
 * makers mostly work backwards: they draw the size of one part, the price of one item or the final
 * time first, and multiply up to the totals shown in the question. This makes the divisions in the
 * worked solutions come out even. The exception is the comparison of two lengths, whose answer may
 * be a fraction. Questions are returned through nearby, numberFound or numberQuestion, with the
 * same numbers in the Hindi and English texts.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { fraction } from '../../kit/numbers'
import type { Topic } from '../../kit/topic'

export const inverse: Topic = {
  id: 'g8-inverse',
  name: ['प्रतिलोम समानुपात', 'inverse proportion'],
  rule: [
    'काम उतना ही हो, तो मज़दूरों की संख्या × समय का मान नहीं बदलता।',
    'For a fixed job at equal, constant work rates, number of workers × time is constant.',
  ],
  tip: ['सब एक ही गति से काम करें, तो ज़्यादा मज़दूरों को कम समय लगता है।', 'At the same speed, more workers need less time.'],
  make(r) {
    const workers = r(2, 8)
    const factor = r(2, 4)
    const after = r(2, 6)
    // The new time is drawn first and the old one derived from it, so that the division in the
    // solution has no remainder. With 4 workers, factor 3 and 5 days after the change, the job
    // first took 15 days. That is 60 worker-days, and 12 workers need 60 ÷ 12 = 5 days.
    const before = after * factor
    const work = workers * before
    const more = workers * factor
    // The list beside the answer holds the unchanged time, the time multiplied by the factor as in
    // direct proportion, and a plain sum of factor and answer. In the case of 4 workers, factor 3
    // and 5 days these are 15, 45 and 8. As the factor is at least 2, each of them is larger than
    // the answer.
    return numberQuestion(
      [
        `${workers} मज़दूर एक काम ${before} दिन में पूरा करते हैं। उसी गति से ${more} मज़दूर उसे कितने दिन में पूरा करेंगे?`,
        `${workers} workers finish a job in ${before} days. At the same rate, how many days do ${more} workers need?`,
      ],
      after,
      [before, before * factor, factor + after],
      [
        `1 मज़दूर को इस काम में ${workers} × ${before} = ${work} दिन लगेंगे। इसलिए ${more} मज़दूरों को ${work} ÷ ${more} = ${after} दिन लगेंगे।`,
        `For 1 worker the job would take ${workers} × ${before} = ${work} days. So ${more} workers need ${work} ÷ ${more} = ${after} days.`,
      ],
      ['दिन', 'days'],
    )
  },
}

export const proportion: Topic = {
  id: 'n8-proportion',
  name: ['दो अनुपातों की समानता', 'equality of two ratios'],
  rule: [
    'b और d शून्य न हों, तो a:b = c:d ठीक तभी होता है, जब ad = bc हो।',
    'For nonzero b and d, a:b = c:d exactly when ad = bc.',
  ],
  tip: ['अनुपात के दोनों पदों को एक ही संख्या से गुणा करें।', 'Multiply both terms of a ratio by the same factor.'],
  // Both terms are scaled by the same c, so the missing one is b × c. With a = 2, b = 5 and c = 3
  // the question is 2 : 5 = 6 : □ and the answer is 15. The cross products agree: 2 × 15 = 5 × 6.
  make(r) {
    const { a, b, c } = fourNumbers(r)
    return nearby({
      q: [
        `${a} : ${b} = ${a * c} : □ में □ की जगह कौन-सी संख्या आएगी?`,
        `Which number should replace □ in ${a} : ${b} = ${a * c} : □?`,
      ],
      answer: b * c,
      why: [
        `पहले पद को ${c} से गुणा किया गया है: ${a} × ${c} = ${a * c}। दूसरे पद को भी ${c} से गुणा करें: ${b} × ${c} = ${b * c}।`,
        `The first term is multiplied by ${c}: ${a} × ${c} = ${a * c}. Multiply the second term by ${c} too: ${b} × ${c} = ${b * c}.`,
      ],
    })
  },
}

export const split: Topic = {
  id: 'n8-split',
  name: ['अनुपात में बँटवारा', 'sharing in proportion'],
  rule: [
    'कुल मात्रा T को m:n में बाँटने पर भाग Tm/(m+n) और Tn/(m+n) होते हैं।',
    'Dividing the total T into m:n gives the parts Tm/(m+n), Tn/(m+n).',
  ],
  tip: ['पहले गिनें कि कुल कितने बराबर भाग हैं।', 'First count the equal parts.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // c is the value of one part, so the total always divides evenly into a + b parts. For 3 : 5
    // with c = 6 the total is 48 and the first person gets 18. When a equals b, the total is 2 × a
    // × c, and the solution simply halves it instead of counting parts.
    const total = (a + b) * c
    return nearby({
      q: [
        `${total} रुपये दो लोगों में ${a} : ${b} के अनुपात में बाँटने हैं। पहले व्यक्ति को कितने रुपये मिलेंगे?`,
        `Two people share ${total} rupees in the ratio ${a} : ${b}. How many rupees does the first person get?`,
      ],
      answer: a * c,
      why:
        a === b
          ? [
              `${a} : ${b} का मतलब है कि दोनों को बराबर मिलेगा। इसलिए पहले व्यक्ति को ${total} ÷ 2 = ${a * c} रुपये मिलेंगे।`,
              `The ratio ${a} : ${b} means equal shares. So the first person gets ${total} ÷ 2 = ${a * c} rupees.`,
            ]
          : [
              `कुल ${a} + ${b} = ${a + b} बराबर भाग हैं। एक भाग ${total} ÷ ${a + b} = ${c} रुपये का है। पहले व्यक्ति को ${a} × ${c} = ${a * c} रुपये मिलेंगे।`,
              `There are ${a} + ${b} = ${a + b} equal parts. One part is ${total} ÷ ${a + b} = ${c} rupees. The first person gets ${a} × ${c} = ${a * c} rupees.`,
            ],
    })
  },
}

export const units: Topic = {
  id: 'n8-units',
  name: ['अनुपात में एक जैसी इकाइयाँ', 'Using matching units in ratios'],
  rule: [
    '1 मीटर = 100 सेमी, 1 किलोग्राम = 1000 ग्राम। दोनों मात्राएँ एक ही इकाई में हों, तभी अनुपात सरल करें।',
    '1 m = 100 cm , 1 kg = 1000 gram. Simplify the ratio only after having the same unit.',
  ],
  tip: ['पहले दोनों मात्राओं को एक ही इकाई में बदलें।', 'First convert both quantities to one unit.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // In centimetres the ratio is 100a to 25b, and cancelling 25 leaves 4a to b. With a = 3 and b
    // = 8 that is 300 to 200, passed on as 12 and 8, which is 3/2 in lowest terms. The question
    // asks for lowest terms, and the further reduction is left to fraction. The same result
    // appears in the answer and in both solutions.
    const result = fraction(4 * a, b)
    return nearby({
      q: [
        `एक रस्सी ${a} मीटर लंबी है और एक छड़ी ${25 * b} सेमी लंबी। रस्सी की लंबाई छड़ी की लंबाई की कितने गुना है? भिन्न को सरलतम रूप में लिखें।`,
        `A rope is ${a} m long and a stick is ${25 * b} cm long. How many times as long as the stick is the rope? Write the fraction in lowest terms.`,
      ],
      answer: result,
      why: [
        `${a} मीटर = ${100 * a} सेमी। इसलिए रस्सी की लंबाई छड़ी की ${100 * a}/${25 * b} = ${result} गुना है।`,
        `The rope is ${a} m = ${100 * a} cm long. So it is ${100 * a}/${25 * b} = ${result} times as long as the stick.`,
      ],
    })
  },
}

export const scale: Topic = {
  id: 'n8-scale',
  name: ['नक्शे का पैमाना', 'map scale'],
  rule: [
    'नक्शे का पैमाना 1:k हो, तो असली लंबाई = नक्शे की लंबाई × k, दोनों एक ही इकाई में।',
    'At a map scale of 1:k, actual length = map length × k, using the same units.',
  ],
  tip: ['पहले दोनों लंबाइयों को एक ही इकाई में रखें।', 'First put both lengths in one unit.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The real distance is first found in centimetres, the unit of the map distance. The 100 in
    // the scale then cancels against the 100 cm in a metre, leaving a × b. On a 1 : 500 map, 6 cm
    // stand for 3000 cm, which is 30 m.
    const real = 100 * a * b
    return nearby({
      q: [
        `एक नक्शे का पैमाना 1 : ${100 * b} है। उस पर दो जगहों के बीच की दूरी ${a} सेमी है। असली दूरी कितने मीटर है?`,
        `The scale of a map is 1 : ${100 * b}. Two places are ${a} cm apart on the map. How many metres apart are they in reality?`,
      ],
      answer: a * b,
      why: [
        `असली दूरी ${a} × ${100 * b} = ${real} सेमी है। मीटर में यह ${real} ÷ 100 = ${a * b} है।`,
        `The real distance is ${a} × ${100 * b} = ${real} cm. In metres this is ${real} ÷ 100 = ${a * b}.`,
      ],
    })
  },
}

export const manyRatio: Topic = {
  id: 'n8-many-ratio',
  name: ['तीन भागों का अनुपात', 'ratio of three parts'],
  rule: ['p:q:r में तीसरा भाग = कुल × r/(p+q+r)।', 'First part in p:q:r = Total × p/(p+q+r) .'],
  tip: ['अनुपात के तीनों पद जोड़कर कुल भाग गिनें।', 'Add all three terms of the ratio to count the parts.'],
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    const parts = a + b + c
    // d is the weight of one part, so dividing the total by the number of parts gives d back
    // exactly. For 2 : 3 : 5 with d = 4 the total is 40 g and the third ingredient weighs 20 g.
    // Only when all three terms are equal does the solution divide by 3 directly; two equal terms
    // still use the general text.
    const total = parts * d
    return nearby({
      q: [
        `${total} ग्राम मिश्रण में तीन चीज़ें ${a} : ${b} : ${c} के अनुपात में हैं। तीसरी चीज़ कितने ग्राम है?`,
        `A mixture of ${total} g has three ingredients in the ratio ${a} : ${b} : ${c}. How many grams of the third ingredient does it contain?`,
      ],
      answer: c * d,
      why:
        a === b && b === c
          ? [
              `${a} : ${b} : ${c} का मतलब है कि तीनों चीज़ें बराबर मात्रा में हैं। इसलिए तीसरी चीज़ ${total} ÷ 3 = ${c * d} ग्राम है।`,
              `The ratio ${a} : ${b} : ${c} means equal amounts. So the third ingredient is ${total} ÷ 3 = ${c * d} g.`,
            ]
          : [
              `कुल ${a} + ${b} + ${c} = ${parts} बराबर भाग हैं। एक भाग ${total} ÷ ${parts} = ${d} ग्राम का है। तीसरी चीज़ ${c} × ${d} = ${c * d} ग्राम है।`,
              `There are ${a} + ${b} + ${c} = ${parts} equal parts. One part is ${total} ÷ ${parts} = ${d} g. The third ingredient is ${c} × ${d} = ${c * d} g.`,
            ],
    })
  },
}

export const unitary: Topic = {
  id: 'c8-unitary',
  name: ['पहले एक का दाम', 'First the price of one'],
  rule: [
    'पहले एक चीज़ का दाम निकालें, फिर उसे संख्या से गुणा करें।',
    'Find the price of one thing, then multiply it by the number of things.',
  ],
  tip: startWithGivens,
  make(r) {
    const known = r(2, 12)
    const price = r(5, 49)
    const wanted = r(2, 15)
    // The amount paid is built from the unit price, so dividing it by known gives that price back
    // in whole rupees. With 4 notebooks at 12 rupees the question shows 48, and 7 notebooks cost
    // 84.
    const paid = known * price
    // When both counts are equal, the question would otherwise contain its own answer as the price
    // of the same notebooks. The trailing space belongs to the inserted word, so the empty case
    // leaves no double space.
    const [furtherHi, furtherEn] = wanted === known ? ['और ', 'more '] : ['', ''] // not those that are paid for
    return numberFound(
      [
        `${known} एक जैसी कॉपियाँ ₹${paid} की हैं। ऐसी ${wanted} ${furtherHi}कॉपियाँ कितने रुपये की होंगी?`,
        `If ${known} identical notebooks cost ₹${paid}, how many rupees do ${wanted} ${furtherEn}notebooks cost?`,
      ],
      wanted * price,
      [
        `एक कॉपी का दाम: ${paid} ÷ ${known} = ${price} रुपये। ${wanted} कॉपियों का दाम: ${wanted} × ${price} = ${wanted * price} रुपये।`,
        `One notebook costs ${paid} ÷ ${known} = ${price} rupees. So ${wanted} notebooks cost ${wanted} × ${price} = ${wanted * price} rupees.`,
      ],
    )
  },
}

export const rateDistance: Topic = {
  id: 'c8-rate-distance',
  name: ['एकसमान चाल से दूरी', 'Distance at a constant speed'],
  rule: ['दूरी = चाल × समय', 'Distance = speed × time'],
  tip: startWithGivens,
  // Speed and time are whole numbers in matching units, so the product needs no conversion: 45
  // km/h for 3 hours is 135 km.
  make(r) {
    const speed = r(15, 85)
    const hours = r(2, 9)
    return numberFound(
      [
        `एक बस ${speed} किमी/घंटा की एकसमान चाल से ${hours} घंटे चली। उसने कितने किलोमीटर की दूरी तय की?`,
        `A bus travels at a constant ${speed} km/h for ${hours} hours. How many kilometres does it cover?`,
      ],
      speed * hours,
      [
        `बस हर घंटे ${speed} किमी चलती है। इसलिए दूरी ${speed} × ${hours} = ${speed * hours} किमी है।`,
        `The bus covers ${speed} km each hour. So the distance is ${speed} × ${hours} = ${speed * hours} km.`,
      ],
    )
  },
}
