import { useImperativeHandle, useRef } from 'react';
import { WebView as Kit } from 'react-native-webview';
import { isSameOrigin } from './isSameOrigin';
import type { IsolatedWebViewProps } from './types';

export function IsolatedWebView({
  ref,
  title,
  uri,
  script,
  onMessage,
  onShouldStartLoadWithRequest,
  onLoad,
  onError,
  onHttpError,
}: IsolatedWebViewProps) {
  const kit = useRef<Kit<object>>(null);
  // The address of the current page. A form can lead to another site, where the app must not run
  // its scripts.
  const shown = useRef(uri);
  const injectJavaScript = (text: string) => {
    if (isSameOrigin(shown.current, uri)) kit.current?.injectJavaScript(text);
  };
  useImperativeHandle(ref, () => ({ injectJavaScript }));

  return (
    <Kit<object>
      ref={kit}
      accessibilityLabel={title}
      source={{ uri }}
      incognito
      cacheEnabled={false}
      webviewDebuggingEnabled={false}
      setSupportMultipleWindows={false}
      androidLayerType="software"
      decelerationRate={0.998}
      // Without `*`, the package would open some addresses in another app without calling
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) =>
        isSameOrigin(url, uri) && (onShouldStartLoadWithRequest?.({ url }) ?? true)
      }
      onLoadStart={({ nativeEvent: { url } }) => (shown.current = url)}
      onLoad={({ nativeEvent: { url } }) => {
        shown.current = url;
        if (!isSameOrigin(url, uri)) return onError({ code: 0, description: 'Left the site', url });
        injectJavaScript(script);
        onLoad?.();
      }}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (isSameOrigin(url, uri)) onMessage(data);
      }}
      onError={({ nativeEvent }) => onError(nativeEvent)}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent)}
      // If the page's process ends, the user's progress on the page is lost. The page is not loaded
      // again here, because the caller decides how to continue.
      onRenderProcessGone={() => onError({ code: 0, description: 'The page ended', url: uri })}
    />
  );
}
