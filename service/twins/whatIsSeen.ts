import { isInterfaceType, isObjectType } from 'graphql';
import { ALIAS, callsOf } from '../access/calls.ts';
import { ownValueOf } from '../access/ownValues.ts';
import { variablesOf } from '../access/variablesOf.ts';
import type { Person, Twin } from './openTwin.ts';

/**
 * The number of items to query from each list. Most lists of a household have fewer, so the tests
 * compare them in full.
 */
const MOST = 50;

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * Replaces each object by its id, and stores the object's fields in `seen`. A difference is then
 * reported once, even if the API returns the object in many places.
 */
function collectFields(value: unknown, seen: Map<string, string>): unknown {
  if (Array.isArray(value)) {
    const entries = value.map((entry) => collectFields(entry, seen));
    // Keeps the order of numbers, because each belongs to a day. Sorts everything else, so that a
    // different order does not count as a difference.
    return entries.some((entry) => typeof entry === 'number')
      ? entries
      : entries.map((entry) => JSON.stringify(entry)).sort();
  }
  if (!isObject(value)) return value;
  if ('edges' in value) return collectFields(value['edges'], seen);
  if ('node' in value) return collectFields(value['node'], seen);
  const { __typename: type, id, ...fields } = value;
  const told = Object.entries(fields).map(([name, field]) => [name, collectFields(field, seen)]);
  if (typeof id !== 'string') return Object.fromEntries(told) as Fields;
  for (const [name, field] of told)
    seen.set(`${String(type)}.${String(name).split(ALIAS)[0]} ${id}`, JSON.stringify(field));
  return id;
}

interface Question {
  person: Person;
  name: string;
  query: string;
  variables: object;
}

/** Returns the queries whose responses the tests compare, for each of the `people`. */
export function questionsIn(twin: Twin, people: readonly Person[]): Question[] {
  // Skips queries for the details of a single object, such as an account. They choose the object by
  // its place in a list, which may differ after the event.
  const isThing = (name: string) => {
    const type = twin.schema.getType(name);
    return (isObjectType(type) || isInterfaceType(type)) && 'id' in type.getFields();
  };
  const calls = callsOf(twin.schema).filter(({ name }) => {
    const [owner = ''] = name.split('.');
    return owner === 'User' || (owner !== 'Mutation' && !isThing(owner));
  });
  return people.flatMap((person) =>
    calls.map(({ name, query, variables }) => ({
      person,
      name,
      query,
      variables: variablesOf(variables, (place, isRequired) =>
        place.name === 'first' ? MOST : ownValueOf(twin.db, [person, 'ada'], place, isRequired),
      ),
    })),
  );
}

/**
 * Sends the queries, and returns the value of each field. The keys name the field and its object or
 * person, such as `Account.name account_1`.
 */
export async function whatIsSeen(twin: Twin, questions: Question[]): Promise<Map<string, string>> {
  const seen = new Map<string, string>();
  for (const { person, name, query, variables } of questions) {
    const { data, errors } = await twin.as(person).answer(query, variables);
    const told = collectFields(errors?.[0]?.message ?? data, seen);
    seen.set(`${name} ${person}`, JSON.stringify(told));
  }
  return seen;
}
