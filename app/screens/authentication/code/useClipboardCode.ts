import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { clipboard } from '~/platform/clipboard/clipboard';

const INTERVAL_MS = 250;

/**
 * Hands over a code that the user has copied from the e-mail, each one once: a code that turned out
 * wrong must not come back while the right one is typed.
 */
export function useClipboardCode(onCode: (code: string) => void): void {
  const report = useEffectEvent(onCode);
  const seen = useRef('');
  // The page stays mounted beneath the next ones, where the user may copy a password.
  const isShown = useIsFocused();
  useEffect(() => {
    // A browser would ask for permission at every look.
    if (Platform.OS === 'web' || !isShown) return undefined;
    const look = async () => {
      const text = (await clipboard.getString().catch(() => '')).trim();
      // Beneath the notification shade Android hands out nothing, which is no new text.
      if (!text || text === seen.current) return;
      seen.current = text;
      if (/^\d{6}$/.test(text)) report(text);
    };
    const timer = setInterval(() => void look(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isShown]);
}
