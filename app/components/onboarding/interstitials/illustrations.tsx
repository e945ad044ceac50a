/*
 * Draws the pictures for the intro slides from a few shared shapes. Each picture is a list of
 * layers for `illustration`, painted in order, so later layers cover earlier ones. Layers without
 * `from` and `during` form the base. The others start from an offset or a smaller scale and arrive
 * within their share of the scene's time, where 0 is the start and 1 the end.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Box } from '~/component-library';
import { ACCENT, At, InkBadge, PANEL, SYMBOLS, WHITE } from '~/components/pictures/ink';
import {
  Bank,
  Calculator,
  Calendar,
  Coin,
  PaymentCard,
  PiggyBank,
  Receipt,
  Sparkle,
} from '~/components/pictures/objects';
import { Scene, type SceneLayer } from '~/components/pictures/Scene';

/**
 * Creates an illustration whose layers appear one after the other, on a disc in the theme's color.
 */
const illustration = (layers: SceneLayer[], defaultSize = 329) =>
  function Illustration({ size = defaultSize }: { size?: number }) {
    // Drawings use a space of 200 by 200 units whatever the size, so at 329 one unit is about 1.6
    // wide. The disc covers 88% of that, from 12 to 188, and drawings may reach beyond it.
    return (
      <Box width={size} height={size} alignItems="center" justifyContent="center">
        <Box
          width="88%"
          height="88%"
          backgroundColor="qz-color-fill-accent"
          borderRadius="qz-dimension-border-radius-round"
        />
        <Scene
          position="absolute"
          width={size}
          height={size}
          viewBox="0 0 200 200"
          layers={layers}
        />
      </Box>
    );
  };

/**
 * Starts 16 lower than the final place, because y grows downwards.
 */
const RISING = { y: 16 };
const GROWING = { scale: 0.85 };

/**
 * Spans 62 to 138 across and 26 to 174 down, which centers it on the point 100, 100.
 */
const Phone = () => (
  <>
    <Rect x={62} y={26} width={76} height={148} rx={13} fill={WHITE} />
    <Path d="M92 35H108" />
  </>
);

/**
 * The two text lines start at 25 and end at 62% and 50% of the width, so a row must be wider than
 * 50 for the second line to point the right way. At a width of 96 they end at 59.5 and 48, and the
 * dash lies between 79 and 87. The dot changes color on a white row to stay visible.
 */
const ListRow = ({ x, y, width, fill }: { x: number; y: number; width: number; fill: string }) => (
  <At x={x} y={y}>
    <Rect width={width} height={24} rx={6} fill={fill} />
    <Circle cx={13} cy={12} r={6} fill={fill === WHITE ? PANEL : WHITE} />
    <Path d={`M25 9H${width * 0.62}M25 16H${width * 0.5}M${width - 17} 12H${width - 9}`} />
  </At>
);

/**
 * Each row shares a layer with its object, so the two move together, from the side on which the
 * object stands. The time spans overlap, so the next pair sets off before the previous one has
 * arrived. Rows 24 high at steps of 30 leave gaps of 6.
 */
export const LinkAccounts = illustration([
  { drawing: <Phone /> },
  {
    drawing: (
      <>
        <ListRow x={68} y={48} width={64} fill={PANEL} />
        <At x={2} y={24} scale={0.8}>
          <Bank />
        </At>
      </>
    ),
    from: { x: -16 },
    during: [0, 0.4],
  },
  {
    drawing: (
      <>
        <ListRow x={68} y={78} width={64} fill={PANEL} />
        <At x={138} y={58} scale={0.75}>
          <PaymentCard />
        </At>
      </>
    ),
    from: { x: 16 },
    during: [0.25, 0.65],
  },
  {
    drawing: (
      <>
        <ListRow x={68} y={108} width={64} fill={PANEL} />
        <At x={2} y={100} scale={0.75}>
          <PiggyBank />
        </At>
      </>
    ),
    from: { x: -16 },
    during: [0.45, 0.85],
  },
  { drawing: <InkBadge symbol="link" x={136} y={154} />, from: GROWING, during: [0.7, 1] },
]);

/**
 * The shield is painted after the phone, because it overlaps the phone's lower right corner. This
 * picture is a little larger by default than the others.
 */
export const EasyAndSecure = illustration(
  [
    {
      drawing: (
        <>
          <Phone />
          <Circle cx={100} cy={61} r={12} fill={PANEL} />
          <Rect x={71} y={82} width={58} height={16} rx={5} fill={PANEL} />
          <Path d="M80 90H81M88 90H89M96 90H97M104 90H105M112 90H113" strokeWidth={3.5} />
          <Rect x={71} y={105} width={58} height={16} rx={8} fill={ACCENT} />
        </>
      ),
    },
    {
      drawing: (
        <At x={140} y={134}>
          <Path d="M0 -38L31 -27V0Q31 26 0 39Q-31 26 -31 0V-27Z" fill={WHITE} />
          <Path d="M0 -30L23 -21.5V0Q23 20 0 30Q-23 20 -23 0V-21.5Z" fill={PANEL} />
          <At scale={1.9}>
            <Path d={SYMBOLS.padlock} />
          </At>
        </At>
      ),
      from: RISING,
      during: [0.1, 0.6],
    },
    {
      drawing: (
        <>
          <InkBadge symbol="check" x={56} y={66} />
          <Sparkle x={158} y={66} r={9} />
          <Sparkle x={40} y={126} />
        </>
      ),
      from: GROWING,
      during: [0.55, 1],
    },
  ],
  345,
);

