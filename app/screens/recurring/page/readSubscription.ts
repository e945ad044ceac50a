import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  type ListSection_SubscriptionFragment,
  type ListSection_SubscriptionFragmentDoc,
  type ListSubscription_SubscriptionFragment,
  ListSubscription_SubscriptionFragmentDoc,
} from './ListSubscription.generated';

type Masked = FragmentType<typeof ListSubscription_SubscriptionFragmentDoc>;

export const readSubscription = (node: Masked): ListSubscription_SubscriptionFragment =>
  getFragment(ListSubscription_SubscriptionFragmentDoc, node);

export type SortableSubscription = ListSubscription_SubscriptionFragment &
  ListSection_SubscriptionFragment;

/**
 * Changes only the TypeScript type and returns the same object. With a copy, the charge's row would
 * render again for no reason.
 */
export const readSortableSubscription = <
  Node extends Masked & FragmentType<typeof ListSection_SubscriptionFragmentDoc>,
>(
  node: Node,
) => node as unknown as Omit<Node, ' $fragmentRefs'> & SortableSubscription;
