/*
 * Draws small objects from react-native-svg shapes and returns them as fragments or groups without
 * a canvas, so they must be rendered inside an SVG root. Later shapes cover earlier ones, so the
 * order of the elements decides which edges stay visible. Drawings without props have fixed
 * coordinates, and a caller moves or scales them by wrapping them in `At`. The ones with `x`, `y`
 * and `r` are drawn around the origin and scaled so that `r` becomes their radius.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, At, PANEL, SYMBOLS, WHITE } from './ink';

// Everyday objects. Each fits into an area of 80 × 80.

export const Coin = ({ x, y, r = 10 }: { x: number; y: number; r?: number }) => (
  <At x={x} y={y} scale={r / 12}>
    <Circle r={12} fill={ACCENT} />
    <Path d={SYMBOLS.dollar} />
  </At>
);

/**
 * The legs, snout and tail come before the body, which hides their inner ends. The legs run from y
 * 56 to 70 and the body ends at 64, so at least their lowest 6 units stay visible.
 */
export const PiggyBank = () => (
  <>
    <Rect x={21} y={56} width={9} height={14} rx={3} fill={PANEL} />
    <Rect x={43} y={56} width={9} height={14} rx={3} fill={PANEL} />
    <Rect x={58} y={39} width={13} height={13} rx={4} fill={PANEL} />
    <Path d="M13 44Q6 43 8 36" />
    <Path
      d="M32 27H42C55 27 63 35 63 45.5S55 64 42 64H32C20 64 12 56 12 45.5S20 27 32 27Z"
      fill={WHITE}
    />
    <Path d="M46 30Q49 21 57 22Q58 29 55 35Z" fill={PANEL} />
    <Path d="M28 34H39" />
  </>
);

/**
 * The strip on the left repeats the cover's corner radius of 5, so both outlines match. A change
 * to one radius needs the same change in the other.
 */
export const Notebook = () => (
  <>
    <Rect x={12} y={9} width={46} height={58} rx={5} fill={WHITE} />
    <Path d="M22 9H17A5 5 0 0 0 12 14V62A5 5 0 0 0 17 67H22Z" fill={PANEL} />
    <Path d="M29 23H50M29 31H45M29 39H39" />
  </>
);

/**
 * The cuff is drawn last and ends at x 20, so it hides the edge of the hand, which starts at x 19.
 */
export const OpenHand = () => (
  <>
    <Path
      d="M19 50Q27 44 35 47L47 50Q51 52 49 56L64 49Q70 47 71 52Q71 55 67 57L48 68Q44 70 39 69L19 65Z"
      fill={WHITE}
    />
    <Path d="M49 56Q47 59 42 58L34 56" />
    <Rect x={8} y={46} width={12} height={24} rx={3} fill={PANEL} />
  </>
);

/**
 * The second path holds the sand of both halves as two closed subpaths. The plates touch the glass
 * exactly: they cover y 8 to 15 and 63 to 70, and the glass lies between 15 and 63.
 */
export const Hourglass = () => (
  <>
    <Path d="M17 15V21Q17 31 30 39Q17 47 17 57V63H53V57Q53 47 40 39Q53 31 53 21V15Z" fill={WHITE} />
    <Path d="M24 25H46Q43 31 35 35Q27 31 24 25ZM23 63Q26 53 35 50Q44 53 47 63Z" fill={PANEL} />
    <Rect x={12} y={8} width={46} height={7} rx={3.5} fill={PANEL} />
    <Rect x={12} y={63} width={46} height={7} rx={3.5} fill={PANEL} />
  </>
);

/**
 * The pot's rim comes last, because it hides both the lower end of the stem (y 44 to 48) and the
 * upper edge of the pot (y 52).
 */
export const Plant = () => (
  <>
    <Rect x={32.5} y={26} width={5} height={22} fill={WHITE} />
    <Path d="M35 34Q16 36 14 17Q33 16 35 34ZM35 28Q36 8 56 9Q55 29 35 28Z" fill={PANEL} />
    <Path d="M19 52H51L48 67Q47.4 71 43 71H27Q22.6 71 22 67Z" fill={WHITE} />
    <Rect x={15} y={44} width={40} height={9} rx={3} fill={PANEL} />
  </>
);

export const Calendar = () => (
  <>
    <Rect x={10} y={14} width={50} height={52} rx={5} fill={WHITE} />
    <Path d="M15 14H55A5 5 0 0 1 60 19V28H10V19A5 5 0 0 1 15 14Z" fill={PANEL} />
    <Path d="M19 38H25M32 38H38M45 38H51M19 47H25M32 47H38M19 56H25" />
  </>
);

/**
 * The pole follows the cloth and overlaps it by one unit, from x 20 to 21, so no gap appears
 * between them.
 */
export const Flag = () => (
  <>
    <Path d="M20 12H60L52 25L60 38H20Z" fill={PANEL} />
    <Rect x={15} y={8} width={6} height={58} rx={3} fill={WHITE} />
    <Rect x={8} y={63} width={28} height={8} rx={4} fill={WHITE} />
  </>
);

