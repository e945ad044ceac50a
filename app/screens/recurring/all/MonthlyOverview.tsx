/*
 * Fills the top of the recurring page with two summaries of the same data: cards for subscriptions
 * and bills, and the monthly spend with its chart. The costs and income come ready from the
 * viewer, while the counts are worked out here from the active charges.
 */
import { Box } from '~/component-library';
import { getSubscriptionBucket, type RecurringBucket } from '~/models/recurring/RecurringBucket';
import type { RecurringCharge } from '~/models/recurring/RecurringCharge';
import type { ListRecurringSubscriptionsV3Query } from './ListRecurringSubscriptionsV3.generated';
import { SubsBillsMonthlySpend } from './SubsBillsMonthlySpend';
import { SubscriptionsBillsSummaryCards } from './SubscriptionsBillsSummaryCards';

interface Props {
  viewer: NonNullable<ListRecurringSubscriptionsV3Query['viewer']>;
  active: readonly RecurringCharge[];
}

export function MonthlyOverview({ viewer, active }: Props) {
  const { monthlySubscriptionsCost = 0, monthlyBillsCost = 0, amountEarned = 0 } = viewer;
  // Puts each charge in a bucket and counts the matches. With five active charges of which two are
  // bills, `count('bill')` gives 2.
  const count = (bucket: RecurringBucket) =>
    active.filter((charge) => getSubscriptionBucket(charge) === bucket).length;
  return (
    <Box ph={2} pt={2} gap={2}>
      <SubscriptionsBillsSummaryCards
        subscriptionsCount={count('subscription')}
        subscriptionsMonthlyCostCents={monthlySubscriptionsCost}
        billsCount={count('bill')}
        billsMonthlyCostCents={monthlyBillsCost}
      />
      <SubsBillsMonthlySpend
        totalMonthlySpendCents={monthlySubscriptionsCost + monthlyBillsCost}
        fiveMonthIncomeCents={amountEarned}
        billsSubsSpendByMonth={(viewer.monthlyBillsSubscriptionsSpending ?? []).map((entry) => ({
          month: entry.month,
          billsAmountCents: entry.bills,
          subscriptionsAmountCents: entry.subscriptions,
        }))}
      />
    </Box>
  );
}
