export default `
  CREATE TABLE subscriptions (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id TEXT NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    -- Which of the bank's charges it is. The bank lowers and ends that one by this row alone.
    bank_customer_id TEXT,
    plan_key TEXT,
    service_id TEXT REFERENCES services (id),
    custom_name TEXT,
    service_type TEXT,
    custom_service_type TEXT,
    category_id TEXT REFERENCES categories (id) ON DELETE SET NULL,
    is_filed_by_user INTEGER NOT NULL DEFAULT 0,
    -- They may be unlinked, and linked again.
    account_id TEXT,
    liability_account_id TEXT,
    -- Who was paid, for the day on which no payment is there to tell it.
    payee TEXT,
    payment_type TEXT,
    -- The price as the bank or the negotiators tell it. Without it, the payments do.
    amount INTEGER,
    -- What the user expects of the next payment, and since when.
    given_amount INTEGER,
    amount_given_on TEXT,
    -- What is left of the provider's usual price after negotiations.
    price_share REAL NOT NULL DEFAULT 1,
    frequency INTEGER,
    anchor_date TEXT,
    -- The due day that the user gave: nothing is expected before it.
    first_due_date TEXT,
    -- Payments up to then were known to the user, and were for an earlier day.
    due_date_given_on TEXT,
    fluctuates INTEGER NOT NULL DEFAULT 0,
    is_income INTEGER NOT NULL DEFAULT 0,
    active INTEGER NOT NULL DEFAULT 1,
    -- Whether the user wants it on the list.
    visible INTEGER NOT NULL DEFAULT 1,
    -- A bank found it that isn't linked now: it is nowhere to be seen until that is linked again.
    asleep INTEGER NOT NULL DEFAULT 0,
    -- Made for a request that isn't handed in yet: it never was on a list.
    is_draft INTEGER NOT NULL DEFAULT 0,
    -- The user put it on the list, so it goes on without its bank.
    manual INTEGER NOT NULL DEFAULT 0,
    -- What the user had typed of it, as JSON, while a bank's word holds in its place.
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

  -- What a bill gets back once it is on the list again, and a bill by hand once its bank is.
  CREATE TABLE detached_transactions (
    subscription_id INTEGER NOT NULL REFERENCES subscriptions (id) ON DELETE CASCADE,
    -- Its bank may be unlinked, and bring it again.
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
    -- A JSON list of the charges to choose from.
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
