/*
 * Turns the finished setup state into a create, complete or edit mutation and returns the saved
 * goal. For a create or a completion, toGoalInput flattens the answers into the mutation's input,
 * and readAnswer unwraps the response or throws. An edit takes its own path through saveEdit,
 * which keeps the goal's existing savings plan. saveNewGoal reports an analytics event only after
 * the response has been read, so a failed creation is not tracked.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { LastTry } from '~/graphql/withRequestKey';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { extractSavingsConfigFromGoal, formatSavingsConfig } from '~/models/goals/savingsConfig';
import { completeSavingsGoalSetUp } from '~/mutations/goals/completeSavingsGoalSetUp';
import { createSavingsGoal } from '~/mutations/goals/createSavingsGoal';
import { editSavingsGoal } from '~/mutations/goals/editSavingsGoal';
import type { GoalInput } from '~/mutations/goals/goalInput';
import type { SavingsGoalTypeDetail, SetupState } from '../setupState';

interface Request {
  currentState: SetupState;
  entryPoint?: string | undefined;
  /**
   * Passed on untouched to the create and complete mutations. The edit path does not use it.
   */
  lastTry?: LastTry;
}

export interface SavedGoal {
  goal: FinancialGoal;
  /** Whether an earlier request had already created the goal. */
  isRepeat: boolean;
}

/**
 * Throws before any request is sent if the plan or source account is missing, since both are
 * optional in the state. Other missing answers become an empty goal name or null. The name can be
 * absent on a repeated attempt, and then both name fields are null.
 */
function toGoalInput({ currentState, entryPoint }: Request): GoalInput {
  const {
    goalName = '',
    totalCentsToSave = null,
    savingsGoalTypeDetail: plan,
    sourceAccountDetail: source,
    name,
  } = currentState;
  if (!plan || !source) throw new Error('The goal setup is incomplete. Please start it again.');
  return {
    ...source,
    sentiment: 'NEUTRAL',
    goalName,
    totalCentsToSave,
    config: plan.config,
    desiredAchievedDate: plan.desiredAchievedDate,
    firstName: name?.firstName ?? null,
    lastName: name?.lastName ?? null,
    source: entryPoint ?? null,
  };
}

/**
 * Derived from the create mutation, but readAnswer also receives the completion's payload, so the
 * two payloads must stay compatible.
 */
type Answer = NonNullable<
  Awaited<ReturnType<typeof createSavingsGoal>>['data']
>['createSavingsGoal'];

/**
 * A response without a goal counts as a failure, even if the request itself succeeded.
 */
function readAnswer(answer: Answer | undefined): SavedGoal {
  if (!answer?.goal) throw new Error('Failed to create savings goal.');
  return { goal: readGoal(answer.goal), isRepeat: answer.isRepeat };
}

async function saveEdit(
  goal: FinancialGoal,
  { goalName = goal.name, totalCentsToSave = null }: SetupState,
): Promise<SavedGoal> {
  // The user has just entered a target, so the goal gets one even if it had none before.
  const config = formatSavingsConfig({
    ...extractSavingsConfigFromGoal(goal),
    targetGoalType: 'target',
  });
  const answer = (await editSavingsGoal({ goal, name: goalName, totalCentsToSave, config })).data
    ?.editFinancialGoal?.goal;
  const edited = answer ? readGoal(answer) : goal;
  trackEvent('Financial Goals Financial Goal Edited', {
    savings_method: edited.config.__typename,
    goal_template: edited.name,
  });
  return { goal: edited, isRepeat: false };
}

/**
 * Builds the analytics fields that depend on the kind of plan; those that don't apply are null.
 * With a monthly income of 400,000 cents and maximum savings of 50,000, a custom plan reports 12.5
 * percent. A missing or zero income gives null instead of a division by zero.
 */
function describePlan(
  {
    goalType,
    config,
    monthlyIncomeCents,
    incomeEdited = null,
  }: Omit<SavingsGoalTypeDetail, 'incomeEdited'> & { incomeEdited?: boolean | null },
  goal: FinancialGoal,
) {
  const isAutomated = goalType === 'automated_savings';
  return {
    risk_tolerance:
      isAutomated && config.type === 'AutomatedSavings' ? config.settings.riskTolerance : null,
    custom_saved_income_percent:
      goalType === 'custom_savings' && monthlyIncomeCents
        ? (goal.monthlySavings.maxSavingsCents / monthlyIncomeCents) * 100
        : null,
    income_edited: isAutomated ? null : incomeEdited,
  };
}

/** Creates, completes or edits the goal, depending on the setup's `creationMode`. */
export async function saveNewGoal(request: Request): Promise<SavedGoal> {
  const { currentState, lastTry } = request;
  const { creationModeDetail: detail, savingsGoalTypeDetail: plan } = currentState;
  // Must come before toGoalInput, which would throw for an edit whose state has no plan or source
  // account.
  if (detail.creationMode === 'edit') return saveEdit(detail.goal, currentState);

  // With edits gone, a detail that has a goal can only be an unfinished goal to complete; the
  // others create a new one.
  const input = toGoalInput(request);
  const saved = readAnswer(
    'goal' in detail
      ? (await completeSavingsGoalSetUp({ ...input, goal: detail.goal }, lastTry)).data
          ?.completeSavingsGoalSetUp
      : (
          await createSavingsGoal(
            { ...input, templateId: detail.goalTemplate?.id ?? null },
            lastTry,
          )
        ).data?.createSavingsGoal,
  );
  trackEvent('Financial Goals Financial Goal Created', {
    savings_method: saved.goal.config.__typename,
    goal_template: ('goal' in detail ? detail.goal : detail.goalTemplate)?.name ?? null,
    ...(plan && describePlan(plan, saved.goal)),
  });
  return saved;
}

/**
 * Ignores the creation mode and always creates. The nulls come after the spread so that they
 * override a target or template left in the state: a target of 250,000 cents is sent as null.
 */
export async function saveOpenGoal(request: Request): Promise<SavedGoal> {
  const input = { ...toGoalInput(request), totalCentsToSave: null, templateId: null };
  return readAnswer((await createSavingsGoal(input, request.lastTry)).data?.createSavingsGoal);
}
