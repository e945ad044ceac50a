/*
 * Buttons that clear single parts of the locally kept state. Most of them go through `andSay`,
 * which resets at once and then confirms with an alert. The dashboard differs: it first asks
 * whether to restart or log out, and both answers clear the cards before leaving.
 */
import { showAlert } from '~/navigation/helpers/showAlert';
import { restartApp } from '~/startup/restartApp';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { setUserCards } from '~/state/slices/dashboard/setUserCards';
import { setUserSwipeyCards } from '~/state/slices/dashboard/setUserSwipeyCards';
import { logOut } from '~/state/slices/session/logOut';
import { resetSpendingQuiz } from '~/state/slices/spendingQuiz/spendingQuizReducer';
import { dispatch } from '~/state/store/dispatch';
import { setLastReviewedTransactionId } from '~/state/stores/transactionReview/setLastReviewedTransactionId';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';

/**
 * Returns the press handler and does not run the reset itself, so nothing is cleared during
 * rendering. The result of `reset` is not awaited, so the alert opens right after the call. If
 * `reset` throws, no alert appears.
 */
const andSay = (reset: () => unknown, message: string) => () => {
  reset();
  void showAlert({ title: 'Done', message });
};

/**
 * Builds the handler for either button of the dashboard alert. Both card maps are emptied before
 * `leave` runs, because a restart or logout may end the current state. The result of `leave` is
 * returned to the alert button.
 */
const resetDashboardAnd = (leave: () => unknown) => () => {
  setUserCards({});
  setUserSwipeyCards({});
  return leave();
};

/**
 * Changes nothing by itself. The cards are cleared only when one of the two buttons is pressed.
 */
const askToResetDashboard = () =>
  void showAlert({
    title: 'Instant Insights and Customizable Dash will be reset',
    message: 'Would you like to restart or log out?',
    buttons: [
      { text: 'Restart', variant: 'primary', onPress: resetDashboardAnd(restartApp) },
      {
        text: 'Log Out',
        variant: 'secondary',
        shouldWait: false,
        onPress: resetDashboardAnd(logOut),
      },
    ],
  });

export const ClearState = () => (
  <DebugActions>
    <DebugActionButton
      label="Clear Dismissibles"
      onPress={andSay(resetDismissables, 'Dismissables have been cleared')}
    />
    <DebugActionButton
      label="Clear Last Reviewed Transaction"
      onPress={andSay(
        () => setLastReviewedTransactionId(null),
        'Last reviewed transaction has been cleared',
      )}
    />
    <DebugActionButton label="Reset Customizable Dashboard" onPress={askToResetDashboard} />
    <DebugActionButton
      label="Reset Spending Quiz"
      onPress={andSay(() => dispatch(resetSpendingQuiz()), 'Spending quiz has been reset')}
    />
  </DebugActions>
);
