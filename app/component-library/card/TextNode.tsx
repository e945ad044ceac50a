/*
 * Passes the card's variant to a `CardText` element and returns any other text content unchanged.
 */
import type { ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { CardText } from './CardText';
import { renderWithVariant } from './renderWithVariant';

export const TextNode = ({ text, ...context }: SlotContext & { text?: ReactNode }) =>
  renderWithVariant(CardText, text, context);
