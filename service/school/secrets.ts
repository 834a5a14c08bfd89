import { createHash, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto'
import { westernDigits } from '../../src/accounts/rules'
import { type Asker, turns } from './turns'

// Passwords and PINs are kept as slow hashes, tokens and recovery codes, which nobody can guess, as plain ones.

const cost = { N: 16384, r: 8, p: 1 }
const keyLength = 32

/** One of the four threads that also read files is always left for them. */
const atOnce = 3
/** Whoever checks or chooses a password does so in a turn of this. */
export const hashing = turns(atOnce)

const derived = (password: string, salt: string, { N, r, p }: typeof cost) =>
  new Promise<Buffer>((resolve, reject) =>
    scrypt(password.normalize('NFC'), salt, keyLength, { N, r, p }, (error, key) =>
      error ? reject(error) : resolve(key),
    ),
  )

/**
 * The hash with all that is needed to check it, also after the cost has changed. It is the same for digits of a Hindi
 * keyboard as for all others, so that the password works on both. New passwords have a line of their own:
 * no sign-in waits for many of them.
 */
export async function hashPassword(password: string, asker: Asker): Promise<string> {
  const salt = randomBytes(16).toString('base64')
  const key = await hashing({ ...asker, name: `new ${asker.name}` }, () => derived(westernDigits(password), salt, cost))
  return ['scrypt', cost.N, cost.r, cost.p, salt, key.toString('base64')].join('$')
}

/** Against no hash at all it takes as long and says no: nobody learns from it who has an account. */
export async function isPassword(password: string, hash = nobody): Promise<boolean> {
  const [, N, r, p, salt, key] = hash.split('$')
  // As typed first: some were kept with the digits of a Hindi keyboard.
  for (const meant of new Set([password, westernDigits(password)])) {
    const found = await derived(meant, salt, { N: Number(N), r: Number(r), p: Number(p) })
    if (timingSafeEqual(found, Buffer.from(key, 'base64'))) return true
  }
  return false
}

const nobody = `scrypt$${cost.N}$${cost.r}$${cost.p}$nobody$${randomBytes(keyLength).toString('base64')}`

/** Hashes for a whole class. Never all at once, so that others of the school get their turn in between. */
export async function hashAll(passwords: readonly string[], asker: Asker): Promise<string[]> {
  const hashes: string[] = []
  while (hashes.length < passwords.length) {
    const next = passwords.slice(hashes.length, hashes.length + atOnce)
    hashes.push(...(await Promise.all(next.map(password => hashPassword(password, asker)))))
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

export const hashRecoveryCode = (typed: string): string =>
  hashToken(westernDigits(typed.toUpperCase()).replace(/[^A-Z0-9]/g, ''))

/** Six digits; spreadsheets would drop a leading zero. */
export const newPin = (): string => String(randomInt(100_000, 1_000_000))

/** A first password for someone who gets it on a screen or on paper. */
export const newPassword = (): string => [code(4), code(4), code(4)].join('-')
