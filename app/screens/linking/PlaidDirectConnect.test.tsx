/*
 * Tests linking a named bank directly, from opening the modal to closing it. Each test renders the
 * real navigator with a scripted API and a fake bank link, then plays the bank's part by calling
 * `onSuccess` or `onExit` on the fake. The `told` array records the caller's callbacks in order,
 * so the tests check their sequence as well as their content. Timing is real, so the waits must be
 * longer than the delays in the flow.
 */
import { act, screen } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { ConnectAccountNavigator } from '~/navigation/navigators/linking/ConnectAccountNavigator';
import { bankLink, openBankLink } from '~/platform/bankLink/bankLink.fake';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { LINKING_API } from './tests/linkingApi';

// Jest hoists these calls above the imports, so the modules under test get the mocks.
jest.mock('~/component-library/accessibility/announceForAccessibility');
jest.mock('~/navigation/helpers/closeAppModal');
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');

/**
 * Waits in real time inside `act`, so that state updates made by timers and promises are applied
 * before the next check.
 */
const wait = (milliseconds: number) =>
  act(() => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)));

const metadata = { status: null, linkSessionId: 's', institution: null, requestId: 'r' };
/**
 * Replaces the answer in `LINKING_API` when passed to `open`, because `api` is spread last there.
 */
const REFUSED: ApiAnswers = {
  CanLinkBankAccount: {
    viewer: {
      __typename: 'User',
      id: 'u',
      canLinkBankAccount: { __typename: 'CanLinkBankAccount', allowed: false, showError: false },
    },
  },
};

async function open(api: ApiAnswers = {}) {
  // One list for all three callbacks, because separate lists would lose the order between them.
  const told: string[] = [];
  const view = await renderScreen(ConnectAccountNavigator, {
    route: Route.AppModal_ConnectAccount,
    params: {
      mode: 'selectBank',
      plaidInstitutionId: 'ins_1',
      plaidIssueId: 'issue',
      onLoading: (isLoading: boolean) => told.push(isLoading ? 'loading' : 'idle'),
      onSuccess: ({ masterAccountId }: { masterAccountId: string }) => told.push(masterAccountId),
      onError: ({ errorType }: { errorType: string }) => told.push(errorType),
    },
    api: { ...LINKING_API, ...api },
  });
  // Gives the permission query and the opening of the bank link time to finish before a test acts
  // on the fake.
  await wait(50);
  return { ...view, told };
}

beforeEach(() => {
  // Clears the recorded calls, so that `toHaveBeenCalledTimes(1)` counts only the current test.
  jest.clearAllMocks();
  bankLink.reset();
});

test('if the user cancels linking a bank directly, the page closes without showing a list of banks', async () => {
  const { told } = await open();
  expect(screen.queryByText('Select your account')).toBeNull();
  await act(async () => openBankLink.onExit?.({ metadata }));
  await wait(150);
  expect(closeAppModal).toHaveBeenCalledTimes(1);
  expect(told).toEqual(['loading', 'idle']);
});

test('after a bank is linked directly, the linked accounts are shown', async () => {
  const { told } = await open();
  await act(async () =>
    openBankLink.onSuccess?.({
      publicToken: 'public',
      metadata: { institution: null, accounts: [], linkSessionId: 's' },
    }),
  );
  await wait(250);
  // Loading has to end before the caller hears of success.
  expect(told).toEqual(['loading', 'idle', 'm1']);
  expect(navigateHomeStack).toHaveBeenCalledWith(Route.HomeStack_SettingsFinancialAccounts);
  expect(closeAppModal).toHaveBeenCalledTimes(1);
});

test('if linking a bank directly fails, an error is shown before the page closes', async () => {
  const { told } = await open();
  const error = { errorCode: 'INSTITUTION_DOWN', errorMessage: 'Down' };
  await act(async () => openBankLink.onExit?.({ metadata, error }));
  expect(screen.getByText('Connection Failed')).toBeTruthy();
  // The error reaches the caller before loading ends, and `idle` is expected twice on this path.
  expect(told).toEqual(['loading', 'plaid', 'idle', 'idle']);
  // Together the two waits bracket the delay: the page is still open after about 500 ms and closed
  // after about 2200 ms, which leaves time to read the error.
  await wait(500);
  expect(closeAppModal).not.toHaveBeenCalled();
  await wait(1700);
  expect(closeAppModal).toHaveBeenCalledTimes(1);
});

test('the page for linking a bank directly closes at once if the user is not allowed to link one', async () => {
  const { told } = await open(REFUSED);
  // No further wait is needed, since the page has closed within the 50 ms in `open`. The empty
  // list shows that not even loading was reported.
  expect(closeAppModal).toHaveBeenCalledTimes(1);
  expect(told).toEqual([]);
});
