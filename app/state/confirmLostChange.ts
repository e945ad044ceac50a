import { whenServiceAnswers } from '~/graphql/whenServiceAnswers';
import { clearCache } from './clearCache';

const PAUSE_MS = 2000;

let callOff = (): void => {};

/**
 * A change whose answer was lost may have been made, and nobody knows which figures hold. All are read
 * again; until the service can be reached, the screens keep what they know.
 */
export function confirmLostChange(): void {
  callOff();
  callOff = whenServiceAnswers(clearCache, PAUSE_MS);
}
