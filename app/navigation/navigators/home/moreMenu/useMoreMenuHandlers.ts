/*
 * Maps each page of the more menu to its analytics name and to the action that opens it. A press
 * on a card reaches `open`, which tracks the selection, closes the menu unless the page asks to
 * keep it, and runs the action. Budget and debt pages choose between an existing plan and its
 * setup, based on data that the hook reads while rendering.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateToCreditScoreScreens } from '~/navigation/helpers/credit/navigateToCreditScoreScreens';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { useDebtPaydownTab } from '../tabs/useTabFlags';
import { useIsMoreMenuOpen, useMoreMenuDispatch } from './MoreMenuProvider';
import { navigateToCurrentBudget } from './navigateToCurrentBudget';
import { useHasBudgetSetup } from './useHasBudgetSetup';

interface Handler {
  selection: string;
  properties?: Record<string, string>;
  open: () => void;
  /**
   * If true, the handler's own `open` has to close the menu once its work is done.
   */
  staysOpen?: boolean;
}

/**
 * Returns a function that opens a page from the more menu, and the route of the page that is still
 * loading, if any.
 */
export function useMoreMenuHandlers(navigation: BottomTabBarProps['navigation']) {
  const close = useMoreMenuDispatch('close');
  const isOpen = useIsMoreMenuOpen();
  // A ref, because the credit score's callback outlives the render that created it. A captured
  // `isOpen` would remain true even after the user had closed the menu.
  const isStillOpen = useRef(isOpen);
  useEffect(() => {
    isStillOpen.current = isOpen;
  }, [isOpen]);
  const [isFindingCreditScore, run] = useBusy();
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
      staysOpen: true,
      open: () =>
        void run(async () => {
          await navigateToCreditScoreScreens({
            conversionScreen: 'MoreTab',
            // Stops the credit score from opening after the user has closed the menu.
            isStillWanted: () => isStillOpen.current,
          });
          // Runs only after the navigation helper has finished, so the spinner stays visible until
          // then. If the user has already closed the menu, this changes nothing.
          close();
        }),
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
      // Uses the same flag as `paydownPlanState` above, so a tap that is tracked as “inactive” is
      // one that opens the setup.
      open: () =>
        userHasDebtPaydownPlan
          ? navigation.navigate(Route.HomeStack_DebtManagerPaydownPlan, { entryPoint: 'More Tab' })
          : void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, { entryPoint: 'More Tab' }),
    },
  };

  const open = (route: Route): void => {
    const handler = handlers[route];
    // A route without a handler is ignored entirely: nothing is tracked and the menu stays as it
    // is.
    if (!handler) return;
    trackEvent('More Menu Selection Tapped', {
      selection: handler.selection,
      ...handler.properties,
    });
    // For net worth the order is track, close, navigate. For the credit score it is track, load,
    // navigate, and the menu closes last.
    if (!handler.staysOpen) close();
    handler.open();
  };
  // The credit score is the only page that can be busy, since its handler is the only one that
  // goes through `run`.
  return { open, busyRoute: isFindingCreditScore ? Route.Home_CreditReport : null };
}
