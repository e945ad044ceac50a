import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { BackHandler } from 'react-native';

/**
 * Replaces what Android's back button does on a screen. Place it around the screen's frame, so that
 * its listener is added after the frame's. Android calls the latest listener first.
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
