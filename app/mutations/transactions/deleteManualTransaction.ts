import { createMutation } from '~/graphql/createMutation';
import { DeleteManualTransactionDocument } from './DeleteManualTransaction.generated';

export const deleteManualTransaction = createMutation(() => DeleteManualTransactionDocument);
