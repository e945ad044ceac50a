import { DateTime } from 'luxon';
import { Box, SectionHeader, Spinner } from '~/component-library';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { HEADER_HEIGHT } from '~/components/transactions/swipeList/transactionListMetrics';
import { useTransactionListSum } from './useTransactionListSum';

interface Props {
  /** The first day of the month, for example `2027-03-01`. */
  sectionKey: string;
  filters: TransactionListFilters;
  transactions: readonly { id: string; date: string }[];
  query?: string | null | undefined;
}

function getMonthName(sectionKey: string): string {
  const month = DateTime.fromISO(sectionKey);
  return formatEnglish(month, month.year === DateTime.now().year ? 'MMMM' : 'MMMM yyyy');
}

// The space above a month's name, in pixels. It places the name closer to the month's own rows than
// to the rows above.
const TOP = 20;

/** Shows the name of a month and the sum of its transactions that match the filters. */
export function TransactionListSectionHeader({ sectionKey, filters, transactions, query }: Props) {
  const { amountSum, error, fetching, refetch } = useTransactionListSum({
    filters,
    transactions,
    query,
  });
  const label = getMonthName(sectionKey);
  const hasFailed = amountSum === undefined && error !== undefined && !fetching;
  const total =
    amountSum === undefined
      ? undefined
      : `${formatTransactionAmount({ amount: amountSum })} total spend`;
  return (
    <Box>
      <SectionHeader
        label={label}
        description={hasFailed ? 'Couldn’t load total. Try again' : total}
        onPress={hasFailed ? () => refetch() : undefined}
        accessibilityLabel={hasFailed ? `Load the total of ${label} again` : undefined}
        minHeight={HEADER_HEIGHT}
        pv={0}
        style={{ paddingTop: TOP }}
      />
      {total === undefined && !hasFailed && (
        <Box
          position="absolute"
          right={20}
          top={TOP}
          bottom={0}
          justifyContent="center"
          pointerEvents="none"
        >
          <Spinner size="small" accessibilityLabel={`Adding up ${label}`} />
        </Box>
      )}
    </Box>
  );
}
