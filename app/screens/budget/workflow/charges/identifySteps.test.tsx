import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import * as steps from './identifySteps';

const row = {
  __typename: 'Subscription',
  id: 'charge',
  amount: 9000,
  frequency: 4,
  nextCharge: { __typename: 'SubscriptionCharge', chargeAmount: 9000 },
};
const viewer = {
  __typename: 'User',
  id: 'me',
  subscriptions: {
    __typename: 'SubscriptionConnection',
    edges: [{ __typename: 'SubscriptionEdge', node: row }],
  },
};

test.each(Object.entries(steps))(
  '%s counts a third of what is billed each quarter',
  async (_, Step) => {
    await renderScreen(() => <Step onContinue={() => {}} />, {
      route: Route.Budget_WorkflowIdentifyBills,
      api: {
        BudgetWorkflowBills: { viewer: { ...viewer, billPayments: [] } },
        BudgetWorkflowUtilities: { viewer },
        BudgetWorkflowSubscriptions: { viewer },
      },
    });
    expect(await screen.findByText('$30.00/month billed quarterly')).toBeTruthy();
  },
);
