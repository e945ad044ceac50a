import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { Toast } from '~/component-library';
import { showLinkError } from '~/components/linking/showLinkError';
import { bankLink } from '~/platform/bankLink/bankLink.fake';
import { beginPolling } from '~/state/slices/masterAccountPolling/beginPolling';
import { setHasDeterminedIfOnboardingNeeded } from '~/state/slices/session/setHasDeterminedIfOnboardingNeeded';
import { getStore } from '~/state/store/getStore';
import { getPlaidLinkMetadata } from '~/state/stores/plaidLink/getPlaidLinkMetadata';
import { updatePlaidLinkMetadata } from '~/state/stores/plaidLink/updatePlaidLinkMetadata';
import { scriptApi } from '~/testing/scriptApi';
import { InterruptedLink } from './InterruptedLink';

jest.mock('~/components/linking/showLinkError');
jest.mock('~/state/slices/masterAccountPolling/beginPolling');

const institution = { id: 'ins_1', name: 'First Bank' };
const linked = (linkSessionId: string) => ({
  publicToken: 'public',
  metadata: { institution, accounts: [], linkSessionId },
});
const CREATED = {
  plaidLinkCreate: {
    isFirstTimeLinkForUser: false,
    masterAccount: { id: 'm1', accounts: { edges: [] } },
  },
};

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));

test.each<[string, string, object | Error, string[]]>([
  ['is linked once the user is signed in', 'mine', CREATED, ['create', 'toast', 'poll']],
  ['that the service refuses is told', 'mine', new Error('down'), ['create', 'alert']],
  ['of somebody else’s link is not linked', 'another', CREATED, []],
])('a bank whose page starts the app again %s', async (_, linkSessionId, answer, expected) => {
  jest.clearAllMocks();
  const toast = jest.spyOn(Toast, 'show').mockReturnValue();
  const service = scriptApi({ PlaidLinkCreate: answer });
  const store = getStore();
  updatePlaidLinkMetadata({ linkSessionId: 'mine', isNewLink: true });
  bankLink.script({ getLaunchSuccess: async () => linked(linkSessionId) });
  setHasDeterminedIfOnboardingNeeded(false);
  await render(
    <Provider store={store}>
      <InterruptedLink />
    </Provider>,
  );
  await settle();
  expect(service.requestsOf('PlaidLinkCreate')).toEqual([]);

  await act(async () => {
    store.dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 's1', userId: 1 } });
    setHasDeterminedIfOnboardingNeeded(true);
  });
  const seen = () => [
    ...service.requestsOf('PlaidLinkCreate').map(() => 'create'),
    ...toast.mock.calls.map(() => 'toast'),
    ...jest.mocked(beginPolling).mock.calls.map(() => 'poll'),
    ...jest.mocked(showLinkError).mock.calls.map(() => 'alert'),
  ];
  await waitFor(() => expect(seen()).toEqual(expected));
  await settle();
  expect(seen()).toEqual(expected);
  expect(getPlaidLinkMetadata() === null).toBe(expected.length > 0);
});
