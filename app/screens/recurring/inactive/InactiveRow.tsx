/*
 * Renders an inactive charge as a row with its name, logo and end date. Pressing the row uses the
 * handler from `useSubscriptionNavigation`, while the indicator opens a modal with actions for the
 * charge.
 */
import { ContentRow, ServiceLogo } from '~/component-library';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { openSubscriptionActionsModal } from '../openSubscriptionActionsModal';
import { useSubscriptionNavigation } from '../useSubscriptionNavigation';
import { getMoreIndicator } from '../page/getMoreIndicator';
import type { ListSubscription_SubscriptionFragment } from '../page/ListSubscription.generated';

interface Props {
  subscription: ListSubscription_SubscriptionFragment;
  hasBorder: boolean;
}

/**
 * `useSubscriptionNavigation` is a hook called inside the JSX, so no early return or condition may
 * be put before it.
 */
export function InactiveRow({ subscription, hasBorder }: Props) {
  // Without an end date, the description is just "Inactive".
  const { end_date: endDate, isIncome } = subscription;
  const name = getSubscriptionName(subscription);
  return (
    <ContentRow
      label={name}
      description={endDate ? `Inactive since ${formatDate(endDate, 'MMM d, yyyy')}` : 'Inactive'}
      logo={<ServiceLogo subscription={subscription} size={36} isPayroll={isIncome} />}
      border={hasBorder}
      indicator={getMoreIndicator(name, () =>
        openSubscriptionActionsModal({
          subscription,
          conversionScreen: Route.HomeStack_RecurringInactive,
        }),
      )}
      onPress={useSubscriptionNavigation(subscription)}
    />
  );
}
