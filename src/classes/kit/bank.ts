import type { BankTopic, QuestionBank } from '../../common/bank'
import type { Lang, Text } from '../../common/text'
import { say } from '../../common/text'
import { inLanguage, type Topic } from './topic'

/** A topic of another class under an id of its own, for the Haryana Board alone. */
export type Alias = { id: string; sourceGrade: number; sourceTopic: string }

/** Begins a class anew. */
export function startClass(bank: QuestionBank, grade: number, title: Text, topics: readonly Topic[], lang: Lang): void {
  bank[grade] = { title: say(title, lang), topics: [] }
  addTopics(bank, grade, topics, lang)
}

/** Puts topics behind those that a class has; one that it has already stays as it is. */
export function addTopics(bank: QuestionBank, grade: number, topics: readonly (Topic | Alias)[], lang: Lang): void {
  const known = bank[grade].topics
  for (const topic of topics) {
    const record = 'sourceTopic' in topic ? copied(bank, topic) : inLanguage(topic, lang)
    if (!known.some(({ id }) => id === topic.id)) known.push(record)
  }
}

/** The source comes from the bank, where any script may have put it. */
function copied(bank: QuestionBank, { id, sourceGrade, sourceTopic }: Alias): BankTopic {
  const source = bank[sourceGrade].topics.find(topic => topic.id === sourceTopic)
  if (!source) throw new Error(`Missing Haryana source topic ${sourceTopic}`)
  const exampleTopicId = source.exampleTopicId ?? source.id
  return { ...source, id, syllabusOnly: 'haryana', sourceGrade, sourceTopic, exampleTopicId }
}
