import { createContext, use } from 'react';
import type { OpenGoalsCohort } from './openGoalsExperiment';
import type { SetupState } from './setupState';

interface SharedParams {
  /** The place from which the setup was opened. It is saved as the new goal's `source`. */
  entryPoint: string;
  onContinueOnboarding?: (() => void) | undefined;
  /**
   * Called when the user skips `OpenGoalsNewIntro`. By default, `onContinueOnboarding` is called.
   */
  onSkipPress?: (() => void) | undefined;
  /**
   * Lets the user create a goal without a target in onboarding, even outside the experiment for
   * such goals.
   */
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
  /** The parameters with which the setup was opened. All steps share them. */
  params: SetupParams;
  openGoalsInOnboardingExperimentCohort: OpenGoalsCohort;
  navigationContext: 'modal' | 'stack';
  /**
   * Leaves the setup. In a modal, the user must confirm this first, unless `withoutAsking` is set.
   */
  onCloseButtonPress: (withoutAsking?: unknown) => void;
  /**
   * Closes the modal without asking, and does not continue onboarding. Has no effect if the setup
   * is not in a modal.
   */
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
