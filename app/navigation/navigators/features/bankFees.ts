/*
 * Registers the fee refund modal and its splash, script and done steps, each with a loader that
 * imports its component when called.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * The modal and its steps accept the same shape, so an institutionId can be handed along
     * unchanged. It may be absent at any step, as may the whole object.
     */
    [Route.AppModal_FeeRefunds]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Splash]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Script]: { institutionId?: string } | undefined;
    [Route.FeeRefund_Done]: { institutionId?: string } | undefined;
  }
}

export const bankFees = {
  [Route.AppModal_FeeRefunds]: async () =>
    (await import('../organize/FeeRefundNavigator')).FeeRefundNavigator,
  [Route.FeeRefund_Splash]: async () => (await import('~/screens/FeeRefund/GetStarted')).GetStarted,
  [Route.FeeRefund_Script]: async () =>
    (await import('~/screens/FeeRefund/RefundScript')).RefundScript,
  [Route.FeeRefund_Done]: async () => (await import('~/screens/FeeRefund/RefundDone')).RefundDone,
} satisfies ScreenLoaders;
