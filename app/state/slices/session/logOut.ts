import { endSession } from './endSession';

/** Ends the session at the user's request. */
export function logOut(): void {
  endSession('log out');
}
