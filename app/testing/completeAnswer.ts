/*
 * Turns a test's partial response into a complete response to a GraphQL operation, by walking the
 * requested fields and the generated schema tables together. `completeAnswer` parses the text and
 * starts at the root type. `completeObject` settles the concrete type, gathers the fields
 * requested for it and hands each one to `complete`, which resolves nulls, lists and single values
 * and calls `completeObject` again for nested objects. The inner functions share the operation,
 * the fragments and the variables of the current call.
 */
import { createRequest } from '@urql/core';
import { MUTATION_ROOT, QUERY_ROOT, SUBSCRIPTION_ROOT } from '~/graphql/cache/rootTypes';
import { possibleTypes } from '~/graphql/cache/schemaTables.generated';
import { enumValues, fieldTypes } from './answerTypes.generated';

type Document = ReturnType<typeof createRequest>['query'];
type Definition = Document['definitions'][number];
type Operation = Extract<Definition, { kind: 'OperationDefinition' }>;
type Fragment = Extract<Definition, { kind: 'FragmentDefinition' }>;
type Selections = Operation['selectionSet']['selections'];
type Field = Extract<Selections[number], { kind: 'Field' }>;

const ROOTS = { query: QUERY_ROOT, mutation: MUTATION_ROOT, subscription: SUBSCRIPTION_ROOT };

/**
 * Creates a number that depends on the name, so that a test can distinguish fields. It is never
 * zero, because code may use zero as a fallback.
 */
const makeNumber = (name: string): number =>
  100 + (Buffer.from(name).reduce((sum, byte) => (sum * 31 + byte) % 900, 7) % 900);

const makeScalar: Record<string, (field: string) => unknown> = {
  String: (field) => field,
  Int: makeNumber,
  Cents: makeNumber,
  Float: (field) => makeNumber(field) + 0.5,
  Boolean: () => false,
  Date: () => '2001-02-03',
  DateTime: () => '2001-02-03T04:05:06Z',
  JSON: () => ({}),
};

/**
 * Adds the requested fields that a test's response lacks. Nullable fields become null and lists are
 * empty, because every screen must handle that. Throws if the test's response does not match the
 * schema.
 */
export function completeAnswer(text: string, variables: Record<string, unknown>, answer: object) {
  const { definitions } = createRequest(text, {}).query;
  const operation = definitions.find(({ kind }) => kind === 'OperationDefinition') as Operation;
  const fragments = new Map(
    definitions
      .filter((definition): definition is Fragment => definition.kind === 'FragmentDefinition')
      .map((fragment) => [fragment.name.value, fragment]),
  );

  const isIncluded = ({ directives = [] }: Selections[number]): boolean =>
    directives.every(({ name, arguments: [condition] = [] }) => {
      if (name.value !== 'include' && name.value !== 'skip') return true;
      const { value } = condition!;
      const isSet =
        value.kind === 'Variable'
          ? variables[value.name.value]
          : value.kind === 'BooleanValue' && value.value;
      return Boolean(isSet) === (name.value === 'include');
    });

  /**
   * Groups the requested fields by their name in the response, because several fragments may
   * request the same field.
   */
  function collect(selections: Selections, typename: string, found = new Map<string, Field[]>()) {
    for (const selection of selections.filter(isIncluded)) {
      if (selection.kind === 'Field') {
        const key = (selection.alias ?? selection.name).value;
        found.set(key, [...(found.get(key) ?? []), selection]);
        continue;
      }
      const part =
        selection.kind === 'FragmentSpread' ? fragments.get(selection.name.value)! : selection;
      // An inline fragment without a type condition applies to the type around it. A condition can
      // also name an interface or union, which matches if `possibleTypes` lists the concrete type
      // for it.
      const condition = part.typeCondition?.name.value ?? typename;
      if (condition === typename || possibleTypes[condition]?.includes(typename)) {
        // Passes the same map on, so that fields from nested fragments join those already found
        // under their key.
        collect(part.selectionSet.selections, typename, found);
      }
    }
    return found;
  }

  const reject = (path: string, what: string): never => {
    throw new Error(
      `The test's response to ${operation.name!.value} does not match the schema: ${path} ${what}.`,
    );
  };

  function completeObject(
    { __typename: given, ...fields }: Record<string, unknown>,
    type: string,
    selections: Selections,
    path: string,
  ) {
    const members = possibleTypes[type];
    // An entry in `possibleTypes` means that the type is abstract. The test must then say which
    // member it describes as soon as it sets a field, while an empty object simply becomes the
    // first member.
    if (members && !given && Object.keys(fields).length) reject(path, 'needs its __typename');
    const typename = (given ?? members?.[0] ?? type) as string;
    const known = fieldTypes[typename] ?? fieldTypes[type]!;
    const asked = collect(selections, typename);
    // Names are compared with the keys of the response first, so the alias `digits` passes
    // although the schema calls that field `number`. A field that the schema knows but the query
    // does not request is accepted, yet never reaches the result, because the loop below only
    // visits `asked`.
    const stray = Object.keys(fields).find((name) => !asked.has(name) && !known[name]);
    if (stray) reject(`${path}.${stray}`, `is not a field of ${typename}`);

    const result: Record<string, unknown> = { __typename: typename };
    for (const [key, nodes] of asked) {
      // The first node is enough, because GraphQL only allows fields to share a key if they are
      // the same field. Their sub-selections may differ, so those of all nodes are joined below.
      const name = nodes[0]!.name.value;
      if (name === '__typename') continue;
      const inner = nodes.flatMap(({ selectionSet }) => selectionSet?.selections ?? []);
      // `place` becomes the object's id if the test defines none. The viewer always gets the same
      // id, because the cache would otherwise store several viewers.
      const place = name === 'viewer' ? name : `${path}.${key}`;
      result[key] = complete(fields[key], known[name]!, inner, place, `${typename}.${name}`);
    }
    return result;
  }

  function complete(
    given: unknown,
    type: string,
    selections: Selections,
    path: string,
    field: string,
  ): unknown {
    // Types are written as in GraphQL and unwrapped from the outside. `[Account!]!` loses its last
    // `!`, then its brackets, and each entry is completed as `Account!`.
    const isRequired = type.endsWith('!');
    const kind = isRequired ? type.slice(0, -1) : type;
    // Null and undefined differ for a required field: an explicit null is an error, but a field
    // that is left out gets a value below.
    if (given === null && isRequired) reject(path, 'can’t be null');
    if ((given ?? null) === null && !isRequired) return null;
    if (kind.startsWith('[')) {
      return ((given ?? []) as unknown[]).map((entry, index) =>
        complete(entry, kind.slice(1, -1), selections, `${path}.${index}`, field),
      );
    }
    if (selections.length) {
      return completeObject((given ?? {}) as Record<string, unknown>, kind, selections, path);
    }
    // A value from the test is kept without a check of its type. Otherwise an ID becomes its path,
    // such as `Page.node.id`, an enum its first value, and another scalar a value that may depend
    // on the field, such as `Account.name`.
    return given ?? (kind === 'ID' ? path : (enumValues[kind]?.[0] ?? makeScalar[kind]!(field)));
  }

  // The operation needs a name, because the paths and the error messages are built from it.
  const { operation: root, name, selectionSet } = operation;
  return completeObject({ ...answer }, ROOTS[root], selectionSet.selections, name!.value);
}
