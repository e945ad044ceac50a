/*
 * Opens the Insurify website inside the app, with tracking parameters and the user's partner ID.
 */
import { usePartnerUserId } from '~/components/offers/usePartnerUserId';
import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';
import { buildUrlWithParams } from '~/utilities/links/buildUrlWithParams';
import type { QueryParams } from '~/utilities/links/QueryParams';

export function InsurifyWebviewScreen({
  queryParams = {},
}: {
  queryParams?: QueryParams | undefined;
}) {
  // Picks five known parameters and drops any others from the link. The defaults replace only null
  // or undefined, so an empty medium or source is kept.
  const uri = buildUrlWithParams(URLS.INSURIFY_WEBVIEW, {
    utm_medium: queryParams.utm_medium ?? 'auto',
    utm_source: queryParams.utm_source ?? 'velmormoney',
    utm_term: queryParams.utm_term,
    utm_campaign: queryParams.utm_campaign,
    utm_content: queryParams.utm_content,
    click_id: usePartnerUserId(),
  });
  return <WebView sandboxed showLoadingScreen title="Insurify" source={{ uri }} />;
}
