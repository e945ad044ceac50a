import { reloadAppAsync } from 'expo';
import { rememberFollowedLink } from '../externalLinks/followedLink';

/** Starts the app's code again, without any update kit. */
export async function reloadApp(): Promise<void> {
  await rememberFollowedLink();
  await reloadAppAsync('reload');
}
