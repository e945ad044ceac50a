/*
 * Draws the header of the spend limit card, with the formatted current spend on the left and a
 * small colour legend on the right. The legend names the spending line, and adds the projection
 * only when the caller says that the chart shows one. The amount arrives as finished text, so
 * nothing is calculated here.
 */
import { Box, Row, Text, useTextScale, type ColorName } from '~/component-library';

const SpendingTrajectoryLegendDot = (dot: { color: ColorName; dotSize: number }) => (
  <Box
    width={dot.dotSize}
    height={dot.dotSize}
    borderRadius="qz-dimension-border-radius-round"
    backgroundColor={dot.color}
  />
);

const LegendRow = ({ label, color }: { label: string; color: ColorName }) => (
  <Row alignItems="center" gap={1}>
    <Text.CaptionSmall color="qz-color-text-subtle">{label}</Text.CaptionSmall>
    <SpendingTrajectoryLegendDot color={color} dotSize={8} />
  </Row>
);

const SpendingTrajectoryLegend = ({ shouldShowProjection }: { shouldShowProjection: boolean }) => (
  <Box alignItems="flex-end">
    <LegendRow label="Spending" color="qz-color-data-primary" />
    {shouldShowProjection && <LegendRow label="Projection" color="qz-color-fill-track" />}
  </Box>
);

interface Props {
  formattedAmount: string;
  shouldShowProjection: boolean;
}

/**
 * The amount stays on one line and shrinks to fit. With a large text scale the legend may move
 * below it, which leaves the amount more width.
 */
export const SimpleSpendLimitCardHeader = ({ formattedAmount, shouldShowProjection }: Props) => (
  <Row
    wrap={useTextScale().isLarge}
    pt={3}
    ph={2.5}
    alignItems="center"
    justifyContent="space-between"
  >
    <Box gap={0.5} flexGrow={1} flexShrink={1}>
      <Text.CaptionRegular color="qz-color-text-subtle">Current Spend</Text.CaptionRegular>
      <Text.HeadingLarge numberOfLines={1} adjustsFontSizeToFit>
        {formattedAmount}
      </Text.HeadingLarge>
    </Box>
    <SpendingTrajectoryLegend shouldShowProjection={shouldShowProjection} />
  </Row>
);
