/*
 * Shows the date, a summary sentence and a row for each charge of one calendar day. The caller
 * supplies the charges together with the total and the payday flag, so the sentence doesn't depend
 * on the rows. Pressing a row leads to its subscription and the more indicator to its actions,
 * both by way of closeThen.
 */
import { Box, ContentRow, Text } from '~/component-library';
import {
  BillCardBadgeLogo,
  type BillCardLogoViewer,
} from '~/components/recurring/BillCardBadgeLogo';
import { getSubscriptionRecurringValue } from '~/models/recurring/getRecurringValue';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { isSubscriptionPaid } from '~/models/recurring/isSubscriptionPaid';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { openSubscriptionActionsModal } from '../openSubscriptionActionsModal';
import { navigateToSubscription } from '../useSubscriptionNavigation';
import { getMoreIndicator } from '../page/getMoreIndicator';
import { readSubscription } from '../page/readSubscription';
import { useCloseThen } from '../page/useCloseThen';
import type { CalendarChargeFragment } from './RecurringCalendarMonitored.generated';

interface Props {
  viewer: BillCardLogoViewer;
  calendarItems: readonly CalendarChargeFragment[];
  date: string;
  /**
   * In cents, and not checked against calendarItems: the total and the rows agree only if the
   * caller derives them from the same day.
   */
  totalBillAmount: number;
  isPayday: boolean;
  onRequestClose: () => void;
}

/**
 * With 91,500 cents and no payday the text is "You have $915.00 in recurring charges." On a
 * payday, 2,050 cents add "You also have $20.50 in recurring charges." to the greeting, and 0 adds
 * nothing. Without a payday, a total of 0 is still spelled out.
 */
function summarize({ totalBillAmount: amount, isPayday }: Props): string {
  const charges = `${formatCurrency({ amount })} in recurring charges.`;
  if (!isPayday) return `You have ${charges}`;
  return `It's your payday!${amount === 0 ? '' : ` You also have ${charges}`}`;
}

/**
 * Shows the charges of one day. The sheet closes before another screen opens, because an open sheet
 * does not update when the user changes a charge.
 */
export function CalendarDetailScreen(props: Props) {
  const { viewer, calendarItems, date } = props;
  // Both ways out of the sheet must go through closeThen. Calling openActions or
  // navigateToSubscription directly would open a screen while the sheet is still there.
  const closeThen = useCloseThen(props.onRequestClose);
  return (
    <Box>
      <Box p={3} pb={2} gap={0.5} bb={1} borderColor="qz-color-border-default">
        <Text.LabelRegular weight="demibold" align="center" accessibilityRole="header">
          {formatDate(date, 'MMMM d')}
        </Text.LabelRegular>
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          {summarize(props)}
        </Text.ParagraphRegular>
      </Box>
      {calendarItems.map(({ id, chargeDate, chargeAmount, paymentStatus, ...item }, index) => {
        // The name, frequency, logo and both actions use this converted subscription, not the raw
        // one from the query.
        const subscription = readSubscription(item.subscription);
        const name = getSubscriptionName(subscription);
        // chargeDate and paymentStatus belong to this one charge, not to the subscription, so they
        // are passed separately for the modal to know which charge was pressed.
        const openActions = () =>
          openSubscriptionActionsModal({
            subscription,
            chargeDate,
            paymentStatus,
            source: 'UpcomingScreen',
            conversionScreen: Route.AppModal_RecurringCalendarDetailView,
          });
        // The value is based on this charge's own amount and on whether it is paid. A paid charge
        // of 90,000 cents shows $900.00 even if the next one will be 95,000. The key is the id of
        // the charge, so two charges of one subscription on the same day remain separate rows.
        return (
          <ContentRow
            key={id}
            label={{ text: name, numberOfLines: 2 }}
            description={formatFrequency(subscription.frequency)}
            logo={
              <BillCardBadgeLogo
                viewer={viewer}
                subscription={subscription}
                position="recurring-list"
                isPayroll={subscription.isIncome}
                paymentStatus={paymentStatus}
                size={36}
              />
            }
            value={getSubscriptionRecurringValue(
              subscription,
              chargeAmount,
              isSubscriptionPaid(paymentStatus),
            )}
            border={index < calendarItems.length - 1}
            indicator={getMoreIndicator(name, () => closeThen(openActions))}
            onPress={() => closeThen(() => navigateToSubscription(subscription))}
          />
        );
      })}
    </Box>
  );
}
