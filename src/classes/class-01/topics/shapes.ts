/*
 * Builds Class 1 questions on shapes, positions and patterns. `shapes`, `position` and `roundLong`
 * hand fixed questions to `identify` with a shared list of choices, so their texts must leave just
 * one choice correct. `repeat` and `shapeCount` instead draw numbers from `r`, build a row of
 * symbols and work out the answer from the same values that drew the row. The word pairs at the
 * top serve as both choices and answers; `symbols` belongs to `repeat`, which takes its wrong
 * answers from it too.
 */
import type { Pair } from '../../../common/text'
import { countFrom, identify, quiz } from '../../kit/frames/junior'
import { numberFound, startWithGivens } from '../../kit/frames/practice'
import { flatNames } from '../../kit/names'
import type { Topic } from '../../kit/topic'

/**
 * The names are bound by position, so this line relies on `flatNames` starting with circle,
 * triangle, square and rectangle. A different order there would attach wrong answers to the
 * questions below without a type error.
 */
const [circle, triangle, square, rectangle] = flatNames

/**
 * Each word has to fit the blank in the `position` sentences in both languages: after "के" in
 * Hindi, and directly before "the" in English.
 */
const inside: Pair = ['अंदर', 'inside']
const outside: Pair = ['बाहर', 'outside']
const above: Pair = ['ऊपर', 'above']
const below: Pair = ['नीचे', 'below']

/**
 * These are the four choices of `roundLong`. Each one is the answer to exactly one of its
 * questions.
 */
const ball: Pair = ['गेंद', 'ball']
const book: Pair = ['किताब', 'book']
const coin: Pair = ['सिक्का', 'coin']
const cylinder: Pair = ['बेलन', 'cylinder']

/**
 * `repeat` picks from this list by index and wraps at 4, so a longer or shorter list needs a
 * change there too. The symbols must differ from one another, because the wrong answers are found
 * by comparing them with the right one.
 */
const symbols = ['●', '▲', '■', '★']

export const shapes: Topic = {
  id: 'g1-shapes',
  name: ['आकृतियाँ पहचानें', 'Name the shape'],
  rule: [
    'त्रिभुज की 3 सीधी भुजाएँ होती हैं। वर्ग की 4 बराबर भुजाएँ और 4 समकोण होते हैं।',
    'A triangle has 3 straight sides. A square has 4 equal sides and 4 right angles.',
  ],
  tip: ['हर भुजा पर उँगली फिराएँ। वृत्त में कोई कोना नहीं मिलेगा।', 'Trace each side with a finger. A circle has no corners.'],
  // A square also fits the definition of a rectangle, and both are among the choices. The tile
  // question therefore asks for the most precise name, and the card question says that the length
  // is greater than the width. Dropping either phrase would leave two defensible answers.
  make: r =>
    identify(
      r,
      [triangle, square, circle, rectangle],
      [
        [
          [
            'एक बोर्ड में तीन सीधी भुजाएँ और तीन कोने हैं। उसकी आकृति क्या है?',
            'A sign has three straight sides and three corners. What shape is it?',
          ],
          triangle,
          ['तीन सीधी भुजाओं वाली बंद आकृति त्रिभुज है।', 'A closed shape with three straight sides is a triangle.'],
        ],
        [
          [
            'एक टाइल की चारों भुजाएँ बराबर हैं और चारों कोण समकोण हैं। उसकी आकृति का सबसे सही नाम क्या है?',
            'What is the most precise name for a tile with four equal sides and four right angles?',
          ],
          square,
          ['चार बराबर भुजाओं और चार समकोणों वाली आकृति वर्ग है।', 'Four equal sides and four right angles make a square.'],
        ],
        [
          ['गोल घड़ी का सामने वाला भाग किस आकृति का होता है?', 'Which shape matches the face of a round clock?'],
          circle,
          [
            'गोल घड़ी का किनारा वृत्त होता है। उसमें कोई कोना नहीं होता।',
            'The edge of a round clock is a circle. It has no corners.',
          ],
        ],
        [
          [
            'एक कार्ड के चारों कोण समकोण हैं। उसकी लंबाई चौड़ाई से अधिक है। उसकी आकृति क्या है?',
            'A card has four right angles. Its length is greater than its width. What shape is it?',
          ],
          rectangle,
          [
            'चार समकोण हों और लंबाई चौड़ाई से अधिक हो, तो आकृति आयत है।',
            'Four right angles with a length greater than the width make a rectangle.',
          ],
        ],
      ],
    ),
}

