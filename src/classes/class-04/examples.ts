/*
 * Supplies further worked examples for two topics, looked up by topic id. Symmetry uses a shared
 * concept, while nets reads the question on screen and builds face-counting examples about the
 * same kind of solid.
 */
import type { Concept, Concepts } from '../kit/concepts/concept'
import { linesOfSymmetry } from '../kit/concepts/shapes'

/**
 * Returns an empty list when the question names neither a pyramid nor a prism.
 */
const nets: Concept = (_, question) => {
  const isPyramid = question.includes('pyramid')
  if (!isPyramid && !question.includes('prism')) return []
  // The side count of the question itself, left out below so that its answer is not given away. If
  // the phrase is missing this is NaN, which equals no number, so all seven examples stay.
  const own = Number(/and (\d+) side faces/.exec(question)?.[1])
  const [solidHi, solidEn, bases] = isPyramid ? ['पिरामिड', 'pyramid', 1] : ['प्रिज़्म', 'prism', 2]
  return [3, 4, 5, 6, 7, 8, 9]
    .filter(sides => sides !== own)
    .map(sides => {
      // A prism with 5 sides gives 2 + 5 = 7 faces, a pyramid 1 + 5 = 6.
      const total = bases + sides
      return {
        question: [
          `एक ${solidHi} के आधार की ${sides} भुजाएँ हैं। उसके जाल में ${bases} आधार फलक और ${sides} पार्श्व फलक हैं। कुल कितने फलक हैं?`,
          `The base of a ${solidEn} has ${sides} sides. Its net shows ${bases === 1 ? '1 base face' : '2 base faces'} and ${sides} side faces. How many faces does it have altogether?`,
        ],
        answer: total,
        steps: [
          isPyramid
            ? ['पिरामिड का 1 आधार गिनें।', 'Count the 1 base of the pyramid.']
            : ['प्रिज़्म के 2 बराबर आधार गिनें।', 'Count the 2 equal bases of the prism.'],
          [
            `आधार की हर भुजा पर एक पार्श्व फलक होता है, यानी कुल ${sides}।`,
            `Each side of the base has one side face, which makes ${sides}.`,
          ],
          [
            `कुल ${bases}+${sides}=${total} फलक हैं। ठोस को खोलने से कोई नया फलक नहीं बनता।`,
            `Altogether there are ${bases}+${sides}=${total} faces. Unfolding the solid makes no new ones.`,
          ],
        ],
      }
    })
}

export const concepts: Concepts = {
  'g4-symmetry': linesOfSymmetry,
  'g4-nets': nets,
}
