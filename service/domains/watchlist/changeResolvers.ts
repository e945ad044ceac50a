/*
 * Changes the watch list: adds, deletes, replaces and reorders its items. The mutations turn their
 * input into targets, each a kind and an id, and compare these with the rows from `readWatchList`.
 * `add` and `remove` do the writing and are called inside `change` or `changeOnce`. The answers
 * are built afterwards from the rows returned, so a deleted item can still be described.
 */
import { randomUUID } from 'node:crypto';
import { ServiceError, viewerOf, type ServiceContext } from '../../context.ts';
import type { MutationResolvers, Resolvers } from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { categories } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { tags } from '../tags/rows.ts';
import { readWatchList, watchedItem, type WatchedRow } from './watchList.ts';

const MAX_WATCHED = 20;

interface Target {
  kind: string;
  id: string;
}

/**
 * An unknown id and a kind without a table both reach `requireFound` as undefined.
 */
function requireTarget(context: ServiceContext, { kind, id }: Target): void {
  const table = { category: categories, service: services, tag: tags }[kind];
  requireFound(table?.(context).get(id), 'id');
}

function add(context: ServiceContext, householdId: string, target: Target): WatchedRow {
  requireTarget(context, target);
  const items = readWatchList(context);
  // Adding an item twice returns the existing row. This comes before the limit check, so repeating
  // an addition also works when the list is full.
  const existing = items.find((item) => item.kind === target.kind && item.target_id === target.id);
  if (existing) return existing;
  if (items.length >= MAX_WATCHED) {
    const message = `You can watch up to ${MAX_WATCHED} items.`;
    throw new ServiceError('EXCEED_WATCH_LIST_ITEM_LIMIT', message);
  }
  const id = `watch_${randomUUID()}`;
  // Places the new item after all existing ones. The first item in an empty table gets position 1.
  context.db
    .prepare(
      `INSERT INTO watch_list_items (id, user_id, kind, target_id, position)
       VALUES (?, ?, ?, ?, (SELECT coalesce(max(position), 0) + 1 FROM watch_list_items))`,
    )
    .run(id, householdId, target.kind, target.id);
  return { id, kind: target.kind, target_id: target.id };
}

/**
 * Deletes by id alone, without checking the owner. Callers must therefore pass a row that comes
 * from `readWatchList`.
 */
function remove({ db }: ServiceContext, { id }: WatchedRow): void {
  db.prepare('DELETE FROM watch_list_items WHERE id = ?').run(id);
}

/**
 * Makes the list match the input by deleting what is no longer wanted and adding what is new.
 * Items in both keep their id and position. A missing input list counts as empty, so its kind is
 * removed completely.
 */
const setWatchListItems: MutationResolvers['setWatchListItems'] = (_, { input }, context) => {
  const wanted: Target[] = [
    ...(input.transactionCategoryItems ?? []).map((item) => ({
      kind: 'category',
      id: item.transactionCategoryId,
    })),
    ...(input.transactionTagItems ?? []).map((item) => ({ kind: 'tag', id: item.tagId })),
    ...(input.serviceWatchListItems ?? []).map((item) => ({ kind: 'service', id: item.serviceId })),
  ];
  const result = change(context, (householdId) => {
    const before = readWatchList(context);
    const isSame = (item: WatchedRow, { kind, id }: Target) =>
      item.kind === kind && item.target_id === id;
    const deleted = before.filter((item) => !wanted.some((target) => isSame(item, target)));
    // Deletes before adding, so that a full list can exchange items. With 20 items and one
    // replaced, the count falls to 19 and the addition passes the limit check.
    for (const item of deleted) remove(context, item);
    const created = wanted
      .filter((target) => !before.some((item) => isSame(item, target)))
      .map((target) => add(context, householdId, target));
    return { created, deleted };
  });
  return {
    createdWatchListItems: result.created.map((item) => watchedItem(context, item)),
    deletedWatchListItems: result.deleted.map((item) => watchedItem(context, item)),
    viewer: viewerOf(context),
  };
};

const resolvers: Resolvers = {
  Mutation: {
    addWatchListItem: (_, { input }, context) => {
      // The input has a separate optional id for each kind. The filter drops the missing ones, and
      // exactly one must remain.
      const targets = [
        { kind: 'category', id: input.transactionCategoryId },
        { kind: 'tag', id: input.transactionTagId },
        { kind: 'service', id: input.serviceId },
      ].filter((target): target is Target => Boolean(target.id));
      if (targets.length !== 1) refuse('id', 'Exactly one item is added at a time');
      const item = change(context, (householdId) => add(context, householdId, targets[0]!));
      const createdWatchListItem = watchedItem(context, item, input.month);
      return { createdWatchListItem, viewer: viewerOf(context) };
    },
    deleteWatchListItem: (_, { input }, context) => {
      const { result: item } = changeOnce(context, 'deleteWatchListItem', input, () => {
        // Searches only the list that this context can read. `requireFound` stops the change if
        // the id is missing, which is why `found` is certain to exist in the return.
        const found = readWatchList(context).find((entry) => entry.id === input.watchListItemId);
        remove(context, requireFound(found, 'watchListItemId'));
        return found!;
      });
      const deletedWatchListItem = watchedItem(context, item, input.month);
      return { deletedWatchListItem, viewer: viewerOf(context) };
    },
    setWatchListItems,
    reorderWatchListItems: (_, { input }, context) =>
      change(context, () => {
        const known = readWatchList(context).map(({ id }) => id);
        const wanted = input.watchListItemIds;
        // Requires each known id exactly once. With the known ids a and b, the input a, a has the
        // right length but is refused because b is missing. An item added or deleted on another
        // device is noticed in the same way.
        if (wanted.length !== known.length || !known.every((id) => wanted.includes(id))) {
          refuse('watchListItemIds', 'The list has changed in the meantime');
        }
        const move = context.db.prepare('UPDATE watch_list_items SET position = ? WHERE id = ?');
        // Numbers the items from 0 in the order sent, so b, a gives b position 0 and a position 1.
        wanted.forEach((id, position) => move.run(position, id));
        return { watchListItems: wanted };
      }),
  },
};

export default resolvers;
