import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { clipboard } from '~/platform/clipboard/clipboard';

const INTERVAL_MS = 250;

/**
 * Reports a code that the user has copied, for example from the email. Reports each code only once,
 * so that a wrong code does not replace the digits that the user types.
 */
export function useClipboardCode(onCode: (code: string) => void): void {
  const report = useEffectEvent(onCode);
  const seen = useRef('');
  // Reads the clipboard only while this screen is in front, because the user may copy a password on
  // a later screen.
  const isShown = useIsFocused();
  useEffect(() => {
    // Does not read the clipboard in a browser, which would ask the user for permission each time.
    if (Platform.OS === 'web' || !isShown) return undefined;
    const look = async () => {
      const text = (await clipboard.getString().catch(() => '')).trim();
      // Ignores empty text, because Android returns it while the notification shade is open, even
      // if the clipboard contains a code.
      if (!text || text === seen.current) return;
      seen.current = text;
      if (/^\d{6}$/.test(text)) report(text);
    };
    const timer = setInterval(() => void look(), INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isShown]);
}
