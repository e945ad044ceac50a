import { createMutation } from '~/graphql/createMutation';
import { SetTransactionsCategoryDocument } from './SetTransactionsCategory.generated';

export const setTransactionsCategory = createMutation(() => SetTransactionsCategoryDocument);
