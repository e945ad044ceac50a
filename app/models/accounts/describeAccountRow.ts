import { DateTime } from 'luxon';
import { formatBalance } from './formatBalance';

interface RowAccount {
  source: string;
  number: string | null;
  displayedBalance: number | null;
  liabilityDetails: { adjustedNextPaymentDueDate: string | null } | null;
}

/**
 * Returns the texts of an account’s row in a list: the balance (`value`) and the line below the
 * account’s name (`description`).
 */
export function describeAccountRow(
  { source, number, displayedBalance: amount, liabilityDetails }: RowAccount,
  institutionName: string,
  now: DateTime = DateTime.local(),
): { value: string; description: string } {
  // Hides the balance of an Apple Card account. It comes from a monthly statement and could be
  // mistaken for today’s.
  if (source === 'applecard_csv') return { value: 'N/A', description: 'Goldman Sachs' };

  const dueDate = liabilityDetails?.adjustedNextPaymentDueDate;
  const due = dueDate ? DateTime.fromISO(dueDate) : null;
  const dueText = due && due > now ? `Due ${due.toFormat('MMM d')}` : null;
  return {
    value: formatBalance(amount),
    description: [dueText, number && `•••${number}`, !dueText && institutionName]
      .filter(Boolean)
      .join(' | '),
  };
}
