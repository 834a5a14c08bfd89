/*
 * Turns the form into the one settings object that a game starts from. Each call reads the fields
 * afresh and draws a new seed. The tables choice goes its own way: fixed chapter and topic ids, a
 * separate timer field, and labels made here instead of read from the chapter and topic lists.
 */
import { tidy } from '../accounts/rules'
import { pageLang } from '../common/dom'
import type { Level } from '../common/random'
import { type Pair, say } from '../common/text'
import type { GameSettings } from './game'
import { at, randomSeed } from './page'
import { challenge } from './tables'

export const noContent = 'Game content could not load. Please reload.'

/** The text of the chosen option, after its group's. */
function chosenLabel(select: HTMLSelectElement): string {
  const [option] = select.selectedOptions
  if (!option) return ''
  // An ungrouped option has the select itself as parent, hence the type check. Option `Sums` in
  // group `Algebra` gives `Algebra · Sums`.
  const group = option.parentElement
  const text = option.textContent ?? ''
  return group instanceof HTMLOptGroupElement ? `${group.label} · ${text}` : text
}

/** The form as it stands. Without the questions it has no class to choose. */
export function readSettings(): GameSettings {
  // `start` catches this and shows the message.
  if (!at.grade.value) throw new Error(noContent)
  const isTables = at.grade.value === 'tables'
  const lang = pageLang()
  const tableMode = at.tableMode.value as GameSettings['tableMode']
  // The ends of the range stay as entered, even 9 to 5; `tablePairs` puts them in order.
  const [from, to, table] = [at.tableFrom, at.tableTo, at.tableSelect].map(({ value }) => Number(value))
  const range: Pair = [`${from}–${to} के पहाड़े`, `${from}–${to} times tables`]
  const tablesLabel = tableMode === 'single' ? chosenLabel(at.tableSelect) : say(range, lang)
  return {
    quizFormat: at.quizFormat.value as GameSettings['quizFormat'],
    syllabus: at.syllabus.value,
    syllabusLabel: chosenLabel(at.syllabus),
    grade: at.grade.value,
    chapter: isTables ? 'tables' : at.chapter.value,
    topic: isTables ? 'tables' : at.topic.value,
    level: at.level.value as Level,
    count: Number(at.count.value),
    seconds: Number((isTables ? at.tableSeconds : at.quizSeconds).value),
    lang,
    student: tidy(at.studentName.value),
    studentCode: tidy(at.studentCode.value),
    chapterLabel: isTables ? say(challenge, lang) : chosenLabel(at.chapter),
    topicLabel: isTables ? tablesLabel : chosenLabel(at.topic),
    levelLabel: chosenLabel(at.level),
    tableMode,
    from,
    to,
    table,
    seed: randomSeed(),
  }
}
