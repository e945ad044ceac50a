/*
 * Answers the queries about subscriptions: lists, the calendar, upcoming charges, monthly costs
 * and the fields of a single subscription. Most of them start from the rows in
 * `subscriptions(context)` and narrow them in memory; spending and transactions are read with SQL.
 * Expected charges come from `nextCharge` and `calendarItems`, so that lists, totals and calendar
 * agree on them. Flags are stored as numbers and turned into booleans on their way out.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type {
  Resolvers,
  SubscriptionResolvers,
  UserResolvers,
  CancellationTicket,
  DismissedOffer,
  MonthlyBillsSubscriptionsSpending,
} from '../../schema.generated.ts';
import { colorFamily } from '../../support/colors.ts';
import { pageOf } from '../../support/connection.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { logoUrl } from '../../support/logoUrl.ts';
import { requireDay } from '../../validation.ts';
import { accounts, type AccountRow } from '../accounts/rows.ts';
import { categories, colorsOf } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { monthlyBars } from '../transactions/monthlyBars.ts';
import type { Condition } from '../transactions/transactionFilter.ts';
import { transactionPage } from '../transactions/transactionPage.ts';
import { calendarItems, type CalendarItem } from './calendarItems.ts';
import {
  findSubscription,
  nameOf,
  nextCharge,
  subscriptions,
  type SubscriptionRow,
} from './subscriptions.ts';

/**
 * The SQL in `monthlySpending` spells out these same types, so the two lists must change together
 * with it.
 */
const BILLS = ['bill', 'utility'];
const SUBSCRIPTIONS = ['subscription', 'bundled'];
const UPCOMING_DAYS = 30;

/**
 * Callers have to filter by `visible` and `active` themselves.
 */
const all = (context: ServiceContext) => [...subscriptions(context).values()];

/** Paychecks are left out and hidden charges too, unless they are asked for. */
const listSubscriptions: UserResolvers['subscriptions'] = (_, args, context) => {
  const payroll = args.filterPayrollMode ?? 'exclude';
  const search = args.query?.trim().toLowerCase();
  // An absent `active` accepts both states, since the row is then compared with itself, whereas an
  // absent `visible` means only visible rows. Rows without a type match a type filter only if
  // `includeUnknownForSubscriptionServiceTypes` is true.
  const rows = all(context).filter(
    (row) =>
      Boolean(row.visible) === (args.visible ?? true) &&
      (args.active ?? Boolean(row.active)) === Boolean(row.active) &&
      (payroll === 'include' || Boolean(row.is_income) === (payroll === 'only')) &&
      (!search || nameOf(context, row).toLowerCase().includes(search)) &&
      (!args.serviceTypes ||
        args.serviceTypes.includes(row.service_type ?? '') ||
        (args.includeUnknownForSubscriptionServiceTypes === true && !row.service_type)),
  );
  return pageOf(rows, args);
};

/**
 * Splits the coming charges at the next paycheck, to show what has to be paid before it arrives.
 */
const upcomingCharges: UserResolvers['upcomingSubscriptionCharges'] = (
  _,
  { isPaydayView },
  context,
) => {
  const today = context.now().toISODate()!;
  // A subscription whose account is not known counts as checking, so the payday view does not lose
  // it.
  const isChecking = ({ subscription }: CalendarItem) => {
    const account = accounts(context).get(subscription.account_id ?? '');
    return !account || account.custom_type === 'checking';
  };
  // The window also reaches seven days back, which is what fills `recentItems`.
  const items = calendarItems(context, addDays(today, -7), addDays(today, UPCOMING_DAYS)).filter(
    (item) => !isPaydayView || isChecking(item),
  );
  // Items without a payment status are only expected; paid and pending ones carry a status. An
  // expected charge from before today lands in neither this list nor `recentItems`.
  const visibleItems = items.filter((item) => !item.paymentStatus && item.chargeDate >= today);
  const paychecks = visibleItems.filter(({ subscription }) => subscription.is_income);
  // The items are sorted by date, so the first one is the nearest.
  const paycheck = paychecks[0] ?? null;
  // Only the nearest paycheck is taken out, by identity. Later ones stay among the charges and end
  // up after it.
  const charges = visibleItems.filter((item) => item !== paycheck);
  // With a paycheck on the 15th, a charge on the 15th goes before it and one on the 16th after it.
  // Without a paycheck, everything counts as before.
  const isBefore = (item: CalendarItem) => !paycheck || item.chargeDate <= paycheck.chargeDate;
  // `recentItems` is reversed to run from newest to oldest, while the other lists keep the
  // calendar's ascending order.
  return {
    recentItems: items.filter((item) => item.paymentStatus && item.chargeDate <= today).reverse(),
    visibleItems,
    itemsBeforePaycheck: charges.filter(isBefore),
    itemsAfterPaycheck: charges.filter((item) => !isBefore(item)),
    incomeSubscriptions: paychecks,
    nextIncomeItem: paycheck,
    paycheck,
    isPaycheckWithinSevenDays: paycheck !== null && paycheck.chargeDate <= addDays(today, 7),
  };
};

