import { DateTime } from 'luxon';
import type { SavingsRange } from '~/models/goals/formatSavingsRange';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import type { NewSavingsConfig } from '~/mutations/goals/goalInput';
import type { OpenGoalsCohort } from './openGoalsExperiment';

export interface GoalTemplate {
  id: number;
  name: string;
  templateType?: string | null | undefined;
}

export type CreationModeDetail =
  | { creationMode: 'create'; goalTemplate: GoalTemplate }
  | {
      creationMode: 'onboarding';
      goalTemplate: GoalTemplate | null;
      openGoalsInOnboardingExperimentCohort?: OpenGoalsCohort;
    }
  | { creationMode: 'complete' | 'edit'; goal: FinancialGoal };

/** The plan by which the user saves for the goal, such as a fixed amount each month. */
export interface SavingsGoalTypeDetail extends SavingsRange {
  goalType:
    'automated_savings' | 'custom_savings' | 'automated_open_savings' | 'custom_open_savings';
  config: NewSavingsConfig;
  desiredAchievedDate: DateTime;
  /** Whether the user has already set up a goal. */
  hasGoals: boolean;
  monthlyIncomeCents?: number;
  incomeEdited?: boolean;
}

/**
 * The user's answers so far. They are passed on in route parameters, so going back restores the
 * earlier answers.
 */
export interface SetupState {
  creationModeDetail: CreationModeDetail;
  step: number;
  goalName?: string;
  /** In cents. Null for an open goal, which has no target. */
  totalCentsToSave?: number | null;
  totalCentsToSaveMode?: 'targeted';
  savingsGoalType?: 'automated' | 'custom';
  savingsGoalTypeDetail?: SavingsGoalTypeDetail;
  sourceAccountDetail?: { sourceAccountNodeId: string; minimumSourceBalanceCents: number };
  name?: { firstName: string; lastName: string } | null;
}

export type StateUpdates = Partial<SetupState>;

export interface StepParams {
  currentState: SetupState;
}

export const transition = (state: SetupState, updates?: StateUpdates | null): StepParams => ({
  currentState: { ...state, ...updates, step: state.step + 1 },
});

export const skipStepsWithNoUpdate = (state: SetupState, stepCount: number): StepParams => ({
  currentState: { ...state, step: state.step + stepCount },
});

export const buildAutomatedSavingsState = (): { savingsGoalTypeDetail: SavingsGoalTypeDetail } => ({
  savingsGoalTypeDetail: {
    goalType: 'automated_savings',
    config: { type: 'AutomatedSavings', settings: { riskTolerance: 'moderate' } },
    desiredAchievedDate: DateTime.now(),
    hasGoals: false,
    minSavingsCents: 0,
    maxSavingsCents: 0,
  },
});

export const isOnboarding = (state: SetupState): boolean =>
  state.creationModeDetail.creationMode === 'onboarding';

export function checkIfEmergencyGoal({ creationModeDetail: detail }: SetupState): boolean {
  return (
    ('goal' in detail ? detail.goal.template : detail.goalTemplate)?.templateType === 'Emergency'
  );
}

/**
 * Returns the name of the goal or its template. The custom template has no default name, because it
 * can be for anything.
 */
export function getGoalDefaultName({ creationModeDetail: detail }: SetupState): string | undefined {
  if ('goal' in detail) return detail.goal.name || detail.goal.template?.name;
  return detail.goalTemplate?.templateType === 'Custom' ? undefined : detail.goalTemplate?.name;
}
