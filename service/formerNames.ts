/**
 * What a former version's data file calls otherwise, or doesn't have: without a line here, a renamed
 * table or column comes back empty, and a new column that must not be empty stops all from coming back.
 * A column's may be any SQL on the former row. Lines stay: a file may have skipped versions.
 *
 *     pots: 'jars',
 *     'pots.cents': 'amount',
 *     'pots.opened_on': "'2027-01-31'",
 */
export const FORMER_NAMES: Record<string, string> = {
  'fee_refund_requests.amount': '(SELECT amount FROM transactions WHERE id = transaction_id)',
  // When it was last used isn't known.
  'sessions.used_at': 'unixepoch() * 1000',
};
