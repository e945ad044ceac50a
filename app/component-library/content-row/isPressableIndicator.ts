import { isValidElement } from 'react';
import type { RowIndicator } from './contentRowTypes';

/**
 * Returns whether an indicator has its own `onPress`, in which case it must be outside the row's
 * touch area.
 */
export function isPressableIndicator(indicator: RowIndicator): boolean {
  if (!indicator || typeof indicator === 'string') return false;
  const holder = isValidElement<{ onPress?: unknown }>(indicator) ? indicator.props : indicator;
  return 'onPress' in holder && Boolean(holder.onPress);
}
