/**
 * Returns the entry for a key that comes from outside. For the key "constructor", `table[key]`
 * would return a built-in function instead of nothing.
 */
export function lookUp<Value>(table: Record<string, Value>, key: string): Value | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
