export default `
  CREATE TABLE feedback (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    feature TEXT NOT NULL,
    emoji TEXT,
    message TEXT,
    device_type TEXT NOT NULL,
    created_at TEXT NOT NULL
  ) STRICT;
`;
