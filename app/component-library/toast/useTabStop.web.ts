import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';

/**
 * A toast stands at the end of the page, and would be gone before the Tab key had led there: the
 * key's next press goes to its buttons, and on from them to where the user was.
 */
export function useTabStop(isVisible: boolean): ((view: HostInstance | null) => void) | undefined {
  const [toast, setToast] = useState<HostInstance | null>(null);

  useEffect(() => {
    const element = toast as unknown as HTMLElement | null;
    if (!isVisible || !element) return undefined;
    let origin: Element | null = null;
    const goBack = () => {
      // Where nothing had the focus, or what had it is gone, the page has it again.
      (document.activeElement as HTMLElement).blur();
      (origin as HTMLElement).focus({ preventScroll: true });
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Tab' || event.defaultPrevented) return;
      const buttons = [...element.querySelectorAll<HTMLElement>('button, [tabindex="0"]')];
      const focused = document.activeElement;
      if (element.contains(focused)) {
        if (!origin || focused !== buttons.at(event.shiftKey ? 0 : -1)) return;
        goBack();
      } else {
        if (origin || event.shiftKey || !buttons[0]) return;
        origin = focused;
        buttons[0].focus();
      }
      event.preventDefault();
    };
    // On its way down: text boxes let no key come up again.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      if (origin && element.contains(document.activeElement)) goBack();
    };
  }, [isVisible, toast]);

  return setToast;
}
