import type { Lang } from '../common/text'
import { buildJuniorBank } from './junior'
import { buildMiddleBank } from './middle'
import { buildMiddleExtraBank } from './middle/extra-bank'

// Each run fills the bank under construction. Other pages run the same ones, on a bank of their own.
const runs: readonly ((lang: Lang) => void)[] = [buildJuniorBank, buildMiddleBank, buildMiddleExtraBank]

globalThis.VONDRA_BANKS = {}
for (const lang of ['hi', 'en'] as const) {
  globalThis.MATH_CLASSES = {}
  for (const build of runs) build(lang)
  globalThis.VONDRA_BANKS[lang] = globalThis.MATH_CLASSES
}
