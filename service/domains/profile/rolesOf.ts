/*
 * Reads a person's row number and role flags, which SQLite stores as numbers, so only 1 counts as
 * true.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';

export function rolesOf(context: ServiceContext) {
  const row = context.db
    .prepare('SELECT rowid AS number, is_admin, is_test_user FROM users WHERE id = ?')
    .get(requirePerson(context))!;
  return {
    number: row['number'] as number,
    isAdmin: row['is_admin'] === 1,
    isTestUser: row['is_test_user'] === 1,
  };
}
