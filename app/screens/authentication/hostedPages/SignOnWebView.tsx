import { useRef, type ComponentProps } from 'react';
import { WebView } from '~/platform/webView/WebView';
import type { InitialSsoData } from '~/sso/oauth';
import type { CallbackError } from './CallbackError';
import { readCallback } from './readCallback';

interface Props extends Omit<
  ComponentProps<typeof WebView>,
  'source' | 'originWhitelist' | 'onShouldStartLoadWithRequest'
> {
  attempt: InitialSsoData;
  /**
   * Called when the user has signed in or signed up. `url` contains the code that the app exchanges
   * for tokens.
   */
  onCallback: (url: string) => void;
  onCallbackError: (error: CallbackError) => void;
}

const ORIGINS = ['https://*', 'http://*', 'about:blank', 'about:srcdoc'];

/**
 * Shows the web pages for one attempt to sign in or sign up. The last URL is not loaded, because it
 * only contains the result for the app.
 */
export function SignOnWebView({
  attempt,
  onCallback,
  onCallbackError,
  onLoadEnd,
  ...props
}: Props) {
  const isOver = useRef(false);

  const decide = ({ url }: { url: string }): boolean => {
    const end = readCallback(url, attempt.redirectUri);
    if (!end) return true;
    // Some platforms call `decide` twice with the same URL, but the code in the URL can be
    // exchanged only once.
    if (isOver.current) return false;
    isOver.current = true;
    if (end.error) onCallbackError(end.error);
    else onCallback(url);
    return false;
  };

  return (
    <WebView
      {...props}
      source={{ uri: attempt.loginUrl }}
      originWhitelist={ORIGINS}
      cacheEnabled
      onShouldStartLoadWithRequest={decide}
      // Ignores the last URL, which the platform also reports as loaded. It contains the result for
      // the app, not a page.
      onLoadEnd={() => {
        if (!isOver.current) onLoadEnd?.();
      }}
    />
  );
}
