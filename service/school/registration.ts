import { randomUUID } from 'node:crypto'
import type { Request, RouteName } from '../../src/accounts/protocol'
import { isEmail, isGrade, longest, registrationProblems, tidy, tidyEmail } from '../../src/accounts/rules'
import { knownLetter, resetLetter, welcomeLetter } from './letters'
import { counted, limit } from './limits'
import { mailedLinks, type Purpose } from './links'
import { mailboxOf } from './mail'
import { changePassword, mustBePassword } from './passwords'
import { Refusal } from './refusal'
import { mustHold, optional, type RoutesOf, type Service, text } from './route'
import { hashPassword, hashRecoveryCode, newRecoveryCode, newSchoolCode } from './secrets'
import type { Account } from './sessions'
import type { Store } from './store'

/** Minutes that the letter with a new password's link waits before each try to send it. */
const waits = [0, 1, 5, 15]

export const isTaken = (store: Store, username: string, exceptId = ''): boolean =>
  store.get('SELECT 1 FROM login WHERE username = ? AND id <> ?', username, exceptId) !== undefined

/** In SQL: a registration that nobody confirmed in time gives its user ID back. */
const hasLapsed = `(email > '' AND verified_at IS NULL
  AND NOT EXISTS (SELECT 1 FROM link WHERE school_id = school.id AND purpose = 'verify' AND expires_at > ?))`

type Registration = Omit<Request<'POST register'>, 'password'>

