/*
 * Produces exercises on totals, averages, percentages and histograms. Most of them work backwards:
 * they fix a whole-number result and build the given data from it, so the division in the
 * explanation leaves no remainder. Results go to nearby as one object or to num as separate
 * arguments in the order question, answer, explanation, other numbers. Where a short formula gives
 * the answer and the explanation shows the long way, both must be changed together.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { applyTheRule } from '../../kit/frames/practice'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const statistics: Topic = {
  id: 'g9-statistics',
  name: ['बारंबारता और कुल संख्या', 'Frequency and total number'],
  rule: ['कुल प्रेक्षण = Σf', 'Total Observations = Σf'],
  tip: ['हर बारंबारता अपने वर्ग के प्रेक्षणों की संख्या बताती है।', 'Each frequency counts the observations of its group.'],
  // The total is the plain sum of the three draws. Frequencies 3, 7 and 5 give 15 passengers.
  make(r) {
    const a = r(2, 9)
    const b = r(4, 13)
    const c = r(2, 8)
    return num(
      [
        `दिन के तीन समय-अंतरालों में यात्रियों की बारंबारताएँ ${a}, ${b} और ${c} हैं। यात्रियों की कुल संख्या कितनी है?`,
        `The frequencies of passengers in three periods of the day are ${a}, ${b} and ${c}. How many passengers are there in all?`,
      ],
      a + b + c,
      [
        `तीनों समूहों के यात्री जोड़ें: ${a} + ${b} + ${c} = ${a + b + c}।`,
        `Add the passengers of the three groups: ${a} + ${b} + ${c} = ${a + b + c}.`,
      ],
      [a + b, b + c, a * c],
    )
  },
}

export const weighted: Topic = {
  id: 'n9-weighted',
  name: ['भारित औसत', 'weighted average'],
  rule: [
    'भारित माध्य = Σ(wᵢxᵢ)/Σwᵢ। समूहों के माध्य मिलाते समय हर माध्य को उसके समूह की सदस्य-संख्या से गुणा करें।',
    'Weighted mean = Σ(wᵢxᵢ)/Σwᵢ. When combining group means, weight each mean by its group size.',
  ],
  tip: [
    'पहले दोनों समूहों के कुल अंक जोड़ें, फिर बच्चों की कुल संख्या से भाग दें।',
    'Add the totals of both groups first, then divide by the number of all children.',
  ],
  // Combines two groups of different size, so averaging the two means gives a wrong result. With a
  // = 4, b = 5 and c = 2, 5 children average 4 and 10 average 10. The total is 20 + 100 = 120, and
  // 120 ÷ 15 = 8, whereas the plain average of the means is 7.
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The second group is twice the first and its mean lies 3c higher. The larger group therefore
    // pulls the joint mean up by two thirds of that gap, which is 2c and stays whole. Other ratios
    // would break the answer a + 2 * c.
    const [small, large, high] = [b, 2 * b, a + 3 * c]
    // Used only in the explanation. It equals 3b × (a + 2c), so dividing by the 3b children gives
    // the stated answer.
    const total = small * a + large * high
    return nearby({
      q: [
        `${small} बच्चों के अंकों का माध्य ${a} है। दूसरे ${large} बच्चों के अंकों का माध्य ${high} है। सभी बच्चों के अंकों का माध्य क्या है?`,
        `A group of ${small} children has a mean score of ${a}. Another group of ${large} children has a mean score of ${high}. What is the mean score of all the children?`,
      ],
      answer: a + 2 * c,
      why: [
        `कुल अंक ${small} × ${a} + ${large} × ${high} = ${total} हैं। कुल बच्चे ${small} + ${large} = ${3 * b} हैं। माध्य ${total} ÷ ${3 * b} = ${a + 2 * c} है।`,
        `The scores add up to ${small} × ${a} + ${large} × ${high} = ${total}. There are ${small} + ${large} = ${3 * b} children. So the mean is ${total} ÷ ${3 * b} = ${a + 2 * c}.`,
      ],
    })
  },
}

export const mixture: Topic = {
  id: 'n9-mixture',
  name: ['मिश्रण की सांद्रता', 'concentration of mixture'],
  rule: [
    'मिश्रण की सांद्रता = कुल घुला पदार्थ/कुल मिश्रण। द्रव्यमान अलग हों, तो हर प्रतिशत को उसके द्रव्यमान से गुणा करके औसत लें।',
    'Final concentration = total solute/total mixture. Each percentage is weighted by the mass of its mixture.',
  ],
  tip: [
    'प्रतिशतों का औसत लेने से पहले देखें कि दोनों द्रव्यमान के प्रतिशत हैं।',
    'Before you average percentages, check that both are by mass.',
  ],
  // Equal masses make the plain average correct here, so the question must keep saying so. With a
  // = 3 and b = 2, solutions of 12% and 28% give 20%.
  make(r) {
    const { a, b } = fourNumbers(r)
    // The two strengths lie 8b apart, which puts their midpoint at 4(a + b). As percentages they
    // make sense only while a + 2b is at most 25.
    const [weak, strong] = [4 * a, 4 * (a + 2 * b)]
    const mixed = 4 * (a + b)
    return nearby({
      q: [
        `अम्ल के ${weak}% और ${strong}% घोल बराबर द्रव्यमान में मिलाए गए। मिश्रण में कितने प्रतिशत अम्ल है?`,
        `Acid solutions of ${weak}% and ${strong}% are mixed in equal masses. What percentage of the mixture is acid?`,
      ],
      answer: mixed,
      why: [
        `द्रव्यमान बराबर हैं, इसलिए औसत लें: (${weak} + ${strong}) ÷ 2 = ${mixed}।`,
        `The masses are equal, so take the average: (${weak} + ${strong}) ÷ 2 = ${mixed}.`,
      ],
    })
  },
}

export const stacked: Topic = {
  id: 'n9-stacked',
  name: ['प्रतिशत स्तंभ आलेख', '100% stacked bar chart'],
  rule: [
    '100% वाले स्तंभ आलेख में खंड का प्रतिशत = वर्ग की संख्या / समूह का योग × 100।',
    'In a 100% stacked bar chart, segment percentage = category count / group total × 100.',
  ],
  tip: [
    'प्रतिशत से संख्या निकालने के लिए समूह का योग भी चाहिए।',
    'A count needs the size of the group besides the percentage.',
  ],
  // Turns a percentage back into a count. With a = 3 and b = 4, 30% of 40 items is 12.
  make(r) {
    const { a, b } = fourNumbers(r)
    // The two factors of 10 cancel the division by 100, so the count is exactly a * b. A segment
    // can't exceed its bar, so a may be at most 10.
    const [share, all] = [10 * a, 10 * b]
    return nearby({
      q: [
        `100% वाले स्तंभ आलेख में एक स्तंभ ${all} चीज़ें दिखाता है। उसका एक खंड ${share}% है। वह खंड कितनी चीज़ें दिखाता है?`,
        `In a 100% stacked bar chart, one bar stands for ${all} items. One segment of this bar is ${share}%. How many items does the segment stand for?`,
      ],
      answer: a * b,
      why: [
        `${all} का ${share}% निकालें: ${all} × ${share} ÷ 100 = ${a * b}।`,
        `Take ${share}% of ${all}: ${all} × ${share} ÷ 100 = ${a * b}.`,
      ],
    })
  },
}

export const histogramWidth: Topic = {
  id: 'h9-histogram-width',
  name: ['अलग चौड़ाई वाले वर्ग की ऊँचाई', 'The height of a wider class'],
  rule: [
    'आयत की ऊँचाई = बारंबारता ÷ वर्ग की चौड़ाई × मानक चौड़ाई',
    'Height of the bar = frequency ÷ class width × reference width',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  // Chooses the height first and derives the frequency from it. A width of 15 and a height of 8
  // give the frequency 24, and 24 × 5 ÷ 15 leads back to 8.
  make(r) {
    // The lower bound 2 makes the class at least 10 wide, which the explanation relies on when it
    // calls the class wider than 5.
    const width = 5 * r(2, 7)
    const height = r(2, 19)
    // Width is a multiple of 5, so this division leaves a whole frequency. The 5 is the reference
    // width that the texts spell out, so it can't be changed here alone.
    const frequency = (width * height) / 5
    return num(
      [
        `एक आयतचित्र में आयतों की ऊँचाइयाँ 5 की मानक चौड़ाई के अनुसार हैं। एक वर्ग की चौड़ाई ${width} और बारंबारता ${frequency} है। उसके आयत की ऊँचाई कितनी होगी?`,
        `The heights in a histogram refer to a class width of 5. One class has the width ${width} and the frequency ${frequency}. What is the adjusted height of its bar?`,
      ],
      height,
      [
        `यह वर्ग 5 से चौड़ा है, इसलिए देखें कि 5 की चौड़ाई पर कितनी बारंबारता आती है: ${frequency} × 5 ÷ ${width} = ${height}।`,
        `This class is wider than 5, so find the part of its frequency that falls on a width of 5: ${frequency} × 5 ÷ ${width} = ${height}.`,
      ],
      [],
    )
  },
}

export const classMark: Topic = {
  id: 'h9-frequency-midpoint',
  name: ['बारंबारता बहुभुज का बिंदु', 'A point of a frequency polygon'],
  rule: ['वर्ग चिह्न = (निचली सीमा + ऊपरी सीमा) ÷ 2', 'Class mark = (lower limit + upper limit) ÷ 2'],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  // The class 40–70 gives (40 + 70) ÷ 2 = 55.
  make(r) {
    const low = 10 * r(1, 30)
    // Adding at least 10 keeps the upper limit above the lower one. Both limits are multiples of
    // 10, so their average is a whole number, ending in 0 or 5.
    const high = low + 10 * r(1, 9)
    const mark = (low + high) / 2
    return num(
      [
        `बारंबारता बहुभुज में वर्ग ${low}–${high} के बिंदु का x-निर्देशांक कितना है?`,
        `What is the x-coordinate of the point for the class ${low}–${high} in a frequency polygon?`,
      ],
      mark,
      [
        `बिंदु वर्ग के ठीक बीच में होता है। दोनों सीमाओं का माध्य लें: (${low} + ${high}) ÷ 2 = ${mark}।`,
        `The point stands in the middle of the class. Average the two limits: (${low} + ${high}) ÷ 2 = ${mark}.`,
      ],
      [],
    )
  },
}
