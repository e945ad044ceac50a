/**
 * Keeps loan applications with their offers. They disappear together with their user, and the
 * index finds a user's latest turn without a scan.
 */
export default `
  CREATE TABLE loan_leads (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    application TEXT NOT NULL,
    status TEXT NOT NULL,
    offers TEXT NOT NULL,
    -- The highest number marks the latest application. Repeating an application gives its row a new
    -- number.
    turn INTEGER NOT NULL,
    expires_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX loan_leads_by_user ON loan_leads (user_id, turn);
`;
