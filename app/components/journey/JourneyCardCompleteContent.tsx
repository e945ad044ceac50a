/*
 * Lists the setup tasks once the journey has no more steps to show, with a button to dismiss the
 * card when the journey is finished.
 */
import { Box, Button } from '~/component-library';
import { CompleteSetupRows } from '~/components/completeSetup/CompleteSetupRows';
import type { SetupTask } from '~/components/completeSetup/useCompleteSetupTasks';

interface Props {
  incompleteTasks: readonly SetupTask[];
  completeTasks: readonly SetupTask[];
  hasViewer: boolean;
  isFinished: boolean;
  onDismiss: () => void;
}

/**
 * Without a viewer the result is `false`, which React renders as nothing. `tasks` collects both
 * task lists, and the row list receives them under their own names.
 */
export const JourneyCardCompleteContent = ({ hasViewer, isFinished, onDismiss, ...tasks }: Props) =>
  hasViewer && (
    <Box bt={1} borderColor="qz-color-border-default" mb={1}>
      <CompleteSetupRows {...tasks} useDefaultBorder />
      {isFinished && (
        <Box m={2}>
          <Button label="Dismiss" variant="secondary" width="full-width" onPress={onDismiss} />
        </Box>
      )}
    </Box>
  );
