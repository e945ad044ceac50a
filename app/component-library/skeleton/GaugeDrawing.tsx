import { Circle, Path, Svg } from 'react-native-svg';
import { useTheme } from '../theme/useTheme';

interface Props {
  /** In px. */
  width: number;
  height: number;
  /** Of the outer edge. */
  radius: number;
  thickness: number;
  /** From and to, in degrees anticlockwise from the right end. */
  bands: readonly (readonly [from: number, to: number])[];
  /** Only the two feet of the gauge, or every end of a band. */
  rounded: 'feet' | 'all';
}

const FEET = [180, 0];

/** Half a ring in several bands, standing on the bottom edge. */
export function GaugeDrawing({ width, height, radius, thickness, bands, rounded }: Props) {
  const color = useTheme().color('qz-component-skeletonLoader-default');
  const middle = radius - thickness / 2;
  // A round end reaches half the thickness further.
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
