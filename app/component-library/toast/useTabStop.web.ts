import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';

/**
 * Lets the Tab key go to a toast's buttons first, because the toast disappears after a few seconds.
 * After the last button, the focus returns to the element that had it before.
 */
export function useTabStop(isVisible: boolean): ((view: HostInstance | null) => void) | undefined {
  const [toast, setToast] = useState<HostInstance | null>(null);

  useEffect(() => {
    const element = toast as unknown as HTMLElement | null;
    if (!isVisible || !element) return undefined;
    let origin: Element | null = null;
    const goBack = () => {
      // Calls `blur()` first, because `focus()` has no effect if `origin` is the page itself or has
      // been removed. The toast would then keep the focus.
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
    // Listens in the capture phase, because text fields stop key events from bubbling up.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      if (origin && element.contains(document.activeElement)) goBack();
    };
  }, [isVisible, toast]);

  return setToast;
}
