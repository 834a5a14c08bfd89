import { type Cards, calculate } from '../../kit/examples'
import { fraction } from '../../kit/numbers'
import type * as formulas from '../formulas/definite-integrals'

export const definiteProperties: Cards<typeof formulas.definiteProperties> = [
  k =>
    calculate(
      `∫_${k}^${k} (${k + 1}x²+1) dx`,
      0,
      [`समाकल की निचली और ऊपरी सीमाएँ बराबर हैं।`, 'The lower and the upper limit are equal.'],
      ['F प्रतिअवकलज हो, तो मान F(a)−F(a) है।', 'With an antiderivative F the value is F(a)−F(a).'],
      ['बराबर मान एक-दूसरे को काट देते हैं, इसलिए समाकल 0 है।', 'The equal values cancel, so the integral is 0.'],
    ),
  k => ({
    question: [
      `∫_1^${k + 2} f(x)dx=${3 * k} हो, तो ∫_${k + 2}^1 f(x)dx ज्ञात करें।`,
      `Given ∫_1^${k + 2} f(x)dx=${3 * k}, find ∫_${k + 2}^1 f(x)dx.`,
    ],
    answer: -3 * k,
    steps: [
      ['दोनों सीमाएँ आपस में बदल गई हैं।', 'The two limits have changed places.'],
      ['सीमाएँ बदलने पर समाकल का चिह्न बदल जाता है।', 'Exchanging the limits changes the sign of the integral.'],
      `−(${3 * k})=${-3 * k}`,
    ],
  }),
  k => ({
    question: [
      `∫_0^${k} f(x)dx=${2 * k} और ∫_${k}^${k + 2} f(x)dx=${3 * k + 1} हों, तो ∫_0^${k + 2} f(x)dx ज्ञात करें।`,
      `Given ∫_0^${k} f(x)dx=${2 * k} and ∫_${k}^${k + 2} f(x)dx=${3 * k + 1}, find ∫_0^${k + 2} f(x)dx.`,
    ],
    answer: 5 * k + 1,
    steps: [
      [`दोनों अंतराल बिंदु ${k} पर जुड़ते हैं।`, `The two intervals join at the point ${k}.`],
      [
        'पूरे अंतराल का समाकल दोनों भागों के समाकलों का योग है।',
        'The integral over the whole interval is the sum of the two parts.',
      ],
      `${2 * k}+${3 * k + 1}=${5 * k + 1}`,
    ],
  }),
  k => ({
    question: [`सममिति से ∫_−${k}^${k} x² dx का मान ज्ञात करें।`, `Use symmetry to evaluate ∫_−${k}^${k} x² dx.`],
    answer: fraction(2 * k ** 3, 3),
    steps: [
      ['f(−x)=x²=f(x) है, इसलिए फलन सम है।', 'We have f(−x)=x²=f(x), so the function is even.'],
      [
        `इसलिए 0 से ${k} तक के समाकल का दोगुना लें: 2∫_0^${k} x²dx=2[x³/3]_0^${k}`,
        `So take twice the integral from 0 to ${k}: 2∫_0^${k} x²dx=2[x³/3]_0^${k}`,
      ],
      `2×${k ** 3}/3=${fraction(2 * k ** 3, 3)}`,
    ],
  }),
  k =>
    calculate(
      `∫_−${k}^${k} (x³+${k + 1}x) dx`,
      0,
      ['f(−x)=−f(x) है, इसलिए फलन विषम है।', 'We have f(−x)=−f(x), so the function is odd.'],
      [`सीमाएँ −${k} और ${k} शून्य के दोनों ओर बराबर दूरी पर हैं।`, `The limits −${k} and ${k} are symmetric about zero.`],
      [
        'ऋणात्मक और धनात्मक भाग एक-दूसरे को काट देते हैं, इसलिए समाकल 0 है।',
        'The negative and the positive part cancel, so the integral is 0.',
      ],
    ),
  k => {
    const x = k + 1
    return {
      question: [`F(x)=∫_1^x (t²+${k})dt हो, तो F′(${x}) ज्ञात करें।`, `Find F′(${x}) for F(x)=∫_1^x (t²+${k})dt.`],
      answer: x * x + k,
      steps: [
        ['समाकल्य बहुपद है, इसलिए वह संतत है।', 'The integrand is a polynomial, so it is continuous.'],
        [`कलन की आधारभूत प्रमेय से F′(x)=x²+${k} मिलता है।`, `The fundamental theorem of calculus gives F′(x)=x²+${k}.`],
        `F′(${x})=${x}²+${k}=${x * x + k}`,
      ],
    }
  },
  k => {
    const [from, to] = [k * k + 1, (k + 2) ** 2 + 1]
    return {
      question: [
        `समाकल में x की सीमाएँ ${k} से ${k + 2} तक हैं। t=x²+1 रखने पर t की सीमाएँ क्या होंगी?`,
        `In an integral x runs from ${k} to ${k + 2}. What are the limits for t after substituting t=x²+1?`,
      ],
      answer: [`${from} से ${to}`, `${from} to ${to}`],
      steps: [
        [`निचली सीमा पर t=${k}²+1=${from}`, `At the lower limit t=${k}²+1=${from}`],
        [`ऊपरी सीमा पर t=${k + 2}²+1=${to}`, `At the upper limit t=${k + 2}²+1=${to}`],
        ['समाकल को t में लिखते समय यही सीमाएँ लगाएँ।', 'Use these limits when you write the integral in t.'],
      ],
    }
  },
  k => ({
    question: [
      `0 से 2a तक के समाकल को आधे अंतराल पर लिखकर ∫_0^${2 * k} x dx का मान ज्ञात करें।`,
      `Write the integral from 0 to 2a on half the interval to evaluate ∫_0^${2 * k} x dx.`,
    ],
    answer: 2 * k * k,
    steps: [
      [`यहाँ a=${k} और f(x)=x है।`, `Here a=${k} and f(x)=x.`],
      `∫_0^${k} [f(x)+f(${2 * k}−x)]dx=∫_0^${k} [x+${2 * k}−x]dx`,
      [
        `समाकल्य अचर ${2 * k} है, इसलिए मान ${2 * k}×${k}=${2 * k * k} है।`,
        `The integrand is the constant ${2 * k}, so the value is ${2 * k}×${k}=${2 * k * k}.`,
      ],
    ],
  }),
]

