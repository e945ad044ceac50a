import { trackAccountLifecycleEvent } from '~/analytics/trackAccountLifecycleEvent';
import { startupLog } from '~/startup/startupLog';

const TIMESPAN = 'onboarding_connectAccount_start';

/** How long onboarding kept the user waiting for the bank picker, if it took the time. */
export function stopMeasuringTimeToModal(canLink = true): void {
  startupLog.stopTimespan(TIMESPAN);
  const totalTime = startupLog.getTimespans().get(TIMESPAN)?.totalTime;
  if (totalTime === undefined) return;
  const time = totalTime.toFixed(2);
  trackAccountLifecycleEvent('Connect Account Time To Modal', { time, canLink });
}
