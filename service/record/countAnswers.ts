import { ALIAS } from '../access/calls.ts';
import { sumOf } from './shorten.ts';

type Fields = Record<string, unknown>;

/** A field with no more short answers than these is told whole by `describe`. */
const FEW = 3;
const LONG = 80;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Of objects that tell their own fields, only which they are and in which order. */
function inShort(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(inShort);
  if (!isObject(value) || !('__typename' in value)) return value;
  return 'node' in value ? inShort(value['node']) : (value['id'] ?? null);
}

/** Of what is too long to be told, one line for each field shows that something in it has changed. */
export function countAnswers() {
  /** By `Type.field` */
  const all = new Map<string, Set<string>>();
  function add(value: unknown): void {
    if (Array.isArray(value)) for (const entry of value) add(entry);
    if (!isObject(value)) return;
    const { __typename: type, id, ...fields } = value;
    for (const [name, field] of Object.entries(fields)) {
      add(field);
      const key = `${String(type)}.${name.split(ALIAS)[0]}`;
      if (type && !all.has(key)) all.set(key, new Set());
      all.get(key)?.add(JSON.stringify([id, inShort(field)]));
    }
  }
  function tell(write: (field: string, line: string) => void): void {
    for (const [field, answers] of all) {
      const sorted = [...answers].sort();
      if (sorted.length <= FEW && sorted.every(({ length }) => length < LONG)) continue;
      write(field, `${field}: ${sorted.length} answers, ${sumOf(sorted.join())}`);
    }
  }
  return { add, tell };
}
