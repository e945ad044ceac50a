import { type ReactNode, useState } from 'react';
import { createSwipeRowManager } from './createSwipeRowManager';
import { SwipeRowManagerContext } from './SwipeRowManagerContext';

/** Knows the one open row of the app. Its record is never drawn, so no change of it redraws. */
export function SwipeRowManagerProvider({ children }: { children: ReactNode }) {
  const [manager] = useState(createSwipeRowManager);
  return <SwipeRowManagerContext value={manager}>{children}</SwipeRowManagerContext>;
}
