/*
 * Wraps a goal's card content in a pressable area that opens the goal's details, and adds a note
 * above it for a closing goal or below it for a paused one. Closing takes precedence, so a goal
 * that is both shows no "Resume" link. That link unpauses the goal through `usePauseGoal`, while
 * the closure note opens a modal.
 */
import type { ReactNode } from 'react';
import { Card, Link, Pressable, Row, SectionHeader, Text } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { usePauseGoal } from '../usePauseGoal';

interface Props {
  goal: SavingsGoal;
  /** Read aloud by screen readers, after the goal's name. */
  summary: string;
  /**
   * Rendered inside the `Pressable`, so a button placed here would be out of reach for screen
   * readers. Details that they should announce belong in `summary`.
   */
  children: ReactNode;
}

/**
 * Keeps the notes about a closing or paused goal outside the `Pressable`. Otherwise, screen readers
 * could not reach the buttons in these notes.
 */
export function GoalCardFrame({ goal, summary, children }: Props) {
  const setPaused = usePauseGoal(goal);
  return (
    <Card>
      {goal.markedForClosureAt ? (
        <SectionHeader
          variant="informational"
          hasIcon
          label="Goal closure in progress"
          onPress={() =>
            void openModal(Route.AppModal_FinancialGoalsGoalClosureInProgress, { goal })
          }
        />
      ) : null}
      <Pressable
        p={2.5}
        gap={2}
        accessibilityLabel={`${goal.name}, ${summary}`}
        onPress={() =>
          void openModal(Route.AppModal_FinancialGoalDetails, { mode: 'details', goal })
        }
      >
        {children}
      </Pressable>
      {goal.pausedAt && !goal.markedForClosureAt ? (
        <Row
          ph={2.5}
          pv={2}
          gap={1}
          alignItems="center"
          bt={1}
          borderColor="qz-color-border-default"
        >
          <Text.ParagraphRegular
            flex={1}
            color="qz-color-text-subtle"
          >{`Deposits paused since ${formatDate(goal.pausedAt, 'MMMM d', 'MMMM d, yyyy')}`}</Text.ParagraphRegular>
          <Link label="Resume" onPress={() => void setPaused(false)} />
        </Row>
      ) : null}
    </Card>
  );
}
