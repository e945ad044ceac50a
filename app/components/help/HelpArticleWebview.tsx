/*
 * Loads a help article in a web view under a loader, and injects a script that hides the page's
 * header and breadcrumb. The loader goes away at the script's message, at a loading error or after
 * four seconds, whichever comes first.
 */
import { useState } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { WebView } from '~/components/webView/WebView';
import { createArticleLink } from '~/models/help/createArticleLink';
import { useTimeout } from '~/utilities/react/useTimeout';

const HEADER_HIDDEN = 'HIDE-HEADER-COMPLETE';
const LONGEST_WAIT_MS = 4000;

/**
 * The `finally` block posts the message even if hiding fails, so that the reader doesn't wait for
 * the timeout.
 */
const HIDE_HEADER = `try {
  for (const name of ['header', 'breadcrumb']) {
    const element = document.getElementsByClassName(name)[0];
    if (element) element.style.display = 'none';
  }
} finally {
  window.ReactNativeWebView.postMessage('${HEADER_HIDDEN}');
}`;

/** Shows a help article without the links to other pages of the help center. */
export function HelpArticleWebview({ helpArticleId }: { helpArticleId: string }) {
  const uri = createArticleLink(helpArticleId);
  const [isLoading, setIsLoading] = useState(true);
  // Covers a page whose script never reports back.
  useTimeout(() => setIsLoading(false), LONGEST_WAIT_MS);

  return (
    <Box flex={1}>
      <WebView
        title="Help article"
        source={{ uri }}
        allowedUrls={[uri]}
        injectedJavaScript={HIDE_HEADER}
        onMessage={(message) => message === HEADER_HIDDEN && setIsLoading(false)}
        onError={() => setIsLoading(false)}
      />
      <ScreenLoader loading={isLoading} />
    </Box>
  );
}
