/*
 * Draws the figures that go with questions and with written tasks, looked up by id. Question
 * figures read their numbers back out of the question's wording, so a change of wording can leave
 * a question without its figure. Task figures take n and read the same givens as the task texts.
 * Their shapes have fixed coordinates, and only the labels change with n.
 */
import { circle, figure, line, onCircle, polygon, text, times } from '../kit/draw'
import type { Drawn, QuestionDrawings, QuestionFigureMaker } from '../kit/drawings/reading'
import { rightTriangle } from '../kit/drawings/shapes'
import { centred, coordinateAxes, named, type TaskDrawings, triangleABC } from '../kit/drawings/tasks'
import * as given from './givens'

/**
 * Both patterns read the English wording: "radius is 7 cm", "radius of 7 cm" and "radius 7 cm" all
 * match, as do "angle is 60°" and "arc of 60°". A failed match leaves the value undefined, and
 * then null is returned instead of a figure. The circle keeps its size whatever the radius; only
 * the angle changes the shape.
 */
function sector(asked: string): Drawn {
  const [, radius] = /radius (?:is |of )?(\d+) cm/.exec(asked) ?? []
  const [, angle] = /(?:angle is|arc of) (\d+)°/.exec(asked) ?? []
  if (!radius || !angle) return null
  const rim = times(49, place => {
    // 49 points make 48 equal steps, so the last one lies exactly at the given angle. For 90° the
    // middle point, place 24, is at 45°. The sine is subtracted below because y grows downwards on
    // the drawing, which makes the sector open anticlockwise.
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

/**
 * Questions without "PA =" in them get no figure. The centre is 110 from P, so true contact points
 * lie 42²/110 ≈ 16 to the right of the centre, which puts A and B at x = 130.
 */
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

/**
 * Sector and arc questions share one maker, because its angle pattern accepts the wording of both.
 */
export const questionDrawings: QuestionDrawings = {
  'g10-trig-ratio': rightTriangle,
  'g10-tangents': tangents,
  'g10-sector': sector,
  'g10-arc': sector,
}

/** What the tasks on paper give; never what they ask for. */
export const taskDrawings: TaskDrawings = {
  's10-bpt-area-proof': [
    ['त्रिभुज ABC में DE, BC के समानांतर', 'DE parallel to BC in triangle ABC'],
    n => {
      // DE is drawn two fifths of the way down from A: 15 + 0.4 × 93 = 52.2, with ends at x = 105
      // and x = 195. Moving a corner means working out these ends again, or they leave the sides.
      // EC stays unlabelled, since the task asks for it.
      const { ad, db, ae } = given.cutSides(n)
      return [
        ...triangleABC([145, 15], [45, 108], [270, 108]),
        line(105, 52.2, 195, 52.2),
        ...named({ D: [92, 49], E: [197, 49] }),
        text(107, 31, ad),
        text(52, 76, db),
        text(180, 31, ae),
      ]
    },
  ],
  's10-similarity-shadow': [
    ['दो खड़े पिंड और एक दिशा में सूर्य किरणें', 'Two upright objects with parallel sunlight rays'],
    n => {
      // Both triangles are drawn with height to shadow as 1 to 2, 20 by 40 and 60 by 120, so their
      // sloping sides are parallel like the sun's rays.
      const { pole, ofPole, ofTree } = given.shadows(n)
      return [
        line(15, 110, 290, 110),
        polygon([
          [25, 110],
          [25, 90],
          [65, 110],
        ]),
        polygon([
          [145, 110],
          [145, 50],
          [265, 110],
        ]),
        text(17, 84, `${pole} m`),
        text(34, 124, `${ofPole} m`),
        text(185, 124, `${ofTree} m`),
        text(132, 84, 'h'),
      ]
    },
  ],
  's10-coordinate-midsegment': [
    ['निर्दिष्ट त्रिभुज; मध्यबिंदु विद्यार्थी जोड़े', 'Given triangle; the learner adds its midpoints'],
    n => {
      const leg = given.legs(n)
      return [
        ...coordinateAxes(60, 108),
        polygon([
          [60, 108],
          [150, 108],
          [60, 18],
        ]),
        text(41, 120, 'A'),
        text(150, 121, `B(${leg},0)`),
        text(80, 28, `C(0,${leg})`),
      ]
    },
  ],
  's10-tower-two-positions': [
    ['मीनार, 30 और 60 डिग्री उन्नयन और दिए बिंदुओं की दूरी', 'Tower with 30- and 60-degree sight lines and given separation'],
    n => [
      line(45, 112, 270, 112),
      line(250, 112, 250, 27),
      line(102.78, 112, 250, 27),
      line(200.93, 112, 250, 27),
      ...named({ T: [252, 24], B: [253, 125], P: [95, 125], Q: [196, 125] }),
      text(133, 109, '30°'),
      text(216, 109, '60°'),
      text(141, 126, `${given.between(n)} m`),
    ],
  ],
  's10-equal-tangents-proof': [
    ['वृत्त और बाहरी P से दो स्पर्शरेखाएँ', 'Circle and two tangents from external point P'],
    n => {
      // The lines form a true 45, 60, 75 right triangle: A is 27 across and 36 up from the centre,
      // so it lies on the circle and OA meets PA at a right angle.
      const { op, radius } = given.tangents(n)
      return [
        circle(105, 65, 45),
        line(105, 65, 180, 65),
        line(180, 65, 132, 29),
        line(180, 65, 132, 101),
        line(105, 65, 132, 29),
        line(105, 65, 132, 101),
        ...named({ O: [91, 68], P: [184, 69], A: [131, 23], B: [137, 111] }),
        // Beside the circle: within it, this length would look like the radius.
        line(105, 119, 180, 119),
        ...[105, 180].map(end => line(end, 115, end, 123)),
        text(187, 123, op),
        text(99, 42, radius),
      ]
    },
  ],
  's10-quarter-annulus': [
    ['एक चौथाई वलय की दोनों चाप और सीधी सीमाएँ', 'Both arcs and straight edges of a quarter annulus'],
    n => {
      const { outer, inner } = given.quarterRing(n)
      // 31 points make 30 steps of 1/120, together the 0.25 of a quarter turn. The inner arc is
      // reversed so that it starts beside the end of the outer one; otherwise the outline would
      // cross itself.
      const arc = (radius: number) => times(31, place => onCircle(100, 110, radius, 0.25 - place / 120))
      return [
        polygon([...arc(85), ...arc(42.5).reverse()]),
        line(100, 110, 142.5, 110),
        line(100, 110, 100, 67.5),
        text(90, 123, 'O'),
        // The whole edge, not the width of the ring.
        line(84, 25, 84, 110),
        ...[25, 110].map(end => line(80, end, 88, end)),
        centred(58, 71, `${outer} m`),
        centred(121, 123, `${inner} m`),
      ]
    },
  ],
}
