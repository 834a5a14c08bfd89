/*
 * Supplies worked examples for three topics, keyed by topic id. Two come ready from the kit; the
 * one about lines is put together here from a table of line types and a list of places to draw.
 */
import type { Pair } from '../../common/text'
import { byAnswer, type Concepts } from '../kit/concepts/concept'
import { prints, solidModels } from '../kit/concepts/shapes'

/**
 * The question quotes path and the answer is name, so path must describe the line without giving
 * its name away. The check becomes the middle step.
 */
const lines: Readonly<Record<string, { name: Pair; path: Pair; check: Pair }>> = {
  vertical: {
    name: ['खड़ी रेखा', 'vertical line'],
    path: ['नीचे से सीधे ऊपर जाने वाली रेखा', 'a straight line from the bottom straight up'],
    check: ['रेखा न बाईं ओर झुकी है, न दाईं ओर।', 'The line leans neither to the left nor to the right.'],
  },
  horizontal: {
    name: ['आड़ी रेखा', 'horizontal line'],
    path: ['एक ही ऊँचाई पर बाएँ से दाएँ जाने वाली सीधी रेखा', 'a straight line from left to right at the same height'],
    check: ['उसके दोनों सिरे एक ही ऊँचाई पर हैं।', 'Both of its ends are at the same height.'],
  },
  slanting: {
    name: ['तिरछी रेखा', 'slanting line'],
    path: ['नीचे बाएँ से ऊपर दाएँ जाने वाली सीधी रेखा', 'a straight line from lower left to upper right'],
    check: ['रेखा ऊपर भी जाती है और दाईं ओर भी।', 'The line goes up and to the right at the same time.'],
  },
  curved: {
    name: ['वक्र रेखा', 'curved line'],
    path: ['इंद्रधनुष जैसी मुड़ी हुई रेखा', 'a line that bends like a rainbow'],
    check: ['रेखा की दिशा हर जगह बदलती रहती है।', 'The line keeps changing its direction.'],
  },
}

/**
 * The English phrase opens its sentence and needs the capital; the Hindi one stands inside the
 * sentence.
 */
const surfaces: readonly Pair[] = [
  ['कॉपी में', 'In a notebook'],
  ['ब्लैकबोर्ड पर', 'On the blackboard'],
  ['रेत की थाली में', 'In a sand tray'],
  ['ड्रॉइंग शीट पर', 'On a drawing sheet'],
  ['स्लेट पर', 'On a slate'],
  ['दीवार पर', 'On a wall'],
]

/**
 * For the vertical line and the slate, the question reads "On a slate you draw a straight line
 * from the bottom straight up", and the steps end with "So it is a vertical line".
 */
const kindsOfLines = byAnswer(lines, surfaces, ({ name, path, check }, [hi, en]) => ({
  question: [
    `आपने ${hi} ${path[0]} बनाई। यह किस प्रकार की रेखा है?`,
    `${en} you draw ${path[1]}. What type of line is this?`,
  ],
  answer: name,
  steps: [
    [
      'सोचें कि आप रेखा पर एक सिरे से दूसरे सिरे तक उँगली फेर रहे हैं।',
      'Imagine that you run a finger along the line from one end to the other.',
    ],
    check,
    [`इसलिए यह ${name[0]} है।`, `So it is a ${name[1]}.`],
  ],
}))

export const concepts: Concepts = {
  'g2-footprint': prints,
  'g2-solids': solidModels,
  'g2-lines': kindsOfLines,
}
