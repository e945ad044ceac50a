import type { ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icons/Icon';
import { Box, type BoxProps } from '../primitives/Box';
import { StyleCache } from '../styling/StyleCache';
import type { Theme } from '../theme/Theme';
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

interface Look {
  iconColor: ColorName;
  ground: ViewStyle;
}

const looks = new StyleCache<Look>();

function getLook(
  theme: Theme,
  variant: IconContainedVariant,
  color: ColorName,
  containerColor: ColorName,
): Look {
  const { iconColor, containerColor: ground } = getVariantColors(
    theme,
    variant,
    color,
    containerColor,
  );
  return { iconColor, ground: { backgroundColor: theme.color(ground) } };
}

/** An icon on a round ground. */
export function IconContained({
  name,
  variant = 'standardIcon',
  color = 'qz-color-icon-default',
  containerColor = 'qz-color-fill-iconContainer',
  size = 36,
  accessibilityLabel,
  style,
  ...box
}: IconContainedProps) {
  const theme = useTheme();
  const { iconColor, ground } = looks.get(theme, `${variant} ${color} ${containerColor}`, () =>
    getLook(theme, variant, color, containerColor),
  );
  return (
    <Box
      width={size}
      height={size}
      borderRadius="qz-dimension-border-radius-round"
      alignItems="center"
      justifyContent="center"
      {...getPictureExposure(accessibilityLabel)}
      {...box}
      // Every category has a colour of its own. As a property each would become a rule of the page's
      // style sheet when it first scrolls into sight, and browsers go through all of them again.
      style={[ground, style]}
    >
      <Icon name={name} color={iconColor} size={Math.round(size * ICON_SHARE)} />
    </Box>
  );
}
