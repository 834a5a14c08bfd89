/*
 * Builds the Haryana textbooks for classes 1 to 12 from two sources. Some classes have their
 * chapters written out here, while the others copy the NCERT book passed in, after its chapter
 * titles have been checked against a stored list. Both kinds get the same syllabus and edition
 * fields and have their chapters numbered from 1 without a break. The NCERT books must be complete
 * before the call, because the copies do not follow later changes to chapters or topics, and one
 * mismatch stops the whole build.
 */
import type { Book, Books } from './book'
import { chaptersOf, numbered, type Row } from './chapters'

/** The books of the Haryana Board. Where it uses an NCERT book, the chapters offer what they offer there. */
export function haryanaBooks(ncert: Books): Books {
  // Each row gives the English title first and the Hindi one second, but the book titles passed to
  // `ownBook` come in the opposite order. A topic may serve several chapters: in class 1,
  // `g1-compare` stands in the first, third and ninth. Row order matters, since a chapter is known
  // by its place; a row inserted in the middle would shift the id and number of every chapter
  // after it. Class 9 is written out here, so chapters added to the NCERT class 9 book do not
  // reach it.
  return {
    1: {
      ...ownBook('गणित · भाग 1 और 2', 'Mathematics · Parts 1 and 2', [
        ['Raju’s Dream', 'राजू का सपना', 'g1-position g1-compare c1-position-step'],
        ['What is Long? What is Round?', 'क्या लंबा है? क्या गोल है?', 'g1-round-long g1-shapes c1-shape-count'],
        ['A Tasty Mango', 'रसीला आम', 'g1-count g1-compare g1-neighbor c1-zero'],
        ['Chinki’s Birthday', 'चिंकी का जन्मदिन', 'h1-teen g1-make-ten c1-ten-part'],
        ['How Many in My Fist?', 'मेरी मुट्ठी में कितने?', 'g1-add c1-missing-add'],
        ['Fly, Bird Fly', 'चिड़िया उड़', 'g1-take-away c1-zero'],
        ['Tree Talks', 'पेड़ की बातें', 'g1-twenty c1-compare-difference'],
        ['Anvi’s Family', 'अन्वी का परिवार', 'g1-measure g1-compare-measures c1-handspan'],
        ['Gulgula’s Tree', 'गुलगुले का पेड़', 'g1-tens g1-neighbor g1-compare c1-hundred-chart'],
        ['Festivals', 'त्योहार', 'g1-repeat c1-number-pattern'],
        ['Smiling Sun', 'मुस्कुराता सूरज', 'g1-day c1-calendar-days'],
        ['The Joy of Travelling', 'सैर का मज़ा', 'g1-groups c1-two-groups'],
        ['Piggy Bank', 'गुल्लक', 'g1-rupee c1-change'],
        ['Fruit Party', 'फलों की दावत', 'g1-data c1-data-total'],
      ]),
      parts: twoParts(5, 14),
    },
    2: ownBook('गणित · भाग 1 और 2', 'Mathematics · Parts 1 and 2', [
      ['How many Oranges', 'कितने संतरे', 'g2-place g2-equal-groups'],
      ['Drum’s Marriage Procession', 'ढोल की बारात', 'g2-solids'],
      ['The Joy of Numbers', 'संख्याओं का आनंद', 'g2-place g2-pattern'],
      ['Shadows', 'परछाइयाँ', 'g2-footprint'],
      ['Game with Lines', 'रेखाओं का खेल', 'g2-lines'],
      ['How many Garlands–How many Flowers', 'कितनी मालाएँ–कितने फूल', 'g2-add-carry'],
      ['How many Left', 'कितने बचे', 'g2-sub-borrow'],
      ['Queen’s Gift', 'रानी का उपहार', 'g2-measure'],
      ['Wood Apple (Bel Patra) in the Garden', 'बगीचे में बेलपत्र', 'g2-equal-groups g2-share g2-half'],
      ['Enjoyment of Weather', 'मौसम का मज़ा', 'g2-calendar g2-clock g2-months'],
      ['Rupees–Paise', 'रुपये–पैसे', 'g2-money g2-paise'],
      ['Balloon Seller', 'गुब्बारे वाला', 'g2-data'],
    ]),
    3: ncertBook(3, ncert),
    4: ncertBook(4, ncert),
    5: ownBook('गणित का जादू', 'Math-Magic', [
      ['The Fish Tale', 'मछली उछली', 'g5-place g5-large-arith g5-trip g5-length g5-mass'],
      ['Shapes and Angles', 'कोण और आकृतियाँ', 'g5-turn g5-quadrilateral'],
      ['How Many Squares?', 'कितने वर्ग?', 'g5-area g5-square g5-patch g5-tiles'],
      ['Parts and Wholes', 'हिस्से और पूरे', 'g5-part g5-equivalent g5-compare-fractions g5-improper'],
      ['Does it Look the Same?', 'क्या यह एक जैसा दिखता है?', 'g5-rotation g5-reflection'],
      ['Be My Multiple, I’ll Be Your Factor', 'मैं तेरा गुणनखंड, तू मेरा गुणज', 'g5-factors g5-prime'],
      ['Can You See the Pattern?', 'क्या तुम्हें पैटर्न दिखा?', 'g5-pattern'],
      ['Mapping Your Way', 'नक्शा', 'g5-maps'],
      ['Boxes and Sketches', 'डिब्बे और स्केच', 'h5-nets'],
      ['Tenths and Hundredths', 'दसवाँ और सौवाँ भाग', 'h5-decimal-place g5-decimal g5-millimetres'],
      ['Area and its Boundary', 'क्षेत्रफल और घेरा', 'g5-area g5-perimeter g5-square g5-patch'],
      ['Smart Charts', 'स्मार्ट चार्ट', 'g5-pictograph g5-bars'],
      ['Ways to Multiply and Divide', 'गुणा और भाग करने के तरीके', 'g5-multiply g5-efficient-product g5-divide'],
      ['How Big? How Heavy?', 'कितना बड़ा? कितना भारी?', 'g5-volume g5-mass g5-capacity'],
    ]),
    6: ncertBook(6, ncert),
    7: {
      ...ownBook('गणित 7 · भाग 1 और 2', 'Mathematics 7 · Parts 1 and 2', [
        ['Integers', 'पूर्णांक', 'h7-integer-add h7-integer-sub g7-signs n7-div-signs n7-distribution n7-property'],
        [
          'Fractions and Decimals',
          'भिन्न एवं दशमलव',
          'h7-fraction-add h7-fraction-compare n7-multiply-fr g7-rational n7-decimal-mul n7-decimal-div n7-decimal-sum',
        ],
        ['Data Handling', 'आँकड़ों का प्रबंधन', 'g7-mean n7-median n7-mode n7-range n7-double-bar h7-probability'],
        ['Simple Equations', 'सरल समीकरण', 'g7-equation n7-balance'],
        ['Lines and Angles', 'रेखा एवं कोण', 'n7-vert n7-transversal n7-alternate'],
        [
          'The Triangle and its Properties',
          'त्रिभुज और उसके गुण',
          'g7-triangle n7-exterior n7-isosceles n7-triangle-ineq n7-altitude h7-pythagoras',
        ],
        ['Comparing Quantities', 'राशियों की तुलना', 'g7-percent g7-profit g7-interest'],
        [
          'Rational Numbers',
          'परिमेय संख्याएँ',
          'h7-rational-add h7-rational-sub h7-rational-order g7-rational n7-multiply-fr',
        ],
        ['Perimeter and Area', 'परिमाप और क्षेत्रफल', 'g7-para h7-triangle-area g7-circle h7-circle-area'],
        ['Algebraic Expressions', 'बीजीय व्यंजक', 'n7-like n7-pattern n7-property'],
        ['Exponents and Powers', 'घातांक और घात', 'h7-exponents h7-exponent-quotient h7-exponent-product n7-times'],
        ['Symmetry', 'सममिति', 'h7-reflection h7-rotation'],
        ['Visualising Solid Shapes', 'ठोस आकारों का चित्रण', 'h7-nets h7-views'],
      ]),
      parts: twoParts(7, 13),
    },
    8: ownBook('गणित 8', 'Mathematics 8', [
      [
        'Rational Numbers',
        'परिमेय संख्याएँ',
        'h8-rational-add h8-rational-sub h8-rational-multiply h8-rational-division h8-reciprocal h8-rational-between',
      ],
      ['Linear Equations in One Variable', 'एक चर वाले रैखिक समीकरण', 'g8-linear c8-equation n8-trick'],
      [
        'Understanding Quadrilaterals',
        'चतुर्भुजों को समझना',
        'n8-angles4 n8-diagonals n8-kite n8-rhombus c8-parallelogram-angle',
      ],
      ['Data Handling', 'आँकड़ों का प्रबंधन', 'n8-pie g8-probability h8-histogram'],
      ['Squares and Square Roots', 'वर्ग और वर्गमूल', 'g8-square n8-sqdiff c8-smallest-square n8-pythagoras'],
      ['Cubes and Cube Roots', 'घन और घनमूल', 'g8-cube h8-cube-factor'],
      [
        'Comparing Quantities',
        'राशियों की तुलना',
        'n8-percent n8-trade n8-tax n8-profit n8-simple g8-compound c8-successive-percent',
      ],
      [
        'Algebraic Expressions and Identities',
        'बीजीय व्यंजक एवं सर्वसमिकाएँ',
        'g8-identity g8-factor n8-product n8-common c8-middle-coefficient',
      ],
      [
        'Mensuration',
        'क्षेत्रमिति',
        'g8-trapezium n8-rhombus-area n8-areas c8-composite-area h8-cuboid-surface h8-cuboid-volume g8-cylinder h8-cylinder-surface n8-areaunits',
      ],
      [
        'Exponents and Powers',
        'घातांक और घात',
        'g8-exponents n8-quotient n8-zero-negative n8-standards n8-power-product c8-power-combine',
      ],
      [
        'Direct and Inverse Proportions',
        'सीधा और प्रतिलोम समानुपात',
        'n8-proportion g8-inverse c8-unitary c8-rate-distance',
      ],
      ['Factorisation', 'गुणनखंडन', 'n8-common g8-factor n8-product h8-factor-division'],
      ['Introduction to Graphs', 'आलेखों से परिचय', 'n8-line-chart c8-rate-distance'],
    ]),
    9: ownBook('गणित 9', 'Mathematics 9', [
      [
        'Number Systems',
        'संख्या पद्धति',
        'g9-radicals g9-exponents n9-decimal-form n9-repeat n9-irrational n9-reciprocal h9-rationalisation',
      ],
      [
        'Polynomials',
        'बहुपद',
        'g9-polynomial n9-degree n9-linear-poly h9-factor-theorem g9-identity n9-sum2 n9-three-square n9-two-binomial n9-cube-sum n9-binomial-cube n9-three-cube n9-pluscube n9-sum-cubes',
      ],
      ['Coordinate Geometry', 'निर्देशांक ज्यामिति', 'g9-coordinates n9-axis'],
      ['Linear Equations in Two Variables', 'दो चरों वाले रैखिक समीकरण', 'g9-linear n9-intercept n9-linear-model'],
      ['Introduction to Euclid’s Geometry', 'यूक्लिड की ज्यामिति का परिचय', 'h9-euclid-equals h9-euclid-whole'],
      ['Lines and Angles', 'रेखाएँ और कोण', 'g9-linear-pair h9-vertical-angles'],
      ['Triangles', 'त्रिभुज', 'g9-triangle h9-triangle-congruence h9-congruence-criteria'],
      ['Quadrilaterals', 'चतुर्भुज', 'g9-parallelogram n9-parallelogram n9-midpoint'],
      ['Circles', 'वृत्त', 'g9-circle n9-chord n9-equal-chords n9-cyclic n9-semicircle n9-circle-proof'],
      ['Heron’s Formula', 'हीरोन का सूत्र', 'g9-heron'],
      [
        'Surface Areas and Volumes',
        'पृष्ठीय क्षेत्रफल और आयतन',
        'g9-cone n9-cone-area n9-sphere n9-hemi n9-spherearea n9-hemivol',
      ],
      ['Statistics', 'सांख्यिकी', 'g9-statistics h9-histogram-frequency h9-histogram-width h9-frequency-midpoint'],
    ]),
    10: ncertBook(10, ncert),
    11: ncertBook(11, ncert),
    12: ncertBook(12, ncert),
  }
}

