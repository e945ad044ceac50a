/*
 * Tests the fee refund flow from its first page to the saved outcome, against a fake API.
 * `toAnswer` builds the reply to the fee query, `open` renders the navigator with it, and `press`
 * moves through the pages by their button labels. Tests change later replies with `service.answer`
 * and read what was sent with `service.requestsOf`. The mock of `closeAppModal` is shared by the
 * tests, so those that count its calls after an earlier test has closed the modal clear it first.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { RefundDone } from '~/screens/feeRefunds/RefundDone';
import { renderScreen } from '~/testing/renderScreen';
import { withClearableCache } from '~/testing/withClearableCache';
import { FeeRefundNavigator } from './FeeRefundNavigator';

jest.mock('~/navigation/helpers/closeAppModal');

/**
 * Amounts are in cents and fall with the index: fee 0 is 3500 ($35) on January 12 from account
 * 1234, fee 1 is 2475 ($24.75) on January 11 from account 1235. Use at most three fees, because
 * index 3 would give the date `2027-01-9`, which lacks a leading zero.
 */
const fee = (id: string, index: number) => ({
  __typename: 'TransactionEdge',
  node: {
    __typename: 'Transaction',
    id,
    amount: 3500 - 1025 * index,
    date: `2027-01-${12 - index}`,
    account: {
      __typename: 'Account',
      id: `checking_${index}`,
      number: `${1234 + index}`,
      institution: { id: 'bank', short_name: 'Harbor', phone: '8005550100' },
    },
  },
});

/**
 * The ids become fees in the given order, since `map` also passes the index to `fee`. With no ids
 * the list of edges is empty, which stands for a user without refundable fees.
 */
const toAnswer = (...fees: string[]) => ({
  viewer: {
    __typename: 'User',
    id: 'me',
    refundableTransactions: { __typename: 'TransactionConnection', edges: fees.map(fee) },
  },
});
const open = (answer: object) =>
  renderScreen(FeeRefundNavigator, {
    route: Route.AppModal_FeeRefunds,
    params: { institutionId: 'bank' },
    api: { FeeRefundNavigator: answer },
  });
