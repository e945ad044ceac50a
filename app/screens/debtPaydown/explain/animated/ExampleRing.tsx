import { Box, Text } from '~/component-library';
import { formatAnimatedCurrency } from '~/models/debtPaydown/explanationTargets';
import { AnimatedDebtPaydownRing, type AnimatedRingProps } from './AnimatedDebtPaydownRing';
import { type AnimatedTransaction, AnimatedTransactionRows } from './AnimatedTransactionRows';
import { MOVE_DELAY, useSequencedAnimation, useSequencedCounterAnimation } from './animations';

export const ExampleLabel = () => <Text.Tracked color="qz-color-text-subtle">EXAMPLE</Text.Tracked>;

/** From this amount on, the text must be smaller to fit into the ring. */
const LONG_CENTS = 1_000_000;

export function AmountLeft({ cents }: { cents: number }) {
  const Figure = cents < LONG_CENTS ? Text.HeadingXLarge : Text.HeadingRegular;
  return (
    <Box alignItems="center">
      <Figure>{formatAnimatedCurrency(cents)}</Figure>
      <Text.ParagraphRegular color="qz-color-text-subtle">left to pay</Text.ParagraphRegular>
    </Box>
  );
}

const toSequence = ([initialValue, ...stops]: number[]) => ({
  initialValue,
  steps: stops.map((toValue) => ({ toValue, delay: MOVE_DELAY })),
});

/** A separate component, so that only the amount renders again for each frame. */
const CountingAmount = ({ stops }: { stops: number[] }) => (
  <AmountLeft cents={useSequencedCounterAnimation(toSequence(stops)).displayValue} />
);

interface Props extends Pick<AnimatedRingProps, 'percentage' | 'hasArrows'> {
  /**
   * The ring's progress from 0 to 1: first at the start, then after each of the `rows` has
   * appeared.
   */
  progressStops: number[];
  centsStops: number[];
  rows: AnimatedTransaction[];
}

export function ExampleRing({ progressStops, centsStops, rows, ...ring }: Props) {
  const strokeProgress = useSequencedAnimation(toSequence(progressStops));
  return (
    <Box alignItems="center">
      <Box mb={1.5}>
        <ExampleLabel />
      </Box>
      <AnimatedDebtPaydownRing {...ring} strokeProgress={strokeProgress}>
        <CountingAmount stops={centsStops} />
      </AnimatedDebtPaydownRing>
      <AnimatedTransactionRows animatedTransactions={rows} />
    </Box>
  );
}
