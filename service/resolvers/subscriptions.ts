/*
 * Answers queries about subscriptions: lists and counts, upcoming charges, monthly costs, and the
 * derived fields of a single subscription. Most lists start from all, which takes the user's
 * loaded subscriptions, and filter them in memory before pageOf cuts a page. Expected amounts and
 * dates come from nextCharge, while past spending is summed from transactions in SQL. The
 * Subscription resolvers take the row their parent found and look up its service, category and
 * accounts by id in the maps from rows.ts.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import { colorFamily } from '../data/colors.ts';
import { addDays, addMonths, startOfMonth } from '../data/days.ts';
import type { Resolvers } from '../schema.ts';
import { requireDay } from '../validation.ts';
import { calendarItems, type CalendarItem } from './support/calendarItems.ts';
import { pageOf, type PageArguments } from './support/connection.ts';
import { logoUrl } from './support/logoUrl.ts';
import { monthlyBars } from './support/monthlyBars.ts';
import { accounts, categories, colorsOf, services, type AccountRow } from './support/rows.ts';
import {
  findSubscription,
  nameOf,
  nextCharge,
  subscriptions,
  type SubscriptionRow,
} from './support/subscriptions.ts';
import type { Condition } from './support/transactionFilter.ts';
import { transactionPage } from './support/transactionPage.ts';

/**
 * monthlySpending repeats these two lists inside its SQL, so a type added here must be added there
 * as well for expected cost and actual spending to agree.
 */
const BILLS = ['bill', 'utility'];
const SUBSCRIPTIONS = ['subscription', 'bundled'];
const UPCOMING_DAYS = 30;

const all = (context: ServiceContext) => [...subscriptions(context).values()];

interface ListArguments extends PageArguments {
  active?: boolean | null;
  visible?: boolean | null;
  query?: string | null;
  filterPayrollMode?: 'only' | 'exclude' | 'include' | null;
  serviceTypes?: string[] | null;
  includeUnknownForSubscriptionServiceTypes?: boolean | null;
}

/** Paychecks are left out and hidden charges too, unless they are asked for. */
function listSubscriptions(_: unknown, args: ListArguments, context: ServiceContext) {
  // With exclude, is_income must be false; with only, it must be true; include skips the test.
  const payroll = args.filterPayrollMode ?? 'exclude';
  const search = args.query?.trim().toLowerCase();
  // Visible defaults to true, so hidden rows need an explicit false. A missing active compares the
  // row's own value with itself and lets both states through. An empty serviceTypes list matches
  // no typed row; rows without a type get in through the extra flag.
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
}

function upcomingCharges(
  _: unknown,
  { isPaydayView }: { isPaydayView: boolean },
  context: ServiceContext,
) {
  const today = context.now().toISODate()!;
  // Items whose account is missing or not found are kept in the payday view, since nothing shows
  // that they are paid from elsewhere.
  const isChecking = ({ subscription }: CalendarItem) => {
    const account = accounts(context).get(subscription.account_id ?? '');
    return !account || account.custom_type === 'checking';
  };
  // The window opens seven days back so that recentItems has settled charges to show; visibleItems
  // cuts it to today and later.
  const items = calendarItems(context, addDays(today, -7), addDays(today, UPCOMING_DAYS)).filter(
    (item) => !isPaydayView || isChecking(item),
  );
  // An unpaid item dated before today lands in neither visibleItems nor recentItems.
  const visibleItems = items.filter((item) => !item.paymentStatus && item.chargeDate >= today);
  const paychecks = visibleItems.filter(({ subscription }) => subscription.is_income);
  // Taking the first entry as the next paycheck relies on calendarItems answering in date order,
  // as does the reverse() that puts recent items newest first.
  const paycheck = paychecks[0] ?? null;
  // Compares by identity, so just the next paycheck is taken out. Later paychecks stay in and end
  // up among the items before or after it by date.
  const charges = visibleItems.filter((item) => item !== paycheck);
  // A charge on payday itself counts as before the paycheck. With no paycheck in the window,
  // everything counts as before and the other list is empty.
  const isBefore = (item: CalendarItem) => !paycheck || item.chargeDate <= paycheck.chargeDate;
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
}

/**
 * Brings all schedules to a yearly sum and rounds once at the end, so rounding errors don't add
 * up. For example, 1000 cents once a year and 500 cents monthly give 1000 + 6000 = 7000, and 7000
 * / 12 rounds to 583. A row with no next charge adds 0, and one without a frequency counts as
 * yearly.
 */
