/*
 * Covers what passes between the game and its service. accountOf turns an answer into an account
 * or null, ask sorts replies into data and failures, and verdict decides what a failed upload
 * means for the next attempt. resultPayload, isAccountName and isTypedCode guard what a finished
 * game may contain. A common thread is that an answer may come from a network in between and not
 * from the service.
 */
import { expect, test, vi } from 'vitest'
import { accountOf } from '../../src/accounts/link/identity'
import { QueueFailure } from '../../src/accounts/link/pending'
import { verdict } from '../../src/accounts/link/verdict'
import { isAccountName, isTypedCode, resultPayload } from '../../src/accounts/rules'
import { ask, ServiceFailure } from '../../src/accounts/service'

const id = '0b7c6c1e-1f2a-4b3c-8d4e-5f6a7b8c9d0e'
const school = { id, name: 'सरस्वती विद्या मंदिर' }
const student = { id, name: 'मीरा', grade: 5, studentCode: 'R-1' }

// The role may be missing for a school, but not for pupils and learners. A class given as the
// number 5 comes out as text, and a name comes out trimmed and in composed Unicode form.
test.each([
  ['a school', { school }, { role: 'school', actorId: `school:${id}`, accountType: 'institution' }],
  ['a pupil', { role: 'student', school, student }, { actorId: `student:${id}`, student: { grade: '5' } }],
  ['a learner', { role: 'individual', school, student }, { accountType: 'individual' }],
  ['an owner', { school, platformOwner: true }, { platformOwner: true }],
  ['no pupil is the owner', { role: 'student', school, student, platformOwner: true }, { platformOwner: false }],
  [
    'a name in the form of the form',
    { role: 'student', school, student: { ...student, name: ' फ़िज़ा' } },
    { student: { name: 'फ़िज़ा'.normalize('NFC') } },
  ],
])('an answer names %s', (_, session, account) => expect(accountOf(session)).toMatchObject(account))

// Each case spoils one thing in an otherwise plausible answer. The odd id differs in a single
// digit, the one that marks the variant of a UUID, and the last case names an actor that
// contradicts the school.
test.each([
  ['no record', null],
  ['no school', { role: 'school' }],
  ['a school without a name', { school: { id, name: ' ' } }],
  ['an odd id', { school: { ...school, id: id.replace('-8', '-1') } }],
  ['a hint that is none', { school: { ...school, emailHint: null } }],
  ['a learner without a role', { school, student }],
  ['a pupil without a record', { role: 'student', school }],
  ['class 0', { role: 'student', school, student: { ...student, grade: '0' } }],
  ['class 05', { role: 'student', school, student: { ...student, grade: '05' } }],
  ['another actor', { school, actorId: `student:${id}` }],
])('an answer with %s names nobody', (_, session) => expect(accountOf(session)).toBeNull())

const refused = (status: number, code?: string, retryAfter?: number) =>
  new ServiceFailure('refused', status, code, retryAfter)

// The wait is 15 when none is given, and is otherwise held between 5 and 300: 2 becomes 5, and
// 1000 becomes 300. A refusal without a code is reported as REJECTED.
test.each([
  [refused(401), { sign: 'authRequired' }],
  [refused(409, 'ACTOR_CHANGED'), { sign: 'schoolChanged' }],
  [refused(400, 'VALIDATION'), { refused: 'VALIDATION' }],
  [refused(409), { refused: 'REJECTED' }],
  [refused(500), { retry: 15 }],
  [refused(429, 'RATE_LIMITED', 2), { retry: 5 }],
  [refused(503, undefined, 1000), { retry: 300 }],
  [new ServiceFailure('network'), { retry: 15 }],
  [new QueueFailure('QUEUE_CORRUPT'), { stuck: 'corruptQueue' }],
])('a failed upload: %o means %o', (failure, meaning) => expect(verdict(failure)).toEqual(meaning))

/**
 * Delivers a status and some bytes before it fails, so the error shows up only while the body is
 * being read.
 */
const halfAnswer = () =>
  new ReadableStream({
    start(stream) {
      stream.enqueue(new TextEncoder().encode('{"role":"school",'))
      stream.error(new TypeError('the connection is gone'))
    },
  })
const html = '<!doctype html><title>Sign in to this Wi-Fi</title>'
/**
 * Both kinds of headers carry a waiting time, but only the answer with status 503 is expected to
 * pass it on.
 */
