import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { BackHandler } from 'react-native';

/**
 * Replaces what Android's back button does. Place it around the screen's frame to override the
 * frame's own listener. Outer components add their listeners last, and Android calls the last one
 * first.
 */
export function SystemBack({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onPress();
        return true;
      });
      return () => subscription.remove();
    }, [onPress]),
  );
  return children;
}