/** Writes a school, or a learner of its own, with its account; part of a change. */
export function createSchool(store: Store, registration: Registration, password: string, recoveryCode?: string) {
  const { accountType, name, username = null, email = null, phone = null, grade = '1' } = registration
  const isLearner = accountType === 'individual'
  const [schoolId, id, now] = [randomUUID(), randomUUID(), Date.now()]
  store.run(`DELETE FROM school WHERE ${hasLapsed}`, now)
  if (username && isTaken(store, username)) throw new Refusal('USERNAME_TAKEN')
  store.run(
    'INSERT INTO school (id, kind, name, code, email, phone, created_at) VALUES (?, ?, ?, ?, ?, ?, ?)',
    ...[schoolId, accountType, name, newSchoolCode(), email, phone, now],
  )
  store.run(
    `INSERT INTO login (id, school_id, role, username, password, recovery, name, grade, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    ...[id, schoolId, isLearner ? 'individual' : 'school', username, password],
    ...[recoveryCode ? hashRecoveryCode(recoveryCode) : null, name, isLearner ? grade : null, now],
  )
  return { schoolId, id }
}

export function registrationRoutes(service: Service) {
  const { store, sessions, mail, guesses, publicUrl, log } = service
  const links = mailedLinks(service)
  // For an address: all pupils of a school may begin on the same morning.
  const learners = limit(1000, 60)
  const mailed = limit(200, 60)
  const forgetful = limit(200, 1)
  const forgotten = limit(3, 60)
  // Of each sender few, so that nobody keeps a school from registering.
  const [fromSender, toMailbox] = [limit(3, 60), limit(30, 60)]

  /** The sign-in page, where a one-time link leads. */
  const page = (accountType: string, purpose?: Purpose, token?: string) => (lang: string) =>
    `${publicUrl.origin}/school?${new URLSearchParams({ lang, accountType, ...(purpose && { [purpose]: token }) })}`

  const isHeld = (username: string) =>
    sessions.accountWhere(`login.username = ? AND ${hasLapsed} IS NOT TRUE`, username, Date.now()) !== undefined

  /** Registers with a letter, which counts for the sender and for the mailbox; without one nothing has happened. */
  function byMail(sender: string, email: string, register: () => Promise<void>) {
    const box = mailboxOf(email)
    const counts = [
      [fromSender, `${sender} ${box}`],
      [toMailbox, box],
    ] as const
    return counted(counts, register)
  }

  async function sendReset(typed: string) {
    const { confirmed, waiting } = sessions.registeredWith(typed)
    const account = confirmed ?? waiting
    if (!account) return
    const token = await store.change(() => links.make(account.schoolId, 'reset'))
    const letter = resetLetter(page(account.schoolKind, 'reset', token))
    for (const minutes of waits) {
      await new Promise(done => setTimeout(done, minutes * 60_000).unref())
      if (!links.isOpen(token)) return // a newer one has come meanwhile, or one was used
      const isSent = await mail.send(tidyEmail(account.email ?? typed), letter).then(
        () => true,
        () => false, // the log says why
      )
      if (isSent) return store.change(() => links.begin(token, account.schoolId))
    }
  }

  return {
    'POST register': {
      right: 'anyone',
      meantFor: 'anyone',
      read(sent) {
        const accountType = text(sent, 'accountType')
        const name = tidy(text(sent, 'name'))
        const username = optional(sent, 'username')
        const email = tidyEmail(optional(sent, 'email') ?? '') || undefined
        const phone = optional(sent, 'phone')
        const grade = optional(sent, 'grade')
        mustHold(accountType === 'individual' || accountType === 'institution')
        mustHold(name !== '' && !registrationProblems({ accountType, username, name, phone, email }).length)
        mustHold(!grade || isGrade(grade))
        return { accountType, name, password: text(sent, 'password'), username, email, phone, grade }
      },
      async answer({ password, ...registration }, _, { asker, signIn }) {
        const { accountType, email, username } = registration
        mustBePassword(password, { role: accountType === 'individual' ? 'individual' : 'school', owner: 0 })
        if (email) mail.mustWork()
        const made = email ? mailed : learners
        if (made.isReached(asker.name)) throw new Refusal('RATE_LIMITED')
        if (username && isHeld(username)) throw new Refusal('USERNAME_TAKEN') // before any work for it
        const hashed = () => hashPassword(password, { ...asker, person: username ?? email })
        const create = (hash: string, recoveryCode?: string) => {
          const account = createSchool(store, registration, hash, recoveryCode)
          made.take(asker.name) // only now: what fails shuts out nobody
          return account
        }
        if (!email) {
          const [hash, recoveryCode] = [await hashed(), newRecoveryCode()]
          const { id } = await store.change(() => create(hash, recoveryCode))
          return { ...(await signIn(sessions.accountWhere('login.id = ?', id) as Account)), recoveryCode }
        }

        await byMail(asker.name, email, async () => {
          const hash = await hashed()
          const { schoolId, token } = await store.change(() => {
            const { schoolId } = create(hash)
            return { schoolId, token: links.make(schoolId, 'verify') }
          })
          // Only whoever reads the mailbox learns that it has an account; here everything looks the same.
          const { confirmed } = sessions.registeredWith(email)
          const letter = confirmed
            ? knownLetter(page(confirmed.schoolKind), accountType)
            : welcomeLetter(page(accountType, 'verify', token), registration)
          try {
            await mail.send(email, letter)
          } catch (error) {
            await store.change(() => store.run('DELETE FROM school WHERE id = ?', schoolId))
            throw error
          }
        })
        return {}
      },
    },

    'POST verify-email': {
      right: 'anyone',
      meantFor: 'anyone',
      read: sent => ({ token: text(sent, 'token', longest.token) }),
      async answer({ token }) {
        await store.change(() => links.follow(token, 'verify'))
        return {}
      },
    },

    'POST forgot': {
      right: 'anyone',
      meantFor: 'anyone',
      read(sent) {
        const email = text(sent, 'email').trim()
        mustHold(isEmail(tidyEmail(email)))
        return { email }
      },
      answer({ email }, _, { asker }) {
        mail.mustWork()
        forgetful.take(asker.name)
        forgotten.take(mailboxOf(email))
        // After the answer, so that its time doesn't tell whether there is an account.
        setImmediate(() => sendReset(email).catch(error => log(`No link was sent: ${error.message}`)))
        return {}
      },
    },

    'POST reset': {
      right: 'anyone',
      meantFor: 'anyone',
      read: sent => ({ token: text(sent, 'token', longest.token), password: text(sent, 'password') }),
      async answer({ token, password }, _, { asker, remember }) {
        const account = links.accountOf(token, 'reset')
        mustBePassword(password, account) // a refused password leaves the link as it is
        const hash = await hashPassword(password, { ...asker, person: account.id })
        await store.change(() => changePassword(service, links.follow(token, 'reset'), hash))
        remember({ ...account, password: hash })
        return {}
      },
    },

    'POST reset-recovery': {
      right: 'anyone',
      meantFor: 'anyone',
      read: sent => ({
        username: text(sent, 'username').trim(),
        recoveryCode: text(sent, 'recoveryCode'),
        password: text(sent, 'password'),
      }),
      /** Whatever user ID was typed: whoever had the password for a while may have changed it. */
      async answer({ recoveryCode, password }, _, { asker, remember }) {
        const code = hashRecoveryCode(recoveryCode)
        const find = () => sessions.accountWhere('login.recovery = ?', code)
        const account = find()
        if (!account) {
          guesses.countCode(asker)
          throw new Refusal('INVALID_RECOVERY')
        }
        mustBePassword(password, account)
        const hash = await hashPassword(password, { ...asker, person: account.id })
        const next = newRecoveryCode()
        await store.change(() => {
          if (!find()) throw new Refusal('INVALID_RECOVERY') // the code may have been used meanwhile
          store.run('UPDATE login SET recovery = ? WHERE id = ?', hashRecoveryCode(next), account.id)
          changePassword(service, account.id, hash)
        })
        remember({ ...account, password: hash })
        return { recoveryCode: next, username: account.username ?? undefined }
      },
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
