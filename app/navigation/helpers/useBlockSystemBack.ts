import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

const block = () => BackHandler.addEventListener('hardwareBackPress', () => true);

/**
 * Disables Android's back button. Android calls the newest listener first, so this hook's listener
 * overrides that of the screen's frame.
 */
export function useBlockSystemBack(isBlocked: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isBlocked) return undefined;
    let subscription = block();
    // When the screen regains focus, the surrounding page adds its own listener again. This hook
    // does the same, because Android calls the newest listener first.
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
