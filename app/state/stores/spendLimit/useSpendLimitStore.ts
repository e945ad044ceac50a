/*
 * Keeps the time of the last spending gauge event on the device, where null means that none is
 * recorded.
 */
import { iso, nullable } from 'zod/mini';

import { createStore } from '../createStore';

export interface SpendLimitState {
  /** An ISO date and time with a time zone offset. */
  lastTimeSpendGaugeAnalyticsSent: string | null;
}

/**
 * `toISO()` can write offsets such as `-05:00`, which the check rejects without `offset: true`.
 */
export const SPEND_LIMIT_STORE_SCHEMA_SHAPE = {
  lastTimeSpendGaugeAnalyticsSent: nullable(iso.datetime({ offset: true })),
};

export const useSpendLimitStore = createStore<SpendLimitState>(
  { id: 'spendLimit', persistToDeviceStorage: true, schema: SPEND_LIMIT_STORE_SCHEMA_SHAPE },
  () => ({ lastTimeSpendGaugeAnalyticsSent: null }),
);
