/*
 * Turns the answer of the watchlist search into titled sections of rows for categories, merchants
 * and tags. The same query serves two states: search results where there are any, and
 * recommendations before the user searches. Each kind of entry is first brought into the common
 * SearchRow shape, then pickRows orders and shortens each section, and sections left empty are
 * dropped.
 */
import type { ReactNode } from 'react';
import { CVColor, IconContained, ServiceLogo, type Theme } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import {
  RequiredServiceSpendFieldsFragmentDoc,
  RequiredSpendingByCategoryFieldsFragmentDoc,
  RequiredSpendingByTagFieldsFragmentDoc,
  type WatchListOnboardingSearchQuery,
} from './WatchListOnboardingSearch.generated';

export type WatchKind = 'category' | 'service' | 'tag';

/**
 * The common shape lets a list draw the three kinds alike; the picture is ready-made because each
 * kind draws its own.
 */
export interface SearchRow {
  id: string;
  name: string;
  amount: number;
  count: number;
  picture: ReactNode;
}

/**
 * The query may return no viewer, so callers must rule that out first.
 */
type Viewer = NonNullable<WatchListOnboardingSearchQuery['viewer']>;

const RECOMMENDED = 3;
const FOUND = 20;

/**
 * Only 1 takes the singular, so zero reads “0 transactions last month”.
 */
export const getLastMonthCountText = (count: number): string =>
  `${count} ${count === 1 ? 'transaction' : 'transactions'} last month`;

/** The service's order, but for what the user came from, which goes first. */
export function pickRows<Entry extends { id: string }>(
  rows: Entry[],
  isSearching: boolean,
  presetIds: readonly string[],
): Entry[] {
  // While searching, presets get no preference, and the order of the results stays as it came.
  if (isSearching) return rows.slice(0, FOUND);
  const isPreset = ({ id }: Entry) => presetIds.includes(id);
  // Cuts only after sorting, so that a preset far down the list still gets in: with rows a, b, c,
  // d and the preset d, the result is d, a, b. Several presets keep the order of rows, not of
  // presetIds, and a preset that is not among the rows is not added.
  return [...rows.filter(isPreset), ...rows.filter((row) => !isPreset(row))].slice(0, RECOMMENDED);
}

export function getSearchSections(viewer: Viewer, presetIds: readonly string[], theme: Theme) {
  // The category field decides for all three sections. Null still counts as searching; only
  // undefined, a field absent from the answer, means that no search was made.
  const isSearching = viewer.categorySearchResults !== undefined;
  const categories = getFragment(
    RequiredSpendingByCategoryFieldsFragmentDoc,
    viewer.categorySearchResults ?? viewer.recommendedSpendingCategories,
  );
  const merchants = getFragment(
    RequiredServiceSpendFieldsFragmentDoc,
    viewer.serviceSearchResults ?? viewer.recommendedServices,
  );
  const tags = getFragment(
    RequiredSpendingByTagFieldsFragmentDoc,
    viewer.transactionTagSearchResults ?? viewer.recommendedTransactionTags,
  );

  // The order here is the order on the screen, since the steps below only shorten or drop
  // sections.
  const sections: { kind: WatchKind; title: string; rows: SearchRow[] }[] = [
    {
      kind: 'category',
      title: 'Categories',
      rows: categories.map(
        ({
          amount,
          transactionCount: count,
          transactionCategory: { id, label, iconKey, colors },
        }) => ({
          id,
          name: label,
          amount,
          count,
          picture: (
            <IconContained
              name={iconKey}
              size={40}
              variant="spendingCategory"
              containerColor={CVColor.render(colors.base, theme)}
            />
          ),
        }),
      ),
    },
    {
      kind: 'service',
      title: 'Merchants',
      rows: merchants.edges.map(({ spendData: { amount, count, service } }) => ({
        id: service.id,
        name: service.name,
        amount,
        count,
        picture: <ServiceLogo service={service} size={40} accessibilityLabel="" />,
      })),
    },
    {
      kind: 'tag',
      title: 'Tags',
      rows: tags.map(({ amount, count, transactionTag: { id, tagName } }) => ({
        id,
        name: tagName,
        amount,
        count,
        picture: (
          <IconContained
            name="tag"
            size={40}
            variant="spendingCategory"
            containerColor="qz-color-fill-semantic-info-subtle"
          />
        ),
      })),
    },
  ];
  // If nothing matches in any section, the result is an empty array, not sections with bare
  // titles.
  return sections
    .map((section) => ({ ...section, rows: pickRows(section.rows, isSearching, presetIds) }))
    .filter(({ rows }) => rows.length > 0);
}
