/*
 * Wraps a plain string in `CardTitle` with the card's variant as a prop; other titles go through
 * `renderWithVariant`, where an empty string becomes null.
 */
import type { ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { CardTitle } from './CardTitle';
import { renderWithVariant } from './renderWithVariant';

export function TitleNode({ title, ...context }: SlotContext & { title?: ReactNode }) {
  return title && typeof title === 'string' ? (
    <CardTitle title={title} variant={context.variant} />
  ) : (
    renderWithVariant(CardTitle, title, context)
  );
}
