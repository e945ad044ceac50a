import { createContext, use, type ReactNode } from 'react';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

const TransitionContext = createContext<SharedValue<number> | null>(null);

/** 1 while the tab bar is shown, 0 while the bulk edit of transactions has taken its place. */
export function useBulkEditTransition(): SharedValue<number> {
  const transition = use(TransitionContext);
  if (!transition) throw new Error('useBulkEditTransition needs a BulkEditAnimationProvider');
  return transition;
}

export function BulkEditAnimationProvider({ children }: { children: ReactNode }) {
  const transition = useSharedValue(1);
  return <TransitionContext value={transition}>{children}</TransitionContext>;
}
