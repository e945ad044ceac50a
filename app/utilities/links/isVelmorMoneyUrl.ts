/*
 * Tells whether the host name of a URL is exactly the web app's host.
 */
import { VELMOR_MONEY_WEB_APP_HOST } from '~/config/VELMOR_MONEY_WEB_APP_HOST';

export function isVelmorMoneyUrl(url: string): boolean {
  try {
    return new URL(url).hostname === VELMOR_MONEY_WEB_APP_HOST;
  } catch {
    // `URL` throws for text that is not an absolute URL.
    return false;
  }
}
