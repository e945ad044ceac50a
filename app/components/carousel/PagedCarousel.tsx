import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { type SharedValue, useAnimatedReaction, useDerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Box, useMediaQueries, useTextScale } from '~/component-library';
import { CarouselDots } from './CarouselDots';
import { CarouselPage, type PlacePage } from './CarouselPage';
import { useDragWithoutClick } from './useDragWithoutClick';
import { usePaging } from './usePaging';

export interface PagedCarouselHandle {
  scrollTo: (index: number) => void;
}

type Dots =
  /**
   * The screen reader label of the dots below the pages. Users of a keyboard or a screen reader
   * turn the pages with these dots.
   */
  | { accessibilityLabel: string; progressTracker?: undefined }
  /**
   * Receives the current position, in pages. If set, the carousel shows no dots, so that the screen
   * can show its own.
   */
  | { accessibilityLabel?: undefined; progressTracker: SharedValue<number> };

interface Props<Item> {
  data: Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (page: { item: Item; index: number; isInFront: boolean }) => ReactNode;
  /** The width of the carousel, in px. */
  width: number;
  height: number;
  /**
   * If true, the carousel can grow so that its tallest page is not cut off. It grows only on a
   * small screen or with large text.
   */
  mayGrow?: boolean;
  getPageLabel?: (item: Item) => string;
  defaultIndex?: number;
  loop?: boolean;
  /** How much of each neighboring page is visible, in px. */
  peek?: number;
  /** Positions the pages. By default, they form a horizontal row. */
  placePage?: PlacePage;
  pageChangeMs?: number;
  /** In base units, which are 8 px by default. */
  paginationMarginTop?: number;
  hasDots?: boolean;
  onSnapToItem?: (index: number) => void;
  /** Receives true when the pages start to move, and false once they have stopped. */
  onMovingChange?: (isMoving: boolean) => void;
  /** Content in front of the pages, such as buttons. Dragging it moves the pages, too. */
  overlay?: ReactNode;
  onPressDots?: () => void;
  ref?: Ref<PagedCarouselHandle>;
}

function wrap(value: number, length: number): number {
  'worklet';
  return ((value % length) + length) % length;
}

/**
 * Shows pages side by side, with dots below them. A single page has no dots and cannot be dragged.
 */
export function PagedCarousel<Item>({
  data,
  keyExtractor,
  renderItem,
  width,
  height,
  mayGrow = false,
  accessibilityLabel,
  progressTracker,
  getPageLabel,
  defaultIndex = 0,
  loop = false,
  peek = 0,
  placePage,
  pageChangeMs,
  paginationMarginTop,
  hasDots = true,
  onSnapToItem,
  onMovingChange,
  overlay,
  onPressDots,
  ref,
}: Props<Item> & Dots) {
  const count = data.length;
  const hasMany = count > 1;
  const isLoop = loop && hasMany;
  const step = width - peek;
  const { frameRef, noteDrag } = useDragWithoutClick();
  const { page, position, pan, turnTo } = usePaging({
    count,
    isLoop,
    step,
    firstPage: defaultIndex,
    pageChangeMs,
    onDragStart: noteDrag,
  });
  const index = wrap(page, count);
  const isTight = useMediaQueries().mediaWidth === 'small';
  const grows = (useTextScale().isLarge || isTight) && mayGrow;
  const [tallest, setTallest] = useState(0);
  const progress = useDerivedValue(() => wrap(position.get() + 0.5, count) - 0.5);
  useAnimatedReaction(
    () => progress.get(),
    (pages) => progressTracker?.set(pages),
  );

  useAnimatedReaction(
    () => position.get() % 1 !== 0,
    (isMoving, wasMoving) => {
      if (onMovingChange && isMoving !== wasMoving) scheduleOnRN(onMovingChange, isMoving);
    },
  );

  const reported = useRef(page);
  const report = useEffectEvent(() => count > 0 && onSnapToItem?.(index));
  useEffect(() => {
    if (reported.current !== page) report();
    reported.current = page;
  }, [page]);

  useImperativeHandle(ref, () => ({ scrollTo: (to) => turnTo(isLoop ? page - index + to : to) }));

  if (count === 0) return null;

  // If an endless carousel has only two pages, repeats them, so that each has a neighbor on both
  // sides.
  const slots = isLoop && count === 2 ? [...data, ...data] : data;

  return (
    <>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Box width={width} height={Math.max(height, tallest)} overflow="hidden" collapsable={false}>
          <Box ref={frameRef} flex={1}>
            {slots.map((item, slot) => {
              const isInFront = slot === wrap(page, slots.length);
              const content = renderItem({ item, index: slot % count, isInFront });
              return (
                <CarouselPage
                  key={`${keyExtractor(item, slot % count)}${slot < count ? '' : ' again'}`}
                  slot={slot}
                  ring={isLoop ? slots.length : null}
                  position={position}
                  step={step}
                  placePage={placePage}
                  isInFront={isInFront}
                >
                  {grows ? (
                    <Box
                      onLayout={({ nativeEvent }) => {
                        const needed = nativeEvent.layout.height;
                        setTallest((known) => Math.max(known, needed));
                      }}
                    >
                      {content}
                    </Box>
                  ) : (
                    content
                  )}
                </CarouselPage>
              );
            })}
            {overlay}
          </Box>
        </Box>
      </GestureDetector>
      {hasMany && !progressTracker && (
        <CarouselDots
          data={data}
          progress={progress}
          placement="cardCarousel"
          mt={paginationMarginTop}
          isVisible={hasDots}
          index={index}
          accessibilityLabel={accessibilityLabel}
          pageLabel={getPageLabel?.(data[index]!)}
          onTurn={(by) => turnTo(page + by)}
          onPress={onPressDots}
        />
      )}
    </>
  );
}
