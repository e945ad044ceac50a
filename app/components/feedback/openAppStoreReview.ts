import { trackEvent } from '~/analytics/trackEvent';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export async function openAppStoreReview(): Promise<void> {
  await openExternalLink('market://details?id=com.carvolin');
  trackEvent('AppStore Clicked Rate');
}
