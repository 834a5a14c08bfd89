/*
 * Lets staff list, create, re-PIN and switch off the students of their own school. Each route
 * checks what was sent in `read`, then answers for the signed-in account, whose `schoolId` bounds
 * the queries and the check of a student's id. Passwords are hashed before `store.change`, since
 * its callback runs synchronously inside a transaction that other changes may share. A PIN leaves
 * in plain text with the answer while the table gets its hash, so answers to bulk requests are
 * kept in memory for a while.
 */
import { randomUUID } from 'node:crypto'
import type { Answer, NewStudent, RouteName, StudentRecord, Taken } from '../../src/accounts/protocol'
import { patience } from '../../src/accounts/protocol'
import { isGrade, isRecord, isUsername, isUuid, mostStudents, studentProblems, tidy } from '../../src/accounts/rules'
import { KiB } from './bodies'
import { paged, pageFields, pageOf } from './paging'
import { changePassword } from './passwords'
import { Refusal } from './refusal'
import { isTaken } from './registration'
import { flag, mustHold, optional, type RoutesOf, type Service, text } from './route'
import { findNewest, nameHolds } from './search'
import { hashAll, hashPassword, newPin } from './secrets'
import { endSessions, type Session } from './sessions'
import { columnsOf } from './store'

/**
 * In milliseconds, counted from the moment the batch is made, not from the request.
 */
const batchKept = 10 * 60_000

type Row = {
  id: string
  name: string
  grade: string
  username: string | null
  code: string
  active: number
  createdAt: number
}
const columns = columnsOf<Row>({
  id: 'id',
  name: 'name',
  grade: 'grade',
  username: 'username',
  code: 'code',
  active: 'active',
  createdAt: 'created_at',
})

/**
 * Turns a row into what the page gets: a NULL user ID becomes an empty string, the 0 or 1 of
 * `active` a boolean, and the milliseconds an ISO date.
 */
const record = ({ id, name, grade, username, code, active, createdAt }: Row): StudentRecord => ({
  id,
  name,
  grade,
  username: username ?? '',
  studentCode: code,
  active: active === 1,
  createdAt: new Date(createdAt).toISOString(),
})

