import type { DatabaseSync } from 'node:sqlite';

/** The user under whose id a person's money is kept. Nobody shares an account, so it is their own. */
export function householdOf(_db: DatabaseSync, personId: string): string {
  return personId;
}
