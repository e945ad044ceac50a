/**
 * Creates the tables for plans, their goals by month and survey answers. Deleting a user removes
 * the user's plans and, through them, their goals. The partial unique index permits many deleted
 * plans per user but only one that is not deleted. A goal must be above zero, and an account
 * appears once per plan and month.
 */
export default `
  -- A deleted plan keeps its row, but not its goals, so that deleting it again succeeds.
  CREATE TABLE debt_paydown_plans (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    first_day TEXT NOT NULL,
    created_at TEXT NOT NULL,
    deleted INTEGER NOT NULL DEFAULT 0
  ) STRICT;
  CREATE INDEX debt_paydown_plans_by_user ON debt_paydown_plans (user_id);
  CREATE UNIQUE INDEX one_debt_paydown_plan ON debt_paydown_plans (user_id) WHERE deleted = 0;

  -- All rows of a month together are the plan, until a later month has rows. They stay when an
  -- account is deleted, because otherwise the plan of an earlier month could apply again.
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
