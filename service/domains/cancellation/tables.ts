export default `
  CREATE TABLE cancellation_tickets (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    subscription_id INTEGER NOT NULL UNIQUE REFERENCES subscriptions (id) ON DELETE CASCADE,
    status TEXT NOT NULL,
    cancel_method TEXT NOT NULL,
    can_abort INTEGER NOT NULL,
    completed_at TEXT,
    refund_amount INTEGER,
    -- When the concierge moves it on, in milliseconds. Without it, it waits for the user.
    step_at INTEGER,
    -- When the user is mailed that it waits for them, if it still does.
    ask_at INTEGER,
    service_name TEXT,
    entry_point TEXT,
    -- The answers of the forms as JSON, never a login.
    details TEXT NOT NULL DEFAULT '{}'
  ) STRICT;
  CREATE INDEX cancellation_tickets_by_user ON cancellation_tickets (user_id);

  CREATE TABLE cancellation_runs (
    ticket_id TEXT PRIMARY KEY REFERENCES cancellation_tickets (id) ON DELETE CASCADE,
    -- Who gave the login, and gets the service's mail.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- What the service will do next, as a JSON list. The login decided it and is not kept.
    steps TEXT NOT NULL,
    -- When it does so, or when the open prompt expires.
    step_at INTEGER,
    prompt_id TEXT,
    secret_digest TEXT,
    wrong_codes INTEGER NOT NULL DEFAULT 0,
    login_result TEXT,
    error_message TEXT
  ) STRICT;
`;
