import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { trackEvent } from '~/analytics/trackEvent';
import { BudgetEntryPoint } from '~/navigation/helpers/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateToCreditScoreScreens } from '~/navigation/helpers/credit/navigateToCreditScoreScreens';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useDebtPaydownTab } from '../tabs/useTabFlags';
import { useMoreMenuDispatch } from './MoreMenuProvider';
import { navigateToCurrentBudget } from './navigateToCurrentBudget';
import { useHasBudgetSetup } from './useHasBudgetSetup';

interface Handler {
  selection: string;
  properties?: Record<string, string>;
  open: () => void;
}

/** What each card of the more menu does once the menu has been told to close. */
export function useMoreMenuHandlers(
  navigation: BottomTabBarProps['navigation'],
): (route: Route) => void {
  const close = useMoreMenuDispatch('close');
  const { userHasDebtSignal, userHasDebtPaydownPlan } = useDebtPaydownTab();
  const hasBudget = useHasBudgetSetup();

  const handlers: Partial<Record<Route, Handler>> = {
    [Route.Home_Goals]: {
      selection: 'Goals',
      open: () => navigation.navigate(Route.Home_Goals, { entryPoint: 'MoreTab' }),
    },
    [Route.Home_NetWorth]: {
      selection: 'Net Worth',
      open: () => navigation.navigate(Route.Home_NetWorth),
    },
    [Route.Home_CreditReport]: {
      selection: 'Credit Score',
      open: () => void navigateToCreditScoreScreens({ conversionScreen: 'MoreTab' }),
    },
    [Route.AppModal_Budget]: {
      selection: 'Budget',
      open: () =>
        hasBudget
          ? navigateToCurrentBudget()
          : navigateToManageBudget({
              entryPoint: BudgetEntryPoint.moreTab,
              isBudgetSetUp: false,
              conversionScreen: 'MoreTab',
            }),
    },
    [Route.Home_Learning]: {
      selection: 'Learning',
      open: () => navigation.navigate(Route.Home_Learning),
    },
    [Route.HomeStack_DebtManagerPaydownPlan]: {
      selection: 'Debt Pay Down',
      properties: {
        debtSignal: userHasDebtSignal ? 'yes' : 'no',
        paydownPlanState: userHasDebtPaydownPlan ? 'active' : 'inactive',
      },
      open: () =>
        userHasDebtPaydownPlan
          ? navigation.navigate(Route.HomeStack_DebtManagerPaydownPlan, { entryPoint: 'More Tab' })
          : void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, { entryPoint: 'More Tab' }),
    },
  };

  return (route) => {
    const handler = handlers[route];
    if (!handler) return;
    const { selection, properties, open } = handler;
    trackEvent('More Menu Selection Tapped', { selection, ...properties });
    close();
    open();
  };
}
