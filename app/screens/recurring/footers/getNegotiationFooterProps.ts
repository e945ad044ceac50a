import { getFragment } from '~/graphql/getFragment';

import type { FooterContent } from '~/screens/recurring/footers/FooterContent';
import {
  SubscriptionFooter_NegotiationFragmentDoc,
  type SubscriptionFooter_SubscriptionFragment,
} from '~/screens/recurring/footers/SubscriptionFooter.generated';

export const getNegotiationFooterProps = ({
  negotiation,
}: Partial<Pick<SubscriptionFooter_SubscriptionFragment, 'negotiation'>>): FooterContent | null =>
  getFragment(SubscriptionFooter_NegotiationFragmentDoc, negotiation)?.isActive
    ? { text: 'Your bill negotiation is in progress. We’ll notify you when it’s done.' }
    : null;
