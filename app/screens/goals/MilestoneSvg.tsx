/*
 * Draws a milestone badge as an SVG: a round ground, then a body, an accent and sometimes a line
 * drawing on top. Small helpers build the path strings once, when the module loads, and `SHAPES`
 * maps each milestone to its paths. `MilestoneSvg` looks up the paths, picks full or muted colors,
 * and scales the drawing to `size`.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Row, useTheme } from '~/component-library';
import { ACCENT, INK, PANEL, WHITE } from '~/components/pictures/ink';
import { MILESTONE_LABELS, type MilestoneKey } from '~/models/goals/milestones';

/**
 * Starts at the leftmost point and draws two half circles, there and back. For example, `disc(32,
 * 32, 16)` starts at (16, 32), passes through (48, 32) and returns.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
/**
 * A bar 6 units high with round ends that reach 3 units beyond the 18-unit straight part. The
 * tenth-contribution stack places its bars 6 units apart, so they touch without gaps.
 */
const slab = (x: number, y: number) => `M${x} ${y}h18a3 3 0 0 1 0 6h-18a3 3 0 0 1 0 -6Z`;
/**
 * An S-shaped curve centered on (x, y), plus a short stroke above and below it. The path is open
 * and must be drawn without a fill.
 */
const dollar = (x: number, y: number) =>
  `M${x + 3.5} ${y - 4}h-5a2 2 0 0 0 0 4h3a2 2 0 0 1 0 4h-5M${x} ${y - 6.5}v2.5m0 8v2.5`;
/**
 * The wedge goes from the center up to the top of the disc, then clockwise to the end point in
 * `arc`. That string holds the large-arc flag, the sweep flag and the end point: 75 percent ends
 * at (16, 32) and needs the large-arc flag to take the long way round.
 */
const pie = (arc: string) => ({ body: disc(32, 32, 16), accent: `M32 32V16A16 16 0 ${arc}Z` });

/**
 * SVG paths in a 64 by 64 view box, from back to front. `accent` is filled with the accent color.
 */
const SHAPES: Record<MilestoneKey, { body: string; accent: string; lines?: string }> = {
  goalCreated: {
    body: 'M21 18a2 2 0 0 1 4 0v29a2 2 0 0 1 -4 0Z',
    accent: 'M25 18H46L41 26L46 34H25Z',
  },
  madeFirstContribution: {
    body: disc(32, 32, 16),
    accent: disc(32, 32, 11),
    lines: dollar(32, 32),
  },
  madeSecondContribution: {
    body: disc(26, 27, 11),
    accent: disc(37, 36, 12),
    lines: dollar(37, 36),
  },
  madeTenthContribution: {
    body: slab(22, 41) + slab(25, 35) + slab(21, 29) + slab(24, 23),
    accent: slab(22, 17),
  },
  saved25Percent: pie('0 1 48 32'),
  saved50Percent: pie('0 1 32 48'),
  saved75Percent: pie('1 1 16 32'),
  completedGoal: {
    body: 'M23 21H16V24Q17 31 25 32ZM41 21H48V24Q47 31 39 32ZM30 36H34V43H40V48H24V43H30Z',
    accent: 'M23 17H41V28A9 9 0 0 1 23 28Z',
  },
};

interface Props {
  milestoneKey: MilestoneKey;
  size: number;
  achieved: boolean;
  /** Whether to use the full colors. By default, only achieved milestones have them. */
  isColored?: boolean;
}

/**
 * `isColored` changes the looks alone. The spoken label follows `achieved`, so a colored preview
 * is still announced as not reached.
 */
export function MilestoneSvg({ milestoneKey, size, achieved, isColored = achieved }: Props) {
  const { color } = useTheme();
  const { body, accent, lines } = SHAPES[milestoneKey];
  const faint = color('qz-color-fill-subtle');
  // The muted look uses one fill for ground and body, so just the outline separates them.
  const look = isColored
    ? { ground: PANEL, body: WHITE, accent: ACCENT, ink: INK }
    : {
        ground: faint,
        body: faint,
        accent: color('qz-color-fill-track'),
        ink: color('qz-color-icon-disabled'),
      };

  return (
    <Row
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${MILESTONE_LABELS[milestoneKey]}, ${achieved ? 'reached' : 'not reached yet'}`}
    >
      <Svg width={size} height={size} viewBox="0 0 64 64" aria-hidden>
        <G stroke={look.ink} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
          <Circle
            cx={32}
            cy={32}
            r={29}
            fill={look.ground}
            strokeDasharray={isColored ? undefined : '1 5'}
          />
          <Path d={body} fill={look.body} />
          <Path d={accent} fill={look.accent} />
          {lines ? <Path d={lines} fill="none" /> : null}
        </G>
      </Svg>
    </Row>
  );
}
