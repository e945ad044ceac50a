/**
 * Holds at most one variant per user and experiment, deleted with the user.
 */
export default `
  CREATE TABLE joined_cohorts (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    experiment TEXT NOT NULL,
    variant TEXT NOT NULL,
    device TEXT,
    PRIMARY KEY (user_id, experiment)
  ) STRICT;
`;
