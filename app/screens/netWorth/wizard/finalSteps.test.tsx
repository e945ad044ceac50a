/*
 * Tests the home wizard's steps by rendering them with fake API answers, pressing their buttons
 * and checking three things: the navigation callbacks, the requests sent and the mortgage store.
 * The store is a module-level singleton that outlives a test, so tests either reset it or set the
 * fields they depend on. `opened` collects the screens and modals that a step opens, and `service`
 * allows answers to be replaced between two presses. Steps that affect each other through the
 * store are rendered side by side.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import {
  resetPropertyMortgageState,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { renderScreen } from '~/testing/renderScreen';
import { logger } from '~/utilities/logger/logger';
import { ExitPropertyMortgageModal } from './ExitPropertyMortgageModal';
import { AddHomeValue, Complete, HomeEstimate } from './finalSteps';
import { AddInterestRate, PlaidLinkMortgage, SelectMortgage } from './mortgageSteps';
import { HomeIntro, HomeValueTrackingPrompt, MortgageInquery } from './questionSteps';

jest.mock('~/navigation/helpers/navigate');

/**
 * A mortgage linked through Plaid, created the given number of minutes ago. The id doubles as name
 * and account id, so a test can find it by one word on screen, in the store and in a request.
 */
const linkedMortgage = (id: string, minutes: number) => ({
  __typename: 'LoanAccountNetWorthDebt',
  id: `debt_${id}`,
  name: id,
  type: 'mortgage',
  source: 'plaid',
  balanceCents: 1,
  includeInNetWorth: true,
  apr: null,
  accountNodeId: id,
  creditAccountUid: null,
  institution: null,
  originalAmountCents: null,
  account: {
    __typename: 'Account',
    id,
    source: 'plaid',
    customType: 'mortgage',
    created_at: DateTime.now().minus({ minutes }).toISO(),
  },
});

/**
 * Wraps debts in the shape of the `GetNetWorthDebts` response. Without arguments it is a user with
 * no debts.
 */
const debts = (...list: object[]) => ({
  viewer: { __typename: 'User', id: 'u', netWorth: { __typename: 'NetWorth', debts: list } },
});

// Undoes the spy on `logger.error`, so that later tests log as usual.
afterEach(() => jest.restoreAllMocks());

test('if saving a new home fails, the form stays open, and the next try sends the same request', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation(() => {});
  resetPropertyMortgageState();
  // The amounts are text as a user may leave it, with a trailing point or a single decimal. The
  // request must still carry exact cents: '$150,000.' becomes 15000000 and '$250,000.5' becomes
  // 25000050. `linkedNewMortgage` is set but no mortgage is chosen, so the step has to find the
  // linked one among the debts.
  usePropertyMortgageStore.setState({
    name: 'Larkspur',
    startDate: '06/15/2018',
    loanAmount: '$200,000',
    remainingBalance: '$150,000.',
    interestRate: '',
    purchasePrice: '$240,000',
    currentPrice: '$250,000.5',
    linkedNewMortgage: true,
  });
  const navigateToComplete = jest.fn();
  // The newest mortgage comes last in the list, so taking the first entry would choose 'old' and
  // fail the test.
  const { service, opened } = await renderScreen(
    () => <AddHomeValue navigateToComplete={navigateToComplete} />,
    {
      route: Route.Grow_AddPropertyMortgage_AddHomeValue,
      api: {
        GetNetWorthDebts: debts(
          linkedMortgage('old', 16),
          linkedMortgage('earlier', 14),
          linkedMortgage('newest', 2),
        ),
        AssetsToAskAbout: { viewer: { netWorth: { assetsToAskAbout: [] } } },
        // The home may have been saved despite this error. If the next try sends the same request,
        // the backend does not add the home twice.
        CreateManualAssetBackedDebt: Object.assign(new Error('Busy'), {
          name: 'INTERNAL_SERVER_ERROR',
        }),
      },
    },
  );

  await userEvent.press(screen.getByText('Continue'));
  // The failure has to be shown to the user and must not lead to the final step.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(navigateToComplete).not.toHaveBeenCalled();
  // What the user typed must not end up in the logs, not even through the failed request's
  // variables.
  expect(JSON.stringify(logged.mock.calls)).not.toContain('Larkspur');

  // The final step gets its two ids from here: the account id of the debt and the id of its first
  // asset.
  const debt = {
    __typename: 'AssetBackedLoanNetWorthDebt',
    id: 'd',
    type: 'mortgage',
    name: 'newest',
    accountNodeId: 'newest',
    assets: [{ __typename: 'LoanSecurity', id: 'home' }],
  };
  // The debts are now empty on purpose. A second search for the linked mortgage would find
  // nothing, so the next request can name 'newest' only if the first choice was kept.
  service.answer({
    GetNetWorthDebts: debts(),
    CreateManualAssetBackedDebt: {
      createManualAssetBackedDebt: { __typename: 'ManualDebtPayload', viewer: null, debt },
    },
  });
  await userEvent.press(screen.getByText('Continue'));
  await waitFor(() =>
    expect(navigateToComplete).toHaveBeenCalledWith({
      accountNodeId: 'newest',
      assetNodeId: 'home',
    }),
  );

  const [first, second] = service
    .requestsOf('CreateManualAssetBackedDebt')
    .map(({ variables }) => variables);
  expect(first).toMatchObject({
    input: {
      existingDebtId: 'newest',
      // Without an address, the value cannot be updated automatically.
      autoUpdate: false,
      startDate: '2018-06-15',
      currentBalanceCents: 15_000_000,
      currentAssetValueCents: 25_000_050,
    },
  });
  // Compares all variables and not just the input's main fields, because any difference would make
  // the second try a different request.
  expect(second).toEqual(first);
});

