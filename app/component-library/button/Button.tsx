/*
 * Turns a variant, a size and the disabled and loading flags into the frame of a button, and
 * passes the content on to `ButtonBase`. `Pressable` reports when a press starts and ends; that
 * state picks the normal or pressed keys of the theme entry, for the frame here and for the
 * content in `ButtonBase`. `mayWrap` decides between a fixed and a growing height.
 */
import { type ComponentProps, useState } from 'react';
import { toAccessibilityLabel } from '../accessibility/toAccessibilityLabel';
import { Pressable, type PressableProps } from '../pressable/Pressable';
import type { BoxProps } from '../primitives/Box';
import { ButtonBase, type ButtonContentProps } from './ButtonBase';
import { buttonHeight, buttonHeightWithIcon, buttonPadding } from './buttonMetrics';
import { mayWrap } from './mayWrap';
import {
  buttonThemeConfig,
  type ButtonVariant,
  getBackground,
  getBorderColor,
} from './buttonThemeConfig';

/**
 * These keys are taken from `PressableProps` and left out of `BoxProps` below, so that each has a
 * single definition.
 */
type PressProps = Pick<
  PressableProps,
  'onPress' | 'haptic' | 'accessibilityLabel' | 'accessibilityHint' | 'testID' | 'hitSlop'
>;

/**
 * The `width` of `BoxProps` is left out because a button accepts just the three names below.
 */
export interface ButtonProps
  extends
    ButtonContentProps,
    PressProps,
    Omit<BoxProps, 'children' | 'ref' | 'width' | keyof PressProps> {
  label: string;
  variant?: ButtonVariant | undefined;
  width?: 'auto' | 'wide' | 'full-width' | undefined;
  isDisabled?: boolean | undefined;
  ref?: ComponentProps<typeof Pressable>['ref'];
}

/**
 * A name that is not in this table falls back to `auto` when the button renders.
 */
const WIDTHS = { auto: 'auto', wide: 272, 'full-width': '100%' } as const;

// Enlarges the touch area of medium buttons, because they are too small for a finger.
const HIT_SLOPS = {
  medium: { top: 5, bottom: 5, left: 0, right: 0 },
  large: undefined,
  xLarge: undefined,
} as const;

/** Separates the browser's focus ring from the button, because both are equally dark. */
const RING = { outlineOffset: 4 };

/** The app's standard button. Screen readers speak the label unless `accessibilityLabel` is set. */
export function Button({
  label,
  variant = 'primary',
  size = 'large',
  width = 'auto',
  isLoading = false,
  isDisabled = false,
  iconLeft,
  iconRight,
  accessibilityLabel = toAccessibilityLabel(label),
  accessibilityHint,
  ...others
}: ButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  // Loading blocks presses just as disabling does, but only a disabled button that is not loading
  // fades.
  const isBlocked = isDisabled || isLoading;
  const colors = buttonThemeConfig[variant];
  // One icon on either side is enough. It matters only for `medium`, which grows from 36 to 40 px;
  // the other sizes have equal heights in both tables.
  const heights = iconLeft || iconRight ? buttonHeightWithIcon : buttonHeight;
  // If the button becomes blocked during a press, `isPressed` may still be true; this keeps the
  // pressed colors from showing.
  const isDown = isPressed && !isBlocked;

  // The order of the props matters. `others` follows the layout props, so callers can override
  // those, but precedes `isDisabled`, the press tracking and the accessibility props, so callers
  // cannot undo them. A large button whose label may wrap gets a `minHeight` of 48 and a `pv` of
  // 0.5, which replaces the 0 from `buttonPadding`.
  return (
    <Pressable
      position="relative"
      justifyContent="center"
      alignItems="center"
      b={1}
      borderRadius="qz-dimension-border-radius-round"
      width={WIDTHS[width] ?? WIDTHS.auto}
      {...buttonPadding[size]}
      {...(mayWrap(label) ? { minHeight: heights[size], pv: 0.5 } : { height: heights[size] })}
      backgroundColor={colors[getBackground(isDown)]}
      borderColor={colors[getBorderColor(isDown)]}
      opacity={isDisabled && !isLoading ? 'qz-utility-opacity-state-disabled' : 1}
      hitSlop={HIT_SLOPS[size]}
      style={RING}
      {...others}
      isDisabled={isBlocked}
      pressedStyle="custom"
      onPressChanged={setIsPressed}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={
        isBlocked
          ? `Button is ${isDisabled ? 'disabled' : 'loading'} and cannot be pressed`
          : accessibilityHint
      }
      accessibilityState={{ busy: isLoading }}
    >
      <ButtonBase
        isLoading={isLoading}
        iconLeft={iconLeft}
        iconRight={iconRight}
        label={label}
        size={size}
        buttonConfig={colors}
        isPressed={isDown}
      />
    </Pressable>
  );
}
