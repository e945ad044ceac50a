/*
 * Shows a round button that holds a single icon, or a spinner while loading. The pressed state
 * comes back from `Pressable` and changes just the background. Being disabled or loading removes
 * the press handler and replaces the label and hint that screen readers get.
 */
import { useState } from 'react';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { isExitIcon } from '../pressable/isExitIcon';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import { Spinner } from '../spinner/Spinner';

/**
 * The icon color has no pressed counterpart, unlike in `buttonThemeConfig`, because a press
 * changes only the fill behind it.
 */
const buttonIconThemeConfig = {
  subtle: {
    iconColor: 'qz-color-icon-default',
    pressedBackgroundColor: 'qz-color-fill-accent',
    spinnerVariant: 'primary',
  },
  subtleOnDark: {
    iconColor: 'qz-color-icon-alwaysLight',
    pressedBackgroundColor: 'qz-color-fill-translucent',
    spinnerVariant: 'primaryOnDark',
  },
} as const;

export const ButtonIconMetricsConfig = {
  defaults: ['variant', 'isDisabled', 'isLoading'],
  variant: 'subtle',
  isDisabled: false,
  isLoading: false,
} as const;

/**
 * `children` is left out because the content is either the icon or the spinner.
 */
export interface ButtonIconProps extends Omit<PressableProps, 'children' | 'style'> {
  icon: IconName;
  variant?: keyof typeof buttonIconThemeConfig | undefined;
  isLoading?: boolean | undefined;
  /**
   * Required, because there is no visible text from which a label could be derived.
   */
  accessibilityLabel: string;
}

/**
 * Adds 2 px on each side, which makes the touch area of the 40 px button 44 by 44 px.
 */
const HIT_SLOP = { top: 2, bottom: 2, left: 2, right: 2 };

export function ButtonIcon({
  icon,
  variant = 'subtle',
  isDisabled = false,
  isLoading = false,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  ...others
}: ButtonIconProps) {
  const [isPressed, setIsPressed] = useState(false);
  // Used for the handler, the fill, the label and the hint, so that they change together.
  const isBlocked = isDisabled || isLoading;
  const config = buttonIconThemeConfig[variant];

  // Props after `others` win over those of the caller: a caller can change the size or the
  // opacity, but not the press tracking or the accessibility texts. If both flags are set, the
  // label says "disabled" and the button fades, whereas `Button` stays opaque in that case. The
  // busy state is sent only while loading.
  return (
    <Pressable
      width={40}
      height={40}
      p={1}
      justifyContent="center"
      alignItems="center"
      borderRadius="qz-dimension-border-radius-round"
      backgroundColor={isPressed && !isBlocked ? config.pressedBackgroundColor : 'transparent'}
      opacity={isDisabled ? 'qz-utility-opacity-state-disabled' : 1}
      pressedStyle="custom"
      hitSlop={HIT_SLOP}
      actsAtOnce={isExitIcon(icon)}
      {...others}
      onPressChanged={setIsPressed}
      onPress={isBlocked ? undefined : onPress}
      accessibilityRole="imagebutton"
      accessibilityLiveRegion="polite"
      accessibilityLabel={
        isBlocked ? `Button is ${isDisabled ? 'disabled' : 'loading'}` : accessibilityLabel
      }
      accessibilityHint={isBlocked ? 'Button cannot be pressed' : accessibilityHint}
      accessibilityState={isLoading ? { busy: true, disabled: isDisabled } : undefined}
    >
      {isLoading ? (
        <Spinner size="small" variant={config.spinnerVariant} />
      ) : (
        <Icon name={icon} color={config.iconColor} />
      )}
    </Pressable>
  );
}
