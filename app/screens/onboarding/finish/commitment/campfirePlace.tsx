/*
 * Draws the fixed scenery of a picture as SVG parts: hills, ground, trees and logs in one piece,
 * with the clouds and the flame as separate pieces for the caller to place. The parts share one
 * coordinate system, in which the flame stands at x 180 between the two logs. Later elements paint
 * over earlier ones, so their order matters: the ground covers the foot of the hills, and the
 * white core lies on top of the flame.
 */
import { Circle, Path } from 'react-native-svg';
import { ACCENT, At, PANEL, WHITE } from '~/components/pictures/ink';
import { Limb } from './campfirePeople';

/**
 * The foot is at y 0 and the shape grows into negative y, so `x` and the fixed 150 place the
 * bottom of the trunk.
 */
const Tree = ({ x, scale = 1 }: { x: number; scale?: number }) => (
  <At x={x} y={150} scale={scale}>
    <Path d="M-2 0V-8H2V0" fill={PANEL} />
    <Path d="M0 -46L-9 -30H-5L-13 -17H-7L-16 -5H16L7 -17H13L5 -30H9Z" fill={WHITE} />
  </At>
);

/**
 * The round end adds 8 beyond `length`, and the cut face reaches 8 to the left of `x`: the log at
 * 24 with length 114 spans 16 to 146. With a length below 58, the second bark line would run
 * backwards.
 */
const Log = ({ x, length }: { x: number; length: number }) => (
  <At x={x} y={190}>
    <Path d={`M0 -16H${length}A8 8 0 0 1 ${length} 0H0Z`} fill={WHITE} />
    <Circle cy={-8} r={8} fill={PANEL} />
    <Circle cy={-8} r={3} />
    <Path d={`M16 -10H${length - 24}M24 -5H${length - 34}`} />
  </At>
);

/**
 * The hills and the ground are wider than the picture. Otherwise, their outlines would be visible
 * at its sides.
 */
export const Landscape = () => (
  <>
    <Circle cx={286} cy={34} r={15} fill={ACCENT} />
    <Path d="M-10 150L52 62L78 96L120 40L168 104L196 74L236 122L290 66L370 150Z" fill={PANEL} />
    <Path
      d="M120 40L106 59L114 64L121 57L129 65L135 60ZM52 62L41 77.5L47.5 82L53.5 76.5L59 80L64.5 78.3ZM290 66L275 81.5L284 87L291 80L299 84L303 79.5Z"
      fill={WHITE}
    />
    <Path d="M-10 146Q60 136 180 142T370 146V226H-10Z" fill={WHITE} />
    <Tree x={14} />
    <Tree x={84} scale={0.8} />
    <Tree x={278} scale={0.8} />
    <Tree x={345} />
    <Log x={24} length={114} />
    <Log x={226} length={106} />
    <Limb d="M162 190L198 181" width={6} fill={PANEL} />
    <Limb d="M162 181L198 190" width={6} fill={PANEL} />
  </>
);

export const Clouds = () => (
  <Path
    d="M28 30A7 7 0 0 1 33 17A11 11 0 0 1 54 16A7 7 0 0 1 59 30ZM206 26A6 6 0 0 1 210 15A10 10 0 0 1 229 14A6 6 0 0 1 234 26Z"
    fill={WHITE}
  />
);

/**
 * Both shapes have their lowest point at 180, 186, which is where the two limbs in `Landscape`
 * cross.
 */
export const Flame = () => (
  <>
    <Path
      d="M180 186C165 186 160 176 164 165C166 161 169 159 170 154C173 156 175 159 175 162C179 158 181 152 180 145C189 151 197 160 197 171C197 181 190 186 180 186Z"
      fill={ACCENT}
    />
    <Path
      d="M180 186C173 186 172 180 174 176C176 173 179 171 180 167C184 171 187 175 187 179C187 184 184 186 180 186Z"
      fill={WHITE}
    />
  </>
);