test('the value of a new home is updated automatically only if the user accepts the estimate', async () => {
  resetPropertyMortgageState();
  // The stored price of '$1' differs from the estimate on purpose, to show which of the two is
  // sent.
  usePropertyMortgageStore.setState({
    name: 'Larkspur',
    startDate: '06/15/2018',
    purchasePrice: '$240,000',
    currentPrice: '$1',
    address: { address_line_1: '12 Quince St', address_line_2: '', city: '', state: '', zip: '' },
  });
  const [navigateToComplete, navigateToAddHomeValue] = [jest.fn(), jest.fn()];
  // Both steps are on screen together because they share the store: the first accepts the
  // estimate, and the second gives up automatic tracking.
  const { service } = await renderScreen(
    () => (
      <>
        <HomeEstimate
          estimatedValue={25_000_000}
          {...{ navigateToComplete, navigateToAddHomeValue }}
        />
        <HomeValueTrackingPrompt navigateToAddAddress={jest.fn()} {...{ navigateToAddHomeValue }} />
      </>
    ),
    {
      route: Route.Grow_AddPropertyMortgage_AddHomeValue,
      api: { CreateAsset: { createAsset: { asset: { id: 'home' } } } },
    },
  );
  await userEvent.press(screen.getByText('Looks Good, Continue'));
  await waitFor(() => expect(navigateToComplete).toHaveBeenCalledWith({ assetNodeId: 'home' }));
  // The accepted estimate is sent and not the stored '$1'. The purchase price of '$240,000'
  // becomes 24000000 cents.
  expect(service.requestsOf('CreateAsset')[0]?.variables['input']).toMatchObject({
    currentValueCents: 25_000_000,
    originalValueCents: 24_000_000,
    autoUpdate: true,
  });
  await userEvent.press(screen.getByText('Enter Value Manually'));
  expect(navigateToAddHomeValue).toHaveBeenCalledTimes(1);
  // Choosing manual entry has to remove the address, because a home saved with one could still be
  // updated automatically.
  expect(usePropertyMortgageStore.getState().address).toBeNull();
});

/**
 * A function and not a constant, so that each check reads the store as it is at that moment.
 */
const state = () => usePropertyMortgageStore.getState();

