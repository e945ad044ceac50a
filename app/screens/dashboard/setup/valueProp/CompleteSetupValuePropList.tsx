/*
 * Lists the incomplete setup tasks, each with a button to remove it, and offers to undo the latest
 * removal. Removing and restoring both go through markDismissed, and the rows follow what
 * useCompleteSetupTasks returns, so no copy of the task list is kept here. A press on a row closes
 * the list and runs the task's action. The list also closes by itself once it is empty and no
 * removal is in progress or open to undo.
 */
import { useState } from 'react';
import {
  BannerInline,
  Box,
  Card,
  Icon,
  Pictogram,
  Pressable,
  Row,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
  Text,
} from '~/component-library';
import { useBusy } from '~/utilities/react/useBusy';
import { useCloseWhenDone } from './useCloseWhenDone';
import { markDismissed, type TasksViewer, useCompleteSetupTasks } from './useCompleteSetupTasks';
import type { TaskDefinition } from './valuePropTasks';

const CloseIcon = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    p={1}
    hitSlop={8}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <Icon name="close" />
  </Pressable>
);

interface RowProps {
  task: TaskDefinition;
  onPress: () => void;
  onRemove: () => void;
}

/**
 * The main area and the remove button are siblings rather than nested, so that a press on one
 * doesn't count for the other and each has its own accessibility role.
 */
const TaskRow = ({ task, onPress, onRemove }: RowProps) => (
  <Card variant="secondary">
    <Row alignItems="center" pr={1}>
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        p={1.5}
        gap={2}
        accessibilityRole="button"
        onPress={onPress}
      >
        <Box p={1} color="qz-color-fill-subtle" borderRadius="qz-dimension-border-radius-medium">
          <Pictogram name={task.customPicto} size={56} accessibilityLabel={task.label} />
        </Box>
        <Box flex={1}>
          <Text.LabelRegular>{task.label}</Text.LabelRegular>
          <Text.CaptionRegular color="qz-color-text-subtle">{task.description}</Text.CaptionRegular>
        </Box>
      </Pressable>
      <CloseIcon label={`Remove ${task.label} from list`} onPress={onRemove} />
    </Row>
  </Card>
);

export function CompleteSetupValuePropList({
  viewer,
  close,
}: {
  viewer: TasksViewer;
  close: () => void;
}) {
  const { incompleteTasks } = useCompleteSetupTasks(viewer);
  // Holds just the latest removal. Removing a second task replaces the first, which can then no
  // longer be restored from the banner.
  const [removed, setRemoved] = useState<TaskDefinition | null>(null);
  const [isMarking, run] = useBusy();
  // Keeps the screen open after the user removes the last task, so that they can undo the removal.
  const mayUndo = isMarking || removed !== null;
  // While a removal is being stored, the list may already be empty although `removed` is still
  // null, and isMarking bridges that gap. Dismissing the banner sets `removed` to null, which lets
  // an empty list close.
  useCloseWhenDone(incompleteTasks.length === 0 && !mayUndo, close);

  // If this fails, markDismissed has already shown a message, and `removed` keeps its value, so an
  // earlier “Undo” remains available.
  const remove = async (task: TaskDefinition) => {
    if (await markDismissed(task, 'dismissed')) setRemoved(task);
  };
  // If restoring the task fails, the banner with “Undo” stays, so that the user can try again.
  const undo = async (task: TaskDefinition) => {
    if (await markDismissed(task, 'skipped')) setRemoved(null);
  };

  return (
    <SafeAreaBox flex={1} edges={['bottom']} color="qz-color-surface-default">
      <ScrollBox flex={1}>
        <ScreenTitle p={3} title="Get more from Velmor Money" />
        <Box ph={2} pb={4} gap={2}>
          {removed && (
            <BannerInline
              variant="success"
              icon="checkCircle"
              body="Task removed"
              link={{
                label: 'Undo',
                accessibilityLabel: 'Undo task removal',
                onPress: () => void run(() => undo(removed)),
              }}
              isDismissible
              dismissOnPress={() => setRemoved(null)}
            />
          )}
          {incompleteTasks.map((task) => (
            <TaskRow
              key={task.label}
              task={task}
              onPress={() => {
                // Leaves the list before the task navigates, so that the list doesn't stay above
                // the screen that opens.
                close();
                task.onPress();
              }}
              onRemove={() => void run(() => remove(task))}
            />
          ))}
        </Box>
      </ScrollBox>
    </SafeAreaBox>
  );
}
