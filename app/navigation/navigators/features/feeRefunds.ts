/*
 * Declares params and on-demand loaders for the fee refund modal and its splash, script and done
 * routes.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * All four routes accept the same shape, and both levels are optional: undefined, {} and {
     * institutionId: 'x' } all type-check, so readers need optional access.
     */
    [Route.AppModal_FeeRefunds]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Splash]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Script]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Done]: { institutionId?: string } | undefined;
  }
}

export const feeRefunds = {
  [Route.AppModal_FeeRefunds]: async () =>
    (await import('../feeRefunds/FeeRefundNavigator')).FeeRefundNavigator,
  [Route.FeeRefund_Splash]: async () =>
    (await import('~/screens/feeRefunds/GetStarted')).GetStarted,
  [Route.FeeRefund_Script]: async () =>
    (await import('~/screens/feeRefunds/RefundScript')).RefundScript,
  [Route.FeeRefund_Done]: async () => (await import('~/screens/feeRefunds/RefundDone')).RefundDone,
} satisfies ScreenLoaders;
