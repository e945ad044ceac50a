/*
 * Makes `Subscription` the same type as `SubscriptionRow`, so resolvers receive database-backed
 * rows.
 */
import type { SubscriptionRow } from './subscriptions.ts';

export type Subscription = SubscriptionRow;
