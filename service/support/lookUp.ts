/**
 * Returns an entry of a table for a key that comes from outside. `table[key]` would also find
 * "constructor".
 */
export function lookUp<Value>(table: Record<string, Value>, key: string): Value | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
