/*
 * Tests the bank picker in its two forms, a full-screen page and a sheet, from the list of banks
 * to what a choice opens. `openPage` and `openSheet` render them with scripted answers, `opened`
 * collects the screens that were opened, and `service` records requests and accepts new answers.
 * The bank's sign-in window and the browser are fakes, so tests can see whether they were used.
 * The fake window and the popular banks outlive a rendered screen, so both are reset before each
 * test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { usePopularInstitutions } from '~/components/linking/usePopularInstitutions';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { ConnectAccountNavigator } from '~/navigation/navigators/linking/ConnectAccountNavigator';
import { authBrowser } from '~/platform/authBrowser/authBrowser.fake';
import { bankLink, openBankLink } from '~/platform/bankLink/bankLink.fake';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { exitOnboarding } from '~/state/slices/onboarding/exitOnboarding';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { SelectBankSheetScreen } from '../SelectBankSheetScreen';
import { createSearchResponse, LINKING_API, type TestInstitution } from '../tests/linkingApi';

jest.mock('~/analytics/trackEvent');
jest.mock('~/navigation/helpers/closeAppModal');
jest.mock('~/component-library/accessibility/announceForAccessibility');

/**
 * Waits 30 ms of real time inside `act`, so that requests and renders started by a press can
 * finish before the next check.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 30)));

const HEALTHY = { id: 'i1', name: 'First Bank' };
/**
 * Marks bank `i1` as linked and asks for a warning about it. The first test sets only the linked
 * ID, and its bank opens without a question.
 */
const ASKING = { linkedInstitutionIds: ['i1'], asksAboutDuplicates: true };

const openPage = (api: ApiAnswers, more = {}) =>
  renderScreen(ConnectAccountNavigator, {
    route: Route.AppModal_ConnectAccount,
    params: { mode: 'selectBank', institutionConnectPurpose: 'transactions', ...more },
    api: { ...LINKING_API, ...api },
  });

/**
 * Renders the sheet directly, without a navigator, so `options` become its props instead of route
 * parameters.
 */
const openSheet = (api: ApiAnswers, options = {}) =>
  renderScreen(() => <SelectBankSheetScreen {...options} />, {
    route: Route.AppModal_SelectBankSheet,
    api: { ...LINKING_API, ...api },
  });

/**
 * Waits for the button before pressing it, because the list may still be loading, and lets the
 * results arrive so that callers can check them at once.
 */
async function press(name: string | RegExp): Promise<void> {
  await fireEvent.press(await screen.findByRole('button', { name }));
  await settle();
}

const isBankWindowOpen = () => openBankLink.onExit !== null;

beforeEach(() => {
  getStore();
  jest.clearAllMocks();
  bankLink.reset();
  // Popular banks kept from an earlier test would otherwise appear in the list of the next one.
  usePopularInstitutions.setState({ institutions: null });
});
afterEach(async () => {
  const metadata = { status: null, linkSessionId: 's', institution: null, requestId: 'r' };
  // Ends a sign-in window that the test left open. If there is none, the optional call does
  // nothing.
  await act(async () => openBankLink.onExit?.({ metadata }));
});

test('choosing a bank without problems opens its sign-in window and closes the bank picker', async () => {
  await openPage({ SelectBank: createSearchResponse([HEALTHY], { linkedInstitutionIds: ['i1'] }) });
  await press('Connect to First Bank');
  expect(isBankWindowOpen()).toBe(true);
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_ConnectAccount, expect.any(String));
  // The index counts from zero, and the reported ID is `ins_1`, not the `id` of `HEALTHY`, which
  // is `i1`.
  expect(trackEvent).toHaveBeenCalledWith('Connect Account User Selected Institution', {
    institution: 'First Bank',
    institutionId: 'ins_1',
    search_order_index: 0,
    alreadyLinked: true,
  });
});

