/*
 * Shows a banner that sums up the refunds of a period, or nothing if there is no reason to show
 * it. The counts and amounts of the entries are added up for the banner, and its link opens a
 * modal for the same period. Whether a category id is present decides the context given to both.
 */
import { Box } from '~/component-library';
import { RefundBanner } from '~/components/feeRefunds/RefundBanner';
import { useAbTest } from '~/experiments/useAbTest';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useMonthlyDismissable } from '~/state/dismissibles/useMonthlyDismissable';

interface Props {
  refunds: readonly { amount: number; transactionCount: number }[];
  /** Undefined if the screen shows a group of categories, such as all spending. */
  transactionCategoryId?: string | undefined;
  viewer: object;
  period: { gteDate: string; ltDate: string };
}

export function CategoryRefundBanner({
  refunds,
  transactionCategoryId,
  viewer,
  period: { gteDate, ltDate },
}: Props) {
  const isOn = useAbTest('refundSpendingVisualization');
  const { shouldShow, dismiss } = useMonthlyDismissable('refundBannerCategoryDismissedAt');
  const refundCount = refunds.reduce((sum, { transactionCount }) => sum + transactionCount, 0);
  // The hooks above must run before this return, so that their order stays the same on each
  // render. A count of zero covers both an empty list and entries without transactions.
  if (!isOn || !shouldShow || refundCount === 0) return null;
  // The amounts are added without their signs, so -500 and -250 give 750.
  return (
    <Box ph={2} pt={2} pb={1}>
      <RefundBanner
        refundCount={refundCount}
        refundAmount={refunds.reduce((sum, { amount }) => sum + Math.abs(amount), 0)}
        context={transactionCategoryId ? 'category' : 'spending'}
        onDismiss={dismiss}
        handleLearnMore={() =>
          void openModal(Route.AppModal_SpendingRefundSpend, {
            viewer,
            context: transactionCategoryId ? 'category' : 'metacategory',
            transactionCategoryId,
            period: { gteDate, ltDate },
          })
        }
      />
    </Box>
  );
}
