/*
 * Builds geometry exercises from small random numbers: faces of a net, angle types, radius and
 * diameter, moves on a grid, symmetry lines and reflections. Each exported topic pairs fixed Hindi
 * and English texts with a make function that receives the random source, draws its numbers first,
 * derives the answer from them and hands question, answer and working to a quiz frame. The two
 * tables of solids and angles at the top feed the first two topics. The topics keep no state
 * between calls, and two of them pass an imported function as make instead of defining one.
 */
import { pick, type RandomInt } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { nquiz, quiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { angleClasses } from '../../kit/names'
import { circleDiameter, lineSym } from '../../kit/shapes'
import type { Exercise, Topic } from '../../kit/topic'

/** The faces of a solid. Worked examples read its English name and numbers from the question. */
const faceCounts: readonly (readonly [solid: Pair, bases: number, sides: number])[] = [
  [['त्रिभुजाकार प्रिज़्म', 'triangular prism'], 2, 3],
  [['चतुर्भुजाकार प्रिज़्म', 'prism with a four-sided base'], 2, 4],
  [['पंचभुजाकार प्रिज़्म', 'pentagonal prism'], 2, 5],
  [['चतुर्भुजाकार पिरामिड', 'pyramid with a four-sided base'], 1, 4],
  [['त्रिभुजाकार पिरामिड', 'triangular pyramid'], 1, 3],
  [['पंचभुजाकार पिरामिड', 'pentagonal pyramid'], 1, 5],
]

/** Angles by size, each with the place of its class. */
const angles = [[20, 30, 45, 60, 75], [90], [100, 120, 135, 150, 170], [180]].flatMap((sizes, place) =>
  sizes.map(size => ({ size, place })),
)

/** In the order of the angle classes. */
const angleReasons: readonly Pair[] = [
  ['यह समकोण (90°) से छोटा है। इसलिए यह न्यून कोण है।', 'It is smaller than a right angle (90°). So it is an acute angle.'],
  [
    'यह पूरे चक्कर का ठीक एक चौथाई है। इसलिए यह समकोण है।',
    'It is exactly a quarter of a full turn. So it is a right angle.',
  ],
  [
    'यह समकोण से बड़ा और सरल कोण (180°) से छोटा है। इसलिए यह अधिक कोण है।',
    'It is larger than a right angle and smaller than a straight angle (180°). So it is an obtuse angle.',
  ],
  [
    'इसकी दोनों किरणें उलटी दिशाओं में जाकर एक सीधी रेखा बनाती हैं। इसलिए यह सरल कोण है।',
    'Its two rays go in opposite directions and form a straight line. So it is a straight angle.',
  ],
]

/**
 * One draw decides everything: place selects the class name from angleClasses and the explanation
 * from angleReasons, so the groups in angles and both lists must stay in the same order. For
 * example, 120 sits in the third group, so place is 2 and the working is the obtuse-angle text.
 * Reordering one list alone would give a wrong answer with a mismatched reason.
 */
function angleType(r: RandomInt): Exercise {
  const { size, place } = pick(r, angles)
  const answer = angleClasses[place]
  // The wrong options are the other classes. The strict comparison drops the right one because
  // answer was read from this same array.
  return quiz(
    [`एक कोण ${size}° का है। यह किस प्रकार का कोण है?`, `An angle measures ${size}°. What type of angle is it?`],
    answer,
    angleClasses.filter(angle => angle !== answer),
    angleReasons[place],
  )
}

/**
 * Asks for the total number of faces, giving base and side faces separately so that the pupil has
 * to add them.
 */
export const nets: Topic = {
  id: 'g4-nets',
  name: ['ठोस का जाल', 'The net of a solid'],
  rule: [
    'ठोस को खोलकर चपटा फैलाने से उसका जाल बनता है। जाल में हर फलक एक बार दिखता है।',
    'A net is a solid unfolded and laid flat. It shows every face once.',
  ],
  tip: ['पहले आधार गिनें, फिर पार्श्व फलक, यानी बगल के फलक।', 'Count the bases first, then the side faces.'],
  make(r) {
    // The first element of the row is itself a pair, so it is split into its Hindi and English
    // names here, one for each language of the question.
    const [[solidHi, solidEn], bases, sides] = pick(r, faceCounts)
    // Prisms have two bases and pyramids one: a pentagonal prism gives 2 + 5 = 7, a triangular
    // pyramid 1 + 3 = 4.
    const faces = bases + sides
    // Since worked examples read the solid's name and numbers from the English question, a change
    // to its wording or to the order of its numbers affects them too.
    return nquiz(
      [
        `एक ${solidHi} में ${bases} आधार फलक और ${sides} पार्श्व फलक हैं। उसके जाल में कुल कितने फलक दिखते हैं?`,
        `A ${solidEn} has ${bases} base face(s) and ${sides} side faces. How many faces does its net show?`,
      ],
      faces,
      [
        `आधार भी फलक होता है। ${bases} + ${sides} = ${faces} फलक।`,
        `Every base is a face too. So ${bases} + ${sides} = ${faces} faces.`,
      ],
    )
  },
}

/**
 * The limits in the rule are strict, and the table of sizes respects them: the largest acute size
 * is 75, the smallest obtuse one is 100, and 90 and 180 stand alone in their groups. No size goes
 * beyond 180, for which there is no reason text.
 */
export const angleTypes: Topic = {
  id: 'g4-angles',
  name: ['कोण के प्रकार', 'Types of angles'],
  rule: [
    'न्यून कोण 90° से छोटा और समकोण ठीक 90° का होता है। अधिक कोण 90° से बड़ा और 180° से छोटा होता है। सरल कोण 180° का होता है।',
    'An acute angle is less than 90° and a right angle is exactly 90°. An obtuse angle is more than 90° and less than 180°. A straight angle is 180°.',
  ],
  tip: [
    'किताब का कोना समकोण होता है, कोण की तुलना उसी से करें।',
    'The corner of a book is a right angle, so compare the angle with it.',
  ],
  make: angleType,
}

/**
 * Holds the wording alone; the exercise itself comes from circleDiameter, which is called with the
 * random source like any other make.
 */
export const circle: Topic = {
  id: 'g4-circle',
  name: ['त्रिज्या और व्यास', 'Radius and diameter'],
  rule: [
    'व्यास = 2 × त्रिज्या। वृत्त का हर बिंदु केंद्र से बराबर दूरी पर होता है।',
    'Diameter = 2 × radius. Every point of a circle is equally far from its centre.',
  ],
  tip: [
    'व्यास केंद्र से होकर जाता है, इसलिए उसमें दो त्रिज्याएँ होती हैं।',
    'A diameter passes through the centre, so it is two radii long.',
  ],
  make: circleDiameter,
}

/**
 * Positions are written as (row, column) throughout, with rows counted downwards, so moving down
 * raises the first number and moving right the second.
 */
export const grid: Topic = {
  id: 'g4-grid',
  name: ['पंक्ति और स्तंभ', 'Rows and columns'],
  rule: [
    'नीचे जाने पर पंक्ति का क्रमांक बढ़ता है। दाईं ओर जाने पर स्तंभ का क्रमांक बढ़ता है।',
    'Going down adds to the row number. Going right adds to the column number.',
  ],
  tip: ['पहले नई पंक्ति निकालें, फिर नया स्तंभ।', 'Find the new row first, then the new column.'],
  make(r) {
    const row = r(1, 4)
    const column = r(1, 4)
    // Both moves are at least 1. With a move of 0, one of the wrong options below would equal the
    // right answer.
    const down = r(1, 3)
    const right = r(1, 3)
    const newRow = row + down
    const newColumn = column + right
    const answer = `(${newRow}, ${newColumn})`
    // Each wrong option leaves out part of the move: only right, only down, or no move at all.
    // From (2, 3), going 1 down and 2 right gives (3, 5), against (2, 5), (3, 3) and (2, 3).
    return quiz(
      [
        `पंक्तियाँ ऊपर से और स्तंभ बाईं ओर से गिनें। एक गोटी पंक्ति ${row}, स्तंभ ${column} में है। उसे ${counted(down, 'खाना', 'खाने')} नीचे और ${counted(right, 'खाना', 'खाने')} दाईं ओर चलाएँ। अब वह किस (पंक्ति, स्तंभ) में है?`,
        `Count rows from the top and columns from the left. A counter is in row ${row}, column ${column}. Move it square by square: ${down} down and ${right} right. In which (row, column) is it now?`,
      ],
      answer,
      [`(${row}, ${newColumn})`, `(${newRow}, ${column})`, `(${row}, ${column})`],
      [
        `पंक्ति: ${row} + ${down} = ${newRow}। स्तंभ: ${column} + ${right} = ${newColumn}। अब गोटी ${answer} में है।`,
        `Row: ${row} + ${down} = ${newRow}. Column: ${column} + ${right} = ${newColumn}. The counter is now in ${answer}.`,
      ],
    )
  },
}

/**
 * As with the circle, make is an imported function, so a change to the questions belongs in
 * lineSym and a change to rule or tip belongs here.
 */
export const symmetry: Topic = {
  id: 'g4-symmetry',
  name: ['सममिति रेखाएँ', 'Lines of symmetry'],
  rule: [
    'सममिति रेखा पर मोड़ने से आकृति के दोनों भाग एक-दूसरे को पूरा ढक लेते हैं।',
    'Fold a shape along a line of symmetry and the two halves match exactly.',
  ],
  tip: ['मन में आकृति को मोड़ें और देखें कि कौन-से कोने आपस में मिलते हैं।', 'Fold the shape in your mind and see which corners meet.'],
  make: lineSym,
}

/**
 * Without diagonal moves a step changes either the distance to the right or the distance up, so
 * the shortest way has right + up steps whatever the order of the turns.
 */
export const gridRoute: Topic = {
  id: 'c4-grid-route',
  name: ['नक्शे के खानों पर रास्ता', 'A way along the squares'],
  rule: [
    'बिना तिरछे चले कुल कदम = दाईं ओर के कदम + ऊपर के कदम',
    'Without diagonal moves: steps in all = steps right + steps up',
  ],
  tip: startWithGivens,
  make(r) {
    // Starting both ranges at 1 means school is never straight along one row or column, so there
    // are always two numbers to add, such as 4 + 3 = 7.
    const right = r(1, 9)
    const up = r(1, 9)
    return numberFound(
      [
        `चौखाने वाले नक्शे पर स्कूल घर से ${counted(right, 'खाना', 'खाने')} दाईं ओर और ${counted(up, 'खाना', 'खाने')} ऊपर है। हर कदम में आप एक खाना आगे बढ़ते हैं, पर तिरछा नहीं चलते। स्कूल तक कितने कदम लगेंगे?`,
        `On a grid map, school is ${right} squares to the right of home and ${up} squares up. Each step takes you to the next square, never diagonally. How many steps is it to school?`,
      ],
      right + up,
      [
        `दाईं ओर के और ऊपर के कदम जोड़ें: ${right} + ${up} = ${right + up}।`,
        `Add the steps to the right and the steps up: ${right} + ${up} = ${right + up}.`,
      ],
    )
  },
}

/**
 * The two equal distances lie on opposite sides of the line, so the gap between point and
 * reflection is twice the given distance.
 */
export const reflection: Topic = {
  id: 'c4-reflection',
  name: ['बिंदु और उसका प्रतिबिंब', 'A point and its reflection'],
  rule: [
    'बिंदु और उसका प्रतिबिंब दर्पण रेखा से बराबर दूरी पर होते हैं।',
    'A point and its reflection are equally far from the mirror line.',
  ],
  tip: startWithGivens,
  make(r) {
    // A distance of 0 would put the point on the mirror line, where it coincides with its
    // reflection. A distance of 7 gives 7 + 7 = 14.
    const away = r(1, 12)
    return numberFound(
      [
        `एक बिंदु दर्पण रेखा से ${away} सेमी दूर है। उसका प्रतिबिंब रेखा की दूसरी ओर है। बिंदु और प्रतिबिंब के बीच कितने सेमी की दूरी है?`,
        `A point is ${away} cm from a mirror line. Its reflection lies on the other side. How many centimetres apart are the point and its reflection?`,
      ],
      2 * away,
      [
        `प्रतिबिंब भी रेखा से ${away} सेमी दूर है। दोनों दूरियाँ जोड़ें: ${away} + ${away} = ${2 * away}।`,
        `The reflection is ${away} cm from the line too. Add both distances: ${away} + ${away} = ${2 * away}.`,
      ],
    )
  },
}
