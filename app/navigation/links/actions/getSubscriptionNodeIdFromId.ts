import { castToGlobalId } from '~/graphql/castToGlobalId';

/** Converts a subscription's number, as links contain it, to the id that the API expects. */
export const getSubscriptionNodeIdFromId = (id: number): string =>
  castToGlobalId(`subscription_${id}`);
