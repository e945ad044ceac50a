import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** The listener that came last is asked first, so this one wins over the frame's. */
export function useBlockSystemBack(isBlocked: boolean): void {
  useEffect(() => {
    if (!isBlocked) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isBlocked]);
}
