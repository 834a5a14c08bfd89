/*
 * Holds rule cards on proportional sides and similar triangles as plain data. Text that differs by
 * language is a Hindi and English pair, while notation such as AE/EC is one string for both. A row
 * runs from prompt to answer to worked example, and the first row adds a question with its own
 * numeric answer. Nothing is computed here, so the arithmetic in the strings has to be right as
 * typed.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The pair in alike counts rows from zero, so it names the DE ∥ BC row and the AA row; a row
 * inserted above them means renumbering it. The first row's example and question share their
 * figures, 8/EC = 6/3 = 2 and so EC = 4. A changed length must therefore change in both languages,
 * in both texts and in the final '4'.
 */
export const triangleTests = {
  slug: 'triangle-tests',
  chapter: 6,
  name: ['समानुपात और समरूपता', 'Proportion and similarity'],
  rule: [
    'DE ∥ BC ⇒ AD/DB = AE/EC, जहाँ D भुजा AB पर और E भुजा AC पर है।',
    'DE ∥ BC ⇒ AD/DB = AE/EC, where D and E are on AB and AC respectively.',
  ],
  tip: [
    'संगत शीर्षों को एक ही क्रम में रखें; SAS के लिए बराबर कोण समानुपाती भुजाओं के बीच का होना चाहिए।',
    'Keep corresponding vertices in the same order; SAS needs the angle between the proportional sides.',
  ],
  alike: [[1, 2]],
  rows: [
    [
      ['आधारभूत समानुपातिकता प्रमेय में AD/DB के बराबर अनुपात', 'Ratio equal to AD/DB in the basic proportionality theorem'],
      'AE/EC',
      [
        'AD = 6, DB = 3 और AE = 8 हों, तो 8/EC = 6/3 = 2। इसलिए EC = 8/2 = 4।',
        'With AD = 6, DB = 3 and AE = 8 we get 8/EC = 6/3 = 2. So EC = 8/2 = 4.',
      ],
      [
        'त्रिभुज ABC में D भुजा AB पर, E भुजा AC पर और DE ∥ BC है। AD = 6, DB = 3 और AE = 8 हों, तो EC कितना है?',
        'In triangle ABC, D lies on AB, E lies on AC and DE ∥ BC. If AD = 6, DB = 3 and AE = 8, how long is EC?',
      ],
      '4',
    ],
    [
      ['AD/DB = AE/EC से मिलने वाला विलोम निष्कर्ष', 'Converse conclusion of AD/DB = AE/EC'],
      'DE ∥ BC',
      [
        'AD/DB = 6/3 और AE/EC = 8/4 हों, तो दोनों अनुपात 2 हैं। इसलिए DE ∥ BC।',
        'If AD/DB = 6/3 and AE/EC = 8/4, both ratios are 2. So DE ∥ BC.',
      ],
    ],
    [
      ['संगत कोणों के दो युग्म बराबर हों', 'two pairs of corresponding angles equal'],
      ['AA समरूपता', 'AA similarity'],
      [
        'दोनों त्रिभुजों में 45° और 65° के कोण हैं, इसलिए तीसरा कोण भी दोनों में 70° है।',
        'Both triangles have angles of 45° and 65°, so the third angle is 70° in both.',
      ],
    ],
    [
      ['तीनों संगत भुजाएँ समानुपाती हों', 'three corresponding sides proportional'],
      ['SSS समरूपता', 'SSS similarity'],
      [
        'भुजाएँ 3, 4, 5 और 6, 8, 10 हों, तो 6/3 = 8/4 = 10/5 = 2 है।',
        'With the sides 3, 4, 5 and 6, 8, 10 we have 6/3 = 8/4 = 10/5 = 2.',
      ],
    ],
    [
      [
        'दो संगत भुजाएँ समानुपाती हों और उनके बीच का कोण बराबर हो',
        'Two corresponding sides are proportional and the angle between them is equal.',
      ],
      ['SAS समरूपता', 'SAS similarity'],
      [
        '5 : 10 = 7 : 14 है, और दोनों त्रिभुजों में इन भुजाओं के बीच का कोण 40° है।',
        'We have 5 : 10 = 7 : 14, and the angle between these sides is 40° in both triangles.',
      ],
    ],
  ],
} as const satisfies Collection
