/*
 * Builds four tasks on definite integrals and areas, each from a function that turns n into a
 * bilingual question and solution. No integral is evaluated by the code: the antiderivatives are
 * written into the text, and closed formulas in n supply the numbers. The results must therefore
 * be kept in step with the printed steps by hand. Values that may not be whole go through
 * fraction.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'

/**
 * Adding J to its reflected form makes the integrand 1, so 2J is the length of the interval and J
 * is n/2; n = 6 gives 3. n has to be non-zero, because x² and (n − x)² vanish together just when n
 * is 0, and the text claims a positive denominator.
 */
export const reflectedIntegral: ActivityRow = [
  's12-definite-symmetry',
  'proof',
  7,
  n => {
    // The second piece is the first with n − x put for x, and the third is their sum. Swapping x
    // and n − x exchanges the two terms and leaves the sum alone, which is the step the proof
    // rests on. The sum carries its own brackets because the templates place it straight after a
    // slash.
    const [here, there, below] = ['x²', `(${n} − x)²`, `(x² + (${n} − x)²)`]
    return {
      question: [
        `सिद्ध करें कि ∫₀ᵃ f(x) dx = ∫₀ᵃ f(a − x) dx है। इससे, बिना प्रतिअवकलज निकाले, J = ∫₀^${n} ${here}/${below} dx का मान निकालें।`,
        `Prove that ∫₀ᵃ f(x) dx = ∫₀ᵃ f(a − x) dx. Use this to find J = ∫₀^${n} ${here}/${below} dx without an antiderivative.`,
      ],
      solution: [
        `∫₀^a f(a − x) dx में u = a − x लें। तब dx = −du है और सीमाएँ 0 और a आपस में बदल जाती हैं। ऋण चिह्न उन्हें फिर सही क्रम में ले आता है और ∫₀^a f(u) du मिलता है। यह ∫₀^a f(x) dx ही है, केवल चर का नाम अलग है। x की जगह ${n} − x रखने पर J का हर नहीं बदलता, इसलिए J = ∫₀^${n} ${there}/${below} dx भी है। दोनों रूप जोड़ें: 2J = ∫₀^${n} 1 dx = ${n}, इसलिए J = ${fraction(n, 2)} है। ${here} + ${there} पूरे अंतराल पर धनात्मक है, इसलिए भाग दे सकते हैं।`,
        `In ∫₀^a f(a − x) dx let u = a − x. Then dx = −du, and the limits 0 and a change places. The minus sign puts them back in order, which gives ∫₀^a f(u) du. This is ∫₀^a f(x) dx with another name for the variable. Putting ${n} − x for x does not change the denominator of J, so J = ∫₀^${n} ${there}/${below} dx too. Add both forms: 2J = ∫₀^${n} 1 dx = ${n}, so J = ${fraction(n, 2)}. ${here} + ${there} is positive on the whole interval, so the division is allowed.`,
      ],
    }
  },
]

/**
 * The lower limit is constant, so the upper limit x² alone contributes to the derivative. The
 * integrand at x² gives 1 + x⁴ and the chain rule adds the factor 2x. The check by integrating
 * first reaches 2x + 2x⁵, the same expression multiplied out.
 */
export const variableLimit: ActivityRow = [
  's12-fundamental-theorem',
  'reasoning',
  7,
  n => {
    // F′ at x = n. For n = 2 this is 4 × 17 = 68, and the check agrees with 4 + 64. The solution
    // prints the two factors 2n and 1 + n⁴ separately, so they must multiply to this value.
    const slope = 2 * n * (1 + n ** 4)
    return {
      question: [
        `F(x) = ∫₀^(x²) (1 + t²) dt है। कलन की आधारभूत प्रमेय और शृंखला नियम से F′(x) और F′(${n}) निकालें। पहले समाकलन और फिर अवकलन करके जाँचें।`,
        `Let F(x) = ∫₀^(x²) (1 + t²) dt. Use the fundamental theorem and the chain rule to find F′(x) and F′(${n}). Check by integrating first and differentiating afterwards.`,
      ],
      solution: [
        `ऊपरी सीमा u = x² लें। आधारभूत प्रमेय से u के सापेक्ष अवकलज 1 + u² है। शृंखला नियम से इसे u के अवकलज 2x से गुणा करते हैं: F′(x) = (1 + (x²)²) × 2x = 2x(1 + x⁴) और F′(${n}) = ${2 * n} × ${1 + n ** 4} = ${slope} है। जाँच: F(x) = x² + x⁶/3 है और उसका अवकलज 2x + 2x⁵ है, यानी वही। t केवल समाकलन का चर है। उत्तर में x ही आता है।`,
        `Let u = x² be the upper limit. By the fundamental theorem the derivative with respect to u is 1 + u². By the chain rule we multiply it by the derivative of u, which is 2x: F′(x) = (1 + (x²)²) × 2x = 2x(1 + x⁴) and F′(${n}) = ${2 * n} × ${1 + n ** 4} = ${slope}. Check: F(x) = x² + x⁶/3, and its derivative is 2x + 2x⁵, which is the same. t is only the variable of integration. The answer depends on x.`,
      ],
    }
  },
]

