import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface Options {
  /**
   * Whether Escape in a text field first only leaves the field. Otherwise, one press could close a
   * long form and lose its text.
   */
  leavesFieldFirst?: boolean;
}

/**
 * Closes the modal in front when the user presses Escape. A tooltip or an action sheet above the
 * modal handles the key itself.
 */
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
