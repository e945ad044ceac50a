import { guardPage } from '../../pages/guardPage.ts';
import type { Answer } from '../../service.ts';

const STYLE = `
  * { box-sizing: border-box; }
  body { margin: 0; padding: 24px; background: #12122B; color: #FFFFFF;
    font: 16px/24px Roboto, system-ui, sans-serif; }
  header { margin-bottom: 32px; color: #F7CE5B; font-size: 20px; font-weight: 700; }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 34px; }
  p, label { display: block; margin: 0 0 16px; color: #CFCFE6; }
  a { color: #F7CE5B; }
  input { width: 100%; height: 52px; margin-top: 4px; padding: 0 16px; border: 1px solid #8C8CB3;
    border-radius: 8px; background: #1E1E42; color: inherit; font: inherit; }
  button, .button { display: block; width: 100%; margin: 24px 0; padding: 14px; border: 0;
    border-radius: 26px; background: #F7CE5B; color: #12122B; font: inherit; font-weight: 700;
    text-align: center; text-decoration: none; }
  [role='alert'] { color: #FF9C9C; }
`;

/**
 * Lets the app run scripts on this page if it shows the page in an iframe. The scripts arrive
 * through a message channel, because the app cannot access the iframe. Links and forms keep the `#`
 * part of the address, by which the app recognizes the site.
 */
function bridge(): void {
  const { nonce } = document.currentScript!;
  const appOrigin = location.ancestorOrigins?.[0] ?? new URL(location.href).origin;
  if (window.parent === window || new URL(appOrigin).hostname !== location.hostname) return;
  addEventListener('DOMContentLoaded', () => {
    for (const link of document.querySelectorAll('a')) {
      if (link.host === location.host) link.hash = location.hash;
    }
    for (const form of document.forms) form.action = form.action.split('#')[0] + location.hash;

    const { port1, port2 } = new MessageChannel();
    const postMessage = (text: unknown) => port1.postMessage(String(text));
    Object.assign(window, { ReactNativeWebView: { postMessage } });
    port1.onmessage = ({ data }: MessageEvent<string>) =>
      document.body.append(
        Object.assign(document.createElement('script'), { nonce, textContent: data }),
      );
    window.parent.postMessage({ type: 'velmor-bridge', url: location.href }, appOrigin, [port2]);
  });
}

/** The parameters are not escaped, so they must never contain data from a request. */
export function sitePage(title: string, content: string, script = ''): Answer {
  const { nonce, headers } = guardPage();
  return {
    headers,
    body: `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style nonce="${nonce}">${STYLE}</style>
<script nonce="${nonce}">(${bridge.toString()})();${script}</script>
</head>
<body><header>Sample streaming site</header><main><h1>${title}</h1>${content}</main></body>
</html>`,
  };
}
