const PREFIX = 'subscription_';

/** Returns the API's id for a subscription. Tables use its number. */
export const subscriptionId = (number: number): string => `${PREFIX}${number}`;

/**
 * Returns the number in an API id, or 0 if the id is not a subscription's. No subscription has the
 * number 0.
 */
export const subscriptionNumber = (id: string): number =>
  (id.startsWith(PREFIX) && Number(id.slice(PREFIX.length))) || 0;
