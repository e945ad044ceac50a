/*
 * Defines the still goal pictures by arranging shared objects on a sheet. All but the dollar bill
 * go through one helper that gives them the same wide view box, so their coordinates run to 220
 * across and 120 down. Where objects overlap, the later one is painted on top.
 */
import type { ReactNode } from 'react';
import { Path, Rect } from 'react-native-svg';
import { At, InkBadge, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import {
  Bank,
  Calendar,
  Coin,
  Flag,
  PiggyBank,
  Plant,
  RisingBars,
  Sparkle,
  Trophy,
} from '~/components/pictures/objects';

/**
 * The drawing is a finished element that is reused on every render, so these pictures take no
 * props.
 */
const wide = (drawing: ReactNode) =>
  function Illustration() {
    return <Sheet viewBox="0 0 220 120">{drawing}</Sheet>;
  };

export const PlanYourFuturePicture = wide(
  <>
    <At x={30} y={8} scale={1.4}>
      <RisingBars />
    </At>
    <At x={128} y={30}>
      <Flag />
    </At>
    <InkBadge symbol="trend" x={114} y={92} />
  </>,
);

export const GreatPlaceToStartPicture = wide(
  <>
    <At x={30} y={6} scale={1.4}>
      <Calendar />
    </At>
    <At x={126} y={28}>
      <Plant />
    </At>
    <InkBadge symbol="check" x={110} y={90} />
  </>,
);

/**
 * The bars form a staircase: they start at x 38, 86 and 134, their tops are at y 96, 80 and 64,
 * and all end at y 112. The coin is centered on the middle bar at x 110, and its lower edge at y
 * 79 is just above that bar.
 */
export const MilestonesPicture = wide(
  <>
    {[16, 32, 48].map((height, index) => (
      <Rect
        key={height}
        x={38 + index * 48}
        y={112 - height}
        width={48}
        height={height}
        rx={4}
        fill={index === 1 ? PANEL : WHITE}
      />
    ))}
    <At x={48} y={60} scale={0.5}>
      <Flag />
    </At>
    <Coin x={110} y={67} r={12} />
    <At x={126} y={8} scale={0.8}>
      <Trophy />
    </At>
    <Sparkle x={196} y={24} />
    <Sparkle x={116} y={26} r={4} />
  </>,
);

export const SmartTransferPicture = wide(
  <>
    <At x={14} y={34}>
      <Bank />
    </At>
    <Coin x={88} y={36} r={8} />
    <Coin x={112} y={26} r={8} />
    <Coin x={138} y={28} r={8} />
    <At x={102} y={14} scale={1.3}>
      <PiggyBank />
    </At>
    <InkBadge symbol="repeat" x={188} y={94} />
  </>,
);

export const OpenGoalsIntroPicture = wide(
  <>
    <At x={10} y={36}>
      <Plant />
    </At>
    <Coin x={116} y={20} r={12} />
    <At x={70} y={10} scale={1.4}>
      <PiggyBank />
    </At>
    <InkBadge symbol="up" x={170} y={94} />
    <Sparkle x={178} y={34} />
  </>,
);

/**
 * The outer rectangle keeps 1 unit free on each side, so that its outline is not cut off. The coin
 * is at the center, and the two short lines are at equal distances from it.
 */
export const DollarBillPicture = () => (
  <Sheet width={148} height={76} viewBox="0 0 148 76">
    <Rect x={1} y={1} width={146} height={74} rx={14} fill={WHITE} />
    <Rect x={11} y={11} width={126} height={54} rx={6} fill={PANEL} />
    <Path d="M24 38H36M112 38H124" />
    <Coin x={74} y={38} r={19} />
  </Sheet>
);
