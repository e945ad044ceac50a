/*
 * Draws a gray half ring of four segments with an icon inside it. It is decoration and is hidden
 * from screen readers, so the text beside it has to carry the meaning.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { arcPath, pointOnRing } from './arcPath';

const THICKNESS = 6.8;
/**
 * A stroke extends half its thickness to each side of its path. The radius 34 − 3.4 = 30.6 puts
 * the outer edge exactly on the border of the 68 × 34 view box.
 */
const RING = { x: 34, y: 34, radius: 34 - THICKNESS / 2 };
/** The angle that each round end of the half ring covers, in degrees. */
const CAP = 6.4;
/**
 * Each pair is the start and end of an arc in degrees. The start is the larger number, because
 * `arcPath` draws clockwise, here from left to right. The outer ends stop 6.4 degrees early, since
 * a circle of radius 3.4 on a ring of radius 30.6 covers about that angle, and so the round ends
 * finish at the bottom edge.
 */
const SEGMENTS = [
  [180 - CAP, 83.41],
  [80.1, 63.98],
  [60.61, 19.41],
  [15.89, CAP],
] as const;

export function EmptyCreditScoreChart() {
  const { color } = useTheme();
  const track = color('qz-color-fill-disabled');
  return (
    <Svg width={68} height={34} viewBox="0 0 68 34" aria-hidden>
      {SEGMENTS.map(([from, to]) => (
        <Path
          key={from}
          d={arcPath(RING, from, to)}
          fill="none"
          stroke={track}
          strokeWidth={THICKNESS}
        />
      ))}
      {[180 - CAP, CAP]
        .map((end) => pointOnRing(RING, end))
        .map(({ x, y }) => (
          <Circle key={x} cx={x} cy={y} r={THICKNESS / 2} fill={track} />
        ))}
      <G
        transform="translate(24 14)"
        fill="none"
        stroke={color('qz-color-icon-disabled')}
        strokeWidth={1.25}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d="M6.4 8.4a1.4 1.4 0 0 1 2-2l8.2 8.2a1.4 1.4 0 0 1-2 2Z" />
        <Path d="M7 1v1.8M1 7h1.8M2.6 2.6l1.3 1.3M11.4 2.6l-1.3 1.3M2.6 11.4l1.3-1.3M12 7h1.4" />
      </G>
    </Svg>
  );
}
