import { createContext } from 'react';
import type { Animated } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/**
 * The animated values of bulk edit mode, in which the user edits several transactions at once. Each
 * is 0 in this mode, and 1 outside it.
 */
export interface BulkEditAnimations {
  bulkEditTransition: SharedValue<number>;
  bulkEditMenuTransition: SharedValue<number>;
  bulkEditTabTransition: SharedValue<number>;
  /** Runs on the JavaScript thread, for colors that cannot be animated on the UI thread. */
  bulkEditHeaderTransition: Animated.Value;
}

export const BulkEditAnimationContext = createContext<BulkEditAnimations | null>(null);
