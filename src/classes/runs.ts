/*
 * Fills globalThis.MATH_CLASSES with the topics of classes 1 to 12 in one language, split into
 * runs that are called one after another. The junior, middle and senior runs start the classes;
 * the later ones add formula topics and the topics kept by chapter. Those additions rely on
 * classes that are already there, so the order of the runs matters as well as their content.
 */
import type { Lang } from '../common/text'
import * as class1 from './class-01/topics'
import * as class2 from './class-02/topics'
import * as class3 from './class-03/topics'
import * as class4 from './class-04/topics'
import * as class5 from './class-05/topics'
import * as class6 from './class-06/topics'
import * as class7 from './class-07/topics'
import * as class8 from './class-08/topics'
import * as class9 from './class-09/topics'
import { formulas as formulas10 } from './class-10/formulas'
import * as class10 from './class-10/topics'
import { formulas as formulas11 } from './class-11/formulas'
import * as class11 from './class-11/topics'
import { formulas as formulas12 } from './class-12/formulas'
import * as class12 from './class-12/topics'
import { addTopics, startClass } from './kit/bank'
import { formulaTopic } from './kit/formulas'

// Each run fills the bank under construction, which another page may have begun in its own way.

export function buildJuniorBank(lang: Lang): void {
  // Read at call time, not when the module loads: the caller sets a new table for each language
  // before its runs.
  const bank = globalThis.MATH_CLASSES
  startClass(bank, 1, class1.title, class1.bothApps, lang)
  startClass(bank, 2, class2.title, class2.bothApps, lang)
  startClass(bank, 3, class3.title, class3.bothApps, lang)
  startClass(bank, 4, class4.title, class4.bothApps, lang)
  startClass(bank, 5, class5.title, class5.bothAppsByChapter, lang) // the next run puts the others before them
}

export function buildMiddleBank(lang: Lang): void {
  const bank = globalThis.MATH_CLASSES
  // The topics that the junior run gave class 5, fetched before the class is started again. They
  // are put back behind bothApps; without a junior run the list is empty.
  const earlier = bank[5]?.topics ?? []
  startClass(bank, 5, class5.title, class5.bothApps, lang)
  bank[5].topics.push(...earlier)
  startClass(bank, 6, class6.title, class6.bothApps, lang)
  startClass(bank, 7, class7.title, class7.bothApps, lang)
  startClass(bank, 8, class8.title, class8.bothApps, lang)
}

export function buildSeniorBank(lang: Lang): void {
  const bank = globalThis.MATH_CLASSES
  startClass(bank, 9, class9.title, class9.bothApps, lang)
  startClass(bank, 10, class10.title, class10.bothApps, lang)
  startClass(bank, 11, class11.title, class11.bothApps, lang)
  startClass(bank, 12, class12.title, class12.bothApps, lang)
}

/** The formulas of each chapter, to be practised one at a time. */
export function seniorChapterCollections(lang: Lang): void {
  // Only classes 10 to 12 have formulas here. Their entries must exist already, or reading topics
  // from them throws. Object.entries gives the grades as strings, hence the Number below.
  const classes = { 10: formulas10, 11: formulas11, 12: formulas12 }
  for (const [grade, formulas] of Object.entries(classes))
    globalThis.MATH_CLASSES[grade].topics.push(...formulas.map(each => formulaTopic(Number(grade), each, lang)))
}

export function buildQuotientRuleTopic(lang: Lang): void {
  addTopics(globalThis.MATH_CLASSES, 12, class12.bothAppsByChapter, lang)
}

/**
 * Class 9 is started by the senior run, not the middle one, so this run has to come after both.
 */
export function buildMiddleExtraBank(lang: Lang): void {
  const bank = globalThis.MATH_CLASSES
  addTopics(bank, 6, class6.bothAppsByChapter, lang)
  addTopics(bank, 7, class7.bothAppsByChapter, lang)
  addTopics(bank, 8, class8.bothAppsByChapter, lang)
  addTopics(bank, 9, class9.bothAppsByChapter, lang)
}
