/*
 * Builds practice questions on linear equations and lines, each paired in Hindi and English. A
 * topic's `make` starts from the answer: it takes small whole numbers, computes the figures the
 * pupil sees from them, and hands question, answer and worked reasoning to `num` or `nearby`. Each
 * division printed in the reasoning therefore comes out whole. The topics share no state, so one
 * can be changed alone, but the question, the answer and both language versions inside a topic
 * must keep using the same derived values.
 */
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const linear: Topic = {
  id: 'g9-linear',
  name: ['दो चरों वाला रैखिक समीकरण', 'A linear equation in two variables'],
  rule: 'ax + by = c',
  tip: [
    'एक चर का दिया हुआ मान समीकरण में रखें और दूसरा चर निकालें।',
    'Put the given value of one variable into the equation and find the other.',
  ],
  make(r) {
    const a = r(2, 6)
    const b = r(2, 5)
    const x = r(1, 8)
    // y is the answer and is fixed before the equation exists. Drawing c instead and solving for y
    // would often give a fraction.
    const y = r(2, 9)
    // c follows from the chosen solution, so (x, y) lies on the line. With a = 3, b = 4, x = 2 and
    // y = 5, c is 6 + 20 = 26.
    const c = a * x + b * y
    // Both languages print this one string, so it holds only numbers and symbols. For the same
    // values it reads 4y = 26 − 3 × 2 = 26 − 6 = 20, and the sentence around it adds the last
    // step, 20 ÷ 4 = 5.
    const working = `${b}y = ${c} − ${a} × ${x} = ${c} − ${a * x} = ${b * y}`
    // The closing list holds results of likely slips: b * y stops before the division, x repeats
    // the given value, and y + b mixes the coefficient into the answer. In the example these are
    // 20, 2 and 9.
    return num(
      [
        `समीकरण ${a}x + ${b}y = ${c} में x = ${x} रखें। y का मान कितना है?`,
        `Put x = ${x} into ${a}x + ${b}y = ${c}. Find the value of y.`,
      ],
      y,
      [
        `x = ${x} रखने पर ${working} मिलता है। दोनों पक्षों को ${b} से भाग दें: y = ${y}।`,
        `With x = ${x} we get ${working}. Divide both sides by ${b}: y = ${y}.`,
      ],
      [b * y, x, y + b],
    )
  },
}

export const linearModel: Topic = {
  id: 'n9-linear-model',
  name: ['रैखिक वृद्धि और घटाव', 'linear increase and decrease'],
  rule: ['दर m एक समान हो, तो y = y₀ + mt। दर = Δy/Δt।', 'y = y₀ + mt at fixed rate m. Rate = Δy/Δt.'],
  tip: ['मात्रा घट रही हो, तो दर ऋणात्मक लें।', 'Write the rate of a decreasing quantity as negative.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // The tank's content is built as outflow plus remainder, so with positive draws the water
    // cannot run out before b minutes are over. For a = 2, b = 3 and c = 4, 6 litres flow out, 20
    // stay, and the question starts from 26.
    const [out, left] = [a * b, 5 * c]
    return nearby({
      q: [
        `एक टंकी में ${out + left} लीटर पानी है। हर मिनट ${a} लीटर पानी निकलता है। ${b} मिनट बाद कितने लीटर पानी बचेगा?`,
        `A tank holds ${out + left} litres. Every minute ${a} litres flow out. How many litres are left after ${b} minutes?`,
      ],
      answer: left,
      why: [
        `${b} मिनट में ${a} × ${b} = ${out} लीटर पानी निकलता है। ${out + left} − ${out} = ${left} लीटर पानी बचेगा।`,
        `In ${b} minutes ${a} × ${b} = ${out} litres flow out. That leaves ${out + left} − ${out} = ${left} litres.`,
      ],
    })
  },
}

export const slope: Topic = {
  id: 'n9-slope',
  name: ['ढाल और अंतःखंड', 'Slope and intercept'],
  rule: [
    'y=mx+k में x₂≠x₁ हो, तो ढाल m=(y₂−y₁)/(x₂−x₁)। y-अंतःखंड (0,k) है।',
    'For y=mx+k, slope m=(y₂−y₁)/(x₂−x₁) when x₂≠x₁. The y-intercept is (0,k).',
  ],
  tip: ['दाईं ओर 1 इकाई चलने पर जितना ऊपर जाते हैं, वही ढाल है।', 'The slope is the rise for one step to the right.'],
  make(r) {
    const { a, b, c, d } = fourNumbers(r)
    // The second point lies c to the right and c * d up, which makes the slope exactly d. From (2,
    // 3) with c = 4 and d = 5 the line reaches (6, 23), and 20 ÷ 4 = 5. c must not be 0, or the
    // two points would share one x and the slope would be undefined.
    const rise = c * d
    return nearby({
      q: [
        `एक रेखा बिंदुओं (${a},${b}) और (${a + c},${b + rise}) से गुज़रती है। उसकी ढाल क्या है?`,
        `A line passes through (${a},${b}) and (${a + c},${b + rise}). Find its slope.`,
      ],
      answer: d,
      why: [
        `y का अंतर ${b + rise} − ${b} = ${rise} है। x का अंतर ${a + c} − ${a} = ${c} है। ढाल: ${rise} ÷ ${c} = ${d}।`,
        `The change in y is ${b + rise} − ${b} = ${rise}. The change in x is ${a + c} − ${a} = ${c}. The slope is ${rise} ÷ ${c} = ${d}.`,
      ],
    })
  },
}

