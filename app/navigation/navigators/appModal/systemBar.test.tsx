/*
 * Checks that the button at the bottom of a sheet stays clear of the system bar. Each case takes a
 * sheet from `sheetScreens`, renders it under fixed safe-area insets and measures the room below
 * its button.
 */
import { screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Route } from '~/navigation/helpers/Route';
import { getRoomBelow } from '~/testing/getRoomBelow';
import { renderScreen } from '~/testing/renderScreen';
import type { ScreenComponent } from '../screenTypes';
import { sheetScreens } from './sheetScreens';

const INSETS = { top: 0, right: 0, bottom: 48, left: 0 };

const custom = { amount: 5000 };
/**
 * The two parts add up to the total: 5000 + 4000 = 9000 cents.
 */
const split = {
  openedWith: 'savingsTarget',
  totalAmountToAllocateCents: 9000,
  spendingBudgetCents: 5000,
  savingsTargetCents: 4000,
};

test.each([
  [Route.AppModal_BudgetWorkflowIncomeSelectionCustom, custom, 'Save'],
  [Route.AppModal_BudgetWorkflowBillSelectionCustom, custom, 'Save'],
  [Route.AppModal_Budget_Workflow_EditSavingsTargetModal, split, 'Set Amount'],
  [Route.AppModal_BillNegotiationFeedbackSurveySheet, {}, 'Submit Feedback'],
])(
  'the button of %s is above the system bar',
  async (route, params, name) => {
    const Sheet: ScreenComponent = sheetScreens.find((entry) => entry.route === route)!.component;
    await renderScreen(
      (page) => (
        <SafeAreaInsetsContext value={INSETS}>
          <Sheet {...page} />
        </SafeAreaInsetsContext>
      ),
      { route, params },
    );
    // Waits long, because a screen's code is compiled when the screen first opens.
    const button = await screen.findByRole('button', { name }, { timeout: 30_000 });
    // More room than 48 is fine, since a sheet may add padding of its own. With less, the bar
    // would cover part of the button.
    expect(getRoomBelow(button)).toBeGreaterThanOrEqual(INSETS.bottom);
  },
  60_000,
);
