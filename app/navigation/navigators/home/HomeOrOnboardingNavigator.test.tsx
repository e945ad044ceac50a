/*
 * Tests how the home screen chooses between the tabs and onboarding when the check for onboarding
 * fails, is slow or succeeds, and how pop-ups resume after the prompt for push notifications. API
 * answers are scripted for each test, and the results are read from the screen and the shared
 * store. Because that store outlives a test, most tests first reset the session, and those that
 * enter onboarding leave it again at the end.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { LOGIN_EMAIL_COMPLETE, RESET_SESSION } from '~/api/sessionConstants';
import { Route } from '~/navigation/helpers/Route';
import { changeNetwork } from '~/platform/network/network.fake';
import { exitOnboarding } from '~/state/slices/onboarding/exitOnboarding';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { setLegacyCvReonboarding } from '~/state/stores/legacyCvReonboarding/useLegacyCvReonboardingStore';
import { setIntents } from '~/state/stores/signupIntent/setIntents';
import { useSignupIntentStore } from '~/state/stores/signupIntent/useSignupIntentStore';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { HomeOrOnboardingNavigator } from './HomeOrOnboardingNavigator';

jest.mock('./tabs/HomeNavigator', () => {
  // The factory runs before this module's imports are ready, so it has to load `Text` itself.
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { HomeNavigator: () => <Text>the tabs</Text> };
});

const failed = new Error('down');
/**
 * Lets two side requests fail, so that the tests which spread this depend only on the answers they
 * add.
 */
const UNANSWERED = { CompleteSetupValueProp: failed, ResumeOnboardingExperiment: failed };

// One test switches to fake timers. Restoring them here keeps later tests from hanging even if
// that test fails halfway.
afterEach(() => jest.useRealTimers());

test('if all requests of the home screen fail, the tabs stay visible and links to the app still work', async () => {
  setIntents(['budget']);
  const { service } = await renderScreen(HomeOrOnboardingNavigator, {
    route: Route.HomeDrawer_Main,
    api: { ...UNANSWERED, EnterOnboardingIfNeeded: failed },
  });
  await waitFor(() =>
    expect(getStore().getState().session.hasDeterminedIfOnboardingNeeded).toBe(true),
  );
  // The request must have been sent although it fails, and the stored intents are emptied
  // nevertheless.
  expect(service.requestsOf('CompleteSetupValueProp')).not.toEqual([]);
  expect(screen.getByText('the tabs')).toBeTruthy();
  expect(useSignupIntentStore.getState().intents).toEqual([]);
});

test('a failed check of whether the user needs onboarding is repeated once the connection returns', async () => {
  getStore().dispatch({ type: RESET_SESSION });
  const { service } = await renderScreen(HomeOrOnboardingNavigator, {
    route: Route.HomeDrawer_Main,
  });
  await screen.findByText('the tabs');
  // No answers are scripted yet, so the check can't succeed. The flag must still become true,
  // hence the generous timeout.
  await waitFor(
    () => expect(getStore().getState().session.hasDeterminedIfOnboardingNeeded).toBe(true),
    { timeout: 20_000 },
  );
  // These answers must be in place before the network change, because that change triggers the
  // repeated check.
  service.answer({
    ...UNANSWERED,
    Ping: {},
    EnterOnboardingIfNeeded: { viewer: { shouldEnterVelmorMoneyOnboarding: 'velmorMoney_new' } },
    SignatureCardOnboardingTermsOfService: { viewer: {} },
  });
  await act(async () => changeNetwork(true));
  await waitFor(() => expect(getStore().getState().onboarding.isOnboarding).toBe(true));
  await act(async () => exitOnboarding());
}, 60_000);

test('a slow check for onboarding neither blocks links to the app nor prevents onboarding', async () => {
  getStore().dispatch({ type: RESET_SESSION });
  jest.useFakeTimers({ doNotFake: ['performance'] });
  const late = Promise.withResolvers<object>();
  await renderScreen(HomeOrOnboardingNavigator, {
    route: Route.HomeDrawer_Main,
    api: {
      ...UNANSWERED,
      SignatureCardOnboardingTermsOfService: { viewer: {} },
      EnterOnboardingIfNeeded: () => late.promise,
    },
  });
  // Six seconds pass without an answer, and the flag must be true by then. The late answer that
  // follows must still start onboarding.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(getStore().getState().session.hasDeterminedIfOnboardingNeeded).toBe(true);
  late.resolve({ viewer: { shouldEnterVelmorMoneyOnboarding: 'velmorMoney_new' } });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(getStore().getState().onboarding.isOnboarding).toBe(true);
  await act(async () => exitOnboarding());
});

test.each([
  [
    'has not accepted the terms yet',
    { shouldEnterVelmorMoneyOnboarding: 'velmorMoney_new' },
    'Agree and Continue',
  ],
  [
    'switches from the former app to this one',
    { shouldEnterLegacyCvReonboarding: true, products: { velmorMoney: { termsAccepted: true } } },
    'Take Control of Your Finances',
  ],
])(
  'a user who %s sees onboarding before the tabs',
  async (_, viewer, text) => {
    const { dispatch } = getStore();
    dispatch({ type: RESET_SESSION });
    setPushNotificationStatus('skipped');
    await renderScreen(HomeOrOnboardingNavigator, {
      route: Route.HomeDrawer_Main,
      api: {
        ...UNANSWERED,
        EnterOnboardingIfNeeded: { viewer },
        SignatureCardOnboardingTermsOfService: { viewer: {} },
      },
    });
    await screen.findByText(text, {}, { timeout: 30_000 });
    expect(screen.queryByText('the tabs')).toBeNull();
    // Undoes both kinds of onboarding, whichever one the row has started, so that the next test
    // doesn't begin inside it.
    await act(async () => {
      setLegacyCvReonboarding(false);
      exitOnboarding();
    });
  },
  60_000,
);

test.each([
  ['resume if the user is still signed in', false],
  ['stay paused if the user was signed out', true],
])('after the prompt for push notifications, pop-ups %s', async (_, isSignedOut) => {
  const { dispatch, getState } = getStore();
  dispatch({ type: RESET_SESSION });
  // Must follow the reset, which would otherwise discard this sign-in.
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  const velmorMoney = { __typename: 'Product', id: 'money', termsAccepted: true };
  const { opened } = await renderScreen(HomeOrOnboardingNavigator, {
    route: Route.HomeDrawer_Main,
    api: {
      ...UNANSWERED,
      EnterOnboardingIfNeeded: {
        viewer: {
          __typename: 'User',
          id: 'user',
          shouldEnterVelmorMoneyOnboarding: null,
          shouldEnterLegacyCvReonboarding: false,
          dismissibles: [],
          products: { __typename: 'Products', velmorMoney, velmorSignatureCard: null },
        },
      },
    },
  });
  await waitFor(() => expect(opened).toHaveLength(1));
  const { onClose } = opened[0]!.params as { onClose: () => void };
  // Signing out comes before `onClose`, so that the callback already finds the session without a
  // user when it decides about the pop-ups.
  await act(() => {
    if (isSignedOut) dispatch({ type: RESET_SESSION });
    onClose();
  });
  // The expected value equals the row's flag: pop-ups are no longer paused for a signed-in user
  // (false) and remain paused after signing out (true).
  expect(getState().session.popupsPaused).toBe(isSignedOut);
});
