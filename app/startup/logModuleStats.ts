import { logger } from '~/utilities/logger/logger';
import { startupLog } from './startupLog';

/** Logs that start-up has reached this step, and after how many milliseconds. */
export function logModuleStats(label: string): void {
  logger.info('Module stats', { label, at: Math.round(startupLog.currentTimestamp()) });
}
