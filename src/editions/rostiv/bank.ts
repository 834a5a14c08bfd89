import { addTopics } from '../../classes/kit/bank'
import type { Topic } from '../../classes/kit/topic'

/** Puts topics behind those of class 4; only chapters that list them offer them. */
export function addToClass4(topics: readonly Topic[]): void {
  const { hi, en } = globalThis.VONDRA_BANKS ?? {}
  if (!hi?.[4] || !en?.[4]) throw new Error('Load class 4 in both languages before the Rostiv book.')
  addTopics(hi, 4, topics, 'hi')
  addTopics(en, 4, topics, 'en')
}
