/*
 * Makes a task on the volume of a cone standing on a cylinder of the same radius. The two volumes
 * are computed as factors of π and added, and the answer is the factor k of the total.
 */
import { num } from '../../kit/frames/senior'
import type { Topic } from '../../kit/topic'

export const composite: Topic = {
  id: 'g10-composite',
  name: ['ठोसों के संयोजन का आयतन', 'volume of combined solid'],
  rule: [
    'समान त्रिज्या r वाले बेलन और शंकु के लिए V = πr²h₁ + πr²h₂/3।',
    'For a cylinder and cone with common radius r, V = πr²h₁ + πr²h₂/3.',
  ],
  tip: ['जो भाग एक-दूसरे के अंदर नहीं हैं, उनके आयतन जोड़ें।', 'Add the volumes of parts that do not lie inside one another.'],
  make(r) {
    const radius = r(2, 6)
    const height = r(3, 10)
    // A multiple of 3 cancels the third in the cone's volume, so k stays whole whatever the
    // radius.
    const coneHeight = 3 * r(1, 4)
    const square = radius * radius
    // Both values leave out π; the texts put it back. Radius 2, height 5 and cone height 6 give 4
    // × 5 = 20 and 4 × 6 ÷ 3 = 8, so k = 28. The further value square * (height + coneHeight) is
    // 44, the result when the third is forgotten.
    const [cylinder, cone] = [square * height, (square * coneHeight) / 3]
    const volume = cylinder + cone
    return num(
      [
        `एक बेलन के ऊपर उसी त्रिज्या का शंकु रखा है। त्रिज्या ${radius} सेमी, बेलन की ऊँचाई ${height} सेमी और शंकु की ऊँचाई ${coneHeight} सेमी है। दोनों का कुल आयतन kπ सेमी³ है। k का मान कितना है?`,
        `A cone stands on a cylinder of the same radius, ${radius} cm. The cylinder is ${height} cm high and the cone ${coneHeight} cm. Their combined volume is kπ cm³. Find the value of k.`,
      ],
      volume,
      [
        `बेलन का आयतन = π × ${radius}² × ${height} = ${cylinder}π सेमी³। शंकु का आयतन = π × ${radius}² × ${coneHeight} ÷ 3 = ${cone}π सेमी³। कुल आयतन = ${cylinder}π + ${cone}π = ${volume}π सेमी³, इसलिए k = ${volume}।`,
        `The volume of the cylinder = π × ${radius}² × ${height} = ${cylinder}π cm³. The volume of the cone = π × ${radius}² × ${coneHeight} ÷ 3 = ${cone}π cm³. Together they have ${cylinder}π + ${cone}π = ${volume}π cm³, so k = ${volume}.`,
      ],
      [square * (height + coneHeight), cylinder, cone],
    )
  },
}
