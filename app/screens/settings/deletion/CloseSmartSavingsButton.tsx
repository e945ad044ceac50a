/*
 * Renders the one control that fits the current stage of closing the savings accounts: contact
 * support, a disabled waiting button, a way to stop transfers, or the close button itself. The
 * caller owns the stage and the closing work; this code only picks the control and starts the work
 * through `withdrawAndClose`. One account with a known source is confirmed in an alert, while
 * other cases go to a separate screen that receives the same accounts and callback.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Toast } from '~/component-library';
import { FINANCIAL_GOALS_LABEL as LABEL } from '~/models/goals/financialGoalFeatureName';
import { hasPendingTransfer, hasRunningTransfers } from '~/models/settings/savingsTransfers';
import { pauseAllFinancialGoals } from '~/mutations/goals/pauseAllFinancialGoals';
import { showAlert } from '~/navigation/helpers/showAlert';
import { supportChat } from '~/platform/supportChat/supportChat';
import { useBusy } from '~/utilities/react/useBusy';
import type { ClosingState, OpenAccount } from './closeSavingsAccounts';

export interface CloseScreenParams {
  savingsPlanAccounts: OpenAccount[];
  /**
   * The flag tells the callback whether it must first leave the close screen. The alert below
   * passes false because it opens over the checklist.
   */
  withdrawAndClose: (isFromCloseScreen: boolean) => unknown;
}

interface Props extends CloseScreenParams {
  state: ClosingState;
  navigateToCloseSmartSavings: (params: CloseScreenParams) => void;
}

const Waiting = ({ label }: { label: string }) => (
  <Button width="full-width" label={label} iconLeft="sync" isDisabled />
);

function StopTransfersButton() {
  const [isPausing, run] = useBusy();
  // Lives only as long as this component, so the button can come back after a remount if transfers
  // are still running.
  const [isPaused, setIsPaused] = useState(false);
  const pause = async (): Promise<void> => {
    try {
      await pauseAllFinancialGoals();
    } catch {
      trackEvent('Updated Deletion UI V2 Failed to pause savings plans for deletion');
      Toast.show({
        variant: 'warning',
        description: 'An error occurred when pausing. Please try again or contact support.',
      });
      // Leaves `isPaused` false, so the button stays and the user can try again.
      return;
    }
    trackEvent('Updated Deletion UI V2 Successfully paused savings plans for deletion');
    Toast.show({
      variant: 'success',
      description:
        'Your Goals have been paused. Please revisit this page in 2-3 business days to finish deleting your account.',
    });
    setIsPaused(true);
  };
  if (isPaused) return null;
  return (
    <Button
      width="full-width"
      label="Stop Upcoming Transfers"
      isLoading={isPausing}
      isDisabled={isPausing}
      onPress={() => void run(pause)}
    />
  );
}

export function CloseSmartSavingsButton({ state, navigateToCloseSmartSavings, ...closing }: Props) {
  const { savingsPlanAccounts: accounts, withdrawAndClose } = closing;
  if (state === 'error') {
    return (
      <Button
        width="full-width"
        variant="warning"
        label="Contact Support"
        iconLeft="warning"
        onPress={() => supportChat.present()}
      />
    );
  }
  // Covers `processing` and also `complete`, so the button can't be pressed again while the
  // accounts are still listed.
  if (state !== 'initial') return <Waiting label="In Progress" />;
  // A pending transfer blocks closing, so the close button is withheld. The button that stops
  // transfers joins the waiting one only if some account also has running transfers.
  if (accounts.some(hasPendingTransfer)) {
    return (
      <Box gap={1.5}>
        <Waiting label="Transfer pending" />
        {accounts.some(hasRunningTransfers) && <StopTransfersButton />}
      </Box>
    );
  }

  const confirm = (): void => {
    const source = accounts[0]?.savingsPlan?.sourceAccount;
    // The alert names a single destination for the money, so it fits just one account with a known
    // source. With two accounts, for example, the user goes to the close screen instead.
    if (accounts.length > 1 || !source) return navigateToCloseSmartSavings(closing);
    void showAlert({
      title: `Close ${LABEL}`,
      message: `Are you sure you want to close ${LABEL}? We’ll transfer the balance to your ${source.institution.name} checking account${source.number ? ` ending in ${source.number}` : ''}. This may take up to 3 business days.`,
      buttons: [
        {
          text: "Yes, I'm Sure",
          variant: 'warning',
          shouldWait: false,
          onPress: () => withdrawAndClose(false),
        },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });
  };
  return <Button variant="warning" width="full-width" label={`Close ${LABEL}`} onPress={confirm} />;
}
