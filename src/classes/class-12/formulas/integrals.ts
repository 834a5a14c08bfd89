/*
 * Holds the chapter 7 integration formulas as plain bilingual data, with no logic that runs. Each
 * row gives a prompt, its answer and a worked reason, in that order, so meaning depends on
 * position. A text is either a pair, Hindi first and English second, or one string where the
 * notation serves both languages. The collections build on each other: the standard forms come
 * first, and the later ones reduce harder integrands to them by completing the square,
 * substituting or splitting fractions. "as const" keeps the literal values, while "satisfies
 * Collection" checks the shape without widening it.
 */
import type { Collection } from '../../kit/formulas'

/**
 * The power rule and the logarithm row cover separate cases: putting n=−1 into xⁿ⁺¹/(n+1) would
 * divide by zero, so the exclusion in the prompt must stay. In the same way a≠1 keeps ln a away
 * from zero in aˣ/(ln a). The single-interval rule matters most for ln|x|, because the constant C
 * may differ on the two sides of 0. The f′/f row extends the 1/x row through the chain rule. With
 * f=x²+1 the bars can go, since x²+1 is at least 1 for every real x.
 */
export const basicIntegrals = {
  slug: 'basic-integrals',
  chapter: 7,
  name: ['आधारभूत बीजीय और चरघातांकी समाकल', 'Basic algebraic and exponential integrals'],
  rule: [
    'हर अनिश्चित समाकल में एक स्वेच्छ अचर C होता है। प्रांत के एक ही अखंड अंतराल पर काम करें।',
    'Every indefinite integral has an arbitrary constant C. Work on one connected interval of the domain.',
  ],
  tip: [
    'अवकलन करके उत्तर जाँचें। ∫dx/x में ln|x| हर x≠0 के लिए सही है, चाहे x धनात्मक हो या ऋणात्मक।',
    'Check the answer by differentiating. In ∫dx/x, ln|x| is right for every x≠0, positive or negative.',
  ],
  rows: [
    ['∫1 dx', 'x+C', ['x+C का अवकलज 1 है।', 'The derivative of x+C is 1.']],
    [
      '∫xⁿdx, n≠−1',
      'xⁿ⁺¹/(n+1)+C',
      [
        '∫x³dx = x⁴/4+C। दूसरी वास्तविक घातों के लिए ऐसा अंतराल लें, जिस पर घात परिभाषित हो।',
        'For example, ∫x³dx = x⁴/4+C. For other real powers, work on an interval where the power is defined.',
      ],
    ],
    [
      '∫dx/x, x≠0',
      'ln|x|+C',
      [
        'ऋणात्मक x के लिए ln(−x) का अवकलज भी (−1)/(−x) = 1/x है।',
        'For negative x, the derivative of ln(−x) is (−1)/(−x) = 1/x too.',
      ],
    ],
    [
      '∫eˣdx',
      'eˣ+C',
      [
        'शृंखला नियम से e²ˣ का अवकलज 2e²ˣ है, इसलिए ∫e²ˣdx = e²ˣ/2+C।',
        'By the chain rule the derivative of e²ˣ is 2e²ˣ, so ∫e²ˣdx = e²ˣ/2+C.',
      ],
    ],
    [
      ['∫aˣdx, a>0 और a≠1', '∫a ˣ dx, a>0 and a≠1'],
      'aˣ/(ln a)+C',
      [
        '∫2ˣdx = 2ˣ/ln 2+C। a = 1 हो, तो aˣ = 1 है और समाकल x+C है।',
        'For example, ∫2ˣdx = 2ˣ/ln 2+C. At a = 1 we have aˣ = 1, so the integral is x+C.',
      ],
    ],
    [
      '∫f′(x)/f(x) dx, f≠0',
      'ln|f(x)|+C',
      [
        'x²+1 का अवकलज 2x है, इसलिए ∫2x/(x²+1)dx = ln(x²+1)+C।',
        'The derivative of x²+1 is 2x, so ∫2x/(x²+1)dx = ln(x²+1)+C.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Answers for the cofunctions carry the minus sign: −cos x, −cot x and −cosec x, since cos, cot
 * and cosec have derivatives that start with a minus. Radians are required because in degrees
 * every derivative would gain a factor π/180. The tan and cot rows use the f′/f form: for tan x
 * the numerator is −1 times the derivative of cos x, and −ln|cos x| turns into ln|sec x| because
 * sec x is the reciprocal. In the sec x row the numerator of the logarithm's derivative factors as
 * sec x(tan x+sec x), so the bracket cancels and sec x is left.
 */
export const trigAntiderivatives = {
  slug: 'trig-antiderivatives',
  chapter: 7,
  name: ['त्रिकोणमितीय प्रतिअवकलज', 'trigonometric antiderivative'],
  rule: ['मूल समाकलों को उनके अवकलजों से जोड़ें।', 'Connect the original integrals to their derivatives.'],
  tip: [
    'x रेडियन में लें और हर उत्तर उस अंतराल पर लगाएँ, जहाँ त्रिकोणमितीय फलन या लघुगणक परिभाषित है।',
    'Take x in radians, and use each answer on an interval where the trigonometric function or the logarithm is defined.',
  ],
  rows: [
    [
      '∫sin x dx',
      '−cos x+C',
      [
        'd(−cos x)/dx = sin x है। कोण 2x हो, तो 2 से भाग भी दें: ∫sin(2x)dx = −cos(2x)/2+C।',
        'We know d(−cos x)/dx = sin x. With the angle 2x, also divide by 2: ∫sin(2x)dx = −cos(2x)/2+C.',
      ],
    ],
    ['∫cos x dx', 'sin x+C', 'd(sin x)/dx = cos x'],
    ['∫sec²x dx', 'tan x+C', 'd(tan x)/dx = sec²x, cos x≠0'],
    ['∫cosec²x dx', '−cot x+C', 'd(−cot x)/dx = cosec²x, sin x≠0'],
    ['∫sec x tan x dx', 'sec x+C', 'd(sec x)/dx = sec x tan x'],
    ['∫cosec x cot x dx', '−cosec x+C', 'd(−cosec x)/dx = cosec x cot x'],
    [
      '∫tan x dx',
      'ln|sec x|+C',
      [
        'tan x = sin x/cos x है और cos x का अवकलज −sin x है, इसलिए समाकल −ln|cos x|+C = ln|sec x|+C है।',
        'We have tan x = sin x/cos x, and the derivative of cos x is −sin x. So the integral is −ln|cos x|+C = ln|sec x|+C.',
      ],
    ],
    [
      '∫cot x dx',
      'ln|sin x|+C',
      [
        'cot x = cos x/sin x है, जिसमें हर का अवकलज अंश ही है। इसलिए समाकल ln|sin x|+C है।',
        'We have cot x = cos x/sin x, and the derivative of the denominator is the numerator. So the integral is ln|sin x|+C.',
      ],
    ],
    [
      '∫sec x dx',
      'ln|sec x+tan x|+C',
      [
        'लघुगणक का अवकलज (sec x tan x+sec²x)/(sec x+tan x) = sec x है।',
        'The derivative of the logarithm is (sec x tan x+sec²x)/(sec x+tan x) = sec x.',
      ],
    ],
    [
      '∫cosec x dx',
      'ln|cosec x−cot x|+C',
      [
        'लघुगणक का अवकलज (−cosec x cot x+cosec²x)/(cosec x−cot x) = cosec x है।',
        'The derivative of the logarithm is (−cosec x cot x+cosec²x)/(cosec x−cot x) = cosec x.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The order of the terms in a²−x² and x²−a² decides the answer, so the two rows must not be
 * merged: one integrand is the negative of the other, and the fraction inside the logarithm turns
 * over. The factor 1/a belongs to tan⁻¹ but not to sin⁻¹, where the a from the chain rule cancels
 * against the root. Two inverse forms can both be right because tan⁻¹u+cot⁻¹u is constant at π/2.
 * The last slope can be traced directly: at a=3, x=5 the logarithm's derivative is (1+5/4)/(5+4) =
 * 1/4.
 */
export const specialIntegrals = {
  slug: 'special-integrals',
  chapter: 7,
  name: ['परिमेय और वर्गमूल वाले समाकल', 'rational and square root integrals'],
  rule: [
    'a>0 लें। भिन्न के हर में आने वाला वर्गमूल धनात्मक हो और कोई भी हर शून्य न हो।',
    'Take a>0. A square root in a denominator must be positive. No denominator may be zero.',
  ],
  tip: [
    'तुलना से पहले पूर्ण वर्ग बनाकर मानक रूप पाएँ। ln प्राकृतिक लघुगणक है।',
    'Complete the square to reach the standard form before comparing. Here ln is the natural logarithm.',
  ],
  rows: [
    [
      '∫dx/(a²+x²)',
      '(1/a)tan⁻¹(x/a)+C',
      [
        'a = 2 हो, तो ∫dx/(4+x²) = ½tan⁻¹(x/2)+C। उत्तर −½cot⁻¹(x/2)+C भी सही है, बस अचर C बदल जाता है।',
        'For a = 2 we get ∫dx/(4+x²) = ½tan⁻¹(x/2)+C. The answer −½cot⁻¹(x/2)+C is right too, only with another constant C.',
      ],
    ],
    [
      '∫dx/√(a²−x²), |x|<a',
      'sin⁻¹(x/a)+C',
      [
        'a = 3 हो, तो ∫dx/√(9−x²) = sin⁻¹(x/3)+C। उत्तर −cos⁻¹(x/3)+C भी सही है, बस अचर C बदल जाता है।',
        'For a = 3 we get ∫dx/√(9−x²) = sin⁻¹(x/3)+C. The answer −cos⁻¹(x/3)+C is right too, only with another constant C.',
      ],
    ],
    [
      '∫dx/(x²−a²), x≠±a',
      '[1/(2a)]ln|(x−a)/(x+a)|+C',
      [
        'a = 1 हो, तो 1/(x²−1) = ½[1/(x−1)−1/(x+1)]। दोनों आंशिक भिन्नों के समाकलन से ½ln|(x−1)/(x+1)|+C मिलता है।',
        'For a = 1 we have 1/(x²−1) = ½[1/(x−1)−1/(x+1)]. Integrating both partial fractions gives ½ln|(x−1)/(x+1)|+C.',
      ],
    ],
    [
      '∫dx/(a²−x²), x≠±a',
      '[1/(2a)]ln|(a+x)/(a−x)|+C',
      [
        'a = 1 हो, तो 1/(1−x²) = ½[1/(1+x)+1/(1−x)]। दूसरे भाग में ऋण चिह्न का ध्यान रखें: ∫dx/(1−x) = −ln|1−x|+C।',
        'For a = 1 we have 1/(1−x²) = ½[1/(1+x)+1/(1−x)]. Mind the minus sign of the second part: ∫dx/(1−x) = −ln|1−x|+C.',
      ],
    ],
    [
      '∫dx/√(x²+a²)',
      'ln|x+√(x²+a²)|+C',
      [
        'प्रतिअवकलज की ढाल 1/√(x²+a²) है। a = 1 और x = 0 पर वह 1/√1 = 1 है।',
        'The antiderivative has the slope 1/√(x²+a²). For a = 1 and x = 0 it is 1/√1 = 1.',
      ],
    ],
    [
      '∫dx/√(x²−a²), |x|>a',
      'ln|x+√(x²−a²)|+C',
      [
        'प्रतिअवकलज की ढाल 1/√(x²−a²) है। a = 3 और x = 5 पर वह 1/√16 = 1/4 है।',
        'The antiderivative has the slope 1/√(x²−a²). For a = 3 and x = 5 it is 1/√16 = 1/4.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The leading ½ applies to the whole bracket, so both terms are halved. Differentiating shows why
 * the signs differ: for √(x²−a²) at a=3, x=5 the product gives 4+25/4 = 41/4, the logarithm term
 * takes away 9/4, and half of the remaining 8 is 4 = √16. In the last two rows a is the
 * coefficient of x² and needs only a≠0. For 3x+4 over x²+2x+3, A = 3/(2×1) = 3/2 and B = 4−(3/2)×2
 * = 1. The first part then integrates to a logarithm, and the second needs the completed square.
 */
export const radicalIntegrals = {
  slug: 'radical-integrals',
  chapter: 7,
  name: ['वर्गमूल वाले विशेष समाकल', 'special integral with roots'],
  rule: [
    'a>0 लें। हर उत्तर के अंत में C समाकलन का अचर है।',
    'Take a>0. The C at the end of each answer is the constant of integration.',
  ],
  tip: [
    'पहले x और वर्गमूल का गुणनफल लिखें। वर्गमूल के अंदर x² का चिह्न बताता है कि दूसरे पद में लघुगणक आएगा या sin⁻¹।',
    'First write the product of x and the square root. The sign of x² under the root decides whether the other term has a logarithm or an inverse sine.',
  ],
  rows: [
    [
      '∫√(x²+a²) dx',
      '½[x√(x²+a²)+a²ln|x+√(x²+a²)|]+C',
      ['a = 1 हो, तो समाकल ½[x√(x²+1)+ln|x+√(x²+1)|]+C है।', 'For a = 1 the integral is ½[x√(x²+1)+ln|x+√(x²+1)|]+C.'],
    ],
    [
      '∫√(x²−a²) dx, |x|>a',
      '½[x√(x²−a²)−a²ln|x+√(x²−a²)|]+C',
      [
        'a = 2 हो, तो कोष्ठक का दूसरा पद −4ln|x+√(x²−4)| है।',
        'For a = 2 the second term in the bracket is −4ln|x+√(x²−4)|.',
      ],
    ],
    [
      '∫√(a²−x²) dx, |x|<a',
      '½[x√(a²−x²)+a²sin⁻¹(x/a)]+C',
      [
        'a = 2 हो, तो वर्गमूल √(4−x²) और कोष्ठक का दूसरा पद 4sin⁻¹(x/2) है।',
        'For a = 2 the root is √(4−x²) and the second term in the bracket is 4sin⁻¹(x/2).',
      ],
    ],
    [
      ['ax²+bx+c का पूर्ण वर्ग वाला रूप, a≠0', 'Completed-square form of ax²+bx+c, a≠0'],
      'a(x+b/(2a))²+c−b²/(4a)',
      [
        'x²+4x+5 = (x+2)²+1 है, इसलिए ∫dx/(x²+4x+5) = tan⁻¹(x+2)+C।',
        'We have x²+4x+5 = (x+2)²+1, so ∫dx/(x²+4x+5) = tan⁻¹(x+2)+C.',
      ],
    ],
    [
      [
        'px+q को ax²+bx+c के अवकलज के गुणज और एक अचर के योग के रूप में लिखें',
        'Write px+q as a multiple of the derivative of ax²+bx+c plus a constant.',
      ],
      'A(2ax+b)+B, A=p/(2a), B=q−Ab',
      [
        '3x+4 = (3/2)(2x+2)+1 है, जिससे (3x+4)/(x²+2x+3) का समाकल दो सरल समाकलों में बँट जाता है।',
        'Writing 3x+4 = (3/2)(2x+2)+1 splits the integral of (3x+4)/(x²+2x+3) into two simple ones.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * Each method turns an integral into a simpler one. By parts, u=x works for x eˣ because its
 * derivative is 1; taking u=eˣ would raise the power of x instead. The eˣ[f+f′] row is the product
 * rule read backwards. The partial-fraction forms hold for proper fractions, and each has as many
 * unknowns as the degree of its denominator. That is why a repeated factor needs both powers and
 * an irreducible quadratic needs a linear numerator: 1/[x(x²+1)] has A=1, B=−1 and C₁=0, since
 * (x²+1)−x² = 1. Writing C₁ keeps that coefficient apart from the constant of integration C.
 */
export const integralMethods = {
  slug: 'integral-methods',
  chapter: 7,
  name: ['प्रतिस्थापन, खंडशः समाकलन और आंशिक भिन्नें', 'Substitution, integration by parts and partial fractions'],
  rule: ['∫u dv=uv−∫v du। u और v दोनों अवकलनीय हैं।', '∫u dv=uv−∫v du. u and v are both differentiable.'],
  tip: [
    'आंशिक भिन्नों में अंश की घात हर की घात से कम न हो, तो पहले भाग दें। कोई हर शून्य नहीं होना चाहिए।',
    'For partial fractions, divide first when the numerator’s degree is not below the denominator’s. Keep every denominator non-zero.',
  ],
  rows: [
    [
      ['t=g(x) हो, तो ∫f(g(x))g′(x)dx', 't=g(x) then ∫f(g(x))g′(x)dx'],
      '∫f(t)dt',
      [
        '∫2x cos(x²)dx में t=x² रखने पर ∫cos t dt = sin t+C मिलता है, यानी sin(x²)+C।',
        'In ∫2x cos(x²)dx, t=x² gives ∫cos t dt = sin t+C, which is sin(x²)+C.',
      ],
    ],
    [
      '∫x eˣ dx',
      '(x−1)eˣ+C',
      ['u=x और dv=eˣdx से x eˣ−∫eˣdx = (x−1)eˣ+C मिलता है।', 'With u=x and dv=eˣdx we get x eˣ−∫eˣdx = (x−1)eˣ+C.'],
    ],
    [
      '∫eˣ[f(x)+f′(x)]dx',
      'eˣf(x)+C',
      [
        'f(x)=x² हो, तो f′(x)=2x है और ∫eˣ(x²+2x)dx = eˣx²+C।',
        'With f(x)=x² we have f′(x)=2x, so ∫eˣ(x²+2x)dx = eˣx²+C.',
      ],
    ],
    [
      [
        'जिसका हर (x−a)(x−b) हो, उस भिन्न की आंशिक भिन्नें, a≠b',
        'Partial-fraction decomposition with denominator (x−a)(x−b), a≠b',
      ],
      'A/(x−a)+B/(x−b)',
      ['1/[x(x+1)] = 1/x−1/(x+1)। गुणा करके जाँचें।', 'For example, 1/[x(x+1)] = 1/x−1/(x+1). Check it by multiplying.'],
    ],
    [
      [
        'जिसका हर (x−a)² हो, उस उचित भिन्न की आंशिक भिन्नें',
        'Partial-fraction decomposition for a proper fraction with denominator (x−a)²',
      ],
      'A/(x−a)+B/(x−a)²',
      'x/(x−1)² = 1/(x−1)+1/(x−1)²',
    ],
    [
      [
        'जिसका हर (x−a)²(x−b) हो, उस भिन्न की आंशिक भिन्नों का रूप, a≠b',
        'Partial-fraction form for denominator (x−a)²(x−b), a≠b',
      ],
      'A/(x−a)+B/(x−a)²+C₁/(x−b)',
      [
        'रैखिक गुणनखंड x−a दोहराया गया है, इसलिए उसकी पहली और दूसरी, दोनों घातों के लिए एक-एक भिन्न लिखें।',
        'The linear factor x−a is repeated, so write one fraction for its first power and one for its second.',
      ],
    ],
    [
      ['तीन अलग-अलग रैखिक गुणनखंडों वाला हर', 'Denominator with three different linear factors'],
      'A/(x−a)+B/(x−b)+C₁/(x−c)',
      [
        'मूल 1, 2 और 3 अलग-अलग हैं, इसलिए आंशिक भिन्नों के हर x−1, x−2 और x−3 हैं।',
        'The distinct roots 1, 2 and 3 give the separate denominators x−1, x−2 and x−3.',
      ],
    ],
    [
      [
        'हर में एक रैखिक गुणनखंड और एक ऐसा द्विघात गुणनखंड, जिसके और गुणनखंड नहीं होते',
        'One linear factor and one irreducible quadratic factor in the denominator',
      ],
      'A/(x−a)+(Bx+C₁)/(x²+bx+c)',
      '1/[x(x²+1)] = 1/x−x/(x²+1)',
    ],
  ],
} as const satisfies Collection
