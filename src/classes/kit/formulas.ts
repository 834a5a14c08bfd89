import type { BankTopic, QuestionSample } from '../../common/bank'
import type { RandomInt } from '../../common/random'
import { type Lang, say, type Text } from '../../common/text'
import { firstFour } from './choices'

/**
 * A formula: what it gives, how it reads and a worked example. An example that is a bare calculation stands here once and
 * without its full stop. Some formulas can also be asked for with numbers.
 */
export type Row =
  | readonly [label: Text, formula: Text, example: Text]
  | readonly [label: Text, formula: Text, example: Text, prompt: Text, expected: `${number}`]

/** The formulas of one matter. Their order is final: the guide and saved games know each by its place. */
export type Collection = {
  slug: string
  chapter: number
  name: Text
  rule: Text
  tip: Text
  /** Groups of formulas, by their places, that answer each other’s questions: none is a wrong choice beside another. */
  alike?: readonly (readonly number[])[]
  /** A wrong choice in place of the one that is left out, where too few others remain. */
  standIn?: readonly [label: Text, formula: Text]
  rows: readonly Row[]
}

/** Something for each formula of a collection, in its order: one too few or too many doesn't compile. */
export type ForEach<Rows extends readonly unknown[], Thing> = { readonly [Place in keyof Rows]: Thing }

/** The topic that asks for the formulas of a collection one at a time, forwards, backwards and with numbers. */
export function formulaTopic(grade: number, collection: Collection, lang: Lang): BankTopic {
  const { slug, chapter, alike = [] } = collection
  const [name, rule, tip] = [collection.name, collection.rule, collection.tip].map(text => say(text, lang))
  const rows = collection.rows.map(([label, formula, example, prompt = '', expected]) => ({
    label: say(label, lang),
    formula: say(formula, lang),
    example: say(typeof example === 'string' ? [`${example}।`, `${example}.`] : example, lang),
    prompt: say(prompt, lang),
    expected,
  }))

  const standIns = (collection.standIn ? [collection.standIn] : []).map(([label, formula]) => ({
    label: say(label, lang),
    formula: say(formula, lang),
  }))

  function makeForFormula(index: number, r: RandomInt): QuestionSample {
    const row = rows[index]
    if (!row) throw new RangeError(`Unknown formula index: ${index}`)
    const { label, formula, example, prompt, expected } = row
    const group = alike.find(places => places.includes(index))
    const others = group ? [...rows.filter((_, place) => !group.includes(place)), ...standIns] : rows
    const forms: { q: string; answer: string; wrong: readonly string[]; next?: readonly string[] }[] = [
      {
        q: say([`${label} — सही उत्तर चुनें।`, `${label} — choose the correct answer.`], lang),
        answer: formula,
        wrong: others.map(other => other.formula),
      },
      {
        q: say(
          [
            `इस अध्याय में उत्तर “${formula}” किस प्रश्न से मेल खाता है?`,
            `Which description matches “${formula}” in this formula group?`,
          ],
          lang,
        ),
        answer: label,
        wrong: others.filter(other => other.formula !== formula).map(other => other.label),
      },
    ]
    if (expected)
      forms.push({
        q: prompt,
        answer: expected,
        wrong: rows.flatMap(other => other.expected ?? []),
        next: [1, 2, 3, 4].map(step => `${Number(expected) + step}`),
      })
    const { q, answer, wrong, next = [] } = forms[r(0, forms.length - 1)]
    const different = [...new Set(wrong)].filter(text => text !== answer)
    const first = r(0, Math.max(0, different.length - 1))
    const choices = firstFour([answer, ...different.slice(first), ...different.slice(0, first), ...next])
    if (choices.length < 4) throw new Error(`Incomplete question alternatives: ${slug} / ${label}`)
    return { q, choices, answer, why: example }
  }

  return {
    id: `g${grade}-${slug}`,
    name,
    rule,
    tip,
    chapter,
    formulas: rows.map(({ label, formula, example }) => ({ label, formula, example })),
    make: r => makeForFormula(r(0, rows.length - 1), r),
    makeForFormula,
  }
}
