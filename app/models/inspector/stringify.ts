/** Replaces a value that throws an error when it is read. */
export const UNREADABLE = Symbol('unreadable');

const UNREADABLE_TEXT = '[unreadable]';

/**
 * Shows a built-in symbol as `Symbol.iterator` rather than `Symbol(Symbol.iterator)`, by searching
 * the static properties of `Symbol`. The marker must be tested first, or it would appear as
 * `Symbol(unreadable)`.
 */
function stringifySymbol(symbol: symbol): string {
  if (symbol === UNREADABLE) return UNREADABLE_TEXT;
  const known = Object.getOwnPropertyNames(Symbol).find(
    (name) => Object.getOwnPropertyDescriptor(Symbol, name)?.value === symbol,
  );
  return known ? `Symbol.${known}` : symbol.toString();
}

/**
 * The kinds that JSON drops, rejects or distorts must be handled before `JSON.stringify`: it
 * throws on a bigint, for example, and turns a regular expression into `{}`.
 */
function write(value: unknown, compact: boolean): string {
  if (value === undefined) return 'undefined';
  if (value instanceof Date) {
    // `toISOString` throws for an invalid date.
    return Number.isNaN(value.getTime()) ? 'Invalid Date' : value.toISOString();
  }
  if (value instanceof RegExp) return `/${value.source}/${value.flags}`;
  if (typeof value === 'function') return `[function ${value.name || 'anonymous'}]`;
  if (typeof value === 'symbol') return stringifySymbol(value);
  if (typeof value === 'bigint') return `${value}n`;
  if (typeof value === 'string' && value.includes('"') && !value.includes("'")) {
    // Splitting at the double quotes keeps them unescaped while the parts between them are
    // escaped. `map` also passes an index, so `stringifyWithoutQuotes` must not gain a second
    // parameter.
    return `'${value.split('"').map(stringifyWithoutQuotes).join('"')}'`;
  }
  const json = JSON.stringify(value, null, compact ? 0 : 2) as string | undefined;
  // oxlint-disable-next-line typescript/no-base-to-string -- no better text is available
  return json ?? String(value);
}

/** Converts a value to text. Never throws. */
export function stringify(value: unknown, compact = false): string {
  try {
    return write(value, compact);
  } catch {
    return UNREADABLE_TEXT;
  }
}

export const stringifyWithoutQuotes = (value: unknown): string =>
  typeof value === 'string' ? JSON.stringify(value).slice(1, -1) : stringify(value);

export function stringifyRecordKey(key: string | symbol): string {
  if (typeof key === 'symbol') return `[${stringify(key)}]`;
  // A number counts as plain only in its standard spelling: `12` does, but `1e21` is quoted
  // because `String` writes it as `1e+21`.
  const isPlain = /^[A-Za-z_$][\w$]*$/.test(key) || key === String(Number(key));
  return isPlain ? key : JSON.stringify(key);
}
