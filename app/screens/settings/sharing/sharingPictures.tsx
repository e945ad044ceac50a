/*
 * Draws the sharing artwork as SVG. Both exported pictures reuse the same pair of people, and the
 * wider one adds a coin and a piggy bank to their right.
 */
import { Circle, Path } from 'react-native-svg';
import { ACCENT, At, type DrawingSize, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { Coin, PiggyBank } from '~/components/pictures/objects';

/**
 * The origin is the centre of the head; the shoulders start at y 13, 4 below its edge.
 */
const Person = ({ x, y, fill }: { x: number; y: number; fill: string }) => (
  <At x={x} y={y}>
    <Circle r={9} fill={fill} />
    <Path d="M-16 40V29A16 16 0 0 1 16 29V40Z" fill={fill} />
  </At>
);

/**
 * Later shapes cover earlier ones, so the order puts the white figure and the heart badge in
 * front.
 */
const Pair = () => (
  <>
    <Person x={46} y={18} fill={PANEL} />
    <Person x={24} y={24} fill={WHITE} />
    <At x={58} y={57}>
      <Circle r={14} fill={ACCENT} />
      <Path d="M0 6.5L-5.8 0.6A3.7 3.7 0 0 1 0 -3.6A3.7 3.7 0 0 1 5.8 0.6Z" />
    </At>
  </>
);

export const AccountSharingPictogram = (size: DrawingSize) => (
  <Sheet {...size}>
    <Pair />
  </Sheet>
);

export const ShareYourFinancesPicture = (size: DrawingSize) => (
  <Sheet viewBox="0 0 200 80" {...size}>
    <Pair />
    <At x={72}>
      <Coin x={33} y={15} r={9} />
      <PiggyBank />
    </At>
  </Sheet>
);
