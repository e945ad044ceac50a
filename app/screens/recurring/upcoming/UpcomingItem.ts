import type { ListSubscription_SubscriptionFragment } from '../page/ListSubscription.generated';
import type { UpcomingSubscriptionItem_ItemFragment as Item } from './UpcomingSubscriptionsMonitored.generated';

/** One expected charge, with its subscription's fields in sight. */
export interface UpcomingItem extends Omit<Item, 'subscription' | ' $fragmentName'> {
  subscription: Pick<Item['subscription'], 'useMinimumDue' | 'minimumDue'> &
    ListSubscription_SubscriptionFragment;
}
