/*
 * Tests the journey card at three levels: the line geometry and analytics as plain functions, the
 * opening animation as a hook on fake timers, and the whole card on a rendered screen with a
 * simulated service. The screen tests build their responses with `journey`, `level` and `step`,
 * press what the user would press, and then check the texts, the opened routes and the requests
 * that were sent.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { useQuery } from '~/graphql/useQuery';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { navigate } from '~/navigation/helpers/navigate';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { JourneyCard } from './JourneyCard';
import { UserJourneyRevealDocument } from './JourneyCard.generated';
import { trackLevelProgressed } from './journeyAnalytics';
import { getLine } from './progressLineGeometry';
import { useJourneyCardRevealIntro } from './useJourneyCardRevealIntro';

// Jest hoists these calls above the imports, so the card's modules receive the mocks too.
jest.mock('~/navigation/helpers/navigate');
jest.mock('~/navigation/helpers/openLink', () => ({ openLink: jest.fn() }));
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
// With fixed empty lists, the card doesn't need real setup data.
jest.mock('~/components/completeSetup/useCompleteSetupTasks', () => ({
  useCompleteSetupTasks: () => ({ incompleteTasks: [], completeTasks: [] }),
}));
// Keeps the other motions real and sets the expansion to 300 ms, the time that the animation tests
// wait for it.
jest.mock('./motion', () => ({
  ...jest.requireActual<object>('./motion'),
  useJourneyCardRevealBodyExpandMotion: () => ({ duration: 300 }),
}));

// The gap is 12 px. Two steps of 30 px start 42 px apart and three of 80 px span 184 px between
// the first and last start; both lines are 12 px shorter than that. A single step has nothing to
// connect.
test.each([
  [[80], { length: 0, dashes: 0 }],
  [[30, 30], { top: 21, length: 30, dashes: 2 }],
  [[80, 80, 80], { top: 36, length: 172, dashes: 10 }],
])(
  'if the financial journey’s steps are %j px high, the line next to them has the dimensions %j',
  (heights, line) => {
    expect(getLine(heights, 12)).toMatchObject(line);
  },
);

// The current step `b` makes the difference: it counts as started when the level is completed, but
// as skipped when the level is skipped. The upcoming step `c` counts as skipped in both cases.
test.each([
  ['skipped', ['a'], ['b', 'c']],
  ['completed', ['a', 'b'], ['c']],
] as const)(
  'after a user has %s a level of the financial journey, analytics get its started and skipped steps',
  (outcome, stepsStarted, stepsSkipped) => {
    const steps = [
      { step: 'a', status: 'completed' },
      { step: 'b', status: 'current' },
      { step: 'c', status: 'upcoming' },
    ];
    trackLevelProgressed('cut_waste', 'savings', steps, outcome);
    expect(trackEvent).toHaveBeenLastCalledWith('Journey Level Progressed', {
      fromLevel: 'Cut Waste',
      toLevel: 'Savings',
      outcome,
      stepsStarted,
      stepsSkipped,
    });
  },
);

/**
 * Needs fake timers. React flushes effects when `act` ends, so a timer set by such an effect
 * starts counting in the next wait.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('the steps of the financial journey card can be pressed only after its opening animation', async () => {
  jest.useFakeTimers();
  const onExpandAnimationComplete = jest.fn();
  const { result, rerender } = await renderHook(
    (fetching: boolean) =>
      useJourneyCardRevealIntro({
        enabled: true,
        fetching,
        levelOrderLength: 6,
        reducedMotion: false,
        onExpandAnimationComplete,
      }),
    { initialProps: true },
  );
  // Longer than the later phases take, to show that the intro holds its first title while data is
  // being fetched.
  await wait(3000);
  expect(result.current.revealTitleOverride).toBe('Getting started');
  await rerender(false);
  await wait(1);
  // Token 1 asks the carousel to move to the next badge while the level itself stays the same.
  expect(result.current).toMatchObject({
    revealHeaderCarouselLevel: 'getting_started',
    revealBadgeTokenForHeader: 1,
  });
  // No carousel is rendered here, so the test reports the end of the badge's movement itself.
  await act(async () => void result.current.onRevealBadgeTransitionComplete?.());
  await wait(2000);
  // The steps are already expanding but can't be pressed until the 300 ms of the mocked motion
  // have passed.
  expect(result.current).toMatchObject({ phase: 'expanding_steps', revealStepsInteractive: false });
  await wait(300);
  expect(result.current.revealStepsInteractive).toBe(true);
  expect(onExpandAnimationComplete).toHaveBeenCalledTimes(1);
  // Without this, the fake clock would carry over into the next tests.
  jest.useRealTimers();
});

// In both cases the test leaves `onRevealBadgeTransitionComplete` uncalled, so the intro has to
// move on by itself.
test.each([
  [6, true],
  [0, false],
])(
  'the journey card’s opening animation ends even if no badge moves (%i badges, reduced motion: %s)',
  async (count, isReduced) => {
    jest.useFakeTimers();
    const { result } = await renderHook(() =>
      useJourneyCardRevealIntro({
        enabled: true,
        fetching: false,
        levelOrderLength: count,
        reducedMotion: isReduced,
      }),
    );
    await wait(2000);
    expect(result.current).toMatchObject({
      revealTitleOverride: 'Cost Cutting',
      revealHeaderCarouselLevel: 'cut_waste',
    });
    // Separate waits, because the expansion starts after the first one has been flushed.
    await wait(2000);
    await wait(300);
    expect(result.current).toMatchObject({
      revealTitleOverride: null,
      revealStepsInteractive: true,
    });
    jest.useRealTimers();
  },
);

/**
 * The empty `dashboardViewer` is enough to make it defined. Without it, the finished card would
 * render no content and no “Dismiss” button.
 */
