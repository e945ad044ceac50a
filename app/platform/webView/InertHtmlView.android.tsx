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
      // Lists all addresses, because the package opens any others itself, without asking the app.
      originWhitelist={['*']}
      // Android does not distinguish a tap on a link from other navigation. The markup itself has
      // no address, so any address is a link.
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
