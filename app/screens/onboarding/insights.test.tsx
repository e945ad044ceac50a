/*
 * Tests onboarding screens as a user sees them: each test renders a screen or navigator with
 * scripted API answers, presses visible texts and checks callbacks, sent requests or the store.
 * Callbacks are mocks that do not navigate, so a screen stays open after it has reported that it
 * is done, and some tests use this to try a second choice. Tests about waiting switch to a fake
 * clock themselves, and the shared cleanup switches back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { determineInsightTeaserEligibility } from '~/components/onboarding/determineInsightTeaserEligibility';
import { ReviewSubscriptionsOnboardingOnboardingNavigator } from '~/navigation/navigators/onboarding/ReviewSubscriptionsOnboardingOnboardingNavigator';
import { UserJourneyNavigator } from '~/navigation/navigators/onboarding/UserJourneyNavigator';
import { push } from '~/platform/push/push.fake';
import { Route } from '~/navigation/helpers/Route';
import { setDismissableValue } from '~/state/dismissibles/setDismissableValue';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { logger } from '~/utilities/logger/logger';
import { OnboardingComplete } from './finish/complete/OnboardingComplete';
import { ReviewSubscriptionsCancel } from './insights/review/ReviewSubscriptionsCancel';
import { ReviewSubscriptionsOverview } from './insights/review/ReviewSubscriptionsOverview';
import { OnboardingInsightTeaserScreen } from './insights/teaser/OnboardingInsightTeaserScreen';
import { OnboardingNotificationFork } from './questions/push/OnboardingNotificationFork';
import { AttributionSurveyScreen } from './questions/survey/AttributionSurveyScreen';
import { DetailedAttributionSurveyScreen } from './questions/survey/DetailedAttributionSurveyScreen';

// Keeps the output quiet, as some tests make requests fail on purpose.
beforeEach(() => {
  jest.spyOn(logger, 'warn').mockImplementation();
  jest.spyOn(logger, 'error').mockImplementation();
});
afterEach(() => {
  // Runs after each test, because a fake clock left behind would stall the next test that waits in
  // real time.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Waits until the text is on the screen, so callers need no separate wait after a navigation or a
 * request.
 */
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

/**
 * The base case has bills. The variants below change just the counts that select another text: one
 * subscription in total, or no bills.
 */
const COUNTS = { all: 9, active: 1, inactive: 2, bills: 4, cancellable: 3, negotiable: 0 };
const SINGLE = { ...COUNTS, all: 1, cancellable: 0 };
const FEW = { ...COUNTS, bills: 0 };

/**
 * The same cohort is returned by two queries, one with the counts and one for the experiment
 * alone, so both give the same answer whichever is asked.
 */
const answerTeaser = (subscriptionGroupCounts: object, typical: 'on' | 'off'): ApiAnswers => {
  const cohort = { slug: `onboarding-teaser-screen-no-data_${typical}` };
  return {
    InsightTeaser: { viewer: { subscriptionGroupCounts, onboardingTeaserScreenNoData: cohort } },
    OnboardingTeaserScreenNoData: { viewer: { experiment: cohort } },
  };
};

async function openTeaser(api: ApiAnswers) {
  const go = { onContinue: jest.fn(), navigateToLinkAccounts: jest.fn() };
  await renderScreen(() => <OnboardingInsightTeaserScreen {...go} />, {
    route: Route.Onboarding_InsightTeaser,
    api,
  });
  return go;
}

