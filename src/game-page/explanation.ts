import { h } from '../common/dom'
import type { Question } from '../common/question'
import { asLine, type Text } from '../common/text'
import { maths } from '../formulas/show'

/** One line of an explanation: what it tells, and that. */
export const line = (className: string, label: Text, value: string): HTMLElement =>
  h('div', { className }, h('div', { className: 'guide-key' }, label), h('div', {}, maths(value)))

/** The exercises of a school's book have no rule, and their name in its place: that tells nothing. */
export const ruleOf = ({ rule, sub }: Question): string => (rule === sub ? '' : rule)

/** A question with its answer, its rule and its working; what is empty is left out. */
export const explanation = (question: Question): HTMLElement[] =>
  (
    [
      ['guide-question', ['सवाल', 'Question'], asLine(question.q)],
      ['guide-answer', ['सही उत्तर', 'Correct answer'], asLine(question.correct)],
      ['guide-step', ['नियम / सूत्र', 'Rule / formula'], ruleOf(question)],
      ['guide-step', ['हल समझें', 'Working'], question.why],
    ] as const
  )
    .filter(([, , value]) => value)
    .map(([className, label, value]) => line(className, label, value))
