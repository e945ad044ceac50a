/**
 * Each spending limit applies from its `month` until the next limit begins. `month` is the first
 * day of a month, such as `2027-03-01`.
 */
export default `
  CREATE TABLE spend_limits (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    month TEXT NOT NULL,
    amount INTEGER NOT NULL,
    PRIMARY KEY (user_id, month)
  ) STRICT, WITHOUT ROWID;
`;
