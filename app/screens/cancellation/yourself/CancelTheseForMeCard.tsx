/*
 * Lists other subscriptions that the app can cancel and lets the user start on one of them from
 * within a running cancellation. A press closes the current modal, records the start of a new
 * funnel and then opens the cancellation modal for the chosen subscription, in that order.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { Card, CardText, ContentRow, ServiceLogo } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useBusy } from '~/utilities/react/useBusy';
import { CHEVRON } from '../CHEVRON';
import type { readTargetSubscription } from '../useCancellationTarget';

/**
 * A yearlyCost of null means that the savings are unknown, and the row then shows no amount.
 * Otherwise the cost is in cents: 18,550 appears as "Save $186".
 */
type Subscription = ReturnType<typeof readTargetSubscription> & { yearlyCost: number | null };

interface Props {
  cancellableSubscriptions: Subscription[];
  conversionScreen: string | undefined;
}

const entryPoint = 'CancellationLetsCancelTogetherScreen';

export function CancelTheseForMeCard({ cancellableSubscriptions, conversionScreen }: Props) {
  const closeModal = useCloseModal();
  // Prevents a second press, which would close the cancellation that the first press opens.
  const [, once] = useBusy();

  async function startOver(subscription: Subscription) {
    trackEvent('Cancellation Tapped Cancel These For Me row to cancel new subscription', {
      subscription: subscription.custom_name ?? 'unknown',
    });
    // Closing has to finish before the new modal opens, because a close that is still running
    // could hit the new modal instead of the old one.
    await closeModal();
    trackFunnelStart({
      entryPoint,
      feature: 'SubscriptionCancellation',
      extraData: { source: 'Direct' },
    });
    // The entry point is stored before the modal opens, so that the new cancellation finds it from
    // the start. It is the same string that the funnel start reports.
    setEntryPoint({ cancelSubscription: entryPoint });
    await openModal(Route.AppModal_CancelSubscription, {
      mode: 'default',
      subscription,
      conversionScreen,
    });
  }

  // Drops subscriptions whose custom name is null or empty, as their rows would have no label. The
  // border check below must count this filtered list, or the last visible row could keep its
  // border.
  const named = cancellableSubscriptions.filter((one) => one.custom_name);
  return (
    <Card
      mh={2}
      text={
        <CardText
          headline="Cancel these for me"
          description="We’ve had success automatically canceling these for others."
        />
      }
      slot={named.map((one, index) => (
        <ContentRow
          key={one.id}
          logo={<ServiceLogo size={36} subscription={one} />}
          label={one.custom_name ?? ''}
          value={one.yearlyCost === null ? '' : `Save ${formatWholeAmount(one.yearlyCost)}`}
          indicator={CHEVRON}
          border={index < named.length - 1}
          onPress={() => void once(() => startOver(one))}
        />
      ))}
    />
  );
}
