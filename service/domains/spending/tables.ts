/** A limit applies from its month until the next limit. `month` is the first day of its month. */
export default `
  CREATE TABLE spend_limits (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    month TEXT NOT NULL,
    amount INTEGER NOT NULL,
    PRIMARY KEY (user_id, month)
  ) STRICT, WITHOUT ROWID;
`;
