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
 * Ignores any header that is not a `CardSectionHeader`. Another header could contain a button,
 * which must not be inside a card that is itself a button.
 */
export function SectionHeaderNode({ sectionHeader, config, renderItem }: Props) {
  if (!isValidElement(sectionHeader) || sectionHeader.type !== CardSectionHeader) return null;
  return <ConfigContext value={config}>{renderItem(sectionHeader)}</ConfigContext>;
}
