import { memo, type ComponentType } from 'react';
import { Path } from 'react-native-svg';

export interface DrawingProps {
  /** A color value such as `#111111`, not a token. */
  color: string;
}

/**
 * Creates an icon from path data on a 24 × 24 grid. Its lines are 1.25 px wide at every icon size.
 */
export function createDrawing(name: string, data: string): ComponentType<DrawingProps> {
  const Drawing = memo(({ color }: DrawingProps) => (
    <Path
      d={data}
      fill="none"
      stroke={color}
      strokeWidth={1.25}
      strokeLinecap="round"
      strokeLinejoin="round"
      vectorEffect="non-scaling-stroke"
    />
  ));
  Drawing.displayName = name;
  return Drawing;
}
