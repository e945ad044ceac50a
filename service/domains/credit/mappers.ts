/*
 * Gives the subscription and alert rows additional type names, unchanged.
 */
import type { AlertRow } from './alerts.ts';
import type { SubscriptionRow } from './subscription.ts';

export type ExperianSubscription = SubscriptionRow;
export type ExperianCreditAlert = AlertRow;
