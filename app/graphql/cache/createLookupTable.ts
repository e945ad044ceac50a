import { isSpecialPropertyKey } from './isSpecialPropertyKey';

/**
 * Creates a table that makes each entry on first access. The entry then becomes an ordinary
 * property, because the cache looks up a type for nearly every object that it reads or writes.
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
