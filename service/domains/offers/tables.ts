/**
 * Defines the tables for offer events and energy links. Rows are inserted into both without column
 * names, so a change in column order must be repeated in the inserts. `sent_at` is in
 * milliseconds, unlike the text in `created_at`.
 */
export default `
  CREATE TABLE offer_events (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL,
    offer_name TEXT,
    position TEXT,
    -- The other fields of the event, as JSON.
    details TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;
  CREATE INDEX offer_events_by_user ON offer_events (user_id);

  -- The mailed link with which a person enrolls with the energy partner, or ends the enrollment.
  -- Only the latest link of each person works.
  CREATE TABLE energy_links (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    token_digest TEXT NOT NULL UNIQUE,
    enrolls INTEGER NOT NULL,
    sent_at INTEGER NOT NULL
  ) STRICT;
`;
