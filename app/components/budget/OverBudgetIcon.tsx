import { Box, type ColorName, Icon, type IconName } from '~/component-library';

/** In px. */
const SIZES = {
  small: { badge: 16, icon: 11, border: 2 },
  medium: { badge: 20, icon: 14, border: 2 },
  large: { badge: 24, icon: 16, border: 2 },
  xLarge: { badge: 36, icon: 24, border: 4 },
} as const;

interface Props {
  size?: keyof typeof SIZES | undefined;
  color: ColorName;
  icon?: IconName | undefined;
  /** The position within the parent, in px. */
  top?: number | undefined;
  right?: number | undefined;
  bottom?: number | undefined;
  left?: number | undefined;
}

/**
 * A badge at the corner of a progress ring or bar, such as an exclamation mark if a budget is
 * exceeded.
 */
export function OverBudgetIcon({
  size = 'small',
  color,
  icon = 'priorityHigh',
  ...position
}: Props) {
  const { badge, icon: iconSize, border } = SIZES[size];
  return (
    <Box
      position="absolute"
      {...position}
      zIndex={4}
      width={badge}
      height={badge}
      alignItems="center"
      justifyContent="center"
      b={border}
      borderColor="qz-component-badge-border"
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={color}
    >
      <Icon name={icon} size={iconSize} color="qz-color-icon-alwaysLight" />
    </Box>
  );
}
