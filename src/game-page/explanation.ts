import { h } from '../common/dom'
import type { Question } from '../common/question'
import { asLine, type Text } from '../common/text'
import { maths } from '../formulas/show'

/** One line of an explanation: what it tells, and that. */
export const line = (className: string, label: Text, value: string): HTMLElement =>
  h('div', { className }, h('div', { className: 'guide-key' }, label), h('div', {}, maths(value)))

/** A question with its answer, its rule and its working; what is empty is left out. */
export const explanation = ({ q, correct, rule, why }: Question): HTMLElement[] =>
  (
    [
      ['guide-question', ['सवाल', 'Question'], asLine(q)],
      ['guide-answer', ['सही उत्तर', 'Correct answer'], asLine(correct)],
      ['guide-step', ['नियम / सूत्र', 'Rule / formula'], rule],
      ['guide-step', ['हल समझें', 'Working'], why],
    ] as const
  )
    .filter(([, , value]) => value)
    .map(([className, label, value]) => line(className, label, value))
