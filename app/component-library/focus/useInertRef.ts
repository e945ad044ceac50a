import { useCallback } from 'react';
import { type HostInstance, Platform } from 'react-native';

/** For each inert view, the element in it that had the focus before. */
const left = new WeakMap<HTMLElement, HTMLElement>();

function setInert(view: HTMLElement, isInert: boolean): void {
  if (view.inert === isInert) return;
  const { activeElement, body } = view.ownerDocument;
  if (isInert && view.contains(activeElement)) left.set(view, activeElement as HTMLElement);
  view.inert = isInert;
  if (isInert) return;
  // Restores the focus, so that the Tab key does not start again at the top of the page.
  if (activeElement === body) left.get(view)?.focus({ preventScroll: true });
  left.delete(view);
}

/**
 * Returns a ref for a view that may be covered or hidden. In a browser, the Tab key skips the
 * view's controls while `isInert` is true.
 */
export const useInertRef = (isInert: boolean) =>
  useCallback(
    (view: HostInstance | null) => {
      if (Platform.OS === 'web' && view) setInert(view as unknown as HTMLElement, isInert);
    },
    [isInert],
  );
