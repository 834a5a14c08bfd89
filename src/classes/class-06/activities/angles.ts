/*
 * Builds activities about angles: drawing one, judging a claim about one and adding turns. A row
 * carries its fixed entries followed by a function that turns n into the texts, with no random
 * draw, so the numbers follow from n. The solutions state some conclusions as fixed words, such as
 * "acute" or "south", and the formulas for the angles must keep those words true.
 */
import type { ActivityRow } from '../../kit/activities'
import * as given from '../givens'

export const withProtractor: ActivityRow = [
  'm6-protractor-construction',
  'draw',
  2,
  n => {
    // The solution calls this angle acute and the remaining one reflex, so given.angle has to stay
    // above 0° and below 90°. For 50° the bigger angle is 360° − 50° = 310°.
    const angle = given.angle(n)
    return {
      room: [6, 5], // a protractor marks its angles so far from O
      question: [
        `किरण OA खींचें। चाँदे की मदद से ∠AOB = ${angle}° बनाएँ। कोण के शीर्ष और भुजाओं के नाम लिखें। दोनों किरणों के बीच का बड़ा कोण कितने डिग्री का है?`,
        `Draw the ray OA. Use a protractor to draw ∠AOB = ${angle}°. Name the vertex and the arms of the angle. How large is the bigger angle between the two rays?`,
      ],
      solution: [
        `चाँदे का केंद्र O पर और उसकी शून्य रेखा OA पर रखें। OA वाले शून्य से गिनकर ${angle}° पर B का निशान लगाएँ और किरण OB खींचें। शीर्ष O है और भुजाएँ OA और OB हैं। ${angle}° का कोण न्यून कोण है। पूरा चक्कर 360° का होता है, इसलिए बड़ा कोण 360° − ${angle}° = ${360 - angle}° है। इसे प्रतिवर्ती कोण कहते हैं।`,
        `Put the centre of the protractor on O and its zero line on OA. Count from the zero on OA, mark B at ${angle}° and draw the ray OB. The vertex is O; the arms are OA and OB. The angle of ${angle}° is acute. A full turn is 360°, so the bigger angle is 360° − ${angle}° = ${360 - angle}°. It is called a reflex angle.`,
      ],
    }
  },
]

export const longerArms: ActivityRow = [
  'm6-angle-length-error',
  'reasoning',
  2,
  n => {
    // Grows by 5° for each step of n, so n = 4 gives 50°. The solution repeats this angle
    // unchanged, since doubling the arms affects only their length; computing a doubled value
    // there would contradict the lesson.
    const angle = 30 + 5 * n
    return {
      question: [
        `रवि ने ${angle}° का कोण बनाया। फिर उसने कोण की दोनों भुजाओं को बढ़ाकर 2 गुना लंबा कर दिया। वह कहता है कि अब कोण भी 2 गुना हो गया। क्या वह सही है? रेखाखंड और किरण में एक अंतर भी बताएँ।`,
        `Ravi draws an angle of ${angle}°. Then he makes both arms 2 times as long and says that the angle is now 2 times as large. Is he right? Also give one difference between a line segment and a ray.`,
      ],
      solution: [
        `नहीं। कोण यह बताता है कि एक भुजा से दूसरी भुजा तक कितना घूमना है। भुजाओं की लंबाई से वह नहीं बदलता, इसलिए कोण अब भी ${angle}° का है। रेखाखंड के 2 अंत बिंदु होते हैं। किरण 1 बिंदु से शुरू होती है और दूसरी ओर कभी खत्म नहीं होती।`,
        `No. An angle tells how far you turn from one arm to the other. The length of the arms does not matter, so the angle is still ${angle}°. A line segment has 2 end points. A ray starts at 1 point and never ends on the other side.`,
      ],
    }
  },
]

export const robot: ActivityRow = [
  'm6-turn-journey',
  'word',
  2,
  n => {
    // The two later turns always add up to 90°, so with the first 90° the robot has turned 180°
    // whatever n is. For n = 4 they are 20° and 70°. The fixed "180", "south" and "either
    // direction" in the solution rely on this sum. Both turns are positive only while n lies
    // between 1 and 17.
    const [second, third] = [5 * n, 90 - 5 * n]
    return {
      question: [
        `एक रोबोट का मुँह उत्तर की ओर है। वह घड़ी की सुइयों की दिशा में पहले 90°, फिर ${second}° और फिर ${third}° घूमता है। वह कुल कितना घूमा? अब उसका मुँह किस दिशा में है? फिर से उत्तर की ओर देखने के लिए उसे कम से कम कितना घूमना होगा?`,
        `A robot faces north. It turns clockwise by 90°, then by ${second}° and then by ${third}°. How far does it turn in all? Which way does it face now? What is the smallest turn that makes it face north again?`,
      ],
      solution: [
        `90 + ${second} + ${third} = 180, यानी रोबोट 180° घूमा। यह आधा चक्कर है, इसलिए अब उसका मुँह दक्षिण की ओर है। उत्तर की ओर देखने के लिए उसे फिर आधा चक्कर, यानी 180° घूमना होगा। वह किसी भी ओर घूम सकता है।`,
        `90 + ${second} + ${third} = 180, so the robot turns by 180°. That is half a turn, so it faces south now. To face north again it needs another half turn of 180°, in either direction.`,
      ],
    }
  },
]
