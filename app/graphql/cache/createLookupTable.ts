import { isSpecialPropertyKey } from './isSpecialPropertyKey';

/**
 * A table that makes each entry when it is first asked for. The cache looks types up for every
 * object that it reads or writes, so what is made becomes a plain property, as quick as any.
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
