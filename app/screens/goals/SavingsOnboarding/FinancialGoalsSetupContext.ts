import { createContext, use } from 'react';
import type { OpenGoalsCohort } from './openGoalsExperiment';
import type { SetupState } from './setupState';

interface SharedParams {
  /** Where the flow was opened; it becomes the goal's source. */
  entryPoint: string;
  onContinueOnboarding?: (() => void) | undefined;
  /** Of the open-goals intro. */
  onSkipPress?: (() => void) | undefined;
  /** Starts onboarding at the explanation, without a target, whatever the cohort. */
  unifiedGoalSetupEligible?: boolean | undefined;
}

export type SetupParams = SharedParams &
  (
    | {
        mode:
          | 'createNewGoal'
          | 'featureActivation'
          | 'learnMore'
          | 'extendedOnboarding'
          | 'dynamicExtendedOnboarding';
      }
    | { mode: 'completeGoalSetUp' | 'onboardingCreateNewGoal'; currentState: SetupState }
  );

export interface FinancialGoalsSetup {
  /** The navigator's, for every step. */
  params: SetupParams;
  openGoalsInOnboardingExperimentCohort: OpenGoalsCohort;
  navigationContext: 'modal' | 'stack';
  /** Asks first, unless it is told not to. */
  onCloseButtonPress: (withoutAsking?: unknown) => void;
  /** Closes the modal, where the flow has one, and nothing else. */
  closeSetupModal: () => void;
  goalCreationErrorMessage: string | null;
  setGoalCreationErrorMessage: (message: string | null) => void;
}

export const FinancialGoalsSetupContext = createContext<FinancialGoalsSetup | null>(null);

export function useFinancialGoalsSetupContext(): FinancialGoalsSetup {
  const setup = use(FinancialGoalsSetupContext);
  if (!setup) throw new Error('A step of the goal set-up is shown outside its navigator');
  return setup;
}
