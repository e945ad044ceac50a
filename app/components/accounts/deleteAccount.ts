/*
 * Asks for confirmation, deletes the account and then goes to the main screen of the home stack.
 * The function returns at once, before the user has answered.
 */
import { handleMutationError } from '~/graphql/handleMutationError';
import { deleteManualAccount } from '~/mutations/accounts/deleteManualAccount';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

/** Deletes a manual account after the user has confirmed. */
export function deleteAccount(accountNodeId: string): void {
  const remove = async (): Promise<void> => {
    try {
      await deleteManualAccount({ accountNodeId });
    } catch (error) {
      // Returning after the error skips the navigation, so the user is not sent home as if the
      // account were gone.
      handleMutationError(error);
      return;
    }
    await navigateHomeStack(Route.HomeStack_Main);
  };
  void showAlert({
    title: 'Delete account?',
    message: 'Are you sure you want to delete this account?',
    buttons: [
      { text: 'Delete', variant: 'warning', onPress: remove },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });
}
