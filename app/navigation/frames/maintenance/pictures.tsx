/*
 * Draws the maintenance screen's pictures as inline SVG, with shared colours and one shared leaf
 * shape. Each picture has a fixed `viewBox`, so its coordinates stay the same at any display size.
 * Some branches start or end outside the `viewBox`, which cuts them off at the picture's edge.
 */
import { View } from 'react-native';
import Svg, { Circle, Ellipse, G, Line, Path } from 'react-native-svg';

const INK = '#111111';
const LEAF = '#AED1B6';
const PALE_LEAF = '#EAF3EC';
const LAVENDER = '#E7E2F2';

/**
 * Starts at the origin and extends 42 units to the right, so a leaf turns around its stem end.
 */
const leaf = 'M0 0C10 -14 30 -14 42 0C30 14 10 14 0 0Z';

interface LeafProps {
  x: number;
  y: number;
  turn: number;
  fill?: string;
}

/**
 * The rotation applies before the translation, so `x` and `y` are where the stem meets the branch,
 * whatever the angle. A positive `turn`, in degrees, is clockwise.
 */
const Leaf = ({ x, y, turn, fill = LEAF }: LeafProps) => (
  <G transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Path d={leaf} fill={fill} stroke={INK} strokeWidth={2} />
    <Line x1={6} y1={0} x2={32} y2={0} stroke={INK} strokeWidth={1.5} />
  </G>
);

const BODY = [0, 1, 2, 3, 4];

/**
 * Body parts are 13 units apart and descend with the branch, and odd parts sit 5 units higher to
 * form a wave. Part 1 is at (97, 24.6) and part 4, the lavender head, at (136, 37.4). The eye and
 * feelers have fixed coordinates, so they must be moved along with the head.
 */
export const BranchWithCaterpillar = () => (
  <Svg width={240} height={110} viewBox="0 0 240 110">
    <Path d="M-4 34C60 30 130 44 212 76" fill="none" stroke={INK} strokeWidth={4} />
    <Leaf x={60} y={36} turn={62} />
    <Leaf x={150} y={50} turn={-48} fill={PALE_LEAF} />
    <Leaf x={208} y={75} turn={24} />
    {BODY.map((part) => (
      <Circle
        key={part}
        cx={84 + part * 13}
        cy={27 + part * 2.6 - (part % 2) * 5}
        r={9}
        fill={part === 4 ? LAVENDER : '#FFFFFF'}
        stroke={INK}
        strokeWidth={2}
      />
    ))}
    <Circle cx={139} cy={36} r={1.5} fill={INK} />
    <Path d="M138 28l4-9M144 30l7-6" stroke={INK} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);

interface Size {
  width: number;
  height: number;
}

/**
 * Other proportions than 216:300 do not distort the drawing, but leave blank space around it.
 */
export const BranchWithCocoon = ({ width, height }: Size) => (
  <Svg width={width} height={height} viewBox="0 0 216 300">
    <Path d="M220 60C170 54 120 66 62 96" fill="none" stroke={INK} strokeWidth={4} />
    <Leaf x={168} y={60} turn={-60} />
    <Leaf x={66} y={94} turn={150} fill={PALE_LEAF} />
    <Line x1={118} y1={72} x2={118} y2={96} stroke={INK} strokeWidth={2} />
    <Ellipse cx={118} cy={132} rx={20} ry={38} fill="#FFFFFF" stroke={INK} strokeWidth={2} />
    <Path
      d="M101 116q17 10 34 0M98 132q20 10 40 0M101 148q17 10 34 0"
      fill="none"
      stroke={INK}
      strokeWidth={2}
    />
    <G transform="translate(66 214)">
      <Path
        d="M0 0C-34 -40 -56 -8 -30 8C-48 22 -22 42 0 8C22 42 48 22 30 8C56 -8 34 -40 0 0Z"
        fill={LAVENDER}
        stroke={INK}
        strokeWidth={2}
      />
      <Line x1={0} y1={-6} x2={0} y2={16} stroke={INK} strokeWidth={4} strokeLinecap="round" />
      <Path d="M-1 -7l-7 -10M1 -7l7 -10" stroke={INK} strokeWidth={2} strokeLinecap="round" />
    </G>
  </Svg>
);

/**
 * `slice` covers the whole strip and cuts off the excess, while `xMidYMax` keeps the bottom edge
 * and the horizontal centre. At a width of 360, the scale is 1 and 26 units are lost on each side;
 * at 824, the scale is 2 and the upper 80 units are lost.
 */
export const Foliage = () => (
  <View style={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: 160 }}>
    <Svg width="100%" height="100%" viewBox="0 0 412 160" preserveAspectRatio="xMidYMax slice">
      <Path
        d="M0 160V92C40 60 78 112 116 84S196 52 232 92S320 74 350 96S398 84 412 72V160Z"
        fill={PALE_LEAF}
      />
      <Path d="M0 160V124C48 100 92 140 140 120S232 104 280 128S372 112 412 124V160Z" fill={LEAF} />
    </Svg>
  </View>
);
