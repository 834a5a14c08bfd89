import type { FastifyRequest } from 'fastify'
import { actorIdOf } from '../../src/accounts/rules'
import { Refusal } from './refusal'
import type { MeantFor, Rights } from './route'
import { actorOf, isUnlocked, type Session } from './sessions'

// Who may ask for what. Only the session gives rights; what a page says of itself can but take them away.

/** A page of another site can't act for whoever is signed in here. */
export function isFromSite({ headers }: FastifyRequest, publicUrl: URL): boolean {
  const site = headers['sec-fetch-site']
  if (site) return site === 'same-origin'
  const { origin, host } = headers
  return !origin || (URL.canParse(origin) && [host, publicUrl.host].includes(new URL(origin).host))
}

/** Refuses what was meant for another account than the one signed in by now. */
export function mustBeSame(session: Session, meantFor: MeantFor, { headers }: FastifyRequest): void {
  if (meantFor === 'anyone') return
  const school = headers['x-school-id']
  const student = headers['x-student-id']
  if (school && school !== session.schoolId) throw new Refusal('SCHOOL_CHANGED')
  if (!student && !(school && meantFor === 'account')) return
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
