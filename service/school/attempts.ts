import { StringDecoder } from 'node:string_decoder'
import type { AttemptFilters, AttemptRecord, ResultPayload, RouteName } from '../../src/accounts/protocol'
import { longest, mostExported, resultPayload, tidy } from '../../src/accounts/rules'
import { KiB } from './bodies'
import { type Place, paged, pageFields, pageOf } from './paging'
import { inPieces } from './pieces'
import { Refusal } from './refusal'
import { mustHold, optional, type RoutesOf, type Service, text } from './route'
import { allOf, type Condition, lookThrough, nameHolds } from './search'
import type { Account } from './sessions'
import { columnsOf, type Store } from './store'
import { type Asker, turns } from './turns'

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

type Player = Pick<Account, 'id' | 'role' | 'schoolId' | 'name' | 'code'>

const studentIdOf = ({ role, id }: Player) => (role === 'school' ? null : id)

/** Whether the service already has a game from this account. */
function isKept(store: Store, who: Player, attemptId: string) {
  const known = store.get<{ studentId: string | null }>(
    'SELECT student_id AS studentId FROM attempt WHERE school_id = ? AND attempt_id = ?',
    ...[who.schoolId, attemptId],
  )
  if (known && known.studentId !== studentIdOf(who)) throw new Refusal('CONFLICT')
  return known !== undefined
}

