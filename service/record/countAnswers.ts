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
  return 'node' in value ? inShort(value['node']) : (value['id'] ?? 'there');
}

const valueOf = (answer: string) => answer.slice(answer.indexOf(' '));

/** Without the most common value, or each new object would change the sums of all its fields. */
function exceptions(answers: ReadonlySet<string>): string[] {
  const byValue = [...Map.groupBy(answers, valueOf)].sort(([, a], [, b]) => b.length - a.length);
  const [common, { length }] = byValue[0]!;
  return [...answers].filter((answer) => length === 1 || valueOf(answer) !== common).sort();
}

/** They only page through what is told. */
const isPaging = (type: string) => /(Edge|PageInfo)$/.test(type);

/** Of what is too long to be told, a sum for each field shows that something in it has changed. */
export function countAnswers() {
  /** By type and field: whose, and what. */
  const all = new Map<string, Map<string, Set<string>>>();
  function add(value: unknown, owner = ''): void {
    if (Array.isArray(value)) for (const entry of value) add(entry, owner);
    if (!isObject(value)) return;
    const { __typename: type, id = owner, ...fields } = value;
    for (const [alias, field] of Object.entries(fields)) {
      add(field, String(id));
      if (typeof type !== 'string' || isPaging(type)) continue;
      const ofType = all.get(type) ?? new Map<string, Set<string>>();
      all.set(type, ofType);
      const name = alias.split(ALIAS)[0]!;
      const answers = ofType.get(name) ?? new Set();
      ofType.set(name, answers.add(`${String(id)} ${JSON.stringify(inShort(field))}`));
    }
  }
  /** One line for all that a domain says of a type. */
  function tell(
    domainOf: (field: string) => string | undefined,
    write: (domain: string, line: string) => void,
  ): void {
    for (const [type, fields] of all) {
      const sums = [...fields].flatMap(([name, answers]) => {
        if (answers.size <= FEW && [...answers].every(({ length }) => length < LONG)) return [];
        const told = exceptions(answers);
        const domain = domainOf(`${type}.${name}`) ?? 'core';
        return told.length > 0 ? { domain, text: `${name} ${sumOf(told.join()).slice(0, 4)}` } : [];
      });
      for (const [domain, own] of Map.groupBy(sums, (sum) => sum.domain))
        write(domain, `${type}, all that was answered: ${own.map(({ text }) => text).join(', ')}`);
    }
  }
  return { add, tell };
}
