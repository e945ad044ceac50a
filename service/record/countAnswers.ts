import { ALIAS } from '../access/calls.ts';
import { sumOf } from './shorten.ts';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** They only page through what is told. */
const isPaging = (type: unknown) => typeof type === 'string' && /(Edge|PageInfo)$/.test(type);

/** Of what has an id and so tells its own fields, only that. */
function inShort(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(inShort);
  if (!isObject(value)) return value;
  if ('node' in value) return inShort(value['node']);
  if (isPaging(value['__typename'])) return null;
  return (
    value['id'] ??
    Object.fromEntries(Object.entries(value).map(([name, field]) => [name, inShort(field)]))
  );
}

const valueOf = (answer: string) => answer.slice(answer.indexOf(' '));

/** Without the most common value, or each new object would change the sums of all its fields. */
function exceptions(answers: ReadonlySet<string>): string[] {
  const byValue = [...Map.groupBy(answers, valueOf)].sort(([, a], [, b]) => b.length - a.length);
  const [common, { length }] = byValue[0]!;
  return [...answers].filter((answer) => length === 1 || valueOf(answer) !== common).sort();
}

/** Of what is too long to be told, a sum for each field shows that something in it has changed. */
export function countAnswers() {
  /** By type and field: whose, and what. */
  const all = new Map<string, Map<string, Set<string>>>();
  function note(type: string, name: string, owner: unknown, value: unknown): void {
    const fields = all.get(type) ?? new Map<string, Set<string>>();
    all.set(type, fields);
    const answers = fields.get(name) ?? new Set();
    fields.set(name, answers.add(`${String(owner)} ${JSON.stringify(inShort(value))}`));
  }
  const seen = new Set<string>();
  /** What has no id is noted as a part of what has one, or by itself where it is no part. */
  function add(value: unknown, isNoted = false): void {
    if (Array.isArray(value)) for (const entry of value) add(entry, isNoted);
    if (!isObject(value)) return;
    const { __typename: type, id, ...fields } = value;
    const isTyped = typeof type === 'string' && !isPaging(type);
    if (isTyped && id !== undefined) {
      // Most are answered again and again.
      const text = JSON.stringify(value);
      if (seen.has(text)) return;
      seen.add(text);
    }
    if (isTyped && !isNoted && id === undefined) note(type, '', '', value);
    for (const [name, field] of Object.entries(fields)) {
      if (isTyped && id !== undefined) note(type, name.split(ALIAS)[0]!, id, field);
      add(field, isNoted || isTyped);
    }
  }
  /** Also one that has no type of its own. `question` is a `Type.field`. */
  function addAnswer(question: string, user: string, answer: unknown): void {
    const [type = '', field = ''] = question.split('.');
    add({ __typename: type, id: user, [field]: answer });
  }
  /** One line for all that a domain says of a type. */
  function tell(
    domainOf: (field: string) => string | undefined,
    write: (domain: string, line: string) => void,
  ): void {
    for (const [type, fields] of all) {
      const sums = [...fields].flatMap(([name, answers]) => {
        const told = exceptions(answers);
        const sum = sumOf(told.join()).slice(0, 4);
        const domain = domainOf(name ? `${type}.${name}` : type) ?? 'core';
        return told.length > 0 ? { domain, text: `${name} ${sum}`.trim() } : [];
      });
      for (const [domain, own] of Map.groupBy(sums, (sum) => sum.domain))
        write(domain, `${type}, all that was answered: ${own.map(({ text }) => text).join(', ')}`);
    }
  }
  return { add, addAnswer, tell };
}
