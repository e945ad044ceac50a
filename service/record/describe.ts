import { inspect } from 'node:util';

/**
 * The number of entries that the snapshot shows of a long list. The others are summed up, as in
 * `12 more, amount 3400`.
 */
const SHOWN = 3;
/**
 * The number of objects of each type that are written out. Of the others, only the id is written.
 */
const WHOLE = 6;

const OPTIONS = { depth: Infinity, breakLength: Infinity, compact: true, maxStringLength: 100 };

/** Makes `inspect` write a text without quotes. */
const plain = (text: string) => ({ [inspect.custom]: () => text });

type Fields = Record<string, unknown>;

const told = new Map<string, Map<string, Fields>>();
/**
 * The states of each `Type.field` that the snapshot already contains, such as "paused" or null. An
 * object in a new state is written in full.
 */
const statesTold = new Map<string, Set<string>>();
/** If a field has more different values than this, they are names or codes, and not states. */
const STATES = 8;

function stateOf(value: unknown): string {
  if (Array.isArray(value)) return String(value.length > 0);
  if (typeof value === 'number') return String(Math.sign(value));
  const isWord = typeof value === 'string' && /^[a-z][a-zA-Z_]*$/.test(value);
  return isWord || value === null || typeof value === 'boolean' ? String(value) : 'other';
}

/**
 * Whether a field of the object has a state that the snapshot does not contain yet, such as
 * "paused".
 */
function isNewKind(value: unknown, isToldNow = false): boolean {
  const { __typename: type, ...fields } = (value ?? {}) as Fields;
  if (typeof type !== 'string' || 'edges' in fields) return false;
  const news = Object.entries(fields).filter(([name, field]) => {
    const key = `${type}.${name}`;
    const states = statesTold.get(key) ?? new Set();
    const isNew = states.size < STATES && !states.has(stateOf(field));
    if (isToldNow) statesTold.set(key, states.add(stateOf(field)));
    return isNew;
  });
  return news.length > 0;
}

function sumsOf(entries: unknown[]): string {
  const sums = new Map<string, number>();
  for (const entry of entries) {
    const fields = typeof entry === 'object' && entry !== null ? entry : { '': entry };
    for (const [name, value] of Object.entries(fields)) {
      if (typeof value === 'number') sums.set(name, (sums.get(name) ?? 0) + value);
    }
  }
  return [...sums].map(([name, sum]) => `, ${name} ${Math.round(sum * 100) / 100}`).join('');
}

const inBrief = (fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== null)
      .map(([name, value]) => [name, brief(value)]),
  );

/**
 * Describes an object. If the snapshot already contains the object, only its id and the fields that
 * have changed since are written.
 */
function briefObject(
  { __typename, id, _id, ...fields }: Fields & { id?: string },
  isAsked = false,
): unknown {
  if (Array.isArray(fields['edges'])) {
    return brief(fields['edges'].map((edge: { node?: unknown }) => edge.node ?? edge));
  }
  const isNew = isNewKind({ __typename, ...fields }, true);
  if (id === undefined) return inBrief(fields);
  const [type, name] = [JSON.stringify(__typename ?? Object.keys(fields)), String(id)];
  const ofType = told.get(type) ?? new Map<string, Fields>();
  told.set(type, ofType);
  const before = ofType.get(name) ?? (isAsked || isNew || ofType.size < WHOLE ? {} : undefined);
  if (!before) return plain(name);
  const news = Object.entries(fields).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(before[key] ?? null),
  );
  ofType.set(name, { ...before, ...fields });
  return news.length > 0 ? { id, ...inBrief(Object.fromEntries(news)) } : plain(name);
}

function brief(value: unknown): unknown {
  if (Array.isArray(value)) {
    const shown: unknown[] = [];
    const others = value.filter((entry) => {
      const isShown = value.length <= SHOWN + 1 || shown.length < SHOWN || isNewKind(entry);
      if (isShown) shown.push(brief(entry));
      return !isShown;
    });
    return others.length > 0 ? [...shown, plain(`${others.length} more${sumsOf(others)}`)] : shown;
  }
  return typeof value === 'object' && value !== null ? briefObject(value as Fields) : value;
}

/**
 * Reduces a response such as `{ viewer: { accounts } }` to its accounts, because the snapshot shows
 * the query's name on the same line.
 */
function unwrapped(value: unknown): unknown {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return value;
  const entries = Object.entries(value).filter(([name]) => name !== '__typename');
  const [[name, only] = []] = entries;
  return entries.length === 1 && name !== 'id' ? unwrapped(only) : value;
}

/**
 * Describes a response in one line. Objects inside it are shortened to their ids once the snapshot
 * contains enough objects of their type.
 */
export function describe(answer: unknown): string {
  const value = unwrapped(answer);
  const isObject = typeof value === 'object' && value !== null && !Array.isArray(value);
  return inspect(isObject ? briefObject(value as Fields, true) : brief(value), OPTIONS);
}