// The columns are the title, the counts, the experiment cohort, the expected text and whether the
// page is still due afterwards. A text of null means that the page is skipped.
test.each([
  [
    'shows how many bills and subscriptions were detected',
    COUNTS,
    'off',
    'You have 4 recurring bills',
    true,
  ],
  [
    'uses the singular for a single subscription',
    SINGLE,
    'off',
    '1 active or canceled subscription. See',
    true,
  ],
  ['is skipped if no bill was detected', FEW, 'off', null, false],
  [
    'shows typical numbers if no bill was detected and an experiment is on',
    FEW,
    'on',
    'Most people have...',
    false,
  ],
] as const)(
  'the onboarding page about detected charges %s',
  async (_, counts, typical, text, isAgain) => {
    const api = answerTeaser(counts, typical);
    // An empty screen puts the scripted answers in place, because the eligibility check below runs
    // outside any component.
    await renderScreen(() => null, { route: Route.Onboarding_InsightTeaser, api });
    expect(await determineInsightTeaserEligibility()).toBe(text !== null);
    const go = await openTeaser(api);
    // A skipped page has nothing to press, so it has to call `onContinue` by itself.
    if (text === null) {
      await waitFor(() => expect(go.onContinue).toHaveBeenCalledTimes(1));
      return;
    }
    await screen.findByText(text, { exact: false });
    // Only the base case has a count of one active subscription that the text should repeat in the
    // singular.
    if (counts === COUNTS) screen.getByText(/We see you have 1 subscription\. /);
    await press('Link Additional Accounts');
    expect(go.navigateToLinkAccounts).toHaveBeenCalledTimes(1);
    expect(go.onContinue).not.toHaveBeenCalled();
    // After the detour to link accounts, the page is due again if it showed detected charges, but
    // not if it showed typical numbers.
    expect(await determineInsightTeaserEligibility()).toBe(isAgain);
  },
);

test('the user can skip the onboarding page about detected charges if it loads for over three seconds', async () => {
  jest.useFakeTimers();
  // The promise never settles, so the page stays in its loading state for the whole test.
  const go = await openTeaser({ InsightTeaser: () => new Promise(() => {}) });
  // The two waits lie on either side of the limit: 2900 ms is still below three seconds, and 3100
  // ms is above.
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(screen.queryByText('Continue')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  await press('Continue');
  expect(go.onContinue).toHaveBeenCalledTimes(1);
});

/**
 * Amounts are in cents and `frequency` is the number of payments a year: 1050 with 12 costs $126 a
 * year. `more` is spread last and replaces whole fields, so a new `lastTransaction` also drops the
 * account.
 */
const charge = (id: string, more = {}) => ({
  node: {
    id,
    custom_name: id,
    service_type: 'subscription',
    active: true,
    amount: 1050,
    frequency: 12,
    isCancellable: false,
    lastTransaction: { id: `last_${id}`, amount: 1050, account: { id: 'card' } },
    ...more,
  },
});
const institution = { id: 'i', name: 'Northline' };
/**
 * No charge refers to the second account, so it should not appear in the overview.
 */
const accounts = [
  { id: 'card', name: 'Everyday Card', customType: 'credit' },
  { id: 'unused', name: 'Old Checking', customType: 'checking' },
];
/**
 * A cursor of null marks the last page, and `hasNextPage` is derived from it so that the two
 * cannot disagree.
 */
const viewerWith = (edges: object[], endCursor: string | null) => ({
  viewer: {
    masterAccounts: {
      edges: [{ node: { institution, accounts: { edges: accounts.map((node) => ({ node })) } } }],
    },
    subscriptions: { edges, pageInfo: { hasNextPage: endCursor !== null, endCursor } },
  },
});
/** Returns the subscriptions in three pages. Only all pages together have the right total. */
const ReviewSubscriptions: ApiAnswers[string] = ({ after }) => {
  if (after === null) return viewerWith([charge('Films')], 'second');
  if (after === 'second')
    return viewerWith([charge('Music'), charge('Rent', { service_type: 'bill' })], 'last');
  // The last payment of 5000 differs from the charge's own amount of 1050, which reveals which of
  // the two a screen uses.
  const gym = { lastTransaction: { id: 'last_Gym', amount: 5000 }, isCancellable: true };
  return viewerWith([charge('Gym', gym)], null);
};

test('the subscription review adds up all subscriptions, even if they load in several parts', async () => {
  const go = {
    onContinueWithSubscriptions: jest.fn(),
    onContinueWithoutSubscriptions: jest.fn(),
    onContinueWithLinkMoreAccounts: jest.fn(),
  };
  await renderScreen(() => <ReviewSubscriptionsOverview isOnboarding {...go} />, {
    route: Route.ReviewSubscriptionsOnboarding_Overview,
    api: { ReviewSubscriptions },
  });
  // Films and Music cost $126 each and Gym costs 12 * $50 = $600, which makes $852. Rent is a bill
  // and does not count.
  await screen.findByText(/We detected 3 subscriptions costing you a total of \$852 a year\./);
  // Gym is the only charge that can be canceled, so the possible saving equals its yearly price.
  screen.getByText(/Save up to \$600 annually/);
  screen.getByText('Everyday Card');
  // The card counts Films and Music. Gym's payment has no account, and Rent is no subscription.
  screen.getByText('2');
  expect(screen.queryByText('Old Checking')).toBeNull();
  await press('Continue');
  expect(go.onContinueWithSubscriptions).toHaveBeenCalledTimes(1);
});

test('only subscriptions that the app can cancel are offered for cancellation', async () => {
  const exitFlow = jest.fn();
  const { opened } = await renderScreen(
    () => <ReviewSubscriptionsCancel isOnboarding exitFlow={exitFlow} />,
    { route: Route.ReviewSubscriptionsOnboarding_Cancel, api: { ReviewSubscriptions } },
  );
  // Films cannot be canceled. If this press opened a screen, the list below would have two entries
  // and fail to match, since the array length is compared too.
  await press('Films');
  await press('Gym');
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_CancelSubscription,
        params: { subscription: { id: 'Gym' }, onExitFlow: exitFlow },
      },
    ]),
  );
});

