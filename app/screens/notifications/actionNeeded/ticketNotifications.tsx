/*
 * Turns negotiation and cancellation tickets into items for the “Action Needed” list. Each maker
 * writes the texts for its tickets and supplies an `onPress` that reports the tap and then opens a
 * form or pop-up. `makeNotification` builds the item from that, and `TicketButton` runs `onPress`
 * and stays disabled while it is busy. The makers call no hooks, so the number of tickets may
 * change between renders.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, ServiceLogo, type ServiceLogoProps } from '~/component-library';
import { openBillNegotiationNMILink } from '~/navigation/helpers/billNegotiation/openBillNegotiationNMILink';
import { openLetterCancellationPopup } from '~/navigation/helpers/cancellation/openLetterCancellationPopup';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useBusy } from '~/utilities/react/useBusy';
import { LOGO_SIZE, NotificationsFeedItem } from '../NotificationsFeedItem';
import type { SectionItem } from '../NotificationsFeedSection';
import type { ActionNeeded_ViewerFragment } from './ActionNeeded.generated';

type Items = ActionNeeded_ViewerFragment['badgeItems'];

interface Notification {
  id: string;
  title: string;
  message: string;
  subscription: ServiceLogoProps['subscription'];
  button: string;
  onPress: () => Promise<void>;
}

const MORE_INFO_PRESSED = 'NotificationFeed User tapped NMI continue button';

/**
 * A component of its own, so that each button has its own busy state and one running ticket does
 * not block the others.
 */
function TicketButton({ button, onPress }: Pick<Notification, 'button' | 'onPress'>) {
  const [isBusy, run] = useBusy();
  return (
    <Button
      label={button}
      size="medium"
      isDisabled={isBusy}
      onPress={() => void run(() => onPress().catch(handleMutationError))}
    />
  );
}

const makeNotification = ({
  id,
  subscription,
  button,
  onPress,
  ...texts
}: Notification): SectionItem => ({
  id,
  node: (
    <NotificationsFeedItem
      {...texts}
      logo={<ServiceLogo subscription={subscription} size={LOGO_SIZE} />}
      action={<TicketButton button={button} onPress={onPress} />}
    />
  ),
});

/**
 * Narrows the type to a present subscription. A ticket without one throws while the list is being
 * built, and `maker` tells which list it came from.
 */
function required<Subscription>(
  subscription: Subscription | null | undefined,
  maker: string,
): Subscription {
  if (!subscription) throw new Error(`subscription missing in ${maker}`);
  return subscription;
}

/**
 * Takes every ticket it is given, without a look at the status, unlike the cancellation makers.
 */
export const makeMoreInfoNegotiationNotifications = (tickets: Items['negotiationTickets']) =>
  tickets.map(({ id, authToken, ...ticket }) => {
    const subscription = required(ticket.subscription, 'makeMoreInfoNegotiationNotifications');
    return makeNotification({
      id: `negotiation-${id}`,
      title: 'Bill Negotiation: More Info Needed',
      message: `Negotiator Corla needs a little more information in order to finish lowering your ${subscription.custom_name} bill. This will only take a minute.`,
      subscription,
      button: 'Fix This',
      onPress: () => {
        trackEvent(MORE_INFO_PRESSED, { type: 'negotiation' });
        return openBillNegotiationNMILink({ authToken, subscription });
      },
    });
  });

/**
 * Keeps tickets with the status `needs_more_info`. The other cancellation maker gets the same list
 * but takes another status, so no ticket yields two items with the same id.
 */
export const makeMoreInfoCancellationNotifications = (tickets: Items['cancellationTickets']) =>
  tickets
    .filter(({ status }) => status === 'needs_more_info')
    .map((ticket) => {
      const subscription = required(ticket.subscription, 'makeMoreInfoCancellationNotifications');
      return makeNotification({
        id: `cancellationTicket-${ticket.id}`,
        title: 'Cancellation: More Info Needed',
        message: `Our subscription concierge needs a little more information in order to finish canceling ${subscription.custom_name} for you. This will only take a minute.`,
        subscription,
        button: 'Fix This',
        onPress: () => {
          trackEvent(MORE_INFO_PRESSED, { type: 'cancellation' });
          return openModal(Route.AppModal_CancelSubscription, {
            mode: 'provideInfo',
            subscriptionId: subscription.id,
          });
        },
      });
    });

/**
 * Keeps tickets that wait for the user's confirmation. A status other than this one and
 * `needs_more_info` gives no item at all, so a `requested` ticket stays out of the list.
 */
export const makeAwaitingConfirmationCancellationNotifications = (
  tickets: Items['cancellationTickets'],
) =>
  tickets
    .filter(({ status }) => status === 'awaiting_confirmation')
    .map((ticket) => {
      const subscription = required(
        ticket.subscription,
        'makeAwaitingConfirmationCancellationNotifications',
      );
      return makeNotification({
        id: `cancellationTicket-${ticket.id}`,
        title: `Confirm ${subscription.custom_name} cancellation`,
        message: `${subscription.custom_name} should have emailed you to confirm that your membership was canceled.`,
        subscription,
        button: 'Let us know',
        onPress: () => {
          trackEvent('NotificationFeed User tapped Cancellation Confirmation button', {
            type: 'cancellation',
          });
          // The pop-up loads its data before it opens. Returning the promise keeps the button
          // disabled for that time, so a second quick tap does nothing.
          return openLetterCancellationPopup({
            globalSubscriptionId: subscription.id,
            source: 'Notification Feed',
          });
        },
      });
    });