function Card() {
  const [{ data }] = useQuery({ query: UserJourneyRevealDocument });
  return <JourneyCard viewer={data?.viewer} dashboardViewer={{} as never} />;
}

const level = (name: string, title: string, ...steps: object[]) => ({ level: name, title, steps });
const step = (name: string, title: string, status: string) => ({ step: name, title, status });
/**
 * `levelOrder` holds two levels. A current level outside it, such as `finished`, makes the
 * carousel fall back to the first badge.
 */
const journey = (currentLevel: object, nextLevel: object | null = null) => ({
  UserJourneyReveal: {
    viewer: { userJourney: { levelOrder: ['cut_waste', 'savings'], currentLevel, nextLevel } },
  },
});

// The level has one step of each status. Skipping must send the current and the upcoming one and
// leave out the completed and the skipped one.
test('“Skip for now” in the financial journey card skips all open steps of the current level', async () => {
  const { service } = await renderScreen(Card, {
    route: Route.Home_Dashboard,
    api: {
      ...journey(
        level(
          'cut_waste',
          'Cut waste',
          step('cancel_subscriptions', 'Cancel what you don’t use', 'completed'),
          step('lower_bills', 'Lower a bill', 'current'),
          step('category_review', 'Review categories', 'upcoming'),
          step('partner_offers', 'Look at offers', 'skipped'),
        ),
        { level: 'savings', title: 'Start saving' },
      ),
      MarkDismissible: new Error('No'),
    },
  });
  await screen.findByText('Lower a bill');
  // The offers step has no `offerLink`, so the button for all offers stays away.
  expect(screen.queryByText('See all savings offers')).toBeNull();
  const skip = () => fireEvent.press(screen.getByText('Skip for now'));
  // Lists the requests of all attempts so far, including failed ones.
  const skipped = () =>
    service
      .requestsOf('MarkDismissible')
      .map(({ variables }) => (variables['input'] as { stepName: string }).stepName);
  await skip();
  expect(await screen.findByText('Failed to skip, please try again later.')).toBeOnTheScreen();
  expect(screen.getByText('Cut waste')).toBeOnTheScreen();
  // From here on, marking succeeds and the journey query returns the next level, so the second
  // attempt can move the card on.
  service.answer({
    MarkDismissible: {},
    ...journey(level('savings', 'Start saving', step('goals_activation', 'Set a goal', 'current'))),
  });
  await skip();
  expect(await screen.findByText('Set a goal')).toBeOnTheScreen();
  expect(screen.getByText('Start saving')).toBeOnTheScreen();
  expect(screen.queryByText('Lower a bill')).not.toBeOnTheScreen();
  const open = [USER_JOURNEY_STEPS.billNegotiation, USER_JOURNEY_STEPS.categoryReview];
  // Two attempts with two steps each make four requests. The first attempt sent both steps
  // although marking failed.
  expect(skipped()).toEqual([...open, ...open]);
});

