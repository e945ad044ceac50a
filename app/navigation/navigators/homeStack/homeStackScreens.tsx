/*
 * Lists the pages that can open above the home tabs, as data that the navigator maps to screens.
 * Each entry pairs a route with a component made by bare, framed or fullScreen, and may add header
 * options or a getId. Where getId is given, React Navigation uses its result to tell two pages of
 * the same route apart. Entries without options get their header from useHomeStackHeaders.
 */
import { BackButton_Deprecated } from '~/component-library';
import {
  navigateToCreateNewGoal,
  openDepositModal,
} from '~/navigation/helpers/goals/goalNavigation';
import { Route } from '~/navigation/helpers/Route';
import { bare, framed, fullScreen, type ScreenEntry } from '../screenEntry';
import { categoryScreens } from './categoryScreens';
import { creditReportScreens } from './creditReportScreens';

/**
 * Narrows helpArticle to routes whose params hold a helpArticleId, so the compiler rejects a route
 * without one.
 */
type HelpArticleRoute =
  | Route.HomeStack_CreditScoreHelpArticle
  | Route.HomeStack_GrowHelpArticle
  | Route.HomeStack_TaxDeductibleHelpArticle
  | Route.HomeStack_HelpArticle;

/**
 * The four article routes differ in name only. Each passes on the id from its params.
 */
const helpArticle = (route: HelpArticleRoute): ScreenEntry => ({
  route,
  component: fullScreen(route, {
    props: ({ route: { params } }) => ({ helpArticleId: params.helpArticleId }),
  }),
});

/**
 * Gives each asset its own page: navigating from asset A to asset B opens a second page, while
 * navigating to A again from A keeps the same one. The cast is needed because ScreenEntry doesn't
 * know the params of a given route.
 */
const byAsset: ScreenEntry['getId'] = ({ params }) =>
  (params as { assetNodeId: string }).assetNodeId;

export const homeStackScreens: ScreenEntry[] = [
  {
    route: Route.HomeStack_Subscription,
    component: fullScreen(Route.HomeStack_Subscription, {
      // A missing title is tracked as null rather than undefined, so the property stays present.
      frame: ({ route }) => ({
        statusBarConfig: 'qz-utility-statusBar-default',
        screenTrackingProps: { subscriptionName: route.params.title ?? null },
      }),
      props: ({ route, navigation }) => ({
        route,
        setNavigationOptions: navigation.setOptions.bind(navigation),
        goBack: navigation.goBack.bind(navigation),
        conversionScreen: Route.HomeStack_Subscription,
      }),
    }),
    // Subscriptions are told apart by id, so opening another one from a subscription page adds a
    // page instead of changing the current one.
    getId: ({ params }) => (params as { subscriptionId: string }).subscriptionId,
  },
  ...categoryScreens,
  ...creditReportScreens,
  helpArticle(Route.HomeStack_CreditScoreHelpArticle),
  helpArticle(Route.HomeStack_GrowHelpArticle),
  helpArticle(Route.HomeStack_TaxDeductibleHelpArticle),
  helpArticle(Route.HomeStack_HelpArticle),
  {
    route: Route.HomeStack_FinancialGoalsOverviewScreen,
    component: fullScreen(Route.HomeStack_FinancialGoalsOverviewScreen, {
      frame: { statusBarColor: 'transparent' },
      // The stack header is hidden for this page through its options, so the page is handed its
      // own back button. If no goals are left, onZeroGoals leaves the page in the same way.
      props: ({ navigation }) => ({
        headerLeft: <BackButton_Deprecated color="white" onPress={() => navigation.goBack()} />,
        onZeroGoals: navigation.goBack.bind(navigation),
        // The void operator drops the call's result, so the page's callback returns nothing.
        navigateToCreateNewGoal: () => void navigateToCreateNewGoal('GoalOverview'),
        navigateToGoalDeposit: openDepositModal,
      }),
    }),
    options: { headerShown: false },
  },
  {
    route: Route.HomeStack_SettingsHelp,
    component: fullScreen(Route.HomeStack_SettingsHelp, {
      props: ({ route: { params } }) => ({
        dataSharingPreferences: params.dataSharingPreferences,
        email: params.email,
        shouldShowCanny: params.shouldShowCanny,
      }),
    }),
  },
  {
    ...bare(Route.HomeStack_AccountScreen),
    // The id joins the account and the nested screen, so one account can be open at two different
    // screens. A missing screen counts as the main one: account 'a1' gets the same id whether the
    // main screen is named or left out.
    getId: ({ params }) => {
      const { accountNodeId, screen } = params as { accountNodeId: string; screen?: Route };
      return `${accountNodeId}-${screen ?? Route.AccountScreen_Main}`;
    },
  },
  framed(Route.HomeStack_SettingsFinancialAccounts),
  bare(Route.HomeStack_CashManagement),
  framed(Route.HomeStack_RecurringCalendar, {
    // The calendar sets its own header options, so it gets the bound setter. The framed entries
    // around it pass no props function.
    props: ({ navigation }) => ({ setNavigationOptions: navigation.setOptions.bind(navigation) }),
  }),
  framed(Route.HomeStack_RecurringInactive),
  framed(Route.HomeStack_RecurringExpenses),
  framed(Route.HomeStack_SpendToIncomeL2),
  { ...bare(Route.HomeStack_AssetScreen), getId: byAsset },
  { ...bare(Route.HomeStack_AssetBackedLoanScreen), getId: byAsset },
  bare(Route.HomeStack_ManageWatchlist),
  bare(Route.HomeStack_WatchListOnboarding),
  framed(Route.HomeStack_ServiceTransactionsList),
  framed(Route.HomeStack_TransactionTagDetails),
  framed(Route.HomeStack_HYSAOverview),
  framed(Route.HomeStack_HYSAAccountInformation),
  bare(Route.HomeStack_DebtManagerPaydownPlan),
  bare(Route.HomeStack_SettingsProfile),
  bare(Route.HomeStack_SettingsAppAppearance),
  bare(Route.HomeStack_SettingsCategoriesAndTransactionRules),
];
