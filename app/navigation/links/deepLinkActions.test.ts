/*
 * Checks deep links from the outside: a test opens a link, collects what the app does as a list of
 * steps and compares it with the expected list. The mocks for navigation, analytics, dispatch and
 * network write to one shared array, so the order across them can be checked too. `LINKS` covers
 * the normal case of the whole table of links with a full set of answers from the service. The
 * later tests cover missing data, odd values, the buttons of an alert, screens that depend on the
 * user's data and taps on widgets.
 */
import type { DocumentNode } from 'graphql';
import { getQueryName } from '~/graphql/getQueryName';
import type { AlertButton, AlertParams } from '~/navigation/helpers/alertParams';
import { useRecurringStore } from '~/state/stores/paydayView/paydayView';
import { attribution } from '~/platform/attribution/attribution.fake';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { share } from '~/platform/share/share.fake';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { addLogSink } from '~/utilities/logger/logger';
import { deepLinkActions } from './deepLinkActions';
import { openLink } from './openLink';

/**
 * The first element is the kind of step, such as 'tab', 'ask' or 'track', and the rest are the
 * arguments of the call. Steps are plain data, so whole lists can be compared with `toEqual`.
 */
type Step = [what: string, ...details: unknown[]];

/**
 * Jest moves the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the names start with `mock`. Variables and helpers that the factories use must therefore
 * keep this prefix.
 */
let mockSteps: Step[] = [];
/**
 * Maps the name of a query to the `data` that the mocked service returns. A name without an entry
 * gives undefined, which is how a test plays a service without data.
 */
let mockAnswers: Record<string, object> = {};
/**
 * Holds the buttons of the latest alert, so that a test can press one after the link has been
 * followed.
 */
let mockButtons: AlertButton[] = [];
/**
 * The factories can run while the imports load, before the `let` lines above are executed. A
 * function declaration already exists at that time, and the recorder it returns reads `mockSteps`
 * only when it is called. An arrow function in a `const` would not be ready yet.
 */
function mockStep(what: string) {
  // The push happens during the call itself, because an async function runs synchronously until
  // its first `await`; steps are therefore in the order of the calls. `void` discards the new
  // length that `push` returns, so the promise resolves to undefined.
  return async (...details: unknown[]): Promise<void> => void mockSteps.push([what, ...details]);
}
/**
 * Gives the key for `mockAnswers` and the name in the steps 'ask' and 'send', so the tests needn't
 * import the query documents.
 */
function mockNameOf(query: DocumentNode): string {
  return getQueryName(query) ?? '';
}

// Jest replaces the module that the path resolves to, so code that imports this helper through the
// `~` alias gets the mock as well.
jest.mock('../helpers/jumpToHomeScreen', () => ({ jumpToHomeScreen: mockStep('tab') }));
// Two kinds keep the functions of this module apart in the steps, since both take a route as their
// first argument.
jest.mock('../helpers/navigate', () => ({
  navigateHomeStack: mockStep('stack'),
  navigateRoot: mockStep('root'),
}));
jest.mock('../helpers/openModal', () => ({ openModal: mockStep('modal') }));
jest.mock('../helpers/showAlert', () => ({
  // Only the title becomes a step. The buttons are kept aside because they contain callbacks,
  // which `toEqual` compares by identity and an expectation couldn't list.
  showAlert: ({ title, buttons = [] }: AlertParams) => {
    mockButtons = buttons;
    // Creates the recorder and calls it at once, so that callers get a promise as they do from the
    // other mocks.
    return mockStep('alert')(title);
  },
}));
jest.mock('../helpers/returnToHome', () => ({ returnToHome: mockStep('home') }));
jest.mock('../helpers/settingsDrawer', () => ({ openSettingsDrawer: mockStep('drawer') }));
jest.mock('~/component-library/toast/Toast', () => ({ Toast: { show: mockStep('toast') } }));
jest.mock('~/navigation/helpers/openExternalLink', () => ({
  openExternalLink: mockStep('browser'),
}));
// The mock sits below helpers such as `trackFunnelStart`, so a funnel appears in the steps as the
// event 'Funnel Start' with its properties.
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: mockStep('track') }));
jest.mock('~/state/store/dispatch', () => ({
  // Flattens the action into type and payload, so that it reads like the other steps. The action
  // goes no further, so no state changes through this function.
  dispatch: ({ type, payload }: { type: string; payload: unknown }) => {
    mockSteps.push(['dispatch', type, payload]);
  },
}));
jest.mock('~/graphql/executeGraphQLQuery', () => ({
  // The context is appended only if the caller passed one. A request with options thus has four
  // elements and one without has three, which is the difference between `askAnew` and `ask`.
  executeGraphQLQuery: async (query: DocumentNode, variables = {}, context?: object) => {
    const name = mockNameOf(query);
    mockSteps.push(['ask', name, variables, ...(context ? [context] : [])]);
    // Doesn't reject for an unknown query; the handler just sees `data` as undefined and must cope
    // with it.
    return { data: mockAnswers[name] };
  },
}));
jest.mock('~/graphql/mutate', () => ({
  // Records the mutation and then fails on every call, as a rejected promise. One run can so show
  // both what was sent and how the app treats the error.
  mutate: async (query: DocumentNode, { input }: { input: object }) => {
    mockSteps.push(['send', mockNameOf(query), input]);
    throw new Error('The service is down');
  },
}));

/**
 * Fakes of the SDKs, which keep their own list of calls instead of writing to `mockSteps`. The
 * order here is the order in which `follow` appends their calls.
 */
const kits = [attribution, externalLinks, CarvolinManager, share, supportChat];
/**
 * Events about link handling in general, which `follow` removes so that the cases needn't repeat
 * them.
 */
const TRACKED_FOR_EVERY_LINK = ['Link Opened', 'URL Handled', 'URL Not Handled'];

/**
 * Follows a link and returns all steps in order, such as requests and opened screens. Calls of
 * third-party SDKs come last.
 */
async function follow(link: string): Promise<{ route: unknown; steps: Step[] }> {
  // The recorders look this variable up at each call, so from here on they write to the new array.
  // The kits are not reset here but only before each test: a second `follow` within one test still
  // returns the SDK calls of the first.
  mockSteps = [];
  openLink(link);
  // Handlers go on working after `openLink` has returned, so this gives them ten turns of the
  // event loop. Pending promise callbacks run between two turns, which lets a chain of request,
  // answer and navigation finish. A handler that needs more turns would lose its last steps.
  for (let turn = 0; turn < 10; turn += 1) await new Promise(setImmediate);
  // Gives SDK calls the same shape as the other steps, with the method's name as the kind. Their
  // place at the end says nothing about time: for '/ccpa-opt-out', `limitDataSharing` is listed
  // after the tab although the handler opts out first.
  const calls = kits
    .flatMap((kit) => kit.calls)
    .filter(({ method }) => method !== 'getSessionId')
    .map(({ method, args }): Step => [method, ...args]);
  // Checks the kind as well as the name, so only tracked events can be removed. `String` satisfies
  // the type checker, because the details of a step are unknown.
  const isOfEveryLink = ([what, name]: Step): boolean =>
    what === 'track' && TRACKED_FOR_EVERY_LINK.includes(String(name));
  // Must search the unfiltered steps, since this event is among those removed below. Its
  // properties hold the template that the app matched; without the event, `route` is undefined.
  const handled = mockSteps.find(([, name]) => name === 'URL Handled');
  return {
    route: (handled?.[2] as { route?: string } | undefined)?.route,
    steps: [...mockSteps.filter((step) => !isOfEveryLink(step)), ...calls],
  };
}

