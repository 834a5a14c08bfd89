/*
 * Builds three first-order differential equation tasks, each solved by a different method and
 * worded in Hindi and English from one number n. The solutions are fixed chains of text with n
 * inserted, so nothing here checks them. Each initial condition sits at a point where the constant
 * comes out simply, and moving it would change the later steps.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * At t = 0 the exponential is 1, so K is simply n; n = 3 gives y = 3e^(2t) and y′ = 6e^(2t). n
 * must be positive, because the separation step takes ln y and assumes y > 0.
 */
export const steadyGrowth: ActivityRow = [
  's12-separable-growth',
  'word',
  9,
  n => ({
    question: [
      `एक मात्रा y के लिए dy/dt = 2y है और शुरू में y(0) = ${n} है। चरों को अलग करके विशिष्ट हल निकालें। उसे समीकरण में और प्रारंभिक शर्त में रखकर जाँचें।`,
      `A quantity y follows dy/dt = 2y and starts with y(0) = ${n}. Separate the variables to find the particular solution. Check it in the equation and in the initial condition.`,
    ],
    solution: [
      `y > 0 के लिए dy/y = 2 dt है। समाकलन करने पर ln y = 2t + C, यानी y = K·e^(2t) मिलता है, जहाँ K = e^C है। y(0) = ${n} से K = ${n} है, इसलिए y = ${n}e^(2t) है। जाँच: y′ = ${2 * n}e^(2t) = 2y और y(0) = ${n} है। y = 0 भी समीकरण का हल है, पर वह शर्त y(0) = ${n} को पूरा नहीं करता।`,
      `For y > 0, dy/y = 2 dt. Integrating gives ln y = 2t + C, so y = K·e^(2t) with K = e^C. From y(0) = ${n} we get K = ${n}, so y = ${n}e^(2t). Check: y′ = ${2 * n}e^(2t) = 2y and y(0) = ${n}. y = 0 solves the equation too, but it does not satisfy y(0) = ${n}.`,
    ],
  }),
]

/**
 * Multiplying by x makes the left side the exact derivative of xy, so one integration solves the
 * equation. y(1) = 0 then fixes C as −1 over the same divisor.
 */
export const integratingFactor: ActivityRow = [
  's12-linear-ode-integrating-factor',
  'calculate',
  9,
  n => {
    // The factor x raises the power to n + 1 and integrating raises it once more. For n = 2 the
    // solution is (x^4 − 1)/(4x). The value is a divisor too, so it must not be 0.
    const last = n + 2
    return {
      question: [
        `x > 0 के लिए y′ + y/x = x^${n} और y(1) = 0 है। समाकलन गुणक से हल निकालें। यह भी दिखाएँ कि बायाँ पक्ष किस गुणनफल का अवकलज बन जाता है।`,
        `For x > 0, y′ + y/x = x^${n} and y(1) = 0. Solve it with an integrating factor. Show which product has the left side as its derivative.`,
      ],
      solution: [
        `समाकलन गुणक e^(∫ dx/x) = e^(ln x) = x है। उससे गुणा करने पर xy′ + y = x^${n + 1} मिलता है। बायाँ पक्ष (xy)′ है। समाकलन करने पर xy = x^${last}/${last} + C मिलता है। y(1) = 0 से C = −1/${last} है। इसलिए y = (x^${last} − 1)/(${last}x) है।`,
        `The integrating factor is e^(∫ dx/x) = e^(ln x) = x. Multiplying by it gives xy′ + y = x^${n + 1}. The left side is (xy)′. Integrating gives xy = x^${last}/${last} + C. From y(1) = 0 we get C = −1/${last}. So y = (x^${last} − 1)/(${last}x).`,
      ],
    }
  },
]

/**
 * Substituting y = vx cancels v on both sides and leaves xv′ = n. Because ln 1 = 0, y(1) = 1 gives
 * C = 1 for any n, which is why that 1 is fixed text. With n = 3 the solution is x(1 + 3 ln x).
 */
export const ratioAsVariable: ActivityRow = [
  's12-homogeneous-substitution',
  'calculate',
  9,
  n => ({
    question: [
      `x > 0 के लिए dy/dx = y/x + ${n} और y(1) = 1 है। y = vx रखकर हल निकालें। y′ = v लिखना गलत क्यों है?`,
      `For x > 0, dy/dx = y/x + ${n} and y(1) = 1. Solve it with y = vx. Why is it wrong to write y′ = v?`,
    ],
    solution: [
      `v भी x पर निर्भर है, इसलिए गुणनफल के नियम से y′ = v + xv′ है। y′ = v लिखने पर xv′ छूट जाता है। समीकरण v + xv′ = v + ${n}, यानी xv′ = ${n} हो जाता है। समाकलन करने पर v = ${n} ln x + C और y = x(${n} ln x + C) मिलता है। y(1) = 1 से C = 1 है, इसलिए y = x(1 + ${n} ln x) है।`,
      `v depends on x too, so by the product rule y′ = v + xv′. Writing y′ = v leaves out xv′. The equation becomes v + xv′ = v + ${n}, so xv′ = ${n}. Integrating gives v = ${n} ln x + C and y = x(${n} ln x + C). From y(1) = 1 we get C = 1, so y = x(1 + ${n} ln x).`,
    ],
  }),
]
