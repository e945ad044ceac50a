/*
 * Turns the raw dates of a transaction into a small captioned block. `describe` picks the heading
 * and lines, and the component only lays them out or renders nothing.
 */
import { Box, Text } from '~/component-library';
import { formatDate } from '~/utilities/dates/formatDate';
import type { TransactionDetail_TransactionFragment } from '../TransactionDetail.generated';

interface Props {
  transaction: Pick<
    TransactionDetail_TransactionFragment,
    'date' | 'posted_date' | 'authorized_date'
  >;
}

/**
 * A null date passes through `&&` unformatted, so callers can test the result for truth.
 */
const write = (date: string | null): string | null => date && formatDate(date, 'MMMM d, yyyy');

function describe({ date, posted_date, authorized_date }: Props['transaction']) {
  // Compares the raw strings before formatting. With `date` "2026-03-05", the same `posted_date`
  // gives null, while "2026-03-06" gives "March 6, 2026".
  const posted = posted_date === date ? null : write(posted_date);
  const transacted = write(authorized_date);
  if (posted && transacted) {
    return { title: 'Other Dates', lines: [`Transacted: ${transacted}`, `Posted: ${posted}`] };
  }
  // At most one date is left from here on.
  if (transacted) return { title: 'Transacted Date', lines: [transacted] };
  return posted ? { title: 'Posted Date', lines: [posted] } : null;
}

/**
 * Shows when the transaction was made and when the bank posted it. Leaves out the posting date if
 * the screen's title already shows it.
 */
export function TransactionDates({ transaction }: Props) {
  const dates = describe(transaction);
  if (!dates) return null;
  return (
    <Box alignItems="center" gap={0.5}>
      <Text.CaptionRegular weight="demibold">{dates.title}</Text.CaptionRegular>
      {dates.lines.map((line) => (
        <Text.CaptionRegular key={line} color="qz-color-text-subtle">
          {line}
        </Text.CaptionRegular>
      ))}
    </Box>
  );
}
