import { Box, Stepper } from '~/component-library';
import { ProgressLabels, type DaysLeftProps } from './ProgressLabels';

interface Props extends DaysLeftProps {
  completedSteps: number;
  totalSteps: number;
  progressLabel: string;
  status?: string | undefined;
}

export function ChallengeStepper({
  completedSteps,
  totalSteps,
  progressLabel,
  status,
  ...days
}: Props) {
  const isDone = completedSteps > 0 && completedSteps === totalSteps && status !== 'failed';
  return (
    <Box gap={1}>
      <Stepper variant={isDone ? 'success' : 'dataPrimary'} {...{ completedSteps, totalSteps }} />
      <ProgressLabels label={progressLabel} labelColor="qz-color-text-subtle" {...days} />
    </Box>
  );
}