function monthlyCost(context: ServiceContext, types: string[]): number {
  const yearly = all(context)
    .filter((row) => row.active && row.visible && types.includes(row.service_type ?? ''))
    .map((row) => (nextCharge(context, row)?.chargeAmount ?? 0) * (row.frequency ?? 1));
  return Math.round(yearly.reduce((sum, amount) => sum + amount, 0) / 12);
}

function monthlySpending(
  _: unknown,
  { gteDate, ltDate }: { gteDate: string; ltDate: string },
  context: ServiceContext,
) {
  // The start is widened to the first of its month, so the first bar covers a full month; ltDate
  // is exclusive and isn't widened.
  const from = startOfMonth(requireDay('gteDate', gteDate));
  // The inner join drops transactions without a subscription. Those of other types, such as
  // income, still form a month but add 0 to both sums.
  const rows = context.db
    .prepare(
      `SELECT substr(date, 1, 7) || '-01' AS month,
         sum(iif(service_type IN ('bill', 'utility'), transactions.amount, 0)) AS bills,
         sum(iif(service_type IN ('subscription', 'bundled'), transactions.amount, 0))
           AS subscriptions
       FROM transactions JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE transactions.user_id = ? AND hidden = 0 AND date >= ? AND date < ? GROUP BY 1`,
    )
    .all(requireUser(context), from, requireDay('ltDate', ltDate));
  const byMonth = new Map(rows.map((row) => [row['month'], row]));
  const months = [];
  // Fills months that had no rows with zeros, so the series has no gaps. From mid-March to the
  // first of June it gives March, April and May. The lookup needs both sides to write a month as
  // its first day, and the limit of 240 months (20 years) bounds the loop for very wide ranges.
  for (let month = from; month < ltDate && months.length < 240; month = addMonths(month, 1)) {
    months.push(byMonth.get(month) ?? { month, bills: 0, subscriptions: 0 });
  }
  return months;
}

/**
 * The ids go in as one JSON array, so the SQL has a single placeholder however many there are.
 * They are strings on the row and numbers in the transactions table, hence the conversion.
 */
function transactionsOf(row: SubscriptionRow, ids = [row.id]): Condition {
  return {
    sql: 'subscription_id IN (SELECT value FROM json_each(?)) AND hidden = 0',
    values: [JSON.stringify(ids.map(Number))],
  };
}

