/*
 * Asks the user to confirm, then closes the savings plan and reports the outcome in a toast.
 * Nothing is sent until the warning button is pressed.
 */
import { reportFailedClosure } from '~/components/goals/reportFailedClosure';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { closeSavingsPlan } from '~/mutations/savingsAccount/closeSavingsPlan';
import { showAlert } from '~/navigation/helpers/showAlert';

async function closeAccount(savingsPlanNodeId: string): Promise<void> {
  // The request is awaited inside the `try`, so a rejected mutation reaches `reportFailedClosure`
  // and does not escape through the button's handler.
  try {
    const answer = (await closeSavingsPlan({ savingsPlanNodeId })).data?.closeSavingsPlan;
    if (!answer) return;
    // A plan that is still `isClosing` is waiting for a transfer, so the user must not be told
    // that it is already closed.
    showGoalsToast({
      variant: 'success',
      description: answer.savingsPlan?.isClosing
        ? 'Your account will close once its last transfer has settled.'
        : 'Your account has been closed.',
    });
  } catch (error) {
    reportFailedClosure(
      error,
      'Sorry! We ran into an error closing your account. Please try again.',
    );
  }
}

export const askToCloseAccount = (savingsPlanNodeId: string): void =>
  void showAlert({
    title: 'Are you sure you want to close your account?',
    message:
      'Your full balance will be returned to the account that funded it, and you’ll stop earning interest.',
    buttons: [
      {
        text: 'Yes, Close Account',
        variant: 'warning',
        onPress: () => closeAccount(savingsPlanNodeId),
      },
      { text: 'No, Keep Saving', variant: 'secondary' },
    ],
  });
