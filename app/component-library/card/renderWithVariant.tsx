import { type ComponentType, isValidElement, type ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { VariantContext } from './VariantContext';

/**
 * Passes the card's variant to `item` if it is a `Part`, such as `CardText`. Any other content is
 * rendered unchanged.
 */
export function renderWithVariant<Props>(
  Part: ComponentType<Props>,
  item: ReactNode,
  { variant, renderItem }: SlotContext,
): ReactNode {
  if (!isValidElement(item) || item.type !== Part) return item || null;
  return <VariantContext value={variant}>{renderItem(item)}</VariantContext>;
}
