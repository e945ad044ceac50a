/*
 * Draws four icons for the credit screens from plain SVG shapes, each inside a Sheet that receives
 * the caller's size props. The two meter icons share one dial and differ just in the symbol of the
 * badge on top. Later shapes paint over earlier ones, so the order of the elements is part of each
 * drawing.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, type DrawingSize, InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

const Meter = () => (
  <>
    <Path d="M8 50a28 28 0 0 1 56 0v4a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4Z" fill={WHITE} />
    <Path d="M14 50a22 22 0 0 1 44 0h-7a15 15 0 0 0-30 0Z" fill={PANEL} />
    <Path d="M25 31l3.5 6M36 28v7M47 31l-3.5 6M36 50l7-8" />
    <Circle cx={36} cy={50} r={3} fill={WHITE} />
  </>
);

export const CreditMeterIcon = (size: DrawingSize) => (
  <Sheet {...size}>
    <Meter />
    <InkBadge symbol="trend" x={59} y={59} />
  </Sheet>
);

export const CreditScoreProcessingIcon = (size: DrawingSize) => (
  <Sheet {...size}>
    <Meter />
    <InkBadge symbol="clock" x={59} y={59} />
  </Sheet>
);

export const LockedIcon = (size: DrawingSize) => (
  <Sheet {...size}>
    <Path d="M19 33v-9a15 15 0 0 1 30 0v9h-7v-9a8 8 0 0 0-16 0v9Z" fill={PANEL} />
    <Rect x={11} y={33} width={46} height={34} rx={6} fill={WHITE} />
    <Path d="M34 50v8" />
    <Circle cx={34} cy={46} r={4} fill={PANEL} />
    <InkBadge symbol="clock" />
  </Sheet>
);

/**
 * The disc comes after the page and the handle, so it hides part of the page's right edge and the
 * inner end of the handle.
 */
export const MagnifyingGlassIcon = (size: DrawingSize) => (
  <Sheet {...size}>
    <Rect x={10} y={9} width={44} height={56} rx={5} fill={WHITE} />
    <Rect x={17} y={16} width={30} height={10} rx={3} fill={PANEL} />
    <Path d="M17 34h22M17 42h16M17 50h10" />
    <Path d="M58 62l9 9a2.8 2.8 0 0 0 4-4l-9-9" fill={WHITE} />
    <Circle cx={51} cy={51} r={14} fill={ACCENT} />
    <Path d="M43 51a8 8 0 0 1 8-8" />
  </Sheet>
);
