import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { guard } from './guard';
import { trackEvent } from './trackEvent';
import { TrackQualityUserDocument } from './TrackQualityUser.generated';

const MANY_SUBSCRIPTIONS = 5;

/** Tracks users who will probably use the app a lot, to show which ad campaigns bring them. */
export const trackQualityUserEvent = (): Promise<void> =>
  guard('Error in Quality User Tracking Event', async () => {
    const { data, error } = await executeGraphQLQuery(
      TrackQualityUserDocument,
      {},
      { requestPolicy: 'network-only' },
    );
    if (error) throw error;
    const viewer = data?.viewer;
    if (!viewer) return;

    // Keep the spaces, because the campaigns' reports are grouped by this exact text.
    const trigger = [
      viewer.getAttributes.isCarOwner === true && 'car_owner ',
      viewer.subscriptionGroupCounts.cancellable > MANY_SUBSCRIPTIONS &&
        'cancellable_subscriptions ',
      viewer.accounts.edges.length > 0 && 'savings_plan',
    ]
      .filter(Boolean)
      .join('');
    if (trigger) trackEvent('Quality User Detected', { trigger });
  });
