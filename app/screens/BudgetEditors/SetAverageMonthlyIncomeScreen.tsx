/*
 * Lets the user correct the monthly income that the budget counts on, with the earnings of recent
 * months as a guide. Edits are clamped before they enter the state, and the button hands the
 * current amount to `saveIncome` through `useHandleSave`, which also reports the outcome and
 * closes the screen.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { Box, Button, ScrollBoxIfNeeded, Text } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getFragment } from '~/graphql/getFragment';
import { clampBudgetAmount } from '~/models/budget/budgetAmounts';
import { editBudgetPlan } from '~/mutations/budgets/editBudgetPlan';
import type { AverageMonthlyIncomeParams } from '~/navigation/helpers/budget/budgetParams';
import { IsBudgetSetup_BudgetPlanFragmentDoc } from '~/navigation/helpers/budget/IsBudgetSetup_BudgetPlan.generated';
import { IsBudgetSetupDocument } from '~/navigation/helpers/budget/IsBudgetSetupQuery.generated';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getInputRowProps } from './getInputRowProps';
import { BudgetItemTextInputRow } from './parts/BudgetItemTextInputRow';
import { EditBudgetItemHeader } from './parts/EditBudgetItemHeader';
import { reportPlanUpdate, useHandleSave } from './useHandleSave';

async function saveIncome(amount: number): Promise<void> {
  // This is today's full date, day included, and not the first of the month.
  const currentMonth = DateTime.local().toISODate();
  const { data } = await executeGraphQLQuery(IsBudgetSetupDocument, { currentMonth });
  const plan = getFragment(IsBudgetSetup_BudgetPlanFragmentDoc, data?.viewer?.budgetPlan);
  // The error rejects the save, so `useHandleSave` reports a failure. Returning quietly would show
  // the success message although nothing was stored.
  if (!plan) throw new Error('There is no plan to keep the income');
  await editBudgetPlan({ budgetPlanId: plan.id, custom_income: amount });
}

export function SetAverageMonthlyIncomeScreen({
  earningsHistory,
  customOrMedianIncome,
  onRequestClose,
}: AverageMonthlyIncomeParams & { onRequestClose: () => void }) {
  // The prop only gives the starting value. If it changes while the screen is open, the typed
  // amount stays.
  const [amount, setAmount] = useState(customOrMedianIncome);
  const { isSaving, handleSave } = useHandleSave({
    save: () => saveIncome(amount),
    ...reportPlanUpdate('Earnings'),
    onRequestClose,
  });
  // Drops the sign, so a month of -4200 is formatted as 4200. An empty history gives an empty
  // list, which hides the caption.
  const earned = earningsHistory.map((month) => formatWholeAmount(Math.abs(month.amount)));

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
