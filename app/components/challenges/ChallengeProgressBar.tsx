import { Box, ProgressBar } from '~/component-library';
import { OverBudgetIcon } from '~/components/budget/OverBudgetIcon';
import { ProgressLabels, type ProgressLabelsProps } from './ProgressLabels';

export const ChallengeProgressBar = ({
  progress,
  ...labels
}: ProgressLabelsProps & { progress: number }) => (
  <Box gap={1}>
    <Box>
      <ProgressBar progress={progress} accessibilityLabel="Share of the limit spent" />
      {progress >= 100 && (
        <OverBudgetIcon color="qz-color-text-semantic-metricWarning" top={-5} right={0} />
      )}
    </Box>
    <ProgressLabels {...labels} />
  </Box>
);
