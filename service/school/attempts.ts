import { Readable } from 'node:stream'
import type { AttemptFilters, AttemptRecord, ResultPayload, RouteName, WrongAnswer } from '../../src/accounts/protocol'
import { longest, mostExported, resultPayload, tidy } from '../../src/accounts/rules'
import { holdsText, type Place, paged, pageFields, pageOf } from './paging'
import { Refusal } from './refusal'
import { mustHold, optional, type RoutesOf, type School, text } from './route'
import type { Account } from './sessions'
import { columnsOf, type Store } from './store'
import type { Asker } from './turns'

const day = 86_400_000

type Row = Omit<AttemptRecord, 'createdAt' | 'wrong'> & { id: number; createdAt: number }

const columns = columnsOf<Row>({
  id: 'attempt.id',
  attemptId: 'attempt_id',
  studentName: 'name',
  studentCode: 'code',
  grade: 'grade',
  board: 'board',
  score: 'score',
  total: 'total',
  wrongCount: 'total - score',
  createdAt: 'created_at',
})

const record = ({ id: _, createdAt, ...attempt }: Row): AttemptRecord => ({
  ...attempt,
  createdAt: new Date(createdAt).toISOString(),
})

/** Keeps a finished game, once however often it is sent; part of a change. */
export function keepAttempt(
  store: Store,
  who: Pick<Account, 'id' | 'role' | 'schoolId' | 'name' | 'code'>,
  { attemptId, studentName, studentCode, grade, board, score, total, wrong, ...game }: ResultPayload,
  now = Date.now(),
): void {
  const isSchool = who.role === 'school'
  const studentId = isSchool ? null : who.id
  const known = store.get<{ studentId: string | null }>(
    'SELECT student_id AS studentId FROM attempt WHERE school_id = ? AND attempt_id = ?',
    ...[who.schoolId, attemptId],
  )
  if (known && known.studentId !== studentId) throw new Refusal('CONFLICT')
  if (known) return

  // Under the school's account children type their own names and codes.
  const [name, code] = isSchool ? [tidy(studentName), typedCode(studentCode)] : [who.name, who.code]
  // The update changes nothing, but makes a known player's id come back too.
  const player = store.get<{ id: number }>(
    `INSERT INTO player (school_id, name, code, grade, board) VALUES (?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET name = name RETURNING id`,
    ...[who.schoolId, name, code, String(grade), board],
  ) as { id: number }
  store.run(
    `INSERT INTO attempt (school_id, student_id, player_id, attempt_id, score, total, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    ...[who.schoolId, studentId, player.id, attemptId, score, total, now],
  )
  store.run(
    'INSERT INTO attempt_detail (attempt, wrong, game) VALUES (last_insert_rowid(), ?, ?)',
    ...[JSON.stringify(wrong), JSON.stringify(shortened(game))],
  )
}

/** Games send whatever the field held. */
const typedCode = (code: unknown) =>
  typeof code === 'string' || typeof code === 'number' ? tidy(String(code).slice(0, longest.studentCode)) : ''

/** What nothing checks, such as the names of chapter and topic, takes no more room than the game's own page gives it. */
const shortened = (game: object) =>
  Object.fromEntries(
    Object.entries(game)
      .filter(([, value]) => typeof value !== 'object')
      .map(([field, value]) => [field, typeof value === 'string' ? value.slice(0, 300) : value]),
  )

/** Midnight in India, where a day of results begins. */
const startOf = (date: string) => (/^\d{4}-\d\d-\d\d$/.test(date) ? Date.parse(`${date}T00:00:00+05:30`) : Number.NaN)

function filterFields(sent: Record<string, unknown>): AttemptFilters {
  const [from, to] = [optional(sent, 'from'), optional(sent, 'to')]
  for (const date of [from, to]) mustHold(!date || !Number.isNaN(startOf(date)))
  return {
    name: optional(sent, 'name'),
    studentCode: optional(sent, 'studentCode'),
    class: optional(sent, 'class'),
    board: optional(sent, 'board'),
    from,
    to,
  }
}

export function attemptRoutes({ store, inTurn, log }: School) {
  /** A school's results that fit, the newest first, after a place in the list. */
  function find(schoolId: string, filters: AttemptFilters, after: Place, most: number) {
    const { name = '', studentCode = '', class: grade = '', board = '', from, to } = filters
    // A search goes through the players, who are few; the whole list through the results in their order.
    const isSearch = name || studentCode || grade || board
    const [source, owner] = isSearch
      ? ['player CROSS JOIN attempt', 'player.school_id']
      : ['attempt CROSS JOIN player', 'attempt.school_id']
    const start = from ? startOf(from) : 0
    const end = to ? startOf(to) + day : Number.MAX_SAFE_INTEGER
    const { createdAt, id } = after.createdAt < end ? after : { createdAt: end, id: 0 }
    return store.all<Row>(
      `SELECT ${columns} FROM ${source} ON player.id = player_id
       WHERE ${owner} = ? AND ${holdsText('name')} AND lower(?) IN ('', lower(code))
         AND ? IN ('', grade) AND ? IN ('', board) AND created_at >= ? AND (created_at, attempt.id) < (?, ?)
       ORDER BY created_at DESC, attempt.id DESC LIMIT ?`,
      ...[schoolId, tidy(name), tidy(studentCode), grade, board, start, createdAt, Number(id), most],
    )
  }

  const wrongOf = (id: number) =>
    (store.get('SELECT wrong FROM attempt_detail WHERE attempt = ?', id) as { wrong: string }).wrong

  function one(owner: 'attempt.school_id' | 'student_id', ownerId: string, attemptId: string) {
    const row = store.get<Row>(
      `SELECT ${columns} FROM attempt JOIN player ON player.id = player_id WHERE ${owner} = ? AND attempt_id = ?`,
      ...[ownerId, attemptId],
    )
    if (!row) throw new Refusal('NOT_FOUND')
    return { attempt: { ...record(row), wrong: JSON.parse(wrongOf(row.id)) as WrongAnswer[] } }
  }

  /** The export as pieces of JSON text, each read in a turn of its own: it may hold a whole year of a school. */
  async function* exported(asker: Asker, filters: AttemptFilters) {
    const { name: schoolId } = asker
    let after: Place = { createdAt: Number.MAX_SAFE_INTEGER, id: 0 }
    let count = 0

    function nextPiece() {
      let piece = ''
      for (const row of find(schoolId, filters, after, Math.min(150, mostExported - count))) {
        piece += `${count++ ? ',' : ''}${JSON.stringify(record(row)).slice(0, -1)},"wrong":${wrongOf(row.id)}}`
        after = row
        if (piece.length > 200_000) break
      }
      return piece
    }

    const head = { school: { id: schoolId }, exportedAt: new Date().toISOString() }
    yield `${JSON.stringify(head).slice(0, -1)},"attempts":[`
    let piece = await inTurn(asker, nextPiece)
    while (piece) {
      yield piece
      piece = await inTurn(asker, nextPiece)
    }
    const truncated = await inTurn(asker, () => find(schoolId, filters, after, 1).length > 0)
    yield `],"truncated":${truncated}}`
  }

  return {
    'POST attempts': {
      right: 'signed',
      read(sent) {
        const result = resultPayload(sent)
        mustHold(result !== null)
        return result
      },
      async answer(result, who) {
        await store.change(() => keepAttempt(store, who, result))
        return { ok: true, attemptId: result.attemptId }
      },
    },

    'GET attempts': {
      right: 'unlocked',
      read: sent => ({ ...filterFields(sent), ...pageFields(sent) }),
      async answer({ limit, cursor, ...filters }, { schoolId }, { asker: { gone } }) {
        const { size, ...after } = pageOf({ limit, cursor })
        const found = await inTurn({ name: schoolId, gone }, () => find(schoolId, filters, after, size + 1))
        const { rows, nextCursor } = paged(found, size)
        return { attempts: rows.map(record), nextCursor }
      },
    },

    'GET attempts/:id': {
      right: 'unlocked',
      read: sent => ({ id: text(sent, 'id') }),
      answer: ({ id }, who) => one('attempt.school_id', who.schoolId, id),
    },

    'GET export': {
      right: 'unlocked',
      read: filterFields,
      answer: (filters, { schoolId }, { asker: { gone } }) =>
        Readable.from(exported({ name: schoolId, gone }, filters)).on('error', error => {
          if (!gone?.aborted) log(`An export broke off: ${error.stack}`)
        }),
    },

    'GET student-attempts': {
      right: 'learner',
      read: pageFields,
      answer(paging, who) {
        const { size, createdAt, id } = pageOf(paging)
        const found = store.all<Row>(
          `SELECT ${columns} FROM attempt JOIN player ON player.id = player_id
           WHERE student_id = ? AND (created_at, attempt.id) < (?, ?)
           ORDER BY created_at DESC, attempt.id DESC LIMIT ?`,
          ...[who.id, createdAt, Number(id), size + 1],
        )
        const { rows, nextCursor } = paged(found, size)
        return { attempts: rows.map(record), nextCursor }
      },
    },

    'GET student-attempts/:id': {
      right: 'learner',
      read: sent => ({ id: text(sent, 'id') }),
      answer: ({ id }, who) => one('student_id', who.id, id),
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
