import type { QuestionView, QuizQuestion } from '../common/question'
import { type Lang, westernDigits } from '../common/text'

/** What a question needs to be asked in another form. */
type Askable = QuestionView & Partial<Pick<QuizQuestion, 'other' | 'format'>>

const bareCalculation = /^\s*[+−-]?\d+(?:\.\d+)?\s*[+×÷−*/-]\s*[+−-]?\d+(?:\.\d+)?\s*=?\s*\?\s*$/
const plainDecimal = /^-?\d+(?:\.\d+)?$/

/** Turns a question into a number blank or a true/false claim; one that fits neither stays as it is. */
export function alternate<Asked extends Askable>(q: Asked, seed: number, lang: Lang): Asked {
  if (bareCalculation.test(q.q) && plainDecimal.test(q.correct)) return { ...q, format: 'fill' }
  const index = q.opts.indexOf(q.correct)
  if (index < 0 || !q.other) return q
  const slot = seed % 2 ? (index + 1 + (seed % 3)) % q.opts.length : index
  const language = lang === 'hi' ? 'hi' : 'en'
  const other = claim({ ...q.other, correct: q.other.correct ?? q.correct }, slot, language === 'en' ? 'hi' : 'en')
  return { ...q, ...claim(q, slot, language), format: 'truth', other }
}

/** Three words or more, or a word with a colon, need quotation marks to stand in another sentence. */
const isPhrase = (option: string) =>
  (option.match(/[\p{L}\p{M}]{2,}/gu) ?? []).length > 2 || /[\p{L}\p{M}]:/u.test(option)

/** The question with its options, claiming that one of them is right. */
function claim({ q, correct, opts, why }: QuestionView, slot: number, lang: Lang): QuestionView {
  const words = lang === 'en' ? ['True', 'False'] : ['सही', 'गलत']
  const listed = opts.map((option, place) => `${'ABCD'[place]}. ${option}`).join('   ')
  const option = isPhrase(opts[slot]) ? `“${opts[slot]}”` : opts[slot]
  const line = lang === 'en' ? `Claim: ${option} is the correct answer.` : `दावा: ${option} सही उत्तर है।`
  return { q: `${q}\n${listed}\n${line}`, correct: words[opts[slot] === correct ? 0 : 1], opts: words, why }
}

/** The number that a learner typed, in either script; nothing for anything but a plain decimal. */
export function numeric(value: unknown): number | undefined {
  const text = westernDigits(String(value ?? '').trim()).replace('−', '-')
  const number = /^[+-]?(?:\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN
  return Number.isFinite(number) ? number : undefined
}
