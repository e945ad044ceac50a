/*
 * Draws the pictures of the loan introductions as vector shapes. The house takes its line colour
 * from the theme, while the other two are composed of shared inks and objects on a `Sheet`.
 */
import Svg, { Ellipse, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { ACCENT, At, PANEL, Sheet, SYMBOLS, WHITE } from '~/components/pictures/ink';
import { Coin, Sparkle } from '~/components/pictures/objects';

/** A plain house, because we may not copy the official logo. */
export function EqualHousingLenderLogoVector() {
  const stroke = useTheme().color('qz-color-text-subtle');
  return (
    <Svg width={28} height={28} viewBox="0 0 28 28" aria-hidden>
      <Path
        d="M2 13L14 3L26 13M5 11V25H23V11M10 15H18M10 19H18"
        fill="none"
        stroke={stroke}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The pencil is drawn upright and then turned by 35 degrees around the point (34, 40), so its
 * parts can keep simple coordinates. The coin and the sparkle are outside the group and don't
 * turn.
 */
export const PencilCoinIllustration = () => (
  <Sheet width={104} height={104}>
    <G transform="rotate(35 34 40)">
      <Rect x={27} y={6} width={14} height={14} rx={4} fill={ACCENT} />
      <Rect x={27} y={15} width={14} height={43} fill={PANEL} />
      <Path d="M27 58H41L34 73Z" fill={WHITE} />
      <Path d="M34 22V51" />
    </G>
    <Coin x={57} y={56} r={15} />
    <Sparkle x={67} y={26} />
  </Sheet>
);

/**
 * Each leaf pair has an x, a y and an angle in degrees. The y is also the React key, so it must
 * differ between entries.
 */
const LEAVES = [
  [50, 66, -75],
  [39, 58, -55],
  [32, 46, -30],
  [29, 33, -10],
  [32, 19, 15],
] as const;

/**
 * Draws the left branch only. The right one is the same branch mirrored, which maps x to 160 - x:
 * the pair at 50 lands at 110, equally far from the star at 80.
 */
const Laurel = () =>
  LEAVES.map(([x, y, angle]) => (
    <G key={y} transform={`translate(${x} ${y}) rotate(${angle})`}>
      <Ellipse cx={-5} rx={4} ry={8} fill={PANEL} transform="rotate(-25)" />
      <Ellipse cx={4} rx={4} ry={8} fill={WHITE} transform="rotate(20)" />
    </G>
  ));

/** Contains no rating, because no review site has rated these loans. */
export const TrustPilotAndLaurels = () => (
  <Sheet width={160} height={80} viewBox="0 0 160 80">
    <Laurel />
    <G transform="translate(160 0) scale(-1 1)">
      <Laurel />
    </G>
    <At x={80} y={38} scale={2.6}>
      <Path d={SYMBOLS.star} fill={ACCENT} />
    </At>
  </Sheet>
);
