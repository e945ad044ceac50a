/*
 * Maps the onboarding screens, the dashboard walkthrough, the return from the former app and the
 * review of subscriptions to the steps that reach them. Most visits go through `after`, which
 * waits for the onboarding to start and then opens a screen directly. It spreads the extra
 * settings first, so they can add a name or variants but cannot replace its user or steps. Where a
 * screen depends on data that the tour cannot produce, the visit reads the real viewer, adds to
 * it, and has the test service return the result before the screen opens.
 */
import type { ServiceAccess, Step, Visit } from '../Stop.ts';
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

/**
 * Describes a visit to an onboarding screen. The visit needs a user who has not finished the
 * onboarding, because other users cannot open such screens.
 */
const after = (steps: Step[], more: Visit = {}) => ({
  ...more,
  user: 'tour@example.com',
  params: undefined,
  // Waits for the first page of the onboarding. This is the survey after a restart, and the page
  // “Welcome Back” after a sign-in.
  steps: [see(/^(How did you hear about us\?|Sign up with another email)$/), ...steps],
});

/**
 * Builds the channel that the survey would otherwise get from the page before it. The noun ends up
 * in the question: 'station' gives “Which station?”.
 */
const channel = (slug: string, name: string, noun: string) =>
  open('Onboarding_DetailedAttributionSurvey', {
    adChannel: {
      id: `adChannel_${slug}`,
      slug,
      name,
      detailed_attribution: true,
      custom_channel_name: noun,
    },
  });
const radio = channel('radio', 'Radio', 'station');

/**
 * Takes `variants` out of the other settings so that both sets are merged. With 'off' and
 * `investments-on-fla`, the visit has both variants, while a plain spread would lose the layout. A
 * name in `more` replaces the layout as the name. Because of the second parameter, the table calls
 * this through an arrow function: `map` would otherwise pass the index as `more`.
 */
const linking = (layout: string, { variants, ...more }: Visit = {}) =>
  after([open('Onboarding_LinkAccounts')], {
    name: layout,
    ...more,
    variants: { 'lower-friction-fla': layout, ...variants },
  });

/**
 * Returns the steps to sign in. A visit as a returning user needs them, because the app recognizes
 * returning users only during a sign-in.
 */
const signInAs = (email: string) => [
  press('Have an account? Log in'),
  fill('Email Address', email),
  press('Continue'),
  fill('Password', 'household'),
  press('Continue'),
  see('Agree and Continue'),
];

/**
 * Fakes the subscriptions that the service finds after a user links a bank. The tour itself links
 * no bank, because that happens in the bank's own window.
 */
const findings = (name: string) => ({
  name,
  user: 'tour@example.com',
  variants: {
    'onboarding-teaser-screen-redesign': name,
    'onboarding-teaser-screen-no-data': 'off',
  },
  async steps({ ask, service }: ServiceAccess) {
    // The answer built from this replaces the whole response to `InsightTeaser`, so it asks for
    // the fields under the same aliases that the response has to carry. The cohorts come from the
    // service, and so agree with the variants of the visit.
    const { viewer } = await ask(`{ viewer {
      __typename
      id
      masterAccounts(first: 1) { __typename edges { __typename } }
      onboardingTeaserScreenNoData: cohort(experiment: "onboarding-teaser-screen-no-data") {
        __typename
        slug
      }
      onboardingTeaserRedesignExperiment: cohort(experiment: "onboarding-teaser-screen-redesign") {
        __typename
        slug
      }
    } }`);
    // Keeps the real viewer and adds only the counts. They fit together: 12 active and 2 inactive
    // subscriptions make 14.
    const answer = {
      ...viewer,
      subscriptionGroupCounts: {
        __typename: 'SubscriptionGroupCounts',
        all: 14,
        active: 12,
        inactive: 2,
        bills: 5,
        cancellable: 7,
        negotiable: 3,
      },
    };
    // Must come before the steps that open the screen. With `times` set to 'always', a repeated
    // request gets the same answer instead of the real one.
    await service('POST', '/test/controls', {
      operation: 'InsightTeaser',
      status: 200,
      body: { data: { viewer: answer } },
      times: 'always',
    });
    // Takes only the steps from `after`, because the visit has already set its user and variants.
    // Waiting for the heading shows that the answer has arrived.
    return after([open('Onboarding_InsightTeaser'), see(/^Unlock important insights/)]).steps;
  },
});

