import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';

// Fixed colors instead of theme colors, because the drawings look the same in light and dark mode.
export const INK = '#111111';
export const WHITE = '#FFFFFF';
export const PANEL = '#E7E2F2';
export const ACCENT = '#FEE7E7';

export interface DrawingSize {
  width?: number | string | undefined;
  height?: number | string | undefined;
}

interface SheetProps extends DrawingSize {
  viewBox?: string | undefined;
  children: ReactNode;
}

/** An SVG canvas that gives all shapes a dark outline. By default, it fills its parent. */
export const Sheet = ({
  width = '100%',
  height = '100%',
  viewBox = '0 0 80 80',
  children,
}: SheetProps) => (
  <Svg width={width} height={height} viewBox={viewBox} aria-hidden>
    <G fill="none" stroke={INK} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  </Svg>
);

interface AtProps {
  x?: number;
  y?: number;
  scale?: number;
  children: ReactNode;
}

/** Moves and scales an object, but keeps the width of its lines. */
export const At = ({ x = 0, y = 0, scale = 1, children }: AtProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`} strokeWidth={2 / scale}>
    {children}
  </G>
);

/** The paths of the symbols. Each is centered on the origin and about 14 units wide. */
export const SYMBOLS = {
  check: 'M-6 0L-2 4.5L6 -4.5',
  dollar:
    'M4 -4.5H-1.5A2.25 2.25 0 0 0 -1.5 0H1.5A2.25 2.25 0 0 1 1.5 4.5H-4M0 -7.5V-4.5M0 4.5V7.5',
  clock: 'M0 -7V0L5 3.5',
  up: 'M0 6.5V-6.5M-5.5 -1L0 -6.5L5.5 -1',
  down: 'M0 -6.5V6.5M-5.5 1L0 6.5L5.5 1',
  link: 'M-3 3L3 -3M-1 -4.5L0.5 -6A3.9 3.9 0 0 1 6 -0.5L4.5 1M1 4.5L-0.5 6A3.9 3.9 0 0 1 -6 0.5L-4.5 -1',
  scissors:
    'M-3 -2.5L7 5.5M-3 2.5L7 -5.5M-2.4 -4.3A2.5 2.5 0 1 0 -2.4 -4.2M-2.4 4.2A2.5 2.5 0 1 0 -2.4 4.3',
  trend: 'M-7 4.5L-2.5 -0.5L1 2.5L7 -4M2.5 -4H7V0.5',
  pencil: 'M-6 6L-5 1.5L2.5 -6L6 -2.5L-1.5 5ZM0.5 -4L4 -0.5',
  star: 'M0 -7L2.1 -2.4L7 -1.8L3.4 1.6L4.3 6.5L0 4.1L-4.3 6.5L-3.4 1.6L-7 -1.8L-2.1 -2.4Z',
  repeat: 'M6 1A6 6 0 1 1 4.5 -4M5.5 -7.5V-3H1',
  padlock: 'M-5 -1H5V6H-5ZM-3 -1V-3.5A3 3 0 0 1 3 -3.5V-1',
  percent: 'M-5 5L5 -5M-4 -4.1V-3.9M4 3.9V4.1',
} as const;

/**
 * A disc with a symbol that shows the meaning of a drawing, by default in the lower right corner.
 */
export const InkBadge = ({
  symbol,
  x = 58,
  y = 57,
}: {
  symbol: keyof typeof SYMBOLS;
  x?: number;
  y?: number;
}) => (
  <At x={x} y={y}>
    <Circle r={14} fill={ACCENT} />
    <Path d={SYMBOLS[symbol]} />
  </At>
);
