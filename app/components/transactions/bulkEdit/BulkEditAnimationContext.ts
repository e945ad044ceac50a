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
  /** Controls the dark background at the top of the transactions tab. */
  bulkEditHeaderTransition: Animated.Value;
}

export const BulkEditAnimationContext = createContext<BulkEditAnimations | null>(null);
