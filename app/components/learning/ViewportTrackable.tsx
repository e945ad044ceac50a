/*
 * Wraps content and calls back when the viewport check, set to an interval of one second, finds it
 * in view.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useViewportCheck } from '~/components/impression/useViewportCheck';
import { isInViewport } from '~/models/learning/geometry';

interface Props {
  onEnterViewport: () => void;
  contentWidth: number;
  children: ReactNode;
}

const FILL = { flexGrow: 1 };

export function ViewportTrackable({ onEnterViewport, contentWidth, children }: Props) {
  const view = useViewportCheck({
    intervalMs: 1000,
    isSeen: (bounds, window) => isInViewport(bounds, window, contentWidth),
    onSeen: onEnterViewport,
  });
  // `collapsable={false}` keeps the native view on Android, where a view used only for layout may
  // be removed and could not be measured.
  return (
    <View ref={view} collapsable={false} style={FILL}>
      {children}
    </View>
  );
}
