/*
 * Groups the debug buttons for goals. Some open a flow or a modal straight away, and one creates a
 * goal on the service that still needs its setup. That creation waits for a query and a mutation
 * before it reports, so its button has a loading state and an error handler. The two onboarding
 * launchers also leave the debug menu.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { handleMutationError } from '~/graphql/handleMutationError';
import { createIncompleteSetupGoals } from '~/mutations/goals/createIncompleteSetupGoals';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { leaveMenu } from '../blocks/leaveMenu';
import { EnterPromptDepositFlow } from './EnterPromptDepositFlow';
import { DebugGoalTemplatesDocument } from './launchers.generated';
import { SAMPLE_GOAL } from './SAMPLE_GOAL';

function openGoalSetup(): void {
  void openModal(Route.AppModal_FinancialGoalsGoalSetup, {
    entryPoint: 'Debug',
    mode: 'extendedOnboarding',
    // The setup leaves the next step to its caller. Here no onboarding follows, so continuing just
    // closes the modal.
    onContinueOnboarding: () => void closeAppModal(Route.AppModal_FinancialGoalsGoalSetup),
  });
  // Neither promise is awaited, so the modal opens and the menu closes side by side.
  void leaveMenu();
}

function openBringOwnAccount(): void {
  void openModal(Route.AppModal_FinancialGoalsBringOwnAccountChoice, {
    isExtendedOnboarding: false,
    entryPoint: 'ExtendedOnboarding',
  });
  void leaveMenu();
}

async function createTestGoal(): Promise<void> {
  const { data } = await executeGraphQLQuery(DebugGoalTemplatesDocument);
  // The chain stops at a missing viewer or feature, and an empty list has no first element, so
  // these cases end in the alert below instead of an error.
  const template = data?.viewer?.financialGoalFeature?.templates[0];
  if (!template) {
    return showAlert({
      title: 'No templates found!',
      message: 'Did not create a goal that needs to be set up',
    });
  }
  // `Number` turns an id such as `'12'` into 12 for the mutation. If the mutation rejects, the
  // `Done` alert is skipped and the error reaches the `catch` in `GoalLaunchers`.
  await createIncompleteSetupGoals([{ id: Number(template.id), name: 'Test Goal' }]);
  return showAlert({ title: 'Done', message: 'A goal that needs to be set up has been created' });
}

/**
 * No query runs first: the modal gets `SAMPLE_GOAL`, so the user needs no goal of their own.
 */
const ViewGoalClosureInProgressModal = () => (
  <DebugActionButton
    label="View Goal Closure In Progress Modal"
    onPress={() =>
      void openModal(Route.AppModal_FinancialGoalsGoalClosureInProgress, { goal: SAMPLE_GOAL })
    }
  />
);

export function GoalLaunchers() {
  const [isCreating, run] = useBusy();
  return (
    <DebugActions>
      <DebugActionButton label="Enter Goal Setup (Onboarding)" onPress={openGoalSetup} />
      <DebugActionButton label="Enter Bring Your Own Account" onPress={openBringOwnAccount} />
      <DebugActionButton
        label="Create Goal That Needs Setup"
        isLoading={isCreating}
        onPress={() => void run(createTestGoal).catch(handleMutationError)}
      />
      <EnterPromptDepositFlow promptCategoryType="paycheck" />
      <EnterPromptDepositFlow promptCategoryType="tax_refund" />
      <ViewGoalClosureInProgressModal />
    </DebugActions>
  );
}
