import { createMutation } from '~/graphql/createMutation';
import { RenameTransactionsDocument } from './RenameTransactions.generated';

export const renameTransactions = createMutation(() => RenameTransactionsDocument);
