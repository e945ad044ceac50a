/*
 * Opens the partner's website inside the app, with tracking parameters and the user's partner ID
 * in its address.
 */
import { usePartnerUserId } from '~/components/offers/usePartnerUserId';
import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';
import { buildUrlWithParams } from '~/utilities/links/buildUrlWithParams';
import type { TrellisParams } from '../TrellisParams';

export function TrellisWebviewScreen({ route }: { route: { params?: TrellisParams | undefined } }) {
  // The order matters: parameters from a link may replace the two utm values above them, but never
  // ao or the ID below.
  const uri = buildUrlWithParams(URLS.SAVVY_WEBVIEW_URL, {
    utm_source: 'carvolin',
    utm_content: 'webview_inapp',
    ...route.params?.queryParams,
    ao: '1',
    external_partner_id: usePartnerUserId(),
  });
  return <WebView sandboxed showLoadingScreen title="Savvy" source={{ uri }} />;
}
