import { Circle, Path, Svg } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';

interface Props {
  /** All lengths are in px. */
  width: number;
  height: number;
  /** The radius of the outer edge. */
  radius: number;
  thickness: number;
  /** The start and end of each band, in degrees counterclockwise from the right end. */
  bands: readonly (readonly [from: number, to: number])[];
  /**
   * `feet` rounds only the two ends of the whole gauge, and `all` rounds both ends of each band.
   */
  rounded: 'feet' | 'all';
}

const FEET = [180, 0];

/** The placeholder for a gauge: the upper half of a ring, in several bands. */
export function GaugeDrawing({ width, height, radius, thickness, bands, rounded }: Props) {
  const color = useTheme().color('qz-component-skeletonLoader-default');
  const middle = radius - thickness / 2;
  // The angle by which a round end extends a band, in degrees. Each band is drawn shorter by this
  // angle, so that its total length stays correct.
  const reach = (Math.asin(thickness / 2 / middle) * 180) / Math.PI;
  const isRounded = (angle: number) => rounded === 'all' || FEET.includes(angle);
  const point = (angle: number) => ({
    x: width / 2 + middle * Math.cos((angle * Math.PI) / 180),
    y: height - middle * Math.sin((angle * Math.PI) / 180),
  });

  const ends = bands.map(([from, to]) => ({
    from: { ...point(isRounded(from) ? from - reach : from), isRounded: isRounded(from) },
    to: { ...point(isRounded(to) ? to + reach : to), isRounded: isRounded(to) },
  }));
  return (
    <Svg width={width} height={height}>
      {ends.map(({ from, to }) => (
        <Path
          key={from.x}
          d={`M${from.x} ${from.y}A${middle} ${middle} 0 0 1 ${to.x} ${to.y}`}
          stroke={color}
          strokeWidth={thickness}
          fill="none"
        />
      ))}
      {ends
        .flatMap(({ from, to }) => [from, to])
        .filter((end) => end.isRounded)
        .map(({ x, y }) => (
          <Circle key={x} cx={x} cy={y} r={thickness / 2} fill={color} />
        ))}
    </Svg>
  );
}
