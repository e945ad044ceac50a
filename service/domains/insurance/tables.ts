export default `
  CREATE TABLE insurance_links (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    -- Who linked it, and hears of a slow search's end.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    reference_id TEXT NOT NULL,
    policy TEXT NOT NULL,
    -- When the search ends, in milliseconds.
    ready_at INTEGER NOT NULL,
    is_mail_due INTEGER NOT NULL
  ) STRICT;
`;
