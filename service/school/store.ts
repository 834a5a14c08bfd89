import { resolve } from 'node:path'
import Database from 'libsql'

// One SQLite file holds everything. A school is one registration; a learner who registers alone has a school of its own.
const schema = `
CREATE TABLE school (
  id TEXT PRIMARY KEY,
  kind TEXT NOT NULL CHECK (kind IN ('institution', 'individual')),
  name TEXT NOT NULL,
  code TEXT NOT NULL UNIQUE,                 -- what its students type to sign in
  email TEXT COLLATE NOCASE,
  phone TEXT,
  verified_at INTEGER,                       -- without an e-mail address there is nothing to verify
  created_at INTEGER NOT NULL,
  last_seen_at INTEGER                       -- any of its accounts
) STRICT;
CREATE INDEX school_email ON school(email);
CREATE UNIQUE INDEX school_verified_email ON school(email) WHERE verified_at IS NOT NULL;
CREATE INDEX school_newest ON school(created_at DESC, id DESC);

CREATE TABLE login (                         -- who can sign in; for learners the id is their student id
  id TEXT PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  role TEXT NOT NULL CHECK (role IN ('school', 'student', 'individual')),
  owner INTEGER NOT NULL DEFAULT 0,          -- of the whole platform
  username TEXT COLLATE NOCASE UNIQUE,
  password TEXT NOT NULL,
  recovery TEXT,
  name TEXT NOT NULL,
  grade TEXT,
  code TEXT NOT NULL DEFAULT '',
  active INTEGER NOT NULL DEFAULT 1,
  created_at INTEGER NOT NULL,
  last_login_at INTEGER
) STRICT;
CREATE UNIQUE INDEX login_of_school ON login(school_id) WHERE role <> 'student';
CREATE UNIQUE INDEX login_code ON login(school_id, code) WHERE role = 'student';
CREATE INDEX login_newest ON login(school_id, created_at DESC, id DESC);

CREATE TABLE session (
  token TEXT PRIMARY KEY,                    -- hashed, like every token here
  login_id TEXT NOT NULL REFERENCES login(id) ON DELETE CASCADE,
  expires_at INTEGER NOT NULL,
  unlocked_until INTEGER NOT NULL DEFAULT 0,
  foreground_at INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE INDEX session_login ON session(login_id);
CREATE INDEX session_expiry ON session(expires_at);
CREATE INDEX session_foreground ON session(foreground_at);

CREATE TABLE link (                          -- mailed, and good for one use
  token TEXT PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  purpose TEXT NOT NULL CHECK (purpose IN ('verify', 'reset')),
  expires_at INTEGER NOT NULL
) STRICT;
CREATE INDEX link_school ON link(school_id);

CREATE TABLE batch (                         -- of students, carried out
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  request_id TEXT NOT NULL,
  PRIMARY KEY (school_id, request_id)
) STRICT, WITHOUT ROWID;

CREATE TABLE player (                        -- who played what: few rows for a search to look through
  id INTEGER PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  name TEXT NOT NULL,
  code TEXT NOT NULL,
  grade TEXT NOT NULL,
  board TEXT NOT NULL,
  UNIQUE (school_id, name, code, grade, board)
) STRICT;

CREATE TABLE attempt (
  id INTEGER PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  student_id TEXT REFERENCES login(id),      -- NULL: played under the school's account
  player_id INTEGER NOT NULL REFERENCES player(id),
  attempt_id TEXT NOT NULL COLLATE NOCASE,
  score INTEGER NOT NULL,
  total INTEGER NOT NULL,
  created_at INTEGER NOT NULL,
  UNIQUE (school_id, attempt_id)
) STRICT;
CREATE INDEX attempt_newest ON attempt(school_id, created_at DESC, id DESC);
CREATE INDEX attempt_player ON attempt(player_id, created_at DESC, id DESC);
CREATE INDEX attempt_own ON attempt(student_id, created_at DESC, id DESC) WHERE student_id IS NOT NULL;

CREATE TABLE attempt_detail (                -- apart, so that lists read short rows
  attempt INTEGER PRIMARY KEY REFERENCES attempt(id) ON DELETE CASCADE,
  wrong TEXT NOT NULL,
  game TEXT NOT NULL
) STRICT;
`

type Value = string | number | null
type Change = { make: () => unknown; done: (result: unknown) => void; failed: (reason: unknown) => void }

export type Store = ReturnType<typeof openStore>

export function openStore(folder: string) {
  const database = new Database(resolve(folder, 'lumora.db'))
  database.pragma('busy_timeout = 1000') // for the commands, which write to the same file
  database.pragma('journal_mode = WAL')
  database.pragma('synchronous = FULL') // what was acknowledged survives a power cut too
  database.pragma('foreign_keys = ON')
  database
    .transaction(() => {
      const { user_version: version } = database.prepare('PRAGMA user_version').get() as { user_version: number }
      if (!version) database.exec(`${schema} PRAGMA user_version = 1`)
    })
    .immediate()

  const prepared = new Map<string, Database.Statement>()
  function statement(sql: string): Database.Statement {
    const known = prepared.get(sql) ?? database.prepare(sql)
    prepared.set(sql, known)
    return known
  }

  let waiting: Change[] = []

  /** Makes the waiting changes in one transaction; one that fails takes back only its own. */
  function commit() {
    const changes = waiting
    waiting = []
    if (!changes.length) return
    const results: (() => void)[] = []
    try {
      database.exec('BEGIN IMMEDIATE')
      for (const { make, done, failed } of changes) {
        database.exec('SAVEPOINT change')
        try {
          const result = make()
          results.push(() => done(result))
        } catch (reason) {
          database.exec('ROLLBACK TO change')
          results.push(() => failed(reason))
        }
        database.exec('RELEASE change')
      }
      database.exec('COMMIT')
    } catch (reason) {
      if (database.open && database.inTransaction) database.exec('ROLLBACK')
      for (const { failed } of changes) failed(reason)
      return
    }
    for (const tell of results) tell()
  }

  return {
    get<Row>(sql: string, ...values: Value[]): Row | undefined {
      const row = statement(sql).get(...values) as (Row & { _metadata?: unknown }) | undefined
      if (row) delete row._metadata // the library's own measurement
      return row
    },
    all: <Row>(sql: string, ...values: Value[]) => statement(sql).all(...values) as Row[],
    run: (sql: string, ...values: Value[]) => statement(sql).run(...values).changes,
    /** Makes a change and answers once it is on disk; changes that come together share one transaction. */
    change: <Result>(make: () => Result) =>
      new Promise<Result>((done, failed) => {
        if (!waiting.length) setImmediate(commit)
        waiting.push({ make, done: done as Change['done'], failed })
      }),
    close() {
      commit()
      database.close()
    },
  }
}
