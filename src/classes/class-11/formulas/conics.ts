/*
 * Holds three bilingual collections on parabolas, ellipses and hyperbolas, all in standard
 * position with the vertex or centre at the origin. The first covers the basic equations with
 * focus, directrix, eccentricity and latus rectum, the second the four ways a parabola can open,
 * and the third the vertical and horizontal axes of the two central conics. They share the letters
 * a, b and c, so a change of convention in one has to be carried into the others. The satisfies
 * clause checks the shape against Collection at compile time, while as const keeps the literal
 * values and makes the data readonly to the type checker.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The letter c follows two different relations here, and the rows depend on keeping them apart: c²
 * = a²−b² for an ellipse, c² = a²+b² for a hyperbola. With a = 5 and b = 4 the ellipse has c = 3
 * and e = 0.6, while a hyperbola with the same a and b has c = √41 and e above 1. The latus rectum
 * 2b²/a comes from putting x = c into either equation, which gives y = ±b²/a. For that ellipse it
 * is 2 × 16/5 = 6.4. The condition a>b>0 keeps the major axis horizontal and the root real.
 */
export const conics = {
  slug: 'conics',
  chapter: 10,
  name: ['शंकु परिच्छेद की पहचान', 'identification of conic section'],
  rule: [
    'केंद्र या शीर्ष को मूल बिंदु मानकर अक्ष की दिशा पहचानें।',
    'Identify the direction of the axis by considering the center or vertex as the origin.',
  ],
  tip: [
    'परवलय का हर बिंदु नाभि और नियता से बराबर दूर होता है। दीर्घवृत्त में नाभियों से दूरियों का योग 2a है। अतिपरवलय में उन दूरियों का अंतर 2a है।',
    'Every point of a parabola is as far from the focus as from the directrix. On an ellipse the distances from the foci add up to 2a. On a hyperbola they differ by 2a.',
  ],
  rows: [
    [
      ['a>0 हो, तो परवलय y²=4ax की नियता', 'directrix of parabola y²=4ax, a>0'],
      'x=−a',
      [
        'y²=12x में a = 3 है। नाभि (3,0) और नियता x=−3 है। नाभिलंब जीवा की लंबाई 12 है।',
        'In y²=12x we have a = 3. The focus is (3,0) and the directrix x=−3. The latus rectum is 12 long.',
      ],
    ],
    [
      ['a>0 हो, तो परवलय x²=4ay की नाभि', 'Focus of the parabola x²=4ay, a>0'],
      '(0,a)',
      [
        'x²=8y में a = 2 है। नाभि (0,2) और नियता y=−2 है। गुणांक ऋणात्मक हो, तो परवलय उलटी दिशा में खुलता है।',
        'In x²=8y we have a = 2. The focus is (0,2) and the directrix y=−2. A negative coefficient reverses the opening.',
      ],
    ],
    [
      ['क्षैतिज दीर्घ अक्ष वाले दीर्घवृत्त का समीकरण (a>b>0)', 'ellipse, horizontal major axis (a>b>0)'],
      'x²/a²+y²/b²=1',
      [
        'a = 5 और b = 4 हों, तो c = √(25 − 16) = 3 है। नाभियाँ (±3,0) हैं। अक्षों की लंबाइयाँ 10 और 8 हैं।',
        'With a = 5 and b = 4 we get c = √(25 − 16) = 3. The foci are (±3,0). The axes are 10 and 8 long.',
      ],
    ],
    [
      ['क्षैतिज अनुप्रस्थ अक्ष वाले अतिपरवलय का समीकरण', 'hyperbola, horizontal transverse axis'],
      'x²/a²−y²/b²=1',
      [
        'a = 3 और b = 4 हों, तो c = √(9 + 16) = 5 है। नाभियाँ (±5,0) हैं। अनुप्रस्थ अक्ष ऊर्ध्वाधर हो, तो x और y को आपस में बदलें।',
        'With a = 3 and b = 4 we get c = √(9 + 16) = 5. The foci are (±5,0). For a vertical transverse axis, swap x and y.',
      ],
    ],
    [
      ['अतिपरवलय में केंद्र से नाभि की दूरी c', 'Focal distance in hyperbola c'],
      '√(a²+b²)',
      [
        'a = 3 और b = 4 हों, तो c = √(9 + 16) = 5। दीर्घवृत्त में c² = a²−b² होता है।',
        'With a = 3 and b = 4 we get c = √(9 + 16) = 5. For an ellipse c² = a²−b² holds instead.',
      ],
    ],
    [
      ['दीर्घवृत्त और अतिपरवलय की उत्केंद्रता', 'Eccentricity of ellipse and hyperbola'],
      'e=c/a',
      [
        'a = 5 और c = 3 वाले दीर्घवृत्त में e = 3/5 < 1 है। अतिपरवलय में e > 1 होता है।',
        'An ellipse with a = 5 and c = 3 has e = 3/5 < 1. For a hyperbola e > 1.',
      ],
    ],
    [
      ['दीर्घवृत्त या अतिपरवलय की नाभिलंब जीवा की लंबाई', 'Length of the latus rectum of an ellipse or hyperbola'],
      '2b²/a',
      [
        'a = 4 और b = 2 हों, तो लंबाई 2 × 2²/4 = 2 है। परवलय में यह 4a होती है।',
        'With a = 4 and b = 2 the length is 2 × 2²/4 = 2. For a parabola it is 4a.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The value a stays positive in all four rows, so the direction is carried by the written sign
 * alone. If a could be negative, y²=4ax and y²=−4ax would describe the same curves and the labels
 * for right and left would lose their meaning. To read a off an equation, divide the size of the
 * coefficient by 4: x²=−6y gives a = 6/4 = 1.5, the minus sign means it opens downwards, the focus
 * is (0,−1.5) and the directrix y=1.5. A row's equation, focus and directrix must therefore change
 * sign together.
 */
export const parabolaDirections = {
  slug: 'parabola-directions',
  chapter: 10,
  name: ['परवलय की चार दिशाएँ', 'four directions of parabola'],
  rule: [
    'शीर्ष (0,0) और a>0 लें। जिस चर का वर्ग नहीं है, वह अक्ष बताता है और उसके गुणांक का चिह्न खुलने की दिशा।',
    'Take the vertex at (0,0) and a>0. The variable without a square gives the axis, and the sign of its coefficient the direction of opening.',
  ],
  tip: [
    'नाभि खुलने की दिशा में शीर्ष से a इकाई दूर है। नियता दूसरी ओर उतनी ही दूर है।',
    'The focus lies a units from the vertex in the direction of opening. The directrix lies as far on the opposite side.',
  ],
  rows: [
    [
      ['दाईं ओर खुलने वाले परवलय का समीकरण', 'Equation of parabola opening to the right'],
      'y²=4ax',
      [
        'y²=8x में a = 2 है। नाभि (2,0) और नियता x=−2 है।',
        'In y²=8x we have a = 2. The focus is (2,0) and the directrix x=−2.',
      ],
    ],
    [
      ['बाईं ओर खुलने वाले परवलय का समीकरण', 'Equation of parabola opening to the left'],
      'y²=−4ax',
      [
        'y²=−12x में a = 3 है। नाभि (−3,0) और नियता x=3 है।',
        'In y²=−12x we have a = 3. The focus is (−3,0) and the directrix x=3.',
      ],
    ],
    [
      ['ऊपर की ओर खुलने वाले परवलय का समीकरण', 'equation of parabola opening up'],
      'x²=4ay',
      [
        'x²=16y में a = 4 है। नाभि (0,4) और नियता y=−4 है।',
        'In x²=16y we have a = 4. The focus is (0,4) and the directrix y=−4.',
      ],
    ],
    [
      ['नीचे की ओर खुलने वाले परवलय का समीकरण', 'equation of parabola opening below'],
      'x²=−4ay',
      [
        'x²=−20y में a = 5 है। नाभि (0,−5) और नियता y=5 है।',
        'In x²=−20y we have a = 5. The focus is (0,−5) and the directrix y=5.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The two curves find a² in different ways. For the ellipse it is the larger denominator, for the
 * hyperbola the one under the positive term, even when that is the smaller: y²/4−x²/9=1 has a = 2
 * and b = 3, so c = √13 and the vertices are (0,±2). The vertex rows come from setting the other
 * coordinate to zero. In the vertical ellipse, y = 0 would give (±b,0), the ends of the minor
 * axis, which is why that label speaks of major-axis vertices. Setting x = 0 in the horizontal
 * hyperbola gives no real point.
 */
export const conicAxes = {
  slug: 'conic-axes',
  chapter: 10,
  name: ['दीर्घवृत्त और अतिपरवलय के अक्ष', 'axes of ellipse and hyperbola'],
  rule: [
    'केंद्र मूल बिंदु पर है। दीर्घवृत्त में a>b>0 है। अतिपरवलय में धनात्मक वर्ग वाले पद का हर a² है।',
    'The centre is the origin. For the ellipse a>b>0. For the hyperbola a² is the denominator of the positive squared term.',
  ],
  tip: [
    'अक्ष की दिशा बदले, तो x और y को आपस में बदलें। लंबाई और निर्देशांक को एक न समझें।',
    'Swap x and y when the axis changes its direction. Do not mix up lengths and coordinates.',
  ],
  rows: [
    [
      ['ऊर्ध्वाधर दीर्घ अक्ष वाले दीर्घवृत्त का समीकरण', 'Equation of an ellipse with vertical major axis'],
      'x²/b²+y²/a²=1',
      [
        'x²/9+y²/25=1 में बड़ा हर y² के नीचे है, इसलिए दीर्घ अक्ष ऊर्ध्वाधर है। a = 5 और b = 3 से c = √(25 − 9) = 4 मिलता है। नाभियाँ (0,±4) हैं।',
        'In x²/9+y²/25=1 the larger denominator is under y², so the major axis is vertical. With a = 5 and b = 3 we get c = √(25 − 9) = 4. The foci are (0,±4).',
      ],
    ],
    [
      ['ऊर्ध्वाधर अनुप्रस्थ अक्ष वाले अतिपरवलय का समीकरण', 'Equation of hyperbola with vertical transverse axis'],
      'y²/a²−x²/b²=1',
      [
        'y²/9−x²/16=1 में y² वाला पद धनात्मक है, इसलिए अनुप्रस्थ अक्ष ऊर्ध्वाधर है। a = 3 और b = 4 से c = √(9 + 16) = 5 मिलता है। नाभियाँ (0,±5) हैं।',
        'In y²/9−x²/16=1 the term with y² is positive, so the transverse axis is vertical. With a = 3 and b = 4 we get c = √(9 + 16) = 5. The foci are (0,±5).',
      ],
    ],
    [
      ['क्षैतिज अनुप्रस्थ अक्ष वाले अतिपरवलय के शीर्ष', 'Vertices of a hyperbola with horizontal transverse axis'],
      '(±a,0)',
      [
        'x²/9−y²/16=1 में y = 0 रखने पर x² = 9 मिलता है, इसलिए शीर्ष (±3,0) हैं।',
        'With y = 0 in x²/9−y²/16=1 we get x² = 9, so the vertices are (±3,0).',
      ],
    ],
    [
      ['ऊर्ध्वाधर दीर्घ अक्ष वाले दीर्घवृत्त के शीर्ष', 'Major-axis vertices of an ellipse with vertical major axis'],
      '(0,±a)',
      [
        'x²/9+y²/25=1 में x = 0 रखने पर y² = 25 मिलता है, इसलिए दीर्घ अक्ष के शीर्ष (0,±5) हैं।',
        'With x = 0 in x²/9+y²/25=1 we get y² = 25, so the major-axis vertices are (0,±5).',
      ],
    ],
  ],
} as const satisfies Collection
