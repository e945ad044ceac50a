import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import type { AddManualTransactionInput } from '~/graphql/schema.generated';
import { hasRequestKey } from '~/graphql/withRequestKey';
import { AddManualTransactionDocument } from './AddManualTransaction.generated';

const NAME = 'addManualTransaction';

export const addManualTransaction = createMutation(() => ({
  query: AddManualTransactionDocument,
  wrap: (run) => onlyOnce(NAME)(run),
}));

/**
 * Returns whether the same transaction was sent before, but the app does not know whether the
 * service saved it.
 */
export const isAdditionUnanswered = (input: AddManualTransactionInput): boolean =>
  hasRequestKey(NAME, input);
