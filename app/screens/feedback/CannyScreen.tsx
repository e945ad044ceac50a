/*
 * Shows the board for feature requests in a web view. The address is requested on mount, and the
 * loader covers the wait for both the address and the page.
 */
import { useEffect, useState } from 'react';
import { getCannyToken } from '~/api/getCannyToken';
import { Box, ScreenLoader } from '~/component-library';
import { WebView } from '~/components/webView/WebView';
import { URLS } from '~/config/URLS';

export function CannyScreen() {
  const [uri, setUri] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    // A rejected request and a missing address both end at the "not found" page, so `uri` does not
    // stay null and leave the loader running.
    void getCannyToken()
      .catch(() => null)
      .then((url) => setUri(url || URLS.NOT_FOUND));
  }, []);

  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      {uri !== null && (
        <WebView
          title="Feature requests"
          source={{ uri }}
          showLoadingScreen={false}
          onLoadEnd={() => setIsLoading(false)}
        />
      )}
      <ScreenLoader loading={isLoading} />
    </Box>
  );
}
