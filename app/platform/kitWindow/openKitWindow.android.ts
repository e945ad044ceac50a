/*
 * Opens the page in the authentication browser and returns the result from its return link. If the
 * browser closes without that link, the caller gets null, and a later result goes to
 * `onLateAnswer`.
 */
import { logger } from '~/utilities/logger/logger';
import { authBrowser } from '../authBrowser/authBrowser.android';
import { readAnswer } from './readAnswer';
import { KIT_WINDOW_RETURN_URL } from './returnUrl';
import type { OpenKitWindow } from './types';

export const openKitWindow: OpenKitWindow = async ({ url, onReport, onLateAnswer }) => {
  const take = (returned: string): unknown => {
    const { data, reports } = readAnswer(returned);
    for (const report of reports) onReport?.(report);
    return data;
  };

  const address = new URL(url);
  // Keeps the page's other parameters and escapes the link: `?token=t1` becomes
  // `?token=t1&returnTo=velmormoney%3A%2F%2Fkit-window`.
  address.searchParams.set('returnTo', KIT_WINDOW_RETURN_URL);
  const result = await authBrowser.open(address.href, KIT_WINDOW_RETURN_URL);
  if (result.type === 'success') return take(result.url);

  // Not awaited, because the caller must get its null now, not when a late link arrives.
  authBrowser
    .waitForLateReturn(KIT_WINDOW_RETURN_URL)
    .then((returned) => onLateAnswer?.(take(returned)))
    .catch((error: unknown) => logger.warn('The late answer of a window was not read', { error }));
  return null;
};
