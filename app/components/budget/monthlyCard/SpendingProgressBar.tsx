/*
 * Shows a caption, a heading and a progress bar for the spending budget, with a warning icon at
 * the bar when the budget is exceeded.
 */
import { Box, type ColorName, ProgressBar, Row, Text } from '~/component-library';
import { OverBudgetIcon } from '../OverBudgetIcon';

export interface SpendingProgressBarProps {
  caption: string;
  heading: { text: string; color: ColorName };
  /**
   * The icon depends on `overBudget` alone and not on `progress`, so whoever builds these props
   * must keep the two consistent.
   */
  progressBar: { progress: number; overBudget: boolean };
}

export const SpendingProgressBar = ({
  caption,
  heading,
  progressBar,
}: SpendingProgressBarProps) => (
  <Box flex={1}>
    <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
    <Text.HeadingSmall color={heading.color} numberOfLines={1} adjustsFontSizeToFit>
      {heading.text}
    </Text.HeadingSmall>
    <Row alignItems="center" height={16} mt={0.5}>
      <ProgressBar
        flex={1}
        progress={progressBar.progress}
        accessibilityLabel="Spending budget used"
      />
      {progressBar.overBudget && (
        <OverBudgetIcon color="qz-color-fill-semantic-metricWarning" top={0} right={0} />
      )}
    </Row>
  </Box>
);
