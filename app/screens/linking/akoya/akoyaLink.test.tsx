/*
 * Tests the linking of a bank from the opening of its website to the page that shows the result.
 * Most tests go through `link`, which scripts a fake browser, delivers return links while that
 * browser is open, and collects the opened pages in `opened` and the caller's callbacks in `told`.
 * The tests then call the callbacks in the page's params, as its buttons would. One test runs the
 * full modal navigator instead, because it checks the real page stack, and the last one renders
 * only the result page.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { trackAccountLinkedFirstTime } from '~/analytics/trackAccountLinkedFirstTime';
import { ThemeProvider } from '~/component-library';
import type { LinkFailure } from '~/components/linking/linkTypes';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AppModalNavigator } from '~/navigation/navigators/appModal/AppModalNavigator';
import { ConnectAccountNavigator } from '~/navigation/navigators/linking/ConnectAccountNavigator';
import { authBrowser } from '~/platform/authBrowser/authBrowser.fake';
import { incomingLinks } from '~/platform/externalLinks/incomingLinks';
import { clearCache } from '~/state/clearCache';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { renderScreen } from '~/testing/renderScreen';
import { createSearchResponse, LINKING_API } from '../tests/linkingApi';
import { AkoyaLinkComplete } from './AkoyaLinkComplete';
import { HANDLER_DEBOUNCE_MS } from './HANDLER_DEBOUNCE_MS';

jest.mock('~/analytics/trackAccountLinkedFirstTime');
// The automatic mock returns undefined, so code that awaits `closeAppModal` goes on at once and no
// page really closes. Tests can still check which route was to be closed.
jest.mock('~/navigation/helpers/closeAppModal');
jest.mock('~/navigation/navigators/homeStack/HomeStackNavigator');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');
jest.mock('~/state/clearCache');

/**
 * Waits in real time. `act` makes React apply the state updates that happen meanwhile before the
 * test goes on.
 */
const wait = (milliseconds: number) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

/**
 * Simulates linking a bank. The bank's pages return to the app once for each of the `returnUrls`.
 */
async function link(returnUrls: string[], institutionConnectPurpose?: string) {
  // Keeps the order of the callbacks: 'success' for `onSuccess`, or the error's message for
  // `onError`. An empty array means that the caller has heard nothing yet.
  const told: unknown[] = [];
  authBrowser.script({
    // Delivers the links before the promise resolves, because the app looks for a stored link as
    // soon as `open` is done. The returned type has no influence on the outcome: the app ignores
    // it and relies on the stored link.
    async open() {
      for (const url of returnUrls) incomingLinks.deliver(url);
      return { type: 'cancel' };
    },
  });
  const { opened } = await renderScreen(ConnectAccountNavigator, {
    route: Route.AppModal_ConnectAccount,
    params: {
      mode: 'akoyaLinkStart',
      institution: { name: 'First Bank', authUrl: 'https://bank.example/share' },
      institutionConnectPurpose,
      onSuccess: () => told.push('success'),
      onError: ({ error }: LinkFailure) => told.push((error as Error).message),
    },
  });
  // Without a return link, no result appears, so there is nothing to wait for.
  if (returnUrls.length) await waitFor(() => expect(opened).not.toEqual([]));
  // Waits 200 ms, twice the debounce time of 100 ms, so that a second result page would have
  // appeared in `opened` by now.
  await wait(HANDLER_DEBOUNCE_MS * 2);
  return { opened, told };
}

/**
 * Combines the params of both kinds of result. `onComplete` exists only after a success, and
 * `onTryAgain` and `onCancel` only after a failure, so a test must call the ones that fit its
 * link.
 */
interface Outcome {
  linkResult: string;
  resultState: object;
  onComplete: () => Promise<void>;
  onTryAgain: () => Promise<void>;
  onCancel: () => Promise<void>;
}

/**
 * The fragment selects the handler and the query carries the data. Parsing turns `The+Bank` into
 * 'The Bank' and the text `true` into a boolean.
 */
const SUCCESS = 'velmormoney:///inert?isFLA=true&institutionName=The+Bank#__app__onSuccess';
const FAILED = 'velmormoney:///inert?code=user_error&message=Locked#__app__onFailure';

