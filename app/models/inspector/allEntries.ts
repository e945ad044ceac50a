import { UNREADABLE } from './stringify';

export type RecordEntry = [key: string | symbol, value: unknown];

function read(value: object, key: string | symbol): unknown {
  try {
    return Reflect.get(value, key);
  } catch {
    return UNREADABLE;
  }
}

function originOf(value: object): RecordEntry[] {
  const prototype: unknown = Object.getPrototypeOf(value);
  if (prototype === Object.prototype) return [];
  const constructor = read(value, 'constructor');
  if (prototype === null || constructor === Object) return [['__proto__', prototype]];
  return typeof constructor === 'function' ? [['constructor', constructor]] : [];
}

/**
 * Returns an object’s properties. If the object is an instance of a class, its constructor comes
 * first. `extraKeys` are properties that `Object.keys` leaves out, such as an error’s `message`.
 */
export function allEntries(value: object, extraKeys: readonly string[] = []): RecordEntry[] {
  const own = Object.keys(value);
  const extra = extraKeys.filter((key) => key in value && !own.includes(key));
  const keys = [...extra, ...own, ...Object.getOwnPropertySymbols(value)];
  return [...originOf(value), ...keys.map((key): RecordEntry => [key, read(value, key)])];
}
