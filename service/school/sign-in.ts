import type { RouteName } from '../../src/accounts/protocol'
import { isStaff, isUsername, tidyCode, tidyIdentity } from '../../src/accounts/rules'
import { changePassword, mustBePassword } from './passwords'
import { Refusal } from './refusal'
import { isTaken } from './registration'
import { type Call, flag, mustHold, nothing, optional, type RoutesOf, type Service, text } from './route'
import { hashPassword, isPassword } from './secrets'
import { type Account, sessionRecord } from './sessions'

export function signInRoutes(service: Service) {
  const { store, sessions, guesses } = service

  /**
   * Gives the first account whose password it is. One that doesn't exist is refused just as slowly. Another's password is
   * still a guess at the first one: whoever registers with its address chooses that password.
   */
  async function checked<Found extends Account>(
    accounts: readonly (Found | undefined)[],
    password: string,
    { known, asker }: Call,
    typed = '',
  ): Promise<Found> {
    let own: Found | undefined
    async function check() {
      for (const account of accounts) if (!own && (await isPassword(password, account?.password))) own = account
      return own !== undefined && own === first
    }
    const [first] = accounts
    const there = first ? known(first) : { schoolmates: [] }
    // Counted together, guesses at an address and at a user ID would tell whose they are.
    const name = typed.includes('@') || !first ? typed.toLowerCase() : first.id
    await guesses.isRight(name, asker, there, check)
    if (!own) throw new Refusal('INVALID_CREDENTIALS')
    return own
  }

  /**
   * Whoever may be meant. Who registered with an address is told that its letter must be opened first, also where it has
   * an account already: else anybody could find that out.
   */
  function accountsNamed(identity: string) {
    if (!identity.includes('@')) return [sessions.accountWhere('login.username = ?', tidyIdentity(identity))]
    const { confirmed, waiting } = sessions.registeredWith(identity)
    return [confirmed, waiting]
  }

  function enter(account: Account, { signIn }: Call) {
    // Told only to who knew the password.
    if (!account.active) throw new Refusal('INVALID_CREDENTIALS', undefined, 403)
    if (!account.isVerified) throw new Refusal('EMAIL_NOT_VERIFIED')
    return signIn(account)
  }

  return {
    'GET me': {
      right: 'signed',
      meantFor: 'anyone',
      read: nothing,
      async answer(_, who) {
        await sessions.touch(who)
        return sessionRecord(who)
      },
    },

    'POST login': {
      right: 'anyone',
      meantFor: 'anyone',
      read: sent => ({ identifier: text(sent, 'identifier').trim(), password: text(sent, 'password') }),
      async answer({ identifier, password }, _, call) {
        return enter(await checked(accountsNamed(identifier), password, call, tidyIdentity(identifier)), call)
      },
    },

    'POST student-login': {
      right: 'anyone',
      meantFor: 'anyone',
      read: sent => ({
        schoolCode: tidyCode(text(sent, 'schoolCode')).toUpperCase(),
        studentCode: tidyCode(text(sent, 'studentCode')).toUpperCase(),
        pin: text(sent, 'pin'),
      }),
      async answer({ schoolCode, studentCode, pin }, _, call) {
        const codes = [schoolCode, studentCode]
        const account = sessions.accountWhere(`school.code = ? AND login.code = ? AND login.role = 'student'`, ...codes)
        return enter(await checked([account], pin, call, codes.join(' ')), call)
      },
    },

    'POST username': {
      right: 'signed',
      meantFor: 'school',
      read: sent => ({
        username: text(sent, 'username').trim(),
        currentPassword: text(sent, 'currentPassword'),
        newPassword: optional(sent, 'newPassword'),
      }),
      async answer({ username, currentPassword, newPassword }, who, call) {
        mustHold(isUsername(username) && !(newPassword && isStaff(who.role, who.owner === 1)))
        if (newPassword) mustBePassword(newPassword, who)
        await checked([who], currentPassword, call)
        const hash = newPassword && (await hashPassword(newPassword, { ...call.asker, person: who.id }))
        await store.change(() => {
          if (isTaken(store, username, who.id)) throw new Refusal('USERNAME_TAKEN')
          const changed = store.run(
            'UPDATE login SET username = ? WHERE id = ? AND password = ?',
            ...[username, who.id, who.password],
          )
          if (!changed) throw new Refusal('INVALID_CREDENTIALS') // another device changed the password meanwhile
          if (hash) changePassword(service, who.id, hash, who.token)
        })
        if (hash) call.remember({ ...who, password: hash })
        return sessionRecord({ ...who, username })
      },
    },

    'POST logout': {
      right: 'anyone',
      meantFor: 'account', // a teacher's late sign-out ends no pupil's session
      read: nothing,
      async answer(_, who) {
        // The cookie stays, and opens nothing any more: a late answer would take away that of who signed in since.
        if (who) await sessions.close(who)
        return {}
      },
    },

    'POST presence': {
      right: 'signed',
      meantFor: 'account',
      read: sent => ({ active: flag(sent, 'active') }),
      async answer({ active }, who) {
        await sessions.touch(who, active)
        return {}
      },
    },

    'POST reauth': {
      right: 'staff',
      meantFor: 'school',
      read: sent => ({ password: text(sent, 'password') }),
      async answer({ password }, who, call) {
        await checked([who], password, call)
        mustBePassword(password, who) // a learner's short one is not enough for the platform's owner
        return sessionRecord(await sessions.unlock(who))
      },
    },

    'POST lock': {
      right: 'signed',
      meantFor: 'school',
      read: nothing,
      async answer(_, who) {
        await sessions.lock(who)
        return {}
      },
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
