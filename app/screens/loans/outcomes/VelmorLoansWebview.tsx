import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';
import { monitoring } from '~/platform/monitoring/monitoring';

/**
 * Logs a visited page for monitoring, but only if it belongs to the loan application's website.
 * Leaves out the query string, because it may contain the user's input.
 */
function reportPage(url: string): void {
  const { host, pathname } = new URL(url);
  if (host === new URL(URLS.VELMOR_LOANS_APPLICATION).host)
    monitoring.addAction('Web Page Viewed', { host, pathname });
}

export function VelmorLoansWebview({ leadStatus }: { leadStatus?: string | undefined }) {
  const isRegistered = leadStatus === 'registered_user_error';
  const uri = isRegistered ? URLS.VELMOR_LOANS_UPGRADE_LOGIN : URLS.VELMOR_LOANS_APPLICATION;
  return (
    <WebView
      title="Velmor Loans"
      source={{ uri }}
      sandboxed
      softwareRendering
      showLoadingScreen
      onNavigationStateChange={({ url, loading }) => !loading && reportPage(url)}
    />
  );
}
