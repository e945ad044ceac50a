/*
 * Tests `endStep` together with the real walk through the store's sequence, with the network, the
 * teaser's eligibility check and the return to home mocked. Each test builds a fake stack, ends a
 * step on its first screen, waits for the promises to settle and then looks at which routes were
 * opened.
 */
import { determineInsightTeaserEligibility } from '~/components/onboarding/determineInsightTeaserEligibility';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { OnboardingStep as Step } from '~/state/slices/onboarding/OnboardingStep';
import { getStore } from '~/state/store/getStore';
import { logger } from '~/utilities/logger/logger';
import { endStep } from './leaveStep';

jest.mock('~/components/onboarding/determineInsightTeaserEligibility');
jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/navigation/helpers/returnToHome');

/**
 * A timer fires only after the queue of pending promise callbacks is empty, so the mocked awaits
 * inside `endStep` are through by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

/**
 * `navigate` pushes onto the same array that `getState` reads, so the newest route counts as the
 * topmost one, which `leave` compares with the screen's key. `opened` leaves out the starting
 * route.
 */
function openStack() {
  const routes = [{ key: 'first' }];
  const navigation = {
    getState: () => ({ routes, index: routes.length - 1 }),
    navigate: (key: string) => routes.push({ key }),
  } as unknown as AppNavigation;
  return {
    screen: { navigation, route: { key: 'first' } },
    opened: () => routes.slice(1).map(({ key }) => key),
  };
}

const store = getStore();

beforeEach(() => {
  // An answer without `data` makes `joinAgentTierMvpExperiment` return false, so the second
  // experiment is not joined.
  jest.mocked(executeGraphQLQuery).mockResolvedValue({} as never);
  enterOnboarding({
    reason: 'test',
    hasMasterAccountsLinked: false,
    showOnboardingInsightTeaser: true,
    completedSteps: [],
  });
});

test('an onboarding step opens the next step only once, even if the user presses its button again', async () => {
  jest.mocked(determineInsightTeaserEligibility).mockResolvedValue(true);
  const { screen, opened } = openStack();
  const report = jest.fn();
  endStep(screen, Step.linkAccounts, report);
  // This press comes while the first is still being handled, so `leave` finds the key in its set.
  // The press after `settle` is ignored for another reason: the teaser is now on top.
  endStep(screen, Step.linkAccounts, report);
  await settle();
  endStep(screen, Step.linkAccounts, report);
  await settle();
  expect(opened()).toEqual(['Onboarding_InsightTeaser']);
  expect(report).toHaveBeenCalledTimes(1);
});

test('an onboarding step is skipped if the app cannot check whether the user is eligible for it', async () => {
  const logged = jest.spyOn(logger, 'error').mockImplementation();
  jest.mocked(determineInsightTeaserEligibility).mockRejectedValue(new Error('offline'));
  const { screen, opened } = openStack();
  endStep(screen, Step.linkAccounts);
  await settle();
  expect(opened()).toEqual(['Onboarding_AccountSharingInvite']);
  expect(logged).toHaveBeenCalledTimes(1);
  // The teaser was passed over, not finished, so it is absent here.
  expect(store.getState().onboarding.completedOnboardingSteps).toEqual([Step.linkAccounts]);
});

test.each([Step.complete, Step.survey])(
  'if nothing follows the step %s, onboarding returns to home',
  async (step) => {
    // Both cases share this mock, so a call left over from the first would be counted in the
    // second.
    jest.mocked(returnToHome).mockClear();
    const { screen, opened } = openStack();
    endStep(screen, step);
    await settle();
    expect(opened()).toEqual([]);
    expect(returnToHome).toHaveBeenCalledTimes(1);
  },
);
