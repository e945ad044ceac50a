/** The groups of recurring charges, in the order in which the app shows them. */
export const RECURRING_BUCKETS = [
  'subscription',
  'bill',
  'credit_card_payment',
  'transfer',
  'other',
] as const;

export type RecurringBucket = (typeof RECURRING_BUCKETS)[number];

/**
 * Several service types can share a bucket: bundled counts as a subscription and utility as a
 * bill. The key type includes null and undefined so that callers can look up a missing type
 * directly.
 */
const BUCKETS = new Map<string | null | undefined, RecurringBucket>([
  ['subscription', 'subscription'],
  ['bundled', 'subscription'],
  ['bill', 'bill'],
  ['utility', 'bill'],
  ['credit_card_payment', 'credit_card_payment'],
  ['transfer', 'transfer'],
  ['internal_transfer', 'transfer'],
]);

/**
 * A type without an entry in the map falls into other.
 */
export const getRecurringBucket = (serviceType: string | null | undefined): RecurringBucket =>
  BUCKETS.get(serviceType) ?? 'other';

export const getSubscriptionBucket = (charge: {
  service_type?: string | null | undefined;
}): RecurringBucket => getRecurringBucket(charge.service_type);
