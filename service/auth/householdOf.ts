import type { DatabaseSync } from 'node:sqlite';

/** The user under whose id a person's money is kept: the owner for a partner, else they themselves. */
export function householdOf(db: DatabaseSync, personId: string): string {
  const owner = db.prepare('SELECT user_id FROM organizations WHERE partner_id = ?').get(personId);
  return (owner?.['user_id'] as string | undefined) ?? personId;
}

/** Those who share this household's money: its owner, and the partner if there is one. */
export function peopleOf(db: DatabaseSync, householdId: string): string[] {
  const partners = db
    .prepare('SELECT partner_id FROM organizations WHERE user_id = ? AND partner_id IS NOT NULL')
    .all(householdId);
  return [householdId, ...partners.map((row) => row['partner_id'] as string)];
}

/** For what a person was handed earlier: they may have left the household since, or be deleted. */
export const isStillIn = (db: DatabaseSync, householdId: string, personId: string): boolean =>
  db.prepare('SELECT 1 FROM users WHERE id = ?').get(personId) !== undefined &&
  householdOf(db, personId) === householdId;
