/*
 * Drives the onboarding navigators with scripted API answers and presses their visible texts in
 * the order a user would. Several tests share one pattern: `enterOnboarding` fills the store, with
 * `completedSteps` leaving out the steps that a test does not need, and `renderScreen` then mounts
 * the navigator. Presses move the flow along, and the test ends by checking the store and the
 * requests that `service` recorded. Other tests render a single page taken from `linkingSteps` or
 * `closingSteps`, or call `findEligibleRoute` directly to check which route comes next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { URLS } from '~/config/URLS';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Route } from '~/navigation/helpers/Route';
import { enterOnboarding } from '~/state/slices/onboarding/enterOnboarding';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import {
  setLegacyCvReonboarding,
  useLegacyCvReonboardingStore,
} from '~/state/stores/legacyCvReonboarding/useLegacyCvReonboardingStore';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { scriptApi } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { LegacyCvReonboardingNavigator } from './LegacyCvReonboardingNavigator';
import { closingSteps } from './closingSteps';
import { findEligibleRoute } from './handleNextStep';
import { linkingSteps } from './linkingSteps';
import { OnboardingNavigator } from './OnboardingNavigator';
import { OnboardingSequenceStepToRoute } from './OnboardingSequenceStepToRoute';

// Jest moves this call above the imports, so the factory may only use outside names that start
// with `mock`. `mockChallenges` should stay a function declaration, because a `const` might not be
// set yet when the factory runs.
jest.mock('~/screens/challenges/flow/Challenges', () => ({ Challenges: mockChallenges }));
// Replaces the module with a mock, so the test about banks that can’t be linked can check when an
// external link is requested and with which URL.
jest.mock('~/navigation/helpers/openExternalLink');

/**
 * Reduces the challenges page to one text whose press calls `onContinue`, so the back button test
 * can pass that step without the content of the real page.
 */
function mockChallenges({ onContinue }: { onContinue: () => void }) {
  return <Text onPress={onContinue}>Join challenge</Text>;
}

test('if no onboarding step is left, the user returns to home, and pop-ups are allowed again', async () => {
  const { getState } = getStore();
  enterOnboarding({ reason: 'test', hasMasterAccountsLinked: true });
  // Checks the starting state first. Without this, the final `false` could pass even if onboarding
  // had never paused the pop-ups.
  expect(getState().session.popupsPaused).toBe(true);
  // Only the onboarding navigator is mounted, so the ref of the home stack is filled by hand with
  // an object that reports a single route.
  navigationRefs.homeStack.current = {
    getState: () => ({ routes: [{}] }),
  } as unknown as AppNavigation;
  await renderScreen(OnboardingNavigator, { route: Route.HomeOrOnboarding_Onboarding });
  // The search for an eligible step is asynchronous, so the exit happens some time after
  // rendering. It finds no route, which makes the navigator call `returnToHome` instead of opening
  // a page.
  await waitFor(() => expect(getState().onboarding.isOnboarding).toBe(false));
  expect(getState().session.popupsPaused).toBe(false);
});

