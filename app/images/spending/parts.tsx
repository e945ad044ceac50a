import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { ACCENT, PANEL, Sheet } from '~/components/pictures/ink';

type At = { x: number; y: number };
type Area = At & { width: number; height: number };

interface SceneProps {
  width: number;
  height: number;
  /**
   * The coordinates in which the children are drawn, such as `0 0 80 80`. Defaults to the displayed
   * size.
   */
  viewBox?: string;
  children: ReactNode;
}

export const Drawing = ({ width, height, viewBox, children }: SceneProps) => (
  <Sheet width={width} height={height} viewBox={viewBox ?? `0 0 ${width} ${height}`}>
    {children}
  </Sheet>
);

export const Backdrop = ({ x, y, r }: At & { r: number }) => (
  <Circle cx={x} cy={y} r={r} stroke="none" fill={useTheme().color('qz-color-fill-accent')} />
);

export const Paper = ({
  fill = 'white',
  rx = 6,
  ...area
}: Area & { fill?: string; rx?: number }) => <Rect {...area} rx={rx} fill={fill} />;

/** Horizontal lines that represent text in a picture. */
export const Writing = ({ x, y, lengths }: At & { lengths: number[] }) => (
  <Path d={lengths.map((length, index) => `M${x} ${y + index * 7}h${length}`).join('')} />
);

export const SYMBOLS = {
  dollar:
    'M3.5 -3.5Q2.8 -5.2 0 -5.2Q-3.6 -5.2 -3.6 -2.6Q-3.6 -0.6 0 0Q3.6 0.6 3.6 2.6Q3.6 5.2 0 5.2Q-2.8 5.2 -3.5 3.5M0 -7.5V-5.2M0 5.2V7.5',
  tick: 'M-5.5 0.5L-1.5 4.5L5.5 -4',
  cross: 'M-4.5 -4.5L4.5 4.5M4.5 -4.5L-4.5 4.5',
  up: 'M0 6V-6M-5 -1L0 -6L5 -1',
  question: 'M-4 -3Q-4 -7 0 -7Q4 -7 4 -3.5Q4 -1.5 1.8 -0.4Q0 0.6 0 2.5M0 6.8V7',
};

/** A disc with one of the `SYMBOLS`, such as a dollar sign. */
export const Disc = ({ x, y, symbol, fill = ACCENT }: At & { symbol: string; fill?: string }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={14} fill={fill} />
    <Path d={symbol} />
  </G>
);

/** A stack of coins, seen from the side. `y` is the bottom of the stack. */
export const Coins = ({ x, y, count }: At & { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <Rect
      key={index}
      x={x + (index % 2) * 2}
      y={y - (index + 1) * 8}
      width={32}
      height={8}
      rx={3}
      fill={index % 2 ? PANEL : 'white'}
    />
  ));

/** The bars of a chart, next to each other. `y` is the bottom of the bars. */
export const Bars = ({ x, y, heights, step = 16 }: At & { heights: number[]; step?: number }) =>
  heights.map((height, index) => (
    <Rect
      key={index}
      x={x + index * step}
      y={y - height}
      width={step * 0.6}
      height={height}
      rx={2}
      fill={index % 2 ? ACCENT : PANEL}
    />
  ));

/** A ring of three slices. */
export const Donut = ({ x, y, r }: At & { r: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={r} fill="white" />
    <Path d={`M0 0V${-r}A${r} ${r} 0 0 1 ${r * 0.6} ${r * 0.8}Z`} fill={PANEL} />
    <Path d={`M0 0L${r * 0.6} ${r * 0.8}A${r} ${r} 0 0 1 ${-r * 0.8} ${r * 0.6}Z`} fill={ACCENT} />
    <Ellipse rx={r * 0.55} ry={r * 0.55} fill="white" />
  </G>
);
