const HIDDEN = new Set(['custom', 'fee', 'restaurant', 'retail', 'shopping', 'travel']);

/**
 * Returns whether a subscription is only repeated spending, for example regular visits to a
 * restaurant.
 */
export const isHiddenSubscription = (
  subscription: { service_type?: string | null | undefined } | null | undefined,
): boolean => HIDDEN.has(subscription?.service_type ?? '');
