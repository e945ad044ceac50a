/**
 * Defines the storage for monthly plans, their category items and the ids of deleted items. A user
 * has at most one plan per month, and a plan at most one item per category, which writeItem relies
 * on for its upsert. The inserts in plans.ts name no columns, so they depend on the column order
 * here. Deleting an item of 20,000 raises an everything_else of 30,000 to 50,000, which keeps the
 * plan's total.
 */
export default `
  CREATE TABLE budget_plans (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The first day of the month.
    month TEXT NOT NULL,
    custom_income INTEGER,
    custom_bills INTEGER,
    everything_else INTEGER NOT NULL CHECK (everything_else >= 0),
    has_savings_target INTEGER NOT NULL,
    UNIQUE (user_id, month)
  ) STRICT;

  CREATE TABLE budget_items (
    id TEXT PRIMARY KEY,
    plan_id TEXT NOT NULL REFERENCES budget_plans (id) ON DELETE CASCADE,
    category_id TEXT NOT NULL REFERENCES categories (id) ON DELETE CASCADE,
    amount INTEGER NOT NULL CHECK (amount >= 0),
    UNIQUE (plan_id, category_id)
  ) STRICT;
  CREATE INDEX budget_items_by_category ON budget_items (category_id);

  -- The ids of deleted items, so that deleting an item again succeeds instead of failing.
  CREATE TABLE deleted_budget_items (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE
  ) STRICT;

  -- Adds the amount of a deleted item to everything_else. This is a trigger, because deleting a
  -- category deletes its items, too.
  CREATE TRIGGER budget_item_returns_its_amount AFTER DELETE ON budget_items BEGIN
    UPDATE budget_plans SET everything_else = everything_else + OLD.amount WHERE id = OLD.plan_id;
  END;
`;
