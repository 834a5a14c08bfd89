/*
 * Builds six tasks on differentiation and its uses, each turning n into a Hindi and English
 * question with its solution. Functions and derivatives are handled as text, while the numbers
 * come from closed formulas in n chosen so that the answers stay whole or can be written without a
 * fraction helper. A formula and the steps printed around it depend on each other, so they have to
 * be changed together.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * Shifting by h cancels n: |n + h − n| = |h|. The one-sided quotients are therefore −1 and 1
 * whatever n is, and both can stand as fixed text. The minus sign before n is part of the
 * template, so a negative n would print two signs in a row.
 */
export const cornerOfModulus: ActivityRow = [
  's12-continuity-differentiability',
  'reasoning',
  5,
  n => ({
    question: [
      `बाएँ और दाएँ पक्ष की सीमाओं और अवकलजों से दिखाएँ कि f(x) = |x − ${n}|, x = ${n} पर संतत है, पर अवकलनीय नहीं। क्या हर संतत फलन अवकलनीय होता है?`,
      `Use one-sided limits and one-sided derivatives to show that f(x) = |x − ${n}| is continuous at x = ${n}, but not differentiable there. Is every continuous function differentiable?`,
    ],
    solution: [
      `x = ${n} पर बाएँ और दाएँ पक्ष की सीमाएँ 0 हैं और f(${n}) = 0 है, इसलिए f वहाँ संतत है। (f(${n} + h) − f(${n}))/h = |h|/h है। h < 0 पर यह −1 और h > 0 पर 1 है। बाएँ और दाएँ पक्ष के अवकलज बराबर नहीं हैं, इसलिए f वहाँ अवकलनीय नहीं है। यही उदाहरण दिखाता है कि हर संतत फलन अवकलनीय नहीं होता।`,
      `At x = ${n} the limits from the left and from the right are 0, and f(${n}) = 0, so f is continuous there. (f(${n} + h) − f(${n}))/h = |h|/h. This is −1 for h < 0 and 1 for h > 0. The two one-sided derivatives differ, so f is not differentiable there. This example shows that a continuous function need not be differentiable.`,
    ],
  }),
]

/**
 * Taking logarithms turns the product and quotient into a sum that can be differentiated term by
 * term. The condition x > 0 makes x, x + 1 and y all positive, so the three logarithms exist.
 */
export const logarithmFirst: ActivityRow = [
  's12-logarithmic-differentiation',
  'calculate',
  5,
  n => {
    // The second string is the derivative of ln y: n ln x gives n/x, x gives 1 and −ln(x + 1)
    // gives −1/(x + 1). It has to follow any change to the first string. The final answer puts
    // both in square brackets, because without them the multiplication would reach just the first
    // term of the sum.
    const [y, sum] = [`x^${n}·e^x/(x + 1)`, `${n}/x + 1 − 1/(x + 1)`]
    return {
      question: [
        `x > 0 और y = ${y} है। लघुगणकीय अवकलन से y′ निकालें। किन शर्तों पर लघुगणक ले सकते हैं?`,
        `Let x > 0 and y = ${y}. Find y′ by logarithmic differentiation. Under which conditions do the logarithms exist?`,
      ],
      solution: [
        `लघुगणक केवल धनात्मक संख्याओं का होता है। x > 0 पर x, x + 1 और y धनात्मक हैं। ln y = ${n} ln x + x − ln(x + 1) है। दोनों पक्षों का अवकलन करने पर y′/y = ${sum} मिलता है। y से गुणा करने पर y′ = [${y}]·[${sum}] मिलता है।`,
        `Only positive numbers have logarithms. For x > 0, x, x + 1 and y are positive. ln y = ${n} ln x + x − ln(x + 1). Differentiating both sides gives y′/y = ${sum}. Multiplying by y gives y′ = [${y}]·[${sum}].`,
      ],
    }
  },
]

/**
 * The derivative of dy/dx by t is 3/2 − n/(2t²). Dividing by dx/dt = 2t gives (3t² − n)/(4t³),
 * which is printed straight from n. The condition t > 0 keeps both divisions valid.
 */
