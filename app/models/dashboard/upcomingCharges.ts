import { isWithinSevenDays } from '~/utilities/dates/isWithinSevenDays';
import { formatUpcomingAmount } from '~/utilities/money/formatUpcomingAmount';

const AT_LEAST = 5;

/** Returns the next five charges, and any others within the next seven days. */
export const filterVisibleItems = <Item extends { chargeDate: string }>(items: readonly Item[]) =>
  items.filter((item, index) => index < AT_LEAST || isWithinSevenDays(item.chargeDate));

export const formatChargeAmount = (amount: number | null, fluctuates: boolean): string =>
  amount === null ? '' : `${fluctuates ? '~' : ''}${formatUpcomingAmount(Math.abs(amount))}`;
