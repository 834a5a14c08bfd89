/*
 * Turns the part of the address after "#" into a screen with a title and a draw function. placeOf
 * splits the text and looks up the class and topic in the question bank, then screenAt hands that
 * place to the route of the same name. A route that answers undefined or false has no such screen,
 * and the || in screenAt then falls back to home. Titles are worked out while the route is chosen,
 * the markup not before draw is called.
 */
import type { BankTopic } from '../common/bank'
import type { App } from './app-state'
import * as drawing from './drawing'
import { home } from './screens/home'
import { library } from './screens/library'
import { pairs } from './screens/matching'
import { play, playTitle } from './screens/mission'
import { progress } from './screens/progress'
import { results } from './screens/results'
import { learn } from './screens/topic'
import { gradeName, words } from './words'

// Each screen has its address behind the "#": its name, mostly a class, and then a topic or chapter.

/** An address taken apart, with the class and topic that it names, where they exist. */
export type Place = { screen: string; grade?: number; topic?: BankTopic; second: string; third?: string }

type Screen = { title: string; draw(app: App): string }

export function placeOf({ classes }: App, hash = location.hash): Place {
  // "#/learn/7/area/2" gives "learn", "7", "area" and "2". An empty hash gives an empty screen
  // name, which has no route and so ends at home.
  const [screen, first, second = '', third] = hash.replace(/^#?\/?/, '').split('/')
  // A class that the bank lacks leaves both grade and topic undefined, so a route that sees a
  // grade can index classes with it unchecked.
  const bank = first ? classes[Number(first)] : undefined
  const topic = bank?.topics.find(({ id }) => id === second)
  return { screen, grade: bank && Number(first), topic, second, third }
}

const lessons = ({ classes, rounds }: App, grade: number) =>
  globalThis.chapterBrowser(grade, classes[grade], { ...drawing, best: rounds.stats().best })

type Route = (place: Place, app: App) => Screen | undefined | false

/** The screens that need a class, or a class and its topic, exist only for those. */
const withGrade =
  (screen: (grade: number, place: Place, app: App) => Screen): Route =>
  (place, app) =>
    place.grade !== undefined && screen(place.grade, place, app)

const withTopic =
  (screen: (grade: number, topic: BankTopic, place: Place, app: App) => Screen | undefined): Route =>
  (place, app) =>
    place.grade !== undefined && place.topic && screen(place.grade, place.topic, place, app)

const routes: ReadonlyMap<string, Route> = new Map<string, Route>([
  ['progress', () => ({ title: words('मेरी प्रगति', 'My progress'), draw: progress })],
  ['library', () => ({ title: words('सूत्र-पुस्तिका', 'Formula book'), draw: library })],
  ['grade', withGrade(grade => ({ title: gradeName(grade), draw: app => lessons(app, grade).gradePage() }))],
  [
    'chapter',
    withGrade((grade, { second: key }, { books }) => ({
      title: books[grade].chapters[Number(key) - 1]?.name ?? words('अभ्यास', 'exercises'),
      // The key passes on as text, even if it named no chapter and the title became "exercises".
      // Chapters count from 1 here: "chapter/6/3" took its title from chapters[2].
      draw: app => lessons(app, grade).chapterPage(key),
    })),
  ],
  [
    'learn',
    withTopic((grade, topic, { third: key }) => ({
      title: drawing.headingText(topic.name),
      draw: app => learn(app, grade, topic, key),
    })),
  ],
  [
    'drill',
    withTopic((grade, topic, { third = '' }, app) => {
      const index = Number(third)
      // The text itself has to be tested, because Number('') is 0 and an address without a third
      // part would open the first formula.
      if (!/^\d+$/.test(third) || !topic.makeForFormula || !topic.formulas?.[index]) return undefined
      return { title: playTitle(app, grade, topic, index), draw: app => play(app, grade, topic, index) }
    }),
  ],
  [
    'play',
    withTopic((grade, topic, { third: key }) => ({
      title: drawing.headingText(topic.name),
      draw: app => play(app, grade, topic, undefined, key),
    })),
  ],
  [
    'pairs',
    withGrade(grade => ({ title: words('सूत्रों की जोड़ी', 'Match the formulas'), draw: app => pairs(app, grade) })),
  ],
  [
    'result',
    withGrade(grade => ({
      title: words('मिशन परिणाम', 'Mission results'),
      // Without a result for this class the address still works: the class page is drawn under the
      // results title.
      draw: app => results(app, grade) ?? lessons(app, grade).gradePage(),
    })),
  ],
])

/** The screen of an address; whatever names none leads home. */
export const screenAt = (place: Place, app: App): Screen =>
  routes.get(place.screen)?.(place, app) || { title: words('कक्षाएँ', 'Classes'), draw: home }
