import { isValidElement, type ReactNode } from 'react';
import { CardSectionHeader } from './CardSectionHeader';
import type { RenderItem } from './cardSlotTypes';
import { type CardConfig, ConfigContext } from './ConfigContext';

interface Props {
  sectionHeader?: ReactNode;
  config: CardConfig;
  renderItem: RenderItem;
}

/** Draws nothing but the card's own header: others could be pressed on a card that is pressed. */
export function SectionHeaderNode({ sectionHeader, config, renderItem }: Props) {
  if (!isValidElement(sectionHeader) || sectionHeader.type !== CardSectionHeader) return null;
  return <ConfigContext value={config}>{renderItem(sectionHeader)}</ConfigContext>;
}
