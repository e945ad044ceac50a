import { castToGlobalId } from '~/graphql/castToGlobalId';

/** The API names a subscription by its number alone. */
export const getSubscriptionNodeIdFromId = (id: number): string => castToGlobalId(id);
