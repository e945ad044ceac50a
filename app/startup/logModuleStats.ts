import { logger } from '~/utilities/logger/logger';
import { startupLog } from './startupLog';

/** Marks in the log how far start-up has come. */
export function logModuleStats(label: string): void {
  logger.info('Module stats', { label, at: Math.round(startupLog.currentTimestamp()) });
}
