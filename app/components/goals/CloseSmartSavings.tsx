/*
 * Lists the savings accounts with their balances and lets the user close them all after a
 * confirmation. `describeClosure` derives the explanation, the button's label and the alert's
 * texts from the same accounts, so the wording and the list stay in step. The footer button only
 * opens the alert, and `withdrawAndClose` runs from there.
 */
import type { ComponentProps } from 'react';
import {
  Box,
  Button,
  Card,
  ContentRow,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { describeClosure, type ClosingAccount } from '~/models/goals/describeClosure';
import { FINANCIAL_GOALS_LABEL } from '~/models/goals/financialGoalFeatureName';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { SavingsPlanOrGoalIcon } from './SavingsPlanOrGoalIcon';

/**
 * Taken from the icon's own props, so this component passes the fragment on without reading its
 * fields.
 */
type PlanIcon = ComponentProps<typeof SavingsPlanOrGoalIcon>['savingsPlanFragment'];

interface Props {
  savingsPlanAccounts: readonly (ClosingAccount & {
    id: string;
    name: string;
    /**
     * May be missing, in which case the icon falls back to the piggy bank.
     */
    savingsPlan?: PlanIcon;
  })[];
  /**
   * Closes the accounts. If `goBackFirst` is true, first returns to the previous screen, which
   * shows the progress.
   */
  withdrawAndClose: (goBackFirst: boolean) => unknown;
}

/**
 * Closes all savings accounts at once, because users must do this before they can delete their app
 * account.
 */
export function CloseSmartSavings({ savingsPlanAccounts: accounts, withdrawAndClose }: Props) {
  // Computed on each render, so the texts follow a change in `accounts`.
  const { explanation, buttonLabel, alertTitle, alertMessage } = describeClosure(accounts);
  // Nothing is closed at this point. “Cancel” has no handler, so choosing it leaves the accounts
  // as they are.
  const confirm = () =>
    void showAlert({
      title: alertTitle,
      message: alertMessage,
      buttons: [
        {
          text: "Yes, I'm Sure",
          variant: 'warning',
          shouldWait: false,
          // Passes true because the previous screen shows the progress, so the user must be back
          // there while the accounts are being closed.
          onPress: () => withdrawAndClose(true),
        },
        { text: 'Cancel', variant: 'secondary' },
      ],
    });

  // An account without a `displayedBalance` is listed with an amount of 0. Each row except the
  // last has a border: with three accounts, the rows at index 0 and 1 get one, and index 2 does
  // not.
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={<Button mh={3} mt={2} label={buttonLabel} onPress={confirm} />}
    >
      <Box p={3} gap={2}>
        <Text.HeadingRegular accessibilityRole="header">{`Close ${FINANCIAL_GOALS_LABEL}`}</Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle">{explanation}</Text.ParagraphLarge>
        <Text.CaptionRegular color="qz-color-text-subtle">
          This process can take up to 3 business days.
        </Text.CaptionRegular>
        <Card variant="secondary" mt={1}>
          {accounts.map(({ id, name, displayedBalance, savingsPlan }, index) => (
            <ContentRow
              key={id}
              logo={
                <SavingsPlanOrGoalIcon
                  savingsPlanFragment={savingsPlan}
                  containerColor="qz-color-fill-semantic-info-subtle"
                />
              }
              label={{ text: name, weight: 'regular' }}
              value={{
                text: formatWholeAmount(displayedBalance ?? 0),
                weight: 'demibold',
              }}
              border={index < accounts.length - 1}
            />
          ))}
        </Card>
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
