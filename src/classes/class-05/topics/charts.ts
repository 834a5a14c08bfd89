/*
 * Makes questions on reading two kinds of chart, where a count of pictures or squares is turned
 * into a quantity by its scale. Each make draws the counts and the scale, multiplies, and writes
 * both numbers into the question, so it can be solved without a picture. The drawings for these
 * topics read the counts back from the English sentence, which ties its wording to their patterns.
 */
import { pick } from '../../../common/random'
import { counted } from '../../../common/text'
import { nquiz } from '../../kit/frames/junior'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'
import { parcels } from '../../kit/units'

export const pictograph: Topic = {
  id: 'g5-pictograph',
  name: ['चित्रलेख', 'Pictographs'],
  rule: [
    'वस्तुओं की संख्या = चित्रों की संख्या × एक चित्र का मान',
    'Number of objects = Number of pictures × Value of one picture',
  ],
  tip: ['संकेत से पता चलता है कि एक चित्र कितनी वस्तुओं के लिए है।', 'The key tells how many objects one picture stands for.'],
  // Starting at 3 pictures keeps the slip of adding apart from the answer, since 2 + 2 and 2 × 2
  // would be the same. For 6 pictures at 5 parcels the answer is 30 and the slips are 11, 6 and
  // 35.
  make(r) {
    const pictures = r(3, 8)
    const scale = pick(r, [2, 4, 5, 10])
    const all = pictures * scale
    return numberQuestion(
      [
        `एक चित्रलेख में एक चित्र का मतलब ${scale} पार्सल है। आज के सामने ${pictures} चित्र बने हैं। आज कितने पार्सल आए?`,
        `A pictograph uses one picture for ${scale} parcels. Today it shows ${pictures} pictures. How many parcels arrived?`,
      ],
      all,
      [pictures + scale, pictures, (pictures + 1) * scale],
      [
        `${pictures} चित्र हैं और हर चित्र का मतलब ${scale} पार्सल है। इसलिए आज ${pictures} × ${scale} = ${all} पार्सल आए।`,
        `There are ${pictures} pictures, and each stands for ${scale} parcels. So ${pictures} × ${scale} = ${all} parcels arrived.`,
      ],
      parcels,
    )
  },
}

export const bars: Topic = {
  id: 'g5-bars',
  name: ['दंड आलेख पढ़ें', 'Read a bar graph'],
  rule: [
    'दंड के खानों की संख्या × एक खाने का मान = दंड का मान। दो दंडों की ऊँचाई का अंतर उनके मानों का अंतर दिखाता है।',
    'Squares in the bar × value of one square = amount. The difference of two bars shows the difference of the amounts.',
  ],
  tip: [
    'पहले देखें कि गिनती शून्य से शुरू होती है या नहीं और एक खाने का मान कितना है।',
    'First see whether the count starts at zero and what one square stands for.',
  ],
  make(r) {
    const red = r(3, 10)
    // Blue depends on red and stays below it, so "how many more" always has a positive answer. The
    // lowest red, 3, still leaves blue a choice of 1 or 2.
    const blue = r(1, red - 1)
    const step = pick(r, [2, 5, 10, 20])
    // The squares are subtracted first and scaled afterwards: 7 − 4 = 3 squares at 5 votes each
    // are 15 votes.
    const higher = red - blue
    const more = higher * step
    return nquiz(
      [
        `शून्य से शुरू होने वाले दंड आलेख में लाल दंड ${red} खाने और नीला दंड ${counted(blue, 'खाना', 'खाने')} ऊँचा है। हर खाना ${step} वोट दिखाता है। लाल को कितने वोट ज़्यादा मिले?`,
        `In a bar graph starting at zero, the red bar is ${red} squares high and the blue bar ${blue} squares high. Each square stands for ${step} votes. How many more votes did red receive?`,
      ],
      more,
      [
        `ऊँचाई का अंतर: ${red} − ${blue} = ${higher}। वोटों का अंतर: ${higher} × ${step} = ${more}।`,
        `The difference in height is ${red} − ${blue} = ${higher}. The difference in votes is ${higher} × ${step} = ${more}.`,
      ],
    )
  },
}
