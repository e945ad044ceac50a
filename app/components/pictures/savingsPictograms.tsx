/*
 * Combines the shared objects into finished pictograms. Each drawing is a constant element that is
 * created once, when the module loads, and `pictogram` wraps it in a component that takes only the
 * size. Drawings without a second argument use the default view box of `Sheet`, while the larger
 * scenes pass their own and place their parts in its coordinates. Parts that come later lie on
 * top, which is why the badges follow the objects that they mark.
 */
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { At, InkBadge, SYMBOLS, WHITE, PANEL } from './ink';
import {
  Bank,
  Banknote,
  Coin,
  Hourglass,
  Notebook,
  OpenHand,
  PiggyBank,
  Plant,
  RisingBars,
  Sparkle,
} from './objects';
import { pictogram } from './pictogram';

/**
 * The coin spans y 6 to 24, so it floats just above the pig's back at y 27.
 */
export const SavePiggyBankPictogram = pictogram(
  <>
    <Coin x={33} y={15} r={9} />
    <PiggyBank />
  </>,
);
export const NotebookPictogram = pictogram(
  <>
    <Notebook />
    <InkBadge symbol="pencil" />
  </>,
);
export const HandWithCoinPictogram = pictogram(
  <>
    <Coin x={44} y={25} r={16} />
    <OpenHand />
  </>,
);
export const InvestPictogram = pictogram(
  <>
    <RisingBars />
    <InkBadge symbol="trend" />
  </>,
);
export const TrialPictogram = pictogram(
  <>
    <Hourglass />
    <InkBadge symbol="check" />
  </>,
);
/**
 * The shift moves the note from y 24–58 to y 18–52.
 */
export const PendingTransactionPictogram = pictogram(
  <>
    <At x={-2} y={-6}>
      <Banknote />
    </At>
    <InkBadge symbol="clock" />
  </>,
);
export const HYSAVaporHourglassPictogram = pictogram(
  <>
    <Hourglass />
    <InkBadge symbol="dollar" />
  </>,
);
export const HYSAOnboardingLoadingPictogram = pictogram(
  <>
    <Bank />
    <InkBadge symbol="clock" />
  </>,
);
/**
 * The shift raises the pig by 10 units, so its feet end at y 60 instead of 70.
 */
export const HYSAAutoSavePictogram = pictogram(
  <>
    <At x={-2} y={-10}>
      <PiggyBank />
    </At>
    <InkBadge symbol="repeat" />
  </>,
);
export const HYSABuddingPlantPictogram = pictogram(
  <>
    <Plant />
    <InkBadge symbol="dollar" />
  </>,
);

/**
 * The white circle leaves a ring of 32 - 24 = 8 units around it.
 */
export const SuccessIcon = pictogram(
  <>
    <Circle cx={40} cy={40} r={32} fill={PANEL} />
    <Circle cx={40} cy={40} r={24} fill={WHITE} />
    <At x={40} y={40} scale={2}>
      <Path d={SYMBOLS.check} />
    </At>
  </>,
);

/**
 * The pig and the plant stand on nearly the same line: the feet end at 36 + 70 × 1.4 = 134, the
 * pot at 76 + 71 × 0.8 = 132.8. A change of scale therefore also needs a new `y`.
 */
export const HYSAVaporPigPictogram = pictogram(
  <>
    <At x={14} y={76} scale={0.8}>
      <Plant />
    </At>
    <Coin x={112} y={42} r={14} />
    <At x={62} y={36} scale={1.4}>
      <PiggyBank />
    </At>
    <InkBadge symbol="percent" x={156} y={124} />
    <Sparkle x={68} y={50} />
    <Sparkle x={152} y={52} r={4} />
  </>,
  '0 0 188 166.5',
);

/**
 * The bank comes first, as the background. The pig overlaps its lower right corner and must follow
 * it to appear in front.
 */
export const HYSACongratulationsPictogram = pictogram(
  <>
    <At x={44} y={16} scale={1.5}>
      <Bank />
    </At>
    <At x={6} y={68} scale={0.8}>
      <Plant />
    </At>
    <At x={104} y={66}>
      <PiggyBank />
    </At>
    <Coin x={158} y={52} r={12} />
    <Sparkle x={34} y={40} />
    <Sparkle x={140} y={22} r={4} />
    <InkBadge symbol="check" x={80} y={126} />
  </>,
  '0 0 188 237.6',
);

/**
 * Both triangles refer to the gradient by its id, so the id and the two `url(#…)` values must
 * change together. The last path ends with a segment of only 0.2 units, which looks like a dot
 * only if the line caps extend beyond its ends.
 */
export const WarningTrianglePictogram = pictogram(
  <>
    <Defs>
      <LinearGradient id="warningTriangle" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFF5E4" />
        <Stop offset="1" stopColor="#FFBF51" />
      </LinearGradient>
    </Defs>
    <Path
      d="M41 14Q50 2 59 14L95 77Q101 91 86 92H14Q-1 91 5 77Z"
      fill="url(#warningTriangle)"
      stroke="none"
    />
    <Path
      d="M45 27Q50 20 55 27L82 75Q85 82 77 83H23Q15 82 18 75Z"
      fill="url(#warningTriangle)"
      stroke="none"
      opacity={0.76}
    />
    <Path d="M50 42V61M50 72.9V73.1" stroke="#C78B23" strokeWidth={7} />
  </>,
  '0 0 100 100',
);