export const parameterTwice: ActivityRow = [
  's12-parametric-second-derivative',
  'calculate',
  5,
  n => {
    // n/(2t) is shortened when n is even: n = 3 gives 3/(2t) and 3/(2t²), while n = 4 gives 2/t
    // and 2/t². The second string is the size of the first one's derivative; its minus sign is
    // written in the templates.
    const [part, change] = n % 2 ? [`${n}/(2t)`, `${n}/(2t²)`] : [`${n / 2}/t`, `${n / 2}/t²`]
    return {
      question: [
        `x = t² और y = t³ + ${n}t है, जहाँ t > 0 है। dy/dx और d²y/dx² निकालें। दूसरे अवकलज के लिए फिर से dx/dt से भाग क्यों देते हैं?`,
        `Let x = t² and y = t³ + ${n}t, where t > 0. Find dy/dx and d²y/dx². Why do you divide by dx/dt again for the second derivative?`,
      ],
      solution: [
        `dx/dt = 2t और dy/dt = 3t² + ${n} है। t > 0 है, इसलिए 2t शून्य नहीं है। dy/dx = (3t² + ${n})/(2t) = 3t/2 + ${part} है। t के सापेक्ष इसका अवकलज 3/2 − ${change} है। हमें x के सापेक्ष अवकलज चाहिए, इसलिए इसे फिर dx/dt = 2t से भाग देते हैं: d²y/dx² = (3t² − ${n})/(4t³) है।`,
        `dx/dt = 2t and dy/dt = 3t² + ${n}. Since t > 0, 2t is not zero. dy/dx = (3t² + ${n})/(2t) = 3t/2 + ${part}. Its derivative with respect to t is 3/2 − ${change}. We want the derivative with respect to x, so divide by dx/dt = 2t again: d²y/dx² = (3t² − ${n})/(4t³).`,
      ],
    }
  },
]

/**
 * Eliminating y leaves A(x) = x(12n − 2x), and A′ = 0 gives a quarter of the fence for x and half
 * of it for y. The end points give area 0, so the stationary point is the greatest value on the
 * whole interval, not just a local one.
 */
export const riverFence: ActivityRow = [
  's12-optimisation-fence',
  'word',
  6,
  n => {
    // With n = 5 the fence is 60 m, the sides are 15 m and 30 m, and the area is 450. The multiple
    // of 12 keeps the sides whole. y is also printed as the upper end of the interval for x, which
    // holds because half the fence equals 6n.
    const [fence, x, y] = [12 * n, 3 * n, 6 * n]
    return {
      question: [
        `एक आयताकार मैदान की 3 भुजाओं पर कुल ${fence} मीटर बाड़ लगानी है। चौथी भुजा नदी का किनारा है, वहाँ बाड़ नहीं चाहिए। अवकलज से वे भुजाएँ निकालें, जिनसे क्षेत्रफल सबसे ज़्यादा हो। अंतराल के सिरों पर भी जाँचें।`,
        `A fence of ${fence} m encloses 3 sides of a rectangular field. The fourth side is the bank of a river and needs no fence. Use derivatives to find the sides that give the greatest area. Check the end points of the interval too.`,
      ],
      solution: [
        `नदी पर लंब भुजाएँ x और नदी के समांतर भुजा y लें: 2x + y = ${fence} है। क्षेत्रफल A(x) = x(${fence} − 2x) है, जहाँ 0 ≤ x ≤ ${y} है। A′(x) = ${fence} − 4x = 0 से x = ${x} और y = ${fence} − ${2 * x} = ${y} मिलता है। A″ = −4 < 0 है, इसलिए यहाँ क्षेत्रफल उच्चतम है। x = 0 और x = ${y} पर क्षेत्रफल 0 है। सबसे ज़्यादा क्षेत्रफल ${x} × ${y} = ${x * y} वर्ग मीटर है।`,
        `Let the sides at right angles to the river be x and the side along it y: 2x + y = ${fence}. The area is A(x) = x(${fence} − 2x) with 0 ≤ x ≤ ${y}. A′(x) = ${fence} − 4x = 0 gives x = ${x} and y = ${fence} − ${2 * x} = ${y}. A″ = −4 < 0, so this is a maximum. At x = 0 and x = ${y} the area is 0. The greatest area is ${x} × ${y} = ${x * y} square metres.`,
      ],
    }
  },
]

/**
 * The growth rate of 2 cm/s is fixed in the text and already multiplied into both results. Another
 * rate would mean changing the coefficients as well as the wording.
 */