export const position: Topic = {
  id: 'g1-position',
  name: ['कौन कहाँ है?', 'Where is it?'],
  rule: [
    'ऊपर, नीचे, अंदर, बाहर, पास और दूर जैसे शब्द बताते हैं कि कोई चीज़ कहाँ है।',
    'Words such as above, below, inside, outside, near and far tell where a thing is.',
  ],
  tip: ['मन में दोनों चीज़ों का चित्र बनाएँ, फिर सही शब्द चुनें।', 'Picture both things in your mind, then choose the word.'],
  // There are five questions for four choices, and `inside` is the answer to two of them, so a
  // choice may be used more than once. Each scene settles the place by a stated fact, such as a
  // closed box or the floor under a table, rather than by a picture.
  make: r =>
    identify(
      r,
      [inside, outside, above, below],
      [
        [
          [
            'एक खिलौना बंद डिब्बे में रखा है। खाली जगह भरें: खिलौना डिब्बे के __ है।',
            'A toy lies in a closed box. Fill in the blank: the toy is __ the box.',
          ],
          inside,
          ['बंद डिब्बे में रखी चीज़ डिब्बे के अंदर होती है।', 'A thing in a closed box is inside it.'],
        ],
        [
          [
            'आपने टोकरी से गेंद निकालकर पास में रख दी। खाली जगह भरें: अब गेंद टोकरी के __ है।',
            'You take a ball out of a basket and put it beside the basket. Fill in the blank: now the ball is __ the basket.',
          ],
          outside,
          ['गेंद अब टोकरी में नहीं है, इसलिए वह बाहर है।', 'The ball is no longer in the basket, so it is outside.'],
        ],
        [
          [
            'एक चिड़िया पेड़ की डाल से ज़्यादा ऊँचाई पर उड़ रही है। खाली जगह भरें: चिड़िया डाल के __ है।',
            'A bird flies higher than a branch. Fill in the blank: the bird is __ the branch.',
          ],
          above,
          ['चिड़िया डाल से ज़्यादा ऊँचाई पर है, इसलिए वह ऊपर है।', 'The bird is higher than the branch, so it is above.'],
        ],
        [
          [
            'मेज़ की टाँगों के बीच फ़र्श पर जूते रखे हैं। खाली जगह भरें: जूते मेज़ के __ हैं।',
            'The shoes stand on the floor between the legs of a table. Fill in the blank: the shoes are __ the table.',
          ],
          below,
          ['फ़र्श मेज़ से नीचे है, इसलिए जूते नीचे हैं।', 'The floor is lower than the table, so the shoes are below.'],
        ],
        [
          [
            'चाबी आपकी बंद जेब में है। खाली जगह भरें: चाबी जेब के __ है।',
            'A key lies in your closed pocket. Fill in the blank: the key is __ the pocket.',
          ],
          inside,
          ['जेब में रखी चाबी जेब के अंदर होती है।', 'A key in a pocket is inside it.'],
        ],
      ],
    ),
}

export const roundLong: Topic = {
  id: 'g1-round-long',
  name: ['क्या लुढ़कता है?', 'What rolls?'],
  rule: ['गोल सतह लुढ़कती है। चपटी सतह टिकी रहती है या सरकती है।', 'A round surface rolls. A flat face rests or slides.'],
  tip: ['सोचें कि चीज़ का कौन-सा भाग फ़र्श को छूता है।', 'Think which part of the thing touches the floor.'],
  // Several of these things roll, so each question adds a detail that rules out the others. The
  // ball rolls in any direction, the cylinder just to and fro. A cylinder can also rest on a flat
  // face, so the coin question has to mention money.
  make: r =>
    identify(
      r,
      [ball, book, coin, cylinder],
      [
        [
          [
            'कौन-सी चीज़ हर ओर से गोल है और हर दिशा में लुढ़कती है?',
            'Which thing is round all over and rolls in any direction?',
          ],
          ball,
          ['गेंद हर ओर से गोल है, इसलिए वह हर दिशा में लुढ़कती है।', 'A ball is round all over, so it rolls every way.'],
        ],
        [
          ['हम किस चीज़ के चपटे, चौकोर पन्ने पलटकर पढ़ते हैं?', 'Which thing has flat rectangular pages that you turn to read?'],
          book,
          ['किताब के पन्ने चपटे होते हैं, वे लुढ़कते नहीं।', 'The pages of a book are flat, so they do not roll.'],
        ],
        [
          [
            'इस चीज़ से हम सामान खरीदते हैं। यह गोल किनारे पर लुढ़कती है और चपटी सतह पर टिक जाती है। यह चीज़ क्या है?',
            'Which piece of money rolls on its round edge and rests on its flat face?',
          ],
          coin,
          ['सिक्के का किनारा गोल है और उसकी दोनों सतहें चपटी हैं।', 'A coin has a round edge and two flat faces.'],
        ],
        [
          ['कौन-सी चीज़ लंबी और गोल है और आगे-पीछे लुढ़कती है?', 'Which thing is long and round and rolls to and fro?'],
          cylinder,
          ['बेलन लंबा और गोल है, इसलिए वह आगे-पीछे लुढ़कता है।', 'A cylinder is long and round, so it rolls to and fro.'],
        ],
      ],
    ),
}

