/*
 * Shows the open savings accounts with their balances and lets the user close them all in one go.
 * `SmartSavingsSection` decides whether there is anything to show and announces the moment when
 * the last account closes. `OpenSmartSavings` holds the closing stage, which selects the text, the
 * rows and the button. The accounts come from the parent's query, so the card reaches its end only
 * when new data no longer contains open accounts.
 */
import { useEffect, useRef, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, ContentRow, Text, Toast } from '~/component-library';
import { SavingsPlanOrGoalIcon } from '~/components/goals/SavingsPlanOrGoalIcon';
import { FINANCIAL_GOALS_LABEL as LABEL } from '~/models/goals/financialGoalFeatureName';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { type ClosingState, closeSavingsAccounts, type OpenAccount } from './closeSavingsAccounts';
import { CloseSmartSavingsButton, type CloseScreenParams } from './CloseSmartSavingsButton';

export interface SavingsActions {
  navigateToCloseSmartSavings: (params: CloseScreenParams) => void;
  goBack: () => void;
}

interface OpenProps extends SavingsActions {
  openSavingsPlanAccounts: OpenAccount[];
}

/**
 * Asks for a withdrawal only if there is money to withdraw. The record type forces a text for each
 * stage.
 */
const describe = (hasMoney: boolean): Record<ClosingState, string> => ({
  initial: `Before you can delete your account, you must ${hasMoney ? 'withdraw and ' : ''}close your ${LABEL} accounts.`,
  processing: `We’re currently working on closing your ${LABEL} accounts. This can take up to 3 business days.`,
  error: "We couldn't complete your withdrawal. Please contact our support team.",
  complete: '',
});

function OpenSmartSavings({
  openSavingsPlanAccounts: accounts,
  navigateToCloseSmartSavings,
  goBack,
}: OpenProps) {
  // The stage of the last attempt. It is not shown directly, because the accounts themselves can
  // overrule it below.
  const [closing, setClosing] = useState<ClosingState>('initial');
  // The money of a savings account returns to its source account. If that account is unknown, the
  // user must contact support.
  const isSourceUnknown =
    closing === 'initial' && accounts.some(({ savingsPlan }) => !savingsPlan?.sourceAccount);
  // The order matters. An empty list means that the payout is under way, whatever the last attempt
  // returned. An unknown source counts only before an attempt, so it can't replace the progress
  // text while closing runs. For example, two accounts of which one lacks a source give `error` at
  // first, but `processing` once closing has started.
  const state = accounts.length === 0 ? 'processing' : isSourceUnknown ? 'error' : closing;
  // A missing balance counts as 0. Balances of 120 and null add up to 120, so the text asks the
  // user to withdraw.
  const total = accounts.reduce((sum, { displayedBalance }) => sum + (displayedBalance ?? 0), 0);
  const text = describe(total !== 0)[state];

  const withdrawAndClose = async (isFromCloseScreen: boolean): Promise<void> => {
    // Leaves the close screen first, so the user watches the progress on this card.
    if (isFromCloseScreen) goBack();
    // Set before the wait, so that the close button is replaced at once and can't start a second
    // run.
    setClosing('processing');
    // May return to `initial`, which brings back the rows and the button for another try.
    setClosing(await closeSavingsAccounts(accounts));
  };

  return (
    <Card variant="secondary" mt={4}>
      <Box p={2} gap={0.5}>
        <Text.LabelRegular
          weight="demibold"
          color={
            state === 'error' ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-default'
          }
        >
          {LABEL}
        </Text.LabelRegular>
        {text !== '' && (
          <Text.ParagraphRegular color="qz-color-text-subtle">{text}</Text.ParagraphRegular>
        )}
      </Box>
      {state === 'initial' &&
        accounts.map(({ id, name, displayedBalance, savingsPlan }, index) => (
          <ContentRow
            key={id}
            logo={
              <SavingsPlanOrGoalIcon
                savingsPlanFragment={savingsPlan}
                containerColor="qz-color-fill-semantic-info-subtle"
              />
            }
            label={name}
            value={{
              text: formatWholeAmount(displayedBalance ?? 0),
              weight: 'demibold',
            }}
            border={index < accounts.length - 1}
          />
        ))}
      <Box p={2}>
        <CloseSmartSavingsButton
          state={state}
          savingsPlanAccounts={accounts}
          withdrawAndClose={withdrawAndClose}
          navigateToCloseSmartSavings={navigateToCloseSmartSavings}
        />
      </Box>
    </Card>
  );
}

interface SectionProps extends OpenProps {
  /**
   * Whether all accounts are closed, but their money is still on its way back to the user's bank.
   */
  isPayingOut: boolean;
  /**
   * Shown once, when the list of open accounts becomes empty while this section is mounted.
   */
  successToastMessage: string;
}

export function SmartSavingsSection({ isPayingOut, successToastMessage, ...open }: SectionProps) {
  const areAllClosed = open.openSavingsPlanAccounts.length === 0;
  // Starts as true if nothing was open on the first render. A user who comes back during the
  // payout thus gets no toast for an old closure.
  const wasAnnounced = useRef(areAllClosed);
  useEffect(() => {
    if (!areAllClosed || wasAnnounced.current) return;
    // Marks the announcement as made, so that a changed message, which runs the effect again,
    // doesn't repeat the toast and the event.
    wasAnnounced.current = true;
    trackEvent(`Updated Deletion UI V2 Closed all ${LABEL}`);
    Toast.show({ variant: 'success', description: successToastMessage });
  }, [areAllClosed, successToastMessage]);
  // During a payout the card stays with an empty list, which it shows as `processing`.
  return areAllClosed && !isPayingOut ? null : <OpenSmartSavings {...open} />;
}
