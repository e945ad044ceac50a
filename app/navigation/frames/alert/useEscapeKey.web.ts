import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface Options {
  /** For pages with long forms: the first press only puts the keyboard away, as on a phone. */
  leavesFieldFirst?: boolean;
}

/** Closes the modal in front. A tip or an action sheet above it keeps the key from the window. */
export function useEscapeKey(
  onRequestClose: () => void,
  { leavesFieldFirst = false }: Options = {},
): void {
  const navigation = use(NavigationContext);
  const onKeyUp = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    if (navigation && !navigation.isFocused()) return;
    event.preventDefault();
    const { target } = event;
    if (leavesFieldFirst && target instanceof HTMLElement && target.matches('input, textarea'))
      target.blur();
    else onRequestClose();
  });

  useEffect(() => {
    const listener = (event: KeyboardEvent) => onKeyUp(event);
    window.addEventListener('keyup', listener);
    return () => window.removeEventListener('keyup', listener);
  }, []);
}
