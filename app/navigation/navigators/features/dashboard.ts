/*
 * Declares params and lazy loaders for the dashboard tab and what opens from it: customization,
 * setup tasks, widget help and cash management. The widget splash and cash management each have an
 * outer route that loads a navigator and an inner route that loads the screen. Each route has both
 * a param type and a loader under the same key.
 */
import { Route } from '~/navigation/helpers/Route';
import type { CommitmentModal } from '~/screens/dashboard/popups/CommitmentModal';
import type { TasksViewer } from '~/screens/dashboard/setup/valueProp/useCompleteSetupTasks';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_Dashboard]: undefined;
    [Route.AppModal_Commitment]: ParamsFrom<typeof CommitmentModal>;
    [Route.AppModal_CustomizeDashboard]: undefined;
    /**
     * The sheet and the list take the same `viewer`, and it is required, so neither can be opened
     * without one. `TasksViewer` comes from a hook's module as a type only.
     */
    [Route.AppModal_CompleteSetupValuePropSheet]: { viewer: TasksViewer };
    [Route.AppModal_CompleteSetupValuePropList]: { viewer: TasksViewer };
    [Route.AppModal_WidgetSplash]: undefined;
    [Route.WidgetSplash_Main]: undefined;
    /**
     * The callback is optional but the object isn't, so the smallest valid value is `{}`.
     */
    [Route.AppModal_WidgetInstructionsSheet]: { handlePrimaryButtonPress?: () => void };
    [Route.HomeStack_CashManagement]: undefined;
    /**
     * Inner screen of the flow, with no prefix in its name; `HomeStack_CashManagement` is the
     * outer route. Mixing up the two keys would swap the navigator and its home screen.
     */
    [Route.CashManagement]: undefined;
  }
}

export const dashboard = {
  [Route.Home_Dashboard]: async () =>
    (await import('~/screens/dashboard/DashboardTab')).DashboardTab,
  [Route.AppModal_Commitment]: async () =>
    (await import('~/screens/dashboard/popups/CommitmentModal')).CommitmentModal,
  [Route.AppModal_CustomizeDashboard]: async () =>
    (await import('~/screens/dashboard/customize/DashboardConfigScreen')).DashboardConfigScreen,
  [Route.AppModal_CompleteSetupValuePropSheet]: async () =>
    (await import('~/screens/dashboard/setup/valueProp/CompleteSetupValuePropSheet'))
      .CompleteSetupValuePropSheet,
  [Route.AppModal_CompleteSetupValuePropList]: async () =>
    (await import('~/screens/dashboard/setup/valueProp/CompleteSetupValuePropList'))
      .CompleteSetupValuePropList,
  [Route.AppModal_WidgetSplash]: async () =>
    (await import('../dashboard/WidgetSplashNavigator')).WidgetSplashNavigator,
  [Route.WidgetSplash_Main]: async () =>
    (await import('~/screens/dashboard/widgets/WidgetSplash')).WidgetSplash,
  // The route says `InstructionsSheet`, but the module and its export say `InstructionSheet`.
  [Route.AppModal_WidgetInstructionsSheet]: async () =>
    (await import('~/screens/dashboard/widgets/WidgetInstructionSheet')).WidgetInstructionSheet,
  [Route.HomeStack_CashManagement]: async () =>
    (await import('../dashboard/CashManagementNavigator')).CashManagementNavigator,
  [Route.CashManagement]: async () =>
    (await import('~/screens/dashboard/money/cashManagement/CashManagementHome'))
      .CashManagementHome,
} satisfies ScreenLoaders;