/**
 * Spread into each book, whether its chapters are written here or copied. With `allowExtras`
 * false, a topic that no chapter lists is not offered as additional practice, so a topic has to be
 * named in a row, or in the NCERT chapter that is copied, to appear.
 */
const common = {
  allowExtras: false,
  syllabus: 'haryana',
  edition: 'अध्याय-सूची हरियाणा के आधिकारिक स्रोतों के अनुसार',
  editionEn: 'Chapter list from official Haryana sources',
}

/**
 * Topic ids in a row are split at single spaces, so 'g8-linear c8-equation n8-trick' gives three
 * ids, while a doubled space would add an empty one. `numbered` gets no part length here, so the
 * numbers run through the whole book: in class 7, the first chapter of part 2 is number 8, not 1.
 * This is a constant, like `common` and `sharedBooks`, so `haryanaBooks` can be called only after
 * this module has finished loading.
 */
const ownBook = (book: string, bookEn: string, rows: readonly Row[]): Book => ({
  book,
  bookEn,
  ...common,
  chapters: numbered(chaptersOf(rows)),
})

/**
 * Splits a book into two parts, where `first` is the number of chapters in part 1 and `all` the
 * number in the book. Neither is checked against the rows, so adding or removing a chapter in
 * class 1 or 7 means changing the call as well.
 */
