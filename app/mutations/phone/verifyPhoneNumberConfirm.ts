/*
 * Defines the mutation that confirms the verification of a phone number. A repeat after a lost
 * response carries the same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { VerifyPhoneNumberConfirmDocument } from './VerifyPhoneNumberConfirm.generated';

export const verifyPhoneNumberConfirm = createMutation(() => ({
  query: VerifyPhoneNumberConfirmDocument,
  wrap: (run) => onlyOnce('verifyPhoneNumberConfirm')(run),
}));