// Registered once for the whole file. Warnings and errors become steps, so an unexpected one makes
// an exact comparison fail, while messages of level 'info' are ignored.
addLogSink(({ level, message }) => {
  if (level !== 'info') mockSteps.push([level, message]);
});
// The theme and recurring stores are not mocked, so their changes are observed here. A subscriber
// gets the whole state, which is why an expected 'set' step lists the state and not just the
// changed field.
useThemeStore.subscribe((state) => mockSteps.push(['set', state]));
useRecurringStore.subscribe((state) => mockSteps.push(['set', state]));

beforeEach(() => {
  // Sets the clock to noon on 15 March 2024 in local time; months count from 0, so 2 means March.
  // Expected values such as '2024-03', 'Last Month' for February and the export's dates depend on
  // it. `setImmediate` must stay real, because `follow` waits for it and would hang with a fake
  // one.
  jest.useFakeTimers({
    now: new Date(2024, 2, 15, 12),
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  });
  // The fakes are shared by all tests in this file, so calls left over from one test would appear
  // in the steps of the next.
  for (const kit of kits) kit.reset();
  // Tests start with a service that has no data; those that need answers assign them afterwards.
  mockAnswers = {};
});

/**
 * The params are spread in only if given, because `toEqual` compares the lengths of arrays: a step
 * with a trailing undefined would differ from a recorded call with the route alone.
 */
const tab = (route: string, params?: object): Step => ['tab', route, ...(params ? [params] : [])];
/**
 * Adds the prefix of the route, so 'SettingsHelp' stands for 'HomeStack_SettingsHelp'. A route
 * without a prefix that these helpers add, such as 'SpendingQuiz', has to be written as a raw
 * step.
 */
const stack = (route: string, params?: object): Step => [
  'stack',
  `HomeStack_${route}`,
  ...(params ? [params] : []),
];
const modal = (route: string, params?: object): Step => [
  'modal',
  `AppModal_${route}`,
  ...(params ? [params] : []),
];
/**
 * The default `{}` matches the mock, which records an empty object if a handler passes no
 * variables.
 */
const ask = (name: string, variables: object = {}): Step => ['ask', name, variables];
/**
 * Expects a request that skips the cache. If a handler lost its 'network-only' option, the
 * recorded step would have three elements instead of four and the test would fail.
 */
const askAnew = (name: string, variables: object = {}): Step => [
  'ask',
  name,
  variables,
  { requestPolicy: 'network-only' },
];
const track = (name: string, properties?: object): Step => [
  'track',
  name,
  ...(properties ? [properties] : []),
];

const COLORS = { base: 'blue', light: 'blue', faded: 'blue' };
/**
 * A subscription that can be cancelled and has a transaction. Both properties matter for the
 * cancel link: later tests set `isCancellable` to false or empty the edges, and the search opens
 * instead.
 */
const MUSIC = {
  id: '12',
  isCancellable: true,
  transactions: { edges: [{ node: { id: 'transaction_1' } }] },
  service: { id: 'service_1', name: 'Tunes' },
};
/**
 * Has a negotiation ticket, so the link for more information leads to the browser. With
 * `negotiation` set to null, a later test expects the modal.
 */
const NEGOTIATED = {
  __typename: 'Subscription',
  id: '12',
  service: { id: 'service_1', name: 'Tunes' },
  negotiation: { __typename: 'NegotiationTicket', id: 'ticket_1', updatedAt: '2024-03-01' },
};
/**
 * The modal receives this whole object under the name `userInquiries`, not just the list inside.
 * 'RentInquiry' is a kind that the app can show.
 */
const INQUIRED = { id: 'user_1', userInquiries: [{ __typename: 'RentInquiry', id: 'i1' }] };

/**
 * The service's responses. They contain each item that the links in this test open, such as a
 * transaction.
 */
const ANSWERS: Record<string, object> = {
  CCPAOptOutDeepLink: { viewer: { dataSharingPreferences: ['ccpa'] } },
  HelpDeepLink: { viewer: { dataSharingPreferences: ['ccpa'], email: 'jo@example.com' } },
  GetReferralShareCode: { viewer: { referralShareCodeAndIncentiveType: { shareCode: 'jo1' } } },
  GetWatchlistEnablementInfo: { viewer: { watchlistReorderCohort: { slug: 'reorder_on' } } },
  TransactionCategoryDeeplink: {
    transactionCategory: {
      __typename: 'TransactionCategory',
      label: 'Pets',
      iconKey: 'pets',
      colors: COLORS,
    },
  },
  OpenChangeTransactionCategory: { transaction: { __typename: 'Transaction', id: 't1' } },
  TransactionRelatedHistoryDeeplink: {
    transaction: { __typename: 'Transaction', shortName: 'Tunes', category: { colors: COLORS } },
  },
  CreditReportVisibility: {
    viewer: {
      experianSubscription: { isEnrolledWithExperian: true, isVerifiedWithExperian: true },
    },
  },
  DeepLinkExperianSubscription: {
    viewer: { experianSubscription: { isVerifiedWithExperian: true, subscriptionSource: 'app' } },
  },
  SavingsPlan: {
    node: {
      __typename: 'SavingsPlan',
      destinationAccount: { id: 'a1', financialGoal: { id: 'g1' } },
    },
  },
  FinancialGoalsDeepLink: { viewer: { financialGoalFeature: { goals: [{ id: 'g1' }] } } },
  IsBudgetSetup: {
    viewer: {
      budgetPlan: { custom_income: null, custom_bills: null, budgetItems: [{ id: 'b1' }] },
    },
  },
  IsDebtPaydownSetup: { viewer: { debtPaydownMonthlyDetails: { planId: 'p1' } } },
  CancelSubscriptionDeepLink: { viewer: { subscription: MUSIC } },
  SubscriptionCancellationLetterDeepLink: { viewer: { subscription: MUSIC } },
  DeepLinkBillNegotiation: { viewer: { subscription: MUSIC } },
  BillNegotiationNMIWebFlowCohort: { subscription: NEGOTIATED },
  UserInquiriesDeepLink: { viewer: INQUIRED },
};

