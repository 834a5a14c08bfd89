/*
 * Provides a constant table for midpoints, internal division and distance from the origin. All of
 * its rows run to five entries: label, formula, worked reason, question and numeric answer. The
 * coordinates in a question repeat those of its reason, so a changed point has to be changed in
 * both languages of both texts, and the answer recomputed.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The weights in the division formula are crossed: m, the share next to A, multiplies the
 * coordinate of B. For A(1,2), B(7,8) and 1:2 this gives y = (1 × 8 + 2 × 2)/3 = 4, nearer to A as
 * it must be; swapping m and n would give (2 × 8 + 1 × 2)/3 = 6. Setting m = n reduces it to the
 * midpoint rows.
 */
export const coordinatesMore = {
  slug: 'coordinates-more',
  chapter: 7,
  name: ['मध्य-बिंदु और रेखाखंड का विभाजन', 'Midpoints and division of a segment'],
  rule: [
    'AP:PB=m:n हो, तो P=( (mx₂+nx₁)/(m+n), (my₂+ny₁)/(m+n) )।',
    'P=( (mx₂+nx₁)/(m+n), (my₂+ny₁)/(m+n) ) when AP:PB=m:n.',
  ],
  tip: [
    'm = n हो, तो P का हर निर्देशांक दोनों सिरों के संगत निर्देशांकों का औसत है।',
    'With m = n, each coordinate of P is the average of those of the two ends.',
  ],
  rows: [
    [
      ['मध्य-बिंदु का x-निर्देशांक', 'x-coordinate of the midpoint'],
      '(x₁+x₂)/2',
      [
        'A(−2,3) और B(8,7) के मध्य-बिंदु का x-निर्देशांक (−2 + 8)/2 = 6/2 = 3 है।',
        'For A(−2,3) and B(8,7) the midpoint has x = (−2 + 8)/2 = 6/2 = 3.',
      ],
      [
        'A(−2,3) और B(8,7) के मध्य-बिंदु का x-निर्देशांक कितना है?',
        'What is the x-coordinate of the midpoint of A(−2,3) and B(8,7)?',
      ],
      '3',
    ],
    [
      ['मध्य-बिंदु का y-निर्देशांक', 'y-coordinate of the midpoint'],
      '(y₁+y₂)/2',
      [
        'A(−2,3) और B(8,7) के मध्य-बिंदु का y-निर्देशांक (3 + 7)/2 = 10/2 = 5 है।',
        'For A(−2,3) and B(8,7) the midpoint has y = (3 + 7)/2 = 10/2 = 5.',
      ],
      [
        'A(−2,3) और B(8,7) के मध्य-बिंदु का y-निर्देशांक कितना है?',
        'What is the y-coordinate of the midpoint of A(−2,3) and B(8,7)?',
      ],
      '5',
    ],
    [
      [
        'AB को AP:PB=m:n में आंतरिक रूप से विभाजित करने वाले बिंदु P का y-निर्देशांक',
        'y-coordinate of P dividing AB internally in the ratio AP:PB=m:n',
      ],
      '(my₂+ny₁)/(m+n)',
      [
        'A(1,2), B(7,8) और m:n = 1:2 हो, तो P का y-निर्देशांक (1 × 8 + 2 × 2)/(1 + 2) = (8 + 4)/3 = 4 है।',
        'For A(1,2), B(7,8) and m:n = 1:2 the point P has y = (1 × 8 + 2 × 2)/(1 + 2) = (8 + 4)/3 = 4.',
      ],
      [
        'A(1,2) और B(7,8) को जोड़ने वाले रेखाखंड पर बिंदु P है और AP:PB = 1:2 है। P का y-निर्देशांक कितना है?',
        'Point P lies between A(1,2) and B(7,8) with AP:PB = 1:2. What is the y-coordinate of P?',
      ],
      '4',
    ],
    [
      ['मूल बिंदु से P(x,y) की दूरी', 'Distance of P(x,y) from the origin'],
      '√(x²+y²)',
      [
        'मूल बिंदु से (−6,8) की दूरी √(36 + 64) = √100 = 10 है।',
        'The distance of (−6,8) from the origin is √(36 + 64) = √100 = 10.',
      ],
      ['मूल बिंदु से (−6,8) की दूरी कितनी है?', 'What is the distance of (−6,8) from the origin?'],
      '10',
    ],
  ],
} as const satisfies Collection
