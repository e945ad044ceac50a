/*
 * Gives the footer text for an active bill negotiation, without buttons. It returns `null` if
 * there is no negotiation or it is not active, which lets the caller fall back to the
 * cancellation.
 */
import { getFragment } from '~/graphql/getFragment';

import type { FooterContent } from './FooterContent';
import {
  SubscriptionFooter_NegotiationFragmentDoc,
  type SubscriptionFooter_SubscriptionFragment,
} from './SubscriptionFooter.generated';

export const getNegotiationFooterProps = ({
  negotiation,
}: Partial<Pick<SubscriptionFooter_SubscriptionFragment, 'negotiation'>>): FooterContent | null =>
  getFragment(SubscriptionFooter_NegotiationFragmentDoc, negotiation)?.isActive
    ? { text: 'Your bill negotiation is in progress. We’ll notify you when it’s done.' }
    : null;
