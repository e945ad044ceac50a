/*
 * Shows the user's monthly income and expenses in a sheet and lets each be edited in the money
 * selector. A press on a row opens the selector above the sheet and then closes the sheet
 * underneath. When the user confirms an amount, the sheet is opened anew while the change is being
 * saved, so the sheet that was pressed and the one seen afterwards are different instances.
 */
import { Box, Card, ContentRow, ScreenLoader, Text } from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { setFinancialGoalUserInfo } from '~/mutations/goals/setFinancialGoalUserInfo';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { sleep } from '~/utilities/timing/sleep';
import { useBusy } from '~/utilities/react/useBusy';
import { AvailableMonthlySavingsInfo } from './AvailableMonthlySavingsInfo';
import { EDIT_MONTHLY_INCOME_TITLE, MONEY_SELECTOR_PROMPT } from './moneySelectorTexts';
import { useFinancialInfo, type MonthlyAmounts } from './useFinancialInfo';

/**
 * The sheet's own route, needed because the sheet opens itself again after an edit.
 */
const SHEET = Route.AppModal_FinancialGoalsEditFinancialInfo;
/**
 * The delay in ms before the sheet closes. By then, the next screen covers the sheet, so the user
 * does not see it close.
 */
const COVERED_AFTER_MS = 200;

/**
 * The constant assertion keeps each field name as a literal type, so it can index the amounts and
 * select which one to overwrite.
 */
const ROWS = [
  {
    field: 'monthlyIncomeCents',
    icon: 'addCircle',
    description: 'Monthly Income',
    headerTitle: EDIT_MONTHLY_INCOME_TITLE,
  },
  {
    field: 'monthlyExpensesCents',
    icon: 'removeCircle',
    description: 'Monthly Expenses',
    headerTitle: 'Edit Monthly Expenses',
  },
] as const;

/**
 * Swaps the sheet for the money selector. The returned promise settles only after the sheet is
 * closed, so runAlone receives the whole swap and not just the opening.
 */
async function edit(
  { field, headerTitle }: (typeof ROWS)[number],
  amounts: MonthlyAmounts,
  closeModal: () => Promise<void>,
): Promise<void> {
  await openModal(Route.AppModal_FinancialGoalsMoneySelector, {
    headerTitle,
    prompt: MONEY_SELECTOR_PROMPT,
    initialCents: amounts[field],
    // Returns nothing, so the selector does not wait for the save. The mutation receives both
    // amounts with one replaced: with an income of 400_000 and expenses of 250_000, changing the
    // expenses to 300_000 sends 400_000 and 300_000.
    onContinue(cents) {
      const reopened = openModal(SHEET);
      // Waits until the sheet is open again, so that the error appears above it.
      setFinancialGoalUserInfo({ ...amounts, [field]: cents }).catch((error: unknown) =>
        reopened.then(() => handleMutationError(error)),
      );
    },
  });
  // The pause has to come between opening and closing; without it the sheet would visibly slide
  // away first.
  await sleep(COVERED_AFTER_MS);
  await closeModal();
}

export function EditFinancialInfoSheet() {
  const closeModal = useCloseModal();
  const info = useFinancialInfo();
  const [, runAlone] = useBusy();
  if (!info)
    return (
      <Box height={280}>
        <ScreenLoader loading />
      </Box>
    );
  // The comparison yields a boolean. A bare income of 0 would be rendered as a number outside a
  // text element, which React Native does not allow.
  const shouldDisplaySavingsRate = info.hasGoals && info.amounts.monthlyIncomeCents > 0;

  return (
    <Box p={3} gap={2}>
      <Text.HeadingXSmall align="center" accessibilityRole="header">
        Edit Expenses and Income
      </Text.HeadingXSmall>
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        Tap on the fields below to customize your expenses and income. This will not affect your
        budgets in Velmor Money.
      </Text.ParagraphRegular>
      <Card variant="secondary">
        {ROWS.map((row, index) => (
          <ContentRow
            key={row.field}
            icon={row.icon}
            description={row.description}
            descriptionPosition="top"
            label={formatCurrencyForGoal(info.amounts[row.field])}
            value="Edit"
            border={index === 0}
            onPress={() => void runAlone(() => edit(row, info.amounts, closeModal))}
          />
        ))}
      </Card>
      {shouldDisplaySavingsRate && <AvailableMonthlySavingsInfo />}
    </Box>
  );
}
