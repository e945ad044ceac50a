/*
 * Reports the outcome of a fee refund for a list of transactions.
 */
import { createMutation } from '~/graphql/createMutation';
import { MarkFeesRefundedDocument } from './MarkFeesRefunded.generated';

export const markFeesRefunded = createMutation(() => ({
  query: MarkFeesRefundedDocument,
  // One outcome covers the whole list: success true sends 'refunded' and false sends 'no_refund'.
  // Mixed outcomes need separate calls.
  wrap:
    (run) =>
    ({ transactionIds, success }: { transactionIds: string[]; success: boolean }) =>
      run({
        input: { transactionNodeIds: transactionIds, outcome: success ? 'refunded' : 'no_refund' },
      }),
}));
