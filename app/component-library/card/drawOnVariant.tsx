import { type ComponentType, isValidElement, type ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { VariantContext } from './VariantContext';

/** Tells the card's own part which variant it stands on; anything else is drawn as it is. */
export function drawOnVariant<Props>(
  Part: ComponentType<Props>,
  item: ReactNode,
  { variant, renderItem }: SlotContext,
): ReactNode {
  if (!isValidElement(item) || item.type !== Part) return item || null;
  return <VariantContext value={variant}>{renderItem(item)}</VariantContext>;
}
