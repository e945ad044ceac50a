/*
 * Renders a header title that stays mounted and animates between hidden and shown. One shared
 * value runs from 0 (hidden) to 1 (shown). An effect starts a timed change when `visible` flips,
 * and the animated style derives both the opacity and the vertical offset from that value.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { getFontSize } from '../fonts/fontStyles';
import { useReducedMotion } from '../media/useReducedMotion';
import { BoxAnimated } from '../primitives/BoxAnimated';
import { commonStyles } from '../styling/commonStyles';
import { BAR_MAX_SCALE } from '../text/maxFontSizeMultiplier';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

export interface HeaderTitleProps {
  visible: boolean;
  /** Shown instead of `TitleComponent` if both are set. */
  title?: string | null | undefined;
  color?: ColorName | undefined;
  style?: StyleProp<TextStyle>;
  TitleComponent?: ReactNode;
}

/**
 * How far in px the hidden title sits below its place. Halfway through, the offset is 10 * (1 -
 * 0.5) = 5, and at the end it is 0.
 */
const SLIDE = 10;

/** The title in a screen's header. It fades in and slides up when it becomes visible. */
export function HeaderTitle({
  visible,
  title,
  color = 'qz-color-text-alwaysLight',
  style,
  TitleComponent,
}: HeaderTitleProps) {
  const isReducedMotion = useReducedMotion();
  // Starts at its end value, so a title that is visible on mount appears without an animation.
  const shown = useSharedValue(visible ? 1 : 0);
  // The effect also runs on mount and when `isReducedMotion` changes. This ref holds the last
  // handled value, so that those runs start no animation.
  const lastVisible = useRef(visible);

  useEffect(() => {
    if (lastVisible.current === visible) return;
    lastVisible.current = visible;
    const duration = isReducedMotion ? 0 : commonStyles.defaultAnimationDuration;
    shown.set(withTiming(visible ? 1 : 0, { duration, easing: Easing.inOut(Easing.quad) }));
  }, [visible, isReducedMotion, shown]);

  const animated = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: SLIDE * (1 - shown.get()) }],
  }));

  return (
    <BoxAnimated ph={2} pointerEvents="none" style={animated} aria-hidden={!visible}>
      {title == null ? (
        TitleComponent
      ) : (
        <Text.HeadingXXSmall
          accessibilityRole="header"
          align="center"
          numberOfLines={1}
          maxFontSizeMultiplier={BAR_MAX_SCALE}
          size={getFontSize('headerTitle')}
          color={color}
          style={style}
        >
          {title}
        </Text.HeadingXXSmall>
      )}
    </BoxAnimated>
  );
}
