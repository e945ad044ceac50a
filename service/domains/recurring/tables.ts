/**
 * Defines the SQLite tables for recurring bills and paychecks, with `subscriptions` at the center.
 * Deleting a subscription also deletes its rows in the tables that reference it, but not its
 * number in the JSON list of `rent_inquiries`; AUTOINCREMENT never reuses that number for a later
 * bill. Rows in `subscription_payments` are due days that the user marked as paid, while
 * `detached_transactions` remembers which bill a payment belongs to, and its primary key lets
 * `rememberPayments` ignore duplicates. `takeOver` builds SQL from the column names and also
 * stores them as keys in `typed`, so renaming a column affects both that code and saved values.
 */
export default `
  CREATE TABLE subscriptions (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The bank customer and the key of the charge in their plan. NULL if no bank has detected the
    -- bill. The simulated bank reads from this row whether the charge was lowered or has ended.
    bank_customer_id TEXT,
    plan_key TEXT,
    service_id TEXT REFERENCES services (id),
    custom_name TEXT,
    service_type TEXT,
    custom_service_type TEXT,
    category_id TEXT REFERENCES categories (id) ON DELETE SET NULL,
    is_filed_by_user INTEGER NOT NULL DEFAULT 0,
    -- The account that pays, and the card that is paid. Not foreign keys, because both accounts are
    -- missing while their bank is unlinked.
    account_id TEXT,
    liability_account_id TEXT,
    -- The payee's name on earlier payments. It identifies the next payment while the bank of the
    -- earlier ones is unlinked.
    payee TEXT,
    payment_type TEXT,
    -- The price from the bank or the negotiators, in cents. NULL if earlier payments show the
    -- price.
    amount INTEGER,
    -- The amount that the user entered for the next payment, in cents, and the day on which they
    -- did.
    given_amount INTEGER,
    amount_given_on TEXT,
    -- The share of the provider's usual price that is left after all negotiations.
    price_share REAL NOT NULL DEFAULT 1,
    frequency INTEGER,
    anchor_date TEXT,
    -- No charge is expected before this day. It is usually the due day that the user entered.
    first_due_date TEXT,
    -- The day on which the user entered the due day. Earlier payments were for earlier due days.
    due_date_given_on TEXT,
    fluctuates INTEGER NOT NULL DEFAULT 0,
    is_income INTEGER NOT NULL DEFAULT 0,
    active INTEGER NOT NULL DEFAULT 1,
    -- 0 if the user has removed the bill from the list.
    visible INTEGER NOT NULL DEFAULT 1,
    -- 1 if the bill is suspended, because a bank detected it and that bank is unlinked. It is
    -- hidden until the bank is linked again.
    suspended INTEGER NOT NULL DEFAULT 0,
    -- 1 if the bill was created for a negotiation that is not submitted yet. It was never on the
    -- list.
    is_draft INTEGER NOT NULL DEFAULT 0,
    -- 1 if the user added the bill. It then continues while its bank is unlinked.
    manual INTEGER NOT NULL DEFAULT 0,
    -- The user's own values as JSON, while a bank's values replace them. Otherwise NULL.
    typed TEXT,
    is_new INTEGER NOT NULL DEFAULT 0,
    use_minimum_due INTEGER NOT NULL DEFAULT 0,
    start_date TEXT,
    end_date TEXT,
    trial_end_date TEXT,
    store_name TEXT
  ) STRICT;
  CREATE INDEX subscriptions_by_user ON subscriptions (user_id);

  CREATE TABLE subscription_payments (
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    charge_date TEXT NOT NULL,
    amount INTEGER,
    PRIMARY KEY (subscription_id, charge_date)
  ) STRICT;

  -- Payments that return to a bill when it is on the list again, or when their bank is linked
  -- again.
  CREATE TABLE detached_transactions (
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    -- Not a foreign key, because the transaction is missing while its bank is unlinked.
    transaction_id TEXT NOT NULL,
    PRIMARY KEY (transaction_id, subscription_id)
  ) STRICT;

  CREATE TABLE sent_charge_reminders (
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    charge_date TEXT NOT NULL,
    PRIMARY KEY (subscription_id, charge_date)
  ) STRICT;

  CREATE TABLE rent_inquiries (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- The ids of the charges that the user can choose from, as a JSON list.
    subscription_ids TEXT NOT NULL,
    answered_on TEXT
  ) STRICT;

  CREATE TABLE dismissed_offers (
    id TEXT PRIMARY KEY,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    service_offer_id TEXT NOT NULL,
    subscription_id INTEGER REFERENCES subscriptions (id) ON DELETE CASCADE,
    placement TEXT NOT NULL
  ) STRICT;
`;
