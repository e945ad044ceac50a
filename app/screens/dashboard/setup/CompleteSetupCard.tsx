/*
 * Shows the user's setup tasks with a count of the completed ones, and lets the user remove the
 * card once setup is complete. The outer component derives the tasks from the viewer and reports
 * completion; the inner one only draws them.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Link, ProgressBar, Row, Text } from '~/component-library';
import { CompleteSetupRows } from '~/components/completeSetup/CompleteSetupRows';
import { CompleteSetupCard_ViewerFragmentDoc as ViewerDocument } from '~/components/completeSetup/UseCompleteSetup.generated';
import {
  type SetupTasks,
  useCompleteSetupTasks,
} from '~/components/completeSetup/useCompleteSetupTasks';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { setEditMode } from '~/state/slices/dashboard/setEditMode';
import { toggleUserCard } from '~/state/slices/dashboard/toggleUserCard';
import { useTrackSetupFinished } from './useTrackSetupFinished';

/**
 * Reachable only through the link that replaces the progress bar when setup is complete. Besides
 * toggling the card, it switches on the dashboard's edit mode.
 */
function dismissCard(): void {
  setEditMode(true);
  toggleUserCard(DashboardCardType.activation);
  trackEvent('Complete Setup Card Dismissed');
}

/**
 * Receives the tasks as its props, so a new field of `SetupTasks` arrives here without changes to
 * the caller. With 3 of 5 tasks done, the heading ends in "(3/5)".
 */
const CompleteSetupInner = (tasks: SetupTasks) => (
  <Box mh={2} mb={3} color="qz-color-surface-subtle">
    <Row pl={1} pr={0.5} pb={2} alignItems="center" justifyContent="space-between">
      <Text.Tracked accessibilityRole="header" lineHeight={19} flex={1}>
        {`Complete Setup (${tasks.totalComplete}/${tasks.totalTasks})`}
      </Text.Tracked>
      {tasks.setupComplete ? (
        <Link label="Dismiss" onPress={dismissCard} />
      ) : (
        <Box width={100}>
          <ProgressBar progress={tasks.progress} accessibilityLabel="Setup progress" />
        </Box>
      )}
    </Row>
    <Box
      b={1}
      borderStyle="dashed"
      borderColor="qz-color-border-premium"
      borderRadius="qz-dimension-border-radius-large"
    >
      <CompleteSetupRows
        incompleteTasks={tasks.incompleteTasks}
        completeTasks={tasks.completeTasks}
      />
    </Box>
  </Box>
);

export function CompleteSetupCard(props: {
  viewer: FragmentType<typeof ViewerDocument> | undefined;
}) {
  const viewer = getFragment(ViewerDocument, props.viewer);
  // This hook and the next also run while the viewer is missing, since hooks must not be skipped.
  // That is why the check for the viewer comes last.
  const tasks = useCompleteSetupTasks(viewer);
  useTrackSetupFinished(tasks.setupComplete, 'complete_setup_card');
  return viewer ? <CompleteSetupInner {...tasks} /> : null;
}