export const growingBalloon: ActivityRow = [
  's12-rate-sphere',
  'word',
  6,
  n => {
    // 4π × n² × 2 gives 8n²π and 8π × n × 2 gives 16nπ. For n = 3 these are 72π and 48π. π stays a
    // symbol, so the answers are exact.
    const [volume, surface] = [`${8 * n * n}π`, `${16 * n}π`]
    return {
      question: [
        `एक गोलाकार गुब्बारे की त्रिज्या 2 सेमी/सेकंड की दर से बढ़ रही है। जब r = ${n} सेमी हो, तब आयतन और पृष्ठीय क्षेत्रफल किस दर से बढ़ रहे हैं? dr/dt न लिखें, तो क्या छूट जाता है?`,
        `The radius of a spherical balloon grows at 2 cm/s. How fast do its volume and its surface area grow when r = ${n} cm? What is lost if you leave out dr/dt?`,
      ],
      solution: [
        `V = (4/3)πr³ है, इसलिए dV/dt = 4πr² × dr/dt = 4π × ${n * n} × 2 = ${volume} घन सेमी/सेकंड है। S = 4πr² है, इसलिए dS/dt = 8πr × dr/dt = 8π × ${n} × 2 = ${surface} वर्ग सेमी/सेकंड है। dr/dt न लिखें, तो केवल dV/dr और dS/dr मिलते हैं। वे त्रिज्या के सापेक्ष दरें हैं, समय के सापेक्ष नहीं।`,
        `V = (4/3)πr³, so dV/dt = 4πr² × dr/dt = 4π × ${n * n} × 2 = ${volume} cubic cm per second. S = 4πr², so dS/dt = 8πr × dr/dt = 8π × ${n} × 2 = ${surface} square cm per second. Without dr/dt you only have dV/dr and dS/dr. These are rates with respect to the radius, not to time.`,
      ],
    }
  },
]

/**
 * f′ factors as 3(x − n)(x + n), so the turning points are −n and n. The sign table and the order
 * of the intervals assume a positive n; at n = 0 the two points would merge and neither a maximum
 * nor a minimum would remain.
 */
export const risingAndFalling: ActivityRow = [
  's12-monotonic-cubic',
  'draw',
  6,
  n => {
    // The first value is the coefficient of x in f, not a gradient of the curve. The second is
    // f(−n) = −n³ + 3n³ = 2n³, and f is odd, so the minimum is its negative. For n = 2, f is x³ −
    // 12x with 16 at −2 and −16 at 2.
    const [slope, value] = [3 * n * n, 2 * n ** 3]
    return {
      room: [6, 5],
      question: [
        `f(x) = x³ − ${slope}x किन अंतरालों में वर्धमान और किन में ह्रासमान है? स्थानीय उच्चतम और निम्नतम मान निकालें और वक्र का आलेख बनाएँ। केवल f′ = 0 होने से यह पक्का क्यों नहीं होता कि वहाँ उच्चतम या निम्नतम मान है?`,
        `In which intervals is f(x) = x³ − ${slope}x increasing, and in which is it decreasing? Find its local maximum and minimum and sketch the curve. Why is f′ = 0 alone not enough for a maximum or a minimum?`,
      ],
      solution: [
        `f′(x) = 3x² − ${slope} = 3(x − ${n})(x + ${n}) है। f′ का चिह्न (−∞, −${n}) में +, (−${n}, ${n}) में − और (${n}, ∞) में + है। इसलिए f पहले और आखिरी अंतराल में वर्धमान और बीच वाले में ह्रासमान है। x = −${n} पर स्थानीय उच्चतम मान ${value} और x = ${n} पर स्थानीय निम्नतम मान −${value} है। f′ = 0 के साथ चिह्न का बदलना भी ज़रूरी है: x³ का अवकलज 0 पर शून्य है, पर वहाँ न उच्चतम मान है, न निम्नतम।`,
        `f′(x) = 3x² − ${slope} = 3(x − ${n})(x + ${n}). The sign of f′ is + on (−∞, −${n}), − on (−${n}, ${n}) and + on (${n}, ∞). So f increases on the first and the last interval and decreases on the middle one. The local maximum is ${value}, at x = −${n}, and the local minimum is −${value}, at x = ${n}. Besides f′ = 0, the sign must change: the derivative of x³ is zero at 0, but there is neither a maximum nor a minimum.`,
      ],
    }
  },
]
