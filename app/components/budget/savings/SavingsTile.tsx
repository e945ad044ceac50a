/*
 * Draws the savings tile for the current month as well as for a past one, with the amount and the
 * target on the left, a chip and the chart on the right, and an explanation below a divider. The
 * texts arrive formatted, and `isCurrentMonth` only switches the caption and some spacing.
 * Pressing the chip hands its `modalProps` to `openSavingsTargetModalContainer`, which explains
 * the projection.
 */
import { Box, Card, CardTitle, Chip, type ColorName, Icon, Row, Text } from '~/component-library';
import type { SavingsChartProps } from '~/models/budget/savingsChart';
import { openSavingsTargetModalContainer } from './openSavingsTargetModalContainer';
import { SavingsTileChart } from './SavingsTileChart';
import type { SavingsTargetModalValues } from './useSavingsTargetModal';

/**
 * The hooks of both tiles return objects that are spread onto these props, so a change here has to
 * fit both.
 */
interface Props {
  isCurrentMonth: boolean;
  savingsValue: string;
  savingsValueColor: ColorName;
  savingsTarget: string;
  /**
   * Null leaves out the chip and with it the only way from this tile to the modal, as for a past
   * month.
   */
  chipProps: {
    chipVariant: 'successLight' | 'metricWarningLight';
    /**
     * Its `savingTargetState` is both the chip's label and the key by which the modal picks its
     * status text.
     */
    modalProps: SavingsTargetModalValues;
  } | null;
  titleText: string;
  bodyText: string;
  chartProps: SavingsChartProps;
}

export function SavingsTile({ isCurrentMonth, chipProps, ...tile }: Props) {
  return (
    <Card variant="primary" title={<CardTitle title="Savings Target" />} testID="savings-tile">
      <Box p={2}>
        <Row>
          <Box flex={1} gap={0.25} pb={isCurrentMonth ? 2 : undefined}>
            <Icon name="piggyBank" />
            <Text.CaptionRegular color="qz-color-text-subtle" mt={1.5}>
              {isCurrentMonth ? 'Projected Savings' : 'Savings'}
            </Text.CaptionRegular>
            <Text.HeadingRegular
              color={tile.savingsValueColor}
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {tile.savingsValue}
            </Text.HeadingRegular>
            <Text.CaptionRegular color="qz-color-text-subtle">
              Of {tile.savingsTarget} Target
            </Text.CaptionRegular>
          </Box>
          <Box width={160} alignItems="flex-end" gap={0.75}>
            {chipProps && (
              <Chip
                variant={chipProps.chipVariant}
                label={chipProps.modalProps.savingTargetState}
                iconRight="info"
                onPress={() => void openSavingsTargetModalContainer(chipProps.modalProps)}
              />
            )}
            <SavingsTileChart {...tile.chartProps} />
          </Box>
        </Row>
        <Box
          bb={0.5}
          borderColor="qz-color-border-default"
          mh={-2}
          mt={isCurrentMonth ? -1 : 2}
          mb={2}
        />
        <Text.LabelRegular>{tile.titleText}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle" mt={0.25}>
          {tile.bodyText}
        </Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
