/*
 * Requires two amounts, because `Math.max` without arguments would return -Infinity.
 */
import { getMoney } from './getMoney';
import type { Money } from './Money';

export const maximumMoneyValue = (first: Money, second: Money, ...more: Money[]): Money =>
  getMoney({ fromNumber: Math.max(first, second, ...more) });
