/*
 * Gathers the revision data on differentiation in five constant objects, from ready-made
 * derivatives to methods and then to their uses. The first three list results for trigonometric,
 * inverse trigonometric, exponential and logarithmic functions; the fourth covers curves given
 * implicitly or by a parameter and asks when a derivative exists; the last reads rates and extrema
 * from the derivative. The chain rule ties them together, since it supplies the factor u′ in the
 * early sets and dx/dt in the later ones.
 */
import type { Collection } from '../../kit/formulas'

/**
 * Radians are needed because in degrees each derivative would gain a factor π/180. The three
 * functions starting with "co" carry the minus sign, a quick check when editing a row. The
 * conditions cos x≠0 and sin x≠0 sit in the prompts because tan and sec divide by cos x, while cot
 * and cosec divide by sin x. Some examples show the inner factor from the tip, as in sin 3x giving
 * 3 cos 3x; the others evaluate the slope at a point where the result is easy to confirm.
 */
export const derivTrig = {
  slug: 'deriv-trig',
  chapter: 5,
  name: ['छह त्रिकोणमितीय फलनों के अवकलज', 'six trigonometric derivatives'],
  rule: [
    'कोण रेडियन में लें। हर सूत्र उन खुले अंतरालों पर लागू है, जहाँ फलन परिभाषित है।',
    'Take the angle in radians. Each formula holds on the open intervals where the function is defined.',
  ],
  tip: [
    'अंदर x की जगह u(x) हो, तो अवकलज को u′ से गुणा करें।',
    'For an inner function u(x), multiply each derivative by u′.',
  ],
  rows: [
    ['d(sin x)/dx', 'cos x', 'd(sin 3x)/dx = 3 cos 3x'],
    ['d(cos x)/dx', '−sin x', 'd(cos 2x)/dx = −2 sin 2x'],
    [
      'd(tan x)/dx, cos x≠0',
      'sec²x',
      ['x = 0 पर tan x का अवकलज sec²0 = 1 है।', 'At x = 0 the slope of tan x is sec²0 = 1.'],
    ],
    [
      'd(cot x)/dx, sin x≠0',
      '−cosec²x',
      ['x = π/2 पर cot x का अवकलज −cosec²(π/2) = −1 है।', 'At x = π/2 the slope of cot x is −cosec²(π/2) = −1.'],
    ],
    [
      'd(sec x)/dx, cos x≠0',
      'sec x tan x',
      [
        'x = 0 पर sec x का अवकलज sec 0 × tan 0 = 1 × 0 = 0 है।',
        'At x = 0 the slope of sec x is sec 0 × tan 0 = 1 × 0 = 0.',
      ],
    ],
    ['d(cosec x)/dx, sin x≠0', '−cosec x cot x', 'd(cosec 2x)/dx = −2 cosec 2x cot 2x'],
  ],
} as const satisfies Collection

/**
 * Neighbouring rows differ only in sign, because each pair of functions adds up to the constant
 * π/2 and its derivative is therefore 0. The bounds are strict: at |x|=1 the root is 0 and the
 * quotient has no value. The rows for tan⁻¹ and cot⁻¹ need no bound, as 1+x² is at least 1. The
 * |x| keeps the sign right for negative input: sec⁻¹ rises on both of its branches, so its slope
 * at −2 is +1/(2√3), and a bare x would make it negative. The main rule repeats the first row, so
 * edit both together.
 */
