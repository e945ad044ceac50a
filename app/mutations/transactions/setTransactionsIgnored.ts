/*
 * Defines the mutation that sets whether several transactions are ignored, with its run passed
 * through `onlyOnce`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { SetTransactionsIgnoredDocument } from './SetTransactionsIgnored.generated';

export const setTransactionsIgnored = createMutation(() => ({
  query: SetTransactionsIgnoredDocument,
  wrap: (run) => onlyOnce('setTransactionsIgnored')(run),
}));
