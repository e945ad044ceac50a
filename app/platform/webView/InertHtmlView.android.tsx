import { WebView as Kit } from 'react-native-webview';
import type { InertHtmlViewProps } from './types';
import { useRestartedPage } from './useRestartedPage';

export function InertHtmlView({ title, html, onOpenLink, onLoadEnd }: InertHtmlViewProps) {
  const { key, onRenderProcessGone } = useRestartedPage();
  return (
    <Kit<object>
      key={key}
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
      onRenderProcessGone={onRenderProcessGone}
    />
  );
}
