/*
 * Renders one pressable action of the navigation bar. ScreenNavAction splits its properties
 * between the Pressable, which handles the press and accessibility, and the box inside it, which
 * takes the layout. Content then draws an icon with a badge, a plain icon or a label in the
 * variant's colors. A slot bypasses Content and the box.
 */
import { memo, type ReactNode } from 'react';
import { Badge } from '../badge/Badge';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { isExitIcon } from '../pressable/isExitIcon';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import type { LayoutProps } from '../styling/LayoutProps';
import { Text } from '../text/Text';
import {
  screenNavigationVariantConfig,
  type ScreenNavigationVariant,
} from './screenNavigationVariantConfig';

type PressProps = Pick<
  PressableProps,
  'onPress' | 'accessibilityLabel' | 'accessibilityHint' | 'hitSlop' | 'testID' | 'ref'
>;

export interface ScreenNavActionProps extends PressProps, LayoutProps {
  variant?: ScreenNavigationVariant | undefined;
  /** Shown instead of the label if both are set. */
  icon?: IconName | undefined;
  hasBadge?: boolean | undefined;
  badgeLabel?: string | number | undefined;
  label?: string | undefined;
  /** Replaces the icon, the badge and the label. */
  slot?: ReactNode;
}

function Content({
  variant = 'primary',
  icon,
  hasBadge = false,
  badgeLabel = '',
  label,
  isPressed,
}: ScreenNavActionProps & { isPressed: boolean }) {
  const colors = screenNavigationVariantConfig[variant];
  // This case comes before the plain icon, because the badge draws the icon itself. Without an
  // icon, hasBadge has no effect and the label is shown.
  if (icon && hasBadge) {
    return (
      <Badge
        variant={variant === 'primary' ? 'primary' : 'primaryOnDark'}
        label={String(badgeLabel)}
        iconProps={{ name: icon, color: colors.icon }}
      />
    );
  }
  if (icon) return <Icon name={icon} color={colors.icon} />;
  return (
    <Text.LabelSmall color={isPressed ? 'qz-component-link-text-primary-pressed' : colors.label}>
      {label}
    </Text.LabelSmall>
  );
}

/** A button in the navigation bar. */
export const ScreenNavAction = memo(function ScreenNavAction(props: ScreenNavActionProps) {
  // The names with an underscore are taken out only to keep them from `box`, which is spread onto
  // the Box. Content still reads them from `props`. A new property that is not about layout has to
  // be listed here as well.
  const {
    variant = 'primary',
    icon,
    hasBadge: _hasBadge,
    badgeLabel: _badgeLabel,
    label: _label,
    slot,
    onPress,
    accessibilityLabel,
    accessibilityHint,
    hitSlop,
    testID,
    ref,
    ...box
  } = props;
  // This includes hitSlop even if it is undefined. The default of 2 for an icon or 4 for a label
  // is therefore set after the spread, as it would otherwise be overwritten.
  const press = { onPress, accessibilityLabel, accessibilityHint, hitSlop, testID, ref };
  // A slot gets neither the layout properties nor the default hitSlop, and its Pressable adds no
  // pressed style.
  if (slot != null) {
    return (
      <Pressable pressedStyle="none" {...press}>
        {slot}
      </Pressable>
    );
  }
  // Only an icon gets this background while pressed. A label changes its text color in Content
  // instead.
  const { iconPressedState } = screenNavigationVariantConfig[variant];
  return (
    <Pressable
      pressedStyle="custom"
      actsAtOnce={isExitIcon(icon)}
      {...press}
      hitSlop={hitSlop ?? (icon ? 2 : 4)}
    >
      {({ isPressed }) => (
        <Box
          p={1}
          alignItems="center"
          justifyContent="center"
          borderRadius={
            icon ? 'qz-dimension-border-radius-round' : 'qz-dimension-border-radius-small'
          }
          backgroundColor={icon && isPressed ? iconPressedState : 'transparent'}
          {...box}
        >
          <Content {...props} isPressed={isPressed} />
        </Box>
      )}
    </Pressable>
  );
});
