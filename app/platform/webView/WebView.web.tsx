import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { isAllowedOrigin } from './isAllowedOrigin';
import { originOf } from './originOf.web';
import type { WebViewProps } from './types';

/**
 * A message in which a page of our service reports its own address and height. The app can't read
 * these values itself if the page has another origin.
 */
interface PageReport {
  type: 'velmor-page';
  url: string;
  height: number;
}

const isPageReport = (data: unknown): data is PageReport =>
  typeof data === 'object' && data !== null && 'type' in data && data.type === 'velmor-page';

/**
 * A message from a page without an origin. The app accepts it only if `key` is the key that the app
 * added to the page's address.
 */
interface KeyedMessage {
  key: string;
  text: string;
}

const isKeyedMessage = (data: unknown): data is KeyedMessage =>
  typeof data === 'object' && data !== null && 'key' in data && 'text' in data;

const newKey = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

const NO_PAGE = 'about:blank';
const DEFAULT_WHITELIST = ['http://*', 'https://*'];

/** Returns the window of the page in the frame, or null if the page has another origin. */
function lookInto(frame: HTMLIFrameElement): Window | null {
  try {
    return frame.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

/**
 * Adds `window.ReactNativeWebView` to the page, as `react-native-webview` does on phones. The page
 * uses it to send messages to the app.
 */
function openBridge(page: object, receive: (message: string) => void): void {
  const bridge = { postMessage: (data: unknown) => receive(String(data)) };
  Object.assign(page, { ReactNativeWebView: bridge });
}

function runIn(page: Window, script: string): void {
  const element = page.document.createElement('script');
  // Uses the page's own nonce, because the page's content security policy would block the script
  // without it.
  element.nonce = page.document.querySelector<HTMLScriptElement>('script[nonce]')?.nonce ?? '';
  element.textContent = script;
  page.document.body.append(element);
}

/**
 * Shows a page in a frame. Browsers load an address in a frame without asking the app first. If the
 * app refuses the address, the frame is emptied, so the user does not see the page.
 */
export function WebView({
  ref,
  title,
  source,
  style,
  originWhitelist = DEFAULT_WHITELIST,
  sandboxed = false,
  injectedJavaScript,
  injectedJavaScriptBeforeContentLoaded: earlyScript,
  onShouldStartLoadWithRequest,
  onNavigationStateChange,
  onMessage,
  onHeightChanged,
  onLoadStart,
  onLoadEnd,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /**
   * The addresses of the pages to which the user can go back, followed by the address of the
   * current page.
   */
  const pages = useRef<string[]>([]);
  const refused = useRef<string | null>(null);
  /**
   * Whether the first address is still loading. If it redirects to another one, the user must not
   * be able to go back to the first.
   */
  const isStarting = useRef(false);
  const uri = 'uri' in source ? source.uri : null;
  const [key] = useState(newKey);

  const withKey = (url: string) =>
    sandboxed && onMessage && url === uri ? `${url.split('#')[0]}#${key}` : url;
  // Sets `src` directly, so that the page loads again even if its address is the same.
  const show = (url: string) => frame.current?.setAttribute('src', withKey(url));
  const isAllowed = (url: string) =>
    isAllowedOrigin(url, originWhitelist) && (onShouldStartLoadWithRequest?.({ url }) ?? true);

  const start = useEffectEvent((url: string) => {
    onLoadStart?.();
    refused.current = null;
    isStarting.current = true;
    pages.current = isAllowed(url) ? [url] : [];
    show(pages.current[0] ?? NO_PAGE);
  });

  /**
   * Handles a new page in the frame and returns whether it may stay. The same page can cause two
   * calls: when it reports its address, and when it has loaded.
   */
  const arriveAt = (url: string): boolean => {
    if (url === refused.current) return false;
    const isFirst = isStarting.current;
    isStarting.current = false;
    if (url === pages.current.at(-1)) return true;
    if (!isAllowed(url)) {
      refused.current = url;
      show(NO_PAGE);
      return false;
    }
    if (isFirst) pages.current = [];
    const earlier = pages.current.lastIndexOf(url);
    pages.current = earlier < 0 ? [...pages.current, url] : pages.current.slice(0, earlier + 1);
    onNavigationStateChange?.({ url, canGoBack: pages.current.length > 1, loading: false });
    return true;
  };

  const receive = useEffectEvent(({ source: sender, origin, data }: MessageEvent<unknown>) => {
    if (!frame.current || sender !== frame.current.contentWindow) return;
    if (isKeyedMessage(data) && data.key === key) onMessage?.(String(data.text));
    // Checks the origin, because the frame may show another site by now.
    if (typeof data === 'string' && origin === originOf(uri ?? '')) onMessage?.(data);
    if (!isPageReport(data) || origin !== originOf(data.url)) return;
    if (arriveAt(data.url)) onHeightChanged?.(data.height);
  });

  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useEffect(() => {
    if (uri !== null) start(uri);
  }, [uri]);

  useImperativeHandle(ref, () => ({
    goBack() {
      const previous = pages.current.at(-2);
      if (previous !== undefined) show(previous);
    },
    reload: () => show(pages.current.at(-1) ?? NO_PAGE),
    injectJavaScript(script) {
      const page = frame.current && lookInto(frame.current);
      if (page) runIn(page, script);
    },
  }));

  const finishLoad = () => {
    // Ignores the empty page that a frame loads before it has an address.
    if (uri !== null && !frame.current?.hasAttribute('src')) return;
    const page = frame.current && lookInto(frame.current);
    if (page) {
      const { href } = page.location;
      if (uri !== null && (href === NO_PAGE || !arriveAt(href))) return;
      openBridge(page, (message) => onMessage?.(message));
      if (earlyScript) runIn(page, earlyScript);
      if (injectedJavaScript) runIn(page, injectedJavaScript);
      onHeightChanged?.(page.document.documentElement.scrollHeight);
    }
    onLoadEnd?.();
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={title}
        srcDoc={'html' in source ? source.html : undefined}
        onLoad={finishLoad}
        // Allows everything that a page needs, but does not let it navigate the app itself.
        sandbox={`allow-scripts allow-forms allow-popups ${sandboxed ? 'allow-popups-to-escape-sandbox' : 'allow-same-origin'}`}
        // Lets a sign-in page focus its first input.
        allow="focus-without-user-activation"
        style={{ border: 'none', width: '100%', height: '100%', flex: 1 }}
      />
    </View>
  );
}
