/*
 * Drives a small tab navigator, with the app's own tab bar and more menu, by pressing tabs by
 * their accessible names. The tests that depend on a session, a cohort or an eligibility put it
 * into the store before they render. Where a page opens is observed in two ways: `opened` from the
 * render helper lists modals, and a replaced root navigation ref records actions sent to the root.
 * The table at the end skips rendering and calls `getTabRoutes` directly with flags.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { DateTime } from 'luxon';
import { Text } from 'react-native';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { BulkEditAnimationProvider } from '~/components/transactions/bulkEdit/BulkEditAnimationProvider';
import { navigateToCreditScoreScreens } from '~/navigation/helpers/credit/navigateToCreditScoreScreens';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { fetchBottomTabBarConfig } from '~/state/slices/appState/fetchBottomTabBarConfig';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { BottomTabBar } from '../tabs/BottomTabBar';
import { getTabRoutes } from '../tabs/getTabRoutes';
import { TabBehindMoreMenu } from '../tabs/TabBehindMoreMenu';
import { MoreMenuProvider } from './MoreMenuProvider';

// The automatic mock returns undefined, so the test of the credit score has to supply its own
// promise.
jest.mock('~/navigation/helpers/credit/navigateToCreditScoreScreens');

const { Navigator, Screen } = createBottomTabNavigator();

/**
 * Goals and net worth are registered here although they are opened from the more menu, because its
 * handlers navigate to them as tabs of this same navigator.
 */
const TABS = [Route.Home_Dashboard, Route.Home_Recurring, Route.Home_Goals, Route.Home_NetWorth];

/**
 * The providers surround the whole navigator, because its tab bar and the layout around its pages
 * are rendered inside it and have to see the same menu state.
 */
const Home = () => (
  <BulkEditAnimationProvider>
    <MoreMenuProvider>
      <Navigator
        tabBar={(props) => <BottomTabBar {...props} />}
        screenLayout={({ children }) => <TabBehindMoreMenu>{children}</TabBehindMoreMenu>}
      >
        {TABS.map((route) => (
          <Screen key={route} name={route} options={{ headerShown: false }}>
            {() => <Text>{`page ${route}`}</Text>}
          </Screen>
        ))}
      </Navigator>
    </MoreMenuProvider>
  </BulkEditAnimationProvider>
);

/** The service's response for a month in which the user has not set up a budget. */
const untouchedPlan = {
  __typename: 'BudgetPlan',
  id: 'plan_1',
  custom_income: null,
  custom_bills: null,
  budgetItems: [],
};

/**
 * Only the budget plan varies between tests. The debt data stays the same: a signal is present but
 * the monthly details are null, which is why “Debt Pay Down” leads to the setup of a plan and not
 * to an existing one.
 */
const openHome = (budgetPlan: object = untouchedPlan) =>
  renderScreen(Home, {
    route: Route.HomeOrOnboarding_Main,
    api: {
      GetBudgetPlan: { viewer: { __typename: 'User', id: 'user_1', budgetPlan } },
      UseBottomTabBarConfig: {
        viewer: {
          creditCardDebtPaydownPlan: {
            slug: 'credit-card-debt-paydown-plan-new-users-mar-2026_ctas-and-more-menu',
          },
          debtPaydownDebtSignal: { hasSignal: true },
          debtPaydownMonthlyDetails: null,
          finEdLibraryCohort: { slug: 'fin-ed-library_on' },
        },
      },
    },
  });

/** Waits for the menu's animation, during which the menu ignores presses. */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 300)));

const press = async (name: string): Promise<void> => {
  await fireEvent.press(screen.getByRole('tab', { name }));
  // The 300 ms wait outlasts the 250 ms move of the sheet. Without it, the next press that opens
  // or closes the menu could arrive in mid-move and be dropped.
  await settle();
};

test('after a page opens from the more menu, the “More” tab is selected', async () => {
  await openHome();
  await press('More');
  // Makes the queries skip elements that are hidden from accessibility. The dashboard may stay
  // mounted behind the open menu, and would otherwise still be found.
  const hidden = { includeHiddenElements: false };
  expect(screen.queryByText('page Home_Dashboard', hidden)).toBeNull();
  await press('Net Worth');
  expect(screen.getByText('page Home_NetWorth', hidden)).toBeTruthy();
  // Net worth has no button of its own in the tab bar, so “More” is selected on its behalf while
  // that page is shown.
  expect(screen.getByRole('tab', { name: 'More' })).toBeSelected();
  expect(screen.getByRole('tab', { name: 'Dashboard' })).not.toBeSelected();
  await press('Dashboard');
  expect(screen.getByRole('tab', { name: 'Dashboard' })).toBeSelected();
});

test('the back button closes the more menu, and so does a link to a home tab', async () => {
  const pressBack = watchBackButton();
  const dispatchToRoot = jest.fn();
  await openHome();
  // This dispatch does nothing but record the action. The dashboard therefore becomes selected
  // again because the menu closes, not because a navigation took place.
  navigationRefs.root.current = {
    dispatch: dispatchToRoot,
    getRootState: () => undefined,
  } as never;
  navigationRefs.homeOrOnboarding.current = {} as never;
  for (const leave of [pressBack, () => act(() => jumpToHomeScreen(Route.Home_Dashboard))]) {
    await press('More');
    // The dashboard is still the navigator's current tab here, but the open menu takes the
    // selection away from its button.
    expect(screen.getByRole('tab', { name: 'Dashboard' })).not.toBeSelected();
    await leave();
    expect(screen.getByRole('tab', { name: 'Dashboard' })).toBeSelected();
    // Neither way of leaving waits for the animation, so the closing move has to end before the
    // second round can open the menu again.
    await settle();
  }
  // Two rounds produce one action: the link sends it, while the back button only closes the menu.
  expect(dispatchToRoot).toHaveBeenCalledTimes(1);
});

