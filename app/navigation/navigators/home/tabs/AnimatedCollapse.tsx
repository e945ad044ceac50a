/*
 * Shrinks and fades its children as a shared value goes from 1 to 0. The inner view reports the
 * natural height of the content, and the outer view animates between 0 and that height.
 */
import { useState, type ComponentProps, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

interface Props {
  /** From 0 (hidden) to 1 (fully visible). */
  animatedValue: SharedValue<number>;
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

export function AnimatedCollapse({ animatedValue, style, children }: Props) {
  const [height, setHeight] = useState<number | null>(null);
  const collapse = useAnimatedStyle(() => {
    // Before the first layout, the content keeps its natural height, so that it can be measured.
    if (height === null) return {};
    const value = animatedValue.get();
    // With a measured height of 80, a value of 0.5 gives a height of 40 and an opacity of 0.5.
    return {
      // With `undefined` instead of `auto`, the view would keep the last height of the animation.
      height: value >= 1 ? 'auto' : interpolate(value, [0, 1], [0, height], Extrapolation.CLAMP),
      opacity: value,
    };
  });

  const measure = (event: LayoutChangeEvent): void => {
    const measured = event.nativeEvent.layout.height;
    // Keeps the first measurement, even if it is 0. Later layouts do not change the height that
    // the animation uses.
    setHeight((known) => known ?? measured);
  };

  return (
    <Animated.View style={[collapse, style]}>
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
}
