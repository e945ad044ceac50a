import { memo } from 'react';
import { Path, Svg } from 'react-native-svg';

const CENTRE = 32;
const OUTER = 32;
const INNER = 26.88;

interface Props {
  size: number;
  color: string;
  /** The start and the end of the segment, in degrees clockwise from the top. */
  from: number;
  to: number;
}

function point(angle: number, radius: number): string {
  const radians = (angle * Math.PI) / 180;
  const x = CENTRE + radius * Math.sin(radians);
  const y = CENTRE - radius * Math.cos(radians);
  return `${x.toFixed(3)} ${y.toFixed(3)}`;
}

/** A part of a ring. Its ends are straight, not rounded. */
export const RingSegment = memo(function RingSegment({ size, color, from, to }: Props) {
  const isLarge = to - from > 180 ? 1 : 0;
  const path =
    `M${point(from, OUTER)}A${OUTER} ${OUTER} 0 ${isLarge} 1 ${point(to, OUTER)}` +
    `L${point(to, INNER)}A${INNER} ${INNER} 0 ${isLarge} 0 ${point(from, INNER)}Z`;
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" fill="none">
      <Path d={path} fill={color} />
    </Svg>
  );
});
