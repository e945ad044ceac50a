/*
 * Adds two amounts in cents; `getMoney` marks the plain sum as `Money` again.
 */
import { getMoney } from './getMoney';
import type { Money } from './Money';

export const addMoney = ({ amount, amountToAdd }: { amount: Money; amountToAdd: Money }): Money =>
  getMoney({ fromNumber: amount + amountToAdd });
