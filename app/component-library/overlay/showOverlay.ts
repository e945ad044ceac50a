import type { ReactNode } from 'react';
import { overlayStore } from './overlayStore';

export interface OverlayHandle {
  update: (element: ReactNode) => void;
  /** Takes the element away at once; calling it again does nothing. */
  remove: () => void;
}

/** Draws an element above every screen, in the host that is in front now. */
export function showOverlay(element: ReactNode): OverlayHandle {
  const id = overlayStore.add(element);
  return {
    update: (next) => overlayStore.update(id, next),
    remove: () => overlayStore.remove(id),
  };
}
