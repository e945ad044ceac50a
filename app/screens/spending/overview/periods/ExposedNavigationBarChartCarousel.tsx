/*
 * Shows the periods as a horizontal strip of bars with a legend, and keeps the selected period in
 * view. A hook supplies the items, and the selected box reports its view to this component. When
 * the size of the strip changes, it jumps to the newest period at the end and then scrolls back to
 * the selected box if that is hidden. The last scroll event is kept in a ref, because the position
 * is needed for this calculation but not for rendering.
 */
import { useDeferredValue, useRef, useState } from 'react';
import {
  ScrollView,
  type HostInstance,
  type NativeScrollEvent,
  type ScrollViewInstance,
} from 'react-native';
import {
  Box,
  DotPatternBackground,
  Row,
  Text,
  useMediaQueries,
  useReducedMotion,
} from '~/component-library';
import {
  BOX_STEP,
  ExposedNavigationCarouselBarChartBox,
  getBoxesWidth,
} from './ExposedNavigationCarouselBarChartBox';
import { useDebouncedEffect } from './useDebouncedEffect';
import {
  useExposedNavigationBarChartCarousel,
  type CarouselProps,
} from './useExposedNavigationBarChartCarousel';

/**
 * The space left between the selected box and the edge of the screen after scrolling to it.
 */
const SCROLL_PADDING = 20;
const DOT = { width: 8, height: 8, borderRadius: 'qz-dimension-border-radius-round' } as const;

function Legend() {
  const space = useMediaQueries().mediaWidth === 'small' ? 0.75 : 1;
  return (
    <Row mt={1} ph={2} alignItems="center" justifyContent="center">
      <Box {...DOT} mr={space} backgroundColor="qz-component-chartNavigation-fill-incomeBar" />
      <Text.CaptionRegular color="qz-color-text-alwaysLight" mr={1.5}>
        Income
      </Text.CaptionRegular>
      <DotPatternBackground {...DOT} mr={space} />
      <Text.CaptionRegular color="qz-color-text-alwaysLight">Total Spend</Text.CaptionRegular>
    </Row>
  );
}

/** Shows the income and spending of each period as bars. Pressing a period selects it. */
export function ExposedNavigationBarChartCarousel(props: CarouselProps) {
  const items = useExposedNavigationBarChartCarousel(props);
  const animated = !useReducedMotion();
  const { screenWidth } = useMediaQueries();
  // Renders only the visible periods at first, because the whole history can contain hundreds of
  // weeks.
  const hasAllBoxes = useDeferredValue(true, false);
  // The number of older periods left out of the first render. With 200 periods on a screen 390
  // wide, 7 boxes of 64 fill the screen, so 193 are left out. An empty box of the same total width
  // replaces them, so the strip does not change its size when they are added.
  const left = hasAllBoxes ? 0 : Math.max(0, items.length - Math.ceil(screenWidth / BOX_STEP));
  const strip = useRef<ScrollViewInstance>(null);
  const row = useRef<HostInstance>(null);
  const lastScroll = useRef<NativeScrollEvent>(null);
  // Kept as state and not as a ref, so that a newly selected box runs the effect below.
  const [selected, setSelected] = useState<HostInstance | null>(null);
  // Counts the automatic scrolls to the newest period. Each one may hide the selected period, so
  // the effect below scrolls back to it.
  const [jumps, setJumps] = useState(0);

  // Scrolls only as far as needed. With the strip at 1000 and 390 visible, a box at 1400 with a
  // width of 56 ends at 1456, beyond 1390, so the strip scrolls to 1456 + 20 - 390 = 1086. A box
  // that is fully visible causes no scrolling.
  const reveal = (x: number, _y: number, width: number) => {
    // Before the first scroll event the position is unknown, and a box without a width has no
    // layout to scroll to.
    if (!width || !lastScroll.current) return;
    const from = lastScroll.current.contentOffset.x;
    const visible = lastScroll.current.layoutMeasurement.width;
    // Near the start, the padding would give a negative position, so 0 is the lowest.
    if (x < from) strip.current?.scrollTo({ x: Math.max(0, x - SCROLL_PADDING), animated });
    else if (x + width > from + visible) {
      strip.current?.scrollTo({ x: x + width + SCROLL_PADDING - visible, animated });
    }
  };
  useDebouncedEffect(() => {
    // Measures relative to the row, because the position must count from the start of the strip
    // and not from the screen. While data loads, nothing scrolls. The end of loading runs the
    // effect again.
    if (!props.fetching && row.current) selected?.measureLayout(row.current, reveal);
  }, [selected, props.fetching, jumps]);

  // Jumps without animation, so that the debounced effect does not measure against a strip that is
  // still moving.
  const showNewest = () => {
    strip.current?.scrollToEnd({ animated: false });
    setJumps((count) => count + 1);
  };

  return (
    <Box>
      <ScrollView
        ref={strip}
        horizontal
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
        onScroll={({ nativeEvent }) => {
          lastScroll.current = nativeEvent;
        }}
        onContentSizeChange={showNewest}
      >
        <Row ref={row} collapsable={false} ph={2} testID="period-bars">
          {left > 0 && <Box width={getBoxesWidth(items.slice(0, left))} />}
          {items.slice(left).map(({ uniqueKey, ...item }) => (
            <ExposedNavigationCarouselBarChartBox
              key={uniqueKey}
              {...item}
              onSelected={setSelected}
            />
          ))}
        </Row>
      </ScrollView>
      <Legend />
    </Box>
  );
}
