/*
 * Builds the header for a group of categories: a title with its icon, an export button and a
 * filter button. `getHeader` derives the options from the group alone, and the hook passes them to
 * `useHeaderOptions`.
 */
import { useMemo } from 'react';
import { Row, TransactionsExportButton_Deprecated } from '~/component-library';
import {
  type HeaderOptions,
  type SetNavigationOptions,
  useHeaderOptions,
} from '~/components/header/useHeaderOptions';
import { metaCategoryHeaderProps } from '~/models/categories/metaCategoryHeaderProps';
import { HeaderTitle } from '../HeaderTitle';
import { FilterButton } from '../filters/FilterButton';

/**
 * The added value has no entry of its own in `metaCategoryHeaderProps`, so `getHeader` looks up
 * “spent” for it. The filter button still receives the original value.
 */
export type ShownMetaCategory =
  keyof typeof metaCategoryHeaderProps | 'spentExcludeBillsAndUtilities';

function getHeader(metaCategory: ShownMetaCategory): HeaderOptions {
  const { title, ...icon } =
    metaCategoryHeaderProps[
      metaCategory === 'spentExcludeBillsAndUtilities' ? 'spent' : metaCategory
    ];
  return {
    // The budget screen links to this screen and calls the income “Earnings”, so the title does,
    // too.
    headerTitle: () => (
      <HeaderTitle label={metaCategory === 'earned' ? 'Earnings' : title} {...icon} />
    ),
    // The export button gets the unmodified `title`, so for “earned” its label is independent of
    // the “Earnings” shown in the header.
    headerRight: () => (
      <Row alignItems="center" gap={1}>
        <TransactionsExportButton_Deprecated
          formArea="categoryScreen"
          metaCategoryLabel={title}
          color="qz-color-icon-default"
        />
        <FilterButton spendingTabMetaCategory={metaCategory} screenName={metaCategory} />
      </Row>
    ),
  };
}

/**
 * `getHeader` creates new functions on each call. The memo keeps the options identical between
 * renders until the group changes.
 */
export function useV2HeaderOptions(
  setNavigationOptions: SetNavigationOptions,
  metaCategory: ShownMetaCategory,
): void {
  useHeaderOptions(
    setNavigationOptions,
    useMemo(() => getHeader(metaCategory), [metaCategory]),
  );
}
