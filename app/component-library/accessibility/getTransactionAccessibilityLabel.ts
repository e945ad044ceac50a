/*
 * Builds the spoken description of a transaction from the details that are present. It first
 * chooses the date, status and merchant, which depend on the view and the flags, and then joins
 * the pieces in the order in which they are spoken. Without any details the result is an empty
 * string.
 */
import type { DateTime } from 'luxon';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import { formatTransactionDate } from '~/utilities/dates/formatTransactionDate';

type SpokenDate = string | DateTime;

interface SpokenTransaction {
  transaction: {
    posted_date?: SpokenDate | null | undefined;
    shortName?: string | null | undefined;
    splitParentTransaction?: unknown;
    note?: string | null | undefined;
  };
  /**
   * If `inline`, the label contains the bank's description of the transaction instead of the
   * merchant's short name.
   */
  view?: string | undefined;
  date?: SpokenDate | null | undefined;
  usePostedDate?: boolean | undefined;
  isPending?: boolean | undefined;
  transactionStatus?: string | null | undefined;
  /** In cents, negative for money received. */
  amount?: number | null | undefined;
  longName?: string | null | undefined;
  showLongName?: boolean | undefined;
  transactionTags?: readonly { tagName: string }[] | null | undefined;
}

export function getTransactionAccessibilityLabel({
  transaction,
  view,
  date,
  usePostedDate,
  isPending,
  transactionStatus,
  amount,
  longName,
  showLongName,
  transactionTags,
}: SpokenTransaction): string {
  const isInline = view === 'inline';
  // Falls back to `date` if the posted date is requested but missing.
  const spokenDate = (usePostedDate && transaction.posted_date) || date;
  // `isPending` counts only in the inline view, where it takes precedence over
  // `transactionStatus`.
  const status = isInline && isPending ? 'pending' : transactionStatus;
  const merchant = (isInline && longName) || transaction.shortName;
  const tags = transactionTags?.map(({ tagName }) => tagName).join(', ');

  // The amount is compared with null, because 0 is a real amount and must be spoken as "for $0".
  // The other pieces may be tested for truthiness, since an empty text, such as the joined tags of
  // an empty list, has nothing to speak.
  return [
    spokenDate && `Transaction on ${formatTransactionDate(spokenDate)}`,
    status && `is ${status}`,
    amount != null && `for ${formatTransactionAmount({ amount })}`,
    merchant && `at ${merchant}.`,
    longName && showLongName && `Full name ${longName}.`,
    transaction.splitParentTransaction != null && 'This transaction is part of a split.',
    transaction.note && 'This transaction has a note.',
    tags && `Associated tags: ${tags}.`,
  ]
    .filter(Boolean)
    .join(' ');
}
