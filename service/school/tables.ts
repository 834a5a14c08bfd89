import type Database from 'libsql'
import { BadSetting } from '../settings'

/**
 * How a file comes to have its tables: the SQL from each version to the next, beginning with an empty file. Files of every
 * released version are in use, so a released step stays as it is, and a change is one more step at the end.
 */
export const steps: readonly string[] = [
  // A school is one registration; a learner who registers alone has a school of its own.
  `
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
`,
]

/** A school's address as it is meant: some have theirs with the signs around it that once came along. */
export const mailbox = `trim(email, '<>,;.') COLLATE NOCASE`

/** What only finds faster needs no step: the release before this one goes on with such a file too. */
const indexes = `
CREATE INDEX IF NOT EXISTS login_recovery ON login(recovery) WHERE recovery IS NOT NULL;
CREATE INDEX IF NOT EXISTS school_mailbox ON school(${mailbox});
`

/** Brings a file to the latest version. Each step is made whole or not at all. */
export function bringUpToDate(database: Database.Database, toLatest = steps): void {
  database.pragma('foreign_keys = OFF') // else a step that builds a table anew would delete whatever refers to the old one
  const advance = () => {
    // Read under the lock: another start may have made the step meanwhile.
    const { user_version: version } = database.prepare('PRAGMA user_version').get() as { user_version: number }
    if (version > toLatest.length)
      throw new BadSetting(
        'DATA_DIR holds the data of a newer release. Start that one, or put back a backup from before it.',
      )
    if (version === toLatest.length) {
      database.pragma(`user_version = ${version}`) // a file that can't be written shows now, not at the first game
      return false
    }
    if (version || !hasTables(database)) database.exec(toLatest[version])
    const [astray] = database.pragma('foreign_key_check') as { table: string }[]
    if (astray) throw new Error(`Step ${version + 1} leaves rows of "${astray.table}" that refer to nothing.`)
    database.pragma(`user_version = ${version + 1}`)
    return true
  }
  while (wholly(database, advance));
  database.exec(indexes)
  database.pragma('foreign_keys = ON')
}

/** Makes a change in a transaction of its own, or not at all. */
function wholly<Result>(database: Database.Database, make: () => Result): Result {
  database.exec('BEGIN IMMEDIATE')
  try {
    const result = make()
    database.exec('COMMIT')
    return result
  } catch (error) {
    if (database.inTransaction) database.exec('ROLLBACK') // a full disk has already ended it
    throw error
  }
}

/** Also without a version: a backup that was made as SQL text comes back so. */
const hasTables = (database: Database.Database) => database.prepare('SELECT 1 FROM sqlite_master').get() !== undefined
