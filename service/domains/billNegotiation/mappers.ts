/*
 * Backs two ticket types with the same stored row, so changing `NegotiationRow` affects both.
 */
import type { NegotiationRow } from './tickets.ts';

export type NegotiationTicket = NegotiationRow;
export type SubscriptionHagglerayBill = NegotiationRow;
export type AppFeatures = object;
