/*
 * Tests the two ways to assign a transaction to a recurring charge: through the screen for
 * subscriptions and bills, and through the sheet for paychecks. Both render with a faked API, then
 * check the toast, the callbacks and the variables of the request. The first test covers the
 * detour through the bill form, the second a failure followed by a successful retry.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ManualBillCreateParams } from '../add/ManualBillParams';
import { AssignTransactionToPayrollSubscriptionSheet } from './AssignTransactionToPayrollSubscriptionSheet';
import { AssignTransactionToSubscriptionScreen } from './AssignTransactionToSubscriptionScreen';

jest.mock('./SubscriptionsList', () => ({
  SubscriptionsList: ({ header }: { header: object }) => header,
}));

test('after “Add a new bill”, the user can still assign the transaction to an existing charge', async () => {
  const [onAssigned, onRequestClose] = [jest.fn(), jest.fn()];
  const { opened, service } = await renderScreen(
    () => (
      <AssignTransactionToSubscriptionScreen
        transactionId="t1"
        onAssigned={onAssigned}
        onRequestClose={onRequestClose}
      />
    ),
    {
      route: Route.AppModal_AssignTransactionToSubscription,
      api: {
        AttachTransactionsToSubscription: {
          attachTransactionsToSubscription: { __typename: 'Payload', transactions: [] },
        },
      },
    },
  );
  await fireEvent.press(screen.getByText('Add a new bill'));
  await waitFor(() => expect(opened).toHaveLength(1));
  // The bill modal is not rendered here. The test takes the callback out of the modal's parameters
  // and calls it as the form would when the user picks an existing charge.
  const { onSelectExisting } = opened[0]!.params as ManualBillCreateParams;
  await act(async () =>
    onSelectExisting!({ id: 'netflix', custom_name: 'Netflix', service: null }),
  );
  // Success runs both callbacks of the screen once: onAssigned, then onRequestClose.
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(onAssigned).toHaveBeenCalledTimes(1);
  await screen.findByText('Successfully assigned transaction to Netflix');
  expect(service.requestsOf('AttachTransactionsToSubscription')[0]?.variables).toMatchObject({
    input: { transactionNodeIds: ['t1'], subscriptionNodeId: 'netflix' },
  });
});

test('if assigning a deposit to a paycheck fails, the user can try again', async () => {
  const onRequestClose = jest.fn();
  // Amounts are negative cents, as for income. The sheet drops the sign, so -99_900 must appear as
  // $999.00.
  const paycheck = (id: string, amount: number, frequency: number) => ({
    node: { id, custom_name: `Pay of ${id}`, amount, frequency },
  });
  const name = 'AttachTransactionsToSubscription';
  const { service } = await renderScreen(
    () => (
      <AssignTransactionToPayrollSubscriptionSheet
        transactionId="t1"
        onRequestClose={onRequestClose}
      />
    ),
    {
      route: Route.AppModal_AssignTransactionToSubscription,
      api: {
        AssignTransactionToPayrollSubscriptionSheet: {
          viewer: {
            payrollSubscriptions: {
              edges: [paycheck('ann', -210_050, 26), paycheck('bob', -99_900, 12)],
            },
          },
        },
        [name]: new Error('Not now'),
      },
    },
  );
  await screen.findByText('Pay of ann');
  for (const text of ['$2,100.50', '$999.00']) screen.getByText(text);
  await fireEvent.press(screen.getByText('Pay of bob'));
  await screen.findByText('Error Assigning to Pay of bob');
  // A failed request must leave the sheet open, or the retry below would have nothing to press.
  expect(onRequestClose).not.toHaveBeenCalled();
  // An unsettled promise keeps the second request running, which gives the test time to look at
  // the spinner.
  const answer = Promise.withResolvers<object>();
  service.answer({ [name]: () => answer.promise });
  await fireEvent.press(screen.getByText('Pay of bob'));
  // Finds the logos and the spinner in the order they are rendered. "Loading" after Bob's logo
  // shows that the spinner is in Bob's row; in Ann's row it would come second.
  const marked = await screen.findAllByLabelText(/^Loading$|^Pay of \w+ logo$/);
  expect(marked.map(({ props }) => props['accessibilityLabel'])).toEqual([
    'Pay of ann logo',
    'Pay of bob logo',
    'Loading',
  ]);
  await act(async () => answer.resolve({}));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // Index 1 is the retry, as index 0 is the request that failed.
  expect(service.requestsOf(name)[1]?.variables).toMatchObject({
    input: { transactionNodeIds: ['t1'], subscriptionNodeId: 'bob' },
  });
});
