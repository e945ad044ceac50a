import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, PANEL, Sheet, SYMBOLS, WHITE } from '~/components/pictures/ink';
import { Scene, type SceneLayer } from '~/components/pictures/Scene';
import type { ChallengeType } from '~/models/challenges/Challenge';

const medal = (fill: string) => (
  <>
    <Path
      d="M37 4.7Q40 3 43 4.7L69 19.7Q72 21.5 72 25V55Q72 58.5 69 60.3L43 75.3Q40 77 37 75.3L11 60.3Q8 58.5 8 55V25Q8 21.5 11 19.7Z"
      fill={fill}
    />
    <Circle cx={40} cy={40} r={23} fill={WHITE} />
  </>
);

const DRAWINGS: Record<ChallengeType, [medal: ReactNode, emblem: ReactNode]> = {
  challenge_accepted: [
    medal('#FFE3A8'),
    <Path key="flag" d="M31 54V27H52L47 34L52 41H31" fill={ACCENT} />,
  ],
  financial_pulse: [medal(ACCENT), <Path key="pulse" d="M24 41H32L37 28L44 52L48 41H56" />],
  weekly_snapshot: [
    medal(PANEL),
    <>
      <Rect x={27} y={40} width={7} height={12} rx={2} fill={PANEL} />
      <Rect x={36.5} y={28} width={7} height={24} rx={2} fill={ACCENT} />
      <Rect x={46} y={35} width={7} height={17} rx={2} fill={PANEL} />
    </>,
  ],
  bad_habit_breaker: [
    medal('#D5EBD9'),
    <Path key="bolt" d="M43 24L29 43H39L37 56L51 37H41Z" fill="#FFE3A8" />,
  ],
};

const STARS = [
  [9, 9],
  [72, 70],
].map(([x = 0, y = 0]) => (
  <At key={x} x={x} y={y} scale={0.8}>
    <Path d={SYMBOLS.star} fill="#FFE3A8" />
  </At>
));

export const ChallengeBadge = ({ image, size }: { image: ChallengeType; size: number }) => (
  <Sheet width={size} height={size}>
    {DRAWINGS[image][0]}
    {DRAWINGS[image][1]}
  </Sheet>
);

interface AnimatedProps {
  riveSource: ChallengeType;
  size: number;
  hasStars?: boolean;
}

/**
 * Shows a badge whose animation begins after about 200 ms, when the screen has finished opening.
 */
export function AnimatedChallengeBadge({ riveSource, size, hasStars }: AnimatedProps) {
  const [ground, emblem] = DRAWINGS[riveSource];
  const layers: SceneLayer[] = [
    { drawing: ground, from: { scale: 0.6 }, during: [0.095, 0.4] },
    { drawing: emblem, from: { y: 8, scale: 0.5 }, during: [0.25, 0.55] },
    { drawing: hasStars && STARS, from: { scale: 0.4 }, during: [0.4, 0.8] },
  ];
  return <Scene layers={layers} width={size} height={size} />;
}
