import type { ReactNode } from 'react';
import type { LayoutRectangle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { Box } from '../primitives/Box';
import { useFinger } from '../touch/useFinger';
import { PRESS_MS } from './chartMetrics';

interface Props {
  /** If missing, the chart does not react to touches. */
  panResponder?: PanGesture | undefined;
  onLayout?: ((layout: LayoutRectangle) => void) | undefined;
  children?: ReactNode;
}

/** The area of a chart, without its axis, where a finger can select a point of the line. */
export function ChartTouchArea({ panResponder, onLayout, children }: Props) {
  // In a browser, a finger that has rested for `PRESS_MS` controls the chart and no longer scrolls
  // the page.
  const finger = useFinger({
    isEnabled: panResponder !== undefined,
    wants: ({ restedMs }) => restedMs >= PRESS_MS,
  });
  const area = (
    <Box ref={finger} flex={1} onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout)}>
      {children}
    </Box>
  );
  return panResponder ? <GestureDetector gesture={panResponder}>{area}</GestureDetector> : area;
}
