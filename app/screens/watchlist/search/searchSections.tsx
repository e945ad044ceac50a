/*
 * Turns the search response into three sections with a common shape, so that the form can draw
 * categories, merchants and tags with the same code. Each exported hook unmasks its own fragment
 * and maps the entries to `SearchRow`. It then hands them to `useSection`, which adds the
 * selection state and decides which rows to show. Selection and visible rows are separate: an id
 * can be selected without having a row.
 */
import type { ReactNode } from 'react';
import { IconContained, ServiceLogo } from '~/component-library';
import { getCategoryIcon } from '~/components/categories/getCategoryIcon';
import { getWatchedId } from '~/components/watchlist/getWatchedId';
import { getFragment } from '~/graphql/getFragment';
import {
  RequiredServiceSpendFieldsFragmentDoc,
  RequiredSpendingByCategoryFieldsFragmentDoc,
  RequiredSpendingByTagFieldsFragmentDoc,
  type WatchedItemsQuery,
  type WatchListOnboardingSearchQuery,
} from './WatchListOnboardingSearch.generated';
import { useSelectedRowStateForEntity } from './useSelectedRowStateForEntity';

export type WatchKind = 'category' | 'service' | 'tag';

export interface SearchRow {
  id: string;
  name: string;
  amount: number;
  count: number;
  picture: ReactNode;
}

type Viewer = NonNullable<WatchListOnboardingSearchQuery['viewer']>;
type Item = NonNullable<WatchedItemsQuery['viewer']>['watchListItems'][number];

/**
 * Limits per section, not for the whole list: the first applies without a search, the second to
 * search results.
 */
const RECOMMENDED = 3;
const FOUND = 20;

export const getLastMonthCountText = (count: number): string =>
  `${count} ${count === 1 ? 'transaction' : 'transactions'} last month`;

/**
 * Returns the rows to show. A suggested category or tag comes first if the user came from its
 * screen.
 */
function pickRows<Entry extends { id: string }>(
  rows: Entry[],
  isSearching: boolean,
  presetIds: readonly string[],
): Entry[] {
  // Presets get no priority during a search; the results keep the order in which they came.
  if (isSearching) return rows.slice(0, FOUND);
  const isPreset = ({ id }: Entry) => presetIds.includes(id);
  // Moving presets to the front before the cut keeps them from being cut off. With rows a, b, c, d
  // and preset c, the result is c, a, b. A preset without a row is not added here, but it still
  // counts as selected.
  return [...rows.filter(isPreset), ...rows.filter((row) => !isPreset(row))].slice(0, RECOMMENDED);
}

interface Options {
  viewer: Viewer | null | undefined;
  watchListItems: readonly Item[];
  presetIds?: readonly string[] | undefined;
}

/**
 * Returns the search results of one type, or the recommendations if there is no search. Also
 * returns which items are selected.
 */
function useSection(
  typename: Item['__typename'],
  rows: SearchRow[],
  { viewer, watchListItems, presetIds = [] }: Options,
) {
  // The watchlist mixes all types, so this keeps only the ids of this section's type. Another
  // type, or an item without an id, yields an empty array, which `flatMap` drops.
  const watched = watchListItems.flatMap(
    (item) => (item.__typename === typename && getWatchedId(item)) || [],
  );
  // The category results tell all three sections whether a search is active, so the sections
  // switch between recommendations and results together.
  return {
    ...useSelectedRowStateForEntity([...watched, ...presetIds]),
    rows: pickRows(rows, viewer?.categorySearchResults !== undefined, presetIds),
  };
}

export function useTransactionCategoryWatchListSearchSection(options: Options) {
  const { viewer } = options;
  // An empty result list is not nullish, so a search without matches gives no rows instead of
  // falling back to the recommendations. The last fallback covers renders before the viewer has
  // loaded.
  const categories = getFragment(
    RequiredSpendingByCategoryFieldsFragmentDoc,
    viewer?.categorySearchResults ?? viewer?.recommendedSpendingCategories ?? [],
  );
  const rows = categories.map(
    ({ amount, transactionCount: count, transactionCategory: { id, label, iconKey, colors } }) => ({
      id,
      name: label,
      amount,
      count,
      picture: <IconContained size={40} {...getCategoryIcon(iconKey, colors.base)} />,
    }),
  );
  return {
    title: 'Categories',
    ...useSection('TransactionCategoryWatchListItem', rows, options),
  };
}

export function useServiceWatchListSearchSection(options: Omit<Options, 'presetIds'>) {
  const { viewer } = options;
  // Merchants come as a connection with `edges`, not as a plain array, so a missing viewer needs
  // its own branch.
  const merchants = viewer
    ? getFragment(
        RequiredServiceSpendFieldsFragmentDoc,
        viewer.serviceSearchResults ?? viewer.recommendedServices,
      ).edges
    : [];
  const rows = merchants.map(({ spendData: { amount, count, service } }) => ({
    id: service.id,
    name: service.name,
    amount,
    count,
    picture: <ServiceLogo service={service} size={40} accessibilityLabel="" />,
  }));
  // Merchants take no presets, so their initial selection consists of the watched ones alone.
  return { title: 'Merchants', ...useSection('ServiceWatchListItem', rows, options) };
}

export function useTransactionTagWatchListSearchSection(options: Options) {
  const { viewer } = options;
  const tags = getFragment(
    RequiredSpendingByTagFieldsFragmentDoc,
    viewer?.transactionTagSearchResults ?? viewer?.recommendedTransactionTags ?? [],
  );
  const rows = tags.map(({ amount, count, transactionTag: { id, tagName } }) => ({
    id,
    name: tagName,
    amount,
    count,
    picture: (
      <IconContained
        name="tag"
        size={40}
        color="qz-color-icon-alwaysDark"
        containerColor="qz-color-fill-semantic-info-subtle"
      />
    ),
  }));
  return {
    title: 'Tags',
    ...useSection('TransactionTagWatchListItem', rows, options),
  };
}
