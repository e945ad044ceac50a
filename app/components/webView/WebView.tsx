import { useState } from 'react';
import {
  Box,
  Button,
  ScreenLoader,
  ScreenTitle,
  useTheme,
  type ColorName,
} from '~/component-library';
import { WebView as PlatformWebView } from '~/platform/webView/WebView';
import type { WebViewProps } from '~/platform/webView/types';

export interface AppWebViewProps extends Omit<WebViewProps, 'style'> {
  backgroundColor?: ColorName | undefined;
  /** Covers the page until it has first loaded. */
  showLoadingScreen?: boolean | undefined;
  /** The only addresses that may be opened, whatever their anchor. */
  allowedUrls?: readonly string[] | undefined;
}

const withoutAnchor = (url: string) => url.split('#')[0];

/** A web page that fills its parent, and says so when it can't be loaded. */
export function WebView({
  backgroundColor = 'qz-color-surface-default',
  showLoadingScreen = false,
  allowedUrls,
  onShouldStartLoadWithRequest,
  onLoadEnd,
  onError,
  ...page
}: AppWebViewProps) {
  const { color } = useTheme();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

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
    <Box flex={1} backgroundColor={backgroundColor}>
      <PlatformWebView
        {...page}
        style={{ backgroundColor: color(backgroundColor) }}
        onShouldStartLoadWithRequest={mayOpen}
        onLoadEnd={() => {
          setStatus((before) => (before === 'failed' ? before : 'loaded'));
          onLoadEnd?.();
        }}
        onError={(error) => {
          setStatus('failed');
          onError?.(error);
        }}
      />
      <ScreenLoader loading={showLoadingScreen && status === 'loading'} />
    </Box>
  );
}
