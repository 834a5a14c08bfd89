import type { FailureCode, Taken } from '../../src/accounts/protocol'

const statuses = {
  AUTH_REQUIRED: 401,
  INVALID_CREDENTIALS: 401,
  EMAIL_NOT_VERIFIED: 403,
  TEACHER_LOCKED: 403,
  STAFF_REQUIRED: 403,
  OWNER_REQUIRED: 403,
  SCHOOL_CHANGED: 409,
  ACTOR_CHANGED: 409,
  USERNAME_TAKEN: 409,
  STUDENT_CODE_EXISTS: 409,
  VALIDATION: 400,
  INVALID_TOKEN: 400,
  INVALID_RECOVERY: 400,
  NOT_FOUND: 404,
  CONFLICT: 409,
  CROSS_SITE: 421, // a wrong setting must not look like a refusal of what was sent
  RATE_LIMITED: 429,
  MAIL_UNAVAILABLE: 503,
  UNAVAILABLE: 503,
} satisfies Record<FailureCode | 'NOT_FOUND' | 'CONFLICT' | 'CROSS_SITE' | 'UNAVAILABLE', number>

/** An answer that says no: its code is for the page, its message for whoever reads the answer itself. */
export class Refusal extends Error {
  readonly statusCode: number
  /** What keeps new students from being created. */
  taken?: Taken[]
  constructor(
    readonly code: keyof typeof statuses,
    message = code.toLowerCase().replaceAll('_', ' '),
    statusCode?: number,
  ) {
    super(message)
    this.statusCode = statusCode ?? statuses[code]
  }
}
