import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

export function useAndroidBackButtonNavigation(isDisabled: boolean): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (isDisabled) return true;
        // On the first screen of a flow, lets the flow handle the back button. The flow may ask the
        // user before it closes, but `goBack` would close it at once.
        if (navigation.getState()?.index === 0 || !navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      });
      return () => subscription.remove();
    }, [isDisabled, navigation]),
  );
}
