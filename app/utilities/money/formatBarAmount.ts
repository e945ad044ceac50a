import { formatScaledAmount } from './formatScaledAmount';
import { formatWholeAmount } from './formatWholeAmount';

const WIDEST = '-$999,999';

/** Cents over the bar of one month: to the dollar while that fits between its neighbours. */
export function formatBarAmount(amount: number): string {
  const whole = formatWholeAmount(amount);
  return whole.length > WIDEST.length ? formatScaledAmount(amount) : whole;
}
