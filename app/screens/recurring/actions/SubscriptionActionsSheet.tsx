/*
 * Shows the actions available for one subscription, below an optional row that leads to its
 * history. `SUBSCRIPTION_ACTIONS` decides what is offered; simple actions become full-width
 * buttons, and those that need an explanation become cards after them. Every press goes through
 * `closeThen`, which is built from `onRequestClose`, so the sheet and the following step are
 * handled in one place.
 */
import {
  Box,
  Button,
  Card,
  CardFooter,
  CardMedia,
  ContentRow,
  ServiceLogo,
} from '~/component-library';
import { BillLowerPictogram } from '~/components/billNegotiation/BillLowerPictogram';
import { useAppName } from '~/config/useAppName';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import type { SubscriptionActionsOptions } from '../openSubscriptionActionsModal';
import { navigateToSubscription } from '../useSubscriptionNavigation';
import { useCloseThen } from '../page/useCloseThen';
import { describeActionCard } from './describeActionCard';
import { onSelectAction } from './onSelectAction';
import {
  type ActionSubscription,
  SUBSCRIPTION_ACTIONS,
  type SubscriptionAction,
  SubscriptionActionId,
} from './SUBSCRIPTION_ACTIONS';

/**
 * The subscription type is replaced by the fragment that the action list reads, so `isAvailable`
 * and `getLabel` find the fields they need.
 */
interface Props extends Omit<SubscriptionActionsOptions, 'subscription'> {
  subscription: ActionSubscription;
  /**
   * Used only for the text of the cards.
   */
  lastChargeAmount?: number | undefined;
  onRequestClose: () => void;
}

/**
 * These two get a card with a picture and a description. Adding an id here moves its action from
 * the buttons to the cards, and `describeActionCard` must then be able to describe it.
 */
const isCard = ({ id }: SubscriptionAction): boolean =>
  id === SubscriptionActionId.LOWER_THIS_BILL ||
  id === SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION;

/**
 * `source` and `conversionScreen` do not affect what is shown; they are only handed on to
 * `onSelectAction`.
 */
export function SubscriptionActionsSheet({
  subscription,
  lastChargeAmount,
  paymentStatus,
  chargeDate,
  showDetailRow = true,
  source = 'SubscriptionActionsSheet',
  conversionScreen,
  onRequestClose,
}: Props) {
  const appName = useAppName();
  const closeThen = useCloseThen(onRequestClose);
  // For example, an active manual subscription that has no charge date, no bundle type, and is
  // neither cancellable nor negotiable keeps two actions: `EDIT_MANUAL` and `REMOVE_FROM_LIST`.
  const actions = SUBSCRIPTION_ACTIONS.filter(({ isAvailable }) =>
    isAvailable(subscription, paymentStatus, chargeDate),
  );
  // Builds the props shared by the plain buttons and the buttons in card footers, so that an
  // action behaves the same in both places.
  const toButton = ({ id, icon, getLabel }: SubscriptionAction) => ({
    label: getLabel(subscription, appName),
    iconLeft: icon,
    // `onSelectAction` runs at the press, not during rendering, and its result is what `closeThen`
    // receives. It is therefore called before `closeThen` starts.
    onPress: () =>
      closeThen(onSelectAction(id, subscription, source, appName, conversionScreen, chargeDate)),
  });

  // The list is split in two passes, so cards come after all buttons even where
  // `SUBSCRIPTION_ACTIONS` places them earlier. `LOWER_THIS_BILL`, for example, stands before
  // `REMOVE_FROM_LIST` in the array but below it on the sheet.
  return (
    <Box pt={2}>
      {showDetailRow && (
        <ContentRow
          logo={
            <ServiceLogo subscription={subscription} size={36} isPayroll={subscription.isIncome} />
          }
          label={getSubscriptionName(subscription)}
          description={formatFrequency(subscription.frequency)}
          value="History"
          indicator="chevronRight"
          border
          onPress={() => closeThen(() => navigateToSubscription(subscription))}
        />
      )}
      <Box p={2} gap={2}>
        {actions
          .filter((action) => !isCard(action))
          .map((action) => (
            <Button key={action.id} variant="secondary" width="full-width" {...toButton(action)} />
          ))}
        {actions.filter(isCard).map((action) => (
          <Card
            key={action.id}
            variant="secondary"
            media={
              <CardMedia
                mediaType="pictoRight"
                isCustomPicto={<BillLowerPictogram width={80} />}
                accessibilityLabel="Scissors cutting a bill"
                {...describeActionCard(action.id, subscription, lastChargeAmount)}
              />
            }
            footer={
              <CardFooter
                footerType="singleButton"
                button={<Button size="medium" {...toButton(action)} />}
              />
            }
          />
        ))}
      </Box>
    </Box>
  );
}