/** The invitation to share the account, as a married user sees it. */
const invitePartner = (name: string) => ({
  name: `partner, ${name}`,
  user: 'tour@example.com',
  variants: { 'account-sharing-invite-married': name },
  // Works like the steps in `findings`: read the real viewer, change it, arrange the answer, then
  // open the screen.
  async steps({ ask, service }: ServiceAccess) {
    const { viewer } = await ask('{ viewer { __typename id attributes { __typename id } } }');
    // Copies the attributes and changes only the marital status, so the ids and type names stay
    // those of the real user.
    const attributes = { ...viewer.attributes, isMarried: true };
    // Replaces the answer to the question about marital status, not the stored user, so the
    // account itself is not made married.
    await service('POST', '/test/controls', {
      operation: 'OnboardingMaritalStatus',
      status: 200,
      body: { data: { viewer: { ...viewer, attributes } } },
      times: 'always',
    });
    return after([open('Onboarding_AccountSharingInvite'), see(/^Invite your partner/)]).steps;
  },
});

/**
 * Passed as the second argument of `after`, for the chatbot pages that are visited under one
 * variant only.
 */
const agentBeta = { variants: { 'onboarding-chatbot-beta-android': 'accounts' } };
/**
 * Waits for the text of the first page, because the walkthrough begins with a loading page that
 * moves on by itself. Later pages are reached from here with `Continue` or opened directly.
 */
const journey = [open('Onboarding_UserJourney'), see("Here's an example of how this works")];
/**
 * This user starts in the return from the former app, so these visits open nothing and do not use
 * `after`.
 */
const former = 'former@example.com';

/**
 * Opened with `isOnboarding` off, so it works for users who have finished the onboarding, and the
 * visits do without `after`.
 */
const review = open('AppModal_ReviewSubscriptionsOnboarding', {
  isOnboarding: false,
  onComplete: nothing,
});

/**
 * Screens with several looks build their visits by mapping over the variant names, and each name
 * doubles as the name of the visit. The visit for a lapsed bank sets `user` to null and signs in
 * through its own steps. The one for the bank window spreads the result of `after` first, so that
 * its own settings are added to it.
 */
