import { formatScaledAmount } from './formatScaledAmount';
import { formatWholeAmount } from './formatWholeAmount';

const SIX_DIGITS = /\d{3},/;

/** Cents over the bar of one month: to the dollar while that fits between its neighbours. */
export function formatBarAmount(amount: number): string {
  const whole = formatWholeAmount(amount);
  return SIX_DIGITS.test(whole) ? formatScaledAmount(amount) : whole;
}
