import { createContext } from 'react';
import type { Animated } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** Each is 1 outside the bulk edit of transactions and 0 in it. */
export interface BulkEditAnimations {
  bulkEditTransition: SharedValue<number>;
  bulkEditMenuTransition: SharedValue<number>;
  bulkEditTabTransition: SharedValue<number>;
  /** On the script thread, for colours that can't be animated elsewhere. */
  bulkEditHeaderTransition: Animated.Value;
}

export const BulkEditAnimationContext = createContext<BulkEditAnimations | null>(null);
