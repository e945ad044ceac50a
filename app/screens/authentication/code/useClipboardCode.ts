import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { clipboard } from '~/platform/clipboard/clipboard';

const INTERVAL_MS = 250;

/**
 * Reports a code that the user has copied, for example from the email. Reports each code only once.
 * Otherwise, a wrong code would replace the one that the user types.
 */
export function useClipboardCode(onCode: (code: string) => void): void {
  const report = useEffectEvent(onCode);
  const seen = useRef('');
  // Stops reading the clipboard on the next screens, where the user may copy a password. This
  // screen stays mounted behind them.
  const isShown = useIsFocused();
  useEffect(() => {
    // Does not read the clipboard in a browser, which would ask the user for permission each time.
    if (Platform.OS === 'web' || !isShown) return undefined;
    const look = async () => {
      const text = (await clipboard.getString().catch(() => '')).trim();
      // While the notification shade is open, Android returns an empty text, although the clipboard
      // has not changed.
      if (!text || text === seen.current) return;
      seen.current = text;
      if (/^\d{6}$/.test(text)) report(text);
    };
    const timer = setInterval(() => void look(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isShown]);
}
