import { trackEvent } from '~/analytics/trackEvent';
import { getWwwUrl } from '~/config/getWwwUrl';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { openModal } from '../openModal';
import { Route } from '../Route';
import { Subscription_NegotiationNmiLinkFragmentDoc as SubscriptionDocument } from './Subscription_negotiationNMILink.generated';

interface Request {
  /**
   * Signs the user in to a web page that asks for the missing details of the bill. Without a token,
   * a screen of the app asks for them.
   */
  authToken: string | null | undefined;
  subscription: FragmentType<typeof SubscriptionDocument>;
}

/**
 * Asks the user for missing information that the bill negotiation needs, on a web page or in the
 * app.
 */
export async function openBillNegotiationNMILink(request: Request): Promise<void> {
  const { id, negotiation, service } = getFragment(SubscriptionDocument, request.subscription);
  const isOlderKind = negotiation?.__typename === 'SubscriptionHagglerayBill';
  trackEvent('User tapped Provide BN Information from Notifications Pressed', {
    [isOlderKind ? 'billNegotiationId' : 'negotiationTicketId']: negotiation?.id ?? null,
    lastUpdatedAt: negotiation?.updatedAt ?? null,
    serviceName: service?.name ?? null,
    globalSubscriptionId: id,
  });
  if (!request.authToken) {
    await openModal(Route.AppModal_BillNegotiation, { subscriptionId: id, mode: 'needsInfo' });
    return;
  }
  const query = [
    `authToken=${encodeURIComponent(request.authToken)}`,
    `subscriptionId=${encodeURIComponent(id)}`,
    'hideAppBanner=true',
  ].join('&');
  await openExternalLink(getWwwUrl(`negotiate-bills/provide-info?${query}`));
}
