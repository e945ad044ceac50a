import { useContext } from 'react';
import { SectionHeader, type SectionHeaderProps } from '../section-header/SectionHeader';
import { ConfigContext } from './ConfigContext';

/**
 * The strip at the top of a card. It can be pressed only where the card itself can't, and where
 * no description takes the place of the icon that says so.
 */
export function CardSectionHeader({ onPress, description, ...header }: SectionHeaderProps) {
  const config = useContext(ConfigContext);
  return config === 'base' && onPress && !description ? (
    <SectionHeader {...header} hasIcon onPress={onPress} />
  ) : (
    <SectionHeader {...header} description={description} />
  );
}
