/*
 * Prepares the upcoming bills for display. It keeps the charges that have a positive amount and an
 * active subscription, then derives the count, the total and the rows from this one list, so they
 * agree. If the viewer, its limit or its projection is missing, the list is empty and the total is
 * 0.
 */
import { DateTime } from 'luxon';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getDateText } from '~/models/spending/getDateText';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { UseSpendProjectionUpcomingBills_ViewerFragmentDoc as ViewerDocument } from './SpendProjectionUpcomingBills.generated';

/**
 * Treats null as 0, which drops charges without an amount. The non-null assertions on chargeAmount
 * below depend on this.
 */
const isAmountPositive = ({ chargeAmount }: { chargeAmount: number | null }) =>
  (chargeAmount ?? 0) > 0;

const getFormattedAmount = (amount: number) => formatCurrency({ amount });

export function useSpendProjectionUpcomingBills(options: {
  upcomingBillsViewer: FragmentType<typeof ViewerDocument> | null | undefined;
}) {
  const viewer = getFragment(ViewerDocument, options.upcomingBillsViewer);
  const charges = (viewer?.spendLimit?.spendProjection?.projectedRecurringCharges ?? []).filter(
    (charge) => isAmountPositive(charge) && charge.subscription.active,
  );
  const total = charges.reduce((sum, { chargeAmount }) => sum + chargeAmount!, 0);

  // The label is the first name that is neither null nor empty: the custom name, the service, the
  // last transaction, then a fixed text.
  return {
    numberOfBills: charges.length,
    formattedMonth: formatEnglish(DateTime.now(), 'MMMM'),
    formattedUpcomingBillsAmount: getFormattedAmount(total),
    upcomingBills: charges.map(({ id, chargeAmount, chargeDate, subscription }) => ({
      id,
      label:
        subscription.custom_name ||
        subscription.service?.name ||
        subscription.lastTransaction?.shortName ||
        'Unknown Upcoming Charge',
      description: getDateText(chargeDate),
      value: getFormattedAmount(chargeAmount!),
      subscriptionForLogo: subscription,
    })),
  };
}
