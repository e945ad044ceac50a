/*
 * Shows the three figures of a budget summary side by side, each name above its value. The values
 * arrive as formatted text, and each pair is read out as one element.
 */
import { Box, Row, Text } from '~/component-library';
import type { SummaryData } from '../summaryData';

export function EditBudgetSummarySection({ summaryData: data }: { summaryData: SummaryData }) {
  // The names also serve as React keys, so the three must differ.
  const columns = [
    [data.firstBudgetPlanProperty, data.firstBudgetPlanPropertyValue],
    [data.secondBudgetPlanProperty, data.secondBudgetPlanPropertyValue],
    [data.thirdBudgetPlanProperty, data.thirdBudgetPlanPropertyValue],
  ];
  return (
    <Row mh={4} pv={2} bt={1} bb={1} borderColor="qz-color-border-default" testID="editor-summary">
      {columns.map(([name, value]) => (
        <Box key={name} flex={1} gap={0.5} accessible>
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            {name}
          </Text.CaptionRegular>
          <Text.LabelSmall align="center">{value}</Text.LabelSmall>
        </Box>
      ))}
    </Row>
  );
}
