import { handleMutationError } from '~/graphql/handleMutationError';
import { requestDismissMasterAccountLinkError } from '~/mutations/accounts/requestDismissMasterAccountLinkError';

/** Puts a connection's warning away. Nobody waits for the answer, but a failure is told. */
export const dismissLinkError = (masterAccountNodeId: string, disableAccounts: boolean): void =>
  void requestDismissMasterAccountLinkError({ masterAccountNodeId, disableAccounts }).catch(
    handleMutationError,
  );
