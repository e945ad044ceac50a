/*
 * Compares whole hostnames, which `URL` has lower-cased and separated from the port.
 */
import { VELMOR_MONEY_WEB_APP_HOST } from './VELMOR_MONEY_WEB_APP_HOST';

export function isVelmorMoneyUrl(url: string): boolean {
  try {
    return new URL(url).hostname === VELMOR_MONEY_WEB_APP_HOST;
  } catch {
    // `new URL` throws for text that is not an absolute URL.
    return false;
  }
}