test('a user who adds a home can choose a linked mortgage, or link one if there is none yet', async () => {
  resetPropertyMortgageState();
  const [navigateToSelectMortgage, navigateToPlaidLink] = [jest.fn(), jest.fn()];
  // No API answers are given, so the first search for debts fails and the error path is tested
  // first.
  const { opened, service } = await renderScreen(
    () => <AddInterestRate {...{ navigateToSelectMortgage, navigateToPlaidLink }} />,
    { route: Route.Grow_AddPropertyMortgage_AddInterestRate },
  );
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Interest Rate'), '5.25');
  const press = (text: string) => userEvent.press(screen.getByText(text));
  await press('Continue');
  await waitFor(() => expect(opened).toMatchObject([{ params: { title: 'Error' } }]));
  // The rate is stored although the search failed, so the user does not have to type it again.
  expect(state().interestRate).toBe('5.25');

  // A linked mortgage without a home is available, so the user is sent to choose it and not to
  // link another.
  service.answer({ GetNetWorthDebts: debts(linkedMortgage('old', 99)) });
  await press('Continue');
  await waitFor(() => expect(navigateToSelectMortgage).toHaveBeenCalledTimes(1));
  expect(navigateToPlaidLink).not.toHaveBeenCalled();
  // Spread over the linked mortgage, this changes its type and gives it a home. A mortgage that
  // already belongs to a home cannot be chosen for a new one, so the user is sent to link one
  // instead.
  const secured = { __typename: 'AssetBackedLoanNetWorthDebt', assets: [{ id: 'cabin' }] };
  service.answer({ GetNetWorthDebts: debts({ ...linkedMortgage('old', 99), ...secured }) });
  await press('Skip');
  await waitFor(() => expect(navigateToPlaidLink).toHaveBeenCalledTimes(1));
  // Skipping also clears the rate that was typed before.
  expect(state().interestRate).toBe('');
});

// One candidate is offered as a yes or no question, while several are listed by name. Each case
// gives the linked ids, the expected heading, the text to press and the id that must be stored.
test.each([
  [['oak'], 'Is this your mortgage?', 'Yes, it is', 'oak'],
  [['oak', 'elm'], 'Select your mortgage', 'elm', 'elm'],
])(
  'a linked mortgage can be selected as the mortgage of a new home (case %#)',
  async (ids, heading, text, chosen) => {
    resetPropertyMortgageState();
    // Starts with `linkedNewMortgage` true to prove that an explicit choice turns it off.
    usePropertyMortgageStore.setState({ linkedNewMortgage: true, remainingBalance: '$150,000' });
    const navigateToHomeIntro = jest.fn();
    await renderScreen(
      () => <SelectMortgage navigateToPlaidLink={jest.fn()} {...{ navigateToHomeIntro }} />,
      {
        route: Route.Grow_AddPropertyMortgage_SelectMortgage,
        api: { GetNetWorthDebts: debts(...ids.map((id) => linkedMortgage(id, 99))) },
      },
    );
    await screen.findByText(heading);
    // `getByText` throws if nothing matches, so this line is a check in itself: the balance typed
    // earlier helps the user recognise the mortgage.
    screen.getByText(/approximate balance of \$150,000/);
    await userEvent.press(screen.getByText(text));
    expect(navigateToHomeIntro).toHaveBeenCalledTimes(1);
    expect(state()).toMatchObject({ mortgageId: chosen, linkedNewMortgage: false });
  },
);

test('if linking a mortgage fails, the user can still add the home without a linked mortgage', async () => {
  // Both fields are filled so that the test can show that skipping clears them.
  usePropertyMortgageStore.setState({ mortgageId: 'oak', linkedNewMortgage: true });
  const navigateToHomeIntro = jest.fn();
  const { opened } = await renderScreen(() => <PlaidLinkMortgage {...{ navigateToHomeIntro }} />, {
    route: Route.Grow_AddPropertyMortgage_PlaidLinkMortgage,
    api: { CanLinkBankAccount: { viewer: { canLinkBankAccount: { allowed: true } } } },
  });
  await userEvent.press(screen.getByText(/^Connect mortgage/));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_ConnectAccount }]));
  // Plaid itself does not run here. The test takes the `onError` callback given to the modal and
  // calls it, inside `act` because it updates the step's state.
  await act(async () => (opened[0]!.params as { onError: () => void }).onError());
  await screen.findByText('We were unable to connect your mortgage via Plaid');
  await userEvent.press(screen.getByText('Skip for now'));
  expect(navigateToHomeIntro).toHaveBeenCalledTimes(1);
  // If either field stayed set, the home would be saved with a mortgage that the user decided to
  // skip.
  expect(state()).toMatchObject({ mortgageId: null, linkedNewMortgage: false });
});

