type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * Compares objects, lists and simple values by their content. An undefined field counts as missing.
 */
export function equalByValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  // Compares functions by their names, because screens create their inline functions again in each
  // render.
  if (typeof a === 'function' && typeof b === 'function') return a.name === b.name;
  if (!isObject(a) || !isObject(b) || a.constructor !== b.constructor) return false;
  if (typeof a['toJSON'] === 'function' && typeof b['toJSON'] === 'function') {
    return equalByValue(a['toJSON'](), b['toJSON']());
  }
  if (a instanceof Map || a instanceof Set) {
    return equalByValue([...a], [...(b as unknown as Iterable<unknown>)]);
  }
  if (a['length'] !== b['length']) return false;
  for (const name in a) if (!equalByValue(a[name], b[name])) return false;
  for (const name in b) if (b[name] !== undefined && a[name] === undefined) return false;
  return true;
}
