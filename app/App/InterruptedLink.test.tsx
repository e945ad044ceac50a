/*
 * Checks that a bank link cut off by a restart is finished after the user has signed in. The table
 * test writes the stored link session itself and scripts the result that the bank link reports at
 * launch. The last test lets the reconnect button store that session, then loads the app's code
 * again, so that only the device's storage connects the two runs. Both observe the outcome through
 * the requests to the scripted service.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as React from 'react';
import { Provider } from 'react-redux';
import * as crypto from '~/__mocks__/expo-crypto';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { Toast } from '~/component-library';
import { ReconnectButton } from '~/components/accounts/detail/ReconnectButton';
import { buildPlaidLinkMetadata } from '~/components/linking/buildPlaidLinkMetadata';
import { showLinkError } from '~/components/linking/showLinkError';
import { Route } from '~/navigation/helpers/Route';
import { bankLink, emitBankLinkEvent, openBankLink } from '~/platform/bankLink/bankLink.fake';
import type { BankLinkSuccess } from '~/platform/bankLink/types';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage.fake';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { setHasDeterminedIfOnboardingNeeded } from '~/state/slices/session/setHasDeterminedIfOnboardingNeeded';
import { getStore } from '~/state/store/getStore';
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import { setPlaidLinkMetadata } from '~/state/stores/plaidLink/setPlaidLinkMetadata';
import { renderScreen } from '~/testing/renderScreen';
import { scriptApi } from '~/testing/scriptApi';
import { InterruptedLink } from './InterruptedLink';

jest.mock('~/components/linking/showLinkError');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');

const institution = { id: 'ins_1', name: 'First Bank' };
/**
 * Builds the bank's result. Its `linkSessionId` decides whether it belongs to the session that the
 * app has stored.
 */
const linked = (linkSessionId: string | null) => ({
  publicToken: 'public',
  metadata: { institution, accounts: [], linkSessionId } as BankLinkSuccess['metadata'],
});
const CREATED = {
  plaidLinkCreate: {
    isFirstTimeLinkForUser: false,
    masterAccount: { id: 'm1', accounts: { edges: [] } },
  },
};

/**
 * Waits 20 ms of real time inside `act`, so that promises and lazy imports can finish. A check
 * that nothing has happened would mean little without this.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));

// Closes the sign-in window after each test, because its timer would otherwise keep running.
afterEach(() => {
  const metadata = { status: null, linkSessionId: 'mine', institution: null, requestId: 'r' };
  openBankLink.onExit?.({ metadata });
});

const [mine, others, withoutId] = ['mine', 'another', null].map(linked);
const refusal = new Error('down');

// Each row holds the name, the bank's result, the id of the connection to repair or null for a new
// link, the service's answer, the expected traces and, if needed, the stored session id. With
// `m1`, for example, the app must send `PlaidLinkUpdate` instead of `PlaidLinkCreate`.
test.each<[string, typeof mine, string | null, object | Error, string[], null?]>([
  [
    'links the bank once the user is signed in',
    mine,
    null,
    CREATED,
    ['PlaidLinkCreate', 'Your First Bank account is now linked to Velmor Money.', 'poll'],
  ],
  [
    'updates the connection to a bank',
    mine,
    'm1',
    CREATED,
    ['PlaidLinkUpdate', 'The connection to First Bank has been updated.', 'poll'],
  ],
  ['shows an error if the service refuses it', mine, null, refusal, ['PlaidLinkCreate', 'alert']],
  ['is ignored if it belongs to another session', others, null, CREATED, []],
  ['is ignored if neither it nor the last session has an id', withoutId, null, CREATED, [], null],
])('a bank link that was interrupted by a restart of the app %s', async (...given) => {
  // The default applies only to a missing value. The `null` in the last row therefore stays
  // `null`, and two missing ids must not count as a match.
  const [, success, repaired, answer, expected, linkSessionId = 'mine'] = given;
  jest.clearAllMocks();
  const toast = jest.spyOn(Toast, 'show').mockReturnValue();
  const service = scriptApi({
    PlaidLinkCreate: answer,
    PlaidLinkUpdate: { plaidLinkUpdate: { masterAccount: { id: 'm1' } } },
  });
  const store = getStore();
  const session = buildPlaidLinkMetadata({
    isNewLink: !repaired,
    institutionConnectPurpose: 'transactions',
  });
  setPlaidLinkMetadata({ ...session, linkSessionId }, repaired);
  bankLink.script({ getLaunchSuccess: async () => success! });
  setHasDeterminedIfOnboardingNeeded(false);
  await render(
    <Provider store={store}>
      <InterruptedLink />
    </Provider>,
  );
  await settle();
  // Lists the traces by kind: requests, toasts, polling, alerts. The order in `expected` is
  // therefore not the order in time.
  const seen = () => [
    ...service.requests.map(({ operationName }) => operationName),
    ...toast.mock.calls.map(([{ description }]) => description),
    ...jest.mocked(beginPolling).mock.calls.map(() => 'poll'),
    ...jest.mocked(showLinkError).mock.calls.map(() => 'alert'),
  ];
  // The bank's result has arrived, but nobody is signed in, so nothing may be sent yet.
  expect(seen()).toEqual([]);

  // Supplies the session id and the onboarding flag, both of which `InterruptedLink` waits for.
  await act(async () => {
    store.dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 's1', userId: 1 } });
    setHasDeterminedIfOnboardingNeeded(true);
  });
  await waitFor(() => expect(seen()).toEqual(expected));
  // In the ignored rows, the check above passes at once with an empty list. The second wait also
  // catches late or repeated work.
  await settle();
  expect(seen()).toEqual(expected);
  // A handled result clears the stored session, even if the service refuses it. An ignored one
  // leaves it in place.
  expect(getPlaidLinkMetadata() === null).toBe(expected.length > 0);
});

/**
 * Loads the app's code again, as after a restart. Only the device's storage keeps its data. Shares
 * React and `expo-crypto` with the new code, so that the test can render it and simulate its API.
 */
