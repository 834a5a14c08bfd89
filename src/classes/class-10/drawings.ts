import { circle, figure, line, polygon, text, times } from '../kit/draw'
import type { Drawn, QuestionDrawings, QuestionFigureMaker } from '../kit/drawings/reading'
import { rightTriangle } from '../kit/drawings/shapes'

function sector(asked: string): Drawn {
  const [, radius] = /radius (?:is |of )?(\d+) cm/.exec(asked) ?? []
  const [, angle] = /(?:angle is|arc of) (\d+)°/.exec(asked) ?? []
  if (!radius || !angle) return null
  const rim = times(49, place => {
    const at = ((Number(angle) * place) / 48) * (Math.PI / 180)
    return [136 + 48 * Math.cos(at), 65 - 48 * Math.sin(at)] as const
  })
  return figure('त्रिज्या और निर्दिष्ट त्रिज्यखंड', 'Radius and indicated sector', [
    circle(136, 65, 48),
    polygon([[136, 65], ...rim], true),
    text(201, 51, `r = ${radius} cm`),
    text(201, 73, `${angle}°`),
  ])
}

const tangents: QuestionFigureMaker = asked =>
  /PA\s*=/.test(asked) &&
  figure('बाहरी बिंदु से वृत्त पर दो स्पर्श रेखाएँ', 'Two tangents drawn from an external point', [
    circle(114, 65, 42),
    line(224, 65, 130, 26),
    line(224, 65, 130, 104),
    text(226, 67, 'P'),
    text(129, 22, 'A'),
    text(129, 118, 'B'),
  ])

export const questionDrawings: QuestionDrawings = {
  'g10-trig-ratio': rightTriangle,
  'g10-tangents': tangents,
  'g10-sector': sector,
  'g10-arc': sector,
}
