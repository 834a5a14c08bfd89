/*
 * Makes exercises on solids, corners of polygons, quarter-turns and mirror images. Two topics pass
 * a shared function as their `make`, so that function receives `r` directly. The other two draw
 * small numbers here, compute the answer and give it to `nquiz` with a worked explanation but no
 * wrong options of their own.
 */
import { pick } from '../../../common/random'
import { counted, type Pair } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import { solids, turnQuestion } from '../../kit/shapes'
import type { Topic } from '../../kit/topic'

/**
 * The corner count is the factor in the answer of `flat`, so it must fit the name beside it. The
 * English texts put "a" before the name, which suits these four; a name that starts with a vowel
 * sound would need other wording.
 */
const polygons: readonly (readonly [name: Pair, corners: number])[] = [
  [['त्रिभुज', 'triangle'], 3],
  [['चतुर्भुज', 'quadrilateral'], 4],
  [['पंचभुज', 'pentagon'], 5],
  [['षट्भुज', 'hexagon'], 6],
]

export const toys: Topic = {
  id: 'g3-toys',
  name: ['खिलौनों की आकृतियाँ', 'Shapes of toys'],
  rule: [
    'घन के 6 फलक बराबर वर्ग होते हैं। घनाभ के 6 फलक आयत होते हैं।',
    'A cube has 6 equal square faces. A cuboid has 6 rectangular faces.',
  ],
  tip: ['ऐसा कोई खिलौना सोचें और उसके फलक और कोने गिनें।', 'Think of such a toy and count its faces and corners.'],
  make: solids,
}

export const flat: Topic = {
  id: 'g3-flat',
  name: ['आकृतियों के कोने', 'Corners of shapes'],
  rule: [
    'बंद बहुभुज की हर भुजा पास के दो कोनों को जोड़ती है। इसलिए जितनी भुजाएँ, उतने कोने।',
    'Each side of a closed polygon joins two neighbouring corners. So there are as many corners as sides.',
  ],
  tip: ['पहले एक आकृति के कोने गिनें।', 'Count the corners of one shape first.'],
  make(r) {
    // The row is unpacked in one go into the Hindi name, the English name and the number of
    // corners.
    const [[name, nameEn], corners] = pick(r, polygons)
    const count = r(1, 4)
    // From 1 × 3 = 3 up to 4 × 6 = 24. Three hexagons give 3 × 6 = 18. For a single shape the
    // explanation just states its corners, as there is nothing to multiply.
    const total = count * corners
    return nquiz(
      [
        `कागज़ पर ${counted(count, `${name} बना है`, `अलग-अलग ${name} बने हैं`)}। कुल कितने कोने हैं?`,
        `Count the corners on ${count} separate shapes, each a ${nameEn}. How many corners are there altogether?`,
      ],
      total,
      count === 1
        ? [`${name} में ${corners} कोने होते हैं।`, `A ${nameEn} has ${corners} corners.`]
        : [
            `हर ${name} में ${corners} कोने होते हैं। ${count} × ${corners} = ${total} कोने।`,
            `Each ${nameEn} has ${corners} corners. So ${count} × ${corners} = ${total} corners.`,
          ],
    )
  },
}

export const directions: Topic = {
  id: 'g3-directions',
  name: ['चौथाई चक्कर और दिशाएँ', 'Quarter-turns and directions'],
  rule: [
    'उत्तर से दाईं ओर चौथाई चक्कर घूमने पर पूर्व आता है। इसी तरह आगे दक्षिण और फिर पश्चिम आता है।',
    'A quarter-turn to the right from north points east. The next quarter-turns point south and then west.',
  ],
  tip: ['खड़े हो जाएँ और खुद घूमकर देखें।', 'Stand up and make the turns yourself.'],
  make: turnQuestion,
}

export const mirror: Topic = {
  id: 'g3-mirror',
  name: ['दर्पण में बिंदु', 'A point in the mirror'],
  rule: [
    'बिंदु और उसका प्रतिबिंब दर्पण रेखा के दोनों ओर बराबर दूरी पर होते हैं।',
    'A point and its mirror image are equally far from the mirror line, on opposite sides.',
  ],
  tip: [
    'बिंदु से रेखा तक खाने गिनें, फिर रेखा के दूसरी ओर उतने ही खाने गिनें।',
    'Count the squares from the point to the line, then count as many on the other side.',
  ],
  make(r) {
    // The drawn distance is itself the answer, since a reflection keeps it: 5 squares to the left
    // becomes 5 to the right. It starts at 1 because a point on the line would have no side.
    const distance = r(1, 8)
    const squares = counted(distance, 'खाना', 'खाने')
    const squaresEn = counted(distance, 'square', 'squares')
    return nquiz(
      [
        `एक बिंदु दर्पण रेखा से ${squares} बाईं ओर है। उसका प्रतिबिंब रेखा से कितने खाने दाईं ओर बनेगा?`,
        `A point is ${distance} squares to the left of a mirror line. How many squares to the right of the line is its reflection?`,
      ],
      distance,
      [
        `दर्पण में दूरी नहीं बदलती। बिंदु ${squares} बाईं ओर है, इसलिए प्रतिबिंब ${squares} दाईं ओर है।`,
        `A mirror keeps the distance. The point is ${squaresEn} to the left, so its reflection is ${squaresEn} to the right.`,
      ],
      ['खाने', 'squares'],
    )
  },
}
