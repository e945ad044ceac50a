const PREFIX = 'subscription_';

/** Tables name a subscription by its number, the API by this id. */
export const subscriptionId = (number: number): string => `${PREFIX}${number}`;

/** 0, which no subscription has, for what is no subscription's id. */
export const subscriptionNumber = (id: string): number =>
  (id.startsWith(PREFIX) && Number(id.slice(PREFIX.length))) || 0;