/** The same kind of charge from the same provider, this one included. */
function relatedSubscriptions(row: SubscriptionRow, _: unknown, context: ServiceContext) {
  // The row itself is kept even when hidden, while others must be visible. Without the null test,
  // all subscriptions that lack a service would count as related to each other.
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
 * The service's brand colour comes first, then the category's colours. A row without a category
 * falls back to category_other, which has to exist in the table: the assertion below doesn't check
 * it.
 */
function colors(row: SubscriptionRow, _: unknown, context: ServiceContext) {
  const service = services(context).get(row.service_id ?? '');
  const category = categories(context).get(row.category_id ?? 'category_other');
  return service ? colorFamily(service.brand_color) : colorsOf(category!);
}

function cancellationTicket(row: SubscriptionRow, _: unknown, { db }: ServiceContext) {
  const ticket = db
    .prepare('SELECT * FROM cancellation_tickets WHERE subscription_id = ?')
    .get(row.id);
  // Without a ticket this passes undefined on, which GraphQL answers as null.
  return (
    ticket && {
      id: ticket['id'],
      status: ticket['status'],
      cancelMethod: ticket['cancel_method'],
      canAbort: ticket['can_abort'],
      completedAt: ticket['completed_at'],
      refundAmount: ticket['refund_amount'],
    }
  );
}

function minimumDue(row: SubscriptionRow, _: unknown, context: ServiceContext) {
  const card = accounts(context).get(row.liability_account_id ?? '') as AccountRow | undefined;
  if (!card || card.statement_balance === null) return null;
  // Two percent of the statement, at least 3500, but no more than the balance itself. A balance of
  // 200000 gives 4000, 100000 gives 3500 instead of 2000, and 2000 gives 2000.
  const amount = Math.min(card.statement_balance, Math.max(3500, card.statement_balance / 50));
  return { amount: Math.round(amount), source: 'statement' };
}

/**
 * The last day of the trial still counts as active.
 */
const hasActiveTrial = (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
  row.trial_end_date !== null && row.trial_end_date >= context.now().toISODate()!;

const resolvers: Resolvers = {
  User: {
    subscriptions: listSubscriptions,
    // Takes either form of the id; id wins when both are given.
    subscription: (
      _: unknown,
      args: { id?: string | null; subscriptionId?: number | null },
      context: ServiceContext,
    ) => findSubscription(context, args.id ?? args.subscriptionId),
    subscriptionCalendarItems: (
      _: unknown,
      { startDate, endDate }: { startDate: string; endDate: string },
      context: ServiceContext,
    ) => calendarItems(context, requireDay('startDate', startDate), requireDay('endDate', endDate)),
    upcomingSubscriptionCharges: upcomingCharges,
    subscriptionGroupCounts: (_: unknown, __: unknown, context: ServiceContext) => {
      // The two narrower counts are taken from this same list, so neither can exceed active.
      const active = all(context).filter((row) => row.active && row.visible && !row.is_income);
      const serviceOf = (row: SubscriptionRow) => services(context).get(row.service_id ?? '');
      return {
        active: active.length,
        cancellable: active.filter((row) => serviceOf(row)?.is_cancellable).length,
        negotiable: active.filter((row) => serviceOf(row)?.is_negotiable).length,
      };
    },
    monthlySubscriptionsCost: (_: unknown, __: unknown, context: ServiceContext) =>
      monthlyCost(context, SUBSCRIPTIONS),
    monthlyBillsCost: (_: unknown, __: unknown, context: ServiceContext) =>
      monthlyCost(context, BILLS),
    monthlyBillsSubscriptionsSpending: monthlySpending,
    liabilityAccountSubscriptions: (_: unknown, args: PageArguments, context: ServiceContext) =>
      pageOf(
        all(context).filter((row) => row.liability_account_id && row.active && row.visible),
        args,
      ),
    // Descending rowid puts the latest dismissal first.
    dismissedOffers: (_: unknown, args: PageArguments, context: ServiceContext) =>
      pageOf(
        context.db
          .prepare('SELECT * FROM dismissed_offers WHERE user_id = ? ORDER BY rowid DESC')
          .all(requireUser(context)) as unknown as { id: string }[],
        args,
      ),
    userInquiries: () => [],
  },
  Subscription: {
    _id: ({ id }: SubscriptionRow) => id,
    isIncome: (row: SubscriptionRow) => row.is_income,
    isNew: (row: SubscriptionRow) => row.is_new,
    // An ended subscription can't be cancelled, whatever its service allows, and one without a
    // known service answers false. isNegotiable follows the same rule.
    isCancellable: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      Boolean(row.active && services(context).get(row.service_id ?? '')?.is_cancellable),
    isNegotiable: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      Boolean(row.active && services(context).get(row.service_id ?? '')?.is_negotiable),
    has_active_trial: hasActiveTrial,
    expected_next_bill_date: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      nextCharge(context, row)?.chargeDate,
    expected_next_amount: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      nextCharge(context, row)?.chargeAmount,
    nextCharge: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      nextCharge(context, row),
    lastTransaction: (row: SubscriptionRow) => row.latest[0],
    transactions: (row: SubscriptionRow, args: PageArguments, context: ServiceContext) =>
      transactionPage(context, transactionsOf(row), args),
    monthlyTransactionsBarChartData: (
      row: SubscriptionRow,
      args: { relatedSubscriptions?: boolean | null; numMonths?: number | null },
      context: ServiceContext,
    ) => {
      // The chart covers this row alone unless related ones are asked for; relatedSubscriptions
      // includes the row itself, so its own charges are in the bars either way.
      const rows = args.relatedSubscriptions ? relatedSubscriptions(row, null, context) : [row];
      const ids = rows.map(({ id }) => id);
      return monthlyBars(context, transactionsOf(row, ids), args.numMonths);
    },
    relatedSubscriptions,
    transactionCategory: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      categories(context).get(row.category_id ?? ''),
    colors,
    service: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      services(context).get(row.service_id ?? ''),
    platform: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      row.store_name && {
        name: row.store_name,
        square_logo_url: logoUrl(context, 'app-store'),
      },
    bundledSubscriptionType: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      row.store_name && { serviceName: nameOf(context, row), storeName: row.store_name },
    alerts: () => [],
    cancellationTicket,
    minimumDue,
    useMinimumDue: (row: SubscriptionRow) => row.use_minimum_due,
    liabilityAccount: (row: SubscriptionRow, _: unknown, context: ServiceContext) =>
      accounts(context).get(row.liability_account_id ?? ''),
    // Without a liability account there is no preference to show. With one, a payment type that
    // was not chosen yet reads as STATEMENT_BALANCE.
    liabilityPreference: (row: SubscriptionRow) =>
      row.liability_account_id && { paymentType: row.payment_type ?? 'STATEMENT_BALANCE' },
  },
};

export default resolvers;
