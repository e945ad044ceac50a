/*
 * Types the payment selector modal and its two inner routes, and maps each one to an on-demand
 * import.
 */
import { Route } from '~/navigation/helpers/Route';
import type {
  AddPaymentParams,
  PaymentSelectorParams,
} from '~/screens/paymentMethods/PaymentSelectorParams';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The modal and `PaymentSelector_Main` declare the same type, so the modal's parameters can be
     * handed to the main screen unchanged.
     */
    [Route.AppModal_PaymentSelector]: PaymentSelectorParams;
    [Route.PaymentSelector_Main]: PaymentSelectorParams;
    [Route.PaymentSelector_AddPayment]: AddPaymentParams;
  }
}

export const paymentMethods = {
  [Route.AppModal_PaymentSelector]: async () =>
    (await import('../paymentMethods/PaymentSelectorNavigator')).PaymentSelectorNavigator,
  [Route.PaymentSelector_Main]: async () =>
    (await import('~/screens/paymentMethods/PaymentSelectorScreen')).PaymentSelectorScreen,
  [Route.PaymentSelector_AddPayment]: async () =>
    (await import('~/screens/paymentMethods/AddPaymentScreen')).AddPaymentScreen,
} satisfies ScreenLoaders;
