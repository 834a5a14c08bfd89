/*
 * Marks an existing login as owner, by the user ID given on the command line, in the store that
 * storeCommand opens and closes.
 */
import { Refusal } from '../school/refusal'
import type { Store } from '../school/store'
import { storeCommand } from './command'

/** Makes an account the owner of the whole platform, who sees all registrations. */
export default () =>
  storeCommand(async (store, username) => {
    if (!username) throw new Refusal('VALIDATION', 'Usage: npm run owner -- <user ID>')
    await makeOwner(store, username)
    return `${username} is the platform's owner now. Its password must have at least 12 characters.`
  })

export const makeOwner = (store: Store, username: string) =>
  store.change(() => {
    // A student's login and an unknown ID both match no row, so both end here.
    if (!store.run(`UPDATE login SET owner = 1 WHERE username = ? AND role <> 'student'`, username))
      throw new Refusal('NOT_FOUND', `No school and no learner of its own has the user ID ${username}.`)
  })
