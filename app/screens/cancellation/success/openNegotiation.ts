/*
 * Starts the bill negotiation from the success screen, recording the funnel start before the intro
 * opens.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { Route } from '~/navigation/helpers/Route';

/**
 * Taken from the intro's own parameters, so the two signatures stay in step.
 */
type Bill = Parameters<typeof openBillNegotiationIntro>[0]['subscription'];

/**
 * Also given to goal creation as its entry point, so a change affects both.
 */
export const SUCCESS_ENTRY_POINT = 'CancellationSuccessScreen';

export function openNegotiation(subscription: Bill): Promise<void> {
  trackFunnelStart({
    entryPoint: SUCCESS_ENTRY_POINT,
    feature: 'BillNegotiation',
    extraData: { source: 'Direct' },
  });
  return openBillNegotiationIntro({
    subscription,
    conversionScreen: Route.CancelSubscription_Success,
  });
}
