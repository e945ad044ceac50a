import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useReducedMotion } from '../media/useReducedMotion';
import { Text } from '../text/Text';
import { useTheme } from '../theme/useTheme';
import { useTextScale } from './useTextScale';

interface Props {
  label: string;
  isRaised: boolean;
  isDisabled: boolean;
  nativeID?: string | undefined;
}

/** How far the label moves down into an empty field, in px. */
const DROP = 12;
/** The factor by which the label grows when it moves down. */
const GROWTH = 16 / 12;

/**
 * The label of a field. `isRaised` moves it up and makes it smaller, so that there is room for the
 * content. For users with large text, it is always raised.
 */
export function FieldLabel({ label, isRaised, isDisabled, nativeID }: Props) {
  const theme = useTheme();
  const isReducedMotion = useReducedMotion();
  const { textScale, isLarge } = useTextScale();
  const isSmall = isRaised || isLarge;
  const target = isSmall ? 0 : 1;
  const drop = useSharedValue(target);

  useEffect(() => {
    const duration = isReducedMotion ? 0 : theme.motion.duration('qz-motion-duration-subtle');
    const easing = theme.motion.easing('qz-motion-easing-exchange-subtle');
    drop.set(duration === 0 ? target : withTiming(target, { duration, easing }));
  }, [drop, target, isReducedMotion, theme]);

  const style = useAnimatedStyle(() => ({
    transform: [
      { translateY: drop.get() * DROP * textScale },
      { scale: 1 + drop.get() * (GROWTH - 1) },
    ],
  }));
  const color = isDisabled
    ? 'qz-color-text-disabled'
    : isSmall
      ? 'qz-color-text-subtle'
      : 'qz-color-text-placeholder';
  return (
    <Animated.View style={[isSmall ? SMALL : GROWN, style]} pointerEvents="none">
      <Text.CaptionRegular
        nativeID={nativeID}
        color={color}
        numberOfLines={isSmall ? undefined : 1}
      >
        {label}
      </Text.CaptionRegular>
    </Animated.View>
  );
}

const SMALL = { alignSelf: 'flex-start', transformOrigin: 'left center' } as const;
const GROWN = { ...SMALL, maxWidth: `${100 / GROWTH}%` } as const;
