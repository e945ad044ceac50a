import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';
import { clearCache } from './clearCache';

const PAUSE_MS = 2000;

let callOff = (): void => {};

/**
 * Reloads all data once the service can be reached. Call this if the response to a change was lost,
 * because the service may have stored the change.
 */
export function confirmLostChange(): void {
  callOff();
  callOff = whenServiceAnswers(clearCache, PAUSE_MS);
}
