import { refuse } from '../../support/change.ts';

/** Returns the input’s `data`, and refuses it if it contains any other key than `keys`. */
export function readData(data: unknown, keys: (string | undefined)[]): Record<string, unknown> {
  const fields = data ?? {};
  if (typeof fields !== 'object' || Array.isArray(fields)) refuse('data', 'Must be an object');
  if (Object.keys(fields).some((key) => !keys.includes(key)))
    refuse('data', 'Holds a value that can’t be set');
  return fields as Record<string, unknown>;
}
