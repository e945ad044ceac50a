import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { useDerivedValue } from 'react-native-reanimated';
import { Box, CarouselPagination } from '~/component-library';
import { CarouselPage, type PlacePage } from './CarouselPage';
import { useDragWithoutClick } from './useDragWithoutClick';
import { useKeyActions } from './useKeyActions';
import { usePaging } from './usePaging';

export interface PagedCarouselHandle {
  scrollTo: (index: number) => void;
}

interface Props<Item> {
  data: Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (page: { item: Item; index: number; isInFront: boolean }) => ReactNode;
  /** Of one page, in px. */
  width: number;
  height: number;
  /** Names the dots, by which keys and screen readers turn the pages. */
  accessibilityLabel: string;
  getPageLabel?: (item: Item) => string;
  defaultIndex?: number;
  loop?: boolean;
  /** How far the neighbours reach into the page, in px. */
  peek?: number;
  /** In place of the straight row. */
  placePage?: PlacePage;
  pageChangeMs?: number;
  /** In base units. */
  paginationMarginTop?: number;
  onSnapToItem?: (index: number) => void;
  ref?: Ref<PagedCarouselHandle>;
}

function wrap(value: number, length: number): number {
  'worklet';
  return ((value % length) + length) % length;
}

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** Pages side by side with their dots. A single page stands still and has none. */
export function PagedCarousel<Item>({
  data,
  keyExtractor,
  renderItem,
  width,
  height,
  accessibilityLabel,
  getPageLabel,
  defaultIndex = 0,
  loop = false,
  peek = 0,
  placePage,
  pageChangeMs,
  paginationMarginTop,
  onSnapToItem,
  ref,
}: Props<Item>) {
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
  const progress = useDerivedValue(() => wrap(position.get() + 0.5, count) - 0.5);

  const reported = useRef(page);
  const report = useEffectEvent(() => count > 0 && onSnapToItem?.(index));
  useEffect(() => {
    if (reported.current !== page) report();
    reported.current = page;
  }, [page]);

  useImperativeHandle(ref, () => ({ scrollTo: (to) => turnTo(isLoop ? page - index + to : to) }));
  const next = () => turnTo(page + 1);
  const previous = () => turnTo(page - 1);
  const keys = useKeyActions({ ArrowRight: next, ArrowLeft: previous });

  if (count === 0) return null;

  // Of two pages in a loop, the other one looks in from both sides.
  const slots = isLoop && count === 2 ? [...data, ...data] : data;
  const place = `${index + 1} of ${count}`;

  return (
    <>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Box width={width} height={height} overflow="hidden" collapsable={false}>
          <Box ref={frameRef} flex={1}>
            {slots.map((item, slot) => {
              const isInFront = slot === wrap(page, slots.length);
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
                  {renderItem({ item, index: slot % count, isInFront })}
                </CarouselPage>
              );
            })}
          </Box>
        </Box>
      </GestureDetector>
      {hasMany && (
        <Box
          alignSelf="center"
          mt={paginationMarginTop}
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={accessibilityLabel}
          accessibilityValue={{
            min: 1,
            max: count,
            now: index + 1,
            text: getPageLabel ? `${getPageLabel(data[index]!)}, ${place}` : place,
          }}
          accessibilityActions={ACTIONS}
          onAccessibilityAction={({ nativeEvent }) =>
            nativeEvent.actionName === 'increment' ? next() : previous()
          }
          {...keys}
        >
          <CarouselPagination data={data} progress={progress} placement="cardCarousel" />
        </Box>
      )}
    </>
  );
}
