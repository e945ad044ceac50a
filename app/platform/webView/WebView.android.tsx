import { useImperativeHandle, useRef } from 'react';
import { Linking } from 'react-native';
import { WebView as Kit, type WebViewMessageEvent } from 'react-native-webview';
import { logger } from '~/utilities/logger/logger';
import { isAllowedOrigin } from './isAllowedOrigin';
import { HEIGHT_MESSAGE, MEASURE_HEIGHT_SCRIPT } from './measureHeight';
import type { WebViewProps } from './types';
import { useRestartedPage } from './useRestartedPage';

/**
 * Whether a link opens this app. Web pages must not open such links, because a malicious page could
 * use one to act for the user.
 */
const isOwnLink = (url: string) => /^(?:velmormoney|carvolin):/i.test(url);

/**
 * Passes a link to the app that opens it, for example a phone number to the phone app. Called only
 * for links that the web view must not load.
 */
function handOn(url: string): void {
  if (isOwnLink(url)) return;
  Linking.openURL(url).catch((error: unknown) =>
    logger.info('No app takes a page’s link', { error }),
  );
}

export function WebView({
  ref,
  title,
  originWhitelist = ['http://*', 'https://*'],
  injectedJavaScript,
  softwareRendering = false,
  sandboxed: _,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  onMessage,
  onHeightChanged,
  onLoadStart,
  onLoadEnd,
  onError,
  onHttpError,
  ...props
}: WebViewProps) {
  const kit = useRef<Kit<object>>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => kit.current?.goBack(),
    reload: () => kit.current?.reload(),
    injectJavaScript: (script) => kit.current?.injectJavaScript(script),
  }));

  const { key, onRenderProcessGone } = useRestartedPage(() =>
    onError?.({ code: 0, description: 'The page crashed' }),
  );

  const receive = ({ nativeEvent: { data } }: WebViewMessageEvent) => {
    if (data.startsWith(HEIGHT_MESSAGE))
      onHeightChanged?.(Number(data.slice(HEIGHT_MESSAGE.length)));
    else onMessage?.(data);
  };
  const script = [onHeightChanged && MEASURE_HEIGHT_SCRIPT, injectedJavaScript].filter(Boolean);

  return (
    <Kit<object>
      {...props}
      key={key}
      ref={kit}
      accessibilityLabel={title}
      // Without `*`, the package would open some addresses in another app without calling
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      androidLayerType={softwareRendering ? 'software' : 'none'}
      setSupportMultipleWindows={false}
      // If nobody needs messages, there is no listener, so the package does not let the page send
      // any.
      onMessage={onMessage || onHeightChanged ? receive : undefined}
      // Ends the script with `true`, because `react-native-webview` may otherwise fail without an
      // error.
      injectedJavaScript={script.length > 0 ? `${script.join('\n')}\ntrue;` : undefined}
      injectedJavaScriptForMainFrameOnly
      // Android does not call this for web pages inside an `<iframe>`, so they load without a
      // check.
      onShouldStartLoadWithRequest={({ url }) => {
        if (isAllowedOrigin(url, [...originWhitelist, 'about:blank'])) {
          return onShouldStartLoadWithRequest?.({ url }) ?? true;
        }
        handOn(url);
        return false;
      }}
      onNavigationStateChange={
        onNavigationStateChange &&
        (({ url, canGoBack, loading }) => onNavigationStateChange({ url, canGoBack, loading }))
      }
      onLoadStart={onLoadStart && (() => onLoadStart())}
      onLoadEnd={onLoadEnd && (() => onLoadEnd())}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent))}
      onHttpError={onHttpError && (({ nativeEvent }) => onHttpError(nativeEvent))}
      onRenderProcessGone={onRenderProcessGone}
    />
  );
}
