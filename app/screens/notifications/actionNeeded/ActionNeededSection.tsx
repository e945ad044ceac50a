/*
 * Collects the problems that the user must solve from the viewer's badge items: accounts first,
 * then negotiations, then cancellations. Accounts become items here, while the ticket makers
 * select and convert their own tickets. `NotificationsFeedSection` draws the result and shows
 * nothing if there are no items.
 */
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { NotificationsFeedSection } from '../NotificationsFeedSection';
import { ActionNeeded_ViewerFragmentDoc } from './ActionNeeded.generated';
import { MasterAccountNotification } from './MasterAccountNotification';
import {
  makeAwaitingConfirmationCancellationNotifications,
  makeMoreInfoCancellationNotifications,
  makeMoreInfoNegotiationNotifications,
} from './ticketNotifications';

export function ActionNeededSection({
  viewer,
}: {
  viewer: FragmentType<typeof ActionNeeded_ViewerFragmentDoc>;
}) {
  const { accounts, negotiationTickets, cancellationTickets } = getFragment(
    ActionNeeded_ViewerFragmentDoc,
    viewer,
  ).badgeItems;
  if (!accounts || !negotiationTickets || !cancellationTickets) {
    throw new Error('viewer.badgeItems missing in ActionNeededSection');
  }
  // The prefixes in the ids keep the React keys apart when an account and a ticket share an id.
  const items = [
    ...accounts.map((account) => ({
      id: `account-${account.id}`,
      node: <MasterAccountNotification masterAccount={account} />,
    })),
    ...makeMoreInfoNegotiationNotifications(negotiationTickets),
    ...makeMoreInfoCancellationNotifications(cancellationTickets),
    ...makeAwaitingConfirmationCancellationNotifications(cancellationTickets),
  ];

  // Keeps the answer from the first render. Problems that come in with a later reload do not send
  // the event, and a changed number of items does not send it again.
  const [beganWithItems] = useState(items.length > 0);
  useEffect(() => {
    if (beganWithItems) trackEvent('NotificationFeed Action Needed Section Viewed');
  }, [beganWithItems]);

  return (
    <NotificationsFeedSection
      title="Action Needed"
      titleColor="qz-color-text-semantic-metricWarning"
      highlight
      items={items}
    />
  );
}
