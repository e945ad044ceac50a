/*
 * Builds the header of a recurring bucket, with a count unless compact. Buckets without an entry
 * in WORDS read "Other".
 */
import { getPluralHeader } from './getPluralHeader';

const WORDS: Partial<Record<string, string>> = {
  subscription: 'Subscription',
  transfer: 'Transfer',
  credit_card_payment: 'Credit Card Payment',
};

export function getLabelForRecurringBucket(count: number, bucket: string, compact = false): string {
  // Bills need their own branch because the long plural, "Bills & Utilities", is not formed by
  // adding an s.
  if (bucket === 'bill') {
    if (compact) return getPluralHeader(count, 'Bill', true);
    return `${count} ${count > 1 ? 'Bills & Utilities' : 'Bill / Utility'}`;
  }
  const word = WORDS[bucket];
  if (word) return getPluralHeader(count, word, compact);
  return compact ? 'Other' : `${count} Other`;
}