export const derivInverse = {
  slug: 'deriv-inverse',
  chapter: 5,
  name: ['प्रतिलोम त्रिकोणमितीय फलनों के अवकलज', 'inverse trigonometric derivative'],
  rule: ['d(sin⁻¹x)/dx=1/√(1−x²), |x|<1।', 'd(sin⁻ ¹ x)/dx=1/√(1−x²), |x|<1 .'],
  tip: [
    'वर्गमूल के अंदर का व्यंजक और हर, दोनों जाँचें। sec⁻¹ और cosec⁻¹ के सूत्रों में |x| है।',
    'Check the expression under the root and the denominator. The formulas for sec⁻¹ and cosec⁻¹ contain |x|.',
  ],
  rows: [
    ['d(sin⁻¹x)/dx, |x|<1', '1/√(1−x²)', ['x = 0 पर अवकलज 1/√(1 − 0) = 1 है।', 'At x = 0 the slope is 1/√(1 − 0) = 1.']],
    [
      'd(cos⁻¹x)/dx, |x|<1',
      '−1/√(1−x²)',
      ['x = 0 पर अवकलज −1/√(1 − 0) = −1 है।', 'At x = 0 the slope is −1/√(1 − 0) = −1.'],
    ],
    ['d(tan⁻¹x)/dx', '1/(1+x²)', ['x = 1 पर अवकलज 1/(1 + 1) = 1/2 है।', 'At x = 1 the slope is 1/(1 + 1) = 1/2.']],
    ['d(cot⁻¹x)/dx', '−1/(1+x²)', ['x = 1 पर अवकलज −1/(1 + 1) = −1/2 है।', 'At x = 1 the slope is −1/(1 + 1) = −1/2.']],
    [
      'd(sec⁻¹x)/dx, |x|>1',
      '1/(|x|√(x²−1))',
      [
        'x = −2 पर अवकलज 1/(2√(4 − 1)) = 1/(2√3) है, क्योंकि |−2| = 2 है।',
        'At x = −2 the slope is 1/(2√(4 − 1)) = 1/(2√3), because |−2| = 2.',
      ],
    ],
    [
      'd(cosec⁻¹x)/dx, |x|>1',
      '−1/(|x|√(x²−1))',
      ['x = 2 पर अवकलज −1/(2√(4 − 1)) = −1/(2√3) है।', 'At x = 2 the slope is −1/(2√(4 − 1)) = −1/(2√3).'],
    ],
  ],
} as const satisfies Collection

/**
 * The last row contains simpler cases, which helps in checking it. With a constant base u=a, u′ is
 * 0 and aᵛ(ln a)v′ remains, the form of the second row; with a constant exponent v, the power rule
 * vuᵛ⁻¹u′ remains. It needs u>0 because it takes ln u. The row for ln|u| asks only for u≠0, as the
 * absolute value covers negative u: at x=0, ln|3x−2| has the slope 3/(−2)=−3/2, which matches
 * differentiating ln(2−3x) there.
 */