describe('the review of subscriptions', () => {
  // Resolves to the completion mock once the navigator is rendered, so a test can count how often
  // the flow ended.
  const open = (isOnboarding: boolean, answer: ApiAnswers[string]) => {
    const onComplete = jest.fn();
    const Review = ReviewSubscriptionsOnboardingOnboardingNavigator as ComponentType;
    return renderScreen(Review, {
      route: Route.AppModal_ReviewSubscriptionsOnboarding,
      params: { onComplete, isOnboarding },
      api: { ReviewSubscriptions: answer },
    }).then(() => onComplete);
  };

  test('pressing “Done” twice finishes the subscription review only once', async () => {
    const pressBack = watchBackButton();
    const onComplete = await open(false, ReviewSubscriptions);
    await press('Continue');
    await screen.findByText('Your Subscription breakdown');
    // The pattern would also match Rent, so its absence from the result shows that bills are left
    // out. The monthly $10.50 is displayed as $11.
    expect(
      screen
        .getAllByText(/^(Films|Gym|Music|Rent|\$.* \/ month)$/)
        .map(({ props }) => props.children),
    ).toEqual(['Films', '$11 / month', 'Music', '$11 / month', 'Gym', '$50 / month']);
    await press('Cancel a Subscription');
    await screen.findByText('Ready to cancel a subscription?');
    // Going back from the cancel page leads to the breakdown again, where "Done" is.
    await pressBack();
    await press('Done');
    // The mock does not close the flow, so the button is still there for a second press.
    await press('Done');
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  test.each([
    [true, 'Continue', /^We recommend linking more accounts once you get to the dashboard/],
    [false, 'Continue to Dashboard', /^We recommend linking more accounts so we can/],
  ])(
    'if `isOnboarding` is %s, an empty subscription review ends with the button "%s"',
    async (isOnboarding, button, text) => {
      // An empty first page without a next page means that the user has no subscriptions at all.
      const onComplete = await open(isOnboarding, viewerWith([], null));
      await screen.findByText(text);
      await press(button);
      expect(onComplete).toHaveBeenCalledTimes(1);
    },
  );
});

/**
 * `detailed_attribution` decides whether a choice leads to a second question or is sent as the
 * answer right away.
 */
const channel = (slug: string, detailed_attribution: boolean) => ({
  id: `channel_${slug}`,
  slug,
  name: slug,
  detailed_attribution,
  custom_channel_name: null,
});

test('the ad survey asks for details after the choice “podcast”, but not after the choice “friend”', async () => {
  const go = { onContinue: jest.fn(), onAdChannelSelection: jest.fn() };
  const { service } = await renderScreen(() => <AttributionSurveyScreen {...go} />, {
    route: Route.Onboarding_AttributionSurvey,
    api: { AdChannels: { adChannels: [channel('friend', false), channel('podcast', true)] } },
  });
  await press('podcast');
  // Comparing the whole list of calls also checks that there was exactly one.
  await waitFor(() =>
    expect(go.onAdChannelSelection.mock.calls).toMatchObject([[{ slug: 'podcast' }]]),
  );
  // Nothing may be sent yet, because the details are still to be asked.
  expect(service.requestsOf('AnswerAttributionSurvey')).toEqual([]);
  await press('friend');
  await waitFor(() => expect(go.onContinue).toHaveBeenCalledTimes(1));
  // The campaign is null, as a channel without details has none to name.
  expect(service.requestsOf('AnswerAttributionSurvey')[0]?.variables.input).toMatchObject({
    marketingAdChannelNodeId: 'channel_friend',
    marketingCampaignNodeId: null,
  });
});

test('onboarding skips the survey about ads if its questions fail to load', async () => {
  const go = { onContinue: jest.fn(), onAdChannelSelection: jest.fn() };
  // An `Error` as the scripted answer makes the request fail. The test presses nothing, so the
  // screen has to move on by itself.
  await renderScreen(() => <AttributionSurveyScreen {...go} />, {
    route: Route.Onboarding_AttributionSurvey,
    api: { AdChannels: new Error('Down') },
  });
  await waitFor(() => expect(go.onContinue).toHaveBeenCalledTimes(1));
});

test('in the ad survey, the user can find a podcast by a part of its name', async () => {
  const onContinue = jest.fn();
  const campaign = (name: string) => ({
    id: `campaign_${name}`,
    name,
    slug: name,
    featured: false,
  });
  const { service } = await renderScreen(
    () => (
      <DetailedAttributionSurveyScreen
        adChannel={channel('podcast', true)}
        onContinue={onContinue}
        setHeader={jest.fn()}
      />
    ),
    {
      route: Route.Onboarding_DetailedAttributionSurvey,
      api: { AdCampaigns: { adCampaigns: [campaign('Money Talk'), campaign('History')] } },
    },
  );
  // Replaces the whole text of the field, so the searches do not add up.
  const search = async (text: string) =>
    fireEvent.changeText(await screen.findByPlaceholderText('Start typing...'), text);
  await search('xyz');
  await screen.findByText('Podcast not found');
  // Blanks alone count as no search, which brings back the option for users who do not remember.
  await search('  ');
  await screen.findByText('I don’t remember');
  // Different case and a trailing blank must still find "Money Talk".
  await search('TALK ');
  await press('Money Talk');
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('History')).toBeNull();
  expect(
    service.requestsOf('AnswerAttributionSurvey').map(({ variables }) => variables.input),
  ).toMatchObject([{ marketingCampaignNodeId: 'campaign_Money Talk' }]);
});

test('the ad survey lists only featured commercials, and the user can skip the question', async () => {
  const onContinue = jest.fn();
  // Filled by `setHeader`, through which the screen hands its skip action to the header. The
  // header itself is not rendered here.
  let skip = () => {};
  const adCampaigns = ['Big Game', 'Late Show', 'Old One'].map((name) => ({
    id: name,
    name,
    slug: name,
    featured: name !== 'Old One',
  }));
  // Used twice, once to choose a commercial and once to skip. Each render has its own `service`,
  // so the requests of the two runs stay apart.
  const show = () =>
    renderScreen(
      () => (
        <DetailedAttributionSurveyScreen
          adChannel={{ ...channel('tv-commercial', true), custom_channel_name: 'Channel' }}
          onContinue={onContinue}
          setHeader={(onPress) => (skip = onPress)}
        />
      ),
      {
        route: Route.Onboarding_DetailedAttributionSurvey,
        api: { AdCampaigns: { adCampaigns }, AnswerAttributionSurvey: {} },
      },
    );
  const first = await show();
  // The question is built from `custom_channel_name`, which is "Channel" here.
  await screen.findByText('Which channel?');
  screen.getByText('Late Show');
  expect(screen.queryByText('Old One')).toBeNull();
  await press('Big Game');
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1));
  // Removes the first screen, so that it cannot react while the second one is tested.
  await first.unmount();
  const second = await show();
  await screen.findByText('I Don’t Remember');
  await act(async () => skip());
  // Both runs share `onContinue`, so the second run raises the count from 1 to 2.
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(2));
  const sent = [first, second].map(({ service }) =>
    service.requestsOf('AnswerAttributionSurvey').map(({ variables }) => variables.input),
  );
  // Skipping still sends an answer, with the channel but without a campaign.
  expect(sent).toMatchObject([
    [{ marketingAdChannelNodeId: 'channel_tv-commercial', marketingCampaignNodeId: 'Big Game' }],
    [{ marketingAdChannelNodeId: 'channel_tv-commercial', marketingCampaignNodeId: null }],
  ]);
});

