export default `
  CREATE TABLE dismissibles (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    step_name TEXT NOT NULL,
    outcome TEXT NOT NULL,
    UNIQUE (user_id, step_name)
  ) STRICT;
`;