test('the bank picker stays open until the bank’s sign-in window is ready', async () => {
  let answerToken: ((answer: object) => void) | undefined;
  await openPage({
    SelectBank: createSearchResponse([HEALTHY]),
    // Stores the function that answers the request, so that the test decides when the token
    // arrives.
    CreateNewLinkToken: () => new Promise((resolve) => (answerToken = resolve)),
  });
  await press('Connect to First Bank');
  expect(answerToken).toBeDefined();
  // The token was requested but has not arrived, so closing the picker now would leave the user
  // without either screen.
  expect(closeAppModal).not.toHaveBeenCalled();
  await act(async () => answerToken?.(LINKING_API['CreateNewLinkToken'] as object));
  await settle();
  expect(isBankWindowOpen()).toBe(true);
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_ConnectAccount, expect.any(String));
});

// Each row changes a few fields of the same bank and names the screen that must open instead of
// the sign-in window. The parameters are compared only in part, so each row lists just those that
// tell the cases apart.
test.each<[string, Partial<TestInstitution>, Route, object]>([
  [
    'the statement import for a card',
    { source: 'applecard_csv' },
    Route.AppModal_AppleCard,
    { mode: 'import-instructions', fromConnectAccount: true, product: 'appleCard' },
  ],
  [
    'the statement import for savings',
    { source: 'applesavings_csv' },
    Route.AppModal_AppleCard,
    { mode: 'import-instructions', fromConnectAccount: true, product: 'appleSavings' },
  ],
  [
    'the terms that the user must accept before the bank’s website opens',
    { source: 'akoya', authUrl: 'https://bank.example/share' },
    Route.AppModal_AkoyaLinkConsent,
    { institutionName: 'First Bank' },
  ],
  [
    'the reason why a card can’t be linked on this device',
    { plaid_institution_id: 'ins_136439' },
    Route.AppModal_Alert,
    { title: 'This account is not supported on this device, however...' },
  ],
])(
  'choosing a bank that cannot be linked in the usual way shows %s',
  async (_, institution, route, params) => {
    const { opened } = await openPage({
      SelectBank: createSearchResponse([{ ...HEALTHY, ...institution }]),
    });
    await press('Connect to First Bank');
    expect(opened).toEqual([expect.objectContaining({ name: route })]);
    expect(opened[0]?.params).toMatchObject(params);
    expect(isBankWindowOpen()).toBe(false);
  },
);

test('the bank’s website opens only after the user has accepted the terms', async () => {
  const authUrl = 'https://bank.example/share';
  const { opened } = await openPage({
    SelectBank: createSearchResponse([{ ...HEALTHY, source: 'akoya', authUrl }]),
  });
  await press('Connect to First Bank');
  const { onConsent } = opened[0]!.params as { onConsent: () => Promise<void> };
  // Choosing the bank has only opened the terms. The browser must stay unused until `onConsent`
  // runs.
  expect(authBrowser.calls).toEqual([]);
  await act(onConsent);
  // `toMatch` with a string accepts any address that contains it, so the opened address may have
  // more parameters.
  await waitFor(() => expect(authBrowser.calls[0]?.args[0]).toMatch(authUrl));
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_AkoyaLinkConsent);
});