test('each page of onboarding completes its own step and opens the next one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { linkAccounts, onboardingInsightTeaser, userJourney, ...steps } = OnboardingStep;
  // These three steps are passed as completed below, so their pages are not part of this run.
  // `steps` keeps the others for the expected order at the end.
  const unseen = [linkAccounts, onboardingInsightTeaser, userJourney];
  enterOnboarding({
    reason: 'test',
    hasMasterAccountsLinked: true,
    shouldResume: true,
    requireActivateVelmorMoney: true,
    isReturning: true,
    showAboutUserScreen: true,
    showSharedFinancesScreen: true,
    requireAttributionSurvey: true,
    completedSteps: [...unseen, steps.financialGoalsSimplifiedIntro],
  });
  // The survey is answered in two parts: pressing 'TV' picks this channel and pressing 'Big Game'
  // picks the campaign, so the request has to carry the ids `tv` and `game`.
  const tv = { id: 'tv', slug: 'tv-commercial', name: 'TV', detailed_attribution: true };
  const game = { id: 'game', slug: 'game', name: 'Big Game', featured: true };
  const { service } = await renderScreen(OnboardingNavigator, {
    route: Route.HomeOrOnboarding_Onboarding,
    api: {
      SignatureCardOnboardingTermsOfService: { viewer: {} },
      ActivateProduct: {},
      OnboardingWelcomeBack: { viewer: { name: 'Sam Rivers' } },
      UpdateUserAttributes: {},
      AdChannels: { adChannels: [tv] },
      AdCampaigns: { adCampaigns: [game] },
      AnswerAttributionSurvey: {},
      MarkDismissible: {},
      OnboardingMaritalStatus: { viewer: { attributes: { isMarried: true } } },
      // Builds the answer from the requested slug, so a married user gets
      // `account-sharing-invite-married_nextSteps`. The check of the request’s variables below
      // shows which slug was asked for.
      AccountSharingInviteCohort: ({ experimentSlug }) => ({
        viewer: { accountSharingInvite: { slug: `${experimentSlug as string}_nextSteps` } },
      }),
      DynamicExtendedOnboardingLite: { viewer: {} },
    },
  });
  const getDone = () => getStore().getState().onboarding.completedOnboardingSteps;
  // The list can already hold the steps passed in as completed, so its length is noted here and
  // only what the presses add is compared.
  const before = getDone().length;
  // The presses run one after another, and each waits for its text to appear, because a page opens
  // only after the one before it is done. 'Continue' is listed three times, so what it presses
  // depends on its position in the list.
  for (const text of [
    'Agree and Continue',
    /^Welcome Back, Sam/,
    'Continue',
    'I own a home',
    'Continue',
    'My partner',
    'Continue',
    'TV',
    'Big Game',
    'They create their own login',
    'Maybe later',
    'Save for a goal',
    'Skip',
  ])
    await fireEvent.press(await screen.findByText(text, {}, { timeout: 30_000 }));
  // `toEqual` checks the order as well as the content, so a step that is completed twice, left out
  // or completed too early fails here.
  await waitFor(() =>
    expect(getDone().slice(before)).toEqual([
      steps.activateVelmorMoneyProduct,
      steps.welcomeBack,
      steps.aboutTheUser,
      steps.sharedFinances,
      steps.survey,
      steps.accountSharingInvite,
      steps.dynamicExtendedOnboarding,
    ]),
  );
  // The marital status decides the slug: `isMarried: true` leads to
  // `account-sharing-invite-married`. A later test covers the other value.
  expect(service.requestsOf('AccountSharingInviteCohort')[0]!.variables).toEqual({
    experimentSlug: 'account-sharing-invite-married',
  });
  // Groups the inputs by request name and not by time, so the survey answer comes first in the
  // list although the welcome page was finished before the survey.
  const sent = ['AnswerAttributionSurvey', 'MarkDismissible'].flatMap((name) =>
    service.requestsOf(name).map(({ variables }) => variables['input']),
  );
  // For arrays, `toMatchObject` requires the same length, so there must be exactly one survey
  // answer and two `MarkDismissible` requests. Further fields within an input are ignored.
  expect(sent).toMatchObject([
    { marketingAdChannelNodeId: 'tv', marketingCampaignNodeId: 'game' },
    { stepName: 'onboarding_returning_user_welcome_back_viewed', outcome: 'completed' },
    { stepName: 'onboarding_survey_completed', outcome: 'completed' },
  ]);
}, 90_000);

test('onboarding saves that a survey was skipped, and how often the user wants to check their finances', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { survey, commitToFinances, ...others } = OnboardingStep;
  // All steps except the survey and the commitment page count as completed, so 'Skip' below
  // belongs to the survey and 'Twice A Week' to the page after it.
  enterOnboarding({
    reason: 'test',
    hasMasterAccountsLinked: true,
    shouldResume: true,
    requireAttributionSurvey: true,
    completedSteps: Object.values(others),
  });
  const friend = { id: 'friend', slug: 'friend', name: 'A friend', detailed_attribution: false };
  const { service } = await renderScreen(OnboardingNavigator, {
    route: Route.HomeOrOnboarding_Onboarding,
    api: { AdChannels: { adChannels: [friend] }, MarkDismissible: {} },
  });
  for (const text of ['Skip', 'Twice A Week', 'Continue'])
    await fireEvent.press(await screen.findByText(text, {}, { timeout: 30_000 }));
  await screen.findByText('For now, you can go explore!');
  await fireEvent.press(screen.getByText("Let's Go!"));
  await waitFor(() => expect(getStore().getState().onboarding.isOnboarding).toBe(false));
  expect(getStore().getState().commitment.commitmentTimeline).toBe('Twice A Week');
  // Skipping sends no survey answer at all. Only the dismissal is saved, with the outcome
  // `skipped` where an answered survey has `completed`.
  expect(service.requestsOf('AnswerAttributionSurvey')).toEqual([]);
  expect(service.requestsOf('MarkDismissible')[0]!.variables['input']).toMatchObject({
    stepName: 'onboarding_survey_completed',
    outcome: 'skipped',
  });
}, 90_000);

