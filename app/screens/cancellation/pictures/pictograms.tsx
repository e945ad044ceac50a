/*
 * Holds the line drawings of the cancellation screens as plain components that take only a size.
 * Each one places its shapes on a Sheet in fixed drawing units, so a new size scales the picture
 * without touching the coordinates. Shapes are painted in the order they are written, and a later
 * one covers an earlier one.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import {
  ACCENT,
  At,
  InkBadge,
  PANEL,
  Sheet,
  SYMBOLS,
  WHITE,
  type DrawingSize,
} from '~/components/pictures/ink';
import { Sparkle } from '~/components/pictures/objects';

/**
 * The board spans x 8 to 72, and its stripes start 20 units apart at x 23, 43 and 63. At a width
 * of 10 the third would reach 73, so its path stops at 72 and rounds that corner by 4 to match the
 * board.
 */
export const BlockedPictogram = (size: DrawingSize) => (
  <Sheet {...size}>
    <Rect x={17} y={24} width={6} height={44} rx={2} fill={WHITE} />
    <Rect x={57} y={24} width={6} height={44} rx={2} fill={WHITE} />
    <Rect x={11} y={66} width={18} height={5} rx={2} fill={PANEL} />
    <Rect x={51} y={66} width={18} height={5} rx={2} fill={PANEL} />
    <Circle cx={20} cy={17} r={7} fill={ACCENT} />
    <Circle cx={60} cy={17} r={7} fill={ACCENT} />
    <Rect x={8} y={31} width={64} height={18} rx={4} fill={WHITE} />
    <Path d="M23 31H33L23 49H13ZM43 31H53L43 49H33ZM63 31H68Q72 31 72 35L63 49H53Z" fill={PANEL} />
  </Sheet>
);

/**
 * The circle and the check share the centre 40, 42, so they must be moved together.
 */
export const SparkleCheck = (size: DrawingSize) => (
  <Sheet {...size}>
    <Circle cx={40} cy={42} r={23} fill={ACCENT} />
    <At x={40} y={42} scale={1.8}>
      <Path d={SYMBOLS.check} />
    </At>
    <Sparkle x={13} y={20} />
    <Sparkle x={67} y={16} r={5} />
    <Sparkle x={69} y={65} r={4} />
  </Sheet>
);

/**
 * The last path reuses corners of the white body, such as 29 47 and 60 25. A change to one path
 * has to be repeated in the other, or gaps appear along the fold.
 */
export const PaperPlane = (size: DrawingSize) => (
  <Sheet {...size}>
    <Path d="M29 47L33 66L44 54Z" fill={PANEL} />
    <Path d="M8 38L72 13L57 63L36 50L60 25L29 47Z" fill={WHITE} />
    <Path d="M29 47L60 25L36 50L33 66Z" fill={PANEL} />
  </Sheet>
);

/** A dumbbell, and the letter that ends the membership. */
export const GymScene = (size: DrawingSize) => (
  <Sheet viewBox="0 0 375 214" {...size}>
    <Rect x={44} y={131} width={150} height={12} rx={6} fill={WHITE} />
    <Rect x={56} y={112} width={14} height={50} rx={5} fill={WHITE} />
    <Rect x={70} y={98} width={20} height={78} rx={6} fill={PANEL} />
    <Rect x={148} y={98} width={20} height={78} rx={6} fill={PANEL} />
    <Rect x={168} y={112} width={14} height={50} rx={5} fill={WHITE} />
    <Rect x={222} y={48} width={84} height={96} rx={6} fill={WHITE} />
    <Path d="M238 68H290M238 80H278M238 92H266" />
    <Rect x={208} y={106} width={112} height={70} rx={6} fill={PANEL} />
    <Path d="M210 109L264 148L318 109" />
    <InkBadge symbol="check" x={318} y={168} />
    <Sparkle x={120} y={66} />
    <Sparkle x={332} y={52} r={5} />
  </Sheet>
);
