/*
 * Checks which pop-ups the dashboard opens, when, and what is stored about them. `show` turns a
 * case given in days into mocked state, focuses the dashboard route and renders the component. The
 * tests then advance fake time, move the focus between screens, and compare the routes passed to
 * the mocked `openModal`. Because dismissible state is mocked too, `show` has to run before time
 * is advanced.
 */
import { act, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { setFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { useDismissible } from '~/state/dismissibles/useDismissible';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CommitmentModal } from './CommitmentModal';
import { DashboardPopups } from './DashboardPopups';

/**
 * The `mock` prefix matters: Jest moves `jest.mock` calls above the imports and lets their
 * factories use only outside variables named this way.
 */
let mockState: object;
// Replaces whole slices, not single fields: the `session` of a test hides the real `session`
// completely. Setters still write to the real store, which is why some tests read their result
// from `getStore()`.
jest.mock('~/state/store/useRedux', () => ({
  useRedux: (select: (state: object) => unknown) =>
    select({ ...jest.requireActual('~/state/store/getStore').getStore().getState(), ...mockState }),
}));
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));
jest.mock('~/state/dismissibles/markDismissible', () => ({ markDismissible: jest.fn() }));
jest.mock('~/state/dismissibles/useDismissible', () => ({ useDismissible: jest.fn() }));

const daysAgo = (days: number) => DateTime.local().minus({ days });
/**
 * The async variant also lets promises settle between timers, and `act` applies the React updates
 * that result.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const focus = (route: Route) => act(async () => setFocusedScreenRoute(route));
const opened = () => jest.mocked(openModal).mock.calls.map(([route]) => route);

/**
 * The numbers are days: since the user signed up (`age`), last saw the commitment pop-up (`seen`),
 * and last saw the survey (`surveyed`).
 */
interface Case {
  age?: number;
  viewed?: boolean;
  seen?: number;
  surveyed?: number;
  asksSurvey?: boolean;
  /**
   * Makes the stored `ssoSuccessModal` value false, which is the condition for the SSO pop-up.
   */
  isNewlyLinked?: boolean;
  isPaused?: boolean;
  isOnboarding?: boolean;
}

/**
 * The default age of 30 days is past the first week, so the encouraging pop-up stays out of cases
 * that do not set an age.
 */
async function show({ age = 30, viewed = true, seen, surveyed, ...flags }: Case) {
  // Keeps 0 apart from undefined: 0 means today, while undefined becomes null, which means never.
  const day = (days?: number) => (days === undefined ? null : daysAgo(days).toISODate());
  mockState = {
    session: { hasDeterminedIfOnboardingNeeded: true, popupsPaused: flags.isPaused },
    onboarding: { isOnboarding: flags.isOnboarding ?? false },
    commitment: { commitmentTimeline: 'week', lastSeenCommitmentModal: day(seen) },
    abtests: { lastSeenNpsPopup: day(surveyed) },
    dismissables: { ssoSuccessModal: !flags.isNewlyLinked },
  };
  // A null outcome stands for a dashboard that has not been visited yet.
  const result = { outcome: viewed ? 'completed' : null };
  jest.mocked(useDismissible).mockReturnValue({ state: 'success', result } as never);
  const viewer = {
    name: 'Ada Byron',
    created_at: daysAgo(age).toISO(),
    shouldShowNpsPrompt: flags.asksSurvey,
  };
  // Focus comes before rendering, so the delay of a pop-up starts with the first render.
  await focus(Route.Home_Dashboard);
  await renderScreen(() => <DashboardPopups viewer={viewer as never} />, {
    route: Route.Home_Dashboard,
  });
}

beforeEach(() => {
  // A fixed clock makes the expected dates constant. At 09:00, a survey date 364 days back is
  // 364.375 days old and rounds to 364, one short of the limit.
  jest.useFakeTimers({ now: DateTime.fromISO('2027-06-15T09:00').toMillis() });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

// Where several pop-ups qualify, only one route is expected. In the fifth case all three do: SSO
// and commitment share the shortest delay, and SSO is listed first.
test.each<[Case, Route[]]>([
  [{ age: 3, seen: 1 }, [Route.AppModal_Commitment]],
  [{ age: 3, seen: 0 }, []],
  [{ age: 3, seen: 1, isOnboarding: true }, []],
  [{ age: 7 }, []],
  [{ age: 3, isNewlyLinked: true, asksSurvey: true }, [Route.AppModal_SSOSuccess]],
  [{ isNewlyLinked: true, isPaused: true }, []],
  [{ asksSurvey: true, surveyed: 364 }, []],
  [{ asksSurvey: true, surveyed: 365 }, [Route.AppModal_NpsFeedback]],
])(
  'for a user with the state %j (numbers are days), the dashboard opens these pop-ups: %j',
  async (given, expected) => {
    await show(given);
    // Longer than the longest delay of 30 seconds. The second wait, after leaving and returning,
    // would reveal a second pop-up.
    await wait(60_000);
    await focus(Route.Home_Spending);
    await focus(Route.Home_Dashboard);
    await wait(60_000);
    expect(opened()).toEqual(expected);
  },
);

test('showing the encouraging pop-up stores the date, because it appears only once a day', async () => {
  await show({ age: 3, seen: 1 });
  // No time has to pass, because the date is stored once the decision is made and not when the
  // pop-up opens.
  expect(getStore().getState().commitment.lastSeenCommitmentModal).toBe('2027-06-15');
});

test('a new user’s first visit to the dashboard opens no encouraging pop-up', async () => {
  await show({ age: 0, viewed: false });
  await wait(5000);
  expect(opened()).toEqual([]);
  // The visit is recorded instead, which makes the next one eligible.
  expect(markDismissible).toHaveBeenCalledTimes(1);
});

test('the wait for a pop-up starts over when the user returns to the dashboard', async () => {
  await show({ asksSurvey: true });
  await wait(20_000);
  await focus(Route.Home_Spending);
  await wait(20_000);
  await focus(Route.Home_Dashboard);
  // By now the dashboard was visible for 49 seconds in total, but only for 29 since the return, so
  // the 30 seconds are not over.
  await wait(29_000);
  expect(opened()).toEqual([]);
  await wait(1000);
  expect(opened()).toEqual([Route.AppModal_NpsFeedback]);
  expect(getStore().getState().abtests.lastSeenNpsPopup).toBe('2027-06-15');
});

test.each([
  [23, 1],
  [25, 0],
])(
  'the encouraging pop-up for a new user has a special text only on the first day (after %i hours)',
  async (hours, times) => {
    const startDate = DateTime.local().minus({ hours }).toISO();
    await renderScreen(() => <CommitmentModal startDate={startDate} onRequestClose={() => {}} />, {
      route: Route.AppModal_Commitment,
    });
    // `queryAllByText` returns an empty list when nothing matches, where `getAllByText` would
    // throw and break the case with 0.
    expect(screen.queryAllByText('Look at you go!')).toHaveLength(times);
  },
);
