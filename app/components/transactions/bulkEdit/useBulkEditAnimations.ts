import { use } from 'react';
import { BulkEditAnimationContext, type BulkEditAnimations } from './BulkEditAnimationContext';

/**
 * Returns the animated values of bulk edit mode. Unlike `useBulkEdit`, this hook does not render
 * the component again when the selection changes.
 */
export function useBulkEditAnimations(): BulkEditAnimations {
  const animations = use(BulkEditAnimationContext);
  if (!animations) throw new Error('useBulkEdit must be used within an BulkEditAnimationContext');
  return animations;
}
