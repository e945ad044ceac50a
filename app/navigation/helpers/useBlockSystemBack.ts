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
    // Adds the listener again when the screen regains the focus, because the page around the screen
    // does the same. Otherwise, the page's listener would be newer, and Android would call it
    // first.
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
