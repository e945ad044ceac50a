/*
 * Passes the card's variant to a `CardMedia` element; other media is returned unchanged, and falsy
 * media becomes null.
 */
import type { ReactNode } from 'react';
import { CardMedia } from './CardMedia';
import type { SlotContext } from './cardSlotTypes';
import { renderWithVariant } from './renderWithVariant';

export const MediaNode = ({ media, ...context }: SlotContext & { media?: ReactNode }) =>
  renderWithVariant(CardMedia, media, context);