export const tour: Tour = {
  HomeOrOnboarding_Onboarding: { hosts: 'the steps of the onboarding' },
  Onboarding_ActivateVelmorMoneyProduct: after([open('Onboarding_ActivateVelmorMoneyProduct')]),
  Onboarding_WelcomeBack: after([open('Onboarding_WelcomeBack')]),
  Onboarding_AboutTheUser: after([open('Onboarding_AboutTheUser')]),
  Onboarding_SharedFinances: after([open('Onboarding_SharedFinances')]),
  Onboarding_RequestPushNotifications: after([
    open('Onboarding_RequestPushNotifications'),
    see('Continue'),
  ]),
  Onboarding_AttributionSurvey: after([open('Onboarding_AttributionSurvey')]),
  Onboarding_DetailedAttributionSurvey: [
    after([radio], { name: 'Radio' }),
    after([channel('podcast', 'Podcast', 'podcast')], { name: 'Podcast' }),
    after([radio, see('Which station?'), press('Skip'), see(/^Let’s Link/)], {
      name: 'why banks are linked next',
      // The variant `motion` turns this page on. The page still appears without its animation,
      // because the tour's phones prefer reduced motion.
      variants: {
        'onboarding-interstitials-override': 'motion',
        'onboarding-skippable-animations': 'off',
      },
      changesData: true,
    }),
  ],
  Onboarding_LinkAccounts: [
    ...['search', 'types', 'shortcut', 'image', 'off'].map((name) => linking(name)),
    linking('off', { name: 'without investments', variants: { 'investments-on-fla': 'off' } }),
    {
      name: 'a bank that has lapsed',
      user: null,
      steps: [...signInAs('returning@example.com'), open('Onboarding_LinkAccounts')],
    },
    {
      ...after([open('Onboarding_LinkAccounts'), press('Search for an institution')]),
      name: 'banks in the bank window',
      variants: { 'plaid-institution-list': 'on' },
      isWaiting: true,
      leavesTraces: true,
    },
  ],
  Onboarding_LinkAccounts_LowBalance: after([open('Onboarding_LinkAccounts_LowBalance')]),
  Onboarding_UnsupportedInstitution: after([open('Onboarding_UnsupportedInstitution')]),
  Onboarding_InsightTeaser: [
    after([open('Onboarding_InsightTeaser')]),
    ...['off', 'unlock'].map(findings),
  ],
  Onboarding_AccountSharingInvite: [
    ...['benefits', 'nextSteps'].map((name) =>
      after([open('Onboarding_AccountSharingInvite')], {
        name,
        variants: { 'account-sharing-invite-not-married': name },
      }),
    ),
    ...['off', 'benefits', 'nextSteps'].map(invitePartner),
  ],
  Onboarding_DevExtendedOnboardingIntro: after([open('Onboarding_DevExtendedOnboardingIntro')]),
  Onboarding_DynamicExtendedOnboarding: ['off', 'on'].map((name) =>
    after([open('Onboarding_DynamicExtendedOnboarding')], {
      name,
      variants: { 'dynamic-extended-onboarding-lite': name },
    }),
  ),
  Onboarding_FinancialGoals_EntryPoint: { hosts: 'the set-up of a goal' },
  Onboarding_FinancialGoals_ExtendedOnboardingEntryPoint: { hosts: 'the set-up of a goal' },
  Onboarding_CommitToFinancesCommitmentScreen: after([
    open('Onboarding_CommitToFinancesCommitmentScreen'),
  ]),
  Onboarding_CommitToFinancesConfirmationScreen: after([
    open('Onboarding_CommitToFinancesConfirmationScreen', { cadence: 'Every Day' }),
  ]),
  Onboarding_ChatbotBetaInitial: ['accounts', 'subscriptions', 'lower'].map((name) =>
    after([open('Onboarding_ChatbotBetaInitial')], {
      name,
      variants: { 'onboarding-chatbot-beta-android': name },
    }),
  ),
  Onboarding_ChatbotBetaVerifyNumber: after(
    [open('Onboarding_ChatbotBetaVerifyNumber')],
    agentBeta,
  ),
  Onboarding_ChatbotBetaSummary: after([open('Onboarding_ChatbotBetaSummary')], agentBeta),
  Onboarding_Widgets: after([open('Onboarding_Widgets')]),
  Challenges: { hosts: 'the choice of a first challenge' },
  Onboarding_Complete: after([open('Onboarding_Complete')], { isWaiting: true }),

  Onboarding_UserJourney: { hosts: 'the walkthrough of the dashboard' },
  UserJourney_LoadingInterstitial: { forwards: 'to the walkthrough, after a moment' },
  UserJourney_DashboardBreakdown: [
    after(journey),
    after([...journey, press('Continue'), press('Continue')], { name: 'accounts' }),
  ],
  UserJourney_JourneyReveal: after(
    [...journey, open('UserJourney_JourneyReveal'), see('Go to my dashboard')],
    { variants: { 'cut-waste-journey': 'spend' } },
  ),

  HomeOrOnboarding_LegacyCvReonboarding: { hosts: 'the return from the former app' },
  LegacyCv_TakeControl: { user: former, steps: [see('Take Control of Your Finances')] },
  LegacyCv_RelinkYourAccounts: { user: former, steps: [press('Relink Account(s)')] },

  AppModal_ReviewSubscriptionsOnboarding: { hosts: 'the review of subscriptions' },
  ReviewSubscriptionsOnboarding_Overview: [
    { steps: [review] },
    { name: 'empty', user: 'new@example.com', steps: [review] },
  ],
  ReviewSubscriptionsOnboarding_Breakdown: { steps: [review, press('Continue')] },
  ReviewSubscriptionsOnboarding_Cancel: {
    steps: [review, press('Continue'), press('Cancel a Subscription')],
  },
};
