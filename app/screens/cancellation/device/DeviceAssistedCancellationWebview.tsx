import { SafeAreaBox, useKeyboardVisible, type BoxProps } from '~/component-library';
import { IsolatedWebView } from '~/platform/webView/IsolatedWebView';
import type { IsolatedWebViewProps } from '~/platform/webView/types';
import { logger } from '~/utilities/logger/logger';

interface Props extends Omit<IsolatedWebViewProps, 'uri'> {
  source: { uri: string };
  boxProps?: BoxProps;
}

const bare = (url: string) => url.split(/[?#]/)[0];

export const DeviceAssistedCancellationWebview = ({
  source,
  boxProps,
  onError,
  onHttpError,
  ...page
}: Props) => (
  <SafeAreaBox flex={1} edges={useKeyboardVisible() ? [] : ['bottom']} {...boxProps}>
    <IsolatedWebView
      {...page}
      uri={source.uri}
      onError={(event) => {
        logger.error(
          `DeviceAssistedCancellationWebView Error: ${event.code} ${event.description} ${bare(event.url)}`,
        );
        onError(event);
      }}
      onHttpError={(event) => {
        logger.error(
          `DeviceAssistedCancellationWebView HTTP Error: ${event.statusCode} ${event.description} ${bare(event.url)}`,
        );
        onHttpError(event);
      }}
    />
  </SafeAreaBox>
);
