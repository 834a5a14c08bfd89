/*
 * Builds one record per class from 1 to 12, keyed by class number, each with a mathematics
 * textbook's names, sources and chapters tagged with topic codes. Chapters come in two ways: from
 * rows written here and passed through chaptersOf, or from the titles in sharedBooks, which
 * practised joins to topics by English title. For books with a file table, linked gives each
 * chapter its file by position alone, so the order of the chapters matters as much as their text.
 * Classes 6 to 9 then pass through numbered as the last step.
 */
import type { Pair } from '../common/text'
import type { Book, Books } from './book'
import { chaptersOf, numbered, type Row } from './chapters'
import { type SharedBook, sharedBooks, titledChapters } from './shared-books'
import { bookPage, type Files, frontMatter, linked } from './textbook-files'

/** The NCERT textbook of each class, with the topics that practise each chapter. */
export function ncertBooks(): Books {
  // Spread order decides which value stays. In classes 3 and 4 firstEdition comes before
  // practised, and its sources survive because those shared books have no file table. The third
  // argument of firstEdition only ends the chapter range in the book page link, so it must be kept
  // equal to the number of chapters, 13 for class 1. A Pair there has Hindi first, while a chapter
  // row has the English title first, then the Hindi one, then topic codes. A code may stand under
  // several chapters, as g1-compare does; supplementary holds codes found under none of that
  // class's chapters.
  return {
    1: {
      ...firstEdition(['मई 2023', 'May 2023'], ['ahjm1', 'aejm1'], 13),
      book: 'आनंदमय गणित',
      bookEn: 'Joyful Mathematics',
      scope: 'बच्चे 100 तक गिनते हैं, जोड़ना-घटाना शुरू करते हैं और आकृतियाँ, पैटर्न तथा पैसे पहचानते हैं।',
      scopeEn: 'Children count to 100, begin to add and take away, and meet shapes, patterns and money.',
      chapters: chaptersOf([
        ['Finding the Furry Cat!', 'झबरी बिल्ली की खोज!', 'g1-position g1-compare'],
        ['What is Long? What is Round?', 'क्या लंबा है? क्या गोल है?', 'g1-round-long g1-shapes'],
        ['Mango Treat', 'आम की दावत', 'g1-count g1-compare g1-neighbor'],
        ['Making 10', '10 बनाएँ', 'g1-make-ten g1-tens g1-neighbor'],
        ['How Many?', 'कितने?', 'g1-add g1-take-away'],
        ['Vegetable Farm', 'सब्ज़ियों का खेत', 'g1-twenty g1-add g1-take-away'],
        ['Lina’s Family', 'लीना का परिवार', 'g1-measure g1-compare-measures'],
        ['Fun with Numbers', 'संख्याओं के साथ मस्ती', 'g1-tens g1-neighbor g1-compare'],
        ['Utsav', 'उत्सव', 'g1-repeat'],
        ['How do I Spend my Day?', 'मेरा दिन कैसे बीतता है?', 'g1-day'],
        ['How Many Times?', 'कितनी बार?', 'g1-groups'],
        ['How Much Can We Spend?', 'हम कितना खर्च कर सकते हैं?', 'g1-rupee'],
        ['So Many Toys', 'इतने सारे खिलौने', 'g1-data'],
      ]),
    },
    2: {
      ...firstEdition(['मई 2023', 'May 2023'], ['bhjm1', 'bejm1'], 11),
      book: 'आनंदमय गणित',
      bookEn: 'Joyful Mathematics',
      scope: 'बच्चे दो अंकों की संख्याएँ जोड़ते-घटाते हैं, बराबर समूह बनाते हैं और समय तथा पैसे समझते हैं।',
      scopeEn: 'Children add and subtract two-digit numbers, make equal groups, and learn about time and money.',
      chapters: chaptersOf([
        ['A Day at the Beach', 'समुद्र तट पर एक दिन', 'g2-place g2-equal-groups'],
        ['Shapes Around Us', 'हमारे आस-पास की आकृतियाँ', 'g2-solids'],
        ['Fun with Numbers', 'संख्याओं के साथ मस्ती', 'g2-place g2-pattern'],
        ['Shadow Story (Togalu)', 'छाया की कहानी (तोगलु)', 'g2-footprint'],
        ['Playing with Lines', 'रेखाओं से खेल', 'g2-lines'],
        ['Decoration for Festival', 'त्योहार की सजावट', 'g2-two-digits g2-add-carry g2-sub-borrow'],
        ['Rani’s Gift', 'रानी का उपहार', 'g2-measure'],
        ['Grouping and Sharing', 'समूह बनाना और बाँटना', 'g2-equal-groups g2-share g2-half'],
        ['Which Season is it?', 'यह कौन-सी ऋतु है?', 'g2-calendar g2-clock g2-months'],
        ['Fun at the Fair', 'मेले में मस्ती', 'g2-money g2-paise'],
        ['Data Handling', 'आँकड़ों का प्रबंधन', 'g2-data'],
      ]),
    },
    3: {
      ...firstEdition(['अप्रैल 2024', 'April 2024'], ['chmm1', 'cemm1'], 14),
      ...practised(sharedBooks[3], {
        'What’s in a Name?': 'g3-tally',
        'Toy Joy': 'g3-toys',
        'Double Century': 'g3-line-jumps g3-hundreds',
        'Vacation with My Nani Maa': 'g3-mental g3-estimate',
        'Fun with Shapes': 'g3-flat g3-mirror',
        'House of Hundreds – I': 'g3-hundreds g3-form-numbers',
        'Raksha Bandhan': 'g3-multiply g3-share g3-line-jumps',
        'Fair Share': 'g3-quarter g3-double-half',
        'House of Hundreds – II': 'g3-form-numbers g3-estimate g3-hundreds',
        'Fun at Class Party!': 'g3-length',
        'Filling and Lifting': 'g3-capacity g3-mass',
        'Give and Take': 'g3-bill g3-money-change g3-mental',
        'Time Goes On': 'g3-time g3-calendar',
        'The Surajkund Fair': 'g3-directions g3-mirror g3-flat',
      }),
      scope: 'बच्चे तीन अंकों की संख्याएँ पढ़ते हैं, गुणा और बराबर बँटवारा करते हैं और माप तथा समय समझते हैं।',
      scopeEn: 'Children read three-digit numbers, multiply and share, and learn about measures and time.',
    },
    4: {
      ...firstEdition(['मार्च 2025', 'March 2025'], ['dhmm1', 'demm1'], 14),
      ...practised(sharedBooks[4], {
        'Shapes Around Us': 'g4-nets g4-angles g4-circle',
        'Hide and Seek': 'g4-grid',
        'Pattern Around Us': 'g4-odd g4-series',
        'Thousands Around Us': 'g4-place g4-series',
        'Sharing and Measuring': 'g4-fraction g4-fraction-picture',
        'Measuring Length': 'g4-ruler g4-perimeter g4-outline',
        'The Cleanest Village': 'g4-bill g4-large-total',
        'Weigh it, Pour it': 'g4-weight g4-liquid',
        'Equal Groups': 'g4-multiples g4-split-product g4-remainder',
        'Elephants, Tigers, and Leopards': 'g4-large-total g4-bill g4-place',
        'Fun with Symmetry': 'g4-symmetry',
        'Ticking Clocks and Turning Calendar': 'g4-duration g4-leap g4-clock24',
        'The Transport Museum': 'g4-transport g4-split-product g4-remainder',
        'Data Handling': 'g4-data',
      }),
      scope: 'बच्चे चार अंकों की संख्याएँ जोड़ते-घटाते हैं और भिन्न, सममिति, लंबाई, वज़न तथा समय समझते हैं।',
      scopeEn:
        'Children add and subtract four-digit numbers, and learn about fractions, symmetry, length, weight and time.',
      supplementary: ['g4-area'],
    },
    5: {
      ...firstEdition(['जून 2025', 'June 2025'], ['ehmm1', 'eemm1'], 15),
      book: 'गणित मेला',
      bookEn: 'Maths Mela',
      scope: 'बच्चे बड़ी संख्याएँ, गुणनखंड और भिन्न सीखते हैं और कोण, क्षेत्रफल तथा मानचित्र समझते हैं।',
      scopeEn: 'Children work with large numbers, factors and fractions, and learn about angles, area and maps.',
      supplementary: ['g5-volume'],
      chapters: chaptersOf([
        ['We the Travellers – I', 'हम यात्री – I', 'g5-place g5-round g5-trip'],
        ['Fractions', 'भिन्न', 'g5-part g5-equivalent g5-compare-fractions g5-improper'],
        ['Angles as Turns', 'कोण, यानी घुमाव', 'g5-turn g5-maps'],
        ['We the Travellers – II', 'हम यात्री – II', 'g5-balance-sums g5-large-arith g5-pattern'],
        ['Far and Near', 'दूर और पास', 'g5-length g5-millimetres'],
        ['The Dairy Farm', 'डेयरी फ़ार्म', 'g5-multiply g5-efficient-product g5-decimal'],
        ['Shapes and Patterns', 'आकृतियाँ और पैटर्न', 'g5-tiles g5-quadrilateral g5-circle'],
        ['Weight and Capacity', 'भार और धारिता', 'g5-mass g5-capacity'],
        ['Coconut Farm', 'नारियल का बाग', 'g5-divide'],
        ['Symmetrical Designs', 'सममित डिज़ाइन', 'g5-rotation g5-reflection'],
        ['Grandmother’s Quilt', 'दादी माँ की रज़ाई', 'g5-square g5-patch g5-perimeter g5-area'],
        ['Racing Seconds', 'दौड़ते सेकंड', 'g5-time g5-seconds'],
        ['Animal Jumps', 'जानवरों की छलाँगें', 'g5-factors g5-prime'],
        ['Maps and Locations', 'मानचित्र और स्थान', 'g5-maps'],
        ['Data Through Pictures', 'चित्रों में आँकड़े', 'g5-pictograph g5-bars'],
      ]),
    },
    6: withNumbers(
      practised(sharedBooks[6], {
        'Patterns in Mathematics': 'n6-triangular n6-odd-square n6-growth n6-poly-pattern',
        'Lines and Angles': 'g6-angles n6-turn n6-measure n6-rays',
        'Number Play': 'n6-digits n6-kaprekar n6-collatz n6-estimate n6-palindrome n6-winning',
        'Data Handling and Presentation': 'g6-frequency n6-picture',
        'Prime Time': 'g6-hcf g6-lcm n6-factor n6-divisibility n6-coprime n6-prime-check',
        'Perimeter and Area': 'g6-square n6-perimeter n6-rect-area n6-tri-area n6-rect-border',
        Fractions: 'g6-fractions n6-mixed n6-equivalent n6-compare n6-line-fr',
        'Playing with Constructions': 'n6-compass n6-rectangle-diag n6-tools',
        Symmetry: 'n6-reflection n6-rotation n6-axes',
        'The Other Side of Zero': 'g6-integers n6-integer-diff n6-zero',
      }),
    ),
    7: {
      book: 'गणित प्रकाश · कक्षा 7 · भाग 1 और 2',
      bookEn: 'Ganita Prakash · Grade 7 · Parts I and II',
      ...inParts({ gegp1: 8, gegp2: 7 }, 'by part', [
        ['Large Numbers Around Us', 'हमारे आस-पास की बड़ी संख्याएँ', 'n7-large n7-round n7-times'],
        ['Arithmetic Expressions', 'अंकगणितीय व्यंजक', 'n7-brackets n7-property'],
        ['A Peek Beyond the Point', 'दशमलव बिंदु के पार: एक झलक', 'n7-tenths n7-decimal-sum n7-measurement'],
        ['Expressions using Letter-Numbers', 'अक्षर-संख्याओं से बने व्यंजक', 'n7-like n7-pattern'],
        ['Parallel and Intersecting Lines', 'समांतर और प्रतिच्छेदी रेखाएँ', 'n7-vert n7-transversal n7-alternate'],
        ['Number Play', 'संख्याओं का खेल', 'n7-parity n7-virahanka n7-place-puzzle'],
        [
          'A Tale of Three Intersecting Lines',
          'तीन प्रतिच्छेदी रेखाओं की कहानी',
          'g7-triangle n7-triangle-ineq n7-altitude n7-exterior n7-triangle-build',
        ],
        ['Working with Fractions', 'भिन्नों पर संक्रियाएँ', 'g7-rational n7-multiply-fr'],
        ['Geometric Twins', 'ज्यामितीय जुड़वाँ', 'n7-congruent n7-isosceles n7-triangle-criteria'],
        ['Operations with Integers', 'पूर्णांकों पर संक्रियाएँ', 'g7-signs n7-div-signs n7-distribution'],
        ['Finding Common Ground', 'दोनों में साझा क्या है?', 'n7-product-hcf n7-euclid'],
        ['Another Peek Beyond the Point', 'दशमलव बिंदु के पार: एक और झलक', 'n7-decimal-mul n7-decimal-div'],
        ['Connecting the Dots...', 'बिंदु से बिंदु जोड़ते हुए...', 'g7-mean n7-median n7-mode n7-range n7-double-bar'],
        ['Constructions and Tilings', 'रचनाएँ और टाइलों के पैटर्न', 'n7-bisect n7-tiling'],
        ['Finding the Unknown', 'अज्ञात की खोज', 'g7-equation n7-balance'],
      ]),
    },
    8: {
      book: 'गणित प्रकाश · कक्षा 8 · भाग 1 और 2',
      bookEn: 'Ganita Prakash · Grade 8 · Parts I and II',
      ...inParts({ hegp1: 7, hegp2: 7 }, 'by part', [
        ['A Square and A Cube', 'एक वर्ग और एक घन', 'g8-square g8-cube n8-sqdiff n8-primepower'],
        ['Power Play', 'घातों का खेल', 'g8-exponents n8-quotient n8-zero-negative n8-standards n8-power-product'],
        ['A Story of Numbers', 'संख्याओं की कहानी', 'n8-numerals n8-roman'],
        ['Quadrilaterals', 'चतुर्भुज', 'n8-angles4 n8-diagonals n8-kite n8-rhombus'],
        ['Number Play', 'संख्याओं का खेल', 'n8-test11 n8-consecutive n8-multiples'],
        [
          'We Distribute, Yet Things Multiply',
          'हम बाँटते जाएँ, चीज़ें बढ़ती जाएँ',
          'g8-identity g8-factor n8-product n8-common',
        ],
        ['Proportional Reasoning-1', 'समानुपात की समझ-1', 'n8-proportion n8-split n8-units'],
        ['Fractions in Disguise', 'बदले रूप में भिन्न', 'g8-compound n8-percent n8-trade n8-simple n8-tax n8-profit'],
        ['The Baudhayana-Pythagoras Theorem', 'बौधायन-पाइथागोरस प्रमेय', 'n8-pythagoras n8-diagonal'],
        ['Proportional Reasoning-2', 'समानुपात की समझ-2', 'g8-inverse n8-scale n8-pie n8-many-ratio'],
        ['Exploring Some Geometric Themes', 'ज्यामिति के कुछ रोचक विषय', 'n8-fractal n8-net n8-netdistance n8-views'],
        ['Tales by Dots and Lines', 'बिंदुओं और रेखाओं की कहानियाँ', 'n8-balance n8-line-chart'],
        ['Algebra Play', 'बीजगणित का खेल', 'n8-pyramid n8-trick n8-largest'],
        ['Area', 'क्षेत्रफल', 'g8-trapezium n8-areas n8-rhombus-area n8-areaunits'],
      ]),
    },
    9: {
      book: 'गणित मंजरी · कक्षा 9 · भाग 1 और 2 (2026)',
      bookEn: 'Ganita Manjari · Grade 9 · Parts I and II (2026)',
      ...inParts({ iegm1: 8, iegm2: 6 }, 'through', [
        [
          'Orienting Yourself: The Use of Coordinates',
          'अपनी स्थिति पहचानें: निर्देशांकों का उपयोग',
          'g9-coordinates n9-distance n9-axis',
        ],
        ['Introduction to Linear Polynomials', 'रैखिक बहुपदों का परिचय', 'n9-linear-poly n9-linear-model n9-degree'],
        ['The World of Numbers', 'संख्याओं की दुनिया', 'g9-radicals n9-decimal-form n9-repeat n9-irrational n9-reciprocal'],
        [
          'Exploring Algebraic Identities',
          'बीजीय सर्वसमिकाओं की खोज',
          'g9-identity n9-sum2 n9-three-square n9-two-binomial n9-cube-sum n9-binomial-cube n9-three-cube n9-cancel n9-pluscube n9-sum-cubes',
        ],
        [
          'I’m Up and Down, and Round and Round',
          'मैं घूमूँ ऊपर-नीचे और गोल-गोल',
          'g9-circle n9-chord n9-equal-chords n9-cyclic n9-semicircle n9-circle-proof',
        ],
        [
          'Measuring Space: Perimeter and Area',
          'जगह की माप: परिमाप और क्षेत्रफल',
          'g9-heron n9-planar n9-circle-measure n9-arc n9-sector n9-cyclic-area n9-pi',
        ],
        [
          'The Mathematics of Maybe: Introduction to Probability',
          'शायद का गणित: प्रायिकता का परिचय',
          'n9-prob n9-tree n9-complement',
        ],
        [
          'Predicting What Comes Next: Exploring Sequences and Progressions',
          'आगे क्या आएगा: अनुक्रमों और श्रेढ़ियों की खोज',
          'n9-ap n9-gp n9-sum-n',
        ],
        ['Propositions and their Converses', 'कथन और उनके विलोम', 'n9-converse n9-logic n9-logic-steps'],
        [
          'How Quantities Combine: Understanding Data',
          'राशियाँ कैसे मिलती हैं: आँकड़ों की समझ',
          'g9-statistics n9-weighted n9-mixture n9-stacked',
        ],
        ['The World of Algorithms', 'एल्गोरिथ्म की दुनिया', 'n9-gcd-algo n9-loop n9-algorithm-cost n9-algorithm-steps'],
        ['Quadrilaterals', 'चतुर्भुज', 'g9-parallelogram n9-midpoint n9-centroid n9-parallelogram n9-fourgon'],
        ['Two Variables, One Line', 'दो चर, एक रेखा', 'g9-linear n9-slope n9-systems n9-classify n9-intercept'],
        [
          'Math of Space: Surface Area and Volume',
          'जगह का गणित: पृष्ठीय क्षेत्रफल और आयतन',
          'g9-cone n9-box n9-cylinder n9-cone-area n9-sphere n9-hemi n9-boxvolume n9-cyl-volume n9-cyl-curved n9-spherearea n9-hemivol',
        ],
      ]),
    },
    10: {
      ...practised(sharedBooks[10], {
        'Real Numbers': 'g10-hcf-lcm g10-prime-products',
        Polynomials: 'g10-zeroes g10-vieta',
        'Pair of Linear Equations in Two Variables': 'g10-equations g10-system-tests',
        'Quadratic Equations': 'g10-discriminant g10-quadratic-roots g10-root-tests',
        'Arithmetic Progressions': 'g10-ap g10-ap-sum g10-ap-forms',
        Triangles: 'g10-similarity g10-triangle-tests',
        'Coordinate Geometry': 'g10-distance g10-section g10-coordinates-more',
        'Introduction to Trigonometry':
          'g10-trig-ratio g10-trig-identity g10-standard-sin g10-standard-cos g10-standard-tan g10-standard-cot g10-standard-sec g10-standard-cosec g10-trig-laws',
        'Some Applications of Trigonometry': 'g10-height g10-height-distance',
        Circles: 'g10-tangents g10-tangent-length',
        'Areas Related to Circles': 'g10-sector g10-arc g10-circle-parts',
        'Surface Areas and Volumes': 'g10-composite g10-solid-surfaces g10-solid-volumes',
        Statistics: 'g10-grouped-mean g10-grouped-median g10-stats-methods',
        Probability: 'g10-probability g10-event-basics',
      }),
      edition: reprint,
    },
    11: {
      ...practised(sharedBooks[11], {
        Sets: 'g11-sets g11-set-laws',
        'Relations and Functions': 'g11-cartesian g11-function-domain g11-function-operations g11-standard-functions',
        'Trigonometric Functions':
          'g11-radians g11-double-angle g11-trig-circle g11-trig-sum g11-trig-multiple g11-trig-products g11-angle-shifts g11-product-sums g11-tangent-squares',
        'Complex Numbers and Quadratic Equations': 'g11-complex g11-complex-ops g11-complex-parts',
        'Linear Inequalities': 'g11-inequalities g11-inequality-intervals',
        'Permutations and Combinations': 'g11-permutations g11-combinations g11-counting-laws',
        'Binomial Theorem': 'g11-binomial g11-binomial-terms',
        'Sequences and Series': 'g11-geometric g11-geometric-sum',
        'Straight Lines': 'g11-slope g11-line-forms g11-line-metrics g11-line-coefficients',
        'Conic Sections':
          'g11-parabola g11-ellipse g11-circle-equation g11-conics g11-parabola-directions g11-conic-axes',
        'Introduction to Three Dimensional Geometry': 'g11-3d-distance g11-coordinate-planes',
        'Limits and Derivatives': 'g11-limits g11-derivative g11-limit-laws g11-derivative-rules',
        Statistics: 'g11-variance g11-dispersion',
        Probability: 'g11-probability-union g11-event-algebra',
      }),
      edition: reprint,
    },
    12: {
      ...practised(sharedBooks[12], {
        'Relations and Functions': 'g12-inverse g12-relation g12-relation-laws',
        'Inverse Trigonometric Functions': 'g12-arcsin g12-inverse-trig-branches g12-inverse-trig-identities',
        Matrices: 'g12-matrices g12-matrix-operations',
        Determinants: 'g12-determinants g12-det-properties g12-det-applications',
        'Continuity and Differentiability':
          'g12-continuity g12-chain g12-product-rule g12-log-derivative g12-deriv-trig g12-deriv-inverse g12-deriv-exponential g12-deriv-methods g12-quotient-rule',
        'Application of Derivatives': 'g12-maxima g12-rate-and-turn',
        Integrals:
          'g12-antiderivative g12-defintegral g12-trig-integral g12-basic-integrals g12-trig-antiderivatives g12-special-integrals g12-radical-integrals g12-integral-methods g12-definite-properties',
        'Application of Integrals': 'g12-integral-area g12-bounded-area',
        'Differential Equations': 'g12-differential g12-differential-methods',
        'Vector Algebra': 'g12-dot g12-vector-area g12-vector-magnitude g12-vector-products',
        'Three Dimensional Geometry': 'g12-line g12-3d-angle g12-three-d-lines g12-line-distances',
        'Linear Programming': 'g12-lpp g12-lp-conditions',
        Probability: 'g12-conditional g12-bayes g12-probability-rules',
      }),
      edition: reprint,
    },
  }
}

