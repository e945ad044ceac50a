/*
 * Starts the update flow for one connection and turns its outcome into callbacks for the caller
 * and messages for the user. The purpose decides how a failure is shown: a reconnect has its own
 * short handling, and other purposes go through the shared error handler first. The relink button
 * of that handler calls the same function with the same arguments, so a retry reports to the same
 * callbacks.
 */
import { trackAccountLifecycleEvent } from '~/analytics/trackAccountLifecycleEvent';
import { Toast } from '~/component-library';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { buildPlaidLinkMetadata } from './buildPlaidLinkMetadata';
import type { UpdateMasterAccountOptions } from './ConnectAccountOptions';
import { handleCommonLinkErrors } from './handleCommonLinkErrors';
import type { LinkFailure, PlaidLinkFlows } from './linkTypes';
import { showLinkError } from './showLinkError';
import type { UseConnectAccount_MasterAccountFragment as MasterAccount } from './UseConnectAccount.generated';

const RECONNECT_FAILED =
  "Sorry, we're currently unable to re-connect this account. Please try again later.";
const UPDATE_FAILED =
  "Sorry, we're currently unable to update this account. Please try again later.";

/** Opens the bank's sign-in window to update or repair an existing connection. */
export function updateMasterAccount(
  createUpdateLink: PlaidLinkFlows['createUpdateLink'],
  masterAccount: MasterAccount,
  options: UpdateMasterAccountOptions,
): void {
  const { id, institution } = masterAccount;
  const { institutionConnectPurpose, onLoading, onSuccess, onError, onExit } = options;

  function handleReconnectFailure({ errorType, error }: LinkFailure): void {
    // The service can refuse a token because the connection already works again. For the user this
    // is a success, so a toast replaces the alert.
    const isRestored =
      errorType === 'graphql' && error.code === GraphQLErrorCode.ITEM_ACCESS_RESTORED;
    if (!isRestored) return showLinkError(RECONNECT_FAILED);
    trackAccountLifecycleEvent('Master Account Already Reconnected');
    Toast.show({
      variant: 'success',
      description: `The connection to ${institution.name} has been restored.`,
    });
    // The caller has already received `onError` for the same failure, because it is called before
    // the purposes are told apart.
    onSuccess?.({ masterAccountId: id });
  }

  function handleUpdateFailure(failure: LinkFailure): void {
    const { errorHandled } = handleCommonLinkErrors(failure, {
      eventTrackingContext: { institutionConnectPurpose },
      errorConfig: {
        plaid: {
          // Prefers the bank's own wording. An empty message also falls back to the general one.
          getAlertProps: ({ displayMessage }) => ({ message: displayMessage || RECONNECT_FAILED }),
        },
        graphql: {
          RELINK_REQUIRED_ERROR: {
            onLinkAgainPress: () => updateMasterAccount(createUpdateLink, masterAccount, options),
          },
        },
      },
    });
    // Avoids a second alert when the shared handler has already dealt with the failure.
    if (!errorHandled) showLinkError(UPDATE_FAILED);
  }

  void createUpdateLink({
    masterAccount,
    institutionConnectPurpose,
    linkMetadata: buildPlaidLinkMetadata({
      institution,
      institutionConnectPurpose,
      isNewLink: false,
    }),
    onStart: () => onLoading?.(true),
    onSuccess: () => {
      onLoading?.(false);
      onSuccess?.({ masterAccountId: id });
    },
    // `onExit` can follow an error, so the caller may be told twice that loading has ended and
    // must tolerate the repetition.
    onError: (failure) => {
      onError?.(failure);
      onLoading?.(false);
      if (institutionConnectPurpose === 'reconnect') handleReconnectFailure(failure);
      else handleUpdateFailure(failure);
    },
    onExit: (exit) => {
      onLoading?.(false);
      onExit?.(exit);
    },
  });
}
