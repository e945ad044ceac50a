/*
 * Turns a viewer fragment into category rows and a count, and recomputes them only when an input
 * changes. A missing viewer, as during loading, counts as having no entries.
 */
import { useMemo } from 'react';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getCategoryRollups } from '~/models/spending/getCategoryRollups';
import { CategorySpendSummary_ViewerFragmentDoc as ViewerDocument } from './CategorySpendSummary.generated';

interface Options {
  viewerFragment: FragmentType<typeof ViewerDocument> | null | undefined;
  includeBills: boolean;
  showAll?: boolean;
  includeZeroSpendCategories?: boolean;
}

export function useCategoryRollups({
  viewerFragment,
  includeBills,
  showAll = false,
  includeZeroSpendCategories = false,
}: Options) {
  return useMemo(() => {
    const viewer = getFragment(ViewerDocument, viewerFragment);
    const entries = viewer?.spendingByCategories ?? [];
    // Unless the caller asks for categories without spending, none are passed to the rollup.
    const categories = includeZeroSpendCategories ? (viewer?.transactionCategories ?? []) : [];
    // numCategories counts the entries before the rollup, so neither showAll nor includeBills
    // changes it.
    return {
      categoryRollups: getCategoryRollups({ entries, categories, includeBills, showAll }),
      numCategories: entries.length,
    };
  }, [viewerFragment, includeBills, showAll, includeZeroSpendCategories]);
}
