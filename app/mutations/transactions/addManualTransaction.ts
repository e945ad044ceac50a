import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { AddManualTransactionDocument } from './AddManualTransaction.generated';

export const addManualTransaction = createMutation(() => ({
  query: AddManualTransactionDocument,
  wrap: (run) => onlyOnce('addManualTransaction')(run),
}));
