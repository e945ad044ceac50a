/*
 * Sends the edited goals to the service and closes the modal once that has succeeded. The plan's
 * id and its current accounts come from the `editedPlan` atom, and the edited cards come from the
 * caller. Any failure on the way ends in one alert.
 */
import { useAtomValue } from 'jotai';
import { DateTime } from 'luxon';
import { handleMutationError } from '~/graphql/handleMutationError';
import {
  convertDebtPaydownPlanAccountsToInput,
  convertDebtPaydownPlanOnboardingAccountsToInput,
  type DebtPaydownOnboardingAccount,
} from '~/models/debtPaydown/planAccounts';
import { DebtPaydownEditMode } from '~/models/debtPaydown/setUpNames';
import { updateDebtPaydownPlan } from '~/mutations/debtPaydown/updateDebtPaydownPlan';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBusy } from '~/utilities/react/useBusy';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';

/**
 * Saves an edited plan. The service needs the whole plan, so a change to one card is sent with all
 * other cards.
 */
export function useSavePlan(mode: DebtPaydownEditMode) {
  const plan = useAtomValue(debtPaydownPlanOnboarding.editedPlan);
  const [isSaving, run] = useBusy();
  const closeModal = useCloseModal();

  // Returns nothing to wait for. Callers follow the progress through `isSaving`.
  const save = (cards: DebtPaydownOnboardingAccount[]) =>
    void run(async () => {
      try {
        // Throws inside the `try`, so a missing plan shows the same alert as a failed request.
        if (!plan?.planId) throw new Error('There is no plan to change');
        const edited = convertDebtPaydownPlanOnboardingAccountsToInput(cards);
        // When the whole plan is edited, the edited cards are the new plan. Otherwise they are
        // merged by `accountNodeId`: a plan of A, B, C with an edited B sends A, the new B, C.
        const accounts =
          mode === DebtPaydownEditMode.UPDATE_PLAN
            ? edited
            : convertDebtPaydownPlanAccountsToInput(plan.planAccounts).map(
                (card) =>
                  edited.find(({ accountNodeId }) => accountNodeId === card.accountNodeId) ?? card,
              );
        await updateDebtPaydownPlan({
          debtPaydownPlanId: plan.planId,
          effectiveFrom: DateTime.local().toISO(),
          accounts,
        });
        // Runs only after the update has succeeded. After a failure the screen stays open and the
        // user can try again.
        await closeModal();
      } catch (error) {
        handleMutationError(error, {
          alertTitle: 'Unable to update plan',
          alertMessage: 'Something went wrong updating your debt paydown plan. Please try again.',
        });
      }
    });
  return { save, isSaving };
}
