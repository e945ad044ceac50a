import type { ReactElement, ReactNode } from 'react';
import type { CardVariant } from './containerVariantConfig';

/** The card's own way to draw one of its parts. */
export type RenderItem = (item: ReactElement) => ReactNode;

export interface SlotContext {
  variant: CardVariant;
  renderItem: RenderItem;
}
