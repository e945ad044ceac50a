/**
 * Maps names of tables and columns to their former names, so that the service can update a former
 * version's data file. For a column, the value can also be an SQL expression that reads the former
 * row.
 *
 * Add a line in each of these cases. Without it, users can lose their data in the update.
 * - You rename a table or a column.
 * - You add a required column without a default.
 * - You change or remove a value that a column's CHECK allows. Rename the column, too, and replace
 *   the stored value. For example,
 *   `'transactions.left_out_of': "replace(ignored_from, 'budget', 'plan')"` renames `ignored_from`
 *   to `left_out_of`, and replaces "budget" with "plan".
 *
 * Never delete a line, because some users skip many versions.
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
