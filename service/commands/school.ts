/*
 * Makes a school's account from two command-line words and prints what is needed to sign in. The
 * command makes the password; openSchool checks the input, hashes the password and stores the
 * school in one change. Only the hash goes to createSchool, so the password must be noted from the
 * output.
 */
import { isAccountName, isUsername, tidy } from '../../src/accounts/rules'
import { Refusal } from '../school/refusal'
import { createSchool } from '../school/registration'
import { hashPassword, newPassword, newRecoveryCode } from '../school/secrets'
import type { Store } from '../school/store'
import { storeCommand } from './command'

/** Creates a school that is ready to use, without mail. */
export default () =>
  storeCommand(async (store, name, username) => {
    // Without quotes, Green Hill gh1 would give the name Green and the user ID Hill.
    if (!name || !username) throw new Refusal('VALIDATION', 'Usage: npm run school -- "<name>" <user ID>')
    const password = newPassword()
    const recoveryCode = await openSchool(store, { name, username, password })
    return `${name} can sign in now.
User ID: ${username}
Password: ${password}
Recovery code, for choosing another password: ${recoveryCode}`
  })

/** Gives the school's recovery code: without an e-mail address it has no other way to a new password. */
export async function openSchool(store: Store, school: { name: string; username: string; password: string }) {
  const [name, username] = [tidy(school.name), school.username]
  if (!isAccountName(name)) throw new Refusal('VALIDATION', 'The name must have 1 to 120 characters.')
  if (!isUsername(username))
    throw new Refusal('VALIDATION', 'The user ID must have 3 to 32 letters, digits, dots, hyphens or underscores.')
  // Hashing is awaited first, so the change doesn't have to wait for it.
  const hash = await hashPassword(school.password, { name })
  const recoveryCode = newRecoveryCode()
  try {
    await store.change(() => createSchool(store, { accountType: 'institution', name, username }, hash, recoveryCode))
    return recoveryCode
  } catch (error) {
    // Other errors, such as a full disk, go on unchanged for command to explain.
    if (!(error instanceof Refusal)) throw error
    throw new Refusal(error.code, `The user ID ${username} is taken.`)
  }
}
