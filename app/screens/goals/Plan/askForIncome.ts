/*
 * Gets a monthly income from the user before a flow goes on. An alert offers to add the income or
 * to continue without it, and the first option leads to the money selector, whose result is saved
 * before the flow proceeds. A failed save leaves the selector open, so the flow waits for another
 * try.
 */
import { handleMutationError } from '~/graphql/handleMutationError';
import { setFinancialGoalUserInfo } from '~/mutations/goals/setFinancialGoalUserInfo';
import { openClosableModal } from '~/navigation/helpers/openClosableModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { EDIT_MONTHLY_INCOME_TITLE, MONEY_SELECTOR_PROMPT } from './moneySelectorTexts';
import type { MonthlyAmounts } from './useFinancialInfo';

/** Opens a screen for the monthly income. It closes once the service has saved the new income. */
export function editIncome(amounts: MonthlyAmounts, onSaved: () => void): void {
  // The handler below uses this promise to close the screen. That works because the handler runs
  // only after a press, when the assignment is long done.
  const opening: Promise<() => Promise<void>> = openClosableModal(
    Route.AppModal_FinancialGoalsMoneySelector,
    {
      headerTitle: EDIT_MONTHLY_INCOME_TITLE,
      prompt: MONEY_SELECTOR_PROMPT,
      initialCents: amounts.monthlyIncomeCents,
      disableGoBack: true,
      // Returning the chain keeps the button's loader until the screen has closed. The error
      // handler is the second argument of then, so it sees failures of the save but not of closing
      // or onSaved. Since a handled failure can resolve the chain, the selector's default of going
      // back has to be off.
      onContinue: (monthlyIncomeCents) =>
        setFinancialGoalUserInfo({ ...amounts, monthlyIncomeCents }).then(
          () => opening.then((close) => close()).then(onSaved),
          handleMutationError,
        ),
    },
  );
}

/**
 * If the user picks the income screen and leaves it without saving, proceed is not called.
 */
export function askForIncome(amounts: MonthlyAmounts, proceed: () => void): void {
  void showAlert({
    title: 'No income detected',
    message:
      'We use this information to estimate what you can save each month in our goal calculator. You can self report your income or move on without our estimate.',
    buttons: [
      {
        text: 'Add Income',
        variant: 'primary',
        shouldWait: false,
        onPress: () => editIncome(amounts, proceed),
      },
      {
        text: 'Continue Without Income',
        variant: 'secondary',
        shouldWait: false,
        onPress: proceed,
      },
    ],
  });
}
