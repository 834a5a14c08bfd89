/*
 * Makes a task that finds the HCF of two numbers from their product and their given LCM.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const hcfLcm: Topic = {
  id: 'g10-hcf-lcm',
  name: ['महत्तम समापवर्तक', 'Highest common factor'],
  rule: ['दो धनात्मक पूर्णांकों के लिए म.स.प. × ल.स.प. = a × b', 'HCF × LCM = a × b for two positive integers'],
  tip: [
    'ल.स.प. दिया हो, तो दोनों संख्याओं के गुणनफल को उससे भाग दें।',
    'When the LCM is given, divide the product of the two numbers by it.',
  ],
  make(r) {
    const k = r(2, 12)
    // As 3 and 4 share no factor, the HCF is exactly k and the LCM 12k. For k = 5 the numbers are
    // 15 and 20, and 300 ÷ 60 = 5.
    const [a, b, lcm] = [3 * k, 4 * k, 12 * k]
    const working = `(${a} × ${b}) ÷ ${lcm} = ${a * b} ÷ ${lcm} = ${k}`
    return num(
      [
        `${a} और ${b} का ल.स.प. ${lcm} है। उनका म.स.प. कितना है?`,
        `The LCM of ${a} and ${b} is ${lcm}. What is their HCF?`,
      ],
      k,
      [`म.स.प. = संख्याओं का गुणनफल ÷ ल.स.प. = ${working}।`, `HCF = product of the numbers ÷ LCM = ${working}.`],
      [a, b, lcm],
    )
  },
}