function twoParts(first: number, all: number): Book['parts'] {
  // Places count from 1, as chapter ids do. For class 1, `twoParts(5, 14)` lists 1 to 14, then
  // cuts it into 1 to 5 and 6 to 14.
  const places = Array.from({ length: all }, (_, place) => place + 1)
  return [
    { name: 'भाग 1', nameEn: 'Part 1', chapters: places.slice(0, first) },
    { name: 'भाग 2', nameEn: 'Part 2', chapters: places.slice(first) },
  ]
}

/** The NCERT books that this board uses, by their chapters as they were compared with its own lists. */
const sharedBooks: Readonly<Record<number, readonly string[]>> = {
  3: [
    'What’s in a Name?',
    'Toy Joy',
    'Double Century',
    'Vacation with My Nani Maa',
    'Fun with Shapes',
    'House of Hundreds – I',
    'Raksha Bandhan',
    'Fair Share',
    'House of Hundreds – II',
    'Fun at Class Party!',
    'Filling and Lifting',
    'Give and Take',
    'Time Goes On',
    'The Surajkund Fair',
  ],
  4: [
    'Shapes Around Us',
    'Hide and Seek',
    'Pattern Around Us',
    'Thousands Around Us',
    'Sharing and Measuring',
    'Measuring Length',
    'The Cleanest Village',
    'Weigh it, Pour it',
    'Equal Groups',
    'Elephants, Tigers, and Leopards',
    'Fun with Symmetry',
    'Ticking Clocks and Turning Calendar',
    'The Transport Museum',
    'Data Handling',
  ],
  6: [
    'Patterns in Mathematics',
    'Lines and Angles',
    'Number Play',
    'Data Handling and Presentation',
    'Prime Time',
    'Perimeter and Area',
    'Fractions',
    'Playing with Constructions',
    'Symmetry',
    'The Other Side of Zero',
  ],
  10: [
    'Real Numbers',
    'Polynomials',
    'Pair of Linear Equations in Two Variables',
    'Quadratic Equations',
    'Arithmetic Progressions',
    'Triangles',
    'Coordinate Geometry',
    'Introduction to Trigonometry',
    'Some Applications of Trigonometry',
    'Circles',
    'Areas Related to Circles',
    'Surface Areas and Volumes',
    'Statistics',
    'Probability',
  ],
  11: [
    'Sets',
    'Relations and Functions',
    'Trigonometric Functions',
    'Complex Numbers and Quadratic Equations',
    'Linear Inequalities',
    'Permutations and Combinations',
    'Binomial Theorem',
    'Sequences and Series',
    'Straight Lines',
    'Conic Sections',
    'Introduction to Three Dimensional Geometry',
    'Limits and Derivatives',
    'Statistics',
    'Probability',
  ],
  12: [
    'Relations and Functions',
    'Inverse Trigonometric Functions',
    'Matrices',
    'Determinants',
    'Continuity and Differentiability',
    'Application of Derivatives',
    'Integrals',
    'Application of Integrals',
    'Differential Equations',
    'Vector Algebra',
    'Three Dimensional Geometry',
    'Linear Programming',
    'Probability',
  ],
}

