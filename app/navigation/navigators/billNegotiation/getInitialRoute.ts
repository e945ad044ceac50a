/*
 * Picks the screen on which the bill negotiation flow opens, and the subscription and service
 * details it starts with, both from the params given to the modal.
 */
import { Route } from '~/navigation/helpers/Route';

export interface BillNegotiationParams {
  mode: 'intro' | 'needsInfo' | 'goodbill';
  subscription?: { id: string; service?: { id: string; name: string } | null } | null;
  subscriptionId?: string;
  conversionScreen?: string;
  fromFendWell?: boolean;
  returnHomeOnClose?: boolean;
}

export function getInitialRoute({ mode, subscription }: BillNegotiationParams, skipIntro: boolean) {
  if (mode === 'goodbill') return Route.BillNegotiation_OtherMedical;
  if (mode === 'needsInfo') return Route.BillNegotiation_NeedsInfo;
  // The mode is checked first, so skipIntro matters only in intro mode: with skipIntro true, a
  // subscription leads to Fork and none to Select.
  if (!skipIntro) return Route.BillNegotiation_Intro;
  return subscription ? Route.BillNegotiation_Fork : Route.BillNegotiation_Select;
}

export function getSubscriptionInfo({ mode, subscription, subscriptionId }: BillNegotiationParams) {
  const bill = mode === 'intro' ? subscription : null;
  return {
    subscriptionId: (mode === 'needsInfo' ? subscriptionId : bill?.id) ?? null,
    serviceId: bill?.service?.id ?? null,
    serviceName: bill?.service?.name ?? null,
  };
}
