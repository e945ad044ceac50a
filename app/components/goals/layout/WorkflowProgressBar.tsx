import { Box, ProgressBar } from '~/component-library';

/** For the title slot of a header. */
export const WorkflowProgressBar = ({ progress }: { progress: number }) => (
  <Box flex={2}>
    <ProgressBar variant="primary" progress={progress} accessibilityLabel="Setup progress" />
  </Box>
);