test('a user who says that a new home has no mortgage is then asked for the purchase date', async () => {
  // `setState` merges, so fields that earlier tests left in the store stay. This test depends only
  // on these two.
  usePropertyMortgageStore.setState({ startDate: '06/15/2018', loanAmount: '$200,000' });
  const [toIntro, toDate, toPrice] = [jest.fn(), jest.fn(), jest.fn()];
  await renderScreen(
    () => (
      <>
        <MortgageInquery navigateToHomeIntro={toIntro} navigateToAddStartDate={jest.fn()} />
        <HomeIntro navigateToAddPurchaseDate={toDate} navigateToAddPurchasePrice={toPrice} />
      </>
    ),
    { route: Route.Grow_AddPropertyMortgage_MortgageInquery },
  );
  const goOn = () => userEvent.press(screen.getByText('Continue'));
  await goOn();
  // With a loan amount stored, the date is already known from the mortgage, so the intro skips to
  // the price.
  expect([toDate, toPrice].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await userEvent.press(screen.getByText('No, I don’t have a mortgage'));
  expect(toIntro).toHaveBeenCalledTimes(1);
  // Clearing the loan amount is what changes the intro's next step: the same button now leads to
  // the purchase date.
  expect(state().loanAmount).toBeNull();
  await goOn();
  expect(toDate).toHaveBeenCalledTimes(1);
  // The wizard asks for the date again although one is stored, so that a user who went back can
  // correct it.
  await act(async () => usePropertyMortgageStore.setState({ startDate: '06/15/2018' }));
  await goOn();
  expect(toDate).toHaveBeenCalledTimes(2);
});

test('the home wizard’s last step mentions a mortgage only if one was added', async () => {
  const props = { navigateBack: jest.fn(), navigateToNetWorth: jest.fn(async () => {}) };
  // Renders the last step with the given ids. The presence of `accountNodeId` is the only
  // difference between the two runs.
  const finish = (assetAccountIds: object) =>
    renderScreen(() => <Complete {...{ assetAccountIds, ...props }} />, {
      route: Route.Grow_AddPropertyMortgage_Complete,
    });
  const { unmount } = await finish({ assetNodeId: 'home' });
  screen.getByText('We’ve successfully added your home valuation to net worth.');
  // Removes the first result, so that the second check cannot meet what the first run rendered.
  await unmount();
  await finish({ assetNodeId: 'home', accountNodeId: 'loan' });
  screen.getByText('We’ve successfully added your mortgage and home valuation to net worth.');
});

test('the user’s input for a new home is deleted when the user leaves or finishes the form', async () => {
  usePropertyMortgageStore.setState({ name: 'Larkspur' });
  // `navigateToNetWorth` is async here to match its use in the step, which goes on to the home's
  // own screen afterwards.
  const [onExit, navigateToNetWorth] = [jest.fn(), jest.fn(async () => {})];
  const exit = await renderScreen(
    () => <ExitPropertyMortgageModal onRequestClose={jest.fn()} onExit={onExit} />,
    { route: Route.AppModal_GrowExitPropertyMortgage },
  );
  await userEvent.press(screen.getByText('Exit'));
  // Reads both results at once: the exit callback ran one time, and the stored name is gone.
  expect([onExit.mock.calls.length, state().name]).toEqual([1, null]);
  await exit.unmount();

  // Fills the name again, because the exit part has just cleared it and the last check would
  // otherwise pass without proving anything.
  usePropertyMortgageStore.setState({ name: 'Larkspur' });
  const ids = { assetNodeId: 'home', accountNodeId: 'loan' };
  const { unmount } = await renderScreen(
    () => <Complete assetAccountIds={ids} navigateBack={jest.fn()} {...{ navigateToNetWorth }} />,
    { route: Route.Grow_AddPropertyMortgage_Complete },
  );
  await userEvent.press(screen.getByText('Done'));
  expect(navigateToNetWorth).toHaveBeenCalledTimes(1);
  // Both ids are passed on along with the equity mode, so that the screen opens for the home and
  // its loan together.
  expect(navigateHomeStack).toHaveBeenLastCalledWith(Route.HomeStack_AssetBackedLoanScreen, {
    ...ids,
    mode: 'equity',
  });
  await unmount();
  // Checked only after unmounting, so the test requires the input to be gone by then but does not
  // fix whether pressing Done or leaving the step deletes it.
  expect(state().name).toBeNull();
});
