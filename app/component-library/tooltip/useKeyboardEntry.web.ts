import { useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useLatest } from '~/utilities/react/useLatest';
import { runAfterPress } from '../input/runAfterPress';

/**
 * Moves the focus into a tooltip when it opens, because the Tab key would otherwise reach the
 * tooltip last. The focus returns when the tooltip closes, for example with the Escape key.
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
      // Keeps the tooltip open while another screen covers it, because Escape is meant for that
      // screen.
      if (event.key !== 'Escape' || element.closest('[inert]')) return;
      event.stopPropagation();
      latest.current.close();
    };
    element.setAttribute('tabindex', '-1');
    element.style.setProperty('outline', 'none');
    // Moves the focus only after the press has ended. Otherwise, the pressed button would lose the
    // focus and treat a long press as a short one.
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
