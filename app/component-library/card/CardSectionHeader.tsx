import { useContext } from 'react';
import { SectionHeader, type SectionHeaderProps } from '../section-header/SectionHeader';
import { ConfigContext } from './ConfigContext';

/**
 * The header inside a card. Ignores `onPress` if the whole card can be pressed, or if a
 * `description` takes the place of the info icon.
 */
export function CardSectionHeader({ onPress, description, ...header }: SectionHeaderProps) {
  const config = useContext(ConfigContext);
  return config === 'base' && onPress && !description ? (
    <SectionHeader {...header} hasIcon onPress={onPress} />
  ) : (
    <SectionHeader {...header} description={description} />
  );
}
