/**
 * Creates the table for linked policies, with the household as the primary key, so that linking
 * again replaces a row instead of adding one. Inserts elsewhere give their values by position, so
 * a new or moved column must be matched there.
 */
export default `
  CREATE TABLE insurance_links (
    user_id TEXT PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    -- The person who linked the policy, and who gets an email at the end of a slow search.
    person_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    reference_id TEXT NOT NULL,
    policy TEXT NOT NULL,
    -- The time when the search for quotes ends, in milliseconds.
    ready_at INTEGER NOT NULL,
    is_mail_due INTEGER NOT NULL
  ) STRICT;
`;
