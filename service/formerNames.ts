/**
 * Where today's tables and columns find their rows in a former version's data file, if not under the
 * same name. A renamed one without a line here comes back empty, and a new one that must not be empty
 * stops all others from coming back. A column's may be any SQL on the former row.
 *
 * If you change or remove a word in a column's CHECK, give the column a new name, and translate the
 * former word here. Otherwise a single row with the former word stops all data from coming back. For
 * example, if `ignored_from` allowed 'plan' instead of 'budget':
 * `'transactions.left_out_of': "replace(ignored_from, 'budget', 'plan')"`.
 *
 * No line ever goes: a file may have skipped many versions.
 */
export const FORMER_NAMES: Record<string, string> = {
  bank_customers: 'households',
  'bank_customers.person_id': 'user_id',
  'bank_days.bank_customer_id': 'household_id',
  'bank_links.bank_customer_id': 'household_id',
  'subscriptions.bank_customer_id': 'household_id',
  'fee_refund_requests.amount': '(SELECT amount FROM transactions WHERE id = transaction_id)',
  // When it was last used isn't known.
  'sessions.used_at': 'unixepoch() * 1000',
};
