import type { ReactNode } from 'react';
import type { LayoutRectangle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { Box } from '../primitives/Box';

interface Props {
  /** Without it the chart only shows. */
  panResponder?: PanGesture | undefined;
  onLayout?: ((layout: LayoutRectangle) => void) | undefined;
  children?: ReactNode;
}

/** The place of a chart beside its axis, which fingers can run along. */
export function ChartTouchArea({ panResponder, onLayout, children }: Props) {
  const area = (
    <Box flex={1} onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout)}>
      {children}
    </Box>
  );
  return panResponder ? <GestureDetector gesture={panResponder}>{area}</GestureDetector> : area;
}
