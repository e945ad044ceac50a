/*
 * Lists the transactions of one account for one month, under a header that repeats the account
 * row. The layout receives two filters: `transactionFilters` selects the account and the days, and
 * `customTransactionFilter` then decides for each transaction whether it belongs to the plan.
 * Viewing and closing the screen are tracked with the analytics passed in by the opener.
 */
import { DateTime, type Interval } from 'luxon';
import { useEffect } from 'react';
import {
  Box,
  ContentRow,
  type ContentRowProps,
  type InstitutionLogoProps,
  SectionHeader,
  Text,
} from '~/component-library';
import { SortOptionValue } from '~/components/transactions/filters/SortOptionValue';
import { TransactionsModalLayout } from './TransactionsModalLayout';
import { InstitutionLogoWithBadge } from '../shared/paidBadges';
import {
  type RowAnalytics,
  trackTransactionScreenClosed,
  trackTransactionScreenViewed,
} from '../shared/tracking';
import { explainTopPriority } from './explainTopPriority';

interface Props
  extends Pick<InstitutionLogoProps, 'institution'>, Pick<ContentRowProps, 'description'> {
  accountId: string;
  isTopPriority?: boolean;
  isPaidOff?: boolean;
  label: string;
  value: string;
  /**
   * The current month is used when this is missing.
   */
  dateRange?: Interval;
  analytics: RowAnalytics;
  /**
   * The day on which the plan began. Earlier purchases are not listed, because they belong to the
   * debt with which the plan started.
   */
  oldestDebitDate?: DateTime | undefined;
}

const NoTransactions = () => (
  <Box mt={4} mh={3} gap={1.5} alignItems="center">
    <Text.HeadingXXSmall>No transactions yet</Text.HeadingXXSmall>
    <Text.LabelSmall color="qz-color-text-subtle" align="center">
      You have not made any payments or added any transactions to this card so far this month.
    </Text.LabelSmall>
  </Box>
);

export function DebtPaydownAccountTransactions({
  accountId,
  isTopPriority = false,
  isPaidOff = false,
  institution,
  label,
  description,
  value,
  dateRange,
  analytics,
  oldestDebitDate,
}: Props) {
  // The cleanup pairs every viewed event with a closed event. The effect depends on the identity
  // of `analytics`, so a new object with equal contents would record a close and another view.
  useEffect(() => {
    trackTransactionScreenViewed(analytics);
    return () => trackTransactionScreenClosed(analytics);
  }, [analytics]);

  // Luxon returns null for the start of an invalid interval, so the fallback covers that case as
  // well as a missing range.
  const start = dateRange?.start ?? DateTime.local().startOf('month');
  const end = dateRange?.end ?? start.endOf('month');
  // The range is sent as plain dates, such as 2024-03-01 to 2024-03-31, without times. The custom
  // filter keeps negative amounts whatever their date and tests the others against the start of
  // the plan. For a plan that began on 10 March, an amount of 25 from 8 March is hidden, while -25
  // from the same day stays. Without a start date everything is kept.
  return (
    <TransactionsModalLayout
      headerElement={
        <>
          {isTopPriority && (
            <SectionHeader
              variant="informational"
              label="Top Priority"
              hasIcon
              onPress={() => explainTopPriority('Transaction Screen')}
            />
          )}
          <ContentRow
            logo={<InstitutionLogoWithBadge institution={institution} isPaidOff={isPaidOff} />}
            label={{ text: label, numberOfLines: 2 }}
            description={description}
            value={value}
          />
        </>
      }
      noTransactionsElement={<NoTransactions />}
      transactionFilters={{
        accountIds: [accountId],
        dates: { from: start.toISODate(), to: end.toISODate() },
        sort: SortOptionValue.MOST_RECENT,
        categoryIds: [],
        transactionType: 'allTransactionTypes',
        amount: { allAmounts: true },
        transactionTagIds: [],
      }}
      customTransactionFilter={({ amount, date }) =>
        !oldestDebitDate || amount < 0 || date >= oldestDebitDate
      }
    />
  );
}