/**
 * The right half gives n³ − n³/3, and doubling it gives 4n³/3. With n = 3 that is 2 × (27 − 9) =
 * 36. A positive n is needed, since the text names −n as the left crossing and n as the right one.
 */
export const underParabola: ActivityRow = [
  's12-parabola-area',
  'draw',
  8,
  n => {
    // Using n² as the constant puts the crossings at the whole numbers −n and n, so the limits
    // need no roots.
    const square = n * n
    return {
      question: [
        `y = ${square} − x² और x-अक्ष से घिरे क्षेत्र को छायांकित करें। वक्र x-अक्ष को कहाँ काटता है? सममिति का उपयोग करके क्षेत्रफल निकालें।`,
        `Shade the region enclosed by y = ${square} − x² and the x-axis. Where does the curve meet the x-axis? Use symmetry to find the area.`,
      ],
      solution: [
        `y = 0 से x = −${n} और x = ${n} मिलता है। इनके बीच वक्र अक्ष के ऊपर है। बायाँ और दायाँ भाग बराबर हैं, इसलिए क्षेत्रफल 2∫₀^${n} (${square} − x²) dx = 2 × (${n ** 3} − ${fraction(n ** 3, 3)}) = ${fraction(4 * n ** 3, 3)} वर्ग इकाई है। सीमाएँ लेने से पहले क्षेत्र देखना ज़रूरी है। इन बिंदुओं के बाहर वक्र अक्ष के नीचे है और वहाँ समाकल ऋणात्मक है।`,
        `y = 0 gives x = −${n} and x = ${n}. Between them the curve lies above the axis. The left and the right half are equal, so the area is 2∫₀^${n} (${square} − x²) dx = 2 × (${n ** 3} − ${fraction(n ** 3, 3)}) = ${fraction(4 * n ** 3, 3)} square units. Look at the region before you choose the limits. Beyond these points the curve lies below the axis, and the integral is negative there.`,
      ],
    }
  },
]

/**
 * The signed integral cancels for any n because the limits are symmetric, while the area adds two
 * equal triangles. A positive n keeps −n on the left, where the line lies below the axis.
 */
export const bothSidesOfAxis: ActivityRow = [
  's12-signed-area-split',
  'reasoning',
  8,
  n => {
    // Area of one triangle with base and height n. For n = 3 it is 9/2, and the total is printed
    // as n² = 9, computed from n and not from this value.
    const half = fraction(n * n, 2)
    return {
      question: [
        `x = −${n} से x = ${n} तक y = x और x-अक्ष के बीच का कुल क्षेत्रफल निकालें। इसी अंतराल पर x का समाकल 0 है। क्षेत्रफल 0 क्यों नहीं है?`,
        `Find the total area between y = x and the x-axis from x = −${n} to x = ${n}. The integral of x over this interval is 0. Why is the area not 0?`,
      ],
      solution: [
        `दाईं ओर का क्षेत्रफल ∫₀^${n} x dx = ${half} है। बाईं ओर रेखा अक्ष के नीचे है। वहाँ समाकल −${half} है, इसलिए क्षेत्रफल ${half} है। कुल क्षेत्रफल ${half} + ${half} = ${n * n} वर्ग इकाई है। समाकल में नीचे का भाग ऋणात्मक गिना जाता है और दोनों भाग कट जाते हैं। क्षेत्रफल में दोनों भाग जुड़ते हैं।`,
        `On the right the area is ∫₀^${n} x dx = ${half}. On the left the line lies below the axis. There the integral is −${half}, so the area is ${half}. The total area is ${half} + ${half} = ${n * n} square units. In the integral the part below the axis counts as negative, and the two parts cancel. For the area both parts are added.`,
      ],
    }
  },
]