const [asJson, asHtml] = ['application/json', 'text/html'].map(type => ({ 'content-type': type, 'retry-after': '60' }))
/**
 * The undefined status is part of the check: a page from a portal must not leave its 401 or 403
 * behind, or it would pass for a refusal by the service.
 */
const noAnswer = { reason: 'network', status: undefined }
const isDown = { reason: 'refused', status: 503, code: undefined, retryAfter: 60 }

test.each([
  ['one that breaks off', halfAnswer(), 200, asJson, noAnswer],
  ['a login portal’s page', html, 200, asHtml, noAnswer],
  ['one that says it were JSON', html, 200, asJson, noAnswer],
  ['an empty one', '', 200, {}, noAnswer],
  ['a plain text', 'Blocked', 403, {}, noAnswer],
  ['a filter’s page', html, 401, asHtml, noAnswer],
  ['an empty refusal without a type', '', 409, {}, noAnswer],
  ['a portal’s own status', html, 511, asHtml, noAnswer],
  ['the web server’s page while the service is down', html, 503, asHtml, isDown],
  ['an empty refusal of the service’s type', '', 403, asJson, { reason: 'refused', status: 403, code: undefined }],
  ['a refusal whose type is lost', '{"error":{"code":"VALIDATION"}}', 400, {}, { status: 400, code: 'VALIDATION' }],
  ['an answer whose type is changed', '{"role":"school"}', 200, asHtml, { role: 'school' }],
  ['a success without a body', null, 204, {}, {}],
])('what comes in answer is read as what it is: %s', async (_, body, status, headers, meaning) => {
  vi.stubGlobal('fetch', async () => new Response(body, { status, headers }))
  // Catching the failure as a value lets data and failures go through the same comparison.
  const outcome = await ask('GET me', {}).catch(failure => failure)
  // An expected reason or code marks the cases that must fail; the others must give plain data.
  expect(outcome instanceof ServiceFailure).toBe('reason' in meaning || 'code' in meaning)
  expect(outcome).toMatchObject(meaning)
  vi.unstubAllGlobals()
})

const wrong = { question: 'q', chosen: '', correct: 'b', why: '' }
/**
 * One right out of two leaves exactly one wrong answer; the refused cases below upset this balance
 * or a single field.
 */
const result = {
  attemptId: id,
  studentName: 'म',
  studentCode: '',
  grade: '4',
  board: 'ncert',
  score: 1,
  total: 2,
  wrong: [wrong],
}

test('a finished game is taken as it is', () => {
  expect(resultPayload(result)).toEqual(result)
  // The board brisca passes here with class 1, but is refused below with class 4.
  expect(resultPayload({ ...result, grade: 1, board: 'brisca', lang: 'hi' })).toMatchObject({ board: 'brisca' })
})

test.each([
  [{ extra: 1 }],
  [{ attemptId: 'x' }],
  [{ studentName: ' ' }],
  [{ grade: '13' }],
  [{ board: 'brisca' }],
  [{ total: 0, score: 0, wrong: [] }],
  [{ total: 101 }],
  [{ score: 2 }],
  [{ wrong: [{ ...wrong, chosen: 'b' }] }],
  [{ wrong: [{ ...wrong, chosen: null }] }],
  [{ wrong: [{ ...wrong, more: '' }] }],
  [{ lang: 10n }],
])('a game with %o is refused', change => expect(resultPayload({ ...result, ...change })).toBeNull())

// Length is counted in UTF-16 units with 120 as the limit: 61 party signs take two units each,
// which makes 122.
test.each([
  ['', false],
  ['आशा\t', false],
  ['आशा\x7f', false],
  ['आ'.repeat(120), true],
  ['🎉'.repeat(61), false],
  ['???? K.', true], // as some accounts are called, whose games must count
])('a player may be called %j: %s', (studentName, isRight) => {
  expect(isAccountName(studentName)).toBe(isRight)
  // The two checks must agree, or a player with an accepted name would lose finished games.
  if (isRight) expect(resultPayload({ ...result, studentName })).not.toBeNull()
})

test.each([
  ['', true],
  ['रोल 7', true],
  ['7\n', false],
  ['7'.repeat(60), true],
  ['7'.repeat(61), false],
])('a player may have the code %j: %s', (code, isRight) => expect(isTypedCode(code)).toBe(isRight))
