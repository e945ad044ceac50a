/*
 * Describes any value for the inspector, either as an atom with a single text or as an expandable
 * node with items and the texts around them. `categorizeValue` sends strings and objects to their
 * own functions, which still return an atom when there is nothing worth expanding. Names come from
 * `getTypeName`, properties from `allEntries`, and an exception on the way ends in an atom that
 * reads `[unreadable]`.
 */
import { pluralize } from '~/utilities/text/pluralize';
import { allEntries, type RecordEntry } from './allEntries';
import { calculateValueColor, type ValueColor } from './calculateValueColor';
import { getTypeName } from './getTypeName';
import { stringify, UNREADABLE } from './stringify';

export interface Atom {
  expandable: false;
  rendered: string;
  color: ValueColor;
}

/**
 * Arrays and sets share the kind `list`. Maps need their own, because their keys can be values of
 * any type.
 */
type Items =
  | { kind: 'record'; items: RecordEntry[] }
  | { kind: 'map'; items: [key: unknown, value: unknown][] }
  | { kind: 'list'; items: unknown[] }
  | { kind: 'string'; items: string[] };

export type Expandable = Items & {
  expandable: true;
  start: string;
  end: string;
  /** Replaces `start` and `end` while the items are hidden. */
  collapsed?: string;
  color: ValueColor;
};

export type Categorization = Atom | Expandable;

/**
 * Can throw, because `calculateValueColor` does not catch errors as `stringify` does.
 */
export const categorizeAsAtom = (value: unknown): Atom => ({
  expandable: false,
  rendered: stringify(value),
  color: calculateValueColor(value),
});

/**
 * Trimming decides only whether there are several lines, and which one is the summary; the items
 * keep the whole text. So `'a\n'` stays an atom, while `'\n one \r\ntwo'` has three items and is
 * summarized as `"one" (and 2 more lines…)`.
 */
export function categorizeString(text: string): Categorization {
  const [firstLine = '', ...others] = text.trim().split('\n');
  if (others.length === 0) return categorizeAsAtom(text);
  const items = text.split('\n');
  const more = items.length - 1;
  return {
    expandable: true,
    kind: 'string',
    items,
    start: '"',
    end: '"',
    collapsed: `${stringify(firstLine.trim())} (and ${more} more ${pluralize(more, 'line')}…)`,
    color: calculateValueColor(text),
  };
}

/**
 * An empty instance of an `Array` subclass does not qualify, so its class name remains visible.
 */
const isEmptyPlainList = (value: object) =>
  Array.isArray(value) &&
  value.length === 0 &&
  getTypeName(value, 'Array') === 'Array' &&
  Object.getPrototypeOf(value) === Array.prototype;

export function categorizeObject(value: object): Categorization {
  if (value instanceof Date || value instanceof RegExp || isEmptyPlainList(value)) {
    return categorizeAsAtom(value);
  }
  const node = { expandable: true, color: calculateValueColor(value), end: '}' } as const;
  if (value instanceof Error) {
    const items = allEntries(value, ['name', 'message', 'stack']);
    // Calls the built-in method directly, so a subclass with its own `toString` still gets the
    // usual form, such as `TypeError: bad`.
    const collapsed = Error.prototype.toString.call(value);
    return { ...node, kind: 'record', items, start: value.name, end: '', collapsed };
  }
  if (Array.isArray(value)) {
    const start = `${getTypeName(value, 'Array')}(${value.length}) [`;
    // The array itself becomes `items`, so later changes to it show through, whereas sets and maps
    // are copied below.
    return { ...node, kind: 'list', items: value, start, end: ']' };
  }
  if (value instanceof Set) {
    const start = `${getTypeName(value, 'Set')}(${value.size}) {`;
    return { ...node, kind: 'list', items: [...value], start };
  }
  if (value instanceof Map) {
    const start = `${getTypeName(value, 'Map')}(${value.size}) {`;
    return { ...node, kind: 'map', items: [...value], start };
  }
  const name = getTypeName(value, 'Object');
  // Objects without a prototype and instances of classes with very short names also end up with a
  // bare `{`; their first entry from `allEntries` tells them apart.
  const start = name === 'Object' ? '{' : `${name} {`;
  return { ...node, kind: 'record', items: allEntries(value), start };
}

/**
 * Decides whether the inspector shows a value as plain text, or as items that the user can expand.
 * Never throws.
 */
export function categorizeValue(value: unknown): Categorization {
  try {
    if (typeof value === 'string') return categorizeString(value);
    return typeof value === 'object' && value ? categorizeObject(value) : categorizeAsAtom(value);
  } catch {
    // The marker is a symbol, so this second attempt never touches the value that failed.
    return categorizeAsAtom(UNREADABLE);
  }
}

/**
 * Also true for an instance whose class name was too short to show. Errors differ, because their
 * `end` is empty.
 */
export const isDefaultObjectCategorization = ({ kind, start, end }: Expandable): boolean =>
  kind === 'record' && start === '{' && end === '}';
