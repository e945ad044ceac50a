import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

const block = () => BackHandler.addEventListener('hardwareBackPress', () => true);

/**
 * Disables Android's back button. Android calls the newest listener first, so this hook's listener
 * overrides the one that closes the screen.
 */
export function useBlockSystemBack(isBlocked: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isBlocked) return undefined;
    let subscription = block();
    // Adds the listener again, so that it stays the newest. `useAndroidBackButtonNavigation` adds
    // another one each time that the screen gets focus.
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
