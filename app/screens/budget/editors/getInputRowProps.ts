import { readAmount } from '~/component-library/input/readAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { InputRowProps } from './parts/BudgetItemTextInputRow';

const DOLLAR = 100;

/** `setAmount` must limit the amount, because the buttons and the field pass on any amount. */
export const getInputRowProps = (
  amount: number,
  setAmount: (amount: number) => void,
): InputRowProps => ({
  amount,
  formattedAmount: formatWholeAmount(amount),
  handleDecrement: () => setAmount(amount - DOLLAR),
  handleIncrement: () => setAmount(amount + DOLLAR),
  handleInputChange: (text) => setAmount(readAmount(text) ?? 0),
});
