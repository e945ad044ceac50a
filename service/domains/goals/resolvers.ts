/*
 * Answers the GraphQL fields about goals by reading goal rows and deriving figures from their
 * plans and ledgers; it writes nothing. A user leads to an empty feature object, whose fields find
 * the goals through the context. Each goal's `config` then adds the plan and a type name to the
 * row, and that name selects one of the config resolvers, which share the `savings` fields.
 */
import { todayOf } from '../../context.ts';
import type { AutomatedSavingsGoalConfigResolvers, Resolvers } from '../../schema.generated.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { variantOf } from '../../variantOf.ts';
import { accounts } from '../accounts/rows.ts';
import { monthlySavingsOf } from '../savingsAccount/automaticDeposits.ts';
import { balanceOf, earnedOf, pendingOf } from '../savingsAccount/figures.ts';
import { financialInfo } from '../savingsAccount/financialInfo.ts';
import { dueDayOf } from '../savingsAccount/ledger.ts';
import { highlightsOf, projectionOf } from './highlights.ts';
import { milestonesOf } from './milestones.ts';
import { findGoal, goals, ledgerOf, type SetUpGoal } from './rows.ts';
import { findSurvey } from './surveys.ts';
import { findTemplate, TEMPLATES } from './templates.ts';

/**
 * Looked up first by how the user saves, then by whether there is a target. `as const` keeps the
 * exact names, which the resolver types require.
 */
const CONFIG_TYPES = {
  automatic: { target: 'AutomatedSavingsGoalConfig', open: 'AutomatedOpenSavingsGoalConfig' },
  custom: { target: 'CustomSavingsGoalConfig', open: 'CustomOpenSavingsGoalConfig' },
} as const;

/**
 * These fields read `plan` without a check. They can, because `config` gives these types only to
 * goals that have one.
 */
const savings = {
  sourceAccount: ({ plan }, _, context) => accounts(context).get(plan.source_account_id!)!,
  destinationAccount: ({ plan }, _, context) => accounts(context).get(plan.account_id)!,
  milestones: (goal, _, context) => milestonesOf(goal, ledgerOf(context, goal)),
} satisfies AutomatedSavingsGoalConfigResolvers;

/**
 * `risk` is present here, because `config` picks the automatic types only for plans that have it.
 */
const automated = { ...savings, riskTolerance: ({ plan }: SetUpGoal) => plan.risk! };
const custom = {
  ...savings,
  transferConfig: ({ plan }: SetUpGoal) => ({ transferCadence: plan.cadence! }),
};

/**
 * The feature has no data of its own. It still has to be an object, since GraphQL would not
 * resolve the fields below a null.
 */
const resolvers: Resolvers = {
  User: { financialGoalFeature: () => ({}) },
  Account: {
    // A goal that is not set up has no plan and matches no account. An account without an open
    // goal gets undefined, which GraphQL returns as null.
    financialGoal: ({ id }, _, context) =>
      goals(context).find(({ plan }) => plan?.account_id === id),
  },
  FinancialGoalFeature: {
    goals: (_, __, context) => goals(context),
    goal: (_, { id }, context) => findGoal(context, id),
    templates: () => TEMPLATES,
    financialInfo: (_, __, context) => financialInfo(context),
    highlights: (_, __, context) => highlightsOf(context),
    // The estimate assumes a withdrawal made today.
    estimatedWithdrawalAvailabilityDate: (_, __, context) => ({
      date: dueDayOf('out', todayOf(context)),
    }),
    isInWithdrawalBalanceImprovementsExperiment: (_, __, context) =>
      variantOf(context, 'financial-goals-withdrawal-balance-improvements') === 'on',
    survey: (_, { surveySlug }) => findSurvey(surveySlug),
  },
  FinancialGoal: {
    currentCentsSaved: (goal, _, context) => balanceOf(ledgerOf(context, goal)),
    // Undefined for a goal without a plan and null for an open one; both reach the client as null.
    totalCentsToSave: ({ plan }) => plan?.target_cents,
    desiredAchievedDate: ({ desired_date: day }) => day,
    // Follows the milestone's date and not the balance, so a goal stays complete after money is
    // withdrawn. Without a target there is no such milestone, and the result is false.
    isComplete: (goal, _, context) =>
      Boolean(milestonesOf(goal, ledgerOf(context, goal)).completedGoal?.achievedDate),
    pausedAt: ({ plan }) => plan?.paused_at,
    markedForClosureAt: ({ plan }) => plan?.marked_for_closure_at,
    createdAt: ({ created_at: createdAt }) => createdAt,
    hasPendingTransaction: (goal, _, context) => pendingOf(ledgerOf(context, goal)).length > 0,
    monthlySavings: ({ plan }, _, context) => monthlySavingsOf(context, plan),
    savingsProjection: (goal, _, context) => projectionOf(context, goal),
    // The bonus date is the first of next month: 31 January goes back to 1 January and then on to
    // 1 February. On the first of a month it is already the next month's.
    bonusInfo: (goal, _, context) => ({
      totalAmountEarnedCents: earnedOf(ledgerOf(context, goal)),
      nextBonusDate: addMonths(startOfMonth(todayOf(context)), 1),
    }),
    template: ({ template_id: id }) => findTemplate(id),
    config: (goal) => {
      const { plan } = goal;
      // Has to come first, because the type names below depend on the plan.
      if (!plan) return { __typename: 'IncompleteSetupGoalConfig', startedAt: goal.created_at };
      // A plan with a risk tolerance and no target, for example, becomes
      // `AutomatedOpenSavingsGoalConfig`. The goal's fields are copied because the config
      // resolvers expect a whole goal.
      return {
        ...goal,
        plan,
        __typename:
          CONFIG_TYPES[plan.risk ? 'automatic' : 'custom'][plan.target_cents ? 'target' : 'open'],
      };
    },
  },
  AutomatedSavingsGoalConfig: automated,
  AutomatedOpenSavingsGoalConfig: automated,
  CustomSavingsGoalConfig: custom,
  CustomOpenSavingsGoalConfig: custom,
};

export default resolvers;
