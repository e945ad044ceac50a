const PREFIX = 'subscription_';

/**
 * Converts the number that tables store for a subscription to the id that the API uses, such as
 * `subscription_12`.
 */
export const subscriptionId = (number: number): string => `${PREFIX}${number}`;

/**
 * Returns the number in an API id, or 0 if the id is not a subscription's. No subscription has the
 * number 0.
 */
export const subscriptionNumber = (id: string): number =>
  (id.startsWith(PREFIX) && Number(id.slice(PREFIX.length))) || 0;
