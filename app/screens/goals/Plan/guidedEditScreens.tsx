/*
 * Reuses the onboarding steps to edit a goal in three screens: name, amount and confirmation. The
 * screens keep no answers themselves; each of the first two merges its answer into the state and
 * passes it on in the route params of the next. `onFinished` travels in the same params and is
 * called by the last screen alone, so closing the modal earlier does not call it.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { describeFailure, notifyUserGoalWasNotUpdated } from '../SavingsOnboarding/alerts';
import { FirstMilestoneUnlocked } from '../SavingsOnboarding/saving/FirstMilestoneUnlocked';
import {
  buildAutomatedSavingsState,
  getGoalDefaultName,
  transition,
  type StepParams,
} from '../SavingsOnboarding/setupState';
import { GoalsOnboardingChooseHowMuchToSave } from '../SavingsOnboarding/steps/GoalsOnboardingChooseHowMuchToSave';
import { GoalsOnboardingNameGoal } from '../SavingsOnboarding/steps/GoalsOnboardingNameGoal';

export interface GuidedEditParams extends StepParams {
  /** Called when the edit ends, even if saving failed, so that onboarding can continue. */
  onFinished?: (() => void) | undefined;
}

type Screen = ScreenWith<GuidedEditParams>;

/**
 * As this is the first step, back and close do the same. Spreading `params` first carries
 * `onFinished` along, while the result of `transition` replaces the old state.
 */
export function EditNameScreen({ route: { params }, navigation }: Screen) {
  const closeModal = useCloseModal();
  return (
    <GoalsOnboardingNameGoal
      currentState={params.currentState}
      defaultGoalName={getGoalDefaultName(params.currentState)}
      onBackButtonPress={closeModal}
      onCloseButtonPress={closeModal}
      onContinue={(update) =>
        navigation.navigate(Route.FinancialGoalsGuidedEdit_ChooseAmount, {
          ...params,
          ...transition(params.currentState, update),
        })
      }
    />
  );
}

/**
 * Back returns to the name step, whereas close ends the edit. The automated savings state is
 * spread after `update`, so it wins where both have the same key.
 */
export function ChooseAmountScreen({ route: { params }, navigation }: Screen) {
  const closeModal = useCloseModal();
  return (
    <GoalsOnboardingChooseHowMuchToSave
      currentState={params.currentState}
      onBackButtonPress={() => navigation.goBack()}
      onCloseButtonPress={closeModal}
      onFooterButton={(update) =>
        navigation.navigate(Route.FinancialGoalsGuidedEdit_ConfirmChanges, {
          ...params,
          ...transition(params.currentState, { ...update, ...buildAutomatedSavingsState() }),
        })
      }
    />
  );
}

export function ConfirmChangesScreen({ route: { params } }: Screen) {
  const closeModal = useCloseModal();
  // Calls `onFinished` only after the modal has closed. `then` accepts undefined, so a missing
  // callback needs no check.
  const finish = () => void closeModal().then(params.onFinished);
  return (
    <FirstMilestoneUnlocked
      currentState={params.currentState}
      onComplete={finish}
      onFailureToSave={(error) => {
        // Only starts the closing; the notice below does not wait for it to end.
        finish();
        notifyUserGoalWasNotUpdated(describeFailure(error));
      }}
    />
  );
}
