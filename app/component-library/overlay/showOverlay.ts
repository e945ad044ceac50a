import type { ReactNode } from 'react';
import { overlayStore } from './overlayStore';

export interface OverlayHandle {
  update: (element: ReactNode) => void;
  /** Removes the element immediately. Further calls do nothing. */
  remove: () => void;
}

/** Shows an element above every screen, in the `OverlayHost` that is in front at this moment. */
export function showOverlay(element: ReactNode): OverlayHandle {
  const id = overlayStore.add(element);
  return {
    update: (next) => overlayStore.update(id, next),
    remove: () => overlayStore.remove(id),
  };
}
