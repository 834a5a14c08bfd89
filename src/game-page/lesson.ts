/*
 * Shows a lesson made from a single question of the chosen topic, and the translation panel of the
 * running game. The lesson reads the form, asks the content for a question with a random seed, and
 * fills its screen before showing it. The topic it used is remembered, so that practice can take
 * it over into the form.
 */
import { h, nameByText, pageLang, reveal, write } from '../common/dom'
import { asLine, heading } from '../common/text'
import { maths } from '../formulas/show'
import { playing } from './account'
import { explanation, ruleOf } from './explanation'
import { topicItems } from './form'
import { currentQuestion } from './game'
import { at, drawFigure, hold, randomSeed, show, sound } from './page'
import { readSettings } from './settings'

/**
 * Taken from the question shown, since the form may say "all", which names no single topic.
 */
let lessonTopic = ''

/** Shows one question of the chosen topic with its rule and working, before any game. */
export async function openLesson(signedIn: Promise<unknown>): Promise<void> {
  // Held while the account is awaited, so that a second press starts neither another lesson nor a
  // game.
  const release = hold([at.openLesson, at.start])
  try {
    if (!(await playing(signedIn)) || at.curriculumSetup.hidden) return // tables, chosen meanwhile, have no lesson
    const { grade, chapter, topic: chosen, level, lang } = readSettings()
    // For "all" the lesson takes the first item of the kind "topic", passing over items of other
    // kinds.
    const topic = chosen === 'all' ? topicItems().find(([{ kind }]) => kind === 'topic')?.[0].id : chosen
    const question = globalThis.VondraContent?.question({ grade, chapter, topic, level, lang, seed: randomSeed() })
    if (!question) return
    lessonTopic = question.topicId
    at.lessonName.replaceChildren(maths(heading(question.sub)))
    const advice = new Set([ruleOf(question), question.tip]) // the tip of some topics is their rule
    // A missing rule or tip is dropped, so it leaves no empty line.
    at.lessonText.replaceChildren(maths([...advice].filter(Boolean).join('\n')))
    const figure = h('figure', { className: 'math-figure', hidden: true })
    drawFigure(figure, question.visual)
    at.lessonExample.replaceChildren(figure, ...explanation(question))
    show('lesson')
    sound('hint')
  } catch (error) {
    write(at.setupError, error instanceof Error ? error.message : String(error))
  } finally {
    // Runs after the early returns too. The release restores the focus only if nothing else has
    // it, so the lesson's title keeps the focus that show gave it.
    release()
  }
}

/** The lesson's whole topic becomes the form's, to be practised. */
export function chooseLessonTopic(): void {
  at.topic.value = lessonTopic
}

/** Shows or hides the question in the other language. */
export function translate(): void {
  const question = currentQuestion()
  if (!question) return
  if (!at.translationPanel.hidden) {
    at.translationPanel.hidden = true
    at.translateToggle.focus({ preventScroll: true })
    return
  }
  const other = pageLang() === 'en' ? 'hi' : 'en'
  const { q, opts } = question.other ?? question
  // Options are lettered by place, the first as "A. …". A question to fill in offers none.
  const choices = question.format === 'fill' ? [] : opts.map((option, place) => `${'ABCD'[place]}. ${option}`)
  // The pair is crosswise on purpose: a Hindi page gets the English title, in the language of the
  // text below it, which is why both get the same lang.
  write(at.translationTitle, ['English translation', 'हिंदी अनुवाद'])
  at.translationText.replaceChildren(maths(asLine([q, ...choices].join('\n'))))
  nameByText(at.translationText)
  at.translationText.lang = other
  at.translationTitle.lang = other
  // Must come before the focus call, since a hidden element can't take the focus.
  at.translationPanel.hidden = false
  at.translationText.focus({ preventScroll: true })
  reveal(at.translationPanel)
  sound('hint')
}
