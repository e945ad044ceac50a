/*
 * Tests the bill search and the form it leads to, rendered against canned API answers. The
 * `search` helper mounts the search step with shared mock callbacks, types a name and waits for
 * results, so each test starts from a filled list. The tests then press a row and check which
 * callback ran, with which arguments, and which mutation was sent. The last test mounts the whole
 * navigator instead, to follow a new bill from the search to the saved mutation.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { ManualBillCreateNavigator } from '~/navigation/navigators/recurring/ManualBillCreateNavigator';
import { renderScreen } from '~/testing/renderScreen';
import { ManualBillSearch } from './ManualBillSearch';

// Removes the success toasts that a test leaves behind, so that their text cannot be found by the
// next test. The `act` call lets the resulting state updates finish.
afterEach(() => act(() => Toast.dismissAll()));

/**
 * Builds a connection with a single charge. Each of the three charge lists gets a different id, so
 * an assertion on the id also proves which list the pressed row came from.
 */
const charge = (id: string, custom_name: string) => ({ edges: [{ node: { id, custom_name } }] });
/**
 * These mocks are shared by all tests that call `search`, which is why their recorded calls are
 * cleared before each test.
 */
const flow = {
  navigateToAttachTransactions: jest.fn(),
  navigateToManualBillForm: jest.fn(),
  onRequestClose: jest.fn(),
  onSelectExisting: jest.fn(),
};

/**
 * Both mutations fail by default, so a test that needs a success has to call `service.answer`
 * first. `props` comes after `flow` in the JSX and can therefore override the callbacks too.
 */
const search = async (props: object = {}) => {
  const view = await renderScreen(() => <ManualBillSearch {...flow} {...props} />, {
    route: Route.AppModal_AddBillOptions,
    api: {
      ManualBillSearch: {
        viewer: {
          allServices: { edges: [{ node: { id: 'service', _id: '5', name: 'Gym One' } }] },
          activeSubscriptions: charge('listed', 'Gym of now'),
          inactiveSubscriptions: charge('inactive', 'Gym of old'),
          hiddenSubscriptions: charge('hidden', 'Gym unseen'),
        },
      },
      MarkSubscriptionActive: new Error('Not now'),
      UnhideSubscription: new Error('Not now'),
    },
  });
  // The spaces around the name check the trimming: the custom row must read “Gym”, without them.
  await fireEvent.changeText(screen.getByPlaceholderText('Search by name'), ' Gym ');
  await screen.findByText('Gym One');
  return view;
};

beforeEach(() => jest.clearAllMocks());

// The last column holds the input fields expected besides the id. Marking a charge active sends
// the id alone, while unhiding also sends a service type and clears the custom one.
test.each([
  ['Gym of old', 'MarkSubscriptionActive', 'inactive', {}],
  [
    'Gym unseen',
    'UnhideSubscription',
    'hidden',
    { service_type: 'subscription', custom_service_type: null },
  ],
])(
  'choosing the inactive or removed charge "%s" in the search puts it back on the list',
  async (name, operation, subscriptionId, type) => {
    const { opened, service } = await search();
    await fireEvent.press(screen.getByText(name));
    // The error alert is recorded in `opened` like any other screen, so its title and message can
    // be read from its params.
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]?.params).toMatchObject({ title: `Could not add ${name}`, message: 'Not now' });
    // After a failure the search must stay open, because the user presses the same row again
    // below.
    expect(flow.onRequestClose).not.toHaveBeenCalled();

    service.answer({ [operation]: {} });
    await fireEvent.press(screen.getByText(name));
    await screen.findByText(`${name} is back on your list.`);
    // Index 1 is the second request: index 0 was the attempt that failed.
    expect(service.requestsOf(operation)[1]?.variables['input']).toEqual({
      subscriptionId,
      ...type,
    });
    // One call over both attempts shows that only the successful one closed the search.
    expect(flow.onRequestClose).toHaveBeenCalledTimes(1);
    expect(flow.onSelectExisting).toHaveBeenCalledWith(
      expect.objectContaining({ id: subscriptionId }),
    );
  },
);

test.each([
  ['Gym One', { id: 'service', _id: '5', name: 'Gym One' }],
  ['Add “Gym”', { name: 'Gym' }],
])(
  'choosing "%s" in the bill search opens the list of past transactions, unless it is disabled',
  async (label, service) => {
    // `showAttachTransactionsScreen` is left out here, so its default of true applies and
    // `promptOnSkip` is passed along.
    const { unmount } = await search({ promptOnSkip: true });
    await fireEvent.press(screen.getByText(label));
    expect(flow.navigateToAttachTransactions).toHaveBeenCalledWith({
      service: expect.objectContaining(service),
      promptOnSkip: true,
    });
    // Removes the first screen before the second is rendered with the transactions step turned
    // off, where the same row must lead straight to the form.
    await unmount();
    await search({ showAttachTransactionsScreen: false });
    await fireEvent.press(screen.getByText(label));
    expect(flow.navigateToManualBillForm).toHaveBeenCalledWith({
      service: expect.objectContaining(service),
    });
  },
);

test('choosing a charge that is already on the list selects it instead of adding a new one', async () => {
  await search();
  await fireEvent.press(screen.getByText('Gym of now'));
  expect(flow.onRequestClose).toHaveBeenCalledTimes(1);
  expect(flow.onSelectExisting).toHaveBeenCalledWith(expect.objectContaining({ id: 'listed' }));
  // “Gym” is only part of the name “Gym of now”, so it does not count as known and the custom row
  // stays.
  expect(screen.getByText('Add “Gym”')).toBeOnTheScreen();
  // Now the whole name matches, apart from its capitals, so the custom row must disappear. The
  // canned answer is the same for every query, so the charge is still among the results.
  await fireEvent.changeText(screen.getByPlaceholderText('Search by name'), 'gym of now');
  await waitFor(() => expect(screen.queryByText(/^Add “/)).toBeNull());
});

test('a bill that is created for a transaction is saved with that transaction', async () => {
  // With no charges at all nothing can match the query, so the custom row is offered for the
  // initial value without any typing.
  const none = { edges: [] };
  const { opened, service } = await renderScreen(ManualBillCreateNavigator, {
    route: Route.AppModal_ManualBillCreate,
    params: {
      initialValue: 'Gym',
      showAttachTransactionsScreen: false,
      assignToTransaction: 'transaction_1',
    },
    api: {
      ManualBillSearch: {
        viewer: {
          allServices: none,
          activeSubscriptions: none,
          inactiveSubscriptions: none,
          hiddenSubscriptions: none,
        },
      },
    },
  });
  await fireEvent.press(await screen.findByText('Add “Gym”'));
  await fireEvent.changeText(await screen.findByPlaceholderText('$0'), '$45');
  await fireEvent.press(screen.getByText('Next bill due'));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Calendar }]));
  // The calendar is only recorded, not operated. The test takes `onChange` from its params and
  // calls it as the calendar would, with an ISO day far enough ahead to pass the minimum date.
  const { onChange } = opened[0]!.params as { onChange: (day: string) => void };
  await act(async () => onChange('2099-03-31'));
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(service.requestsOf('AddManualSubscription')).toHaveLength(1));
  // The amount is sent in cents, so the typed $45 becomes 4500.
  expect(service.requestsOf('AddManualSubscription')[0]?.variables.input).toMatchObject({
    service_name: 'Gym',
    amount: 4500,
    transactionNodeIds: ['transaction_1'],
  });
});
