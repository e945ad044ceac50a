/*
 * Lists the setup tasks that are still open, followed by one row that expands to show the finished
 * ones. Open rows run their task's own action, while finished rows have no press handler.
 */
import { Box, ContentRow } from '~/component-library';
import { useExpandingSection } from '~/components/expandingSection/useExpandingSection';
import type { SetupTask } from './useCompleteSetupTasks';

interface Props {
  incompleteTasks: readonly SetupTask[];
  completeTasks: readonly SetupTask[];
  /**
   * If true, open tasks use the normal row border. Otherwise a dashed line follows each of them.
   */
  useDefaultBorder?: boolean | undefined;
}

// Draws all four sides of a dashed border and hides three of them, because Android cannot dash a
// single side.
const DashedLine = () => (
  <Box height={1} overflow="hidden">
    <Box height={4} mh={-0.25} b={1} borderStyle="dashed" borderColor="qz-color-border-premium" />
  </Box>
);

/**
 * The row's border and the dashed line exclude each other, so a task never gets two separators.
 */
const IncompleteRow = ({ task, hasBorder }: { task: SetupTask; hasBorder: boolean }) => (
  <>
    <ContentRow
      icon={task.icon}
      label={{ text: task.label, numberOfLines: 2 }}
      description={task.description}
      indicator="chevronRight"
      border={hasBorder}
      onPress={task.onPress}
    />
    {!hasBorder && <DashedLine />}
  </>
);

/**
 * The header row is drawn even if no task is complete, since the list length is not checked.
 */
function CompletedRows({ rows }: { rows: readonly SetupTask[] }) {
  // The finished rows are handed to the hook and come back as expandingChildren. The header's
  // indicator, its accessibility state and the margin below the list therefore follow the same
  // expanded state.
  const { expanded, expandingChildren, handleTapRow, indicator } = useExpandingSection({
    children: rows.map(({ feature, icon, label }, index) => (
      <Box key={feature} color="qz-color-fill-accent">
        <ContentRow
          icon={icon}
          label={label}
          indicator="checkCircle"
          border={index < rows.length - 1}
        />
      </Box>
    )),
  });
  return (
    <>
      <ContentRow
        label="Completed tasks"
        icon={{
          name: 'checkCircle',
          color: 'qz-color-icon-semantic-success-bold',
          containerColor: 'qz-color-fill-semantic-success-subtle',
        }}
        indicator={indicator}
        accessibilityState={{ expanded }}
        onPress={handleTapRow}
      />
      <Box
        mh={2}
        mb={expanded ? 2 : 0}
        borderRadius="qz-dimension-border-radius-medium"
        overflow="hidden"
      >
        {expandingChildren}
      </Box>
    </>
  );
}

/**
 * Both lists keep the order they arrive in. The feature serves as the React key, so it must be
 * unique within each list.
 */
export const CompleteSetupRows = ({
  incompleteTasks,
  completeTasks,
  useDefaultBorder: hasBorder = false,
}: Props) => (
  <>
    {incompleteTasks.map((task) => (
      <IncompleteRow key={task.feature} task={task} hasBorder={hasBorder} />
    ))}
    <CompletedRows rows={completeTasks} />
  </>
);
