/*
 * Lays out a goal's milestones as a grid of pressable cells and reports the pressed one together
 * with its caption. The milestones are put in order, reduced to those the goal has, and then cut
 * into rows.
 */
import { Pressable, Row, Text } from '~/component-library';
import {
  MILESTONE_LABELS,
  orderMilestoneAchievements,
  type MilestoneKey,
  type Milestones,
} from '~/models/goals/milestones';
import { MilestoneIcon } from './MilestoneIcon';

interface Props {
  milestones: Milestones | null | undefined;
  onMilestonePress: (item: {
    milestoneKey: MilestoneKey;
    achieved: boolean;
    caption: string;
  }) => void;
}

const COLUMNS = 3;

export function SavingsMilestoneGrid({ milestones, onMilestonePress }: Props) {
  if (!milestones) return null;
  // Filtering comes before the split into rows, so a milestone the goal lacks leaves no gap in the
  // grid.
  const items = orderMilestoneAchievements({ milestones })
    .filter(({ key }) => milestones[key])
    .map(({ key, achieved }) => ({ milestoneKey: key, achieved, caption: MILESTONE_LABELS[key] }));
  // Seven items give ceil(7 / 3) = 3 rows, cut at 0, 3 and 6. `slice` stops at the end of the
  // list, so the last row then holds a single cell.
  const rows = Array.from({ length: Math.ceil(items.length / COLUMNS) }, (_, row) =>
    items.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );

  // Borders are meant as dividers, so the last row has none below it and the third column none on
  // its right. Cells in a short row keep a third of the width.
  return rows.map((cells, row) => (
    <Row key={row} bb={row < rows.length - 1 ? 1 : 0} borderColor="qz-color-border-default">
      {cells.map((item, column) => (
        <Pressable
          key={item.milestoneKey}
          accessibilityRole="button"
          accessibilityLabel={`${item.caption}, ${item.achieved ? 'reached' : 'not reached yet'}`}
          flexBasis="33.33%"
          alignItems="center"
          pv={2}
          gap={1}
          br={column < COLUMNS - 1 ? 1 : 0}
          borderColor="qz-color-border-default"
          onPress={() => onMilestonePress(item)}
        >
          <MilestoneIcon milestoneKey={item.milestoneKey} achieved={item.achieved} />
          <Text.CaptionRegular
            align="center"
            color={item.achieved ? 'qz-color-text-default' : 'qz-color-text-subtle'}
          >
            {item.caption}
          </Text.CaptionRegular>
        </Pressable>
      ))}
    </Row>
  ));
}
