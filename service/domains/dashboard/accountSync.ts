import { momentOf, requireHousehold, type ServiceContext } from '../../context.ts';
import type { UserDay } from '../../domain.ts';
import { bringUpToDate } from '../../banks/bringUpToDate.ts';
import { inTransaction } from '../../inTransaction.ts';
import { once } from '../../support/once.ts';
import { type ConnectionRow, connections } from '../accounts/rows.ts';

const USUAL_SECONDS = 3;
const SLOW_SECONDS = new Map([['connection_banks_pinecrest_pinecrest', 60]]);

/**
 * The sources that can be synced. Uploaded statements and manual accounts are not connected to a
 * bank.
 */
const BANK_SOURCES = ['plaid', 'akoya'];

const isHealthyBank = ({ status, meta_status, source }: ConnectionRow) =>
  status === 'ok' && meta_status === 'ok' && BANK_SOURCES.includes(source);

/**
 * Starts to sync all working connections and returns their ids. A running sync keeps its end time.
 */
export function startSyncs(context: ServiceContext, householdId: string): string[] {
  const ids = [...connections(context).values()].filter(isHealthyBank).map(({ id }) => id);
  const start = context.db.prepare('INSERT OR IGNORE INTO account_syncs VALUES (?, ?, ?)');
  for (const id of ids) {
    const end = context.now().plus({ seconds: SLOW_SECONDS.get(id) ?? USUAL_SECONDS });
    start.run(id, householdId, end.toUTC().toISO());
  }
  return ids;
}

export const syncingIds = (context: ServiceContext): Set<unknown> =>
  once(context, 'syncs', () => {
    const rows = context.db
      .prepare('SELECT master_account_id FROM account_syncs WHERE user_id = ?')
      .all(requireHousehold(context));
    return new Set(rows.map((row) => row['master_account_id']));
  });

export function finishDueSyncs({ db, userId, today, context }: UserDay): void {
  const due = 'FROM account_syncs WHERE user_id = ? AND ends_at <= ?';
  const now = momentOf(context);
  if (!db.prepare(`SELECT 1 ${due}`).get(userId, now)) return;

  inTransaction(db, () => {
    bringUpToDate(db, userId, today);
    // A connection that broke during the sync delivered nothing, so its `last_fetch` stays.
    db.prepare(
      `UPDATE master_accounts SET last_fetch = max(coalesce(last_fetch, ''), ended.ends_at)
       FROM (SELECT master_account_id, ends_at ${due}) AS ended
       WHERE id = ended.master_account_id AND status = 'ok'`,
    ).run(userId, now);
    db.prepare(`DELETE ${due}`).run(userId, now);
  });
}
