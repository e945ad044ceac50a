import { useCallback } from 'react';
import { type HostInstance, Platform } from 'react-native';

/** What had the focus in a view when that was covered. */
const left = new WeakMap<HTMLElement, HTMLElement>();

function setInert(view: HTMLElement, isInert: boolean): void {
  if (view.inert === isInert) return;
  const { activeElement, body } = view.ownerDocument;
  if (isInert && view.contains(activeElement)) left.set(view, activeElement as HTMLElement);
  view.inert = isInert;
  if (isInert) return;
  // Otherwise the Tab key would begin anew at the top of the page.
  if (activeElement === body) left.get(view)?.focus({ preventScroll: true });
  left.delete(view);
}

/**
 * For views that are out of sight or covered. In the browser, what is only hidden from screen
 * readers can still be reached with the Tab key, which scrolls it into view.
 */
export const useInertRef = (isInert: boolean) =>
  useCallback(
    (view: HostInstance | null) => {
      if (Platform.OS === 'web' && view) setInert(view as unknown as HTMLElement, isInert);
    },
    [isInert],
  );
