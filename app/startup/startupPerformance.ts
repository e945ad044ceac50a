/*
 * Selects the start-up timespans worth reporting and sends them to monitoring. Other code records
 * spans in the shared `startupLog`; this code adds those that reach back to `initializeCore_start`
 * or to the start of the process. Without that point in the log, neither of these is added.
 */
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { monitoring } from '~/platform/monitoring/monitoring';
import { logger } from '~/utilities/logger/logger';
import { startupLog, type Timespan } from './startupLog';

const REPORTED = new Set([
  'pre_initializeCore',
  'App_moduleSideEffects',
  'App_mount',
  'redux_configureStore',
  'redux_loadStore',
  'RootRegistry_untilRender',
  'import_App_module',
  'initializeCore_to_doneSplashScreen',
  'initializeCore_to_firstInteractive',
  'SplashScreen',
  'appInit',
]);

const LONGEST_PLAUSIBLE_START_MS = 300_000;

/**
 * Records a span from `initializeCore_start` until now. Only the first call for a name counts, so
 * later calls do not lengthen the span.
 */
export function addTimespanSinceInitializeCore(name: string): void {
  const start = startupLog.getPoint('initializeCore_start');
  if (start === undefined || startupLog.hasTimespan(name)) return;
  startupLog.addTimespan(name, start, startupLog.currentTimestamp());
}

/**
 * Besides the fixed names, includes every span whose name starts with `appInit_`.
 */
export const getStartupPerformanceSpans = (): [string, Timespan][] =>
  [...startupLog.getTimespans()].filter(
    ([name]) => REPORTED.has(name) || name.startsWith('appInit_'),
  );

async function addTimeBeforeInitializeCore(): Promise<void> {
  const start = startupLog.getPoint('initializeCore_start');
  if (start === undefined) return;
  try {
    const sinceProcessStart = await deviceInfo.getTimeSinceStartup();
    // Drops zero, negative and implausibly long times, which would distort the measurements.
    if (sinceProcessStart > 0 && sinceProcessStart < LONGEST_PLAUSIBLE_START_MS) {
      // Converts the elapsed time to the log's clock. If the clock shows 2000 and the process
      // started 5000 ms ago, the span begins at -3000.
      const begun = startupLog.currentTimestamp() - sinceProcessStart;
      startupLog.addTimespan('pre_initializeCore', begun, start);
    }
  } catch (error) {
    // Ignores this error. The native timer works only once per process, and the app's code may have
    // been reloaded since.
    if (error instanceof Error && error.message.includes('Redundant invocation')) return;
    logger.warn('Error while calling getTimeSinceStartup', { error });
  }
}

/** Sends the recorded timespans to monitoring. Call this once the first screen is visible. */
export async function reportStartupPerformance(): Promise<void> {
  const tags = {
    platform: 'android',
    manufacturer: deviceInfo.manufacturer,
    systemVersion: deviceInfo.systemVersion,
    version: deviceInfo.appVersion,
    build: deviceInfo.buildNumber,
  };
  // Must finish before the spans are collected below, or `pre_initializeCore` would be missing
  // from the report.
  await addTimeBeforeInitializeCore();
  await Promise.all(
    getStartupPerformanceSpans().map(async ([name, span]) => {
      // Catches errors per span, so that one failure does not keep the others from being reported.
      try {
        // The tags come last, so they win over extras of the same name.
        const started = { ...span.startExtras, ...tags };
        const id = await monitoring.startSpan(name, started, span.startTime);
        await monitoring.finishSpan(id, { ...span.endExtras, ...tags }, span.endTime);
      } catch (error) {
        logger.error(`Error reporting ${name} to datadog`, { error });
      }
    }),
  );
  logger.info('Reported startup performance to datadog');
}
