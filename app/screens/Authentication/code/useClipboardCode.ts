import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { clipboard } from '~/platform/clipboard/clipboard';

const INTERVAL_MS = 250;

/**
 * Hands over a code that the user has copied from the e-mail, each one once: a code that turned out
 * wrong must not come back while the right one is typed.
 */
export function useClipboardCode(onCode: (code: string) => void): void {
  const report = useEffectEvent(onCode);
  useEffect(() => {
    // A browser would ask for permission at every look.
    if (Platform.OS === 'web') return undefined;
    let seen = '';
    const look = async () => {
      const text = (await clipboard.getString().catch(() => '')).trim();
      if (text === seen) return;
      seen = text;
      if (/^\d{6}$/.test(text)) report(text);
    };
    const timer = setInterval(() => void look(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, []);
}
