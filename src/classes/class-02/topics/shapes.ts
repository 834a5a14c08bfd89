/*
 * Builds four quiz topics on number patterns, solids, prints of flat faces and kinds of lines,
 * with the learner's texts given as Hindi and English pairs. A topic joins fixed texts (name,
 * rule, tip) to a make function that takes the random source r. The pattern topic computes its
 * numbers from r on each call, and the solids topic hands the whole job to a shared function. The
 * last two pass r, a set of answer options and a fixed list of questions to identify.
 */
import { pick } from '../../../common/random'
import type { Pair } from '../../../common/text'
import { identify, numberQuiz } from '../../kit/frames/junior'
import { flatNames } from '../../kit/names'
import { solids } from '../../kit/shapes'
import type { Topic } from '../../kit/topic'

/**
 * Unpacked by position, so these names are right only while flatNames keeps the order circle,
 * triangle, square, rectangle. A reordering there would still compile and would silently attach
 * wrong answers to the questions in footprint.
 */
const [circle, triangle, square, rectangle] = flatNames

/**
 * These four pairs serve both as the options and as the answers in the lines topic. Sharing one
 * constant keeps the wording of an answer and its option identical in both languages.
 */
const vertical: Pair = ['खड़ी', 'vertical']
const horizontal: Pair = ['आड़ी', 'horizontal']
const slanting: Pair = ['तिरछी', 'slanting']
const curved: Pair = ['वक्र', 'curved']

export const pattern: Topic = {
  id: 'g2-pattern',
  name: ['सीटों का पैटर्न', 'A pattern of seats'],
  rule: [
    'बराबर कदमों वाले पैटर्न में हर बार एक ही संख्या जुड़ती है।',
    'A pattern with equal steps adds the same number each time.',
  ],
  tip: ['देखें कि एक संख्या में कितना जोड़ने पर अगली संख्या मिलती है।', 'See how much you add to one number to get the next.'],
  // The sequence is built forwards from a start and a step, so the answer is known before any text
  // is written. With start 4 and step 5 the child sees 4, 9, 14, __ and the answer is 19; the
  // wrong choices are 18, 20 and 24.
  make(r) {
    // The smallest step must stay above 1. With a step of 1 the wrong choices next + 1 and next +
    // step would be the same number.
    const step = pick(r, [2, 3, 5, 10])
    const start = r(1, 5)
    // Two steps after the start, because three terms are shown before the gap.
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
}

/**
 * The only topic here with no question texts of its own: solids is passed as a function, not
 * called, so it runs when make does.
 */
export const solidShapes: Topic = {
  id: 'g2-solids',
  name: ['ठोस आकृतियाँ पहचानें', 'Name the solid'],
  rule: [
    'ठोस को उसके चपटे फलकों, वक्र सतहों और कोनों से पहचानते हैं।',
    'We know a solid by its flat faces, curved surfaces and corners.',
  ],
  tip: ['घर की कोई ऐसी चीज़ सोचें और मन में उसे घुमाकर देखें।', 'Think of such a thing at home and turn it round in your mind.'],
  make: solids,
}

export const footprint: Topic = {
  id: 'g2-footprint',
  name: ['छाप की आकृति', 'The shape of a print'],
  rule: ['चपटे फलक की छाप उसी फलक की आकृति दिखाती है।', 'The print of a flat face shows the shape of that face.'],
  tip: ['सोचें कि चीज़ का कौन-सा भाग कागज़ को छूता है।', 'Think which part of the thing touches the paper.'],
  // Each entry holds the question, the right answer and the explanation, in that order. The
  // options are the whole flatNames list, so an answer has to be one of its members. Circle is the
  // answer to two entries, the cylinder and the coin.
  make: r =>
    identify(r, flatNames, [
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
}

export const lines: Topic = {
  id: 'g2-lines',
  name: ['रेखाएँ पहचानें', 'Kinds of lines'],
  rule: ['रेखा खड़ी, आड़ी, तिरछी या वक्र हो सकती है।', 'A line can be vertical, horizontal, slanting or curved.'],
  tip: [
    'हवा में उँगली से रेखा खींचें और देखें कि उँगली किधर जाती है।',
    'Draw the line in the air and see which way your finger goes.',
  ],
  // Only four options are offered for five questions, since slanting is asked twice: once for a
  // line that rises to the right and once for one that falls. Keep both, so that slanting is not
  // learnt as one direction only.
  make: r =>
    identify(
      r,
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
}
