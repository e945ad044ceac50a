/*
 * Asks for confirmation, then deletes a rule on the service, lets the caller leave the screen and
 * shows a toast. A failed request raises an alert and ends the sequence there.
 */
import { Toast } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { destroyTransactionRule } from '~/mutations/transactionRules/destroyTransactionRule';
import { showAlert } from '~/navigation/helpers/showAlert';

export function askToDeleteRule(id: string, onRemove: () => unknown): void {
  const remove = async (): Promise<void> => {
    try {
      const { data } = await destroyTransactionRule({ id });
      // Without data the deletion is not confirmed, so neither `onRemove` nor the toast follows.
      if (!data) return;
    } catch (error) {
      handleMutationError(error, {
        alertTitle: 'Unable to delete rule',
        alertMessage: 'We couldn’t delete your rule. Please try again.',
      });
      return;
    }
    // Stays outside the `try`, so an error in `onRemove` is not reported as a failed deletion.
    await onRemove();
    Toast.show({ variant: 'success', description: 'Your rule was deleted.' });
  };
  void showAlert({
    title: 'Delete this rule?',
    message: 'Its changes to your transactions will be undone. Edits you made yourself will stay.',
    buttons: [
      { text: 'Yes, delete rule', variant: 'warning', onPress: remove },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });
}
