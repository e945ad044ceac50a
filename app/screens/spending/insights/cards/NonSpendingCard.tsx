/*
 * Lists four kinds of transactions that are kept apart from spending, each with its own summary
 * and destination. Tax deductible and ignored transactions come from meta categories with fixed
 * screens. Reimbursements and transfers are ordinary categories, so their color and press handler
 * are looked up among the viewer's categories.
 */
import { memo } from 'react';
import { Card, CardTitle } from '~/component-library';
import { useNavigateToTransactionCategoryScreen } from '~/components/categories/useNavigateToTransactionCategoryScreen';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import {
  NonSpendingCard_MetaCategoryFragmentDoc as MetaCategoryDocument,
  NonSpendingCard_ViewerFragmentDoc as ViewerDocument,
  Reimbursements_ViewerFragmentDoc,
  type NonSpendingCard_ViewerFragment,
} from './NonSpendingCard.generated';
import { NonSpendingRow } from './NonSpendingRow';

const navigateToIgnoredMetaCategory = () =>
  void navigateHomeStack(Route.HomeStack_IgnoredMetaCategoryV2);

const navigateToTaxDeductibleMetaCategory = () =>
  void navigateHomeStack(Route.HomeStack_TaxDeductibleMetaCategoryV2);

/**
 * Builds the props that depend on a category, ready to be spread onto a `NonSpendingRow`. If
 * several categories share the key, the last one wins. If none has it, the color is undefined and
 * the row falls back to its default.
 */
function useCategoryRow(viewer: NonSpendingCard_ViewerFragment, categoryKey: string) {
  const category = viewer.transactionCategories.findLast(({ iconKey }) => iconKey === categoryKey);
  // The hook runs even when no category was found, because hooks must be called on every render;
  // the optional chaining makes that possible.
  const { navigateToCategory: handlePress } = useNavigateToTransactionCategoryScreen({
    transactionCategoryId: category?.id,
    title: category?.label,
    iconKey: category?.iconKey,
    colors: category?.colors,
  });
  return { categoryKey, iconColor: category?.colors.base, handlePress };
}

export const NonSpendingCard = memo(function NonSpendingCard(props: {
  viewer: FragmentType<typeof ViewerDocument>;
}) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  // Both meta categories share one fragment, so their summaries and colors are read in the same
  // way.
  const deductible = getFragment(MetaCategoryDocument, viewer.taxDeductibleTransactionMetaCategory);
  const ignored = getFragment(MetaCategoryDocument, viewer.ignoredTransactionMetaCategory);
  // These keys must match the `iconKey` of a category exactly, and they also name the row's icon.
  const reimbursements = useCategoryRow(viewer, 'reimbursement');
  const transfers = useCategoryRow(viewer, 'transfer');
  // The rows have a fixed order and only the last one goes without a border, so a row added at the
  // end must take over `hasBorder={false}`. Transfers show a count instead of an amount.
  return (
    <Card mb={3} title={<CardTitle title="Non-Spending" />} testID="non-spending">
      <NonSpendingRow
        hasBorder
        label="Tax Deductible"
        categoryKey="tax_deductable"
        summary={deductible.spendingSummary}
        iconColor={deductible.colorSet.base}
        handlePress={navigateToTaxDeductibleMetaCategory}
      />
      <NonSpendingRow
        {...reimbursements}
        hasBorder
        label="Reimbursements"
        summary={getFragment(Reimbursements_ViewerFragmentDoc, viewer).reimbursementSummary}
      />
      <NonSpendingRow
        hasBorder
        label="Ignored"
        categoryKey="ignore"
        summary={ignored.spendingSummary}
        iconColor={ignored.colorSet.base}
        handlePress={navigateToIgnoredMetaCategory}
      />
      <NonSpendingRow
        {...transfers}
        hasBorder={false}
        showTransactionCount
        label="Transfers"
        summary={viewer.transferSummary}
      />
    </Card>
  );
});
