/*
 * Renders the goals home page from one query: highlights, the goal cards, upcoming milestones and
 * links to related settings. The raw goals are converted by `readGoal` and sorted, and the later
 * sections are derived from that list. Navigation is left to callbacks from the parent, apart from
 * the modal for income and expenses.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import {
  Box,
  Button,
  Card,
  CardTitle,
  ContentRow,
  ScreenHeaderButton_Deprecated,
  Text,
  useMediaQueries,
} from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { isSavingsFinancialGoal, type FinancialGoal } from '~/models/goals/goalKinds';
import { getMilestonesForMilestoneCards } from '~/models/goals/milestones';
import { readGoal } from '~/models/goals/readGoal';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AppBackgroundLayout } from '../AppBackgroundLayout';
import { GoalOverviewDocument } from './GoalOverview.generated';
import { GoalOverviewCard } from './GoalOverviewCard';
import { HighYieldRow } from './HighYieldRow';
import { PiggyBankHighlightsCard, SimplifiedHighlightsCard } from './highlightsCards';
import { SingleMilestoneCard } from './SingleMilestoneCard';

interface Props {
  headerLeft: ReactNode;
  navigateToCreateNewGoal: () => void;
  navigateToGoalDeposit: (request: { goal: FinancialGoal }) => unknown;
  /**
   * Called when the page is in focus and the loaded list has no goals at all. Goals that are not
   * set up still count as goals here.
   */
  onZeroGoals?: () => void;
}

const COVER_HEIGHT = 96;

/**
 * Goals with a lower rank come first. The order is: active, paused, complete, closing, not set up.
 */
const rankOf = (goal: FinancialGoal) =>
  [
    goal.pausedAt,
    goal.isComplete,
    goal.markedForClosureAt,
    !isSavingsFinancialGoal(goal),
  ].findLastIndex(Boolean);

/**
 * `actions` collects the two navigation callbacks, so that they can be spread onto each milestone
 * card.
 */
export function GoalOverview({ headerLeft, onZeroGoals, ...actions }: Props) {
  const [{ data }] = useQuery({ query: GoalOverviewDocument, isEssential: true });
  const { isSmallScreen } = useMediaQueries();
  const viewer = data?.viewer;
  const feature = viewer?.financialGoalFeature;

  // While the data is loading, the length is undefined and not 0, so the page does not leave too
  // early. The focus check stops a page in the background from navigating.
  const shouldLeave = useIsFocused() && feature?.goals.length === 0;
  // Reads the latest `onZeroGoals` without making it a dependency. A new callback on each render
  // therefore does not run the effect again.
  const leave = useEffectEvent(() => onZeroGoals?.());
  // Runs when `shouldLeave` changes, so coming back to the page with no goals calls the callback
  // once more. It must stay above the early return, since hooks have to run in every render.
  useEffect(() => {
    if (shouldLeave) leave();
  }, [shouldLeave]);
  if (!viewer || !feature) return <PageLoader />;

  // `rankOf` gives the position of the last flag that is set, or -1 for none. A paused goal that
  // is also closing thus gets 2 and not 0. `map` creates a new array, so sorting leaves the query
  // data untouched, and goals of equal rank keep their order.
  const goals = feature.goals.map(readGoal).sort((a, b) => rankOf(a) - rankOf(b));
  // Closing goals keep their card in the list above, but they count neither for the milestones nor
  // for the check whether everything is paused.
  const saving = goals.filter(isSavingsFinancialGoal).filter((goal) => !goal.markedForClosureAt);
  // Takes at most the first milestone of each goal and skips goals without one. This is why
  // `goal.id` is enough as a key in the list below.
  const nextMilestones = saving.flatMap((goal) =>
    (getMilestonesForMilestoneCards(goal) ?? [])
      .slice(0, 1)
      .map((milestone) => ({ goal, milestone })),
  );
  const Highlights = isSmallScreen ? SimplifiedHighlightsCard : PiggyBankHighlightsCard;
  const { depositStreak, savedLast30DaysCents, lastDepositAmountCents } = feature.highlights;

  // `every` is true for an empty list, so `allGoalsPaused` also requires at least one goal.
  // Otherwise, a user with nothing but unfinished goals would be told that all are paused.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-sunbeam-start">
      <HomeScreenPseudoHeader
        title="Goals"
        titleColor="qz-color-text-alwaysLight"
        headerLeft={headerLeft}
        headerRight={
          <ScreenHeaderButton_Deprecated
            icon="add"
            color="qz-color-icon-alwaysLight"
            accessibilityLabel="New goal"
            onPress={actions.navigateToCreateNewGoal}
          />
        }
      />
      <AppBackgroundLayout headerBackgroundHeight={COVER_HEIGHT}>
        <Box p={2} pt={1} pb={4} gap={3}>
          <Highlights
            {...{ depositStreak, lastDepositAmountCents }}
            totalSavedThisMonthCents={savedLast30DaysCents}
            allGoalsPaused={saving.length > 0 && saving.every((goal) => goal.pausedAt)}
          />
          <Box>
            <CardTitle title="Your goals" />
            <Box gap={2}>
              {goals.map((goal) => (
                <GoalOverviewCard key={goal.id} goal={goal} />
              ))}
              <Button
                label="Create a New Goal"
                iconLeft="add"
                onPress={actions.navigateToCreateNewGoal}
              />
            </Box>
          </Box>
          {nextMilestones.length > 0 && (
            <Box>
              <CardTitle title="Next milestones" />
              <Box gap={2}>
                {nextMilestones.map(({ goal, milestone }) => (
                  <Box key={goal.id} gap={1}>
                    <Text.LabelSmall ml={1} color="qz-color-text-subtle" numberOfLines={1}>
                      {goal.name}
                    </Text.LabelSmall>
                    <SingleMilestoneCard goal={goal} milestoneForCard={milestone} {...actions} />
                  </Box>
                ))}
              </Box>
            </Box>
          )}
          <Card title="More">
            <HighYieldRow account={viewer.hysa?.account} slug={viewer.hysaPositioningVapor?.slug} />
            <ContentRow
              icon="pencil"
              label="Income and expenses"
              description="What your estimates are based on"
              indicator="chevronRight"
              onPress={() => void openModal(Route.AppModal_FinancialGoalsEditFinancialInfo)}
            />
          </Card>
        </Box>
      </AppBackgroundLayout>
    </Box>
  );
}
