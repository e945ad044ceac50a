import { Icon, type IconProps } from '../icons/Icon';
import { Box, type BoxProps } from '../primitives/Box';
import { StyleCache } from '../styling/StyleCache';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { getPictureExposure } from './getPictureExposure';
import { getVariantColors, type IconContainedVariant } from './getVariantColors';

export interface IconContainedProps extends Omit<BoxProps, 'children' | 'color'> {
  name: IconProps['name'];
  variant?: IconContainedVariant | undefined;
  /** The icon's colour; categories and tags ignore it. */
  color?: ColorName | undefined;
  containerColor?: ColorName | undefined;
  /** The container's diameter in px. */
  size?: number | undefined;
}

const ICON_SHARE = 0.6666;

const colors = new StyleCache<ReturnType<typeof getVariantColors>>();

/** An icon on a round ground. */
export function IconContained({
  name,
  variant = 'standardIcon',
  color = 'qz-color-icon-default',
  containerColor = 'qz-color-fill-iconContainer',
  size = 36,
  accessibilityLabel,
  ...box
}: IconContainedProps) {
  const theme = useTheme();
  const drawn = colors.get(theme, `${variant} ${color} ${containerColor}`, () =>
    getVariantColors(theme, variant, color, containerColor),
  );
  return (
    <Box
      width={size}
      height={size}
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={drawn.containerColor}
      alignItems="center"
      justifyContent="center"
      {...getPictureExposure(accessibilityLabel)}
      {...box}
    >
      <Icon name={name} color={drawn.iconColor} size={Math.round(size * ICON_SHARE)} />
    </Box>
  );
}