test('after switching from the former app, a user is asked to relink only the banks that need it', async () => {
  const pressBack = watchBackButton();
  // Turns on the flag that pressing 'Continue' at the end of this test has to turn off again.
  setLegacyCvReonboarding(true);
  // The accounts are empty objects because the rows only show how many there are: 2 gives '2
  // Accounts' and 1 gives '1 Account'.
  const bank = (name: string, metaStatus: string, accounts: number, source = 'plaid') => ({
    node: {
      id: name,
      metaStatus,
      source,
      institution: { id: `${name} bank`, name },
      accounts: { edges: Array.from({ length: accounts }, () => ({})) },
    },
  });
  // The mix and the order matter. The bank that requires attention comes second here but must be
  // listed first, and the manual entry must not be listed at all.
  const edges = [
    bank('Northline', 'ok', 1),
    bank('Crestline', 'requires_attention', 2),
    bank('Cash', 'ok', 1, 'manual'),
  ];
  const { service } = await renderScreen(LegacyCvReonboardingNavigator, {
    route: Route.HomeOrOnboarding_LegacyCvReonboarding,
    api: {
      LegacyCvRelinkScreen: { viewer: { masterAccounts: { edges } } },
      CreateUpdateLinkToken: new Error('Down'),
      MarkDismissible: {},
    },
  });
  const goToBanks = async () => {
    await fireEvent.press(await screen.findByText('Relink Account(s)'));
    await screen.findByText('Unlinked Accounts');
  };
  await goToBanks();
  // Goes back and opens the list again, so the checks below apply to a second visit.
  await pressBack();
  await goToBanks();
  // The pattern also matches 'Cash', so a row for the manual entry would turn up in the result and
  // fail the comparison instead of going unnoticed.
  const rows = screen.getAllByText(/^(Crestline|Northline|Cash|\d Accounts?)$/);
  expect(rows.map(({ props }) => props.children)).toEqual([
    'Crestline',
    '2 Accounts',
    'Northline',
    '1 Account',
  ]);
  // `getByRole` throws if it finds more than one match, so this press also proves that just one of
  // the two listed banks has a relink button.
  await fireEvent.press(screen.getByRole('button', { name: 'Relink Account' }));
  await waitFor(() =>
    expect(service.requestsOf('CreateUpdateLinkToken')[0]?.variables['input']).toMatchObject({
      masterAccountId: 'Crestline',
    }),
  );
  // The token request was scripted to fail, which must not keep the user from leaving the flow.
  await fireEvent.press(screen.getByText('Continue'));
  expect(useLegacyCvReonboardingStore.getState().legacyCvReonboarding).toBe(false);
  await waitFor(() =>
    expect(service.requestsOf('MarkDismissible')[0]?.variables['input']).toMatchObject({
      stepName: 'legacy_cv_reonboarding',
      outcome: 'completed',
    }),
  );
});

// Each row holds the words for the test’s name, the linked account or null for no bank, the title
// of the expected page and the button that leaves it.
test.each([
  ['a low balance', { customType: 'checking' }, 'Let’s find more insights', 'Skip for now'],
  [
    'ways to save money without a linked bank',
    null,
    'Check out these money-saving options',
    'Continue',
  ],
])(
  'leaving the page about %s completes the onboarding step for linking banks',
  async (_, account, title, button) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { linkAccounts, ...others } = OnboardingStep;
    // Leaves `linkAccounts` as the only open step, so completing it also ends onboarding, which
    // the wait for `isOnboarding` below depends on.
    enterOnboarding({
      reason: 'test',
      hasMasterAccountsLinked: false,
      shouldResume: true,
      completedSteps: Object.values(others),
    });
    const bank = { id: 'bank', accounts: { edges: [{ node: account }] } };
    // With an account, the user has one bank that holds it. With null, the list of banks is empty
    // and `bank` is not used.
    const masterAccounts = { edges: account ? [{ node: bank }] : [] };
    const { opened } = await renderScreen(OnboardingNavigator, {
      route: Route.HomeOrOnboarding_Onboarding,
      api: {
        LowerFrictionFLA: { viewer: { experiment: { slug: 'lower-friction-fla_types' } } },
        OnboardingLinkAccountsV2QueryRaw: { viewer: { masterAccounts } },
        OnboardingLinkAccountsContinue: { viewer: { hasLowAccountBalanceAfterFLA: true } },
        OnboardingLinkAccountsLowBalance: { viewer: { masterAccounts } },
        CanLinkBankAccount: { viewer: { canLinkBankAccount: { allowed: true } } },
        GetAgentTierMvp0426Cohort: { viewer: {} },
        MarkDismissible: {},
      },
    });
    const patient = { timeout: 30_000 };
    await fireEvent.press(
      await screen.findByText(account ? 'Continue' : 'Link accounts', {}, patient),
    );
    // Without a bank, the button opens a screen outside this page, which `opened` records. The
    // test plays the part of that screen by calling the `flaContinue` function from its
    // parameters, inside `act` because the call can update mounted components.
    if (!account) {
      await waitFor(() => expect(opened).toHaveLength(1));
      await act(async () => (opened[0]!.params as { flaContinue: () => void }).flaContinue());
    }
    await screen.findByText(title, {}, patient);
    await fireEvent.press(screen.getByText(button));
    await waitFor(() => expect(getStore().getState().onboarding.isOnboarding).toBe(false));
    expect(getStore().getState().onboarding.completedOnboardingSteps.at(-1)).toBe(linkAccounts);
  },
  90_000,
);

