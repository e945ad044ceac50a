import { createMutation } from '~/graphql/createMutation';
import { SetTransactionsIgnoredDocument } from './SetTransactionsIgnored.generated';

export const setTransactionsIgnored = createMutation(() => SetTransactionsIgnoredDocument);
