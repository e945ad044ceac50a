import { safeParse } from 'zod/mini';

import type { SchemaShape } from './storeTypes';

interface StoredFields<State> {
  valid: Partial<State>;
  /** Describes the stored values that don't match the schema, for example `step: invalid_type`. */
  invalid: string[];
}

/** Checks each stored field separately, so that a damaged value doesn't affect the others. */
export function parseStoredFields<State>(
  text: string | null,
  schema: SchemaShape<State>,
): StoredFields<State> {
  const result: StoredFields<State> = { valid: {}, invalid: [] };
  if (text === null) return result;
  let stored: unknown;
  try {
    stored = JSON.parse(text);
  } catch {
    return { ...result, invalid: ['(the whole text)'] };
  }
  if (typeof stored !== 'object' || stored === null) return { ...result, invalid: ['(no record)'] };
  for (const field of Object.keys(schema) as (keyof State & string)[]) {
    if (!Object.hasOwn(stored, field)) continue;
    const parsed = safeParse(schema[field]!, (stored as Record<string, unknown>)[field]);
    if (parsed.success) result.valid[field] = parsed.data as State[typeof field];
    else result.invalid.push(`${field}: ${parsed.error.issues.map(({ code }) => code).join()}`);
  }
  return result;
}
