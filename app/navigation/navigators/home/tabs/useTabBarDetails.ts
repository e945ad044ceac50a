/*
 * Gathers what the tab bar and the more menu need to know: the routes on offer, the focused route
 * and the keys of the tabs. The flags come from several hooks and pass through `getTabRoutes`,
 * while the rest is read from the navigator's state.
 */
import type { NavigationState } from '@react-navigation/native';
import { Route } from '~/navigation/helpers/Route';
import { useMemo } from 'react';
import { useVelmorCreditScoreEligibility } from '~/components/credit/useVelmorCreditScoreEligibility';
import { getTabRoutes, type TabRoutes } from './getTabRoutes';
import { useBudgetInMoreMenu, useDebtPaydownTab, useLearningTab } from './useTabFlags';

export interface TabBarDetails extends TabRoutes {
  focusedRoute: Route;
  /**
   * Covers only the navigator's own tabs. Other menu entries, such as `AppModal_Budget`, have no
   * key here.
   */
  routeNameToKeyMap: Partial<Record<string, string>>;
}

export function useTabBarDetails(state: NavigationState): TabBarDetails {
  const { isEligibleForCreditScore } = useVelmorCreditScoreEligibility();
  const showBudgetTab = useBudgetInMoreMenu();
  const { appUseLearningTab: showLearningTab } = useLearningTab();
  const { showDebtPaydownTab } = useDebtPaydownTab();

  // Returns the same object until the navigation state or a flag changes.
  return useMemo(
    () => ({
      ...getTabRoutes({
        isEligibleForCreditScore,
        showBudgetTab,
        showLearningTab,
        showDebtPaydownTab,
      }),
      focusedRoute: (state.routes[state.index]?.name ?? Route.Home_Dashboard) as Route,
      routeNameToKeyMap: Object.fromEntries(state.routes.map(({ name, key }) => [name, key])),
    }),
    [state, isEligibleForCreditScore, showBudgetTab, showLearningTab, showDebtPaydownTab],
  );
}
