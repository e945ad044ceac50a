import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ManualBillCreateParams } from '../add/ManualBillParams';
import { AssignTransactionToSubscriptionScreen } from './AssignTransactionToSubscriptionScreen';

jest.mock('./SubscriptionsList', () => ({
  SubscriptionsList: ({ header }: { header: object }) => header,
}));

test('a charge that is brought back instead of a new one gets the transaction', async () => {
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
  const { onBringBack } = opened[0]!.params as ManualBillCreateParams;
  await act(async () => onBringBack!({ id: 'netflix', custom_name: 'Netflix', service: null }));
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(onAssigned).toHaveBeenCalledTimes(1);
  expect(service.requestsOf('AttachTransactionsToSubscription')[0]?.variables).toMatchObject({
    input: { transactionNodeIds: ['t1'], subscriptionNodeId: 'netflix' },
  });
});