/**
 * Params that the two links for connecting an account have in common; the link about a Plaid issue
 * adds its two ids.
 */
const LINKING = {
  mode: 'selectBank',
  shouldPromptForAnotherLink: false,
  institutionConnectPurpose: 'transactions',
};
const ACCOUNTS = stack('SettingsFinancialAccounts');
const UPCOMING = tab('Home_Recurring', { mode: 'upcoming' });
const SUMMARY = { mode: 'summary' };
/**
 * The clock stands in March 2024, so both `month=2` and `month=02` of that year get the label
 * 'Last Month'. `objectContaining` leaves the other fields of the period open.
 */
const FEBRUARY = { timePeriod: expect.objectContaining({ name: 'month', label: 'Last Month' }) };
/**
 * The steps before a page of the credit report opens: the request, then the answer on its way to
 * the store. The cases spread this list in front of the screen, so its order is checked as well.
 */
const CREDIT_VISIBILITY: Step[] = [
  ask('CreditReportVisibility'),
  [
    'dispatch',
    'reports/SET_EXPERIAN_SUBSCRIPTION',
    expect.objectContaining({ isVerifiedWithExperian: true }),
  ],
];
/**
 * Skips the cache, unlike the visibility request. The link to the recent events sends both, this
 * one first.
 */
const CREDIT_STANDING = askAnew('DeepLinkExperianSubscription');
/**
 * What is left of the query in both Arbor examples: in the first, the repeated `utm_medium` and
 * the unknown `other` are dropped. Keys that the handler sets to undefined needn't be listed,
 * because `toEqual` ignores them.
 */
const PARTNER = { affiliate: 'a', utm_source: 's' };
const conversionScreen = 'DeepLink';
/**
 * The values as the modal gets them: 'Agree' from the link in lower case and the age as a number.
 * The tracked event has the age as text, so that case overrides it with '90'.
 */
const survey = { userAgeInDays: 90, userSentiment: 'agree', source: 'email' };
const question = 'Velmor Money helps me make smarter financial decisions.';
const sharedTransaction = { transactionId: 't1' };
/**
 * The ticket's id stays text, as it stands in the query. For the link with an emoji this event
 * follows the modal, and for the one without it comes first.
 */
const feedbackVisit = (properties: object): Step =>
  track('Bill Negotiation BN Survey Post Invoice Feedback Visited', {
    billNegotiationTicketId: '7',
    ...properties,
  });

/**
 * Every link that the app handles: its template, the expected steps, and an example link if the
 * template has parameters.
 */
