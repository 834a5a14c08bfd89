/*
 * Turns a section key and an exercise reference into the Hindi and English labels of an exercise.
 * The table of sections is the one source: the key type, the runtime check and both label
 * functions read from it. Text from outside goes through the check first, because the label
 * functions look a key up without testing it.
 */
import { both, type Pair, say } from '../../../common/text'

/** The sections of the lessons' exercises, under the names that the book gives them. */
const sections = {
  Revision: ['दोहराई', 'Revision'],
  'Puzzle Bag': ['पहेली', 'Puzzle Bag'],
  'Mental Maths': ['मानसिक गणित', 'Mental Maths'],
  'Think Beyond': ['सोचें और हल करें', 'Think Beyond'],
  'Value Based': ['जीवन से जुड़े सवाल', 'Value Based'],
  '2.1': ['संख्या के नाम और अंक', 'Number names and numerals'],
  '2.2': ['गिनतारा', 'Abacus'],
  '2.3': ['स्थानमान और अंकित मान', 'Place value and face value'],
  '2.4': ['विस्तारित रूप और संख्या-वर्ग', 'Expanded form and periods'],
  '2.5': ['तुलना और क्रम', 'Compare and order'],
  '2.6': ['संख्याएँ बनाना', 'Form numbers'],
  '2.7': ['सन्निकटन', 'Rounding'],
  '3.1': ['रोमन अंक', 'Roman numerals'],
  '4.1': ['बिना हासिल जोड़', 'Addition without carrying'],
  '4.2': ['हासिल के साथ जोड़', 'Addition with carrying'],
  '4.3': ['जोड़ के गुण', 'Properties of addition'],
  '4.4': ['जोड़ के शब्द-प्रश्न', 'Addition word problems'],
  '4.5': ['बिना उधार घटाव', 'Subtraction without borrowing'],
  '4.6': ['उधार लेकर घटाव', 'Subtraction with borrowing'],
  '4.7': ['घटाव के गुण', 'Properties of subtraction'],
  '4.8': ['घटाव के शब्द-प्रश्न', 'Subtraction word problems'],
  '4.9': ['जोड़ और अंतर का अनुमान', 'Estimate sums and differences'],
  '4.10': ['जोड़ और घटाव एक साथ', 'Addition and subtraction together'],
  '11.1': ['माप की इकाइयाँ', 'Measurement units'],
  '11.2': ['इकाइयाँ बदलना', 'Unit conversions'],
  '11.3': ['मापों को जोड़ना', 'Add measurements'],
  '11.4': ['मापों को घटाना', 'Subtract measurements'],
} satisfies Record<string, Pair>

/**
 * Derived from the table, so a new entry there widens this type and the check below with it.
 */
export type Section = keyof typeof sections

/**
 * Compares with the table's own keys, so an inherited name such as "toString" is refused. The
 * match is exact, including case.
 */
export const isSection = (key: string): key is Section => Object.keys(sections).includes(key)

/**
 * Tells "4.10" from "Revision" by its first character alone, so a named section must not begin
 * with a digit.
 */
const isNumbered = (section: Section) => /^\d/.test(section)

/** "Exercise 3.1 · Roman numerals" */
export const captionOf = (section: Section): Pair => {
  const [hi, en] = sections[section]
  // A named section has no number to quote, so "Revision" is captioned just "Revision".
  return isNumbered(section) ? [`अभ्यास ${section} · ${hi}`, `Exercise ${section} · ${en}`] : [hi, en]
}

/** "3.1 · Q.1(j)", as a teacher names the exercise. */
export const numberOf = (section: Section, ref: string): Pair =>
  both(lang => {
    // A number reads the same in both languages, while a name has to be looked up per language:
    // "Puzzle Bag · Q.3" in English.
    const name = isNumbered(section) ? section : say(sections[section], lang)
    return `${name} · ${lang === 'hi' ? 'प्र. ' : 'Q.'}${ref}`
  })
