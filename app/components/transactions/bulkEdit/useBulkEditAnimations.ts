import { use } from 'react';
import { BulkEditAnimationContext, type BulkEditAnimations } from './BulkEditAnimationContext';

/** Moves with the mode without listening to the selection. */
export function useBulkEditAnimations(): BulkEditAnimations {
  const animations = use(BulkEditAnimationContext);
  if (!animations) throw new Error('useBulkEdit must be used within an BulkEditAnimationContext');
  return animations;
}