const LINKS: [template: string, steps: Step[], link?: string][] = [
  [
    '/ccpa-opt-out',
    [
      askAnew('CCPAOptOutDeepLink'),
      tab('Home_Dashboard'),
      ['limitDataSharing', true],
      ['stopAllTracking'],
    ],
  ],
  [
    '/help',
    [
      ask('HelpDeepLink'),
      stack('SettingsHelp', {
        dataSharingPreferences: ['ccpa'],
        email: 'jo@example.com',
        shouldShowCanny: true,
      }),
    ],
  ],
  ['/support/chat', [track('Support Show Intercom Messenger'), ['present']]],
  [
    '/support/chat/:conversationId',
    [
      track('Support Show Intercom Messenger', { conversationId: 'c1' }),
      ['presentContent', { type: 'CONVERSATION', id: 'c1' }],
    ],
    '/support/chat/c1',
  ],
  ['/settings/accounts', [ACCOUNTS]],
  ['/dashboard/accounts', [ACCOUNTS]],
  ['/settings/rules', [modal('SettingsCategoriesAndTransactionRules', { mode: 'rules' })]],
  [
    '/dashboard/manageCategories',
    [stack('SettingsCategoriesAndTransactionRules', { mode: 'categories' })],
  ],
  ['/settings/passcode', [['openUrl', 'App-prefs:PASSCODE']]],
  [
    '/settings/profile',
    [stack('SettingsProfile', { action: 'changeEmail' })],
    '/settings/profile?action=changeEmail',
  ],
  ['/dashboard/profile', [stack('SettingsProfile', {})]],
  ['/settings/appAppearance', [stack('SettingsAppAppearance')]],
  ['/settings', [['home'], ['drawer']]],
  ['/dashboard/notifications', [modal('SettingsNotifications', {})]],
  ['/dashboard/inbox', [modal('Notifications')]],
  [
    '/dashboard/activateChatBotWithIntro',
    [modal('ChatBotOnboarding', { channelName: 'twilio_rcs' })],
  ],
  [
    '/dashboard/activateChatBotNoIntro',
    [modal('ChatBotOnboarding', { channelName: 'twilio_rcs', skipIntro: true })],
  ],
  ['/dashboard/ai-companion-terms', [modal('OnboardingChatbotAssistantTerms')]],
  ['/dashboard/help/suggestFeature', [modal('CannyScreen')]],
  [
    '/dashboard/account/:globalAccountId',
    [stack('AccountScreen', { accountNodeId: 'a1' })],
    '/dashboard/account/a1',
  ],

  ['/dashboard', [tab('Home_Dashboard')]],
  ['/dashboard/customizeDashboard', [modal('CustomizeDashboard')]],
  ['/dashboard/categoryReview', [modal('ReviewCategories')]],
  ['/dashboard/weeklyReplay', [modal('WeeklyReview')]],
  ['/dashboard/challenges', [modal('Challenges', { entryPoint: 'dashboard' })]],
  ['/dashboard/goals/:goal', [modal('Goals', { name: 'lower' })], '/dashboard/goals/Lower'],
  [
    '/dashboard/financialImprovementSurvey/:userAgeInDays/:userSentiment',
    [
      modal('FinancialImprovementSurveyFeedback', survey),
      track('User Sentiment Survey Answer Submitted', { ...survey, userAgeInDays: '90', question }),
      [
        'send',
        'SubmitFinancialImprovementSurvey',
        { surveySentiment: 'agree', source: 'email', cadence: 'd90', question },
      ],
    ],
    '/dashboard/financialImprovementSurvey/90/Agree',
  ],
  ['/widgets/instructions', []],
  ['/link/widgets', [modal('WidgetSplash')]],
  ['/link/learning', [tab('Home_Learning')]],
  [
    '/link/shareVelmorMoney',
    [
      ask('GetReferralShareCode'),
      track('ShareVelmorMoneyWithFriend Clicked', { action: 'sharedAction' }),
      [
        'shareText',
        {
          title: 'Share Velmor Money with a friend',
          message: expect.stringMatching(/^Check out Velmor Money, .* about it\. \n.*jo1$/),
        },
      ],
    ],
  ],
  ['/link/referralFork', [modal('VelmorMoneyReferralsFork', {})]],

  [
    '/dashboard/subscription/:subscriptionId',
    [stack('Subscription', { title: null, subscriptionId: 'subscription_12' })],
    '/dashboard/subscription/12',
  ],
  [
    '/dashboard/service/:serviceId',
    [stack('ServiceTransactionsList', { serviceId: '9' })],
    '/dashboard/service/9',
  ],
  ['/dashboard/recurring/calendar', [UPCOMING, stack('RecurringCalendar')]],
  [
    '/dashboard/recurring/paydayView/allowMultipleChecking',
    [
      [
        'dispatch',
        'dismissables/SET_DISMISSABLE_VALUE',
        { key: 'paydayViewIntroModal', value: true },
      ],
      ['set', { paydayView: true }],
      UPCOMING,
      ['setWidgetConfig', expect.objectContaining({ 'X-CarvolinApp': 'android' })],
      ['resetWidgetTimeline'],
    ],
  ],
  ['/dashboard/recurring/paydayView', [['set', { paydayView: true }], UPCOMING]],
  ['/dashboard/recurring/sevenDayView', [['set', { paydayView: false }], UPCOMING]],
  [
    '/dashboard/recurring?tab=list',
    [tab('Home_Recurring', { mode: 'all', initialSort: 'amount' })],
    '/dashboard/recurring?tab=list&sort=amount',
  ],
  ['/dashboard/recurring', [UPCOMING]],
  ['/link/track-free-trial', [modal('AddFreeTrial')]],

  [
    '/dashboard/spending?period=lastQuarter',
    [tab('Home_Spending', { ...SUMMARY, forTimeRange: 'lastQuarter' })],
  ],
  [
    '/dashboard/spending?period=lastMonth',
    [tab('Home_Spending', { ...SUMMARY, forTimeRange: 'lastMonth' })],
  ],
  ['/dashboard/spending', [tab('Home_Spending', SUMMARY)]],
  ['/dashboard/spending/spendingQuiz', [tab('Home_Spending'), ['modal', 'SpendingQuiz']]],
  [
    '/dashboard/spending/largestTransactions',
    [tab('Home_Spending', SUMMARY), modal('SpendingLargestTransactions', FEBRUARY)],
    '/dashboard/spending/largestTransactions?type=month&month=2&year=2024',
  ],
  [
    '/dashboard/spending/frequentSpend',
    [tab('Home_Spending', SUMMARY), modal('SpendingFrequentSpend', FEBRUARY)],
    '/dashboard/spending/frequentSpend?type=month&month=02&year=2024',
  ],
  [
    '/dashboard/spending/needsCategorization',
    [
      tab('Home_Spending', SUMMARY),
      modal('SpendingUncategorized', {
        timePeriod: expect.objectContaining({ label: 'December 2023' }),
      }),
    ],
    '/dashboard/spending/needsCategorization?month=12&year=2023',
  ],
  [
    '/dashboard/spending/noteworthy',
    [
      tab('Home_Spending', SUMMARY),
      modal('SpendingNoteworthy', { timePeriod: expect.objectContaining({ label: 'This Month' }) }),
    ],
  ],
  ['/dashboard/earnings', [stack('EarningsMetaCategoryV2', {})]],
  [
    '/dashboard/watchlists',
    [
      ask('GetWatchlistEnablementInfo'),
      stack('ManageWatchlist', {
        initialRoute: 'Watchlist_ManageWatchlistL2',
        watchlistReorderCohortSlug: 'reorder_on',
      }),
    ],
  ],

  ['/dashboard/transactions', [tab('Home_Transactions')]],
  [
    '/dashboard/transactions/export',
    [
      tab('Home_Transactions'),
      modal('TransactionsExport', {
        formArea: 'transactionDetails',
        initialFilters: {
          dates: { from: '2024-02-01', to: '2024-02-29' },
          datesFilter: 'custom',
          categoryIds: ['c1', 'c2'],
        },
      }),
    ],
    '/dashboard/transactions/export?period=lastMonth&categoryIds=c1&categoryIds=c2',
  ],
  [
    '/dashboard/transactionCategory/:globalTransactionCategoryId',
    [
      askAnew('TransactionCategoryDeeplink', { transactionCategoryId: 'c1' }),
      stack('TransactionCategoryV2', {
        title: 'Pets',
        colors: COLORS,
        transactionCategoryId: 'c1',
        iconKey: 'pets',
      }),
    ],
    '/dashboard/transactionCategory/c1',
  ],
  [
    '/dashboard/transaction/:globalTransactionId/edit',
    [modal('TransactionDetail', sharedTransaction)],
    '/dashboard/transaction/t1/edit',
  ],
  [
    '/dashboard/transaction/:globalTransactionId/editCategory',
    [
      askAnew('OpenChangeTransactionCategory', sharedTransaction),
      modal('ChangeTransactionCategory', {
        transaction: { __typename: 'Transaction', id: 't1' },
        feedbackSource: 'deep_link',
      }),
    ],
    '/dashboard/transaction/t1/editCategory',
  ],
  [
    '/dashboard/transactionRelatedHistory/:globalTransactionId',
    [
      askAnew('TransactionRelatedHistoryDeeplink', sharedTransaction),
      modal('TransactionRelatedHistory', { ...sharedTransaction, colors: COLORS, title: 'Tunes' }),
    ],
    '/dashboard/transactionRelatedHistory/t1',
  ],

  ['/link/bankaccount', [modal('ConnectAccount', LINKING)]],
  [
    '/link/plaid-resolve-issue',
    [
      track(
        'Plaid Account Linking Issue Notification Opened',
        expect.objectContaining({
          institution_id: 'ins_1',
          issue_id: 'iss_1',
          full_url: '/link/plaid-resolve-issue?institutionId=ins_1&issueId=iss_1',
          source: 'notification',
        }),
      ),
      modal('ConnectAccount', {
        ...LINKING,
        plaidInstitutionId: 'ins_1',
        plaidIssueId: 'iss_1',
      }),
    ],
    '/link/plaid-resolve-issue?institutionId=ins_1&issueId=iss_1',
  ],
  ['/link/plaid-redirect', []],
  [
    '/link/applecard',
    [
      modal('AppleCard', {
        mode: 'import-instructions',
        fromConnectAccount: false,
        product: 'appleCard',
      }),
    ],
  ],
  ['/link/createbalancealert', [modal('BalanceAlert', { mode: 'create' })]],
  [
    '/link/selectpaymentmethod',
    [modal('PaymentSelector', { showNativePay: false, shouldSetDefault: false })],
  ],
  ['/link/accountsharing', [modal('AccountSharing')]],
  [
    '/dashboard/feeRefund/:globalInstitutionId',
    [modal('FeeRefunds', { institutionId: 'ins_1' })],
    '/dashboard/feeRefund/ins_1',
  ],

  ['/dashboard/grow', [tab('Home_NetWorth')]],
  ['/dashboard/grow/assets', [tab('Home_NetWorth', { mode: 'assets' })]],
  ['/dashboard/grow/debt', [tab('Home_NetWorth', { mode: 'debt' })]],
  [
    '/dashboard/grow/assets/:accountId/:assetId',
    [
      stack('AssetBackedLoanScreen', {
        accountNodeId: 'a1',
        assetNodeId: 'as1',
        mode: 'value',
      }),
    ],
    '/dashboard/grow/assets/a1/as1',
  ],

  [
    '/dashboard/creditReport/paymentHistory',
    [...CREDIT_VISIBILITY, stack('CreditScorePaymentHistory')],
  ],
  ['/dashboard/creditReport/accountAge', [...CREDIT_VISIBILITY, stack('CreditScoreAccountAge')]],
  ['/dashboard/creditReport/cardUsage', [...CREDIT_VISIBILITY, stack('CreditScoreCardUsage')]],
  ['/dashboard/creditReport/accountMix', [...CREDIT_VISIBILITY, stack('CreditScoreAccountMix')]],
  [
    '/dashboard/creditReport/hardInquiries',
    [...CREDIT_VISIBILITY, stack('CreditScoreHardInquiries')],
  ],
  [
    '/dashboard/creditReport/recentEvents',
    [CREDIT_STANDING, ...CREDIT_VISIBILITY, stack('CreditScoreRecentEvents')],
  ],
  ['/dashboard/creditReport', [CREDIT_STANDING, tab('Home_CreditReport')]],
  ['/dashboard/credit-score-enroll', [CREDIT_STANDING, tab('Home_CreditReport')]],

  [
    '/dashboard/smartsavings/:globalSavingsPlanId',
    [
      askAnew('SavingsPlan', { savingsPlanNodeId: 'sp1' }),
      modal('FinancialGoalDetails', { mode: 'details', accountId: 'a1', goalId: 'g1' }),
    ],
    '/dashboard/smartsavings/sp1',
  ],
  ['/link/smartsavings', [['root', 'Home_Goals', { entryPoint: 'SmartSavingsDeepLink' }]]],
  [
    '/link/smartsavings/suggestedGoals',
    [
      ask('FinancialGoalsDeepLink'),
      ['root', 'Home_Goals', { entryPoint: 'SuggestedGoalsDeepLink' }],
    ],
  ],
  [
    '/link/new-financial-goal',
    [
      modal('FinancialGoalsGoalSetup', {
        entryPoint: 'NewFinancialGoalDeepLink',
        mode: 'featureActivation',
      }),
    ],
  ],
  [
    '/link/financial-goals/prompt-deposit-based-on-transaction/:globalTransactionId',
    [
      modal('FinancialGoalsPromptDepositBasedOnTransaction', {
        ...sharedTransaction,
        promptCategory: 'tax_refund',
      }),
    ],
    '/link/financial-goals/prompt-deposit-based-on-transaction/t1',
  ],
  [
    '/link/financial-goals/prompt-paycheck-deposited/:globalTransactionId',
    [
      modal('FinancialGoalsPromptDepositBasedOnTransaction', {
        ...sharedTransaction,
        promptCategory: 'paycheck',
      }),
    ],
    '/link/financial-goals/prompt-paycheck-deposited/t1',
  ],
  [
    '/link/budget',
    [
      ask('IsBudgetSetup', { currentMonth: '2024-03-15' }),
      modal('Budget', { isBudgetSetUp: true }),
    ],
  ],
  [
    '/link/budgets',
    [
      stack('BudgetExperienceL2', {
        forDate: expect.stringMatching(/^2024-03-15T12:/),
        forPeriod: 'month',
      }),
    ],
  ],
  [
    '/link/debtpaydown',
    [
      ask('IsDebtPaydownSetup', { currentMonth: '2024-03' }),
      stack('DebtManagerPaydownPlan', { entryPoint: 'deeplink' }),
    ],
  ],

  [
    '/dashboard/subscription/:subscriptionId/cancel',
    [
      askAnew('CancelSubscriptionDeepLink', { subscriptionId: 12 }),
      ['dispatch', 'session/SET_ENTRY_POINT', { cancelSubscription: 'Mail' }],
      track('Funnel Start', { entryPoint: 'Mail', feature: 'SubscriptionCancellation' }),
      modal('CancelSubscription', { mode: 'default', subscription: MUSIC }),
    ],
    '/dashboard/subscription/12/cancel?entryPoint=Mail',
  ],
  ['/link/cancelsubscription', [modal('CancelSubscription', { mode: 'search' })]],
  [
    '/link/subscription-cancellation-letter-user-response/:globalSubscriptionId',
    [
      ask('SubscriptionCancellationLetterDeepLink', { globalSubscriptionId: '12' }),
      track('Cancellation Letter User Response Opened', {
        source: 'Push Notification',
        subscription: 'Tunes',
      }),
      ['alert', 'Did Tunes email you to confirm your membership was canceled?'],
    ],
    '/link/subscription-cancellation-letter-user-response/12',
  ],
  [
    '/link/haggleray?subscription_id=:subscriptionId',
    [
      ['dispatch', 'session/SET_ENTRY_POINT', { billNegotiation: 'Deeplink' }],
      track('Funnel Start', { entryPoint: 'Deeplink', feature: 'BillNegotiation' }),
      ask('DeepLinkBillNegotiation', { subscriptionId: 12, hasSubscription: true }),
      modal('BillNegotiation', { mode: 'intro', subscription: MUSIC, conversionScreen }),
    ],
    '/link/haggleray?subscription_id=12',
  ],
  [
    '/link/lower-your-bills',
    [modal('BillNegotiation', { mode: 'intro', subscription: null, conversionScreen })],
  ],
  [
    '/link/selectbillfornegotiation',
    [
      modal('BillNegotiation', {
        mode: 'intro',
        fromFendWell: false,
        subscription: null,
        conversionScreen,
      }),
    ],
  ],
  ['/link/goodbill', [modal('BillNegotiation', { mode: 'goodbill' })]],
  [
    '/dashboard/billnegotiation/:globalSubscriptionId/needMoreInfo',
    [
      askAnew('BillNegotiationNMIWebFlowCohort', { subscriptionId: '12' }),
      track('User tapped Provide BN Information from Notifications Pressed', {
        negotiationTicketId: 'ticket_1',
        lastUpdatedAt: '2024-03-01',
        serviceName: 'Tunes',
        globalSubscriptionId: '12',
      }),
      [
        'browser',
        expect.stringMatching(
          /\/negotiate-bills\/provide-info\?authToken=s%2F1&subscriptionId=12&hideAppBanner=true$/,
        ),
      ],
    ],
    '/dashboard/billnegotiation/12/needMoreInfo?authToken=s%2F1&authToken=s2',
  ],
  [
    '/link/bn-feedback/:emoji',
    [
      modal('BillNegotiationFeedbackSurveySheet', { emoji: 'angry' }),
      feedbackVisit({ emoji: 'angry', source: 'Email' }),
    ],
    '/link/bn-feedback/angry?billNegotiationTicketId=7',
  ],
  [
    '/link/bn-feedback',
    [
      feedbackVisit({ source: 'Push Notification' }),
      modal('BillNegotiationFeedbackSurveySheet', {}),
    ],
    '/link/bn-feedback?billNegotiationTicketId=7',
  ],
  [
    '/dashboard/userInquiry/:inquiryId',
    [
      ask('UserInquiriesDeepLink', { inquiryId: 'i1' }),
      modal('UserInquiry', { userInquiries: INQUIRED }),
    ],
    '/dashboard/userInquiry/i1',
  ],

  ['/link/fendwell?history=t', [modal('FendWell', { showHistory: true })]],
  ['/link/fendwell', [modal('FendWell', { showHistory: false })]],
  [
    '/link/velmorloans',
    [
      track('Funnel Start', { entryPoint: 'Deeplink', feature: 'VelmorLoans' }),
      modal('VelmorLoans', {}),
    ],
  ],
  [
    '/link/velmorloans/intro',
    [modal('VelmorLoans', { initialRouteName: 'VelmorLoans_Introduction' })],
  ],
  [
    '/link/trellis-intro',
    [
      modal('TrellisOfferIntro', {
        queryParams: { user_id: 'u1', external_partner_id: 'u1', offer: 'o1' },
      }),
    ],
    '/link/trellis-intro?user_id=u1&offer=o1',
  ],
  [
    '/link/insurance',
    [modal('TrellisOfferIntro', { queryParams: { external_partner_id: 'p1' } })],
    '/link/insurance?external_partner_id=p1',
  ],
  [
    '/link/insurify',
    [modal('Insurify', { queryParams: { utm_term: 'car', offer: ['a', 'b'] } })],
    '/link/insurify?utm_term=car&utm_source=a&utm_source=b&offer=a&offer=b',
  ],
  ['/link/trellis', [modal('Trellis', { queryParams: { a: '1' } })], '/link/trellis?a=1'],
  [
    '/link/arbor',
    [modal('Arbor', { queryParams: PARTNER })],
    '/link/arbor?affiliate=a&utm_source=s&utm_medium=a&utm_medium=b&other=o',
  ],
  [
    '/link/arcadia',
    [modal('Arbor', { queryParams: PARTNER })],
    '/link/arcadia?affiliate=a&utm_source=s',
  ],
  ['/link/partnerships', [modal('PartnershipOffers')]],
  ['/link/creditcardquiz', [modal('CreditCardQuiz')]],
  ['/link/mortgage-refinance', [modal('KTVRefiType')]],

  ['/auth-callback', []],
  ['/inert', [], 'velmormoney:///inert'],
  ['/test/set-theme/:mode', [['set', { colorScheme: 'dark-mode' }]], '/test/set-theme/dark'],
  ['/test/login', []],
];