test('pressing a step in the financial journey card opens the feature or the offer that it describes', async () => {
  const offer = { offerLink: 'https://partner.test', offerName: 'Partner' };
  const { opened, service } = await renderScreen(Card, {
    route: Route.Home_Dashboard,
    api: {
      MarkDismissible: {},
      ...journey(
        level(
          'savings',
          'Start saving',
          step('cancel_subscriptions', 'Cancel', 'skipped'),
          step('lower_bills', 'Lower', 'completed'),
          step('budget_activation', 'Budget', 'upcoming'),
          step('category_review', 'Review', 'upcoming'),
          step('goals_activation', 'Save', 'upcoming'),
          step('watch_list_activation', 'Watch', 'upcoming'),
          step('not_known_yet', 'Future', 'upcoming'),
          { ...step('partner_offers', 'Offer', 'current'), description: 'Cheaper', ...offer },
        ),
      ),
    },
  });
  await fireEvent.press(await screen.findByText('See all savings offers'));
  // These are accessibility labels: title and status, or title and description for the current
  // step.
  for (const name of [
    'Cancel, skipped',
    'Lower, completed',
    'Budget, upcoming',
    'Review, upcoming',
    'Save, upcoming',
    'Watch, upcoming',
    'Future, upcoming',
    'Offer. Cheaper',
  ])
    await fireEvent.press(await screen.findByRole('button', { name }));
  // The order must match the presses, starting with the offers button. Of the nine presses, six
  // appear here; the watch list and the offer are checked below, and the unknown step opens
  // nothing.
  await waitFor(() =>
    expect(opened.map(({ name }) => name)).toEqual([
      Route.AppModal_PartnershipOffers,
      Route.AppModal_CancelSubscription,
      Route.AppModal_BillNegotiation,
      Route.AppModal_Budget,
      Route.AppModal_ReviewCategories,
      Route.AppModal_FinancialGoalsGoalSetup,
    ]),
  );
  expect(navigate).toHaveBeenCalledWith(Route.HomeStack_WatchListOnboarding);
  expect(openLink).toHaveBeenCalledWith(offer.offerLink);
  // The request may arrive after the press, so the optional access yields undefined until then and
  // `waitFor` tries again.
  await waitFor(() =>
    expect(service.requestsOf('MarkDismissible')[0]?.variables['input']).toMatchObject({
      stepName: USER_JOURNEY_STEPS.partnerOffers,
      outcome: 'completed',
    }),
  );
});

test('if dismissing the finished financial journey card fails, the user can try again', async () => {
  const { service } = await renderScreen(Card, {
    route: Route.Home_Dashboard,
    api: { ...journey(level('finished', 'All done')), MarkDismissible: new Error('No') },
  });
  await fireEvent.press(await screen.findByText('Dismiss'));
  expect(await screen.findByText('Failed to dismiss, please try again later.')).toBeOnTheScreen();
  service.answer({ MarkDismissible: {} });
  // Works because the failed attempt left the card and its button on the screen.
  await fireEvent.press(screen.getByText('Dismiss'));
  await waitFor(() => expect(service.requestsOf('MarkDismissible')).toHaveLength(2));
  // Index 1 is the second attempt; index 0 is the one that failed.
  expect(service.requestsOf('MarkDismissible')[1]?.variables['input']).toMatchObject({
    stepName: 'user_journey_card_dismissed',
    outcome: 'dismissed',
  });
});
