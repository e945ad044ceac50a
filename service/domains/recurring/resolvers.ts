/*
 * Answers the GraphQL fields for a user's recurring charges and for each single charge. The user's
 * fields start from the stored rows, filter or count them, and return rows whose own fields are
 * then worked out one by one. Amounts and due days come from `nextCharge` and `ownAmount`, and
 * payments are read through the SQL condition that `transactionsOf` builds. The resolvers keep no
 * state here; what they need arrives in the row, the arguments and the request's context.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import type { Resolvers, SubscriptionResolvers, UserResolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { colorFamily } from '../../support/colors.ts';
import { pageOf } from '../../support/connection.ts';
import { toNumber } from '../../support/days.ts';
import { logoUrl } from '../../support/logoUrl.ts';
import { requireDay } from '../../validation.ts';
import { isNegotiable } from '../billNegotiation/isNegotiable.ts';
import { openNegotiation } from '../billNegotiation/tickets.ts';
import { isCancellable } from '../cancellation/isCancellable.ts';
import { categories, colorsOf } from '../categories/rows.ts';
import { monthlyBars } from '../transactions/monthlyBars.ts';
import type { Condition } from '../transactions/transactionFilter.ts';
import { transactionPage } from '../transactions/transactionPage.ts';
import { calendarItems } from './calendarItems.ts';
import { BILL_TYPES, monthlyCost, monthlySpending, SUBSCRIPTION_TYPES } from './monthlySums.ts';
import { lastPayment, nextCharge, ownAmount } from './nextCharge.ts';
import { storeUrl } from './pages.ts';
import {
  activeSubscriptions,
  findSubscription,
  nameOf,
  serviceOf,
  subscriptions,
  type SubscriptionRow,
} from './subscriptions.ts';
import { upcomingCharges } from './upcomingCharges.ts';

/**
 * Includes hidden, inactive and draft charges, so each caller has to filter for what it needs.
 */
const all = (context: ServiceContext) => [...subscriptions(context).values()];

/** Treats "other" like a missing type, because the app's lists request both as "unknown". */
const isOfUnknownType = ({ service_type: type }: SubscriptionRow) => !type || type === 'other';

const namesOf = (context: ServiceContext, row: SubscriptionRow): string[] => [
  nameOf(context, row),
  serviceOf(context, row)?.name ?? '',
];

/**
 * Lists visible charges except paychecks, unless the request asks for others. A request for hidden
 * charges includes paychecks, because users look there for anything that they want to restore.
 */
const listSubscriptions: UserResolvers['subscriptions'] = (_, args, context) => {
  const payroll = args.filterPayrollMode ?? (args.visible === false ? 'include' : 'exclude');
  // An empty or blank query becomes an empty string, which counts as no search and lets all rows
  // through.
  const search = args.query?.trim().toLowerCase();
  // A filter that is left out accepts all rows, except `visible`, which defaults to true. Without
  // `active`, the row's own value is compared with itself and passes. "unknown" accepts both a
  // missing type and "other", while `includeUnknownForSubscriptionServiceTypes` adds only rows
  // with a missing type. An empty `serviceTypes` list is still a filter, so it matches nothing
  // unless that flag is set.
  const rows = all(context).filter(
    (row) =>
      !row.is_draft &&
      !row.suspended &&
      Boolean(row.visible) === (args.visible ?? true) &&
      (args.active ?? Boolean(row.active)) === Boolean(row.active) &&
      (payroll === 'include' || Boolean(row.is_income) === (payroll === 'only')) &&
      (args.hagglerayEligible == null || args.hagglerayEligible === isNegotiable(context, row)) &&
      (args.hasHagglerayBill == null ||
        args.hasHagglerayBill === Boolean(openNegotiation(context, row._id))) &&
      (!search || namesOf(context, row).some((name) => name.toLowerCase().includes(search))) &&
      (!args.serviceTypes ||
        args.serviceTypes.includes(row.service_type ?? '') ||
        (args.serviceTypes.includes('unknown') && isOfUnknownType(row)) ||
        (args.includeUnknownForSubscriptionServiceTypes === true && !row.service_type)),
  );
  return pageOf(rows, args);
};

/**
 * Passes all ids as one JSON text, so the SQL keeps a single placeholder for any number of rows.
 * An empty list matches no transactions.
 */
const transactionsOf = (rows: SubscriptionRow[]): Condition => ({
  sql: 'subscription_id IN (SELECT value FROM json_each(?)) AND hidden = 0',
  values: [JSON.stringify(rows.map(({ _id }) => _id))],
});

/**
 * Returns the charge itself, and all charges on the user's list that have the same provider and
 * type.
 */
function relatedSubscriptions(context: ServiceContext, row: SubscriptionRow) {
  // The charge itself is included even when it is hidden. Without the null check, all visible
  // charges that lack a provider and share a type would count as related to each other.
  return all(context).filter(
    (other) =>
      other.id === row.id ||
      (row.service_id !== null &&
        other.service_id === row.service_id &&
        other.service_type === row.service_type &&
        other.visible),
  );
}

const colors: SubscriptionResolvers['colors'] = (row, _, context) => {
  const service = serviceOf(context, row);
  // A charge without a category uses `category_other`. The color of the category matters only when
  // the charge has no service, because a service's brand color comes first.
  const category = categories(context).get(row.category_id ?? 'category_other');
  return service ? colorFamily(service.brand_color) : colorsOf(category!);
};

