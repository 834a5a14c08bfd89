/*
 * Builds two tasks on angles between lines: a proof about vertically opposite angles and a test
 * for parallel lines. Each builder starts from one angle and derives the second, by taking it from
 * 180° or by adding 10°. The third entry of both rows is a plain number instead of an object with
 * keys.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const crossingLines: ActivityRow = [
  'm7-vertical-angle-proof',
  'proof',
  5,
  n => {
    const angle = given.crossingAngle(n)
    // Neighbouring angles on a straight line add up to 180°, so angle must lie strictly between 0
    // and 180. The solution subtracts twice and comes back to the start: 70° gives 110°, and 180°
    // − 110° gives 70° again, which is the equality the proof then explains in general.
    const next = 180 - angle
    return {
      question: [
        `रेखाएँ AB और CD एक-दूसरे को बिंदु O पर काटती हैं और ∠AOC = ${angle}° है। ∠BOC और ∠BOD निकालें। सिद्ध करें कि शीर्षाभिमुख कोण बराबर होते हैं।`,
        `The lines AB and CD cross at O, and ∠AOC = ${angle}°. Find ∠BOC and ∠BOD. Prove that vertically opposite angles are equal.`,
      ],
      solution: [
        `∠AOC और ∠BOC रैखिक युग्म हैं, इसलिए ∠BOC = 180° − ${angle}° = ${next}° है। ∠BOC और ∠BOD भी रैखिक युग्म हैं, इसलिए ∠BOD = 180° − ${next}° = ${angle}° है। सिद्ध करने के लिए: ∠AOC + ∠BOC = 180° और ∠BOD + ∠BOC = 180° है। दोनों में से ∠BOC घटाने पर ∠AOC = ∠BOD मिलता है। इसी तरह ∠BOC = ∠AOD है।`,
        `∠AOC and ∠BOC are a linear pair, so ∠BOC = 180° − ${angle}° = ${next}°. ∠BOC and ∠BOD are a linear pair too, so ∠BOD = 180° − ${next}° = ${angle}°. The proof: ∠AOC + ∠BOC = 180° and ∠BOD + ∠BOC = 180°. Take ∠BOC away from both: ∠AOC = ∠BOD. In the same way, ∠BOC = ∠AOD.`,
      ],
    }
  },
]

export const areTheyParallel: ActivityRow = [
  'm7-parallel-angle-case',
  'case',
  5,
  n => {
    // The second angle is always printed as angle + 10, so the two differ and the first answer is
    // always no. For n = 4 they are 60° and 70°. Both must stay below 180° to be angles between
    // crossing lines, which holds for n up to 25, where they are 165° and 175°; n = 26 would
    // already give 180°.
    const angle = 40 + 5 * n
    return {
      question: [
        `एक तिर्यक रेखा दो रेखाओं को काटती है। एकांतर अंतः कोण ${angle}° और ${angle + 10}° के हैं। क्या दोनों रेखाएँ समांतर हो सकती हैं? अगर दूसरा कोण भी ${angle}° का हो जाए, तो क्या कह सकते हैं?`,
        `A transversal cuts two lines. The alternate interior angles are ${angle}° and ${angle + 10}°. Can the two lines be parallel? What follows if the second angle becomes ${angle}° too?`,
      ],
      solution: [
        `नहीं। रेखाएँ समांतर हों, तो एकांतर अंतः कोण बराबर होते हैं। यहाँ ${angle}° और ${angle + 10}° बराबर नहीं हैं, इसलिए रेखाएँ समांतर नहीं हैं। दोनों कोण ${angle}° के हों, तो रेखाएँ समांतर होंगी। इस गुण का विलोम भी सही है: एकांतर अंतः कोण बराबर हों, तो रेखाएँ समांतर होती हैं।`,
        `No. If lines are parallel, alternate interior angles are equal. Here ${angle}° and ${angle + 10}° are not equal, so the lines are not parallel. If both angles are ${angle}°, the lines are parallel. The converse is true too: if alternate interior angles are equal, the lines are parallel.`,
      ],
    }
  },
]
