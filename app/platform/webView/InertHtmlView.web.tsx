import type { InertHtmlViewProps } from './types';

export const InertHtmlView = ({ title, html, onOpenLink, onLoadEnd }: InertHtmlViewProps) => (
  <iframe
    title={title}
    srcDoc={html}
    // Lets the app listen for taps on links. Sharing the app's origin is safe here, because no
    // scripts run in the frame.
    sandbox="allow-same-origin"
    onLoad={({ currentTarget: { contentDocument } }) => {
      contentDocument?.addEventListener('click', (event) => {
        event.preventDefault();
        const href = (event.target as Element).closest('a')?.getAttribute('href');
        if (href) onOpenLink(href);
      });
      onLoadEnd();
    }}
    style={{ border: 'none', width: '100%', flex: 1 }}
  />
);
