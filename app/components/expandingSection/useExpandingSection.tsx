/*
 * Provides the state and the animated parts of a section that opens and closes. `expanded` is the
 * target, and an effect moves the shared value `animatedOpen` towards 1 or 0. Both the height of
 * the section and the rotation of the chevron are computed from that one value, so they stay in
 * step. The full height comes from the layout of the children, which are measured even while the
 * section is closed.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  type ColorName,
  Icon,
  useInertRef,
  useReducedMotion,
} from '~/component-library';

/**
 * `degrees` is the rotation of the icon when the section is fully open; closed, the icon is not
 * turned.
 */
const INDICATORS = {
  down: { icon: 'chevronDown', degrees: -180 },
  up: { icon: 'chevronUp', degrees: -180 },
  left: { icon: 'chevronLeft', degrees: 90 },
  right: { icon: 'chevronRight', degrees: -90 },
} as const;

interface Options {
  children: ReactNode;
  indicatorDirection?: keyof typeof INDICATORS;
  indicatorColor?: ColorName;
  expandingSectionColor?: ColorName;
  initialExpanded?: boolean;
}

/** Returns the duration of the animation, in ms. A long list takes longer, within limits. */
const getDuration = (height: number) => Math.round(Math.min(550, Math.max(200, height / 1.5)));

/** Returns a section that can expand, and a chevron that turns with it. The caller renders both. */
export function useExpandingSection({
  children,
  indicatorDirection = 'down',
  indicatorColor,
  expandingSectionColor = 'gray50',
  initialExpanded = false,
}: Options) {
  const [expanded, setExpanded] = useState(initialExpanded);
  const [height, setHeight] = useState(0);
  const animatedOpen = useSharedValue(0);
  const isReduced = useReducedMotion();
  const { icon, degrees } = INDICATORS[indicatorDirection];

  // Also runs when the measured height changes, because the duration depends on it: 450 gives 300
  // ms, 90 is raised to 200 and 900 is cut to 550. With reduced motion the change is immediate.
  useEffect(() => {
    const duration = isReduced ? 0 : getDuration(height);
    animatedOpen.set(withTiming(expanded ? 1 : 0, { duration, easing: Easing.linear }));
  }, [animatedOpen, expanded, height, isReduced]);

  // Until the first layout the height is 0, so nothing shows even if the section starts expanded.
  const opening = useAnimatedStyle(() => ({ height: animatedOpen.get() * height }));
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${animatedOpen.get() * degrees}deg` }],
  }));
  const handleOnLayout = useCallback(
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => setHeight(layout.height),
    [],
  );
  // The updater form needs no dependency on `expanded`, so the callback stays the same between
  // renders.
  const handleTapRow = useCallback(() => setExpanded((was) => !was), []);
  const guard = useInertRef(!expanded);

  // The children are positioned absolutely, so the animated height clips them without changing
  // their measured height. While closed they are still mounted, so the outer box hides them from
  // Android's accessibility services.
  return useMemo(
    () => ({
      expanded,
      setExpanded,
      animatedOpen,
      handleTapRow,
      indicator: (
        <BoxAnimated style={turning}>
          <Icon name={icon} color={indicatorColor} />
        </BoxAnimated>
      ),
      expandingChildren: (
        <Box
          ref={guard}
          collapsable={false}
          importantForAccessibility={expanded ? 'auto' : 'no-hide-descendants'}
        >
          <BoxAnimated width="100%" overflow="hidden" color={expandingSectionColor} style={opening}>
            <Box position="absolute" width="100%" onLayout={handleOnLayout}>
              {children}
            </Box>
          </BoxAnimated>
        </Box>
      ),
    }),
    [
      animatedOpen,
      children,
      expanded,
      expandingSectionColor,
      guard,
      handleOnLayout,
      handleTapRow,
      icon,
      indicatorColor,
      opening,
      turning,
    ],
  );
}
