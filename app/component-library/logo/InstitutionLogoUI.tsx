/*
 * Chooses between a bank's picture and an icon, and frames the result in a `LogoDisc`. The same
 * icon serves as the final content without a URL and as the placeholder while a picture loads.
 */
import { Icon } from '../icons/Icon';
import { meetsContrastRatio } from '../resolvers/meetsContrastRatio';
import { useTheme } from '../theme/useTheme';
import type { AnyColor } from '../tokens/ColorName';
import { LogoDisc, type LogoDiscProps } from './LogoDisc';
import { LogoPicture } from './LogoPicture';

/**
 * The icon's share of the diameter: a disc of 32 px gets an icon of 20 px.
 */
const ICON_SHARE = 0.625;

export interface InstitutionLogoUIProps extends LogoDiscProps {
  logoURL?: string | null | undefined;
  institutionColor?: AnyColor | null | undefined;
  isInactive?: boolean | undefined;
}

/** A bank's logo, or the icon of a bank building if there is no logo. */
export function InstitutionLogoUI({
  logoURL,
  institutionColor,
  size = 32,
  isInactive = false,
  hasBorder = false,
  ...disc
}: InstitutionLogoUIProps) {
  const theme = useTheme();
  // The inactive state outranks the bank's own color. `||` also replaces an empty string with the
  // default color.
  const fill = theme.color(
    isInactive ? 'qz-color-fill-disabled' : institutionColor || 'qz-color-fill-bold',
  );
  const isInverseLegible = meetsContrastRatio('qz-color-icon-inverse', fill, theme);
  const iconColor = isInverseLegible ? 'qz-color-icon-inverse' : 'qz-color-icon-default';
  const icon = (
    <Icon
      name="accountBalance"
      size={size * ICON_SHARE}
      color={isInactive ? 'qz-color-icon-alwaysLight' : iconColor}
    />
  );
  // With a URL, the disc stays transparent, because `LogoPicture` paints `fill` behind the
  // placeholder itself. A border takes 1 px off the picture, so 32 becomes 31.
  return (
    <LogoDisc
      size={size}
      hasBorder={hasBorder}
      backgroundColor={logoURL ? 'transparent' : fill}
      {...disc}
    >
      {logoURL ? (
        <LogoPicture
          key={logoURL}
          uri={logoURL}
          size={hasBorder ? size - 1 : size}
          isGrayscale={isInactive}
          color={fill}
          placeholder={icon}
        />
      ) : (
        icon
      )}
    </LogoDisc>
  );
}
