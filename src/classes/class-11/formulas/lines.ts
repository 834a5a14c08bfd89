/*
 * Covers straight lines in the plane with three bilingual collections: choosing an equation from
 * given data, measuring angles and distances, and reading properties off the coefficients of
 * Ax+By+C=0. Many of the formulas divide by something that can be zero, so their labels carry a
 * condition such as B≠0 or x₁≠x₂. These conditions belong to the formula and must survive any
 * rewording, in both languages. Rows are tuples whose meaning depends on position: label, formula,
 * example, and in some rows a question with its answer.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Between them the rows cover the cases that single forms leave out. The two-point form divides by
 * x₂−x₁, so points above one another need the row x=d. The intercept form divides by a and b,
 * which excludes lines through the origin and lines parallel to an axis. The forms also convert
 * into each other: y=m(x−d) is y=mx+c with c = −md, so slope 3 and x-intercept 2 give c = −6. The
 * letter c is a y-intercept here, not the constant C of the general equation.
 */
export const lineForms = {
  slug: 'line-forms',
  chapter: 9,
  name: ['सरल रेखा के समीकरण के रूप', 'straight line form'],
  rule: ['Ax+By+C=0 में A और B दोनों एक साथ शून्य नहीं हो सकते।', 'In Ax+By+C=0 both A and B cannot be zero.'],
  tip: [
    'देखें कि क्या दिया है (बिंदु, ढाल या अंतःखंड), और उसी के अनुसार समीकरण का रूप चुनें।',
    'Choose the form by what is given: a point, the slope or the intercepts.',
  ],
  rows: [
    [
      ['ढाल m वाली रेखा, जो बिंदु (x₀,y₀) से जाती है', 'gradient m, point (x₀,y₀)'],
      'y−y₀=m(x−x₀)',
      [
        'ढाल 2 वाली जो रेखा (3,1) से जाती है, उसका समीकरण y−1 = 2(x−3) है।',
        'The line with slope 2 through (3,1) is y−1 = 2(x−3).',
      ],
    ],
    [
      ['ढाल m और y-अंतःखंड c वाली रेखा', 'Slope m and y-intercept c'],
      'y=mx+c',
      ['ढाल −2 और y-अंतःखंड 5 हो, तो समीकरण y = −2x+5 है।', 'Slope −2 and y-intercept 5 give y = −2x+5.'],
    ],
    [
      ['शून्येतर x-अंतःखंड a और y-अंतःखंड b वाली रेखा', 'Non-zero x-intercept a and y-intercept b'],
      'x/a+y/b=1',
      [
        'x-अंतःखंड 3 और y-अंतःखंड 4 हो, तो समीकरण x/3+y/4 = 1 है।',
        'The x-intercept 3 and the y-intercept 4 give x/3+y/4 = 1.',
      ],
    ],
    [
      ['दो बिंदुओं से जाने वाली रेखा, x₁≠x₂', 'two points , x₁≠x₂'],
      'y−y₁=[(y₂−y₁)/(x₂−x₁)](x−x₁)',
      [
        '(1,2) और (3,6) से जाने वाली रेखा की ढाल (6−2)/(3−1) = 2 है, इसलिए y−2 = 2(x−1)।',
        'Through (1,2) and (3,6) the slope is (6−2)/(3−1) = 2, so y−2 = 2(x−1).',
      ],
    ],
    [
      ['x-अंतःखंड d वाली ऊर्ध्वाधर रेखा', 'Vertical line with x-intercept d'],
      'x=d',
      [
        '(3,1) और (3,7) दोनों में x = 3 है, इसलिए उनसे जाने वाली रेखा x=3 है।',
        'The points (3,1) and (3,7) both have x = 3, so the line through them is x=3.',
      ],
    ],
    [
      ['y-अंतःखंड c वाली क्षैतिज रेखा', 'Horizontal line with y-intercept c'],
      'y=c',
      [
        '(1,4) और (6,4) दोनों में y = 4 है, इसलिए उनसे जाने वाली रेखा y=4 है।',
        'The points (1,4) and (6,4) both have y = 4, so the line through them is y=4.',
      ],
    ],
    [
      ['ढाल m और x-अंतःखंड d वाली रेखा', 'Slope m and x-intercept d'],
      'y=m(x−d)',
      ['ढाल 3 और x-अंतःखंड 2 हो, तो समीकरण y = 3(x−2) है।', 'Slope 3 and x-intercept 2 give y = 3(x−2).'],
    ],
  ],
} as const satisfies Collection

