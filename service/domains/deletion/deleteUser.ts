import { closeAllSessions } from '../../auth/sessions.ts';
import { findUser } from '../../auth/users.ts';
import { contextFor, requirePerson, type ServiceContext } from '../../context.ts';
import { afterCommit, withoutSaving } from '../../inTransaction.ts';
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

/**
 * Returns what the user must settle before they can delete their account. If two partners share a
 * household, leaves out the other partner’s savings and fees.
 */
export function selfDeleteIssues(context: ServiceContext): SelfDeleteIssue[] {
  const { db } = context;
  const own = contextFor(context, requirePerson(context), () => context.now());
  if (!sharingOf(db, requirePerson(context))?.partner_id) return issuesOf(own);
  return withoutSaving(db, () => {
    dissolve(own);
    forget(own);
    return issuesOf(own);
  });
}

/**
 * Tables that contain email addresses instead of user ids. Deleting a user does not automatically
 * delete the rows in these tables.
 */
const BY_EMAIL = ['email_codes', 'guess_budgets', 'one_time_tokens', 'sso_requests'];

/**
 * Deletes the user’s data in this app. Their Velmor account stays, because it is also the sign-in
 * for the company’s other products.
 */
export function deleteUser(context: ServiceContext): void {
  const { db } = context;
  change(context, (_, userId) => {
    const { email } = findUser(db, userId)!;
    dissolve(context);
    closeAllSessions(db, userId);
    for (const table of BY_EMAIL)
      db.prepare(`DELETE FROM ${table} WHERE email = ? COLLATE NOCASE`).run(email);
    db.prepare('DELETE FROM users WHERE id = ?').run(userId);
    // Clears the database's log, which would otherwise still contain the deleted data.
    afterCommit(db, () => db.exec('PRAGMA wal_checkpoint(TRUNCATE)'));
  });
}
