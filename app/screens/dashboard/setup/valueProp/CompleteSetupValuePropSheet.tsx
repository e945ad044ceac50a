/*
 * Shows the incomplete setup tasks as pages of a carousel, with buttons below that act on the page
 * in front. `snapped` records where the user has swiped to, and the index derived from it picks
 * the task for the buttons. After a removal, the hook returns a shorter list and the carousel is
 * mounted anew at that index. An empty list closes the sheet.
 */
import { useState } from 'react';
import { Box, Button, Link, Text, Toast, useMediaQueries } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import { PictogramPair } from '~/components/dashboard/PictogramPair';
import { useBusy } from '~/utilities/react/useBusy';
import { useCloseWhenDone } from './useCloseWhenDone';
import { markDismissed, type TasksViewer, useCompleteSetupTasks } from './useCompleteSetupTasks';
import type { TaskDefinition } from './valuePropTasks';

interface Props {
  viewer: TasksViewer;
  onRequestClose?: () => void;
}

/**
 * Heights in px. The controls are the dots and buttons below the carousel, and the texts are those
 * on each page.
 */
const CONTROLS_HEIGHT = 200;
const TEXTS_HEIGHT = 104;

/**
 * Offers “Undo” in a toast and uses no state of the sheet, so that even the last removal, which
 * closes the sheet, can be taken back.
 */
async function remove(task: TaskDefinition): Promise<void> {
  if (!(await markDismissed(task, 'dismissed'))) return;
  Toast.show({
    variant: 'success',
    description: 'Task removed',
    action: {
      actionType: 'button',
      button: {
        label: 'Undo',
        accessibilityLabel: 'Undo task removal',
        onPress: () => void markDismissed(task, 'skipped'),
      },
    },
  });
}

/**
 * The picture gets the height that the texts leave. On a page of 280 px, it is 280 - 104 = 176 px.
 */
const Page = ({ task, height }: { task: TaskDefinition; height: number }) => (
  <Box flex={1} ph={3} alignItems="center" gap={1}>
    <Text.LabelLarge align="center" accessibilityRole="header">
      {task.label}
    </Text.LabelLarge>
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      {task.description}
    </Text.ParagraphRegular>
    <Box flex={1} justifyContent="center">
      <PictogramPair
        main={task.customPicto}
        behind={task.secondPicto}
        size={height - TEXTS_HEIGHT}
        accessibilityLabel={task.altText}
      />
    </Box>
  </Box>
);

export function CompleteSetupValuePropSheet({ viewer, onRequestClose }: Props) {
  const { incompleteTasks: tasks } = useCompleteSetupTasks(viewer);
  const { screenWidth, screenHeight, isSmallScreen } = useMediaQueries();
  const [snapped, setSnapped] = useState(0);
  const [, run] = useBusy();
  useCloseWhenDone(tasks.length === 0, onRequestClose);

  // `snapped` can point past the end after a removal. With four tasks and the last one in front,
  // it is 3, and after the removal the index becomes min(3, 2) = 2. An empty list gives -1 and
  // therefore no task.
  const index = Math.min(snapped, tasks.length - 1);
  const task = tasks[index];
  // On a screen 800 px high that doesn't count as small, this gives 800 * 0.6 - 200 = 280.
  const pageHeight = screenHeight * (isSmallScreen ? 0.7 : 0.6) - CONTROLS_HEIGHT;
  // Has to come after the hooks, because React needs the same hooks to run on every render.
  if (!task) return null;

  // The carousel's key is the number of tasks, so a removal or an undo makes React mount a new
  // carousel at `index` instead of keeping a position from the old list.
  return (
    <Box pt={3}>
      <Box height={pageHeight + 24}>
        <PagedCarousel
          key={tasks.length}
          data={tasks}
          keyExtractor={({ feature }) => feature}
          getPageLabel={({ label }) => label}
          accessibilityLabel="Tasks"
          width={screenWidth}
          height={pageHeight}
          defaultIndex={index}
          onSnapToItem={setSnapped}
          renderItem={({ item }) => <Page task={item} height={pageHeight} />}
        />
      </Box>
      <Box p={3} gap={2} alignItems="center">
        <Button
          label={task.cta}
          iconLeft={task.icon}
          width="full-width"
          onPress={() => {
            // Closes the sheet, which would otherwise cover the screen that the task opens.
            onRequestClose?.();
            task.onPress();
          }}
        />
        <Link label="Remove from list" onPress={() => void run(() => remove(task))} />
      </Box>
    </Box>
  );
}
