import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';
import { clearCache } from './clearCache';

const PAUSE_MS = 2000;

let callOff = (): void => {};

/**
 * Reloads all data if the response to a change was lost, because the change may have been made.
 * Until the service can be reached, the screens keep their data.
 */
export function confirmLostChange(): void {
  callOff();
  callOff = whenServiceAnswers(clearCache, PAUSE_MS);
}
