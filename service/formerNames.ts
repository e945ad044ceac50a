/**
 * The former names of tables and columns, by their present names. An update uses them to read a
 * former version's data file. For a column, any SQL on the former row is possible.
 *
 * Add a line when you rename a table or a column. Otherwise it is empty after the update. Also add
 * one for a new column that must not be empty. Otherwise the update cannot keep any data.
 *
 * If you change or remove a word in a column's CHECK, give the column a new name, and translate the
 * former word here. Otherwise a single row with the former word keeps all data from being restored.
 * For example, if `ignored_from` allowed 'plan' instead of 'budget':
 * `'transactions.left_out_of': "replace(ignored_from, 'budget', 'plan')"`.
 *
 * Never delete a line, because a data file may skip many versions.
 */
export const FORMER_NAMES: Record<string, string> = {
  bank_customers: 'households',
  'bank_customers.person_id': 'user_id',
  'bank_days.bank_customer_id': 'household_id',
  'bank_links.bank_customer_id': 'household_id',
  'subscriptions.bank_customer_id': 'household_id',
  'subscriptions.suspended': 'asleep',
  'fee_refund_requests.amount': '(SELECT amount FROM transactions WHERE id = transaction_id)',
  // Uses the time of the update, because former versions did not store when a session was last
  // used.
  'sessions.used_at': 'unixepoch() * 1000',
};
