import {
  type ComponentProps,
  memo,
  type ReactNode,
  useCallback,
  useLayoutEffect,
  useState,
} from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { runAfterRender } from '~/utilities/react/runAfterRender';
import { useLatest } from '~/utilities/react/useLatest';
import { toTestID } from '../accessibility/toTestID';
import { hapticFeedback, type HapticPattern } from '../haptics/hapticFeedback';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';
import { blockIfLastPressed, notePress } from './accidentalPresses';
import { isPressBlocked } from './blockPresses';
import { HostPressable } from './HostPressable';
import type { PressKind } from './PressKind';
import { useAccessibilityPropAndroid } from './useAccessibilityPropAndroid';
import { useComposeStyles } from './useComposeStyles';
import { useShallowStable } from './useShallowStable';

export interface PressState {
  isPressed: boolean;
}

type HostProps = Omit<
  ComponentProps<typeof HostPressable>,
  'style' | 'children' | 'onPress' | 'onPressIn' | 'onPressOut' | 'testID'
>;

export interface PressableProps extends HostProps, LayoutProps {
  isDisabled?: boolean | undefined;
  /**
   * How the component looks while it is pressed. With "custom", the component changes its look
   * itself. With "none", its look stays the same.
   */
  pressedStyle?: 'opacity' | 'custom' | 'none' | '' | ViewStyle | undefined;
  style?: StyleProp<ViewStyle> | ((state: PressState) => StyleProp<ViewStyle>);
  children?: ReactNode | ((state: PressState) => ReactNode);
  /**
   * For buttons that users press several times in a row, such as "Back". The next press works
   * immediately, even on a new page, where other buttons ignore presses for a moment.
   */
  actsAtOnce?: boolean | undefined;
  /** The vibration on each press. `true` is a vibration of medium strength. */
  haptic?: HapticPattern;
  onPressChanged?: ((isPressed: boolean) => void) | undefined;
  onPress?: (() => void) | undefined;
  onPressIn?: (() => void) | undefined;
  onPressOut?: (() => void) | undefined;
  testID?: string | undefined;
}

/**
 * Marks buttons such as "Back". On a new page, the style sheet in `public/index.html` can then
 * block all buttons except these.
 */
const AT_ONCE = { dataSet: { atOnce: '' } };

const PRESSED_OPACITY: ViewStyle = { opacity: 0.3 };

function toPressedStyle(style: PressableProps['pressedStyle']): ViewStyle | undefined {
  if (style === 'opacity') return PRESSED_OPACITY;
  return typeof style === 'object' ? style : undefined;
}

/**
 * Returns the time of the tap in milliseconds, or undefined if a key or a screen reader caused the
 * press. In browsers, the event's `detail` is 0 for such a press.
 */
function timeOf(event?: GestureResponderEvent): number | undefined {
  const touch: { timestamp?: number; timeStamp?: number; detail?: number } | undefined =
    event?.nativeEvent;
  return touch?.timestamp ?? (touch?.detail ? touch.timeStamp : undefined);
}

/**
 * Ignores accidental taps on a page that has just appeared, unlike React Native's own `Pressable`.
 */
export const Pressable = memo(function Pressable({
  isDisabled = false,
  pressedStyle = 'opacity',
  style,
  children,
  actsAtOnce,
  haptic,
  onPressChanged,
  onPress,
  onPressIn,
  onPressOut,
  accessibilityRole = 'button',
  accessibilityLabel,
  accessibilityState,
  accessibilityValue,
  hitSlop,
  testID,
  onLayout,
  ...others
}: PressableProps) {
  const theme = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const kind: PressKind = accessibilityRole === 'tab' ? 'tab' : actsAtOnce ? 'exit' : 'button';
  const latest = useLatest({
    kind,
    isDisabled,
    haptic,
    onPressChanged,
    onPress,
    onPressIn,
    onPressOut,
  });

  useLayoutEffect(() => () => blockIfLastPressed(latest), [latest]);

  const handlePressIn = useCallback(
    (event?: GestureResponderEvent) => {
      if (isPressBlocked(latest.current.kind, timeOf(event))) return;
      setIsPressed(true);
      latest.current.onPressChanged?.(true);
      runAfterRender(() => latest.current.onPressIn?.());
    },
    [latest],
  );
  const handlePressOut = useCallback(() => {
    setIsPressed(false);
    latest.current.onPressChanged?.(false);
    latest.current.onPressOut?.();
  }, [latest]);
  const handlePress = useCallback(
    (event?: GestureResponderEvent) => {
      // Reads the time of the touch here and not in the callback, because React clears the event
      // when this function returns.
      const touch = timeOf(event);
      runAfterRender(() => {
        if (latest.current.isDisabled || isPressBlocked(latest.current.kind, touch)) return;
        notePress(latest, latest.current.kind, touch);
        hapticFeedback(latest.current.haptic);
        latest.current.onPress?.();
      });
    },
    [latest],
  );

  const composedStyle = useComposeStyles(
    isPressed ? toPressedStyle(pressedStyle) : undefined,
    typeof style === 'function' ? style({ isPressed }) : style,
  );
  const exposure = useAccessibilityPropAndroid(isDisabled, onLayout);
  const rest = resolveLayout(theme, 'box', { ...others, style: composedStyle });

  return (
    <HostPressable
      {...(actsAtOnce && AT_ONCE)}
      onAccessibilityTap={handlePress}
      disabled={isDisabled}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={useShallowStable(accessibilityState)}
      accessibilityValue={useShallowStable(accessibilityValue)}
      hitSlop={useShallowStable(hitSlop)}
      testID={testID ?? toTestID(accessibilityLabel)}
      {...exposure}
      {...rest}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      onPress={handlePress}
    >
      {typeof children === 'function' ? children({ isPressed }) : children}
    </HostPressable>
  );
});
