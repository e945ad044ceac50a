/*
 * Draws an icon from a name or from the properties of `Icon` or `IconContained`.
 */
import { Icon, type IconProps } from '../icons/Icon';
import { IconContained, type IconContainedProps } from '../image/IconContained';
import type { RowIcon } from './contentRowTypes';

interface Props {
  icon?: RowIcon;
  mr?: number | undefined;
  ml?: number | undefined;
}

/**
 * Checks for the key, not its value, so even `variant: undefined` selects `IconContained`.
 */
const isContained = (icon: IconProps | IconContainedProps): icon is IconContainedProps =>
  'containerColor' in icon || 'variant' in icon;

export function IconNode({ icon, mr, ml }: Props) {
  if (!icon) return null;
  if (typeof icon === 'string') return <Icon name={icon} mr={mr} ml={ml} />;
  // `size` follows the spread and overrides the caller's size.
  if (isContained(icon)) return <IconContained {...icon} size={36} mr={mr} ml={ml} />;
  return <Icon {...icon} mr={mr} ml={ml} />;
}
