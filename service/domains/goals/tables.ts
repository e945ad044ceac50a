/**
 * `target_set_after` is the id of the last savings transfer before the current target was set. It
 * lets milestones such as “50% saved” start again with each new target.
 */
export default `
  CREATE TABLE financial_goals (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    template_id INTEGER,
    plan_id TEXT UNIQUE REFERENCES savings_plans (id) ON DELETE CASCADE,
    desired_date TEXT,
    target_set_on TEXT NOT NULL,
    target_set_after INTEGER NOT NULL DEFAULT 0,
    holder_name TEXT,
    created_at TEXT NOT NULL,
    created_on TEXT NOT NULL,
    deletion_reason TEXT,
    deletion_feedback TEXT
  ) STRICT;
  CREATE INDEX financial_goals_by_user ON financial_goals (user_id);

  CREATE TABLE goal_survey_answers (
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    survey TEXT NOT NULL,
    context_id TEXT NOT NULL,
    selection TEXT NOT NULL,
    comment TEXT,
    PRIMARY KEY (user_id, survey, context_id)
  ) STRICT;
`;
