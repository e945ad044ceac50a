/*
 * Changes the spend limit, the projection switch and the watch list. Each mutation does its writes
 * inside change, which supplies the user id, and returns the viewer as a bare id. Watch list rows
 * are turned into full items by watchedItem after change has returned, including rows that have
 * just been deleted. A target is a kind with an id, and the pair identifies an item on the list.
 */
import { randomUUID } from 'node:crypto';
import { ServiceError, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { requireCents } from '../validation.ts';
import { change, refuse, requireFound } from './support/change.ts';
import { categories, services, tags } from './support/rows.ts';
import { saveSetting } from './support/settings.ts';
import { readWatchList, watchedItem, type WatchedRow } from './support/watchList.ts';

type Input<Fields> = { input: Fields };

const MAX_WATCHED = 20;

interface Target {
  kind: string;
  id: string;
}

/**
 * Picks the lookup by kind. An unknown kind and an unknown id both end as undefined in
 * requireFound.
 */
function requireTarget(context: ServiceContext, { kind, id }: Target): void {
  const table = { category: categories, service: services, tag: tags }[kind];
  requireFound(table?.(context).get(id), 'id');
}

/**
 * Must run inside change, which provides the user id. The order of the checks matters: an existing
 * item is returned before the limit is tested, so adding it again works on a full list and creates
 * no second row.
 */
function add(context: ServiceContext, userId: string, target: Target): WatchedRow {
  requireTarget(context, target);
  const items = readWatchList(context);
  const existing = items.find((item) => item.kind === target.kind && item.target_id === target.id);
  if (existing) return existing;
  if (items.length >= MAX_WATCHED) {
    const message = `You can watch up to ${MAX_WATCHED} items.`;
    throw new ServiceError('EXCEED_WATCH_LIST_ITEM_LIMIT', message);
  }
  const id = `watch_${randomUUID()}`;
  // The new position is one above the highest in the whole table, across all users, so the item
  // comes after everything already stored and numbers within one list may have gaps. In an empty
  // table it is 1.
  context.db
    .prepare(
      `INSERT INTO watch_list_items (id, user_id, kind, target_id, position)
       VALUES (?, ?, ?, ?, (SELECT coalesce(max(position), 0) + 1 FROM watch_list_items))`,
    )
    .run(id, userId, target.kind, target.id);
  return { id, kind: target.kind, target_id: target.id };
}

/**
 * Deletes by id alone, without checking the owner, so callers must pass a row that came from
 * readWatchList.
 */
function remove({ db }: ServiceContext, { id }: WatchedRow): void {
  db.prepare('DELETE FROM watch_list_items WHERE id = ?').run(id);
}

/**
 * Settings are stored as text, so callers convert the value first.
 */
function saveForViewer(context: ServiceContext, name: string, value: string) {
  return change(context, (userId) => {
    saveSetting(context, name, value);
    return { viewer: { id: userId } };
  });
}

interface WantedItems {
  transactionCategoryItems?: { transactionCategoryId: string }[] | null;
  transactionTagItems?: { tagId: string }[] | null;
  serviceWatchListItems?: { serviceId: string }[] | null;
}

/**
 * Replaces the whole list with the items in the input. A kind that is missing or null counts as
 * empty, so leaving out the tags removes every watched tag.
 */
function setWatchListItems(_: unknown, { input }: Input<WantedItems>, context: ServiceContext) {
  const wanted: Target[] = [
    ...(input.transactionCategoryItems ?? []).map((item) => ({
      kind: 'category',
      id: item.transactionCategoryId,
    })),
    ...(input.transactionTagItems ?? []).map((item) => ({ kind: 'tag', id: item.tagId })),
    ...(input.serviceWatchListItems ?? []).map((item) => ({ kind: 'service', id: item.serviceId })),
  ];
  const result = change(context, (userId) => {
    const before = readWatchList(context);
    const isSame = (item: WatchedRow, { kind, id }: Target) =>
      item.kind === kind && item.target_id === id;
    // Removal has to come before adding, because add checks the limit against the current list.
    // With 20 items and one swapped, the list drops to 19 and the new item fits; the other way
    // round it would be refused.
    const deleted = before.filter((item) => !wanted.some((target) => isSame(item, target)));
    for (const item of deleted) remove(context, item);
    // Items already on the list are left alone and keep their id and position. A target named
    // twice is inserted once, since add finds the row from the first time.
    const created = wanted
      .filter((target) => !before.some((item) => isSame(item, target)))
      .map((target) => add(context, userId, target));
    return { userId, created, deleted };
  });
  return {
    createdWatchListItems: result.created.map((item) => watchedItem(context, item)),
    deletedWatchListItems: result.deleted.map((item) => watchedItem(context, item)),
    viewer: { id: result.userId },
  };
}

const resolvers: Resolvers = {
  Mutation: {
    setSpendLimit: (
      _: unknown,
      { input }: Input<{ amountCents: number }>,
      context: ServiceContext,
    ) => {
      // The limit is in cents, so the maximum is 999,999 whole units. Zero is allowed.
      const amount = requireCents('amountCents', input.amountCents, { min: 0, max: 99_999_900 });
      return saveForViewer(context, 'spend_limit', String(amount));
    },
    setSpendProjectionEnabled: (
      _: unknown,
      { input }: Input<{ spendProjectionEnabled: boolean }>,
      context: ServiceContext,
    ) => saveForViewer(context, 'spend_projection', input.spendProjectionEnabled ? 'on' : 'off'),
    addWatchListItem: (
      _: unknown,
      {
        input,
      }: Input<{
        transactionCategoryId?: string | null;
        transactionTagId?: string | null;
        serviceId?: string | null;
        month?: string | null;
      }>,
      context: ServiceContext,
    ) => {
      // Ids that are null, missing or empty are dropped, so the length tells how many were really
      // given. The use of targets[0] below relies on refuse not returning.
      const targets = [
        { kind: 'category', id: input.transactionCategoryId },
        { kind: 'tag', id: input.transactionTagId },
        { kind: 'service', id: input.serviceId },
      ].filter((target): target is Target => Boolean(target.id));
      if (targets.length !== 1) refuse('id', 'Exactly one item is added at a time');
      const { userId, item } = change(context, (id) => ({
        userId: id,
        item: add(context, id, targets[0]!),
      }));
      const createdWatchListItem = watchedItem(context, item, input.month);
      return { createdWatchListItem, viewer: { id: userId } };
    },
    deleteWatchListItem: (
      _: unknown,
      { input }: Input<{ watchListItemId: string; month?: string | null }>,
      context: ServiceContext,
    ) => {
      // The row is read before it is deleted and carried out of change, because watchedItem still
      // needs it for the answer. found is used without a check since requireFound has already
      // dealt with a missing one.
      const { userId, item } = change(context, (id) => {
        const found = readWatchList(context).find((entry) => entry.id === input.watchListItemId);
        remove(context, requireFound(found, 'watchListItemId'));
        return { userId: id, item: found! };
      });
      const deletedWatchListItem = watchedItem(context, item, input.month);
      return { deletedWatchListItem, viewer: { id: userId } };
    },
    setWatchListItems,
    reorderWatchListItems: (
      _: unknown,
      { input }: Input<{ watchListItemIds: string[] }>,
      context: ServiceContext,
    ) =>
      change(context, () => {
        const known = readWatchList(context).map(({ id }) => id);
        const wanted = input.watchListItemIds;
        // Equal length plus every known id being present means the input is the same set in
        // another order. For a list of a and b, the input a, a has the right length but fails
        // because b is missing.
        if (wanted.length !== known.length || !known.every((id) => wanted.includes(id))) {
          refuse('watchListItemIds', 'The list has changed meanwhile');
        }
        const move = context.db.prepare('UPDATE watch_list_items SET position = ? WHERE id = ?');
        // Positions are rewritten from 0 in the order given, which also closes any gaps.
        wanted.forEach((id, position) => move.run(position, id));
        return { watchListItems: wanted };
      }),
  },
};

export default resolvers;
