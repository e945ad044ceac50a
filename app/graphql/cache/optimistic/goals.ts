/*
 * Predicts a savings goal after an edit, and the user's monthly figures after a change of income
 * or expenses. The goal edit starts from the cached goal and gives no prediction without it. The
 * monthly figures manage without cached data, because a missing number counts as 0.
 */
import type { Cache } from '@urql/exchange-graphcache';
import type { EditFinancialGoalInput, SetFinancialGoalUserInfoInput } from '../../schema.generated';
import {
  CachedFinancialGoalFragmentDoc,
  type CachedFinancialGoalFragment,
} from '../CachedFinancialGoal.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

/** Returns only the fields that change. The cache keeps the goal's accounts and milestones. */
function getConfig(input: EditFinancialGoalInput['config']): object | undefined {
  // At most one of the four configs shapes the result. An automated config wins over a custom one,
  // and within each pair the first wins over the open one.
  const { automatedSavings, automatedOpenSavings, customSaving, customOpenSavings } = input ?? {};
  const automated = automatedSavings ?? automatedOpenSavings;
  const custom = customSaving ?? customOpenSavings;
  if (automated) {
    return {
      __typename: automatedSavings
        ? 'AutomatedSavingsGoalConfig'
        : 'AutomatedOpenSavingsGoalConfig',
      riskTolerance: automated.savingsRiskTolerance,
    };
  }
  // An edit that leaves the config alone, such as a rename, ends here.
  if (!custom) return undefined;
  return {
    __typename: customSaving ? 'CustomSavingsGoalConfig' : 'CustomOpenSavingsGoalConfig',
    transferConfig: {
      __typename: 'FinancialGoalTransferConfig',
      transferCadence: custom.transferCadence,
    },
  };
}

/**
 * Only a real boolean changes the pause. If `pause` is omitted or null, the goal keeps its cached
 * time. A new pause gets the device's current time as an estimate.
 */
function getPausedAt(goal: CachedFinancialGoalFragment, pause: unknown): unknown {
  if (pause === true) return new Date().toISOString();
  return pause === false ? null : goal.pausedAt;
}

export const editFinancialGoal: OptimisticResult<EditFinancialGoalInput> = ({ input }, cache) => {
  const goal = cache.readFragment(CachedFinancialGoalFragmentDoc, {
    __typename: 'FinancialGoal',
    id: input.goalId,
  }) as CachedFinancialGoalFragment | null;
  // Omitted fields fall back to the cached goal, so there is no complete prediction without it.
  if (!goal) return null;
  // The date keeps its first 10 characters, so `2027-03-17T08:00:00Z` becomes `2027-03-17`. A null
  // in the input counts as omitted and keeps the cached value.
  return {
    __typename: 'EditFinancialGoalPayload',
    goal: {
      __typename: 'FinancialGoal',
      id: input.goalId,
      name: input.name ?? goal.name,
      totalCentsToSave: input.totalCentsToSave ?? goal.totalCentsToSave,
      desiredAchievedDate: input.desiredAchievedDate?.slice(0, 10) ?? goal.desiredAchievedDate,
      pausedAt: getPausedAt(goal, input.pause),
      config: getConfig(input.config),
    },
  };
};

/**
 * The key has the type name in place of an id, so all reads go to one shared object.
 */
const readInfo = (cache: Cache, field: string): number =>
  Number(readCached(cache, 'FinancialGoalUserInfo:FinancialGoalUserInfo', field) ?? 0);

export const setFinancialGoalUserInfo: OptimisticResult<SetFinancialGoalUserInfoInput> = (
  { input },
  cache,
) => {
  const monthlyIncomeCents = input.monthlyIncomeCents ?? readInfo(cache, 'monthlyIncomeCents');
  const monthlyExpensesCents =
    input.monthlyExpensesCents ?? readInfo(cache, 'monthlyExpensesCents');
  // With an income of 500000 and expenses of 320000, 180000 cents remain. With expenses of 600000,
  // the difference is negative and the result is 0.
  return {
    __typename: 'SetFinancialGoalUserInfoPayload',
    financialGoalFeature: {
      __typename: 'FinancialGoalFeature',
      financialInfo: {
        __typename: 'FinancialGoalUserInfo',
        monthlyIncomeCents,
        monthlyExpensesCents,
        remainingForGoalsCents: Math.max(monthlyIncomeCents - monthlyExpensesCents, 0),
      },
    },
  };
};
