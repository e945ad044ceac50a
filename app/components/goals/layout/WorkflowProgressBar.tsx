import { Box, ProgressBar } from '~/component-library';

/** A progress bar that replaces the title in a header. */
export const WorkflowProgressBar = ({ progress }: { progress: number }) => (
  <Box flex={2}>
    <ProgressBar variant="primary" progress={progress} accessibilityLabel="Setup progress" />
  </Box>
);
