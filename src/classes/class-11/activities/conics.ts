/*
 * Builds two conic tasks, the locus equation of a parabola and the features of an ellipse that
 * stands upright. A single n scales each curve without changing its orientation, so the prose
 * about its direction stays right while the numbers in both languages change.
 */
import type { ActivityRow } from '../../kit/activities'

/**
 * Focus and directrix lie n to either side of the origin, which puts the vertex at (0, 0). After
 * squaring, x² and n² cancel and 4nx is left. With n = 2 this gives y² = 8x; at x = 2, y = ±4, so
 * the latus rectum is 8 units long.
 */
export const equallyFarParabola: ActivityRow = [
  's11-parabola-locus',
  'proof',
  10,
  n => ({
    question: [
      `बिंदु P(x, y) नाभि F(${n}, 0) और नियता x = −${n} से समान दूरी पर रहता है। उसके बिंदुपथ का समीकरण निकालें। शीर्ष, अक्ष और नाभिलंब की लंबाई बताएँ और वक्र बनाएँ।`,
      `The point P(x, y) stays equally far from the focus F(${n}, 0) and the directrix x = −${n}. Find the equation of its locus. Give the vertex, the axis and the length of the latus rectum, and sketch the curve.`,
    ],
    solution: [
      `दूरियाँ बराबर हैं: √((x − ${n})² + y²) = |x + ${n}|। कोई भी पक्ष ऋणात्मक नहीं है, इसलिए वर्ग करने से हल नहीं बदलते: x² − ${2 * n}x + ${n * n} + y² = x² + ${2 * n}x + ${n * n}, यानी y² = ${4 * n}x है। यह दाईं ओर खुलने वाला परवलय है। शीर्ष (0, 0) और अक्ष x-अक्ष है। x = ${n} पर y = ±${2 * n} है, इसलिए नाभिलंब के सिरे (${n}, ${2 * n}) और (${n}, −${2 * n}) हैं और वह ${4 * n} इकाई लंबा है।`,
      `The distances are equal: √((x − ${n})² + y²) = |x + ${n}|. Neither side is negative, so squaring does not change the solutions: x² − ${2 * n}x + ${n * n} + y² = x² + ${2 * n}x + ${n * n}, so y² = ${4 * n}x. This is a parabola that opens to the right. Its vertex is (0, 0) and its axis is the x-axis. At x = ${n} we get y = ±${2 * n}, so the latus rectum has the end points (${n}, ${2 * n}) and (${n}, −${2 * n}) and is ${4 * n} units long.`,
    ],
  }),
]

export const uprightEllipse: ActivityRow = [
  's11-ellipse-orientation',
  'draw',
  10,
  n => {
    // The half axes 5n and 3n make c whole, since 25 − 9 = 16, and fix the eccentricity at the 4/5
    // typed into the solution. The larger square goes under y², so a belongs to the vertical axis.
    // With n = 2 the equation is x²/36 + y²/100 = 1 and the foci are (0, ±8).
    const [a, b, c] = [5 * n, 3 * n, 4 * n]
    return {
      question: [
        `x²/${b * b} + y²/${a * a} = 1 का आलेख बनाएँ। दीर्घ अक्ष की दिशा, शीर्ष, नाभियाँ और उत्केंद्रता निकालें। बड़ा हर हमेशा x² के नीचे नहीं होता। दीर्घ अक्ष की दिशा कैसे पहचानेंगे?`,
        `Sketch x²/${b * b} + y²/${a * a} = 1. Find the direction of the major axis, the vertices, the foci and the eccentricity. The larger denominator is not always under x². How do you find the direction of the major axis?`,
      ],
      solution: [
        `${a * a} > ${b * b} है और ${a * a}, y² के नीचे है, इसलिए दीर्घ अक्ष ऊर्ध्वाधर है। a हमेशा दीर्घ अक्ष की आधी लंबाई है: a = ${a}, b = ${b} और c = √(${a * a} − ${b * b}) = ${c}। शीर्ष (0, ±${a}), लघु अक्ष के सिरे (±${b}, 0) और नाभियाँ (0, ±${c}) हैं। उत्केंद्रता c/a = ${c}/${a} = 4/5 है। दोनों हरों की तुलना करें: बड़ा हर x² के नीचे हो, तो दीर्घ अक्ष x-अक्ष पर है। वह y² के नीचे हो, तो दीर्घ अक्ष y-अक्ष पर है।`,
        `${a * a} > ${b * b}, and ${a * a} stands under y², so the major axis is vertical. a is always half the length of the major axis: a = ${a}, b = ${b} and c = √(${a * a} − ${b * b}) = ${c}. The vertices are (0, ±${a}), the ends of the minor axis (±${b}, 0) and the foci (0, ±${c}). The eccentricity is c/a = ${c}/${a} = 4/5. Compare the denominators: if the larger one is under x², the major axis lies on the x-axis. If it is under y², the major axis lies on the y-axis.`,
      ],
    }
  },
]
