import { castToGlobalId } from '~/graphql/castToGlobalId';

/** Links name a subscription by its number, the API by this id. */
export const getSubscriptionNodeIdFromId = (id: number): string =>
  castToGlobalId(`subscription_${id}`);
