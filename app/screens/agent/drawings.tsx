/*
 * Builds the pictures for the agent screens from shared SVG parts. `drawing` turns a group of
 * parts into a component whose only prop is its size, and later parts are painted over earlier
 * ones.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

/**
 * `parts` is created once, when the module loads, so it can't depend on props or hooks.
 */
const drawing = (parts: ReactNode) =>
  function Drawing({ size = 160 }: { size?: number }) {
    return (
      <Sheet width={size} height={size}>
        {parts}
      </Sheet>
    );
  };

/**
 * The symbol is drawn around 0,0, the center of the circle, and has to fit its radius of 14. The
 * cross of `SadPhone`, for example, reaches from -5 to 5.
 */
const badge = (symbol: string) => (
  <At x={58} y={57}>
    <Circle r={14} fill={ACCENT} />
    <Path d={symbol} />
  </At>
);

const phone = (
  <>
    <Rect x={16} y={8} width={38} height={64} rx={6} fill={WHITE} />
    <Path d="M31 13.5h8" />
  </>
);

const TICK = 'M-6 .5L-2 4.5L6-4';

/**
 * The mouth starts and ends at the same height and arches upward between, which makes it a frown.
 */
export const SadPhone = drawing(
  <>
    {phone}
    <Rect x={22} y={20} width={26} height={24} rx={4} fill={PANEL} />
    <Path d="M30 28v2M40 28v2M30 38a6.5 6.5 0 0 1 10 0" />
    {badge('M-5-5L5 5M5-5L-5 5')}
  </>,
);

export const SuccessCheck = drawing(
  <>
    <Circle cx={40} cy={40} r={31} fill={WHITE} />
    <Circle cx={40} cy={40} r={23} fill={PANEL} />
    <Path d="M30 41l7 7l14-15" />
  </>,
);

export const RotaryPhone = drawing(
  <>
    <Path d="M27 28h26l13 29v6a4 4 0 0 1-4 4H18a4 4 0 0 1-4-4v-6Z" fill={WHITE} />
    <Path
      d="M8 28c0-10 12-15 32-15s32 5 32 15v3a3 3 0 0 1-3 3h-9a3 3 0 0 1-3-3v-7H23v7a3 3 0 0 1-3 3h-9a3 3 0 0 1-3-3Z"
      fill={PANEL}
    />
    <Circle cx={40} cy={48} r={13} fill={ACCENT} />
    <Circle cx={40} cy={48} r={3.5} fill={WHITE} />
    <Path d="M40 39.5v.1M46 42v.1M34 42v.1M31.5 48v.1M34 54v.1M40 56.5v.1M46.5 52.5l3 2" />
  </>,
);

/**
 * Only `x` varies, so the posts stand on one ground line, at 64 + 6 = 70.
 */
const post = (x: number) => (
  <At x={x}>
    <Rect x={-3} y={22} width={6} height={44} fill={WHITE} />
    <Circle cy={19} r={6} fill={PANEL} />
    <Rect x={-9} y={64} width={18} height={6} rx={3} fill={PANEL} />
  </At>
);

/**
 * The rope comes first so that the posts cover its ends: it runs from 18 to 62, and the posts
 * stand at 16 and 64.
 */
export const VelvetRopes = drawing(
  <>
    <Path d="M18 28c8 20 36 20 44 0v8c-8 19-36 19-44 0Z" fill={ACCENT} />
    {post(16)}
    {post(64)}
  </>,
);

export const Assistant = drawing(
  <>
    {phone}
    <Path d="M25 21h17a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H27l-5 4V24a3 3 0 0 1 3-3Z" fill={PANEL} />
    <Path d="M23 45h18M23 52h13M23 59h8" />
    {badge('M0-8c1 5 3 7 8 8c-5 1-7 3-8 8c-1-5-3-7-8-8c5-1 7-3 8-8Z')}
  </>,
);

/**
 * Places its circle like `badge` but can't use it, because that one has a fixed fill.
 */
export const TermsAccepted = drawing(
  <>
    {phone}
    <Rect x={22} y={20} width={26} height={14} rx={4} fill={PANEL} />
    <Path d="M23 43h18M23 50h13" />
    <At x={58} y={57}>
      <Circle r={14} fill="#BFE5C9" />
      <Path d={TICK} />
    </At>
  </>,
);
