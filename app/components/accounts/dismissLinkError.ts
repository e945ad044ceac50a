import { handleMutationError } from '~/graphql/handleMutationError';
import { requestDismissMasterAccountLinkError } from '~/mutations/accounts/requestDismissMasterAccountLinkError';

/**
 * Dismisses the warning of a bank connection. Callers need not wait, because a failure is shown to
 * the user.
 */
export const dismissLinkError = (masterAccountNodeId: string, disableAccounts: boolean): void =>
  void requestDismissMasterAccountLinkError({ masterAccountNodeId, disableAccounts }).catch(
    handleMutationError,
  );
