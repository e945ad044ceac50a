import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import { accounts, type AccountRow } from '../accounts/rows.ts';
import { findTransaction } from '../transactions/rows.ts';
import { calendarItems, type CalendarItem } from './calendarItems.ts';
import { isRefund, lastPayment, LATE_DAYS } from './nextCharge.ts';
import type { SubscriptionRow } from './subscriptions.ts';

const UPCOMING_DAYS = 30;
/**
 * The most days between two paychecks: 31 in a long month, plus 2 if the first arrived early
 * because of a weekend.
 */
const LONGEST_PAY_PERIOD = 33;

const isCurrentCash = (account: AccountRow | undefined): boolean =>
  account?.custom_type === 'checking' && Boolean(account.enabled);

/**
 * Whether the charge is a transfer between the user's checking accounts, which leaves their cash
 * unchanged. If the latest payment has no matching deposit yet, an earlier payment decides.
 */
function staysInCash(context: ServiceContext, row: SubscriptionRow): boolean {
  const received = row.latest
    .map((payment) => findTransaction(context, payment.paired_id))
    .find(Boolean);
  return isCurrentCash(accounts(context).get(received?.account_id ?? ''));
}

/**
 * Whether the charge changes the cash in the user's checking accounts. Assumes a checking account
 * for income and manual bills whose account is unknown.
 */
function concernsChecking(context: ServiceContext, { subscription: row }: CalendarItem): boolean {
  const payer = (row.manual && lastPayment(row)?.account_id) || row.account_id;
  const account = accounts(context).get(payer ?? '');
  if (!account)
    return Boolean(row.manual || row.is_income) && (row.unlinked_type ?? 'checking') === 'checking';
  if (row.is_income) return account.custom_type === 'checking';
  return isCurrentCash(account) && !staysInCash(context, row);
}

/**
 * Lists recent, overdue and upcoming charges. The payday view includes only those of checking
 * accounts.
 */
export function upcomingCharges(context: ServiceContext, isPaydayView: boolean) {
  const today = todayOf(context);
  const items = calendarItems(
    context,
    addDays(today, -LATE_DAYS),
    addDays(today, LONGEST_PAY_PERIOD),
  ).filter(
    (item) =>
      !(item.transaction && isRefund(item.subscription, item.transaction.amount)) &&
      (!isPaydayView || concernsChecking(context, item)),
  );

  // A charge that is only marked as paid may not have left the account yet, so it still counts as
  // upcoming.
  const isAhead = (item: CalendarItem) => !item.transaction && item.chargeDate >= today;
  const ahead = items.filter(isAhead);
  // Includes all charges up to the next paycheck, even if it is more than 30 days away. If a bill
  // before payday were missing, its money would seem safe to spend.
  const payday = ahead.find(({ subscription }) => subscription.is_income)?.chargeDate ?? today;
  const usualEnd = addDays(today, UPCOMING_DAYS);
  const coming = ahead.filter(({ chargeDate }) => chargeDate <= usualEnd || chargeDate <= payday);
  const overdue = items.filter(
    ({ paymentStatus, chargeDate, subscription }) =>
      !paymentStatus && chargeDate < today && !subscription.is_income,
  );
  const visibleItems = [...overdue, ...coming];
  const paychecks = coming.filter(({ subscription }) => subscription.is_income);
  const paycheck = paychecks[0] ?? null;
  const isBefore = ({ subscription, chargeDate }: CalendarItem) =>
    !subscription.is_income && (!paycheck || chargeDate <= paycheck.chargeDate);

  return {
    recentItems: items
      .filter((item) => item.paymentStatus && item.chargeDate <= today && !isAhead(item))
      .reverse(),
    visibleItems,
    itemsBeforePaycheck: visibleItems.filter(isBefore),
    itemsAfterPaycheck: visibleItems.filter((item) => item !== paycheck && !isBefore(item)),
    incomeSubscriptions: paychecks,
    nextIncomeItem: paycheck,
    paycheck,
    isPaycheckWithinSevenDays: paycheck !== null && paycheck.chargeDate <= addDays(today, 7),
  };
}
