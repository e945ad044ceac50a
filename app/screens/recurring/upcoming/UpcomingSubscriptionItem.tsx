/*
 * Draws one upcoming charge as a card: a row with name, date distance, logo and amount, then an
 * optional minimum-due switch and a footer. The card reads the payday setting from the store
 * itself, so its parents need not pass it down. It hands its own props on to the row and adds only
 * whether a border is needed beneath it.
 */
import { memo } from 'react';
import { Box, Card, ContentRow } from '~/component-library';
import {
  BillCardBadgeLogo,
  type BillCardLogoViewer,
} from '~/components/recurring/BillCardBadgeLogo';
import { getSubscriptionRecurringValue } from '~/models/recurring/getRecurringValue';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import { useRecurringStore } from '~/state/stores/paydayView/paydayView';
import { upcomingDateDistance } from '~/utilities/dates/upcomingDateDistance';
import { useSubscriptionActions } from './useSubscriptionActions';
import { UpcomingTabSubscriptionFooter } from '../footers/SubscriptionFooter';
import { useSubscriptionNavigation } from '../useSubscriptionNavigation';
import { getMoreIndicator } from '../page/getMoreIndicator';
import { MinimumDueRow } from './payday/MinimumDueRow';
import type { UpcomingItem } from './UpcomingItem';

interface Props {
  item: UpcomingItem;
  billCardLogoViewer: BillCardLogoViewer;
}

function UpcomingSubscriptionItemRow({
  item: { subscription, chargeDate, chargeAmount, paymentStatus },
  billCardLogoViewer,
  hasBorder = false,
}: Props & { hasBorder?: boolean }) {
  const name = getSubscriptionName(subscription);
  // The paid state goes into the amount shown here, and the card below derives its variant from
  // the same status, so both must use the same check.
  const isPaid = isSubscriptionPaid(paymentStatus);
  const openActions = useSubscriptionActions(
    subscription,
    'UpcomingScreen',
    paymentStatus,
    chargeDate,
  );
  return (
    <ContentRow
      label={{ text: name, numberOfLines: 2 }}
      description={upcomingDateDistance(chargeDate)}
      logo={
        <BillCardBadgeLogo
          viewer={billCardLogoViewer}
          subscription={subscription}
          position="recurring-list"
          isPayroll={subscription.isIncome}
          paymentStatus={paymentStatus}
          size={36}
        />
      }
      value={getSubscriptionRecurringValue(subscription, chargeAmount, isPaid)}
      indicator={getMoreIndicator(name, openActions)}
      border={hasBorder}
      onPress={useSubscriptionNavigation(subscription)}
    />
  );
}

/**
 * Since the component is memoized, a new render needs a changed `item` or `billCardLogoViewer`
 * reference, or a change of the payday setting in the store.
 */
export const UpcomingSubscriptionItem = memo(function UpcomingSubscriptionItem(props: Props) {
  const { subscription, paymentStatus } = props.item;
  const paydayView = useRecurringStore((state) => state.paydayView);
  // The minimum due counts only in the payday view. In the seven-day view this is null, so a
  // credit card with a minimum due of 3500 shows neither the switch nor the border above it.
  const minimumDue = paydayView ? subscription.minimumDue : null;
  return (
    <Card variant={isSubscriptionPaid(paymentStatus) ? 'secondary' : 'primary'}>
      <Box backgroundColor="qz-color-fill-default">
        <UpcomingSubscriptionItemRow {...props} hasBorder={minimumDue !== null} />
        {minimumDue && (
          <MinimumDueRow
            subscriptionId={subscription.id}
            minimumDue={minimumDue}
            isChosen={subscription.useMinimumDue}
          />
        )}
        <UpcomingTabSubscriptionFooter subscription={subscription} />
      </Box>
    </Card>
  );
});
