import type { ReactNode } from 'react';
import type { LayoutRectangle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { Box } from '../primitives/Box';
import { useFinger } from '../touch/useFinger';
import { PRESS_MS } from './chartMetrics';

interface Props {
  /** Without it the chart only shows. */
  panResponder?: PanGesture | undefined;
  onLayout?: ((layout: LayoutRectangle) => void) | undefined;
  children?: ReactNode;
}

/** The place of a chart beside its axis, which fingers can run along. */
export function ChartTouchArea({ panResponder, onLayout, children }: Props) {
  // From then on the finger belongs to the chart, wherever it goes.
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
