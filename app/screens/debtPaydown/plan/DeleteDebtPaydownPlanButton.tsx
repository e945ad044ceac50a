/*
 * Offers a link that asks for confirmation and then deletes the plan. A tap reports itself and
 * opens an alert; the alert's buttons either run the deletion or only report that the user went
 * back.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Link } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { deleteDebtPaydownPlan } from '~/mutations/debtPaydown/deleteDebtPaydownPlan';
import { showAlert } from '~/navigation/helpers/showAlert';
import { setUserHasDebtPaydownPlan } from '~/state/slices/appState/setUserHasDebtPaydownPlan';

interface Props {
  planId: string;
  /**
   * Runs only after a deletion that returned data, not after an error or in demo mode.
   */
  onDeleteSuccess: () => void;
  trackOnPress?: () => void;
}

const report = (buttonName: string) =>
  trackEvent('Debt Paydown Delete Card Modal Button Tapped', { buttonName });

export function DeleteDebtPaydownPlanButton({ planId, onDeleteSuccess, trackOnPress }: Props) {
  const deletePlan = async () => {
    // Sent before the request, so it counts confirmed taps and not successful deletions.
    report('Delete pay down plan');
    try {
      const { data } = await deleteDebtPaydownPlan({ planId });
      // `data` is missing in demo mode, because the plan was not deleted.
      if (!data) return;
    } catch (error) {
      handleMutationError(error);
      return;
    }
    // The flag is cleared before the callback, which may navigate away from this screen.
    setUserHasDebtPaydownPlan(false);
    onDeleteSuccess();
  };
  const ask = () => {
    trackOnPress?.();
    void showAlert({
      title: 'Are you sure you want to delete your pay down plan?',
      message: 'This will permanently delete all plan data and progress.',
      customEventMessage: 'Debt Paydown Delete Card Modal',
      buttons: [
        { text: 'Delete pay down plan', variant: 'warning', onPress: deletePlan },
        { text: 'Go back', variant: 'secondary', onPress: () => report('Go back') },
      ],
    });
  };
  return <Link label="Delete plan" onPress={ask} />;
}
