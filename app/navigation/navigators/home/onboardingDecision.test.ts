/*
 * Checks which screen `decideOnboarding` chooses from the user's data, a due push prompt and an
 * unfinished onboarding. The first table covers users who go straight to a prompt or pop-ups, the
 * second those who see onboarding and the inputs it receives.
 */
import { decideOnboarding } from './onboardingDecision';

type Viewer = Parameters<typeof decideOnboarding>[0];

const product = (termsAccepted: boolean) => ({ id: 'p', termsAccepted, status: 'active' });

/**
 * Describes an existing user who needs no onboarding. Changes replace whole top-level fields, so a
 * row that passes `products` with one product also removes the other.
 */
const viewer = (changes: Partial<Viewer> = {}): Viewer =>
  ({
    __typename: 'User',
    id: 'user_1',
    shouldEnterVelmorMoneyOnboarding: null,
    dismissibles: [],
    products: { velmorMoney: product(true), velmorSignatureCard: product(false) },
    ...changes,
  }) as Viewer;

/**
 * A skipped survey counts as answered, so it is not required again.
 */
const surveyed = [{ id: 'd', stepName: 'onboarding_survey_completed', outcome: 'skipped' }];

test.each([
  ['an existing user sees the pop-ups', viewer(), false, false, { kind: 'popups' }],
  [
    'a due prompt for push notifications comes before the pop-ups',
    viewer(),
    true,
    false,
    { kind: 'pushPrompt' },
  ],
  [
    'no prompt for push notifications appears before the user has accepted the terms',
    viewer({ products: { velmorMoney: product(false) } as Viewer['products'] }),
    true,
    false,
    { kind: 'popups' },
  ],
])('first screen after the sign-in: %s', (_, given, needsPush, resumes, expected) => {
  expect(decideOnboarding(given, needsPush, resumes)).toEqual(expected);
});

// In the last row both triggers apply, and the expected reason shows that
// `shouldEnterVelmorMoneyOnboarding` wins over `resume_onboarding`.
test.each([
  [
    'a new user',
    viewer({ shouldEnterVelmorMoneyOnboarding: 'velmorMoney_new' }),
    false,
    {
      hasMasterAccountsLinked: false,
      requireAttributionSurvey: true,
      reason: 'shouldEnterVelmorMoneyOnboarding_velmorMoney_new',
    },
  ],
  [
    'a user with an unfinished onboarding and an answered survey',
    viewer({ dismissibles: surveyed as Viewer['dismissibles'] }),
    true,
    { hasMasterAccountsLinked: true, requireAttributionSurvey: false, reason: 'resume_onboarding' },
  ],
  [
    'a user who has answered the survey in another product',
    viewer({ products: { velmorSignatureCard: product(true) } as Viewer['products'] }),
    true,
    { requireAttributionSurvey: false, requireActivateVelmorMoney: true },
  ],
  [
    'a user of another product with an unfinished onboarding',
    viewer({ shouldEnterVelmorMoneyOnboarding: 'velmorCard' }),
    true,
    {
      hasMasterAccountsLinked: false,
      reason: 'shouldEnterVelmorMoneyOnboarding_velmorCard',
    },
  ],
])('%s sees onboarding', (_, given, resumes, inputs) => {
  const decision = decideOnboarding(given, false, resumes);
  // Each row names only the inputs that it is about, and `objectContaining` lets the others have
  // any value. `goalsOn` is expected to be false in every row.
  expect(decision).toEqual({
    kind: 'onboarding',
    inputs: expect.objectContaining({ goalsOn: false, ...inputs }),
  });
});