/** Keeps a finished game, once however often it is sent, and tells whether it was new; part of a change. */
export function keepAttempt(
  store: Store,
  who: Player,
  { attemptId, studentName, studentCode, grade, board, score, total, wrong, ...game }: ResultPayload,
  now = Date.now(),
): boolean {
  if (isKept(store, who, attemptId)) return false
  if (who.role === 'student' && hasPlayedEnough(store, who.id, now)) throw new Refusal('RATE_LIMITED')

  // Under the school's account children type their own names and codes.
  const [name, code] = who.role === 'school' ? [tidy(studentName), typedCode(studentCode)] : [who.name, who.code]
  // The update changes nothing, but makes a known player's id come back too.
  const player = store.get<{ id: number }>(
    `INSERT INTO player (school_id, name, code, grade, board) VALUES (?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET name = name RETURNING id`,
    ...[who.schoolId, name, code, String(grade), board],
  ) as { id: number }
  store.run(
    `INSERT INTO attempt (school_id, student_id, player_id, attempt_id, score, total, created_at)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    ...[who.schoolId, studentIdOf(who), player.id, attemptId, score, total, now],
  )
  store.run(
    'INSERT INTO attempt_detail (attempt, wrong, game) VALUES (last_insert_rowid(), ?, ?)',
    ...[JSON.stringify(wrong), JSON.stringify(shortened(game))],
  )
  return true
}

/** The most that a game takes on the disk, its rows and their indexes included. */
const sizeOf = (game: ResultPayload) => Buffer.byteLength(JSON.stringify(game)) + 1000

/** More than anyone plays; without an end, one pupil's forged games would bury those of all others. */
const mostInDay = 500

/** Games that seem to come from later were stored before the server's clock fell back, and don't count. */
const hasPlayedEnough = (store: Store, studentId: string, now: number) =>
  store.get(
    'SELECT 1 FROM attempt WHERE student_id = ? AND created_at > ? AND created_at <= ? LIMIT 1 OFFSET ?',
    ...[studentId, now - day, now, mostInDay - 1],
  ) !== undefined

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

/** In SQL: children type 7A, 7 A or ७A. */
const asMeant = (code: string) =>
  [...'०१२३४५६७८९'].reduce((sql, digit, value) => `replace(${sql}, '${digit}', ${value})`, `replace(${code}, ' ', '')`)

/** What is looked for, in one school. */
type Search = AttemptFilters & { schoolId: string }

/** What a search asks of the players. */
function conditionsOf({ name, studentCode = '', class: grade = '', board = '' }: AttemptFilters): Condition[] {
  const asked: Condition[] = [
    ['grade = ?', grade],
    ['board = ?', board],
    [`${asMeant('code')} = ${asMeant('?')} COLLATE NOCASE`, tidy(studentCode)],
  ]
  return [...asked.filter(([, value]) => value), ...nameHolds('name', name)] // names last: they take longest
}

/** 10,000 usual games fit, and a computer with 2 GB of memory still reads the file and makes a PDF of it. */
const mostInFile = { bytes: 48_000_000, wrong: 200_000 }

/** The place of a result in the list. */
type Found = { createdAt: number; id: number }

const newestFirst = (a: Found, b: Found) => b.createdAt - a.createdAt || b.id - a.id
const idsOf = (found: readonly Found[]) => found.map(({ id }) => id)

export function attemptRoutes(service: Service) {
  const { store, withRoom, inTurn, log } = service
  /** A search for a download has thousands of results in mind until it ends. */
  const fewAtOnce = turns(4)

  function newest(rows: string, conditions: readonly Condition[], most: number) {
    const [where, values] = allOf(conditions)
    return store.all<Found>(
      `SELECT created_at AS createdAt, attempt.id FROM ${rows} WHERE ${where}
       ORDER BY created_at DESC, attempt.id DESC LIMIT ?`,
      ...[...values, most],
    )
  }

  /** Which results of a school fit, the newest first, after a place in the list. */
  async function find(asker: Asker, filters: Search, after: Place, most: number): Promise<Found[]> {
    const { schoolId, from, to } = filters
    const end = to ? startOf(to) + day : Number.MAX_SAFE_INTEGER
    const { createdAt, id } = after.createdAt < end ? after : { createdAt: end, id: 0 }
    const earliest = { createdAt: from ? startOf(from) : 0, id: 0 }
    const inTime = (since = earliest): Condition[] => [
      ['(created_at, attempt.id) < (?, ?)', createdAt, Number(id)],
      ['(created_at, attempt.id) > (?, ?)', since.createdAt, since.id],
    ]
    const wanted = conditionsOf(filters)
    if (!wanted.length) return inTurn(asker, () => newest('attempt', [['school_id = ?', schoolId], ...inTime()], most))

    // Of what comes while it looks, a search would find some results and miss older ones.
    const known = store.get<Found>('SELECT id FROM attempt ORDER BY id DESC LIMIT 1')
    wanted.push(['attempt.id <= ?', known?.id ?? 0])
    let found: Found[] = []
    // It goes through the players, who are few.
    const players = { table: 'player', of: [['player.school_id = ?', schoolId]], by: ['name', 'code'] } as const
    await lookThrough(service, asker, players, part => {
      const conditions = [...part, ...wanted, ...inTime(found[most - 1])]
      const more = newest('player CROSS JOIN attempt ON player.id = player_id', conditions, most)
      if (more.length) found = [...found, ...more].sort(newestFirst).slice(0, most)
      return false
    })
    return found
  }

  const rowsOf = (ids: readonly number[]) =>
    store.all<Row>(
      `SELECT ${columns} FROM json_each(?) AS place CROSS JOIN attempt ON attempt.id = place.value
       CROSS JOIN player ON player.id = player_id ORDER BY place.key`,
      JSON.stringify(ids),
    )

  function* oneByOne(ids: readonly number[]) {
    for (let first = 0; first < ids.length; first += 150) yield* rowsOf(ids.slice(first, first + 150))
  }

  /** The wrong answers of a game as JSON text, part by part: forged ones fill megabytes. */
  function* wrongOf(id: number) {
    const most = 150_000
    const decoder = new StringDecoder() // keeps each character whole
    let [place, isMore] = [1, true]
    function next() {
      // As bytes, which SQL finds at once.
      const { part } = store.get(
        'SELECT substr(CAST(wrong AS BLOB), ?, ?) AS part FROM attempt_detail WHERE attempt = ?',
        ...[place, most, id],
      ) as { part: Buffer }
      place += most
      isMore = part.length === most
      return decoder.write(part)
    }
    while (isMore) yield next()
  }

  /** A result with its wrong answers as JSON text. */
  function* whole(row: Row) {
    yield `${JSON.stringify(record(row)).slice(0, -1)},"wrong":`
    yield* wrongOf(row.id)
    yield '}'
  }

  function* alone(row: Row) {
    yield '{"attempt":'
    yield* whole(row)
    yield '}'
  }

  /** A whole year of a school. */
  function* exported(schoolId: string, found: readonly number[]) {
    const head = { school: { id: schoolId }, exportedAt: new Date().toISOString() }
    yield `${JSON.stringify(head).slice(0, -1)},"attempts":[`
    let [count, bytes, wrong] = [0, 0, 0]
    for (const row of oneByOne(found.slice(0, mostExported))) {
      if (bytes > mostInFile.bytes || wrong > mostInFile.wrong) break
      wrong += row.wrongCount
      if (count++) yield ','
      for (const part of whole(row)) {
        bytes += Buffer.byteLength(part)
        yield part
      }
    }
    yield `],"truncated":${found.length > count}}`
  }

  /** That someone leaves before the end is no failure. */
  const answered = (asker: Asker, text: Iterator<string>) =>
    inPieces(text, read => inTurn(asker, read)).on('error', error => {
      if (!asker.gone?.aborted) log(`An answer broke off: ${error.stack}`)
    })

  function one(asker: Asker, owner: 'attempt.school_id' | 'student_id', ownerId: string, attemptId: string) {
    const row = store.get<Row>(
      `SELECT ${columns} FROM attempt JOIN player ON player.id = player_id WHERE ${owner} = ? AND attempt_id = ?`,
      ...[ownerId, attemptId],
    )
    if (!row) throw new Refusal('NOT_FOUND')
    return answered(asker, alone(row))
  }

  return {
    'POST attempts': {
      right: 'signed',
      meantFor: 'account',
      body: { most: 4096 * KiB }, // a game with a hundred long wrong answers has to pass
      read(sent) {
        const result = resultPayload(sent)
        mustHold(result !== null)
        return result
      },
      async answer(result, who, { asker }) {
        const { attemptId } = result
        const keep = () => store.change(() => keepAttempt(store, who, result))
        // Looked up before any change, which a full disk may refuse.
        if (!isKept(store, who, attemptId)) await withRoom(who, asker.name, sizeOf(result), keep)
        return { ok: true, attemptId }
      },
    },

    'GET attempts': {
      right: 'unlocked',
      meantFor: 'school',
      read: sent => ({ ...filterFields(sent), ...pageFields(sent) }),
      async answer({ limit, cursor, ...filters }, { schoolId }, { asker: { gone } }) {
        const { size, ...after } = pageOf({ limit, cursor })
        const found = await find({ name: schoolId, gone }, { ...filters, schoolId }, after, size + 1)
        const { rows, nextCursor } = paged(found, size)
        return { attempts: rowsOf(idsOf(rows)).map(record), nextCursor }
      },
    },

    'GET attempts/:id': {
      right: 'unlocked',
      meantFor: 'school',
      read: sent => ({ id: text(sent, 'id') }),
      answer: ({ id }, { schoolId }, { asker: { gone } }) =>
        one({ name: schoolId, gone }, 'attempt.school_id', schoolId, id),
    },

    'GET export': {
      right: 'unlocked',
      meantFor: 'school',
      isCompressed: true,
      read: filterFields,
      async answer(filters, { schoolId }, { asker: { gone } }) {
        const asker = { name: schoolId, gone }
        const search = () => find(asker, { ...filters, schoolId }, pageOf({}), mostExported + 1).then(idsOf)
        return answered(asker, exported(schoolId, await fewAtOnce(asker, search)))
      },
    },

    'GET student-attempts': {
      right: 'learner',
      meantFor: 'school',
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
      meantFor: 'school',
      read: sent => ({ id: text(sent, 'id') }),
      answer: ({ id }, who, { asker }) => one({ ...asker, person: who.id }, 'student_id', who.id, id),
    },
  } satisfies Partial<RoutesOf<RouteName>>
}
