import type { Lang } from '../common/text'
import {
  buildJuniorBank,
  buildMiddleBank,
  buildMiddleExtraBank,
  buildQuotientRuleTopic,
  buildSeniorBank,
  seniorChapterCollections,
} from './runs'

// Their order is that of the topics in each class.
const runs: readonly ((lang: Lang) => void)[] = [
  buildJuniorBank,
  buildMiddleBank,
  buildSeniorBank,
  seniorChapterCollections,
  buildQuotientRuleTopic,
  buildMiddleExtraBank,
]

// No class is called "constructor": the tables hold what the runs put in, and nothing else.
const banks = Object.create(null)
globalThis.VONDRA_BANKS = banks
for (const lang of ['hi', 'en'] as const) {
  globalThis.MATH_CLASSES = Object.create(null)
  for (const build of runs) build(lang)
  banks[lang] = globalThis.MATH_CLASSES
}
