/*
 * Runs the four charge steps against the same two charges and checks the monthly prices, the total
 * and the button text before and after one press. The amounts are in cents: 9000 four times a year
 * is $30.00 a month, and 12,000 once a year is $10.00.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import {
  BudgetWorkflowIdentifyBills,
  BudgetWorkflowIdentifyOther,
  BudgetWorkflowIdentifySubscriptions,
  BudgetWorkflowIdentifyUtils,
} from './identifySteps';

const charge = (id: string, frequency: number, amount: number, chargeAmountFluctuates = false) => ({
  node: {
    id,
    custom_name: id,
    amount,
    frequency,
    nextCharge: { chargeAmount: amount, chargeAmountFluctuates },
  },
});
const viewer = {
  subscriptions: { edges: [charge('Water', 4, 9000, true), charge('Club', 1, 12_000)] },
};

// Bills and utilities start ticked, so the total begins at $30 + $10 = $40 and pressing "Club"
// lowers it to $30. The other two steps start unticked, so the same press raises it from $0 to
// $10.
test.each([
  ['1 Bill', BudgetWorkflowIdentifyBills, '$40.00 per month', '$30.00 per month'],
  ['1 Utility', BudgetWorkflowIdentifyUtils, '~$40.00 per month', '~$30.00 per month'],
  ['1 Subscription', BudgetWorkflowIdentifySubscriptions, '$0 per month', '$10.00 per month'],
  ['1 Recurring Expense', BudgetWorkflowIdentifyOther, '$0 per month', '$10.00 per month'],
])(
  'with %s selected, the budget setup shows quarterly and yearly prices as monthly amounts',
  async (counted, Step, before, after) => {
    await renderScreen(() => <Step onContinue={() => {}} />, {
      route: Route.Budget_WorkflowIdentifyBills,
      api: {
        BudgetWorkflowBills: { viewer: { ...viewer, billPayments: [] } },
        BudgetWorkflowUtilities: { viewer },
        BudgetWorkflowSubscriptions: { viewer },
      },
    });
    const about = before.startsWith('~') ? '~' : '';
    // Waits for the rows to load; the queries after it are synchronous and rely on that.
    await screen.findByText(`${about}$30.00/month billed quarterly`);
    screen.getByText('$10.00/month billed annually');
    screen.getByText(before);
    await fireEvent.press(screen.getByText('Club'));
    screen.getByText(after);
    screen.getByText(`Continue with ${counted}`);
  },
);
