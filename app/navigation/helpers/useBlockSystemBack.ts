import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

const block = () => BackHandler.addEventListener('hardwareBackPress', () => true);

/** The listener that came last is asked first, so this one wins over the frame's. */
export function useBlockSystemBack(isBlocked: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isBlocked) return undefined;
    let subscription = block();
    // The frame listens anew when the alert or sheet that started the request has gone.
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