// Each tuple is spread into the arguments. If it has no third element, the default value takes the
// template itself as the link to follow.
test.each(LINKS)(
  'the link %s causes exactly the listed requests, events and screens',
  async (template, steps, link = template) => {
    // Replaces the empty answers from `beforeEach` with the full set, so the handlers take the
    // path on which the requested items exist.
    mockAnswers = ANSWERS;
    // Compares the complete list, so an extra step fails the test just as a missing one does. The
    // route matters because steps alone can't tell some templates apart:
    // '/link/fendwell?history=t' would open the same modal through the plain '/link/fendwell'.
    expect(await follow(link)).toEqual({ route: template, steps });
  },
);

test('`LINKS` contains every link that the app handles, exactly once', () => {
  const templates = LINKS.map(([template]) => template);
  // The fixed number catches a link that disappears from the handlers and from `LINKS` together,
  // which the comparison below can't notice. Whoever adds or removes a link must change it too.
  expect(templates).toHaveLength(114);
  // Sorting makes the order irrelevant, but a duplicate in `LINKS` still fails, because the keys
  // of an object are unique and the lists would differ in length.
  expect(templates.toSorted()).toEqual(Object.keys(deepLinkActions).toSorted());
});

/**
 * The handler also passes an undefined `email`, which `toEqual` treats like an absent key.
 */