// `clearAllMocks` forgets calls but keeps implementations. `closeAppModal` needs `mockReset` as
// well, because one test gives it the real implementation, which would otherwise stay for later
// tests.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(closeAppModal).mockReset();
  authBrowser.reset();
});

// Each row has a title, a return link, the expected result and the fields to compare. In the
// second row, `yes` is not a boolean, so the query is rejected and the name falls back to 'First
// Bank'. In the last row, the fragment is unknown, so the app reports a failure from a link
// without a query, which gives the code 'decoder'.
test.each<[string, string, string, object]>([
  ['names the bank that was linked', SUCCESS, 'success', { institutionName: 'The Bank' }],
  [
    'names the bank that the user selected if the website sends invalid details',
    'velmormoney:///inert?isFLA=yes#__app__onSuccess',
    'success',
    { institutionName: 'First Bank' },
  ],
  [
    'shows why linking the bank failed',
    FAILED,
    'failure',
    { code: 'user_error', message: 'Locked' },
  ],
  [
    'shows a failure even if the website gives no reason',
    'velmormoney:///inert#__app__onFailure',
    'failure',
    { code: 'decoder', institutionName: 'First Bank' },
  ],
  [
    'shows a failure if the website sends an unknown result',
    'velmormoney:///inert#elsewhere',
    'failure',
    { code: 'decoder' },
  ],
])(
  'after the user returns from the bank’s website, the app %s',
  async (_, url, linkResult, resultState) => {
    const { opened } = await link([url]);
    expect(opened.map(({ name }) => name)).toEqual([Route.AppModal_AkoyaLinkCompete]);
    const outcome = opened[0]?.params as Outcome;
    expect(outcome.linkResult).toBe(linkResult);
    expect(outcome.resultState).toMatchObject(resultState);
  },
);

// Delivers a failure and then a success. The second link overwrites the stored first one before
// the browser closes, so only the success is handled and one page opens.
test('after the user has linked a bank, the app loads the bank’s accounts', async () => {
  const { opened, told } = await link([FAILED, SUCCESS], 'onboarding_transactions');
  expect(opened).toHaveLength(1);
  expect(trackAccountLinkedFirstTime).toHaveBeenCalledWith({
    institutionName: 'The Bank',
    linkingPlacement: 'onboarding',
  });
  // Nothing is reported while the result page is open. The caller hears of the success only after
  // `onComplete` has closed that page.
  expect(told).toEqual([]);
  await act(() => (opened[0]!.params as Outcome).onComplete());
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_AkoyaLinkCompete);
  expect(beginPolling).toHaveBeenCalledTimes(1);
  // Linking a bank must clear the cache, because the cached lists lack the new accounts.
  expect(clearCache).toHaveBeenCalledTimes(1);
  expect(told).toEqual(['success']);
});

test('if linking a bank fails, the user can try again or cancel', async () => {
  const { opened, told } = await link([FAILED]);
  const outcome = opened[0]?.params as Outcome;
  // Trying again opens the linking page anew for the same bank and does not count as an error for
  // the caller, so `told` stays empty.
  await act(() => outcome.onTryAgain());
  await wait(20);
  expect(opened.at(-1)).toMatchObject({
    name: Route.AppModal_ConnectAccount,
    params: { mode: 'akoyaLinkStart', institution: { name: 'First Bank' } },
  });
  expect(told).toEqual([]);
  // Cancelling does report the error. 'Locked' comes from the link's query and differs from the
  // message for a user who left early, which is not passed on.
  await act(() => outcome.onCancel());
  expect(told).toEqual(['Locked']);
});

// Without a return link, the flow ends with the `USER_CANCELLED` error, which closes the linking
// page but is withheld from `onError`.
test('if the user leaves the bank’s website early, the page for linking the bank closes without a message', async () => {
  const { opened, told } = await link([]);
  expect([opened, told]).toEqual([[], []]);
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_ConnectAccount, expect.any(String));
});

