/*
 * Confirms the activation and holds the user on “Continue” until the historical credit data has
 * loaded or failed. Pressing the button starts a reload, waits for the store to report an outcome,
 * then calls `onContinue`. The button shows a spinner for that whole time.
 */
import { SafeAreaBox, ScreenTitle } from '~/component-library';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { HistoricalCreditDataStatus } from '~/state/slices/reports/loadStatus';
import { waitForStoreState } from '~/state/store/waitForStoreState';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { METER_PICTOGRAM, StepPage } from './StepPage';

/**
 * An error counts as an outcome too, so a failed load does not keep the user waiting.
 */
const SETTLED = [HistoricalCreditDataStatus.Success, HistoricalCreditDataStatus.Error];

const waitForHistoricalCreditDataToSettle = () =>
  waitForStoreState(
    ({ reports }) => SETTLED.includes(reports.velmorHistoricalCreditDataStatus.status),
    10_000,
  );

export function CreditScoreFeatureActivationSuccess({ onContinue }: { onContinue: () => unknown }) {
  const [isWaiting, run] = useBusy();
  const loadAndContinue = () =>
    run(async () => {
      // Loads the enrollment status again, because the response that verified the user may have
      // been lost.
      onEnrollmentChanged();
      // The `catch` belongs to the wait alone: if waiting fails, the error is logged and the user
      // still gets on.
      await waitForHistoricalCreditDataToSettle().catch((error: unknown) =>
        logger.error('Error waiting for historical credit data to settle', { error }),
      );
      // Awaited so that the spinner lasts until a promise from `onContinue` has settled.
      await onContinue();
    });
  return (
    <SafeAreaBox flex={1} edges={['top']} backgroundColor="qz-color-surface-default">
      <StepPage
        isCentered
        button={{ label: 'Continue', isLoading: isWaiting, onPress: () => void loadAndContinue() }}
      >
        <ScreenTitle
          pictogram={METER_PICTOGRAM}
          title="Your credit score has been activated!"
          description="Great job taking ownership of your financial health! We recommend reviewing your credit report at least once a month."
        />
      </StepPage>
    </SafeAreaBox>
  );
}
