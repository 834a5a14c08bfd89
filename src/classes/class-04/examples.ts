import type { Concept, Concepts } from '../kit/concepts/concept'
import { linesOfSymmetry } from '../kit/concepts/shapes'

const nets: Concept = (_, question) => {
  const isPyramid = question.includes('pyramid')
  if (!isPyramid && !question.includes('prism')) return []
  const own = Number(/and (\d+) side faces/.exec(question)?.[1])
  const [solidHi, solidEn, bases] = isPyramid ? ['पिरामिड', 'pyramid', 1] : ['प्रिज़्म', 'prism', 2]
  return [3, 4, 5, 6, 7, 8, 9]
    .filter(sides => sides !== own)
    .map(sides => {
      const total = bases + sides
      return {
        question: [
          `एक ${solidHi} के आधार की ${sides} भुजाएँ हैं। उसके जाल में आधार के फलकों की संख्या ${bases} और पार्श्व फलकों की ${sides} है। कुल कितने फलक हैं?`,
          `The base of a ${solidEn} has ${sides} sides. Its net shows ${bases === 1 ? '1 base face' : '2 base faces'} and ${sides} side faces. How many faces does it have altogether?`,
        ],
        answer: total,
        steps: [
          isPyramid
            ? ['पिरामिड का 1 आधार गिनें।', 'Count the 1 base of the pyramid.']
            : ['प्रिज़्म के 2 बराबर आधार गिनें।', 'Count the 2 equal bases of the prism.'],
          [
            `आधार की हर भुजा पर एक पार्श्व फलक होता है, यानी कुल ${sides}।`,
            `There is one side face on each side of the base, which makes ${sides}.`,
          ],
          [
            `कुल फलक ${bases}+${sides}=${total}। जाल खोलने से कोई नया फलक नहीं बनता।`,
            `Altogether there are ${bases}+${sides}=${total} faces. Unfolding a solid makes no new ones.`,
          ],
        ],
      }
    })
}

export const concepts: Concepts = {
  'g4-symmetry': linesOfSymmetry,
  'g4-nets': nets,
}
