const HIDDEN = new Set(['custom', 'fee', 'restaurant', 'retail', 'shopping', 'travel']);

/**
 * Returns whether a subscription is only repeated spending, for example regular visits to a
 * restaurant. The transaction's screen does not call this a subscription.
 */
export const isHiddenSubscription = (
  subscription: { service_type?: string | null | undefined } | null | undefined,
): boolean => HIDDEN.has(subscription?.service_type ?? '');
