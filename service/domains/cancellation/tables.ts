/**
 * Defines the SQLite tables for cancellations and their sign-ins. A subscription has at most one
 * ticket, because `subscription_id` is UNIQUE, so the former ticket must be deleted before a new
 * one is inserted. A ticket has at most one run, which uses the ticket's id as its key. While
 * foreign keys are enforced, deleting a ticket also deletes its run, and deleting a subscription
 * deletes both. STRICT makes SQLite reject values that do not fit a column's type, such as the
 * text "soon" in `step_at`.
 */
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
    -- The time of the ticket's next step, in milliseconds. NULL while the ticket waits for the user
    -- or the bot, and once it is completed.
    step_at INTEGER,
    -- The time when the user gets an email if the ticket still waits for them, in milliseconds.
    -- NULL if there is no email to send.
    ask_at INTEGER,
    service_name TEXT,
    entry_point TEXT,
    -- The user's answers, or what their phone did to cancel, as JSON. Never contains a login.
    details TEXT NOT NULL DEFAULT '{}'
  ) STRICT;
  CREATE INDEX cancellation_tickets_by_user ON cancellation_tickets (user_id);

  CREATE TABLE cancellation_runs (
    ticket_id TEXT PRIMARY KEY REFERENCES cancellation_tickets (id) ON DELETE CASCADE,
    -- The person who entered the login, and who receives the service's emails.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The next steps of the service, as a JSON list. They are stored because they depend on the
    -- login, which is not stored.
    steps TEXT NOT NULL,
    -- The time of the next step, or when the open prompt expires, in milliseconds. NULL if neither
    -- will happen.
    step_at INTEGER,
    prompt_id TEXT,
    secret_digest TEXT,
    wrong_codes INTEGER NOT NULL DEFAULT 0,
    login_result TEXT,
    error_message TEXT
  ) STRICT;
`;