/**
 * Spreads each charge evenly over the year: 300 charged 52 times makes 15600 a year, or 1300 a
 * month. A missing frequency counts as one charge a year, and a missing amount as 0.
 */
function monthlyCost(context: ServiceContext, types: string[]): number {
  const yearly = all(context)
    .filter((row) => row.active && row.visible && types.includes(row.service_type ?? ''))
    .map((row) => (nextCharge(context, row)?.chargeAmount ?? 0) * (row.frequency ?? 1));
  // Rounding once, after the sum, keeps the rounding errors of single subscriptions from adding
  // up.
  return Math.round(yearly.reduce((sum, amount) => sum + amount, 0) / 12);
}

const monthlySpending: UserResolvers['monthlyBillsSubscriptionsSpending'] = (
  _,
  { gteDate, ltDate },
  context,
) => {
  // The range starts on the first of the month, so '2027-03-15' still gives all of March. `ltDate`
  // is exclusive and not widened, so the last month may be partial.
  const from = startOfMonth(requireDay('gteDate', gteDate));
  // The month is written as its first day, the same form as `from`, because the map below is
  // looked up by that text. The join leaves out transactions without a subscription, and types in
  // neither list add 0 to both sums.
  const rows = context.db
    .prepare(
      `SELECT substr(date, 1, 7) || '-01' AS month,
         sum(iif(service_type IN ('bill', 'utility'), transactions.amount, 0)) AS bills,
         sum(iif(service_type IN ('subscription', 'bundled'), transactions.amount, 0))
           AS subscriptions
       FROM transactions JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE transactions.user_id = ? AND hidden = 0 AND date >= ? AND date < ? GROUP BY 1`,
    )
    .all(
      requireHousehold(context),
      from,
      requireDay('ltDate', ltDate),
    ) as unknown as MonthlyBillsSubscriptionsSpending[];
  const byMonth = new Map(rows.map((row) => [row.month, row]));
  const months = [];
  // SQL gives no row for a month without transactions, so the gaps are filled with zeros here. The
  // cap of 240 months bounds the answer however far apart the two dates are.
  for (let month = from; month < ltDate && months.length < 240; month = addMonths(month, 1)) {
    months.push(byMonth.get(month) ?? { month, bills: 0, subscriptions: 0 });
  }
  return months;
};

/**
 * Builds the filter that the transaction page and the bars share. The ids go in as a JSON array of
 * numbers, because `subscription_id` holds the numeric id and `row.id` is text.
 */
function transactionsOf(row: SubscriptionRow, ids = [row.id]): Condition {
  return {
    sql: 'subscription_id IN (SELECT value FROM json_each(?)) AND hidden = 0',
    values: [JSON.stringify(ids.map(Number))],
  };
}

/** The same kind of charge from the same provider, this one included. */
function relatedSubscriptions(context: ServiceContext, row: SubscriptionRow) {
  // The null check keeps subscriptions without a service from all counting as related to each
  // other. The row itself is included even when it is hidden, but the others must be visible.
  return all(context).filter(
    (other) =>
      other.id === row.id ||
      (row.service_id !== null &&
        other.service_id === row.service_id &&
        other.service_type === row.service_type &&
        other.visible),
  );
}

/**
 * The brand color of a known service wins over the category's colors, and a subscription without a
 * category uses those of `category_other`.
 */
const colors: SubscriptionResolvers['colors'] = (row, _, context) => {
  const service = services(context).get(row.service_id ?? '');
  const category = categories(context).get(row.category_id ?? 'category_other');
  return service ? colorFamily(service.brand_color) : colorsOf(category!);
};

const cancellationTicket: SubscriptionResolvers['cancellationTicket'] = (row, _, { db }) => {
  const ticket = db
    .prepare(
      `SELECT id, status, cancel_method AS cancelMethod, can_abort AS canAbort,
         completed_at AS completedAt, refund_amount AS refundAmount
       FROM cancellation_tickets WHERE subscription_id = ?`,
    )
    .get(row.id) as CancellationTicket | undefined;
  // Without a ticket this stays undefined, which GraphQL answers as null.
  return ticket && { ...ticket, canAbort: Boolean(ticket.canAbort) };
};

const minimumDue: SubscriptionResolvers['minimumDue'] = (row, _, context) => {
  const card = accounts(context).get(row.liability_account_id ?? '') as AccountRow | undefined;
  if (!card || card.statement_balance === null) return null;
  // One fiftieth of the balance, but at least 3500 and never more than the balance itself. So
  // 250000 gives 5000, 100000 gives 3500 and 2000 gives 2000.
  const amount = Math.min(card.statement_balance, Math.max(3500, card.statement_balance / 50));
  return { amount: Math.round(amount), source: 'statement' };
};

