import { useRef, useState } from 'react';
import {
  Box,
  Button,
  SafeAreaBox,
  ScreenLoader,
  ScreenTitle,
  useKeyboardVisible,
  useTheme,
  type ColorName,
} from '~/component-library';
import { WebView as PlatformWebView } from '~/platform/webView/WebView';
import type { WebViewHandle, WebViewProps } from '~/platform/webView/types';
import { useSystemBackOnPage } from './useSystemBackOnPage';

export interface AppWebViewProps extends Omit<WebViewProps, 'ref' | 'style'> {
  backgroundColor?: ColorName | undefined;
  /** Covers the page until it has loaded for the first time. */
  showLoadingScreen?: boolean | undefined;
  /** If set, the page may open only these URLs. The comparison ignores the part after `#`. */
  allowedUrls?: readonly string[] | undefined;
}

const withoutAnchor = (url: string) => url.split('#')[0];

/** A web page that fills its parent. Shows an error if the page cannot be loaded. */
export function WebView({
  backgroundColor = 'qz-color-surface-default',
  showLoadingScreen = false,
  allowedUrls,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  onLoadEnd,
  onError,
  ...page
}: AppWebViewProps) {
  const { color } = useTheme();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const view = useRef<WebViewHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);
  useSystemBackOnPage(view, canGoBack);
  const isKeyboardVisible = useKeyboardVisible();

  const mayOpen = (request: { url: string }) =>
    (allowedUrls?.map(withoutAnchor).includes(withoutAnchor(request.url)) ?? true) &&
    (onShouldStartLoadWithRequest?.(request) ?? true);

  if (status === 'failed') {
    return (
      <Box
        flex={1}
        p={3}
        gap={3}
        justifyContent="center"
        backgroundColor="qz-color-surface-default"
      >
        <ScreenTitle
          align="center"
          pictogram={{ name: 'networkError' }}
          title="This page didn’t load"
          description="Check your connection and try again."
        />
        <Button label="Try again" alignSelf="center" onPress={() => setStatus('loading')} />
      </Box>
    );
  }
  return (
    <SafeAreaBox
      flex={1}
      // Leaves space for the phone's navigation bar, unless the keyboard covers the bottom edge.
      edges={isKeyboardVisible ? [] : ['bottom']}
      backgroundColor={backgroundColor}
    >
      <PlatformWebView
        {...page}
        ref={view}
        style={{ backgroundColor: color(backgroundColor) }}
        onShouldStartLoadWithRequest={mayOpen}
        onNavigationStateChange={(navigated) => {
          setCanGoBack(navigated.canGoBack);
          onNavigationStateChange?.(navigated);
        }}
        onLoadEnd={() => {
          setStatus((before) => (before === 'failed' ? before : 'loaded'));
          onLoadEnd?.();
        }}
        onError={(error) => {
          setStatus('failed');
          setCanGoBack(false);
          onError?.(error);
        }}
      />
      <ScreenLoader loading={showLoadingScreen && status === 'loading'} />
    </SafeAreaBox>
  );
}
