import { type ReactNode, useState } from 'react';
import { createSwipeRowManager } from './createSwipeRowManager';
import { SwipeRowManagerContext } from './SwipeRowManagerContext';

/** Keeps track of the open row, because only one row can be open in the whole app. */
export function SwipeRowManagerProvider({ children }: { children: ReactNode }) {
  const [manager] = useState(createSwipeRowManager);
  return <SwipeRowManagerContext value={manager}>{children}</SwipeRowManagerContext>;
}