/**
 * The formula for parallel lines follows from the point distance: a point on the first line has
 * Ax₀+By₀ = −C₁, and putting that into the second gives |C₂−C₁| on top. It holds only when A and B
 * agree. For 5x+12y+1=0 and 10x+24y+54=0, halve the second to get the constant 27, and the
 * distance is |27 − 1|/13 = 2. In the angle formula 1+m₁m₂ is zero exactly for perpendicular
 * lines, hence the exclusion in the label. The absolute value picks the smaller angle.
 */
export const lineMetrics = {
  slug: 'line-metrics',
  chapter: 9,
  name: ['रेखाओं की दूरियाँ और कोण', 'distances and angles of lines'],
  rule: ['रेखा से बिंदु की दूरी = |Ax₀+By₀+C|/√(A²+B²)।', 'Distance = |Ax₀+By₀+C|/√(A²+B²) of the point from the line.'],
  tip: [
    'समांतर रेखाओं के दोनों समीकरणों में पहले A और B के मान एक जैसे करें, फिर अचर पदों की तुलना करें। ढाल के सूत्र वहीं लगाएँ, जहाँ ढाल परिभाषित है।',
    'Rescale the equations of parallel lines until their A and B agree, then compare the constants. Use the slope formulas only where the slopes are defined.',
  ],
  rows: [
    [
      ['झुकाव α वाली रेखा की ढाल, α≠90°', 'Slope from angle of inclination α, α≠90°'],
      'tan α',
      [
        'झुकाव 45° हो, तो ढाल tan 45° = 1 है। झुकाव 0° हो, तो ढाल tan 0° = 0 है।',
        'An inclination of 45° gives the slope tan 45° = 1. An inclination of 0° gives tan 0° = 0.',
      ],
    ],
    [
      [
        'दो भिन्न समांतर रेखाओं की ढालों की शर्त (रेखाएँ ऊर्ध्वाधर नहीं)',
        'Condition on the slopes of two distinct non-vertical parallel lines',
      ],
      'm₁=m₂',
      [
        'y=2x और y=2x+4 दोनों की ढाल 2 है, इसलिए उनके बीच की दूरी हर जगह बराबर है।',
        'The lines y=2x and y=2x+4 both have slope 2, so the distance between them stays the same.',
      ],
    ],
    [
      ['परस्पर लंब दो रेखाओं की परिमित ढालों का गुणनफल', 'Product of finite slopes of two mutually perpendicular lines'],
      '−1',
      [
        'ढाल 2 वाली रेखा पर लंब की ढाल −1/2 है: 2 × (−1/2) = −1।',
        'The perpendicular to a line with slope 2 has slope −1/2: 2 × (−1/2) = −1.',
      ],
    ],
    [
      [
        'परिमित ढालों वाली दो भिन्न रेखाओं के बीच के छोटे कोण का tan (रेखाएँ लंब नहीं)',
        'Tangent of the smaller angle between two distinct non-perpendicular lines with finite slopes',
      ],
      '|(m₂−m₁)/(1+m₁m₂)|',
      [
        'ढालें 0 और 1 हों, तो tan θ = |(1 − 0)/(1 + 0)| = 1, इसलिए θ = 45° है।',
        'With the slopes 0 and 1 we get tan θ = |(1 − 0)/(1 + 0)| = 1, so θ = 45°.',
      ],
    ],
    [
      ['Ax+By+C₁=0 और Ax+By+C₂=0 के बीच की दूरी', 'Distance of Ax+By+C₁=0 and Ax+By+C₂=0'],
      '|C₂−C₁|/√(A²+B²)',
      [
        '3x+4y−5=0 और 3x+4y+10=0 के बीच की दूरी |10 − (−5)|/√(3² + 4²) = 15/5 = 3 है।',
        'The distance between 3x+4y−5=0 and 3x+4y+10=0 is |10 − (−5)|/√(3² + 4²) = 15/5 = 3.',
      ],
    ],
    [
      ['Ax+By+C=0 से (x₀,y₀) की दूरी', 'Distance from (x₀,y₀) to Ax+By+C=0'],
      '|Ax₀+By₀+C|/√(A²+B²)',
      [
        '3x+4y−10=0 से (0,0) की दूरी |−10|/√(3² + 4²) = 10/5 = 2 है।',
        'The distance from (0,0) to 3x+4y−10=0 is |−10|/√(3² + 4²) = 10/5 = 2.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Solving Ax+By+C=0 for y gives the slope −A/B and the intercept −C/B, and y = 0 gives −C/A. So
 * 4x−2y+8=0 has slope 2, x-intercept −2 and y-intercept 4. In the last row A, B and C are points,
 * not coefficients. Its condition is the equality of two slopes multiplied out, so nothing is
 * divided and a vertical line passes. A and B must differ, because with A = B both sides are 0 for
 * every C and the test would accept any third point.
 */
export const lineCoefficients = {
  slug: 'line-coefficients',
  chapter: 9,
  name: ['गुणांकों से रेखा के गुण', 'Line properties from its coefficients'],
  rule: ['Ax+By+C=0 में A और B एक साथ शून्य नहीं होने चाहिए।', 'In Ax+By+C=0 A and B should not be zero together.'],
  tip: [
    'अंतःखंड के लिए दूसरे निर्देशांक को शून्य रखें। ढाल के लिए भाग देने से पहले देखें कि रेखा ऊर्ध्वाधर न हो।',
    'Set the other coordinate to zero to find an intercept. Check for a vertical line before dividing to find a slope.',
  ],
  rows: [
    [
      ['रेखा Ax+By+C=0 की ढाल, B≠0', 'Slope of the line Ax+By+C=0, B≠0'],
      '−A/B',
      [
        '2x+3y−6=0 में A = 2 और B = 3 है, इसलिए ढाल −2/3 है।',
        'In 2x+3y−6=0 we have A = 2 and B = 3, so the slope is −2/3.',
      ],
    ],
    [
      ['रेखा Ax+By+C=0 का x-अंतःखंड, A≠0', 'x-intercept of the line Ax+By+C=0, A≠0'],
      '−C/A',
      [
        '2x+3y−6=0 में y = 0 रखने पर 2x = 6 मिलता है, इसलिए x = 6/2 = 3।',
        'With y = 0 in 2x+3y−6=0 we get 2x = 6, so x = 6/2 = 3.',
      ],
      ['रेखा 2x+3y−6=0 का x-अंतःखंड कितना है?', 'What is the x-intercept of the line 2x+3y−6=0?'],
      '3',
    ],
    [
      ['रेखा Ax+By+C=0 का y-अंतःखंड, B≠0', 'y-intercept of the line Ax+By+C=0, B≠0'],
      '−C/B',
      [
        '2x+3y−6=0 में x = 0 रखने पर 3y = 6 मिलता है, इसलिए y = 6/3 = 2।',
        'With x = 0 in 2x+3y−6=0 we get 3y = 6, so y = 6/3 = 2.',
      ],
      ['रेखा 2x+3y−6=0 का y-अंतःखंड कितना है?', 'What is the y-intercept of the line 2x+3y−6=0?'],
      '2',
    ],
    [
      [
        'तीन बिंदुओं A, B, C के संरेख होने की शर्त (A और B भिन्न)',
        'Condition for three points A,B,C to be collinear, with A and B distinct',
      ],
      '(x₂−x₁)(y₃−y₁)=(y₂−y₁)(x₃−x₁)',
      [
        '(1,1), (1,3) और (1,7) के लिए बायाँ पक्ष 0 × 6 = 0 और दायाँ पक्ष 2 × 0 = 0 है, इसलिए बिंदु संरेख हैं। यह जाँच ऊर्ध्वाधर रेखा पर भी चलती है।',
        'For (1,1), (1,3) and (1,7) the left side is 0 × 6 = 0 and the right side 2 × 0 = 0, so the points are collinear. The test works on a vertical line too.',
      ],
    ],
  ],
} as const satisfies Collection
