/*
 * Tells a component whether the app is in front, and renders it again when that changes.
 */
import { useState } from 'react';
import { useAppStateListener } from './useAppStateListener';

export function useIsAppActive(): boolean {
  // Assumes an active app until the first change event arrives.
  const [isActive, setIsActive] = useState(true);
  useAppStateListener((state) => setIsActive(state === 'active'));
  return isActive;
}