async function restart() {
  // `doMock` is not hoisted, so these calls must come before the imports below. The fakes for the
  // bank link and the storage are shared too, which keeps the scripted result and the stored data.
  jest.doMock('react', () => React);
  jest.doMock('expo-crypto', () => crypto);
  jest.doMock('~/platform/bankLink/bankLink', () => ({ bankLink }));
  jest.doMock('~/platform/keyValueStorage/keyValueStorage', () => ({ keyValueStorage }));
  return {
    ...(await import('react-redux')),
    ...(await import('~/state/slices/session/setHasDeterminedIfOnboardingNeeded')),
    ...(await import('~/state/store/getStore')),
    ...(await import('./InterruptedLink')),
  };
}

test('a user can finish reconnecting a bank even if Android ends the app during the sign-in', async () => {
  const token = { createUpdateLinkToken: { updateTokenResponse: { linkToken: 'token' } } };
  const connection = { id: 'm7', source: 'plaid', institution };
  const { unmount } = await renderScreen(
    () => <ReconnectButton masterAccount={connection as never} onRelinkSuccessful={jest.fn()} />,
    { route: Route.AccountScreen_Main, api: { CreateUpdateLinkToken: token } },
  );
  await fireEvent.press(screen.getByText('Fix Connection'));
  await waitFor(() => expect(openBankLink.onExit).not.toBeNull());
  // Gives the open session the id that the result `mine` carries, so that the two match after the
  // restart.
  emitBankLinkEvent({ eventName: 'OPEN', metadata: { linkSessionId: 'mine' } });
  await settle();
  // Unmounts without calling `onExit`, because an app that Android ends never hears how the
  // sign-in went.
  await unmount();

  bankLink.script({ getLaunchSuccess: async () => mine! });
  const service = scriptApi({
    PlaidLinkUpdate: { plaidLinkUpdate: { masterAccount: { id: 'm7' } } },
  });
  // The imports inside get a new module registry, so the store and other state in modules start
  // empty.
  await jest.isolateModulesAsync(async () => {
    const app = await restart();
    const store = app.getStore();
    await render(
      <app.Provider store={store}>
        <app.InterruptedLink />
      </app.Provider>,
    );
    await act(async () => {
      store.dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 's1', userId: 1 } });
      app.setHasDeterminedIfOnboardingNeeded(true);
    });
    await waitFor(() => expect(service.requests).toHaveLength(1));
  });
  // The bank's result contains neither `m7` nor `reconnect`, so both must come from the device's
  // storage.
  expect(service.requests).toMatchObject([
    {
      operationName: 'PlaidLinkUpdate',
      variables: { input: { masterAccountId: 'm7', updateInstitutionConnectPurpose: 'reconnect' } },
    },
  ]);
});
