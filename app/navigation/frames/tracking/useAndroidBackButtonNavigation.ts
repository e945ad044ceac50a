import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

export function useAndroidBackButtonNavigation(isDisabled: boolean): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (isDisabled) return true;
        // At the bottom of a stack the frame around it decides, and at last the platform, which
        // leaves the app. Going back from here would drop the whole flow, whatever that frame says.
        if (navigation.getState()?.index === 0 || !navigation.canGoBack()) return false;
        navigation.goBack();
        return true;
      });
      return () => subscription.remove();
    }, [isDisabled, navigation]),
  );
}
