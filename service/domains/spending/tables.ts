/** A limit holds from its month on, until the next one. `month` is that month's first day. */
export default `
  CREATE TABLE spend_limits (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    month TEXT NOT NULL,
    amount INTEGER NOT NULL,
    PRIMARY KEY (user_id, month)
  ) STRICT, WITHOUT ROWID;
`;