test('without a budget for this month, “Budget” in the more menu opens the budget’s setup', async () => {
  getStore();
  // Without a session the budget query stays paused and the budget counts as not set up whatever
  // the plan holds. Signing in makes the result depend on the response.
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  const cohorts = { budgetInMoreMenu: true, financialGoalsSavingsTab: true };
  dispatch({ type: 'abtests/SET_COHORTS', payload: cohorts });
  const { opened } = await openHome();
  await press('More');
  // This is an assertion too, because `getByRole` throws if nothing matches: the savings cohort
  // renames the card for goals.
  screen.getByRole('tab', { name: 'Savings' });
  await press('Budget');
  expect(opened).toEqual([
    {
      name: Route.AppModal_Budget,
      params: { entryPoint: 'MoreTab', isBudgetSetUp: false, conversionScreen: 'MoreTab' },
    },
  ]);
});

test('the more menu opens this month’s budget and the setup of a debt plan', async () => {
  getStore();
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  dispatch({ type: 'abtests/SET_COHORTS', payload: { budgetInMoreMenu: true } });
  // Zero is an answer and null is not: an income and bills of 0 count as a budget that is set up,
  // so the budget itself opens this time.
  const { opened } = await openHome({ ...untouchedPlan, custom_income: 0, custom_bills: 0 });
  // Loads the list of pages in the more menu, as the app does after each sign-in.
  await act(fetchBottomTabBarConfig);
  const dispatchToRoot = jest.fn();
  navigationRefs.root.current = {
    dispatch: dispatchToRoot,
    getRootState: () => undefined,
  } as never;
  navigationRefs.homeOrOnboarding.current = {} as never;
  await press('More');
  await press('Budget');
  // `forDate` is a full timestamp, and the pattern needs to match only part of it, so the test
  // does not depend on the time of day.
  expect(dispatchToRoot.mock.lastCall[0].payload).toMatchObject({
    name: Route.HomeStack_BudgetExperienceL2,
    params: { forPeriod: 'month', forDate: expect.stringMatching(DateTime.local().toISODate()) },
  });
  await press('More');
  expect(screen.getByRole('tab', { name: 'Learning' })).toBeTruthy();
  await press('Debt Pay Down');
  // `toMatchObject` also compares the length of arrays, so this proves that the earlier press on
  // “Budget” opened no modal.
  expect(opened).toMatchObject([{ name: Route.AppModal_DebtPaydownPlan_Onboarding }]);
});

test('the more menu stays open, with “Credit Score” busy, until the credit status has loaded', async () => {
  // Stays pending until the test resolves it, which holds the card in its busy state long enough
  // to inspect it.
  const standing = Promise.withResolvers<void>();
  jest.mocked(navigateToCreditScoreScreens).mockReturnValue(standing.promise);
  getStore();
  dispatch({ type: 'reports/SET_VELMOR_CREDIT_SCORE_ELIGIBILITY', payload: true });
  await openHome();
  await press('More');
  await press('Credit Score');
  const card = () => screen.getByRole('tab', { name: 'Credit Score' });
  expect(card()).toBeBusy();
  // The same callback is asked twice. It answers true while the menu is open and false after
  // “Dashboard” has closed it, although no new call was made.
  const { isStillWanted } = jest.mocked(navigateToCreditScoreScreens).mock.lastCall![0];
  expect(isStillWanted!()).toBe(true);
  await press('Dashboard');
  expect(isStillWanted!()).toBe(false);
  // Resolves inside `act`, so that the state updates that end the busy state are applied before
  // the test finishes.
  await act(async () => standing.resolve());
});

const ALL_OFF = {
  isEligibleForCreditScore: false,
  showBudgetTab: false,
  showLearningTab: false,
  showDebtPaydownTab: false,
};

// The last column lists only what follows goals and net worth, which come first in each case. The
// comparison is sensitive to order, so the final row also fixes the sequence of the optional
// pages.
test.each([
  ['nothing else', {}, []],
  ['the credit score', { isEligibleForCreditScore: true }, [Route.Home_CreditReport]],
  ['the budget', { showBudgetTab: true }, [Route.AppModal_Budget]],
  [
    'all other pages, in order',
    {
      isEligibleForCreditScore: true,
      showBudgetTab: true,
      showLearningTab: true,
      showDebtPaydownTab: true,
    },
    [
      Route.Home_CreditReport,
      Route.AppModal_Budget,
      Route.Home_Learning,
      Route.HomeStack_DebtManagerPaydownPlan,
    ],
  ],
])('the more menu offers goals, net worth and %s', (_, flags, more) => {
  const { moreMenuRoutes } = getTabRoutes({ ...ALL_OFF, ...flags });
  expect(moreMenuRoutes).toEqual([Route.Home_Goals, Route.Home_NetWorth, ...more]);
});