export const boundedArea: Cards<typeof formulas.boundedArea> = [
  k => {
    const b = k + 1
    const area = k * b * b
    return {
      question: [
        `x=−${b} से x=${b} तक रेखा y=${k}x और x-अक्ष के बीच का कुल क्षेत्रफल ज्ञात करें।`,
        `Find the total area between the line y=${k}x and the x-axis from x=−${b} to x=${b}.`,
      ],
      answer: area,
      steps: [
        [
          'रेखा x-अक्ष को 0 पर काटती है। बाईं ओर समाकल ऋणात्मक है, पर क्षेत्रफल धनात्मक लिया जाता है।',
          'The line crosses the x-axis at 0. On the left the integral is negative, but area counts as positive.',
        ],
        [
          `दोनों भाग बराबर हैं, इसलिए क्षेत्रफल 2∫_0^${b} ${k}x dx है।`,
          `Both parts are equal, so the area is 2∫_0^${b} ${k}x dx.`,
        ],
        [`2×${k}×${b}²/2=${area} वर्ग इकाई`, `2×${k}×${b}²/2=${area} square units`],
      ],
    }
  },
  k => {
    const area = fraction(k ** 3, 6)
    return {
      question: [
        `रेखा y=${k}x और परवलय y=x² से घिरे क्षेत्र का क्षेत्रफल ज्ञात करें।`,
        `Find the area enclosed between the line y=${k}x and the parabola y=x².`,
      ],
      answer: area,
      steps: [
        [`प्रतिच्छेद बिंदुओं पर x²=${k}x है, इसलिए x=0 या x=${k}।`, `Where they meet, x²=${k}x, so x=0 or x=${k}.`],
        [
          `इनके बीच रेखा परवलय से ऊपर है, इसलिए क्षेत्रफल ∫_0^${k} (${k}x−x²)dx है।`,
          `Between these points the line lies above the parabola, so the area is ∫_0^${k} (${k}x−x²)dx.`,
        ],
        [`[${k}x²/2−x³/3]_0^${k}=${area} वर्ग इकाई`, `[${k}x²/2−x³/3]_0^${k}=${area} square units`],
      ],
    }
  },
  k => {
    const d = k + 1
    const area = fraction(k * d ** 3, 3)
    return {
      question: [
        `y=0 से y=${d} तक वक्र x=${k}y² और y-अक्ष के बीच का क्षेत्रफल ज्ञात करें।`,
        `Find the area between the curve x=${k}y² and the y-axis from y=0 to y=${d}.`,
      ],
      answer: area,
      steps: [
        [
          `x=${k}y²≥0 है, इसलिए क्षैतिज पट्टी की लंबाई ${k}y² है।`,
          `Since x=${k}y²≥0, a horizontal strip has the length ${k}y².`,
        ],
        `∫_0^${d} ${k}y²dy=[${k}y³/3]_0^${d}`,
        [`= ${area} वर्ग इकाई`, `= ${area} square units`],
      ],
    }
  },
  k => {
    const d = k + 1
    return {
      question: [
        `y=0 से y=${d} तक वक्रों x=y² और x=y²+${k} के बीच का क्षेत्रफल ज्ञात करें।`,
        `Find the area between the curves x=y² and x=y²+${k} from y=0 to y=${d}.`,
      ],
      answer: k * d,
      steps: [
        [`दायाँ वक्र x=y²+${k} और बायाँ वक्र x=y² है।`, `The right curve is x=y²+${k} and the left one is x=y².`],
        [`हर क्षैतिज पट्टी की लंबाई (y²+${k})−y²=${k} है।`, `Every horizontal strip has the length (y²+${k})−y²=${k}.`],
        [`∫_0^${d} ${k}dy=${k * d} वर्ग इकाई`, `∫_0^${d} ${k}dy=${k * d} square units`],
      ],
    }
  },
  k => {
    const [a, b] = [k + 2, k]
    return {
      question: [
        `दीर्घवृत्त x²/${a * a}+y²/${b * b}=1 से घिरे क्षेत्र का क्षेत्रफल ज्ञात करें।`,
        `Find the area enclosed by the ellipse x²/${a * a}+y²/${b * b}=1.`,
      ],
      answer: `${a * b}π`,
      steps: [
        [
          `हरों के वर्गमूल अर्ध-अक्ष देते हैं: a=${a}, b=${b}`,
          `The square roots of the denominators are the semi-axes: a=${a}, b=${b}`,
        ],
        ['दीर्घवृत्त का क्षेत्रफल πab है।', 'The area of an ellipse is πab.'],
        [`π×${a}×${b}=${a * b}π वर्ग इकाई`, `π×${a}×${b}=${a * b}π square units`],
      ],
    }
  },
]
