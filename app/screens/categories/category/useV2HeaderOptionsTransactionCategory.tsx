/*
 * Keeps the navigation header in step with the category. Until the category has loaded, the title
 * is built from the navigation parameters, and the right side stays empty. Both switch over when
 * `viewer` and `category` arrive.
 */
import { useMemo } from 'react';
import { type SetNavigationOptions, useHeaderOptions } from '~/components/header/useHeaderOptions';
import type { CategoryParams } from '~/navigation/helpers/categories/transactionCategoryScreen';
import { HeaderTitle } from '../HeaderTitle';
import { HeaderRightCategory } from './HeaderRightCategory';
import type { CategoryViewer, ShownCategory } from './useCategoryScreenV2Graphql';

interface Options {
  setNavigationOptions: SetNavigationOptions;
  /** Contains the title, icon and colors that the header shows until the category has loaded. */
  params: CategoryParams;
  viewer: CategoryViewer | null | undefined;
  category: ShownCategory | null | undefined;
  showAdditionalFilters: boolean;
}

export function useV2HeaderOptionsTransactionCategory({
  setNavigationOptions,
  params: { title, iconKey, colors },
  viewer,
  category,
  showAdditionalFilters,
}: Options): void {
  // The options are memoized on the single fields of `params`, not on the object, so a new
  // `params` object with the same values does not produce new options.
  useHeaderOptions(
    setNavigationOptions,
    useMemo(
      () => ({
        headerTitle: () => <HeaderTitle {...(category ?? { label: title, iconKey, colors })} />,
        // The right side needs both values, because `category` can come from an earlier result
        // while `viewer` is still missing.
        headerRight: () =>
          viewer &&
          category && <HeaderRightCategory {...{ viewer, category, showAdditionalFilters }} />,
      }),
      [viewer, category, showAdditionalFilters, title, iconKey, colors],
    ),
  );
}
