import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Closes the modal in front. A tip or an action sheet above it keeps the key from the window. */
export function useEscapeKey(onRequestClose: () => void): void {
  const navigation = use(NavigationContext);
  const onKeyUp = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    if (navigation && !navigation.isFocused()) return;
    event.preventDefault();
    onRequestClose();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKeyUp(event);
    window.addEventListener('keyup', listener);
    return () => window.removeEventListener('keyup', listener);
  }, []);
}
