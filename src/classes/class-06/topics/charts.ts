/*
 * Makes two questions on reading data: how often a value occurs in a shuffled list, and how many
 * children a bar stands for when each square has a given value.
 */
import { shuffle } from '../../../common/random'
import { fourNumbers, nearby } from '../../kit/frames/four-numbers'
import { numberQuestion } from '../../kit/frames/middle'
import type { Topic } from '../../kit/topic'

export const frequency: Topic = {
  id: 'g6-frequency',
  name: ['आवृत्ति', 'frequency'],
  rule: ['आवृत्ति = कोई मान जितनी बार आता है', 'Frequency = Number of occurrences of a value'],
  tip: [
    'सूची को शुरू से पढ़ें और गिनें कि पूछी गई संख्या कितनी बार आई है।',
    'Go through the list and count the value each time it appears.',
  ],
  make(r) {
    const target = r(2, 6)
    const count = r(2, 5)
    // None of these four equals the target, so the frequency stays exactly count. The target is at
    // least 2, which keeps target − 1 above zero. That value stands here twice, so the target is
    // not the only number that repeats.
    const others = [target + 1, target - 1, target + 2, target - 1]
    const points = shuffle([...Array(count).fill(target), ...others], r).join(', ')
    // The wrong answers are one too many, one too few and the length of the whole list, which is
    // count + 4 because of the four other points. With 3 hits among 7 points they are 4, 2 and 7.
    return numberQuestion(
      [
        `एक खेल में ये अंक मिले: ${points}। इनमें ${target} की आवृत्ति क्या है?`,
        `The points scored in a game are ${points}. What is the frequency of ${target}?`,
      ],
      count,
      [count + 1, count - 1, count + 4],
      [
        `सूची में ${target} कुल ${count} बार आया है। इसलिए ${target} की आवृत्ति ${count} है।`,
        `The number ${target} appears ${count} times in the list. So its frequency is ${count}.`,
      ],
    )
  },
}

export const picture: Topic = {
  id: 'n6-picture',
  name: ['चित्रलेख और स्तंभ का पैमाना', 'Scales in pictographs and bar graphs'],
  rule: ['संख्या = चित्रों या खानों की संख्या × एक खाने का मान।', 'Number = Number of pictures or boxes × Value of one box.'],
  tip: ['ऊँचाइयों की तुलना से पहले पैमाना पढ़ें।', 'Read the scale before you compare heights.'],
  make(r) {
    const { a, b } = fourNumbers(r)
    // The scale b and the height a are both in the question, and the answer is their product: 6
    // squares of 5 children each show 30.
    return nearby({
      q: [
        `एक दंड आलेख में 1 खाने का मतलब ${b} बच्चे है। एक दंड ${a} खाने ऊँचा है। वह कितने बच्चे दिखाता है?`,
        `In a bar graph, 1 square stands for ${b} children. A bar is ${a} squares high. How many children does it show?`,
      ],
      answer: a * b,
      why: [`दंड ${a} × ${b} = ${a * b} बच्चे दिखाता है।`, `The bar shows ${a} × ${b} = ${a * b} children.`],
    })
  },
}
