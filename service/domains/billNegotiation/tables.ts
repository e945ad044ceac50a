/**
 * Defines the SQLite tables for negotiations, provider sign-ins, voided negotiations and login
 * events. A bill can have many ended tickets but only one active one, because the unique index
 * covers just the rows with `is_active` set. It has at most one sign-in, since `subscription_id`
 * is the primary key of `bill_links`. The tables are strict, so flags are stored as the integers 0
 * and 1, and callers convert booleans first. The unique `token_digest` still allows many tickets
 * without a token, as SQLite treats NULLs as distinct. Keep the column order of `bill_links`,
 * because the probes insert into it without naming columns.
 */
export default `
  CREATE TABLE negotiation_tickets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    -- The person who agreed to the fee, or NULL if they were deleted. Their partner in the household
    -- cannot change the negotiation.
    person_id TEXT REFERENCES users (id) ON DELETE SET NULL,
    is_active INTEGER NOT NULL,
    updated_at TEXT NOT NULL,
    status TEXT NOT NULL,
    is_partners INTEGER NOT NULL DEFAULT 0,
    is_first INTEGER NOT NULL DEFAULT 0,
    is_protected INTEGER NOT NULL DEFAULT 0,
    cut_percent INTEGER NOT NULL DEFAULT 40,
    -- What the user submitted, as JSON without passwords.
    request TEXT,
    -- The user's answers to the negotiators' question, as JSON. NULL if there are none.
    answers TEXT,
    -- The time of the negotiators' next step, in milliseconds. NULL while they wait for the user,
    -- and once the negotiation has ended.
    due_at INTEGER,
    yearly_saving INTEGER,
    ended_on TEXT,
    token_digest TEXT UNIQUE,
    token_expires_at INTEGER
  ) STRICT;
  CREATE INDEX negotiation_tickets_by_user ON negotiation_tickets (user_id);
  CREATE INDEX negotiation_tickets_by_bill ON negotiation_tickets (subscription_id);
  CREATE UNIQUE INDEX one_open_negotiation ON negotiation_tickets (subscription_id) WHERE is_active;

  CREATE TABLE bill_links (
    subscription_id INTEGER PRIMARY KEY REFERENCES subscriptions (id) ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The person who signed in, and who receives the provider's codes.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    status TEXT NOT NULL,
    error TEXT,
    -- The kinds of the challenges that the user still has to pass, as a JSON list.
    challenges TEXT NOT NULL,
    request_id TEXT,
    secret_digest TEXT,
    was_wrong INTEGER NOT NULL DEFAULT 0,
    -- The time when the provider responds, or when the open challenge expires, in milliseconds.
    -- NULL if neither will happen.
    due_at INTEGER
  ) STRICT;
  CREATE INDEX bill_links_by_user ON bill_links (user_id);

  CREATE TABLE void_negotiations (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    voided_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX void_negotiations_by_user ON void_negotiations (user_id);

  CREATE TABLE bill_login_events (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    service_name TEXT NOT NULL,
    screen_name TEXT,
    created_at TEXT NOT NULL
  ) STRICT;
`;
