/*
 * Builds a task that derives the distance formula in space by using the Pythagoras theorem twice,
 * and checks it on two points in one plane parallel to the yz-plane.
 */
import type { ActivityRow } from '../../kit/activities'

export const distanceInSpace: ActivityRow = [
  's11-space-distance',
  'reasoning',
  11,
  n => {
    // The multiples of 3, 4 and 5 give a whole distance. Both points have the x-coordinate n, so
    // Δx = 0 and these two differences decide the result. With n = 2 the points are (2, 0, 0) and
    // (2, 6, 8), and AB² = 36 + 64 = 100, so AB = 10.
    const [y, z, distance] = [3 * n, 4 * n, 5 * n]
    return {
      question: [
        `A(${n}, 0, 0) और B(${n}, ${y}, ${z}) के बीच की दूरी निकालें। पाइथागोरस प्रमेय दो बार लगाकर त्रिविमीय दूरी सूत्र समझाएँ। दोनों बिंदु x = अचर रूप के किस तल में हैं?`,
        `Find the distance between A(${n}, 0, 0) and B(${n}, ${y}, ${z}). Explain the distance formula in space by using the Pythagoras theorem twice. In which plane of the form x = constant do both points lie?`,
      ],
      solution: [
        `अंतर Δx = 0, Δy = ${y} और Δz = ${z} हैं। xy-तल में पाइथागोरस प्रमेय से क्षैतिज दूरी का वर्ग Δx² + Δy² है। ऊँचाई Δz इस पर लंब है, इसलिए प्रमेय फिर लगाने पर AB² = Δx² + Δy² + Δz² मिलता है। AB² = 0 + ${y * y} + ${z * z} = ${distance * distance} है, इसलिए AB = ${distance} इकाई है। दोनों बिंदु तल x = ${n} में हैं, जो yz-तल के समांतर है।`,
        `The differences are Δx = 0, Δy = ${y} and Δz = ${z}. By the Pythagoras theorem in the xy-plane, the square of the horizontal distance is Δx² + Δy². The height Δz is perpendicular to it, so using the theorem again gives AB² = Δx² + Δy² + Δz². AB² = 0 + ${y * y} + ${z * z} = ${distance * distance}, so AB = ${distance} units. Both points lie in the plane x = ${n}, which is parallel to the yz-plane.`,
      ],
    }
  },
]
