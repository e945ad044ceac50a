export default `
  -- A deleted plan keeps its row, without goals: a second try at the deletion finds it done.
  CREATE TABLE debt_paydown_plans (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    first_day TEXT NOT NULL,
    created_at TEXT NOT NULL,
    deleted INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX debt_paydown_plans_by_user ON debt_paydown_plans (user_id);
  CREATE UNIQUE INDEX one_debt_paydown_plan ON debt_paydown_plans (user_id) WHERE deleted = 0;

  -- The rows of one month are the whole plan, until a later month has rows. They outlast their
  -- accounts, or an older list would come back in their place.
  CREATE TABLE debt_paydown_goals (
    plan_id TEXT NOT NULL REFERENCES debt_paydown_plans (id) ON DELETE CASCADE,
    from_month TEXT NOT NULL,
    account_id TEXT NOT NULL,
    cents INTEGER NOT NULL CHECK (cents > 0),
    payoff_order INTEGER NOT NULL,
    UNIQUE (plan_id, from_month, account_id)
  ) STRICT;
  CREATE INDEX debt_paydown_goals_by_account ON debt_paydown_goals (account_id);

  CREATE TABLE debt_paydown_survey_answers (
    screen_name TEXT NOT NULL,
    message TEXT NOT NULL
  ) STRICT;
`;
