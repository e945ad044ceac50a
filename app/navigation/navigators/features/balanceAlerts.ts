/*
 * Connects the balance alert routes with their parameters and lazily loaded screens. One modal
 * route opens a navigator for both creating and editing, and the mode it receives tells the two
 * apart. The types for the later steps come from BalanceAlertOpeners, so a change there changes
 * what those routes accept.
 */
import { Route } from '~/navigation/helpers/Route';
import type {
  ChooseDirectionParams,
  EnterAmountParams,
  SelectAccountParams,
} from '~/screens/balanceAlerts/BalanceAlertOpeners';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * Checking mode narrows the type: balanceAlertId can be read only once mode is known to be
     * 'edit'. Opening with { mode: 'edit' } and no id is a type error.
     */
    [Route.AppModal_BalanceAlert]: { mode: 'create' } | { mode: 'edit'; balanceAlertId: string };
    [Route.BalanceAlert_Create]: undefined;
    [Route.BalanceAlert_Edit]: { balanceAlertId: string };
    [Route.BalanceAlert_SelectAccount]: SelectAccountParams;
    [Route.BalanceAlert_ChooseDirection]: ChooseDirectionParams;
    [Route.BalanceAlert_EnterAmount]: EnterAmountParams;
  }
}

export const balanceAlerts = {
  [Route.AppModal_BalanceAlert]: async () =>
    (await import('../balanceAlerts/BalanceAlertNavigator')).BalanceAlertNavigator,
  [Route.BalanceAlert_Create]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertCreate')).BalanceAlertCreate,
  [Route.BalanceAlert_Edit]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertEdit')).BalanceAlertEdit,
  [Route.BalanceAlert_SelectAccount]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertSelectAccount')).BalanceAlertSelectAccount,
  [Route.BalanceAlert_ChooseDirection]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertChooseDirection'))
      .BalanceAlertChooseDirection,
  [Route.BalanceAlert_EnterAmount]: async () =>
    (await import('~/screens/balanceAlerts/BalanceAlertEnterAmount')).BalanceAlertEnterAmount,
} satisfies ScreenLoaders;
