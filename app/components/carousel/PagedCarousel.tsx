import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import {
  Carousel,
  type CarouselLayout,
  type CarouselPanGesture,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { Box, CarouselPagination, useReducedMotion } from '~/component-library';
import { CarouselPage } from './CarouselPage';
import { useKeyActions } from './useKeyActions';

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
  layout?: CarouselLayout;
  /** In base units. */
  paginationMarginTop?: number;
  onSnapToItem?: (index: number) => void;
  ref?: Ref<PagedCarouselHandle>;
}

/** A finger that goes up or down belongs to the screen behind. */
function leaveScrollingAlone(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = 'pan-y';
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
  layout,
  paginationMarginTop,
  onSnapToItem,
  ref,
}: Props<Item>) {
  const carousel = useRef<CarouselRef>(null);
  const animated = !useReducedMotion();
  const count = data.length;
  const [snapped, setSnapped] = useState(defaultIndex);
  const index = Math.min(snapped, count - 1);
  const hasMany = count > 1;
  // A mouse that dragged a page lets go over the same button that it came down on.
  const [isDragged, setIsDragged] = useState(false);

  const progress = useSharedValue(defaultIndex);
  // A loop counts on past both ends.
  const page = useDerivedValue(() => ((((progress.get() + 0.5) % count) + count) % count) - 0.5);

  useImperativeHandle(ref, () => ({
    scrollTo: (to) => carousel.current?.scrollTo({ index: to, animated }),
  }));

  const next = () => carousel.current?.next({ animated });
  const previous = () => carousel.current?.prev({ animated });
  const keys = useKeyActions({ ArrowRight: next, ArrowLeft: previous });

  if (count === 0) return null;
  const position = `${index + 1} of ${count}`;

  return (
    <>
      <Carousel
        ref={carousel}
        data={data}
        keyExtractor={keyExtractor}
        itemSize={width}
        style={{ width, height }}
        defaultIndex={Math.min(defaultIndex, count - 1)}
        loop={loop && hasMany}
        scrollEnabled={hasMany}
        layout={layout}
        progress={progress}
        onConfigurePanGesture={leaveScrollingAlone}
        onScrollStart={() => setIsDragged(true)}
        onSnapToItem={(to) => {
          setIsDragged(false);
          setSnapped(to);
          onSnapToItem?.(to);
        }}
        renderItem={({ item, index: at, relativeProgress }) => (
          <Box flex={1} pointerEvents={isDragged ? 'box-only' : 'auto'}>
            <CarouselPage offset={relativeProgress} startsInFront={at === index}>
              {(isInFront) => renderItem({ item, index: at, isInFront })}
            </CarouselPage>
          </Box>
        )}
      />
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
            text: getPageLabel ? `${getPageLabel(data[index]!)}, ${position}` : position,
          }}
          accessibilityActions={ACTIONS}
          onAccessibilityAction={({ nativeEvent }) =>
            nativeEvent.actionName === 'increment' ? next() : previous()
          }
          {...keys}
        >
          <CarouselPagination data={data} progress={page} placement="cardCarousel" />
        </Box>
      )}
    </>
  );
}
