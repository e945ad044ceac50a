/*
 * Turns the viewer fragment into texts ready to show: the number of upcoming bills, their total,
 * the current month and one entry per bill. Count, total and entries all come from the same
 * filtered charges, so they agree. A missing viewer or projection gives zero bills.
 */
import { DateTime } from 'luxon';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getDateText } from '~/models/spending/getDateText';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { UseSpendProjectionUpcomingBills_ViewerFragmentDoc as ViewerDocument } from './SpendProjectionUpcomingBills.generated';

export function useSpendProjectionUpcomingBills(options: {
  upcomingBillsViewer: FragmentType<typeof ViewerDocument> | null | undefined;
}) {
  const viewer = getFragment(ViewerDocument, options.upcomingBillsViewer);
  // A missing amount becomes 0 and is then filtered out. Of active charges of 1500 and null and an
  // inactive one of 900, one bill with a total of 1500 remains.
  const charges = (viewer?.spendLimit?.spendProjection?.projectedRecurringCharges ?? [])
    .map((charge) => ({ ...charge, amount: charge.chargeAmount ?? 0 }))
    .filter(({ amount, subscription }) => amount > 0 && subscription.active);
  const total = charges.reduce((sum, { amount }) => sum + amount, 0);

  // Labels fall through with || and not ??, so an empty custom name also gives way to the service
  // name, and so on down to the fixed text.
  return {
    numberOfBills: charges.length,
    formattedMonth: formatEnglish(DateTime.now(), 'MMMM'),
    formattedUpcomingBillsAmount: formatCurrency({ amount: total }),
    upcomingBills: charges.map(({ id, amount, chargeDate, subscription }) => ({
      id,
      label:
        subscription.custom_name ||
        subscription.service?.name ||
        subscription.lastTransaction?.shortName ||
        'Unknown Upcoming Charge',
      description: getDateText(chargeDate),
      value: formatCurrency({ amount }),
      subscriptionForLogo: subscription,
    })),
  };
}
