/*
 * Turns the accounts chosen during onboarding into a saved plan. A press runs `finish` through
 * `useBusy`, which supplies the busy state for the button. Only after the mutation has returned a
 * viewer id are the local flags changed, the plan opened and the modal closed, in that order.
 */
import { useStore } from 'jotai';
import { DateTime } from 'luxon';
import { handleMutationError } from '~/graphql/handleMutationError';
import { convertDebtPaydownPlanOnboardingAccountsToInput } from '~/models/debtPaydown/planAccounts';
import { createDebtPaydownPlan } from '~/mutations/debtPaydown/createDebtPaydownPlan';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { setUserHasDebtPaydownPlan } from '~/state/slices/appState/setUserHasDebtPaydownPlan';
import { useBusy } from '~/utilities/react/useBusy';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';

/** Returns the props of the “Done” button, which creates the debt paydown plan and opens it. */
export function useCreatePlan() {
  const closeModal = useCloseModal();
  const store = useStore();
  const [, create] = createDebtPaydownPlan.useMutation();
  const [isSubmitting, run] = useBusy();

  const finish = async () => {
    // The account list is read from the store at the moment of the press, so the hook needs no
    // subscription and still sends the latest edits.
    try {
      const { data } = await create({
        effectiveFrom: DateTime.utc().toISO(),
        accounts: convertDebtPaydownPlanOnboardingAccountsToInput(
          store.get(debtPaydownPlanOnboarding.userAccountList),
        ),
      });
      // A response without a viewer id counts as a failure. Throwing here skips the flags and the
      // navigation and leads to the same alert as a rejected call.
      if (!data?.createDebtPaydownPlan?.viewer?.id)
        throw new Error('Failed to create debt paydown plan');
      store.set(debtPaydownPlanOnboarding.onboardingActive, false);
      setUserHasDebtPaydownPlan(true);
      await navigateHomeStack(Route.HomeStack_DebtManagerPaydownPlan, {
        entryPoint: 'Onboarding Explainer Screen',
        conversionScreen: Route.DebtManager_PaydownPlan_OnboardingAnimatedExplainCloseRing,
      });
      // Closes the modal last, once the navigation to the plan has been awaited.
      await closeModal();
    } catch (error) {
      handleMutationError(error, {
        alertTitle: 'Unable to create plan',
        alertMessage: 'Something went wrong creating your debt paydown plan. Please try again.',
      });
    }
  };
  return { continueLabel: 'Done', isSubmitting, onContinue: () => void run(finish) };
}
