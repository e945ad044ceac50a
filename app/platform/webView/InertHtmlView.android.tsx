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
      // Without `*`, the package would open some addresses in another app without calling
      // `onShouldStartLoadWithRequest`.
      originWhitelist={['*']}
      // Android calls this for each address that is about to load. The HTML itself loads as
      // `about:blank`, so any other address comes from a link.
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
