/*
 * Guards the way out of the setup: nothing is closed or reset until the user confirms in an alert.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useBudgetWorkflowEventTracking } from '../state/useBudgetWorkflowEventTracking';
import { useResetBudgetWorkflowSummaryState } from '../state/workflowState';

/**
 * Returns a function that asks the user whether to close the setup, because their choices would be
 * lost.
 */
export function useAskToExit(): () => void {
  const closeModal = useCloseModal();
  const { events } = useBudgetWorkflowEventTracking();
  const { resetBudgetWorkflowSummaryState } = useResetBudgetWorkflowSummaryState();

  // The order matters. The event goes out while `events` still describes this run, and the state
  // is reset only after the modal has closed, so that the open step does not redraw with emptied
  // data on its way out.
  const exit = async (): Promise<void> => {
    trackEvent('Budget Activation Bailed', { events });
    await closeModal();
    resetBudgetWorkflowSummaryState();
  };

  return () =>
    void showAlert({
      title: 'Exit budget set up?',
      message:
        "Are you sure you want to exit? A budget will not be created and you will lose any progress that you've made.",
      canClose: false,
      buttons: [
        { text: 'Yes, Exit Setup', variant: 'primary', onPress: exit },
        { text: 'Go Back', variant: 'secondary' },
      ],
    });
}
