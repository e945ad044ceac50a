import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { runAfterPress } from '../input/runAfterPress';

/**
 * What opens above the page stands at its end, where nobody would find it with the Tab key: the
 * focus goes into it, the Escape key closes it, and the focus returns to where it was.
 */
export function useKeyboardEntry(
  isOpen: boolean,
  close: () => void,
): ((view: HostInstance | null) => void) | undefined {
  const [popover, setPopover] = useState<HostInstance | null>(null);
  const latest = useLatest({ close });

  useEffect(() => {
    const element = popover as unknown as HTMLElement | null;
    if (!isOpen || !element) return undefined;
    let origin: Element | null = null;
    let isClosed = false;
    const closeOnEscape = (event: KeyboardEvent) => {
      // What something else covers can't be reached, and keeps still.
      if (event.key !== 'Escape' || element.closest('[inert]')) return;
      event.stopPropagation();
      latest.current.close();
    };
    element.setAttribute('tabindex', '-1');
    element.style.setProperty('outline', 'none');
    // What loses the focus under a finger forgets how long it has been pressed: a long press would
    // end as a short one.
    runAfterPress(() => {
      if (isClosed) return;
      origin = document.activeElement;
      element.focus({ preventScroll: true });
    });
    document.addEventListener('keyup', closeOnEscape);
    return () => {
      isClosed = true;
      document.removeEventListener('keyup', closeOnEscape);
      const focused = document.activeElement;
      const isLost = focused === document.body || element.contains(focused);
      if (isLost && origin instanceof HTMLElement) origin.focus({ preventScroll: true });
    };
  }, [isOpen, popover, latest]);

  return setPopover;
}
