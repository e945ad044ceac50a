/*
 * Shows the chosen percentage with a worked example and asks the user to agree to the fee.
 * Agreeing submits nothing here: it opens a confirmation sheet and hands it the collected
 * parameters, along with the functions to show the success page and to close this modal. The
 * example uses fixed savings, not the user's bill.
 */
import { useEffect } from 'react';
import Svg, { Path } from 'react-native-svg';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Row, Text, useTheme } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { ConfirmFeeParams, SubmitSheetParams } from '../BillNegotiationData';
import { Step } from '../Step';

/**
 * In cents, so the example starts from $10 a month and reaches $120 a year. At 35%, the fee is
 * 12000 × 35 / 100 = 4200, or $42.
 */
const MONTHLY_SAVING = 1000;
const YEARLY_SAVING = MONTHLY_SAVING * 12;
/**
 * A single path of 70 slanted strokes, each going 10 to the left and 10 down. They start at x = 0,
 * 10, 20 and so on up to 690, which fills the strip of height 10 up to that width.
 */
const HATCHING = Array.from({ length: 70 }, (_, index) => `M${index * 10} 0l-10 10`).join('');

/**
 * The example's amounts share this format, so they stay comparable from row to row.
 */
const dollars = (amount: number) => formatCurrency({ amount, shorten: 'dollarsIfEven' });

function ExampleRow({
  label,
  value,
  isTotal = false,
}: {
  label: string;
  value: string;
  /**
   * Sets the row in heavier type and draws a line above it, to separate the result from the
   * figures it's based on.
   */
  isTotal?: boolean;
}) {
  const weight = isTotal ? 'demibold' : 'regular';
  return (
    <Row
      mh={2}
      pv={1.5}
      gap={2}
      alignItems="center"
      bt={isTotal ? 2 : 0}
      borderColor="qz-color-border-bold"
    >
      <Box flex={1}>
        <Text.LabelRegular weight={weight} numberOfLines={2}>
          {label}
        </Text.LabelRegular>
      </Box>
      <Text.LabelRegular weight={weight}>{value}</Text.LabelRegular>
    </Row>
  );
}

interface Props extends Pick<SubmitSheetParams, 'navigateToBillNegotiationSuccess'> {
  /**
   * `inputValues` in these parameters may hold a PIN, so keep them out of the tracking call below.
   */
  route: { params: ConfirmFeeParams };
}

export function BillNegotiationPayWhatsFairConfirmFee({
  route: { params },
  navigateToBillNegotiationSuccess,
}: Props) {
  const { cutPercent } = params.paymentInfo;
  const theme = useTheme();
  // Taken here because it has to close this modal. The sheet opens on top and receives the
  // function as a parameter.
  const closeNegotiation = useCloseModal();
  useEffect(() => trackEvent('BN PayWhatsFairConfirmFee Seen'), []);
  // The spread comes first, so the two functions added after it can't be overridden by `params`.
  const agree = () =>
    void openModal(Route.AppModal_BillNegotiationPayWhatsFairConfirmation, {
      ...params,
      navigateToBillNegotiationSuccess,
      closeNegotiation,
    });
  return (
    <Step
      title="Confirm our fee"
      description={`If we save you money, you’ll be charged ${cutPercent}% of your first year’s savings up front.`}
      footer={<Button label="Agree and continue" onPress={agree} />}
    >
      <Box
        pb={0.5}
        overflow="hidden"
        borderWidth={1}
        borderColor="qz-color-border-default"
        borderRadius="qz-dimension-border-radius-medium"
      >
        <Text.LabelRegular accessibilityRole="header" weight="demibold" m={2}>
          Example savings
        </Text.LabelRegular>
        <Svg width="100%" height={10} aria-hidden>
          <Path d={HATCHING} stroke={theme.color('qz-color-border-default')} />
        </Svg>
        <ExampleRow label="Monthly savings on your bill" value={dollars(MONTHLY_SAVING)} />
        <ExampleRow label="Total savings for the first year" value={dollars(YEARLY_SAVING)} />
        <ExampleRow label="% of savings you chose to pay" value={`${cutPercent}%`} />
        <ExampleRow
          isTotal
          label="Our success fee paid up front"
          value={dollars((YEARLY_SAVING * cutPercent) / 100)}
        />
      </Box>
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        You will have the option to set up a payment plan for this charge after your bill is
        successfully negotiated.
      </Text.ParagraphRegular>
    </Step>
  );
}
