/**
 * The former names of tables and columns, by their present names. The service uses them to update a
 * former version's data file. For a column, any SQL expression on the former row is possible, too.
 *
 * Add a line in each of these cases:
 * - You rename a table or a column. Without the line, its data is missing after the update.
 * - You add a required column without a default.
 * - You change or remove a word in a column's CHECK. Give the column a new name, too, and translate
 *   the word in the line.
 *
 * In the last two cases, a missing line can keep all data from being carried over.
 *
 * For example, this line replaces the word 'budget' with 'plan':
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
  // Former versions did not store when a session was last used. So the update of the data file sets
  // the current time.
  'sessions.used_at': 'unixepoch() * 1000',
};
