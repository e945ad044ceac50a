/*
 * Turns scores into angles on a half circle, from 180 degrees at `min` down to 0 at the last upper
 * bound. The segments and the dot use the same conversion, so they line up.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { type ColorName, useTheme } from '~/component-library';
import { arcPath, pointOnRing } from '../arcPath';

/**
 * Taken off both ends of a segment, so neighbors are 3.5 degrees apart.
 */
const GAP_DEGREES = 1.75;

interface Props {
  value: number;
  min: number;
  /**
   * In ascending order of `upperBound`; the last one sets the maximum.
   */
  segments: readonly { upperBound: number; color: ColorName }[];
  diameter: number;
  strokeWidth: number;
}

/** A half ring of colored segments, with a dot at the value. */
export function SegmentedProgressGauge({ value, min, segments, diameter, strokeWidth }: Props) {
  const { color } = useTheme();
  // The radius runs to the middle of the stroke. A diameter of 65 and a stroke of 7 give 29, so
  // the outer edge is at 32.5.
  const ring = { x: diameter / 2, y: diameter / 2 + 1, radius: (diameter - strokeWidth) / 2 };
  // Without segments, the range is 1 wide, which avoids a division by zero below.
  const max = segments.at(-1)?.upperBound ?? min + 1;
  // Values outside the range are clamped to its ends. In a range from 0 to 100, 25 gives 135
  // degrees and 120 gives 0.
  const toDegrees = (at: number) =>
    180 * (1 - (Math.min(max, Math.max(min, at)) - min) / (max - min));
  const marker = pointOnRing(ring, toDegrees(value));
  return (
    <Svg width={diameter} height={38} aria-hidden>
      {segments.map((segment, index) => (
        <Path
          key={segment.upperBound}
          d={arcPath(
            ring,
            toDegrees(segments[index - 1]?.upperBound ?? min) - GAP_DEGREES,
            toDegrees(segment.upperBound) + GAP_DEGREES,
          )}
          fill="none"
          stroke={color(segment.color)}
          strokeWidth={strokeWidth}
        />
      ))}
      <Circle
        cx={marker.x}
        cy={marker.y}
        r={strokeWidth / 2 - 1}
        strokeWidth={2}
        fill={color('qz-color-fill-default')}
        stroke={color('qz-color-border-bold')}
      />
    </Svg>
  );
}
