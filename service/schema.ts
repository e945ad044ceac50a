/*
 * Builds the GraphQL schema from the `.graphql` files and connects it to the resolvers that
 * discovery finds. `buildServiceSchema` joins the sorted files into one text, records which file
 * owns each field, and lets `attach` write the functions into the schema object. The check for
 * mutations without a resolver has to come last, when all resolver files are attached.
 */
import { readdir, readFile } from 'node:fs/promises';
import {
  buildSchema,
  isAbstractType,
  isObjectType,
  isScalarType,
  type GraphQLFieldResolver,
  type GraphQLSchema,
  type GraphQLTypeResolver,
} from 'graphql';
import type { ServiceContext } from './context.ts';
import { discover } from './discover.ts';

function attach(schema: GraphQLSchema, typeName: string, resolvers: object): void {
  const type = schema.getType(typeName);
  if (!type) throw new Error(`the schema has no type ${typeName}`);
  if (isScalarType(type)) {
    // A scalar's entry must bring all three functions, because a missing one would overwrite the
    // default with undefined.
    const { serialize, parseValue, parseLiteral } = resolvers as typeof type;
    Object.assign(type, { serialize, parseValue, parseLiteral });
    return;
  }
  for (const [name, resolver] of Object.entries(resolvers)) {
    if (name === '__resolveType' && isAbstractType(type)) {
      type.resolveType = resolver as GraphQLTypeResolver<unknown, ServiceContext>;
      continue;
    }
    // Fields are looked up on object types only, so for other types a name that was not handled
    // above ends in the error below.
    const field = isObjectType(type) ? type.getFields()[name] : undefined;
    if (!field) throw new Error(`the schema has no field ${typeName}.${name}`);
    field.resolve = resolver as GraphQLFieldResolver<unknown, ServiceContext>;
  }
}

export async function buildServiceSchema(): Promise<GraphQLSchema> {
  const folder = new URL('../schema/', import.meta.url);
  const names = (await readdir(folder)).filter((name) => name.endsWith('.graphql')).sort();
  const files = await Promise.all(names.map((name) => readFile(new URL(name, folder), 'utf8')));
  const schema = buildSchema(files.join('\n'));

  const owners = new Map<string, string>();
  for (const { file, value: types } of discover<Record<string, object>>('resolvers')) {
    for (const [typeName, resolvers] of Object.entries(types)) {
      const isScalar = isScalarType(schema.getType(typeName));
      // A scalar is claimed as a whole under its type name, so its list has one element and the
      // loop runs once.
      for (const name of isScalar ? [''] : Object.keys(resolvers)) {
        const field = isScalar ? typeName : `${typeName}.${name}`;
        const owner = owners.get(field);
        if (owner) throw new Error(`${file}: ${field} is already in ${owner}`);
        owners.set(field, file);
      }
      try {
        attach(schema, typeName, resolvers);
      } catch (error) {
        // Adds the file to the message, because `attach` knows only the type and field. The first
        // error stays available as `cause`.
        throw new Error(`${file}: ${(error as Error).message}`, { cause: error });
      }
    }
  }
  // Throws if a mutation has no resolver. Otherwise, the mutation would do nothing, but look as if
  // it had worked.
  for (const field of Object.values(schema.getMutationType()?.getFields() ?? {})) {
    if (!field.resolve) throw new Error(`No domain carries out ${field.name}`);
  }
  return schema;
}
