/**
 * Chooses insight cards from the counts of recurring charges; the group names serve as keys for
 * both the counts and the card types.
 */
export const NO_COUNTS = {
  all: 0,
  active: 0,
  inactive: 0,
  bills: 0,
  cancellable: 0,
  negotiable: 0,
};

export type SubscriptionGroupCounts = typeof NO_COUNTS;

const TYPES = {
  active: 'active_subscription',
  cancellable: 'cancelable_subscriptions',
  negotiable: 'negotiable_bills',
  bills: 'total_bills',
  all: 'total_subscription',
} as const;

function chooseGroups(counts: SubscriptionGroupCounts): (keyof typeof TYPES)[] {
  const { all, active, bills, cancellable, negotiable } = counts;
  const last = negotiable > 0 ? 'negotiable' : 'bills';
  // If nothing is negotiable, the sum can only be positive through `bills`, so the last card does
  // not show 0.
  if (active > 0 && cancellable > 0 && negotiable + bills > 0)
    return ['active', 'cancellable', last];
  // Here `active` may be 0, as long as `all` and `bills` are not.
  return active + all > 0 && bills > 0 ? ['active', 'all', last] : [];
}

/**
 * Returns three cards about a new user’s recurring charges, or none if there are too few charges.
 */
export const createInsightCards = (counts: SubscriptionGroupCounts) =>
  chooseGroups(counts).map((group) => ({ type: TYPES[group], count: counts[group] }));
