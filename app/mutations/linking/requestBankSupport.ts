/*
 * Defines the mutation that asks for support of a bank. A repeat after a lost response carries the
 * same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { RequestBankSupportDocument } from './RequestBankSupport.generated';

export const requestBankSupport = createMutation(() => ({
  query: RequestBankSupportDocument,
  wrap: (run) => onlyOnce('requestBankSupport')(run),
}));
