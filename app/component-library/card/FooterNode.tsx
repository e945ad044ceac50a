/*
 * Draws a card's footer: in a `base` card, a `CardFooter` gets the card's variant, while other
 * configs return the footer without calling `renderItem`.
 */
import type { ReactNode } from 'react';
import { CardFooter } from './CardFooter';
import type { SlotContext } from './cardSlotTypes';
import type { CardConfig } from './ConfigContext';
import { renderWithVariant } from './renderWithVariant';

interface Props extends SlotContext {
  footer?: ReactNode;
  config: CardConfig;
}

export const FooterNode = ({ footer, config, ...context }: Props) =>
  config === 'base' ? renderWithVariant(CardFooter, footer, context) : footer || null;
