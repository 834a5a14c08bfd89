/*
 * Reads the starting direction, the number of turns and the side from an English question, then
 * makes examples that change only the number. A question in other words yields no examples.
 */
import { counted } from '../../../common/text'
import { directional } from '../names'
import type { Concept } from './concept'

const asked = /facing (north|east|south|west).*?Make (\d+) quarter-turns to the (right|left)/is

/** Quarter-turns from the same direction to the same side, in other numbers. */
export const turns: Concept = (_, question) => {
  const [, from, own, side] = asked.exec(question) ?? []
  if (!from) return []
  const start = directional.findIndex(([, en]) => en === from.toLowerCase())
  // A left turn counts as three right turns, which keeps the index from going negative. This needs
  // `directional` in clockwise order.
  const [sideHi, step] = side.toLowerCase() === 'right' ? ['दाईं', 1] : ['बाईं', 3]
  const [startHi, startEn] = directional[start]
  // Leaving out the question's own number keeps its answer from being given away.
  return [1, 2, 3, 4, 5, 6, 7]
    .filter(count => count !== Number(own))
    .map(count => {
      // Holds the direction after each turn. From index 1, three left turns give 0, 3, 2.
      const walk = Array.from({ length: count }, (_, turn) => directional[(start + step * (turn + 1)) % 4])
      const [endHi, endEn] = walk[count - 1]
      return {
        question: [
          `${startHi} की ओर मुँह करें। ${sideHi} ओर ${count} बार चौथाई चक्कर घूमें। अंत में आपका मुँह किस दिशा में है?`,
          `Face ${startEn}. Make ${counted(count, 'quarter-turn', 'quarter-turns')} to the ${side.toLowerCase()}. Which direction do you face at the end?`,
        ],
        answer: [endHi, endEn],
        steps: [
          [
            'हर चौथाई चक्कर 90° का होता है। चार चौथाई चक्करों के बाद आपका मुँह फिर पहली दिशा में होता है।',
            'Each quarter-turn is 90°. After four of them you face the starting direction again.',
          ],
          [walk.map(([hi]) => hi).join(' → '), walk.map(([, en]) => en).join(' → ')],
          [`इनमें आखिरी दिशा ${endHi} है।`, `The last of these directions is ${endEn}.`],
        ],
      }
    })
}
