/*
 * Shows the energy partner's page inside the app. The address combines campaign parameters with
 * the user's partner ID, and the header gets its title when loading ends.
 */
import { usePartnerUserId } from '~/components/offers/usePartnerUserId';
import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';
import { buildUrlWithParams } from '~/utilities/links/buildUrlWithParams';
import type { QueryParams } from '~/utilities/links/QueryParams';

interface Props {
  queryParams?: QueryParams | undefined;
  setNavigationOptions: (options: { headerTitle: string }) => void;
}

export function ArborWebviewScreen({ queryParams = {}, setNavigationOptions }: Props) {
  const userId = usePartnerUserId();
  // `??` falls back only on null or undefined, so an empty `utm_medium` from a link stays in the
  // address. For the ID, `||` then turns an empty value into undefined, which leaves the parameter
  // out.
  const uri = buildUrlWithParams(URLS.ARBOR_WEBVIEW_BASE_URL, {
    utm_source: queryParams.utm_source ?? 'velmormoney',
    utm_medium: queryParams.utm_medium ?? 'partner',
    utm_campaign: queryParams.utm_campaign ?? 'velmormoneydashboard_instate',
    affiliate: queryParams.affiliate ?? 'velmormoney',
    // A link can pass an empty ID on purpose, so that the energy company does not receive the
    // user's ID.
    external_partner_id: (queryParams.external_partner_id ?? userId) || undefined,
  });
  return (
    <WebView
      sandboxed
      showLoadingScreen
      title="Arbor"
      source={{ uri }}
      onLoadEnd={() => setNavigationOptions({ headerTitle: 'Arbor' })}
    />
  );
}