export const derivExponential = {
  slug: 'deriv-exponential',
  chapter: 5,
  name: ['लघुगणकीय अवकलन और चर घातांक', 'Logarithmic differentiation and variable exponents'],
  rule: ['y=uᵛ में u>0 हो, तो ln y=v ln u लिखकर अवकलन करें।', 'For y=uᵛ with u>0, take ln y=v ln u and differentiate.'],
  tip: [
    'aˣ के लिए a>0 और logₐ के लिए a>0, a≠1 चाहिए। जहाँ अवकलज हो, वहाँ हर प्रकार के फलन पर शृंखला नियम लगाएँ।',
    'The function aˣ needs a>0, and logₐ needs a>0, a≠1. Apply the chain rule to every kind of derivative where it is defined.',
  ],
  rows: [
    ['d(eᵘ)/dx', 'eᵘu′', 'd(e³ˣ)/dx = 3e³ˣ'],
    ['d(aᵘ)/dx', 'aᵘ(ln a)u′', ['2ˣ का अवकलज 2ˣ ln 2 है।', 'The derivative of 2ˣ is 2ˣ ln 2.']],
    ['d(ln|u|)/dx, u≠0', 'u′/u', 'd(ln|3x−2|)/dx = 3/(3x−2), x≠2/3'],
    ['d(logₐu)/dx, u>0', 'u′/(u ln a)', ['log₂x का अवकलज 1/(x ln 2) है।', 'The derivative of log₂x is 1/(x ln 2).']],
    [
      'd(uᵛ)/dx, u>0',
      'uᵛ[v′ln u+vu′/u]',
      [
        'x>0 हो, तो u = v = x लेने पर xˣ का अवकलज xˣ(ln x+x/x) = xˣ(ln x+1) है।',
        'For x>0 take u = v = x. The derivative of xˣ is xˣ(ln x+x/x) = xˣ(ln x+1).',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * For the parametric second derivative, dy/dx is differentiated by t and then divided by dx/dt
 * once more. The row's example has dx/dt=1, so this last division leaves no trace in it. With x=t²
 * and y=t³ it does: dy/dx=3t/2, its t-derivative is 3/2, and dividing by 2t gives 3/(4t), while
 * the quotient of the two second derivatives would be 3. The last two rows belong together: |x| at
 * 0 has one-sided slopes −1 and 1 and fails the test, whereas x² at 2 gives 4 from both sides.
 */
export const derivMethods = {
  slug: 'deriv-methods',
  chapter: 5,
  name: ['अस्पष्ट, प्राचलिक और द्वितीय कोटि के अवकलज', 'Implicit, parametric and second derivatives'],
  rule: [
    'x=f(t), y=g(t) में dy/dx=(dy/dt)/(dx/dt), यदि dx/dt≠0।',
    'x=f(t), y=g(t) in dy/dx=(dy/dt)/(dx/dt), if dx/dt≠0.',
  ],
  tip: [
    'अवकलनीयता के लिए बाएँ और दाएँ अवकलज बराबर होने चाहिए। अवकलनीय फलन संतत भी होता है।',
    'Differentiability needs equal left and right derivatives. A differentiable function is also continuous.',
  ],
  rows: [
    [
      ['Fᵧ≠0 होने पर F(x,y)=0 से dy/dx', 'Find dy/dx from F(x,y)=0 when Fᵧ≠0.'],
      '−Fₓ/Fᵧ',
      [
        'x²+y²=25 के अवकलन से 2x+2yy′=0 मिलता है, इसलिए y′ = −2x/(2y) = −x/y है। (3,4) पर y′ = −3/4 है।',
        'Differentiating x²+y²=25 gives 2x+2yy′=0, so y′ = −2x/(2y) = −x/y. At (3,4) we get y′ = −3/4.',
      ],
    ],
    [
      ['प्राचलिक द्वितीय अवकलज d²y/dx²', 'Parametric second derivative d²y/dx²'],
      '[d(dy/dx)/dt]/(dx/dt)',
      [
        'x=t और y=t³ हों, तो dx/dt = 1 और dy/dx = 3t² है, इसलिए द्वितीय अवकलज 6t है। t = 2 पर यह 12 है।',
        'With x=t and y=t³ we get dx/dt = 1 and dy/dx = 3t², so the second derivative is 6t. At t = 2 it is 12.',
      ],
    ],
    [
      ['f(x)=ax²+bx+c का द्वितीय अवकलज', 'Second derivative of f(x)=ax²+bx+c'],
      '2a',
      [
        '3x²+5x−1 का प्रथम अवकलज 6x+5 और द्वितीय अवकलज 2 × 3 = 6 है।',
        'The function 3x²+5x−1 has the first derivative 6x+5 and the second derivative 2 × 3 = 6.',
      ],
    ],
    [
      ['x=0 पर |x| का सांतत्य और अवकलनीयता', 'Continuity and differentiability of |x| at x=0'],
      ['संतत, पर अवकलनीय नहीं', 'continuous, but not differentiable'],
      [
        'बायाँ अवकलज −1 और दायाँ अवकलज 1 है। दोनों सीमाएँ अलग हैं, इसलिए |x| यहाँ अवकलनीय नहीं है। फिर भी वह संतत है, क्योंकि दोनों ओर से |x| का मान 0 की ओर जाता है।',
        'The left derivative is −1 and the right derivative is 1. The two limits differ, so |x| is not differentiable here. It is still continuous, because |x| tends to 0 from both sides.',
      ],
    ],
    [
      ['एकपक्षीय अवकलजों से f′(a) के अस्तित्व की जाँच', 'One-sided test for the existence of f′(a)'],
      ['बायाँ अवकलज = दायाँ अवकलज, दोनों परिमित', 'Left derivative = Right derivative, both finite'],
      [
        'a = 2 पर f(x)=x² का अंतर-भागफल 4+h है। यह दोनों ओर से 4 की ओर जाता है, इसलिए f′(2) = 4 है।',
        'For f(x)=x² at a = 2 the difference quotient is 4+h. It tends to 4 from both sides, so f′(2) = 4.',
      ],
    ],
  ],
} as const satisfies Collection

/**
 * The sign rows work in one direction only: f′>0 throughout an interval makes f strictly
 * increasing, but x³ is strictly increasing although its slope is 0 at x=0. The tip calls f″=0
 * undecided because x⁴ has a minimum at 0, −x⁴ a maximum and x³ neither, all with f″(0)=0. Counted
 * from zero, 5 and 6 in alike fall on the two rows that conclude a local minimum, one from a sign
 * change of f′ and one from f″; a row inserted before them would shift these positions. Rates need
 * r and dr/dt at the same moment.
 */
export const rateAndTurn = {
  slug: 'rate-and-turn',
  chapter: 6,
  name: ['परिवर्तन की दर और चरम मान', 'Rates of change and extrema'],
  rule: ['समय पर निर्भर x के लिए dy/dt=(dy/dx)(dx/dt)।', 'dy/dt=(dy/dx)(dx/dt) to time dependent x.'],
  tip: [
    'बंद अंतराल पर फलन को क्रांतिक बिंदुओं और दोनों सिरों पर जाँचें। f″=0 हो, तो द्वितीय अवकलज परीक्षण से कुछ पता नहीं चलता।',
    'On a closed interval, check the function at the critical points and at both ends. When f″=0, the second-derivative test decides nothing.',
  ],
  alike: [[5, 6]],
  rows: [
    [
      ['A=πr² से dA/dt', 'A=πr² to dA/dt'],
      '2πr(dr/dt)',
      [
        'r = 3 और dr/dt = 2 हों, तो क्षेत्रफल 2π × 3 × 2 = 12π वर्ग इकाई प्रति इकाई समय की दर से बढ़ता है।',
        'With r = 3 and dr/dt = 2 the area grows at 2π × 3 × 2 = 12π square units per unit of time.',
      ],
    ],
    [
      ['V=(4/3)πr³ से dV/dt', 'V=(4/3)πr³ to dV/dt'],
      '4πr²(dr/dt)',
      [
        'r = 2 और dr/dt = 3 हों, तो आयतन 4π × 2² × 3 = 48π घन इकाई प्रति इकाई समय की दर से बढ़ता है।',
        'With r = 2 and dr/dt = 3 the volume grows at 4π × 2² × 3 = 48π cubic units per unit of time.',
      ],
    ],
    [
      ['पूरे अंतराल में f′>0 होने का निष्कर्ष', 'Conclusion of f′>0 in the whole interval'],
      ['फलन निरंतर वर्धमान है', 'The function is strictly increasing.'],
      [
        'f(x)=3x+1 के लिए हर जगह f′ = 3 > 0 है, इसलिए फलन निरंतर वर्धमान है।',
        'The function f(x)=3x+1 has the slope 3 > 0 everywhere, so it is strictly increasing.',
      ],
    ],
    [
      ['पूरे अंतराल में f′<0 होने का निष्कर्ष', 'Conclusion of f′<0 in the whole interval'],
      ['फलन निरंतर ह्रासमान है', 'The function is strictly decreasing'],
      [
        'f(x)=−x के लिए हर जगह f′ = −1 < 0 है, इसलिए फलन निरंतर ह्रासमान है।',
        'The function f(x)=−x has the slope −1 < 0 everywhere, so it is strictly decreasing.',
      ],
    ],
    [
      [
        'f बिंदु a पर संतत हो और वहाँ f′ का चिह्न धनात्मक से ऋणात्मक हो जाए, तो निष्कर्ष',
        'At a, f is continuous and f′ changes sign from positive to negative',
      ],
      ['स्थानीय उच्चतम', 'local maximum'],
      [
        '−x² के लिए 0 के बाईं ओर f′>0 और दाईं ओर f′<0 है, इसलिए 0 पर स्थानीय उच्चतम है।',
        'The function −x² has f′>0 on the left of 0 and f′<0 on its right, so it has a local maximum at 0.',
      ],
    ],
    [
      [
        'f बिंदु a पर संतत हो और वहाँ f′ का चिह्न ऋणात्मक से धनात्मक हो जाए, तो निष्कर्ष',
        'At a, f is continuous and f′ changes sign from negative to positive',
      ],
      ['स्थानीय निम्नतम', 'local minimum'],
      [
        'x² के लिए 0 के बाईं ओर f′<0 और दाईं ओर f′>0 है, इसलिए 0 पर स्थानीय निम्नतम है।',
        'The function x² has f′<0 on the left of 0 and f′>0 on its right, so it has a local minimum at 0.',
      ],
    ],
    [
      ['f′(a)=0 और f″(a)>0 होने का निष्कर्ष', 'f′(a)=0 and f″(a)>0'],
      ['द्वितीय अवकलज से निम्नतम', 'A local minimum by the second derivative test'],
      [
        'f(x)=x²+3 में x = 0 पर f′ = 0 और f″ = 2 > 0 है, इसलिए वहाँ स्थानीय निम्नतम है। f′=0 और f″<0 हो, तो स्थानीय उच्चतम होता है।',
        'At x = 0 the function f(x)=x²+3 has f′ = 0 and f″ = 2 > 0, so it has a local minimum there. If f′=0 and f″<0, there is a local maximum.',
      ],
    ],
  ],
} as const satisfies Collection
