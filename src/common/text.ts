/** A language of the site: every text stands in both. */
export type Lang = 'hi' | 'en'

/** One text in both languages, side by side. */
export type Pair = readonly [hi: string, en: string]

/** What a person reads: a pair, or one string where both languages write the same. */
export type Text = string | Pair

/** A failure that says what to do about it. */
export type Advice = Error & { advice: Pair }

/** The unit of a single thing: "day" for "days", "घंटा" for "घंटे", "सीट" for "सीटें". */
export const singular = (unit: string): string => unit.replace(/s$|ें$/, '').replace(/े$/, 'ा')

export const say = (text: Text, lang: Lang): string => (typeof text === 'string' ? text : text[lang === 'en' ? 1 : 0])

/** The texts of a table in one language. */
export const inOneLanguage = <Name extends string>(texts: Record<Name, Text>, lang: Lang): Record<Name, string> =>
  Object.fromEntries(Object.entries<Text>(texts).map(([name, text]) => [name, say(text, lang)])) as Record<Name, string>

/** The same thing said in each language. */
export const both = (make: (lang: Lang) => string): Pair => [make('hi'), make('en')]

/** A number as people in India write it. */
export const numberLabel = (number: number): string => number.toLocaleString('en-IN')

/** A text with its places filled: "{n}" by the value of `n`. */
export const fill = (text: Text, values: Record<string, Text | number>): Pair =>
  both(lang =>
    say(text, lang).replace(/\{(\w+)\}/g, (place, name) => {
      const value = values[name] ?? place
      return typeof value === 'number' ? numberLabel(value) : say(value, lang)
    }),
  )

/** A name as a heading: some are kept with a small first letter. "x" and "det" keep theirs. */
export const heading = (name: string): string =>
  name.replace(
    /^(?!(?:sin|cos|tan|cot|sec|cosec|max|lim|det)(?![a-z]))(?:[a-z](?=[a-z]{2}|[a-z]-)|a(?=n? [a-z]))/,
    letter => letter.toUpperCase(),
  )

/**
 * A question or an option as a line of its own: it begins with a capital letter, unless with a sign of mathematics. So do
 * the options that a claim lists.
 */
export const asLine = (text: string): string =>
  text.replace(
    /(^|(?:\n| {3})[A-D]\. )((?:an? )?[a-z]{3,})(?=[ ,\n-]|$)/g,
    (_, before: string, words: string) => before + heading(words),
  )

/** The digits of a Hindi keyboard as all others have them: "12" for "१२". */
export const westernDigits = (text: string): string =>
  text.replace(/[०-९]/g, digit => String(digit.charCodeAt(0) - 0x966))

/** A number with the words that agree with it: "1 आम बचा", "3 आम बचे". */
export const counted = (n: number, one: string, many: string): string => `${n} ${n === 1 ? one : many}`
