import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

interface Options {
  skipAndroid?: boolean | undefined;
}

/**
 * Returns the height of the status bar in px. With `skipAndroid`, returns 0 for callers that add
 * `StatusBar.currentHeight` themselves.
 */
export function useStatusBarHeight({ skipAndroid = false }: Options = {}): number {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return skipAndroid ? 0 : top;
}
