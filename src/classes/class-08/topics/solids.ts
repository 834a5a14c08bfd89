/*
 * Builds questions about volume, nets and views of solids. The calculated ones choose their
 * numbers so that the answer is whole, and return through numberQuestion with a unit or through
 * nearby. The last topic has no arithmetic: it gives choosing a fixed list of situations to be
 * matched with a view or a net. The explanation for the distance on a net borrows squares from
 * pythagoras.ts, so a change to that helper shows up here too.
 */
import { choosing } from '../../kit/frames/choosing'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { cubicCm } from '../../kit/units'
import { squares } from './pythagoras'

export const cylinder: Topic = {
  id: 'g8-cylinder',
  name: ['बेलन का आयतन', 'volume of cylinder'],
  rule: ['आयतन = πr²h', 'Volume = πr²h'],
  tip: ['पहले आधार का क्षेत्रफल πr² निकालें, फिर ऊँचाई से गुणा करें।', 'Find the base area πr², then multiply by the height.'],
  make(r) {
    const k = r(1, 3)
    const height = r(2, 12)
    // A radius that is a multiple of 7 cancels the 7 in 22/7, which keeps the base area and the
    // volume whole.
    const radius = 7 * k
    // This is (22/7) × radius² with one factor of 7 already divided out. For k = 2 the radius is
    // 14 and the base 22 × 2 × 14 = 616. Computing it this way avoids a rounded fraction.
    const base = 22 * k * radius
    const volume = base * height
    // The wrong values are the base area without the height, the curved surface 2πrh, which
    // shortens to 44 * k * height, and twice the volume. For k = 2 and height = 5 the volume is
    // 3080 and they are 616, 440 and 6160. The height is drawn from 2 upwards because at 1 the
    // base area would equal the volume.
    return numberQuestion(
      [
        `एक बेलन की त्रिज्या ${radius} सेमी और ऊँचाई ${height} सेमी है। π = 22/7 लें। उसका आयतन कितना है?`,
        `A cylinder has a radius of ${radius} cm and a height of ${height} cm. Take π as 22/7. What is its volume?`,
      ],
      volume,
      [base, 44 * k * height, 2 * volume],
      [
        `आधार का क्षेत्रफल (22/7) × ${radius} × ${radius} = ${base} वर्ग सेमी है। इसलिए आयतन ${base} × ${height} = ${volume} घन सेमी है।`,
        `The base area is (22/7) × ${radius} × ${radius} = ${base} square cm. So the volume is ${base} × ${height} = ${volume} cubic cm.`,
      ],
      cubicCm,
    )
  },
}

export const net: Topic = {
  id: 'n8-net',
  name: ['ठोस का जाल और दृश्य', 'Nets and views of solids'],
  rule: [
    'घन के जाल में 6 बराबर वर्ग होते हैं। ऊपर से घनाभ लंबाई × चौड़ाई वाले आयत जैसा दिखता है।',
    "A cube's net consists of 6 equal squares. The top view of a cuboid is a rectangle of length × width.",
  ],
  tip: ['ऊपर से देखने पर ऊँचाई नहीं दिखती।', 'The height is hidden when you look from above.'],
  make(r) {
    // The height c appears in the question but not in the answer, since it can't be seen from
    // above. A block of 4 by 3 by 5 cubes shows 12 unit squares, not 60.
    const { a, b, c } = fourNumbers(r)
    return nearby({
      q: [
        `इकाई घनों से बना एक ठोस घनाभ ${a} घन लंबा, ${b} घन चौड़ा और ${c} घन ऊँचा है। ऊपर से कितने इकाई वर्ग दिखेंगे?`,
        `A solid cuboid made of unit cubes is ${a} cubes long, ${b} cubes wide and ${c} cubes high. How many unit squares are seen from above?`,
      ],
      answer: a * b,
      why: [
        `ऊपर के फलक पर ${a} × ${b} = ${a * b} इकाई वर्ग दिखेंगे।`,
        `The top face shows ${a} × ${b} = ${a * b} unit squares.`,
      ],
    })
  },
}

