/*
 * Supplies two sets of revision data, one on the properties of definite integrals and one on
 * areas. The second builds on the first: an integral counts parts below the axis as negative, so
 * an area needs an absolute value or a split of the interval, and the splitting row of the first
 * set justifies that. Both objects are constants with no logic, checked against Collection while
 * their literal types are kept.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The rule comes from replacing x by a+b−x, which swaps the limits and the sign of dx, so the two
 * changes cancel. The half-interval row splits at a and applies the same idea to the second half:
 * for f(x)=x and a=1, ∫₀¹[x+(2−x)]dx=2, equal to ∫₀²x dx. The even and odd rows need limits
 * symmetric about 0; x³ from −1 to 2 gives 15/4, not 0. After a substitution the new limits belong
 * to t, so there is no return to x. Lower limits b and c are put in words because Unicode has no
 * subscript for them.
 */
export const definiteProperties = {
  slug: 'definite-properties',
  chapter: 7,
  name: ['निश्चित समाकल की सममिति', 'symmetry of definite integral'],
  rule: ['∫ₐᵇf(x)dx=∫ₐᵇf(a+b−x)dx।', '∫ₐ ᵇ f(x)dx=∫ₐ ᵇ f(a+b−x)dx .'],
  tip: [
    'f अंतराल पर समाकलनीय है। सीमाएँ उलटने पर चिह्न उलट जाता है। निश्चित समाकल में स्वेच्छ अचर नहीं होता।',
    'The function f is integrable on the interval. Reversing the limits reverses the sign. A definite integral has no arbitrary constant.',
  ],
  rows: [
    ['∫ₐᵃ f dx', '0', ['सीमाएँ बराबर हों, तो F(a)−F(a) = 0।', 'Equal limits give F(a)−F(a) = 0.']],
    [
      ['b से a तक ∫ f dx', '∫ from b to a of f dx'],
      '−∫ₐᵇ f dx',
      [
        'a और b की अदला-बदली से चिह्न बदल जाता है: ∫₁³x dx = 4, इसलिए ∫₃¹x dx = −4।',
        'Exchanging a and b reverses the sign: ∫₁³x dx = 4, so ∫₃¹x dx = −4.',
      ],
    ],
    [
      ['a से b तक के समाकल को बीच के बिंदु c पर बाँटें', 'Split the integral from a to b at an intermediate point c.'],
      ['(a से c तक ∫ f dx) + (c से b तक ∫ f dx)', '(∫ from a to c of f dx) + (∫ from c to b of f dx)'],
      '∫₀²x dx = ∫₀¹x dx+∫₁²x dx = 1/2 + 3/2 = 2',
    ],
    [
      ['f सम फलन हो, तो ∫₋ₐᵃf(x)dx', 'f is even then ∫₋ₐ ᵃ f(x)dx'],
      '2∫₀ᵃ f(x)dx',
      [
        'x² सम फलन है। −1 से 1 तक उसका समाकल 2 × 1/3 = 2/3 है।',
        'The function x² is even. Its integral from −1 to 1 is 2 × 1/3 = 2/3.',
      ],
    ],
    [
      ['f विषम फलन हो, तो ∫₋ₐᵃf(x)dx', 'f is odd then ∫₋ₐ ᵃ f(x)dx'],
      '0',
      [
        'x³ विषम फलन है। उसके ऋणात्मक और धनात्मक भाग एक-दूसरे को काट देते हैं, इसलिए −2 से 2 तक समाकल 0 है।',
        'The function x³ is odd. Its negative and positive parts cancel, so the integral from −2 to 2 is 0.',
      ],
    ],
    [['f संतत फलन हो, तो d/dx [∫ₐˣf(t)dt]', 'f is continuous then d/dx [∫ₐ ˣ f(t)dt]'], 'f(x)', 'd/dx [∫₀ˣt²dt] = x²'],
    [
      [
        '∫ₐᵇf(g(x))g′(x)dx में t=g(x) रखने पर समाकलन की नई सीमाएँ',
        'New integration limits for ∫ₐᵇ f(g(x))g′(x)dx after substituting t=g(x)',
      ],
      ['t=g(a) से t=g(b) तक', 't=g(a) to t=g(b)'],
      [
        '∫₀¹2x e^(x²)dx में t=x² रखने पर नई सीमाएँ 0² = 0 और 1² = 1 हैं। समाकल का मान e¹−e⁰ = e−1 है।',
        'In ∫₀¹2x e^(x²)dx, t=x² gives the new limits 0² = 0 and 1² = 1. The value is e¹−e⁰ = e−1.',
      ],
    ],
    [
      [
        'f(x) के 0 से 2a तक के समाकल को आधे अंतराल (0 से a) के समाकल के रूप में लिखें',
        'Express the integral of f(x) from 0 to 2a using the half-interval from 0 to a.',
      ],
      ['∫₀ᵃ [f(x)+f(2a−x)]dx (मूल समाकल की ऊपरी सीमा 2a है)', '∫ from 0 to a of [f(x)+f(2a−x)] dx'],
      [
        'f(2a−x)=f(x) हो, तो 0 से 2a तक का समाकल 0 से a तक के समाकल का दोगुना है।',
        'When f(2a−x)=f(x), the integral from 0 to 2a is twice the one from 0 to a.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The entry standIn holds signed area apart from the rows, and it differs from the first row: for
 * y=x from −1 to 1 it gives 0, while the total area is 1. The condition f≥g matters in the same
 * way. For y=x and y=x² from 0 to 2, one integral of x−x² gives −2/3, but splitting at 1 gives
 * 1/6+5/6=1. Horizontal strips integrate over y, so the difference is right minus left. Counted
 * from zero, 1, 2 and 3 in alike fall on the three middle rows, so check them whenever rows are
 * added or moved.
 */
export const boundedArea = {
  slug: 'bounded-area',
  chapter: 8,
  name: ['वक्रों से घिरा क्षेत्रफल', 'area bounded by curves'],
  rule: ['क्षेत्रफल में पट्टी की लंबाई हमेशा ऋणेतर लें।', 'Always take the length of the strip in the area as non-negative.'],
  tip: [
    'जहाँ फलन का चिह्न या वक्रों का क्रम बदलता है, वहाँ अंतराल को बाँटें और अलग-अलग क्षेत्रफल जोड़ें।',
    'Where the sign of the function or the order of the curves changes, split the interval and add the separate areas.',
  ],
  alike: [[1, 2, 3]],
  standIn: [['y=f(x) और x-अक्ष के बीच का चिह्न सहित क्षेत्रफल', 'Signed area between y=f(x) and the x-axis'], '∫ₐᵇ f(x)dx'],
  rows: [
    [
      ['y=f(x) और x-अक्ष के बीच का कुल क्षेत्रफल', 'Total area between y=f(x) and the x-axis'],
      '∫ₐᵇ |f(x)|dx',
      [
        'x = −1 से 1 तक रेखा y=x और x-अक्ष के बीच दो त्रिभुज बनते हैं। हर एक का क्षेत्रफल ½ है, इसलिए कुल क्षेत्रफल 1 है।',
        'From x = −1 to 1, the line y=x and the x-axis form two triangles. Each has area ½, so the total area is 1.',
      ],
    ],
    [
      ['f(x)≥g(x) हो, तो वक्रों के बीच का क्षेत्रफल', 'Area between curves on f(x)≥g(x)'],
      '∫ₐᵇ [f(x)−g(x)]dx',
      [
        '[0,1] पर y=x और y=x² के बीच का क्षेत्रफल ∫₀¹(x−x²)dx = 1/2 − 1/3 = 1/6 है।',
        'On [0,1] the area between y=x and y=x² is ∫₀¹(x−x²)dx = 1/2 − 1/3 = 1/6.',
      ],
    ],
    [
      ['x=φ(y) और y-अक्ष के बीच का कुल क्षेत्रफल', 'Total area between x=φ(y) and the y-axis'],
      ['c से d तक ∫ |φ(y)| dy', '∫ from c to d of |φ(y)| dy'],
      [
        'y = 0 से 2 तक x=y² और y-अक्ष के बीच का क्षेत्रफल ∫₀²y²dy = 8/3 है।',
        'From y = 0 to 2 the area between x=y² and the y-axis is ∫₀²y²dy = 8/3.',
      ],
    ],
    [
      ['क्षैतिज पट्टियाँ लेकर दो वक्रों के बीच का क्षेत्रफल', 'Area between two curves using horizontal strips'],
      ['c से d तक ∫ [x_दायाँ(y)−x_बायाँ(y)] dy', '∫ from c to d of [x_right(y)−x_left(y)] dy'],
      [
        '0≤y≤1 पर दाईं सीमा x=1 और बाईं सीमा x=y² हों, तो क्षेत्रफल ∫₀¹(1−y²)dy = 1 − 1/3 = 2/3 है।',
        'For 0≤y≤1, with the right boundary x=1 and the left boundary x=y², the area is ∫₀¹(1−y²)dy = 1 − 1/3 = 2/3.',
      ],
    ],
    [
      ['अर्ध-अक्षों a और b वाले दीर्घवृत्त का क्षेत्रफल', 'Area of an ellipse with semi-axes a and b'],
      'πab',
      [
        'यह पहले चतुर्थांश में y=b√(1−x²/a²) के नीचे के क्षेत्रफल का चार गुना है। a = 3 और b = 2 हों, तो क्षेत्रफल π × 3 × 2 = 6π है।',
        'It is four times the area under y=b√(1−x²/a²) in the first quadrant. With a = 3 and b = 2 it is π × 3 × 2 = 6π.',
      ],
    ],
  ],
} as const satisfies Collection
