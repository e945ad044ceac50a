/*
 * Runs the last part of the setup, where the goal is saved and the user leaves. One screen saves
 * the goal and celebrates the first milestone; the other saves it and then offers to personalize
 * it. The components report success or failure, and the screens here turn that into navigation:
 * success resets the stack, and failure leaves the setup with a notice, apart from one detour to
 * reconnect the account.
 */
import { CombinedError } from '@urql/core';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { PersonalizeFinancialGoalPrompt } from '../../Intros/PersonalizeFinancialGoalPrompt';
import { describeFailure, notifyUserGoalWasNotSaved } from '../alerts';
import { useFinancialGoalsSetupContext } from '../FinancialGoalsSetupContext';
import { FirstMilestoneUnlocked } from '../saving/FirstMilestoneUnlocked';
import { SettingUpFinancialGoal } from '../saving/SettingUpFinancialGoal';
import { isOnboarding, type StepParams } from '../setupState';
import type { StepScreen } from './useStep';

type MilestoneParams = StepParams & {
  /**
   * Shows the milestone at once, without waiting for a save.
   */
  skipSave?: boolean;
  /**
   * Set by the reconnect screen when it sends the user back here for another try.
   */
  didUserAlreadyTryToFixSourceAccountConnection?: boolean;
};

/**
 * The type check comes first because a failure arrives as `unknown`, and only a `CombinedError` is
 * handed to the parser.
 */
const needsReconnect = (error: unknown) =>
  error instanceof CombinedError &&
  parseGraphQLError(error)?.code === GraphQLErrorCode.PLAID_RECONNECT_NEEDED_ERROR;

/**
 * Closes the setup and then resumes onboarding. Without a callback for onboarding, closing is all
 * that happens.
 */
function useLeaveToOnboarding(): () => void {
  const { params, closeSetupModal } = useFinancialGoalsSetupContext();
  return () => {
    closeSetupModal();
    params.onContinueOnboarding?.();
  };
}

export function FirstMilestoneUnlockedScreen({ route, navigation }: ScreenWith<MilestoneParams>) {
  const {
    currentState,
    skipSave,
    didUserAlreadyTryToFixSourceAccountConnection: wasFixed,
  } = route.params;
  const { params, closeSetupModal, navigationContext } = useFinancialGoalsSetupContext();
  const leaveToOnboarding = useLeaveToOnboarding();

  // A lost account connection leads to the reconnect screen once. That screen returns with the
  // flag set, so a second such error takes the path below and the user does not go round in
  // circles. `replace` keeps this screen from staying underneath, where going back would reach it.
  const fail = (error: unknown) => {
    if (needsReconnect(error) && !wasFixed)
      return navigation.replace(Route.FinancialGoalsOnboarding_FixSourceAccountConnection, {
        currentState,
      });
    // In onboarding, the setup is not in a modal, so `closeSetupModal` has no effect. Without
    // `goBack`, the user would be stuck on this screen.
    if (navigationContext === 'stack') navigation.goBack();
    closeSetupModal();
    notifyUserGoalWasNotSaved(describeFailure(error));
  };

  return (
    <FirstMilestoneUnlocked
      {...{ currentState, skipSave }}
      entryPoint={params.entryPoint}
      // Removes the earlier steps, so the user cannot go back to them. The same `key` keeps this
      // screen mounted.
      onSaved={() =>
        navigation.reset({
          index: 0,
          routes: [{ key: route.key, name: route.name, params: route.params }],
        })
      }
      onComplete={isOnboarding(currentState) ? leaveToOnboarding : closeSetupModal}
      onFailureToSave={fail}
    />
  );
}

export function SettingUpFinancialGoalScreen({ route, navigation }: StepScreen) {
  const leave = useLeaveToOnboarding();
  return (
    <SettingUpFinancialGoal
      currentState={route.params.currentState}
      entryPoint={useFinancialGoalsSetupContext().params.entryPoint}
      onLeave={leave}
      onComplete={(createdGoal) =>
        navigation.reset({
          index: 0,
          routes: [
            {
              name: Route.FinancialGoalsOnboarding_PersonalizeFinancialGoalPrompt,
              params: { createdGoal },
            },
          ],
        })
      }
      onFailureToSave={(error) => {
        // Leaves before showing the notice. Unlike on the milestone screen, each failure ends the
        // setup here, including a lost account connection.
        leave();
        notifyUserGoalWasNotSaved(describeFailure(error));
      }}
    />
  );
}

export function PersonalizeFinancialGoalPromptScreen({
  route,
}: ScreenWith<{ createdGoal: FinancialGoal }>) {
  const leave = useLeaveToOnboarding();
  // The goal already exists, so the modal opens in edit mode at its first step. The setup stays
  // open behind it until `onFinished` leaves, just as "maybe later" does.
  const customize = () =>
    void openModal(Route.AppModal_FinancialGoalsGuidedEdit, {
      currentState: {
        creationModeDetail: { creationMode: 'edit', goal: route.params.createdGoal },
        step: 0,
      },
      onFinished: leave,
    });
  return <PersonalizeFinancialGoalPrompt onCustomizeGoal={customize} onMaybeLater={leave} />;
}