/**
 * The base leaves a gap between its rows, from 84 to 132. The highlighted row slides into it,
 * tilted and reaching past the right edge of the sheet at 150, and the scissors then land on its
 * outer end.
 */
export const CancelSubs = illustration([
  {
    drawing: (
      <>
        <Rect x={38} y={34} width={112} height={132} rx={10} fill={WHITE} />
        <Path d="M48 48H92" />
        <ListRow x={46} y={60} width={96} fill={PANEL} />
        <ListRow x={46} y={132} width={96} fill={PANEL} />
      </>
    ),
  },
  {
    drawing: (
      <G transform="rotate(-4 110 108)">
        <ListRow x={60} y={96} width={106} fill={ACCENT} />
      </G>
    ),
    from: { x: -20 },
    during: [0.1, 0.6],
  },
  {
    drawing: (
      <At x={160} y={130} scale={1.35}>
        <InkBadge symbol="scissors" x={0} y={0} />
      </At>
    ),
    from: GROWING,
    during: [0.55, 1],
  },
]);

/**
 * The box must stay after the first layer: it hides the lower part of the calculator and the
 * receipt, which therefore seem to rise out of it.
 */
export const ToolsToSave = illustration([
  {
    drawing: (
      <>
        <G transform="rotate(-10 64 110)">
          <At x={30} y={48}>
            <Calculator />
          </At>
        </G>
        <G transform="rotate(9 136 110)">
          <At x={104} y={46}>
            <Receipt />
          </At>
        </G>
        <Coin x={100} y={92} r={15} />
      </>
    ),
    from: { y: 30 },
    during: [0, 0.6],
  },
  {
    drawing: (
      <>
        <Rect x={36} y={108} width={128} height={56} rx={8} fill={WHITE} />
        <Rect x={31} y={104} width={138} height={18} rx={5} fill={PANEL} />
        <Rect x={90} y={114} width={20} height={20} rx={4} fill={ACCENT} />
      </>
    ),
  },
  { drawing: <Sparkle x={102} y={48} r={9} />, from: GROWING, during: [0.6, 1] },
]);

/**
 * The marked day is placed inside the scaled group, so its center ends up at 22 + 35 × 1.9 = 88.5
 * across and 10 + 47 × 1.9 = 99.3 down.
 */
export const ComingUpSoon = illustration([
  {
    drawing: (
      <At x={22} y={10} scale={1.9}>
        <Calendar />
        <Circle cx={35} cy={47} r={6} fill={ACCENT} />
      </At>
    ),
  },
  {
    drawing: <ListRow x={82} y={116} width={96} fill={PANEL} />,
    from: RISING,
    during: [0.1, 0.55],
  },
  {
    drawing: <ListRow x={66} y={146} width={96} fill={WHITE} />,
    from: RISING,
    during: [0.35, 0.8],
  },
  { drawing: <InkBadge symbol="clock" x={140} y={44} />, from: GROWING, during: [0.6, 1] },
]);

/**
 * The gauge is a half ring around 92, 112 with radii of 46 and 32. The second path colors two
 * thirds of it, because it stops at 120 of 180 degrees. Another share needs new end points on both
 * radii, here 115, 72.2 and 108, 84.3.
 */
export const SafeToSpend = illustration([
  {
    drawing: (
      <>
        <Rect x={30} y={44} width={124} height={100} rx={10} fill={WHITE} />
        <Path d="M46 112A46 46 0 0 1 138 112H124A32 32 0 0 0 60 112Z" fill={WHITE} />
        <Path d="M46 112A46 46 0 0 1 115 72.2L108 84.3A32 32 0 0 0 60 112Z" fill={PANEL} />
        <Coin x={92} y={108} r={13} />
        <Path d="M66 132H108" />
      </>
    ),
  },
  {
    drawing: (
      <>
        <Path d="M122 124H166L170 172H118Z" fill={PANEL} />
        <Path d="M133 134V122A11 11 0 0 1 155 122V134" />
        <Path d="M144 162L135 153A5 5 0 0 1 144 147A5 5 0 0 1 153 153Z" fill={ACCENT} />
      </>
    ),
    from: RISING,
    during: [0.1, 0.6],
  },
  {
    drawing: (
      <>
        <InkBadge symbol="check" x={152} y={48} />
        <Sparkle x={48} y={160} r={8} />
      </>
    ),
    from: GROWING,
    during: [0.55, 1],
  },
]);
