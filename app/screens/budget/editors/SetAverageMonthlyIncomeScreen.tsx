/*
 * Lets the user set a monthly income, with the recent months' earnings listed as a guide. The
 * amount starts from the passed income, and each typed value is clamped before it enters the
 * state. Saving writes a user attribute through the shared save handler, which also receives the
 * events and messages for success and failure.
 */
import { useState } from 'react';
import { Box, Button, ScrollBoxIfNeeded, Text } from '~/component-library';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import { updateUserAttributes } from '~/mutations/user/updateUserAttributes';
import type { AverageMonthlyIncomeParams } from '~/navigation/helpers/budget/budgetParams';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getInputRowProps } from './getInputRowProps';
import { BudgetItemTextInputRow } from './parts/BudgetItemTextInputRow';
import { EditBudgetItemHeader } from './parts/EditBudgetItemHeader';
import { useHandleSave } from './useHandleSave';

/**
 * Edits the monthly income with which the app compares the user's spending. The earnings in the
 * budget plan stay the same.
 */
export function SetAverageMonthlyIncomeScreen({
  earningsHistory,
  customOrMedianIncome,
  onRequestClose,
}: AverageMonthlyIncomeParams & { onRequestClose: () => void }) {
  // In cents, as the mutation's `customEarningsCents` expects.
  const [amount, setAmount] = useState(customOrMedianIncome);
  const { isSaving, handleSave } = useHandleSave({
    save: () => updateUserAttributes({ customEarningsCents: amount, source: 'spend_to_income' }),
    success: { event: 'Average Monthly Income Updated', toast: 'Your monthly income is updated.' },
    failure: {
      event: 'Average Monthly Income Failed to Update',
      toast: 'Something went wrong, and your monthly income wasn’t updated.',
    },
    onRequestClose,
  });
  // Drops the sign, so that -250000 and 250000 give the same text. An empty history hides the
  // caption below.
  const earned = earningsHistory.map((month) => formatWholeAmount(Math.abs(month.amount)));

  // With "handled", a press on Save works at once while the keyboard is open. By default the first
  // tap would only close the keyboard.
  return (
    <ScrollBoxIfNeeded keyboardShouldPersistTaps="handled">
      <EditBudgetItemHeader label="Monthly income" iconKey="moneyBag" />
      <BudgetItemTextInputRow
        {...getInputRowProps(amount, (wanted) => setAmount(clampBudgetAmount(wanted)))}
      />
      <Box p={3} gap={2}>
        {earned.length > 0 && (
          <Text.CaptionSmall align="center" color="qz-color-text-subtle">
            Your recent months: {earned.join(', ')}
          </Text.CaptionSmall>
        )}
        <Button label="Save" width="full-width" isLoading={isSaving} onPress={handleSave} />
      </Box>
    </ScrollBoxIfNeeded>
  );
}
