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
  /** The pages are done; the address carries the code. */
  onCallback: (url: string) => void;
  onCallbackError: (error: CallbackError) => void;
}

const ORIGINS = ['https://*', 'http://*', 'about:blank', 'about:srcdoc'];

/** The hosted pages of one attempt. Where they end is never loaded: it belongs to the app. */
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
    // Some platforms ask twice about one address, and a code can be exchanged once.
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
      // A refused address also ends a load, with nothing to show.
      onLoadEnd={() => {
        if (!isOver.current) onLoadEnd?.();
      }}
    />
  );
}
