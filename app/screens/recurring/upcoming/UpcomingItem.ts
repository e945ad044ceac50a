import type { ListSubscription_SubscriptionFragment } from '../page/ListSubscription.generated';
import type { UpcomingSubscriptionItem_ItemFragment as Item } from './UpcomingSubscriptionsMonitored.generated';

/**
 * An upcoming charge whose fields can be read directly. The generated type hides them behind
 * `getFragment`.
 */
export interface UpcomingItem extends Omit<Item, 'subscription' | ' $fragmentName'> {
  subscription: Pick<Item['subscription'], 'useMinimumDue' | 'minimumDue'> &
    ListSubscription_SubscriptionFragment;
}
