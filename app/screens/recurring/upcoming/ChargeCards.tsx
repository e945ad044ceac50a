/*
 * Turns items into rows in the order given, with no wrapper. Keys come from `item.id`, so ids must
 * be unique within one list.
 */
import type { BillCardLogoViewer } from '~/components/recurring/BillCardBadgeLogo';
import type { UpcomingItem } from './UpcomingItem';
import { UpcomingSubscriptionItem } from './UpcomingSubscriptionItem';

interface Props {
  items: readonly UpcomingItem[];
  viewer: BillCardLogoViewer;
}

export const ChargeCards = ({ items, viewer }: Props) =>
  items.map((item) => (
    <UpcomingSubscriptionItem key={item.id} item={item} billCardLogoViewer={viewer} />
  ));
