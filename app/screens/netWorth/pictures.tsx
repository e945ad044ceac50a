/*
 * Builds the net worth drawings and debt icons as components that take only a size. Two factories
 * do this: one wraps a prepared drawing in a Sheet, the other strokes a single path in the theme's
 * icon color. The prepared drawings are created once, when the module loads, so they cannot depend
 * on props. The house is a shared shape that several pictures combine with other objects.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '~/component-library';
import {
  ACCENT,
  At,
  type DrawingSize,
  InkBadge,
  PANEL,
  Sheet,
  SYMBOLS,
  WHITE,
} from '~/components/pictures/ink';
import { Coin, OpenHand, PiggyBank, RisingBars } from '~/components/pictures/objects';

/**
 * Later shapes paint over earlier ones. The chimney comes first so that the roof hides its slanted
 * lower edge, and the roof comes after the walls to cover their top.
 */
const House = () => (
  <>
    <Path d="M46 22V12H53V28" fill={PANEL} />
    <Path d="M14 32L35 15L56 32V61A4 4 0 0 1 52 65H18A4 4 0 0 1 14 61Z" fill={WHITE} />
    <Path d="M8 33L35 10L62 33L58 38L35 19L12 38Z" fill={PANEL} />
    <Rect x={23} y={44} width={13} height={21} rx={2} fill={PANEL} />
    <Circle cx={35} cy={33} r={4} />
  </>
);

/**
 * The badge circle has no center of its own, so it sits at 0,0. A mark must be drawn around that
 * point too and stay within the radius of 14, as the plus sign does by running from -6 to 6.
 */
const houseWith = (mark: string) => (
  <>
    <House />
    <At x={58} y={57}>
      <Circle r={14} fill={ACCENT} />
      <Path d={mark} />
    </At>
  </>
);

/**
 * Returns a component, not an element, so callers can render the same drawing at different sizes.
 */
const picture = (drawing: ReactNode, viewBox?: string) =>
  function NetWorthPicture(size: DrawingSize) {
    return (
      <Sheet viewBox={viewBox} {...size}>
        {drawing}
      </Sheet>
    );
  };

export const HomeVector = picture(
  <At x={5}>
    <House />
  </At>,
);
export const HomeAddVector = picture(houseWith('M0 -6V6M-6 0H6'));
export const HomeQuestionVector = picture(
  houseWith('M-4 -3.5A4 4 0 1 1 1.5 0.2Q0 1 0 2.5M0 7V7.1'),
);
export const HomeNotFoundVector = picture(houseWith('M-5 -5L5 5M5 -5L-5 5'));
export const HomeHandVector = picture(
  <>
    <At x={19} y={1} scale={0.68}>
      <House />
    </At>
    <OpenHand />
  </>,
);

export const MoneyChartVector = picture(
  <At x={20} y={10} scale={0.62}>
    <RisingBars />
    <InkBadge symbol="dollar" />
  </At>,
);

export const NoDebtIcon = picture(
  <>
    <Path d="M48 54L54 48L71 64A4.5 4.5 0 0 1 64 71Z" fill={PANEL} />
    <Circle cx={34} cy={34} r={25} fill={WHITE} />
    <Circle cx={34} cy={34} r={17} fill={PANEL} />
    <At x={34} y={34} scale={1.3}>
      <Path d={SYMBOLS.check} />
    </At>
  </>,
);

/**
 * Three drawings stand side by side, so this picture needs its own wide viewBox. Its ratio of 210
 * to 96 is about 2.19, close to the 218 by 100 at which the intro screen shows it.
 */
export const NetWorthIntroV2VectorBackgroundSmall = picture(
  <>
    <At y={20}>
      <House />
    </At>
    <At x={132} y={16}>
      <PiggyBank />
    </At>
    <At x={64} y={14}>
      <RisingBars />
      <InkBadge symbol="trend" />
    </At>
    <Coin x={165} y={26} r={9} />
  </>,
  '0 0 210 96',
);

/**
 * Paths use a 24 by 24 grid. The stroke width is in grid units as well, so it scales with the
 * icon: at size 48, the line is 2.5 wide.
 */
const outline = (path: string) =>
  function DebtKindIcon({ size }: { size: number }) {
    const stroke = useTheme().color('qz-color-icon-default');
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
        <Path
          d={path}
          fill="none"
          stroke={stroke}
          strokeWidth={1.25}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };

export const Personal = outline(
  'M2 14V21M2 15H6L11 16Q13 17 12 18H8M12 18L19 15Q22 15 21 17L13 21L2 20M7 9A2.5 2.5 0 1 0 12 9A2.5 2.5 0 1 0 7 9M14 6A3 3 0 1 0 20 6A3 3 0 1 0 14 6',
);

export const LineOfCredit = outline(
  'M2 6L7 2L12 6ZM3.5 6V11M7 6V11M10.5 6V11M2 11H12M12 15H22V22H12ZM12 18H22M15 5H19V11M9 19H5V14',
);
