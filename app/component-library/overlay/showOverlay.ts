import type { ReactNode } from 'react';
import { overlayStore } from './overlayStore';

export interface OverlayHandle {
  update: (element: ReactNode) => void;
  /** Removes the element immediately. Further calls do nothing. */
  remove: () => void;
}

/**
 * Shows an element in front of all screens. The `OverlayHost` that is in front at this moment
 * renders it.
 */
export function showOverlay(element: ReactNode): OverlayHandle {
  const id = overlayStore.add(element);
  return {
    update: (next) => overlayStore.update(id, next),
    remove: () => overlayStore.remove(id),
  };
}
