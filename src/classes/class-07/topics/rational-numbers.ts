import { applyTheRule } from '../../kit/frames/practice'
import { fraction } from '../../kit/numbers'
import { differenceName, differenceRule, rationalDifference, rationalSum, sumName, sumRule } from '../../kit/rational'
import type { Topic } from '../../kit/topic'

export const add: Topic = {
  id: 'h7-rational-add',
  name: sumName,
  rule: sumRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalSum,
}

export const subtract: Topic = {
  id: 'h7-rational-sub',
  name: differenceName,
  rule: differenceRule,
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make: rationalDifference,
}

export const rationalOrder: Topic = {
  id: 'h7-rational-order',
  name: ['सबसे बड़ी परिमेय संख्या', 'The greatest rational number'],
  rule: [
    'ऋणात्मक संख्याओं में वह सबसे बड़ी है, जो शून्य के सबसे पास है।',
    'Of negative numbers, the one closest to zero is the greatest.',
  ],
  tip: applyTheRule,
  syllabusOnly: 'haryana',
  make(r) {
    const under = r(2, 13)
    const first = r(4, 29)
    const numbers = [0, 2, 4, 6].map(more => fraction(-first - more, under))
    return {
      q: [
        `सबसे बड़ी परिमेय संख्या चुनें: ${numbers.join(', ')}।`,
        `Choose the greatest rational number: ${numbers.join(', ')}.`,
      ],
      choices: numbers,
      why: [
        `समान हर ${under} लेने पर अंश −${first}, −${first + 2}, −${first + 4} और −${first + 6} हैं। −${first} शून्य के सबसे पास है, इसलिए सबसे बड़ी संख्या ${numbers[0]} है।`,
        `With the common denominator ${under}, the numerators are −${first}, −${first + 2}, −${first + 4} and −${first + 6}. Here −${first} is closest to zero, so the greatest number is ${numbers[0]}.`,
      ],
    }
  },
}
