/*
 * Asks about past data in an alert, sends the request with the answer, and then tells the caller.
 * Both buttons hide the account and differ only in `deleteHistory`.
 */
import { getAppName } from '~/config/getAppName';
import { handleMutationError } from '~/graphql/handleMutationError';
import { requestDisableAccount } from '~/mutations/accounts/requestDisableAccount';
import { showAlert } from '~/navigation/helpers/showAlert';

interface Options {
  account: { id: string; name: string };
  /**
   * May return a promise, which `hide` awaits before it finishes.
   */
  onHidden: () => unknown;
}

/**
 * Hides an account after asking whether to hide its past transactions, too. Despite its name,
 * `deleteHistory` only hides them.
 */
export function hideAccount({ account, onHidden }: Options): void {
  const hide = async (deleteHistory: boolean): Promise<void> => {
    try {
      await requestDisableAccount({ accountId: account.id, deleteHistory });
    } catch (error) {
      handleMutationError(error);
      // Stops here, so `onHidden` runs only after a successful request.
      return;
    }
    // Stays outside the `try`, so an error from `onHidden` is not handled as a failed mutation.
    await onHidden();
  };
  void showAlert({
    title: 'Hide transactions?',
    message: `This action will hide future transactions from ${account.name} in ${getAppName()}. Do you also want to hide past data?`,
    canClose: true,
    buttons: [
      { text: 'No, show past data', variant: 'secondary', onPress: () => hide(false) },
      { text: 'Yes, hide past data', variant: 'primary', onPress: () => hide(true) },
    ],
  });
}
