import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FeeRefundNavigator } from './FeeRefundNavigator';

jest.mock('~/navigation/helpers/closeAppModal');

const fee = (id: string) => ({
  __typename: 'TransactionEdge',
  node: {
    __typename: 'Transaction',
    id,
    amount: 3500,
    date: '2027-01-12',
    account: { __typename: 'Account', id: 'checking', number: '1234' },
  },
});

const open = (...fees: string[]) =>
  renderScreen(FeeRefundNavigator, {
    route: Route.AppModal_FeeRefunds,
    params: { institutionId: 'bank' },
    api: {
      FeeRefundNavigator: {
        viewer: {
          __typename: 'User',
          id: 'me',
          refundableTransactions: {
            __typename: 'TransactionConnection',
            edges: fees.map(fee),
          },
        },
      },
    },
  });
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test.each([
  [['one'], /\$35 on January 12 on my account ending in 1234 and was hoping .* get it waived/],
  [['one', 'other'], /\$35 on January 12 and a few others and was hoping .* get them waived/],
])('the words for the bank speak of as many fees as there are: %j', async (fees, words) => {
  await open(...fees);
  await press('Get Started');
  expect(await screen.findByText(words)).toBeTruthy();
});

test('an answer that could not be saved is asked for again', async () => {
  const { service } = await open('one', 'other');
  await press('Get Started');
  await press('Done');
  service.answer({ MarkFeesRefunded: new Error('down') });
  await press('Yes, I got a refund!');
  await screen.findByText('We couldn’t save your answer. Please try again.');
  expect(closeAppModal).not.toHaveBeenCalled();

  service.answer({
    MarkFeesRefunded: {
      markFeesRefunded: {
        __typename: 'MarkFeesRefundedPayload',
        feeRefundRequests: [],
        transactions: [],
      },
    },
  });
  await press('Yes, I got a refund!');
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1));
  expect(service.requestsOf('MarkFeesRefunded').at(-1)!.variables.input).toMatchObject({
    transactionNodeIds: ['one', 'other'],
    outcome: 'refunded',
  });
});