/**
 * `findByRole` waits for the button, so a press can directly follow one that opens another page.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

// Both rows name the first fee, $35 on January 12. A second fee adds “and a few others” and turns
// “it” into “them”.
test.each([
  [['one'], /\$35 on January 12 on my account ending in 1234 and was hoping .* get it waived/],
  [['one', 'other'], /\$35 on January 12 and a few others and was hoping .* get them waived/],
])(
  'the suggested text for the call to the bank fits the number of refundable fees (case %#)',
  async (fees, words) => {
    await open(toAnswer(...fees));
    await press('Get Started');
    expect(await screen.findByText(words)).toBeTruthy();
  },
);

test('each fee shows its date and amount, and a button calls the bank', async () => {
  await open(toAnswer('one', 'other'));
  await press('Get Started');
  // Waiting for one text of the second fee is enough; the other texts are on the page by then and
  // can be read at once.
  await screen.findByText('$24.75');
  expect(screen.getByText('January 11')).toBeTruthy();
  expect(screen.getByText('Account ending in •••1235')).toBeTruthy();
  await press('Call Harbor');
  // Compares the whole list, so a second call to the bank would fail the test too.
  await waitFor(() =>
    expect(externalLinks.calls.map(({ args }) => args[0])).toEqual(['tel:8005550100']),
  );
});

test('if the user’s answer about a fee refund can’t be saved, the user can answer again', async () => {
  const { service } = await open(toAnswer('one', 'other'));
  await press('Get Started');
  await press('Done');
  service.answer({ MarkFeesRefunded: new Error('down') });
  await press('Yes, I got a refund!');
  await screen.findByText('We couldn’t save your answer. Please try again.');
  // The flow must stay open after the failure, or the user would have no page on which to answer
  // again.
  expect(closeAppModal).not.toHaveBeenCalled();

  service.answer({ MarkFeesRefunded: {} });
  await press('No, they did not refund me');
  await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1));
  // The failed request counts as well, so two are expected, in the order of the presses, and both
  // name both fees.
  expect(
    service.requestsOf('MarkFeesRefunded').map(({ variables }) => variables.input),
  ).toMatchObject(
    ['refunded', 'no_refund'].map((outcome) => ({
      transactionNodeIds: ['one', 'other'],
      outcome,
    })),
  );
});

test.each([
  ['No, they did not refund me', ['no_refund']],
  ['I didn’t call yet', []],
])(
  'the outcome of a fee refund is saved only if the user has called the bank: “%s”',
  async (answer, outcomes) => {
    // The previous test closed the modal, and that call would otherwise count towards the one
    // expected below.
    jest.mocked(closeAppModal).mockClear();
    const { service } = await open(toAnswer('one'));
    service.answer({ MarkFeesRefunded: {} });
    await press('Get Started');
    await press('Done');
    await press(answer);
    await waitFor(() => expect(closeAppModal).toHaveBeenCalledTimes(1));
    expect(
      service
        .requestsOf('MarkFeesRefunded')
        .map(({ variables }) => (variables.input as { outcome: string }).outcome),
    ).toEqual(outcomes);
  },
);

test('if the fees fail to load, the page says so instead of showing that there are none', async () => {
  const { service } = await open(new Error('down'));
  await screen.findByText('Your fees didn’t load');
  // The new reply has to be in place before the press, because “Try again” sends the query again.
  service.answer({ FeeRefundNavigator: toAnswer('one') });
  await press('Try again');
  expect(await screen.findByText('Get a fee refund')).toBeTruthy();
});

test('a bank without a phone number has no call button, and a user without fees sees “All done!”', async () => {
  const answer = toAnswer('one');
  // Changing the answer in place affects no other test, since `toAnswer` builds new objects on
  // each call.
  Object.assign(answer.viewer.refundableTransactions.edges[0]!.node.account.institution, {
    phone: null,
  });
  const { unmount } = await open(answer);
  await press('Get Started');
  // Without this wait, the missing button could just mean that the page is not there yet.
  await screen.findByText('What to say?');
  expect(screen.queryByRole('button', { name: /^Call/ })).toBeNull();
  // Removes the first flow, so that the queries below can find only the second one.
  await unmount();
  jest.mocked(closeAppModal).mockClear();
  await open(toAnswer());
  await screen.findByText('All done!');
  await press('Go back');
  expect(closeAppModal).toHaveBeenCalledTimes(1);
});

// Renders the last page alone, with a cache that the test can empty. The list of fees then changes
// between two tries, which the full flow gives no handle for.
test('a second try to save a refund’s outcome sends the same fees, even if the list is empty by then', async () => {
  const onSuccess = jest.fn();
  const { Screen, clearCache } = withClearableCache(
    <RefundDone institutionId="bank" onSuccess={onSuccess} />,
  );
  const { service } = await renderScreen(Screen, {
    route: Route.FeeRefund_Done,
    api: { FeeRefundNavigator: toAnswer('one', 'other'), MarkFeesRefunded: new Error('down') },
  });
  // The fees must have been requested before the first answer, as their ids go into the request.
  await waitFor(() => expect(service.requestsOf('FeeRefundNavigator')).toHaveLength(1));
  await press('Yes, I got a refund!');
  await waitFor(() => expect(service.requestsOf('MarkFeesRefunded')).toHaveLength(1));
  // From here on the fee list is empty and saving works, but nothing changes on the page until the
  // cache is cleared and the query runs a second time.
  service.answer({ FeeRefundNavigator: toAnswer(), MarkFeesRefunded: {} });
  await clearCache();
  await waitFor(() => expect(service.requestsOf('FeeRefundNavigator')).toHaveLength(2));
  await press('Yes, I got a refund!');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  const [first, second] = service.requestsOf('MarkFeesRefunded');
  expect(first?.variables.input).toMatchObject({ transactionNodeIds: ['one', 'other'] });
  // Compares all variables, not just the ids, so the second try must repeat the first one exactly.
  expect(second?.variables).toEqual(first?.variables);
});
