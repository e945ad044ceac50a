import { closeAllSessions } from '../../auth/sessions.ts';
import { findUser } from '../../auth/users.ts';
import { contextFor, requirePerson, type ServiceContext } from '../../context.ts';
import { onceKept, tryOut } from '../../inTransaction.ts';
import type { SelfDeleteIssue } from '../../schema.generated.ts';
import { change } from '../../support/change.ts';
import { forget } from '../../support/once.ts';
import { amountOwed } from '../billNegotiation/fees.ts';
import { dissolve, sharingOf } from '../sharing/sharing.ts';
import { unsettledPlans } from '../savingsAccount/settledFigures.ts';

function issuesOf(context: ServiceContext): SelfDeleteIssue[] {
  const issues: SelfDeleteIssue[] = [];
  if (unsettledPlans(context).length > 0) issues.push('open_savings_accounts');
  if (amountOwed(context) > 0) issues.push('outstanding_balance');
  return issues;
}

/** Without what the partner will take along. */
export function selfDeleteIssues(context: ServiceContext): SelfDeleteIssue[] {
  const { db } = context;
  const own = contextFor(context, requirePerson(context), () => context.now());
  if (!sharingOf(db, requirePerson(context))?.partner_id) return issuesOf(own);
  return tryOut(db, () => {
    dissolve(own);
    forget(own);
    return issuesOf(own);
  });
}

/** Kept by address, also before there is a user, so no cascade reaches them. */
const BY_EMAIL = ['email_codes', 'guess_budgets', 'one_time_tokens', 'sso_requests'];

/** Removes every row of the user. Their Velmor account is another company's, and stays. */
export function deleteUser(context: ServiceContext): void {
  const { db } = context;
  change(context, (_, userId) => {
    const { email } = findUser(db, userId)!;
    dissolve(context);
    closeAllSessions(db, userId);
    for (const table of BY_EMAIL)
      db.prepare(`DELETE FROM ${table} WHERE email = ? COLLATE NOCASE`).run(email);
    db.prepare('DELETE FROM users WHERE id = ?').run(userId);
    // Otherwise the database's log would still contain the deleted data.
    onceKept(db, () => db.exec('PRAGMA wal_checkpoint(TRUNCATE)'));
  });
}
