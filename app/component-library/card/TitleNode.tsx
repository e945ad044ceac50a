import type { ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { CardTitle } from './CardTitle';
import { drawOnVariant } from './drawOnVariant';

export function TitleNode({ title, ...context }: SlotContext & { title?: ReactNode }) {
  return title && typeof title === 'string' ? (
    <CardTitle title={title} variant={context.variant} />
  ) : (
    drawOnVariant(CardTitle, title, context)
  );
}
