/*
 * Builds two trigonometry tasks, one on the identity between secant and tangent and one on a tower
 * seen from two points. In both, n is chosen as a quantity of the solution and the other numbers
 * are derived from it, so the results come out as plain fractions or as a multiple of √3.
 */
import type { ActivityRow } from '../../kit/activities'
import { fraction } from '../../kit/numbers'
import * as given from '../givens'

export const secantAndTangent: ActivityRow = [
  's10-trig-identity-conditions',
  'proof',
  8,
  n => {
    // The sum is n and the difference 1/n, so half their sum is (n² + 1)/(2n) and half their
    // difference is (n² − 1)/(2n). n = 3 gives 10/6 = 5/3 and 8/6 = 4/3, which add up to 3 again.
    // n must be greater than 1, because the tangent of an acute angle is positive and n = 1 would
    // make it 0.
    const [sec, tan] = [fraction(n * n + 1, 2 * n), fraction(n * n - 1, 2 * n)]
    return {
      question: [
        `θ न्यून कोण है और sec θ + tan θ = ${n} है। सिद्ध करें कि (sec θ + tan θ)(sec θ − tan θ) = 1 है। फिर sec θ − tan θ, sec θ और tan θ के मान निकालें।`,
        `θ is an acute angle, and sec θ + tan θ = ${n}. Prove that (sec θ + tan θ)(sec θ − tan θ) = 1. Then find sec θ − tan θ, sec θ and tan θ.`,
      ],
      solution: [
        `sin²θ + cos²θ = 1 को cos²θ से भाग देने पर tan²θ + 1 = sec²θ मिलता है। न्यून कोण के लिए cos θ शून्य नहीं है, इसलिए भाग दे सकते हैं। अब (sec θ + tan θ)(sec θ − tan θ) = sec²θ − tan²θ = 1 है। इसलिए sec θ − tan θ = 1/${n} है। दोनों समीकरण जोड़कर 2 से भाग दें: sec θ = ${sec} है। घटाकर 2 से भाग दें: tan θ = ${tan} है।`,
        `Dividing sin²θ + cos²θ = 1 by cos²θ gives tan²θ + 1 = sec²θ. This is allowed, because cos θ is not zero for an acute angle. So (sec θ + tan θ)(sec θ − tan θ) = sec²θ − tan²θ = 1, and sec θ − tan θ = 1/${n}. Add the two equations and divide by 2: sec θ = ${sec}. Subtract them and divide by 2: tan θ = ${tan}.`,
      ],
    }
  },
]

export const towerFromTwoPoints: ActivityRow = [
  's10-tower-two-positions',
  'word',
  9,
  n => {
    // The solution goes from 3x = x + apart to x = n, so between(n) has to equal 2n. With n = 10
    // the points are 20 m apart, Q is 10 m from the foot and the tower is 10√3 m high.
    const apart = given.between(n)
    return {
      question: [
        `समतल ज़मीन पर बिंदु P, Q और मीनार का पाद-बिंदु B एक ही रेखा पर हैं। P और Q मीनार के एक ही ओर हैं और एक-दूसरे से ${apart} मीटर दूर हैं। पास के बिंदु Q से मीनार के शिखर T का उन्नयन कोण 60° और दूर के बिंदु P से 30° है। मीनार TB की ऊँचाई निकालें।`,
        `The points P and Q and the foot B of a tower lie on a straight line on level ground. P and Q are on the same side of the tower, ${apart} m apart. The angle of elevation of the top T is 60° from the nearer point Q and 30° from the farther point P. Find the height of the tower TB.`,
      ],
      solution: [
        `QB = x मीटर और ऊँचाई h मीटर लें। Q से h/x = tan 60° = √3 है, यानी h = x√3 है। P से h/(x + ${apart}) = tan 30° = 1/√3 है, यानी h√3 = x + ${apart} है। इसमें h = x√3 रखने पर 3x = x + ${apart}, यानी x = ${n} मिलता है। मीनार की ऊँचाई ${n}√3 मीटर है।`,
        `Let QB = x metres and the height be h metres. From Q, h/x = tan 60° = √3, so h = x√3. From P, h/(x + ${apart}) = tan 30° = 1/√3, so h√3 = x + ${apart}. Put h = x√3 into this: 3x = x + ${apart}, so x = ${n}. The tower is ${n}√3 m high.`,
      ],
    }
  },
]
