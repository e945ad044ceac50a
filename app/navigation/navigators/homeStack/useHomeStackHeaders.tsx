/*
 * Supplies the header options of the home stack: a default for every page and a table of
 * exceptions by route. The exceptions come from a list of titled pages, a list of credit pages and
 * a few single entries. HomeStackNavigator passes the default to the stack and looks up the
 * exceptions per screen, so an exception needs to hold just what differs.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { HeaderArrow, Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { useHeaderStyles } from '../useHeaderStyles';

/**
 * A component of its own because useNavigation is a hook and must run while a component renders,
 * which an inline press handler doesn't do.
 */
function BackArrow() {
  const navigation = useNavigation();
  return <HeaderArrow onPress={() => navigation.goBack()} />;
}

/**
 * Pages whose title is fixed text. They also get the tertiary background and a visible shadow, so
 * add a page here only if it should have all three.
 */
const TITLES: [Route, string][] = [
  [Route.HomeStack_RecurringExpenses, 'Recurring Expenses'],
  [Route.HomeStack_CreditScoreRecentEvents, 'Recent Events'],
  [Route.HomeStack_BudgetExperienceL2, 'Budget'],
  [Route.HomeStack_SpendToIncomeL2, 'Spend to Income'],
  [Route.HomeStack_SettingsFinancialAccounts, 'Linked Accounts'],
  [Route.HomeStack_SettingsHelp, 'Help & Privacy'],
];

/**
 * These pages share the tertiary background but keep the empty default title, so a page that wants
 * a title sets it itself through setNavigationOptions.
 */
const CREDIT_PAGES = [
  Route.HomeStack_CreditScoreAccountAge,
  Route.HomeStack_CreditScoreAccountDetail,
  Route.HomeStack_CreditScoreAccountMix,
  Route.HomeStack_CreditScoreCardUsage,
  Route.HomeStack_CreditScoreDerogatoryMarks,
  Route.HomeStack_CreditScoreHardInquiries,
  Route.HomeStack_CreditScorePaymentHistory,
];

type Headers = Partial<Record<Route, NativeStackNavigationOptions>>;

/** Returns the default header of the home stack's pages, and the headers that differ from it. */
export function useHomeStackHeaders(): {
  headers: Headers;
  defaults: NativeStackNavigationOptions;
} {
  const styles = useHeaderStyles();
  // Keeps the same option objects until the styles change, so a plain rerender of the navigator
  // doesn't hand new headers to the screens.
  return useMemo(() => {
    const titled: Headers = Object.fromEntries(
      TITLES.map(([route, title]): [Route, NativeStackNavigationOptions] => [
        route,
        { headerStyle: styles.headerTertiary, headerShadowVisible: true, headerTitle: title },
      ]),
    );
    // Later keys win over earlier ones. No route is now in two groups, but one added to both
    // TITLES and CREDIT_PAGES would lose its title and shadow. The empty default title matters
    // too: without it the stack would show the route name.
    return {
      headers: {
        ...titled,
        [Route.HomeStack_Subscription]: { headerStyle: styles.headerSecondary },
        [Route.HomeStack_RecurringInactive]: { headerStyle: styles.headerSurfaceSubtle },
        ...Object.fromEntries(
          CREDIT_PAGES.map((route) => [route, { headerStyle: styles.headerTertiary }]),
        ),
        [Route.HomeStack_CreditReport]: {
          headerStyle: styles.headerPrimary,
          headerTitle: () => <Text.LabelRegular>Credit Score</Text.LabelRegular>,
        },
      },
      defaults: {
        headerTitleAlign: 'center',
        headerTitle: '',
        headerTitleStyle: styles.headerTitleDefault,
        headerStyle: styles.headerPrimary,
        headerBackVisible: false,
        // Takes the place of the native back button, which headerBackVisible turns off.
        headerLeft: () => <BackArrow />,
      },
    };
  }, [styles]);
}
