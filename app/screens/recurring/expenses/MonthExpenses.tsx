/*
 * Lists the paid subscriptions and bills of one month, in one section per group. The query result
 * goes through `groupExpenses`, and a skeleton stands in until there are items to group.
 */
import { DateTime } from 'luxon';
import { useMemo } from 'react';
import { SkeletonContentRow, SkeletonScreen, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { formatDate } from '~/utilities/dates/formatDate';
import { groupExpenses } from './groupExpenses';
import { RecurringExpensesOfMonthDocument } from './RecurringExpenses.generated';
import { RecurringExpensesSection } from './RecurringExpensesSection';

const PLACEHOLDERS = [1, 2, 3, 4];

export function MonthExpenses({ month }: { month: string }) {
  // Caps the range at today for the current month. On 10 March 2027, `'2027-03-01'` ends at
  // 2027-03-10, while `'2027-02-01'` ends at 2027-02-28.
  const end = DateTime.min(DateTime.fromISO(month).endOf('month'), DateTime.now());
  const [{ data }] = useQuery({
    query: RecurringExpensesOfMonthDocument,
    variables: { startDate: month, endDate: end.toISODate()! },
    isEssential: true,
  });
  const items = data?.viewer?.subscriptionCalendarItems;
  const groups = useMemo(() => items && groupExpenses(items), [items]);

  if (!groups) {
    return (
      <SkeletonScreen>
        {PLACEHOLDERS.map((row) => (
          <SkeletonContentRow key={row} variant="b" />
        ))}
      </SkeletonScreen>
    );
  }
  // Checks the grouped transactions rather than `items`, because unpaid or ignored charges can
  // leave every group empty although items were returned.
  if (groups.every((group) => group.transactions.length === 0)) {
    return (
      <Text.ParagraphLarge p={3} align="center" color="qz-color-text-subtle">
        {`No subscriptions or bills were charged in ${formatDate(month, 'MMMM')}.`}
      </Text.ParagraphLarge>
    );
  }
  return groups.map((group) => <RecurringExpensesSection key={group.label} {...group} />);
}
