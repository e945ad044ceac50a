import { reloadAppAsync } from 'expo';
import { rememberFollowedLink } from '../externalLinks/followedLink';

/** Restarts the app's code. `restartApp` uses this function if `updates.reload` fails. */
export async function reloadApp(): Promise<void> {
  await rememberFollowedLink();
  await reloadAppAsync('reload');
}
