import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { toastStack } from './toastStack';

/**
 * Keeps toasts above an element at the bottom of a page while that page is in front. Returns the
 * element's `onLayout`.
 */
export function useToastFloor(): (event: LayoutChangeEvent) => void {
  const navigation = useContext(NavigationContext);
  const inset = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const floor = { height: height - inset };
    const enter = () => toastStack.addFloor(floor);
    const leave = () => toastStack.removeFloor(floor);
    if (navigation?.isFocused() ?? true) enter();
    const stops = [
      navigation?.addListener('focus', enter),
      navigation?.addListener('blur', leave),
      leave,
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, height, inset]);

  return ({ nativeEvent }) => setHeight(nativeEvent.layout.height);
}
