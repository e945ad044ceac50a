import { createMutation } from '~/graphql/createMutation';
import type { AddManualTransactionInput } from '~/graphql/schema.generated';
import { hasRequestKey, withRequestKey } from '~/graphql/withRequestKey';
import { AddManualTransactionDocument } from './AddManualTransaction.generated';

const NAME = 'addManualTransaction';

export const addManualTransaction = createMutation(() => ({
  query: AddManualTransactionDocument,
  // The form adds one purchase, also if its values change after a lost answer.
  wrap: (run) => (input: AddManualTransactionInput, former?: AddManualTransactionInput) =>
    withRequestKey(NAME, input, (keyed) => run({ input: keyed }), former),
}));

/** Whether the same was sent before, and nobody knows what became of it. */
export const isAdditionUnanswered = (input: AddManualTransactionInput): boolean =>
  hasRequestKey(NAME, input);
