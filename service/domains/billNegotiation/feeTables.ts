export default `
  CREATE TABLE negotiation_fees (
    id INTEGER PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    cents INTEGER NOT NULL,
    paid_on TEXT
  ) STRICT;
`;