/**
 * Classes 10 to 12 set this text as edition after spreading practised, which returns no edition of
 * its own, so the order of those two entries does not change the result. Being a const, like
 * firstEdition and withNumbers below, it may stand after the function that uses it only because
 * ncertBooks reads these names when it is called, by which time the module has run to its end. A
 * call to ncertBooks placed higher up in this module would throw a ReferenceError, since a const
 * cannot be read before its declaration has run.
 */
const reprint = 'Reprint 2026–27'

/** The notes and links of a book by the month it first appeared and the codes of its Hindi and English editions. */
const firstEdition = ([month, monthEn]: Pair, codes: Pair, chapters: number) => ({
  edition: `प्रथम संस्करण ${month} · पुनर्मुद्रण 2026–27`,
  editionEn: `First edition ${monthEn} · 2026–27 reprint`,
  sources: [...codes.map(frontMatter), bookPage(codes[1], chapters)],
})

/** A book that both boards use, with the topics of each chapter by its English title. */
function practised<Title extends string>(book: SharedBook<Title>, topics: Record<NoInfer<Title>, string>): Book {
  // Taking files and titles out here keeps both raw tables off the returned book, so names carries
  // only book and bookEn. Title is inferred from the book argument alone, because NoInfer stops
  // topics from adding to it. A title missing from topics, or a misspelt one in an object literal,
  // therefore fails the type check instead of reaching split as undefined. The keys of topics may
  // stand in any order, since the chapters follow the order of titles.
  const { files, titles, ...names } = book
  // The conditional spread matters: without a file table it adds no sources key at all, whereas a
  // key set to undefined would wipe out the sources that firstEdition gave classes 3 and 4. Each
  // chapter is copied, with any source it has, and gets its topics by English title; the cast is
  // needed because titledChapters returns nameEn as a plain string. For Triangles in class 10,
  // 'g10-similarity g10-triangle-tests' becomes two codes. The split cuts at every single space,
  // so a double, leading or trailing space would put an empty string among the topics.
  return {
    ...names,
    ...(files && { sources: Object.keys(files).map(frontMatter) }),
    chapters: titledChapters(book).map(chapter => ({ ...chapter, topics: topics[chapter.nameEn as Title].split(' ') })),
  }
}

