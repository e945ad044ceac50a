import type { ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icons/Icon';
import { Box, type BoxProps } from '../primitives/Box';
import { StyleCache } from '../styling/StyleCache';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { getImageAccessibility } from './getImageAccessibility';
import { getVariantColors, type IconContainedVariant } from './getVariantColors';

export interface IconContainedProps extends Omit<BoxProps, 'children' | 'color'> {
  name: IconProps['name'];
  variant?: IconContainedVariant | undefined;
  /** The icon's color. Only the variant `standardIcon` uses it. */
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

/** An icon in a colored circle. */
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
      {...getImageAccessibility(accessibilityLabel)}
      {...box}
      // Sets the color in `style`. The property `backgroundColor` would add a CSS rule for each
      // color, and each new rule slows down the browser.
      style={[ground, style]}
    >
      <Icon name={name} color={iconColor} size={Math.round(size * ICON_SHARE)} />
    </Box>
  );
}
