import { useEffect, useEffectEvent, useRef, useState } from 'react';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  Box,
  ButtonIcon,
  hapticFeedback,
  Row,
  Text,
  useMediaQueries,
  useReducedMotion,
} from '~/component-library';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { Tick } from './Tick';
import { TICK_BOX_WIDTH, TICK_LABEL_HEIGHT, TICK_SELECTED_HEIGHT } from './tickMetrics';
import { useMouseAndKeys } from './useMouseAndKeys';

interface Props {
  /** The amounts to choose from, in cents, from left to right. */
  values: readonly number[];
  disabled?: boolean;
  /** Called at the start with the middle amount, and again after each change. */
  onSelectedValueChange: (amount: number) => void;
}

/** The strip of tick marks has stopped if it has not moved for this time, in ms. */
const AT_REST = 160;

/**
 * Lets the user choose an amount by scrolling a strip of tick marks. The mark in the center of the
 * screen is selected.
 */
export function Slider({ values, disabled = true, onSelectedValueChange }: Props) {
  const middle = Math.floor(values.length / 2);
  const [selectedIndex, setSelectedIndex] = useState(middle);
  const { screenWidth } = useMediaQueries();
  const isStill = useReducedMotion();
  const strip = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useSharedValue(middle * TICK_BOX_WIDTH);

  const amount = values[selectedIndex];
  const report = useEffectEvent(onSelectedValueChange);
  useEffect(() => {
    if (amount !== undefined) report(amount);
  }, [amount]);

  const scrollTo = (index: number, animated = !isStill) =>
    strip.current?.scrollTo({ x: index * TICK_BOX_WIDTH, animated });

  // The selected index. Unlike `selectedIndex`, it is up to date even if several scroll events
  // arrive before the next render.
  const latest = useRef(middle);
  const select = (index: number) => {
    if (disabled || index === latest.current || index < 0 || index >= values.length) return;
    latest.current = index;
    hapticFeedback('impactLight');
    setSelectedIndex(index);
  };

  // Whether the strip is scrolling to an amount that is already selected. The amounts on the way
  // must not be selected, because the user may submit the form at any time.
  const isGliding = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);
  const setScrollValue = (index: number) => {
    if (index < 0 || index >= values.length) return;
    isGliding.current = index !== latest.current;
    select(index);
    scrollTo(index);
  };
  const follow = (offset: number) => {
    const isOnTick = Math.abs(offset - latest.current * TICK_BOX_WIDTH) < 1;
    if (isOnTick) isGliding.current = false;
    if (!isGliding.current) select(Math.round(offset / TICK_BOX_WIDTH));
    // Scrolls to the nearest tick, because browsers ignore `snapToInterval`.
    clearTimeout(rest.current);
    if (!isOnTick && !isHeld.current)
      rest.current = setTimeout(() => scrollTo(latest.current), AT_REST);
  };
  const isHeld = useRef(false);
  const hold = () => {
    isHeld.current = true;
    isGliding.current = false;
  };
  const letGo = () => {
    isHeld.current = false;
    follow(scrollOffset.get());
  };
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.x);
    scheduleOnRN(follow, contentOffset.x);
  });

  const frame = useMouseAndKeys(!disabled, {
    onGrab: hold,
    onRelease: letGo,
    onStep: (direction) => setScrollValue(latest.current + direction),
  });

  return (
    <Box ref={frame}>
      <Row alignItems="center" justifyContent="space-between" mb={4} mh={2}>
        <ButtonIcon
          icon="chevronLeft"
          accessibilityLabel="Select previous value"
          isDisabled={disabled}
          onPress={() => setScrollValue(latest.current - 1)}
        />
        <Text.HeadingXXLarge
          color="qz-color-data-primary"
          accessibilityLiveRegion="polite"
          accessibilityLabel={formatWholeAmount(amount ?? 0)}
        >
          {formatScaledAmount(amount ?? 0)}
        </Text.HeadingXXLarge>
        <ButtonIcon
          icon="chevronRight"
          accessibilityLabel="Select next value"
          isDisabled={disabled}
          onPress={() => setScrollValue(latest.current + 1)}
        />
      </Row>
      <Animated.ScrollView
        ref={strip}
        horizontal
        scrollEnabled={!disabled}
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={TICK_BOX_WIDTH}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: (screenWidth - TICK_BOX_WIDTH) / 2 }}
        onContentSizeChange={() => scrollTo(latest.current, false)}
        onScroll={onScroll}
        onScrollBeginDrag={hold}
        onScrollEndDrag={letGo}
        onTouchStart={hold}
        onTouchEnd={letGo}
      >
        <Row
          width={values.length * TICK_BOX_WIDTH}
          height={TICK_SELECTED_HEIGHT + TICK_LABEL_HEIGHT}
        >
          {values.map((value, index) => (
            <Tick
              key={value}
              value={value}
              index={index}
              scrollOffset={scrollOffset}
              setScrollValue={setScrollValue}
              disabled={disabled}
            />
          ))}
        </Row>
      </Animated.ScrollView>
    </Box>
  );
}
