import type { BankTopic, QuestionSample } from '../common/bank'
import type { Lang } from '../common/text'

/** Masks what differs between two questions of one exercise: its numbers and the length of rows of symbols. */
export const signature = (text: string): string =>
  onOneLine(
    text
      .normalize('NFKC')
      .replace(/\d+(?:[.,]\d+)*/g, '#')
      .replace(/([●★⭐🍎🟡🔵△○□])(?:\s*\1)+/gu, '$1'),
  ).trim()

/** Folds each run of white space into one blank. */
export const onOneLine = (text: string): string => text.replace(/\s{2,}|[^\S ]/g, ' ')

/** The working of a question step by step: the tip, the rule, then its sentences. */
export function workedSteps(topic: BankTopic, sample: QuestionSample, lang: Lang): string[] {
  const working = sample.why.split(/\s*(?:[।⇒]|;(?=\s)|\.(?=\s+[A-Z]))\s*/)
  return [...new Set([topic.tip, `${lang === 'en' ? 'Rule' : 'नियम'} — ${topic.rule}`, ...working])].filter(Boolean)
}
