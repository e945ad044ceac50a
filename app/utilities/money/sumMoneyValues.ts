/*
 * Adds up amounts and converts only the total to `Money`; an empty list gives `getMoney` 0.
 */
import { getMoney } from './getMoney';
import type { Money } from './Money';

export const sumMoneyValues = ({ amounts }: { amounts: readonly Money[] }): Money =>
  getMoney({ fromNumber: amounts.reduce((sum: number, amount) => sum + amount, 0) });
