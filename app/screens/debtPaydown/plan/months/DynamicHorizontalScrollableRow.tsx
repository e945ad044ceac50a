/*
 * Tracks which part of the row is in view and scrolls when the selected item lies outside it.
 * Layout gives the first visible span and scroll events replace it. A new selection or a change in
 * content size triggers the check.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { Row } from '~/component-library';
import { getScrollOperation, type Span } from './getScrollOperation';

interface Props {
  /** The position and width of the selected item within the row. */
  selected: Span | undefined;
  gap?: number;
  scrollEventThrottle?: number;
  children: ReactNode;
}

const SETTLE_MS = 50;
const FILL = { flexGrow: 1 };

/** A horizontal row that scrolls to keep the selected item visible. */
export function DynamicHorizontalScrollableRow({
  selected,
  gap = 1.5,
  scrollEventThrottle = 50,
  children,
}: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  // Null until the row has a width. A ref is enough, as scrolling need not render anything.
  const visible = useRef<(Span & { isFirst: boolean }) | null>(null);

  const scrollToSelected = () => {
    if (!selected || !visible.current) return;
    const x = getScrollOperation(selected, visible.current);
    // Compared with null because 0 is a valid target. Before the first scroll event the row jumps
    // without animation.
    if (x !== null) scroller.current?.scrollTo({ x, animated: !visible.current.isFirst });
  };
  // Lets the delayed call read the latest props without making the effect run on every render.
  const follow = useEffectEvent(scrollToSelected);
  useEffect(() => {
    const timer = setTimeout(() => follow(), SETTLE_MS);
    // A selection that changes within the delay cancels the earlier scroll.
    return () => clearTimeout(timer);
  }, [selected]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={scrollEventThrottle}
      contentContainerStyle={FILL}
      onContentSizeChange={scrollToSelected}
      onLayout={({ nativeEvent: { layout } }) => {
        // `??=` keeps a later layout from resetting a known scroll position to 0.
        if (layout.width > 0) visible.current ??= { x: 0, width: layout.width, isFirst: true };
      }}
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        visible.current = { x: contentOffset.x, width: layoutMeasurement.width, isFirst: false };
      }}
    >
      <Row flexGrow={1} ph={2} gap={gap} justifyContent="center">
        {children}
      </Row>
    </ScrollView>
  );
}
