/*
 * Reads the chart history of a savings goal from its destination account.
 */
import { getFragment } from '~/graphql/getFragment';
import { isSavingsFinancialGoal } from '~/models/goals/goalKinds';
import {
  AccountChartTimeFramesIncludingPendingTransactions_AccountFragmentDoc as timeFrames,
  type GoalDetailQuery,
} from './GoalDetail.generated';

type Viewer = NonNullable<GoalDetailQuery['viewer']>;
export type DetailedGoal = NonNullable<NonNullable<Viewer['financialGoalFeature']>['goal']>;
export type TransactionEdges = Viewer['transactions']['edges'];

/**
 * A missing goal or one of another kind gets these empty lists, so the result is an object in
 * either case.
 */
const NONE = { sixMonthDailyHistory: [], allWeeklyHistory: [] };

export const getGoalHistory = (goal: DetailedGoal | null | undefined) =>
  goal && isSavingsFinancialGoal(goal)
    ? getFragment(timeFrames, goal.config.destinationAccount)
    : NONE;
