import { WebView as Kit } from 'react-native-webview';
import type { InertHtmlViewProps } from './types';

export const InertHtmlView = ({ title, html, onOpenLink, onLoadEnd }: InertHtmlViewProps) => (
  <Kit<object>
    accessibilityLabel={title}
    source={{ html }}
    javaScriptEnabled={false}
    setSupportMultipleWindows={false}
    // The kit itself would open whatever isn't listed here.
    originWhitelist={['*']}
    // Android doesn't tell a tap from another navigation. The markup itself has no address.
    onShouldStartLoadWithRequest={({ url }) => {
      if (url === 'about:blank') return true;
      onOpenLink(url);
      return false;
    }}
    onLoadEnd={() => onLoadEnd()}
  />
);
