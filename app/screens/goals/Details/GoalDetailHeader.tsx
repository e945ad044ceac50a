/*
 * Renders the top of the goal screen, with one layout for open goals and another for the rest. An
 * open goal shows its balance and the change over the last 30 days. Other goals show a ring with
 * the progress to the target and, if the completion date is near enough, that date. Both layouts
 * take the same props and print the balance with the same formatter.
 */
import { DateTime } from 'luxon';
import { Box, Chip, LinkInline, ProgressRing, Row, Text } from '~/component-library';
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { get30DaySavingsCents } from '~/models/goals/get30DaySavingsCents';
import { getPercentAchieved } from '~/models/goals/getPercentAchieved';
import { isOpenFinancialGoal, type SavingsGoal } from '~/models/goals/goalKinds';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { GoalActions } from './GoalActions';

interface Props extends Pick<GoalActions, 'navigateToSavingsGoalEdit'> {
  goal: SavingsGoal;
  /**
   * Typed from the second parameter of `get30DaySavingsCents`, so a change to that function's
   * input shows up here as a type error.
   */
  dailyHistory: Parameters<typeof get30DaySavingsCents>[1];
}

const LIGHT = 'qz-color-text-alwaysLight';
const FARTHEST_YEARS = 10;

/** Shows the exact balance, but leaves out `.00`. The goal cards round it to whole dollars. */
const formatSaved = (goal: SavingsGoal) =>
  formatCurrency({ amount: goal.currentCentsSaved, shorten: 'dollarsIfEven' });

function GoalHeader({ goal, navigateToSavingsGoalEdit }: Props) {
  const { currentCentsSaved: saved, desiredAchievedDate: date } = goal;
  // A missing target counts as 0, which also hides the description in the ring, so it can't read
  // as a share of nothing.
  const target = goal.totalCentsToSave ?? 0;
  const percent = getPercentAchieved(saved, target);
  // Falsy without a date, which hides the whole date row. A past date gives a negative number of
  // years and so still counts as near, while one 12 years ahead doesn't.
  const isDateNear = date && DateTime.fromISO(date).diffNow('years').years <= FARTHEST_YEARS;

  // The ring takes a fraction, and at least 1 percent of it is filled: 0 percent gives 0.01 and 45
  // percent gives 0.45. The description still prints the percent as computed. Once the goal is
  // marked for closure, the date turns from an edit link into plain text.
  return (
    <Box alignItems="center" gap={2}>
      <ProgressRing
        size="xLarge"
        variant="primaryOnDark"
        iconKey={getIconPropsOrDefault(goal.template).name}
        value={formatSaved(goal)}
        progress={Math.max(percent, 1) / 100}
        description={
          target > 0 && saved > 0 ? `${percent}% of ${formatCurrencyForGoal(target)}` : undefined
        }
      />
      {isDateNear ? (
        <Row alignItems="center" justifyContent="center" wrap>
          <Text.CaptionRegular color={LIGHT}>{'Target Completion Date: '}</Text.CaptionRegular>
          {goal.markedForClosureAt ? (
            <Text.CaptionRegular color={LIGHT}>
              {formatDate(date, 'MMM d, yyyy')}
            </Text.CaptionRegular>
          ) : (
            <LinkInline
              textType="CaptionRegular"
              color={LIGHT}
              accessibilityHint="Edit your completion date"
              onPress={() =>
                void navigateToSavingsGoalEdit({ goal, autoFocusOn: 'targetCompletionDate' })
              }
            >
              <Text.WithLinkInline variant="primaryOnDark">
                {formatDate(date, 'MMM d, yyyy')}
              </Text.WithLinkInline>
            </LinkInline>
          )}
        </Row>
      ) : null}
    </Box>
  );
}

function OpenGoalHeader({ goal, dailyHistory }: Props) {
  const change = get30DaySavingsCents(goal.currentCentsSaved, dailyHistory);
  // `Math.sign` gives -1, 0 or 1, so adding 1 yields an index into the three icons. A change of
  // -500 cents picks index 0, the down arrow, no change picks 1 and a gain picks 2. The order of
  // the list therefore matters.
  const icon = (['arrowCircleDown', 'ignore', 'arrowCircleUp'] as const)[Math.sign(change) + 1];
  return (
    <Box alignItems="center" gap={1} pt={1}>
      <Text.HeadingXLarge color={LIGHT} align="center">
        {formatSaved(goal)}
      </Text.HeadingXLarge>
      <Text.CaptionRegular color={LIGHT}>Saved so far</Text.CaptionRegular>
      <Row mt={1}>
        <Chip
          variant="secondaryOnDark"
          iconLeft={icon}
          label={`${change > 0 ? '+' : ''}${formatCurrencyForGoal(change)} last 30 days`}
        />
      </Row>
    </Box>
  );
}

export const GoalDetailHeader = (props: Props) =>
  isOpenFinancialGoal(props.goal) ? <OpenGoalHeader {...props} /> : <GoalHeader {...props} />;
