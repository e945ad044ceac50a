/*
 * Exercises the sign-up steps through `useAuthUtils` inside the real `AuthUtilsProvider`, with the
 * API calls, tracking, experiment group and sign-in replaced by mocks. Each test opens a fresh
 * provider, runs handlers one after another, and reads the outcome from the context value, the
 * mocks or the dispatched navigation actions. The user segment store is the real one, so its
 * content outlives a single test.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { checkSignupSSOEmail } from '~/api/checkSignupSSOEmail';
import { createSSOAccount } from '~/api/createSSOAccount';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { loginSSO } from '~/state/slices/session/loginSSO';
import { setUserSegmentAnswer } from '~/state/stores/userSegment/setUserSegmentAnswer';
import { useUserSegmentStore } from '~/state/stores/userSegment/useUserSegmentStore';
import type { AuthUtils } from './AuthUtils';
import { AuthUtilsProvider } from './AuthUtilsProvider';
import { useAuthUtils } from './useAuthUtils';

// Jest hoists these calls above the imports, so the provider already receives the mocks when it
// loads.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('~/api/checkSignupSSOEmail', () => ({ checkSignupSSOEmail: jest.fn() }));
jest.mock('~/api/createSSOAccount', () => ({ createSSOAccount: jest.fn() }));
jest.mock('~/api/linkSSOAccount', () => ({ linkSSOAccount: jest.fn() }));
jest.mock('~/experiments/useDeviceCohortSlug', () => ({ useDeviceCohortSlug: jest.fn() }));
jest.mock('~/state/slices/session/loginSSO', () => ({ loginSSO: jest.fn() }));

const dispatch = jest.fn();
/**
 * The provider navigates by dispatching `navigate` actions, whose payload has the route as `name`.
 * This lists the routes in the order they were opened.
 */
const visited = () => dispatch.mock.calls.map(([{ payload }]) => payload.name);

async function open() {
  const { result } = await renderHook(useAuthUtils, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AuthUtilsProvider navigation={{ dispatch }}>{children}</AuthUtilsProvider>
    ),
  });
  // Reads `result.current` on each run, because the provider builds new handlers when its state
  // changes. `act` applies the state updates before the next assertion.
  const run = (use: (utils: AuthUtils) => unknown) =>
    act(async () => {
      await use(result.current);
    });
  return { result, run };
}

const ANN = { firstName: 'Ann', lastName: 'Lee' };
const submit = (utils: AuthUtils) =>
  utils.handleSubmitSignupVelmorEmail({ email: 'ann@example.com' });

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps return values, so a group set by an earlier test has
  // to be reset here.
  jest.mocked(useDeviceCohortSlug).mockReturnValue(null);
});

describe('the e-mail check before a sign-up', () => {
  // Each row holds the response, the expected message and the expected route. A `null` response
  // makes the request reject.
  test.each([
    [{ status: 'validation-error', message: 'Not an e-mail' }, 'Not an e-mail', undefined],
    [{ status: 'email-unavailable', message: 'Taken' }, 'Taken', undefined],
    [{ status: 'velmor-account' }, null, 'Authentication_SignInWithVelmor'],
    [{ status: 'ok' }, null, 'Authentication_VelmorSignup'],
    [null, 'Something went wrong', undefined],
  ])(
    'the sign-up shows an error or continues, depending on the e-mail check’s response %p',
    async (answer, message, route) => {
      const { result, run } = await open();
      if (answer) jest.mocked(checkSignupSSOEmail).mockResolvedValue(answer);
      else jest.mocked(checkSignupSSOEmail).mockRejectedValue(new Error('Offline'));
      await run((utils) => utils.handleTellUsAboutYourself(ANN));
      await run(submit);
      expect(result.current).toMatchObject({
        names: ANN,
        email: 'ann@example.com',
        signupVelmorErrorMessage: message,
      });
      // Entry 0 is the e-mail screen that `handleTellUsAboutYourself` opened, so entry 1 is the
      // result of the check, or `undefined` if no screen followed.
      expect(visited()[1]).toBe(route);
      // Tracked last in each of these cases, even after a refusal or a rejection.
      expect(trackEvent).toHaveBeenLastCalledWith('Registration Terms accepted');
      await run((utils) => utils.clearSignupVelmorErrorMessage());
      expect(result.current.signupVelmorErrorMessage).toBeNull();
      await run((utils) => utils.handleStartLogin());
      expect(dispatch.mock.lastCall[0].payload).toMatchObject({
        name: 'Authentication_LogIn',
        params: { email: 'ann@example.com' },
      });
    },
  );

  test('the e-mail check fails without a request if the user has not entered a name', async () => {
    const { result, run } = await open();
    await run(submit);
    // The missing names are noticed before the address is stored, so `email` stays undefined too.
    expect(result.current).toMatchObject({
      email: undefined,
      signupVelmorErrorMessage: 'Something went wrong',
    });
    expect(checkSignupSSOEmail).not.toHaveBeenCalled();
  });
});

// The expected routes rely on `SIGN_UP` being the screen that asks for the name, so
// `ENABLE_SSO_SIGNUP` has to be on.
test.each([
  [null, undefined, ['Authentication_TellUsAboutYourself']],
  ['user-segments-onboarding_off', undefined, ['Authentication_TellUsAboutYourself']],
  [
    'user-segments-onboarding_on',
    true,
    ['Authentication_UserSegmentsFirstQuestion', 'Authentication_TellUsAboutYourself'],
  ],
  [
    'user-segments-onboarding_on',
    false,
    ['Authentication_UserSegmentsFirstQuestion', 'Authentication_UserSegmentsSecondQuestion'],
  ],
])(
  'sign-up asks about savings only in the experiment group “on” (group %p, first answer %p)',
  async (slug, answer, routes) => {
    jest.mocked(useDeviceCohortSlug).mockReturnValue(slug);
    const { run } = await open();
    await run((utils) => utils.handleChooseGoal());
    if (answer !== undefined) await run((utils) => utils.handleChooseFirstUserSegment({ answer }));
    expect(visited()).toEqual(routes);
  },
);

test.each([
  [true, null],
  [false, 'bills'],
])(
  'the stored obstacle to saving is deleted only if the user is satisfied with their savings (%p)',
  async (answer, told) => {
    // Fills the store in each case, so neither depends on what the other left behind.
    setUserSegmentAnswer('savingsObstacle', 'bills');
    const { run } = await open();
    await run((utils) => utils.handleChooseFirstUserSegment({ answer }));
    expect(useUserSegmentStore.getState().savingsObstacle).toBe(told);
  },
);

test('the user is not signed in if their account could not be created', async () => {
  const { result } = await open();
  jest.mocked(createSSOAccount).mockRejectedValue(new Error('Taken'));
  // The returned promise itself is under test. `loginSSO` comes after `createSSOAccount`, so the
  // rejection skips it.
  await expect(result.current.handleSignupAfterVelmorAccountCreation()).rejects.toThrow('Taken');
  expect(loginSSO).not.toHaveBeenCalled();
});
