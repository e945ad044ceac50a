/*
 * Offers the buttons that end the budget setup. Both run through finish, which records the event,
 * closes the modal and only then moves on. A callback from the caller takes the place of the move
 * to this month's budget and also removes the button for category budgets.
 */
import { DateTime } from 'luxon';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useOnce } from '~/utilities/react/useOnce';
import { ContinueButton } from '../frame/footerControls';
import { useBudgetActivationEventTracking } from './useBudgetActivationEventTracking';

export interface CompletionProps {
  onCompleteBudgetOnboarding?: (() => void) | undefined;
}

const toCategorySetup = () =>
  openModal(Route.AppModal_Budget, { isBudgetSetUp: true, popAddBudgetOnLoad: true });

const toThisMonth = () =>
  navigateHomeStack(Route.HomeStack_BudgetExperienceL2, {
    forDate: DateTime.now().toISO(),
    forPeriod: 'month',
  });

export function BudgetWorkflowCompletionCTAs({ onCompleteBudgetOnboarding }: CompletionProps) {
  const { budgetActivationMetadataEvent } = useBudgetActivationEventTracking();
  const closeModal = useCloseModal();
  const once = useOnce();

  // The order matters: goOn may open another modal or navigate, so it waits until closeModal has
  // settled. If closing fails, goOn doesn't run.
  const finish = (goOn: () => unknown): void =>
    once(async () => {
      budgetActivationMetadataEvent();
      await closeModal();
      await goOn();
    });

  return (
    <>
      {!onCompleteBudgetOnboarding && (
        <ContinueButton
          variant="secondary"
          label="Set Up Category Budgets"
          onPress={() => finish(toCategorySetup)}
        />
      )}
      <ContinueButton
        label="Done"
        onPress={() => finish(onCompleteBudgetOnboarding ?? toThisMonth)}
      />
    </>
  );
}
