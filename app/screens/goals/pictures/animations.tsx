/*
 * Defines the animated goal pictures as lists of layers that Scene plays. A layer has a drawing
 * and, if it moves, a starting state and the part of the running time in which it moves, between 0
 * and 1. The intervals overlap, so that one movement begins before the previous one has ended.
 */
import { Circle } from 'react-native-svg';
import { At, InkBadge, PANEL } from '~/components/pictures/ink';
import {
  Bank,
  Banknote,
  Calendar,
  Coin,
  Flag,
  PiggyBank,
  Sparkle,
} from '~/components/pictures/objects';
import { Scene, type SceneLayer, type SceneProps } from '~/components/pictures/Scene';

const WIDE = '0 0 220 120';
const POP = { scale: 0.6 };

/**
 * The layers are created once, when the module loads, and are shared by every instance of the
 * picture. The props come last, so a value from the caller wins over one set here.
 */
const scene = (layers: readonly SceneLayer[], viewBox = '0 0 80 80') =>
  function Animation(props: SceneProps) {
    return <Scene layers={layers} viewBox={viewBox} {...props} />;
  };

/**
 * The coin is listed before the piggy bank, so that the bank is painted over it as it drops in.
 */
export const PiggyBankAnimation = scene([
  { drawing: <Coin x={33} y={20} r={9} />, from: { y: -20 }, during: [0.1, 0.9] },
  { drawing: <PiggyBank /> },
]);

export const FirstMilestoneAnimation = scene(
  [
    { drawing: <Circle cx={60} cy={60} r={46} fill={PANEL} />, from: POP, during: [0, 0.35] },
    {
      drawing: (
        <At x={28} y={20}>
          <Flag />
        </At>
      ),
      from: { y: 24 },
      during: [0.15, 0.55],
    },
    { drawing: <InkBadge symbol="check" x={92} y={90} />, from: POP, during: [0.45, 0.8] },
    {
      drawing: (
        <>
          <Sparkle x={14} y={22} />
          <Sparkle x={106} y={18} r={4} />
          <Sparkle x={12} y={98} r={4} />
        </>
      ),
      from: POP,
      during: [0.6, 1],
    },
  ],
  '0 0 120 120',
);

/**
 * The three coins start 0.15 apart and each takes 0.35: they run from 0.2 to 0.55, 0.35 to 0.7 and
 * 0.5 to 0.85. The zeros in the destructuring are never used, because each pair has both
 * coordinates.
 */
export const BonusesAnimation = scene(
  [
    {
      drawing: (
        <At x={14} y={32}>
          <Calendar />
        </At>
      ),
      from: { x: -24 },
      during: [0, 0.3],
    },
    ...[
      [88, 34],
      [114, 20],
      [142, 24],
    ].map(([x = 0, y = 0], index): SceneLayer => ({
      drawing: <Coin x={x} y={y} />,
      from: { x: -40, y: 16 },
      during: [0.2 + index * 0.15, 0.55 + index * 0.15],
    })),
    {
      drawing: (
        <At x={104} y={16} scale={1.3}>
          <PiggyBank />
        </At>
      ),
    },
    { drawing: <InkBadge symbol="star" x={190} y={96} />, from: POP, during: [0.7, 1] },
  ],
  WIDE,
);

/**
 * Here the delay shrinks with the index, so the right coin at x 116 leads from 0.1 to 0.5 and the
 * left one at x 94 follows from 0.4 to 0.8.
 */
export const ValuePropsAnimation = scene(
  [
    {
      drawing: (
        <At x={4} y={24}>
          <Banknote />
        </At>
      ),
    },
    ...[94, 116].map((x, index): SceneLayer => ({
      drawing: <Coin x={x} y={65} r={8} />,
      from: { x: -50 },
      during: [0.4 - index * 0.3, 0.8 - index * 0.3],
    })),
    {
      drawing: (
        <At x={124} y={14} scale={1.2}>
          <Bank />
        </At>
      ),
    },
    { drawing: <InkBadge symbol="padlock" x={196} y={88} />, from: POP, during: [0.7, 1] },
  ],
  WIDE,
);

export const DepositConfirmationAnimation = scene(
  [
    { drawing: <Coin x={43} y={29} />, from: { y: -32 }, during: [0, 0.5] },
    {
      drawing: (
        <At x={10} y={12}>
          <PiggyBank />
        </At>
      ),
    },
    { drawing: <InkBadge symbol="check" x={76} y={76} />, from: POP, during: [0.45, 0.8] },
    {
      drawing: (
        <>
          <Sparkle x={14} y={22} />
          <Sparkle x={80} y={18} r={4} />
        </>
      ),
      from: POP,
      during: [0.6, 1],
    },
  ],
  '0 0 100 100',
);