test('“Link Additional Accounts” returns to the open onboarding step instead of opening a second one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { linkAccounts, onboardingInsightTeaser, ...others } = OnboardingStep;
  // Two steps stay open: linking accounts and the insight teaser. The teaser’s button has to lead
  // back to the linking page that is already in the stack.
  enterOnboarding({
    reason: 'test',
    hasMasterAccountsLinked: false,
    showOnboardingInsightTeaser: true,
    shouldResume: true,
    completedSteps: Object.values(others),
  });
  const checking = { node: { id: 'checking', customType: 'checking' } };
  const masterAccounts = { edges: [{ node: { id: 'bank', accounts: { edges: [checking] } } }] };
  const subscriptionGroupCounts = { all: 9, active: 1, bills: 4 };
  const experiment = { slug: 'lower-friction-fla_types' };
  await renderScreen(OnboardingNavigator, {
    route: Route.HomeOrOnboarding_Onboarding,
    api: {
      LowerFrictionFLA: { viewer: { experiment } },
      OnboardingLinkAccountsV2QueryRaw: { viewer: { masterAccounts } },
      GetAgentTierMvp0426Cohort: { viewer: {} },
      OnboardingLinkAccountsContinue: { viewer: { hasLowAccountBalanceAfterFLA: false } },
      InsightTeaser: { viewer: { masterAccounts, subscriptionGroupCounts } },
    },
  });
  const patient = { timeout: 30_000 };
  await fireEvent.press(await screen.findByText('Continue', {}, patient));
  await fireEvent.press(await screen.findByText('Link Additional Accounts', {}, patient));
  await waitFor(() => expect(screen.queryByText('Link Additional Accounts')).toBeNull());
  // Pages lower in a stack can stay mounted while hidden, so hidden elements are counted too. A
  // second linking page would add its own 'Continue' and make the count 2.
  expect(screen.getAllByText('Continue', { includeHiddenElements: true })).toHaveLength(1);
}, 90_000);

test('the back button never reopens an onboarding step that the user has completed', async () => {
  const pressBack = watchBackButton();
  // Hides React Navigation's warning about parameters that can't be stored, such as the functions
  // that steps get.
  jest.spyOn(console, 'warn').mockImplementation();
  const { commitToFinances, challenges, complete, ...others } = OnboardingStep;
  enterOnboarding({
    reason: 'test',
    hasMasterAccountsLinked: true,
    shouldResume: true,
    completedSteps: Object.values(others),
  });
  // Confirms that the two steps before `complete` are really open. If they were missing, there
  // would be no completed page for the back button to reopen.
  expect(getStore().getState().onboarding.sequence).toEqual([
    commitToFinances,
    challenges,
    complete,
  ]);
  await renderScreen(OnboardingNavigator, { route: Route.HomeOrOnboarding_Onboarding });
  const patient = { timeout: 30_000 };
  await fireEvent.press(await screen.findByText('Skip', {}, patient));
  await fireEvent.press(await screen.findByText('Join challenge', {}, patient));
  await screen.findByText('Challenge accepted', {}, patient);
  // Two steps were completed on the way here, so a back press that reopened one would show the
  // commitment page or the stubbed challenge instead of the final text.
  await pressBack();
  expect(screen.getByText('Challenge accepted')).toBeTruthy();
}, 90_000);

test('the invitation to share finances asks an unmarried user who they would like to invite', async () => {
  // Takes the page from the list that the navigator registers and renders it alone, so the test
  // needs no onboarding sequence.
  const page = closingSteps.find(({ route }) => route === Route.Onboarding_AccountSharingInvite)!;
  const { service } = await renderScreen(page.component, {
    route: page.route,
    api: {
      OnboardingMaritalStatus: { viewer: { attributes: { isMarried: false } } },
      AccountSharingInviteCohort: { viewer: {} },
    },
  });
  await screen.findByText('Who would you like to invite?');
  expect(service.requestsOf('AccountSharingInviteCohort')[0]!.variables).toEqual({
    experimentSlug: 'account-sharing-invite-not-married',
  });
});