export const repeat: Topic = {
  id: 'g1-repeat',
  name: ['आगे क्या आएगा?', 'What comes next?'],
  rule: [
    'जो समूह उसी क्रम में बार-बार आता है, पैटर्न उसी को दोहराता है।',
    'The repeating unit is the group that comes back in the same order.',
  ],
  tip: [
    'पैटर्न को शुरू से बोलें और देखें कि वह कहाँ से दोबारा शुरू होता है।',
    'Say the pattern aloud and hear where it starts again.',
  ],
  make(r) {
    // Adding 1 to 3 and wrapping at 4 reaches each of the other places but never `first` itself,
    // so the unit always has two different symbols. For example, 3 and a draw of 2 give 5 % 4 = 1,
    // which pairs ★ with ▲.
    const first = r(0, 3)
    const second = (first + r(1, 3)) % 4
    // The unit is either A B B or A B. The places are turned into symbols here, so the steps below
    // work on symbols alone.
    const unit = (r(0, 1) ? [first, second, second] : [first, second]).map(place => symbols[place])
    // This is a wish, not the final length. A two-symbol unit needs at least 4 places and gets
    // them from any draw. A three-symbol unit needs 6, so 4 becomes 7 and 5 becomes 8. The row
    // therefore still has 4 to 8 symbols.
    const drawn = r(4, 8)
    // A unit seen only once could go on in another way: after ● ▲ ▲ ● both symbols would be right.
    const length = drawn < 2 * unit.length ? drawn + unit.length : drawn
    // The remainder walks through the unit again and again, and the row may stop in the middle of
    // one. The unit ● ▲ ▲ with length 7 gives ● ▲ ▲ ● ▲ ▲ ●.
    const shown = Array.from({ length }, (_, place) => unit[place % unit.length]).join(' ')
    // Places count from 0, so `length` is the place right after the last symbol shown. In the row
    // of 7 above, 7 % 3 = 1 picks ▲.
    const answer = unit[length % unit.length]
    // All three other symbols become wrong answers. One of them is the unit's other symbol, so
    // knowing which symbols occur is not enough; the order matters.
    return quiz(
      [`${shown} … आगे क्या आएगा?`, `${shown} … Which symbol comes next?`],
      answer,
      symbols.filter(symbol => symbol !== answer),
      [
        `${unit.join(' ')} बार-बार आता है, इसलिए आगे ${answer} आएगा।`,
        `The unit ${unit.join(' ')} repeats, so ${answer} comes next.`,
      ],
    )
  },
}

export const shapeCount: Topic = {
  id: 'c1-shape-count',
  name: ['त्रिभुज गिनें', 'Count the triangles'],
  rule: ['त्रिभुज की तीन सीधी भुजाएँ होती हैं।', 'A triangle has three straight sides.'],
  tip: startWithGivens,
  make(r) {
    // At least one circle is always drawn, so counting every shape in the row gives a wrong result
    // and the triangles really have to be told apart.
    const triangles = r(1, 9)
    const circles = r(1, 5)
    // This local string hides the topic `shapes` inside `make`. The triangles come first and the
    // circles after them: 3 and 2 give △ △ △ ○ ○. The question puts the row on a line of its own.
    const shapes = '△ '.repeat(triangles) + '○ '.repeat(circles)
    // The working counts from 1 up to `triangles`, so its last number is the answer; the circles
    // take no part in it.
    return numberFound(
      [`इन आकृतियों में कितने त्रिभुज हैं?\n${shapes}`, `How many triangles are in these shapes?\n${shapes}`],
      triangles,
      [
        `त्रिभुज की तीन सीधी भुजाएँ होती हैं। केवल त्रिभुज गिनें: ${countFrom(1, triangles)}। त्रिभुजों की कुल संख्या ${triangles} है।`,
        `A triangle has three straight sides. Count only the triangles: ${countFrom(1, triangles)}. The total is ${triangles}.`,
      ],
    )
  },
}
