import { memo, type ComponentType } from 'react';
import { Path } from 'react-native-svg';

export interface DrawingProps {
  /** A colour value, not a token. */
  color: string;
}

/** An icon's lines in the 24 by 24 box. They stay 1.25 wide at every drawn size. */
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
