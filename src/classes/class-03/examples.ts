/*
 * Supplies worked examples by question id. Solids and turns come from shared concepts, while the
 * corner examples are built here from the shape named in the question.
 */
import { type Concept, type Concepts, six } from '../kit/concepts/concept'
import { solidModels } from '../kit/concepts/shapes'
import { turns } from '../kit/concepts/turns'

const polygons = [
  ['त्रिभुज', 'triangle', 3],
  ['चतुर्भुज', 'quadrilateral', 4],
  ['पंचभुज', 'pentagon', 5],
  ['षट्भुज', 'hexagon', 6],
] as const

/**
 * Finds the shape through the English phrase "each a triangle" and the like; a question naming
 * none of the listed shapes gets an empty list.
 */
const corners: Concept = (_, question) => {
  const polygon = polygons.find(([, en]) => question.includes(`each a ${en}`))
  if (!polygon) return []
  const [hi, en, each] = polygon
  return six(place => {
    // Adding 5 keeps the counts varied by place: place 0 means 5 shapes, so 5×3=15 corners for
    // triangles.
    const count = place + 5
    const total = count * each
    return {
      question: [
        `${count} अलग-अलग आकृतियाँ बनाएँ। हर आकृति ${hi} हो और किसी का कोना दूसरी से जुड़ा न हो। कुल कितने कोने होंगे?`,
        `Draw ${count} separate shapes, each a ${en}, with no shared corners. How many corners are there altogether?`,
      ],
      answer: total,
      steps: [
        [`एक ${hi} में ${each} कोने होते हैं।`, `One ${en} has ${each} corners.`],
        [
          `${count} आकृतियों में ${count}×${each}=${total} कोने हैं।`,
          `The ${count} shapes have ${count}×${each}=${total} corners.`,
        ],
        [
          `कोई कोना साझा नहीं है, इसलिए सभी ${total} कोने गिने जाते हैं।`,
          `No corner is shared, so all ${total} of them count.`,
        ],
      ],
    }
  })
}

export const concepts: Concepts = {
  'g3-toys': solidModels,
  'g3-flat': corners,
  'g3-directions': turns,
}