/**
 * An NCERT book with the topics that its chapters list by now. One that changed since it was compared must not bring them
 * to other chapters unseen.
 */
function ncertBook(grade: number, ncert: Books): Book {
  // Each class built through this function needs its own entry in `sharedBooks`; without one,
  // `titles` is undefined and reading its length below throws a TypeError.
  const titles = sharedBooks[grade]
  // An absent NCERT book becomes one with no chapters. Since each stored list has titles in it,
  // the length check then throws, and a book without a name is not returned.
  const { book, bookEn, chapters } = ncert[grade] ?? { chapters: [] }
  // Comparing lengths first catches a chapter added or dropped at the end. The next check alone
  // would miss a dropped last chapter, because it walks only the chapters that are there.
  if (chapters.length !== titles.length) throw new Error('Re-audit changed Haryana chapter list')
  // Titles must match exactly and in the same place, down to the curly apostrophe in 'What’s in a
  // Name?'. If 'Sets' and 'Relations and Functions' changed places in class 11, the count would
  // still be 14, but this check would throw at the first chapter. Topics are not compared, so a
  // chapter whose title stays the same brings whatever topics it lists now.
  if (chapters.some(({ nameEn }, place) => nameEn !== titles[place]))
    throw new Error('Re-audit changed Haryana chapter order')
  // Only the titles and chapters come from the NCERT book; its other fields, such as its parts or
  // edition, are left behind. Each chapter and its topic list are copied, so changing topics here
  // does not alter the NCERT book. `numbered` overwrites any number a chapter brought along: if
  // the eighth chapter was printed as 1 in a second part, it becomes 8 here.
  return {
    book,
    bookEn,
    ...common,
    inheritNcertGrade: grade,
    chapters: numbered(chapters.map(chapter => ({ ...chapter, topics: [...chapter.topics] }))),
  }
}
