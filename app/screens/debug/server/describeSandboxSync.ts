/*
 * Turns the result of a sandbox sync into the options of a toast and shows nothing itself. The
 * cases run from least to most information: no result, nothing eligible, nothing updated, some
 * updated.
 */
import type { ToastOptions } from '~/component-library';
import { pluralize } from '~/utilities/text/pluralize';

const SLOW = 'Remember that the Helix Sandbox takes around an hour to settle transactions';

export function describeSandboxSync(
  result: { eligibleTransactions: number; updatedTransactions: number } | null | undefined,
): ToastOptions {
  // Must come before the destructuring below, which would throw on null or undefined.
  if (!result) {
    return {
      variant: 'warning',
      title: 'Something went wrong?',
      description:
        'The mutation payload had an unexpected shape. API logs may clarify what went sideways.',
    };
  }
  const { eligibleTransactions: eligible, updatedTransactions: updated } = result;
  // Tested before `updated`, because with nothing eligible the count of updates says nothing, and
  // the hint about slow settling would mislead.
  if (eligible === 0) {
    return {
      variant: 'informational',
      title: 'No updates needed',
      description: 'All of your Helix transactions are already in terminal state.',
    };
  }
  if (updated === 0) {
    return {
      variant: 'informational',
      title: 'No news is no news',
      description: `No transactions were updated. ${SLOW}; if you expected an update that hasn't occurred, that may be why.`,
    };
  }
  // With 5 eligible and 2 updated the text starts "2 of 5 transactions saw an update". The noun
  // follows the eligible count, so 1 of 1 gives "transaction".
  return {
    variant: 'success',
    title: 'Done',
    duration: 10_000,
    description: `${updated} of ${eligible} ${pluralize(eligible, 'transaction')} saw an update. Relevant local caches have been cleared; no app reload should be needed. ${SLOW}; if you expected more updates than you saw, that may be why.`,
  };
}
