/*
 * Joins category rollups, refund data and banners into the list under the chart. The period comes
 * from context, the bills switch from its store and the expanded state from this component, which
 * the footer changes through a callback. The rollup hook turns these into rows, and refunds are
 * matched to the rows by category id. A credit card payment row is followed by its own banner
 * until the user dismisses that.
 */
import { Fragment, useState } from 'react';
import { Box } from '~/component-library';
import { RefundBanner } from '~/components/feeRefunds/RefundBanner';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useMonthlyDismissable } from '~/state/dismissibles/useMonthlyDismissable';
import { useShownTimePeriod } from '../../ShownTimePeriod';
import { isImprovedTagsManagement } from '../isImprovedTagsManagement';
import { CategoryBreakdownFooter } from './CategoryBreakdownFooter';
import { CategoryRow } from './CategoryRow';
import { CreditCardPaymentCategoryBanner } from './CreditCardPaymentCategoryBanner';
import { useIncludeBills } from './includeBills';
import { ResolvedCategories_ViewerFragmentDoc as ViewerDocument } from './ResolvedCategories.generated';
import { useCategoryRollups } from './useCategoryRollups';

/**
 * An empty list gives 0, which keeps the refund banner hidden when there are no refunds.
 */
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Lists the spending categories of the period, largest first. */
export function ResolvedCategories(props: { viewer: FragmentType<typeof ViewerDocument> }) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  const { start, end } = useShownTimePeriod().interval;
  const includeBills = useIncludeBills();
  const isInCohort = isImprovedTagsManagement(viewer);
  const [showAll, setShowAll] = useState(false);
  // In the cohort the list never expands in place, because the footer opens a modal instead.
  const { categoryRollups, numCategories } = useCategoryRollups({
    viewerFragment: viewer,
    includeBills,
    showAll: showAll && !isInCohort,
  });
  // Outside the test the list is empty, which turns off the refund icons on the rows as well as
  // the banner.
  const refunds = useAbTest('refundSpendingVisualization') ? viewer.refundsByCategories : [];
  const refundBanner = useMonthlyDismissable('refundBannerDismissedAt');
  const isCardBannerClosed = useDismissedValue('creditCardPaymentCategoryBanner');
  // This return must stay below the hooks, because React needs the same hooks to run on each
  // render. A period without entries shows neither a banner nor the footer.
  if (numCategories === 0) return null;

  const refundCount = sum(refunds.map(({ transactionCount }) => transactionCount));
  // This also affects the first row, which has a line above it only when the banner is shown.
  const showRefundBanner = refundBanner.shouldShow && refundCount > 0;
  // The end is sent as an exclusive bound, in line with luxon intervals, which leave out their
  // end. An interval from 1 March to 1 April covers all of March and nothing of 1 April.
  const openRefunds = () =>
    void openModal(Route.AppModal_SpendingRefundSpend, {
      viewer,
      context: 'spending',
      period: { gteDate: start.toISODate(), ltDate: end.toISODate() },
    });

  return (
    <>
      {showRefundBanner && (
        <Box mh={2} mb={2}>
          <RefundBanner
            context="spending"
            refundCount={refundCount}
            refundAmount={sum(refunds.map(({ amount }) => Math.abs(amount)))}
            onDismiss={refundBanner.dismiss}
            handleLearnMore={openRefunds}
          />
        </Box>
      )}
      {categoryRollups.map(({ transactionCategory: category, amount, percentSpend }, index) => (
        <Fragment key={category.id}>
          <CategoryRow
            categoryId={category.id}
            iconKey={category.iconKey}
            colors={category.colors}
            label={category.label}
            amount={amount}
            description={`${percentSpend}% of ${includeBills ? 'spend' : 'non-bill spend'}`}
            hasBorder={index > 0 || showRefundBanner}
            hasRefund={refunds.some((refund) => refund.transactionCategory.id === category.id)}
          />
          {category.iconKey === 'credit_card_payment' && !isCardBannerClosed && (
            <CreditCardPaymentCategoryBanner />
          )}
        </Fragment>
      ))}
      <CategoryBreakdownFooter
        isInImprovedTagsManagementCohort={isInCohort}
        numCategories={numCategories}
        showAll={showAll}
        handleToggleAll={() => setShowAll(!showAll)}
      />
    </>
  );
}
