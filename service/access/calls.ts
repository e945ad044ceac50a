import {
  getNamedType,
  getNullableType,
  isAbstractType,
  isInputObjectType,
  isInterfaceType,
  isLeafType,
  isListType,
  isObjectType,
  isRequiredArgument,
  type GraphQLField,
  type GraphQLInputType,
  type GraphQLNamedType,
  type GraphQLSchema,
} from 'graphql';

type Field = GraphQLField<unknown, unknown>;

/** An argument, or a field of an input object, that takes a scalar or a list of scalars. */
export interface Slot {
  /** The names that lead from the variable to this field, such as `['input', 'amount']`. */
  path: string[];
  /**
   * The type of the input object, such as `UpdateAccountInput`. For an argument, the GraphQL field
   * that takes it, such as `goal`.
   */
  owner: string;
  name: string;
  scalar: string;
  isList: boolean;
}

export interface Call {
  /** In the form `Type.field`. */
  name: string;
  isRoot: boolean;
  query: string;
  variables: { variable: string; owner: string; name: string; type: GraphQLInputType }[];
  slots: Slot[];
}

const fieldsOf = (type: GraphQLNamedType): Field[] =>
  isObjectType(type) || isInterfaceType(type) ? Object.values(type.getFields()) : [];

/**
 * Part of an alias such as `amount__of__Bill`. GraphQL requires an alias if two types have a field
 * of the same name that returns different types.
 */
export const ALIAS = '__of__';

/**
 * Whether objects of this type have no id. They are always selected together with the object that
 * contains them.
 */
const isPart = (type: GraphQLNamedType) => !fieldsOf(type).some(({ name }) => name === 'id');

/**
 * Returns the GraphQL selection for a type: its scalars, and those of the objects directly inside
 * it. For a `User`, selects only the id, because each other field gets its own call.
 */
function selectionOf(
  schema: GraphQLSchema,
  type: GraphQLNamedType,
  depth: number,
  above: readonly GraphQLNamedType[] = [],
): string {
  if (isLeafType(type)) return '';
  const isShown = ({ name, args }: Field) =>
    type.name === 'User' ? name === 'id' : !args.some(isRequiredArgument);
  const select = (field: Field, alias = ''): string | string[] => {
    const inner = getNamedType(field.type);
    if (isLeafType(inner)) return alias + field.name;
    if (['edges', 'node'].includes(field.name))
      return `${field.name} ${selectionOf(schema, inner, depth, above)}`;
    const isPaged = inner.name.endsWith('Connection');
    const cost = isPart(inner) && !above.includes(inner) ? 0 : 1;
    return depth >= cost && !isPaged
      ? `${alias}${field.name} ${selectionOf(schema, inner, depth - cost, [...above, type])}`
      : [];
  };
  const common = fieldsOf(type).filter(isShown);
  const names = new Set(common.map(({ name }) => name));
  const own = isAbstractType(type) ? schema.getPossibleTypes(type) : [];
  const typesOf = Map.groupBy(own.flatMap(fieldsOf), ({ name }) => name);
  const parts = own.flatMap((one) => {
    const fields = fieldsOf(one).filter((field) => isShown(field) && !names.has(field.name));
    const selected = fields.flatMap((field) => {
      const isAlike =
        new Set(typesOf.get(field.name)!.map(({ type: own }) => String(own))).size < 2;
      return select(field, isAlike ? '' : `${field.name}${ALIAS}${one.name}: `);
    });
    return selected.length > 0 ? `... on ${one.name} { ${selected.join(' ')} }` : [];
  });
  return `{ __typename ${[...common.flatMap((field) => select(field)), ...parts].join(' ')} }`;
}

function slotsOf(path: string[], owner: string, name: string, type: GraphQLInputType): Slot[] {
  const named = getNamedType(type);
  const isList = isListType(getNullableType(type));
  if (!isInputObjectType(named)) return [{ path, owner, name, scalar: named.name, isList }];
  if (path.length > 6) return [];
  return Object.values(named.getFields()).flatMap((field) =>
    slotsOf([...path, field.name], named.name, field.name, field.type),
  );
}

interface Step {
  on: GraphQLNamedType;
  field: Field;
}

function callOf(schema: GraphQLSchema, operation: string, steps: Step[]): Call {
  const last = steps.at(-1)!;
  const variables: Call['variables'] = [];
  const body = steps.reduceRight(
    (inner, { on, field }, index) => {
      const isLast = field === last.field;
      const args = field.args.flatMap((argument) => {
        const { name, type } = argument;
        if (!isLast && !isRequiredArgument(argument)) return name === 'first' ? 'first: 2' : [];
        const variable = isLast ? name : `${name}_${index}`;
        variables.push({ variable, owner: field.name, name, type });
        return `${name}: $${variable}`;
      });
      const list = args.length > 0 ? `(${args.join(', ')})` : '';
      return `{ ... on ${on.name} { ${field.name}${list} ${inner} } }`;
    },
    selectionOf(schema, getNamedType(last.field.type), 1),
  );
  const declared = variables.map(({ variable, type }) => `$${variable}: ${String(type)}`);
  return {
    name: `${last.on.name}.${last.field.name}`,
    isRoot: steps.length === 1,
    query: `${operation}${declared.length > 0 ? `(${declared.join(', ')})` : ''} ${body}`,
    variables,
    slots: last.field.args.flatMap(({ name, type }) =>
      slotsOf([name], last.field.name, name, type),
    ),
  };
}

/**
 * Whether a mutation removes data or reverses another change. Some tests skip these mutations,
 * because they need the data afterwards.
 */
export const undoes = ({ name }: Call): boolean =>
  /\.(delete|destroy|un[dls]|remove|reset|dis[aes]|tryClose|requestDisable)/.test(name);

const isPagedField = ({ type }: Field) => getNamedType(type).name.endsWith('Connection');

/**
 * Returns a GraphQL call for each mutation, and for each query field that no other call tests
 * completely.
 */
export function callsOf(schema: GraphQLSchema): Call[] {
  const [query, mutation] = [schema.getQueryType()!, schema.getMutationType()!];
  const calls = fieldsOf(mutation).map((field) =>
    callOf(schema, 'mutation', [{ on: mutation, field }]),
  );
  // The shortest path from the query type to each other type. The loop also visits the types that
  // it adds to this map.
  const ways = new Map<GraphQLNamedType, Step[]>([[query, []]]);
  for (const [on, way] of ways) {
    const lists = (field: Field) => Number(isListType(getNullableType(field.type)));
    const isLookUp = (field: Field) => field.args.some(({ type }) => String(type).startsWith('ID'));
    for (const field of fieldsOf(on).sort((a, b) => lists(b) - lists(a))) {
      const steps = [...way, { on, field }];
      if (way.length === 0 || on.name === 'User' || field.args.length > 0 || isPagedField(field)) {
        calls.push(callOf(schema, 'query', steps));
      }
      if (isLookUp(field) && !isPagedField(field)) continue;
      const type = getNamedType(field.type);
      for (const next of isAbstractType(type) ? schema.getPossibleTypes(type) : [type]) {
        if (isObjectType(next) && !ways.has(next)) ways.set(next, steps);
      }
    }
  }
  return calls;
}
