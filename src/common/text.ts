/** A language of the site: every text stands in both. */
export type Lang = 'hi' | 'en'

/** One text in both languages, side by side. */
export type Pair = readonly [hi: string, en: string]

/** What a person reads: a pair, or one string where both languages write the same. */
export type Text = string | Pair

/** The unit of a single thing: "day" for "days", "घंटा" for "घंटे". */
export const singular = (unit: string): string => unit.replace(/s$/, '').replace(/े$/, 'ा')

export const say = (text: Text, lang: Lang): string => (typeof text === 'string' ? text : text[lang === 'en' ? 1 : 0])
