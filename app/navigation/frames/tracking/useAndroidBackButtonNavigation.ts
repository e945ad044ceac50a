import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

export function useAndroidBackButtonNavigation(isDisabled: boolean): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (isDisabled) return true;
        // On the first screen of a stack, the listener of the surrounding frame decides, or else
        // Android, which leaves the app. `goBack` would close the whole flow without asking that
        // frame.
        if (navigation.getState()?.index === 0 || !navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      });
      return () => subscription.remove();
    }, [isDisabled, navigation]),
  );
}
