import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { isSameOrigin } from './isSameOrigin';
import type { IsolatedWebViewProps } from './types';

/**
 * A loaded page that sends no message within this time counts as failed, because a frame reports no
 * errors.
 */
const SILENCE_MS = 5000;

const addressIn = (data: unknown): string | null =>
  typeof data === 'object' &&
  data !== null &&
  'type' in data &&
  data.type === 'velmor-bridge' &&
  'url' in data
    ? String(data.url)
    : null;

/**
 * Shows a site in a frame without an origin, so that the site can't read what the app stores.
 * Messages from the frame have no origin either, so the site identifies itself with the secret key
 * in its address.
 */
export function IsolatedWebView({
  ref,
  title,
  uri,
  script,
  onMessage,
  onShouldStartLoadWithRequest,
  onLoad,
  onError,
}: IsolatedWebViewProps) {
  const [key] = useState(() => `#${randomUUID()}`);
  const [visit, setVisit] = useState({ url: uri, number: 0 });
  const frame = useRef<HTMLIFrameElement>(null);
  const channel = useRef<MessagePort>(null);
  /**
   * For each visit, the number of loaded pages that have not sent a message to the app yet. The
   * index is `visit.number`.
   */
  const silent = useRef<number[]>([]);
  const count = (change: number) =>
    (silent.current[visit.number] = (silent.current[visit.number] ?? 0) + change);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (text) => channel.current?.postMessage(text),
  }));

  const hear = useEffectEvent(({ data }: MessageEvent<unknown>) => {
    if (typeof data === 'string') onMessage(data);
  });
  const greet = useEffectEvent(({ source, data, ports: [port] }: MessageEvent<unknown>) => {
    const url = addressIn(data);
    if (!frame.current || source !== frame.current.contentWindow || !url || !port) return;
    if (!isSameOrigin(url, uri) || onShouldStartLoadWithRequest?.({ url }) === false) {
      return onError({ code: 0, description: 'Left the site', url });
    }
    count(-1);
    if (!url.endsWith(key)) {
      // A page without the key may belong to another site that reports a false address. Loads the
      // reported address again, this time with the key.
      return setVisit(({ number }) => ({ url: url.split('#')[0]!, number: number + 1 }));
    }
    channel.current = port;
    port.onmessage = (event) => hear(event);
    port.postMessage(script);
    onLoad?.();
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => greet(event);
    window.addEventListener('message', listener);
    return () => {
      window.removeEventListener('message', listener);
      clearTimeout(silence.current);
      channel.current?.close();
    };
  }, []);

  function expectGreeting() {
    count(1);
    clearTimeout(silence.current);
    silence.current = setTimeout(() => {
      if (count(0) > 0) onError({ code: 0, description: 'The page didn’t answer', url: uri });
    }, SILENCE_MS);
  }

  return (
    <iframe
      key={visit.number}
      ref={frame}
      title={title}
      src={visit.url + key}
      sandbox="allow-scripts allow-forms"
      referrerPolicy="no-referrer"
      onLoad={expectGreeting}
      style={{ border: 'none', width: '100%', flex: 1 }}
    />
  );
}
