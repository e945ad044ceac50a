import { isValidElement, type ReactNode } from 'react';
import { CardSectionHeader } from './CardSectionHeader';
import type { RenderItem } from './cardSlotTypes';
import { type CardConfig, ConfigContext } from './ConfigContext';

interface Props {
  sectionHeader?: ReactNode;
  config: CardConfig;
  renderItem: RenderItem;
}

/**
 * Renders only a `CardSectionHeader`. Another header could be a button inside a card that is a
 * button itself.
 */
export function SectionHeaderNode({ sectionHeader, config, renderItem }: Props) {
  if (!isValidElement(sectionHeader) || sectionHeader.type !== CardSectionHeader) return null;
  return <ConfigContext value={config}>{renderItem(sectionHeader)}</ConfigContext>;
}
