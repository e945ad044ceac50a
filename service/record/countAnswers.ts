import { ALIAS } from '../access/calls.ts';
import { sumOf } from './shorten.ts';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * Whether the type only belongs to GraphQL's pagination, such as `PageInfo`, and has no data of its
 * own.
 */
const isPaging = (type: unknown) => typeof type === 'string' && /(Edge|PageInfo)$/.test(type);

/**
 * Shortens each object to its id, if it has one, because the object's fields are recorded
 * separately.
 */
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

/**
 * Returns the values that differ from the field's most common value. A hash of only these values
 * stays the same when another object with the common value is added.
 */
function exceptions(answers: ReadonlySet<string>): string[] {
  const byValue = [...Map.groupBy(answers, valueOf)].sort(([, a], [, b]) => b.length - a.length);
  const [common, { length }] = byValue[0]!;
  return [...answers].filter((answer) => length === 1 || valueOf(answer) !== common).sort();
}

/**
 * Returns functions that record a short hash for each field of the responses. So the snapshot shows
 * each changed response, even if the response is too long to be written out.
 */
export function countAnswers() {
  /**
   * The recorded values by type and field. Each value begins with the id of its object, as in
   * `account_1 "Visa"`.
   */
  const all = new Map<string, Map<string, Set<string>>>();
  function note(type: string, name: string, owner: unknown, value: unknown): void {
    const fields = all.get(type) ?? new Map<string, Set<string>>();
    all.set(type, fields);
    const answers = fields.get(name) ?? new Set();
    fields.set(name, answers.add(`${String(owner)} ${JSON.stringify(inShort(value))}`));
  }
  const seen = new Set<string>();
  /**
   * Records the fields of each object that has an id. Any other object is recorded as part of the
   * object that contains it, or on its own if there is none.
   */
  function add(value: unknown, isNoted = false): void {
    if (Array.isArray(value)) for (const entry of value) add(entry, isNoted);
    if (!isObject(value)) return;
    const { __typename: type, id, ...fields } = value;
    const isTyped = typeof type === 'string' && !isPaging(type);
    if (isTyped && id !== undefined) {
      // Skips objects that are already recorded, because most appear in many responses.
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
  /**
   * Records the response to a query, even if it is not an object. `question` has the form
   * `Type.field`.
   */
  function addAnswer(question: string, user: string, answer: unknown): void {
    const [type = '', field = ''] = question.split('.');
    add({ __typename: type, id: user, [field]: answer });
  }
  /**
   * Writes one line for each type, with a short hash of each field's values. If the fields belong
   * to several domains, each domain gets its own line.
   */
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
