/*
 * Renders a chip labelled from the estimated date, or nothing if `createAvailabilityLabel` returns
 * no label. Pressing the chip opens a modal that receives the same date, so both are based on one
 * value.
 */
import { Chip } from '~/component-library';
import { createAvailabilityLabel } from '~/components/transactions/row/createAvailabilityLabel';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

interface Props {
  pendingAvailabilityDate: string;
}

/** Shows when the money of a pending transfer should be available. */
export function PostTransactionEstimatedAvailabilityChip({ pendingAvailabilityDate }: Props) {
  const label = createAvailabilityLabel(pendingAvailabilityDate, true);
  if (!label) return null;
  return (
    <Chip
      label={label}
      iconRight="info"
      onPress={() =>
        void openModal(Route.AppModal_FinancialGoalsPendingWithdrawalAvailability, {
          pendingAvailabilityDate,
        })
      }
    />
  );
}
