import { randomUUID } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';
import { fillHousehold } from '../../household/fillHousehold.ts';
import { householdKeys } from '../../household/householdKeys.ts';
import type { HouseholdOptions } from '../../household/HouseholdOptions.ts';
import { insertAccounts } from '../../household/insertAccounts.ts';
import { planFrom } from '../../household/planFrom.ts';
import { inTransaction } from '../../inTransaction.ts';
import { addDays } from '../../support/days.ts';
import { markOnboarded } from '../onboarding/markOnboarded.ts';
import type { PublicToken } from './linkTokens.ts';

/** How far back a bank delivers when it is linked, and how long that takes. */
const HISTORY_DAYS = 90;
const DELIVERY_SECONDS = 5;

const keyOf = (institutionId: string): string => institutionId.replace('institution_', '');

function householdOf(
  userId: string,
  institutionId: string,
  householdId: string,
  linkedOn: string,
  today: string,
): HouseholdOptions {
  return {
    id: householdId,
    userId,
    plan: { kind: 'linked', institution: keyOf(institutionId), linkedOn },
    from: addDays(linkedOn, -HISTORY_DAYS),
    today,
  };
}

/**
 * Connects a bank, whose data follows some seconds later. The same sign-in at the same bank is the
 * same connection, so a link that is tried again after a lost answer is not there twice.
 */
export function linkBank(
  db: DatabaseSync,
  { userId, institutionId, username }: PublicToken,
  now: DateTime,
  purpose?: string | null,
): string {
  const existing = db
    .prepare(
      `SELECT master_account_id AS id FROM bank_links
       WHERE user_id = ? AND institution_id = ? AND username = ?`,
    )
    .get(userId, institutionId, username);
  if (existing) return existing['id'] as string;

  const today = now.toISODate()!;
  const householdId = randomUUID().slice(0, 8);
  const household = householdOf(userId, institutionId, householdId, today, today);
  const plan = planFrom(household.plan);
  insertAccounts(db, plan, household, true);
  if (plan.accounts.some(({ customType }) => customType === 'checking'))
    markOnboarded(db, userId, now);
  // Onboarding shows what was found on its very next screen.
  const seconds = purpose === 'onboarding_transactions' ? 0 : DELIVERY_SECONDS;
  const id = householdKeys(householdId).masterAccount(keyOf(institutionId));
  db.prepare('UPDATE master_accounts SET created_at = ? WHERE id = ?').run(
    now.toUTC().toISO()!,
    id,
  );
  db.prepare('UPDATE accounts SET created_at = ? WHERE master_account_id = ?').run(
    now.toUTC().toISO()!,
    id,
  );
  db.prepare('INSERT INTO bank_links VALUES (?, ?, ?, ?, ?, ?, ?)').run(
    id,
    userId,
    institutionId,
    username,
    householdId,
    today,
    now.plus({ seconds }).toUTC().toISO(),
  );
  return id;
}

/** Brings what the user's new banks have ready by now. */
export function deliverBankData(db: DatabaseSync, userId: string, now: DateTime): void {
  const time = now.toUTC().toISO()!;
  const due = db.prepare('SELECT * FROM bank_links WHERE user_id = ? AND delivers_at <= ?');
  if (!due.get(userId, time)) return;
  inTransaction(db, () => {
    for (const row of due.all(userId, time) as unknown as Record<string, string>[]) {
      const id = row['master_account_id']!;
      fillHousehold(
        db,
        householdOf(
          userId,
          row['institution_id']!,
          row['household_id']!,
          row['linked_on']!,
          now.toISODate()!,
        ),
      );
      db.prepare(
        `UPDATE master_accounts SET status = 'ok', meta_status = 'ok', last_fetch = ? WHERE id = ?`,
      ).run(time, id);
      db.prepare('UPDATE bank_links SET delivers_at = NULL WHERE master_account_id = ?').run(id);
    }
  });
}
