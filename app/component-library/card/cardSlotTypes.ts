import type { ReactElement, ReactNode } from 'react';
import type { CardVariant } from './containerVariantConfig';

/** Returns what to display for a part of a card, such as its title. */
export type RenderItem = (item: ReactElement) => ReactNode;

export interface SlotContext {
  variant: CardVariant;
  renderItem: RenderItem;
}