/**
 * The last day still counts: a trial that ends on 2027-04-29 is active on that day and no longer
 * on 2027-04-30. Days are compared as text, which needs the year-month-day form.
 */
const hasActiveTrial: SubscriptionResolvers['has_active_trial'] = (row, _, context) =>
  Boolean(row.active) && row.trial_end_date !== null && row.trial_end_date >= todayOf(context);

/**
 * The longest period that a request for calendar items may cover. Longer ones would be slow,
 * because each expected charge is calculated individually.
 */
const MAX_CALENDAR_DAYS = 5 * 366;

const resolvers: Resolvers = {
  User: {
    subscriptions: listSubscriptions,
    subscription: (_, args, context) => findSubscription(context, args.id ?? args.subscriptionId),
    subscriptionCalendarItems(_, { startDate, endDate }, context) {
      // The limit is 1830 days between the two dates. A difference of exactly 1830 is accepted,
      // and 1831 is refused.
      if (toNumber(endDate) - toNumber(startDate) > MAX_CALENDAR_DAYS) {
        refuse('endDate', 'The period is too long');
      }
      return calendarItems(context, startDate, endDate);
    },
    upcomingSubscriptionCharges: (_, { isPaydayView }, context) =>
      upcomingCharges(context, isPaydayView),
    // `inactive` is derived instead of counted: with 9 charges in total and 6 running, it is 3.
    // Both numbers therefore use the same `isSubscription` test. `cancellable` looks only at
    // running subscriptions, whereas `negotiable` covers all active charges that are not income,
    // including bills.
    subscriptionGroupCounts: (_, __, context) => {
      const active = activeSubscriptions(context).filter((row) => !row.is_income);
      const isSubscription = (row: SubscriptionRow) =>
        SUBSCRIPTION_TYPES.includes(row.service_type ?? '');
      const running = active.filter(isSubscription);
      const total = all(context).filter((row) => row.visible && isSubscription(row)).length;
      return {
        all: total,
        inactive: total - running.length,
        bills: active.filter((row) => BILL_TYPES.includes(row.service_type ?? '')).length,
        active: running.length,
        cancellable: running.filter((row) => isCancellable(context, row)).length,
        negotiable: active.filter((row) => isNegotiable(context, row)).length,
      };
    },
    monthlySubscriptionsCost: (_, __, context) => monthlyCost(context, SUBSCRIPTION_TYPES),
    monthlyBillsCost: (_, __, context) => monthlyCost(context, BILL_TYPES),
    // Both days are checked before the sum is calculated, and each is passed with its field name.
    monthlyBillsSubscriptionsSpending: (_, { gteDate, ltDate }, context) =>
      monthlySpending(context, requireDay('gteDate', gteDate), requireDay('ltDate', ltDate)),
  },
  Subscription: {
    amount: (row, _, context) => ownAmount(context, row),
    isIncome: (row) => Boolean(row.is_income),
    isNew: (row) => Boolean(row.is_new),
    isCancellable: (row, _, context) => isCancellable(context, row),
    isNegotiable: (row, _, context) => isNegotiable(context, row),
    has_active_trial: hasActiveTrial,
    // A charge without an expected next payment has no `nextCharge`, so this field and the amount
    // below are then empty.
    expected_next_bill_date: (row, _, context) => nextCharge(context, row)?.chargeDate,
    expected_next_amount: (row, _, context) => nextCharge(context, row)?.chargeAmount,
    nextCharge: (row, _, context) => nextCharge(context, row),
    lastTransaction: lastPayment,
    transactions: (row, args, context) => {
      const rows = args.relatedSubscriptions ? relatedSubscriptions(context, row) : [row];
      return transactionPage(context, transactionsOf(rows), args);
    },
    monthlyTransactionsBarChartData: (row, args, context) => {
      const rows = args.relatedSubscriptions ? relatedSubscriptions(context, row) : [row];
      const { sql, values } = transactionsOf(rows);
      // `IS NOT` also keeps transactions whose `ignored_from` is NULL. With `!=`, SQLite would
      // drop them, and the bars would miss those payments.
      const counted = { sql: `${sql} AND ignored_from IS NOT 'everything'`, values };
      return monthlyBars(context, counted, args.numMonths);
    },
    relatedSubscriptions: (row, _, context) => relatedSubscriptions(context, row),
    // Unlike `colors`, this uses no fallback category, so a charge without a category returns
    // none.
    transactionCategory: (row, _, context) => categories(context).get(row.category_id ?? ''),
    colors,
    service: (row, _, context) => serviceOf(context, row),
    // The platform is a store that bills the user for another company's subscription. A charge from
    // the store itself has no platform.
    platform: (row, _, context) =>
      row.store_name && serviceOf(context, row)?.type !== 'bundled'
        ? { name: row.store_name, square_logo_url: logoUrl(context, 'app-store') }
        : null,
    // Depends only on the store's name, so a charge from the store itself has this value although
    // its `platform` is null.
    bundledSubscriptionType: (row, _, context) =>
      row.store_name
        ? {
            serviceName: nameOf(context, row),
            storeName: row.store_name,
            storeUrl: storeUrl(context),
          }
        : null,
  },
};

export default resolvers;
