import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { isAllowedOrigin } from './isAllowedOrigin';
import { originOf } from './originOf.web';
import type { WebViewProps } from './types';

/** What the service's pages report of themselves: a frame can't look into another origin. */
interface PageReport {
  type: 'velmor-page';
  url: string;
  height: number;
}

const isPageReport = (data: unknown): data is PageReport =>
  typeof data === 'object' && data !== null && 'type' in data && data.type === 'velmor-page';

/** A page without an origin proves itself by the key in its address, which no later page knows. */
interface KeyedMessage {
  key: string;
  text: string;
}

const isKeyedMessage = (data: unknown): data is KeyedMessage =>
  typeof data === 'object' && data !== null && 'key' in data && 'text' in data;

const newKey = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

const NO_PAGE = 'about:blank';
const DEFAULT_WHITELIST = ['http://*', 'https://*'];

/** The page in the frame, or null when it is of another origin. */
function lookInto(frame: HTMLIFrameElement): Window | null {
  try {
    return frame.contentWindow?.location.href ? frame.contentWindow : null;
  } catch {
    return null;
  }
}

/** The name under which pages find the app on a phone, too. */
function openBridge(page: object, receive: (message: string) => void): void {
  const bridge = { postMessage: (data: unknown) => receive(String(data)) };
  Object.assign(page, { ReactNativeWebView: bridge });
}

function runIn(page: Window, script: string): void {
  const element = page.document.createElement('script');
  // On a phone the page's content policy doesn't hold for the app's scripts either.
  element.nonce = page.document.querySelector<HTMLScriptElement>('script[nonce]')?.nonce ?? '';
  element.textContent = script;
  page.document.body.append(element);
}

/**
 * A frame. A browser asks nobody before a frame moves on, so an address that the app refuses has
 * been fetched by the time it is refused; the frame is emptied then, and nothing of it is seen.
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
  /** The addresses behind the shown one, which comes last. */
  const pages = useRef<string[]>([]);
  const refused = useRef<string | null>(null);
  /** The first address may lead on to another one, which isn't a step that could be taken back. */
  const isStarting = useRef(false);
  const uri = 'uri' in source ? source.uri : null;
  const [key] = useState(newKey);

  const withKey = (url: string) =>
    sandboxed && onMessage && url === uri ? `${url.split('#')[0]}#${key}` : url;
  // Also loads again when the address is the same.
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

  /** Called more than once for one page, by its report and by its load. Answers whether it stays. */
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
    // The frame stays the same when its page moves on to another site.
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
    // A frame loads an empty page before it has an address.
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
        // The page may do its work, but never lead the app itself elsewhere.
        sandbox={`allow-scripts allow-forms allow-popups ${sandboxed ? 'allow-popups-to-escape-sandbox' : 'allow-same-origin'}`}
        // A sign-on page puts the caret into its first field.
        allow="focus-without-user-activation"
        style={{ border: 'none', width: '100%', height: '100%', flex: 1 }}
      />
    </View>
  );
}
