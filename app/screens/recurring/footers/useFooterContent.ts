/*
 * Picks the footer content for a charge, trying the negotiation first and the cancellation second.
 * The result is memoized on the identity of `record`, so time-based rules, such as hiding an old
 * success message, are evaluated again only when a new object arrives.
 */
import { useMemo } from 'react';

import { type FragmentType, getFragment } from '~/graphql/getFragment';

import type { FooterContent } from './FooterContent';
import { getCancellationFooterProps } from './getCancellationFooterProps';
import { getNegotiationFooterProps } from './getNegotiationFooterProps';
import { SubscriptionFooter_SubscriptionFragmentDoc } from './SubscriptionFooter.generated';

export type FooterSubscription = FragmentType<typeof SubscriptionFooter_SubscriptionFragmentDoc>;

/**
 * Describes a charge's bill negotiation or cancellation. If both exist, the negotiation takes
 * precedence.
 */
export const useFooterContent = (record: FooterSubscription): FooterContent | null =>
  useMemo(() => {
    const subscription = getFragment(SubscriptionFooter_SubscriptionFragmentDoc, record);
    return getNegotiationFooterProps(subscription) ?? getCancellationFooterProps({ subscription });
  }, [record]);
