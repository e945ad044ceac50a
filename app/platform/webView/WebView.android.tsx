import { useImperativeHandle, useRef } from 'react';
import { Linking } from 'react-native';
import { WebView as Kit, type WebViewMessageEvent } from 'react-native-webview';
import { logger } from '~/utilities/logger/logger';
import { isAllowedOrigin } from './isAllowedOrigin';
import { HEIGHT_MESSAGE, MEASURE_HEIGHT_SCRIPT } from './measureHeight';
import type { WebViewProps } from './types';
import { useRestartedPage } from './useRestartedPage';

/** Only the system may call the app's own links: a page could act for the user by them. */
const isOwnLink = (url: string) => /^(?:velmormoney|carvolin):/i.test(url);

/** Other apps take what is no web page: the phone a number, the mail app an address. */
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
      // The kit itself would open whatever isn't listed here.
      originWhitelist={['*']}
      androidLayerType={softwareRendering ? 'software' : 'none'}
      setSupportMultipleWindows={false}
      // The kit only opens the message bridge when there is a listener.
      onMessage={onMessage || onHeightChanged ? receive : undefined}
      // The closing "true" spares the kit a warning about unusable results.
      injectedJavaScript={script.length > 0 ? `${script.join('\n')}\ntrue;` : undefined}
      injectedJavaScriptForMainFrameOnly
      // Of web pages Android asks about the main frame's only, and doesn't say so.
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
