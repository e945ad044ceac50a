/*
 * Sends the mutation that requests dismissing a link error of a master account.
 */
import { createMutation } from '~/graphql/createMutation';
import { RequestDismissMasterAccountLinkErrorDocument } from './RequestDismissMasterAccountLinkError.generated';

export const requestDismissMasterAccountLinkError = createMutation(
  () => RequestDismissMasterAccountLinkErrorDocument,
);