test('a bank is linked even if the user minimizes the bank’s website and finishes signing in later', async () => {
  let comeBack: (url: string) => void;
  // Stores the promise's resolver in `comeBack`, so that the test decides when the late link
  // arrives. `link` gets no links, which makes the app start waiting for a late one.
  authBrowser.script({ waitForLateReturn: () => new Promise((resolve) => (comeBack = resolve)) });
  const { opened, told } = await link([]);
  await act(async () => comeBack(SUCCESS));
  // The late link passes through the same debounced handler, so its page also appears only after
  // the delay.
  await wait(HANDLER_DEBOUNCE_MS * 2);
  expect(opened[0]).toMatchObject({
    name: Route.AppModal_AkoyaLinkCompete,
    params: { linkResult: 'success' },
  });
  await act(() => (opened[0]!.params as Outcome).onComplete());
  expect(told).toEqual(['success']);
});

test('a bank that responds late does not close the page that the user has opened in the meantime', async () => {
  const actual = jest.requireActual<{ closeAppModal: typeof closeAppModal }>(
    '~/navigation/helpers/closeAppModal',
  );
  // Uses the real function here, because with the mock no page would leave the stack and the
  // checks below would prove nothing.
  jest.mocked(closeAppModal).mockImplementation(actual.closeAppModal);
  let comeBack: ((url: string) => void) | undefined;
  authBrowser.script({ waitForLateReturn: () => new Promise((resolve) => (comeBack = resolve)) });
  const bank = { id: 'i1', name: 'First Bank', source: 'akoya', authUrl: 'https://bank.example' };
  await renderScreen(AppModalNavigator, {
    route: Route.App_Main,
    api: { ...LINKING_API, SelectBank: createSearchResponse([bank]) },
  });
  // Reads the navigator's state anew on each call, since a stored array would not show later
  // changes.
  const stack = () => navigationRefs.appModal.current!.getState().routes.map(({ name }) => name);

  await act(() => openModal(Route.AppModal_SelectBankSheet, {}));
  // Selects the bank in the search and then gives consent, which starts the linking.
  for (const name of ['Connect to First Bank', 'Continue'])
    await fireEvent.press(await screen.findByRole('button', { name }));
  // `comeBack` is set once the app has begun to wait for a late link. Calling it earlier would do
  // nothing because of the `?.` below.
  await waitFor(() => expect(comeBack).toBeDefined());
  await waitFor(() => expect(stack()).toEqual([Route.AppModal_Main]));

  await act(() => openModal(Route.AppModal_AdvertiserDisclosure));
  await act(async () => comeBack?.(SUCCESS));
  await waitFor(() => expect(stack().at(-1)).toBe(Route.AppModal_AkoyaLinkCompete));
  // The result must open on top of the disclosure page. If the late link closed pages by position,
  // for example the topmost one, this page would be missing.
  expect(stack()).toContain(Route.AppModal_AdvertiserDisclosure);
});

// Each row has a code, a message, the end of the expected description and the label of the first
// button. The third row checks that a message with a code other than `user_error` stays hidden.
test.each([
  ['user_error', 'Locked', 'because: Locked', 'Try Again'],
  [
    'user_error',
    'You have already linked this account',
    'because: You have already linked this account',
    'Link Another Account',
  ],
  ['verification', 'internal words', 'contact Customer Support.', 'Try Again'],
] as const)(
  'if linking a bank fails with the code "%s" and the message "%s", the user sees an explanation',
  async (code, message, words, button) => {
    const onTryAgain = jest.fn();
    await render(
      <ThemeProvider theme={{ colorScheme: 'light' }}>
        <AkoyaLinkComplete
          linkResult="failure"
          resultState={{ code, message, institutionName: 'First Bank' }}
          onTryAgain={onTryAgain}
          onCancel={jest.fn()}
        />
      </ThemeProvider>,
    );
    // The `$` requires the description to end with the expected words. `replace` escapes only the
    // first full stop, which is enough because no row has more than one.
    expect(screen.getByText(/We could not connect your First Bank account/)).toHaveTextContent(
      new RegExp(`${words.replace('.', '\\.')}$`),
    );
    await fireEvent.press(screen.getByRole('button', { name: button }));
    expect(onTryAgain).toHaveBeenCalledTimes(1);
  },
);
