/*
 * Shows the card that asks for more linked accounts, until a stored dismissal hides it. The card
 * goes away when the user dismisses it or when linking succeeds, because both write the value that
 * the component reads. Starting to link does not hide the card, so it is still there if the user
 * gives up halfway.
 */
import { memo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, useMediaQueries, useTheme } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { BlurredSpending } from '~/images/spending/BlurredSpending';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { BlurredCard } from './BlurredCard';

function onDismiss(): void {
  dismiss('blurredInsightsSpending');
  trackEvent('Spending_BlurredInsightsCard Dismiss Tapped');
}

/**
 * A new account also settles the matching card for recurring transactions, so both are dismissed.
 * A tap on Dismiss hides only the spending card.
 */
function onLinked(): void {
  dismiss('blurredInsightsRecurring');
  dismiss('blurredInsightsSpending');
}

/**
 * Asks the user to link more accounts. Shown if the linked checking accounts are almost empty,
 * because the main account is probably missing.
 */
export const MemoizedSpendChartBlurred = memo(function SpendChartBlurred() {
  const isDismissed = useDismissedValue('blurredInsightsSpending');
  const { colorScheme } = useTheme();
  const { screenWidth, isSmallScreen } = useMediaQueries();
  const { connectNewMasterAccount } = useConnectAccount();
  // This check must stay below the hooks, because React needs the same hooks in each render.
  if (isDismissed) return null;

  const linkAccount = () => {
    trackEvent('Spending_BlurredInsightsCard Link Account Button Tapped');
    // Does not wait for the result. What has to happen after linking belongs in `onSuccess`.
    void connectNewMasterAccount({
      shouldPromptForAnotherLink: false,
      institutionConnectPurpose: 'transactions',
      onSuccess: onLinked,
    });
  };
  return (
    <Box ph={2} pt={2}>
      <BlurredCard
        variant={colorScheme === 'dark' ? 'primary' : 'emphasized'}
        backgroundImage={BlurredSpending}
        textTitle="Are all of your accounts linked?"
        textBody="Unlock your monthly spend by linking all of your accounts."
        screenWidth={screenWidth}
        isSmallScreen={isSmallScreen}
        linkAccount={linkAccount}
        onDismiss={onDismiss}
      />
    </Box>
  );
});
