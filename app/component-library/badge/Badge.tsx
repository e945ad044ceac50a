import { Icon, type IconProps } from '../icons/Icon';
import { Box, type BoxProps } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';

const badgeConfig = {
  primary: {
    mark: 'qz-color-fill-brand',
    icon: 'qz-color-icon-default',
    text: 'qz-color-text-alwaysLight',
  },
  primaryOnDark: {
    mark: 'qz-color-fill-alwaysLight',
    icon: 'qz-color-icon-alwaysLight',
    text: 'qz-color-text-brand',
  },
} as const;

export const BadgeMetricsConfig = {
  defaults: ['variant', 'showBadge', 'position'],
  variant: 'primary',
  showBadge: true,
  position: 'right',
} as const;

export interface BadgeProps extends Omit<BoxProps, 'children' | 'position'> {
  iconProps: IconProps;
  /** The text in the round mark at the icon's corner, usually a number. */
  label?: string | undefined;
  showBadge?: boolean | undefined;
  variant?: keyof typeof badgeConfig | undefined;
  position?: 'left' | 'right' | undefined;
  /** The height and minimum width of the mark, in px. */
  markSize?: number | undefined;
  /** The offset of the mark from the icon's corner, in px. Negative values move it outward. */
  customPosition?: { xAxis?: number; yAxis?: number } | undefined;
}

const MARK_SIZE = 24;
// Limits how much the user's text size enlarges the label, because two digits must fit in the mark.
const MAX_SCALE = 1.25;

/** An icon with a small round mark at its corner. */
export function Badge({
  iconProps,
  label,
  showBadge = true,
  variant = 'primary',
  position = 'right',
  markSize = MARK_SIZE,
  customPosition: { xAxis = -12, yAxis = -11 } = {},
  ...box
}: BadgeProps) {
  const colors = badgeConfig[variant];
  return (
    <Box position="relative" {...box}>
      <Icon color={colors.icon} {...iconProps} />
      {showBadge && (
        <Row
          position="absolute"
          top={yAxis}
          {...{ [position]: xAxis }}
          minWidth={markSize}
          height={markSize}
          ph={0.25}
          alignItems="center"
          justifyContent="center"
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={colors.mark}
        >
          <Text.CaptionRegular color={colors.text} maxFontSizeMultiplier={MAX_SCALE}>
            {label}
          </Text.CaptionRegular>
        </Row>
      )}
    </Box>
  );
}
