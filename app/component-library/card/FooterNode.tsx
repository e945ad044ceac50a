import type { ReactNode } from 'react';
import { CardFooter } from './CardFooter';
import type { SlotContext } from './cardSlotTypes';
import type { CardConfig } from './ConfigContext';
import { drawOnVariant } from './drawOnVariant';

interface Props extends SlotContext {
  footer?: ReactNode;
  config: CardConfig;
}

export const FooterNode = ({ footer, config, ...context }: Props) =>
  config === 'base' ? drawOnVariant(CardFooter, footer, context) : footer || null;