test('if a bank has no URL for signing in, the bank picker shows an error and stays usable', async () => {
  // The bank has the source that needs a website, but no `authUrl`, so there is nothing to open.
  await openPage({ SelectBank: createSearchResponse([{ ...HEALTHY, source: 'akoya' }]) });
  await press('Connect to First Bank');
  expect(screen.getByText('Connection Failed')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Connect to First Bank' })).toBeTruthy();
  // The spinner has to disappear too, or the row would look as if it were still connecting.
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

// Both rows use `ASKING`, so the bank in the first row has problems and is linked as well. It gets
// only the question about its problems, and confirming that one is enough to go on.
test.each<[string, string, ReturnType<typeof createSearchResponse>, string | RegExp]>([
  [
    'has connection problems',
    'Not to worry!',
    createSearchResponse([{ ...HEALTHY, status: 'degraded' }], ASKING),
    "Let's try anyway",
  ],
  [
    'is already linked',
    'You’ve already linked First Bank',
    createSearchResponse([HEALTHY], ASKING),
    'Link another login',
  ],
])(
  'the full-screen bank picker asks the user before it links a bank that %s',
  async (_, question, answer, confirm) => {
    // Gives the linked banks the IDs `i1` and `i2`. The chosen bank is `i1`, so only “First Bank”
    // may be offered for an update.
    const linked = ['First Bank', 'Other Bank'].map((name, index) => ({
      node: { id: name, institution: { id: `i${index + 1}`, name }, accounts: { edges: [] } },
    }));
    // Holds the token back, so that the loading state can be checked after the user has confirmed.
    const token = Promise.withResolvers<object>();
    await openPage({
      SelectBank: answer,
      DuplicateInstitutionConfirmation: { viewer: { masterAccounts: { edges: linked } } },
      CreateNewLinkToken: () => token.promise,
    });
    await press('Connect to First Bank');
    expect(screen.getByText(question)).toBeTruthy();
    const updates = screen
      .queryAllByLabelText(/^Update /)
      .map(({ props }) => props.accessibilityLabel);
    expect(updates).toEqual(confirm === 'Link another login' ? ['Update First Bank'] : []);
    expect(isBankWindowOpen()).toBe(false);
    await press(confirm);
    // `getByLabelText` throws if it finds nothing, so this line is a check in itself.
    screen.getByLabelText('Loading');
    await act(async () => token.resolve(LINKING_API['CreateNewLinkToken'] as object));
    await settle();
    expect(isBankWindowOpen()).toBe(true);
  },
);

// Covers two moments at which an answer is still on its way. With `null` it is the first list, and
// with `First` it is the result of a search.
test.each([
  ['is opening', null],
  ['is searching', 'First'],
])(
  'the bank picker warns the user about a bank that is already linked, even while the picker %s',
  async (_, term) => {
    const { promise, resolve } = Promise.withResolvers<object>();
    const answer = createSearchResponse([HEALTHY], ASKING);
    // Fills the popular banks in advance, so that there is a row to press before the first answer
    // arrives.
    usePopularInstitutions.setState({
      institutions: answer.viewer.institutions.edges.map(({ node }) => node) as never,
    });
    await openPage({
      // Only the request for `term` stays open. In the search case the first list is answered, so
      // the picker already knows which banks are linked.
      SelectBank: ({ query }) => (query === term ? promise : answer),
      DuplicateInstitutionConfirmation: {},
    });
    if (term) {
      await settle();
      await fireEvent.changeText(screen.getByPlaceholderText('Search all institutions'), term);
      await waitFor(() => expect(trackEvent).toHaveBeenCalled());
    }
    await press('Connect to First Bank');
    expect(isBankWindowOpen()).toBe(false);
    // While the picker is opening, the warning may wait for this answer. During a search the
    // promise is never resolved, so the warning must appear without the result.
    if (!term) await act(async () => resolve(answer));
    await screen.findByText('You’ve already linked First Bank');
  },
);

test('the full-screen bank picker offers a waitlist instead of linking a bank that is down', async () => {
  const { opened } = await openPage({
    SelectBank: createSearchResponse([{ ...HEALTHY, status: 'down' }]),
  });
  await press('Connect to First Bank');
  // Trying anyway is offered for a bank with known issues, but not on this page for one that is
  // down.
  expect(screen.queryByText("Let's try anyway")).toBeNull();
  screen.getByText(/You can choose to get notified or go back/);
  await press('Get notified');
  expect(opened).toMatchObject([{ params: { message: "You've been added to the waitlist" } }]);
});

// The sheet asks through an alert instead of a page of its own, and here even a bank that is down
// can be continued with.
test.each<[string, ReturnType<typeof createSearchResponse>, string, string]>([
  [
    'has connection problems',
    createSearchResponse([{ ...HEALTHY, status: 'degraded' }]),
    'First Bank is currently experiencing some issues. You may still try to connect.',
    'Continue Anyway',
  ],
  [
    'is down',
    createSearchResponse([{ ...HEALTHY, status: 'down' }]),
    'First Bank is currently experiencing issues and may not be available.',
    'Continue Anyway',
  ],
  [
    'is already linked',
    createSearchResponse([HEALTHY], ASKING),
    expect.stringContaining('added again'),
    'Link another login',
  ],
])(
  'the bank picker that opens as a sheet asks the user before it links a bank that %s',
  async (_, answer, message, confirm) => {
    const { opened } = await openSheet({ SelectBank: answer });
    await press('Connect to First Bank');
    const alert = opened[0]?.params as AlertParams;
    // `toEqual` is needed because one row gives a matcher for part of the text instead of the full
    // message.
    expect(alert.message).toEqual(message);
    // Calls the handler of the button with the expected text. If there is no such button, nothing
    // happens, and the check of the sign-in window fails.
    await act(async () => alert.buttons?.find(({ text }) => text === confirm)?.onPress?.());
    await settle();
    expect(isBankWindowOpen()).toBe(true);
    expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_SelectBankSheet, expect.any(String));
  },
);

test('when the bank picker opens again, the popular banks keep their order but show their latest status', async () => {
  const banks = [HEALTHY, { id: 'i2', name: 'Other Bank' }];
  const first = await openPage({ SelectBank: createSearchResponse(banks) });
  await screen.findByText('Other Bank');
  // Removes the first picker, so that the second one starts anew and can know the earlier order
  // only from the stored popular banks.
  await first.unmount();

  // The second answer reverses the two banks and reports one of them as down, so a changed order
  // and an outdated status would both be noticed.
  await openPage({
    SelectBank: createSearchResponse([{ ...banks[1]!, status: 'down' }, HEALTHY]),
  });
  // Waiting for the badge makes sure that the new answer has arrived before the order is checked.
  await screen.findByText('Down');
  expect(screen.getAllByText(/ Bank$/).map(({ props }) => props['children'] as string)).toEqual([
    'First Bank',
    'Other Bank',
  ]);
});

test('if the search for a bank fails, the search text stays, and the user can try again', async () => {
  const { service } = await openPage({
    // Only searches fail. The request without a query succeeds, so the picker has a list before
    // the user types.
    SelectBank: ({ query }) =>
      query ? new Error('Out of order') : createSearchResponse([{ id: 'i2', name: 'Other Bank' }]),
  });
  await screen.findByText('Other Bank');
  const field = screen.getByPlaceholderText('Search all institutions');
  await fireEvent.changeText(field, 'first');
  await screen.findByText('The institutions didn’t load');
  expect(field).toHaveProp('value', 'first');

  service.answer({ SelectBank: createSearchResponse([HEALTHY]) });
  await press('Try again');
  expect(screen.getByText('First Bank')).toBeTruthy();
  // The heading of the popular banks must be absent, which shows that the retry repeated the
  // search and did not go back to the first list.
  expect(screen.queryByText('Most Popular')).toBeNull();
});

test('a bank can be requested only after the search has ended without finding it', async () => {
  let answerSearch: ((answer: object) => void) | undefined;
  await openPage({
    // Leaves the search unanswered until the test calls `answerSearch`, so that the time in
    // between can be checked.
    SelectBank: ({ query }) =>
      query ? new Promise((resolve) => (answerSearch = resolve)) : createSearchResponse([]),
  });
  await fireEvent.changeText(screen.getByPlaceholderText('Search all institutions'), 'My Bank');
  await waitFor(() => expect(answerSearch).toBeDefined());
  // As long as the search is running, the bank might still be found, so there must be no button
  // for requesting it.
  expect(screen.queryByRole('button', { name: 'My Bank' })).toBeNull();
  await act(async () => answerSearch?.(createSearchResponse([])));
  expect(await screen.findByRole('button', { name: 'My Bank' })).toBeTruthy();
});

test('if requesting support for a missing bank fails, a second tap sends the same request again', async () => {
  const { service } = await openPage({
    SelectBank: createSearchResponse([]),
  });
  const field = screen.getByPlaceholderText('Search all institutions');
  await fireEvent.changeText(field, 'My Bank');
  await press('My Bank');
  await screen.findByText('Something went wrong. Please try again');

  service.answer({
    RequestBankSupport: { requestBankSupport: { __typename: 'P', clientMutationId: null } },
  });
  await press('My Bank');
  await screen.findByText('Requested');
  const [first, second] = service.requestsOf('RequestBankSupport');
  expect(first?.variables).toEqual({
    input: { institutionName: 'My Bank', clientMutationId: expect.any(String) },
  });
  // The comparison includes `clientMutationId`, so the second tap has to reuse the ID of the first
  // instead of creating a new one.
  expect(second?.variables).toEqual(first?.variables);

  // A changed search term is a different request. `EmptyState` uses the term as a key, so
  // “Requested” does not stay for the new name.
  await fireEvent.changeText(field, 'My Banks');
  await waitFor(() => expect(screen.getByText('My Banks')).toBeTruthy());
});

test('new users whose bank is missing can continue onboarding without it', async () => {
  enterOnboarding({ reason: 'test', hasMasterAccountsLinked: false });
  const flaContinue = jest.fn();
  const { opened } = await openPage({ SelectBank: createSearchResponse([]) }, { flaContinue });
  // The button for going on without a bank is missing until the user has searched for something.
  expect(screen.queryByText("I don't see my institution")).toBeNull();
  const field = screen.getByPlaceholderText('Search all institutions');
  await fireEvent.changeText(field, 'My Bank');
  await press("I don't see my institution");
  expect(opened[0]?.name).toBe(Route.AppModal_OnboardingUnsupportedInstitution);

  const prompt = opened[0]?.params as { onClosed: () => void; onContinue: () => void };
  // Closing the prompt clears the search but keeps the button, and it must not count as
  // continuing. Only `onContinue` closes the picker and calls `flaContinue`.
  await act(async () => prompt.onClosed());
  expect(field).toHaveProp('value', '');
  expect(screen.getByText("I don't see my institution")).toBeOnTheScreen();
  expect(flaContinue).not.toHaveBeenCalled();
  await act(async () => prompt.onContinue());
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_ConnectAccount, expect.any(String));
  expect(flaContinue).toHaveBeenCalledTimes(1);
  // Undoes `enterOnboarding`, so that the tests that follow do not start as new users.
  await act(async () => exitOnboarding());
});

test('during onboarding, choosing Apple Card only adds the account, without importing statements', async () => {
  enterOnboarding({ reason: 'test', hasMasterAccountsLinked: false });
  const onSuccess = jest.fn();
  const { opened } = await openPage(
    { SelectBank: createSearchResponse([{ ...HEALTHY, source: 'applecard_csv' }]) },
    { onSuccess },
  );
  await press('Connect to First Bank');
  // Outside onboarding the same choice opens `import-instructions`, as tested above. Here the mode
  // is `connect`, and `onSuccess` is passed along so that the opener learns about the new account.
  expect(opened).toMatchObject([{ params: { mode: 'connect', product: 'appleCard', onSuccess } }]);
  await act(async () => exitOnboarding());
});

test('the screen that opened the bank picker is notified even if the bank is linked on its own website', async () => {
  const onSuccess = jest.fn();
  const institution = { ...HEALTHY, source: 'akoya', authUrl: 'https://bank.example/share' };
  const { opened } = await openSheet(
    { SelectBank: createSearchResponse([institution]) },
    { onSuccess },
  );
  await press('Connect to First Bank');
  // Accepts the terms, the first opened screen, by calling its handler. This opens a second
  // screen, which must receive the same `onSuccess`, or the opener would not hear about the link.
  await act((opened[0]!.params as { onConsent: () => Promise<void> }).onConsent);
  await waitFor(() =>
    expect(opened[1]).toMatchObject({ params: { mode: 'akoyaLinkStart', onSuccess } }),
  );
});
