/*
 * Decides whether the spending gauge may send its analytics event again: if none is recorded, or
 * if the last one is more than 24 hours old.
 */
import { DateTime } from 'luxon';
import { logger } from '~/utilities/logger/logger';

import type { SpendLimitState } from './useSpendLimitStore';

export function selectCanEmitSpendGaugeAnalytics(
  { lastTimeSpendGaugeAnalyticsSent: sent }: SpendLimitState,
  now: DateTime = DateTime.now(),
): boolean {
  if (sent === null) return true;
  const lastTime = DateTime.fromISO(sent);
  if (lastTime.isValid) return now.diff(lastTime).as('hours') > 24;
  logger.warn('selectCanEmitSpendGaugeAnalytics: Invalid lastTimeSpendGaugeAnalyticsSent', {
    lastTimeSpendGaugeAnalyticsSent: sent,
    explanation: lastTime.invalidExplanation,
  });
  // An unreadable time counts as no time, so it can't block the event for good.
  return true;
}
