/*
 * Renders a card for each example transaction and slides it in after its own delay. The rows do
 * not know of each other: the array decides which one lies in front and `animationDelay` when it
 * appears, so both must follow the same order.
 */
import {
  Box,
  BoxAnimated,
  Card,
  type ColorName,
  ContentRow,
  type IconContainedProps,
} from '~/component-library';
import { useSlideUpFadeIn } from './animations';

export interface AnimatedTransaction {
  id: string;
  iconProps: IconContainedProps;
  label: string;
  formattedAmount: string;
  animationDelay?: number;
  /**
   * Without it, the amount has the success color, which suits payments. Purchases pass a warning
   * color.
   */
  amountColor?: ColorName;
}

/**
 * The absolute position gives all rows the same place, and the card's background is there to cover
 * the row behind.
 */
function SlidingRow({
  iconProps,
  label,
  formattedAmount,
  animationDelay,
  amountColor = 'qz-color-text-semantic-success',
}: AnimatedTransaction) {
  const { style } = useSlideUpFadeIn({ delay: animationDelay });
  return (
    <BoxAnimated position="absolute" top={0} left={0} right={0} style={style}>
      <Card
        variant="secondary"
        backgroundColor="qz-color-surface-default"
        borderRadius="qz-dimension-border-radius-large"
        slot={
          <ContentRow
            label={label}
            icon={iconProps}
            value={{ text: formattedAmount, color: amountColor }}
          />
        }
      />
    </BoxAnimated>
  );
}

/**
 * Shows each new row in front of the previous one instead of below it, so that the layout does not
 * change.
 */
export const AnimatedTransactionRows = ({
  animatedTransactions,
}: {
  /**
   * Later entries are drawn over earlier ones, and each `id` must be unique because it is the
   * React key. The box needs its fixed height, since absolutely positioned rows add none.
   */
  animatedTransactions: AnimatedTransaction[];
}) => (
  <Box height={72} alignSelf="stretch" mh={4.5} mt={6}>
    {animatedTransactions.map((transaction) => (
      <SlidingRow key={transaction.id} {...transaction} />
    ))}
  </Box>
);