const NO_HELP = { dataSharingPreferences: [], shouldShowCanny: false };
const SEARCH = modal('CancelSubscription', { mode: 'search' });
/**
 * Shared by the tests for missing data, for the alert's buttons and for a subscription with a
 * custom name.
 */
const LETTER = '/link/subscription-cancellation-letter-user-response/12';

// These tests leave `mockAnswers` empty, so every request resolves with undefined data.
describe('links for which the service returns no data', () => {
  // A row is a link followed by its expected steps, which the test collects with a rest parameter.
  // These links have something to fall back on, such as a general screen, a search or a logged
  // error.
  test.each<[string, ...Step[]]>([
    ['/ccpa-opt-out', tab('Home_Dashboard')],
    ['/help', stack('SettingsHelp', NO_HELP)],
    ['/dashboard/subscription/12/cancel', SEARCH],
    [
      '/link/haggleray?subscription_id=12',
      modal('BillNegotiation', { mode: 'intro', subscription: null, conversionScreen }),
    ],
    [
      '/dashboard/billnegotiation/12/needMoreInfo',
      ['error', 'subscription for negotiation NMI not found'],
    ],
    [LETTER, ['error', 'Letter subscription for user not found']],
    [
      '/link/smartsavings/suggestedGoals',
      modal('FinancialGoalsGoalSetup', {
        entryPoint: 'SuggestedGoalsDeepLink',
        mode: 'createNewGoal',
      }),
    ],
    ['/link/budget', modal('Budget', { isBudgetSetUp: false })],
    ['/link/debtpaydown', modal('DebtPaydownPlan_Onboarding', { entryPoint: 'deeplink' })],
    ['/dashboard/creditReport/cardUsage', stack('CreditReport')],
    ['/dashboard/creditReport', tab('Home_CreditReport')],
    [
      '/dashboard/watchlists',
      stack('ManageWatchlist', {
        initialRoute: 'Watchlist_ManageWatchlistL2',
        watchlistReorderCohortSlug: '',
      }),
    ],
  ])(
    'without data from the service, the link %s opens a default screen or logs an error',
    async (link, ...expected) => {
      const { steps } = await follow(link);
      // Requests, tracked events and dispatches are left out here, so that a row shows only the
      // outcome. Alerts, logged errors and screens remain and must match exactly.
      const isPreparation = ([what]: Step): boolean => ['ask', 'track', 'dispatch'].includes(what);
      expect(steps.filter((step) => !isPreparation(step))).toEqual(expected);
    },
  );

  // Unlike the links above, these have no default screen: each is about one item, and without it
  // there is nothing to show.
  test.each([
    '/dashboard/transactionCategory/c1',
    '/dashboard/transaction/t1/editCategory',
    '/dashboard/transactionRelatedHistory/t1',
    '/dashboard/smartsavings/sp1',
    '/dashboard/userInquiry/i1',
  ])('without data from the service, the link %s opens nothing', async (link) => {
    // Exactly one request may happen, with no screen and no logged error after it. The request for
    // the inquiries uses the cache and has three elements; the others carry the 'network-only'
    // option as a fourth, hence the condition.
    expect((await follow(link)).steps).toEqual([
      [
        'ask',
        expect.any(String),
        expect.anything(),
        ...(link.includes('userInquiry') ? [] : [expect.anything()]),
      ],
    ]);
  });
});

