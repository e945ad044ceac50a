/*
 * Opens the store page, and tracks the click only once the link call has resolved.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { STORE_PAGE } from '~/config/STORE_PAGE';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export async function openAppStoreReview(): Promise<void> {
  await openExternalLink(STORE_PAGE);
  trackEvent('AppStore Clicked Rate');
}
