import { reloadAppAsync } from 'expo';
import { rememberFollowedLink } from '../externalLinks/followedLink';

/** Restarts the app's code, even in a build without updates. */
export async function reloadApp(): Promise<void> {
  await rememberFollowedLink();
  await reloadAppAsync('reload');
}
