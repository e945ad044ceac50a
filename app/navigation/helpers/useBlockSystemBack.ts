import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

const block = () => BackHandler.addEventListener('hardwareBackPress', () => true);

/**
 * Disables Android's back button. The newest listener is called first, so this one overrides the
 * frame's.
 */
export function useBlockSystemBack(isBlocked: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isBlocked) return undefined;
    let subscription = block();
    // The frame adds its listener again when an alert or sheet above it has closed. This one has to
    // be newer.
    const stopWatching = navigation.addListener('focus', () => {
      subscription.remove();
      subscription = block();
    });
    return () => {
      stopWatching();
      subscription.remove();
    };
  }, [isBlocked, navigation]);
}
