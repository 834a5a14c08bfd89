import type { FastifyRequest } from 'fastify'
import type { RouteName } from '../../src/accounts/protocol'
import { actorIdOf } from '../../src/accounts/rules'
import { Refusal } from './refusal'
import type { Rights } from './route'
import { actorOf, isUnlocked, type Session } from './sessions'

// Who may ask for what. Only the session gives rights; what a page says of itself can but take them away.

/** A page of another site can't act for whoever is signed in here. */
export function isFromSite({ headers }: FastifyRequest, publicUrl: URL): boolean {
  const site = headers['sec-fetch-site']
  if (site) return site === 'same-origin'
  const { origin, host } = headers
  return !origin || (URL.canParse(origin) && [host, publicUrl.host].includes(new URL(origin).host))
}

/** These serve whoever comes, also a page that believes another account signed in. */
const openToAll = new Set<RouteName>([
  'GET me',
  'POST login',
  'POST student-login',
  'POST register',
  'POST verify-email',
  'POST forgot',
  'POST reset',
  'POST reset-recovery',
])

/** These belong to one learner, or to the school alone: a teacher's late sign-out ends no pupil's session. */
const ofOneActor = new Set<RouteName>(['POST attempts', 'POST presence', 'POST logout'])

/** Refuses what was meant for another account than the one signed in by now. */
export function mustBeSame(session: Session, route: RouteName, { headers }: FastifyRequest): void {
  if (openToAll.has(route)) return
  const school = headers['x-school-id']
  const student = headers['x-student-id']
  if (school && school !== session.schoolId) throw new Refusal('SCHOOL_CHANGED')
  if (!student && !(school && ofOneActor.has(route))) return
  const actor = actorIdOf(String(school), student && String(student))
  if (actor !== actorOf(session)) throw new Refusal('ACTOR_CHANGED')
}

export function mustHaveRight(session: Session | undefined, right: keyof Rights): void {
  if (right === 'anyone') return
  if (!session) throw new Refusal('AUTH_REQUIRED')
  const isSchool = session.role === 'school'
  const isOwner = session.owner === 1
  if (right === 'learner' && isSchool) throw new Refusal('ACTOR_CHANGED')
  if (right === 'staff' && !isSchool && !isOwner) throw new Refusal('STAFF_REQUIRED')
  if (right === 'unlocked' && !isSchool) throw new Refusal('STAFF_REQUIRED')
  if (right === 'owner' && !isOwner) throw new Refusal('OWNER_REQUIRED')
  if ((right === 'unlocked' || right === 'owner') && !isUnlocked(session)) throw new Refusal('TEACHER_LOCKED')
}
