import type { DatabaseSync } from 'node:sqlite';

/**
 * Returns the id of the household that a person uses: the owner's id for a partner, and the
 * person's own id for anyone else.
 */
export function householdOf(db: DatabaseSync, personId: string): string {
  const owner = db.prepare('SELECT user_id FROM organizations WHERE partner_id = ?').get(personId);
  return (owner?.['user_id'] as string | undefined) ?? personId;
}

/** Returns the people who share a household: its owner, and the partner if there is one. */
export function peopleOf(db: DatabaseSync, householdId: string): string[] {
  const partners = db
    .prepare('SELECT partner_id FROM organizations WHERE user_id = ? AND partner_id IS NOT NULL')
    .all(householdId);
  return [householdId, ...partners.map((row) => row['partner_id'] as string)];
}

/**
 * Whether a person still exists and belongs to the household. Check this before you accept a link
 * or token that the person received earlier.
 */
export const isStillIn = (db: DatabaseSync, householdId: string, personId: string): boolean =>
  db.prepare('SELECT 1 FROM users WHERE id = ?').get(personId) !== undefined &&
  householdOf(db, personId) === householdId;
