/*
 * Shows an animated shield and percentage, followed by the amount saved if there is one. The
 * shield and the counter receive the same `percentProtected` and each run their own animation.
 * With `saved` at 0 or below, the separator, the amount and its label are left out.
 */
import { Box, Row, Text, type RowProps } from '~/component-library';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { FendWellLogo } from './FendWellLogo';
import { NumberCounter } from './NumberCounter';

interface Props extends RowProps {
  percentProtected: number;
  /** In cents. */
  saved: number;
  /**
   * When false, the amount is shortened to whole dollars: 48,250 cents shows as $483.
   */
  showCents?: boolean;
  isLarge?: boolean;
  hideVerticalSeparator?: boolean;
  labelProtected?: string;
  labelSaved?: string;
}

/**
 * `row` is spread last, so a caller can also replace the default alignment and gap. The percentage
 * is rounded because the counter passes fractions while it runs.
 */
export function FendWellStats({
  percentProtected,
  saved,
  justifyContent = 'center',
  showCents = true,
  isLarge = false,
  hideVerticalSeparator = false,
  labelProtected = 'Protected',
  labelSaved = 'Saved',
  ...row
}: Props) {
  // The large heading is used only while no amount stands beside it.
  const Percentage = isLarge && saved <= 0 ? Text.HeadingLarge : Text.HeadingSmall;
  return (
    <Row justifyContent={justifyContent} alignItems="center" gap={3} {...row}>
      <Row alignItems="center" gap={2}>
        <FendWellLogo percent={percentProtected} />
        <Box>
          <NumberCounter
            value={percentProtected}
            render={(shown) => <Percentage>{Math.round(shown)}%</Percentage>}
          />
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {labelProtected}
          </Text.ParagraphRegular>
        </Box>
      </Row>
      {saved > 0 && !hideVerticalSeparator && (
        <Box width={1} alignSelf="stretch" color="qz-color-border-default" />
      )}
      {saved > 0 && (
        <Box>
          <Text.HeadingSmall>
            {formatCurrency({ amount: saved, shorten: showCents ? null : 'dollars' })}
          </Text.HeadingSmall>
          <Text.ParagraphRegular color="qz-color-text-subtle">{labelSaved}</Text.ParagraphRegular>
        </Box>
      )}
    </Row>
  );
}
