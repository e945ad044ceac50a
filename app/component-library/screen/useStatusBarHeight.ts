import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

interface Options {
  skipAndroid?: boolean | undefined;
}

/** Returns the top inset of the window in px, or 0 with `skipAndroid`. */
export function useStatusBarHeight({ skipAndroid = false }: Options = {}): number {
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
  return skipAndroid ? 0 : top;
}
