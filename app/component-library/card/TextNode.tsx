import type { ReactNode } from 'react';
import type { SlotContext } from './cardSlotTypes';
import { CardText } from './CardText';
import { drawOnVariant } from './drawOnVariant';

export const TextNode = ({ text, ...context }: SlotContext & { text?: ReactNode }) =>
  drawOnVariant(CardText, text, context);
