/*
 * Draws the education pictures, each in a light and a dark variant that differ only in the
 * background color. Small layout helpers arrange the shapes, and `pair` then puts the finished
 * drawing on both backgrounds. Coordinates refer to a sheet of 320 by 180 units.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Banknote, Calendar, Coin, Flag, PiggyBank, Sparkle } from '~/components/pictures/objects';

const GROUNDS = { light: '#F1EEF7', dark: '#3A3550' };

function pair(drawing: ReactNode) {
  const on = (ground: string) => (
    <Sheet viewBox="0 0 320 180">
      <Rect width={320} height={180} fill={ground} stroke="none" />
      {drawing}
      <Sparkle x={34} y={38} />
      <Sparkle x={290} y={144} r={5} />
    </Sheet>
  );
  return { imageLight: on(GROUNDS.light), imageDark: on(GROUNDS.dark) };
}

/**
 * Repeats `end` in three rows, so its coordinates are relative to a row of 192 by 36, not to the
 * sheet. Rows start 44 units apart, which leaves gaps of 8.
 */
const rows = (end: ReactNode) =>
  [28, 72, 116].map((y) => (
    <At key={y} x={64} y={y}>
      <Rect width={192} height={36} rx={6} fill={WHITE} />
      <Circle cx={20} cy={18} r={10} fill={PANEL} />
      <Path d="M40 14H104M40 23H80" />
      {end}
    </At>
  ));

const beside = (left: ReactNode, right: ReactNode) => (
  <>
    <At x={44} y={22} scale={1.7}>
      {left}
    </At>
    <At x={156} y={34} scale={1.5}>
      {right}
    </At>
  </>
);

/**
 * Later shapes cover earlier ones, so the order matters: in `bill-negotiation`, the accent circle
 * spans x from 184 to 232 and overlaps the paper's right edge at 200.
 */
export const educationPictures = {
  tags: pair(rows(<Path d="M140 18L149 9H180V27H149ZM151 17.9V18.1" fill={ACCENT} />)),
  payday: pair(beside(<Calendar />, <Banknote />)),
  goals: pair(
    <>
      {beside(<PiggyBank />, <Flag />)}
      <Coin x={102} y={40} r={13} />
    </>,
  ),
  'bill-negotiation': pair(
    <>
      <Path d="M110 24H200V156L185 147L170 156L155 147L140 156L125 147L110 156Z" fill={WHITE} />
      <Rect x={124} y={38} width={62} height={20} rx={4} fill={PANEL} />
      <Path d="M124 74H186M124 88H172M124 102H158" />
      <Coin x={76} y={128} r={18} />
      <Circle cx={208} cy={120} r={24} fill={ACCENT} />
      <Path d="M208 108V132M198 122L208 132L218 122" />
    </>,
  ),
  upcoming: pair(
    <>
      {rows(<Path d="M152 18H178" />)}
      <InkBadge symbol="repeat" x={256} y={146} />
    </>,
  ),
};
