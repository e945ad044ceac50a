/*
 * Takes one amount from another and passes the plain difference through `getMoney` to get `Money`
 * again.
 */
import { getMoney } from './getMoney';
import type { Money } from './Money';

export const subtractMoney = ({
  amount,
  amountToSubtract,
}: {
  amount: Money;
  amountToSubtract: Money;
}): Money => getMoney({ fromNumber: amount - amountToSubtract });
