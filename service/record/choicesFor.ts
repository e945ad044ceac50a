import { isEnumType, type GraphQLSchema } from 'graphql';
import type { DatabaseSync } from 'node:sqlite';
import type { Slot } from '../access/calls.ts';
import { idsOf, isId, kindsFor } from '../access/ownValues.ts';

/**
 * What is tried in one place of a call: another own id or a list of two, each
 * value of an enum, or `others`.
 */
export function choicesFor(
  { db, schema }: { db: DatabaseSync; schema: GraphQLSchema },
  user: string,
  slot: Slot,
  others: Record<string, unknown[]>,
): unknown[] {
  if (isId(slot)) {
    const ids = kindsFor(slot).map((kind) => idsOf(db, kind, user, slot));
    return slot.isList ? [ids.flat()] : ids.flatMap((ofKind) => ofKind.slice(-1));
  }
  const type = schema.getType(slot.scalar);
  if (isEnumType(type)) return type.getValues().map(({ name }) => name);
  return others[slot.scalar] ?? [];
}
