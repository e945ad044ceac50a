/*
 * Returns the stay-signed-in decision: at once when faster login is enabled, otherwise after a
 * screen reports the choice, which is then recorded through `toggleRememberMe`.
 */
import { navigateRoot } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { isFasterLoginEnabled } from './isFasterLoginEnabled';
import { toggleRememberMe } from './toggleRememberMe';

/** Offers to keep the user signed in, and waits for the user's decision. */
export async function showRememberMeScreen({
  pageName,
}: {
  pageName: string;
}): Promise<'enabled' | 'skipped'> {
  if (isFasterLoginEnabled()) return 'enabled';
  // Settles only when the screen calls `onContinue`, so the toggle is not recorded before that.
  const isWanted = await new Promise<boolean>((onContinue) => {
    void navigateRoot(Route.Authentication_EnableRememberMe, { onContinue });
  });
  toggleRememberMe(isWanted, pageName, 'sso_signup');
  return isWanted ? 'enabled' : 'skipped';
}
