/*
 * Covers the path of onboarding from its flags to its steps: the sequence generator alone, the
 * reducer that fills in the sequence when the user signs in or enters onboarding, and the decision
 * to enter it again. The reducer tests pass each state on to the next action by hand. The real
 * store serves only to fill the other parts of the state when persistence is tested.
 */
import { AFTER_AUTHENTICATION, RESET_SESSION } from '~/api/sessionConstants';

import { getStore } from '../../store/getStore';
import { pickPersistedState } from '../../store/pickPersistedState';
import { generateOnboardingSequence } from './generateOnboardingSequence';
import { onboardingReducer, type OnboardingState } from './onboardingReducer';
import { OnboardingStep as Step } from './OnboardingStep';
import { shouldReenterOnboarding } from './shouldReenterOnboarding';

/**
 * The end of the sequence after `userJourney`, written out here so that a change to the
 * generator's own list makes the tests fail.
 */
const AFTER_JOURNEY = [
  Step.accountSharingInvite,
  Step.dynamicExtendedOnboarding,
  Step.financialGoalsSimplifiedIntro,
  Step.commitToFinances,
  Step.chatbotBetaInitial,
  Step.widgets,
  Step.challenges,
  Step.complete,
];

// In the first case the teaser flag is set but has no effect, because the teaser also needs linked
// accounts to be missing or onboarding to be resumed.
test.each<[string, Parameters<typeof generateOnboardingSequence>[0], Step[]]>([
  [
    'a user with linked accounts has no onboarding steps',
    { hasMasterAccountsLinked: true, showOnboardingInsightTeaser: true },
    [],
  ],
  [
    'onboarding begins with linking accounts if the user has not linked any',
    { hasMasterAccountsLinked: false },
    [Step.linkAccounts, Step.userJourney, ...AFTER_JOURNEY],
  ],
  [
    'a resumed onboarding skips finished steps',
    {
      hasMasterAccountsLinked: true,
      shouldResume: true,
      needToEnablePushNotifications: true,
      requireAttributionSurvey: true,
      completedSteps: [Step.enablePush, Step.survey, Step.userJourney],
    },
    AFTER_JOURNEY,
  ],
  [
    'the debug version of onboarding shows even finished steps',
    {
      hasMasterAccountsLinked: true,
      devOnlySkipOnboardingScreens: true,
      completedSteps: [Step.complete],
    },
    [Step.devExtendedOnboardingIntro, Step.userJourney, ...AFTER_JOURNEY],
  ],
])('steps of onboarding: %s', (_name, flags, steps) => {
  expect(generateOnboardingSequence(flags)).toEqual(steps);
});

test('onboarding skips steps that were finished before, unless the user has logged out since', () => {
  const done = onboardingReducer(undefined, {
    type: 'onboarding/SET_STEP_COMPLETED',
    payload: Step.userJourney,
  });
  // The user has linked accounts, so the tail appears only because onboarding is resumed.
  // `userJourney` is missing from it because it was completed above.
  const entered = onboardingReducer(done, {
    type: 'onboarding/ENTER_ONBOARDING',
    payload: { reason: 'resume_onboarding', hasMasterAccountsLinked: true },
  });
  expect(entered).toMatchObject({ isOnboarding: true, sequence: AFTER_JOURNEY });
  // Logging out also forgets the completed steps, so the next user gets all of them.
  expect(onboardingReducer(entered, { type: RESET_SESSION })).toMatchObject({
    isOnboarding: false,
    completedOnboardingSteps: [],
  });
});

test('a returning user who restarts the app during onboarding gets the remaining steps', () => {
  // `signedUp: false` marks a user who signed in to an existing account.
  const signedIn = onboardingReducer(undefined, {
    type: AFTER_AUTHENTICATION,
    payload: { shouldEnterOnboarding: 'velmorMoney_newUser', signedUp: false },
  });
  // Keeps only what survives a restart of the app.
  const stored = pickPersistedState({ ...getStore().getState(), onboarding: signedIn }).onboarding;
  // Imitates the restart: the stored fields are laid over a fresh initial state.
  const restarted = onboardingReducer(
    { ...onboardingReducer(undefined, { type: 'init' }), ...stored },
    {
      type: 'onboarding/ENTER_ONBOARDING',
      payload: { reason: 'velmorMoney_newUser', hasMasterAccountsLinked: false },
    },
  );
  // The payload above says nothing about a returning user, so this value can only come from the
  // stored state. Without it, the `welcomeBack` step would be lost.
  expect(restarted.isReturning).toBe(true);
  expect(restarted.sequence.slice(0, 2)).toEqual([Step.welcomeBack, Step.linkAccounts]);
});

// Each row changes one field of a state that does qualify. Re-entry needs the "on" variant and at
// least one completed step, but not the last one, and the user must not have continued without
// checking.
test.each<[Partial<OnboardingState>, boolean]>([
  [{}, true],
  [{ experiments: {} }, false],
  [{ experiments: { 'resume-onboarding': 'resume-onboarding_off' } }, false],
  [{ continuedWithoutChecking: true }, false],
  [{ completedOnboardingSteps: [] }, false],
  [{ completedOnboardingSteps: [Step.survey, Step.complete] }, false],
])('shouldReenterOnboarding of half-finished onboarding with %j is %j', (change, isExpected) => {
  const halfWay: OnboardingState = {
    ...onboardingReducer(undefined, { type: 'init' }),
    experiments: { 'resume-onboarding': 'resume-onboarding_on' },
    completedOnboardingSteps: [Step.survey],
  };
  expect(shouldReenterOnboarding({ ...halfWay, ...change })).toBe(isExpected);
});

test('onboarding of a returning user begins with the terms, a greeting, and linking an account', () => {
  // `linkAccounts` is expected although the payload says that accounts are linked, a value for
  // which `generateOnboardingSequence` itself leaves this step out.
  const { sequence } = onboardingReducer(undefined, {
    type: AFTER_AUTHENTICATION,
    payload: {
      shouldEnterOnboarding: 'velmorMoney_newUser',
      signedUp: false,
      hasMasterAccountsLinked: true,
      userProducts: { velmorMoney: { termsAccepted: false } },
    },
  });
  // Compares with plain strings instead of `Step` members, so the test also fixes the values
  // behind the names.
  expect(sequence.slice(0, 3)).toEqual([
    'activateVelmorMoneyProduct',
    'welcomeBack',
    'linkAccounts',
  ]);
});
