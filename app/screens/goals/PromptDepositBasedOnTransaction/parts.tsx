/*
 * Draws the pieces of the deposit prompt: an amount with small cents, the curved lower edge of the
 * colored band, and a row of quick amounts that acts as a radio group. The pieces keep no state of
 * their own. The selector is told the selected amount by its parent and reports presses back to
 * it.
 */
import Svg, { Path } from 'react-native-svg';
import {
  Pressable,
  Row,
  Text,
  useMediaQueries,
  useTheme,
  type RowProps,
} from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * In cents, so 500 stands for 5 dollars. The first entry is also the amount with which the prompt
 * starts.
 */
export const QUICK_AMOUNTS = [500, 1000, 2000] as const;

export function DollarsAndCentsDisplay({ totalCents }: { totalCents: number }) {
  const text = formatCurrency({ amount: totalCents });
  // A text such as "$12.34" splits into "$12" and "34". Without a point, `cents` is undefined and
  // only the large text is drawn.
  const [dollars, cents] = text.split('.');
  // The row is one accessible element labeled with the full text, so a screen reader does not read
  // the two parts separately.
  return (
    <Row alignItems="flex-start" accessible accessibilityRole="image" accessibilityLabel={text}>
      <Text.HeadingXXLarge color="qz-color-text-alwaysDark">{dollars}</Text.HeadingXXLarge>
      {cents ? (
        <Text.HeadingXSmall
          ml={0.25}
          mt={0.5}
          color="qz-color-text-alwaysDark"
        >{`.${cents}`}</Text.HeadingXSmall>
      ) : null}
    </Row>
  );
}

export function RoundedBackgroundBottom() {
  const { screenWidth } = useMediaQueries();
  // The factor 0.136 is 51 / 375, the proportions of the view box, so the curve fills the width
  // undistorted. A screen 375 wide gives a height of 51.
  return (
    <Svg width={screenWidth} height={screenWidth * 0.136} viewBox="0 0 375 51" aria-hidden>
      <Path
        d="M187.5 50.9899C323.896 50.9899 375 0 375 0H0C0 0 51.1038 50.9899 187.5 50.9899Z"
        fill={useTheme().color('qz-color-fill-semantic-success-subtle')}
      />
    </Svg>
  );
}

/**
 * Takes `smallGap` out of the props so that it does not reach `Row`. A `gap` passed by the caller
 * would override the one set here.
 */
const GappedRow = ({ smallGap, ...row }: RowProps & { smallGap: boolean }) => (
  <Row gap={smallGap ? 0.25 : 2} {...row} />
);

interface SelectorProps {
  selectedAmount: number | null;
  amountOptions?: readonly number[];
  onAmountSelected: (amount: number) => void;
}

export function InstantDepositSelector({
  selectedAmount,
  amountOptions = QUICK_AMOUNTS,
  onAmountSelected,
}: SelectorProps) {
  // A null or unlisted selection only makes the first option look checked. The parent is not told,
  // so its own value stays as it was until a press.
  const shown = amountOptions.find((amount) => amount === selectedAmount) ?? amountOptions[0];
  return (
    <GappedRow
      smallGap={useMediaQueries().mediaWidth === 'small'}
      justifyContent="space-between"
      accessibilityRole="radiogroup"
      accessibilityLabel="Amount"
    >
      {amountOptions.map((amount) => (
        <Pressable
          key={amount}
          flex={1}
          pv={2}
          alignItems="center"
          b={2}
          borderRadius="qz-dimension-border-radius-large"
          borderColor={
            amount === shown ? 'qz-component-card-border-selected' : 'qz-color-border-default'
          }
          accessibilityRole="radio"
          accessibilityState={{ checked: amount === shown }}
          onPress={() => onAmountSelected(amount)}
        >
          <Text.LabelLarge>{formatWholeAmount(amount)}</Text.LabelLarge>
        </Pressable>
      ))}
    </GappedRow>
  );
}
