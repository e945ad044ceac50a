import type { Cache } from '@urql/exchange-graphcache';
import type { EditFinancialGoalInput, SetFinancialGoalUserInfoInput } from '../../schema.generated';
import {
  CachedFinancialGoalFragmentDoc,
  type CachedFinancialGoalFragment,
} from '../CachedFinancialGoal.generated';
import { readCached } from './readCached';
import type { OptimisticResult } from './types';

type Config = CachedFinancialGoalFragment['config'];

function getConfig(config: Config, input: EditFinancialGoalInput['config']): unknown {
  const milestones = config?.milestones;
  const riskTolerance = input?.automatedSavings?.savingsRiskTolerance;
  const transferCadence = input?.customSaving?.transferCadence;
  if (!milestones) return config;
  if (riskTolerance) {
    return { __typename: 'AutomatedSavingsGoalConfig', riskTolerance, milestones };
  }
  if (transferCadence) {
    const transferConfig = { __typename: 'FinancialGoalTransferConfig', transferCadence };
    return { __typename: 'CustomSavingsGoalConfig', transferConfig, milestones };
  }
  return config;
}

function getPausedAt(goal: CachedFinancialGoalFragment, pause: unknown): unknown {
  if (pause === true) return new Date().toISOString();
  return pause === false ? null : goal.pausedAt;
}

export const editFinancialGoal: OptimisticResult<EditFinancialGoalInput> = ({ input }, cache) => {
  const goal = cache.readFragment(CachedFinancialGoalFragmentDoc, {
    __typename: 'FinancialGoal',
    id: input.goalId,
  }) as CachedFinancialGoalFragment | null;
  if (!goal) return null;
  return {
    __typename: 'EditFinancialGoalPayload',
    goal: {
      __typename: 'FinancialGoal',
      id: input.goalId,
      name: input.name ?? goal.name,
      totalCentsToSave: input.totalCentsToSave ?? goal.totalCentsToSave,
      desiredAchievedDate: input.desiredAchievedDate ?? goal.desiredAchievedDate,
      pausedAt: getPausedAt(goal, input.pause),
      monthlySavings: goal.monthlySavings,
      config: getConfig(goal.config, input.config),
    },
  };
};

const readInfo = (cache: Cache, field: string): number =>
  Number(readCached(cache, 'FinancialGoalUserInfo:FinancialGoalUserInfo', field) ?? 0);

export const setFinancialGoalUserInfo: OptimisticResult<SetFinancialGoalUserInfoInput> = (
  { input },
  cache,
) => {
  const monthlyIncomeCents = input.monthlyIncomeCents ?? readInfo(cache, 'monthlyIncomeCents');
  const monthlyExpensesCents =
    input.monthlyExpensesCents ?? readInfo(cache, 'monthlyExpensesCents');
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
