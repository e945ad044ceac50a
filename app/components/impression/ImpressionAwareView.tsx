/*
 * Wraps its children in one native view and lets `useViewportCheck` measure it every 500 ms until
 * `isSeen` accepts the bounds.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useViewportCheck, type Bounds } from './useViewportCheck';

interface Props {
  /** Called once, as soon as the whole view is inside the window. */
  onEnterViewport: () => void;
  fillParent?: boolean;
  children: ReactNode;
}

const FILL = { flexGrow: 1, flexShrink: 1 } as const;
const STRETCH = { alignSelf: 'stretch' } as const;

/**
 * Zero `bottom` is refused because a measurement of all zeros would pass the other tests. An 800
 * px high view in a 700 px window can't pass.
 */
const isSeen = ({ top, bottom, left, right }: Bounds, window: { width: number; height: number }) =>
  top >= 0 && bottom <= window.height && bottom !== 0 && left >= 0 && right <= window.width;

export function ImpressionAwareView({ onEnterViewport, fillParent = true, children }: Props) {
  const view = useViewportCheck({ intervalMs: 500, isSeen, onSeen: onEnterViewport });
  return (
    <View ref={view} collapsable={false} style={fillParent ? FILL : STRETCH}>
      {children}
    </View>
  );
}
