import { useState, type ComponentProps, type ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

interface Props {
  /** 1 shows the children, 0 hides them. */
  animatedValue: SharedValue<number>;
  style?: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}

export function AnimatedCollapse({ animatedValue, style, children }: Props) {
  const [height, setHeight] = useState<number | null>(null);
  const collapse = useAnimatedStyle(() => {
    if (height === null) return {};
    const value = animatedValue.get();
    return {
      // Not undefined, which would leave the last height in place.
      height: value >= 1 ? 'auto' : interpolate(value, [0, 1], [0, height], Extrapolation.CLAMP),
      opacity: value,
    };
  });

  const measure = (event: LayoutChangeEvent): void => {
    const measured = event.nativeEvent.layout.height;
    setHeight((known) => known ?? measured);
  };

  return (
    <Animated.View style={[collapse, style]}>
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
}
