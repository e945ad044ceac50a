/*
 * Reads the watch list for the GraphQL fields of a user and of the three item types. Rows from
 * `readWatchList` pass through `watchedItem`, and the item types then look up their category,
 * service or tag by `target_id`. Previews take the same path, but use a made-up row if the item is
 * not on the list.
 */
import type { ServiceContext } from '../../context.ts';
import type {
  Resolvers,
  ServiceWatchListItemResolvers,
  WatchListItemPreviewInput,
} from '../../schema.generated.ts';

import { refuse } from '../../support/change.ts';
import { categories } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { tags } from '../tags/rows.ts';
import { standardTags } from '../tags/standardTags.ts';
import { readWatchList, spendOf, watchedItem } from './watchList.ts';

/**
 * Prefers the user's own tag and falls back to a standard tag with the same id.
 */
const findTag = (context: ServiceContext, id: string) =>
  tags(context).get(id) ?? standardTags().find((tag) => tag.id === id);

const currentMonthSpend: ServiceWatchListItemResolvers['currentMonthSpend'] = (item, _, context) =>
  spendOf(context, item);

/**
 * Returns the watch list item for a category, merchant or tag, even if it is not on the list yet.
 */
function previewOf(
  context: ServiceContext,
  { transactionCategoryId, transactionTagId, serviceId }: WatchListItemPreviewInput,
  month?: string | null,
) {
  // If several ids are sent, the category wins over the service, and the service over the tag.
  const [kind, id] = transactionCategoryId
    ? ['category', transactionCategoryId]
    : serviceId
      ? ['service', serviceId]
      : ['tag', transactionTagId ?? ''];
  const target = categories(context).get(id) ?? services(context).get(id) ?? findTag(context, id);
  // After the user deletes a category or tag, its screen still requests this preview once. The
  // result is empty then, not an error.
  if (!target && kind === 'service') refuse('watchListItemsToPreview', 'Not found');
  // The lookup above searches all tables whatever the kind. The prefix check therefore rejects an
  // id sent in the wrong field, such as a `tag_` id sent as a category.
  if (!target || !id.startsWith(`${kind}_`)) return [];
  const row = readWatchList(context).find((item) => item.kind === kind && item.target_id === id);
  // An item not on the list gets an id derived from its target, so `category_pets` becomes
  // `preview_category_pets`.
  return [watchedItem(context, row ?? { id: `preview_${id}`, kind, target_id: id }, month)];
}

const resolvers: Resolvers = {
  User: {
    watchListItems: (_, { month }, context) =>
      readWatchList(context).map((row) => watchedItem(context, row, month)),
    watchListItem: (_, { id, month }, context) => {
      const row = readWatchList(context).find((item) => item.id === id);
      return row && watchedItem(context, row, month);
    },
    // `flatMap` drops the empty results, so the answer can be shorter than the input.
    watchListItemsPreview: (_, args, context) =>
      args.watchListItemsToPreview.flatMap((item) => previewOf(context, item, args.month)),
  },
  TransactionCategoryWatchListItem: {
    currentMonthSpend,
    transactionCategory: (item, _, context) => categories(context).get(item.target_id)!,
  },
  ServiceWatchListItem: {
    currentMonthSpend,
    service: (item, _, context) => services(context).get(item.target_id)!,
  },
  TransactionTagWatchListItem: {
    currentMonthSpend,
    transactionTag: (item, _, context) => findTag(context, item.target_id)!,
  },
};

export default resolvers;
