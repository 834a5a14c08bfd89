/*
 * Describes two-variable linear programming as a single collection of bilingual rows, with no
 * solving code. The rows follow the path of a problem: first the constraints and the objective are
 * written down, then come the outcomes where no point is feasible, where a whole edge is optimal,
 * or where the profit has no limit. Each row reads prompt, answer, worked reason, and one row adds
 * a question with a short numeric answer.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The pair in "alike" fits row positions counted from zero: row 3 is the infeasible problem and
 * row 5 the unbounded one, two different ways of having no optimal value. Moving or inserting rows
 * therefore means updating the pair. The profit row has numbers that must change together, since
 * its reason, its question and the answer '26' all rest on x=2, y=4. In the edge row, every point
 * (t,4−t) with t from 0 to 4 gives Z = t+4−t = 4, so both vertices tie with all points between
 * them.
 */
export const lpConditions = {
  slug: 'lp-conditions',
  chapter: 12,
  name: ['सुसंगत क्षेत्र और इष्टतम मान', 'Feasible region and optimal value'],
  rule: [
    'व्यवरोधों से बने उभयनिष्ठ क्षेत्र पर Z=ax+by का अधिकतम या न्यूनतम मान खोजें।',
    'Find the maximum or minimum of Z=ax+by on the common region defined by the constraints.',
  ],
  tip: [
    'परिबद्ध और अरिक्त सुसंगत बहुभुज पर इष्टतम मान एक या अधिक शीर्षों पर मिलता है। क्षेत्र अपरिबद्ध हो, तो पहले जाँचें कि उद्देश्य फलन का मान बिना किसी सीमा के बेहतर तो नहीं होता जाता।',
    'On a bounded feasible polygon that is not empty, an optimum lies at one or more vertices. On an unbounded region, first check whether the objective can improve without bound.',
  ],
  alike: [[3, 5]],
  rows: [
    [
      [
        'उत्पादन की दो मात्राओं x और y के लिए ऋणेतर व्यवरोध',
        'x,y Non-negativity condition if there are two production quantities',
      ],
      ['x≥0 और y≥0', 'x≥0 and y≥0'],
      ['बनाई गई वस्तुओं की संख्या ऋणात्मक नहीं हो सकती।', 'A negative number of items cannot be made.'],
    ],
    [
      [
        'संसाधन की खपत 2x+y हो और अधिक से अधिक 12 इकाइयाँ उपलब्ध हों, तो व्यवरोध',
        'Constraint for resource use 2x+y with at most 12 units available',
      ],
      '2x+y≤12',
      [
        'x = 4 और y = 3 पर 2 × 4 + 3 = 11 इकाइयाँ लगती हैं। यह 12 से अधिक नहीं है, इसलिए व्यवरोध पूरा होता है।',
        'At x = 4 and y = 3 it takes 2 × 4 + 3 = 11 units. That is not more than 12, so the constraint holds.',
      ],
    ],
    [
      ['प्रति इकाई लाभ 3 और 5 हों, तो लाभ का उद्देश्य', 'Profit objective when the unit profits are 3 and 5'],
      ['Z=3x+5y को अधिकतम करें', 'Maximise Z=3x+5y.'],
      [
        'x = 2 और y = 4 पर लाभ Z = 3 × 2 + 5 × 4 = 6 + 20 = 26 है।',
        'At x = 2 and y = 4 the profit is Z = 3 × 2 + 5 × 4 = 6 + 20 = 26.',
      ],
      ['x = 2 और y = 4 पर Z=3x+5y का मान कितना है?', 'What is the value of Z=3x+5y at x = 2 and y = 4?'],
      '26',
    ],
    [
      ['कोई बिंदु सभी व्यवरोधों को पूरा नहीं करता', 'No point satisfies all constraints'],
      ['असुसंगत समस्या', 'An infeasible problem'],
      ['x≥3 और x≤1 एक साथ सही नहीं हो सकते।', 'The constraints x≥3 and x≤1 cannot hold together.'],
    ],
    [
      ['दो आसन्न शीर्षों पर एक ही इष्टतम मान', 'two adjacent vertices have the same optimal value'],
      ['जोड़ने वाला पूरा किनारा भी इष्टतम', 'complete joining edge also optimal'],
      [
        'x,y≥0 और x+y≤4 पर Z=x+y का अधिकतम मान 4 है, जो (4,0) से (0,4) तक के किनारे के हर बिंदु पर मिलता है।',
        'For x,y≥0 and x+y≤4 the maximum of Z=x+y is 4, reached at every point of the edge from (4,0) to (0,4).',
      ],
    ],
    [
      ['सुसंगत दिशा में लाभ बिना सीमा के बढ़ सकता है', 'Profit can increase without bound along a feasible direction'],
      ['कोई परिमित अधिकतम मान नहीं है', 'There is no finite maximum.'],
      [
        'केवल x≥0 और y≥0 हों, तो (t,0) पर Z=x+y का मान t है, जो बिना किसी सीमा के बढ़ सकता है।',
        'With only x≥0 and y≥0, Z=x+y has the value t at (t,0), which can grow without bound.',
      ],
    ],
  ],
} as const satisfies Collection
