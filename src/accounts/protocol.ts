// What the school service and the site's pages say to each other under /api/school/. Both sides take it from here.

import type { BoardId } from '../common/boards'

export type Role = 'school' | 'student' | 'individual'
export type AccountType = 'individual' | 'institution'

/** The account behind a session, as its pages know it. */
export type SessionRecord = {
  role: Role
  /** "school:" and the school's id, or "student:" and the learner's. */
  actorId: string
  username?: string
  platformOwner: boolean
  emailHint?: string
  /** An individual learner has a school of its own, with the learner's name. */
  school: { id: string; name: string; verified: boolean; emailHint?: string; schoolCode?: string }
  student?: { id: string; name: string; grade: string; studentCode: string }
  /** The staff's pages are open until the time below. */
  teacherUnlocked?: boolean
  teacherUnlockExpiresAt?: string
  /** Told once, when it is new. */
  recoveryCode?: string
}

export type WrongAnswer = { question: string; chosen: string | null; correct: string; why: string }

/** A finished game as the learner's page sends it. */
export type ResultPayload = {
  attemptId: string
  studentName: string
  studentCode: string
  grade: string
  board: BoardId
  score: number
  total: number
  wrong: WrongAnswer[]
  chapter?: string
  topic?: string
  level?: string
  timerSeconds?: number
  lang?: string
  startedAt?: string
  finishedAt?: string
}

/** A finished game as the service keeps it. */
export type AttemptRecord = Pick<
  ResultPayload,
  'attemptId' | 'studentName' | 'studentCode' | 'grade' | 'board' | 'score' | 'total'
> & { createdAt: string; wrongCount: number; wrong?: WrongAnswer[] }

export type StudentRecord = {
  id: string
  name: string
  grade: string
  username: string
  studentCode: string
  active: boolean
  createdAt: string
  /** The sign-in PIN or password, in the one answer that hands it out. */
  pin?: string
}

export type NewStudent = { name: string; grade: string; studentCode?: string; username?: string; password?: string }

export type RegistrationRecord = {
  id: string
  accountType: AccountType
  name: string
  username: string | null
  email: string | null
  phone: string | null
  createdAt: string
  verifiedAt: string | null
  /** "active": registered with a user ID alone, and usable at once. */
  status: 'verified' | 'pending' | 'active'
  activeSessionCount: number
  lastSeenAt: string | null
  lastLoginAt: string | null
}

export type RegistrationSummary = Record<
  'total' | 'verified' | 'pending' | 'active' | 'activeSchools' | 'activeSessions',
  number
>

type Nothing = Record<never, never>
type Route<Request, Answer> = { request: Request; answer: Answer }
type Paged<Filters> = Filters & { limit?: string; cursor?: string }
type Page<Rows> = Rows & { nextCursor?: string }

export type AttemptFilters = {
  name?: string
  studentCode?: string
  class?: string
  board?: string
  from?: string
  to?: string
}

/**
 * Every route with what it is asked and what it answers. A GET carries its request as the query, in this order; a POST
 * as a JSON object; ":id" stands in the path.
 */
export type Routes = {
  'GET me': Route<Nothing, SessionRecord>
  'POST login': Route<{ identifier: string; password: string }, SessionRecord>
  'POST student-login': Route<{ schoolCode: string; studentCode: string; pin: string }, SessionRecord>
  'POST register': Route<
    {
      accountType: AccountType
      name: string
      password: string
      username?: string
      email?: string
      phone?: string
      grade?: string
    },
    /** Nothing when a link was mailed, which opens the account. */
    SessionRecord | Nothing
  >
  'POST verify-email': Route<{ token: string }, Nothing>
  'POST forgot': Route<{ email: string }, Nothing>
  'POST reset': Route<{ token: string; password: string }, Nothing>
  'POST reset-recovery': Route<
    { username: string; recoveryCode: string; password: string },
    /** The account's user ID by now: whoever had its password may have changed it. */
    { recoveryCode: string; username?: string }
  >
  'POST username': Route<{ username: string; currentPassword: string; newPassword?: string }, SessionRecord>
  'POST logout': Route<Nothing, Nothing>
  'POST presence': Route<{ active: boolean }, Nothing>
  'POST reauth': Route<{ password: string }, SessionRecord>
  'POST lock': Route<Nothing, Nothing>
  'GET students': Route<
    Paged<{ name?: string; status?: string }>,
    Page<{ students: StudentRecord[]; schoolCode: string }>
  >
  'POST students/bulk': Route<
    { requestId: string; students: NewStudent[] },
    { students: StudentRecord[]; schoolCode: string }
  >
  'POST students/:id/reset-pin': Route<{ id: string }, { student: StudentRecord; schoolCode: string }>
  'POST students/:id/status': Route<{ id: string; active: boolean }, { schoolCode: string }>
  'POST attempts': Route<ResultPayload, { ok: true; attemptId: string }>
  'GET attempts': Route<Paged<AttemptFilters>, Page<{ attempts: AttemptRecord[] }>>
  'GET attempts/:id': Route<{ id: string }, { attempt: AttemptRecord }>
  'GET export': Route<
    AttemptFilters,
    { school: { id: string }; attempts: AttemptRecord[]; exportedAt: string; truncated: boolean }
  >
  'GET student-attempts': Route<Paged<Nothing>, Page<{ attempts: AttemptRecord[] }>>
  'GET student-attempts/:id': Route<{ id: string }, { attempt: AttemptRecord }>
  'GET registrations': Route<
    Paged<{ name?: string; status?: string }>,
    Page<{ registrations: RegistrationRecord[]; summary: RegistrationSummary }>
  >
}

export type RouteName = keyof Routes
export type Request<Name extends RouteName> = Routes[Name]['request']
export type Answer<Name extends RouteName> = Routes[Name]['answer']

/** The codes that failures carry; the pages have a text for each. */
export type FailureCode =
  | 'AUTH_REQUIRED'
  | 'INVALID_CREDENTIALS'
  | 'INVALID_TOKEN'
  | 'INVALID_RECOVERY'
  | 'MAIL_UNAVAILABLE'
  | 'VALIDATION'
  | 'EMAIL_NOT_VERIFIED'
  | 'RATE_LIMITED'
  | 'SCHOOL_CHANGED'
  | 'ACTOR_CHANGED'
  | 'USERNAME_TAKEN'
  | 'STAFF_REQUIRED'
  | 'TEACHER_LOCKED'
  | 'OWNER_REQUIRED'
  | 'STUDENT_CODE_EXISTS'

/** What a student to be created can't have, since another has it; `place` counts the students of the request from 0. */
export type Taken = { place: number; code: 'USERNAME_TAKEN' | 'STUDENT_CODE_EXISTS' }

/** Milliseconds after which a page gives a request up. */
export const patience = { usual: 20_000, newStudents: 180_000 }

/** A page in the foreground tells the service so every minute. */
export const presenceEvery = 60_000

/** The one message that a page reads: a staff password is too short. */
export const staffPasswordMessage = 'Use a password of 12 to 128 characters.'
