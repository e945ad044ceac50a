/**
 * Defines the tables for feedback and both surveys. None has a key that rejects duplicates, so the
 * mutations must prevent them. The inserts give values by position, so a change in column order
 * must be made there too.
 */
export default `
  CREATE TABLE feedback (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    feature TEXT NOT NULL,
    emoji TEXT,
    message TEXT,
    device_type TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;

  CREATE TABLE nps_responses (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    product TEXT NOT NULL,
    score INTEGER NOT NULL,
    comment TEXT,
    day TEXT NOT NULL
  ) STRICT;
  CREATE INDEX nps_responses_by_user ON nps_responses (user_id, day);

  CREATE TABLE survey_submissions (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    sentiment TEXT NOT NULL,
    source TEXT NOT NULL,
    cadence TEXT,
    question TEXT,
    feedback TEXT,
    created_at TEXT NOT NULL
  ) STRICT;
`;
