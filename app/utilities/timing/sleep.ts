import { untilSessionEnds } from '../session/untilSessionEnds';
import { sleepAcrossSessions } from './sleepAcrossSessions';

/** What was to follow doesn't once the session has ended. */
export const sleep = (milliseconds: number): Promise<void> =>
  untilSessionEnds(sleepAcrossSessions(milliseconds));