/**
 * The last day still belongs to the trial, so one that ends today is active.
 */
const hasActiveTrial: SubscriptionResolvers['has_active_trial'] = (row, _, context) =>
  row.trial_end_date !== null && row.trial_end_date >= context.now().toISODate()!;

const resolvers: Resolvers = {
  User: {
    subscriptions: listSubscriptions,
    // Two argument names lead to the same lookup, and `id` wins when both are given.
    subscription: (_, args, context) => findSubscription(context, args.id ?? args.subscriptionId),
    subscriptionCalendarItems: (_, { startDate, endDate }, context) =>
      calendarItems(context, requireDay('startDate', startDate), requireDay('endDate', endDate)),
    upcomingSubscriptionCharges: upcomingCharges,
    // The last two counts are subsets of the first and may overlap. A subscription without a known
    // service is in neither.
    subscriptionGroupCounts: (_, __, context) => {
      const active = all(context).filter((row) => row.active && row.visible && !row.is_income);
      const serviceOf = (row: SubscriptionRow) => services(context).get(row.service_id ?? '');
      return {
        active: active.length,
        cancellable: active.filter((row) => serviceOf(row)?.is_cancellable).length,
        negotiable: active.filter((row) => serviceOf(row)?.is_negotiable).length,
      };
    },
    monthlySubscriptionsCost: (_, __, context) => monthlyCost(context, SUBSCRIPTIONS),
    monthlyBillsCost: (_, __, context) => monthlyCost(context, BILLS),
    monthlyBillsSubscriptionsSpending: monthlySpending,
    liabilityAccountSubscriptions: (_, args, context) =>
      pageOf(
        all(context).filter((row) => row.liability_account_id && row.active && row.visible),
        args,
      ),
    // Newest dismissal first, since rowids normally grow with each insert.
    dismissedOffers: (_, args, context) =>
      pageOf(
        context.db
          .prepare('SELECT * FROM dismissed_offers WHERE user_id = ? ORDER BY rowid DESC')
          .all(requireHousehold(context)) as unknown as DismissedOffer[],
        args,
      ),
    userInquiries: () => [],
  },
  Subscription: {
    // Answers the text id here, although `_id` on the row itself is the number that transactions
    // refer to.
    _id: ({ id }) => id,
    isIncome: (row) => Boolean(row.is_income),
    isNew: (row) => Boolean(row.is_new),
    // Depends on the row as well as the service: once a subscription is inactive there is nothing
    // left to cancel.
    isCancellable: (row, _, context) =>
      Boolean(row.active && services(context).get(row.service_id ?? '')?.is_cancellable),
    isNegotiable: (row, _, context) =>
      Boolean(row.active && services(context).get(row.service_id ?? '')?.is_negotiable),
    has_active_trial: hasActiveTrial,
    expected_next_bill_date: (row, _, context) => nextCharge(context, row)?.chargeDate,
    expected_next_amount: (row, _, context) => nextCharge(context, row)?.chargeAmount,
    nextCharge: (row, _, context) => nextCharge(context, row),
    // Undefined, and so null in the answer, while the subscription has no transactions.
    lastTransaction: (row) => row.latest[0],
    transactions: (row, args, context) => transactionPage(context, transactionsOf(row), args),
    // With `relatedSubscriptions` the bars add up the charges of the same kind from the same
    // provider, so a subscription that was replaced by a new one shows a continuous history.
    monthlyTransactionsBarChartData: (row, args, context) => {
      const rows = args.relatedSubscriptions ? relatedSubscriptions(context, row) : [row];
      const ids = rows.map(({ id }) => id);
      return monthlyBars(context, transactionsOf(row, ids), args.numMonths);
    },
    relatedSubscriptions: (row, _, context) => relatedSubscriptions(context, row),
    transactionCategory: (row, _, context) => categories(context).get(row.category_id ?? ''),
    colors,
    service: (row, _, context) => services(context).get(row.service_id ?? ''),
    platform: (row, _, context) =>
      row.store_name
        ? {
            name: row.store_name,
            square_logo_url: logoUrl(context, 'app-store'),
          }
        : null,
    bundledSubscriptionType: (row, _, context) =>
      row.store_name ? { serviceName: nameOf(context, row), storeName: row.store_name } : null,
    alerts: () => [],
    cancellationTicket,
    minimumDue,
    useMinimumDue: (row) => Boolean(row.use_minimum_due),
    liabilityAccount: (row, _, context) => accounts(context).get(row.liability_account_id ?? ''),
    // Only subscriptions tied to a liability account have a preference, which is the statement
    // balance until one is chosen.
    liabilityPreference: (row) =>
      row.liability_account_id ? { paymentType: row.payment_type ?? 'STATEMENT_BALANCE' } : null,
  },
};

export default resolvers;
