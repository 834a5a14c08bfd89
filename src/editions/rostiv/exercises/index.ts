import type { Text } from '../../../common/text'
import { addingAndSubtracting } from './adding-and-subtracting'
import type { ExerciseFigure } from './figures'
import { largeNumbers } from './large-numbers'
import { addLesson } from './lesson'
import { measuring } from './measuring'
import { revision } from './revision'
import { romanNumerals } from './roman-numerals'
import type { Section } from './sections'

/** A text as the published builders give it: one for both languages, or the English one first. */
type Published = string | number | readonly [en: string | number, hi: string | number]

type AddPublished = (
  section: string,
  ref: string,
  en: string,
  hi: string,
  correct: Published,
  wrong: readonly Published[],
  whyEn: string,
  whyHi: string,
  figure?: ExerciseFigure | null,
) => void

export type SampleChapter = (lesson: number, build: (v: number, add: AddPublished) => void) => void

const inHouse = (text: Published): Text =>
  typeof text === 'object' ? [String(text[1]), String(text[0])] : String(text)

/** Adds a lesson's exercises from a builder that writes English first. */
export const sampleChapter: SampleChapter = (lesson, build) =>
  addLesson(lesson, (v, add) =>
    build(v, (section, ref, en, hi, correct, wrong, whyEn, whyHi, figure) =>
      add(
        section as Section,
        String(ref),
        [hi, en],
        inHouse(correct),
        wrong.map(inHouse),
        [whyHi, whyEn],
        figure ?? undefined,
      ),
    ),
  )

/** In the order in which the topics join the class. */
export function addExercises(): void {
  addLesson(1, revision)
  addLesson(3, romanNumerals)
  addLesson(2, largeNumbers)
  addLesson(4, addingAndSubtracting)
  addLesson(11, measuring)
}