export const netdistance: Topic = {
  id: 'n8-netdistance',
  name: ['जाल पर सबसे छोटा रास्ता', 'shortest path on the net'],
  rule: [
    'पास-पास के दो फलक खोलकर एक तल में फैलाएँ, तो उन पर सबसे छोटा रास्ता सीधा रेखाखंड होता है।',
    'Unfold two adjacent faces into one plane. The straight segment is then the shortest path across them.',
  ],
  tip: [
    'घनाभ के अलग-अलग जालों पर दूरियाँ निकालें और सबसे छोटी लें।',
    'Compare the distances on different nets of the cuboid and take the least.',
  ],
  // The two offsets are perpendicular on the flat net, so the straight distance is the hypotenuse
  // of a 3-4-5 triangle scaled by a. For a = 3 the offsets are 9 and 12, and 81 + 144 = 225 gives
  // 15. The question fixes one net, so the maker doesn't compare other ways of unfolding the box.
  // The multiples 3a and 4a must match those built into squares.
  make(r) {
    const { a } = fourNumbers(r)
    return nearby({
      q: [
        `एक डिब्बे के खुले जाल पर एक बिंदु दूसरे से ${3 * a} सेमी दाईं ओर और ${4 * a} सेमी ऊपर है। उनके बीच की सीधी दूरी कितने सेमी है?`,
        `On the unfolded net of a box, one point lies ${3 * a} cm to the right of another and ${4 * a} cm above it. How many cm is the straight distance between them?`,
      ],
      answer: 5 * a,
      why: [
        `दोनों दूरियों के वर्ग जोड़ें: ${squares(a)}। इसलिए सीधी दूरी √${25 * a * a} = ${5 * a} सेमी है।`,
        `Add the squares of the two distances: ${squares(a)}. So the straight distance is √${25 * a * a} = ${5 * a} cm.`,
      ],
    })
  },
}

export const views: Topic = {
  id: 'n8-views',
  name: ['ठोस के दृश्य पहचानें', 'Identifying views of solids'],
  rule: [
    'ऊपरी दृश्य ऊपर से, सामने का दृश्य सामने से और बगल का दृश्य बगल से दिखता है। जाल में फलक खुलकर एक तल में फैले होते हैं।',
    'The top view is seen from above, the front view from the front and the side view from one side. A net shows the faces opened out on a plane.',
  ],
  tip: [
    'देखें कि ठोस किसी एक दिशा से दिख रहा है या उसके फलक खोलकर फैलाए गए हैं।',
    'See whether the solid is viewed from one direction or its faces are spread out.',
  ],
  // The first list holds the four possible answers, the second the situations. Each situation
  // consists of its question, the position of the right answer in the first list counted from 0,
  // and a reason. The bus, for example, has 2 and so points to the side view. Reordering the
  // answers without adjusting these positions would make the wrong one count as right. Several
  // situations may share a position, as the camera and the house plan do with 0.
  make: r =>
    choosing(
      r,
      [
        ['ऊपरी दृश्य', 'top view'],
        ['सामने का दृश्य', 'front view'],
        ['बगल का दृश्य', 'side view'],
        ['जाल', 'Net'],
      ],
      [
        [
          [
            'एक बंद डिब्बे के ठीक ऊपर कैमरा लगा है। तस्वीर में कौन-सा दृश्य आएगा?',
            'A camera hangs straight above a closed box. Which view does the picture show?',
          ],
          0,
          ['ऊपर से लंबाई और चौड़ाई दिखती हैं।', 'From above you see the length and the width.'],
        ],
        [
          [
            'किसी ने अलमारी के ठीक सामने खड़े होकर उसके दरवाज़ों का चित्र बनाया। यह कौन-सा दृश्य है?',
            'Someone stands right in front of a cupboard and draws its doors. Which view is this?',
          ],
          1,
          ['चित्र में सामने की चौड़ाई और ऊँचाई हैं।', 'The drawing shows the width and the height of the front.'],
        ],
        [
          [
            'बस को उसकी दाईं ओर से देखने पर लंबाई और ऊँचाई दिखती हैं। यह कौन-सा दृश्य है?',
            'You look at a bus from its right and see its length and height. Which view is this?',
          ],
          2,
          ['बस को बगल से देखा गया है।', 'The bus is seen from its side.'],
        ],
        [
          [
            'डिब्बे के कुछ किनारे काटकर उसके जुड़े हुए छह फलक मेज़ पर फैलाए गए। यह क्या है?',
            'Some edges of a box are cut. Its six faces stay joined and are spread out on a table. What is this?',
          ],
          3,
          ['इसे वापस मोड़ने पर वही ठोस बनता है।', 'Folding it back makes the same solid.'],
        ],
        [
          [
            'घर की छत को सीधे ऊपर से देखकर उसका नक्शा बनाया गया। यह कौन-सा दृश्य है?',
            'A plan of a house is drawn by looking straight down at its roof. Which view is this?',
          ],
          0,
          ['नज़र ऊपर से नीचे की ओर है।', 'You look straight down from above.'],
        ],
      ],
    ),
}
