/*
 * Records when the gauge event was sent; an invalid `DateTime` gives null, as if unsent.
 */
import type { DateTime } from 'luxon';

import { useSpendLimitStore } from './useSpendLimitStore';

export const setLastTimeSpendGaugeAnalyticsSent = (dateTime: DateTime): void =>
  useSpendLimitStore.setState({ lastTimeSpendGaugeAnalyticsSent: dateTime.toISO() });