describe('links with unusual values', () => {
  // A kind of inquiry that the app can't show, used alone and next to one that it can.
  const UNKNOWN_INQUIRY = { __typename: 'GenericUserInquiry', id: 'i0' };

  // One inquiry that can be shown is enough to open the modal, which then gets the complete list,
  // including the unknown one. The list isn't filtered on the way.
  test.each([
    ['opens nothing if the app can show none of them', [UNKNOWN_INQUIRY], false],
    ['opens nothing if there are none', [], false],
    [
      'opens them if the app can show at least one',
      [UNKNOWN_INQUIRY, ...INQUIRED.userInquiries],
      true,
    ],
  ])('a link to the user’s open questions %s', async (_which, userInquiries, isOpened) => {
    const viewer = { ...INQUIRED, userInquiries };
    mockAnswers = { UserInquiriesDeepLink: { viewer } };
    // The request is expected in each case, since the app can judge the inquiries only after the
    // answer.
    expect((await follow('/dashboard/userInquiry/i1')).steps).toEqual([
      ask('UserInquiriesDeepLink', { inquiryId: 'i1' }),
      ...(isOpened ? [modal('UserInquiry', { userInquiries: viewer })] : []),
    ]);
  });

  // The two constants enclose the value in the warning. The value is printed as JSON, so a text
  // appears in quotes and a repeated parameter as a list.
  const WRONG_PERIOD =
    'Unrecognized period in deeplink query: /dashboard/spending got period value';
  const SHOULD_BE = '(should be a RelativeTimePeriodName)';

  // A row with nothing but a link expects no steps at all, as for '/dashboard/subscription/abc',
  // where no integer can be read. Small differences count here: `?history=0` shows the history but
  // a bare `?history` doesn't. An unknown emoji is left out of the survey's params but stays in
  // the tracked event.
  test.each<[string, ...Step[]]>([
    [
      '/dashboard/spending?period=thisYear',
      tab('Home_Spending', { ...SUMMARY, forTimeRange: 'thisYear' }),
    ],
    [
      '/dashboard/spending?period=soon',
      ['warning', `${WRONG_PERIOD} "soon" ${SHOULD_BE}`],
      tab('Home_Spending', SUMMARY),
    ],
    [
      '/dashboard/spending?period=thisYear&period=lastYear',
      ['warning', `${WRONG_PERIOD} ["thisYear","lastYear"] ${SHOULD_BE}`],
      tab('Home_Spending', SUMMARY),
    ],
    [
      '/dashboard/transactions/export?metaCategory=earned',
      stack('EarningsMetaCategoryV2', { dates: { from: null, to: null } }),
      modal('TransactionsExport', {
        formArea: 'categoryScreen',
        transactionCategoryName: 'earned',
        initialFilters: { dates: { from: null, to: null }, datesFilter: 'custom' },
      }),
    ],
    ['/dashboard/subscription/abc'],
    ['/dashboard/subscription/abc/cancel'],
    ['/dashboard/goals/fly', tab('Home_Dashboard')],
    ['/link/fendwell?history=0', modal('FendWell', { showHistory: true })],
    ['/link/fendwell?history', modal('FendWell', { showHistory: false })],
    ['/link/budget?budgetIntro=1', modal('Budget', { isBudgetSetUp: true })],
    [
      '/link/plaid-resolve-issue?issueId=iss_1',
      ['error', 'Invalid plaid resolve issue deeplink params'],
    ],
    [
      '/link/bn-feedback/smiley?billNegotiationTicketId=7',
      track('Bill Negotiation Positive Feedback Received'),
      ['toast', { variant: 'success', description: 'Thanks for your feedback!' }],
      feedbackVisit({ emoji: 'smiley', source: 'Email' }),
    ],
    [
      '/link/bn-feedback/neutral_face?billNegotiationTicketId=7',
      ['error', 'Invalid emoji received for Bill Negotiation feedback'],
      modal('BillNegotiationFeedbackSurveySheet', {}),
      feedbackVisit({ emoji: 'neutral_face', source: 'Email' }),
    ],
    ['/test/set-theme/system', ['set', { colorScheme: 'system' }]],
    ['/test/set-theme/blue', ['set', { colorScheme: 'unset' }]],
  ])(
    'the link %s causes exactly the listed requests, events and screens',
    async (link, ...steps) => {
      // None of these rows expects a request, so the test sets no answers; an unexpected request
      // would show up as an additional step.
      expect((await follow(link)).steps).toEqual(steps);
    },
  );

  // At 4 days the cadence is undefined, whereas the 90 days in `LINKS` give 'd90'. The link also
  // has an unknown sentiment, 'what', which is sent as 'neutral'.
  test('a survey answer is sent without the survey’s name if the account is younger than five days', async () => {
    const { steps } = await follow('/dashboard/financialImprovementSurvey/4/what');
    // Looks for this one step among the others, as the modal and the tracked event are not the
    // subject here. An undefined `cadence` matches a missing one too.
    expect(steps).toContainEqual([
      'send',
      'SubmitFinancialImprovementSurvey',
      { surveySentiment: 'neutral', source: 'email', cadence: undefined, question },
    ]);
  });
});

// Each row pairs the label of a button with the mutation that it must send.
test.each([
  ['Yes', 'UserConfirmedCancelled'],
  ['No', 'UserConfirmedNotCancelled'],
])(
  'the user’s answer %s about a cancellation letter is sent, and an alert appears if sending fails',
  async (text, name) => {
    mockAnswers = ANSWERS;
    // Opens the alert, and the mock of `showAlert` stores its buttons on the way. The answers must
    // be set before, because without the subscription the link only logs an error.
    await follow(LETTER);
    // Forgets the steps that opened the alert, so that only the effects of the button are
    // compared.
    mockSteps = [];
    // Finds the button by its visible text. If there were none, `press` would be undefined, the
    // call below would do nothing and the comparison would fail for lack of steps.
    const press = mockButtons.find((button) => button.text === text)?.onPress;
    await press?.();
    // The mocked mutation has failed, so the request is followed by a log entry and an alert. The
    // level of the entry is left open, while its text shows that the shared handler for mutation
    // errors ran.
    expect(mockSteps).toEqual([
      ['send', name, { subscriptionId: '12' }],
      [expect.anything(), 'Error seen by handleMutationError'],
      ['alert', 'Error'],
    ]);
  },
);

