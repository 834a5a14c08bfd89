PRAGMA foreign_keys=OFF;
BEGIN TRANSACTION;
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
INSERT INTO school VALUES('ee383a5a-edb3-4675-943c-f0eaacc4354e','institution','नीम विद्यालय','DAUGDN',NULL,NULL,NULL,1798014541631,1798014542009);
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
INSERT INTO login VALUES('4f75a9ee-2ba2-4fc7-bb68-20b200a6e222','ee383a5a-edb3-4675-943c-f0eaacc4354e','school',0,'neem','scrypt$16384$8$1$4OAzH4yScpxWqk/OdH8oZQ==$gtUXMK4IdXL5TKASxVMjkQiylS/08031iqErLkrG0Qc=','G4EIZvuwX7Hyv6ZDh6qVbx4sJh-GsnVX_v6DpZSo6fY','नीम विद्यालय',NULL,'',1,1798014541631,1798014541728);
INSERT INTO login VALUES('fcb4ded2-4d04-4c60-be4b-1e5ff7990756','ee383a5a-edb3-4675-943c-f0eaacc4354e','student',0,'asha','scrypt$16384$8$1$orTc2Yhe+qGN0jwIWxJj1g==$HWAnXxPYpB4H1C2Hn+muaaIJFAc4lnBqHlyp4/M/gqU=',NULL,'आशा','5','1',1,1798014541928,1798014542009);
CREATE TABLE session (
  token TEXT PRIMARY KEY,                    -- hashed, like every token here
  login_id TEXT NOT NULL REFERENCES login(id) ON DELETE CASCADE,
  expires_at INTEGER NOT NULL,
  unlocked_until INTEGER NOT NULL DEFAULT 0,
  foreground_at INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE TABLE link (                          -- mailed, and good for one use
  token TEXT PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  purpose TEXT NOT NULL CHECK (purpose IN ('verify', 'reset')),
  expires_at INTEGER NOT NULL
) STRICT;
CREATE TABLE batch (                         -- of students, carried out
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  request_id TEXT NOT NULL,
  PRIMARY KEY (school_id, request_id)
) STRICT, WITHOUT ROWID;
INSERT INTO batch VALUES('ee383a5a-edb3-4675-943c-f0eaacc4354e','6110e80d-49ae-4a14-b456-4236b4713bde');
CREATE TABLE player (                        -- who played what: few rows for a search to look through
  id INTEGER PRIMARY KEY,
  school_id TEXT NOT NULL REFERENCES school(id) ON DELETE CASCADE,
  name TEXT NOT NULL,
  code TEXT NOT NULL,
  grade TEXT NOT NULL,
  board TEXT NOT NULL,
  UNIQUE (school_id, name, code, grade, board)
) STRICT;
INSERT INTO player VALUES(1,'ee383a5a-edb3-4675-943c-f0eaacc4354e','आशा','1','5','ncert');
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
INSERT INTO attempt VALUES(1,'ee383a5a-edb3-4675-943c-f0eaacc4354e','fcb4ded2-4d04-4c60-be4b-1e5ff7990756',1,'1dcfb776-b824-4734-afe3-e0d885b87fcc',9,10,1798014542016);
CREATE TABLE attempt_detail (                -- apart, so that lists read short rows
  attempt INTEGER PRIMARY KEY REFERENCES attempt(id) ON DELETE CASCADE,
  wrong TEXT NOT NULL,
  game TEXT NOT NULL
) STRICT;
INSERT INTO attempt_detail VALUES(1,'[{"question":"7 × 8 = ?","chosen":"54","correct":"56","why":"7 × 8 = 56"}]','{}');
CREATE INDEX school_email ON school(email);
CREATE UNIQUE INDEX school_verified_email ON school(email) WHERE verified_at IS NOT NULL;
CREATE INDEX school_newest ON school(created_at DESC, id DESC);
CREATE UNIQUE INDEX login_of_school ON login(school_id) WHERE role <> 'student';
CREATE UNIQUE INDEX login_code ON login(school_id, code) WHERE role = 'student';
CREATE INDEX login_newest ON login(school_id, created_at DESC, id DESC);
CREATE INDEX session_login ON session(login_id);
CREATE INDEX session_expiry ON session(expires_at);
CREATE INDEX session_foreground ON session(foreground_at);
CREATE INDEX link_school ON link(school_id);
CREATE INDEX attempt_newest ON attempt(school_id, created_at DESC, id DESC);
CREATE INDEX attempt_player ON attempt(player_id, created_at DESC, id DESC);
CREATE INDEX attempt_own ON attempt(student_id, created_at DESC, id DESC) WHERE student_id IS NOT NULL;
COMMIT;