/**
 * The half circle of the cup reaches down to y 30 + 18 = 48 and so covers the top of the stem,
 * which starts at 46. The base starts at 61 and covers the stem's last unit.
 */
export const Trophy = () => (
  <>
    <Path d="M22 17H11V24Q12 36 26 38ZM58 17H69V24Q68 36 54 38Z" fill={PANEL} />
    <Rect x={36} y={46} width={8} height={16} fill={WHITE} />
    <Path d="M22 10H58V30A18 18 0 0 1 22 30Z" fill={WHITE} />
    <Rect x={25} y={61} width={30} height={9} rx={3} fill={PANEL} />
    <At x={40} y={28} scale={1.2}>
      <Path d={SYMBOLS.star} fill={ACCENT} />
    </At>
  </>
);

/**
 * The coin sits at the center of the note: 8 + 64 / 2 = 40 and 24 + 34 / 2 = 41.
 */
export const Banknote = () => (
  <>
    <Rect x={8} y={24} width={64} height={34} rx={5} fill={WHITE} />
    <Path d="M16 41H20M60 41H64" />
    <Coin x={40} y={41} />
  </>
);

/**
 * The columns run from y 28 to 60. The roof and the base are drawn later and overlap them by one
 * unit at each end. The x values are also the React keys, so they must differ.
 */
export const Bank = () => (
  <>
    {[15, 31, 47].map((x) => (
      <Rect key={x} x={x} y={28} width={9} height={32} fill={WHITE} />
    ))}
    <Path d="M9 29V24L35.5 9L62 24V29Z" fill={PANEL} />
    <Rect x={8} y={59} width={55} height={9} rx={3} fill={PANEL} />
  </>
);

/**
 * Subtracting the height from 57 puts all bars on one baseline: the heights 12, 22 and 36 start at
 * y 45, 35 and 21. A step of 14 with a width of 10 leaves gaps of 4. The heights serve as keys, so
 * they must differ.
 */
export const RisingBars = () => (
  <>
    <Rect x={9} y={10} width={54} height={56} rx={5} fill={WHITE} />
    {[12, 22, 36].map((height, index) => (
      <Rect
        key={height}
        x={17 + index * 14}
        y={57 - height}
        width={10}
        height={height}
        rx={2}
        fill={PANEL}
      />
    ))}
  </>
);

/**
 * The tips of the path lie 6 units from the origin, so `r / 6` makes `r` the distance from the
 * center to a tip.
 */
export const Sparkle = ({ x, y, r = 6 }: { x: number; y: number; r?: number }) => (
  <At x={x} y={y} scale={r / 6}>
    <Path d="M0 -6Q1 -1 6 0Q1 1 0 6Q-1 1 -6 0Q-1 -1 0 -6Z" fill={ACCENT} />
  </At>
);

export const Receipt = () => (
  <>
    <Path d="M12 14Q12 9 17 9H49Q54 9 54 14V70L47 66L40 70L33 66L26 70L19 66L12 70Z" fill={WHITE} />
    <Rect x={19} y={17} width={20} height={11} rx={2.5} fill={PANEL} />
    <Path d="M19 39H45M19 47H39M19 55H32" />
  </>
);

export const Calculator = () => (
  <>
    <Rect x={12} y={8} width={44} height={62} rx={6} fill={WHITE} />
    <Rect x={19} y={15} width={30} height={13} rx={3} fill={PANEL} />
    <Path d="M20 38H24M32 38H36M44 38H48M20 48H24M32 48H36M20 58H24M32 58H36" />
  </>
);

export const SubscriptionCard = () => (
  <>
    <Rect x={8} y={12} width={54} height={52} rx={6} fill={WHITE} />
    <Rect x={15} y={19} width={40} height={22} rx={4} fill={PANEL} />
    <Path d="M31 25L41 30L31 35Z" fill={WHITE} />
    <Path d="M15 49H38M15 56H30" />
  </>
);

export const PaymentCard = () => (
  <>
    <Rect x={8} y={20} width={64} height={42} rx={6} fill={WHITE} />
    <Rect x={8} y={29} width={64} height={9} fill={PANEL} />
    <Path d="M16 52H32M38 52H44" />
  </>
);

/**
 * The handle is drawn straight down from the origin, and the rotation turns it to the lower right.
 * It starts at 10, inside the lens radius of 12, so the lens must come later to cover the joint.
 */
export const Magnifier = ({ x, y, r = 12 }: { x: number; y: number; r?: number }) => (
  <At x={x} y={y} scale={r / 12}>
    <Rect x={-3} y={10} width={6} height={16} rx={3} fill={WHITE} transform="rotate(-45)" />
    <Circle r={12} fill={ACCENT} />
    <Path d="M-6.5 -1A6.5 6.5 0 0 1 -1 -6.5" />
  </At>
);
