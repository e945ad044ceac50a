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

/** One place in a call's variables that takes a scalar. */
export interface Slot {
  /** From the variable down through the input objects. */
  path: string[];
  /** The input type, or the field, that has it. */
  owner: string;
  name: string;
  scalar: string;
  isList: boolean;
}

export interface Call {
  /** `Type.field` */
  name: string;
  isRoot: boolean;
  query: string;
  variables: { variable: string; owner: string; name: string; type: GraphQLInputType }[];
  slots: Slot[];
}

const fieldsOf = (type: GraphQLNamedType): Field[] =>
  isObjectType(type) || isInterfaceType(type) ? Object.values(type.getFields()) : [];

/** Its scalars and those of the objects in it. The viewer's are each a call of their own. */
function selectionOf(type: GraphQLNamedType, depth: number): string {
  if (isLeafType(type)) return '';
  const fields = fieldsOf(type).filter(({ name, args }) =>
    type.name === 'User' ? name === 'id' : !args.some(isRequiredArgument),
  );
  const selected = fields.flatMap(({ name, type: fieldType }) => {
    const inner = getNamedType(fieldType);
    if (isLeafType(inner)) return name;
    if (name === 'edges' || name === 'node') return `${name} ${selectionOf(inner, depth)}`;
    const isPaged = inner.name.endsWith('Connection');
    return depth > 0 && !isPaged ? `${name} ${selectionOf(inner, depth - 1)}` : [];
  });
  return `{ __typename ${selected.join(' ')} }`;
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

function callOf(operation: string, steps: Step[]): Call {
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
    selectionOf(getNamedType(last.field.type), 1),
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

/** Every mutation, every field of the root and the viewer, and every other one with arguments. */
export function callsOf(schema: GraphQLSchema): Call[] {
  const [query, mutation] = [schema.getQueryType()!, schema.getMutationType()!];
  const calls = fieldsOf(mutation).map((field) => callOf('mutation', [{ on: mutation, field }]));
  // Grows while it is walked: each type is reached on the shortest way.
  const ways = new Map<GraphQLNamedType, Step[]>([[query, []]]);
  for (const [on, way] of ways) {
    const lists = (field: Field) => Number(isListType(getNullableType(field.type)));
    const isLookUp = (field: Field) => field.args.some(({ type }) => String(type).startsWith('ID'));
    for (const field of fieldsOf(on).sort((a, b) => lists(b) - lists(a))) {
      const steps = [...way, { on, field }];
      if (way.length === 0 || on.name === 'User' || field.args.length > 0) {
        calls.push(callOf('query', steps));
      }
      if (isLookUp(field) && !getNamedType(field.type).name.endsWith('Connection')) continue;
      const type = getNamedType(field.type);
      for (const next of isAbstractType(type) ? schema.getPossibleTypes(type) : [type]) {
        if (isObjectType(next) && !ways.has(next)) ways.set(next, steps);
      }
    }
  }
  return calls;
}
