import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface Options {
  /**
   * If true, Escape in a text field leaves only the field. Otherwise, a single press closes the
   * modal, and the text in a long form is lost.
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