export function studentRoutes(service: Service) {
  const { store, sessions } = service
  type Created = Answer<'POST students/bulk'>
  /** An answer that got lost is given again for some minutes, with its PINs. */
  const batches = new Map<string, Promise<Created>>()

  // A student of another school is refused just like an unknown id. The routes that change a
  // student call this first, since the UPDATE of the status looks at the id alone.
  const studentOf = (who: Session, id: string): Row => {
    const row = store.get<Row>(
      `SELECT ${columns} FROM login WHERE id = ? AND school_id = ? AND role = 'student'`,
      ...[id, who.schoolId],
    )
    if (!row) throw new Refusal('NOT_FOUND')
    return row
  }

  async function create(who: Session, requestId: string, students: readonly NewStudent[]): Promise<Created> {
    const { schoolId, schoolCode } = who
    const isDone = () => store.get('SELECT 1 FROM batch WHERE school_id = ? AND request_id = ?', schoolId, requestId)
    // A batch that was carried out but is no longer in memory gets an empty list: its PINs exist
    // only as hashes by now.
    if (isDone()) return { students: [], schoolCode }
    mustBeFree(schoolId, students) // before the PINs, which take a minute
    const pins = students.map(({ password }) => password || newPin())
    // Its page may have given up: it asks again, and needs the PINs.
    const hashes = await hashAll(pins, { name: schoolId })
    // The checks above may be outdated after the hashing, so they are made again here, where no
    // other change comes between. If anything throws, the row in `batch` goes along with the
    // students, and the same request can be tried again.
    return store.change(() => {
      if (isDone()) return { students: [], schoolCode }
      mustBeFree(schoolId, students) // another teacher may have had the same list
      store.run('INSERT INTO batch (school_id, request_id) VALUES (?, ?)', schoolId, requestId)
      const nextCode = freeCodes(schoolId, students)
      const now = Date.now()
      const made = students.map((student, index) => {
        mustBeFree(schoolId, [student], index) // it may have gone to one of these
        const { name, grade, studentCode, username } = student
        const code = studentCode || nextCode()
        const row = {
          id: randomUUID(),
          name,
          grade,
          username: username || freeUsername(schoolCode, code),
          code,
          active: 1,
          createdAt: now - index, // the newest come first, so a list stays in its own order
        }
        store.run(
          `INSERT INTO login (id, school_id, role, username, password, name, grade, code, created_at)
           VALUES (?, ?, 'student', ?, ?, ?, ?, ?, ?)`,
          ...[row.id, schoolId, row.username, hashes[index], name, grade, code, row.createdAt],
        )
        return { ...record(row), pin: pins[index] }
      })
      return { students: made, schoolCode }
    })
  }

  /** Names all that is taken at once: staff can't look it up, since user IDs differ over all schools. */
  function mustBeFree(schoolId: string, students: readonly NewStudent[], first = 0) {
    // One student can add two entries, one for the code and one for the user ID. The refusal bears
    // the code of the first entry and carries them all. `first` shifts the places: checked alone
    // with `first` 2, the third student of a batch is still reported at place 2.
    const taken: Taken[] = []
    for (const [index, { studentCode = '', username = '' }] of students.entries()) {
      const place = first + index
      if (store.get(`SELECT 1 FROM login WHERE school_id = ? AND code = ? AND role = 'student'`, schoolId, studentCode))
        taken.push({ place, code: 'STUDENT_CODE_EXISTS' })
      if (isTaken(store, username)) taken.push({ place, code: 'USERNAME_TAKEN' })
    }
    if (taken.length) throw Object.assign(new Refusal(taken[0].code), { taken })
  }

  /** Roll numbers for students without one: the next that neither the school nor the batch uses. */
  function freeCodes(schoolId: string, students: readonly NewStudent[]) {
    const rows = store.all<{ code: string }>(
      `SELECT code FROM login WHERE school_id = ? AND role = 'student'`,
      schoolId,
    )
    const used = new Set([...rows.map(({ code }) => code), ...students.map(({ studentCode }) => studentCode)])
    // Starts at the number of students, so gaps are not filled. With 1, 2 and 4 in the school and
    // 5 in the batch, it starts at 3, passes over 4 and 5, and gives 6, then 7.
    let number = rows.length
    return () => {
      do number++
      while (used.has(String(number)))
      return String(number)
    }
  }

  function freeUsername(schoolCode: string, code: string) {
    // School code AB12 and roll number 7 give ab12-7. Where that breaks the rules for user IDs or
    // is taken, random characters replace the roll number.
    const wanted = `${schoolCode}-${code}`.toLowerCase()
    if (isUsername(wanted) && !isTaken(store, wanted)) return wanted
    return `${schoolCode}-${randomUUID().slice(0, 8)}`.toLowerCase()
  }

  return {
    'GET students': {
      right: 'unlocked',
      meantFor: 'school',
      read: sent => ({ ...pageFields(sent), name: optional(sent, 'name'), status: optional(sent, 'status') }),
      async answer({ name = '', status = '', ...paging }, { schoolId, schoolCode }, { asker: { gone } }) {
        const asker = { name: schoolId, gone }
        const { size, ...after } = pageOf(paging)
        // An empty status is itself in the SQL list and so matches every student, while an unknown
        // one matches none. One row more than the page holds is asked for, to show whether another
        // page follows.
        const found = await findNewest<Row>(service, asker, {
          table: 'login',
          of: [['school_id = ?', schoolId]],
          after,
          select: `SELECT ${columns} FROM login`,
          wanted: [
            [`role = 'student' AND ? IN ('', iif(active, 'active', 'inactive'))`, status],
            ...nameHolds('name', name),
          ],
          most: size + 1,
        })
        const { rows, nextCursor } = paged(found, size)
        return { students: rows.map(record), nextCursor, schoolCode }
      },
    },

    'POST students/bulk': {
      right: 'unlocked',
      meantFor: 'school',
      body: { most: 2048 * KiB, within: patience.newStudents },
      read({ requestId, students }) {
        mustHold(isUuid(requestId) && Array.isArray(students) && students.length > 0 && students.length <= mostStudents)
        return { requestId, students: students.map(newStudent) }
      },
      answer({ requestId, students }, who) {
        const key = `${who.schoolId} ${requestId}`
        // Nothing is awaited between this look and `batches.set`, so a repeated request joins the
        // batch still being made instead of starting a second one.
        const known = batches.get(key)
        if (known) return known
        // A long batch must not outlast the open page, which alone shows its PINs.
        const made = sessions.unlock(who).then(() => create(who, requestId, students))
        batches.set(key, made)
        const forget = () => batches.delete(key)
        // A failed batch is forgotten at once, so that asking again starts anew. The timer is
        // unreferenced and doesn't keep the process running.
        made.then(() => setTimeout(forget, batchKept).unref(), forget)
        return made
      },
    },

    'POST students/:id/reset-pin': {
      right: 'unlocked',
      meantFor: 'school',
      read: sent => ({ id: text(sent, 'id') }),
      async answer({ id }, who, { asker, mustBeLatest }) {
        // Comes before the hashing, so an unknown id costs none.
        const student = studentOf(who, id)
        const pin = newPin()
        const hash = await hashPassword(pin, asker)
        await store.change(() => {
          // Nobody would learn the new PIN, and the old one would be dead.
          if (asker.gone?.aborted) throw new Refusal('UNAVAILABLE')
          // Throwing before `changePassword` leaves the old PIN valid.
          mustBeLatest()
          changePassword(service, id, hash)
        })
        return { student: { ...record(student), pin }, schoolCode: who.schoolCode }
      },
    },

    'POST students/:id/status': {
      right: 'unlocked',
      meantFor: 'school',
      read: sent => ({ id: text(sent, 'id'), active: flag(sent, 'active') }),
      async answer({ id, active }, who) {
        studentOf(who, id)
        // The status and the end of the sessions share one change, so a student who is switched
        // off doesn't stay signed in.
        await store.change(() => {
          store.run('UPDATE login SET active = ? WHERE id = ?', Number(active), id)
          if (!active) endSessions(store, id)
        })
        return { schoolCode: who.schoolCode }
      },
    },
  } satisfies Partial<RoutesOf<RouteName>>
}

/**
 * Runs for each student while the request is read, so a single bad entry refuses the whole list
 * before anything is hashed or stored.
 */
function newStudent(sent: unknown): NewStudent {
  mustHold(isRecord(sent) && isGrade(sent.grade))
  const student = {
    name: tidy(text(sent, 'name')),
    grade: String(sent.grade),
    studentCode: optional(sent, 'studentCode'),
    username: optional(sent, 'username'),
    password: optional(sent, 'password'),
  }
  // Checks the tidied name, the one that will be stored.
  mustHold(!studentProblems(student).length)
  return student
}
