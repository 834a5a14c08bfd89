/*
 * Builds questions on number patterns that grow by a fixed rule: rows of dots, sums of odd
 * numbers, repeated replacement and joined points. A single drawn number, a, sets the size of each
 * pattern. The answer comes from a closed formula rather than from counting step by step, and
 * nearby receives it with an explanation that walks through the same formula. Because the formula
 * is written once in code and again in the text, the two must be changed together.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import type { Topic } from '../../kit/topic'

export const triangular: Topic = {
  id: 'n6-triangular',
  name: ['त्रिकोण संख्याएँ', 'Triangular numbers'],
  rule: ['Tₙ = 1 + 2 + … + n = n(n+1)/2', 'Tₙ = 1 + 2 + … + n = n(n+1)/2'],
  tip: ['पहली पंक्ति को आखिरी पंक्ति के साथ जोड़कर देखें।', 'Pair the first row with the last one.'],
  make(r) {
    const { a } = fourNumbers(r)
    // One of two neighbouring whole numbers is even, so the division by 2 leaves no remainder.
    // Five rows give 5 × 6 ÷ 2 = 15 dots, the same as 1 + 2 + 3 + 4 + 5.
    const dots = (a * (a + 1)) / 2
    return nearby({
      q: [
        `बिंदुओं के एक पैटर्न में ${a} पंक्तियाँ हैं। पहली पंक्ति में 1 बिंदु है और हर अगली पंक्ति में 1 बिंदु ज़्यादा है। कुल कितने बिंदु हैं?`,
        `A pattern of dots has ${a} rows. The first row has 1 dot, and each row has 1 dot more than the row before. How many dots are there in all?`,
      ],
      answer: dots,
      why: [
        `इसके साथ यही पैटर्न उलटा रखें, तो ${a} पंक्तियों में ${a + 1}-${a + 1} बिंदु होते हैं। इसलिए एक पैटर्न में ${a} × ${a + 1} ÷ 2 = ${dots} बिंदु हैं।`,
        `With the same pattern upside down beside it, each of the ${a} rows has ${a + 1} dots. So one pattern has ${a} × ${a + 1} ÷ 2 = ${dots} dots.`,
      ],
    })
  },
}

export const oddSquare: Topic = {
  id: 'n6-odd-square',
  name: ['विषम संख्याएँ और वर्ग', 'odd numbers and squares'],
  rule: ['पहली n विषम संख्याओं का योग n² होता है।', 'The sum of the first n odd numbers is n².'],
  tip: ['वर्ग के चारों ओर हर नई परत में अगली विषम संख्या जुड़ती है।', 'Each new layer round a square adds the next odd number.'],
  make(r) {
    // The last odd number is derived from how many there are, not the other way round. For a = 4
    // it is 2 × 4 − 1 = 7, and 1 + 3 + 5 + 7 = 16 = 4².
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `1 से ${2 * a - 1} तक की सभी विषम संख्याओं का योग कितना है?`,
        `What is the sum of all the odd numbers from 1 to ${2 * a - 1}?`,
      ],
      answer: a * a,
      why: [
        `1 से ${2 * a - 1} तक ${a} विषम संख्याएँ हैं। उनका योग ${a}² = ${a} × ${a} = ${a * a} है।`,
        `There are ${a} odd numbers from 1 to ${2 * a - 1}. So their sum is ${a}² = ${a} × ${a} = ${a * a}.`,
      ],
    })
  },
}

export const growth: Topic = {
  id: 'n6-growth',
  name: ['दोहराता गुणन', 'repeating multiplication'],
  rule: [
    'हर पद पिछले पद का k गुना हो, तो अगला पद = k × पिछला पद।',
    'If each term is k times the previous term, next term = k × previous term.',
  ],
  tip: [
    'गिनें कि अगली आकृति में एक रेखाखंड की जगह कितने रेखाखंड आते हैं।',
    'Count how many segments take the place of one segment in the next figure.',
  ],
  make(r) {
    // The present count is 3 × a and the next is four times that, written directly as 12 × a. With
    // a = 5 the pattern goes from 15 to 60 segments. The 4 in the wording is fixed text, so a
    // different replacement number would need a new factor in the answer as well.
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक पैटर्न में हर रेखाखंड की जगह 4 नए रेखाखंड आते हैं। अभी ${3 * a} रेखाखंड हैं। अगले चरण में कितने होंगे?`,
        `In a pattern each line segment is replaced by 4 new ones. There are ${3 * a} segments now. How many will there be at the next stage?`,
      ],
      answer: 12 * a,
      why: [
        `हर रेखाखंड से 4 बनते हैं। इसलिए अगले चरण में 4 × ${3 * a} = ${12 * a} रेखाखंड होंगे।`,
        `Each segment gives 4 new ones. So there will be 4 × ${3 * a} = ${12 * a} segments.`,
      ],
    })
  },
}

export const polyPattern: Topic = {
  id: 'n6-poly-pattern',
  name: ['बहुभुज की रेखाएँ', 'Joining pairs of vertices'],
  rule: [
    'n शीर्षों के हर जोड़े को मिलाने पर n(n−1)/2 रेखाखंड बनते हैं। सम n-भुज की n भुजाएँ होती हैं।',
    'Joining every pair of n vertices gives n(n−1)/2 segments. A regular n-gon has n sides.',
  ],
  tip: [
    'हर बिंदु बाकी n − 1 बिंदुओं से जुड़ता है और हर रेखाखंड दो बार गिना जाता है।',
    'Each point joins the other n − 1, and every join is counted twice.',
  ],
  make(r) {
    const { a } = fourNumbers(r)
    // Adding 2 keeps at least three points on the circle for any a from 1 upwards.
    const points = a + 2
    // Here a + 1 is points − 1, the number of partners each point has. For a = 4 there are 6
    // points with 5 partners each, and 30 ÷ 2 = 15 segments. The two factors are neighbours, so
    // the half is whole.
    const joins = (points * (a + 1)) / 2
    return nearby({
      q: [
        `एक वृत्त पर ${points} बिंदु हैं। हर दो बिंदुओं को एक रेखाखंड से जोड़ा गया। कुल कितने रेखाखंड बने?`,
        `There are ${points} points on a circle. Each pair of points is joined by one line segment. How many segments are there?`,
      ],
      answer: joins,
      why: [
        `${points} में से हर बिंदु बाकी ${a + 1} से जुड़ता है। हर रेखाखंड दो बार गिना गया, इसलिए कुल ${points} × ${a + 1} ÷ 2 = ${joins} रेखाखंड बने।`,
        `Each of the ${points} points is joined to ${a + 1} others. As this counts every segment twice, there are ${points} × ${a + 1} ÷ 2 = ${joins} segments.`,
      ],
    })
  },
}
