/*
 * Checks that the late result of an action appears after a sign-in but not after a logout. A case
 * starts an action whose result is held back by a timer or by `answerAll`. `fetch` and the picker
 * put their resolvers into that list, and `finish` releases them once the session has changed.
 * What counts as a result is a name in `seen` or, for the experiment, a field of the store.
 */
import { LOGIN_EMAIL_COMPLETE, RESET_SESSION } from '~/api/sessionConstants';
import { handleMutationError } from '~/graphql/handleMutationError';
import { requestDisableAccount } from '~/mutations/accounts/requestDisableAccount';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openLink } from '~/navigation/links/openLink';
import { ignoreAfterLogout } from '~/platform/ignoreAfterLogout';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { deleteAndLogOut } from '~/screens/settings/deletion/deleteAndLogOut';
import { enterResumeOnboardingExperiment } from '~/state/slices/onboarding/enterResumeOnboardingExperiment';
import { getStore } from '~/state/store/getStore';
import { debounceTrailing } from '~/utilities/timing/debounceTrailing';
import { runLater } from '~/utilities/timing/runLater';
import { sleep } from '~/utilities/timing/sleep';

const { dispatch, getState } = getStore();
/**
 * Everything that has happened so far, such as a modal that opened or an experiment that was
 * stored.
 */
let seen: string[];
let answerAll: (() => void)[];
let sent: string[];

const see = (what: string) => void seen.push(what);
/**
 * Goes past the longest delay of the cases, 2000 ms, so that a result that is still due has come
 * by then.
 */
const settle = () => jest.advanceTimersByTimeAsync(3000);

/**
 * The native module and the store both hold the session, so the two must change together.
 */
function signIn(sessionId: string): void {
  CarvolinManager.handleSessionAuthenticated(sessionId, 1);
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: sessionId, userId: 1 } });
}

function logOut(): void {
  CarvolinManager.handleSessionInvalidated();
  dispatch({ type: RESET_SESSION });
}

const transaction = { __typename: 'Transaction', id: 't1', shortName: 'Tunes', category: null };
const ANSWERS: Record<string, object> = {
  TransactionRelatedHistoryDeeplink: { data: { transaction } },
  ResumeOnboardingExperiment: {
    data: {
      viewer: { __typename: 'User', id: 'u', cohort: { __typename: 'C', slug: 'resume_on' } },
    },
  },
};
const FAILURE = { data: null, errors: [{ message: 'No', extensions: { code: 'NOT_FOUND' } }] };

beforeEach(() => {
  jest.useFakeTimers();
  // The store and the native module outlive a test, so the session of the previous test ends here.
  logOut();
  [seen, sent, answerAll] = [[], [], []];
  // Takes the place of the modal navigator: instead of opening a modal, it notes the name of the
  // target.
  navigationRefs.appModal.current = {
    getState: () => ({ index: 0, routes: [{ key: 'main', name: 'AppModal_Main' }] }),
    dispatch: ({ payload }: { payload: { name: string } }) => see(payload.name),
  } as unknown as AppNavigation;
  globalThis.fetch = jest.fn(async (_url: unknown, init?: RequestInit) => {
    const { operationName = 'REST' } = JSON.parse(init?.body as string) as Record<string, string>;
    sent.push(operationName);
    await new Promise<void>((resolve) => answerAll.push(resolve));
    // A request without an operation name counts as REST and gets 409, which makes
    // `deleteAndLogOut` fail. A GraphQL request gets 200, and a failure is in its body, as in
    // `FAILURE`.
    const status = operationName === 'REST' ? 409 : 200;
    return new Response(JSON.stringify(ANSWERS[operationName] ?? FAILURE), {
      status,
      headers: { 'content-type': 'application/json' },
    });
  }) as typeof fetch;
});
afterEach(() => jest.useRealTimers());

const picker = ignoreAfterLogout({
  pick: () => new Promise<void>((resolve) => answerAll.push(resolve)),
});

describe.each<[string, () => unknown, () => unknown]>([
  [
    'the page that a link opens',
    () => openLink('/dashboard/transactionRelatedHistory/t1'),
    () => seen.includes('AppModal_TransactionRelatedHistory'),
  ],
  [
    'the alert about a failed mutation',
    () => requestDisableAccount({ accountId: 'a', deleteHistory: true }).catch(handleMutationError),
    () => seen.includes('AppModal_Alert'),
  ],
  [
    'the alert about a failed REST request',
    () => deleteAndLogOut(1),
    () => seen.includes('AppModal_Alert'),
  ],
  [
    'the variant of an experiment',
    enterResumeOnboardingExperiment,
    () => Object.keys(getState().onboarding.experiments).length > 0,
  ],
  ['a file that the user picked', () => picker.pick().then(() => see('file')), () => seen.length],
  [
    'work that was scheduled for later',
    () => runLater(() => see('later'), 2000),
    () => seen.length,
  ],
  [
    'work that continues after a pause',
    () => sleep(2000).then(() => see('later')),
    () => seen.length,
  ],
  ['a debounced call', debounceTrailing(() => see('call'), 2000), () => seen.length],
])('the late result of an action: %s', (_, begin, hasCome) => {
  const finish = async () => {
    for (const answer of answerAll) answer();
    await settle();
  };

  test('an action’s result appears even if the user signs in before it arrives', async () => {
    void begin();
    await jest.advanceTimersByTimeAsync(1000);
    signIn('sam');
    await finish();
    expect(hasCome()).toBeTruthy();
  });

  test('an action’s result does not appear after a logout, even if the same user signs in again', async () => {
    signIn('sam');
    void begin();
    await jest.advanceTimersByTimeAsync(1000);
    logOut();
    // The session id is the same as before, so comparing the ids at the start and at the end would
    // not notice the logout.
    signIn('sam');
    await finish();
    expect(hasCome()).toBeFalsy();
  });
});
