/*
 * Builds the variables of a GraphQL call by walking the declared types, going down into input
 * objects. At each place it prefers the caller's value from `known` and otherwise falls back on
 * the first enum value or an entry of `PLAIN`. A caller can also replace the value at one path and
 * leave the rest as usual.
 */
import {
  getNullableType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  type GraphQLInputType,
} from 'graphql';
import { DateTime } from 'luxon';
import type { Call, Slot } from './calls.ts';

export type Place = Pick<Slot, 'owner' | 'name' | 'scalar'>;

const today = DateTime.local();

const PLAIN: Record<string, unknown> = {
  ID: 'nothing_1',
  String: 'Sample',
  Int: 100,
  Float: 1,
  Cents: 100,
  Boolean: true,
  Date: today.toISODate(),
  DateTime: today.toISO(),
  JSON: 1,
};

/**
 * Returns values for a call's variables: those from the function `known`, and made-up ones for
 * other required variables. If `isWhole` is true, also makes up values for optional variables.
 */
export function variablesOf(
  declared: Call['variables'],
  known: (place: Place, isRequired: boolean) => unknown,
  changed?: { path: string[]; value: unknown },
  isWhole = false,
): Record<string, unknown> {
  // `rest` is what remains of the changed path: undefined if the path leads elsewhere, empty if
  // this is the value to replace.
  function fill(type: GraphQLInputType, owner: string, name: string, rest?: string[]): unknown {
    let inner = getNullableType(type);
    const isList = isListType(inner);
    while (isListType(inner)) inner = getNullableType(inner.ofType);
    // A single value for a list type becomes a list of one, so `[Int!]` gets `[100]`. Arrays from
    // `known` stay as they are.
    const wrap = (value: unknown) => (isList && !Array.isArray(value) ? [value] : value);
    if (rest?.length === 0) return wrap(changed!.value);
    const isRequired = isNonNullType(type);
    // An input object on the changed path is opened without asking `known`, because a ready-made
    // object would hide the changed field.
    const isOpened = rest || (isWhole && isInputObjectType(inner));
    const given = isOpened ? undefined : known({ owner, name, scalar: inner.name }, isRequired);
    if (given !== undefined) return wrap(given);
    if (!rest && !isRequired && !isWhole) return undefined;
    if (isEnumType(inner)) return wrap(inner.getValues()[0]!.name);
    if (!isInputObjectType(inner)) return wrap(PLAIN[inner.name]);
    const { name: typeName } = inner;
    const fields = Object.values(inner.getFields()).map((field) => [
      field.name,
      fill(field.type, typeName, field.name, below(rest, field.name)),
    ]);
    return wrap(Object.fromEntries(fields));
  }

  return Object.fromEntries(
    declared.map(({ variable, owner, name, type }) => [
      variable,
      fill(type, owner, name, below(changed?.path, variable)),
    ]),
  );
}

/**
 * For the path `['input', 'name']`, the variable `input` gets `['name']`, and its field `name`
 * then gets `[]`.
 */
const below = (path: string[] | undefined, name: string) =>
  path?.[0] === name ? path.slice(1) : undefined;
