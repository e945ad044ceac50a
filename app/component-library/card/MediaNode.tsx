import type { ReactNode } from 'react';
import { CardMedia } from './CardMedia';
import type { SlotContext } from './cardSlotTypes';
import { drawOnVariant } from './drawOnVariant';

export const MediaNode = ({ media, ...context }: SlotContext & { media?: ReactNode }) =>
  drawOnVariant(CardMedia, media, context);
