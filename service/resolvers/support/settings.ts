/*
 * Reads the user's settings into a Map keyed by name, built through once, and writes single
 * settings back to the same table.
 */
import { requireUser, type ServiceContext } from '../../context.ts';
import { once } from './once.ts';

export function settings(context: ServiceContext): Map<string, string | null> {
  return once(context, 'settings', () => {
    const rows = context.db
      .prepare('SELECT name, value FROM user_settings WHERE user_id = ?')
      .all(requireUser(context));
    return new Map(rows.map((row) => [row['name'] as string, row['value'] as string | null]));
  });
}

/**
 * Saving a name again overwrites its value, so a user keeps one row per name.
 */
export function saveSetting(context: ServiceContext, name: string, value: string): void {
  context.db
    .prepare(
      `INSERT INTO user_settings (user_id, name, value) VALUES (?, ?, ?)
       ON CONFLICT (user_id, name) DO UPDATE SET value = excluded.value`,
    )
    .run(requireUser(context), name, value);
}
