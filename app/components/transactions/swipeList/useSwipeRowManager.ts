/*
 * Reads the shared row manager from context and throws without a provider, so callers need no null
 * check.
 */
import { use } from 'react';
import { type SwipeRowManager, SwipeRowManagerContext } from './SwipeRowManagerContext';

export function useSwipeRowManager(): SwipeRowManager {
  const manager = use(SwipeRowManagerContext);
  if (!manager) {
    throw new Error('useSwipeRowManager must be used within a SwipeRowManagerProvider');
  }
  return manager;
}