// Each row answers a single query in a particular way and checks where the user ends up.
describe('links that depend on the user’s data', () => {
  // Builds the answer shape that both queries about the credit subscription share, so a test only
  // states the fields that matter to it.
  const standing = (experianSubscription: object) => ({ viewer: { experianSubscription } });
  const MIGRATION = modal('ExperianVelmorCreditMigration');
  // In the rows below, `isEnrolled` follows the source of the subscription for a user who isn't
  // verified: null gives false and 'app' gives true.
  const enroll = (isEnrolled: boolean) =>
    modal('CreditScoreEnroll', { enrollmentPath: 'DeepLink', isEnrolled, conversionScreen });

  // A verified user is sent to the migration if it is required or, for the recent events, if the
  // source is 'experian'. With the source 'app' in `LINKS`, the same link opens its page.
  test.each<[string, string, object, Step]>([
    [
      '/dashboard/creditReport',
      'DeepLinkExperianSubscription',
      standing({ requiresVelmorCreditMigration: true, isVerifiedWithExperian: true }),
      MIGRATION,
    ],
    [
      '/dashboard/creditReport',
      'DeepLinkExperianSubscription',
      standing({ isVerifiedWithExperian: false, subscriptionSource: null }),
      enroll(false),
    ],
    [
      '/dashboard/creditReport',
      'DeepLinkExperianSubscription',
      standing({ isVerifiedWithExperian: false, subscriptionSource: 'app' }),
      enroll(true),
    ],
    [
      '/dashboard/creditReport/recentEvents',
      'DeepLinkExperianSubscription',
      standing({ isVerifiedWithExperian: true, subscriptionSource: 'experian' }),
      MIGRATION,
    ],
    [
      '/dashboard/subscription/12/cancel',
      'CancelSubscriptionDeepLink',
      { viewer: { subscription: { ...MUSIC, isCancellable: false } } },
      SEARCH,
    ],
    [
      '/dashboard/subscription/12/cancel',
      'CancelSubscriptionDeepLink',
      { viewer: { subscription: { ...MUSIC, transactions: { edges: [] } } } },
      SEARCH,
    ],
    [
      '/dashboard/billnegotiation/12/needMoreInfo',
      'BillNegotiationNMIWebFlowCohort',
      { subscription: { ...NEGOTIATED, negotiation: null } },
      modal('BillNegotiation', { subscriptionId: '12', mode: 'needsInfo' }),
    ],
    [
      '/link/smartsavings/suggestedGoals',
      'FinancialGoalsDeepLink',
      { viewer: { financialGoalFeature: { goals: [] } } },
      modal('FinancialGoalsGoalSetup', {
        entryPoint: 'SuggestedGoalsDeepLink',
        mode: 'createNewGoal',
      }),
    ],
    [
      LETTER,
      'SubscriptionCancellationLetterDeepLink',
      { viewer: { subscription: { ...MUSIC, custom_name: 'My songs' } } },
      ['alert', 'Did My songs email you to confirm your membership was canceled?'],
    ],
    [
      '/link/debtpaydown',
      'IsDebtPaydownSetup',
      { viewer: { debtPaydownMonthlyDetails: { planId: null } } },
      modal('DebtPaydownPlan_Onboarding', { entryPoint: 'deeplink' }),
    ],
  ])(
    'the link %s opens a page or an alert that depends on the user’s data (%s: %j)',
    async (link, name, answer, last) => {
      // The computed key gives data to this query alone; any other request of the link resolves
      // without data.
      mockAnswers = { [name]: answer };
      // Only the last step counts, because requests and events come before the screen or alert and
      // are listed in full in `LINKS`.
      expect((await follow(link)).steps.at(-1)).toEqual(last);
    },
  );

  test('a link to a page of the credit report opens the enrollment if the user is not enrolled', async () => {
    const unenrolled = standing({
      isEnrolledWithExperian: false,
      isVerifiedWithExperian: false,
      subscriptionSource: null,
    });
    // Both queries get the same answer, so that they agree on a user who isn't enrolled. With no
    // data for either, the same link opens the 'CreditReport' screen instead, as the tests for
    // missing data expect.
    mockAnswers = { CreditReportVisibility: unenrolled, DeepLinkExperianSubscription: unenrolled };
    const { steps } = await follow('/dashboard/creditReport/cardUsage');
    expect(steps.at(-1)).toEqual(enroll(false));
  });
});

// The second column is the name that is tracked for the screen. It needn't be a route: the
// passcode link opens the system's settings and is tracked as 'Settings Passcode'.
test.each([
  ['/dashboard', 'Home_Dashboard'],
  ['/settings/accounts', 'HomeStack_SettingsFinancialAccounts'],
  ['/dashboard/accounts', 'HomeStack_SettingsFinancialAccounts'],
  ['/settings/passcode', 'Settings Passcode'],
  ['/dashboard/recurring/paydayView/allowMultipleChecking', 'Home_Recurring'],
  ['/dashboard/recurring/paydayView', 'Home_Recurring'],
  ['/dashboard/recurring/sevenDayView', 'Home_Recurring'],
  ['/dashboard/spending', 'Home_Spending'],
  ['/dashboard/transactions', 'Home_Transactions'],
])('a tap on a widget with a link to %s is tracked', async (deepLink, deepLinkScreenName) => {
  // The two widget parameters mark the link as a tap on a widget. They are tracked as separate
  // properties, while `deepLink` is expected without the query.
  const { steps } = await follow(`${deepLink}?widgetName=Safe_to_Spend&widgetSize=medium`);
  // Checks the first step only, which also fixes the order: the tap must be tracked before the
  // link changes a setting or opens a screen.
  expect(steps[0]).toEqual(
    track('Widget App Link Clicked', {
      platform: 'android',
      widgetName: 'Safe_to_Spend',
      widgetSize: 'medium',
      deepLink,
      deepLinkScreenName,
    }),
  );
  // Upper and lower case matter for the name, so 'safe_to_spend' is as invalid as the size 'big'.
  // Each wrong value gives a warning of its own, the name first. The slice also keeps out SDK
  // calls left from the first link, which stand at the end.
  const { steps: others } = await follow(`${deepLink}?widgetName=safe_to_spend&widgetSize=big`);
  expect(others.slice(0, 2)).toEqual([
    ['warning', 'Invalid widget name in deep link URL'],
    ['warning', 'Invalid widget size in deep link URL'],
  ]);
});
