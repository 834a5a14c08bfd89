import { createHash, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto'

// Passwords and PINs are kept as slow hashes, tokens and recovery codes, which nobody can guess, as plain ones.

const cost = { N: 16384, r: 8, p: 1 }
const keyLength = 32

const derived = (password: string, salt: string, { N, r, p } = cost) =>
  new Promise<Buffer>((resolve, reject) =>
    scrypt(password.normalize('NFC'), salt, keyLength, { N, r, p }, (error, key) =>
      error ? reject(error) : resolve(key),
    ),
  )

/** The hash with all that is needed to check it, also after the cost has changed. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16).toString('base64')
  const key = await derived(password, salt)
  return ['scrypt', cost.N, cost.r, cost.p, salt, key.toString('base64')].join('$')
}

/** Against no hash at all it takes as long and says no: nobody learns from it who has an account. */
export async function isPassword(password: string, hash = nobody): Promise<boolean> {
  const [, N, r, p, salt, key] = hash.split('$')
  const found = await derived(password, salt, { N: Number(N), r: Number(r), p: Number(p) })
  return timingSafeEqual(found, Buffer.from(key, 'base64'))
}

const nobody = `scrypt$${cost.N}$${cost.r}$${cost.p}$nobody$${randomBytes(keyLength).toString('base64')}`

let classTurn: Promise<unknown> = Promise.resolve()

/** Hashes for a whole class, two at a time over all classes: the other threads serve children who sign in meanwhile. */
export async function hashAll(passwords: readonly string[]): Promise<string[]> {
  const hashes: string[] = []
  while (hashes.length < passwords.length) {
    const next = passwords.slice(hashes.length, hashes.length + 2)
    const turn = classTurn.then(() => Promise.all(next.map(hashPassword)))
    classTurn = turn.catch(() => {})
    hashes.push(...(await turn))
  }
  return hashes
}

export const newToken = (): string => randomBytes(32).toString('base64url')

export const hashToken = (token: string): string => createHash('sha256').update(token).digest('base64url')

// Without 0, O, 1, I and L, which people mix up when they copy them.
const letters = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789'

const code = (length: number) => Array.from({ length }, () => letters[randomInt(letters.length)]).join('')

export const newSchoolCode = (): string => code(6)

export const newRecoveryCode = (): string => [code(4), code(4), code(4), code(4)].join('-')

export const hashRecoveryCode = (typed: string): string => hashToken(typed.toUpperCase().replace(/[^A-Z0-9]/g, ''))

/** Six digits; spreadsheets would drop a leading zero. */
export const newPin = (): string => String(randomInt(100_000, 1_000_000))

/** A first password for someone who gets it on a screen or on paper. */
export const newPassword = (): string => [code(4), code(4), code(4)].join('-')
