import { type ReactElement, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollBox, useCanSpecifySnapToInterval } from '~/component-library';

interface Props {
  /** The visible width of the row, in px. */
  width: number;
  /** The minimum width of a column, in px. Columns become wider if there is room left. */
  columnWidth: number;
  gap?: number | undefined;
  count: number;
  /** The index of a column that is visible before the user scrolls. Defaults to the last column. */
  openAt?: number | undefined;
  /**
   * The name of the row for screen readers. Also makes the row focusable, so that keyboard users
   * can scroll it even if its columns cannot be pressed.
   */
  label?: string | undefined;
  /** Returns one element per column, each with the given width. */
  children: (columnWidth: number) => readonly ReactElement[];
}

/** A row of columns with equal widths, which scrolls if they do not fit. */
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
      // Browsers ignore `snapToInterval`, so `pagingEnabled` makes them stop at whole columns.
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