// The second value is an answer or a function. The function’s promise never settles, so the
// eligibility check has to give up after its limit of 1000 ms and treat the user as no partner.
test.each([
  [
    'is skipped if the user is already a partner',
    { viewer: { secondary: true } },
    Route.Challenges,
  ],
  [
    'is shown to anyone else',
    { viewer: { secondary: false } },
    Route.Onboarding_AccountSharingInvite,
  ],
  [
    'is shown if the service does not respond',
    () => new Promise<object>(() => undefined),
    Route.Onboarding_AccountSharingInvite,
  ],
])('the onboarding page for inviting a partner %s', async (title, answer, next) => {
  // Nothing is rendered in this test, so it sets up the client and the scripted answer itself.
  // Using the title as the key gives each case a different one.
  createClientForSessionCacheKey(title, false);
  scriptApi({ OnboardingIsPartner: answer });
  const { accountSharingInvite, challenges } = OnboardingStep;
  // `challenges` has no eligibility check, so it is the route found whenever the invitation before
  // it is skipped.
  expect(await findEligibleRoute([accountSharingInvite, challenges])).toBe(next);
});

test('a user whose bank can’t be linked sees ways to save money that need no linked bank', async () => {
  // Signs in as user 7, because the car insurance option passes on the user’s id. The number 7
  // must arrive as the string '7' in `external_partner_id`.
  getStore().dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'secret', userId: 7 } });
  const page = linkingSteps.find(({ route }) => route === Route.Onboarding_UnsupportedInstitution)!;
  const { opened } = await renderScreen(page.component, { route: page.route });
  for (const [label, modal] of [
    ['Lower your bills', Route.AppModal_BillNegotiation],
    ['Explore a personal loan', Route.AppModal_VelmorLoans],
    ['Compare car insurance', Route.AppModal_Trellis],
  ] as const) {
    await fireEvent.press(screen.getByText(label));
    await waitFor(() => expect(opened.at(-1)?.name).toBe(modal));
  }
  // The loop ends with the car insurance option, so the last opened screen is the one with the
  // user’s id. Putting another option last would break this check.
  expect(opened.at(-1)?.params).toMatchObject({ queryParams: { external_partner_id: '7' } });
  // The three options in the loop open modals inside the app. Only the checking account offer
  // below goes through an external link.
  expect(openExternalLink).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Open a checking account'));
  expect(openExternalLink).toHaveBeenCalledWith(URLS.PARTNER_BANK_OFFER);
});

test('onboarding offers a savings goal until the user has set one up, even if a request gets no response', async () => {
  const page = closingSteps.find(
    ({ route }) => route === Route.Onboarding_DynamicExtendedOnboarding,
  )!;
  const intro = OnboardingStep.financialGoalsSimplifiedIntro;
  const introRoute = OnboardingSequenceStepToRoute[intro].route;
  const isLost = () => new Promise<object>(() => undefined);
  // Each case lists the goal’s type, how often the savings option appears, the next route and, in
  // two cases, a request that never settles. `IncompleteSetupGoalConfig` does not count as a goal,
  // so the option appears once and the intro comes next. `CustomSavingsGoalConfig` counts, so the
  // option is absent and the intro is skipped. A lost response must not change either result,
  // because `hasNoGoal` then relies on the cached goals.
  for (const [config, times, next, answer] of [
    ['IncompleteSetupGoalConfig', 1, introRoute],
    ['IncompleteSetupGoalConfig', 1, introRoute, isLost],
    ['CustomSavingsGoalConfig', 0, Route.Challenges],
    ['CustomSavingsGoalConfig', 0, Route.Challenges, isLost],
  ] as const) {
    const viewer = {
      financialGoalFeature: { goals: [{ id: 1, config: { __typename: config } }] },
    };
    const { unmount } = await renderScreen(page.component, {
      route: page.route,
      api: { DynamicExtendedOnboardingLite: { viewer }, GoalsAtSignUp: answer ?? { viewer } },
    });
    // Waits for an option that every case shows. Only then does a count of 0 mean that the savings
    // option is absent, and not just that the page is still loading.
    await screen.findByText('Create a budget');
    expect(screen.queryAllByText('Save for a goal')).toHaveLength(times);
    expect(await findEligibleRoute([intro, OnboardingStep.challenges])).toBe(next);
    await unmount();
  }
});
