import { keptAccount } from '../accounts/link/identity'
import { checking } from '../accounts/link/words'
import { write } from '../common/dom'
import { incomplete } from '../common/incomplete'
import { store, stored } from '../common/storage'
import type { Pair, Text } from '../common/text'
import { at, show } from './page'

/** The account that plays, if one is signed in. */
export const account = () => globalThis.SchoolGame?.current() ?? null
export type Player = NonNullable<ReturnType<typeof account>>

/** Where the device keeps something for one account. */
export const keyOf = (name: 'settings' | 'recent-questions' | 'records', actorId: string): string =>
  `vondra:${name}:${actorId}`

/** A list that the device keeps; edited storage may hold anything. */
export function keptList<Item>(name: Parameters<typeof keyOf>[0], actorId: string): Item[] {
  const list = stored<unknown>(keyOf(name, actorId), [])
  return Array.isArray(list) ? list : []
}

export const keepList = (
  name: Parameters<typeof keyOf>[0],
  actorId: string,
  list: readonly unknown[],
  most: number,
): unknown => store(keyOf(name, actorId), list.slice(0, most))

/** Says beside the button that starts the game what that waits for, or why nothing begins. */
function tell(text: Text, kind: 'pending' | 'error') {
  at.setupError.dataset.kind = kind
  write(at.setupError, text)
}

/** Shows on the home screen why something can't begin. */
export function refuse(reason: Text): void {
  show('home')
  write(at.setupError, reason)
}

const noAccount: Pair = ['पहले स्कूल के खाते में प्रवेश करें।', 'Sign in to your school account first.']

/** The account for something that only a signed-in one may begin, once it is known; without it the page says so. */
export async function playing(signedIn: Promise<unknown>, say = tell): Promise<Player | null> {
  const greeted = keptAccount()
  const telling = setTimeout(say, 0, checking, 'pending') // never when it is known already
  await signedIn
  clearTimeout(telling)
  say('', 'error')
  const known = account()
  if (!known) refuse(globalThis.SchoolGame ? noAccount : incomplete)
  const isAnother = known && greeted && known.actorId !== greeted.actorId // who pressed is not who would play
  return isAnother ? null : known
}
