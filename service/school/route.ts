import type { Readable } from 'node:stream'
import type { Answer, Request, RouteName, SessionRecord } from '../../src/accounts/protocol'
import type { Log } from '../settings'
import type { Bounds } from './bodies'
import type { Known } from './devices'
import type { Guesses } from './guesses'
import type { Mail } from './mail'
import { Refusal } from './refusal'
import type { roomForGames } from './room'
import type { Account, Session, Sessions } from './sessions'
import type { Store } from './store'
import type { Asker, turns } from './turns'

/** Who may call a route, and what is then known of the caller. */
export type Rights = {
  anyone: Session | undefined
  signed: Session
  learner: Session
  /** A school's or the platform owner's account, which has a password of its own for the staff's pages. */
  staff: Session
  /** A school whose staff entered that password some minutes ago. */
  unlocked: Session
  /** The platform's owner, after the same. */
  owner: Session
}

/**
 * Whose session a request may use, by whom its page names: anyone's; one of the same school, and of the learner if it names
 * one; or that account's alone, which without a learner is the school's own.
 */
export type MeantFor = 'anyone' | 'school' | 'account'

export type Call = {
  /** The address from which the request comes. */
  asker: Asker
  /** Refuses once its page has sent a later change. */
  mustBeLatest(): void
  /** Who was signed in on the device before. */
  known(account: Account): Known
  /** Lets the device keep a proof that it was in the account; it needs a new one after each change of the password. */
  remember(account: Account): void
  signIn(account: Account): Promise<SessionRecord>
}

type Sent = Record<string, unknown>

/** A long answer may come as a stream of its JSON text. */
type Given<Name extends RouteName> = Answer<Name> | Readable

type RouteFor<Name extends RouteName, Right extends keyof Rights> = {
  right: Right
  meantFor: MeantFor
  body?: Bounds
  /** For long answers that come as a stream. A compressed length could tell of the secrets in others. */
  isCompressed?: boolean
  /** Takes what was sent apart; anything odd is refused. */
  read(sent: Sent): Request<Name>
  answer(request: Request<Name>, who: Rights[Right], call: Call): Given<Name> | Promise<Given<Name>>
}

export type Route<Name extends RouteName> = { [Right in keyof Rights]: RouteFor<Name, Right> }[keyof Rights]
export type RoutesOf<Names extends RouteName> = { [Name in Names]: Route<Name> }

/** What every route works with. */
export type Service = {
  store: Store
  sessions: Sessions
  guesses: Guesses
  withRoom: ReturnType<typeof roomForGames>
  /** For long reading in the store, by school. */
  inTurn: ReturnType<typeof turns>
  mail: Mail
  publicUrl: URL
  log: Log
}

const refuse = (): never => {
  throw new Refusal('VALIDATION')
}

/** A text that must be there. */
export const text = (sent: Sent, field: string, most = 256): string => {
  const value = sent[field]
  return typeof value === 'string' && value.length <= most && value !== '' ? value : refuse()
}

/** A text that may be missing or empty. */
export const optional = (sent: Sent, field: string, most = 256): string | undefined =>
  sent[field] === undefined || sent[field] === '' ? undefined : text(sent, field, most)

export const flag = (sent: Sent, field: string): boolean => {
  const value = sent[field]
  return typeof value === 'boolean' ? value : refuse()
}

export const nothing = (): Record<never, never> => ({})

/** Refuses with the protocol's own word for a field that breaks a rule. */
export function mustHold(holds: boolean): asserts holds {
  if (!holds) refuse()
}
