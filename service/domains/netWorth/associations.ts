/*
 * Combines what the user decided about debts on the credit report with the report entries that
 * have a linked account. isAdded searches the combined list, and associate stores a new decision.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';
import { requireFound } from '../../support/change.ts';
import { once } from '../../support/once.ts';
import { accounts } from '../accounts/rows.ts';
import { reportEntries } from '../credit/report.ts';

type State = 'added' | 'ignored' | 'skipped';

interface AssociationRow {
  hash: string;
  account_id: string | null;
  state?: State;
}

/**
 * Returns the accounts on the credit report that the user already knows: those that the user has
 * added, ignored or skipped, and those of banks that were ever linked.
 */
export const associations = (context: ServiceContext) =>
  once(context, 'credit associations', () => {
    const kept = context.db
      .prepare('SELECT hash, account_id, state FROM credit_associations WHERE user_id = ?')
      .all(requirePerson(context)) as unknown as AssociationRow[];
    const banks: AssociationRow[] = reportEntries(context).filter(({ account_id: id }) => id);
    // Bank entries come last and replace a stored row with the same hash. A debt that was ignored
    // before its bank was linked therefore no longer counts as ignored.
    const byHash = new Map([...kept, ...banks].map((row) => [row.hash, row]));
    return [...byHash.values()].map(({ hash, account_id: id, state }) => ({
      creditAccountUid: hash,
      account: accounts(context).get(id ?? '') ?? null,
      isIgnored: state === 'ignored',
      isSkippedInOnboarding: state === 'skipped',
    }));
  });

/**
 * An entry counts as added only while its account can be found, so an ignored or skipped one
 * without an account does not.
 */
export const isAdded = (context: ServiceContext, hash: string): boolean =>
  associations(context).some(
    ({ creditAccountUid, account }) => creditAccountUid === hash && account,
  );

export function associate(
  context: ServiceContext,
  hash: string,
  state: State,
  accountId: string | null = null,
): void {
  requireFound(
    reportEntries(context).find((entry) => entry.hash === hash),
    'creditAccountUid',
  );
  // The values are given by position, so they must follow the order of the table's columns.
  context.db
    .prepare('INSERT OR REPLACE INTO credit_associations VALUES (?, ?, ?, ?)')
    .run(requirePerson(context), hash, state, accountId);
}
