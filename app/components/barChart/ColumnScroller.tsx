import { type ReactElement, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollBox, useCanSpecifySnapToInterval } from '~/component-library';

interface Props {
  /** Of the whole strip, in px. */
  width: number;
  /** In px, and more where whole columns would leave a rest. */
  columnWidth: number;
  gap?: number | undefined;
  count: number;
  /** Comes into view first, in place of the last. */
  openAt?: number | undefined;
  /** For a strip whose columns can't be pressed: it takes the focus itself. */
  label?: string | undefined;
  /** One element for each column, each as wide as it is told. */
  children: (columnWidth: number) => readonly ReactElement[];
}

/** A row of equal columns. Where they don't fit it scrolls, and rests on whole ones at any width. */
export function ColumnScroller({
  width,
  columnWidth,
  gap = 0,
  count,
  openAt = count - 1,
  label,
  children,
}: Props) {
  const scroller = useRef<ScrollViewInstance>(null);
  const canSnap = useCanSpecifySnapToInterval();
  const fitting = Math.max(1, Math.floor((width + gap) / (columnWidth + gap)));
  const scrolls = count > fitting;
  const step = scrolls ? (width + gap) / fitting : columnWidth + gap;
  const first = Math.min(Math.max(0, openAt - Math.floor(fitting / 2)), count - fitting);
  return (
    <ScrollBox
      ref={scroller}
      horizontal
      {...(label && { focusable: true, role: 'group', accessibilityLabel: label })}
      // A browser rests on each child of a strip of pages, and knows no interval.
      pagingEnabled={canSnap && scrolls}
      snapToInterval={canSnap && scrolls ? step : undefined}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() =>
        scroller.current?.scrollTo({ x: scrolls ? first * step : 0, animated: false })
      }
      flexDirection="row"
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', alignItems: 'flex-end', gap }}
    >
      {children(step - gap)}
    </ScrollBox>
  );
}
