import { use } from 'react';
import { BulkEditAnimationContext, type BulkEditAnimations } from './BulkEditAnimationContext';

/**
 * Returns the animated values of bulk edit mode. The component does not render again when the
 * selection changes.
 */
export function useBulkEditAnimations(): BulkEditAnimations {
  const animations = use(BulkEditAnimationContext);
  if (!animations) throw new Error('useBulkEdit must be used within an BulkEditAnimationContext');
  return animations;
}