test('onboarding explains the dashboard step by step before “Go to my dashboard” appears', async () => {
  jest.useFakeTimers();
  await renderScreen(UserJourneyNavigator, {
    route: Route.Onboarding_UserJourney,
    api: { UserJourneyReveal: { viewer: {} } },
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  screen.getByText('Setting up your dashboard');
  await wait(2500);
  for (const title of [
    /an example of how this works/,
    /^At the top/,
    /^Accounts let you see/,
    /^The next step/,
  ]) {
    screen.getByText(title);
    // Gives the intro time to finish on the first step, as the footer ignores presses until then.
    // The shorter wait after the press covers the change of text.
    await wait(2000);
    await press('Continue');
    await wait(1000);
  }
  expect(screen.queryByText('Go to my dashboard')).toBeNull();
  await wait(7000);
  await press('Go to my dashboard');
  const { completedOnboardingSteps } = getStore().getState().onboarding;
  // The order and other completed steps do not matter here, unlike in a comparison with a fixed
  // list.
  expect(completedOnboardingSteps).toEqual(
    expect.arrayContaining([OnboardingStep.userJourney, OnboardingStep.complete]),
  );
});

test('the last onboarding page lists the finished steps and then continues without a press', async () => {
  jest.useFakeTimers();
  const onComplete = jest.fn();
  await renderScreen(() => <OnboardingComplete onComplete={onComplete} />, {
    route: Route.Onboarding_Complete,
  });
  // The time moves in pieces of one step, because the next timer is set only after the render that
  // follows the previous one. A single long jump could miss timers.
  const pass = async (steps: number) => {
    for (let step = 0; step < steps; step += 1)
      await act(() => jest.advanceTimersByTimeAsync(1500));
  };
  screen.getByLabelText('Accounts linked');
  // Five steps of 1500 ms reach the closing line, and one more ends the list at 9000 ms.
  await pass(5);
  screen.getByLabelText('Account scan complete!');
  await pass(1);
  screen.getByText('You’re All Set!');
  expect(onComplete).not.toHaveBeenCalled();
  // Reset just before the end, so the final true must come from completing the page.
  setDismissableValue('dashboardWelcome', false);
  // This is 6000 ms, twice the celebration pause of 3000 ms, so an extra call would show up in the
  // count as well.
  await pass(4);
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(getStore().getState().dismissables.dashboardWelcome).toBe(true);
});

test('onboarding continues whether or not the user allows notifications', async () => {
  jest.useFakeTimers();
  // The system prompt is answered with a refusal, the harder case for continuing.
  const requestPermission = jest.fn().mockResolvedValue('denied');
  push.script({ requestPermission });
  const go = { onComplete: jest.fn(), onSkip: jest.fn() };
  await renderScreen(() => <OnboardingNotificationFork {...go} />, {
    route: Route.Onboarding_RequestPushNotifications,
  });
  screen.getByText('Never miss an update about...');
  expect(screen.queryByText('Continue')).toBeNull();
  // The buttons appear only after a while. Steps of one second leave room for renders between
  // timers that follow one another.
  for (let second = 0; second < 20; second += 1)
    await act(() => jest.advanceTimersByTimeAsync(1000));
  await press('Not Now');
  // "Not Now" must skip without opening the system prompt, since the second number counts
  // permission requests.
  expect([go.onSkip.mock.calls.length, requestPermission.mock.calls.length]).toEqual([1, 0]);
  await press('Continue');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(requestPermission).toHaveBeenCalledTimes(1);
  // Onboarding goes on although the permission was denied.
  expect(go.onComplete).toHaveBeenCalledTimes(1);
});
