/*
 * Shows one savings goal with its chart, milestones, bonuses and settings, and lets the user act
 * on it. A query supplies the raw details; these are converted into a goal model that most
 * sections share, while the history and bonuses come from the raw details. A goal marked for
 * closure stays readable but loses its deposit, withdrawal and option controls. Navigation goes
 * out through the callbacks in the props, or through modals opened here.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import {
  Box,
  Button,
  Card,
  HeaderArrow,
  Row,
  ScreenHeaderButton_Deprecated,
} from '~/component-library';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { Unavailable } from '~/components/goals/layout/Unavailable';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { isSavingsFinancialGoal } from '~/models/goals/goalKinds';
import { getUpcomingMilestoneData, type MilestoneKey } from '~/models/goals/milestones';
import { readGoal } from '~/models/goals/readGoal';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { navigateToCreateNewGoal } from '~/navigation/helpers/goals/goalNavigation';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AppBackgroundLayout } from '../AppBackgroundLayout';
import { SavingsBonuses } from './SavingsBonuses';
import { usePauseGoal } from '../usePauseGoal';
import { openMilestoneDetails } from '../openMilestoneDetails';
import { getGoalHistory } from './getGoalHistory';
import type { GoalActions } from './GoalActions';
import { GoalDetailDocument } from './GoalDetail.generated';
import { GoalDetailChart } from './GoalDetailChart';
import { GoalDetailHeader } from './GoalDetailHeader';
import { GoalSettings } from './GoalSettings';
import { SavingsMilestoneGrid } from './SavingsMilestoneGrid';
import { StatusBanner } from './StatusBanner';
import { UpcomingMilestoneBlock } from './UpcomingMilestoneBlock';

interface Props extends GoalActions {
  goalId: number;
  accountId: string;
  onClose: () => void;
}

/** How far the header's background extends behind the first card, in px. */
const OVERLAP = 48;

export function GoalDetail({ goalId, accountId, onClose, ...actions }: Props) {
  // A date without a time keeps the query variables equal between renders on the same day. A full
  // timestamp would change on each render and start new requests.
  const sixMonthsAgo = DateTime.now().minus({ months: 6 }).toISODate();
  // Cached data appears at once while a fresh copy is requested, so an earlier visit spares the
  // user the loader.
  const [{ data }] = useQuery({
    query: GoalDetailDocument,
    variables: { goalId, accountId, sixMonthsAgo },
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  // Stays 0 until the header has been laid out, then follows its measured height. For a height of
  // 200, the layout gets 200 + 48 = 248 and starts its lower surface 10 higher, at 238.
  const [headerHeight, setHeaderHeight] = useState(0);
  // Needs just the id, so it can stand above the early returns; hooks must run in the same order
  // on each render.
  const setPaused = usePauseGoal({ id: goalId });
  if (!data) return <PageLoader />;

  const details = data.viewer?.financialGoalFeature?.goal;
  const goal = details && readGoal(details);
  // A missing viewer, a missing goal, details that give no goal model and a goal of another kind
  // all end here. Below this point the goal is known to be a savings goal.
  if (!data.viewer || !details || !goal || !isSavingsFinancialGoal(goal)) {
    return (
      <Unavailable
        title="This goal is closed"
        description="Any money that it held goes back to your checking account."
        onPress={onClose}
      />
    );
  }

  const history = getGoalHistory(details);
  const isClosing = Boolean(goal.markedForClosureAt);
  // Null hides the block for the next milestone, which would otherwise invite a deposit into a
  // goal being closed.
  const upcoming = isClosing ? null : getUpcomingMilestoneData(goal);
  // Shared by the "Deposit" button, the chart and the milestone sheet, so all three start the same
  // deposit.
  const deposit = () => void actions.navigateToGoalDeposit({ goal });
  // The options sheet receives the page's navigation callbacks along with the goal, as it has no
  // other access to them here.
  const handleOpenFinancialGoalOptions = () =>
    void openModal(Route.AppModal_FinancialGoalsOptions, { goal, ...actions });
  const showMilestoneDetailsModal = ({ milestoneKey }: { milestoneKey: MilestoneKey }) => {
    // A milestone can be null, as in a goal that doesn't have it; pressing it then does nothing.
    const milestone = goal.config.milestones[milestoneKey];
    const next = {
      navigateToGoalDeposit: deposit,
      // Wrapped so that the entry point is fixed here and the sheet can call it without arguments.
      navigateToCreateNewGoal: () => navigateToCreateNewGoal('GoalOverview'),
    };
    if (milestone) openMilestoneDetails(goal, milestoneKey, milestone, next);
  };

  // While the goal is closing, the option button and the button row are left out and the chart
  // gets null in place of its deposit handler. The banner's handler asks for the opposite of the
  // current pause state. The header's onLayout feeds the background height, so that Box must keep
  // wrapping everything that should lie on the colored area.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-sunbeam-start">
      <HomeScreenPseudoHeader
        title={goal.name}
        headerLeft={
          <Box ml={1}>
            <HeaderArrow color="qz-color-icon-alwaysLight" onPress={onClose} />
          </Box>
        }
        headerRight={
          !isClosing && (
            <ScreenHeaderButton_Deprecated
              icon="moreHoriz"
              color="qz-color-icon-alwaysLight"
              accessibilityLabel="Goal options"
              onPress={handleOpenFinancialGoalOptions}
            />
          )
        }
      />
      <StatusBanner goal={goal} onPauseResume={() => void setPaused(!goal.pausedAt)} />
      <AppBackgroundLayout headerBackgroundHeight={headerHeight + OVERLAP}>
        <Box
          p={3}
          pt={2}
          gap={3}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        >
          <GoalDetailHeader
            goal={goal}
            dailyHistory={history.sixMonthDailyHistory}
            navigateToSavingsGoalEdit={actions.navigateToSavingsGoalEdit}
          />
          {!isClosing && (
            <Row gap={2}>
              <Box flex={1}>
                <Button
                  variant="secondaryOnDark"
                  label="Withdraw"
                  onPress={() => void actions.navigateToGoalWithdraw({ goal })}
                />
              </Box>
              <Box flex={1}>
                <Button variant="primaryOnDark" label="Deposit" onPress={deposit} />
              </Box>
            </Row>
          )}
        </Box>
        <Box ph={2} pb={4} gap={3}>
          <GoalDetailChart
            goal={goal}
            history={history}
            transactions={data.viewer.transactions.edges}
            onAddCash={isClosing ? null : deposit}
          />
          <Card title="Milestones">
            {upcoming && <UpcomingMilestoneBlock goal={goal} {...upcoming} />}
            <SavingsMilestoneGrid
              milestones={goal.config.milestones}
              onMilestonePress={showMilestoneDetailsModal}
            />
          </Card>
          <SavingsBonuses bonusInfo={details.bonusInfo} />
          <ContentCardWrapper placement="Financial_Goals_1" />
          <GoalSettings goal={goal} />
        </Box>
      </AppBackgroundLayout>
    </Box>
  );
}
