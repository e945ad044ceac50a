/*
 * Decides how a subscription can be canceled and shows the matching intro.
 * `CancelSubscriptionIntro` waits for the target and turns away services that are not cancellable.
 * `Concierge` then works out which actions apply, and `InnerConcierge` draws them. Whether
 * `onPressCancelOnDevice` is defined selects between the card for the script and the card for the
 * request form, so just one of them appears, above the ways to cancel without us.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ScreenLoader, ScrollBox } from '~/component-library';
import {
  DEVICE_ASSISTED_CANCELLATIONS_TRIAL_SERVICE_SLUG,
  makeCancellationSubscriptionName,
} from '~/models/cancellation/names';
import { getCancellationSubtitle } from '~/models/cancellation/savings';
import type {
  FlowParams,
  NavigationTo,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import { useCancellationTarget, type CancellationTarget } from '../useCancellationTarget';
import { CancelYourselfActions } from '../yourself/CancelYourselfActions';
import { NotCancellable } from '../yourself/NotCancellable';
import { CancelThisForMeCard, DeviceAssistedCancellationsTrialCard } from './conciergeCards';

interface Props extends NavigationTo<
  'Form' | 'DeviceAssistedCancellation' | 'SelfOnlineInstructions' | 'ServiceSearch'
> {
  params: FlowParams;
}

interface InnerProps extends NavigationTo<'SelfOnlineInstructions'> {
  target: CancellationTarget;
  onPressCancelThisForMe: () => void;
  /**
   * Opens the provider's website in the app, where a script cancels the subscription. Undefined if
   * this is not available for the subscription.
   */
  onPressCancelOnDevice: (() => void) | undefined;
}

function InnerConcierge({
  target,
  onPressCancelThisForMe,
  onPressCancelOnDevice,
  ...go
}: InnerProps) {
  const { subscription, service } = target;
  const displayName = makeCancellationSubscriptionName(target);
  return (
    <ScrollBox safeBottom backgroundColor="qz-color-surface-subtle">
      <CancelSubscriptionPageHeader
        subscription={subscription}
        service={service}
        title={`Cancel ${displayName}`}
        subtitle={getCancellationSubtitle(subscription)}
        color="qz-color-surface-subtle"
      />
      <Box gap={2} pb={4}>
        {onPressCancelOnDevice ? (
          <DeviceAssistedCancellationsTrialCard
            displayName={displayName}
            onPressCancelOnDevice={onPressCancelOnDevice}
          />
        ) : (
          <CancelThisForMeCard onPressCancelThisForMe={onPressCancelThisForMe} />
        )}
        <CancelYourselfActions {...target} {...go} />
      </Box>
    </ScrollBox>
  );
}

function Concierge({ target, params, ...go }: Props & { target: CancellationTarget }) {
  const { viewer, subscription, service } = target;
  // One of the two may be missing, but not both: a service alone can go to the form, and a
  // subscription alone to the service search.
  if (!service && !subscription) {
    throw new Error('Either a service or a subscription must exist for cancellation!');
  }
  const { sanitizedCohorts } = params;
  const displayName = makeCancellationSubscriptionName(target);
  // The app can run the cancellation script of only one provider, so the subscription must belong
  // to this provider.
  const ids = viewer &&
    subscription?.service?.slug === DEVICE_ASSISTED_CANCELLATIONS_TRIAL_SERVICE_SLUG &&
    sanitizedCohorts?.sanitizedDeviceAssistedCancellationsCohort === 'on' && {
      subscriptionId: subscription._id,
      serviceId: subscription.service._id,
      userId: viewer._id,
    };

  // `ids` is falsy unless there is a viewer, the subscription's service has the supported slug and
  // the cohort is `'on'`. The check looks at `subscription.service` and not at `target.service`,
  // so a target without a subscription gets the other card.
  const cancelOnDevice = ids
    ? () => {
        // `globalSubscriptionId` is added here and not in `ids`, because `ids` is also spread into
        // the analytics event, which does not carry it.
        go.navigateToCancelSubscriptionDeviceAssistedCancellation({
          ...ids,
          displayName,
          globalSubscriptionId: subscription.id,
        });
        trackEvent('Cancellation Device Assisted Started', { ...ids, serviceName: displayName });
      }
    : undefined;
  // Without a service, the user goes to the service search, which receives the subscription and
  // the cohorts instead of the full `params`.
  const cancelForMe = () =>
    service
      ? go.navigateToCancelSubscriptionForm(params)
      : go.navigateToCancelSubscriptionServiceSearch({ subscription, sanitizedCohorts });

  return (
    <InnerConcierge
      {...go}
      target={target}
      onPressCancelOnDevice={cancelOnDevice}
      onPressCancelThisForMe={cancelForMe}
    />
  );
}

export function CancelSubscriptionIntro(props: Props) {
  const target = useCancellationTarget(props.params);
  // Must come before the destructuring below, because there may be no target yet.
  if (!target) return <ScreenLoader loading />;
  // A missing service does not count as not cancellable, so a subscription alone still reaches
  // `Concierge`.
  const { subscription, service } = target;
  return service && !service.cancellable ? (
    <NotCancellable
      {...props}
      type="unsupportedSubscriptionOrService"
      subscriptionId={subscription?._id}
      serviceId={service._id}
    />
  ) : (
    <Concierge {...props} target={target} />
  );
}
