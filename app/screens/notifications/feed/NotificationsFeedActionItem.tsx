/*
 * Turns one feed event into a row with a logo, texts, a time, a tap action and, for some events, a
 * button. The texts come from the event's stored data, while the logo, the tap action and most
 * conditions for a button come from the objects linked to the event, as they are now. Events about
 * a connection go through `ConnectionItem`, which gets its button from a hook; the others ask
 * `getAction`.
 */
import { memo, type ComponentProps } from 'react';
import { Button, IconContained, InstitutionLogo, ServiceLogo } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { MasterAccountNotification_MasterAccountFragmentDoc as ConnectionFragment } from '../actionNeeded/ActionNeeded.generated';
import { FixConnectionButton } from '../actionNeeded/ConnectionButtons';
import { useMasterAccountNotificationOptions } from '../actionNeeded/useMasterAccountNotificationOptions';
import { LOGO_SIZE, NotificationsFeedItem } from '../NotificationsFeedItem';
import { describeFeedEvent, type FeedEventData } from './describeFeedEvent';
import {
  NotificationsFeedActionItem_FeedEventFragmentDoc as EventFragment,
  type NotificationsFeedActionItem_FeedEventFragment as FeedEvent,
} from './NotificationFeedEvents.generated';

/**
 * The first match wins: the subscription's logo, then the institution of the account or, without
 * an account, of the connection, and at last a plain icon.
 */
function getLogo({ subscription, account, master_account: connection }: FeedEvent) {
  if (subscription) return <ServiceLogo subscription={subscription} size={LOGO_SIZE} />;
  const institution = (account ?? connection)?.institution;
  if (institution) return <InstitutionLogo institution={institution} size={LOGO_SIZE} />;
  return <IconContained name="notifications" size={LOGO_SIZE} />;
}

/**
 * Opens the most specific object of the event. A bank fee with both a transaction and an account
 * opens the transaction. With none of the three, the result is undefined and the row gets no tap
 * action.
 */
function getTapAction({ subscription, transaction, account }: FeedEvent) {
  if (subscription) {
    const { id: subscriptionId, custom_name: title, colors, isIncome } = subscription;
    return () =>
      void openModal(Route.AppModal_Subscription, { subscriptionId, title, colors, isIncome });
  }
  if (transaction) {
    return () =>
      void openModal(Route.AppModal_TransactionDetail, { transactionId: transaction.id });
  }
  if (!account) return undefined;
  return () => void openModal(Route.AppModal_AccountScreen, { accountNodeId: account.id });
}

const button = (label: string, open: () => Promise<void>) => (
  <Button label={label} variant="secondary" size="medium" onPress={() => void open()} />
);

/**
 * Kinds that can offer to lower a bill. `negotiation_finished` is left out, so its event has no
 * such button even if the subscription is still negotiable.
 */
const ABOUT_PRICES = ['price_increase', 'bill_due'];

/** Returns a button for the event, but only while its action is still possible. */
function getAction(
  { kind, isRefundable }: FeedEventData,
  { subscription, transaction, account }: FeedEvent,
) {
  // Returns in each case, so an event with a subscription is not considered for a refund.
  if (subscription) {
    if (!subscription.isNegotiable || !ABOUT_PRICES.includes(kind)) return undefined;
    return button('Lower this bill', () =>
      openBillNegotiationIntro({ subscription, conversionScreen: 'Notification Feed' }),
    );
  }
  // The refund modal is opened by institution, so a fee without a known one gets no button. An
  // existing `feeRefundRequest` also removes it, which keeps the user from asking twice for the
  // same fee.
  const institutionId = account?.institution?.id;
  if (!isRefundable || !institutionId || transaction?.feeRefundRequest) return undefined;
  return button('Ask for a refund', () => openModal(Route.AppModal_FeeRefunds, { institutionId }));
}

type ItemProps = ComponentProps<typeof NotificationsFeedItem>;

/** Shows a button to fix the connection, but only while the connection is broken. */
function ConnectionItem({
  connection,
  ...item
}: ItemProps & { connection: FragmentType<typeof ConnectionFragment> }) {
  // The hook needs a connection and hooks must not be called conditionally, which is why this is a
  // component of its own and not a branch of the item below.
  const options = useMasterAccountNotificationOptions(getFragment(ConnectionFragment, connection));
  return (
    <NotificationsFeedItem
      {...item}
      action={options.handleFixConnection && <FixConnectionButton {...options} />}
    />
  );
}

export const NotificationsFeedActionItem = memo(function NotificationsFeedActionItem(props: {
  feedEvent: FragmentType<typeof EventFragment>;
}) {
  const event = getFragment(EventFragment, props.feedEvent);
  const { transaction, master_account: connection } = event;
  // The cast checks nothing at run time, so `describeFeedEvent` has to cope with kinds it does not
  // know.
  const stored = event.data as FeedEventData;
  // Shows the transaction's current amount, because a pending transaction may have settled at
  // another amount after the event.
  const data = transaction ? { ...stored, amount: transaction.amount } : stored;
  // Holds what both branches below share. The texts use `data` with the replaced amount, the rest
  // reads the event.
  const item = {
    ...describeFeedEvent(data),
    timestamp: formatTimeAgo(event.timestamp),
    logo: getLogo(event),
    tapAction: getTapAction(event),
  };
  return connection ? (
    <ConnectionItem {...item} connection={connection} />
  ) : (
    <NotificationsFeedItem {...item} action={getAction(data, event)} />
  );
});
