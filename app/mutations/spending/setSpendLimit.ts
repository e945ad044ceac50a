/*
 * Defines the mutation that sets the spend limit, with a check of the amount before the request
 * goes out.
 */
import { createMutation, type RunMutation } from '~/graphql/createMutation';
import { ensureIntegerFields } from '~/utilities/money/ensureIntegerFields';
import {
  SetSpendLimitDocument,
  type SetSpendLimitMutation as Data,
  type SetSpendLimitMutationVariables as Variables,
} from './SetSpendLimit.generated';

const LOGGING = { shouldLog: true, logPrefix: 'setSpendLimit' };

export const setSpendLimit = createMutation(() => ({
  query: SetSpendLimitDocument,
  // Callers pass the bare input without the `input` wrapper. `amountCents` goes through
  // `ensureIntegerFields` first, as cents are counted in whole numbers.
  wrap: (run: RunMutation<Data, Variables>) => (input: Variables['input']) =>
    run({ input: ensureIntegerFields(input, ['amountCents'], LOGGING) }),
}));
