import { untilSessionEnds } from '../session/untilSessionEnds';
import { sleepAcrossSessions } from './sleepAcrossSessions';

/**
 * Waits for the given time. Never resolves if the session ends first, so the code after it does not
 * run.
 */
export const sleep = (milliseconds: number): Promise<void> =>
  untilSessionEnds(sleepAcrossSessions(milliseconds));
