import { isSpecialPropertyKey } from './isSpecialPropertyKey';

/**
 * Creates a table that computes each value on first access and then keeps it as an ordinary
 * property. Later access must be fast, because the cache looks up a type for nearly every object.
 */
export function createLookupTable<Value>(
  make: (name: string) => Value | undefined,
): Record<string, Value> {
  const table: Record<string, Value> = Object.create(
    new Proxy(Object.create(null) as object, {
      get(_target, name) {
        if (typeof name !== 'string' || isSpecialPropertyKey(name)) return undefined;
        const value = make(name);
        Object.defineProperty(table, name, { value, enumerable: true });
        return value;
      },
    }),
  );
  return table;
}
