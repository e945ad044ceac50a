import { Box, Row, Text } from '~/component-library';
import { getOriginalDescription } from '~/models/transactions/getOriginalDescription';
import { formatTransactionDate } from '~/utilities/dates/formatTransactionDate';
import type { TransactionTag } from '../tags/TransactionTag';
import { TransactionTagSet } from '../tags/TransactionTagSet';
import { createAvailabilityLabel } from './createAvailabilityLabel';

export interface TransactionRowDescriptionProps {
  view: 'default' | 'inline';
  date: string;
  isPending: boolean;
  transactionStatus?: string | undefined;
  transactionCategory?: string | undefined;
  amount?: number | undefined;
  longName: string;
  showLongName?: boolean | undefined;
  transactionTags?: readonly TransactionTag[] | null | undefined;
  availabilityDate?: string | null | undefined;
  mt?: number | undefined;
}

const SHRINK = { flexShrink: 1 } as const;

/** The part of a transaction's row below the name. Usually shows the date and the tags. */
export function TransactionRowDescription({
  view,
  date,
  isPending,
  longName,
  showLongName = false,
  transactionTags,
  availabilityDate,
  mt,
}: TransactionRowDescriptionProps) {
  if (view !== 'default') {
    return (
      <Box mt={mt}>
        <Text.Monospace numberOfLines={2}>
          {`${isPending ? 'PENDING | ' : ''}${getOriginalDescription(longName)}`}
        </Text.Monospace>
      </Box>
    );
  }

  const hasTags = Boolean(transactionTags?.length);
  const isBare = !hasTags && !showLongName;
  const dateLine = (
    <Text.ParagraphRegular
      mt={isBare ? mt : undefined}
      color="qz-color-text-subtle"
      // Sets no line limit in rows without tags, because `numberOfLines` slows down browsers.
      numberOfLines={hasTags ? 1 : undefined}
      style={hasTags ? SHRINK : undefined}
    >
      {createAvailabilityLabel(availabilityDate, isPending) ??
        `${formatTransactionDate(date)}${isPending ? ' | Pending' : ''}`}
    </Text.ParagraphRegular>
  );
  // Adds no surrounding view. Most rows have only a date, and each additional view slows down a
  // long list.
  if (isBare) return dateLine;

  return (
    <Box mt={mt}>
      {hasTags ? (
        <Row gap={0.5} alignItems="center">
          {dateLine}
          <TransactionTagSet flex={1} tags={transactionTags} wrap={false} />
        </Row>
      ) : (
        dateLine
      )}
      {showLongName && <Text.Monospace numberOfLines={1}>{longName}</Text.Monospace>}
    </Box>
  );
}
