export default `
  CREATE TABLE negotiation_tickets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    -- Who agreed to the fee. The other one who shares the money can't change that.
    person_id TEXT REFERENCES users (id) ON DELETE SET NULL,
    is_active INTEGER NOT NULL,
    updated_at TEXT NOT NULL,
    status TEXT NOT NULL,
    is_partners INTEGER NOT NULL DEFAULT 0,
    is_first INTEGER NOT NULL DEFAULT 0,
    is_protected INTEGER NOT NULL DEFAULT 0,
    cut_percent INTEGER NOT NULL DEFAULT 40,
    -- JSON: what the user handed in, without secrets.
    request TEXT,
    -- JSON: the answers to the negotiators' question.
    answers TEXT,
    -- When the negotiators next report, in milliseconds.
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
    -- Who signed in, and gets the codes.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    status TEXT NOT NULL,
    error TEXT,
    -- JSON: the kinds of challenge that are still to be met.
    challenges TEXT NOT NULL,
    request_id TEXT,
    secret_digest TEXT,
    was_wrong INTEGER NOT NULL DEFAULT 0,
    -- When the provider answers, or an open challenge runs out.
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
