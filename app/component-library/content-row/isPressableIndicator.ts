import { isValidElement } from 'react';
import type { RowIndicator } from './contentRowTypes';

/** Such an indicator must stay outside the row's own touch target. */
export function isPressableIndicator(indicator: RowIndicator): boolean {
  if (!indicator || typeof indicator === 'string') return false;
  const holder = isValidElement<{ onPress?: unknown }>(indicator) ? indicator.props : indicator;
  return 'onPress' in holder && Boolean(holder.onPress);
}
