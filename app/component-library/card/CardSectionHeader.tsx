import { useContext } from 'react';
import { SectionHeader, type SectionHeaderProps } from '../section-header/SectionHeader';
import { ConfigContext } from './ConfigContext';

/**
 * The header inside a card. It can be pressed only if it has no `description` and the card itself
 * cannot be pressed.
 */
export function CardSectionHeader({ onPress, description, ...header }: SectionHeaderProps) {
  const config = useContext(ConfigContext);
  return config === 'base' && onPress && !description ? (
    <SectionHeader {...header} hasIcon onPress={onPress} />
  ) : (
    <SectionHeader {...header} description={description} />
  );
}