/**
 * Used for class 6, whose ten chapters lie in one part, so numbered gets no second argument, just
 * as inParts passes undefined for 'through'. It runs after practised and therefore receives
 * chapters that already have their topics and sources. The numbered list replaces chapters in a
 * shallow copy, while the names and sources of the book pass through unchanged.
 */
const withNumbers = (book: Book): Book => ({ ...book, chapters: numbered(book.chapters) })

/** The printed chapter numbers run through the book, or start again in its second part. */
function inParts(
  files: Files,
  numbers: 'through' | 'by part',
  rows: readonly Row[],
): Pick<Book, 'sources' | 'chapters'> {
  // Object.values lists the counts in the order the parts were written, which holds for codes such
  // as gegp1 because they are not whole numbers; a key like 7 would be moved to the front. Only
  // the first count is needed, since it tells where the second part begins: { gegp1: 8, gegp2: 7 }
  // gives 8, so the ninth row, Geometric Twins, opens the second part. With a single restart point
  // this fits books of two parts, as classes 7, 8 and 9 have. An empty table would give undefined,
  // the same value that 'through' passes on.
  const [firstPart] = Object.values(files)
  // linked must receive the rows of both parts as one list, because it pairs chapter and file by
  // position. For class 7 the tenth row gets the second file of gegp2, numbered 02. The counts in
  // files have to add up to the number of rows, as 8 + 6 = 14 does for class 9: a row past the
  // last link would get an undefined source, and a moved row takes the link of its new place. File
  // numbers are separate from chapter numbers, so class 9 numbers its chapters 'through' although
  // the files of its second part start again at 01.
  return {
    sources: Object.keys(files).map(frontMatter),
    chapters: numbered(linked(files, chaptersOf(rows)), numbers === 'by part' ? firstPart : undefined),
  }
}