export const systems: Topic = {
  id: 'n9-systems',
  name: ['दो समीकरणों का हल', 'solution of two equations'],
  rule: [
    'दो रैखिक समीकरणों का साझा बिंदु दोनों को संतुष्ट करता है। विलोपन में एक चर के गुणांक बराबर करके समीकरण घटाते हैं।',
    'The common point of two linear equations satisfies both. In elimination, make the coefficients of one variable equal and subtract the equations.',
  ],
  tip: ['हल को दोनों समीकरणों में रखकर जाँचें।', 'Check a solution in both equations.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // Adding works here without matching coefficients first, because y appears as +y and −y. The
    // right sides add up to 2a whatever the sign of a − b: a = 3 and b = 5 give 8 and −2, then 2x
    // = 6 and x = 3.
    return nearby({
      q: [
        `x + y = ${a + b} और x − y = ${a - b} हो, तो x का मान क्या है?`,
        `If x + y = ${a + b} and x − y = ${a - b}, what is x?`,
      ],
      answer: a,
      why: [
        `दोनों समीकरण जोड़ने पर y कट जाता है: 2x = ${2 * a}। इसलिए x = ${2 * a} ÷ 2 = ${a}।`,
        `Add the two equations, and y cancels: 2x = ${2 * a}. So x = ${2 * a} ÷ 2 = ${a}.`,
      ],
    })
  },
}

export const classify: Topic = {
  id: 'n9-classify',
  name: ['एक, शून्य या अनंत हल', 'One, no or infinitely many solutions'],
  rule: [
    'ढाल अलग हों, तो रेखाएँ एक बिंदु पर मिलती हैं। ढाल बराबर और अंतःखंड अलग हों, तो कोई हल नहीं। एक ही रेखा हो, तो अनंत हल।',
    'Lines with different slopes meet once. Equal slopes with different intercepts give no solution. The same line gives infinitely many.',
  ],
  tip: [
    'कोई गुणांक 0 हो, तो अनुपात की जगह वज्र-गुणन से तुलना करें।',
    'If a coefficient is 0, compare by cross-multiplying, not by ratios.',
  ],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Both lines reuse a as slope, and their intercepts differ by c, so the answer is 0 for every
    // draw with c other than 0. With c = 0 the lines would coincide and have infinitely many
    // common points.
    return nearby({
      q: [
        `रेखाएँ y = ${a}x + ${b} और y = ${a}x + ${b + c} कितने बिंदुओं पर मिलती हैं?`,
        `At how many points do the lines y = ${a}x + ${b} and y = ${a}x + ${b + c} meet?`,
      ],
      answer: 0,
      why: [
        `दोनों की ढाल ${a} है, पर अंतःखंड ${b} और ${b + c} अलग हैं। रेखाएँ समांतर हैं और कहीं नहीं मिलतीं, इसलिए उत्तर 0 है।`,
        `Both slopes are ${a}, but the intercepts ${b} and ${b + c} differ. The lines are parallel and never meet, so the answer is 0.`,
      ],
    })
  },
}

export const intercept: Topic = {
  id: 'n9-intercept',
  name: ['अक्षों के अंतःखंड', 'intercepts of axes'],
  rule: [
    'ax+by=c का x-अंतःखंड c/a है, जब a≠0, और y-अंतःखंड c/b है, जब b≠0।',
    'For ax+by=c, the x-intercept is c/a and the y-intercept is c/b when their respective denominators are nonzero.',
  ],
  tip: ['x-अक्ष पर y=0 और y-अक्ष पर x=0 रखें।', 'Set y=0 on the x-axis and x=0 on the y-axis.'],
  make(r) {
    const { a, b, c } = fourNumbers(r)
    // Including both coefficients as factors makes both intercepts whole. For a = 2, b = 3 and c =
    // 4 the right side is 24, the y-intercept is 24 ÷ 3 = 8, and the x-intercept would be 12.
    // Dropping b from the product would break the answer a * c.
    const right = a * b * c
    return nearby({
      q: [
        `रेखा ${a}x + ${b}y = ${right} का y-अंतःखंड क्या है?`,
        `What is the y-intercept of the line ${a}x + ${b}y = ${right}?`,
      ],
      answer: a * c,
      why: [
        `y-अक्ष पर x = 0 होता है, यानी ${b}y = ${right}। इसलिए y = ${right} ÷ ${b} = ${a * c}।`,
        `On the y-axis x = 0, which leaves ${b}y = ${right}. So y = ${right} ÷ ${b} = ${a * c}.`,
      ],
    })
  },
}
