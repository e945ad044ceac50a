/*
 * Builds the message and buttons of an explanatory alert from amounts the caller has already
 * computed. Nothing is recalculated here, so savingsAmount must equal currentEarned minus the two
 * spending figures, or the sentence contradicts itself. The sign of savingsAmount picks the
 * wording, and a positive one adds a tip and possibly a button.
 */
import { Text, type ColorName } from '~/component-library';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { showAlert } from '~/navigation/helpers/showAlert';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

interface Figures {
  currentEarned: number;
  billsAmountSpentTotal: number;
  thisPeriodNonBillsSpent: number;
  savingsAmount: number;
  hasSavingsPlanAccount: boolean;
  isNetIncome: boolean;
}

const amount = (cents: number, color: ColorName = 'qz-color-text-default') => (
  <Text.Decoration weight="medium" color={color}>
    {formatWholeAmount(cents)}
  </Text.Decoration>
);

const SAVE = {
  text: 'Save toward a goal',
  variant: 'primary',
  shouldWait: false,
  onPress: () => navigateToGoalsRoot('LeftForSavings'),
};

/** Explains in an alert how "Net Income" or "Left for Savings" is calculated. */
export function showLeftForSavingsModal({ savingsAmount, ...figures }: Figures): void {
  const label = figures.isNetIncome ? 'Net Income' : 'Left for Savings';
  // Math.abs removes the minus sign later on, as the wording carries the direction: -200 reads as
  // having spent 200 more than was earned. Zero counts as left over, but gets neither the tip nor
  // the button, which both need an amount above 0.
  const isOverspent = savingsAmount < 0;
  void showAlert({
    title: `What is ${label}?`,
    message: (
      <Text.ParagraphRegular color="qz-color-text-subtle">
        {`${label} is your income minus your total spend. Another way to think about it is how much of your income remained after covering all of your expenses.\n\n`}
        You made {amount(figures.currentEarned)} and spent {amount(figures.billsAmountSpentTotal)}{' '}
        on bills and {amount(figures.thisPeriodNonBillsSpent)} on other spending, so you{' '}
        {isOverspent ? 'spent ' : 'had '}
        {amount(Math.abs(savingsAmount), 'qz-color-text-data')}
        {isOverspent ? ' more than you earned.' : ' left over.'}
        {savingsAmount > 0 &&
          '\n\nYou can use this amount to pay down debt or to save up for future expenses.'}
      </Text.ParagraphRegular>
    ),
    buttons: savingsAmount > 0 && !figures.hasSavingsPlanAccount ? [SAVE] : [],
  });
}
