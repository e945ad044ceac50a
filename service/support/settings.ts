import { requireHousehold, requirePerson, type ServiceContext } from '../context.ts';
import { once } from './once.ts';

function read(context: ServiceContext, userId: string): Map<string, string | null> {
  return once(context, `settings of ${userId}`, () => {
    const rows = context.db
      .prepare('SELECT name, value FROM user_settings WHERE user_id = ?')
      .all(userId);
    return new Map(rows.map((row) => [row['name'] as string, row['value'] as string | null]));
  });
}

function save({ db }: ServiceContext, userId: string, name: string, value: string | null): void {
  db.prepare(
    `INSERT INTO user_settings (user_id, name, value) VALUES (?, ?, ?)
     ON CONFLICT (user_id, name) DO UPDATE SET value = excluded.value`,
  ).run(userId, name, value);
}

/** Returns the settings that apply only to the signed-in person, not to their partner. */
export const settings = (context: ServiceContext) => read(context, requirePerson(context));

export const saveSetting = (context: ServiceContext, name: string, value: string | null) =>
  save(context, requirePerson(context), name, value);

/** Returns the settings that apply to everyone in the household, such as a spend limit. */
export const householdSettings = (context: ServiceContext) =>
  read(context, requireHousehold(context));

export const saveHouseholdSetting = (context: ServiceContext, name: string, value: string | null) =>
  save(context, requireHousehold(context), name, value);
