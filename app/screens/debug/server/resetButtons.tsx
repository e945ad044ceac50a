/*
 * Offers two destructive resets, one for the budget plan and one for the Experian enrollment. Each
 * exported button first queries whether there is anything to reset and renders nothing if not.
 * Both then hand their texts and a `reset` function to `ResetButton`, which asks for confirmation,
 * runs the function and reports the outcome by analytics event and toast.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Toast } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { deleteBudgetItem } from '~/mutations/budget/deleteBudgetItem';
import { resetBudgetPlanDefault } from '~/mutations/budget/resetBudgetPlanDefault';
import { disenrollVelmorExperianUser } from '~/mutations/credit/disenrollVelmorExperianUser';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { DebugActionButton } from '../blocks/DebugActionButton';
import {
  SettingsSuperAdminScreenBudgetsDocument,
  SettingsSuperAdminScreenCreditScoresDocument,
} from './resetButtons.generated';

interface Props {
  label: string;
  warning: string;
  confirmLabel: string;
  /**
   * Tracked for success and failure alike. Only the `is_error` property tells the two apart.
   */
  eventName: string;
  /** The first word of the toast, such as `Budget` in "Budget reset was successful". */
  subject: string;
  /**
   * Must reject on failure, because the rejection alone decides which toast and event follow.
   */
  reset: () => Promise<unknown>;
}

function ResetButton({ label, warning, confirmLabel, eventName, subject, reset }: Props) {
  const [isLoading, run] = useBusy();
  // Handles the error here without passing it on or logging it. A `reset` that wants its error
  // logged has to do so itself, as `resetPlan` does.
  const resetAndReport = async () => {
    try {
      await reset();
      trackEvent(eventName);
      Toast.show({ variant: 'success', description: `${subject} reset was successful` });
    } catch {
      trackEvent(eventName, { is_error: true });
      Toast.show({ variant: 'warning', description: `${subject} reset was unsuccessful` });
    }
  };
  // Pressing the button only opens the alert. The reset starts from the confirm button, through
  // `run`, which drives the loading state.
  const ask = () =>
    void showAlert({
      title: `${label}?`,
      message: warning,
      buttons: [
        { text: confirmLabel, variant: 'warning', onPress: () => run(resetAndReport) },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });
  return (
    <Box ph={2} pb={2}>
      <DebugActionButton label={label} variant="warning" isLoading={isLoading} onPress={ask} />
    </Box>
  );
}

/**
 * Deletes all budget items and then restores the default plan, custom income and bills included.
 * The default is restored only if every deletion succeeded. Deletions that went through are not
 * undone when another one fails.
 */
async function resetPlan({ id, budgetItems }: { id: string; budgetItems: { id: string }[] }) {
  try {
    // The calls start here, all at once, and the two waits below work on the same promises without
    // sending anything again.
    const deletions = budgetItems.map((item) => deleteBudgetItem({ budgetItemId: item.id }));
    // Waits for all deletions, even if one fails. Otherwise, the user could start another reset
    // while some are still running.
    await Promise.allSettled(deletions);
    // `allSettled` does not reject, so this line brings a failure back. All promises have settled
    // by now, so it adds no real wait and throws if one of them was rejected.
    await Promise.all(deletions);
    await resetBudgetPlanDefault({
      budgetPlanId: id,
      resetCustomIncome: true,
      resetCustomBills: true,
    });
  } catch (error) {
    logger.error('Error while resetting budget', { error });
    // Thrown again after logging, as `ResetButton` would otherwise report a success.
    throw error;
  }
}

export function ResetBudgetPlanButton() {
  // The month is sent as its first day, so the 17th and the 30th of a month give the same variable
  // and the query does not change from day to day.
  const [{ data }] = useQuery({
    query: SettingsSuperAdminScreenBudgetsDocument,
    variables: { month: DateTime.now().startOf('month').toISODate() },
    isEssential: true,
  });
  const plan = data?.viewer?.budgetPlan;
  // Covers loading, a failed query and a user without a plan. In each case the button is hidden,
  // so `resetPlan` can rely on having a plan.
  if (!plan) return null;
  return (
    <ResetButton
      label="Reset Budget Plan"
      warning="Warning: This will destroy all your budgeted categories and reset your income and bills settings."
      confirmLabel="Yes, Reset Budget"
      eventName="Secret Admin Reset Budget"
      subject="Budget"
      reset={() => resetPlan(plan)}
    />
  );
}

export function ResetExperianEnrollmentButton() {
  const [{ data }] = useQuery({
    query: SettingsSuperAdminScreenCreditScoresDocument,
    isEssential: true,
  });
  // The button appears only once the query has confirmed an enrollment, so it is also absent while
  // loading.
  if (!data?.viewer?.experianSubscription?.isEnrolledWithExperian) return null;
  return (
    <ResetButton
      label="Reset Experian Enrollment"
      warning="Warning: This will disenroll you from Experian and you will need to re-verify your identity."
      confirmLabel="Yes, Reset Enrollment"
      eventName="Secret Admin Reset Experian Enrollment"
      subject="Experian"
      reset={() => disenrollVelmorExperianUser({})}
    />
  );
}
